import {
    SHADE,
    at,
    blurred,
    darker,
    disc,
    figure,
    flowerHead,
    footShadow,
    halo,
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
    reuse,
    series,
    shadowed,
    table,
    tonesOf,
    weave,
    wideBackground,
} from '#workshop';

// The snake's head from above, facing right, its neck at (0, 0). The game rotates it, so it is lit evenly. `tongue` is
// how far the tongue is out.
const head = ({ tongue = 0, isBlinking = false }) => {
    const eye = side => [
        disc(8, side * 16, 11.4, '#b8560c'),
        disc(8.6, side * 16.6, 10, '#ffffff'),
        isBlinking
            ? disc(8.6, side * 16.6, 10.2, '#ffb92e')
            : [disc(11.6, side * 16.2, 6, '#2a2030'), disc(13.4, side * 16.2 - 2.2, 2.1, '#ffffff')],
        disc(29, side * 5, 1.8, '#8a3a08'),
    ];
    return [
        tongue ? line(`M26 0h${tongue}l7 -5m-7 5l7 5`, '#e8283c', 3.6) : '',
        path(
            'M-30 -17Q-16 -29 4 -27Q26 -23 34 -9Q37 0 34 9Q26 23 4 27Q-16 29 -30 17z',
            linearAt(
                0,
                -28,
                0,
                28,
                '#b8560c',
                '#f59a1c 14%',
                '#ffc23a 32%',
                '#ffe88a 50%',
                '#ffc23a 68%',
                '#f59a1c 86%',
                '#b8560c',
            ),
        ),
        disc(-12, 0, 8.4, '#e2481e'),
        disc(-12, 0, 3.6, '#ffd65a'),
        [-1, 1].map(eye),
    ];
};

// The snake's body, as the game draws it.
const skin = (d, width) => [
    line(d, '#b8560c', width),
    line(d, '#f59a1c', width * 0.84),
    line(d, '#ffc23a', width * 0.62),
    line(d, '#ffe88a', width * 0.3),
    line(d, '#e2481e', width * 0.4, { 'stroke-dasharray': `.1 ${width * 0.72}` }),
    line(d, '#ffd65a', width * 0.17, { 'stroke-dasharray': `.1 ${width * 0.72}` }),
];

const LEAF_OUTLINE = 'M0 0Q-34 -38 -26 -74Q-16 -96 0 -108Q16 -96 26 -74Q34 -38 0 0z';

// A long leaf with its foot at (x, y), turned clockwise from pointing up.
const leaf = ([x, y, turn, size], i) => {
    const tone = ['#2f9a3a', '#52b43c', '#1f8a48', '#7cc842'][i % 4];
    const veins = table('-18 22, -34 26, -52 25, -70 19').map(([y, width]) =>
        [width, -width].map(x => `M0 ${y}Q${x * 0.6} ${y - 5} ${x} ${y - 15}`).join(''),
    );
    return shadowed(
        { x: 5, y: 8, blur: 7, alpha: 0.6 },
        place(
            { x, y, turn, scale: size / 100 },
            path(LEAF_OUTLINE, linearAt(-30, 0, 30, 0, ...tonesOf(tone, 0.3, 0.24))),
            line(veins.join(''), darker(tone, 0.35), 1.4, { opacity: 0.45 }),
            line('M0 -2V-98', lighter(tone, 0.45), 2.4, { opacity: 0.8 }),
        ),
    );
};

// Dark leaves below the bright leaves, from the lawn's border to the screen's edge.
const undergrowth = table(
    '-60 420 64 300, -120 560 100 320, -70 700 84 290, 40 960 20 260, 1350 420 -70 300, 1410 540 -98 330, ' +
        '1360 640 -84 290, 1230 960 -16 240, 1280 90 196 240, 60 80 150 260',
).map(([x, y, turn, size]) =>
    place(
        { x, y, turn, scale: size / 100 },
        path(LEAF_OUTLINE, linearAt(-30, 0, 30, 0, '#12633a', '#0d5232 49%', '#0a4429 51%', '#08381f')),
    ),
);

