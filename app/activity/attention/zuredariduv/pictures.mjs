import {
    clipped,
    colourMatrix,
    crown,
    disc,
    downAt,
    figure,
    fishEye,
    glow,
    halo,
    line,
    linearAt,
    oval,
    path,
    place,
    radialAt,
    random,
    rays,
    shadowed,
    swimming,
    table,
    fullRect,
    wideBackground,
} from '#workshop';

const [WIDTH, HEIGHT] = [112, 80];

// Each kind has an outline of its own, and a head and a tail that one tells apart from across the room. Colours go
// from light to dark.
const KINDS = [
    {
        // a clownfish
        colours: ['#ffc46a', '#ff8420', '#f25a10'],
        finColours: ['#ffb04a', '#f25a10'],
        tail: 'M32 42C24 30 14 22 4 20C9 34 9 50 4 64C14 62 24 54 32 42z',
        joint: [30, 42],
        backFins: 'M42 22C48 6 74 4 88 20L80 30H46zM50 60C52 72 64 78 74 74L72 58z',
        body: 'M107 43C101 60 84 68 64 68C46 68 33 56 24 43C33 28 46 16 64 16C84 16 101 26 107 43z',
        marks: [
            path('M82 8Q72 42 82 76L70 76Q60 42 70 8z', '#fff8ee'),
            path('M48 8Q42 42 48 76L38 76Q32 42 38 8z', '#fff8ee'),
        ],
        fin: 'M66 46C56 46 50 54 50 62C60 64 68 58 70 50z',
        eye: [91, 38, 6.6],
        mouth: 'M105 48Q100 52 96 50',
    },
    {
        // a butterflyfish, nearly as high as long, with a snout and fins swept back
        colours: ['#fff3a6', '#ffd23f', '#f2a21c'],
        finColours: ['#ffe27a', '#f2a21c'],
        tail: 'M32 42C24 35 13 26 2 23C8 35 8 49 2 61C13 58 24 49 32 42z',
        joint: [30, 42],
        backFins:
            'M86 22C72 4 46 -1 16 3C30 12 36 26 34 42L70 34zM86 62C72 78 46 83 16 79C30 70 36 58 34 42L70 50z',
        body: 'M109 44C102 45 98 50 94 56C86 67 72 72 60 71C42 69 30 57 26 42C30 26 42 13 60 11C72 10 86 16 94 28C98 35 102 40 109 41z',
        marks: [
            path('M90 8Q80 42 90 76L80 76Q70 42 80 8z', '#3b2b52', { opacity: 0.85 }),
            path('M58 4Q50 42 58 80L50 80Q42 42 50 4z', '#ffffff', { opacity: 0.8 }),
            path('M36 4Q30 42 36 80L20 80V4z', '#f0782a', { opacity: 0.8 }),
        ],
        fin: 'M66 46C58 46 52 52 52 60C62 62 68 56 70 50z',
        eye: [86, 35, 6],
        mouth: 'M108 43L102 43.5',
    },
    {
        // a slim fish with a forked tail
        colours: ['#ffd0e0', '#ff7f9f', '#c73f78'],
        finColours: ['#ffe08a', '#f7a82c'],
        tail: 'M28 41C20 32 10 20 2 14C7 26 10 34 11 41C10 48 7 56 2 68C10 62 20 50 28 41z',
        joint: [26, 41],
        backFins: 'M44 30C50 20 62 15 74 18L84 32zM54 52C56 60 64 65 72 63L78 50z',
        body: 'M110 42C100 52 82 57 62 56C46 55 32 49 20 41C32 33 46 27 62 26C82 25 100 32 110 42z',
        marks: [path('M14 38Q60 32 112 40L112 45Q60 40 14 44z', '#fff3c0', { opacity: 0.95 })],
        fin: 'M74 46C64 46 56 50 54 56C64 59 72 55 78 50z',
        eye: [93, 38, 5.6],
        mouth: 'M108 45Q103 48 99 47',
    },
    {
        // a puffer, round as a ball
        colours: ['#ffd9a0', '#f79a3c', '#c9601c'],
        finColours: ['#ffd27a', '#e07a24'],
        tail: 'M32 42C26 34 16 29 7 30C11 38 11 46 7 54C16 55 26 50 32 42z',
        joint: [32, 42],
        backFins:
            'M40 22L34 10L50 14L54 2L66 10L76 1L82 13L94 9L94 21zM40 62L34 73L50 70L54 79L66 74L76 79L82 71L94 75L94 62z',
        body: 'M105 42C105 60 90 74 69 74C49 74 32 62 26 42C32 22 49 10 69 10C90 10 105 24 105 42z',
        marks: [
            path('M20 52C50 60 90 60 110 48V80H20z', '#fff6df', { opacity: 0.92 }),
            path(
                'M46 26a4 4 0 1 0 .1 0zM60 20a4.4 4.4 0 1 0 .1 0zM56 34a3.6 3.6 0 1 0 .1 0zM74 18a3.6 3.6 0 1 0 .1 0zM42 40a3.4 3.4 0 1 0 .1 0z',
                '#8f3a14',
                { opacity: 0.55 },
            ),
        ],
        fin: 'M64 44C54 42 47 47 46 56C56 60 64 56 68 50z',
        eye: [87, 34, 8],
        mouth: 'M103 50Q98 55 93 53',
    },
    {
        // a fish with fins like a long dress
        colours: ['#e6c4ff', '#a763e0', '#6d32a8'],
        finColours: ['#ff9ad0', '#8a3fc4'],
        tail: 'M48 42C40 22 22 6 4 6C10 16 6 24 2 32C9 36 9 46 2 52C8 60 10 68 5 76C24 76 40 62 48 42z',
        joint: [46, 42],
        backFins: 'M50 28C46 14 54 4 66 2C72 10 84 18 90 28zM54 54C50 66 56 76 66 78C70 68 78 62 84 56z',
        body: 'M109 43C103 56 90 62 74 61C58 60 46 52 38 42C46 32 58 24 74 23C90 22 103 30 109 43z',
        marks: [
            line('M66 30Q60 42 66 54M56 32Q51 42 56 52', '#f7dcff', 2.6, { opacity: 0.7 }),
            path('M38 52Q74 62 110 47V70H38z', '#f7dcff', { opacity: 0.55 }),
        ],
        fin: 'M78 46C70 46 62 52 62 60C71 62 79 57 82 50z',
        eye: [94, 38, 6.2],
        mouth: 'M107 47Q102 51 98 49',
    },
];

