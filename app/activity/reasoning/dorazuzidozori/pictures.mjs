import {
    blurred,
    furniture,
    ground,
    line,
    linearAt,
    markedBall,
    oval,
    path,
    picture,
    place,
    recoloured,
    rect,
    room,
    series,
    wideBackground,
    windowLight,
} from '#workshop';

// A round-bottomed glass, its mouth at y 34, in a foot of rubber that stands on the bench.
const [MOUTH, FLOOR] = [34, 320];
const INSIDE = `M18 ${MOUTH}V${FLOOR}A46 46 0 0 0 110 ${FLOOR}V${MOUTH}z`;

const back = [
    ground(68, 396, 50, 8, 0.5),
    path(INSIDE, linearAt(18, 0, 110, 0, '#f4fbffb8', '#dcecf66e 30%', '#b9d2e46e 70%', '#88a9c2b0')),
    oval(64, MOUTH, 50, 8, '#7f9db5', { opacity: 0.55 }),
];

const front = [
    path(`M21 ${MOUTH + 8}V${FLOOR}A43 43 0 0 0 107 ${FLOOR}V${MOUTH + 8}`, 'none', {
        stroke: linearAt(18, 0, 110, 0, '#ffffffe8', '#ffffff60 50%', '#5f83a0c0'),
        'stroke-width': 5,
    }),
    line(`M33 ${MOUTH + 26}V${FLOOR - 14}`, '#ffffff', 9, { opacity: 0.55 }),
    line(`M97 ${MOUTH + 40}V${FLOOR - 60}`, '#ffffff', 4, { opacity: 0.35 }),
    path(
        `M11 ${MOUTH}A53 10 0 0 0 117 ${MOUTH}V${MOUTH + 6}A53 10 0 0 1 11 ${MOUTH + 6}z`,
        linearAt(11, 0, 117, 0, '#ffffff', '#e3f0f8 40%', '#8fb0c8'),
        { opacity: 0.92 },
    ),
    path(
        'M14 352Q64 378 114 352L118 388Q118 400 104 401H24Q10 400 10 388z',
        linearAt(10, 350, 118, 400, '#f578b6', '#d6358a 45%', '#8f1d5c'),
    ),
    line('M17 356Q64 381 111 356', '#ffd0e8', 3, { opacity: 0.8 }),
];

const BENCH = 676;
const LABORATORY = {
    hue: 168,
    fullness: 0.42,
    things: ['alembic', 'microscope', 'books', 'petri-dish', 'telescope', 'potted-plant'],
    blur: 0,
};
// Out of focus and in one hue, so that the spheres are what is bright.
const calm = drawn =>
    recoloured('.42 .3 .1 0 .12 .12 .6 .1 0 .16 .12 .3 .4 0 .22 0 0 0 1 0', blurred(5, drawn));
const bench = [
    rect(0, BENCH, 1280, 960 - BENCH, 0, linearAt(0, BENCH, 0, 960, '#f0c99a', '#c48f5e 40%', '#7d5238')),
    rect(0, BENCH, 1280, 5, 0, '#fff3d8', { opacity: 0.8 }),
];

export const DorazuzIdozoriAssets = {
    bg: wideBackground(
        [
            // A little larger, or the blur would show at the edges.
            place(
                { scale: 1.04, about: [640, 480] },
                calm(room({ ...LABORATORY, worktop: BENCH, tiles: false, furnished: false })),
            ),
            bench,
        ],
        calm(furniture(LABORATORY)),
        windowLight({ strength: 0.6 }),
    ),
    testtube_back: picture(128, 410, back),
    testtube_front: picture(128, 410, front),
    ...series('sphere', [0, 1, 2, 3, 4, 5], kind => picture(80, 80, markedBall(kind)), 0),
};
