import {
    ENVELOPES,
    blurred,
    clipped,
    disc,
    halo,
    line,
    linearAt,
    oval,
    path,
    place,
    random,
    rect,
    table,
} from '#workshop';
import { hill, leaves, painted, strokes } from './brushes.mjs';
import { balloon, person, rounded, trees } from './motifs.mjs';

const CAT =
    'M-10 -60C-18 -46 -38 -30 -34 -4Q-28 5 -14 4H16Q32 5 37 -8C40 -30 22 -46 14 -60zM-23 -70a25 19 0 1 0 50 0a25 19 0 1 0 -50 0z' +
    'M-22 -72L-4 -86Q-12 -95 -21 -98zM8 -87L26 -72L25 -98Q15 -95 8 -87z';
const STRIPES =
    'M-34 -30l20 -2M-36 -15l22 -2M36 -30l-20 -2M38 -15l-22 -2M-24 -45l16 -1M26 -45l-16 -1M2 -88v10M-5 -86v7M9 -86v7';
const VILLAGE =
    '784 348 30 26, 822 352 26 30, 812 350 14 60, 752 360 34 24, 850 362 34 26, 796 370 36 24, 716 376 32 22, 890 378 40 26, 840 386 44 28';
const CLOUDS =
    '330 50 150 26, 30 190 110 16, 800 200 140 20, 900 150 120 16, 390 236 80 8, 740 80 130 22, 250 130 90 10';

