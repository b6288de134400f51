import {
    SUNNY_PALM,
    at,
    blurred,
    clip,
    crown,
    darker,
    down,
    faded,
    figure,
    footShadow,
    lighter,
    line,
    linearAt,
    modelled,
    path,
    picture,
    place,
    radial,
    radialAt,
    random,
    recoloured,
    rect,
    reuse,
    scene,
    series,
    shadowed,
    table,
    wave,
    wideBackground,
} from '#workshop';

const TILE_SIZE = 128;

const SKIN = '#f4c69c',
    CLOAK = '#d9332a',
    GOLD = '#ffc93a';

// The king, seen from any side; `time` from 0 to 1 takes him through two steps.
const king = ({ x, y, facing, time = 0, scale = 1 }) => {
    const swing = wave(time);
    const forBothSides = draw => [-1, 1].flatMap(draw);
    const crownSpikes = Array.from({ length: 7 }, (_, i) => (i / 7) * 2 * Math.PI).map(angle => ({
        balls: [
            [Math.cos(angle) * 9, Math.sin(angle) * 9, 67, 3.4],
            [Math.cos(angle) * 12, Math.sin(angle) * 12, 74, 2.2],
        ],
        colour: GOLD,
        over: 8,
    }));
    return modelled({ x, y, facing, tilt: 24, scale }, [
        ...forBothSides(side => ({
            balls: [[2 + side * swing * 6, side * 6.5, 5 + Math.max(0, side * swing) * 3, 5.5]],
            colour: '#6a3b22',
        })),
        {
            balls: [
                [3, 0, 18, 12.5],
                [3, 0, 36, 10],
            ],
            colour: '#fdf0d4',
        },
        {
            balls: [
                [-5, 0, 19, 15],
                [-4, 0, 39, 11.5],
            ],
            colour: CLOAK,
        },
        ...forBothSides(side => ({
            balls: [
                [0, side * 11, 37, 5.6],
                [4 - side * swing * 5, side * 16, 25, 5],
            ],
            colour: CLOAK,
            over: 3,
        })),
        { balls: [[-2, 0, 45, 10.5]], colour: '#fffbe8' }, // the collar
        { balls: [[1, 0, 57, 13.5]], colour: SKIN, over: 4 },
        {
            balls: [
                [8, 0, 49, 8],
                [9, 0, 44, 4.5],
            ],
            colour: '#ffffff',
            over: 5,
        },
        ...forBothSides(side => ({
            balls: [[13, side * 4.6, 59, 2]],
            colour: '#33222e',
            flat: true,
            over: 6,
        })),
        { balls: [[0, 0, 65, 11.5]], colour: GOLD, over: 6 },
        ...crownSpikes,
    ]);
};
const walkingKing = (name, facing) =>
    clip(`knight_${name}`, 4, time =>
        picture(64, 90, [footShadow(32, 85, 19, 4), king({ x: 32, y: 84, facing, time, scale: 0.95 })]),
    );

// The cobbled paths, named after the sides where they end. A path with one side ends in the middle of the tile.
const PATHS = {
    left: 'M0 64H64',
    up: 'M64 0V64',
    right: 'M128 64H64',
    down: 'M64 128V64',
    left_up: 'M0 64A64 64 0 0 0 64 0',
    left_right: 'M0 64H128',
    left_down: 'M0 64A64 64 0 0 1 64 128',
    up_right: 'M64 0A64 64 0 0 0 128 64',
    up_down: 'M64 0V128',
    right_down: 'M128 64A64 64 0 0 0 64 128',
};
const cobbles = (sides, d) => {
    const lineEnds = { 'stroke-linecap': sides.includes('_') ? 'butt' : 'round' };
    return picture(TILE_SIZE, TILE_SIZE, [
        line(d, '#7d5a36', 52, { opacity: 0.55, ...lineEnds }),
        line(d, '#fff4d8', 45, lineEnds),
        line(d, '#e2cb9c', 45, { 'stroke-dasharray': '2.4 13.6', 'stroke-linecap': 'butt' }),
        line(d, '#e2cb9c', 2.4),
    ]);
};

