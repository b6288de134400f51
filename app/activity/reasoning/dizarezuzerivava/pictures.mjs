import {
    LIGHT,
    blurred,
    clip,
    darker,
    disc,
    down,
    explosion,
    falling,
    glow,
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
    random,
    rect,
    shadowed,
    slant,
    town,
    tray,
    whole,
} from '#workshop';

const FUSE = '#ffe14a',
    LAMP = '#ffc95c',
    ROOF = '#3f3a68';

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

// The town sleeps: dark fronts, a lamp here and there, and a clock tower. The first and the last house end at the picture's
// edge, beyond which the street goes on mirrored.
function fronts() {
    const chance = random(21),
        houses = [];
    for (let x = 0; x < 1280;) {
        const left = 1280 - x,
            wide = left < 220 ? left : Math.round(chance.between(92, 150)),
            top = 668 - 70 * ((x + wide / 2 - 640) / 640) ** 2 + chance.between(-26, 26),
            high = chance.between(38, 62),
            wall = chance.pick(['#123a5a', '#0f3450', '#17415f']);
        const windows = Array.from({ length: 12 }, (_, i) => {
            const isLit = chance() < 0.42,
                [wx, wy] = [x + wide * (0.17 + 0.26 * (i % 3)), top + 18 + 54 * Math.floor(i / 3)];
            return [
                isLit ? disc(wx + 8, wy + 12, 34, halo(`${LAMP}70`, `${LAMP}00`)) : '',
                rect(wx, wy, wide * 0.15, 26, 3, isLit ? down('#fff0b0', LAMP) : '#0c2c44'),
            ];
        });
        houses.push(
            rect(x + wide * 0.7, top - high * 1.2, 13, high, 2, darker(ROOF, 0.2)),
            rect(
                x,
                top,
                wide,
                960 - top,
                0,
                linearAt(x, 0, x + wide, 0, lighter(wall, 0.14), darker(wall, 0.2)),
            ),
            path(
                `M${x} ${top + 3}L${x + 16} ${top - high}H${x + wide - 16}L${x + wide} ${top + 3}z`,
                linearAt(x, top - high, x + wide, top, lighter(ROOF, 0.24), darker(ROOF, 0.12)),
            ),
            windows,
        );
        x += wide;
    }
    return houses;
}
const tower = [
    rect(146, 470, 92, 400, 0, linearAt(146, 0, 238, 0, '#34698a', '#153c58')),
    path('M136 474L192 352L248 474z', linearAt(136, 380, 248, 470, '#6a5a86', '#2c2b50')),
    disc(192, 524, 90, halo(`${LAMP}90`, `${LAMP}00`)),
    disc(192, 524, 33, '#12324a'),
    disc(192, 524, 28, halo('#fffbe0', '#ffe9a0 70%', LAMP)),
    line('M192 524V506M192 524L203 531', '#3a2c4a', 4),
];
const beam = (x, from, to) =>
    path(
        `M${x - 5} 700L${from} 60H${to}L${x + 5} 700z`,
        falling(60, 700, '#fff3c000', '#fff3c060 30%', '#fff3c0d0'),
    );

const [sky, clouds, ...distance] = town({ time: 'night', hue: -26 });
const watch = [
    sky,
    whole(falling(100, 640, '#04304ee0', '#0a5a8090 45%', '#0a5a8000')),
    clouds,
    glow(420, 640, 520, '#ffb45c', 0.5),
    blurred(5, beam(330, 60, 190), beam(560, 640, 800)),
    distance,
    whole(falling(520, 800, '#0a345000', '#0a3450b0')),
    place({ scale: 0.82, about: [192, 700] }, tower),
    fronts(),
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
    town: picture(1280, 960, watch, { density: 1.2 }),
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
