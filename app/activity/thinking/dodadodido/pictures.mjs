import {
    LIGHT,
    SHADE,
    blurred,
    clipped,
    darker,
    disc,
    faded,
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
    wideBackground,
} from '#workshop';

const [BLUE, RED, OCHRE] = ['#2b58c4', '#d63a2c', '#8a5216'];

// A glass stone: light enters at the upper left and gathers opposite.
const stone = colour =>
    picture(48, 48, [
        shadowed(
            { x: 1.5, y: 2.5, blur: 1.4, alpha: 0.45 },
            disc(23, 22, 20.5, darker(colour, 0.3)),
            disc(
                23,
                22,
                19.4,
                radialAt(28, 29, 25, lighter(colour, 0.55), `${colour} 55%`, darker(colour, 0.28)),
            ),
        ),
        oval(17, 13.5, 8, 5, LIGHT, { opacity: 0.85, transform: 'rotate(-32 17 13.5)' }),
        path('M36 31A17 17 0 0 1 25 38.5', 'none', {
            stroke: LIGHT,
            'stroke-width': 2,
            'stroke-linecap': 'round',
            opacity: 0.5,
        }),
    ]);

// What lies over the sheet and under its stones: daylight through a window, a wash of each player's colour from a corner,
// what a child drew there, and a corner that comes up.
const pane = (x, y) => `M${x} ${y}l230 64l-36 186l-230 -64z`;
const daylight = [
    rect(
        0,
        0,
        1250,
        650,
        0,
        linearAt(0, 0, 1250, 650, '#fffbe866', '#fffbe800 38%', '#7a4a1000 52%', '#7a4a1030'),
    ),
    rect(0, 0, 1250, 650, 0, radialAt(0, 650, 760, `${BLUE}6c`, `${BLUE}34 45%`, `${BLUE}00`)),
    rect(0, 0, 1250, 650, 0, radialAt(1250, 0, 760, `${RED}48`, `${RED}2c 45%`, `${RED}00`)),
    blurred(
        12,
        path(pane(130, 30) + pane(386, 101) + pane(90, 236) + pane(346, 307), '#fffdf0', { opacity: 0.27 }),
    ),
];

// A boat at sea, the sun and a kite, in soft pencil.
const drawing = () => {
    const sun = Array.from({ length: 14 }, (_, i) => {
        const [x, y] = [Math.cos((i * Math.PI) / 7), Math.sin((i * Math.PI) / 7)],
            long = i % 2 ? 138 : 160;
        return `M${250 + x * 108} ${200 + y * 108}L${250 + x * long} ${200 + y * long}`;
    });
    const hatched = (shape, lean) =>
        clipped(
            path(shape, '#000'),
            line(Array.from({ length: 90 }, (_, i) => `M${i * 18 - 200} 0l${lean} 650`).join(''), OCHRE, 6, {
                opacity: 0.5,
            }),
        );
    const hull = 'M408 448H852Q826 560 740 560H520Q436 560 408 448z',
        mainsail = 'M636 414V84Q826 216 846 414z',
        jib = 'M604 414V136Q486 250 446 414z',
        kite = 'M1058 84L1150 196L1072 340L962 214z';
    const wave = y =>
        `M40 ${y}` + Array.from({ length: 13 }, (_, i) => `q22.5 ${i % 2 ? 26 : -26} 90 0`).join('');
    return [
        [hull, mainsail, kite].map((shape, i) => hatched(shape, [260, -180, 320][i])),
        line(
            [
                ...[hull, mainsail, jib, kite],
                'M620 448V60L676 76L620 96',
                'M1058 84L1072 340M962 214L1150 196',
                'M1072 340Q1150 400 1100 446T1150 566',
                'M1114 426l-40 -22v40zl40 -22v40z',
                'M1114 512l-40 -22v40zl40 -22v40z',
                ...sun,
            ].join(''),
            OCHRE,
            9,
        ),
        line(wave(586) + wave(622), OCHRE, 8),
        disc(250, 200, 84, OCHRE, { opacity: 0.4 }),
        disc(250, 200, 84, 'none', { stroke: OCHRE, 'stroke-width': 9 }),
        line('M216 184v8M284 184v8M212 222Q250 256 288 222', OCHRE, 9),
    ];
};
const corner = [
    blurred(7, path('M96 12Q60 52 10 96H96z', SHADE, { opacity: 0.42 })),
    path(
        'M96 30Q68 36 50 48Q40 66 32 96Q68 78 96 30z',
        linearAt(38, 42, 82, 82, '#fffbe8', '#f0dfa0 45%', '#b99a52'),
    ),
    path('M96 30Q68 78 32 96H96z', '#a87647'),
];

// A crayon beside the sheet, its middle at (x, y).
const crayon = (x, y, turn, colour) =>
    shadowed(
        { x: 5, y: 9, blur: 5, alpha: 0.45 },
        place(
            { x, y, turn },
            path(
                'M-17 -110L-5 -152H5L17 -110z',
                linearAt(-17, 0, 17, 0, lighter(colour, 0.35), darker(colour, 0.3)),
            ),
            rect(
                -20,
                -112,
                40,
                250,
                6,
                linearAt(-20, 0, 20, 0, lighter(colour, 0.4), colour, darker(colour, 0.35)),
            ),
            rect(-20, -86, 40, 190, 0, linearAt(-20, 0, 20, 0, '#fffbe8', '#f0dfb4', '#b99a62')),
            rect(-20, -70, 40, 12, 0, colour),
            rect(-20, 76, 40, 12, 0, colour),
        ),
    );

export const DodadoDidoAssets = {
    desk: wideBackground(
        tableTop({ wooden: '#a8683a' }),
        crayon(-70, 400, -9, BLUE),
        crayon(-74, 690, 17, '#f2b02c'),
        crayon(1352, 330, 12, RED),
        crayon(1330, 640, -16, '#3f9a4a'),
    ),
    daylight: picture(1250, 650, daylight, { density: 0.4 }),
    sheet_corner: picture(96, 96, corner),
    drawing: picture(1250, 650, faded(0.22, drawing()), { density: 0.75 }),
    ball_blue: stone(BLUE),
    ball_red: stone(RED),
};
