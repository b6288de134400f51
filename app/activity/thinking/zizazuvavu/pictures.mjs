import {
    LIGHT,
    at,
    disc,
    down,
    figure,
    footShadow,
    halo,
    hangingLamp,
    lightCone,
    line,
    linearAt,
    path,
    picture,
    place,
    radialAt,
    rect,
    series,
    shadowed,
    sign,
    table,
    tonesOf,
    wall,
    wallShelf,
    wideBackground,
    wideGlow,
} from '#workshop';

const CELL_SIZE = 210;

// Glazed tiles, pressed in, so that their lower edges catch the light.
const floor = [
    rect(0, 0, CELL_SIZE, CELL_SIZE, 0, '#0a2f3e'),
    rect(4, 4, CELL_SIZE - 8, CELL_SIZE - 8, 20, linearAt(0, 0, CELL_SIZE, CELL_SIZE, '#0d3c4c', '#7fe0d4')),
    rect(
        8,
        8,
        CELL_SIZE - 16,
        CELL_SIZE - 16,
        17,
        linearAt(0, 0, CELL_SIZE, CELL_SIZE, '#1f6474', '#2b7f8c 45%', '#3fa0a4'),
    ),
];

// How far a pipe's two edges lie from the edge of its cell.
const [NEAR_EDGE, FAR_EDGE] = [57, 153];
const HALF_PIPE_STOPS = [
    ['#ffffff', 0],
    ['#ffffff', 0.035],
    ['#ffffff70', 0.05],
    ['#ffffff50', 0.12],
    ['#8a8a8a', 0.14],
    ['#c8c8c8', 0.26],
    ['#f0f0f0', 0.38],
    ['#ffffff', 0.44],
];
const PIPE_STOPS = [...HALF_PIPE_STOPS, ...HALF_PIPE_STOPS.toReversed().map(([tone, at]) => [tone, 1 - at])];
const bubbles = places => table(places).map(([x, y, r]) => disc(x, y, r, '#ffffff'));
// Pipes of clear glass with juice in them, white for the code to colour. The code rotates them, so they are lit evenly.
// Each is drawn to the edge of its cell.
const straightPipe = x =>
    rect(
        x,
        NEAR_EDGE,
        CELL_SIZE - x,
        FAR_EDGE - NEAR_EDGE,
        0,
        down(...PIPE_STOPS.map(([tone, at]) => `${tone} ${at}`)),
    );
const bentPipe = path(
    `M${NEAR_EDGE} 0A${FAR_EDGE} ${FAR_EDGE} 0 0 0 ${CELL_SIZE} ${FAR_EDGE}V${NEAR_EDGE}A${NEAR_EDGE} ${NEAR_EDGE} 0 0 1 ${FAR_EDGE} 0z`,
    radialAt(
        CELL_SIZE,
        0,
        FAR_EDGE,
        ...PIPE_STOPS.map(([tone, at]) => `${tone} ${(NEAR_EDGE + (FAR_EDGE - NEAR_EDGE) * at) / FAR_EDGE}`),
    ),
);
const joint = x =>
    rect(
        x,
        NEAR_EDGE - 8,
        12,
        FAR_EDGE - NEAR_EDGE + 16,
        5,
        down('#8d8d8d', '#f4f4f4 30%', '#ffffff 50%', '#f4f4f4 70%', '#8d8d8d'),
    );
const outlet = (...pipe) =>
    picture(
        CELL_SIZE,
        CELL_SIZE,
        [
            pipe,
            disc(105, 105, 90, '#4a4a4a'),
            disc(105, 105, 87, '#ffffff'),
            disc(105, 105, 81, halo('#ffffff', '#ffffff 68%', '#a8a8a8')),
            disc(105, 105, 60, '#7a7a7a'),
            disc(105, 105, 56, halo('#8a8a8a', '#b8b8b8')),
        ],
        { edge: 'repeat' },
    );

