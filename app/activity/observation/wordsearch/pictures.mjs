// White marble: the hall of a library, and the tiles on which the letters stand.

import {
    blurred,
    down,
    hall,
    keyLight,
    line,
    picture,
    place,
    random,
    rect,
    SHADE,
    slant,
} from '#workshop';

// Cracks that run aslant and go on at the other side of the tile.
const veins = (side, count, seed) => {
    const chance = random(seed),
        STEPS = 16;
    const drawn = Array.from({ length: count }, () => {
        const start = chance.between(0, side),
            waves = [1, 2, 3, 5].map(times => [times, chance.between(0, 7), (side * 0.07) / times]);
        const way = Array.from({ length: STEPS + 1 }, (_, i) => {
            const bend = waves.reduce(
                (sum, [times, phase, size]) => sum + size * Math.sin((times * i * 2 * Math.PI) / STEPS + phase),
                start,
            );
            return `${i ? 'L' : 'M'}${bend + (side * i) / STEPS} ${(side * i) / STEPS}`;
        }).join('');
        return [
            line(way, '#8f97bd', side * chance.between(0.03, 0.09), { opacity: 0.09 }),
            line(way, '#6f78a8', side * chance.between(0.003, 0.008), { opacity: 0.45 }),
        ];
    });
    return [-2, -1, 0, 1].map(i => place({ x: i * side }, drawn));
};

export const WordSearchAssets = {
    library: picture(1280, 960, hall({ tone: '#8d97dc' }), { density: 1 }),
    natural_tile: picture(256, 256, [rect(0, 0, 256, 256, 0, '#f1f2fa'), veins(256, 4, 5)], { edge: 'repeat' }),
    // One cell of the board.
    tile_marble: picture(
        56,
        56,
        [
            rect(0, 0, 56, 56, 0, '#8790c4'),
            rect(1, 1, 54, 54, 6, slant('#d3d8f2', '#b4bce4')),
            keyLight(1, 1, 54, 54, 6, 2),
        ],
        { edge: 'repeat' },
    ),
    letter_tile: picture(128, 128, [
        blurred(3, rect(8, 11, 114, 114, 16, SHADE, { opacity: 0.5 })),
        rect(6, 5, 114, 114, 16, down('#ffffff', '#cfd5f0')),
        keyLight(6, 5, 114, 114, 16, 7),
    ]),
};
