import {
    SHADE,
    at,
    bitmapFont,
    boards,
    boxShadow,
    clip,
    clipped,
    disc,
    down,
    figure,
    halo,
    keyLight,
    lettering,
    line,
    linearAt,
    medal,
    paper,
    path,
    picture,
    place,
    recoloured,
    rect,
    shadowed,
    star,
    starPlace,
} from '#workshop';
import { ICONS } from './icons.mjs';
import { kestrel } from './kestrel.mjs';

const ASCII = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');

// Bonus texts: reward colours from top to bottom inside a dark rim.
const Playtime = bitmapFont('Playtime', {
    font: 'Quicksand-Bold',
    size: 96,
    characters: ASCII,
    margin: 12,
    spacing: 3,
    picture,
    draw: (shape, { top, base }) => {
        const reward = linearAt(0, top, 0, base, '#fff3a0', '#ffd02f 45%', '#f39a12');
        return [
            at(2, 3, line(shape, '#0d416159', 17)),
            line(shape, '#0d4161', 17),
            line(shape, reward, 3),
            path(shape, reward),
        ];
    },
});

const stars = count =>
    picture(
        136,
        44,
        [24, 68, 112].map((x, i) => (i < count ? star(x, 21, 37) : starPlace(x, 21, 37))),
    );

// Three-slices, 24 high: 12 units at each end keep their shape.
const gauge = (...colours) =>
    picture(
        48,
        24,
        [
            rect(0, 0, 48, 24, 12, down(...colours)),
            rect(4, 3.5, 40, 6, 3, '#ffffff', { opacity: 0.45 }),
            rect(0, 0, 48, 24, 12, down('#00000000 60%', `${SHADE}50`)),
        ],
        { edge: 'repeat' },
    );

// Nine-slices, 120 x 120: 44 units at each side keep their shape; 12 of them are room for the shadow.
const box = (...content) => picture(120, 120, content, { edge: 'repeat' });
const sheetLight = corner => [
    rect(12, 12, 96, 96, corner, linearAt(0, 12, 0, 54, '#ffffff1a', '#ffffff00')),
    rect(12, 12, 96, 96, corner, linearAt(0, 76, 0, 108, `${SHADE}00`, `${SHADE}2e`)),
    rect(13, 13, 94, 94, corner - 1, 'none', { stroke: '#fff', 'stroke-width': 2, 'stroke-opacity': 0.22 }),
];

const ray = (turn, length, width) => {
    const arm = (x, y) => `C${x * width} ${y * width} ${x * width} ${y * width}`;
    return place(
        { turn },
        path(
            `M0 ${-length}${arm(1, -1)} ${length} 0${arm(1, 1)} 0 ${length}${arm(-1, 1)} ${-length} 0${arm(-1, -1)} 0 ${-length}z`,
            '#fffbe8',
        ),
    );
};
const twinkle = time => {
    const size = Math.sin(time * Math.PI) ** 0.7;
    return picture(
        64,
        64,
        place(
            { x: 32, y: 32, scale: +size.toFixed(3) + 0.001, turn: time * 90 },
            disc(0, 0, 30, halo('#fff3a0c0', '#ffd02f60 40%', '#ffd02f00')),
            ray(0, 30, 2.4),
            ray(45, 17, 2),
            disc(0, 0, 5, '#fff'),
        ),
    );
};

// A hand that presses: it comes down, a ring runs outward, it rises.
const touching = time => {
    const pressed = Math.max(0, Math.sin(time * Math.PI * 2 - 0.6)),
        ring = time > 0.3 ? (time - 0.3) / 0.7 : 0;
    return picture(
        128,
        128,
        [
            ring
                ? disc(54, 32, 8 + ring * 20, 'none', {
                      stroke: '#fffbe8',
                      'stroke-width': 4 * (1 - ring),
                      opacity: 1 - ring,
                  })
                : '',
            place(
                { x: 18, y: 26 - pressed * 6 },
                shadowed(
                    { x: 3 + 3 * (1 - pressed), y: 6 + 5 * (1 - pressed), alpha: 0.35 },
                    figure('backhand-index-pointing-up', {
                        size: 92,
                        scale: [1, 1 - pressed * 0.04],
                        about: [64, 128],
                    }),
                ),
            ),
        ],
        { density: 1 },
    );
};

const mark = (x, y, colours, ...drawn) =>
    picture(
        96,
        96,
        shadowed(
            { x: 2, y: 4, blur: 3, alpha: 0.45 },
            disc(x, y, 40, down(...colours)),
            disc(x, y, 37.5, 'none', { stroke: '#fffbe8', 'stroke-width': 3, opacity: 0.65 }),
            drawn,
        ),
    );

const rank = no =>
    picture(28, 28, [
        disc(14, 14, 13, '#fff'),
        lettering(no, { x: 14, y: 21, size: 19, font: 'Lato-Black', fill: '#143f3a' }),
    ]);