// A cat on a wall watches balloons drift over the lavender in low sun.
export default function balloons() {
    const chance = random(7),
        SKY = linearAt(300, 0, 360, 400, '#5a62ac', '#a878b0 30%', '#f09a8a 60%', '#ffdc9a'),
        OLIVES = ['#3a3050', '#5f5a4a', '#b8984a', '#ffd880'],
        CYPRESSES = ['#2a3050', '#3f5a4a', '#8f8f4a', '#f0c060'];
    const cloud = ([x, y, rx, ry]) =>
        ['#8a68ac', '#c07aa8', '#f4a08a', '#ffd8a0'].map((colour, i) => {
            const wisp = () =>
                `M${x + chance.between(-1, 0.6) * rx} ${y + (0.4 * i - 0.6 + chance.between(-0.4, 0.4)) * ry}q20 -4 ${rx * chance.between(0.2, 0.5)} 0`;
            return line(strokes(14 - i * 2, wisp), colour, ry * 0.42, { opacity: 0.7 });
        });
    const house = ([x, y, width, high]) => {
        const roof = Math.min(high * 0.42, width * 0.8),
            side = width * 0.3;
        return [
            path(`M${x} ${y}v${-high}h${width}v${high}z`, '#f8d09c'),
            path(`M${x + width} ${y}v${-high}l${side} ${-roof}l${side} ${roof}v${high}z`, '#8a6088'),
            path(`M${x - 2} ${y - high + 2}l${side} ${-roof - 2}h${width}l${-side} ${roof + 2}z`, '#dc6a48'),
            line(`M${x + width * 0.25} ${y - high * 0.6}v4m${width * 0.45} 0v-4`, '#6a4a6a', width * 0.12),
        ];
    };
    // Lavender in rows that run to a point on the horizon. What is `near` 1 stands at the lower edge.
    const BLOOM = ['#5a2f62 #2a2258', '#9a5a98 #4a3a94', '#d88ab8 #7a62c0', '#ffc8c0 #b09ae4'].map(colours =>
        linearAt(0, 500, 960, 560, ...colours.split(' ')),
    );
    const lavender = near => {
        const size = 5 + 31 * near ** 1.2;
        const spike = lift => () => {
            const n = near + chance.between(-0.03, 0.03),
                gap = 150 * (n + 0.07),
                middle = 430 + 140 * (1 - n) ** 2,
                row = Math.round((chance.between(-40, 1000) - middle) / gap);
            return `M${middle + (row + chance.between(-0.24, 0.24) - lift * 0.1) * gap} ${396 + 256 * n - lift * size}l${size * chance.between(-0.3, 0.3)} ${-size * 0.6}`;
        };
        return BLOOM.map((colour, i) =>
            line(strokes((1500 - 290 * i) / size ** 0.68, spike(i * 0.24)), colour, size * 0.15 + 0.8),
        );
    };
    const stone = i => {
        const [row, column] = [Math.floor(i / 9), i % 9],
            x = column * 50 - 24 + (row % 2) * 25,
            y = 556 + row * 27 + x * 0.05 + chance.between(-3, 3);
        const light = linearAt(x, y, x + 10, y + 34, '#ffe0b4', '#c8968c 50%', '#5a4062');
        return rect(x, y, chance.between(46, 64), 29, 9, light);
    };
    const fur = () => `M${chance.between(-36, 36)} ${chance.between(-96, 0)}v8`;
    const poppy = ([x, y, r]) => [
        line(`M${x} ${y}q4 ${r * 2} 0 ${r * 5}`, '#4a5a3a', r * 0.2),
        leaves(chance, [x, y, r, r * 0.75], r * 0.7, '#a81a30', '#ec3a2a', '#ff9a50'),
        disc(x, y, r * 0.22, '#3a1430'),
    ];
    const bird = i => `M${240 + ((i * 47) % 120)} ${140 + ((i * 23) % 50)}q6 -3 9 4q4 -8 10 -5`;
    const diagonal = (gore, ring) => (gore + ring) >> 1;
    return painted(
        rect(0, 0, 960, 420, 0, SKY),
        disc(150, 262, 330, halo('#fff4c0', '#ffe09a90 30%', '#ffc07a00')),
        blurred(1.2, table(CLOUDS).map(cloud)),
        hill(table('0 318, 150 300, 330 322, 520 270, 700 300, 830 250, 960 286'), '#e0a8b0', '#a880b0'),
        hill(table('0 330, 200 344, 420 330, 640 352, 800 322, 960 336'), '#cc94a0', '#7a6a9a'),
        balloon([292, 236, 54], ENVELOPES.stripes, '#e23a5a', '#fffbe8'),
        balloon([676, 268, 38], ENVELOPES.rings, '#2f7fa8', '#fffbe8'),
        hill(table('0 366, 180 376, 400 372, 640 378, 800 336, 960 366'), '#f0c070', '#9a7a62', { rows: 5 }),
        table(VILLAGE).map(house),
        trees(chance, CYPRESSES, '736 354 6 23, 776 358 7 27, 790 364 5 21, 940 355 9 36, 958 365 7 28'),
        trees(chance, OLIVES, '60 372 20 20, 190 376 12 12, 214 374 16 16, 640 378 12 12, 664 376 16 16'),
        rect(0, 390, 960, 250, 0, linearAt(300, 390, 400, 640, '#d8a088', '#7a5a7a 30%', '#4a3a5a')),
        Array.from({ length: 20 }, (_, i) => lavender((i / 19) ** 1.5)),
        line('M352 462Q350 440 356 420M355 436L370 420', '#4a2a40', 7),
        trees(chance, OLIVES, '376 408 28 28, 338 400 30 30, 360 380 32 32, -20 410 60 60, 24 404 36 36'),
        disc(120, 330, 420, halo('#ffd89a90', '#ffb88a40 50%', '#ffb88a00')),
        disc(150, 262, 40, halo('#fffbe0', '#fffbe0 76%', '#fff0b000')),
        blurred(9, oval(660, 540, 130, 20, '#2a1a4a80')),
        person(806, 532, 88, '#f4e4d0', { hat: '#f0c870', flare: 7 }),
        balloon([105, 110, 120], ENVELOPES.belt, '#2a9a98', '#fffbe8', '#ffd02f'),
        balloon([540, 176, 320], diagonal, '#d82a44', '#f46a2a', '#ffb82a', '#fff0c8'),
        line('M970 30Q900 20 800 60M900 26Q860 70 850 110', '#4a2a40', 7),
        trees(chance, OLIVES, '940 20 60 36, 870 14 50 26, 816 54 40 20, 856 96 30 20, 930 74 44 24'),
        line(strokes(7, bird), '#5a3a6a', 2.4),
        path('M-10 562L436 588V650H-10z', '#3a2448'),
        strokes(36, stone),
        trees(chance, CYPRESSES, '10 640 60 44, 70 650 40 26, -6 590 26 30'),
        place(
            { x: 180, y: 572, scale: 1.45 },
            line('M24 -4C50 -8 54 14 44 32Q38 50 50 58', '#4a2a48', 10),
            line('M24 -8C46 -12 50 12 40 32Q36 44 42 54', '#c8703a', 3),
            rounded(CAT, '#a8502f'),
            clipped(
                path(CAT, '#000'),
                line(strokes(120, fur), '#ffc080', 1.8, { opacity: 0.3 }),
                line('M-26 -56Q2 -44 30 -56', '#3a1a3a', 7, { opacity: 0.45 }),
                line(STRIPES, '#5a2238', 3.6, { opacity: 0.6 }),
                line(CAT, linearAt(-34, 0, 0, 0, '#fff0b8', '#ffd08a00'), 5),
            ),
        ),
        table('444 548 15, 500 590 21, 462 606 14, 902 566 13, 872 604 19, 934 612 23').map(poppy),
    );
}
