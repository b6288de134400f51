// A lagoon with a sunken castle, and transparent bubbles with a coloured rim.

import {
    LIGHT,
    blurred,
    darker,
    disc,
    dots,
    down,
    figure,
    halo,
    keyLight,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    random,
    rays,
    rect,
    series,
    shadowed,
    table,
    fullRect,
    wideBackground,
} from '#workshop';

// The water shows through a bubble, except behind the letter. Bubbles turn; the highlight marks the letter's
// top. The edge is thin and pale, so that the glow of a chosen bubble shows through it.
const bubble = colour => [
    disc(48, 48, 47.5, lighter(colour, 0.7), { opacity: 0.3 }),
    disc(
        48,
        48,
        44.5,
        halo('#0a2c8cd0', '#0a2c8cb8 50%', `${darker(colour, 0.3)}70 74%`, `${colour}c0 90%`, colour),
    ),
    disc(48, 48, 42, 'none', { stroke: lighter(colour, 0.35), 'stroke-width': 5 }),
    disc(48, 48, 44.5, 'none', { stroke: LIGHT, 'stroke-width': 2, opacity: 0.9 }),
    path('M19 25A37 37 0 0 1 77 25Q64 16 48 16T19 25z', '#ffffff', { opacity: 0.85 }),
];

// Distant figures are tinted blue; near ones keep their own colours.
const FAR_LOOK = {
        matrix: '.1 .12 .02 0 .03 .2 .36 .1 0 .27 .2 .3 .1 0 .46 0 0 0 1 0',
        shade: '#0b4a8a',
        light: 0.9,
    },
    NEAR_LOOK = { shade: '#0b3a80' };
// A figure with its foot at (x, y).
const submergedFigure = (name, x, y, size, options = {}) =>
    figure(name, { x: x - size / 2, y: y - size * 0.9, size, ...NEAR_LOOK, ...options });

const SAND_Y = 716;
const dune = (d, light) =>
    path(d, linearAt(0, SAND_Y - 20, 0, SAND_Y + 130, light, '#d9b873 45%', '#b98f54'));
const water = [
    fullRect(linearAt(300, 60, 700, 800, '#86f2d8', '#2ccfd6 20%', '#0f94d4 44%', '#0a56b4 72%', '#073a90')),
    rays({ strength: 0.65 }),
    dune(`M0 ${SAND_Y}Q200 ${SAND_Y - 40} 420 ${SAND_Y}T860 ${SAND_Y - 6}T1280 ${SAND_Y}V960H0z`, '#e6dfa0'),
];
const lagoon = wideBackground(
    water,
    table('236 392 66, 316 430 52, 214 462 44').map(([x, y, size]) =>
        submergedFigure('fish', x, y, size, FAR_LOOK),
    ),
    submergedFigure('castle', 930, SAND_Y + 14, 450, FAR_LOOK),
    blurred(5, oval(950, SAND_Y + 2, 190, 14, '#0b4a8a', { opacity: 0.45 })),
    dune(`M520 ${SAND_Y + 60}Q740 ${SAND_Y - 14} 930 ${SAND_Y - 14}T1340 ${SAND_Y + 60}z`, '#fff0b4'),
    submergedFigure('tropical-fish', -66, 420, 120, { mirror: true }),
    submergedFigure('coral', -56, SAND_Y + 50, 310),
    submergedFigure('coral', 1350, SAND_Y + 50, 330, { hue: -60, mirror: true }),
);

// The strip of sand on which the word lies, with a shell on either side of it.
const sandStrip = () => {
    const chance = random(12);
    const grains = Array.from({ length: 200 }, () => [chance.between(4, 1276), chance.between(14, 76)]);
    return [
        rect(0, 0, 1280, 80, 0, down('#ffe9b0', '#f0c77e 30%', '#c98f52')),
        dots(grains, 3.4, '#a86c38', { opacity: 0.4 }),
        line('M0 2H1280', '#fffbe0', 4),
        shadowed(
            { x: 3, y: 4, blur: 3 },
            figure('spiral-shell', { x: 168, y: 14, size: 54, turn: -14 }),
            figure('oyster', { x: 1060, y: 16, size: 54, turn: 10 }),
        ),
    ];
};

export const PopWords2Assets = {
    lagoon,
    ...series('ball', ['#1fd0b4', '#6f9cff', '#ff7fb0'], colour => picture(96, 96, bubble(colour)), 0),
    texture_board: picture(1280, 80, sandStrip(), { edge: 'repeat' }),
    texture_block: picture(64, 64, [
        rect(2, 2, 60, 60, 12, '#0b5c8a'),
        rect(2, 2, 60, 56, 12, down('#ffffff', '#f2fbff 60%', '#cfeaf6')),
        keyLight(2, 2, 60, 60, 12, 4),
    ]),
};