const fish =
    ({ colours, finColours, tail, joint, backFins, body, marks, fin, eye, mouth }) =>
    (swing, laterSwing) => [
        place(
            { turn: swing * 6, scale: [1 - 0.1 * laterSwing, 1], about: joint },
            path(tail, linearAt(0, 0, 46, 0, ...finColours)),
        ),
        path(backFins, linearAt(0, 0, 0, HEIGHT, ...finColours)),
        path(body, radialAt(76, 26, 70, ...colours)),
        clipped(path(body, '#fff'), marks),
        place({ turn: laterSwing * 9, about: [70, 46] }, path(fin, linearAt(46, 40, 76, 62, ...finColours))),
        place({ mirror: true, about: [eye[0], 0] }, fishEye(...eye)),
        line(mouth, colours[2], 2.4),
    ];

// A round rock of the reef, its top at (x, y), with barnacles and a little weed on it.
function rock(x, y, size, seed) {
    const chance = random(seed),
        shape = path(
            crown(chance),
            radialAt(-40, -70, 190, '#4fb0b8', '#2a7f9c 26%', '#155a80 58%', '#0b3558'),
        );
    const spots = Array.from({ length: 12 }, () =>
        disc(chance.between(-70, 60), chance.between(-72, 20), chance.between(2, 6), '#8fe0dc', {
            opacity: 0.3,
        }),
    );
    const weed = Array.from({ length: 9 }, (_, i) => {
        const footX = -48 + i * 12;
        return `M${footX} -66q${chance.between(-12, 12)} -16 ${chance.between(-10, 16)} ${chance.between(-52, -26)}`;
    });
    return place({ x, y: y + size * 0.9, scale: size / 100 }, [
        line(weed.join(''), '#1f8a86', 5),
        shape,
        spots,
    ]);
}
// A coral, in dark colours that set off the fish.
const coral = (x, y, size, hue, options) =>
    figure('coral', {
        x: x - size / 2,
        y: y - size * 0.95,
        size,
        hue,
        edge: 0.5,
        shade: '#12306a',
        depth: 0.6,
        light: 0.3,
        matrix: colourMatrix(0.62, 0.56, 0.86),
        ...options,
    });
const FAR_COLOUR_MATRIX = colourMatrix(0.16, 0.42, 0.74);
const reef = [
    coral(404, 800, 190, -130, { matrix: FAR_COLOUR_MATRIX }),
    coral(900, 806, 170, -140, { matrix: FAR_COLOUR_MATRIX, mirror: true }),
    path('M-200 800Q140 760 440 796T900 800T1480 780V960H-200z', downAt(780, 850, '#1f7ea6', '#125a8c')),
    shadowed(
        { x: 8, y: 8, blur: 6, alpha: 0.5, colour: '#062250' },
        figure('amphora', {
            x: 572,
            y: 756,
            size: 104,
            turn: 68,
            matrix: colourMatrix(0.62, 0.8, 0.96),
            shade: '#12306a',
        }),
    ),
    path('M-200 836Q240 800 640 824T1480 830V960H-200z', downAt(806, 920, '#2a8cae', '#0c3870')),
    coral(-66, 716, 230, -60, { mirror: true }),
    coral(1362, 720, 220, -130),
    rock(-130, 720, 190, 3),
    rock(-10, 736, 170, 10),
    rock(1290, 740, 170, 5),
    rock(1410, 730, 180, 11),
    coral(190, 800, 240, -130),
    coral(1112, 806, 220, -140, { mirror: true }),
    rock(70, 756, 150, 8),
    rock(1216, 766, 140, 9),
    rock(262, 796, 130, 6),
    rock(1032, 806, 120, 7),
    rock(430, 850, 90, 4),
    rock(880, 856, 90, 12),
    coral(346, 838, 90, -110, { mirror: true }),
    table('286 640 13, 306 592 8, 284 556 5, 1010 650 11, 990 606 7, 1004 572 5').map(([x, y, r]) => [
        disc(x, y, r, halo('#ffffff10', '#c8fff850 80%', '#e8ffff')),
        disc(x - r * 0.35, y - r * 0.35, r * 0.24, '#ffffff'),
    ]),
];

export const ZuredarIduvAssets = {
    bg2: wideBackground(
        [
            fullRect(downAt(100, 860, '#0cacc8', '#0880bc 34%', '#0a50a4 66%', '#0a2670')),
            glow(400, 90, 700, '#3fecd8', 0.6),
            rays({ strength: 0.55 }),
            glow(400, 90, 340, '#e8fff0', 0.85),
            // Light behind the fish, wherever along the middle of the water they appear.
            oval(640, 480, 900, 190, halo('#5ff0e8a8', '#4fdde080 45%', '#2fb4d000')),
        ],
        reef,
    ),
    ...Object.assign(
        {},
        ...KINDS.map((kind, i) => swimming(`fish_${i + 1}`, WIDTH, HEIGHT, fish(kind), '#a04048')),
    ),
};
