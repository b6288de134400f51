import {
    LIGHT,
    SHADE,
    blurred,
    carFromAbove,
    clip,
    darker,
    disc,
    figure,
    halo,
    lettering,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    rect,
    series,
    shadowed,
} from '#workshop';

const CELL = 96;

// Pavement of a market town: pairs of bricks, turned by turns.
const bricks = [0, 1].flatMap(column =>
    [0, 1].map(row => {
        const brick = i => {
            const tone = ['#9fbe62', '#93b456', '#a6c36c', '#97b85c'][(column + 2 * row + i * 3) % 4];
            return [
                rect(1.5, i * 32 + 1.5, 61, 29, 4, tone),
                line(`M4 ${i * 32 + 28}V${i * 32 + 4}H59`, lighter(tone, 0.45), 1.8, { opacity: 0.6 }),
            ];
        };
        return place(
            { x: column * 64, y: row * 64, turn: (column + row) % 2 ? 90 : 0, about: [32, 32] },
            rect(0, 0, 64, 64, 0, '#7c9a48'),
            brick(0),
            brick(1),
        );
    }),
);

// Two cells by two: the pattern helps to count the steps.
const street = [0, 1].flatMap(column =>
    [0, 1].map(row => {
        const tone = (column + row) % 2 ? '#efe2c4' : '#e2d1ab';
        return place(
            { x: column * CELL, y: row * CELL },
            rect(0, 0, CELL, CELL, 0, darker(tone, 0.14)),
            rect(1, 1, CELL - 2, CELL - 2, 6, tone),
            line(`M5 ${CELL - 7}V5H${CELL - 7}`, '#ffffff', 2.4, { opacity: 0.55 }),
        );
    }),
);

const bay = (tone, ...drawn) =>
    picture(
        CELL,
        CELL,
        [
            rect(0, 0, CELL, CELL, 0, linearAt(0, 0, 0, CELL, darker(tone, 0.2), tone)),
            line(`M1.5 0V${CELL}M${CELL - 1.5} 0V${CELL}`, LIGHT, 5, { 'stroke-linecap': 'butt' }),
            drawn,
        ],
        { edge: 'repeat' },
    );

// On a scooter with a box for what is delivered, seen from above and looking up. It turns, so its light comes from no side.
const rider = (time, coat, box) => {
    const sway = Math.sin(time * 2 * Math.PI),
        both = draw => [-1, 1].map(draw);
    const round = (x, y, r, colour) =>
        radialAt(x, y, r, lighter(colour, 0.45), `${colour} 55%`, darker(colour, 0.3));
    const smoke = [0, 0.5].map(shift => {
        const age = (time + shift) % 1;
        return disc(110 + age * 6, 172 + age * 14, 3 + age * 5, '#ffffff', {
            opacity: +(0.7 * (1 - age)).toFixed(2),
        });
    });
    return [
        blurred(5, oval(96, 104, 34, 74, SHADE, { opacity: 0.45 })),
        smoke,
        rect(86, 18, 20, 44, 9, '#26313d'), // the front wheel
        rect(86, 138, 20, 38, 9, '#26313d'),
        place(
            { turn: sway * 2, about: [96, 110] },
            path('M78 44Q96 22 114 44L118 84H74z', round(96, 50, 44, box)),
            disc(96, 42, 8, halo('#ffffff', '#fff3a0 55%', '#f6c945')),
            line('M50 66Q96 46 142 66', '#39495a', 8),
            both(side => line(`M${96 + side * 46} 66L${96 + side * 34} 61`, '#1b2530', 13)),
            both(side => [
                line(
                    `M${96 + side * 30} 102Q${96 + side * 50} 92 ${96 + side * 43} 67`,
                    darker(coat, 0.25),
                    20,
                ),
                line(`M${96 + side * 30} 102Q${96 + side * 50} 92 ${96 + side * 43} 67`, coat, 15),
                disc(96 + side * 43, 66, 8.5, '#ffe0bd'),
            ]),
            oval(96, 106, 40, 24, round(96, 104, 42, coat)),
            rect(62, 118, 68, 50, 9, darker(box, 0.4)),
            rect(64, 119, 64, 46, 8, round(96, 142, 46, box)),
            rect(71, 126, 50, 32, 5, 'none', { stroke: LIGHT, 'stroke-width': 3.5, opacity: 0.85 }),
            line('M96 127V157M72 142H120', LIGHT, 3.5, { opacity: 0.85 }),
            disc(96, 96, 25, darker(coat, 0.45)),
            disc(96, 95, 24, round(96, 93, 24, '#fff6e0')),
            path('M76 86Q96 62 116 86Q96 78 76 86z', '#2d4257'),
            line('M96 78V118', coat, 9, { 'stroke-linecap': 'butt', opacity: 0.9 }),
        ),
    ];
};
// A market stall's sunshade from above, lit from the upper left.
const sunshade = (x, y, r, colour) =>
    shadowed(
        { x: 7, y: 10, blur: 5, alpha: 0.38 },
        Array.from({ length: 8 }, (_, i) => {
            const [from, to] = [i, i + 1].map(corner => ((corner * 45 + 22.5) * Math.PI) / 180);
            const point = angle => `${x + r * Math.cos(angle)} ${y + r * Math.sin(angle)}`;
            const light = Math.cos((from + to) / 2 + (Math.PI * 3) / 4);
            const tone = i % 2 ? '#fff8e6' : colour;
            return path(
                `M${x} ${y}L${point(from)}L${point(to)}z`,
                light > 0 ? lighter(tone, light * 0.3) : darker(tone, -light * 0.24),
            );
        }),
        disc(x, y, r * 0.1, '#fff8e6'),
    );
