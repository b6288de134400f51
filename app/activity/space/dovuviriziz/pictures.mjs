import {
    LIGHT,
    SHADE,
    blurred,
    darker,
    disc,
    down,
    downAt,
    figure,
    glow,
    lighter,
    line,
    linearAt,
    lit,
    mix,
    oval,
    path,
    picture,
    place,
    rect,
    vignette,
    scene,
    series,
    slant,
    wallShelf,
    fullRect,
    wideBackground,
    wideGlow,
    windowPanes,
} from '#workshop';

const [WIDTH, HEIGHT] = [128, 64];

// How far the icing's drops run down. No drop crosses the picture's edge, so the picture is seamless.
const DROP_LENGTHS = [10, 21, 13, 24, 9, 18];
const icing = (edgeY, colour) => {
    const dropWidth = WIDTH / DROP_LENGTHS.length;
    const edge = DROP_LENGTHS.map(
        drop => `c0 ${drop * 1.3} -${dropWidth} ${drop * 1.3} -${dropWidth} 0`,
    ).join('');
    const outline = `M0 0H${WIDTH}V${edgeY}${edge}z`;
    return [
        path(outline, darker(colour, 0.45), { transform: 'translate(0 3)', opacity: 0.28 }),
        path(outline, down(lighter(colour, 0.5), `${colour} 45%`, darker(colour, 0.1))),
        rect(0, 0, WIDTH, 3, 0, LIGHT, { opacity: 0.55 }),
        DROP_LENGTHS.map((drop, i) =>
            line(`M${WIDTH - (i + 0.64) * dropWidth} ${edgeY - 2}v${drop * 0.45}`, LIGHT, 4, {
                opacity: 0.5,
            }),
        ),
    ];
};

// From the bottom up: sponge, a filling with fruit in it, sponge, and icing. Seamless sideways.
const layer = ([sponge, filling, fruit, top]) =>
    picture(
        WIDTH,
        HEIGHT,
        [
            rect(0, 0, WIDTH, HEIGHT, 0, down(lighter(sponge, 0.25), sponge, darker(sponge, 0.12))),
            rect(0, 41, WIDTH, 11, 0, down(lighter(filling, 0.4), filling)),
            rect(0, 52, WIDTH, 1.6, 0, darker(sponge, 0.5), { opacity: 0.35 }),
            [16, 48, 80, 112].map((x, k) => [
                disc(x, 46.5, 7, darker(fruit, 0.25)),
                disc(x - 0.6, 45.9, 6, k % 2 ? fruit : mix(fruit, '#ffffff', 0.16)),
                disc(x - 2.4, 43.8, 1.9, LIGHT, { opacity: 0.8 }),
            ]),
            icing(11, top),
            rect(0, HEIGHT - 2, WIDTH, 2, 0, darker(sponge, 0.5), { opacity: 0.45 }),
        ],
        { edge: 'repeat' },
    );

const FLAVOURS = [
    // sponge, filling, fruit, icing
    ['#f6d58e', '#fff6e0', '#d6294a', '#ff9db4'], // strawberry
    ['#a9653c', '#ffe9c4', '#e0304e', '#74381f'], // chocolate
    ['#ffe27a', '#fffbe8', '#f39a12', '#fff8e6'], // lemon
    ['#d9b3e8', '#fff2fb', '#4a4fa8', '#9a6ad0'], // blueberry
    ['#b7d878', '#fffbe0', '#d6294a', '#6fb56a'], // pistachio
];

const laceX = Array.from({ length: 16 }, (_, i) => 16 + i * 32);
// A porcelain stand, and a doily whose lace hangs over its edge.
const dish = [
    path(
        'M218 55C222 46 238 40 240 20H272C274 40 290 46 294 55z',
        slant('#ffffff', '#dfe9ee 50%', '#8fa9b8'),
    ),
    oval(256, 55, 130, 9, down('#ffffff', '#c3d3dc')),
    path('M6 12Q20 32 96 32H416Q492 32 506 12z', down('#c9d8e0', '#8ea8b6')),
    laceX.map(x => [
        disc(x, 14, 15.5, down('#fffdf4', '#ffe9c8')),
        disc(x, 20, 4.2, '#c2364f'),
        disc(x - 8, 13, 2, '#c2364f'),
        disc(x + 8, 13, 2, '#c2364f'),
    ]),
    rect(0, 0, 512, 11, 5.5, down('#ffffff', '#f3f8fa 50%', '#d5dfe4')),
];

