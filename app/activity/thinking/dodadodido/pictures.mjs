import {
    LIGHT,
    SHADE,
    blurred,
    darker,
    disc,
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

// A glass stone: light enters at the upper left and gathers opposite.
const stone = colour =>
    picture(48, 48, [
        shadowed(
            { x: 1.5, y: 2.5, blur: 1.4, alpha: 0.45 },
            disc(23, 22, 20.5, darker(colour, 0.3)),
            disc(23, 22, 19.4, radialAt(28, 29, 25, lighter(colour, 0.55), `${colour} 55%`, darker(colour, 0.28))),
        ),
        oval(17, 13.5, 8, 5, LIGHT, { opacity: 0.85, transform: 'rotate(-32 17 13.5)' }),
        path('M36 31A17 17 0 0 1 25 38.5', 'none', {
            stroke: LIGHT,
            'stroke-width': 2,
            'stroke-linecap': 'round',
            opacity: 0.5,
        }),
    ]);

// What lies over the sheet and under its stones: daylight through a window, a corner that comes up, and what a
// pupil drew into the margins.
const pane = (x, y) => `M${x} ${y}l230 64l-36 186l-230 -64z`;
const daylight = [
    rect(
        0,
        0,
        1250,
        650,
        0,
        linearAt(0, 0, 1250, 650, '#fffbe866', '#fffbe800 38%', '#7a4a1000 52%', '#7a4a104c'),
    ),
    blurred(
        12,
        path(pane(130, 30) + pane(386, 101) + pane(90, 236) + pane(346, 307), '#fffdf0', { opacity: 0.27 }),
    ),
];
const corner = [
    blurred(7, path('M96 12Q60 52 10 96H96z', SHADE, { opacity: 0.42 })),
    path(
        'M96 30Q68 36 50 48Q40 66 32 96Q68 78 96 30z',
        linearAt(38, 42, 82, 82, '#fffbe8', '#f0dfa0 45%', '#b99a52'),
    ),
    path('M96 30Q68 78 32 96H96z', '#a87647'),
];
const DOODLES = [
    // kite, boat, star, snail
    'M0 -17L12 0L0 19L-12 0zM0 -17V19M-12 0H12M0 19q8 3 2 6',
    'M-18 6H18L11 17H-11zM0 6V-20L15 1H0',
    'M0 -15L4.5 -5L15 -4L7 3L9.5 14L0 8L-9.5 14L-7 3L-15 -4L-4.5 -5z',
    'M-19 12H14q8 -2 6 -14M14 12a12 12 0 1 0 -20 -6a7 7 0 1 0 9 -6M20 -2l3 -7M20 -2l-3 -6',
];
const doodle = d =>
    picture(52, 52, place({ x: 26, y: 26, scale: 0.9 }, line(d, '#5a4a7a', 3.2, { opacity: 0.5 })));

export const DodadoDidoAssets = {
    desk: picture(1280, 960, tableTop({ wooden: '#b9824c' })),
    daylight: picture(1250, 650, daylight, { density: 1 }),
    sheet_corner: picture(96, 96, corner),
    ...series('doodle', DOODLES, doodle),
    ball_blue: stone('#2b58c4'),
    ball_red: stone('#d63a2c'),
};
