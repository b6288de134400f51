import {
    SHADE,
    blurred,
    bush,
    clip,
    darker,
    disc,
    down,
    faded,
    figure,
    flowerHead,
    glow,
    halo,
    key,
    lawn,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    random,
    rect,
    series,
    shadowed,
    table,
    treetop,
    wave,
    wideBackground,
} from '#workshop';

const MOSS = '#89941d',
    HEDGE_SHADE = '#4f5f2c';

const GRASS = '#55661c';

const LEG_COLOUR = '#2a1a2c';
// A beetle from above, facing right, with large eyes and a glossy shell. `run` from 0 to 1 is one cycle of its legs.
const beetlePicture = ({ light, shell, shade, spots }, { run, breath = 0 }) => {
    const bothSides = draw => [-1, 1].map(draw);
    const leg = (x, side, phase) => {
        const swing = run === undefined ? 0 : wave(run + phase) * 6;
        return line(
            `M${x} ${48 + side * 14}L${x + swing * 0.5} ${48 + side * 30}L${x + swing + (x - 44) * 0.35} ${48 + side * 40}`,
            LEG_COLOUR,
            5.4,
        );
    };
    return picture(96, 96, [
        blurred(3, oval(46, 54, 40, 34, SHADE, { opacity: 0.5 })),
        [26, 42, 56].map((x, i) => [leg(x, -1, (i % 2) / 2), leg(x, 1, ((i + 1) % 2) / 2)]),
        bothSides(side =>
            line(
                `M80 ${48 + side * 8}Q88 ${48 + side * 16} 91 ${48 + side * (23 + breath * 2)}`,
                LEG_COLOUR,
                3,
            ),
        ),
        disc(73, 48, 18, radialAt(70, 40, 22, '#8a6a86', `${LEG_COLOUR} 75%`)),
        bothSides(side => [
            disc(80, 48 + side * 9.5, 7.4, '#fffdf0'),
            disc(82, 48 + side * 8.5, 4, '#180c14'),
            disc(80.6, 46.6 + side * 8.5, 1.5, '#ffffff'),
        ]),
        place(
            { scale: [1, 1 + breath * 0.025], about: [38, 48] },
            oval(38, 48, 33, 31, shade),
            oval(38, 47.4, 31.4, 29.4, radialAt(30, 34, 46, light, `${shell} 45%`, shade)),
            bothSides(side => spots.map(([x, y, r]) => disc(x, 48 + side * y, r, LEG_COLOUR))),
            line('M70 48H6', shade, 2.6),
            path('M14 34Q24 21 42 21Q32 26 22 37Q16 42 14 34z', '#ffffff', { opacity: 0.72 }),
        ),
    ]);
};
const beetle = (name, colours) => ({
    ...clip(`${name}_walk`, 8, run => beetlePicture(colours, { run })),
    ...clip(`${name}_idle`, 12, time => beetlePicture(colours, { breath: wave(time) })),
});

// Two by two flagstones, earth between them.
const flagstones = () => [
    rect(0, 0, 256, 256, 0, '#b4925a'),
    ['#e6cf9a', '#d8bc82', '#dcc28a', '#e3ca93'].map((tone, i) => {
        const [x, y] = [(i % 2) * 128, i > 1 ? 128 : 0];
        return [
            rect(x + 2, y + 2, 124, 124, 9, darker(tone, 0.16)),
            rect(x + 2, y + 2, 122, 121, 9, linearAt(x, y, x + 128, y + 128, lighter(tone, 0.3), tone)),
        ];
    }),
];

// A clipped hedge in blossom from above, round at its ends, so that any two that meet make a corner.
const hedge = seed => {
    const chance = random(seed);
    const leaves = (count, reach, tones) =>
        Array.from({ length: count }, (_, i) =>
            place(
                {
                    x: 9 + (i * 142) / (count - 1),
                    y: 16 + chance.between(-reach, reach),
                    turn: chance.between(0, 180),
                },
                path('M-8 0Q0 -8 8 0Q0 8 -8 0z', chance.pick(tones)),
            ),
        );
    const blossom = (x, colour) =>
        place(
            {
                x,
                y: 16 + chance.between(-6, 6),
                turn: chance.between(0, 72),
                scale: chance.between(0.54, 0.74),
            },
            flowerHead(5, colour),
        );
    return picture(160, 32, [
        rect(4, 4, 152, 24, 12, HEDGE_SHADE),
        leaves(60, 9, [HEDGE_SHADE, darker(MOSS, 0.2)]),
        leaves(60, 8, [darker(MOSS, 0.08), MOSS]),
        leaves(34, 5, [lighter(MOSS, 0.16), lighter(MOSS, 0.3)]),
        [30, 62, 94, 128].map((x, i) =>
            blossom(x + chance.between(-11, 11), (i + seed) % 2 ? '#fffbe8' : '#ff9dbd'),
        ),
    ]);
};

// A maze turns, so its hedges throw their shadow to all sides.
const hedgeShadow = picture(176, 48, blurred(4, rect(11, 11, 154, 26, 13, SHADE, { opacity: 0.5 })));

// The round stone on which the keys lie, with moss at its rim.
const plate = () => {
    const chance = random(11);
    const moss = Array.from({ length: 90 }, () => {
        const turn = chance.pick([0.6, 2.3, 3.7, 5.4]) + chance.between(-0.42, 0.42),
            distance = chance.between(108, 121);
        return disc(
            134 + Math.cos(turn) * distance,
            134 + Math.sin(turn) * distance,
            chance.between(2.5, 6),
            chance.pick([darker(MOSS, 0.15), MOSS, lighter(MOSS, 0.25)]),
        );
    });
    return [
        shadowed(
            { x: 3, y: 5, blur: 4, alpha: 0.4 },
            disc(134, 134, 120, linearAt(50, 50, 218, 218, '#f6e4b8', '#ab8c56')),
        ),
        disc(134, 134, 112, linearAt(50, 50, 218, 218, '#cfb27a', '#f4e2b4')),
        disc(134, 134, 109, '#e2ca94'),
        moss,
    ];
};

