import {
    LIGHT,
    clip,
    darker,
    disc,
    down,
    explosion,
    halo,
    keyLight,
    lettering,
    lighter,
    line,
    linearAt,
    path,
    picture,
    place,
    radialAt,
    rect,
    shadowed,
    slant,
    town,
    tray,
} from '#workshop';

const FUSE = '#ffe14a';

// Dark and plain where its number stands.
const bomb = () => [
    shadowed(
        { x: 2, y: 4, blur: 3, alpha: 0.5 },
        rect(50, 30, 28, 26, 6, slant('#d9a441', '#8a5a1c')),
        disc(64, 94, 50, radialAt(44, 68, 80, '#4f7f98', '#23495f 34%', '#123145 72%', '#0b2438')),
    ),
    line('M23 74Q31 55 50 49', '#cfeaf4', 5, { opacity: 0.55 }),
    line('M80 137Q104 126 110 101', '#3f86a6', 3, { opacity: 0.7 }),
    line('M64 30Q64 16 78 17T92 12', '#d8c7a0', 5),
    disc(94, 12, 12, halo('#ffffff', `${FUSE} 40%`, '#ff8a1f00')),
    line('M94 2V7M94 17V22M84 12H88M100 12H104', FUSE, 2.5),
];

// Cobbles in moonlight, seamless sideways.
const street = () => [
    rect(0, 0, 64, 64, 0, '#0e3346'),
    [0, 1, 2].map(row =>
        [-1, 0, 1, 2].map(col =>
            rect(
                col * 32 + (row % 2) * 16 + 1.5,
                5 + row * 20,
                29,
                17.5,
                7,
                down(lighter('#3f7890', 0.16 - row * 0.06), darker('#3f7890', 0.3 + row * 0.1)),
            ),
        ),
    ),
    rect(0, 0, 64, 5, 0, down('#8fc0d2', '#4d8298')),
];

const CASE = '#f0dfb8';
const KEY = { x: 27, y: 207, stepX: 70, stepY: 68 };
const calculator = () => [
    shadowed(
        { x: 4, y: 7, blur: 6, alpha: 0.45 },
        rect(6, 4, 308, 484, 30, slant('#fbf0d2', CASE, '#d8bf8c')),
    ),
    keyLight(6, 4, 308, 484, 30, 10),
    tray(96, 34, 144, 40, '#5a3a44', 8),
    [0, 1, 2, 3].map(i =>
        rect(101 + i * 34, 39, 32, 30, 3, linearAt(0, 39, 0, 69, '#8a5a66', '#5c3442 55%', '#74434f')),
    ),
    tray(34, 96, 256, 96, '#17516b', 16),
    rect(40, 102, 244, 84, 12, down('#0c3a50', '#11506c')),
    path('M44 112Q44 104 54 104H190L150 184H54Q44 184 44 176z', LIGHT, { opacity: 0.06 }),
    // Where a key is missing, its place is seen.
    Array.from({ length: 16 }, (_, i) =>
        tray(
            KEY.x + 3 + (i % 4) * KEY.stepX,
            KEY.y + 3 + Math.floor(i / 4) * KEY.stepY,
            56,
            54,
            '#fff0cc',
            14,
        ),
    ),
];

const calculatorKey = (colour, ...sign) =>
    picture(64, 62, [
        rect(1, 1, 60, 58, 14, colour),
        keyLight(1, 1, 60, 58, 14, 7),
        shadowed({ x: 1, y: 2, blur: 1, alpha: 0.4 }, sign),
    ]);
const digit = number =>
    calculatorKey(
        '#2c7796',
        lettering(number, { x: 31, y: 40, size: 38, font: 'Lato-Black', fill: '#ffffff' }),
    );
const sign = (colour, d) => calculatorKey(colour, place({ x: 31, y: 27 }, line(d, '#ffffff', 6)));

export const DizareZuzerivavaAssets = {
    town: picture(1280, 960, town({ time: 'night', hue: -26 })),
    texture_ground: picture(64, 64, street(), { edge: 'repeat' }),
    item_bomb: picture(128, 152, bomb()),
    ...clip('explosion', 8, time => picture(128, 128, explosion(64, 64, 62, 0.08 + time * 0.9))),
    item_calculator: picture(324, 500, calculator()),
    ...Object.fromEntries(Array.from({ length: 10 }, (_, i) => [`digit_${i}`, digit(i)])),
    key_add: sign('#e08a1e', 'M-12 0H12M0 -12V12'),
    key_subtract: calculatorKey('#e08a1e', rect(16, 24, 30, 6, 3, '#ffffff')),
    key_multiply: sign('#e08a1e', 'M-9 -9L9 9M-9 9L9 -9'),
    key_divide: sign('#e08a1e', 'M-12 0H12M0 -11V-10.9M0 11V11.1'),
    key_clear: calculatorKey(
        '#7d4a63',
        lettering('C', { x: 31, y: 39, size: 34, font: 'Lato-Black', fill: '#ffffff' }),
    ),
    key_run: sign('#f1693c', 'M-11 -6H11M-11 6H11'),
};
