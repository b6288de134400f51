// A kitchen garden after the rain: posts in a bed, seeds in paper bags, a shelf for them.

import {
    SHADE,
    WARM_MATRIX,
    darker,
    disc,
    down,
    drawing,
    downAt,
    figure,
    glow,
    footShadow,
    halo,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    random,
    recoloured,
    rect,
    scene,
    shadowed,
    table,
    fullRect,
    wideBackground,
    wood,
} from '#workshop';

const WOOD_COLOUR = '#b98a5e';

// Pickets behind the bed, their feet at y.
const fence = y => {
    const tone = '#dfe9da';
    return [
        [64, 34].map(height =>
            rect(-10, y - height, 1300, 11, 4, down(lighter(tone, 0.4), darker(tone, 0.2))),
        ),
        Array.from({ length: 27 }, (_, i) => {
            const x = i * 50 - 14;
            return path(
                `M${x} ${y}V${y - 76}L${x + 12} ${y - 90}L${x + 24} ${y - 76}V${y}z`,
                linearAt(x, 0, x + 24, 0, '#fffdf2', `${tone} 60%`, darker(tone, 0.3)),
            );
        }),
    ];
};

// Two leaves on a stalk, their foot at (x, y).
const seedling = (x, y, size, lean) =>
    place(
        { x, y, scale: size, turn: lean },
        line('M0 0Q2 -9 0 -17', '#5f9a4c', 3.4),
        path('M0 -15Q-5 -29 -21 -26Q-18 -13 0 -15z', '#9bd06a'),
        path('M0 -15Q4 -31 21 -30Q20 -15 0 -15z', '#7ab858'),
    );

// Dark ground from `y` down, with seedlings on the ridges between its furrows.
const bed = y => {
    const chance = random(5),
        tufts = Array.from({ length: 196 }, (_, i) => {
            const x = i * 8.7 - 210 + chance.between(-3, 3);
            return `M${x.toFixed(1)} ${y + 6}q${chance.between(-3, 3)} ${-chance.between(6, 10)} ${chance.between(-7, 7)} ${-chance.between(12, 22)}`;
        });
    return [
        rect(-200, y, 1680, 960 - y, 0, linearAt(0, y, 0, 960, '#3d7657', '#2b5843 30%', '#244d3b')),
        line(tufts.join(''), '#3d7657', 4),
        table('44 0.95, 104 1.4, 188 2, 284 2.6').map(([depth, size], row) => {
            const top = y + depth - 20 * size;
            return [
                rect(
                    -200,
                    top,
                    1680,
                    34 * size,
                    0,
                    linearAt(0, top, 0, top + 34 * size, '#5a9670', '#2f6049 45%', '#16352a'),
                ),
                Array.from({ length: Math.ceil(25 / size) }, (_, i) => {
                    const x = -180 + (i + (row % 2) / 2) * 66 * size;
                    return [
                        oval(x + 5, y + depth - 6 * size, 15 * size, 3.6 * size, '#16352a', { opacity: 0.5 }),
                        seedling(x, y + depth - 6 * size, size, chance.between(-9, 9)),
                    ];
                }),
            ];
        }),
    ];
};

// The rain has gone, but the sky is still dark above the rainbow.
const sky = [
    fullRect(downAt(110, 560, '#1d4a8c', '#3379b4 42%', '#86c8d8 78%', '#ffe9ae')),
    glow(0, 520, 440, '#fff2c4', 1),
    ['#f4574a', '#ff9a3c', '#ffe04a', '#5fce6c', '#3fa4ee', '#8a62d8'].map((tone, i) =>
        disc(640, 600, 456 - i * 16, 'none', { stroke: tone, 'stroke-width': 16.5, opacity: 0.88 }),
    ),
];

const hill = (x, y, halfWidth, ...tones) =>
    path(
        `M${x - halfWidth} 680C${x - halfWidth * 0.5} 680 ${x - halfWidth * 0.45} ${y} ${x} ${y}S${x + halfWidth * 0.5} 680 ${x + halfWidth} 680z`,
        linearAt(x - halfWidth, y, x + halfWidth, 680, ...tones),
    );
