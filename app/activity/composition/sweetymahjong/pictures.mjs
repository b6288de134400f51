import {
    LIGHT,
    SHADE,
    blurred,
    darker,
    disc,
    figure,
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

// What tea is made and drunk in, seen from above, in the corners that the tiles leave free.
const glazed = (x, y, r, colour) =>
    disc(
        x,
        y,
        r,
        radialAt(
            x - r * 0.1,
            y - r * 0.5,
            r * 1.5,
            lighter(colour, 0.55),
            `${colour} 50%`,
            darker(colour, 0.45),
        ),
    );
const rimmed = (x, y, r, colour, width) =>
    disc(x, y, r, 'none', {
        stroke: linearAt(x, y - r, x, y + r, lighter(colour, 0.75), darker(colour, 0.25)),
        'stroke-width': width,
    });
const CHINA = '#2fa79c',
    BAMBOO = '#d9a960',
    TEA = '#a9c63f';
const tray = [
    disc(0, 0, 236, linearAt(-160, -200, 160, 200, '#e2ab66', '#b87838 50%', '#84501f')),
    disc(0, 0, 216, linearAt(-160, -200, 160, 200, '#7a4519', '#a5692f 40%', '#c98b4a')),
    [60, 96, 132, 168, 200].map(r =>
        disc(0, 0, r, 'none', { stroke: '#6b3a12', 'stroke-width': 2, opacity: 0.22 }),
    ),
];
const pot = [
    path(
        'M-19 -92L-12 -160Q0 -170 12 -160L19 -92z',
        linearAt(-19, 0, 19, 0, lighter(CHINA, 0.2), darker(CHINA, 0.4)),
    ),
    oval(0, -160, 11, 7, darker(CHINA, 0.7)),
    glazed(0, 0, 112, CHINA),
    rimmed(0, 0, 66, CHINA, 6),
    glazed(0, 0, 60, lighter(CHINA, 0.1)),
    glazed(0, 0, 17, '#f0b84a'),
    line('M-118 8Q0 -62 118 8', darker(BAMBOO, 0.5), 22),
    line('M-118 3Q0 -67 118 3', BAMBOO, 16),
    line('M-114 -2Q0 -71 114 -2', lighter(BAMBOO, 0.6), 4),
];
const cup = r => [
    disc(0, 0, r, linearAt(-r, -r, r, r, '#fffdf2', '#e9dfc0 55%', '#c4b489')),
    disc(0, 0, r * 0.84, linearAt(-r, -r, r, r, '#b9a878', '#fffbe8')),
    disc(0, 0, r * 0.76, radialAt(0, r * 0.3, r, lighter(TEA, 0.45), `${TEA} 55%`, darker(TEA, 0.35))),
    line(
        `M${-r * 0.55} ${-r * 0.12}A${r * 0.57} ${r * 0.57} 0 0 1 ${-r * 0.12} ${-r * 0.55}`,
        LIGHT,
        r * 0.09,
        { opacity: 0.75 },
    ),
];
const lying = shadowed.bind(null, { x: 10, y: 16, blur: 11, alpha: 0.5 });
const teaTable = wideBackground(
    tableTop({ cloth: '#22753a', sun: '#dcee74' }),
    place(
        { x: -42, y: 826, scale: 0.6 },
        lying(tray),
        lying(pot),
        place({ x: 158, y: -102 }, lying(cup(46))),
        place({ x: 168, y: 96 }, lying(cup(46))),
    ),
    place({ x: 1290, y: 724 }, lying(cup(104))),
);

export const SweetyMahjongAssets = {
    bg: teaTable,
    shadow_source: picture(140, 108, blurred(3.5, rect(6, 9, 128, 94, 13, SHADE, { opacity: 0.45 }))),
    block_source: picture(WIDTH, HEIGHT, [
        rect(1, 1, 126, 94, 13, '#6f9a4a'),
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
                72,
                72,
                shadowed({ x: 1.5, y: 2.5, blur: 1.8, alpha: 0.35 }, figure(name, { x: 2, y: 1, size: 68 })),
            ),
        0,
    ),
};
