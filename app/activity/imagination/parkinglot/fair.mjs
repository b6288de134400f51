// The fair round its car park, from above: at the left a carousel, a stall and balloons, at the right the road home.
// The car park doesn't hide them, not even on a phone. No tree stands where the pink car drives off to the right.

import {
    SHADE,
    blurred,
    bush,
    darker,
    disc,
    figure,
    flowerHead,
    halo,
    lighter,
    line,
    linearAt,
    oval,
    path,
    place,
    radialAt,
    random,
    rect,
    reuse,
    table,
    tonesOf,
    wideBackground,
    wideGlow,
    wideRect,
} from '#workshop';

const CREAM = '#fff3d8',
    SKY = '#2f8cf0',
    SUN = '#ffc02e',
    CORAL = '#f0502e',
    MINT = '#2fc0a4',
    VIOLET = '#9a5cf0';

const onCircle = (angle, radius) =>
    [Math.cos(angle), Math.sin(angle)].map(part => +(part * radius).toFixed(1));
const ringOf = (count, draw) => Array.from({ length: count }, (_, i) => draw((i / count) * 2 * Math.PI, i));

// A round roof of striped cloth around (0, 0).
const roof = (r, colours, panels) => [
    blurred(r * 0.08, disc(r * 0.1, r * 0.18, r, SHADE, { opacity: 0.6 })),
    ringOf(panels, (from, i) =>
        path(
            `M0 0L${onCircle(from, r)}A${r} ${r} 0 0 1 ${onCircle(from + (2 * Math.PI) / panels, r)}z`,
            colours[i % colours.length],
        ),
    ),
    disc(0, 0, r, radialAt(-r * 0.4, -r * 0.45, r * 1.6, '#ffffff70', '#ffffff00 40%', '#7a104a90')),
];
const bulbs = (r, count) =>
    ringOf(count, angle => {
        const [x, y] = onCircle(angle, r);
        return [disc(x, y, 11, halo('#fff3a0c0', '#ffe27a00')), disc(x, y, 4, '#fffbe0')];
    });
const knob = (x, y, r, colour) =>
    disc(x, y, r, radialAt(x - r * 0.35, y - r * 0.35, r * 1.5, ...tonesOf(colour, 0.7, 0.3)));

// A cup to sit in, with a wheel to turn it.
const cup = ([x, y], turn, colour) =>
    place(
        { x, y },
        disc(3, 6, 33, SHADE, { opacity: 0.4 }),
        disc(0, 0, 33, '#fffbe8'),
        place({ turn }, line('M20 -9Q40 -12 38 2Q36 12 20 9', darker(colour, 0.15), 7)),
        disc(0, 0, 26, radialAt(-10, -12, 40, ...tonesOf(colour))),
        disc(0, 0, 18, darker(colour, 0.6)),
        disc(0, 0, 9, SUN),
    );
const carousel = (x, y) =>
    place(
        { x, y, scale: 0.9 },
        disc(0, 0, 210, halo('#ffe27ab0', '#ffd05a50 55%', '#ffd05a00')),
        blurred(12, disc(14, 22, 134, SHADE, { opacity: 0.75 })),
        disc(0, 0, 138, '#c9402e'),
        disc(0, 0, 126, radialAt(-50, -60, 210, '#8fe8e0', '#2fa8b4 55%', '#156a86')),
        bulbs(132, 24),
        ringOf(7, (angle, i) =>
            cup(onCircle(angle + 0.3, 88), i * 80, [SUN, CORAL, SKY, '#ff9a2e', VIOLET, MINT, CORAL][i]),
        ),
        roof(50, [CORAL, CREAM], 12),
        knob(0, 0, 11, SUN),
    );

// A stall whose awning hangs over a counter with sweets.
const stall = (x, y) =>
    place(
        { x, y },
        blurred(9, rect(-90, -48, 204, 150, 10, SHADE, { opacity: 0.7 })),
        rect(-100, 6, 200, 76, 8, linearAt(0, 6, 0, 82, '#8a4a2c', '#d98a4e 60%', '#7a3c2c')),
        ['popcorn', 'soft-ice-cream', 'lollipop'].map((sweet, i) =>
            figure(sweet, { x: -92 + i * 62, y: 16, size: 62 }),
        ),
        blurred(4, rect(-100, 4, 200, 24, 6, SHADE, { opacity: 0.55 })),
        Array.from({ length: 8 }, (_, i) =>
            path(
                `M${-108 + i * 27} -62h27V10a13.5 13.5 0 0 1 -27 0z`,
                linearAt(
                    0,
                    -62,
                    0,
                    24,
                    ...[0.4, 0.05].map(share => lighter(i % 2 ? CREAM : SKY, share)),
                    darker(i % 2 ? CREAM : SKY, 0.22),
                ),
            ),
        ),
        rect(-108, -66, 216, 8, 4, '#ffffff'),
    );

