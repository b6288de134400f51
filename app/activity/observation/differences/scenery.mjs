// The backgrounds of the scenes, and things that the illustration set lacks.

import {
    LIGHT,
    SHADE,
    at,
    autumnGlade,
    blurred,
    darker,
    disc,
    down,
    drawing,
    field,
    halo,
    lighter,
    line,
    linearAt,
    oval,
    path,
    place,
    random,
    rect,
    shadowed,
    table,
} from '#workshop';

// Scales a landscape to the height of a scene, which then shows the middle of it.
export const fitToScene = (...land) => place({ x: -160, scale: 0.75 }, land);

const shadedRect = (x, y, width, height, tone) =>
    rect(x, y, width, height, 0, linearAt(x, 0, x + width, 0, lighter(tone, 0.16), tone, darker(tone, 0.16)));

// A barn, 250 wide, its lower left corner at (0, 0).
export const barn = [
    oval(125, 0, 150, 12, halo(`${SHADE}90`, `${SHADE}00`)),
    shadedRect(10, -150, 230, 150, '#c23b2a'),
    path('M10 -150L50 -226L125 -262L200 -226L240 -150z', linearAt(10, 0, 240, 0, '#d64a36', '#b23324')),
    line('M30 -148V-2M55 -148V-2M80 -148V-2M170 -148V-2M195 -148V-2M220 -148V-2', '#8f2418', 2, {
        opacity: 0.4,
    }),
    line('M2 -146L46 -230L125 -268L204 -230L248 -146', '#5d3a3a', 13),
    line('M4 -150L47 -233L124 -271', '#8a5d58', 4),
    rect(76, -98, 98, 98, 2, '#7c2418'),
    line('M76 -98H174V-2H76zM125 -98V-2M78 -96L123 -4M172 -96L127 -4', LIGHT, 6),
];

export const fence = (width, tone = '#f3e6cf') => [
    [-40, -22].map(y => rect(0, y, width, 8, 3, down(lighter(tone, 0.4), darker(tone, 0.14)))),
    Array.from({ length: Math.floor(width / 34) + 1 }, (_, i) =>
        path(
            `M${i * 34} 0V-50L${i * 34 + 7} -58L${i * 34 + 14} -50V0z`,
            linearAt(i * 34, 0, i * 34 + 14, 0, lighter(tone, 0.6), darker(tone, 0.16)),
        ),
    ),
];

// A hatch of the barn, with light behind it or not.
export const hatch = ({ isLit }) => [
    isLit ? disc(64, 64, 64, halo('#ffe27ac0', '#ffe27a00')) : '',
    rect(24, 24, 80, 80, 6, LIGHT),
    rect(33, 33, 62, 62, 2, isLit ? down('#fff3a0', '#ffb84a') : down('#4a2a2a', '#6b3a30')),
    line('M64 33V95M33 64H95', LIGHT, 6),
];

// --- Scenes `windows` and `town`

const glass = isLit => (isLit ? down('#fff3a0', '#ffc14a') : down('#a9d6ee', '#4f86ad'));

