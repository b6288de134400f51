import { blurred, disc, halo, line, linearAt, path, place, random, rect, table } from '#workshop';
import { painted, painter, sky, strokes } from './brushes.mjs';
import { ENVELOPE_PATTERNS, STRAW, balloon, birds, houses, person, petals } from './motifs.mjs';

const SKY = '#5a5cb0 #8a70b4 #bc80ac #e88e94 #f8a888 #ffc890 #ffe8b0',
    HILLS = '#7a6a9a #a880b0 #d89cac #f0b8a8',
    ADOBE = '#8a6088 #c89088 #f8d09c #fff0c8',
    TILES = '#8a2f3a #c8503a #f08050 #ffc080',
    GINGER = '#4a1c34 #8a3c30 #c8683a #f09a50 #ffdca0',
    OLIVE = '#3a3050 #5f5a4a #b8984a #ffd880';

const tabbyLight = (x, y) =>
    Math.abs(x - 1) < 4 || Math.sin(y * 0.4 - Math.abs(x) * 0.14) > 0.6 ? -0.28 : 0.05;

const paint = painter({
    cloud: '#8a68ac #c07aa8 #f4a08a #ffd8a0',
    far: [HILLS, { marks: () => 0.2 }],
    hills: HILLS,
    stubble: '#8a5a62 #c8905a #f0c070 #ffe0a0',
    olive: OLIVE,
    bark: [OLIVE, { marks: () => -0.3 }],
    cypress: '#2a3050 #3f5a4a #8f8f4a #f0c060',
    stone: ['#4a3458 #8a6478 #c8968c #f0c8a4 #ffe8c0', { size: 6 }],
    cat: GINGER,
    tabby: [GINGER, { size: 3.5, marks: tabbyLight }],
    seeds: '#1a0c20 #3a1430 #8a5a50',
});

// A strip of lavender, in rows that meet at the horizon. `near` is 0 at the horizon, 1 at the lower edge.
function lavender(near) {
    const chance = random(near),
        size = 5 + 31 * near ** 1.2;
    const spike = lift => () => {
        const n = near + chance.between(-0.03, 0.03),
            gap = 150 * (n + 0.07),
            middle = 430 + 140 * (1 - n) ** 2,
            row = Math.round((chance.between(-40, 1000) - middle) / gap),
            x = middle + (row + chance.between(-0.24, 0.24) - lift * 0.1) * gap;
        return `M${x} ${396 + 256 * n - lift * size}l${size * chance.between(-0.3, 0.3)} ${-size * 0.6}`;
    };
    return ['#5a2f62 #2a2258', '#9a5a98 #4a3a94', '#d88ab8 #7a62c0', '#ffc8c0 #b09ae4'].map((colours, i) => {
        const bloomColours = linearAt(0, 500, 960, 560, ...colours.split(' '));
        return line(
            strokes((1150 - 220 * i) / size ** 0.68, spike(i * 0.24)),
            bloomColours,
            size * 0.17 + 1.1,
        );
    });
}

// A stone wall, and on it a cat that turns its back to us.
function wall() {
    const chance = random(7);
    const stone = i => {
        const [row, column] = [Math.floor(i / 9), i % 9],
            [x, width] = [column * 50 - 24 + (row % 2) * 25, chance.between(46, 56)],
            y = 556 + row * 27 + x * 0.05 + chance.between(-3, 3),
            [middle, right] = [x + width / 2, x + width];
        return `; ${x} ${y + 3}, ${middle} ${y}, ${right} ${y + 3}, ${right} ${y + 25}, ${middle} ${y + 28}, ${x} ${y + 25}`;
    };
    return [
        path('M-10 562L436 588V650H-10z', '#3a2448'),
        paint(`
            body stone ${strokes(36, stone).slice(2)}
            heap cypress 10 640 60 44, 70 650 40 26, -6 590 26 30
        `),
        place(
            { x: 180, y: 572, scale: 1.15 },
            paint(`
                limb cat 20 -10 7, 50 -6 7, 53 20 7, 43 44 6, 52 70 4
                body tabby -14 -96, -30 -70, -42 -34, -40 -8, -26 1, 26 1, 42 -8, 44 -34, 32 -70, 14 -96
                block cat -29 -100, -27 -146, -2 -124; 29 -100, 29 -144, 4 -124
                body tabby -22 -88, -33 -102, -27 -120, -10 -130, 10 -130, 28 -120, 34 -102, 22 -88, 0 -84
            `),
        ),
    ];
}

