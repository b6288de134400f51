import {
    SHADE,
    blurred,
    clip,
    darker,
    disc,
    down,
    figure,
    key,
    ladybird,
    lawn,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    random,
    rect,
    series,
    shadowed,
    table,
    treetop,
    wideBackground,
} from '#workshop';

const wave = time => Math.sin(time * 2 * Math.PI);
const MOSS = '#89941d',
    SHADOW = '#4f5f2c';

const GRASS = '#55892f';
const bush = ([x, y, size], i) => [
    blurred(9, disc(x + size * 0.16, y + size * 0.24, size, SHADE, { opacity: 0.36 })),
    place({ x, y, scale: size / 100 }, treetop(random(i + 20), GRASS)),
];

const beetle = (name, colours) => ({
    ...clip(`${name}_walk`, 8, run => picture(96, 96, ladybird({ run, colours }))),
    ...clip(`${name}_idle`, 24, time =>
        picture(96, 96, ladybird({ breath: wave(time), feeler: wave(2 * time) * 2.5, colours })),
    ),
});

// Two by two flags of sandstone, earth between them.
const flags = () => [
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
                scale: chance.between(0.8, 1.1),
            },
            [0, 72, 144, 216, 288].map(turn => place({ turn }, oval(0, -4.6, 3.4, 4.6, colour))),
            disc(0, 0, 2.4, '#ffc93c'),
        );
    return picture(160, 32, [
        rect(4, 4, 152, 24, 12, SHADOW),
        leaves(60, 9, [SHADOW, darker(MOSS, 0.2)]),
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
            far = chance.between(108, 121);
        return disc(
            134 + Math.cos(turn) * far,
            134 + Math.sin(turn) * far,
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

const steeringKey = (turn, [width, height]) =>
    picture(width + 12, height + 14, [
        key(6, 4, width, height, down('#128a70', '#006654'), 24),
        shadowed(
            { x: 1.5, y: 2.5, blur: 1.5 },
            place(
                { x: 6 + width / 2, y: height / 2, turn },
                line('M-22 11L0 -12L22 11', '#fffbe8', 12, { 'stroke-linejoin': 'round' }),
            ),
        ),
    ]);

export const DurudoRozaAssets = {
    yard: wideBackground(
        lawn({ tone: GRASS, corners: '', seed: 9 }),
        table('-30 250 112, 70 130 62, -84 700 70, 1334 756 118, 1226 862 66, 1390 590 58').map(bush),
    ),
    road_tile: picture(256, 256, flags(), { edge: 'repeat' }),
    ...series('hedge', [5, 6, 7, 8], hedge),
    shadow_hedge: hedgeShadow,
    ...beetle('beetle'),
    ...beetle('rival', ['#8d8796', '#37323d 45%', '#15121a']),
    food: picture(104, 104, shadowed({}, figure('bug', { x: 6, y: 4, size: 92 }))),
    // Red points up.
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
