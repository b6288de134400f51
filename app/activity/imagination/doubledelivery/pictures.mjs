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
    mix,
    oval,
    path,
    paving,
    picture,
    place,
    radialAt,
    rect,
    series,
    shadowed,
    wideBackground,
} from '#workshop';

const CELL_SIZE = 96;
const SHADOW_COLOUR = '#0c2818'; // on green flagstones

// The market square round the streets: green flagstones in the evening sun.
const square = [
    paving({ time: 'dusk', tone: '#6f9a48', second: '#648e40', side: 80, joint: 4 }),
    rect(
        0,
        0,
        1280,
        960,
        0,
        radialAt(360, 300, 1080, '#ffe07070', '#ffd05018 34%', '#14402000 46%', '#0c3028b0'),
    ),
];

const ringOf = (count, radius, draw) =>
    Array.from({ length: count }, (_, i) => {
        const angle = ((i + 0.5) / count) * 2 * Math.PI;
        return draw(+(Math.cos(angle) * radius).toFixed(1), +(Math.sin(angle) * radius).toFixed(1));
    });
const basin = (r, stone, water) => [
    disc(0, 0, r, linearAt(-r, -r, r, r, lighter(stone, 0.6), stone, darker(stone, 0.35))),
    disc(0, 0, r * 0.82, darker(water, 0.5)),
    disc(
        2,
        3,
        r * 0.8,
        radialAt(r * 0.3, r * 0.4, r * 1.3, lighter(water, 0.55), `${water} 60%`, darker(water, 0.3)),
    ),
];
const fountain = (left, top) =>
    place(
        { x: left, y: top },
        blurred(9, disc(14, 22, 64, SHADOW_COLOUR, { opacity: 0.7 })),
        basin(64, '#f0d2a4', '#1fb0cc'),
        disc(0, 0, 40, 'none', { stroke: '#ffffff', 'stroke-width': 2.5, opacity: 0.5 }),
        disc(6, 9, 27, '#0a4a6a', { opacity: 0.45 }),
        ringOf(16, 57, (x, y) => line(`M${x * 0.93} ${y * 0.93}L${x * 1.1} ${y * 1.1}`, '#a8744e', 2)),
        basin(27, '#f7dfb8', '#4fd0de'),
        disc(0, 0, 19, halo('#ffffff 30%', '#ffffffa0 60%', '#ffffff00')),
    );

const flowerTub = (x, y, r, flower) =>
    place(
        { x, y },
        blurred(6, disc(9, 14, r, SHADOW_COLOUR, { opacity: 0.7 })),
        disc(0, 0, r, linearAt(-r, -r, r, r, '#f4b27c', '#c86a3c 50%', '#7c3428')),
        disc(0, 0, r * 0.84, '#1f5a3a'),
        ringOf(9, r * 0.66, (leafX, leafY) =>
            disc(leafX, leafY, r * 0.3, radialAt(leafX - 5, leafY - 6, r * 0.5, '#8fd460', '#2f8a4a')),
        ),
        ringOf(6, r * 0.5, (budX, budY) =>
            figure(flower, { x: budX - r * 0.36, y: budY - r * 0.36, size: r * 0.72 }),
        ),
        figure(flower, { x: -r * 0.36, y: -r * 0.36, size: r * 0.72 }),
    );

// Two by two cells, whose pattern helps to count the steps.
const street = [0, 1].flatMap(column =>
    [0, 1].map(row => {
        const tone = (column + row) % 2 ? '#fff3d4' : '#f6dcaa';
        return place(
            { x: column * CELL_SIZE, y: row * CELL_SIZE },
            rect(0, 0, CELL_SIZE, CELL_SIZE, 0, mix(tone, '#b8683c', 0.45)),
            rect(1, 1, CELL_SIZE - 2, CELL_SIZE - 2, 6, tone),
            line(`M5 ${CELL_SIZE - 7}V5H${CELL_SIZE - 7}`, '#ffffff', 2.4, { opacity: 0.55 }),
        );
    }),
);

const parkingSpace = (tone, ...drawn) =>
    picture(
        CELL_SIZE,
        CELL_SIZE,
        [
            rect(0, 0, CELL_SIZE, CELL_SIZE, 0, linearAt(0, 0, 0, CELL_SIZE, darker(tone, 0.2), tone)),
            line(`M1.5 0V${CELL_SIZE}M${CELL_SIZE - 1.5} 0V${CELL_SIZE}`, LIGHT, 5, {
                'stroke-linecap': 'butt',
            }),
            drawn,
        ],
        { edge: 'repeat' },
    );

