import {
    SHADE,
    blurred,
    darker,
    disc,
    figure,
    flowerHead,
    glow,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    rect,
    series,
    shadowed,
    tableTop,
    tonesOf,
    wideBackground,
} from '#workshop';

const [WIDTH, HEIGHT] = [128, 96];

// The things on the tiles: what a tea house serves.
const MENU =
    'cupcake birthday-cake shortcake pie doughnut red-apple candy lollipop custard honey-pot chocolate-bar ice-cream ' +
    'soft-ice-cream shaved-ice dango moon-cake waffle pancakes croissant pretzel fortune-cookie teapot ' +
    'teacup-without-handle bubble-tea strawberry cherries lemon pineapple grapes watermelon banana ' +
    'fish-cake-with-swirl peanuts kiwi-fruit rice-ball popcorn';

// The face of a tile. It is white, since the game tints it in the colour of its floor.
const card = picture(124, 92, [
    rect(0, 0, 118, 86, 11, linearAt(0, 0, 118, 86, '#ffffff', '#ececec')),
    rect(1.2, 1.2, 115.6, 83.6, 10, 'none', { stroke: '#ffffff', 'stroke-width': 2.4 }),
]);

const CHINA = '#1fb8a8',
    BAMBOO = '#e0ac58',
    TEA = '#b4d63c';
const withShadow = shadowed.bind(null, { x: 14, y: 16, blur: 10, alpha: 0.55 });
const blossom = (x, y, scale) => place({ x, y, scale: scale * 1.57 }, flowerHead(5, '#fff4f0', '#f59ab0'));
const shadedDisc = (x, y, r, colour) =>
    disc(x, y, r, radialAt(x - r * 0.4, y - r * 0.45, r * 1.6, ...tonesOf(colour, 0.7, 0.5)));
// A teapot, seen from above.
const teapot = [
    withShadow(
        path(
            'M64 -34C96 -34 116 -26 150 -15V15C116 26 96 34 64 34z',
            linearAt(0, -34, 0, 34, ...tonesOf(CHINA)),
        ),
        oval(148, 0, 8, 14, darker(CHINA, 0.65)),
        shadedDisc(0, 0, 98, CHINA),
    ),
    [0, 1, 2, 3, 4].map(i => place({ turn: 36 + i * 72 }, blossom(0, -78, 0.95))),
    disc(3, 5, 57, darker(CHINA, 0.6), { opacity: 0.6 }),
    shadedDisc(0, 0, 54, lighter(CHINA, 0.12)),
    disc(0, 0, 42, 'none', { stroke: '#f5d68a', 'stroke-width': 4 }),
    shadowed(
        { x: 7, y: 10, blur: 5, alpha: 0.5 },
        line('M0 -104Q-16 0 0 104', darker(BAMBOO, 0.4), 21),
        line('M-2 -104Q-18 0 -2 104', BAMBOO, 14),
        line('M-5 -96Q-20 0 -5 96', lighter(BAMBOO, 0.55), 4),
    ),
];
const cup = [
    withShadow(shadedDisc(0, 0, 92, '#d8603c')),
    disc(0, 0, 72, 'none', { stroke: '#ffc98a', 'stroke-width': 4, opacity: 0.7 }),
    shadowed(
        { x: 7, y: 10, blur: 6, alpha: 0.5 },
        disc(0, 0, 64, linearAt(-46, -46, 46, 46, '#fffdf2', '#f3e6c8 50%', '#c8ac80')),
    ),
    disc(0, 0, 55, linearAt(-40, -40, 40, 40, '#b89c74', '#fffbe8')),
    disc(2, 3, 49, radialAt(-14, -16, 70, ...tonesOf(TEA))),
    blossom(14, 14, 1.2),
    line('M-36 -8A36 36 0 0 1 -10 -35', '#ffffff', 7, { opacity: 0.7 }),
];
const sweetsPlate = [
    withShadow(disc(0, 0, 88, linearAt(-60, -60, 60, 60, '#fffdf2', '#e8d8b8'))),
    disc(0, 0, 66, linearAt(-50, -50, 50, 50, '#dcc8a0', '#fffbe8')),
    shadowed({ x: 4, y: 7, blur: 5, alpha: 0.45 }, figure('dango', { x: -66, y: -68, size: 128 })),
];
const [MAT_TOP, MAT_BOTTOM, SLAT_HEIGHT] = [225, 801, 24];
// A mat of dark bamboo with a golden hem, across a table of red lacquer.
const mat = [
    shadowed(
        { x: 0, y: 8, blur: 10, alpha: 0.6 },
        rect(-40, MAT_TOP - 10, 1360, MAT_BOTTOM - MAT_TOP + 20, 0, '#f0b04a'),
    ),
    Array.from({ length: (MAT_BOTTOM - MAT_TOP) / SLAT_HEIGHT }, (_, i) => {
        const y = MAT_TOP + i * SLAT_HEIGHT;
        return rect(
            0,
            y,
            1280,
            SLAT_HEIGHT,
            0,
            linearAt(0, y, 0, y + SLAT_HEIGHT, '#7c3060', '#5a1e4c 30%', '#4c1844 75%', '#34102f'),
        );
    }),
    line(
        [160, 480, 800, 1120]
            .map(x => `M${x - 5} ${MAT_TOP}V${MAT_BOTTOM}M${x + 5} ${MAT_TOP}V${MAT_BOTTOM}`)
            .join(''),
        '#d8944a',
        2.6,
        { opacity: 0.6, 'stroke-dasharray': '17 7' },
    ),
    glow(420, 380, 640, '#ff8a5a', 0.3),
];
const teaTable = wideBackground(
    [tableTop({ time: 'night', wooden: '#d8304a', sun: '#ff9a4a' }), mat],
    place({ x: -10, y: 690, scale: 0.82, turn: -28 }, teapot),
    place({ x: 1196, y: 712, scale: 0.84 }, cup),
    place({ x: 1351, y: 330, scale: 0.77 }, sweetsPlate),
);

export const SweetyMahjongAssets = {
    bg: teaTable,
    shadow_source: picture(140, 108, blurred(3.5, rect(6, 9, 128, 94, 13, SHADE, { opacity: 0.45 }))),
    block_source: picture(WIDTH, HEIGHT, [
        rect(1, 1, 126, 94, 13, '#2f8a68'),
        rect(1, 1, 124, 91, 12.5, linearAt(0, 0, WIDTH, HEIGHT, '#fffbe8', '#cdb685')),
    ]),
    card_source: card,
    selection: picture(
        WIDTH,
        HEIGHT,
        rect(4, 4, 115, 83, 10, 'none', { stroke: '#ffffff', 'stroke-width': 6 }),
    ),
    ...series(
        'item',
        MENU.split(' '),
        name =>
            picture(
                84,
                84,
                shadowed({ x: 1.5, y: 2.5, blur: 1.8, alpha: 0.35 }, figure(name, { x: 2, y: 1, size: 80 })),
            ),
        0,
    ),
};
