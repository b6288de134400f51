import {
    across,
    SHADE,
    blurred,
    disc,
    down,
    line,
    path,
    picture,
    place,
    rect,
    series,
    slant,
    stage,
} from '#workshop';

// White for the code to colour, with a little shade below.
const LIGHT_TO_GREY = slant('#ffffff', '#ffffff 45%', '#d2d2d2');
const symbol = (...drawn) => picture(280, 280, drawn);
const leaf = turn =>
    place(
        { x: 140, y: 128, turn },
        path(
            'M0 -4C-22 -26 -62 -44 -58 -82C-54 -112 -16 -118 0 -92C16 -118 54 -112 58 -82C62 -44 22 -26 0 -4z',
            '#fff',
        ),
    );

const SYMBOLS = [
    // moon
    path('M182 22A122 122 0 1 0 250 190A104 104 0 0 1 182 22z', LIGHT_TO_GREY),
    // sun
    [
        disc(140, 140, 68, LIGHT_TO_GREY),
        Array.from({ length: 12 }, (_, i) =>
            place(
                { x: 140, y: 140, turn: i * 30 },
                path('M-17 -80L0 -130L17 -80Q0 -88 -17 -80z', i > 3 && i < 8 ? '#dedede' : '#fff'),
            ),
        ),
    ],
    // heart
    path(
        'M140 252C60 190 20 144 24 92C28 34 104 14 140 74C176 14 252 34 256 92C260 144 220 190 140 252z',
        LIGHT_TO_GREY,
    ),
    // clover
    [
        line('M140 130C142 190 154 226 186 258', '#e2e2e2', 17),
        [0, 90, 180, 270].map(leaf),
        disc(140, 128, 14, '#fff'),
    ],
    // key
    path(
        'M140 14A58 58 0 0 1 160 126V212H196V238H160V264H122V126A58 58 0 0 1 140 14zM140 46A26 26 0 1 0 140.1 46z',
        LIGHT_TO_GREY,
        { 'fill-rule': 'evenodd' },
    ),
    // eye
    path(
        'M12 142C54 76 98 52 140 52C182 52 226 76 268 142C226 206 182 230 140 230C98 230 54 206 12 142zM140 78A63 63 0 1 0 140.1 78zM140 106A35 35 0 1 1 139.9 106z',
        LIGHT_TO_GREY,
        { 'fill-rule': 'evenodd' },
    ),
];

// Gold along the tent's roof, low enough to be seen on flat screens too.
const fringe = [
    rect(0, 0, 1280, 176, 0, down('#4a2c44', '#78506d 70%', '#8f6083')),
    blurred(6, rect(-20, 184, 1320, 26, 0, SHADE, { opacity: 0.5 })),
    Array.from({ length: 64 }, (_, i) =>
        path(
            `M${i * 20} 184H${i * 20 + 20}L${i * 20 + 16} 214Q${i * 20 + 10} 222 ${i * 20 + 4} 214z`,
            across('#b5821f', '#ffe08a 40%', '#d9a02e'),
        ),
    ),
    rect(0, 172, 1280, 15, 0, down('#ffe9a8', '#e8b848 50%', '#a87818')),
];

const CORNER = 'M34 92V60A26 26 0 0 1 60 34H92';
export const SameSymbolAssets = {
    tent: picture(
        1280,
        960,
        [stage({ tone: '#a3568f', second: '#c583b2', floor: '#a8667e', fullness: 1.3 }), fringe],
        {
            density: 1,
        },
    ),
    ...series('symbol', SYMBOLS, drawn => symbol(drawn), 0),
    // Its shadow needs room, so it is larger than the card: 400 x 400.
    card: picture(440, 440, [
        blurred(9, rect(28, 34, 392, 392, 40, SHADE, { opacity: 0.55 })),
        place({ x: 20, y: 20 }, [
            rect(0, 0, 400, 400, 40, down('#ffffff', '#ffffff 70%', '#f1ece2')),
            rect(14, 14, 372, 372, 28, 'none', {
                stroke: slant('#ffe9a8', '#e8b848 45%', '#b5821f'),
                'stroke-width': 5,
            }),
            [0, 90, 180, 270].map(turn =>
                place({ turn, about: [200, 200] }, [line(CORNER, '#e8b848', 4), disc(46, 46, 7, '#e8b848')]),
            ),
            line('M38 2H362', '#ffffff', 3),
        ]),
    ]),
};
