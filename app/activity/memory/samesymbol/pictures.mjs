import {
    across,
    at,
    blurred,
    candleFlame,
    colourMatrix,
    darker,
    disc,
    down,
    downAt,
    filtered,
    glow,
    halo,
    lighter,
    line,
    linearAt,
    lit,
    oval,
    path,
    picture,
    place,
    radialAt,
    rect,
    series,
    shadowed,
    slant,
    star,
    table,
    fullRect,
    wideBackground,
    wideRect,
} from '#workshop';

const LIGHT_TO_GREY = slant('#ffffff', '#ffffff 40%', '#d8d8d8');
// A white symbol, shaded like a solid thing. The game tints it.
const symbol = drawn =>
    picture(
        280,
        280,
        lit({ matrix: colourMatrix(1, 1, 1, 0), light: 0, shade: '#000000', depth: 0.3, size: 180 }, drawn),
    );
// The highlights on a symbol, as if it were of glass. The game doesn't tint them.
const gloss = drawn =>
    picture(
        280,
        280,
        filtered(
            '<feGaussianBlur in="SourceAlpha" stdDeviation="8" result="b"/>' +
                '<feSpecularLighting in="b" surfaceScale="9" specularConstant="1.25" specularExponent="46" lighting-color="#fffbe8" result="l">' +
                '<feDistantLight azimuth="232" elevation="42"/></feSpecularLighting>' +
                '<feComponentTransfer><feFuncA type="linear" slope="1.2" intercept="-.16"/></feComponentTransfer>' +
                '<feComposite in2="SourceAlpha" operator="in"/>',
            0.1,
            drawn,
        ),
        { density: 0.75 },
    );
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

const GOLD_SHADES = ['#fff6c4', '#f0bc48 45%', '#94580f'];
// A golden fringe along the tent's roof, low enough to be seen on wide screens too.
const fringe = [
    rect(-200, 0, 1680, 176, 0, down('#3a0a44', '#7a1c6c 70%', '#a02c84')),
    blurred(6, rect(-220, 184, 1720, 30, 0, '#12021e', { opacity: 0.7 })),
    Array.from({ length: 42 }, (_, i) =>
        place(
            { x: i * 40 - 200 },
            path(
                'M0 184H40L30 214Q20 232 10 214z',
                linearAt(0, 0, 40, 0, '#a86a14', '#ffe488 40%', '#c98a20'),
            ),
        ),
    ),
    rect(-200, 172, 1680, 15, 0, down(...GOLD_SHADES)),
];

// Night behind the open curtains, with constellations in gold.
const night = [
    fullRect(downAt(180, 800, '#1c1260', '#4a1c94 55%', '#a03ab0')),
    glow(640, 640, 560, '#ff8ae0', 0.8),
    table('322 250 408 298 364 362, 850 262 930 236 968 318 890 372, 392 446 400 510, 880 470 890 540').map(
        points => {
            const stars = points.flatMap((x, i) => (i % 2 ? [] : [[x, points[i + 1]]]));
            return [
                line(`M${stars.join('L')}`, '#ffe08a', 2.4, { opacity: 0.55 }),
                stars.map(([x, y], i) => [
                    disc(x, y, 18, halo('#ffe08a90', '#ffe08a00')),
                    star(x, y, 17 + (i % 2) * 7, false),
                ]),
            ];
        },
    ),
];

const FOLD_COLOURS = ['#9a1c78', '#c83090', '#8a1470', '#e0459c', '#a01c7c', '#c83090', '#8a1470', '#b82888'];
// A curtain that is drawn aside; a cord with a tassel holds it. Its left part, which long phones show, hangs straight.
const curtain = [
    FOLD_COLOURS.map((colour, i) => {
        const topX = i * 66 - 238;
        const [waistX, footX] = topX < 0 ? [topX + 16, topX + 10] : [topX * 0.48 - 4, topX * 0.66 - 4];
        return path(
            `M${topX} 160H${topX + 84}C${topX + 84} 460 ${waistX + 50} 540 ${waistX + 46} 660C${waistX + 50} 730 ${footX + 60} 790 ${footX + 62} 960H${footX}C${footX} 790 ${waistX} 730 ${waistX} 660C${waistX} 540 ${topX} 460 ${topX} 160z`,
            linearAt(
                topX,
                0,
                topX + 74,
                0,
                darker(colour, 0.55),
                `${colour} 42%`,
                lighter(colour, 0.2),
                darker(colour, 0.5),
            ),
        );
    }),
    shadowed(
        { x: 3, y: 7, blur: 4, alpha: 0.7, colour: '#12021e' },
        line('M-210 648Q-20 696 156 644', '#b87418', 18),
        path('M134 664h28l12 78q-26 14 -52 0z', linearAt(122, 0, 174, 0, ...GOLD_SHADES)),
        disc(148, 654, 18, slant(...GOLD_SHADES)),
    ),
    line('M-210 644Q-20 692 150 641', '#ffe488', 6),
];

