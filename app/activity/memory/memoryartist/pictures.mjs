import {
    SHADE,
    across,
    blurred,
    clip,
    clipped,
    cloud,
    colourMatrix,
    disc,
    down,
    downAt,
    figure,
    halo,
    line,
    linearAt,
    mix,
    oval,
    path,
    picture,
    radial,
    random,
    rect,
    shadowed,
    slant,
    table,
    wave,
    fullRect,
    wideBackground,
    wideGlow,
    wood,
} from '#workshop';

const BELLY_OUTLINE = 'M32 30C4 56 8 104 54 136Q96 148 138 136C184 104 188 56 160 30z';
// The body of a drum. Its greys make it darker than the skin, although the game gives both the same colour.
const drumBody = [
    path(BELLY_OUTLINE, across('#b4b4b4', '#d8d8d8 24%', '#cccccc 44%', '#5e5e5e')),
    path('M54 136Q96 148 138 136L146 129Q96 142 46 129z', '#5a5a5a'),
];
const CORD_PATH = 'M34 40L58 70L76 46L96 74L116 46L134 70L158 40';
// The ledge under a drum, as far as it shows round the belly.
const shelf = clipped(
    path(`M0 0H192V165H0z${BELLY_OUTLINE}`, '#000', { 'clip-rule': 'evenodd' }),
    path(
        'M5 136H187L176 148L150 152L134 163L98 165L62 162L44 153L18 149z',
        slant('#dbe5ec', '#9db0c0 45%', '#566e86'),
    ),
    path('M62 162L84 146L98 165zM134 163L124 148L150 152z', '#3f5a72', { opacity: 0.4 }),
    path(
        'M3 134Q4 122 24 121H168Q188 122 189 134Q188 146 176 142Q166 152 154 143Q142 154 128 145Q114 157 98 147Q82 157 68 146Q54 153 40 144Q26 151 18 142Q5 146 3 134z',
        down('#b4e660', '#5fa53a'),
    ),
    line('M16 126H176', '#e8fbaa', 3, { opacity: 0.7 }),
    oval(100, 136, 64, 10, halo('#1f4a24e0 55%', '#1f4a2400')),
);
const drumOverlay = [
    shelf,
    // Cords and gold studs, edged with brown so that they show on wood of any colour.
    line(CORD_PATH, '#5a3218', 9),
    line(CORD_PATH, '#fff3d0', 4.5),
    line('M14 80Q96 108 178 80', '#5a3218', 9),
    line('M14 78Q96 106 178 78', '#ffc861', 4.5),
    table('34 88, 65 94, 96 96, 127 94, 158 88').map(([x, y]) => [
        disc(x, y, 6.5, '#5a3218'),
        disc(x, y - 0.5, 4.8, radial(0.35, 0.3, 0.7, '#fff6c8', '#ffc23c 60%', '#c9821f')),
    ]),
    path('M28 26V34C28 58 164 58 164 34V26z', down('#b9783a', '#7a431c')),
    oval(96, 26, 68, 19, slant('#ffe0a0', '#d99a4e 60%', '#a8642a')),
    oval(96, 25.5, 55, 12.5, '#fff6e0'),
];