// A window with its sill. `shows` names the drawing of what is seen in it.
export const pane = ({ isLit, shutters, curtains, shows, isShut, blind, sill = LIGHT }) => [
    rect(25, 13, 82, 102, 6, SHADE, { opacity: 0.25 }),
    rect(22, 8, 84, 104, 6, LIGHT),
    rect(30, 16, 68, 88, 2, glass(isLit)),
    isLit ? '' : path('M30 70L72 16H88L30 90z', '#ffffff', { opacity: 0.25 }),
    curtains
        ? [
              path('M30 16H60Q58 62 30 82z', down(lighter(curtains, 0.3), curtains)),
              path('M98 16H68Q70 62 98 82z', down(lighter(curtains, 0.3), curtains)),
          ]
        : '',
    blind
        ? [
              rect(30, 16, 68, 46, 0, blind),
              line('M30 28H98M30 40H98M30 52H98', darker(blind, 0.3), 2, { opacity: 0.6 }),
          ]
        : '',
    shows ? place({ x: 31, y: 38, scale: 66 / 128 }, drawing(shows)) : line('M64 16V104M30 56H98', LIGHT, 5),
    shutters
        ? (isShut ? [30, 64] : [2, 100]).map(x => [
              rect(
                  x,
                  12,
                  isShut ? 34 : 26,
                  96,
                  3,
                  linearAt(x, 0, x + 30, 0, lighter(shutters, 0.3), shutters),
              ),
              line(
                  [26, 38, 50, 62, 74, 86].map(y => `M${x + 5} ${y}h${isShut ? 24 : 16}`).join(''),
                  darker(shutters, 0.35),
                  3,
              ),
          ])
        : '',
    rect(14, 106, 100, 11, 3, down(sill, darker(sill, 0.24))),
];

// A house front, its lower left corner at (0, 0).
const houseFront = (width, height, tone, roof) => [
    shadedRect(0, -height, width, height, tone),
    path(
        `M-8 ${-height + 4}L${width / 2} ${-height - 74}L${width + 8} ${-height + 4}z`,
        linearAt(0, 0, width, 0, lighter(roof, 0.2), darker(roof, 0.2)),
    ),
    line(`M-4 ${-height + 2}H${width + 4}`, LIGHT, 6),
    rect(0, -14, width, 14, 0, darker(tone, 0.3)),
];
const door = (x, tone) => [
    rect(x - 5, -83, 58, 83, 8, LIGHT),
    rect(x, -78, 48, 78, 5, down(lighter(tone, 0.2), darker(tone, 0.15))),
    rect(x + 9, -68, 30, 24, 3, down('#d4ecf6', '#7fb2cf')),
    disc(x + 40, -34, 3.5, '#ffd02f'),
];
export const street = [
    at(0, 440, houseFront(160, 250, '#f0b56a', '#a8503a')),
    at(160, 440, houseFront(160, 290, '#7fb8c9', '#45617c')),
    at(320, 440, houseFront(160, 230, '#f2dfb4', '#b65a3e')),
    at(480, 440, houseFront(160, 280, '#e58f7c', '#6a4c5e')),
    [
        [56, '#2f7f6a'],
        [216, '#c23b2a'],
        [376, '#3a62a0'],
        [536, '#8a5a34'],
    ].map(([x, tone]) => at(0, 440, door(x, tone))),
    rect(0, 440, 640, 86, 0, down('#e6dcc8', '#cfc2aa')),
    line(
        'M64 440L30 526M192 440L172 526M320 440V526M448 440L468 526M576 440L610 526M0 478H640',
        '#a99b82',
        2,
        { opacity: 0.5 },
    ),
    rect(0, 526, 640, 12, 0, down('#f7f0e0', '#a49c8e')),
    rect(0, 538, 640, 182, 0, down('#6a7686', '#4c5768')),
    line('M20 606H110M190 606H280M360 606H450M530 606H620', LIGHT, 6, { opacity: 0.75 }),
];

// --- Scene `pond`