const candle = (x, footY, height) => [
    blurred(2, oval(x + 6, footY + 3, 34, 8, '#12021e', { opacity: 0.6 })),
    oval(x, footY, 33, 9, slant(...GOLD_SHADES)),
    rect(x - 14, footY - height, 28, height, 6, across('#fffbe8', '#ffe2b0 55%', '#c07a58')),
    path(`M${x - 14} ${footY - height + 6}q5 24 9 4q3 32 8 2q5 12 11 -6z`, '#fffdf0'),
    candleFlame(x, footY - height, 130),
];
const [BALL_Y, BALL_RADIUS] = [750, 68];
const ball = [
    disc(640, BALL_Y, 160, halo('#ffd0ff 30%', '#e080ff80 55%', '#c060ff00')),
    path(
        'M574 812Q570 786 588 780H692Q710 786 706 812L724 846H556z',
        linearAt(560, 0, 720, 0, ...GOLD_SHADES),
    ),
    disc(
        640,
        BALL_Y,
        BALL_RADIUS,
        radialAt(630, BALL_Y + 12, 84, '#ffffff', '#ffc4f4 24%', '#d064ec 54%', '#6a2cc0 84%', '#b48cff'),
    ),
    star(640, BALL_Y + 8, 46, false),
    path('M592 738Q600 696 640 688Q612 712 606 746z', '#ffffff', { opacity: 0.9 }),
    path('M576 786Q640 838 704 786L700 812Q640 836 580 812z', linearAt(570, 0, 710, 0, ...GOLD_SHADES)),
];
const tablecloth = [
    path('M80 880Q640 752 1200 880V980H80z', downAt(800, 960, '#7a1470', '#2c0840')),
    path(
        'M80 880Q640 752 1200 880Q640 938 80 880z',
        radialAt(640, 826, 520, '#ff70c0', '#b82c90 40%', '#5a1060'),
    ),
    line('M80 880Q640 752 1200 880', '#ffd870', 5),
];
const tent = wideBackground(
    night,
    [false, true].map(mirror => place({ mirror, about: [640, 0] }, curtain)),
    wideRect(radialAt(640, 470, 900, '#16043000 50%', '#160430b0')),
    // A round table with a crystal ball between two candles. The cards hang in the ball's light.
    tablecloth,
    blurred(
        10,
        path(`M612 ${BALL_Y}L410 250H870L668 ${BALL_Y}z`, downAt(250, BALL_Y, '#ffb0f000', '#ffd0f8d0')),
    ),
    candle(440, 834, 84),
    candle(840, 834, 66),
    ball,
    fringe,
);

const [CARD_SIZE, SHADOW_MARGIN] = [400, 20];
const corner = [
    path('M20 104V60A40 40 0 0 1 60 20H104Q98 50 70 54Q56 56 54 70Q50 98 20 104z', slant(...GOLD_SHADES)),
    star(46, 46, 32, false),
];
// A white card in a frame of violet enamel and gold.
const card = at(
    SHADOW_MARGIN,
    SHADOW_MARGIN,
    blurred(7, rect(6, 12, CARD_SIZE, CARD_SIZE, 40, '#2a0850', { opacity: 0.6 })),
    rect(0, 0, CARD_SIZE, CARD_SIZE, 40, slant(...GOLD_SHADES)),
    rect(7, 7, CARD_SIZE - 14, CARD_SIZE - 14, 34, slant('#a050e8', '#6420b8 45%', '#3a0f80')),
    rect(25, 25, CARD_SIZE - 50, CARD_SIZE - 50, 24, slant('#c08420', '#ffe488 50%', '#fff6c4')),
    rect(
        30,
        30,
        CARD_SIZE - 60,
        CARD_SIZE - 60,
        20,
        radialAt(200, 200, 250, '#ffffff 45%', '#fff2ff 75%', '#f2d0ff'),
    ),
    [164, 152].map(r => disc(200, 200, r, 'none', { stroke: '#d8a0ff', 'stroke-width': 3, opacity: 0.5 })),
    Array.from({ length: 24 }, (_, i) =>
        place({ x: 200, y: 200, turn: i * 15 }, path('M-7 -128L0 -150L7 -128z', '#d8a0ff', { opacity: 0.5 })),
    ),
    [0, 90, 180, 270].map(turn => place({ turn, about: [200, 200] }, corner)),
    line('M40 3.5H360', '#fffdf0', 3),
);

// The gold ornaments on the YES and NO keys.
const inlay = [
    rect(15, 14, 226, 220, 16, 'none', { stroke: '#ffffff', 'stroke-width': 9, opacity: 0.55 }),
    rect(15, 14, 226, 220, 16, 'none', {
        stroke: linearAt(0, 0, 256, 256, '#d08a1c', '#a8600c'),
        'stroke-width': 4,
    }),
    table('128 50, 128 198').map(([x, y]) => [star(x, y, 38), star(x - 42, y, 20), star(x + 42, y, 20)]),
];

export const SameSymbolAssets = {
    tent,
    ...series('symbol', SYMBOLS, symbol, 0),
    ...series('gloss', SYMBOLS, gloss, 0),
    card: picture(CARD_SIZE + 2 * SHADOW_MARGIN, CARD_SIZE + 2 * SHADOW_MARGIN, card),
    inlay: picture(256, 256, inlay, { density: 1.2 }),
};
