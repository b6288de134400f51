import { at, bitmapFont, line, linearAt, path, picture } from '#workshop';

const ASCII = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');

// The font of bonuses and numbers in games: golden letters, darker towards their feet, with a dark outline.
export const LETTERS = bitmapFont('Playtime', {
    font: 'Quicksand-Bold',
    size: 96,
    characters: ASCII,
    margin: 12,
    spacing: 3,
    picture,
    draw: (shape, { top, base }) => {
        const gold = linearAt(0, top, 0, base, '#fff3a0', '#ffd02f 45%', '#f39a12');
        return [
            at(2, 3, line(shape, '#0d416159', 17)),
            line(shape, '#0d4161', 17),
            line(shape, gold, 3),
            path(shape, gold),
        ];
    },
});
