import {
    blurred,
    clipped,
    darker,
    disc,
    glow,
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
    wall,
} from '#workshop';

const SIDE = 80;

// The sides that a pipe joins, by its row and column in a frame of eight.
const SIDES = { 11: 'ES', 12: 'EW', 13: 'SW', 21: 'NS', 23: 'NS', 31: 'NE', 32: 'EW', 33: 'NW' };
const WAYS = {
    EW: 'M-40 40H120',
    NS: 'M40 -40V120',
    ES: 'M120 40H60A20 20 0 0 0 40 60V120',
    SW: 'M-40 40H20A20 20 0 0 1 40 60V120',
    NE: 'M120 40H60A20 20 0 0 1 40 20V-40',
    NW: 'M-40 40H20A20 20 0 0 0 40 20V-40',
};
const FLANGES = { N: [12, 0, 56, 10], E: [70, 12, 10, 56], S: [12, 70, 56, 10], W: [0, 12, 10, 56] };

// Round, with the light on its upper left side.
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

// Where two pipes meet, each has its half.
const flange = ([x, y, width, height], colour) => [
    rect(x, y, width, height, 3, darker(colour, 0.6)),
    rect(
        x + 1,
        y + 1,
        width - 2,
        height - 2,
        2,
        linearAt(x, y, x + width, y + height, lighter(colour, 0.55), colour, darker(colour, 0.45)),
    ),
];

const pipe = (sides, colour, more = '') =>
    picture(SIDE, SIDE, [
        clipped(
            rect(0, 0, SIDE, SIDE, 0, '#000'),
            place({ x: 3, y: 6 }, blurred(3, line(WAYS[sides], '#06231c', 42, { opacity: 0.5 }))),
            tube(WAYS[sides], 44, colour),
            [...sides].map(side => flange(FLANGES[side], colour)),
        ),
        more,
    ]);

// A hand wheel in verdigris, about which the block is turned.
const wheel = [
    disc(42, 44, 19, '#06231c', { opacity: 0.45 }),
    disc(40, 40, 16, 'none', { stroke: '#1d6f58', 'stroke-width': 9 }),
    disc(39.5, 39.5, 16, 'none', { stroke: '#7fe0bd', 'stroke-width': 5 }),
    line('M29 29L51 51M51 29L29 51', '#7fe0bd', 4),
    disc(40, 40, 5.5, '#fffbe8'),
];

const pipes = (name, colour, more) =>
    Object.fromEntries(
        Object.entries(SIDES).map(([place, sides]) => [`block_${name}_${place}`, pipe(sides, colour, more)]),
    );

// The boiler that all this pipe is for. It stands with its middle on the screen's edge, for on a long phone the wall goes
// on mirrored there. Its pipe goes on under the board.
const COPPER = '#9a4f22';
const BRASS = '#d9a243';
const boilerPipe = tube('M900 470H1190', 40, COPPER);
const boiler = [
    rect(
        1150,
        236,
        260,
        488,
        80,
        linearAt(1150, 0, 1280, 0, darker(COPPER, 0.66), `${COPPER} 45%`, lighter(COPPER, 0.25)),
    ),
    [286, 648].map(y => [
        rect(1144, y, 272, 28, 5, linearAt(0, y, 0, y + 28, lighter(BRASS, 0.25), darker(BRASS, 0.4))),
        [1160, 1190, 1220, 1250, 1280].map(x => disc(x, y + 14, 4.5, darker(BRASS, 0.55))),
    ]),
];
// Its door stands open, and what burns behind it lights the room.
const FLAME =
    'M-46 62C-74 22 -40 2 -46 -34C-18 -20 -20 2 -12 8C-16 -30 -8 -52 0 -70C8 -52 16 -30 12 8C20 2 18 -20 46 -34C40 2 74 22 46 62z';
const furnace = place(
    { x: 1280, y: 478 },
    disc(0, 0, 104, linearAt(0, -104, 0, 104, lighter(BRASS, 0.35), BRASS, darker(BRASS, 0.5))),
    Array.from({ length: 12 }, (_, i) => place({ turn: i * 30 + 15 }, disc(0, -93, 5, darker(BRASS, 0.55)))),
    disc(0, 0, 82, radialAt(0, 20, 84, '#fff3a0', '#ffb02e 36%', '#f1561c 72%', '#8a2410')),
    clipped(
        disc(0, 0, 82, '#000'),
        path(FLAME, radialAt(0, 50, 118, '#fffbe8', '#ffe27a 45%', '#ff9a2a')),
        [-64, -32, 0, 32, 64].map(x => disc(x, 74, 22, '#5a1a12')),
        line('M-44 -90V90M0 -90V90M44 -90V90', '#3a1410', 8),
    ),
);
const firelight = [glow(1280, 478, 560, '#ff8a2c', 0.75), glow(1280, 478, 210, '#ffd060', 0.55)];
const gauge = [
    disc(0, 0, 52, linearAt(-40, -40, 40, 40, lighter(BRASS, 0.3), darker(BRASS, 0.45))),
    disc(0, 0, 42, linearAt(-30, -30, 30, 30, '#d9ccab', '#b5a67f')),
    line('M-26 16A31 31 0 1 1 26 16', '#4a3a28', 3, {
        'stroke-dasharray': '2.5 7.5',
        'stroke-linecap': 'butt',
    }),
    line('M18 -25A31 31 0 0 1 26 16', '#b5301f', 5, { 'stroke-linecap': 'butt' }),
    line('M-5 6L15 -19', '#3a2414', 4),
    disc(0, 0, 5.5, BRASS),
];
const boilerRoom = [
    wall({ of: 'boards', tone: '#6a3018', time: 'night' }),
    shadowed({ x: 8, y: 14, blur: 9, alpha: 0.5 }, boilerPipe, boiler),
    firelight,
    furnace,
    shadowed(
        { x: 5, y: 8, blur: 5, alpha: 0.5 },
        tube('M1206 724V980', 20, COPPER),
        place({ x: 1206, y: 784 }, gauge),
    ),
];

export const PiperingAssets = {
    boiler_room: picture(1280, 960, boilerRoom, { density: 1 }),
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
    ...pipes('highlight', '#ffa530', wheel),
    // Plates of old copper.
    tile_green: picture(
        SIDE,
        SIDE,
        [
            rect(0, 0, SIDE, SIDE, 0, '#0b2322'),
            rect(1, 1, SIDE - 2, SIDE - 2, 6, linearAt(0, 0, SIDE, SIDE, '#1f504a', '#163d39')),
            line(`M4 ${SIDE - 8}V8Q4 4 8 4H${SIDE - 8}`, '#a8f0dc', 1.6, { opacity: 0.26 }),
            disc(40.8, 41.2, 3, '#0b2322'),
            disc(40, 40, 2.6, '#3f8274'),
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
