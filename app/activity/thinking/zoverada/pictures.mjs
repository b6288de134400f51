import {
    SHADE,
    across,
    blurred,
    darker,
    disc,
    down,
    downAt,
    figure,
    glow,
    footShadow,
    halo,
    lighter,
    line,
    linearAt,
    lit,
    oval,
    path,
    picture,
    place,
    rect,
    fullRect,
    wideBackground,
    wideGlow,
} from '#workshop';

const VELVET = '#c8142e';
const GOLD = ['#fff3b0', '#f2b93c 40%', '#a8660e'];
const FLOOR_Y = 690;

const foldGradient = (x, width, tone) =>
    linearAt(
        x,
        0,
        x + width,
        0,
        darker(tone, 0.55),
        `${lighter(tone, 0.12)} 36%`,
        `${tone} 56%`,
        darker(tone, 0.62),
    );

// The cloth at the back, and the floor of boards.
const emptyStage = [
    Array.from({ length: 16 }, (_, i) =>
        rect(i * 80, 0, 81, FLOOR_Y, 0, foldGradient(i * 80, 80, '#0d5f74')),
    ),
    fullRect(downAt(0, FLOOR_Y, '#021c2ad0', '#021c2a40')),
    glow(640, 560, 560, '#5fe0e0', 0.35),
    rect(0, FLOOR_Y, 1280, 270, 0, downAt(FLOOR_Y, 960, '#8a4a22', '#c9793a 40%', '#5a2a14')),
    line(
        Array.from(
            { length: 21 },
            (_, i) => `M${640 + (i - 10) * 74} ${FLOOR_Y}L${640 + (i - 10) * 122} 960`,
        ).join(''),
        '#4a200e',
        3,
        { opacity: 0.6 },
    ),
    rect(0, FLOOR_Y, 1280, 22, 0, down(`${SHADE}a0`, `${SHADE}00`)),
];

const spotlight = [
    blurred(
        9,
        path(
            'M590 60L330 760Q640 850 950 760L690 60z',
            downAt(60, 790, '#d8fff0c0', '#8af0dc70 55%', '#8af0dc30'),
        ),
    ),
    oval(640, 764, 350, 66, halo('#fffbe0', '#ffe9a0d0 55%', '#ffd27a00')),
];

// Half of the curtain, pulled aside and held by a cord at (150, 560).
const curtain = [
    [-200, -140, -80, -20, 40, 100, 160].map((x, i) => {
        const waist = -190 + i * 46,
            foot = -200 + i * 54;
        return path(
            `M${x} 0H${x + 76}C${x + 70} 300 ${waist + 90} 420 ${waist + 56} 560C${waist + 62} 680 ${foot + 66} 740 ${foot + 66} 850H${foot - 4}C${foot - 4} 740 ${waist - 4} 680 ${waist - 4} 560C${waist + 20} 420 ${x} 300 ${x} 0z`,
            foldGradient(Math.min(x, foot) - 6, 78, VELVET),
        );
    }),
    path('M-200 838H190V856H-200z', down(...GOLD)),
    path('M-200 534Q0 590 148 540L152 566Q0 620 -200 564z', down(...GOLD)),
    line('M136 560V640', '#f2b93c', 7),
    path('M122 640H150L158 700H114z', across('#a8660e', '#fff3b0 35%', '#f2b93c 60%', '#8a5210')),
    disc(136, 638, 13, halo('#fff3b0', '#e0a030')),
];

// Swags of velvet with a golden fringe hang from above.
const swags = Array.from({ length: 9 }, (_, i) => {
    const x = -250 + i * 198;
    const sag = (top, depth) => `M${x} 0V${top}Q${x + 99} ${top + depth} ${x + 199} ${top}V0z`;
    return [
        path(sag(206, 116), SHADE, { opacity: 0.4 }),
        path(sag(196, 112), downAt(150, 256, ...GOLD)),
        path(
            sag(178, 106),
            downAt(40, 236, darker(VELVET, 0.5), `${lighter(VELVET, 0.14)} 70%`, darker(VELVET, 0.3)),
        ),
        [0.3, 0.6].map(share =>
            line(
                `M${x} ${178 * share + 40}Q${x + 99} ${178 * share + 130} ${x + 198} ${178 * share + 40}`,
                darker(VELVET, 0.55),
                5,
                { opacity: 0.5 },
            ),
        ),
    ];
});

// Lamps behind shells of brass light the floor from its edge.
const footlights = Array.from({ length: 9 }, (_, i) => {
    const x = i * 160;
    return [
        wideGlow(x, 786, 130, '#fff0a8', 0.9),
        oval(x, 798, 54, 34, halo('#fffbe8', '#fff0a8c0 40%', '#ffe08a00')),
        path(`M${x - 40} 838a40 40 0 0 1 80 0z`, linearAt(x - 40, 798, x + 40, 838, ...GOLD)),
        line(`M${x} 838V804M${x} 838L${x - 22} 811M${x} 838L${x + 22} 811`, '#8a5210', 3, { opacity: 0.7 }),
    ];
});

const WHITENING_MATRIX = '1.3 0 0 0 .06 0 1.3 0 0 .06 0 0 1.3 0 .06 0 0 0 1 0';

// A rabbit looks out of a hat: nobody has come to pull it out.
const hat = [
    footShadow(180, 398, 140, 15, 0.75),
    oval(180, 226, 128, 26, '#120c28'),
    figure('rabbit-face', { x: 62, y: 4, size: 236, matrix: WHITENING_MATRIX }),
    lit(
        { edge: 0.8 },
        path(
            'M84 254H276L262 376Q180 410 98 376z',
            linearAt(78, 0, 282, 0, '#2a2350', '#6a5cb4 30%', '#362c66 62%', '#16122e'),
        ),
        path(
            'M87 292Q180 334 273 292L267 336Q180 376 93 336z',
            linearAt(78, 0, 282, 0, '#a81028', '#ff6a5c 30%', '#d81c34 62%', '#6a0a18'),
        ),
    ),
    path(
        'M18 206Q66 262 180 262T342 206Q336 246 290 266Q240 286 180 286T70 266Q24 246 18 206z',
        linearAt(18, 0, 342, 0, '#3a3068', '#a89cf0 30%', '#4a4080 62%', '#1c1738'),
    ),
    [126, 234].map(x => [
        oval(x + 2, 266, 25, 19, SHADE, { opacity: 0.4 }),
        oval(x, 258, 25, 20, halo('#ffffff', '#f4f0ee 60%', '#c4bcc8')),
        line(`M${x - 7} 264V274M${x + 7} 264V274`, '#a89cb0', 3),
    ]),
];

export const ZoveRadaAssets = {
    theatre: wideBackground(
        [emptyStage, footlights],
        spotlight,
        curtain,
        place({ mirror: true, about: [640, 0] }, curtain),
        swags,
    ),
    hat: picture(360, 418, hat),
};