const land = [
    hill(1010, 452, 620, '#7fc48a', '#3c8f78'),
    hill(230, 470, 560, '#b4dc78', '#4f9f62'),
    wood({
        colours: ['#7fc25a', '#3f9150', '#2a6f4a'],
        y: () => 566,
        size: 0.3,
        firs: 0.15,
        seed: 4,
        bottom: 700,
    }),
];

// A sunflower, taller than the fence, its foot at (x, y).
const sunflower = ([x, y, size, height]) => [
    footShadow(x + 8, y, size * 0.3, size * 0.06),
    line(
        `M${x} ${y}Q${x + 9} ${y - height / 2} ${x} ${y - height}`,
        linearAt(x - 8, 0, x + 8, 0, '#8fc44a', '#3f7a2c'),
        13,
    ),
    [-1, 1].map(side =>
        place(
            { x: x + 3, y: y - height * 0.2 - 14 * side, scale: [(side * size) / 150, size / 150] },
            path('M0 0Q14 -44 72 -42Q62 4 0 0z', linearAt(0, -40, 70, 0, '#8fcb4c', '#3f8a34')),
        ),
    ),
    place(
        { x: x - size / 2, y: y - height - size * 0.42, scale: size / 128 },
        recoloured(WARM_MATRIX, drawing('sunflower')),
    ),
];

const garden = wideBackground(
    [sky, land, fence(668)],
    bed(680),
    table('62 716 126 226, -72 722 136 270, 1350 722 136 270').map(sunflower),
    scene('~hedgehog 176 832 142'),
);

const seed = (name, options) =>
    picture(90, 90, shadowed({ blur: 2 }, figure(name, { x: 5, y: 5, size: 80, ...options })));

// A paper bag with a zigzag upper edge and a seam.
const bag = () => {
    const teeth = Array.from({ length: 12 }, (_, i) => `L${i * 9.5 + 7.75} 4L${i * 9.5 + 12.5} 10`).join('');
    return shadowed({ x: 2, y: 3, blur: 2 }, [
        path(
            `M3 10${teeth}L117 10V150Q117 157 110 157H10Q3 157 3 150z`,
            linearAt(0, 0, 120, 0, '#fffdf2', '#efe3c6'),
        ),
        line('M10 18H110', '#b98a5e', 2.4, { 'stroke-dasharray': '7 5' }),
    ]);
};

const post = [
    oval(50, 104, 46, 9, halo(`${SHADE}b0`, `${SHADE}00`)),
    path(
        'M24 10H76V102Q50 110 24 102z',
        linearAt(24, 0, 76, 0, lighter(WOOD_COLOUR, 0.35), WOOD_COLOUR, darker(WOOD_COLOUR, 0.35)),
    ),
    line('M34 26V96M66 30V94', darker(WOOD_COLOUR, 0.4), 2, { opacity: 0.35 }),
    rect(2, 0, 96, 17, 5, down(lighter(WOOD_COLOUR, 0.55), WOOD_COLOUR, darker(WOOD_COLOUR, 0.3))),
    disc(50, 56, 23, SHADE, { opacity: 0.25 }),
    disc(49, 54, 23, linearAt(30, 34, 70, 76, '#fffbe8', '#e3d3ac')),
];

const emptySeat = [
    rect(7, 8, 88, 100, 10, 'none', { stroke: '#2b5843', 'stroke-width': 5, opacity: 0.3 }),
    rect(6, 6, 88, 100, 10, 'none', {
        stroke: '#fffbe8',
        'stroke-width': 3.5,
        'stroke-dasharray': '11 8',
        'stroke-linecap': 'round',
        opacity: 0.9,
    }),
];