const ROCK_OUTLINE = 'M34 0L20 32L36 66L14 104L30 150L34 192H266L284 152L268 112L288 72L270 30L266 0z';
// A column of rock, seamless from top to bottom: a net of planes, each lit by its angle to the light.
const rock = (() => {
    const [WIDTH, HEIGHT, COLUMNS, ROWS] = [300, 192, 5, 3],
        chance = random(2);
    const net = Array.from({ length: ROWS }, (_, row) =>
        Array.from({ length: COLUMNS + 1 }, (_, column) => [
            ((column + chance.between(-0.26, 0.26) + (row % 2 ? 0.25 : -0.25)) * WIDTH) / COLUMNS,
            ((row + chance.between(-0.26, 0.26)) * HEIGHT) / ROWS,
            chance.between(0, 26) + 46 * Math.sin((column / COLUMNS) * Math.PI),
        ]),
    );
    const point = (row, column) => {
        const [x, y, z] = net[(row + ROWS) % ROWS][column];
        return [x, y + Math.floor(row / ROWS) * HEIGHT, z];
    };
    const plane = (a, b, c) => {
        const [u, v] = [b, c].map(corner => corner.map((value, i) => value - a[i])),
            normal = [u[1] * v[2] - u[2] * v[1], u[2] * v[0] - u[0] * v[2], u[0] * v[1] - u[1] * v[0]],
            [x, y, z] = normal.map(value => value / Math.hypot(...normal)),
            tone = mix('#6f879c', '#eef3f5', Math.min(1, Math.max(0, 0.5 - 0.42 * x - 0.34 * y + 0.1 * z)));
        return path(`M${[a, b, c].map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}z`, tone, {
            stroke: tone,
            'stroke-width': 0.8,
        });
    };
    const planes = [];
    for (let row = -1; row <= ROWS; ++row)
        for (let column = 0; column < COLUMNS; ++column) {
            const [a, b, c, d] = [
                point(row, column),
                point(row, column + 1),
                point(row + 1, column),
                point(row + 1, column + 1),
            ];
            planes.push(plane(a, b, c), plane(b, d, c));
        }
    return clipped(
        path(ROCK_OUTLINE, '#000'),
        rect(0, 0, WIDTH, HEIGHT, 0, '#9fb1c0'),
        planes,
        rect(0, 0, WIDTH, HEIGHT, 0, across('#ffffff50', '#ffffff00 30%', '#2f4a6200 55%', '#2f4a62a8')),
    );
})();

// A ledge of rock with grass. It has a dark spot where the goat lands, since the goat's picture has no shadow.
const ledge = [
    blurred(5, path('M14 34H246L206 96L128 108L58 98z', SHADE, { opacity: 0.4 })),
    path(
        'M8 16H248L232 52L196 66L176 92L126 104L84 90L56 68L26 54z',
        slant('#dbe5ec', '#a3b5c4 45%', '#647c92'),
    ),
    path('M84 90L108 54L126 104zM196 66L168 44L176 92z', '#3f5a72', { opacity: 0.3 }),
    path(
        'M4 14Q6 2 24 3H232Q252 2 253 14Q252 28 238 25Q228 38 214 26Q198 36 184 26Q166 40 150 27Q134 36 118 26Q100 38 84 27Q68 38 52 26Q38 36 24 26Q6 28 4 14z',
        down('#a8dc5a', '#5fa53a'),
    ),
    line('M22 8H234', '#e2f7a0', 3, { opacity: 0.8 }),
    oval(128, 13, 112, 13, halo('#ffffc8', '#fbff9ea0 55%', '#fbff9e00')), // sunlight
    oval(128, 9, 46, 7, halo('#2f6a24c0', '#2f6a2400')),
];

const NECKERCHIEF = [
    path('M45 79L66 66L58 97z', '#c4201c'),
    path('M41 73Q52 77 60 65Q64 58 64 47L71 48Q73 64 64 75Q55 86 43 81z', '#f2382c'),
    path('M42 74Q53 79 61.5 66Q65 58 65 47.5L67 47.7Q68 60 63 69Q54 82 42.5 77z', '#ff8a70'),
].join('');
const GOAT_SIZE = 176;
const goat = time => {
    const breath = wave(time);
    return figure('goat', {
        y: 16,
        size: GOAT_SIZE,
        mirror: true,
        scale: [1 - 0.012 * breath, 1 + 0.03 * breath],
        about: [64, 128],
        matrix: colourMatrix(1.42, 1.26, 1.06, 0.02),
        depth: 0.25,
        light: 0.95,
        add: NECKERCHIEF,
    });
};

// A sunbeam, which falls on the goat from the upper left and fades upwards. At its foot lies the goat's shadow.
const sunbeam = [
    blurred(
        9,
        path('M30 30H150L390 560Q290 590 190 560z', linearAt(90, 30, 290, 560, '#ffe98a00 25%', '#ffe98ac0')),
    ),
    blurred(7, path('M70 30H116L340 556H236z', linearAt(90, 30, 290, 560, '#fffbe000 25%', '#fffbe090'))),
    oval(290, 548, 124, 28, halo('#fffbd0e0', '#fff0a080 55%', '#fff0a000')),
    oval(290, 545, 74, 9, halo('#1f4a24d0', '#1f4a2400')),
];

