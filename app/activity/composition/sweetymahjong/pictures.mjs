import {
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

// What tea is made and drunk in, seen from above. It lies below the ends of the widest heap.
const glazed = (r, colour) =>
    disc(0, 0, r, radialAt(-r * 0.35, -r * 0.4, r * 1.5, lighter(colour, 0.4), colour, darker(colour, 0.34)));
const rimmed = (r, colour, width) =>
    disc(0, 0, r, 'none', {
        stroke: linearAt(-r, -r, r, r, lighter(colour, 0.7), darker(colour, 0.2)),
        'stroke-width': width,
    });
const POT = '#3f8f86',
    BAMBOO = '#d9a960';
const pot = shadowed(
    { x: 8, y: 12, blur: 8, alpha: 0.45 },
    path(
        'M58 -34L112 -78Q122 -84 128 -76T124 -60L76 4z',
        linearAt(70, -70, 110, -20, lighter(POT, 0.3), darker(POT, 0.25)),
    ),
    oval(121, -72, 8, 6, darker(POT, 0.6)),
    glazed(85, POT),
    rimmed(50, POT, 5),
    place({ x: -1, y: -2 }, glazed(45, lighter(POT, 0.12))),
    place({ x: -2, y: -3 }, glazed(13, lighter(POT, 0.25))),
    line('M-70 58Q-8 20 62 -62', darker(BAMBOO, 0.45), 17),
    line('M-71 55Q-9 17 60 -64', BAMBOO, 12),
    line('M-72 52Q-11 14 57 -65', lighter(BAMBOO, 0.6), 3),
);
const cup = shadowed(
    { x: 6, y: 9, blur: 6, alpha: 0.42 },
    disc(0, 0, 60, linearAt(-50, -50, 50, 50, '#fffbe8', '#d9cfae')),
    rimmed(57, '#efe6c8', 3),
    disc(4, 6, 43, SHADE, { opacity: 0.2 }),
    disc(0, 0, 41, linearAt(-40, -40, 40, 40, '#ffffff', '#e3dabb')),
    disc(0, 0, 35, radialAt(8, 12, 44, '#c8d85a', '#9dba3c 60%', '#6f8f28')),
    path('M-25 -8A27 27 0 0 1 -6 -26', 'none', {
        stroke: '#fffbe8',
        'stroke-width': 5,
        'stroke-linecap': 'round',
        opacity: 0.7,
    }),
    place({ x: 8, y: 6, turn: 30 }, path('M-11 0Q0 -9 12 0Q0 8 -11 0z', '#4f7a24')),
);

export const SweetyMahjongAssets = {
    bg: picture(
        1280,
        960,
        [tableTop({ cloth: '#83a759' }), place({ x: 96, y: 790 }, pot), place({ x: 1186, y: 782 }, cup)],
        { density: 1 },
    ),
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