// A boulder of sandstone around (0, 0), a little different each time.
const boulder = (chance, size) => {
    const corners = Array.from({ length: 7 }, (_, i) => {
        const [angle, radius] = [
            ((i + chance.between(-0.2, 0.2)) / 7) * 2 * Math.PI,
            size * chance.between(0.49, 0.57),
        ];
        return [Math.cos(angle) * radius, Math.sin(angle) * radius];
    });
    const middleOfSide = i =>
        corners[i % 7].map((value, axis) => ((value + corners[(i + 1) % 7][axis]) / 2).toFixed(1));
    const outline =
        `M${middleOfSide(6)}` +
        corners.map((corner, i) => `Q${corner.map(n => n.toFixed(1))} ${middleOfSide(i)}`).join('') +
        'z';
    const tone = chance.pick(['#d99a62', '#cf8d58', '#e0a56c']);
    return [
        path(outline, darker(tone, 0.55)),
        place(
            { x: -size * 0.02, y: -size * 0.04, scale: 0.92 },
            path(
                outline,
                radialAt(
                    -size * 0.2,
                    -size * 0.26,
                    size * 0.85,
                    '#ffe2b0',
                    `${tone} 45%`,
                    darker(tone, 0.34),
                ),
            ),
        ),
        place(
            { x: -size * 0.09, y: -size * 0.13, scale: 0.56 },
            path(outline, lighter(tone, 0.34), { opacity: 0.7 }),
        ),
    ];
};

const daisy = reuse(
    disc(1.5, 3, 9, SHADE, { opacity: 0.25 }),
    place({ scale: 0.68 }, flowerHead(6, '#fffbe8')),
);
const clover = reuse(
    [0, 120, 240].map(turn => place({ turn }, disc(0, -5.4, 5.2, '#2f7d34'), disc(-1, -6, 3.2, '#4c9c40'))),
);

const CELL_SIZE = 32;
const BORDER_WIDTH = 48; // the border round the lawn, for boulders and shadow

// A lawn of 24 cells by 16, mown in squares, which help to see what lies in one line; boulders all round.
const garden = () => {
    const chance = random(6);
    const [width, height] = [24 * CELL_SIZE, 16 * CELL_SIZE];
    const squares = Array.from({ length: 24 * 16 }, (_, i) => [i % 24, Math.floor(i / 24)])
        .filter(([column, row]) => (column + row) % 2)
        .map(
            ([column, row]) =>
                `M${column * CELL_SIZE} ${row * CELL_SIZE}h${CELL_SIZE}v${CELL_SIZE}h-${CELL_SIZE}z`,
        );
    const evenlySpaced = (count, from, to) =>
        Array.from({ length: count }, (_, i) => from + (i * (to - from)) / (count - 1));
    // The boulders lie around the lawn and touch its edge.
    const boulderPlaces = [
        ...evenlySpaced(20, -20, width + 20).map(x => [x, -20]),
        ...evenlySpaced(13, 18, height - 18).flatMap(y => [
            [-20, y],
            [width + 20, y],
        ]),
        ...evenlySpaced(20, -20, width + 20).map(x => [x, height + 20]),
    ];
    return [
        blurred(
            7,
            rect(BORDER_WIDTH - 34, BORDER_WIDTH - 28, width + 74, height + 72, 20, SHADE, { opacity: 0.7 }),
        ),
        at(
            BORDER_WIDTH,
            BORDER_WIDTH,
            rect(
                -CELL_SIZE / 2,
                -CELL_SIZE / 2,
                width + CELL_SIZE,
                height + CELL_SIZE,
                0,
                radialAt(250, 150, 760, '#7cc444', '#48a03a 40%', '#24733c'),
            ),
            path(squares.join(''), '#1d6a34', { opacity: 0.2 }),
            table('70 84, 96 104, 470 50, 690 130, 664 146, 60 400, 236 462, 274 440, 560 330, 720 430').map(
                ([x, y], i) => [
                    place({ x: x - 15, y: y + 11, turn: i * 40 }, clover),
                    place({ x, y, turn: i * 25 }, daisy),
                ],
            ),
            line(`M0 ${height}V0H${width}`, SHADE, 22, { opacity: 0.14 }),
            line(`M0 ${height}V0H${width}`, SHADE, 12, { opacity: 0.2 }),
            boulderPlaces.map(([x, y]) => at(x, y, boulder(chance, chance.between(40, 46)))),
        ),
    ];
};