const poppies = spots =>
    table(spots).map(([x, y, r]) => [
        line(`M${x} ${y}q4 ${r * 2} 0 ${r * 5}`, '#4a5a3a', r * 0.2),
        petals(
            [-160, -20, 80, -90].map(turn => `${x} ${y} ${turn} ${r * 1.2} ${r * 1.7}`).join(),
            '#7a1028 #c8242c #f4502a #ffa050',
        ),
        paint(`ball seeds ${x} ${y} ${r * 0.24}`),
    ]);

// A cat on a wall watches balloons drift over the lavender in low sun.
export default function balloons() {
    const diagonal = (gore, ring) => (gore + ring) >> 1;
    return painted(
        sky(420, [150, 262, 40], SKY),
        paint(`
            heap cloud 380 40 70 16, 320 54 90 14, 850 176 60 18, 790 192 90 12, 900 194 90 12, 250 116 70 8, 760 84 70 12
            land far -20 318, 150 300, 330 322, 520 270, 700 300, 830 250, 980 290
            land hills -20 330, 200 344, 420 330, 640 352, 800 322, 980 336
        `),
        balloon([292, 236, 54], ENVELOPE_PATTERNS.stripes, '#e23a5a', '#fffbe8'),
        balloon([676, 268, 38], ENVELOPE_PATTERNS.rings, '#2f7fa8', '#fffbe8'),
        paint('land stubble -20 366, 180 376, 400 372, 640 378, 800 336, 980 366'),
        houses('784 350 34 24, 822 352 32 26, 812 346 22 40, 752 362 36 22, 850 364 36 24', ADOBE, TILES),
        houses('796 372 38 22, 716 378 34 20, 890 380 42 24, 840 388 46 26', ADOBE, TILES),
        paint(`
            heap cypress 736 354 6 23, 776 358 7 27, 790 364 5 21, 940 355 9 36, 958 365 7 28
            heap olive 60 372 22 20, 190 376 14 12, 214 374 18 16, 640 378 14 12, 664 376 18 16
        `),
        rect(0, 390, 960, 250, 0, linearAt(300, 390, 400, 640, '#d8a088', '#7a5a7a 30%', '#4a3a5a')),
        Array.from({ length: 20 }, (_, i) => lavender((i / 19) ** 1.5)),
        paint(`
            limb bark 352 464 5, 350 440 4, 356 410 3; 355 440 3, 372 412 2
            heap olive 376 408 30 28, 338 400 32 30, 360 380 34 32, -20 410 60 60, 24 404 36 36
        `),
        disc(120, 330, 420, halo('#ffd89a90', '#ffb88a40 50%', '#ffb88a00')),
        disc(150, 262, 40, halo('#fffbe0', '#fffbe0 76%', '#fff0b000')),
        blurred(9, line('M550 540h220', '#2a1a4a80', 34)),
        person([806, 540, 100], '#8a7ab0 #c8b0c8 #f4e4d0 #fffbf0', { hat: STRAW, skirt: 19 }),
        balloon([105, 110, 120], ENVELOPE_PATTERNS.belt, '#2a9a98', '#fffbe8', '#ffd02f'),
        balloon([540, 176, 320], diagonal, '#d82a44', '#f46a2a', '#ffb82a', '#ffe4b0'),
        paint(`
            limb bark 980 30 5, 900 20 4, 800 60 2; 900 24 4, 866 70 3, 850 110 2
            heap olive 940 20 60 36, 870 14 50 26, 816 54 40 20, 856 96 30 20, 930 74 44 24
        `),
        birds('250 140 .3 -6, 272 160 .34, 300 164 .3 6, 290 178 .28 -8, 318 186 .32', '#4a2a5a #6a4a70'),
        wall(),
        poppies('444 548 15, 500 590 21, 462 606 14, 902 566 13, 872 604 19, 934 612 23'),
    );
}