// Balloons float high: their shadow lies far off.
const balloons = (x, y) => {
    const bunch = table('-44 -6 35, 40 -22 36, -6 -44 38, 4 20 37, 56 36 31, -46 52 30');
    return place(
        { x, y },
        blurred(
            7,
            bunch.map(([left, top, r]) => disc(left + 26, top + 40, r, SHADE, { opacity: 0.42 })),
        ),
        bunch.map(([left, top, r], i) => {
            const colour = [SKY, SUN, CORAL, MINT, VIOLET, SUN][i];
            return [
                disc(left, top, r, radialAt(left - r * 0.3, top - r * 0.35, r * 1.4, ...tonesOf(colour))),
                oval(left - r * 0.36, top - r * 0.42, r * 0.24, r * 0.16, '#ffffff', { opacity: 0.9 }),
            ];
        }),
    );
};

// Flags on a cord from post to post.
function bunting([x, y], [toX, toY], sag, colours) {
    const pointAt = fraction => [
            x + (toX - x) * fraction,
            y + (toY - y) * fraction + Math.sin(fraction * Math.PI) * sag,
        ],
        flags = draw =>
            colours.map((colour, i) => {
                const [flagX, flagY] = pointAt((i + 0.5) / colours.length);
                return draw(`M${flagX - 14} ${flagY}h28l-14 29z`, colour);
            });
    return [
        place(
            { x: 12, y: 24 },
            blurred(
                3,
                flags(flag => path(flag, SHADE, { opacity: 0.45 })),
            ),
        ),
        line(`M${Array.from({ length: 13 }, (_, i) => pointAt(i / 12)).join('L')}`, CREAM, 3.5),
        flags(path),
        [pointAt(0), pointAt(1)].map(([postX, postY]) => [
            line(`M${postX} ${postY}l16 30`, SHADE, 9, { opacity: 0.4 }),
            knob(postX, postY, 11, SUN),
        ]),
    ];
}

const mownLawn = [
    rect(0, 0, 1280, 960, 0, '#5a8a39'),
    Array.from({ length: 8 }, (_, i) => rect(i * 160, 0, 80, 960, 0, '#669a41')),
];

const road = [
    blurred(7, rect(1150, -20, 172, 1000, 0, SHADE, { opacity: 0.5 })),
    rect(1152, -20, 164, 1000, 0, linearAt(1152, 0, 1316, 0, '#ffe9c0', '#e8c48e')),
    rect(1166, -20, 136, 1000, 0, linearAt(1166, 0, 1302, 900, '#5a6390', '#363d64')),
    line('M1234 -10V970', SUN, 9, { 'stroke-dasharray': '54 42', 'stroke-linecap': 'butt' }),
];

const chance = random(4);
const tree = ([x, y, r]) => bush(x, y, r, '#5fbf4a', chance);

const daisy = reuse(
    disc(2, 4, 11, SHADE, { opacity: 0.3 }),
    place({ scale: 0.86 }, flowerHead(8, '#ffffff', SUN)),
);
// Patches of daisies, which the mower has spared.
const daisies = table('196 236, 340 812, 1080 290, 1070 690, 800 812, 210 640, 1090 500, 1362 520').map(
    ([x, y]) =>
        Array.from({ length: 7 }, () =>
            place(
                {
                    x: x + chance.between(-40, 40),
                    y: y + chance.between(-22, 22),
                    scale: chance.between(0.7, 1.15),
                },
                daisy,
            ),
        ),
);

export const fair = wideBackground(
    mownLawn,
    wideGlow(60, 300, 620, '#e8ff4a', 0.36),
    wideRect(radialAt(420, 360, 1080, '#12300c00 40%', '#12300cc0')),
    daisies,
    // Bare ground, where many feet have been.
    path('M-220 190Q60 170 136 300T152 560T128 800T60 980H-220z', '#fff0b8', { opacity: 0.5 }),
    path(
        'M-220 200Q54 180 128 304T144 560T120 798T50 980H-220z',
        linearAt(-100, 180, 100, 900, '#ffd68a', '#e8a860 50%', '#b87848'),
    ),
    road,
    table('1358 212 46, 1366 318 50, 1368 800 38').map(tree),
    stall(-6, 586),
    balloons(-8, 742),
    carousel(-12, 338),
    bunting([-124, 494], [110, 494], 16, [SUN, CORAL, CREAM, MINT, SUN, SKY, CREAM]),
);
