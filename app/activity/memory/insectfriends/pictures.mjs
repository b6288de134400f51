import {
    SHADE,
    colourMatrix,
    disc,
    figure,
    flowerHead,
    halo,
    lawn,
    line,
    lit,
    oval,
    path,
    picture,
    place,
    radialAt,
    rect,
    series,
    shadowed,
    slant,
    table,
    wideBackground,
} from '#workshop';

const onBothSides = draw => [-1, 1].map(side => place({ x: 64, scale: [side, 1] }, draw));

// Insects that the illustration set lacks, drawn for 128 x 128 like the insects in it.
const dragonfly = [
    onBothSides([
        path('M4 44C20 22 46 16 58 22C62 32 40 50 4 52z', '#8fe0e8', { opacity: 0.9 }),
        path('M4 56C26 52 50 58 56 68C54 78 26 74 4 62z', '#5fc4d6', { opacity: 0.9 }),
        line('M6 47Q30 30 54 25M6 58Q30 60 50 68', '#2f8fa8', 1.6),
    ]),
    path('M57 50H71L67 118Q64 124 61 118z', '#2f6fd0'),
    line('M59 74H69M60 86H68M61 98H67', '#173a80', 3),
    oval(64, 48, 11, 14, '#3f86e6'),
    onBothSides(disc(9, 28, 9.5, '#173a80')),
    onBothSides(disc(11, 25, 3, '#fffbe8')),
];
const stagBeetle = [
    onBothSides([
        line('M22 62L46 50L52 38M25 80L50 80L58 90M20 96L42 106L44 120', '#4a2418', 5.5),
        path('M4 34C8 24 24 20 24 4C36 16 34 34 16 42z', '#a8421c'),
        path('M13 18L22 21L16 27z', '#a8421c'),
    ]),
    oval(64, 90, 28, 34, '#8a3216'),
    path('M64 58V124', 'none', { stroke: '#4a1a0c', 'stroke-width': 3 }),
    rect(40, 46, 48, 20, 9, '#6e2510'),
    rect(46, 32, 36, 17, 8, '#a8421c'),
    onBothSides(disc(14, 38, 3.6, '#fffbe8')),
];
const centipede = (() => {
    const rings = Array.from({ length: 10 }, (_, i) => [22 + i * 9.4, 64 + 22 * Math.sin(i * 0.72)]);
    return [
        rings.map(([x, y]) =>
            line(`M${x} ${y}L${x - 5} ${y - 20}M${x} ${y}L${x - 5} ${y + 20}`, '#e2a52a', 4),
        ),
        rings.map(([x, y], i) => disc(x, y, 11, i % 2 ? '#7a3fb0' : '#9a5fd0')).reverse(),
        disc(16, 62, 12.5, '#e2a52a'),
        line('M10 52L2 40M18 50L16 36', '#e2a52a', 3.4),
        [10, 20].map(x => disc(x, 60, 3.2, '#2a1a3e')),
    ];
})();

// The game turns the insects to any angle, so they are only faintly lit here, and the game adds their shadows.
const FAINT_LIGHT = { depth: 0.2, light: 0.45 };
const INSECT_SIZE = 130;
const insectDrawnHere = drawn => place({ x: 2, y: 2, scale: INSECT_SIZE / 128 }, lit(FAINT_LIGHT, drawn));
const insectFromSet = (name, options = {}) =>
    figure(name, { x: 2, y: 2, size: INSECT_SIZE, ...FAINT_LIGHT, ...options });
const INSECTS = [
    insectFromSet('lady-beetle'),
    insectFromSet('ant', { matrix: colourMatrix(1.7, 0.62, 0.4) }),
    insectFromSet('butterfly'),
    insectFromSet('bug'),
    insectFromSet('snail'),
    insectFromSet('honeybee'),
    insectFromSet('spider', { matrix: colourMatrix(1.1, 0.78, 1.75) }),
    insectFromSet('beetle'),
    insectFromSet('monarch-butterfly'),
    insectFromSet('worm'),
    insectFromSet('scorpion', { matrix: colourMatrix(1, 0.78, 0.4) }),
    insectFromSet('fly', { matrix: colourMatrix(0.62, 1.12, 1.1) }),
    insectFromSet('cricket', { matrix: colourMatrix(0.66, 1, 0.5) }),
    insectFromSet('cockroach'),
    insectFromSet('mosquito', { matrix: colourMatrix(0.55, 0.55, 0.85) }),
    insectDrawnHere(dragonfly),
    insectDrawnHere(stagBeetle),
    insectDrawnHere(centipede),
];

