// Pictures that several games show.

import {
    across,
    clip,
    clipped,
    disc,
    dots,
    down,
    halo,
    line,
    oval,
    path,
    picture,
    place,
    radialAt,
    random,
    rect,
    series,
    shadowed,
    slant,
} from '#workshop';

// A clock face for ten seconds, filled up to `second`.
const timer = second => {
    const angle = (second / 10) * 2 * Math.PI,
        [x, y] = [56 + 40 * Math.sin(angle), 54 - 40 * Math.cos(angle)];
    const filledPart =
        second === 10
            ? disc(56, 54, 40, '#000')
            : path(`M56 54V14A40 40 0 ${+(second > 5)} 1 ${x} ${y}z`, '#000');
    return picture(112, 112, [
        shadowed(
            { x: 2, y: 4, blur: 3, alpha: 0.45 },
            disc(56, 54, 50, slant('#5b7aa8', '#2c4770')),
            disc(56, 54, 43, slant('#fffdf2', '#e6dfc8')),
        ),
        second
            ? clipped(filledPart, disc(56, 54, 40, radialAt(46, 40, 62, '#fff3a0', '#ffd02f 45%', '#f39a12')))
            : '',
        Array.from({ length: 10 }, (_, i) =>
            place({ x: 56, y: 54, turn: i * 36 }, line('M0 -39V-34', '#5a4a2a', 3.4, { opacity: 0.7 })),
        ),
        line(`M56 54L${56 + (x - 56) * 0.78} ${54 + (y - 54) * 0.78}`, '#2c4770', 6),
        disc(56, 54, 6.5, '#2c4770'),
    ]);
};

// Small stars on a night sky, to be tiled without seams.
const stars = () => {
    const chance = random(31);
    const points = (count, margin) =>
        Array.from({ length: count }, () => [
            chance.between(margin, 256 - margin),
            chance.between(margin, 256 - margin),
        ]);
    return [
        rect(0, 0, 256, 256, 0, '#33599c'),
        dots(points(46, 2), 1.7, '#dfe9ff', { opacity: 0.5 }),
        dots(points(20, 3), 2.5, '#fffbe8', { opacity: 0.75 }),
        points(4, 12).map(([x, y]) => [
            disc(x, y, 9, halo('#cfe0ff60', '#cfe0ff00')),
            disc(x, y, 1.7, '#fffbe8'),
        ]),
    ];
};

// Pipes are white and lit evenly, since the games tint and rotate them. Each reaches to the edges of its picture.
const PIPE_SHADES = [
    ['#6c6c6c', 0],
    ['#8d8d8d', 0.06],
    ['#d9d9d9', 0.26],
    ['#ffffff', 0.42],
    ['#ffffff', 0.58],
    ['#d9d9d9', 0.74],
    ['#8d8d8d', 0.94],
    ['#6c6c6c', 1],
];
const straightPipe = x =>
    rect(x, 59, 210 - x, 92, 0, down(...PIPE_SHADES.map(([tone, at]) => `${tone} ${at}`)));
const bentPipe = path(
    'M59 0A151 151 0 0 0 210 151V59A59 59 0 0 1 151 0z',
    radialAt(210, 0, 151, ...PIPE_SHADES.map(([tone, at]) => `${tone} ${(59 + 92 * at) / 151}`)),
);
const collar = x =>
    rect(x, 50, 16, 110, 6, down('#8d8d8d', '#f4f4f4 30%', '#ffffff 50%', '#f4f4f4 70%', '#8d8d8d'));
const outlet = isOpen =>
    picture(
        210,
        210,
        [
            isOpen ? [straightPipe(105), collar(194)] : '',
            disc(105, 105, 84, '#7d7d7d'),
            disc(105, 105, 79, halo('#ffffff', '#ffffff 60%', '#c4c4c4')),
            disc(105, 105, 54, '#8a8a8a'),
            disc(105, 105, 50, halo('#727272', '#c6c6c6')),
        ],
        { edge: 'repeat' },
    );

// A thought bubble whose dots appear one by one.
const thoughtBubble = time =>
    picture(64, 64, [
        shadowed(
            { x: 1, y: 2.5, blur: 1.6, alpha: 0.4 },
            path(
                'M14 42C2 40 2 24 14 22C14 8 32 4 38 13C50 6 62 16 57 27C64 36 56 46 46 43C38 50 22 50 14 42z',
                slant('#ffffff', '#dfeaf2'),
            ),
            oval(17, 52, 5.5, 4.4, '#f2f7fa'),
            oval(9, 59, 3, 2.4, '#e6eff5'),
        ),
        [19, 31, 43].map((x, i) => {
            const growth = Math.max(0, Math.min(1, time * 4 - i));
            return growth ? disc(x, 29, 3.7 * growth, '#5b7f9e') : '';
        }),
    ]);

const CLOUDS = [
    [
        260,
        120,
        'M36 104C4 104 4 66 36 64C36 32 74 24 92 42C104 8 158 8 170 44C196 30 222 44 222 66C252 68 252 104 224 104z',
    ],
    [170, 84, 'M26 72C2 72 4 46 28 46C30 20 62 14 76 32C92 14 124 22 126 46C152 42 158 72 136 72z'],
    [
        220,
        96,
        'M30 82C2 82 4 54 32 54C36 30 66 28 78 42C84 12 132 8 142 38C160 26 186 34 186 54C212 56 210 82 188 82z',
    ],
    [120, 64, 'M20 54C2 54 4 34 22 34C24 14 52 10 60 26C74 16 94 24 94 36C112 38 110 54 96 54z'],
];
const cloud = ([width, height, d]) =>
    picture(width, height, [
        shadowed(
            { x: 0, y: 5, blur: 4, alpha: 0.16, colour: '#0a5c96' },
            path(d, slant('#ffffff', '#f4fbff 55%', '#c9e6f6')),
        ),
    ]);

const WOOD_COLOURS = ['#8a5428', '#f3c987 22%', '#d9a05c 60%', '#8a5428'];

export const GAME_PICTURES = {
    icon_arrow: picture(
        192,
        96,
        shadowed(
            { x: 2, y: 4, blur: 3, alpha: 0.4 },
            path(
                'M22 32H108V17Q108 5 119 11L178 41Q186 46 178 51L119 81Q108 87 108 75V60H22A14 14 0 0 1 22 32z',
                down('#ffffff', '#e9eff3'),
            ),
        ),
    ),
    ...clip('timer', 11, (_, second) => timer(second)),
    ...clip('thinking', 12, thoughtBubble),
    ...series('cloud', CLOUDS, cloud, 0),

    stars: picture(256, 256, stars(), { edge: 'repeat' }),

    pipe_horizontal: picture(210, 210, [straightPipe(0), collar(0), collar(194)], { edge: 'repeat' }),
    pipe_bend: picture(210, 210, [bentPipe, collar(194), place({ turn: 90, about: [105, 105] }, collar(0))], {
        edge: 'repeat',
    }),
    tube_outlet: outlet(false),
    tube_outlet_open: outlet(true),

    // A wooden post and a wooden bar, which the games stretch as nine-slices.
    frame_texture: picture(
        16,
        20,
        [rect(0, 0, 16, 20, 2, across(...WOOD_COLOURS)), rect(0, 0, 16, 2, 1, '#ffe9c0')],
        { edge: 'repeat' },
    ),
    frame_texture2: picture(
        19,
        16,
        [rect(0, 0, 19, 16, 2, down(...WOOD_COLOURS)), rect(0, 0, 2, 16, 1, '#ffe9c0')],
        { edge: 'repeat' },
    ),
};
