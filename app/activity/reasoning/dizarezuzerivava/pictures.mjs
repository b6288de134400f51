import {
    LIGHT,
    blurred,
    clip,
    darker,
    disc,
    down,
    explosion,
    downAt,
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
    scatteredStars,
    shadowed,
    slant,
    table,
    tonesOf,
    tray,
    fullRect,
    wideBackground,
    wideGlow,
} from '#workshop';

const SPARK_COLOUR = '#ffe14a',
    LAMPLIGHT_COLOUR = '#ffc95c';

// A bomb, dark and plain where its number stands.
const bomb = () => [
    shadowed(
        { x: 2, y: 4, blur: 3, alpha: 0.5 },
        rect(50, 30, 28, 26, 6, slant('#d9a441', '#8a5a1c')),
        disc(64, 94, 50, radialAt(44, 68, 80, '#4f7f98', '#23495f 34%', '#123145 72%', '#0b2438')),
    ),
    line('M23 74Q31 55 50 49', '#cfeaf4', 5, { opacity: 0.55 }),
    line('M80 137Q104 126 110 101', '#3f86a6', 3, { opacity: 0.7 }),
    line('M64 30Q64 16 78 17T92 12', '#d8c7a0', 5),
    disc(94, 12, 12, halo('#ffffff', `${SPARK_COLOUR} 40%`, '#ff8a1f00')),
    line('M94 2V7M94 17V22M84 12H88M100 12H104', SPARK_COLOUR, 2.5),
];

const chance = random(21);
const window = (x, y, width, height) =>
    chance() < 0.5
        ? [
              disc(
                  x + width / 2,
                  y + height / 2,
                  height * 1.5,
                  halo(`${LAMPLIGHT_COLOUR}80`, `${LAMPLIGHT_COLOUR}00`),
              ),
              rect(x, y, width, height, 3, down('#fff6c8', LAMPLIGHT_COLOUR)),
          ]
        : rect(x, y, width, height, 3, '#10234e');
const house = (x, top, width, wall, roof) => {
    const roofHeight = width * chance.between(0.42, 0.56);
    return [
        rect(x + width * 0.68, top - roofHeight * 1.15, width * 0.12, roofHeight, 2, darker(roof, 0.25)),
        rect(
            x,
            top,
            width,
            960 - top,
            0,
            linearAt(x, 0, x + width, 0, lighter(wall, 0.22), wall, darker(wall, 0.3)),
        ),
        path(
            `M${x - 5} ${top + 4}L${x + width * 0.16} ${top - roofHeight}H${x + width * 0.84}L${x + width + 5} ${top + 4}z`,
            linearAt(x, top - roofHeight, x + width, top, ...tonesOf(roof, 0.32, 0.3)),
        ),
        line(`M${x + width * 0.17} ${top - roofHeight}H${x + width * 0.83}`, lighter(roof, 0.65), 3),
        Array.from({ length: 9 }, (_, i) =>
            window(
                x + width * (0.15 + 0.27 * (i % 3)),
                top + width * (0.16 + 0.44 * Math.floor(i / 3)),
                width * 0.16,
                width * 0.24,
            ),
        ),
    ];
};
// A row of houses that fills the screens of long phones, too. The ground rises from its middle to both ends.
function houseRow(middleTop, size, walls, roofs) {
    const houses = [];
    for (let x = -210; x < 1490;) {
        const width = chance.between(0.85, 1.2) * size,
            top = middleTop - 60 * ((x + width / 2 - 640) / 840) ** 2 + chance.between(-0.2, 0.2) * size;
        houses.push(house(x, top, width, chance.pick(walls), chance.pick(roofs)));
        x += width;
    }
    return houses;
}
const tower = [
    rect(-52, -290, 104, 400, 0, linearAt(-52, 0, 52, 0, '#7a86c8', '#45559e 40%', '#26326e')),
    path('M-66 -286L0 -430L66 -286z', linearAt(-40, -380, 50, -290, '#ff9a6a', '#b84a54 50%', '#6a2a54')),
    disc(0, -232, 110, halo(`${LAMPLIGHT_COLOUR}a0`, `${LAMPLIGHT_COLOUR}00`)),
    disc(0, -232, 40, '#1c2658'),
    disc(0, -232, 34, halo('#fffdf0', '#fff0b8 70%', LAMPLIGHT_COLOUR)),
    line('M0 -232V-255M0 -232L14 -223', '#3a2c4a', 5),
];
const beam = (x, from, to) =>
    path(
        `M${x - 6} 720L${from} 60H${to}L${x + 6} 720z`,
        downAt(60, 720, '#fff3c000', '#fff3c040 30%', '#fff3c0b0'),
    );
