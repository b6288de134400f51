import {
    LIGHT,
    SHADE,
    across,
    ball,
    clipped,
    colourMatrix,
    darker,
    disc,
    down,
    faded,
    downAt,
    field,
    figure,
    glow,
    footShadow,
    lighter,
    line,
    linearAt,
    mix,
    oval,
    path,
    picture,
    place,
    radialAt,
    rect,
    vignette,
    series,
    wideBackground,
    wideGlow,
    wood,
} from '#workshop';

const LAWN = '#2f8a4b';
const HORIZON_Y = 506;

// The lawn is mown in bands that grow wider towards us.
const bands = Array.from({ length: 5 }, (_, i) => {
    const edgeY = step => HORIZON_Y + 454 * (step / 10) ** 1.7;
    return rect(0, edgeY(2 * i + 1), 1280, edgeY(2 * i + 2) - edgeY(2 * i + 1), 0, lighter(LAWN, 0.3), {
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
        `M${from} ${HORIZON_Y + 20}C${from + (to - from) * 0.3} ${top} ${from + (to - from) * 0.62} ${top} ${to} ${HORIZON_Y + 20}z`,
        downAt(top, HORIZON_Y + 20, tone, mix(tone, '#ffb070', 0.5)),
    );
const SUN_X = 164; // beside the rack
const sun = [wideGlow(SUN_X, 340, 260, '#ffe08a', 1), disc(SUN_X, 340, 46, '#fff6c4')];
const [sky, , clouds] = field({ time: 'dusk', saturation: 1.25 });
// A pitch with the last sun on its grass.
const pitch = [
    sky,
    glow(SUN_X, 440, 640, '#ff8f45', 0.85),
    faded(0.5, clouds),
    hill(-420, 372, 420, '#8d6a9c'),
    hill(700, 330, 1860, '#7d5c94'),
    wood({
        colours: ['#8a6a80', '#54507c', '#3a3f68'],
        y: x => HORIZON_Y - 2 - 26 * Math.abs((x - 640) / 640) ** 2,
        size: 0.2,
        firs: 0.1,
        bottom: HORIZON_Y + 10,
        seed: 5,
    }),
    rect(
        0,
        HORIZON_Y,
        1280,
        454,
        0,
        downAt(HORIZON_Y, 880, '#d9a83a', '#4f8a34 14%', `${darker(LAWN, 0.16)} 44%`, darker(LAWN, 0.55)),
    ),
    bands,
    line(`M0 ${HORIZON_Y + 60}H1280`, LIGHT, 3, { opacity: 0.6 }),
    oval(640, 846, 420, 86, 'none', { stroke: LIGHT, 'stroke-width': 7, opacity: 0.5 }),
    line('M0 846H1280', LIGHT, 7, { opacity: 0.5 }),
    glow(SUN_X, 560, 460, '#ffb84a', 0.5),
    vignette(0.4),
];

// The dog watches the rack, a scarf of the home side round its neck.
const dog = [
    footShadow(1174, 770, 84, 14, 0.6),
    figure('dog', {
        x: 1078,
        y: 584,
        size: 192,
        edge: 0.7,
        add: path('M30 66Q50 82 74 66L78 73Q66 80 60 81L50 98L42 81Q32 78 27 72z', '#e5412d'),
    }),
];

// The pips that show a ball's weight, as on a die: the [x, y] of each pip, for every kind of ball.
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
const weightedBall = (surface, kind) => {
    const spacing = kind < 4 ? 9.5 : 11;
    return picture(80, 80, [
        clipped(disc(40, 40, 39.5, '#000'), surface),
        disc(40, 40, 26, SHADE, { opacity: 0.8 }),
        disc(40, 40, 23.5, down('#ffffff', '#f1ead8')),
        PIPS[kind].map(([x, y]) => disc(40 + x * spacing, 40 + y * spacing, kind ? 5.6 : 8, SHADE)),
    ]);
};
const ballFigure = (name, options) => figure(name, { x: -1, y: -1, size: 82, ...options });
const BALLS = [
    ballFigure('softball'),
    ballFigure('volleyball', { matrix: colourMatrix(0.42, 0.82, 1.14) }),
    ballFigure('soccer-ball', { colours: { '#474c4f': '#e5412d', '#171717': '#a32a20' } }),
    ballFigure('basketball'),
    ball(40, 40, 39.5, '#8a45d8'),
];

// Parts of the rack: posts with red knobs, a bar, and behind them a board with a hollow for each ball. Posts and bar
// have transparent margins, so that their edges stay smooth when the rack tilts.
const hollow = [
    rect(0, 0, 20, 80, 0, across(`${SHADE}b0 40%`, `${SHADE}00`)), // the post's shadow
    disc(48, 42, 30, '#9fe0ea', { opacity: 0.25 }),
    disc(48, 40, 30, down('#06202ce0', '#0a2f3fa0')),
];
const WOOD = ['#ffe3b0', '#eba557 45%', '#9c5220'];
const RED = ['#ff9a7c', '#e5412d 45%', '#8f1f1c'];
const post = [
    rect(2, 8, 12, 34, 2, across(...WOOD)),
    rect(2, 17, 12, 7, 0, across(...RED)),
    disc(8, 8.5, 7.4, radialAt(5.5, 5.5, 11, '#ffd0c0', '#f0553c 35%', '#9c241e')),
];

const WEDGE = 'M120 0L206 50H34z';
// A wedge on a plinth.
const fulcrum = [
    rect(8, 46, 224, 24, 7, down('#ffe3b0', '#d98f48 30%', '#7d3d18')),
    path(WEDGE, linearAt(50, 0, 196, 50, '#ff9a7c', '#e5412d 45%', '#8f1f1c'), {
        stroke: '#8f1f1c',
        'stroke-width': 1,
        'stroke-linejoin': 'round',
    }),
    line('M114 6L42 47', '#ffd9cb', 5, { opacity: 0.75 }),
    disc(120, 31, 11, '#6f1715'),
    disc(120, 30, 8, down('#fff3a0', '#f39a12')),
];

export const ReduRuziravAssets = {
    frame_texture: picture(16, 42, post),
    frame_texture2: picture(44, 16, [
        rect(1, 1, 42, 14, 4, down(...WOOD)),
        rect(1, 1, 12, 14, 4, down(...RED)),
        rect(31, 1, 12, 14, 4, down(...RED)),
        rect(3, 2.4, 38, 2, 1, '#fff6dc', { opacity: 0.8 }),
    ]),
    hollow: picture(96, 80, hollow, { edge: 'repeat' }),
    pitch: wideBackground(pitch, sun, goal(112, HORIZON_Y + 96, 176), dog),
    ...series('ball', BALLS, weightedBall, 0),
    fulcrum: picture(240, 64, fulcrum),
};
