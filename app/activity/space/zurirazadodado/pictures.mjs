import {
    SHADE,
    across,
    blurred,
    darker,
    disc,
    down,
    downAt,
    figure,
    halo,
    hangingLamp,
    lightCone,
    lighter,
    line,
    linearAt,
    lit,
    oval,
    path,
    picture,
    place,
    radialAt,
    random,
    recoloured,
    rect,
    scene,
    shadowed,
    table,
    wallShelf,
    fullRect,
    wideBackground,
    wideRect,
    widened,
    windowPanes,
} from '#workshop';

// Layers are drawn 220 wide and then enlarged by SCALE.
const SCALE = 1.25;
const layer = (height, content, thickness = 1) =>
    picture(
        220 * SCALE,
        height * SCALE * thickness,
        place(
            { scale: [SCALE, SCALE * thickness] },
            lit(
                {
                    size: 110,
                    depth: 0.3,
                    light: 0.6,
                    shade: '#5a2a3a',
                    matrix: '1 0 0 0 0 0 1 0 0 0 0 0 1 0 0 0 0 0 1 0',
                },
                content,
            ),
        ),
        { density: 1.6 },
    );
// Thin slices are drawn thicker, to be seen as they fall.
const slab = (height, ...content) => layer(height, content, 1.4);

// A wavy edge of `count` arcs, down and up in turn.
const waves = (y, swing, count, from = 8, to = 212) =>
    Array.from({ length: count }, (_, i) => {
        const step = (to - from) / count,
            x = from + (i + 1) * step;
        return `Q${(x - step / 2).toFixed(1)} ${y + (i % 2 ? -swing : swing)} ${x.toFixed(1)} ${y}`;
    }).join('');
const slices = (count, draw) =>
    Array.from({ length: count }, (_, i) => draw(30 + (i * 160) / (count - 1), i));
const spots = (count, seed, draw) => {
    const chance = random(seed);
    return Array.from({ length: count }, () => draw(chance));
};

