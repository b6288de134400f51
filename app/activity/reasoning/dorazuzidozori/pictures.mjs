import {
    blurred,
    disc,
    faded,
    downAt,
    glow,
    footShadow,
    hangingLamp,
    line,
    linearAt,
    markedBall,
    oval,
    path,
    picture,
    rect,
    vignette,
    scene,
    series,
    table,
    wallShelf,
    wideBackground,
    wideGlow,
} from '#workshop';

// A round-bottomed glass in a foot of rubber that stands on the bench.
const [MOUTH_Y, FLOOR_Y] = [34, 320];
const INNER_OUTLINE = `M18 ${MOUTH_Y}V${FLOOR_Y}A46 46 0 0 0 110 ${FLOOR_Y}V${MOUTH_Y}z`;

const tubeBack = [
    footShadow(70, 397, 52, 8, 0.8),
    path(INNER_OUTLINE, linearAt(18, 0, 110, 0, '#c9f1ff70', '#a9dcf530 30%', '#8cc4e81c 70%', '#bfe6ff4c')),
    oval(64, MOUTH_Y, 50, 8, '#d8f4ff', { opacity: 0.35 }),
];

const tubeFront = [
    path(`M21 ${MOUTH_Y + 8}V${FLOOR_Y}A43 43 0 0 0 107 ${FLOOR_Y}V${MOUTH_Y + 8}`, 'none', {
        stroke: linearAt(18, 0, 110, 0, '#ffffff', '#e2f6ffb0 50%', '#b4def4e0'),
        'stroke-width': 5,
    }),
    line(`M33 ${MOUTH_Y + 26}V${FLOOR_Y - 14}`, '#ffffff', 7, { opacity: 0.45 }),
    line(`M97 ${MOUTH_Y + 40}V${FLOOR_Y - 60}`, '#ffffff', 4, { opacity: 0.35 }),
    path(
        `M11 ${MOUTH_Y}A53 10 0 0 0 117 ${MOUTH_Y}V${MOUTH_Y + 6}A53 10 0 0 1 11 ${MOUTH_Y + 6}z`,
        linearAt(11, 0, 117, 0, '#ffffff', '#eaf8ff 40%', '#a8d3ea'),
    ),
    path(
        'M14 352Q64 378 114 352L118 388Q118 400 104 401H24Q10 400 10 388z',
        linearAt(10, 350, 118, 400, '#7ff0dc', '#1fb3a6 45%', '#0b6470'),
    ),
    line('M17 356Q64 381 111 356', '#d6fff6', 3, { opacity: 0.85 }),
];

// A tube's shadow on the bench, to the right. In its middle is the light that came through the glass.
const shadow = blurred(
    4,
    path('M10 8H108L176 84H96z', downAt(8, 84, '#4a1c10a0', '#4a1c1000')),
    path('M52 18H74L132 78H104z', downAt(18, 78, '#fff0b8c0', '#fff0b800')),
);

const [BENCH_Y, BENCH_EDGE_Y] = [676, 806];
// A molecule painted on the wall, barely lighter than the wall itself.
const ATOMS = table(
    '330 250 44, 480 336 62, 480 500 40, 640 250 36, 800 340 70, 930 250 40, 800 520 44, 1010 470 34',
);
const molecule = faded(
    0.07,
    line('M330 250L480 336L640 250L800 340L930 250M480 336V500M800 340V520M800 340L1010 470', '#ffb3d0', 18),
    ATOMS.map(([x, y, r]) => disc(x, y, r, '#ffb3d0')),
);
const laboratory = [
    rect(0, 0, 1280, 960, 0, linearAt(0, 100, 1280, 760, '#7a2c7e', '#4f1c66 45%', '#260d42')),
    molecule,
    glow(200, 300, 620, '#ff7a70', 0.5),
    rect(0, BENCH_Y - 30, 1280, 30, 0, downAt(BENCH_Y - 30, BENCH_Y, '#1a083000', '#1a0830a0')),
    rect(0, BENCH_Y, 1280, 960 - BENCH_Y, 0, downAt(BENCH_Y, BENCH_EDGE_Y, '#ffbd6e', '#bd6026')),
    rect(0, BENCH_Y, 1280, 6, 0, '#ffe9c4'),
    glow(330, BENCH_Y + 50, 520, '#ffdc8a', 0.7),
    rect(0, BENCH_EDGE_Y, 1280, 960 - BENCH_EDGE_Y, 0, downAt(BENCH_EDGE_Y, 900, '#8a4526', '#4a2018')),
    rect(0, BENCH_EDGE_Y - 4, 1280, 7, 0, '#ffdca6'),
    vignette(0.3),
];

const lamp = [
    wideGlow(70, 262, 420, '#ffc56a', 0.9),
    hangingLamp(70, 250, 132, '#ffb98a', '#f1693c 45%', '#8f2c22'),
];
const SHELF_Y = 298;
const shelf = wallShelf(
    1060,
    SHELF_Y,
    420,
    scene(
        `books 1114 ${SHELF_Y + 4} 104, microscope 1220 ${SHELF_Y + 4} 104, globe-showing-europe-africa 1352 ${SHELF_Y + 4} 96`,
    ),
);

export const DorazuzIdozoriAssets = {
    bg: wideBackground(
        laboratory,
        blurred(1.6, shelf),
        lamp,
        scene('alembic -72 748 124, potted-plant 1352 752 132'),
    ),
    testtube_back: picture(128, 410, tubeBack),
    testtube_front: picture(128, 410, tubeFront),
    testtube_shadow: picture(184, 92, shadow, { density: 1 }),
    ...series('sphere', [0, 1, 2, 3, 4, 5], kind => picture(80, 80, markedBall(kind)), 0),
};
