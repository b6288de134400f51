import {
    clipped,
    darker,
    disc,
    down,
    figure,
    halo,
    keyLight,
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
    scatteredStars,
    series,
    shadowed,
    table,
    wideBackground,
} from '#workshop';

const SNOW = linearAt(0, 0, 128, 128, '#ffffff', '#e4ecfb 55%', '#b4c3e6');

// Somebody in a winter coat, 56 x 84, with the feet at the lower edge.
const person = (head, coat, ...drawn) =>
    picture(56, 84, [
        [19, 37].map(x => oval(x, 79.5, 8, 4.5, '#3a2a4a')),
        path(
            'M28 38Q42 38 46 58L50 75Q28 82 6 75L10 58Q14 38 28 38z',
            linearAt(6, 38, 50, 80, lighter(coat, 0.35), `${coat} 45%`, darker(coat, 0.3)),
        ),
        line('M7.5 74.5Q28 81 48.5 74.5', '#fffbe8', 5),
        drawn,
        figure(head, { x: 5, y: 0, size: 46 }),
    ]);

// A crystal that grows from (0, 0) upwards.
const crystal = (height, colour) => {
    const width = height * 0.24;
    return [
        path(`M${-width} 4L${-width * 0.9} ${-height * 0.72}L0 ${-height}V4z`, lighter(colour, 0.55)),
        path(`M0 4V${-height}L${width * 0.9} ${-height * 0.72}L${width} 4z`, colour),
        line(`M${-width * 0.45} -3V${-height * 0.66}`, '#ffffff', width * 0.22, { opacity: 0.8 }),
    ];
};

const [CYAN, VIOLET, PINK, AMBER] = ['#37d5ff', '#b36bff', '#ff5fb4', '#ffc02f'];
const MIDDLE = 210; // x and y of the planet's middle

// Three crystals on the cave's wall, `turn` degrees from its top.
const cluster = ([turn, colour]) =>
    place(
        { x: MIDDLE, y: MIDDLE, turn },
        place(
            { y: -150, turn: 180 },
            disc(0, -16, 46, halo(`${colour}70`, `${colour}00`)),
            place({ x: -13, turn: -24 }, crystal(30, darker(colour, 0.12))),
            place({ x: 13, turn: 22 }, crystal(34, darker(colour, 0.12))),
            crystal(52, colour),
        ),
    );

const icicle = ([x, length]) =>
    place({ x: MIDDLE + x, y: 56 + (x * x) / 300 }, path(`M-8 0H8L1 ${length}z`, down('#ffffff', '#9fd0ff')));

// The cave, in which animals that don't like the winter sit round a fire.
const cave = [
    table('-44 20, -30 34, -15 24, 2 40, 17 26, 31 36, 45 20').map(icicle),
    path('M40 282Q120 262 210 272T380 282V380H40z', down('#8a3f6a', '#3a1a66 70%')),
    [
        [-128, PINK],
        [-96, VIOLET],
        [-64, CYAN],
        [64, PINK],
        [96, CYAN],
        [128, VIOLET],
        [156, AMBER],
        [180, CYAN],
        [204, PINK],
    ].map(cluster),
    oval(MIDDLE, 286, 110, 20, halo('#ffc860e0', '#ff9a4000')),
    figure('fire', { x: 176, y: 206, size: 72 }),
    figure('wood', { x: 184, y: 258, size: 52 }),
    figure('hedgehog', { x: 92, y: 214, size: 78, mirror: true }),
    figure('rabbit', { x: 250, y: 200, size: 86 }),
];

// A small planet under snow, with a cave inside.
const planet = () => {
    const caveEdge = Array.from({ length: 72 }, (_, i) => {
        const angle = (i / 72) * 2 * Math.PI,
            r = 151 + 4 * Math.sin(angle * 7) + 3 * Math.sin(angle * 11 + 1);
        return `${(MIDDLE + r * Math.cos(angle)).toFixed(1)} ${(MIDDLE + r * Math.sin(angle)).toFixed(1)}`;
    });
    const caveShape = fill => path(`M${caveEdge.join('L')}z`, fill);
    const snow = linearAt(110, 50, 320, 380, '#ffffff', '#f0f6ff 35%', '#a9c0f4 72%', '#6f83d0'),
        firelight = radialAt(
            MIDDLE,
            238,
            165,
            '#ffd27a',
            '#f58a3c 24%',
            '#a8386a 56%',
            '#47207c 82%',
            '#28145c',
        );
    return [
        disc(MIDDLE, MIDDLE, 209, halo('#dfe8ff', '#cfdcff 84%', '#a8c4ff80 88%', '#9fb8ff00')),
        disc(MIDDLE, MIDDLE, 184, snow),
        caveShape('#5a74c8'),
        place({ about: [MIDDLE, MIDDLE], scale: 0.975, x: 2, y: 3 }, caveShape(firelight)),
        clipped(caveShape('#000'), cave),
    ];
};

const SNOW_ON_TREE = [
    path('M64 2Q72 12 80 22Q74 27 69 22Q63 30 58 23Q53 27 48 22Q57 12 64 2z', SNOW),
    path('M40 43Q48 39 52 42Q50 50 42 49zM78 44Q88 42 90 50Q82 53 78 50z', SNOW),
    path('M26 72Q38 66 44 70Q42 79 32 78zM84 72Q98 68 102 78Q92 83 84 78z', SNOW),
];