// What a burger is made of, seen from the side. The layers fall small and fast, so each has a colour and an outline of
// its own.
const LAYERS = {
    bottom_bun: layer(70, [
        path(
            'M6 20Q6 6 22 6H198Q214 6 214 20V34Q214 66 176 66H44Q6 66 6 34z',
            down('#f7c67e', '#e39a4c 55%', '#b96a2c'),
        ),
        path('M6 20Q6 6 22 6H198Q214 6 214 20Q214 27 198 27H22Q6 27 6 20z', down('#fff0cc', '#fbd9a0')),
    ]),
    top_bun: layer(96, [
        path(
            'M8 76C4 30 52 4 110 4C168 4 216 30 212 76Q212 92 194 92H26Q8 92 8 76z',
            radialAt(80, 26, 150, '#ffd993', '#eba452 48%', '#b9662a'),
        ),
        path('M9 78Q110 96 211 78Q211 92 194 92H26Q9 92 9 78z', '#fbdca8'),
        [
            [58, 38, -30],
            [90, 22, -12],
            [124, 30, 8],
            [158, 42, 26],
            [104, 50, 0],
            [74, 62, -20],
            [140, 62, 14],
            [182, 66, 36],
            [38, 66, -40],
        ].map(([x, y, turn]) => oval(x, y, 6.5, 3.6, '#fff3d4', { transform: `rotate(${turn} ${x} ${y})` })),
    ]),
    beef_steak: layer(52, [
        path(
            'M6 26Q6 6 30 7Q70 3 110 7Q156 2 190 7Q214 6 214 26Q214 47 188 46Q150 51 110 46Q64 51 32 46Q6 47 6 26z',
            down('#a0603c', '#7a4028 45%', '#552a1e'),
        ),
        spots(26, 3, chance =>
            oval(
                chance.between(18, 202),
                chance.between(13, 41),
                chance.between(3, 7),
                chance.between(2, 3.5),
                chance.pick(['#c07a4c', '#4a2218']),
                { opacity: 0.5 },
            ),
        ),
    ]),
    lettuce: layer(56, [
        rect(13, 18, 194, 21, 8, '#4c8a1e'),
        path(
            `M8 20Q10 6 34 8H186Q210 6 212 20V30${waves(40, 14, 9, 212, 8)}z`,
            down('#d3ee6a', '#8fcb35 50%', '#57971f'),
        ),
        line(
            Array.from(
                { length: 9 },
                (_, i) => `M${24 + i * 21.5} 14Q${22 + i * 21.5} 26 ${20 + i * 22} 38`,
            ).join(''),
            '#eaf9a6',
            2.6,
            { opacity: 0.75 },
        ),
    ]),
    cheddar: layer(44, [
        path(
            'M6 6H214L206 24H196L170 42L146 24H92L62 43L34 24H14z',
            down('#ffe06a', '#ffb81f 60%', '#f09010'),
        ),
        line('M10 10H210', '#fff3b0', 3),
    ]),
    fried_egg: layer(44, [
        path(
            'M8 28Q2 10 26 9Q48 5 78 16Q110 19 142 16Q172 5 194 9Q218 10 212 28Q208 42 184 37Q160 43 138 37Q112 44 88 37Q60 43 40 38Q14 42 8 28z',
            down('#ffffff', '#fffaf0 50%', '#dcd3cf'),
        ),
        path(
            'M74 23C76 8 92 3 110 3S144 8 146 23Q110 31 74 23z',
            radialAt(98, 8, 46, '#ffe88a', '#ffb81f 55%', '#f08a10'),
        ),
    ]),
    bacon: slab(
        38,
        [0, 1, 2].map(i =>
            path(
                `M4 ${13 + i * 7}${waves(13 + i * 7, 9, 7, 4, 216)}v8${waves(21 + i * 7, 9, 7, 216, 4).replace(/^/, '')}z`,
                ['#d8412f', '#ffd2b4', '#b92f26'][i],
            ),
        ),
    ),
    chorizo: slab(
        36,
        slices(5, (x, i) => [
            rect(x - 27, 6 + (i % 2) * 5, 54, 20, 10, down('#ee5a3a', '#b8301f')),
            spots(4, i + 5, chance =>
                oval(
                    x + chance.between(-18, 18),
                    16 + (i % 2) * 5 + chance.between(-5, 5),
                    3.4,
                    2.2,
                    '#ffd9c0',
                    { opacity: 0.9 },
                ),
            ),
        ]),
    ),
    pepper: slab(
        38,
        slices(5, (x, i) => {
            const colour = ['#e8382c', '#3f9e2f', '#ffc21f'][i % 3];
            return [
                rect(x - 25, 7, 50, 24, 12, colour),
                rect(x - 16, 13, 32, 12, 6, darker(colour, 0.45)),
                line(`M${x - 17} 10H${x + 10}`, lighter(colour, 0.6), 2.4),
            ];
        }),
    ),
    pickled_onions: slab(
        36,
        slices(6, (x, i) => [
            oval(x, 18 + (i % 2) * 3, 24, 12, '#a03a86'),
            oval(x, 18 + (i % 2) * 3, 19, 8.5, '#f7d3ee'),
            oval(x, 18 + (i % 2) * 3, 12, 5, '#c66ab0'),
            oval(x, 18 + (i % 2) * 3, 8, 3, '#f7d3ee'),
        ]),
    ),
    pineapple: slab(
        40,
        rect(8, 7, 204, 27, 12, down('#ffe76a', '#ffcf2a 50%', '#e69a12')),
        line(
            Array.from({ length: 11 }, (_, i) => `M${26 + i * 17} 10L${22 + i * 17.5} 31`).join(''),
            '#e08f10',
            3,
            { opacity: 0.6 },
        ),
        rect(10, 27, 200, 7, 3.5, '#a8741a', { opacity: 0.5 }),
    ),
    roquefort: layer(42, [
        path(
            'M8 6H212V26Q204 32 196 26Q186 42 174 28H128Q118 38 108 28H64Q50 43 40 27Q24 33 8 26z',
            down('#fffdf0', '#f3ecd0 55%', '#d5cda6'),
        ),
        spots(15, 8, chance =>
            oval(
                chance.between(20, 200),
                chance.between(12, 21),
                chance.between(3, 7),
                chance.between(2, 3.5),
                chance.pick(['#5a86b0', '#7aa3a8']),
                { opacity: 0.85 },
            ),
        ),
    ]),
    vegetables: slab(
        40,
        slices(5, (x, i) =>
            i % 2
                ? [
                      rect(x - 25, 9, 50, 22, 9, '#2f8a34'),
                      rect(x - 22, 12, 44, 15, 6, '#c9efa0'),
                      line(`M${x - 12} 19h.1M${x} 19h.1M${x + 12} 19h.1`, '#7fc05a', 4),
                  ]
                : [
                      rect(x - 28, 6, 56, 26, 11, '#d32f24'),
                      rect(x - 22, 11, 44, 15, 6, '#ff7a5e'),
                      line(`M${x - 11} 18h.1M${x + 1} 18h.1M${x + 12} 18h.1`, '#ffe0a0', 4),
                  ],
        ),
    ),
};

