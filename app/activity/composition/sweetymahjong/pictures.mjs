import {
    SHADE,
    blurred,
    darker,
    disc,
    figure,
    flowerHead,
    glow,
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

// What a tea house serves; no two have the same outline.
const SWEETS =
    'cupcake birthday-cake shortcake pie doughnut red-apple candy lollipop custard honey-pot chocolate-bar ice-cream ' +
    'soft-ice-cream shaved-ice dango moon-cake waffle pancakes croissant pretzel fortune-cookie teapot ' +
    'teacup-without-handle bubble-tea strawberry cherries lemon pineapple grapes watermelon banana ' +
    'fish-cake-with-swirl peanuts kiwi-fruit rice-ball popcorn';

// White, for the colour of each floor. Below and to the right one sees how thick the tile is.
const card = picture(124, 92, [
    rect(0, 0, 118, 86, 11, linearAt(0, 0, 118, 86, '#ffffff', '#ececec')),
    rect(1.2, 1.2, 115.6, 83.6, 10, 'none', { stroke: '#ffffff', 'stroke-width': 2.4 }),
]);

// Tea for two at the sides, seen at a slant.
const CHINA = '#1fb8a8',
    BAMBOO = '#e0ac58',
    TEA = '#b4d63c';
const standing = shadowed.bind(null, { x: 14, y: 16, blur: 10, alpha: 0.55 });
const steam = (...ways) => blurred(5, line(ways.join(''), '#fffbe8', 11, { opacity: 0.5 }));
const blossom = (x, y, scale) => place({ x, y, scale: scale * 1.57 }, flowerHead(5, '#fff4f0', '#f59ab0'));
const teapot = [
    standing(
        line('M-76 -34C-150 -62 -152 58 -74 46', darker(BAMBOO, 0.45), 22),
        line('M-78 -37C-149 -64 -152 54 -76 42', BAMBOO, 15),
        path(
            'M60 -8C108 -6 102 -58 134 -86L162 -68C140 -34 146 36 72 56z',
            linearAt(90, -60, 124, 20, ...tonesOf(CHINA)),
        ),
        oval(148, -77, 16, 8, darker(CHINA, 0.65), { transform: 'rotate(32 148 -77)' }),
        oval(0, 84, 58, 16, darker(CHINA, 0.5)),
        oval(0, 12, 100, 82, radialAt(-34, -30, 150, ...tonesOf(CHINA, 0.7, 0.55))),
    ),
    oval(0, -50, 58, 21, darker(CHINA, 0.5)),
    path(
        'M-54 -54C-46 -98 46 -98 54 -54Q0 -30 -54 -54z',
        radialAt(-18, -80, 80, ...tonesOf(CHINA, 0.75, 0.3)),
    ),
    disc(0, -92, 14, radialAt(-4, -97, 18, '#fff0b0', '#f5b83c 55%', '#a8641c')),
    path('M-78 -4C-74 -34 -56 -46 -44 -48C-56 -32 -62 -14 -62 8Q-72 14 -78 -4z', '#ffffff', { opacity: 0.7 }),
    blossom(14, 24, 1.5),
    blossom(50, 48, 0.9),
    steam('M156 -104C136 -140 184 -158 160 -200'),
];
const cup = [
    standing(
        path(
            'M-70 -22C-70 54 -40 72 0 72C40 72 70 54 70 -22z',
            linearAt(-70, 0, 70, 0, '#fffdf2', '#f3e6c8 50%', '#b89c74'),
        ),
        oval(0, -22, 70, 27, '#fffdf2'),
    ),
    oval(0, -20, 60, 21, radialAt(-14, -30, 74, ...tonesOf(TEA))),
    blossom(-12, 34, 1.1),
    steam('M-16 -46C-36 -76 10 -92 -12 -130', 'M20 -44C6 -68 40 -84 24 -112'),
];
const sweets = [
    standing(disc(0, 0, 88, linearAt(-60, -60, 60, 60, '#fffdf2', '#e8d8b8'))),
    disc(0, 0, 66, linearAt(-50, -50, 50, 50, '#dcc8a0', '#fffbe8')),
    shadowed({ x: 4, y: 7, blur: 5, alpha: 0.45 }, figure('dango', { x: -66, y: -68, size: 128 })),
];
// A mat of dark bamboo with a golden hem, across a table of red lacquer.
const [ABOVE, BELOW, SLAT] = [225, 801, 24];
const mat = [
    shadowed(
        { x: 0, y: 8, blur: 10, alpha: 0.6 },
        rect(-40, ABOVE - 10, 1360, BELOW - ABOVE + 20, 0, '#f0b04a'),
    ),
    Array.from({ length: (BELOW - ABOVE) / SLAT }, (_, i) => {
        const y = ABOVE + i * SLAT;
        return rect(
            0,
            y,
            1280,
            SLAT,
            0,
            linearAt(0, y, 0, y + SLAT, '#7c3060', '#5a1e4c 30%', '#4c1844 75%', '#34102f'),
        );
    }),
    line(
        [160, 480, 800, 1120].map(x => `M${x - 5} ${ABOVE}V${BELOW}M${x + 5} ${ABOVE}V${BELOW}`).join(''),
        '#d8944a',
        2.6,
        { opacity: 0.6, 'stroke-dasharray': '17 7' },
    ),
    glow(420, 380, 640, '#ff8a5a', 0.3),
];
const teaTable = wideBackground(
    [tableTop({ time: 'night', wooden: '#d8304a', sun: '#ff9a4a' }), mat],
    place({ x: -24, y: 706, scale: 0.74 }, teapot),
    place({ x: 1198, y: 750, scale: 0.9 }, cup),
    place({ x: 1351, y: 330, scale: 0.77 }, sweets),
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
        SWEETS.split(' '),
        name =>
            picture(
                84,
                84,
                shadowed({ x: 1.5, y: 2.5, blur: 1.8, alpha: 0.35 }, figure(name, { x: 2, y: 1, size: 80 })),
            ),
        0,
    ),
};
