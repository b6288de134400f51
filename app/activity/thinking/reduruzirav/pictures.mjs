import {
    LIGHT,
    SHADE,
    across,
    ball,
    clipped,
    coat,
    darker,
    disc,
    down,
    falling,
    field,
    figure,
    glow,
    lighter,
    line,
    linearAt,
    mix,
    oval,
    path,
    picture,
    place,
    rect,
    rim,
    series,
    wideBackground,
    wood,
} from '#workshop';

const LAWN = '#2f8a4b';
const HORIZON = 506;

// Mown in bands, which grow wider towards us.
const bands = Array.from({ length: 5 }, (_, i) => {
    const edge = step => HORIZON + 454 * (step / 10) ** 1.7;
    return rect(0, edge(2 * i + 1), 1280, edge(2 * i + 2) - edge(2 * i + 1), 0, lighter(LAWN, 0.3), {
        opacity: 0.28,
    });
});
// A goal with its foot at (x, y), and its long shadow.
const goal = (x, y, size) => [
    place(
        { x, y, skew: -62, scale: [1, 0.42] },
        path(`M${-size * 0.4} 0V${size * 0.58}H${size * 0.4}V0`, 'none', {
            stroke: SHADE,
            'stroke-width': size * 0.05,
            opacity: 0.35,
        }),
    ),
    figure('goal-net', {
        x: x - size / 2,
        y: y - size * 0.79,
        size,
        colours: { '#ff180a': '#fffbe8', '#df0a2b': '#d9cfc0' },
        edge: 0.6,
    }),
];
const hill = (from, top, to, tone) =>
    path(
        `M${from} ${HORIZON + 20}C${from + (to - from) * 0.3} ${top} ${from + (to - from) * 0.62} ${top} ${to} ${HORIZON + 20}z`,
        falling(top, HORIZON + 20, tone, mix(tone, '#ffb070', 0.5)),
    );
// The last sun lies on the grass.
const [sky, , clouds] = field({ time: 'dusk', fullness: 1.25 });
const pitch = [
    sky,
    glow(372, 460, 640, '#ff8f45', 0.85),
    glow(372, 440, 230, '#ffe08a', 0.9),
    clouds,
    disc(372, 440, 60, '#fffbe0'),
    hill(-420, 372, 420, '#8d6a9c'),
    hill(700, 330, 1860, '#7d5c94'),
    wood({
        colours: ['#8a6a80', '#54507c', '#3a3f68'],
        y: x => HORIZON - 2 - 26 * Math.abs((x - 640) / 640) ** 2,
        size: 0.2,
        firs: 0.1,
        bottom: HORIZON + 10,
        seed: 5,
    }),
    rect(
        0,
        HORIZON,
        1280,
        454,
        0,
        falling(HORIZON, 880, '#d9a83a', '#4f8a34 14%', `${darker(LAWN, 0.16)} 44%`, darker(LAWN, 0.55)),
    ),
    bands,
    line(`M0 ${HORIZON + 60}H1280`, LIGHT, 3, { opacity: 0.6 }),
    oval(640, 846, 420, 86, 'none', { stroke: LIGHT, 'stroke-width': 7, opacity: 0.5 }),
    line('M0 846H1280', LIGHT, 7, { opacity: 0.5 }),
    glow(372, 560, 420, '#ffb84a', 0.4),
    rim(0.4),
];

// As on dice, so that a weight is seen without counting.
const PIPS = [
    [[0, 0]],
    [
        [-1, 1],
        [1, -1],
    ],
    [
        [-1, 1],
        [0, 0],
        [1, -1],
    ],
    [
        [-1, -1],
        [1, -1],
        [-1, 1],
        [1, 1],
    ],
    [
        [-1, -1],
        [1, -1],
        [0, 0],
        [-1, 1],
        [1, 1],
    ],
];
const weighted = (drawn, weight) =>
    picture(76, 76, [
        clipped(disc(38, 38, 37, '#000'), drawn),
        disc(38, 38, 17.5, SHADE, { opacity: 0.45 }),
        disc(38, 37, 16.5, down('#ffffff', '#e9e4d4')),
        PIPS[weight].map(([x, y]) => disc(38 + x * 7, 37 + y * 7, 3.7, SHADE)),
    ]);
const drawnBall = (name, options) => figure(name, { x: -1, y: -1, size: 78, ...options });
const fingerHoles = [
    [24, 15],
    [35, 10],
    [38, 18.5],
].map(([x, y]) => disc(x, y, 3.6, darker('#4b3a86', 0.75)));
const BALLS = [
    drawnBall('softball'),
    drawnBall('volleyball', { matrix: coat(0.5, 0.8, 1.12) }),
    drawnBall('soccer-ball'),
    drawnBall('basketball'),
    ball(38, 38, 37, '#4b3a86', fingerHoles),
];

// Of the rack, stretched as nine-slices. It tips, so the outermost unit is clear: that keeps its edges smooth.
const WOOD = ['#ffdca6', '#e79f54 40%', '#9c5220'];

export const ReduRuziravAssets = {
    frame_texture: picture(16, 20, [
        rect(1, 1, 14, 19, 2.5, across(...WOOD)),
        rect(2, 1, 12, 2, 1, '#fff0cc'),
    ]),
    frame_texture2: picture(19, 16, [
        rect(1, 1, 17, 14, 2.5, down(...WOOD)),
        rect(1, 2, 2, 12, 1, '#fff0cc'),
    ]),
    pitch: wideBackground(pitch, goal(186, HORIZON + 66, 120)),
    ...series('ball', BALLS, weighted, 0),
    fulcrum: picture(128, 64, [
        path(
            'M64 0L126 60Q127 64 122 64H6Q1 64 2 60z',
            linearAt(20, 0, 108, 64, '#ffb46b', '#f0742c 45%', '#a8451a'),
        ),
        clipped(
            path('M64 0L126 60Q127 64 122 64H6Q1 64 2 60z', '#000'),
            line('M64 0L3 60', '#ffe2bd', 5, { opacity: 0.8 }),
            rect(0, 54, 128, 10, 0, SHADE, { opacity: 0.25 }),
        ),
        disc(64, 36, 9, darker('#a8451a', 0.3)),
        disc(64, 36, 5.5, down('#fff0d0', '#c9a06a')),
    ]),
};
