import {
    LIGHT,
    SHADE,
    blurred,
    clipped,
    darker,
    disc,
    faded,
    halo,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    rect,
    shadowed,
    tableTop,
    tonesOf,
    wideBackground,
} from '#workshop';

const [BLUE, RED, YELLOW, GREEN] = ['#2463e0', '#e23425', '#ffb81f', '#35a548'];

// A glass marble around (0, 0), 48 wide: light enters at the upper left and gathers opposite.
const marble = colour => [
    disc(0, 0, 24, darker(colour, 0.45)),
    disc(0, 0, 23, radialAt(8, 10, 32, ...tonesOf(colour))),
    line('M18.5 6A19.5 19.5 0 0 1 6 18.5', LIGHT, 2.4, { opacity: 0.6 }),
    place({ x: -8, y: -10.5, turn: -38 }, oval(0, 0, 10, 6, halo('#ffffff 45%', '#ffffff20'))),
];
const stone = colour =>
    picture(
        58,
        58,
        shadowed({ x: 2.5, y: 3.5, blur: 1.6, alpha: 0.5 }, place({ x: 29, y: 29 }, marble(colour))),
    );

// Sunlight on the sheet, and a warm shade far from the window.
const daylight = rect(0, 0, 1250, 650, 0, radialAt(470, 240, 900, '#fffbe866', '#fffbe800 72%', '#f2b45c40'));

// A surface in wax crayon, hatched to and fro within its outline.
const hatched = (shape, colour, [left, top, right, bottom]) => {
    const step = 19,
        strokes = Array.from({ length: Math.ceil((right - left + bottom - top) / step) }, (_, i) => {
            const x = left + i * step;
            return `${i ? 'L' : 'M'}${x} ${top}L${x - (bottom - top) + 6} ${bottom}`;
        });
    return [
        clipped(
            path(shape, '#000'),
            path(shape, colour, { opacity: 0.5 }),
            line(strokes.join(''), colour, 8),
        ),
        line(shape, colour, 9),
    ];
};
// What a child drew round the edges of the sheet. The middle is left to the marbles.
const sun = [
    hatched('M0 178Q96 182 146 128Q192 74 184 0H0z', '#ffb000', [0, 0, 190, 190]),
    line(
        'M216 22L282 30M206 84L268 112M176 140L222 188M128 182L156 242M66 206L74 270M14 212L12 262',
        '#ff9a1a',
        13,
    ),
];
const bow = path('M0 0L-26 -14V14zM0 0L26 -14V14z', '#ff7a3c');
const kite = [
    line('M1148 196Q1220 232 1178 274T1176 346', '#8a4fd0', 6),
    place({ x: 1190, y: 232, turn: 34 }, bow),
    place({ x: 1172, y: 306, turn: -28 }, bow),
    hatched('M1182 22L1222 112L1148 196L1092 82z', '#e0489c', [1090, 20, 1225, 200]),
    line('M1182 22L1148 196M1092 82L1222 112', '#8a4fd0', 7),
];
const waves = ['#18b4c8', '#1590d8', '#18b4c8'].map((colour, i) =>
    line(`M${14 + i * 8} ${566 + i * 28}${'q28 -36 56 0t56 0'.repeat(10)}`, colour, 12),
);
const ship = [
    hatched('M62 508H222Q208 566 178 566H104Q76 562 62 508z', '#f0603a', [60, 506, 224, 568]),
    line('M140 504V372', '#9a5a2c', 9),
    hatched('M152 380Q212 430 216 488H152z', '#35a548', [150, 380, 218, 490]),
    hatched('M128 396V488H76Q84 434 128 396z', '#ffb000', [74, 394, 130, 490]),
];

const curledCorner = [
    blurred(7, path('M96 12Q60 52 10 96H96z', SHADE, { opacity: 0.42 })),
    path(
        'M96 30Q68 36 50 48Q40 66 32 96Q68 78 96 30z',
        linearAt(38, 42, 82, 82, '#fffbe8', '#f0dfa0 45%', '#b99a52'),
    ),
    path('M96 30Q68 78 32 96H96z', '#a87647'),
];

// A crayon beside the sheet, its middle at (x, y).
const crayon = (x, y, turn, colour) => {
    const roundShade = (tone, width) =>
        linearAt(
            -width,
            0,
            width,
            0,
            darker(tone, 0.1),
            `${lighter(tone, 0.5)} 26%`,
            `${tone} 55%`,
            darker(tone, 0.42),
        );
    return shadowed(
        { x: 9, y: 14, blur: 7, alpha: 0.6 },
        place(
            { x, y, turn },
            path('M-20 -112L-7 -160Q0 -168 7 -160L20 -112z', roundShade(colour, 20)),
            rect(-26, -114, 52, 260, 7, roundShade(colour, 26)),
            rect(-26, -84, 52, 196, 0, roundShade(lighter(colour, 0.12), 26)),
            [-84, 98].map(y => rect(-26, y, 52, 14, 0, SHADE, { opacity: 0.6 })),
            oval(0, 12, 15, 54, SHADE, { opacity: 0.28 }),
        ),
    );
};
const lostMarble = (x, y, colour) =>
    shadowed({ x: 6, y: 9, blur: 4, alpha: 0.6 }, place({ x, y, scale: 1.25 }, marble(colour)));

export const DodadoDidoAssets = {
    desk: wideBackground(
        tableTop({ wooden: '#7d4526', sun: '#ffcf7a' }),
        blurred(12, rect(24, 190, 1258, 770, 0, SHADE, { opacity: 0.6 })), // the sheet's shadow
        crayon(-72, 380, -9, BLUE),
        crayon(-66, 690, 14, YELLOW),
        crayon(1354, 360, 11, RED),
        crayon(1346, 690, -13, GREEN),
        lostMarble(-100, 540, BLUE),
        lostMarble(1388, 530, RED),
    ),
    daylight: picture(1250, 650, daylight, { density: 0.2 }),
    sheet_corner: picture(96, 96, curledCorner),
    drawing_above: picture(1250, 360, faded(0.65, sun, kite), { density: 0.75 }),
    drawing_below: picture(1250, 290, place({ y: -360 }, faded(0.65, ship, waves)), { density: 0.75 }),
    ball_blue: stone(BLUE),
    ball_red: stone(RED),
};