// The board with the recipe: a framed slate with a line of chalk, nine-sliced at 30, its middle tiled.
const menu = picture(
    100,
    100,
    [
        rect(0, 0, 100, 100, 0, '#a8652a'),
        rect(0, 0, 100, 100, 0, across('#ffd08a', '#d98c3f 10%', '#d98c3f 90%', '#8a4c1e')),
        rect(8, 8, 84, 84, 0, '#4a2a10'),
        rect(10, 10, 80, 80, 0, '#1f2f45'),
        rect(19, 19, 62, 62, 9, 'none', { stroke: '#f4f1e4', 'stroke-width': 5, opacity: 0.12 }),
        rect(19, 19, 62, 62, 9, 'none', { stroke: '#f4f1e4', 'stroke-width': 2.6, opacity: 0.75 }),
    ],
    { edge: 'repeat' },
);

const LAMP_X = 700;

// The kitchen in the evening. The light on its blue-green wall goes from cream through green, since gold laid over the
// wall would turn grey.
const wall = [
    wideRect(
        radialAt(
            LAMP_X + 60,
            680,
            1000,
            '#fff0b0',
            '#d3e39a 18%',
            '#5fb89c 38%',
            '#1b8088 60%',
            '#0d5268 78%',
            '#0a3a55',
        ),
    ),
    line(
        Array.from({ length: 6 }, (_, row) => `M-200 ${520 + row * 54}H1480`).join('') +
            Array.from({ length: 84 }, (_, i) => {
                const row = Math.floor(i / 14);
                return `M${(i % 14) * 128 - 200 + (row % 2) * 64} ${520 + row * 54}v54`;
            }).join(''),
        '#0a4a5c',
        4,
        { opacity: 0.35 },
    ),
    line('M-200 516H1480', '#bff0d8', 6, { opacity: 0.45 }),
];

const lamplight = [
    lightCone(LAMP_X, [250, 100], [830, 1000], '#fff3b8b0', '#fff3b820'),
    disc(LAMP_X, 262, 170, halo('#fff3b8c0', '#fff3b850 45%', '#fff3b800')),
];

// The window is right of the recipe, which hangs at the left edge.
const gardenWindow = [
    windowPanes(
        340,
        226,
        202,
        254,
        '#bf8044',
        fullRect(downAt(220, 480, '#2a3f9a', '#8a5fb8 40%', '#ff9a62 78%')),
        disc(388, 292, 15, '#fff3cf'),
        blurred(
            3,
            table('336 486 58, 402 500 70, 474 482 54, 546 496 66').map(([x, y, r], i) =>
                disc(x, y, r, i % 2 ? '#3f7a4c' : '#2c5f52'),
            ),
        ),
    ),
    figure('potted-plant', { x: 466, y: 402, size: 92 }),
];

// A copper pan that hangs from a rail.
const pan = (x, size) =>
    place(
        { x, y: 246, scale: size },
        shadowed(
            { x: 7, y: 10, blur: 6 },
            line('M0 4V62', '#7a3a1c', 11),
            disc(0, 112, 54, linearAt(-40, 70, 40, 160, '#ffc890', '#c8673a 45%', '#7a3018')),
            disc(0, 112, 43, radialAt(-16, 94, 70, '#f09a62', '#b4552e 60%', '#8a3c1e')),
        ),
        line('M-34 92A40 40 0 0 1 -6 72', '#fff0d0', 5, { opacity: 0.7 }),
    );
const rail = (from, to) => [
    line(`M${from} 244H${to}`, '#4a2a10', 9),
    line(`M${from} 242H${to}`, '#d9a05c', 3),
];
const pansAndShelf = [
    rail(-220, 60),
    rail(868, 1232),
    table('-72 .9, 930 .8, 1052 1, 1172 .72').map(([x, size]) => pan(x, size)),
    // The shelf is in the shade, so that the ingredients that fall in front of it stand out.
    recoloured(
        '.3 .08 0 0 .02 .04 .34 .04 0 .12 0 .1 .34 0 .16 0 0 0 1 0',
        wallShelf(880, 560, 350, scene('teapot 945 564 98, pot-of-food 1057 564 98, honey-pot 1169 564 98')),
    ),
];