// A mountain, golden where the sun meets it and blue in the shade.
const peak = (x, top, halfWidth, chance) => {
    const footY = 720,
        height = footY - top;
    // Returns corners, given as shares of the mountain's half width and height, each moved a little sideways.
    const corners = (text, spread) =>
        table(text).map(([across, depth]) => [
            x + halfWidth * (across + chance.between(-spread, spread)),
            top + height * depth,
        ]);
    const linesTo = points => points.map(([x, y]) => `L${x.toFixed(1)} ${y.toFixed(1)}`).join('');
    const ridge = corners('.09 .13, 0 .27, .17 .46, .06 .66, .3 1', 0.05),
        spur = corners('-.2 .42, -.12 .62, -.42 1', 0.05),
        snow = corners('.3 .3, .2 .27, .19 .38, .1 .3', 0.015),
        snowInSun = corners('-.06 .37, -.13 .27, -.22 .36, -.3 .3', 0.015);
    const sunnyGradient = downAt(top, footY, '#ffe9a0', '#ffc65c 30%', '#f09a55 62%', '#b0708a'),
        shadyGradient = downAt(top, footY, '#7f8fcc', '#5a79b8 40%', '#3f7496');
    return [
        path(`M${x} ${top}L${x + halfWidth} ${footY}H${x - halfWidth}z`, shadyGradient),
        path(`M${x} ${top}${linesTo(ridge)}H${x - halfWidth}z`, sunnyGradient),
        path(`M${ridge[1]}${linesTo(spur)}L${ridge[4]}${linesTo(ridge.slice(2, 4).reverse())}z`, '#9c5a6c', {
            opacity: 0.28,
        }),
        path(`M${x} ${top}${linesTo(snow)}${linesTo(ridge.slice(0, 2).reverse())}z`, '#c9d6f6'),
        path(`M${x} ${top}${linesTo(ridge.slice(0, 2))}${linesTo(snowInSun)}z`, '#fffaea'),
    ];
};
// Several mountains, given as 'x top halfWidth, ...'.
const peaks = (text, seed) => {
    const chance = random(seed);
    return table(text).map(values => peak(...values, chance));
};
const firs = (y, rise, size, rows, colours, seed) =>
    wood({
        colours,
        y: x => y - rise * (Math.abs(x - 640) / 840) ** 2,
        size,
        rows,
        step: 60 * size,
        firs: 0.9,
        seed,
        wide: true,
    });
// Late in the afternoon, with dark firs in front of the mountains. Drawn across the side margins, too.
const alps = [
    wideGlow(330, 420, 620, '#fff3cc', 1),
    blurred(3, cloud(640, 190, 0.9), cloud(1130, 250, 0.6, 0.8)),
    peaks('-190 380 260, 70 300 300, 400 520 190, 640 500 210, 900 420 260, 1130 300 330, 1440 390 270', 3),
    peaks('-60 520 210, 760 570 180, 1290 480 260', 5),
    firs(690, 60, 0.26, 3, ['#4fa08c', '#2f7a72', '#1f5a60'], 4),
    firs(800, 130, 0.64, 6, ['#2a7a6c', '#175a58', '#104650'], 9),
];

export const MemoryArtistAssets = {
    alps: wideBackground(fullRect(downAt(100, 660, '#1c74cc', '#4fa8ec 45%', '#8ad0f6')), alps),
    rock: picture(300, 192, rock, { edge: 'repeat' }),
    bridge_1: picture(256, 110, ledge),
    item_board: picture(
        100,
        48,
        shadowed({ x: 1, y: 2, blur: 2 }, [
            rect(3, 2, 94, 42, 8, down('#c98a4a', '#8f5526')),
            line('M10 12H90M10 34H88', '#5a3218', 1.6, { opacity: 0.35 }),
            rect(4.5, 3.5, 91, 39, 7, 'none', { stroke: '#ffdf9e', 'stroke-width': 2, opacity: 0.7 }),
        ]),
    ),
    ...clip('goat', 8, time => picture(GOAT_SIZE, GOAT_SIZE + 10, goat(time))),
    sunbeam: picture(580, 600, sunbeam, { density: 0.5 }),
    drum_body: picture(192, 165, drumBody),
    item_drum: picture(192, 165, drumOverlay),
};