// A rider on a scooter with a delivery box, from above and facing up. The game rotates it, so it is lit evenly.
const rider = (time, coatColour, boxColour) => {
    const sway = Math.sin(time * 2 * Math.PI),
        onBothSides = draw => [-1, 1].map(draw);
    const roundShading = (x, y, r, colour) =>
        radialAt(x, y, r, lighter(colour, 0.45), `${colour} 55%`, darker(colour, 0.3));
    const smoke = [0, 0.5].map(shift => {
        const age = (time + shift) % 1;
        return disc(110 + age * 6, 172 + age * 14, 3 + age * 5, '#ffffff', {
            opacity: +(0.7 * (1 - age)).toFixed(2),
        });
    });
    return [
        smoke,
        rect(86, 18, 20, 44, 9, '#26313d'), // the front wheel
        rect(86, 138, 20, 38, 9, '#26313d'),
        place(
            { turn: sway * 2, about: [96, 110] },
            path('M78 44Q96 22 114 44L118 84H74z', roundShading(96, 50, 44, boxColour)),
            disc(96, 42, 8, halo('#ffffff', '#fff3a0 55%', '#f6c945')),
            line('M50 66Q96 46 142 66', '#39495a', 8),
            onBothSides(side => line(`M${96 + side * 46} 66L${96 + side * 34} 61`, '#1b2530', 13)),
            onBothSides(side => [
                line(
                    `M${96 + side * 30} 102Q${96 + side * 50} 92 ${96 + side * 43} 67`,
                    darker(coatColour, 0.25),
                    20,
                ),
                line(`M${96 + side * 30} 102Q${96 + side * 50} 92 ${96 + side * 43} 67`, coatColour, 15),
                disc(96 + side * 43, 66, 8.5, '#ffe0bd'),
            ]),
            oval(96, 106, 40, 24, roundShading(96, 104, 42, coatColour)),
            rect(62, 118, 68, 50, 9, darker(boxColour, 0.4)),
            rect(64, 119, 64, 46, 8, roundShading(96, 142, 46, boxColour)),
            rect(71, 126, 50, 32, 5, 'none', { stroke: LIGHT, 'stroke-width': 3.5, opacity: 0.85 }),
            line('M96 127V157M72 142H120', LIGHT, 3.5, { opacity: 0.85 }),
            disc(96, 96, 25, darker(coatColour, 0.45)),
            disc(96, 95, 24, roundShading(96, 93, 24, '#fff6e0')),
            path('M76 86Q96 62 116 86Q96 78 76 86z', '#2d4257'),
            line('M96 78V118', coatColour, 9, { 'stroke-linecap': 'butt', opacity: 0.9 }),
        ),
    ];
};
// A market stall 112 wide: an awning, and the goods on the counter in front of it.
const stall = (y, colour, goods) => {
    const CREAM = '#fff3d8',
        STRIPE_WIDTH = 16;
    return place(
        { x: 4, y },
        blurred(5, rect(6, 14, 108, 144, 8, SHADOW_COLOUR, { opacity: 0.75 })),
        rect(2, 70, 108, 76, 6, linearAt(0, 70, 0, 146, '#7a3f24', '#e09a58 50%', '#a8602f')),
        rect(7, 76, 98, 58, 4, '#5a2a1c'),
        goods.map((kind, i) => figure(kind, { x: 5 + i * 48, y: 77, size: 54 })),
        blurred(3, rect(2, 70, 108, 20, 4, '#3a0f30', { opacity: 0.7 })),
        Array.from({ length: 7 }, (_, i) => {
            const tone = i % 2 ? CREAM : colour;
            return path(
                `M${i * STRIPE_WIDTH} 0h${STRIPE_WIDTH}V68a${STRIPE_WIDTH / 2} ${STRIPE_WIDTH / 2} 0 0 1 ${-STRIPE_WIDTH} 0z`,
                linearAt(0, 0, 0, 84, lighter(tone, 0.3), `${tone} 45%`, darker(tone, 0.24)),
            );
        }),
        rect(0, -3, 112, 7, 3, '#ffffff'),
    );
};
const stalls = (...row) =>
    picture(
        130,
        560,
        row.map(([colour, goods], i) => stall(10 + i * 194, colour, goods.split(' '))),
        { density: 1.6 },
    );

const riderClip = (name, coatColour, boxColour) =>
    clip(name, 8, time =>
        picture(
            192,
            192,
            place({ scale: [1.34, 1.16], about: [96, 98] }, rider(time, coatColour, boxColour)),
            {
                density: 1.3, // the board shows the rider at half this size
            },
        ),
    );

export const DoubleDeliveryAssets = {
    square: wideBackground(
        square,
        fountain(-66, 480),
        flowerTub(-78, 272, 44, 'hibiscus'),
        flowerTub(-78, 700, 44, 'sunflower'),
        flowerTub(1352, 300, 46, 'sunflower'),
        flowerTub(1358, 486, 40, 'cherry-blossom'),
        flowerTub(1352, 676, 46, 'hibiscus'),
    ),
    tile_road: picture(2 * CELL_SIZE, 2 * CELL_SIZE, street, { edge: 'repeat' }),
    stalls_left: stalls(
        ['#f0452e', 'tangerine lemon'],
        ['#1f9ed8', 'red-apple pear'],
        ['#ffb41e', 'bread croissant'],
    ),
    stalls_right: stalls(
        ['#12a890', 'tomato ear-of-corn'],
        ['#f0452e', 'cheese-wedge grapes'],
        ['#8a56e0', 'strawberry kiwi-fruit'],
    ),
    tile_occupied: parkingSpace('#75828f'),
    tile_empty: parkingSpace(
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
    motor_shadow: picture(120, 120, blurred(5, oval(60, 60, 33, 44, '#5a2030', { opacity: 0.7 })), {
        density: 1,
    }),
    ...riderClip('motor1', '#f0553f', '#f0553f'),
    ...riderClip('motor2', '#2f7fd0', '#2f7fd0'),

    // A stack of tyres, with room for a number.
    icon_bumper: picture(CELL_SIZE, CELL_SIZE, [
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
