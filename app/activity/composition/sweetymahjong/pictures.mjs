import { SHADE, blurred, figure, linearAt, picture, rect, series, shadowed, tableTop } from '#workshop';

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

export const SweetyMahjongAssets = {
    bg: picture(1280, 960, tableTop({ cloth: '#f7e8c4' }), { density: 1 }),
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
