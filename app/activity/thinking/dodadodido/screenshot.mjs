// The player is about to win.
const stones = [
    [12, 6],
    [12, 2],
    [12, 3],
    [12, 4],
];

export default {
    play: stones.flatMap(([col, row]) => [`tap ${65 + 50 * col} ${117 + 50 * row}`, 'tick 2.2']),
    x: 460,
    y: 242,
    width: 360,
};