export const MainAssets = {
    ...Playtime,
    paper: picture(256, 256, paper(), { edge: 'repeat' }),
    wood6: picture(512, 512, boards(), { edge: 'repeat' }),
    workshop: picture(
        40,
        40,
        [
            rect(0, 0, 40, 40, 6, '#a9682f'),
            rect(1.5, 1.5, 37, 37, 5, down('#f3c987', '#d9995060 30%', '#b8743a')),
            rect(6, 6, 28, 28, 2.5, '#7e4718'),
            rect(7.5, 8, 26.5, 26, 2, '#f5deae'),
        ],
        { edge: 'repeat' },
    ),

    icon_logo: picture(204, 60, [
        kestrel(-2, 1, 58),
        shadowed(
            { x: 1.5, y: 2.5, blur: 1.5, alpha: 0.55 },
            lettering('Kestrel', { x: 65, y: 43.5, size: 39.5, align: 'left' }),
        ),
    ]),
    kestrel: picture(256, 256, kestrel(0, 0, 256)),
    app_icon: picture(
        128,
        128,
        clipped(
            rect(0, 0, 128, 128, 28, '#000'),
            place({ scale: 0.5 }, recoloured('0 0 0 0 0 0 .44 0 0 0 0 0 .73 0 0 0 0 0 1 0', boards())),
            disc(46, 36, 90, halo('#ffffff60', '#ffffff00')),
            shadowed({ x: 3, y: 5, alpha: 0.45 }, kestrel(10, 11, 106)),
        ),
        { density: 2 },
    ),
    ...ICONS,
    icon_close: picture(64, 64, [
        disc(32, 32, 27, '#000', { opacity: 0.38 }),
        line('M23 24.5L41 42.5M41 24.5L23 42.5', '#000', 7, { 'stroke-opacity': 0.3 }),
        line('M23 23L41 41M41 23L23 41', '#fff', 6.5),
    ]),
    icon_preloader: picture(
        96,
        96,
        Array.from({ length: 9 }, (_, i) =>
            place(
                { x: 48, y: 48, turn: i * 40 },
                disc(0, -34, 4 + i * 0.62, '#fffbe8', { opacity: 0.15 + i * 0.1 }),
            ),
        ),
    ),

    icon_unfinished: stars(0),
    icon_easy: stars(1),
    icon_normal: stars(2),
    icon_hard: stars(3),
    icon_complete: picture(32, 32, shadowed({ x: 1, y: 2, blur: 1.2 }, star(16, 15.4, 28, false))),
    icon_stars_indicator: picture(32, 32, star(16, 15, 29)),
    icon_challenge: picture(48, 56, [
        path('M13 30L8 54L18 49L24 54L30 49L40 54L35 30z', down('#ef5a3c', '#b03324')),
        medal(4, 0, 'gold', 40),
    ]),
    icon_perfect: picture(
        150,
        44,
        shadowed(
            { x: 1, y: 3, blur: 2 },
            path('M2 14L26 10V38L2 42L10 28zM148 14L124 10V38L148 42L140 28z', '#b03324'),
            path('M18 4Q75 -3 132 4V34Q75 27 18 34z', down('#ff7d52', '#e2482b')),
            lettering('PERFECT', { x: 75, y: 24.5, size: 20, font: 'Lato-Black', fill: '#fffbe8' }),
        ),
    ),
    ...Object.fromEntries(
        ['bronze', 'silver', 'gold', 'diamond'].flatMap(metal => [
            [`icon_${metal}`, picture(56, 58, medal(1, 0, metal, 54))],
            [`icon_${metal}_small`, picture(50, 50, medal(0.5, 0, metal))],
        ]),
    ),
    rank_1: rank('1'),
    rank_2: rank('2'),
    rank_3: rank('3'),

    guage_back: picture(
        48,
        24,
        [rect(0, 0, 48, 24, 12, '#031d1b'), rect(0, 0, 48, 24, 12, down('#00000080', '#00000000 60%'))],
        { edge: 'repeat' },
    ),
    guage_normal: gauge('#d9e65a', '#b9c825 50%', '#98a71a'),
    guage_full: gauge('#fff3a0', '#ffd02f 45%', '#f39a12'),
    ...clip('twinkle', 20, twinkle),
    regression_arrow: picture(200, 56, [
        path(
            'M6 31L142 24V6Q143 1 149 3L195 25Q199 28 195 31L149 53Q143 55 142 50V35L10 38Q2 36 6 31z',
            '#fff',
        ),
        path('M8 33L142 31V50Q143 55 149 53L195 31Q198 29 196 27L142 31L10 34z', '#000', { opacity: 0.14 }),
        line('M10 30.5L144 24V8L190 27', '#fff', 2, { opacity: 0.6 }),
    ]),
    ...clip('touching', 8, touching),
    icon_correct: mark(48, 45, ['#8fd34a', '#4c9a1f'], line('M30 46L43 59L67 32', '#fffbe8', 11)),
    icon_wrong: mark(48, 45, ['#ff7d5a', '#c43325'], line('M34 31L62 59M62 31L34 59', '#fffbe8', 11)),

    // Laid over or under flat faces of any colour: what makes a key a key, a sheet a sheet.
    key_shadow: box(boxShadow(12, 10, 96, 96)),
    key_light: box(keyLight(12, 10, 96, 96)),
    sheet_shadow: box(boxShadow(12, 12, 96, 96, 14)),
    sheet_light: box(sheetLight(14)),
    glow: picture(128, 128, disc(64, 64, 64, halo('#ffffff', '#ffffff90 30%', '#ffffff28 65%', '#ffffff00'))),
};