// A bottle of lemonade with its foot at (x, y).
const bottle = (x, y, colour) =>
    at(
        x,
        y,
        footShadow(0, -2, 26, 5),
        path(
            'M-9 -112H9V-88Q9 -78 18 -68Q23 -62 23 -54V-6Q23 0 17 0H-17Q-23 0 -23 -6V-54Q-23 -62 -18 -68Q-9 -78 -9 -88z',
            linearAt(-23, 0, 23, 0, ...tonesOf(colour, 0.6, 0.22)),
        ),
        rect(-23, -46, 46, 28, 0, LIGHT, { opacity: 0.9 }),
        line('M-12 -32H12', colour, 6),
        line('M-15 -58V-50M-15 -12V-8', '#ffffff', 5, { opacity: 0.75 }),
        rect(-12, -120, 24, 13, 4, down('#f4f4f4', '#9aa4ab')),
    );
const lemon = (x, y, size, turn = 0) => [
    footShadow(x, y - 3, size * 0.4, 5),
    figure('lemon', { x: x - size / 2, y: y - size * 0.9, size, turn }),
];
// Over each pair of shelves hangs a lamp.
const lamp = x => [
    wideGlow(x, 320, 380, '#ffb04a', 0.85),
    lightCone(x, [270, 60], [700, 260], '#fff0b0a0', '#ffd07000'),
    hangingLamp(x, 270, 108, '#7fe0c0', '#2f9a80 45%', '#14503f'),
];

const bricks = wall({ of: 'bricks', tone: '#a83428', time: 'night', sun: '#d8502c', saturation: 1.2 });
// Shelves at both sides of the field, with juices in the colours of its pipes.
const furniture = [
    lamp(96),
    lamp(1184),
    wallShelf(12, 420, 168, [bottle(42, 420, '#fcd821'), bottle(97, 420, '#f0282e'), lemon(149, 424, 62)]),
    wallShelf(12, 660, 168, [
        lemon(45, 664, 62, -30),
        bottle(97, 660, '#b44384'),
        bottle(152, 660, '#f89c29'),
    ]),
    wallShelf(1100, 420, 168, [
        lemon(1133, 424, 62, 12),
        bottle(1185, 420, '#7ac943'),
        bottle(1240, 420, '#3fa9f5'),
    ]),
    wallShelf(1100, 660, 168, [
        bottle(1130, 660, '#c693ec'),
        lemon(1182, 664, 62, 40),
        lemon(1236, 664, 62, -16),
    ]),
];

// The sign for each colour of pipe. The first five colours have the same signs on the balls of other games.
const SIGN_KINDS = [0, 2, 3, 1, 4, 5, 6, 7];
const signOf = kind =>
    picture(
        120,
        120,
        shadowed(
            { x: 2, y: 4, blur: 3, alpha: 0.5 },
            place({ x: 60, y: 60, scale: 1.9 }, at(-40, -40, sign(kind))),
        ),
    );

export const ZizaZuvavuAssets = {
    works: wideBackground(bricks, furniture),
    floor_tile: picture(CELL_SIZE, CELL_SIZE, floor, { edge: 'repeat' }),
    pipe_horizontal: picture(
        CELL_SIZE,
        CELL_SIZE,
        [straightPipe(0), bubbles('44 84 8, 84 126 5, 132 128 9, 166 84 5'), joint(0), joint(CELL_SIZE - 12)],
        { edge: 'repeat' },
    ),
    pipe_bend: picture(
        CELL_SIZE,
        CELL_SIZE,
        [
            bentPipe,
            bubbles('93 46 8, 156 90 5, 137 101 9'),
            joint(CELL_SIZE - 12),
            place({ turn: 90, about: [CELL_SIZE / 2, CELL_SIZE / 2] }, joint(0)),
        ],
        { edge: 'repeat' },
    ),
    tube_outlet: outlet(),
    tube_outlet_open: outlet(straightPipe(CELL_SIZE / 2), joint(CELL_SIZE - 12)),
    ...series('sign', SIGN_KINDS, signOf, 0),
};
