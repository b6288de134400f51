import {
    blurred,
    clipped,
    darker,
    disc,
    lighter,
    line,
    linearAt,
    mix,
    path,
    picture,
    place,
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

// The boiler that all this pipe is for, cropped by the screen's edge and darker than the keys before it. Its pipe goes
// on under the board.
const COPPER = '#8a4a22';
const BRASS = '#c9973f';
const boilerPipe = tube('M900 470H1210', 40, COPPER);
const boiler = [
    rect(
        1190,
        290,
        200,
        380,
        60,
        linearAt(1190, 0, 1330, 0, darker(COPPER, 0.5), COPPER, `${lighter(COPPER, 0.35)} 45%`, COPPER),
    ),
    [330, 600].map(y => [
        rect(1186, y, 120, 26, 5, linearAt(0, y, 0, y + 26, lighter(BRASS, 0.2), darker(BRASS, 0.35))),
        [1200, 1226, 1252, 1278].map(x => disc(x, y + 13, 4, darker(BRASS, 0.5))),
    ]),
];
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
    shadowed(
        { x: 5, y: 8, blur: 5, alpha: 0.5 },
        tube('M1123 750V980', 20, COPPER),
        place({ x: 1123, y: 750 }, gauge),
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
    ...pipes('norm', '#c4622a'),
    ...pipes('active', '#ffa530'),
    ...pipes('highlight', '#ffa530', wheel),
    // Plates of old copper.
    tile_green: picture(
        SIDE,
        SIDE,
        [
            rect(0, 0, SIDE, SIDE, 0, '#184539'),
            rect(1, 1, SIDE - 2, SIDE - 2, 6, linearAt(0, 0, SIDE, SIDE, '#35796a', '#2b6858')),
            line(`M4 ${SIDE - 8}V8Q4 4 8 4H${SIDE - 8}`, '#c8f4e2', 1.6, { opacity: 0.28 }),
            disc(40.8, 41.2, 3, '#184539'),
            disc(40, 40, 2.6, '#5fae95'),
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
