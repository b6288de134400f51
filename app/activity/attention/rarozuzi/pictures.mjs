import {
    across,
    at,
    blurred,
    clip,
    cloud,
    colourMatrix,
    disc,
    down,
    faded,
    figure,
    footShadow,
    group,
    halo,
    key,
    lettering,
    line,
    oval,
    path,
    picture,
    place,
    random,
    rect,
    series,
    shadowed,
    slant,
    valley,
    wave,
    wideBackground,
    wood,
} from '#workshop';

const SCARF =
    path('M66 80C78 70 88 82 103 72L108 82C94 94 84 82 70 92z', '#d4512a') +
    path('M35 78C46 90 58 88 71 75L75 85C60 100 46 101 36 90z', '#f1693c') +
    path('M35 78C46 90 58 88 71 75L72 78C60 91 46 93 35.5 82z', '#ff9a6e');

// In two seconds the bunny breathes twice, twitches an ear and blinks.
const bunny = time => {
    const breath = wave(time * 2),
        pulse = (from, to) =>
            time > from && time < to ? Math.sin(((time - from) / (to - from)) * Math.PI) : 0;
    const twitch = pulse(0.1, 0.3) * Math.sin(time * 50) * 9,
        blink = pulse(0.6, 0.72);
    const eyelid =
        blink > 0.3
            ? oval(56.8, 58.8, 4.4, 5.6, '#dfdfdf') + line('M53 59.5Q56.8 62.4 60.6 59.5', '#2f3030', 1.8)
            : '';
    return picture(
        110,
        128,
        figure('rabbit', {
            x: -4,
            y: 7,
            size: 118,
            mirror: true,
            about: [64, 122],
            add: SCARF + eyelid,
            matrix: colourMatrix(1.08, 0.9, 0.66, 0.014),
            shade: '#5a3a5e',
            scale: [1 - breath * 0.012, 1 + breath * 0.022],
            // One path draws the far ear and the shade under the chin. It is split, since only the ear twitches.
            alter: body =>
                body.replace(
                    /<path fill="([^"]+)" d="(M60\.19[^z]*z)([^"]*)"\/>/,
                    (_, fill, ear, chin) =>
                        place({ turn: twitch, about: [55, 42] }, path(ear, fill)) + path(chin, fill),
                ),
        }),
    );
};

// A column of earth with a cap of grass; the cap is in the top 60 rows, what is below may be stretched.
function pillar() {
    const chance = random(3),
        rim = Array.from({ length: 19 }, (_, i) => {
            const x = 2 + (i * 116) / 18,
                edge = 27 + 24 * Math.sqrt(Math.max(0, 1 - ((x - 60) / 58) ** 2));
            return i % 2
                ? `Q${(x - 3.2).toFixed(1)} ${(edge + 16).toFixed(1)} ${x.toFixed(1)} ${(edge + 6).toFixed(1)}`
                : `${i ? 'L' : 'M'}${x.toFixed(1)} ${edge.toFixed(1)}`;
        });
    return [
        path('M4 28V200H116V28z', across('#f3d3a4', '#e8b989 28%', '#bb7f5c 70%', '#81503f')),
        [84, 126, 168].map(y =>
            path(`M6 ${y}q26 7 54 5t54 -6v4q-28 8 -54 5t-54 -4z`, '#7a4a3a', { opacity: 0.2 }),
        ),
        Array.from({ length: 6 }, () =>
            oval(
                chance.between(18, 96),
                chance.between(100, 190),
                chance.between(6, 12),
                chance.between(3, 5),
                '#fff1d6',
                { opacity: 0.22 },
            ),
        ),
        path('M4 40Q60 96 116 40V62Q60 108 4 62z', '#4a2a2a', { opacity: 0.28 }),
        path('M4 28V200H116V28z', down('#0a3b6300 10%', '#0a3b63e0')),
        path(rim.join('') + 'V26H2z', across('#86bb2c', '#3f7615')),
        oval(60, 27, 58, 24, slant('#d3ea62', '#9ccb34 50%', '#6fa622')),
        line('M4 24A58 24 0 0 1 92 6', '#f6ffc0', 2.5, { opacity: 0.8 }),
        Array.from({ length: 12 }, () =>
            at(
                chance.between(16, 96),
                chance.between(16, 40),
                path('M0 0q1 -7 -1 -9q4 3 4 8q1 -6 4 -7q-2 4 -1 8z', '#5f9a1e', { opacity: 0.55 }),
            ),
        ),
    ];
}

const food = (name, turn = 0, size = 54) =>
    picture(64, 64, [
        footShadow(32, 58, 17, 4),
        figure(name, { x: 32 - size / 2, y: 60 - size, size, turn, matrix: colourMatrix(1.04, 1, 0.9) }),
    ]);

const fire = (time, mirror) => {
    const sway = wave(time),
        flare = Math.sin(time * 4 * Math.PI + 1);
    return picture(112, 128, [
        disc(56, 72, 55, halo('#fff3a0d0', '#ffe27a60 45%', '#ffe27a00'), { opacity: 0.85 + flare * 0.1 }),
        figure('fire', {
            x: 12,
            y: 32,
            size: 88,
            mirror,
            about: [64, 124],
            scale: [1 - flare * 0.04, 1 + flare * 0.07],
            turn: sway * 3,
            depth: 0,
            light: 0,
            matrix: colourMatrix(1, 1, 1, 0),
        }),
    ]);
};

