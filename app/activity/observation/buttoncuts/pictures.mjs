import {
    SHADE,
    ball,
    blurred,
    colourMatrix,
    darker,
    disc,
    figure,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    random,
    rect,
    series,
    shadowed,
    table,
    tonesOf,
    wideBackground,
    wideGlow,
    wideRect,
} from '#workshop';

const DENIM = '#2c4fa8';
const TILE_SIDE = 128;
// Twill that repeats without a seam: threads run down to the right, and some of them are worn.
function jeans() {
    const chance = random(5);
    const threads = Array.from(
        { length: TILE_SIDE / 2 },
        (_, i) => `M${i * 4 - TILE_SIDE} -1l${TILE_SIDE + 2} ${TILE_SIDE + 2}`,
    );
    const wornThreads = Array.from({ length: 90 }, () => {
        const [x, y, length] = [
            chance.between(0, TILE_SIDE),
            chance.between(0, TILE_SIDE),
            chance.between(3, 9),
        ];
        return [-TILE_SIDE, 0, TILE_SIDE]
            .flatMap(dx => [-TILE_SIDE, 0, TILE_SIDE].map(dy => `M${x + dx} ${y + dy}l${length} ${length}`))
            .join('');
    });
    return [
        rect(0, 0, TILE_SIDE, TILE_SIDE, 0, DENIM),
        line(threads.join(''), '#183278', 1.6, { opacity: 0.5 }),
        line(wornThreads.join(''), '#a8c8ff', 1.4, { opacity: 0.2 }),
    ];
}

// The stitched edge of the cloth. It repeats horizontally without a seam.
const hem = [
    rect(0, 0, TILE_SIDE, 16, 0, '#5f8ae0', { opacity: 0.5 }),
    line(`M0 16.5H${TILE_SIDE}`, SHADE, 2, { opacity: 0.4 }),
    line(`M4 6H${TILE_SIDE}M4 12H${TILE_SIDE}`, SHADE, 2.6, { 'stroke-dasharray': '9 7', opacity: 0.5 }),
    line(`M4 5H${TILE_SIDE}M4 11H${TILE_SIDE}`, '#ffd07a', 3, { 'stroke-dasharray': '9 7' }),
];

const BUTTON_WIDTH = 110;
const HOLES = [-11, 11].flatMap(x => [-11, 11].map(y => [50 + x, 50 + y]));
// The outline of the buttons of each colour: [number of lobes, their depth].
const OUTLINES = [
    [0, 0],
    [12, 6],
    [5, 10],
    [4, 10],
    [8, 8],
    [3, 11],
];
function outline([lobes, depth]) {
    const points = Array.from({ length: 180 }, (_, i) => {
        const turn = (i * Math.PI) / 90,
            radius = 46 - depth * (1 - Math.abs(Math.cos((lobes * turn) / 2)));
        return [50 + radius * Math.sin(turn), 50 - radius * Math.cos(turn)];
    });
    return `M${points.join('L')}z`;
}
const atButtonSize = content => place({ scale: BUTTON_WIDTH / 100 }, content);
// A button, light grey for the code to tint: a raised rim around a hollow.
const button = shape => [
    shadowed(
        { x: 3, y: 6, blur: 3, alpha: 0.6 },
        path(outline(shape), radialAt(34, 26, 78, '#ffffff', '#f6f6f6 50%', '#a2a2a2')),
    ),
    place(
        { about: [50, 50], scale: 0.94 },
        path(outline(shape), 'none', {
            stroke: linearAt(10, 6, 90, 96, '#ffffff', '#ffffff00 50%', '#6f6f6f'),
            'stroke-width': 4,
        }),
    ),
    disc(50, 50, 29, linearAt(28, 26, 72, 76, '#8c8c8c', '#dcdcdc 50%', '#ffffff')),
    disc(50, 50, 25.5, radialAt(60, 64, 56, '#ffffff', '#ededed 45%', '#bdbdbd')),
    HOLES.map(([x, y]) => [disc(x + 0.8, y + 1.2, 6.6, '#ffffff'), disc(x, y, 6.4, '#2c2c2c')]),
];
// Mother-of-pearl that the code lays untinted over each button: a gloss on the rim, a rainbow in the hollow.
const pearl = [
    blurred(
        2.5,
        oval(40, 38, 12, 6, '#ff9ad8', { opacity: 0.5, transform: 'rotate(-42 40 38)' }),
        oval(61, 60, 13, 6, '#8ffff0', { opacity: 0.6, transform: 'rotate(-42 61 60)' }),
    ),
    line('M18.8 41A32.5 32.5 0 0 1 41 18.8', '#ffffff', 5.5, { opacity: 0.95 }),
    disc(51, 17.6, 2.9, '#ffffff', { opacity: 0.95 }),
    line('M80.5 61A32.5 32.5 0 0 1 61 80.5', '#ffe6ff', 3, { opacity: 0.6 }),
];
const thread = [
    blurred(1, line('M13 15L37 39M37 15L13 39', SHADE, 7, { opacity: 0.5 })),
    line('M13 12L37 36M37 12L13 36', '#8c8c8c', 7.5),
    line('M13 11L37 35M37 11L13 35', '#ffffff', 4.5),
];

