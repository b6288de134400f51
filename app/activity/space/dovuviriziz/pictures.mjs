import {
    LIGHT,
    darker,
    disc,
    down,
    furniture,
    lighter,
    line,
    mix,
    oval,
    path,
    picture,
    random,
    rect,
    room,
    series,
    slant,
    wideBackground,
    windowLight,
} from '#workshop';

const [WIDTH, HEIGHT] = [128, 64];

// What runs down from the icing: eight drops, so that the last joins the first.
const DROPS = [9, 17, 7, 14, 20, 8, 16, 11];
const icing = (from, colour) => {
    const step = WIDTH / DROPS.length;
    const edge = DROPS.map(long => `c0 ${long * 1.3} -${step} ${long * 1.3} -${step} 0`).join('');
    const drawn = `M0 0H${WIDTH}V${from}${edge}z`;
    return [
        path(drawn, darker(colour, 0.45), { transform: 'translate(0 3)', opacity: 0.28 }),
        path(drawn, down(lighter(colour, 0.5), `${colour} 45%`, darker(colour, 0.1))),
        rect(0, 0, WIDTH, 3, 0, LIGHT, { opacity: 0.55 }),
        DROPS.map((long, i) =>
            line(`M${WIDTH - (i + 0.64) * step} ${from - 2}v${long * 0.45}`, LIGHT, 2.6, { opacity: 0.5 }),
        ),
    ];
};

// Sponge, a filling with fruit in it, sponge, and icing. Seamless sideways.
const layer = ([sponge, filling, fruit, top], i) => {
    const chance = random(i + 3);
    const crumbs = Array.from({ length: 26 }, () =>
        oval(chance.between(3, 125), chance.between(24, 61), 1.7, 1.2, darker(sponge, 0.3), { opacity: 0.4 }),
    );
    return picture(
        WIDTH,
        HEIGHT,
        [
            rect(0, 0, WIDTH, HEIGHT, 0, down(lighter(sponge, 0.25), sponge, darker(sponge, 0.12))),
            crumbs,
            rect(0, 41, WIDTH, 11, 0, down(lighter(filling, 0.4), filling)),
            rect(0, 52, WIDTH, 1.6, 0, darker(sponge, 0.5), { opacity: 0.35 }),
            [16, 48, 80, 112].map((x, k) => [
                disc(x, 46.5, 5.4, darker(fruit, 0.2)),
                disc(x - 0.6, 45.9, 4.6, k % 2 ? fruit : mix(fruit, '#ffffff', 0.16)),
                disc(x - 2, 44.3, 1.4, LIGHT, { opacity: 0.8 }),
            ]),
            icing(9, top),
            rect(0, HEIGHT - 2, WIDTH, 2, 0, darker(sponge, 0.5), { opacity: 0.45 }),
        ],
        { edge: 'repeat' },
    );
};

const FLAVOURS = [
    // sponge, filling, fruit, icing
    ['#f6d58e', '#fff6e0', '#d6294a', '#ff9db4'], // strawberry
    ['#8a5233', '#f7dfb8', '#d6294a', '#5a2f20'], // chocolate
    ['#ffe27a', '#fffbe8', '#f39a12', '#fff8e6'], // lemon
    ['#d9b3e8', '#fff2fb', '#4a4fa8', '#9a6ad0'], // blueberry
    ['#b7d878', '#fffbe0', '#d6294a', '#6fb56a'], // pistachio
];

// A porcelain stand with a red ribbon.
const dish = [
    path(
        'M206 62C206 46 236 40 240 16H272C276 40 306 46 306 62z',
        slant('#ffffff', '#dfe9ee 55%', '#9fb6c2'),
    ),
    rect(176, 55, 160, 9, 4.5, down('#ffffff', '#b9cbd5')),
    path('M6 12Q20 30 90 30H422Q492 30 506 12z', down('#dbe6ec', '#a5bac6')),
    rect(0, 0, 512, 15, 7.5, down('#ffffff', '#f3f8fa 60%', '#c6d6de')),
    line('M16 19.5H496', '#d6294a', 4, { opacity: 0.9 }),
];

const SHOP = {
    hue: 125,
    fullness: 1.7,
    things: 'birthday-cake cupcake pie doughnut custard pancakes'.split(' '),
    blur: 4.5,
};

export const DovuVirizizAssets = {
    full_bg: wideBackground(
        [room({ ...SHOP, furnished: false }), rect(0, 0, 1280, 960, 0, '#0a6f5c', { opacity: 0.42 })],
        furniture({ ...SHOP, fullness: 0.9 }),
        windowLight({ strength: 0.8 }),
    ),
    dish: picture(512, 64, dish),
    ...series('cake', FLAVOURS, layer, 0),
};