const crate = (x, y, fruit) => [
    shadowed({}, rect(x - 27, y - 21, 54, 42, 4, '#8a5a30'), rect(x - 24, y - 18, 48, 36, 3, '#5f3b1d')),
    [-12, 0, 12].flatMap((dx, i) =>
        [-8, 7].map(dy => figure(fruit, { x: x + dx - 10, y: y + dy - 10 + (i % 2) * 2, size: 20 })),
    ),
];

const riding = (name, coat, box) =>
    clip(name, 8, time =>
        picture(192, 192, place({ scale: [1.34, 1.16], about: [96, 98] }, rider(time, coat, box))),
    );

export const DoubleDeliveryAssets = {
    green_weave2: picture(128, 128, bricks, { edge: 'repeat' }),
    tile_road: picture(2 * CELL, 2 * CELL, street, { edge: 'repeat' }),
    stalls: picture(120, 560, [
        crate(44, 118, 'tangerine'),
        crate(72, 172, 'red-apple'),
        crate(70, 388, 'lemon'),
        crate(42, 440, 'tomato'),
        sunshade(58, 56, 44, '#f0553f'),
        sunshade(54, 280, 50, '#f2b632'),
        sunshade(62, 500, 44, '#3f8fd0'),
    ]),
    tile_occupied: bay('#75828f'),
    tile_empty: bay(
        '#2f9e57',
        disc(48, 48, 46, halo('#f2ffb060', '#f2ffb000')),
        shadowed({}, lettering('P', { x: 48, y: 72, size: 68, font: 'Quicksand-Bold', fill: '#ffffff' })),
    ),
    ...series(
        'car',
        ['#5aa7d8', '#f0c04a', '#8f7fd0', '#f4f1e6', '#58b98c', '#e58fb0'],
        colour =>
            picture(
                80,
                90,
                place({ x: 0, y: 90, turn: -90 }, carFromAbove({ length: 90, width: 80, colour })),
            ),
        0,
    ),
    ...riding('motor1', '#f0553f', '#f0553f'),
    ...riding('motor2', '#2f7fd0', '#2f7fd0'),

    // A stack of tyres, with room for a number.
    icon_bumper: picture(CELL, CELL, [
        shadowed(
            {},
            disc(48, 47, 43, '#232d38'),
            Array.from({ length: 8 }, (_, i) =>
                place(
                    { x: 48, y: 47, turn: i * 45 },
                    path(
                        'M-13 -38.5A41 41 0 0 1 13 -38.5L8.5 -26A28 28 0 0 0 -8.5 -26z',
                        i % 2 ? '#fffbe8' : '#e23d2e',
                    ),
                ),
            ),
        ),
        disc(48, 47, 41, 'none', { stroke: LIGHT, 'stroke-width': 2, opacity: 0.4 }),
        disc(48, 47, 28, '#1d2732'),
        disc(48, 47, 26, halo('#4c5d6e', '#3a4856 70%', '#2b3743')),
    ]),

    sign_bg: picture(80, 80, [
        rect(1, 3, 78, 77, 14, '#b4b4b4'),
        rect(1, 1, 78, 73, 14, linearAt(0, 0, 0, 74, '#ffffff', '#f1f1f1')),
        rect(2.5, 2.5, 75, 70, 12.5, 'none', { stroke: '#ffffff', 'stroke-width': 3 }),
    ]),
    sign_arrow: picture(
        56,
        56,
        shadowed(
            { x: 0, y: 0, blur: 2.5, alpha: 0.5 },
            path('M28 7L47 27H36V48H20V27H9z', '#ffffff', {
                stroke: '#ffffff',
                'stroke-width': 4,
                'stroke-linejoin': 'round',
            }),
        ),
    ),
    // Where a card can lie.
    sign_place: picture(
        100,
        100,
        [
            rect(10, 10, 80, 80, 14, SHADE, { opacity: 0.24 }),
            rect(10.5, 11.5, 79, 79, 14, 'none', { stroke: '#ffffff', 'stroke-width': 1.5, opacity: 0.3 }),
        ],
        { edge: 'repeat' },
    ),
};