const farPlanet = (x, y, r, ...inhabitants) =>
    place(
        { x, y },
        disc(0, 0, r * 1.25, halo('#bcd0ff', '#bcd0ff90 78%', '#9fb8ff00')),
        disc(0, 0, r, linearAt(-r, -r, r, r, '#ffffff', '#d5e2ff 40%', '#7f90dc 80%', '#4a55b0')),
        [
            [-0.3, 0.35, 0.16],
            [0.35, 0.15, 0.12],
            [0.15, 0.6, 0.2],
        ].map(([dx, dy, size]) =>
            oval(r * dx, r * dy, r * size, r * size * 0.8, '#6f80d0', { opacity: 0.5 }),
        ),
        inhabitants,
    );

// Stars and northern lights, also in the side margins.
const lights = () => {
    const chance = random(75);
    // A curtain of northern lights: thin rays side by side, whose lower ends follow a wave.
    const curtain = (y, height, colour, phase) =>
        Array.from({ length: 210 }, (_, ray) => {
            const i = ray - 25,
                footY = y + 52 * Math.sin(i * 0.042 + phase) + 16 * Math.sin(i * 0.1 + phase),
                brightness = 0.62 + 0.2 * Math.sin(i * 0.12 + phase) + 0.18 * Math.sin(i * 0.32);
            return rect(
                i * 8,
                footY - height,
                8,
                height,
                0,
                down(`${colour}00`, `${colour}b0 78%`, `${colour}00`),
                { opacity: brightness.toFixed(2) },
            );
        });
    return [
        curtain(370, 260, '#a65cff', 2.4),
        curtain(430, 250, '#35f5b4', 0.4),
        // The keys are translucent, so there are no stars behind them.
        table('148 -196 4 1036 956, 22 1036 4 1284 664, 24 1284 4 1476 956').map(
            ([count, left, top, right, bottom]) =>
                scatteredStars(chance, count, [left, top], [right, bottom]),
        ),
    ];
};
const night = wideBackground(
    [],
    lights(),
    farPlanet(226, 480, 74, [
        figure('evergreen-tree', { x: -74, y: -128, size: 84, add: SNOW_ON_TREE }),
        figure('snowman-without-snow', { x: -24, y: -146, size: 96 }),
    ]),
    farPlanet(1070, 330, 58, figure('penguin', { x: -40, y: -126, size: 80 })),
);

export const BonteWinterAssets = {
    night,
    surface: picture(420, 420, planet()),
    house: picture(128, 124, [
        disc(64, 84, 62, halo('#ffd75a70', '#ffd75a00')),
        figure('house', {
            size: 124,
            x: 2,
            colours: {
                '#a6cfd5': '#ffd75a',
                '#728037': '#dfe8f8',
                '#b0b0b0': '#c8d2ea',
                '#9b9b9b': '#a9b6d6',
            },
            add: [
                path(
                    'M2 64Q-2 60 4 55L56 5Q64 -2 72 5L124 55Q130 60 125 65Q118 71 112 62Q106 60 103 53Q96 53 93 44Q85 44 83 35Q75 34 73 25Q64 18 55 26Q53 36 45 35Q43 45 35 44Q32 54 25 53Q22 62 15 63Q8 71 2 64z',
                    SNOW,
                ),
                path('M15 17Q15 10 25 10Q35 10 35 17Q25 21 15 17z', SNOW),
            ],
        }),
    ]),
    tree: picture(100, 112, [figure('evergreen-tree', { x: -6, y: 0, size: 112, add: SNOW_ON_TREE })]),
    fullmoon: picture(96, 96, [
        disc(48, 48, 48, halo('#fff6c8', '#fff0b080 62%', '#fff0b000')),
        figure('full-moon', { x: 16, y: 16, size: 64 }),
    ]),
    ...series(
        'mushroom',
        ['mushroom', 'brown-mushroom'],
        name => picture(36, 36, figure(name, { size: 36 })),
        0,
    ),
    grandma_0: person(
        'old-woman-light-skin-tone',
        '#b5437a',
        path('M15 50Q28 60 41 50L45 71Q28 76 11 71z', '#fff4e2'),
        line('M14 49Q28 60 42 49', '#7a3fa0', 6),
    ),
    player_0: person(
        'child-light-skin-tone',
        '#e2532f',
        line('M28 48V74', '#fffbe8', 2.5, { opacity: 0.8 }),
        line('M14 48Q28 58 42 48', '#2f9e8f', 7),
        line('M38 52L41 66', '#2f9e8f', 7),
    ),
    key: picture(80, 80, [
        rect(0, 0, 80, 80, 18, '#000000', { opacity: 0.5 }),
        keyLight(1, 1, 78, 78, 18, 8),
    ]),
    arrow: picture(
        56,
        56,
        shadowed(
            { x: 0, y: 0, blur: 2, alpha: 0.4 },
            path('M28 48L9 28H20V8H36V28H47z', '#ffffff', {
                stroke: '#ffffff',
                'stroke-width': 4,
                'stroke-linejoin': 'round',
            }),
        ),
    ),
};