const BROWN = '#2a1008';
const planks = Array.from({ length: 6 }, (_, i) => {
    const chance = random(i + 3),
        tone = ['#8c4a2c', '#7f4128', '#944f2e'][i % 3],
        grain = Array.from({ length: 7 }, () => {
            const y = i * 160 + chance.between(14, 146);
            return `M0 ${y}q320 ${chance.between(-16, 16)} 640 0t640 0`;
        });
    return [
        rect(0, i * 160, 1280, 160, 0, tone),
        line(grain.join(''), '#5a2a18', 3, { opacity: 0.4 }),
        rect(0, i * 160, 1280, 4, 0, '#c47a4a', { opacity: 0.7 }),
        rect(0, i * 160 + 155, 1280, 5, 0, BROWN, { opacity: 0.8 }),
    ];
});
const withShadow = (...content) => shadowed({ x: 9, y: 14, blur: 8, alpha: 0.7, colour: BROWN }, content);

// Thread on a wooden reel that lies on its side.
const reel = (x, y, turn, colour) =>
    withShadow(
        place(
            { x, y, turn },
            rect(-58, -42, 116, 84, 10, linearAt(0, -42, 0, 42, ...tonesOf(colour))),
            line(
                Array.from({ length: 12 }, (_, i) => `M${i * 9 - 52} -40l5 80`).join(''),
                darker(colour, 0.5),
                2.4,
                { opacity: 0.45 },
            ),
            [-74, 54].map(left =>
                rect(left, -56, 20, 112, 9, linearAt(0, -56, 0, 56, '#ffe6b0', '#e8a85c 40%', '#8a4c24')),
            ),
        ),
    );

// A tape measure, rolled up except for its end.
const TAPE_END = 'M-62 8Q-66 96 20 92Q104 84 92 176';
const tape = (x, y) =>
    withShadow(
        place(
            { x, y },
            line(TAPE_END, '#e89a1c', 42, { 'stroke-linecap': 'butt' }),
            line(TAPE_END, '#ffd23f', 36, { 'stroke-linecap': 'butt' }),
            line(TAPE_END, '#7a4a10', 36, { 'stroke-dasharray': '3 17', 'stroke-linecap': 'butt' }),
            line(TAPE_END, '#ffd23f', 17, { 'stroke-linecap': 'butt' }),
            rect(70, 168, 44, 16, 3, linearAt(70, 0, 114, 0, '#ffffff', '#9ab0c4')),
            disc(0, 0, 84, radialAt(-30, -34, 130, '#ffe98a', '#ffc82e 50%', '#c4761a')),
            [70, 56, 42].map(r =>
                disc(0, 0, r, 'none', { stroke: '#a8641a', 'stroke-width': 4, opacity: 0.7 }),
            ),
            disc(0, 0, 28, radialAt(-8, -10, 44, '#ff9a7a', '#e8402e 55%', '#9a1c28')),
        ),
    );

// A cushion in the shape of a tomato, with pins in it.
const pincushion = (x, y) =>
    withShadow(
        place(
            { x, y },
            disc(0, 0, 92, radialAt(-34, -38, 150, '#ff9a70', '#f0402c 42%', '#8a1024')),
            line(
                'M0 0Q-40 -50 -30 -86M0 0Q50 -40 54 -74M0 0Q64 20 88 16M0 0Q30 56 26 86M0 0Q-40 50 -54 72M0 0Q-60 10 -90 2',
                '#8a1024',
                5,
                { opacity: 0.5 },
            ),
            [0, 72, 144, 216, 288].map(turn =>
                place(
                    { turn },
                    path('M0 8Q-17 -20 0 -44Q17 -20 0 8z', '#3fae4a', {
                        stroke: '#1f7a3a',
                        'stroke-width': 3,
                    }),
                ),
            ),
            table('-46 -30 -78 -62, 36 -44 58 -88, 50 30 96 44, -30 50 -52 92').map(([x1, y1, x2, y2], i) => [
                line(`M${x1 + 6} ${y1 + 9}L${x2 + 16} ${y2 + 22}`, BROWN, 5, { opacity: 0.35 }),
                line(`M${x1} ${y1}L${x2} ${y2}`, '#e8f0f8', 4.5),
                ball(x2, y2, 13, ['#ffd23f', '#4fb0ff', '#ffffff', '#5fe0b0'][i]),
            ]),
        ),
    );

// A walnut table under a lamp, with sewing things around the cloth.
const sewingTable = wideBackground(
    planks,
    wideGlow(330, 300, 860, '#ffcf7a', 0.5),
    wideRect(radialAt(520, 400, 1020, `${BROWN}00 45%`, `${BROWN}d8`)),
    pincushion(170, 300),
    withShadow(
        figure('scissors', {
            x: 40,
            y: 566,
            size: 250,
            turn: 36,
            edge: 0.6,
            matrix: colourMatrix(1.16, 1.06, 1.02),
        }),
    ),
    reel(-70, 350, 80, '#2fb8b0'),
    reel(1106, 280, -18, '#ff7a4d'),
    reel(1350, 330, 74, '#9a5cf0'),
    tape(1100, 560),
);

export const ButtonCutsAssets = {
    table: sewingTable,
    tex_jeans: picture(TILE_SIDE, TILE_SIDE, jeans(), { edge: 'repeat' }),
    hem: picture(TILE_SIDE, 18, hem, { edge: 'repeat' }),
    ...series(
        'button_prototype',
        OUTLINES,
        shape => picture(BUTTON_WIDTH, BUTTON_WIDTH + 6, atButtonSize(button(shape))),
        0,
    ),
    pearl: picture(BUTTON_WIDTH, BUTTON_WIDTH + 6, atButtonSize(pearl)),
    thread: picture(50, 50, thread),
};