// The board behind a planted seed, nailed on.
const planted = [
    shadowed({ x: 2, y: 3, blur: 2 }, rect(3, 3, 94, 106, 8, down('#7d5848', '#64463b 60%', '#52382f'))),
    rect(5, 5, 90, 102, 7, 'none', { stroke: '#a67c68', 'stroke-width': 2, opacity: 0.8 }),
    [
        [13, 13],
        [87, 13],
        [13, 99],
        [87, 99],
    ].map(([x, y]) => [disc(x, y, 4.5, '#2f211c'), disc(x - 0.8, y - 0.8, 3.4, '#d8dde0')]),
];

// The frame of the sign with the rules, a nine-slice.
const sign = shadowed({ x: 3, y: 5, blur: 3, alpha: 0.45 }, [
    rect(
        4,
        4,
        88,
        88,
        14,
        linearAt(4, 4, 92, 92, lighter(WOOD_COLOUR, 0.45), WOOD_COLOUR, darker(WOOD_COLOUR, 0.3)),
    ),
    rect(5.5, 5.5, 85, 85, 13, 'none', {
        stroke: lighter(WOOD_COLOUR, 0.7),
        'stroke-width': 2,
        opacity: 0.6,
    }),
]);

// A bean's leaf, its stalk at (x, y).
const leaf = (x, y, size, turn, [light, dark]) =>
    place(
        { x, y, turn, scale: size },
        path('M0 0C-20 -2 -24 22 0 40C24 22 20 -2 0 0z', linearAt(-14, 0, 16, 34, light, dark)),
    );

// Two boards, 200 apart, and a roof, between uprights that stand in the bed. Beans climb behind them.
const shelf = () => {
    const chance = random(8);
    const upright = x =>
        rect(
            x,
            20,
            18,
            436,
            4,
            linearAt(x, 0, x + 18, 0, lighter(WOOD_COLOUR, 0.3), WOOD_COLOUR, darker(WOOD_COLOUR, 0.4)),
        );
    const board = y => [
        rect(6, y + 16, 408, 16, 0, linearAt(0, y + 16, 0, y + 34, `${SHADE}70`, `${SHADE}00`)),
        rect(
            0,
            y,
            420,
            20,
            5,
            linearAt(0, y, 0, y + 20, lighter(WOOD_COLOUR, 0.55), WOOD_COLOUR, darker(WOOD_COLOUR, 0.35)),
        ),
    ];
    const leaves = Array.from({ length: 84 }, (_, i) =>
        leaf(
            46 + (i % 7) * 52 + chance.between(-12, 12),
            12 + Math.floor(i / 7) * 35 + chance.between(-8, 8),
            chance.between(1.1, 1.6),
            chance.between(-50, 50),
            chance.pick([
                ['#4f9f48', '#1f6a3c'],
                ['#3c8a46', '#1a5a38'],
                ['#62ae4c', '#28763f'],
            ]),
        ),
    );
    const blossoms = Array.from({ length: 20 }, (_, i) => {
        const [x, y] = [
            44 + (i % 5) * 83 + chance.between(-24, 24),
            54 + Math.floor(i / 5) * 104 + chance.between(-20, 20),
        ];
        return [disc(x - 5, y, 7, '#ff6a4a'), disc(x + 5, y + 1, 7, '#e8402f'), disc(x, y - 5, 6, '#ffa07a')];
    });
    return [
        oval(210, 454, 206, 9, halo(`${SHADE}a0`, `${SHADE}00`)),
        rect(20, 14, 380, 424, 0, '#174a34'),
        leaves,
        blossoms,
        [8, 394].map(upright),
        [0, 214, 414].map(board),
    ];
};

export const DizivudeVirazodAssets = {
    garden,
    item_berry: seed('strawberry'),
    item_carrot: seed('carrot'),
    item_corn: seed('ear-of-corn'),
    item_grape: seed('grapes'),
    item_onion: seed('onion'),
    item_pepper: seed('hot-pepper'),
    item_potato: seed('potato'),
    item_tomato: seed('tomato'),
    seed_bag: picture(120, 160, bag()),
    post: picture(100, 110, post),
    empty_seat: picture(100, 110, emptySeat),
    planted: picture(100, 110, planted),
    sign: picture(100, 104, sign),
    shelf: picture(420, 464, shelf()),
};
