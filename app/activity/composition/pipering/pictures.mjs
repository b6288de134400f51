import {
    blurred,
    at,
    clipped,
    darker,
    disc,
    halo,
    lighter,
    line,
    linearAt,
    mix,
    path,
    picture,
    place,
    radialAt,
    rect,
    roundKey,
    shadowed,
    tonesOf,
    wall,
    wideBackground,
    wideGlow,
} from '#workshop';

const TILE_SIZE = 80;

// The sides that a pipe joins, by the pipe's row and column in the frame that all eight pipes make.
const SIDES = { 11: 'ES', 12: 'EW', 13: 'SW', 21: 'NS', 23: 'NS', 31: 'NE', 32: 'EW', 33: 'NW' };
const PATHS = {
    EW: 'M-40 40H120',
    NS: 'M40 -40V120',
    ES: 'M120 40H60A20 20 0 0 0 40 60V120',
    SW: 'M-40 40H20A20 20 0 0 1 40 60V120',
    NE: 'M120 40H60A20 20 0 0 1 40 20V-40',
    NW: 'M-40 40H20A20 20 0 0 0 40 20V-40',
};
const FLANGES = { N: [12, 0, 56, 10], E: [70, 12, 10, 56], S: [12, 70, 56, 10], W: [0, 12, 10, 56] };

// A round tube, with the light on its upper left side.
const tube = (d, width, colour) =>
    Array.from({ length: 9 }, (_, i) => {
        const part = i / 8;
        return place(
            { x: -part * width * 0.15, y: -part * width * 0.17 },
            line(
                d,
                i ? mix(darker(colour, 0.3), mix(colour, '#ffe9c4', 0.7), part ** 1.4) : darker(colour, 0.6),
                width * (1 - part * 0.86),
            ),
        );
    });

// Where two pipes meet, each has half a flange.
const flange = ([x, y, width, height], colour) => [
    rect(x, y, width, height, 3, darker(colour, 0.6)),
    rect(x + 1, y + 1, width - 2, height - 2, 2, linearAt(x, y, x + width, y + height, ...tonesOf(colour))),
];

const pipe = (sides, colour, overlay = '') =>
    picture(TILE_SIZE, TILE_SIZE, [
        clipped(
            rect(0, 0, TILE_SIZE, TILE_SIZE, 0, '#000'),
            place({ x: 3, y: 6 }, blurred(3, line(PATHS[sides], '#06231c', 42, { opacity: 0.5 }))),
            tube(PATHS[sides], 44, colour),
            [...sides].map(side => flange(FLANGES[side], colour)),
        ),
        overlay,
    ]);

// A hand wheel in verdigris, which marks the cell about which the block is turned.
const pivotWheel = [
    disc(42, 44, 19, '#06231c', { opacity: 0.45 }),
    disc(40, 40, 16, 'none', { stroke: '#1d6f58', 'stroke-width': 9 }),
    disc(39.5, 39.5, 16, 'none', { stroke: '#7fe0bd', 'stroke-width': 5 }),
    line('M29 29L51 51M51 29L29 51', '#7fe0bd', 4),
    disc(40, 40, 5.5, '#fffbe8'),
];

const pipes = (name, colour, overlay) =>
    Object.fromEntries(
        Object.entries(SIDES).map(([place, sides]) => [
            `block_${name}_${place}`,
            pipe(sides, colour, overlay),
        ]),
    );

const COPPER = '#a8541f',
    BRASS = '#d9a243';
// A brass ring around a pipe or between two pipes.
const collar = (x, y, width, height) =>
    rect(
        x,
        y,
        width,
        height,
        5,
        linearAt(x, 0, x + width, 0, BRASS, lighter(BRASS, 0.45) + ' 30%', darker(BRASS, 0.5)),
    );

const OVERHANG = 240;
const MIDDLE = { x: 150, y: 480 },
    KEY_DISTANCE = 128;
