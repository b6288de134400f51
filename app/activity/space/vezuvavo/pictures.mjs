import {
    at,
    blurred,
    coat,
    figure,
    ground,
    halo,
    line,
    linearAt,
    oval,
    path,
    paving,
    picture,
    place,
    radialAt,
    random,
    rect,
    series,
    table,
    wideBackground,
} from '#workshop';

const TILE = 128;

// A planter of terracotta from above, with soil that is lit from the upper left.
const bed = () => {
    const chance = random(8);
    const crumbs = Array.from({ length: 9 }, () => {
        const [x, y, size] = [chance.between(26, 102), chance.between(30, 102), chance.between(4, 7)];
        return [oval(x + 1, y + 2, size, size * 0.7, '#4a2413'), oval(x, y, size, size * 0.7, '#a8683e')];
    });
    return [
        rect(0, 0, TILE, TILE, 20, '#7c2f14'),
        rect(1, 1, TILE - 2, TILE - 8, 19, linearAt(0, 0, TILE, TILE, '#ffb27a', '#f0824a 45%', '#cf5a2a')),
        rect(12, 11, TILE - 24, TILE - 28, 12, '#5a2a16'),
        rect(12, 16, TILE - 24, TILE - 33, 12, linearAt(0, 10, 60, 118, '#7a4426', '#945a34 50%', '#a86c40')),
        crumbs,
    ];
};

// Lies where a pair begins and ends, so that a flower still to come is seen as one of light.
const spotlight = oval(64, 74, 60, 74, halo('#fffbe0', '#fff0b8 55%', '#ffd88ac0 75%', '#ffb86a00'));

// All stand on the lower edge.
const flower = ([name, size, height, options, sinks = 0]) =>
    picture(120, height, [
        ground(60, height - 9, 36, 8, 0.8),
        figure(name, {
            x: 60 - size / 2,
            y: height - size - 5 + sinks,
            size,
            light: 0.5,
            depth: 0.3,
            edge: 0.7,
            ...options,
        }),
    ]);

// In place of their pinks.
const DEEP_TULIP = { '#f387ab': '#ee3f8c', '#eb4e9d': '#c4186c', '#ea4e9c': '#c4186c' };
const BLUE_LOTUS = {
    '#fd7d84': '#1f5fd0',
    '#fe848a': '#2a6fdc',
    '#fda8a7': '#3f8aee',
    '#fea8a7': '#4a94f2',
    '#ffc5ac': '#86c0ff',
    '#fed1b1': '#a4d2ff',
};

const FLOWERS = [
    ['tulip', 130, 134, { colours: DEEP_TULIP }],
    ['lotus', 104, 106, { colours: BLUE_LOTUS, matrix: coat(0.8, 1, 1.15) }, 14],
    ['sunflower', 134, 140],
    ['rose', 112, 114],
    ['hyacinth', 118, 120, { colours: { '#7350d3': '#5528c4', '#ab7cf7': '#8b4cf0' } }],
];

// A can of blue enamel, some 150 wide, its foot at (0, 0).
const wateringCan = [
    ground(0, -2, 74, 13, 0.7),
    line('M34 -96C92 -112 96 -38 40 -26', '#0f4a78', 13),
    line('M34 -98C88 -112 92 -42 40 -30', '#3f9ad8', 7),
    line('M-30 -34L-78 -94', '#0f4a78', 19),
    line('M-31 -37L-78 -96', '#3f9ad8', 11),
    place({ x: -82, y: -99, turn: -40 }, oval(0, 0, 22, 9, '#0f4a78'), oval(0, -3, 21, 8, '#ffd65a')),
    path(
        'M-44 -92L-50 -8Q0 10 50 -8L44 -92z',
        linearAt(-50, 0, 50, 0, '#5fb8f0', '#a4e0ff 22%', '#2f88cc 55%', '#125688'),
    ),
    oval(0, -92, 44, 12, '#8fd4ff'),
    oval(0, -91, 37, 8.5, '#0c3c66'),
    path('M-48.5 -30Q0 -12 48.5 -30L49.5 -16Q0 4 -49.5 -16z', '#ffd65a', { opacity: 0.95 }),
    line('M-30 -94C-26 -136 30 -136 34 -94', '#0f4a78', 11),
    line('M-30 -96C-26 -137 30 -137 34 -96', '#5fb8f0', 6),
];

// A pot of terracotta in which flowers stand, its foot at (0, 0).
const pot = (...flowers) => [
    ground(0, -2, 62, 12, 0.7),
    flowers,
    path(
        'M-46 -66L-34 -4Q0 8 34 -4L46 -66z',
        linearAt(-46, 0, 46, 0, '#f59a62', '#ffb27a 24%', '#dd6a38 60%', '#9c3c1a'),
    ),
    rect(-54, -84, 108, 26, 9, linearAt(-54, 0, 54, 0, '#ffb27a', '#ffc898 24%', '#ee7c46 60%', '#ac4820')),
    rect(-46, -58, 92, 6, 3, '#7c2f14', { opacity: 0.5 }),
];
const leaves = table('-22 -64 -30, 22 -64 34, 0 -74 0').map(([x, y, turn]) =>
    place({ x, y, turn }, figure('herb', { x: -46, y: -88, size: 92, turn: -42, light: 0.4 })),
);
const blossoms = (name, places) =>
    table(places).map(([x, y, size]) => figure(name, { x: x - size / 2, y: y - size / 2, size, light: 0.5 }));
const fern = figure('potted-plant', { x: -74, y: -146, size: 148, light: 0.4 });

// What a palm beside the terrace throws on it.
const palmShadow = blurred(
    6,
    table('-62 330, -34 390, -8 410, 20 380, 48 350, 78 300').map(([turn, length]) =>
        place(
            { turn },
            path(`M0 0Q-40 ${length / 2} 0 ${length}Q40 ${length / 2} 0 0z`, '#04243c', { opacity: 0.42 }),
        ),
    ),
);

// Cool dark flags, on which terracotta and flowers glow. What stands on them is out of the beds' reach, beyond the edges of
// a short screen.
const terrace = wideBackground(
    [
        paving({ tone: '#2c7f9c', second: '#267390', side: 160 }),
        rect(0, 0, 1280, 960, 0, radialAt(420, 330, 1000, '#0f9cc870', '#0a4a7470 50%', '#062a44d0')),
    ],
    place({ x: -190, y: 90, turn: -50 }, palmShadow),
    place({ x: 1470, y: 90, turn: 50 }, palmShadow),
    table('-78 450, 1358 450').map(([x, y]) => at(x, y, ground(0, -2, 46, 10, 0.7), fern)),
    place(
        { x: -86, y: 640, scale: 0.9 },
        pot(leaves, blossoms('hibiscus', '-24 -118 66, 26 -112 62, 2 -152 64')),
    ),
    place({ x: -64, y: 812, scale: 0.72 }, wateringCan),
    place(
        { x: 1366, y: 640, scale: 0.9 },
        pot(leaves, blossoms('blossom', '-28 -112 56, 26 -118 58, -2 -150 56')),
    ),
    place(
        { x: 1366, y: 822, scale: 0.9 },
        pot(leaves, blossoms('cherry-blossom', '-28 -112 60, 26 -118 62, -2 -154 60')),
    ),
);

export const VezuvavoAssets = {
    bg: terrace,
    spotlight: picture(TILE, 148, spotlight, { density: 0.5 }),
    tile_ground: picture(TILE, TILE, bed(), { edge: 'repeat' }),
    ...series('flower', FLOWERS, flower, 0),
};
