import {
    LIGHT,
    SHADE,
    blurred,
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

// A glass marble about (0, 0), 48 wide: light enters at the upper left and gathers opposite.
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

// The sun on the sheet, and its warm shade far from the window.
const daylight = rect(
    0,
    0,
    1250,
    650,
    0,
    radialAt(470, 240, 900, '#fffdf4e8', '#fffbecc8 45%', '#fff3cc70 72%', '#f2b45c40'),
);

// What a child painted there in water colours: a boat at sea under the sun.
const painting = [
    disc(250, 190, 84, YELLOW),
    line(
        Array.from({ length: 12 }, (_, i) => {
            const [x, y] = [Math.cos((i * Math.PI) / 6), Math.sin((i * Math.PI) / 6)];
            return `M${250 + x * 112} ${190 + y * 112}L${250 + x * 146} ${190 + y * 146}`;
        }).join(''),
        YELLOW,
        16,
    ),
    path('M648 410V70Q838 216 856 410z', '#ff8a3c'),
    path('M616 410V130Q490 246 446 410z', YELLOW),
    path('M408 436H866Q836 560 746 560H526Q440 560 408 436z', RED),
    path(`M60 556${'q55 -46 110 0'.repeat(10)}Q1130 630 1010 628H220Q90 630 60 556z`, '#169cff'),
];

const corner = [
    blurred(7, path('M96 12Q60 52 10 96H96z', SHADE, { opacity: 0.42 })),
    path(
        'M96 30Q68 36 50 48Q40 66 32 96Q68 78 96 30z',
        linearAt(38, 42, 82, 82, '#fffbe8', '#f0dfa0 45%', '#b99a52'),
    ),
    path('M96 30Q68 78 32 96H96z', '#a87647'),
];

// A crayon beside the sheet, its middle at (x, y).
const crayon = (x, y, turn, colour) => {
    const round = (tone, width) =>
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
            path('M-20 -112L-7 -160Q0 -168 7 -160L20 -112z', round(colour, 20)),
            rect(-26, -114, 52, 260, 7, round(colour, 26)),
            rect(-26, -84, 52, 196, 0, round(lighter(colour, 0.12), 26)),
            [-84, 98].map(y => rect(-26, y, 52, 14, 0, SHADE, { opacity: 0.6 })),
            oval(0, 12, 15, 54, SHADE, { opacity: 0.28 }),
        ),
    );
};
const lost = (x, y, colour) =>
    shadowed({ x: 6, y: 9, blur: 4, alpha: 0.6 }, place({ x, y, scale: 1.25 }, marble(colour)));

export const DodadoDidoAssets = {
    desk: wideBackground(
        tableTop({ wooden: '#7d4526', sun: '#ffcf7a' }),
        blurred(12, rect(24, 190, 1258, 770, 0, SHADE, { opacity: 0.6 })), // the sheet's shadow
        crayon(-72, 380, -9, BLUE),
        crayon(-66, 690, 14, YELLOW),
        crayon(1354, 360, 11, RED),
        crayon(1346, 690, -13, GREEN),
        lost(-100, 540, BLUE),
        lost(1388, 530, RED),
    ),
    daylight: picture(1250, 650, daylight, { density: 0.2 }),
    sheet_corner: picture(96, 96, corner),
    painting: picture(1250, 650, faded(0.2, painting), { density: 0.75 }),
    ball_blue: stone(BLUE),
    ball_red: stone(RED),
};