const SEGMENTS = [
    [30, 84, 13],
    [43, 93, 14],
    [59, 93, 15],
    [73, 83, 16],
    [80, 62, 20],
];
const caterpillar = [
    line('M72 46Q66 34 57 32M86 44Q88 32 97 28', '#2f5a12', 3.4),
    disc(57, 32, 4, '#ff6a8a'),
    disc(97, 28, 4, '#ff6a8a'),
    SEGMENTS.map(([x, y, r]) =>
        disc(x, y, r, radialAt(x - r * 0.3, y - r * 0.4, r * 1.3, '#efffa0', '#9ade34 50%', '#4a9418')),
    ),
    [73, 88].map(x => [
        disc(x, 60, 6, '#fffdf0'),
        disc(x + 1, 61, 3.6, '#1c2410'),
        disc(x, 59.4, 1.3, '#fff'),
    ]),
    line('M76 71Q81 75 86 70', '#2f5a12', 2.6),
];
// The prey, a caterpillar, sits on a flower that shines.
const prey = picture(128, 128, [
    disc(64, 64, 64, halo('#ffffd0', '#fffac8 70%', '#fff08000')),
    shadowed({}, figure('blossom', { x: 6, y: 6, size: 116, hue: -75 })),
    shadowed({ x: 2, y: 4, blur: 2.5, alpha: 0.5 }, caterpillar),
]);

// Sun that falls through leaves; it doesn't turn with the maze.
const dapple = () => {
    const chance = random(6);
    const leaves = Array.from({ length: 46 }, () => {
        const [angle, distance] = [chance.between(0, 6.28), chance.between(0.42, 1) * 360];
        return place(
            {
                x: 400 + Math.cos(angle) * distance,
                y: 400 + Math.sin(angle) * distance,
                turn: chance.between(20, 80),
                scale: chance.between(0.8, 1.4),
            },
            path('M-44 0Q0 -26 44 0Q0 26 -44 0z', '#17402c'),
        );
    });
    return picture(
        800,
        800,
        [
            disc(400, 400, 400, halo('#fff0a02c', '#ffe08a20 60%', '#ffe08a00')),
            faded(0.2, blurred(5, leaves)),
        ],
        { density: 0.6 },
    );
};

// A clay pot with a flower, from above.
const pot = (x, y, scale, flower) =>
    place(
        { x, y, scale },
        shadowed(
            { x: 12, y: 18, blur: 11, alpha: 0.5 },
            disc(0, 0, 100, linearAt(-70, -70, 70, 70, '#ffb27a', '#d9683a 50%', '#94381c')),
            disc(0, 0, 82, linearAt(-60, -60, 60, 60, '#5a2414', '#7a3a1e')),
        ),
        place({ scale: 0.8 }, treetop(random(4), '#9af04a')),
        shadowed({ x: 5, y: 8, blur: 5, alpha: 0.45 }, figure(flower, { x: -70, y: -70, size: 140 })),
    );

const steeringKey = (turn, [width, height]) =>
    picture(width + 12, height + 14, [
        key(6, 4, width, height, down('#1fb48c', '#006654'), 24),
        shadowed(
            { x: 1.5, y: 2.5, blur: 1.5 },
            place(
                { x: 6 + width / 2, y: height / 2, turn },
                line('M-24 12L0 -13L24 12', '#ffe066', 14, { 'stroke-linejoin': 'round' }),
            ),
        ),
    ]);

export const DurudoRozaAssets = {
    yard: wideBackground(
        [lawn({ tone: GRASS, corners: '', hasStripes: true, seed: 9 }), glow(330, 300, 760, '#c8e020', 0.42)],
        table('-40 236 118, 76 120 62, 1372 250 96, 1270 150 60').map(([x, y, size], i) =>
            bush(x, y, size, MOSS, random(i + 20)),
        ),
        pot(-10, 716, 1.05, 'hibiscus'),
        pot(-84, 524, 0.62, 'cherry-blossom'),
        pot(1318, 706, 1.05, 'blossom'),
        pot(1176, 762, 0.62, 'rosette'),
    ),
    road_tile: picture(256, 256, flagstones(), { edge: 'repeat' }),
    ...series('hedge', [5, 6, 7, 8], hedge),
    shadow_hedge: hedgeShadow,
    ...beetle('beetle', {
        light: '#ff9a6a',
        shell: '#f0342a',
        shade: '#9c0f20',
        spots: table('55 13 5, 38 18 6.2, 20 11 5'),
    }),
    ...beetle('rival', { light: '#8f8ab8', shell: '#3a3550', shade: '#14101f', spots: [] }),
    food: prey,
    dapple: dapple(),
    // The needle's red end points up.
    needle: picture(
        32,
        88,
        shadowed(
            { x: 1.5, y: 2.5, blur: 1.5 },
            path('M16 4L27 44H5z', '#d9332a'),
            path('M16 4L16 44H5z', '#f4705c'),
            path('M16 84L27 44H5z', '#38424c'),
            path('M16 84L16 44H5z', '#5d6a76'),
            disc(16, 44, 4.5, '#fffbe8'),
        ),
    ),
    plate: picture(268, 268, plate()),
    key_right: steeringKey(90, [90, 128]),
    key_down: steeringKey(180, [128, 90]),
    key_left: steeringKey(270, [90, 128]),
    key_up: steeringKey(0, [128, 90]),
};
