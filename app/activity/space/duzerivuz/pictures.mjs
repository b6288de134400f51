import {
    disc,
    figure,
    linearAt,
    path,
    picture,
    place,
    radialAt,
    series,
    shadowed,
    slant,
    tableTop,
    wideBackground,
} from '#workshop';

// Porcelain, quiet in the middle, where the shapes lie. `rims` are two colours of its edge.
const plate = ([dark, light]) =>
    picture(220, 220, [
        shadowed(
            { x: 3, y: 6, blur: 4, alpha: 0.42, colour: '#0b3a6e' },
            disc(110, 110, 97, slant('#ffffff', '#eaf1f6 60%', '#c3d3e0')),
        ),
        disc(110, 110, 93, 'none', { stroke: slant(light, dark), 'stroke-width': 5 }),
        disc(110, 110, 86, 'none', { stroke: slant('#b9cad8', '#ffffff'), 'stroke-width': 2 }),
        disc(110, 110, 84.5, slant('#f1f5f8', '#ffffff 45%', '#ffffff')),
    ]);

// Stitches in the linen.
const orbit = picture(460, 460, [
    disc(230, 230, 220, 'none', { stroke: '#ffffff', 'stroke-width': 17, opacity: 0.2 }),
    disc(231, 232, 220, 'none', {
        stroke: '#0b3a6e',
        'stroke-width': 5,
        'stroke-linecap': 'round',
        'stroke-dasharray': '15.8 11.84',
        opacity: 0.3,
    }),
    disc(230, 230, 220, 'none', {
        stroke: '#fffbe8',
        'stroke-width': 5,
        'stroke-linecap': 'round',
        'stroke-dasharray': '15.8 11.84',
    }),
]);

// White, about (0, 0), lit from no side: the code colours them and turns them. None is another one turned.
const SHAPES = [
    // heart, star, crescent, drop, ring, bolt
    'M0 24C-9 15 -26 4 -26 -10C-26 -19 -19 -25 -12.5 -25C-7 -25 -2 -21.5 0 -16.5C2 -21.5 7 -25 12.5 -25C19 -25 26 -19 26 -10C26 4 9 15 0 24z',
    'M0 -27L7.8 -9.6L26.6 -7.6L12.6 5.2L16.5 23.8L0 14.3L-16.5 23.8L-12.6 5.2L-26.6 -7.6L-7.8 -9.6z',
    'M17 -25A26 26 0 1 0 17 25A30 30 0 0 1 17 -25z',
    'M0 -27C6 -14 19 -4 19 9A19 18 0 0 1 -19 9C-19 -4 -6 -14 0 -27z',
    'M0 -25A25 25 0 1 1 0 25A25 25 0 1 1 0 -25zM0 -10.5A10.5 10.5 0 1 0 0 10.5A10.5 10.5 0 1 0 0 -10.5z',
    'M6 -27L-19 5H-3L-8 27L19 -7H3z',
];
const shape = d =>
    picture(
        56,
        56,
        place(
            { x: 28, y: 28 },
            path(d, radialAt(0, 0, 30, '#ffffff', '#ffffff 45%', '#c4c4c4'), {
                stroke: '#b4b4b4',
                'stroke-width': 1.6,
                'stroke-linejoin': 'round',
            }),
        ),
    );

// What else is for breakfast.
const NAVY = '#06285a';
const lying = shadowed.bind(null, { x: 9, y: 15, blur: 11, alpha: 0.5, colour: NAVY });
const served = (name, x, y, size, turn = 0) =>
    shadowed(
        { x: 6, y: 10, blur: 6, alpha: 0.45, colour: '#3a1c30' },
        figure(name, { x: x - size / 2, y: y - size / 2, size, turn, edge: 0.6 }),
    );
const dish = (x, y, r, rim) => [
    lying(disc(x, y, r, linearAt(x, y - r, x, y + r, '#ffffff', '#e6eef5 60%', '#b4c8da'))),
    disc(x, y, r * 0.93, 'none', { stroke: rim, 'stroke-width': r * 0.05 }),
    disc(x, y, r * 0.72, linearAt(x, y - r, x, y + r, '#a9c0d4', '#ffffff')),
    disc(x, y, r * 0.7, linearAt(x, y - r, x, y + r, '#dfe9f1', '#fbfdfe')),
];
const breakfast = wideBackground(
    tableTop({ cloth: '#1f74d6', sun: '#9fe2ff' }),
    dish(12, 766, 226, '#ff9a2a'),
    served('croissant', -66, 812, 184, 48),
    served('croissant', 96, 730, 206, -14),
    dish(1284, 306, 196, '#ff9a2a'),
    served('tangerine', 1342, 250, 134, -50),
    served('tangerine', 1206, 238, 140),
    served('tangerine', 1262, 370, 148, 24),
    served('blossom', 1150, 744, 104, 10),
    served('blossom', 1216, 682, 74, 40),
);

export const DuzeRivuzAssets = {
    table_cover_3: breakfast,
    plate_center: plate(['#e8741c', '#ffb65c']),
    plate_satellite: plate(['#2b78c4', '#7dc0fa']),
    orbit,
    ...series('shape', SHAPES, shape),
};