export const pondLand = () => {
    const chance = random(5);
    const reeds = (x, y) =>
        Array.from({ length: 9 }, (_, i) => {
            const lean = chance.between(-16, 16),
                height = chance.between(60, 120);
            return [
                line(
                    `M${x + i * 6} ${y}q${lean / 3} ${-height / 2} ${lean} ${-height}`,
                    i % 2 ? '#3f7f3a' : '#5f9f3c',
                    4,
                ),
                i % 3 ? '' : line(`M${x + i * 6 + lean} ${y - height}v-18`, '#7c4a2a', 8),
            ];
        });
    const lilyPad = (x, y, radius) => [
        oval(x, y + 5, radius, radius * 0.28, '#1c5a6e', { opacity: 0.35 }),
        path(
            `M${x} ${y}L${x + radius * 0.9} ${y - radius * 0.14}A${radius} ${radius * 0.28} 0 1 1 ${x + radius * 0.6} ${y - radius * 0.23}z`,
            linearAt(x - radius, y, x + radius, y, '#a4d65e', '#4f9a3c'),
        ),
    ];
    return [
        fitToScene(field({ crop: '#8cbf4a', seed: 3, saturation: 1.35 })),
        path('M-20 262Q120 214 330 236T660 226V340H-20z', linearAt(0, 220, 0, 300, '#b4d873', '#6fa83c')),
        path('M-20 300Q160 262 320 276T660 290V616Q480 664 320 662T-20 632z', '#3f7a3a', { opacity: 0.5 }),
        path(
            'M-20 310Q160 274 320 288T660 300V606Q480 652 320 650T-20 620z',
            linearAt(0, 280, 0, 690, '#c9eef2', '#58b5cc 35%', '#2a7fa6'),
        ),
        blurred(8, oval(250, 350, 210, 26, '#fffbe8', { opacity: 0.5 })),
        line(
            Array.from(
                { length: 30 },
                () => `M${chance.between(0, 600)} ${chance.between(320, 640)}q14 -5 28 0t28 0`,
            ).join(''),
            '#eafcff',
            2.4,
            { opacity: 0.5 },
        ),
        table('552 424 56, 84 492 56, 200 476 40, 310 488 54, 430 508 56, 552 532 56, 230 592 52').map(spot =>
            lilyPad(...spot),
        ),
        reeds(-8, 318),
        reeds(590, 322),
    ];
};

// --- Scene `insects`

export const leaves = () => {
    const leaf = (x, y, turn, size, tone) =>
        place(
            { x, y, turn, scale: size },
            shadowed(
                { x: 6, y: 10, blur: 9, alpha: 0.45 },
                path(
                    'M0 0C60 -150 260 -190 470 0C260 190 60 150 0 0z',
                    linearAt(
                        0,
                        -130,
                        0,
                        130,
                        lighter(tone, 0.3),
                        `${tone} 48%`,
                        darker(tone, 0.12) + ' 52%',
                        darker(tone, 0.04),
                    ),
                ),
            ),
            line(
                'M-30 0H450M90 0L150 -82M90 0L150 82M180 0L250 -98M180 0L250 98M270 0L335 -78M270 0L335 78M350 0L395 -44M350 0L395 44',
                lighter(tone, 0.5),
                4,
                { opacity: 0.55 },
            ),
        );
    return [
        rect(0, 0, 640, 720, 0, linearAt(0, 0, 640, 720, '#5f9a3c', '#245a34')),
        leaf(690, 40, 160, 1.2, '#4f8f35'),
        leaf(-60, 330, -34, 1.25, '#5d9f3a'),
        leaf(700, 330, 168, 1.4, '#74b344'),
        leaf(-70, 610, -12, 1.45, '#8cc84b'),
        leaf(690, 740, 196, 1.25, '#69a93e'),
        blurred(50, disc(190, 180, 130, '#fffbd0', { opacity: 0.34 })),
    ];
};

// --- Scene `garden`

const bed = (y, height) => [
    rect(-20, y + 5, 680, height, 26, SHADE, { opacity: 0.25 }),
    rect(-20, y, 680, height, 26, down('#a9714a', '#7d4c30')),
    line(`M0 ${y + height * 0.4}H640M0 ${y + height * 0.72}H640`, '#5d3522', 3, { opacity: 0.35 }),
];
export const gardenBed = bed(512, 48);

// --- Scene `autumn`

export const autumnWood = [
    fitToScene(autumnGlade()),
    line('M-10 232Q150 206 330 218M650 222Q560 204 440 214', '#6b4430', 11),
    line('M-10 229Q150 203 330 215M650 219Q560 201 440 211', '#b07a50', 4),
];
