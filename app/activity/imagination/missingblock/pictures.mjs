import {
    LIGHT,
    at,
    clipped,
    disc,
    down,
    figure,
    halo,
    lighter,
    line,
    linearAt,
    path,
    place,
    rect,
    shadowed,
    table,
    tonesOf,
    wall,
    wideBackground,
    wideGlow,
} from '#workshop';
import { holiday } from '#holidays';

const onTable = (...drawn) => shadowed({ x: 7, y: 11, blur: 7, alpha: 0.5, colour: '#2a0f14' }, drawn);

const [MAT_LEFT, MAT_TOP, MAT_WIDTH, MAT_HEIGHT, LINE_DISTANCE] = [560, 206, 728, 612, 51];
const gridLines = (from, to, draw) =>
    Array.from({ length: Math.ceil((to - from) / LINE_DISTANCE) - 1 }, (_, i) =>
        draw(from + (i + 1) * LINE_DISTANCE),
    ).join('');
const mat = [
    onTable(
        rect(
            MAT_LEFT,
            MAT_TOP,
            MAT_WIDTH,
            MAT_HEIGHT,
            26,
            linearAt(
                MAT_LEFT,
                MAT_TOP,
                MAT_LEFT + MAT_WIDTH,
                MAT_TOP + MAT_HEIGHT,
                '#1fa08f',
                '#0f6f78 55%',
                '#0a4c5e',
            ),
        ),
    ),
    // Lamplight.
    clipped(
        rect(MAT_LEFT, MAT_TOP, MAT_WIDTH, MAT_HEIGHT, 26, '#000'),
        disc(800, 300, 640, halo('#fff2a0a8', '#b4f09a70 34%', '#5fd8a000')),
    ),
    rect(MAT_LEFT + 12, MAT_TOP + 12, MAT_WIDTH - 24, MAT_HEIGHT - 24, 18, 'none', {
        stroke: '#d6ffe8',
        'stroke-width': 3,
        opacity: 0.5,
    }),
    line(
        gridLines(MAT_LEFT, MAT_LEFT + MAT_WIDTH, x => `M${x} ${MAT_TOP + 14}V${MAT_TOP + MAT_HEIGHT - 14}`) +
            gridLines(
                MAT_TOP,
                MAT_TOP + MAT_HEIGHT,
                y => `M${MAT_LEFT + 14} ${y}H${MAT_LEFT + MAT_WIDTH - 14}`,
            ),
        '#c8f4ee',
        1.8,
        { opacity: 0.17 },
    ),
];

const PRINT_COLOUR = '#e2fff0';
const BALLOON =
        'M0 -50C34 -50 52 -26 50 -2C48 24 20 44 10 66H-10C-20 44 -48 24 -50 -2C-52 -26 -34 -50 0 -50z',
    BALLOON_STRIPE = 'M0 -50C22 -30 20 34 4 66H-4C-20 34 -22 -30 0 -50z',
    BASKET = 'M-9 82H9V96H-9z';
const printedBalloon = ([x, y, width]) =>
    place(
        { x, y, scale: width / 100 },
        path(BALLOON + BASKET, PRINT_COLOUR, { opacity: 0.13 }),
        path(BALLOON_STRIPE, PRINT_COLOUR, { opacity: 0.16 }),
        line(`${BALLOON}${BALLOON_STRIPE}${BASKET}M-9 66L-8 82M9 66L8 82`, PRINT_COLOUR, 1.8, {
            opacity: 0.5,
        }),
    );
const printedCloud = ([x, y, scale]) =>
    place(
        { x, y, scale },
        line(
            'M-40 14C-62 14 -60 -12 -38 -10C-34 -34 -2 -36 6 -18C24 -28 42 -14 36 0C52 0 52 14 38 14z',
            PRINT_COLOUR,
            2.4,
            { opacity: 0.42, 'stroke-dasharray': '7 6' },
        ),
    );
// Patterns to cut out, printed on the mat where no blocks lie in the first levels.
const printedPatterns = [
    table('724 300 120, 1172 298 124, 1118 646 84').map(printedBalloon),
    table('946 330 1.15, 930 668 1, 730 668 0.9').map(printedCloud),
];

const sheet = (x, y, turn, tone) =>
    place(
        { x, y, turn },
        onTable(rect(-110, -140, 220, 280, 5, linearAt(-110, -140, 110, 140, lighter(tone, 0.25), tone))),
    );

const ruler = (x, y, width) =>
    onTable(
        rect(x, y, width, 44, 5, down('#ffdf8f', '#e9a648')),
        line(
            Array.from(
                { length: Math.floor(width / 12) - 1 },
                (_, i) => `M${x + 12 + i * 12} ${y + 2}v${i % 5 ? 9 : 17}`,
            ).join(''),
            '#6b4218',
            2,
            { opacity: 0.7 },
        ),
    );

// A pencil, 240 long; with `turn` 0 it points up.
const pencil = (x, y, turn, tone) =>
    place(
        { x, y, turn },
        onTable(
            path('M-14 -74L0 -120L14 -74z', linearAt(-14, 0, 14, 0, '#ffe6bd', '#d9a468')),
            path('M-4.5 -105L0 -120L4.5 -105z', tone),
            rect(-14, -76, 28, 176, 0, linearAt(-14, 0, 14, 0, ...tonesOf(tone))),
            rect(-14, 84, 28, 14, 0, linearAt(-14, 0, 14, 0, '#ffffff', '#9aa4ad')),
            rect(-14, 98, 28, 22, 7, linearAt(-14, 0, 14, 0, '#ffb0b8', '#d9606e')),
        ),
    );

const tape = (x, y, tone) =>
    onTable(
        disc(x, y, 40, 'none', {
            stroke: linearAt(x - 50, y - 50, x + 50, y + 50, lighter(tone, 0.5), tone),
            'stroke-width': 26,
        }),
        disc(x, y, 27, 'none', { stroke: '#fff1cf', 'stroke-width': 5 }),
        line(`M${x - 38} ${y - 22}A44 44 0 0 1 ${x - 8} ${y - 43}`, LIGHT, 5, { opacity: 0.7 }),
    );

// Bits of cut-off paper, each as [x, y, turn, colour].
const snippets = [
    [688, 776, 20, '#ffcf3f'],
    [722, 794, -70, '#f1593c'],
    [806, 786, 64, '#7fd4f2'],
    [904, 780, 10, '#ff8fb4'],
].map(([x, y, turn, tone]) => place({ x, y, turn }, onTable(path('M-20 -10L18 -13L4 15z', tone))));

export const MissingBlockAssets = {
    // A table with handicraft on it. The photo comes to lie at the left, and its blocks on the cutting mat.
    wall: wideBackground(
        wall({ of: 'boards', tone: '#8a4630', sun: '#ffcf8a' }),
        wideGlow(120, 180, 900, '#ffd08a', 0.35),
        sheet(20, 300, 12, '#e8537a'),
        sheet(14, 286, -9, '#ffbe2e'),
        sheet(26, 716, 10, '#2fb4d0'),
        at(-136, 448, onTable(figure('scissors', { size: 132, turn: -8 }))),
        mat,
        printedPatterns,
        snippets,
        ruler(960, 764, 290),
        pencil(1330, 300, 8, '#f1593c'),
        pencil(1382, 330, -5, '#2f7fd6'),
        tape(1352, 560, '#f7b733'),
    ),
    ...holiday('toys'), // for the title
};