const lamp = hangingLamp(LAMP_X, 254, 148, '#ff7a50', '#e0442c 50%', '#8a1c1c');

const COUNTER_HEIGHT = 112;
// The worktop on which the burger is made, lit by the lamp wherever the plate may stand.
const counter = [
    rect(
        0,
        6,
        1280,
        COUNTER_HEIGHT,
        0,
        linearAt(0, 6, 0, COUNTER_HEIGHT, '#e9b070', '#cf8b48 55%', '#b06c30'),
    ),
    line(
        Array.from(
            { length: 7 },
            (_, i) => `M${i * 190 + 40} ${24 + (i % 3) * 22}q120 ${i % 2 ? 7 : -7} 250 0`,
        ).join(''),
        '#8a4a1c',
        2.4,
        { opacity: 0.35 },
    ),
    rect(
        0,
        6,
        1280,
        COUNTER_HEIGHT - 22,
        0,
        linearAt(0, 0, 1280, 0, '#5a1c1080', '#5a1c1000 35%', '#5a1c1000 65%', '#5a1c1080'),
    ),
    rect(
        0,
        6,
        1280,
        COUNTER_HEIGHT - 22,
        0,
        linearAt(240, 0, 1280, 0, '#ffe2a000', '#ffe9b0c0 30%', '#ffe9b0c0 75%', '#ffe2a030'),
    ),
    rect(0, 4, 1280, 5, 0, '#ffe3ae'),
    rect(
        0,
        COUNTER_HEIGHT - 16,
        1280,
        16,
        0,
        linearAt(0, COUNTER_HEIGHT - 16, 0, COUNTER_HEIGHT, '#8a4c1e', '#5a2c10'),
    ),
    rect(0, COUNTER_HEIGHT - 18, 1280, 4, 0, '#f8cf94'),
    // Drawers, which only the how-to-play shows.
    rect(
        0,
        COUNTER_HEIGHT,
        1280,
        100,
        0,
        linearAt(0, COUNTER_HEIGHT, 0, COUNTER_HEIGHT + 100, '#2c1608', '#6b3a18 30%', '#4a2610'),
    ),
    Array.from({ length: 4 }, (_, i) => [
        rect(
            i * 320 + 12,
            COUNTER_HEIGHT + 18,
            296,
            100,
            10,
            linearAt(0, COUNTER_HEIGHT, 0, COUNTER_HEIGHT + 100, '#a9682f', '#7a4420'),
        ),
        rect(
            i * 320 + 120,
            COUNTER_HEIGHT + 40,
            80,
            12,
            6,
            linearAt(0, COUNTER_HEIGHT + 40, 0, COUNTER_HEIGHT + 52, '#ffe0a0', '#b0702c'),
        ),
    ]),
];
const plate = [
    blurred(7, oval(220, 50, 204, 17, SHADE, { opacity: 0.7 })),
    path(
        'M32 20C70 52 140 56 220 56S370 52 408 20z',
        linearAt(0, 20, 0, 56, '#ffffff', '#dfe8ee 50%', '#93a8ba'),
    ),
    oval(220, 20, 190, 17, linearAt(40, 0, 400, 0, '#ffffff', '#f3f6f8 55%', '#c3d0da')),
    oval(220, 21, 140, 10.5, '#cfdae2'),
    line('M48 27C110 47 330 47 392 27', '#e8503a', 3.6),
];

export const ZurirAzaDodadoAssets = {
    ...LAYERS,
    menu_texture: menu,
    // The chalk drawing above the recipe.
    menu_burger: picture(
        176,
        60,
        line(
            'M56 24Q58 5 88 5T120 24zM52 33q9 8 18 0t18 0t18 0t18 0M56 42H120Q118 55 106 55H70Q58 55 56 42z' +
                'M8 33Q24 29 38 33M138 33Q152 29 168 33',
            '#fffbe8',
            4,
        ),
    ),
    kitchen: wideBackground([], wall, lamplight, gardenWindow, pansAndShelf, lamp),
    counter: picture(1680, COUNTER_HEIGHT + 100, widened(COUNTER_HEIGHT + 100, counter), {
        density: 1,
        edge: 'repeat',
    }),
    plate: picture(440, 72, plate),
};