const WALL_COLOUR = '#0f6266';
const COUNTER_Y = 736;
const kitchen = [
    rect(
        0,
        0,
        1280,
        960,
        0,
        linearAt(
            0,
            100,
            1280,
            800,
            lighter(WALL_COLOUR, 0.12),
            `${WALL_COLOUR} 40%`,
            darker(WALL_COLOUR, 0.5),
        ),
    ),
    line('M0 619H1280M0 678H1280', darker(WALL_COLOUR, 0.45), 3, { opacity: 0.5 }),
    glow(520, 430, 620, '#5fd0b4', 0.5),
    vignette(0.5),
    rect(0, COUNTER_Y - 26, 1280, 26, 0, downAt(COUNTER_Y - 26, COUNTER_Y, `${SHADE}00`, `${SHADE}70`)),
    rect(0, COUNTER_Y, 1280, 224, 0, downAt(COUNTER_Y, 960, '#f0b36a', '#c67a3c 40%', '#7c401e')),
    rect(0, COUNTER_Y, 1280, 7, 0, '#ffe6b8'),
    glow(480, COUNTER_Y + 50, 460, '#ffe2a0', 0.5),
];

const [WINDOW_LEFT, WINDOW_TOP, WINDOW_WIDTH, WINDOW_HEIGHT] = [30, 212, 216, 300];
const STRIPE_X = Array.from({ length: 6 }, (_, i) => WINDOW_LEFT - 12 + i * 40);
const sunnyWindow = [
    wideGlow(WINDOW_LEFT + WINDOW_WIDTH / 2, WINDOW_TOP + WINDOW_HEIGHT / 2, 420, '#ffc56a', 0.75),
    windowPanes(
        WINDOW_LEFT,
        WINDOW_TOP,
        WINDOW_WIDTH,
        WINDOW_HEIGHT,
        '#f4d6a4',
        fullRect(downAt(WINDOW_TOP, WINDOW_TOP + WINDOW_HEIGHT, '#ff9a5c', '#ffc766 45%', '#fff0a8 75%')),
        disc(WINDOW_LEFT + 70, WINDOW_TOP + 176, 30, '#fffbe0'),
        oval(WINDOW_LEFT + 40, WINDOW_TOP + WINDOW_HEIGHT + 10, 130, 80, '#c9895a'),
        oval(WINDOW_LEFT + 190, WINDOW_TOP + WINDOW_HEIGHT + 20, 120, 110, '#8f6a4e'),
    ),
    // A striped blind.
    STRIPE_X.map((x, i) =>
        path(
            `M${x} ${WINDOW_TOP - 20}h40v62a20 18 0 0 1 -40 0z`,
            i % 2 ? down('#fffbe8', '#ecd9b8') : down('#f2604a', '#c2342f'),
        ),
    ),
];

// A shelf whose shadow fades down the wall.
const shelf = (x, y, width, things) => [
    blurred(5, rect(x + 8, y + 8, width, 62, 0, downAt(y + 16, y + 66, `${SHADE}a0`, `${SHADE}00`))),
    wallShelf(x, y, width, scene(things)),
];

// A bear in a baker's hat, behind the counter.
const baker = place(
    { x: 244, y: COUNTER_Y - 196, scale: 1.04 },
    lit(
        { edge: 0.7 },
        path('M2 192C2 142 26 118 64 118S126 142 126 192z', '#fff8ea'),
        [150, 172].map(y => [disc(54, y, 3.6, '#d9a441'), disc(76, y, 3.6, '#d9a441')]),
        path('M30 116Q64 138 98 116L96 130Q64 148 32 130z', '#e5412d'),
    ),
    figure('bear', { edge: 0.7 }),
    lit(
        { edge: 0.7 },
        disc(38, -16, 20, '#fff8ea'),
        disc(90, -16, 20, '#fff8ea'),
        disc(64, -26, 27, '#fff8ea'),
        rect(36, -14, 56, 30, 6, '#fff8ea'),
    ),
);

export const DovuVirizizAssets = {
    full_bg: wideBackground(
        kitchen,
        // A little out of focus: the cake is what counts.
        blurred(
            1.6,
            sunnyWindow,
            shelf(-190, 330, 178, 'honey-pot -76 334 108'),
            shelf(-190, 530, 178, 'potted-plant -76 534 108'),
            shelf(1030, 330, 440, 'birthday-cake 1094 334 108, cupcake 1212 334 108, pie 1350 334 108'),
            shelf(1030, 530, 440, 'doughnut 1094 534 108, custard 1212 534 108, pancakes 1350 534 108'),
        ),
        baker,
        scene('strawberry 1000 800 76 20, strawberry 1066 814 84 -12'),
    ),
    dish: picture(512, 64, dish),
    ...series('cake', FLAVOURS, layer, 0),
};