const ringAroundKey = y => [
    disc(MIDDLE.x, y, 72, linearAt(90, y - 60, 210, y + 60, ...tonesOf(BRASS))),
    disc(MIDDLE.x, y, 60, linearAt(90, y - 60, 210, y + 60, '#2a1210', '#6a3420')),
];
const FLAME_OUTLINE =
    'M-34 56C-50 22 -26 6 -24 -20C-12 -10 -12 2 -8 8C-8 -20 -4 -34 4 -50C12 -30 12 -12 16 4C22 -4 24 -12 26 -18C38 6 50 26 34 56z';
const flame = (x, size, ...colours) =>
    place(
        { x: MIDDLE.x + x, y: 536 - 56 * size, scale: size },
        path(FLAME_OUTLINE, linearAt(0, -50, 0, 56, ...colours)),
    );
const MOUTH_RECT = [MIDDLE.x - 92, MIDDLE.y - 52, 184, 104, 46];
const furnace = [
    rect(48, 418, 204, 124, 56, linearAt(60, 420, 240, 540, ...tonesOf(BRASS))),
    rect(...MOUTH_RECT, radialAt(MIDDLE.x, 540, 130, '#ff9a2a', '#d8401a 50%', '#5a140e')),
    clipped(
        rect(...MOUTH_RECT, '#000'),
        [-74, -26, 26, 74].map(x => flame(x, 0.84, '#ff6a1a', '#ff9a24')),
        [-48, 4, 52].map((x, i) => flame(x, i === 1 ? 0.8 : 0.6, '#ffb52e', '#ffe680 60%', '#fff6c8')),
        Array.from({ length: 8 }, (_, i) =>
            disc(66 + i * 24, 538, 17, halo('#ff8a30', '#d8481c 55%', '#8a2412')),
        ),
    ),
    rect(...MOUTH_RECT, 'none', { stroke: '#4a1c10', 'stroke-width': 4 }),
];
const gauge = [
    disc(0, 0, 52, linearAt(-40, -40, 40, 40, lighter(BRASS, 0.5), darker(BRASS, 0.45))),
    disc(0, 0, 42, linearAt(-30, -30, 30, 30, '#fff3d0', '#d9c090')),
    line('M-26 16A31 31 0 1 1 26 16', '#4a3a28', 4, { 'stroke-dasharray': '3 9', 'stroke-linecap': 'butt' }),
    line('M18 -25A31 31 0 0 1 26 16', '#d8371f', 7, { 'stroke-linecap': 'butt' }),
    line('M-5 6L15 -19', '#3a2414', 5),
    disc(0, 0, 6, BRASS),
];
// The boiler, 300 wide, with a ring around each of the two keys. Between the keys its fire lights the room.
// Its pipes reach OVERHANG beyond the stage, because the how-to-play shows the boiler smaller.
const boiler = [
    shadowed(
        { x: 8, y: 12, blur: 9, alpha: 0.55 },
        tube(`M150 ${-40 - OVERHANG}V260`, 60, COPPER),
        tube(`M70 700V${1000 + OVERHANG}`, 26, COPPER),
        tube(`M230 700V${1000 + OVERHANG}`, 26, COPPER),
        tube('M-40 480H60', 40, COPPER),
        rect(
            32,
            226,
            236,
            508,
            92,
            linearAt(
                32,
                0,
                268,
                0,
                darker(COPPER, 0.3),
                '#f09a54 22%',
                `${COPPER} 58%`,
                darker(COPPER, 0.62),
            ),
        ),
    ),
    collar(112, 196, 76, 34),
    collar(14, 450, 18, 60),
    [KEY_DISTANCE, -KEY_DISTANCE].map(y => ringAroundKey(MIDDLE.y + y)),
    furnace,
    shadowed({ x: 4, y: 7, blur: 5, alpha: 0.5 }, place({ x: 150, y: 784 }, gauge)),
];

