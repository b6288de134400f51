import {
    clipped,
    darker,
    disc,
    down,
    halo,
    highAir,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    rect,
    wideBackground,
} from '#workshop';

const YELLOW = '#ffd02f';

// A cushion of foil, for it fills its box: what falls onto it lies on what one sees.
const cushion =
    'M6 8Q60 -4 120 3Q180 -4 234 8Q244 50 238 92Q244 140 234 182Q180 194 120 187Q60 194 6 182Q-4 140 2 92Q-4 50 6 8z';
const balloon = [
    path('M112 186L104 200H136L128 186z', darker(YELLOW, 0.3)),
    path(cushion, radialAt(84, 56, 190, '#fff6b8', `${YELLOW} 48%`, '#f39a12')),
    [
        'M14 16Q34 34 50 40M226 16Q206 34 190 40M14 174Q34 158 50 152M226 174Q206 158 190 152',
        'M60 5Q62 22 70 30M120 4V20M180 5Q178 22 170 30M60 186Q62 170 70 162M180 186Q178 170 170 162',
    ].map(d => line(d, '#b86a08', 3, { opacity: 0.35 })),
    path('M30 40Q36 24 96 22Q60 34 44 74Q28 66 30 40z', '#ffffff', { opacity: 0.75 }),
    [86, 154].map(x => [oval(x, 84, 9, 13, '#5a2f08'), disc(x - 3, 79, 3.4, '#fffbe8')]),
    line('M88 112Q120 144 152 112', '#5a2f08', 7),
    [62, 178].map(x => oval(x, 110, 14, 9, '#f1693c', { opacity: 0.35 })),
    path(cushion, 'none', {
        stroke: linearAt(0, 0, 240, 190, '#fffbe8', '#fffbe800 40%', '#a85a08'),
        'stroke-width': 3,
    }),
];

// One sees it roll.
const bands = clipped(
    disc(48, 48, 47, '#000'),
    [0, 120, 240].map(turn =>
        place({ x: 48, y: 48, turn }, path('M0 0Q24 -16 20 -52H-8Q2 -18 0 0z', '#fffbe8', { opacity: 0.8 })),
    ),
    disc(48, 48, 8, '#f1693c'),
);

const brick = [
    rect(0, 0, 320, 64, 9, '#a80000'),
    rect(0, 0, 320, 57, 9, down('#ff5a4a', '#ff0000 30%', '#e60000')),
    rect(3, 2, 314, 5, 2.5, '#ffffff', { opacity: 0.45 }),
    [50, 105, 160, 215, 270].map(x => [
        disc(x, 31, 15, '#b30000'),
        disc(x, 28.5, 14.5, down('#ff7a6a', '#f20000')),
    ]),
];

export const ZeroDerideAssets = {
    ZeroDeride_bg: wideBackground(highAir({ hue: -26, fullness: 0.75 })),
    balloon_yellow: picture(240, 200, balloon),
    ball: picture(96, 96, [disc(48, 48, 48, halo('#fff8c0', '#E4D55F 62%', '#c9a82e')), bands]),
    box: picture(320, 64, brick),
};