// A piece of checked cloth that repeats without seams.
const cloth = colour =>
    picture(
        128,
        128,
        [
            rect(0, 0, 128, 128, 0, '#fffdf6'),
            rect(0, 0, 64, 128, 0, colour, { opacity: 0.15 }),
            rect(0, 0, 128, 64, 0, colour, { opacity: 0.15 }),
        ],
        { edge: 'repeat' },
    );

const onGrass = (...drawn) => shadowed({ x: 6, y: 9, blur: 5, alpha: 0.5 }, drawn);
const food = (name, x, y, size, turn) =>
    shadowed({ x: 2, y: 4, blur: 3 }, figure(name, { x, y, size, turn, edge: 0.8 }));
const BASKET_OUTLINE =
    'M78 38H220A42 42 0 0 1 262 80V168A42 42 0 0 1 220 210H78A42 42 0 0 1 36 168V80A42 42 0 0 1 78 38z';
const basket = [
    onGrass(line(BASKET_OUTLINE, slant('#c98a48', '#9a5f2c 50%', '#6e3d18'), 30)),
    [
        ['#f6d291', 0],
        ['#dba45c', 11],
    ].map(([tone, shift]) =>
        line(BASKET_OUTLINE, tone, 23, {
            'stroke-dasharray': '8 14',
            'stroke-dashoffset': shift,
            'stroke-linecap': 'butt',
            opacity: 0.75,
        }),
    ),
    path(BASKET_OUTLINE, '#4a2410', { transform: 'translate(15 12.4) scale(.9)' }),
    path('M54 120Q60 52 140 50Q250 46 246 110Q236 196 150 198Q52 200 54 120z', slant('#fff8ea', '#f6d9d2')),
    path('M60 96Q150 66 244 92M58 140Q150 116 246 140M86 190Q150 170 224 184', 'none', {
        stroke: '#c73a62',
        'stroke-width': 9,
        opacity: 0.55,
    }),
    food('baguette-bread', 34, 4, 176, 14),
    food('grapes', 150, 36, 106),
    food('red-apple', 62, 104, 94),
    food('cheese-wedge', 146, 110, 94),
];
const hat = [
    onGrass(disc(126, 126, 112, radialAt(96, 90, 170, '#fff0bc', '#f2cf7e 55%', '#c98f3c'))),
    Array.from({ length: 6 }, (_, i) =>
        disc(126, 126, 106 - i * 9, 'none', { stroke: '#b57a2c', 'stroke-width': 1.6, opacity: 0.45 }),
    ),
    disc(130, 132, 66, SHADE, { opacity: 0.28 }),
    disc(126, 126, 62, slant('#e8567a', '#c73a62 50%', '#8f2246')),
    disc(124, 123, 51, radialAt(104, 98, 84, '#fff6d0', '#f2cf7e 60%', '#cf9745')),
    [40, 30, 20].map(r =>
        disc(124, 123, r, 'none', { stroke: '#b57a2c', 'stroke-width': 1.5, opacity: 0.4 }),
    ),
];
const melon = [
    onGrass(disc(104, 104, 88, slant('#ffffff', '#eef2f2 55%', '#c6d3da'))),
    disc(104, 104, 64, slant('#dde6ea', '#ffffff')),
    food('watermelon', 22, 26, 138, -14),
    food('strawberry', 108, 100, 66, 12),
];
// Where daisies grow, as [x, y, scale].
const DAISIES = table(
    '250 782 1, 292 806 .8, 226 818 .7, 700 800 .9, 742 782 .7, 980 812 .8, -30 760 1, 14 786 .8',
);
const daisy = [disc(4, 7, 20, SHADE, { opacity: 0.25 }), place({ scale: 1.72 }, flowerHead(8, '#fffbe8'))];

export const InsectFriendsAssets = {
    meadow: wideBackground(
        lawn({ corners: 'trees', tone: '#2c7d3a', saturation: 1.2 }),
        disc(560, 200, 560, halo('#d6f25a68', '#d6f25a30 50%', '#d6f25a00')),
        DAISIES.map(([x, y, scale]) => place({ x, y, scale }, daisy)),
        // The rest of the picnic, at both sides of the cloth. Only long phones show all of it.
        place({ x: -124, y: 445, scale: 0.8 }, basket),
        place({ x: 1176, y: 236 }, melon),
        place({ x: 1172, y: 500, scale: 0.9 }, hat),
    ),
    ...series('insect', INSECTS, drawn => picture(INSECT_SIZE + 4, INSECT_SIZE + 4, drawn), 0),
    ...series('table', ['#c73a62', '#2f7fe0', '#f0a81a', '#3f9f6a'], cloth, 0),
};