const plank = i => {
    const x = 4 + i * 24,
        tone = ['#e6bb7c', '#dcae6e', '#e9c187', '#d8a766', '#e2b676'][i];
    return [
        rect(
            x,
            4 + (i % 2) * 2,
            23,
            118 - (i % 2) * 3,
            4,
            linearAt(x, 0, x + 23, 0, lighter(tone, 0.3), tone, darker(tone, 0.2)),
        ),
        line(`M${x + 8} 14q3 40 0 96M${x + 16} 10q-3 50 0 104`, darker(tone, 0.25), 1.6, { opacity: 0.5 }),
        [14, 112].map(y => `<circle cx="${x + 11.5}" cy="${y}" r="2.4" fill="#7a4f28"/>`),
    ];
};
const raft = picture(TILE_SIZE, TILE_SIZE, [
    blurred(3, rect(6, 10, 120, 118, 8, '#06283a', { opacity: 0.5 })),
    rect(3, 20, 122, 9, 3, down('#b98549', '#8a5c2c')),
    rect(3, 99, 122, 9, 3, down('#b98549', '#8a5c2c')),
    [0, 1, 2, 3, 4].map(plank),
]);

const island = picture(TILE_SIZE, TILE_SIZE, [
    rect(1, 3, 126, 125, 26, '#ffffff', { opacity: 0.45 }),
    rect(4, 8, 120, 118, 24, '#9a7a4a'),
    rect(4, 4, 120, 116, 24, linearAt(4, 4, 124, 120, '#fbe9bd', '#e8cc8e')),
    path(
        'M22 20Q40 10 64 14T106 20Q118 40 113 64T108 104Q88 114 64 110T20 104Q8 84 14 64T22 20z',
        radialAt(48, 40, 92, '#a8d66a', '#6fb04a 60%', '#4f9440'),
    ),
    line('M26 34l3 -8l3 8M98 94l3 -8l3 8M30 98l3 -8l3 8M96 30l3 -8l3 8', '#3f7f35', 2.4, { opacity: 0.7 }),
]);

// A seamless texture of water. It is pale, since the game tints it.
const water = [
    rect(0, 0, TILE_SIZE, TILE_SIZE, 0, '#e9f1f4'),
    line('M10 26q9 -8 18 0t18 0M72 58q9 -8 18 0t18 0M22 96q9 -8 18 0t18 0', '#ffffff', 4.5),
    line('M12 32q9 -8 18 0t18 0M74 64q9 -8 18 0t18 0M24 102q9 -8 18 0t18 0', '#9fb6c0', 3, { opacity: 0.4 }),
];

const standingFigure = (name, size = 64) =>
    picture(size, size, [
        footShadow(size / 2, size - 5, size * 0.4, 5),
        figure(name, { x: 2, size: size - 4 }),
    ]);

const land = (x, y, width, height, seed) => {
    const shape = (size, fill) =>
        place(
            { x, y, turn: seed, scale: [(width * size) / 100, (height * size) / 100] },
            path(crown(random(seed)), fill),
        );
    return [
        blurred(16, at(10, 18, faded(0.55, shape(1.15, '#0c4a66')))),
        blurred(5, at(0, 4, faded(0.6, shape(1.13, '#8fe0ea')))),
        at(0, 10, shape(1.01, '#a98750')),
        shape(1, '#f3dfae'),
        at(-2, -4, shape(0.85, radial(0.36, 0.28, 0.9, '#aad86c', '#74b54d 55%', '#4f9440'))),
    ];
};
const tuftsOn = (x, y, width, height, count) => {
    const chance = random(21);
    const tufts = Array.from(
        { length: count },
        () => `M${x + chance.between(-width, width)} ${y + chance.between(-height, height)}l4 -10l4 10`,
    );
    return line(tufts.join(''), '#3f7f35', 2.6, { opacity: 0.6 });
};
const jetty = (x, y, planks) =>
    place(
        { x, y, scale: [0.88, 0.54] },
        blurred(6, rect(10, 34, planks * 24, 116, 6, '#06283a', { opacity: 0.5 })),
        Array.from({ length: planks }, (_, i) => at(i * 24 - 4 - (i % 5) * 24, 0, plank(i % 5))),
    );
