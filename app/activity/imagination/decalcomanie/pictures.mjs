import {
    SHADE,
    blurred,
    darker,
    disc,
    lighter,
    line,
    linearAt,
    mix,
    path,
    picture,
    place,
    radialAt,
    random,
    rect,
    series,
    shadowed,
    slant,
    tableTop,
    tonesOf,
    wideBackground,
} from '#workshop';

const CELL_SIZE = 80;

const grain = chance =>
    Array.from({ length: 26 }, () => {
        const [x, y] = [chance.between(6, 70), chance.between(6, 74)];
        return `M${x} ${y}q${chance.between(1, 4)} ${chance.between(-3, 3)} ${chance.between(3, 8)} 0`;
    }).join('');

// A cell of paint. Pigment has settled in soft clouds, in the grain of the paper and along the wet edge.
const paint = (colour, seed) => {
    const chance = random(seed),
        edgeTone = darker(colour, 0.4);
    const clouds = (tone, opacity) =>
        blurred(
            12,
            Array.from({ length: 4 }, () => {
                const [x, y, r] = [
                    chance.between(0, CELL_SIZE),
                    chance.between(0, CELL_SIZE),
                    chance.between(14, 24),
                ];
                return [-CELL_SIZE, 0, CELL_SIZE].map(dx =>
                    [-CELL_SIZE, 0, CELL_SIZE].map(dy => disc(x + dx, y + dy, r, tone, { opacity })),
                );
            }),
        );
    return picture(
        CELL_SIZE,
        CELL_SIZE,
        [
            rect(0, 0, CELL_SIZE, CELL_SIZE, 0, colour),
            clouds(lighter(colour, 0.5), 0.22),
            clouds(mix(colour, '#000000', 0.25), 0.12),
            line(grain(chance), lighter(colour, 0.5), 1.6, { opacity: 0.35 }),
            blurred(
                2.5,
                rect(0, 0, CELL_SIZE, CELL_SIZE, 5, 'none', {
                    stroke: edgeTone,
                    'stroke-width': 9,
                    opacity: 0.4,
                }),
            ),
            rect(1.5, 1.5, CELL_SIZE - 3, CELL_SIZE - 3, 4, 'none', {
                stroke: edgeTone,
                'stroke-width': 2,
                opacity: 0.35,
            }),
        ],
        { edge: 'repeat' },
    );
};

const brush = (length, colour) => [
    path(
        `M0 0Q${length * 0.4} -9 ${length} -7V7Q${length * 0.4} 9 0 0z`,
        linearAt(0, -8, 0, 8, '#ff9a6a', '#e0522a 45%', '#8a2a14'),
    ),
    rect(length - 2, -8, 44, 16, 2, linearAt(0, -8, 0, 8, '#fffbe8', '#c9ccd0 45%', '#6a7480')),
    line(`M${length + 8} -7V7M${length + 32} -7V7`, '#5a6470', 2),
    path(
        `M${length + 42} -8C${length + 62} -15 ${length + 78} -6 ${length + 96} 2C${length + 78} 10 ${length + 60} 13 ${length + 42} 8z`,
        linearAt(0, -12, 0, 12, ...tonesOf(colour)),
    ),
];
const tube = colour => [
    path(
        'M0 -19L118 -23Q128 -22 128 -12V12Q128 22 118 23L0 19z',
        linearAt(0, -22, 0, 22, '#ffffff', '#e2e6ea 45%', '#98a2ac'),
    ),
    path('M34 -20L92 -22V22L34 20z', linearAt(0, -22, 0, 22, ...tonesOf(colour))),
    rect(-7, -20, 9, 40, 2, '#aab4bd'),
    rect(128, -9, 10, 18, 2, '#aab4bd'),
    rect(137, -13, 24, 26, 5, linearAt(0, -13, 0, 13, '#5a6470', '#232c36')),
];
const onTable = (x, y, turn, thing, scale = 1) =>
    shadowed({ x: 5, y: 8, blur: 4, alpha: 0.45 }, place({ x, y, turn, scale }, thing));
// A glass of water from above, in which a brush is being washed.
const glass = [
    shadowed(
        { x: 10, y: 16, blur: 9, alpha: 0.45 },
        disc(0, 0, 80, slant('#f4ffff', '#b8e2ea 50%', '#6fb3c4')),
    ),
    disc(0, 0, 68, radialAt(-20, -24, 96, '#d2f6ff', '#7fd4f2 45%', '#3a9fd0')),
    blurred(7, disc(14, 4, 30, '#ff80c8', { opacity: 0.75 }), disc(-14, 20, 20, '#ff80c8', { opacity: 0.5 })),
    onTable(-62, 190, -68, brush(130, '#ff60b0')),
    line('M-52 -26A58 58 0 0 1 -16 -56', '#ffffff', 8, { opacity: 0.9 }),
];

export const DecalcomanieAssets = {
    ...series('watercolor', ['#ff8080', '#00ff80', '#0080ff', '#ff80ff', '#804000'], (colour, i) =>
        paint(colour, i + 3),
    ),
    watercolor_0: picture(CELL_SIZE, CELL_SIZE, rect(0, 0, CELL_SIZE, CELL_SIZE, 0, '#ffffff'), {
        edge: 'repeat',
    }),
    tile_frame: picture(80, 80, rect(0, 0, 80, 80, 0, 'none', { stroke: '#fff', 'stroke-width': 2.4 }), {
        edge: 'repeat',
    }),
    // The rim of a pan of paint.
    pan: picture(96, 96, [
        path(
            'M18 2H78A16 16 0 0 1 94 18V78A16 16 0 0 1 78 94H18A16 16 0 0 1 2 78V18A16 16 0 0 1 18 2zM24 11A13 13 0 0 0 11 24V72A13 13 0 0 0 24 85H72A13 13 0 0 0 85 72V24A13 13 0 0 0 72 11z',
            linearAt(0, 0, 96, 96, '#ffffff', '#efe7d2 50%', '#b9ab8a'),
            { 'fill-rule': 'evenodd' },
        ),
        line('M12 76V24A12 12 0 0 1 24 12H76', SHADE, 4, { opacity: 0.3 }),
        line('M22 42Q22 22 42 22', '#ffffff', 6, { opacity: 0.55 }),
    ]),
    table: wideBackground(
        tableTop({ wooden: '#817612', sun: '#ffd83a' }),
        place({ x: -68, y: 300, scale: 0.82 }, glass),
        onTable(-96, 800, -78, brush(180, '#ffc93c'), 1.15),
        onTable(1334, 420, -80, tube('#0080ff'), 1.15),
        onTable(1398, 470, -96, tube('#ff80ff'), 1.15),
        onTable(1330, 720, -70, tube('#00c864'), 1.15),
    ),
    // Brushes and a tube of paint, which lie along the lower edge of the pages.
    tools: picture(
        880,
        88,
        [
            onTable(8, 52, -2, brush(270, '#0080ff'), 1.15),
            onTable(458, 40, 3, tube('#ff8080'), 1.15),
            onTable(870, 48, 177, brush(80, '#00c864'), 1.15),
        ],
        { density: 1.2 },
    ),
    color_selection: picture(
        96,
        96,
        shadowed(
            { x: 1, y: 2, blur: 1.2 },
            rect(3.5, 3.5, 89, 89, 12, 'none', { stroke: '#fff', 'stroke-width': 6 }),
        ),
    ),
};
