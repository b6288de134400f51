import {
    across,
    SHADE,
    blurred,
    disc,
    down,
    falling,
    glow,
    halo,
    line,
    oval,
    path,
    picture,
    place,
    radial,
    radialAt,
    rect,
    series,
    slant,
    stage,
    whole,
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

// A velvet table with a crystal ball between two candles; the card hangs over it.
const candle = (x, foot, high) => [
    blurred(2, oval(x + 6, foot + 3, 32, 8, SHADE, { opacity: 0.5 })),
    oval(x, foot, 30, 8, slant('#ffe08a', '#a8701c')),
    rect(x - 12, foot - high, 24, high, 6, across('#fff6dc', '#f0d3a0 55%', '#b5845c')),
    path(`M${x - 12} ${foot - high + 6}q5 22 8 4q3 30 7 2q4 12 9 -6z`, '#fffdf0'),
    disc(x, foot - high - 20, 150, halo('#ffd070b0', '#ffa84a50 36%', '#ff9a3a00')),
    path(`M${x} ${foot - high - 48}q15 26 9 38q-9 12 -18 0q-6 -12 9 -38z`, '#ffb43a'),
    path(`M${x} ${foot - high - 34}q9 16 5 24q-5 7 -10 0q-4 -8 5 -24z`, '#fffbe0'),
];
const ball = [
    path('M588 824L600 794H680L692 824Q640 840 588 824z', slant('#ffe9a8', '#e8b848 45%', '#8a5a14')),
    disc(640, 736, 170, halo('#d8b8ff90 40%', '#c090ff30 70%', '#c090ff00')),
    disc(
        640,
        736,
        82,
        radialAt(622, 716, 100, '#fffdff', '#e6d0ff 24%', '#a87fe0 58%', '#57348f 88%', '#8f6fd0'),
    ),
    blurred(
        5,
        path('M580 758Q612 722 640 748T702 736Q696 792 640 804Q596 798 580 758z', '#ffd9f4', {
            opacity: 0.55,
        }),
    ),
    path('M586 712Q600 676 634 668Q606 690 598 722z', '#ffffff', { opacity: 0.85 }),
];
const velvet = [
    path('M80 872Q640 752 1200 872V980H80z', falling(800, 960, '#7c2f68', '#3a1236')),
    path(
        'M80 872Q640 752 1200 872Q640 930 80 872z',
        radialAt(640, 826, 520, '#c25a94', '#8a3572 50%', '#521c4a'),
    ),
    line('M80 872Q640 930 1200 872', '#ffe08a', 7),
    line('M82 882Q640 942 1198 882', '#d9a02e', 12, { 'stroke-dasharray': '4 5', 'stroke-linecap': 'butt' }),
];
const tent = [
    stage({ tone: '#8f3f7c', second: '#b8609f', floor: '#a8567e', fullness: 1.4 }),
    whole(radial(0.5, 0.46, 0.62, '#2a0a3000 36%', '#1c0626d8')),
    glow(640, 440, 560, '#ffc878', 0.75),
    place({ y: -18 }, velvet, candle(424, 836, 92), candle(856, 836, 74), ball),
    fringe,
];

const CORNER = 'M34 92V60A26 26 0 0 1 60 34H92';
export const SameSymbolAssets = {
    tent: picture(1280, 960, tent, { density: 0.92 }),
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