// The fire's light on the board and on what lies there.
const firelight = [
    rect(
        0,
        0,
        880,
        560,
        0,
        radialAt(930, 280, 470, '#ffa83c98', '#ff7a2c48 36%', '#ff6a2414 68%', '#ff6a2400'),
    ),
    rect(0, 0, 880, 560, 0, radialAt(880, 200, 960, '#04141c00 45%', '#04141c90')),
];

const wallWheel = [
    disc(0, 0, 40, 'none', { stroke: '#8a1f1a', 'stroke-width': 15 }),
    disc(-1.5, -2, 40, 'none', { stroke: '#e8483a', 'stroke-width': 9 }),
    line('M-28 -28L28 28M28 -28L-28 28', '#d8392c', 9),
    disc(0, 0, 12, BRASS),
];
const uprightPipe = x => [
    tube(`M${x} -40V1000`, 34, '#6e2c14'),
    [250, 690].map(y => collar(x - 26, y, 52, 24)),
];
// A wall that glows near the fire, with pipes at its far ends.
const boilerRoom = wideBackground(
    place(
        { scale: 1.5, about: [640, 480] },
        wall({ of: 'bricks', tone: '#5a2450', time: 'night', sun: '#c8602c' }),
    ),
    wideGlow(1126, 480, 620, '#ff8a2c', 0.8),
    shadowed(
        { x: 8, y: 14, blur: 9, alpha: 0.5 },
        uprightPipe(36),
        uprightPipe(-66),
        uprightPipe(1350),
        place({ x: -66, y: 470 }, gauge),
        place({ x: 1350, y: 470 }, wallWheel),
    ),
);

export const PiperingAssets = {
    boiler_room: boilerRoom,
    boiler: picture(300, 960 + 2 * OVERHANG, at(0, OVERHANG, boiler), { density: 1.2 }),
    steam: picture(64, 64, disc(32, 32, 32, halo('#fff6e8', '#fff0dc90 40%', '#ffe8cc00')), { density: 1 }),
    firelight: picture(880, 560, firelight, { density: 0.25 }),
    brass_edge: picture(
        36,
        36,
        [
            rect(0, 0, 36, 36, 8, linearAt(0, 0, 36, 36, '#f3d28a', '#c9973f 50%', '#7d5a1e')),
            rect(1.2, 1.2, 33.6, 33.6, 7, 'none', { stroke: '#fff3c8', 'stroke-width': 1.6, opacity: 0.7 }),
            rect(10, 10, 16, 16, 3, '#4a3312'),
        ],
        { edge: 'repeat' },
    ),
    ...pipes('norm', '#e0702e'),
    ...pipes('active', '#ffa530'),
    ...pipes('highlight', '#ffa530', pivotWheel),
    // Plates of old copper.
    tile_green: picture(
        TILE_SIZE,
        TILE_SIZE,
        [
            rect(0, 0, TILE_SIZE, TILE_SIZE, 0, '#061a1e'),
            rect(
                1.5,
                1.5,
                77,
                77,
                9,
                linearAt(0, 0, TILE_SIZE, TILE_SIZE, '#3f9c88', '#1f6a60 40%', '#0f403f'),
            ),
            rect(9, 9, 62, 62, 8, linearAt(9, 9, 71, 71, '#0f3f40', '#1a5652 55%', '#2b786b')),
            rect(12, 12, 56, 56, 6, linearAt(12, 12, 68, 68, '#1e655b', '#154c48')),
        ],
        { edge: 'repeat' },
    ),
    icon_rotate: picture(
        128,
        128,
        roundKey(
            '#3b9c80',
            [line('M9.5 12A14 14 0 1 1 6 21', '#ffffff', 5), path('M3 2L4 17L18 13z', '#ffffff')],
            128,
        ),
    ),
    icon_place: picture(
        128,
        128,
        roundKey(
            '#f1693c',
            [
                line('M20 3V18', '#ffffff', 6),
                path('M9 15H31L20 27z', '#ffffff'),
                line('M4 25V35H36V25', '#ffffff', 5),
            ],
            128,
        ),
    ),
};
