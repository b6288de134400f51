import {
    disc,
    figure,
    glow,
    linearAt,
    path,
    picture,
    place,
    radialAt,
    series,
    shadowed,
    slant,
    tableTop,
    fullRect,
    wideBackground,
} from '#workshop';

const PLATE_SIZE = 232,
    GOLD = slant('#fff0b8', '#f2bc4a 50%', '#b87818');
const wavyCircle = (r, wave) => {
    const points = Array.from({ length: 144 }, (_, i) => {
        const angle = (i / 72) * Math.PI,
            distance = r + wave * Math.abs(Math.sin(angle * 8));
        return `${(distance * Math.cos(angle)).toFixed(1)} ${(distance * Math.sin(angle)).toFixed(1)}`;
    });
    return `M${points.join('L')}z`;
};
// Fine porcelain with a wavy, gilded edge and a coloured glaze, and nothing in the middle, where the shapes lie.
const plate = (light, dark) =>
    picture(
        PLATE_SIZE,
        PLATE_SIZE,
        place({ x: PLATE_SIZE / 2, y: PLATE_SIZE / 2 - 2 }, [
            shadowed({ x: 3, y: 6, blur: 4, alpha: 0.6, colour: '#04184a' }, path(wavyCircle(98, 6), GOLD)),
            path(wavyCircle(95, 6), slant(light, dark)),
            disc(0, 0, 85.5, GOLD),
            disc(0, 0, 83, slant('#cfdbe8', '#ffffff 40%')),
            disc(0, 1, 80.5, '#ffffff'),
        ]),
    );

// The circle on which the saucers move: a line of stitches in the tablecloth.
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

// Outlines around (0, 0). No two of them look alike when rotated.
const SHAPES = [
    // heart, star, crescent, drop, ring, bolt
    'M0 24C-9 15 -26 4 -26 -10C-26 -19 -19 -25 -12.5 -25C-7 -25 -2 -21.5 0 -16.5C2 -21.5 7 -25 12.5 -25C19 -25 26 -19 26 -10C26 4 9 15 0 24z',
    'M0 -27L7.8 -9.6L26.6 -7.6L12.6 5.2L16.5 23.8L0 14.3L-16.5 23.8L-12.6 5.2L-26.6 -7.6L-7.8 -9.6z',
    'M17 -25A26 26 0 1 0 17 25A30 30 0 0 1 17 -25z',
    'M0 -27C6 -14 19 -4 19 9A19 18 0 0 1 -19 9C-19 -4 -6 -14 0 -27z',
    'M0 -25A25 25 0 1 1 0 25A25 25 0 1 1 0 -25zM0 -10.5A10.5 10.5 0 1 0 0 10.5A10.5 10.5 0 1 0 0 -10.5z',
    'M6 -27L-19 5H-3L-8 27L19 -7H3z',
];
// White and lit evenly, since the game colours and rotates the shapes.
const shape = d => {
    const joinStyle = { 'stroke-linejoin': 'round' };
    return picture(
        56,
        56,
        place({ x: 28, y: 28 }, [
            path(d, '#a8a8a8', { ...joinStyle, stroke: '#a8a8a8', 'stroke-width': 2 }),
            path(d, radialAt(0, 0, 28, '#ffffff', '#ffffff 40%', '#dcdcdc'), { transform: 'scale(.9)' }),
        ]),
    );
};

const NAVY = '#06285a';
const withLongShadow = shadowed.bind(null, { x: 9, y: 15, blur: 11, alpha: 0.5, colour: NAVY });
const shadowedFigure = (name, x, y, size, turn = 0) =>
    shadowed(
        { x: 6, y: 10, blur: 6, alpha: 0.45, colour: '#3a1c30' },
        figure(name, { x: x - size / 2, y: y - size / 2, size, turn, edge: 0.6 }),
    );
// A dish with a dark glaze, so that nobody takes it for one of the game's saucers.
const dish = (x, y, r) => [
    withLongShadow(disc(x, y, r, linearAt(x - r, y - r, x + r, y + r, '#ffe7a8', '#e0a040 50%', '#8a5418'))),
    disc(x, y, r * 0.97, linearAt(x, y - r, x, y + r, '#2f7cc8', '#174a9c 60%', '#0e2f74')),
    disc(x, y, r * 0.72, linearAt(x, y - r, x, y + r, '#0c2a68', '#4a98dc')),
    disc(x, y, r * 0.7, linearAt(x, y - r, x, y + r, '#123c88', '#1f5cb0')),
];
const breakfast = wideBackground(
    [
        tableTop({ cloth: '#1653b4', sun: '#6fc4ff' }),
        fullRect(radialAt(640, 512, 900, '#0a1f6400 40%', '#0a1f64b0')),
        glow(640, 512, 520, '#7fe0ff', 1),
    ],
    dish(12, 766, 226),
    shadowedFigure('croissant', -66, 812, 184, 48),
    shadowedFigure('croissant', 96, 730, 206, -14),
    dish(1284, 306, 196),
    shadowedFigure('tangerine', 1342, 250, 134, -50),
    shadowedFigure('tangerine', 1206, 238, 140),
    shadowedFigure('tangerine', 1262, 370, 148, 24),
    shadowedFigure('blossom', 1150, 744, 104, 10),
    shadowedFigure('blossom', 1216, 682, 74, 40),
);

export const DuzeRivuzAssets = {
    table_cover_3: breakfast,
    plate_center: plate('#ff9a4a', '#e2551c'),
    plate_satellite: plate('#2f86ea', '#123f9c'),
    orbit,
    ...series('shape', SHAPES, shape),
};
