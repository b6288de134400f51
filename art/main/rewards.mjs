// The rewards of a month: stars, a cup, a ribbon, and medals that stand on the gauge or hang from a shelf.

import {
    LIGHT,
    SHADE,
    at,
    blurred,
    disc,
    figure,
    halo,
    lettering,
    line,
    linearAt,
    mix,
    oval,
    path,
    picture,
    place,
    radialAt,
    rect,
    star,
    starPlace,
} from '#workshop';

// Four shades of each metal, from gleam to dark, and the colour of the medal's enamel and ribbon. Medals are shown
// grey until they are won; by its coloured enamel, a silver medal that is won differs from one that isn't.
const METAL_COLOURS = {
    bronze: ['#ffe0bd', '#e89352', '#a9561f', '#652c0b', '#2f9c8d'],
    silver: ['#ffffff', '#d3dce5', '#8d9aa9', '#4a5663', '#2b7fd0'],
    gold: ['#fff8c4', '#ffcb36', '#dc8d0b', '#824600', '#e2482b'],
    diamond: ['#ffffff', '#b6ecff', '#3fa5e4', '#0f4f94', '#a0156d'],
};

const polarPoint = (angle, radius) =>
    `${(Math.sin(angle) * radius).toFixed(2)} ${(-Math.cos(angle) * radius).toFixed(2)}`;

// The edge of a coin: `count` round bumps, or pointed ones if `isSharp`.
function coinOutline(count, radius, depth, isSharp) {
    const step = Math.PI / count;
    const bumps = Array.from({ length: count }, (_, i) => {
        const valley = polarPoint((2 * i + 1) * step, radius - depth);
        return isSharp
            ? `L${polarPoint(2 * i * step, radius)}L${valley}`
            : `Q${polarPoint(2 * i * step, radius + depth)} ${valley}`;
    });
    return `M${polarPoint(-step, radius - depth)}${bumps.join('')}z`;
}

const COIN_OUTLINES = {
    bronze: 'M0 -24A24 24 0 0 1 0 24A24 24 0 0 1 0 -24z',
    silver: coinOutline(14, 25, 1.7),
    gold: coinOutline(18, 27, 3.6, true),
    diamond: coinOutline(10, 26, 2.6),
};

// A star cut like a gem: the more a face is turned to the light, the brighter it is.
function cutStar(radius, [gleam, light, middle, dark]) {
    const corner = i => polarPoint((i * Math.PI) / 5, i % 2 ? radius * 0.47 : radius);
    const outline = `M${Array.from({ length: 10 }, (_, i) => corner(i)).join('L')}z`;
    const faces = Array.from({ length: 10 }, (_, i) => {
        const lean = i % 2 ? (i + 1) * 36 - 90 : i * 36 + 90,
            share = 0.62 + 0.38 * Math.cos(((lean + 45) * Math.PI) / 180);
        const colour = share > 0.5 ? mix(light, gleam, share * 2 - 1) : mix(middle, light, share * 2);
        return path(`M0 0L${corner(i)}L${corner(i + 1)}z`, colour, { stroke: colour, 'stroke-width': 0.5 });
    });
    return [path(outline, dark, { transform: 'translate(.9 1.6)', opacity: 0.75 }), faces];
}

function cutDiamond([gleam, light, middle, dark]) {
    const outline = 'M-11 -15.5H11L20 -5.5L0 17.5L-20 -5.5z';
    return [
        path(outline, dark, { transform: 'translate(1 1.8)', opacity: 0.7 }),
        path(outline, middle),
        path('M-11 -15.5L-20 -5.5H-9zM0 -15.5L9 -5.5H-9z', gleam),
        path('M-11 -15.5H0L-9 -5.5zM-20 -5.5H-9L0 17.5z', light),
        path('M0 -15.5H11L9 -5.5zM-9 -5.5H9L0 17.5z', mix(light, middle, 0.4)),
        path('M11 -15.5L20 -5.5H9z', mix(light, middle, 0.7)),
        path('M-9 -5.5H0V17.5z', gleam, { opacity: 0.55 }),
        path('M9 -5.5H20L0 17.5z', mix(middle, dark, 0.35)),
        line(outline, gleam, 1, { opacity: 0.8 }),
    ];
}

// A coin around (0, 0), some 50 wide. Each metal has an edge of its own.
function coin(metal) {
    const colours = METAL_COLOURS[metal],
        [gleam, light, middle, dark, enamel] = colours;
    const polish = linearAt(
        -18,
        -22,
        18,
        22,
        gleam,
        `${light} 22%`,
        `${middle} 42%`,
        `${gleam} 55%`,
        `${light} 68%`,
        dark,
    );
    return [
        path(COIN_OUTLINES[metal], dark, { transform: 'translate(.6 1.6)' }),
        path(COIN_OUTLINES[metal], polish, { stroke: gleam, 'stroke-width': 0.9, 'stroke-opacity': 0.7 }),
        disc(0, 0, 19.6, dark, { opacity: 0.5 }),
        disc(0.5, 0.9, 19, gleam, { opacity: 0.75 }),
        disc(
            0,
            0,
            18.6,
            radialAt(7, 10, 32, mix(enamel, LIGHT, 0.22), `${enamel} 40%`, mix(enamel, SHADE, 0.55)),
        ),
        metal === 'diamond' ? cutDiamond(colours) : cutStar(17.4, colours),
        line('M-21 -5A21.6 21.6 0 0 1 -1 -21.6', '#fff', 2.2, { opacity: 0.75 }),
    ];
}

