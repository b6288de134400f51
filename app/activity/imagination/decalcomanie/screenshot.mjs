// A heart that has just been printed. Each string holds the colours of one row of its left half.
const HEART = ['.111.', '14411', '14111', '.1111', '..111', '....1'];
const paint = color =>
    HEART.flatMap((row, y) =>
        [...row].flatMap((cell, x) => (cell === color ? [`tap ${480 + 80 * x} ${160 + 80 * y}`] : [])),
    );
export default {
    play: [
        'tick 2',
        'tap "watercolor_1"',
        ...paint('1'),
        'tap "watercolor_4"',
        ...paint('4'),
        'tap "SUBMIT"',
        'tick 2.96',
    ],
    x: 380,
    y: 108,
    width: 900,
};