const boat = [
    blurred(5, path('M-52 9Q-14 -17 68 9Q-14 35 -52 9z', '#06283a', { opacity: 0.5 })),
    path('M-58 0Q-20 -30 64 0Q-20 30 -58 0z', linearAt(0, -24, 0, 24, '#e8694a', '#b5301f')),
    path('M-46 0Q-16 -20 46 0Q-16 20 -46 0z', linearAt(0, -18, 0, 18, '#8a5c2c', '#c8935a')),
    rect(-22, -14, 9, 28, 2, '#e9c187'),
    rect(6, -11, 9, 22, 2, '#e9c187'),
];
const foam = table(
    '250 250, 60 610, 300 640, 940 190, 1010 690, 1220 200, 330 180, 960 560, 180 80, 1090 60, 220 900, 1000 880',
)
    .map(([x, y]) => `M${x} ${y}q14 -9 28 0t28 0`)
    .join('');
// Water in the colour that it has on the title: BG_COLOR in PuzzleBall.cpp.
const deepWater = recoloured(
    '.102 0 0 0 0 0 .408 0 0 0 0 0 .529 0 0 0 0 0 1 0',
    Array.from({ length: 80 }, (_, i) =>
        at((i % 10) * TILE_SIZE, Math.floor(i / 10) * TILE_SIZE, reuse(water)),
    ),
);
// What lies round the board: the old harbour at the left, the king's island at the right. Between them, x from 370 to
// 910, is open water.
const strait = wideBackground(
    [deepWater, line(foam, '#dff6fa', 4, { opacity: 0.5 })],
    land(46, 470, 158, 220, 10),
    tuftsOn(30, 440, 90, 120, 12),
    scene('palm-tree -62 416 104, palm-tree 59 414 150, palm-tree 124 420 116', SUNNY_PALM),
    scene('tent 58 572 108'),
    jetty(196, 466, 8),
    land(1232, 560, 150, 240, 16),
    tuftsOn(1226, 560, 84, 112, 12),
    scene('deciduous-tree 1146 520 90, deciduous-tree 1332 560 96'),
    scene('hut 1194 616 150, deciduous-tree 1146 706 104'),
    land(1010, 300, 54, 40, 70),
    scene('palm-tree 1018 294 84', SUNNY_PALM),
    place({ x: 258, y: 636, turn: -8 }, boat),
);

export const PuzzleBallAssets = {
    strait,
    tex_water: picture(TILE_SIZE, TILE_SIZE, water, { edge: 'repeat' }),
    tex_frame: picture(
        32,
        32,
        [
            rect(0, 0, 32, 32, 7, linearAt(0, 0, 32, 32, '#f6d9a4', '#b07c42')),
            rect(1, 1, 30, 30, 6, 'none', { stroke: '#fff1cf', 'stroke-width': 1.6, opacity: 0.8 }),
            rect(7, 7, 18, 18, 2, '#06283a'),
        ],
        { edge: 'repeat' },
    ),
    wood_plate: raft,
    island,
    ...Object.fromEntries(Object.entries(PATHS).map(([sides, d]) => [`path_${sides}`, cobbles(sides, d)])),
    path_departure: standingFigure('tent'),
    path_home: standingFigure('castle'),
    ...series(
        'bonus',
        ['gem-stone', 'key', 'coin', 'ring', 'crystal-ball', 'trophy'],
        name =>
            picture(
                48,
                48,
                shadowed({ x: 1.5, y: 3, blur: 1.8, alpha: 0.45 }, figure(name, { x: 3, y: 2, size: 42 })),
            ),
        0,
    ),
    ...walkingKing('right', 0),
    ...walkingKing('front', 90),
    ...walkingKing('left', 180),
    ...walkingKing('back', 270),
    icon_king: picture(82, 150, [
        footShadow(41, 142, 30, 5),
        king({ x: 41, y: 140, facing: 35, scale: 1.62 }),
    ]),
    icon_dragon: picture(200, 150, [
        footShadow(100, 142, 80, 7),
        figure('dragon', { x: 18, y: -7, size: 164, edge: 0.75 }),
    ]),
};