// A medal that stands on the middle of the picture's lower edge.
const standingMedal = (metal, size) =>
    picture(
        size,
        size,
        place(
            { x: size / 2, y: size, scale: size / 56 },
            oval(2, -1.8, 17, 1.8, SHADE, { opacity: 0.5 }),
            at(0, -28.5, coin(metal)),
        ),
    );

const hangingMedal = metal => {
    const ribbon = METAL_COLOURS[metal][4],
        [, light, , dark] = METAL_COLOURS[metal === 'diamond' ? 'silver' : metal];
    return picture(58, 84, [
        blurred(
            1.6,
            path('M16 3H46L38 34H26z', SHADE, { opacity: 0.45 }),
            disc(31, 57, 25, SHADE, { opacity: 0.5 }),
        ),
        path('M13 0H29L42 27L34.5 35z', mix(ribbon, SHADE, 0.45)),
        path('M45 0H29L16 27L23.5 35z', linearAt(0, 0, 0, 35, mix(ribbon, LIGHT, 0.25), ribbon)),
        path('M39.5 0H34L18.4 29.4L21 32.2z', mix(ribbon, LIGHT, 0.78)),
        disc(29, 29.5, 4.4, dark),
        disc(29, 29, 3.3, light),
        place({ x: 29, y: 54.5, scale: 1.05 }, coin(metal)),
    ]);
};

// Three stars, of which `count` are won; the middle star stands higher. When all are won, they glow.
const stars = count =>
    picture(176, 56, [
        count === 3 ? oval(88, 28, 88, 28, halo('#fff3a0b0', '#ffd02f50 55%', '#ffd02f00')) : '',
        [
            [44, 31, 38],
            [88, 27, 44],
            [132, 31, 38],
        ].map(([x, y, size], i) => (i < count ? star(x, y, size) : starPlace(x, y, size))),
    ]);

const RIBBON_TAILS = 'M1 13L26 9V38L1 42L10 27.5zM149 13L124 9V38L149 42L140 27.5z',
    RIBBON_FRONT = 'M18 5Q75 -3 132 5V37Q75 29 18 37z';

const rankBadge = digit =>
    picture(28, 28, [
        disc(14, 14, 13, '#fff'),
        lettering(digit, { x: 14, y: 21, size: 19, font: 'Lato-Black', fill: '#143f3a' }),
    ]);

export const REWARDS = {
    rank_1: rankBadge('1'),
    rank_2: rankBadge('2'),
    rank_3: rankBadge('3'),

    icon_unfinished: stars(0),
    icon_easy: stars(1),
    icon_normal: stars(2),
    icon_hard: stars(3),

    icon_bronze_small: standingMedal('bronze', 60),
    icon_silver_small: standingMedal('silver', 64),
    icon_gold_small: standingMedal('gold', 72),
    icon_diamond_small: standingMedal('diamond', 75),
    icon_stars_indicator: picture(56, 56, [
        disc(28, 28, 28, halo('#fff3a0', '#ffd02f80 60%', '#ffd02f00')),
        star(28, 26, 40),
    ]),

    ...Object.fromEntries(Object.keys(METAL_COLOURS).map(metal => [`icon_${metal}`, hangingMedal(metal)])),
    // A month's shelf: the cup stands on it, the medals hang from it.
    shelf: picture(228, 24, [
        blurred(3, rect(5, 10, 218, 8, 4, SHADE, { opacity: 0.65 })),
        rect(0, 0, 228, 10, 4, linearAt(0, 0, 0, 10, '#ffdfa6', '#d99a55 35%', '#9c5f2b')),
        rect(0, 0, 228, 3, 1.5, LIGHT, { opacity: 0.55 }),
        line('M24 6.4H92M112 5.8H128M150 6.6H204', '#7a431a', 1.1, { opacity: 0.4 }),
    ]),
    icon_challenge: picture(46, 46, [
        disc(23, 23, 23, halo('#ffd02f60', '#ffd02f00')),
        figure('trophy', { x: 1, y: 1, size: 44 }),
    ]),
    icon_perfect: picture(150, 46, [
        blurred(1.5, path(RIBBON_TAILS + RIBBON_FRONT, SHADE, { opacity: 0.5, transform: 'translate(1 3)' })),
        path(RIBBON_TAILS, '#b7301c'),
        path('M18 37L26 33V38zM132 37L124 33V38z', '#6e160a'),
        path(RIBBON_FRONT, linearAt(18, 0, 60, 37, '#ff8f62', '#f1693c 45%', '#d9482a')),
        line('M21 8.6Q75 1 129 8.6M21 33Q75 25.4 129 33', '#ffd02f', 1.6, { opacity: 0.9 }),
        lettering('PERFECT', { x: 75, y: 25.6, size: 20, font: 'Lato-Black', fill: '#8a2410' }),
        lettering('PERFECT', { x: 75, y: 24.4, size: 20, font: 'Lato-Black', fill: '#fffbe8' }),
    ]),
    // Shown instead of the ribbon until the month is perfect: the ribbon's shape, pressed into the sheet.
    perfect_place: picture(150, 46, [
        path(RIBBON_TAILS + RIBBON_FRONT, '#fff', { opacity: 0.14, transform: 'translate(.6 1.4)' }),
        path(RIBBON_TAILS, '#0d3254'),
        path(RIBBON_FRONT, linearAt(0, 0, 0, 37, '#0a2a48', '#113c64')),
    ]),
};
