import {
    clipped,
    darker,
    disc,
    down,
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
    star,
    tableTop,
} from '#workshop';

const bow = (x, y, scale, colour) => {
    const loop = [
        path('M0 0C-6 -15 -25 -18 -25 -6C-25 5 -9 5 0 0z', down(lighter(colour, 0.3), darker(colour, 0.12))),
        path('M-5 -3C-10 -9 -18 -10 -18 -5C-18 0 -10 0 -5 -3z', darker(colour, 0.34)),
        path('M-1 0L-17 14L-12 15L-10 20L3 3z', darker(colour, 0.08)),
    ];
    return place({ x, y, scale }, loop, place({ mirror: true }, loop), rect(-6, -6, 12, 11, 5, lighter(colour, 0.2)));
};

// Their outlines differ as much as their colours: a box, a hat box, a bag, a cracker and a heart.
const box = [
    rect(14, 36, 60, 45, 5, linearAt(14, 30, 74, 84, '#ff7a5c', '#ea3d3a 50%', '#b71f35')),
    rect(37, 36, 14, 45, 0, down('#fff3c4', '#f2cd7a')),
    rect(14, 42, 60, 5, 0, '#7a0f2a', { opacity: 0.35 }),
    rect(9, 26, 70, 17, 5, linearAt(9, 26, 79, 43, '#ff9274', '#ee4a42 50%', '#c9283a')),
    rect(37, 26, 14, 17, 0, down('#fffbe8', '#f8dc92')),
    bow(44, 25, 0.92, '#f9d98a'),
];

const hatBox = [
    path('M12 38V66C12 76 76 76 76 66V38z', linearAt(12, 0, 76, 0, '#4fd8dc', '#22b3b8 45%', '#0f7a92')),
    clipped(
        path('M12 38V66C12 76 76 76 76 66V38z', '#000'),
        line('M22 30V82M39 30V82M56 30V82M72 30V82', '#ffffff', 5, { opacity: 0.6 }),
    ),
    path('M7 32V42C7 53 81 53 81 42V32z', linearAt(7, 0, 81, 0, '#38c6ca', '#149aa4 50%', '#0c6a84')),
    oval(44, 32, 37, 13, linearAt(10, 20, 78, 44, '#b5f7f2', '#48d2d4 60%', '#26aab4')),
    bow(44, 31, 0.95, '#ffffff'),
];

const bag = [
    path('M26 34L22 15L36 24L44 9L53 24L66 14L62 34z', down('#ffffff', '#ffd9ec')),
    line('M31 36C31 14 57 14 57 36', '#8a5a12', 3.6),
    path('M17 32H71L76 80Q76 83 73 83H15Q12 83 12 80z', linearAt(14, 30, 76, 84, '#ffe884', '#ffc928 50%', '#ec9a12')),
    path('M58 32H71L76 80Q76 83 73 83H66z', '#b56a00', { opacity: 0.25 }),
    place({ x: 40, y: 58, scale: 0.62 }, star(0, 0, 42, '#ffffff')),
];

const cracker = place(
    { turn: -28, about: [44, 46], scale: 0.93 },
    [false, true].map(mirror =>
        place(
            { mirror, about: [44, 0] },
            path('M22 46L4 27Q10 34 3 38Q9 43 2 47Q9 51 3 56Q10 60 5 66z', linearAt(0, 28, 0, 64, '#c6f59a', '#4cae3e')),
        ),
    ),
    rect(18, 29, 52, 34, 12, linearAt(0, 29, 0, 63, '#a4e86e', '#4fbb42 45%', '#23803a')),
    clipped(
        rect(18, 29, 52, 34, 12, '#000'),
        line('M30 26L24 66M45 26L39 66M60 26L54 66', '#ffffff', 6, { opacity: 0.75 }),
        rect(18, 31, 52, 6, 3, '#ffffff', { opacity: 0.35 }),
    ),
    line('M20 31V61M68 31V61', '#ff8a2a', 4.5),
);

const HEART = 'M44 82C14 62 6 46 8 32C11 14 34 12 44 29C54 12 77 14 80 32C82 46 74 62 44 82z';
const heart = [
    path(HEART, '#4b1d86', { transform: 'translate(0 3)' }),
    path(HEART, radialAt(30, 30, 62, '#d9a6ff', '#9a4ee0 50%', '#6a28b4')),
    clipped(path(HEART, '#000'), line('M-4 62L92 30', '#ffd9f0', 11), line('M-4 57L92 25', '#ffffff', 2, { opacity: 0.6 })),
    path('M15 34C16 24 24 21 31 23', 'none', { stroke: '#ffffff', 'stroke-width': 4, 'stroke-linecap': 'round', opacity: 0.6 }),
    bow(44, 45, 0.8, '#ffc0e2'),
];

export const CollapseAssets = {
    bg: picture(1280, 960, tableTop({ cloth: '#f4a3b8' }), { density: 1 }),
    ...series(
        'item',
        [box, hatBox, bag, cracker, heart],
        gift => picture(88, 88, shadowed({ x: 2, y: 3, blur: 2, alpha: 0.42, colour: '#5a1038' }, gift)),
        0,
    ),
};
