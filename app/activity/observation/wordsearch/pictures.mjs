// A temple at golden hour, deep in shade except for the sun between its columns, and the ivory tiles on which the
// letters stand.

import {
    blurred,
    down,
    glow,
    keyLight,
    line,
    linearAt,
    path,
    picture,
    place,
    random,
    rect,
    SHADE,
    slant,
    wideBackground,
} from '#workshop';

// Diagonal veins that go on at the opposite edge of the tile.
const veins = (side, count, seed) => {
    const chance = random(seed),
        STEP_COUNT = 16;
    const tileVeins = Array.from({ length: count }, () => {
        const start = chance.between(0, side),
            waves = [1, 2, 3, 5].map(times => [times, chance.between(0, 7), (side * 0.07) / times]);
        const vein = Array.from({ length: STEP_COUNT + 1 }, (_, i) => {
            const bend = waves.reduce(
                (sum, [times, phase, size]) =>
                    sum + size * Math.sin((times * i * 2 * Math.PI) / STEP_COUNT + phase),
                start,
            );
            return `${i ? 'L' : 'M'}${bend + (side * i) / STEP_COUNT} ${(side * i) / STEP_COUNT}`;
        }).join('');
        return [
            line(vein, '#8f97bd', side * chance.between(0.03, 0.09), { opacity: 0.09 }),
            line(vein, '#6f78a8', side * chance.between(0.003, 0.008), { opacity: 0.45 }),
        ];
    });
    return [-2, -1, 0, 1].map(i => place({ x: i * side }, tileVeins));
};

const sunset = [
    rect(
        0,
        0,
        1280,
        960,
        0,
        linearAt(0, 180, 0, 740, '#4a2f8f', '#a8408c 34%', '#f4735a 62%', '#ff9f45 84%', '#ffc45c'),
    ),
    glow(924, 690, 460, '#ffe08a', 0.7),
    path('M0 716Q180 640 400 706T800 690T1280 716V820H0z', '#6a2f78'),
];

// The temple stands in the shade; only its columns' edges catch the sun.
const COLUMN_XS = [-60, 220, 500, 780, 1060, 1340];
const column = x => {
    const stone = (halfWidth, top, height, corner = 0) =>
        rect(
            x - halfWidth,
            top,
            2 * halfWidth,
            height,
            corner,
            linearAt(x - halfWidth, 0, x + halfWidth, 0, '#ffb070', '#7a4fa8 14%', '#43348c 55%', '#241c5c'),
        );
    return [
        stone(50, 230, 590),
        line(`M${x - 22} 250V800M${x + 2} 250V800M${x + 26} 250V800`, '#1c1650', 5, { opacity: 0.35 }),
        stone(60, 214, 26, 10),
        stone(72, 184, 32, 5),
        stone(62, 782, 28, 12),
        stone(76, 806, 34, 5),
    ];
};
const temple = [
    rect(-200, 804, 1680, 156, 0, linearAt(0, 804, 0, 960, '#c2607e', '#5a3488 30%', '#1f1850')),
    rect(-200, 802, 1680, 4, 0, '#ffc98a'),
    COLUMN_XS.map(column),
    rect(-200, 0, 1680, 188, 0, linearAt(0, 100, 0, 188, '#1d1750', '#34297a')),
    rect(-200, 184, 1680, 5, 0, '#ff9f6a', { opacity: 0.7 }),
];

export const WordSearchAssets = {
    temple: wideBackground(sunset, temple),
    natural_tile: picture(256, 256, [rect(0, 0, 256, 256, 0, '#f1f2fa'), veins(256, 4, 5)], {
        edge: 'repeat',
    }),
    // One cell of the board.
    tile_marble: picture(
        56,
        56,
        [
            rect(0, 0, 56, 56, 0, '#94643a'),
            rect(1, 1, 54, 54, 7, '#c08f4e'),
            rect(1, 1, 54, 50.5, 7, slant('#fff6dc', '#f6d9a0')),
            line('M7 2.6H49', '#ffffff', 2, { opacity: 0.9 }),
        ],
        { edge: 'repeat' },
    ),
    letter_tile: picture(128, 128, [
        blurred(3, rect(8, 11, 114, 114, 16, SHADE, { opacity: 0.5 })),
        rect(6, 5, 114, 114, 16, down('#fff9e6', '#f3d79e')),
        keyLight(6, 5, 114, 114, 16, 7),
    ]),
};