const moon = [
    wideGlow(420, 330, 520, '#bfe0ff', 0.7),
    disc(420, 330, 88, radialAt(390, 296, 130, '#fffdf0', '#fff3cc 55%', '#e8cf9c')),
    table('392 300 17, 446 352 22, 452 296 10, 396 372 12').map(([x, y, r]) =>
        disc(x, y, r, '#d8b988', { opacity: 0.45 }),
    ),
];
const stars = scatteredStars(chance, 60, [-190, 110], [1470, 480]);
const night = fullRect(downAt(100, 760, '#12186a', '#2a3aa0 36%', '#6a5ac0 62%', '#f08a8a 88%', '#ffb87a'));
// The town sleeps under a full moon, with searchlights behind its houses.
const sleepingTown = wideBackground(
    night,
    stars,
    moon,
    blurred(4, beam(-40, -260, -110), beam(760, 880, 1050)),
    houseRow(640, 74, ['#3a4a9c', '#44509e', '#364890'], ['#5a4a9c', '#6a4a94']),
    place({ x: 76, y: 740 }, tower),
    houseRow(712, 124, ['#2c5a94', '#5a3f8a', '#2a6c86', '#7a3f6e'], ['#e0643a', '#c0443e', '#93407e']),
);

// Cobbles in moonlight, to be repeated sideways.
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

const CASE_COLOUR = '#f0dfb8';
const KEY_GRID = { x: 27, y: 207, stepX: 70, stepY: 68 };
const calculator = () => [
    shadowed(
        { x: 4, y: 7, blur: 6, alpha: 0.45 },
        rect(6, 4, 308, 484, 30, slant('#fbf0d2', CASE_COLOUR, '#d8bf8c')),
    ),
    keyLight(6, 4, 308, 484, 30, 10),
    tray(96, 34, 144, 40, '#5a3a44', 8),
    [0, 1, 2, 3].map(i =>
        rect(101 + i * 34, 39, 32, 30, 3, linearAt(0, 39, 0, 69, '#8a5a66', '#5c3442 55%', '#74434f')),
    ),
    tray(34, 96, 256, 96, '#17516b', 16),
    rect(40, 102, 244, 84, 12, down('#0c3a50', '#11506c')),
    path('M44 112Q44 104 54 104H190L150 184H54Q44 184 44 176z', LIGHT, { opacity: 0.06 }),
    // A tray for each key, seen where the key is missing.
    Array.from({ length: 16 }, (_, i) =>
        tray(
            KEY_GRID.x + 3 + (i % 4) * KEY_GRID.stepX,
            KEY_GRID.y + 3 + Math.floor(i / 4) * KEY_GRID.stepY,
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
const digitKey = number =>
    calculatorKey(
        '#2c7796',
        lettering(number, { x: 31, y: 40, size: 38, font: 'Lato-Black', fill: '#ffffff' }),
    );
const signKey = (colour, d) => calculatorKey(colour, place({ x: 31, y: 27 }, line(d, '#ffffff', 6)));

export const DizareZuzerivavaAssets = {
    town: sleepingTown,
    texture_ground: picture(64, 64, street(), { edge: 'repeat' }),
    item_bomb: picture(128, 152, bomb()),
    ...clip('explosion', 8, time => picture(128, 128, explosion(64, 64, 62, 0.08 + time * 0.9))),
    item_calculator: picture(324, 500, calculator()),
    ...Object.fromEntries(Array.from({ length: 10 }, (_, i) => [`digit_${i}`, digitKey(i)])),
    key_add: signKey('#e08a1e', 'M-12 0H12M0 -12V12'),
    key_subtract: calculatorKey('#e08a1e', rect(16, 24, 30, 6, 3, '#ffffff')),
    key_multiply: signKey('#e08a1e', 'M-9 -9L9 9M-9 9L9 -9'),
    key_divide: signKey('#e08a1e', 'M-12 0H12M0 -11V-10.9M0 11V11.1'),
    key_clear: calculatorKey(
        '#7d4a63',
        lettering('C', { x: 31, y: 39, size: 34, font: 'Lato-Black', fill: '#ffffff' }),
    ),
    key_run: signKey('#f1693c', 'M-11 -6H11M-11 6H11'),
};