// Leaves and blossoms that grow in from the sides.
const clearing = () => {
    const tile = reuse(weave(128, '#0c7a30', 2));
    const blossom = (x, y, size, turn) =>
        shadowed({ x: 4, y: 7, blur: 5, alpha: 0.5 }, figure('hibiscus', { x, y, size, turn }));
    return wideBackground(
        [
            Array.from({ length: 80 }, (_, i) =>
                place({ x: (i % 10) * 128, y: Math.floor(i / 10) * 128 }, tile),
            ),
            rect(0, 0, 1280, 960, 0, radialAt(640, 480, 900, '#04401cb0', '#04381cd0 60%', '#032c16f0')),
        ],
        undergrowth,
        table(
            '-190 210 62 250, -170 150 128 300, -190 300 112 270, -150 130 158 250, -180 240 92 330, -120 120 140 200',
        ).map(leaf),
        blossom(12, 232, 118, 0),
        table('-150 880 8 230, -190 800 52 250, -80 900 28 260, -170 860 34 310').map(leaf),
        table('1450 120 206 250, 1480 190 238 270, 1400 110 190 190').map(leaf),
        table(
            '1440 900 -8 250, 1480 700 -72 260, 1380 900 -24 230, 1480 830 -52 330, 1460 880 -32 300, 1330 900 -30 160',
        ).map(leaf),
        blossom(1290, 690, 104, 40),
        blossom(1330, 596, 78, -20),
    );
};

const iconWithShadow = (...drawn) => picture(150, 150, [footShadow(75, 142, 56), drawn]);

export const SnakeAssets = {
    green_weave: picture(128, 128, weave(128, '#2c6e38'), { edge: 'repeat' }),
    clearing: clearing(),
    garden: picture(24 * CELL_SIZE + 2 * BORDER_WIDTH, 16 * CELL_SIZE + 2 * BORDER_WIDTH, garden(), {
        density: 1,
    }),
    ...series(
        'head',
        [{}, { tongue: 16 }, { tongue: 26 }, { isBlinking: true }],
        look => picture(96, 60, at(32, 30, head(look))),
        0,
    ),
    stone: picture(52, 52, at(26, 26, boulder(random(3), 40))),
    item_fruit: picture(100, 100, [
        disc(50, 50, 48, halo('#fff8b0d0', '#ffee7a70 50%', '#ffee7a00')),
        blurred(3, oval(53, 70, 20, 9, SHADE, { opacity: 0.5 })),
        figure('red-apple', { x: 22, y: 19, size: 56, light: 0.6 }),
    ]),
    // A patch of sunlight that follows the snake's head.
    sun_spot: picture(320, 320, disc(160, 160, 158, halo('#eeff8a80', '#d8ff6a38 45%', '#c8f05a00')), {
        density: 0.25,
    }),
    icon_snake: picture(250, 150, [
        shadowed({}, skin('M14 128Q44 146 62 116Q82 62 112 88Q146 132 170 104Q186 84 182 62', 30)),
        place({ x: 182, y: 64, turn: -38, scale: 1.1 }, head({ tongue: 26 })),
    ]),
    icon_wall: iconWithShadow(
        table('44 116, 98 118, 72 70').map(([x, y], i) => at(x, y, boulder(random(i + 3), 56))),
    ),
    icon_apple: iconWithShadow(figure('red-apple', { x: 12, y: 14, size: 130 })),
};