const leaf = (light, dark) =>
    picture(
        48,
        48,
        shadowed(
            { x: 1.5, y: 2.5, blur: 1.2, alpha: 0.3 },
            place(
                { x: 24, y: 23, turn: 35 },
                path('M0 -19C13 -10 13 7 0 17C-13 7 -13 -10 0 -19z', light),
                path('M0 -19C13 -10 13 7 0 17z', dark, { opacity: 0.55 }),
                line('M0 -13V22', '#fff6dc', 1.5),
                path('M-1 -16C-9 -9 -10 2 -6 8C-8 0 -7 -8 -1 -16z', '#fffbe8', { opacity: 0.45 }),
            ),
        ),
    );

// The button for a hop by `tiles` tiles, with a picture of the hop.
function stepButton(tiles, colour) {
    const stone = (x, opacity) =>
        group(
            { opacity },
            path(`M${x} 110V135H${x + 54}V110z`, '#fff'),
            oval(x + 27, 110, 27, 9.5, '#fff'),
            line(`M${x + 2} 111.5A25 9 0 0 0 ${x + 52} 111.5`, colour, 1.6, { opacity: 0.6 }),
        );
    const [from, to] = tiles === 1 ? [46, 130] : [21, 161];
    return picture(240, 164, [
        key(6, 4, 228, 150, colour, 24, 10),
        tiles === 2 ? stone(91, 0.4) : '',
        shadowed(
            { x: 1.5, y: 2.5, blur: 1.5, alpha: 0.4 },
            stone(from, 1),
            stone(to, 1),
            lettering(tiles + 1, { x: 32, y: 47, size: 40 }),
            line(`M${from + 27} 90C${from + 38} 28 ${to + 8} 26 ${to + 24} 72`, '#fff', 10),
            path(`M${to + 3} 67L${to + 41} 55L${to + 29} 94z`, '#fff', {
                stroke: '#fff',
                'stroke-width': 3,
                'stroke-linejoin': 'round',
            }),
        ),
    ]);
}

// Woods one behind the other, in mist. The title page tints them.
const forest = [
    [0.45, { colours: ['#ffffff', '#f4f4f4', '#e8e8e8'], y: () => 84, size: 0.24, seed: 4, firs: 0.4 }],
    [
        0.7,
        { colours: ['#f4f4f4', '#dedede', '#cccccc'], y: () => 116, size: 0.33, rows: 2, seed: 8, firs: 0.3 },
    ],
    [
        0.92,
        {
            colours: ['#d8d8d8', '#bababa', '#a0a0a0'],
            y: () => 156,
            size: 0.46,
            rows: 2,
            seed: 21,
            firs: 0.16,
        },
    ],
].map(([opacity, trees]) =>
    faded(opacity, wood({ ...trees, step: 30, width: 640, bottom: 180, seamless: true })),
);

// Blades that grow denser downward, until nothing shows between them. The title page tints them.
function grass() {
    const chance = random(12);
    const blades = Array.from({ length: 260 }, () => {
        const x = chance.between(0, 640),
            height = chance.between(14, 46),
            lean = chance.between(-7, 7),
            tone = chance.pick(['#ffffff', '#e4e4e4', '#cfcfcf']);
        return [-640, 0, 640].map(shift =>
            path(
                `M${x + shift - 3} 60Q${x + shift - 1} ${60 - height / 2} ${x + shift + lean} ${60 - height}Q${x + shift + 3} ${60 - height / 2} ${x + shift + 4} 60z`,
                tone,
            ),
        );
    });
    return [
        rect(0, 0, 640, 60, 0, down('#202020', '#707070 40%', '#ffffff')),
        blades,
        rect(0, 16, 640, 44, 0, down('#ffffff00', '#ffffff 96%')),
    ];
}

// The sky repeats sideways without a seam. The title page and the how-to-play tint it.
const sky = [
    rect(0, 0, 1280, 960, 0, down('#d4e2f0', '#f2f7fb 45%', '#ffffff 75%')),
    blurred(
        6,
        cloud(150, 96, 1.5, 0.5),
        cloud(820, 40, 1.1, 0.5),
        cloud(980, 210, 1.6, 0.4),
        cloud(420, 330, 1.2, 0.35),
    ),
];

export const RarozUziAssets = {
    RarozUzi_bg: wideBackground([], valley()),
    pillar_1: picture(120, 200, pillar(), { edge: 'repeat' }),
    ...clip('bunny', 48, bunny, 3),
    bunny_shadow: picture(84, 24, footShadow(42, 12, 34, 5)),
    ...series(
        'food',
        [food('carrot', -45, 60), food('red-apple'), food('strawberry'), food('leafy-green')],
        made => made,
    ),
    ...clip('fire_1', 8, time => fire(time, false)),
    ...clip('fire_2', 8, time => fire(time, true)),
    ...series(
        'leaves',
        [
            ['#ffab2e', '#f08a12'],
            ['#f4633a', '#d8441f'],
            ['#9ccb34', '#6fa622'],
            ['#ffd02f', '#f0a81a'],
        ],
        colours => leaf(...colours),
    ),
    button_2step: stepButton(1, '#F1693C'),
    button_3step: stepButton(2, '#9E005D'),
    bg_forest1: picture(640, 180, forest, { edge: 'repeat' }),
    bg_grass1: picture(640, 60, grass(), { edge: 'repeat' }),
    sky: picture(1280, 960, sky, { edge: 'repeat', density: 0.5 }),
};
