// A gallery in the evening. Each painting is a figure on a painted background, with four things around it, in front or
// behind, that forgers get wrong.

import {
    GONE,
    SHADE,
    across,
    at,
    candleFlame,
    clipped,
    darker,
    disc,
    down,
    parseEntry,
    downAt,
    figure,
    halo,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    random,
    rect,
    scene,
    shadowed,
    slant,
    thing,
    variedScene,
    fullRect,
    wideBackground,
    wideGlow,
    wideRect,
} from '#workshop';

// A gilded frame, mitred at the corners, with an opening of 440 by 440. Candlelight gleams on its upper left corner.
const frame = () => {
    const side = (points, ...tones) => path(`M${points}z`, linearAt(...tones.shift(), ...tones));
    const litTones = ['#fffbe0', '#f2bb3c 30%', '#a86a14 52%', '#ffe48a 72%', '#8f5610'];
    const shadedTones = ['#6e430c', '#b67a1e 30%', '#e9b040 60%', '#7a4a0e 78%', '#c98f2c'];
    return at(
        20,
        20,
        shadowed(
            { x: 6, y: 14, blur: 8, alpha: 0.75, colour: '#1c040c' },
            side('8 8L512 8L480 40L40 40', [0, 8, 0, 40], ...litTones),
            side('8 8L40 40L40 480L8 512', [8, 0, 40, 0], ...litTones),
            side('512 8L480 40L480 480L512 512', [480, 0, 512, 0], ...shadedTones),
            side('8 512L40 480L480 480L512 512', [0, 480, 0, 512], ...shadedTones),
        ),
        line('M10 510V10H510', '#fffbe0', 4, { opacity: 0.8 }),
        disc(27, 27, 44, halo('#fffbe8', '#fff0b090 30%', '#ffe08a00')),
    );
};

// The background of a painting, in broad strokes of the brush.
const canvas = (light, dark, seed) => {
    const chance = random(seed);
    return picture(440, 440, [
        rect(0, 0, 440, 440, 0, linearAt(60, 0, 380, 440, light, dark)),
        clipped(
            rect(0, 0, 440, 440, 0, '#000'),
            Array.from({ length: 46 }, (_, i) =>
                line(
                    `M${chance.between(-60, 360)} ${i * 10}q${chance.between(40, 90)} ${chance.between(-16, 16)} ${chance.between(110, 220)} ${chance.between(-10, 10)}`,
                    chance.pick([lighter(light, 0.3), light, dark, darker(dark, 0.12)]),
                    chance.between(12, 26),
                    { opacity: 0.2 },
                ),
            ),
        ),
        rect(0, 0, 440, 9, 0, down(`${SHADE}70`, `${SHADE}00`)),
        rect(0, 0, 9, 440, 0, linearAt(0, 0, 9, 0, `${SHADE}60`, `${SHADE}00`)),
    ]);
};

// A painting, drawn with few pixels because it is shown at half its size.
const painting = ([light, dark], figure, things) => {
    const pictures = {
        canvas: canvas(light, dark, things.length + figure.length),
        ...variedScene(480, 480, scene(figure), things),
    };
    return Object.fromEntries(
        Object.entries(pictures).map(([name, image]) => [name, { ...image, density: 0.75 }]),
    );
};
const thingBehind = (text, ...variants) => thing({ ...parseEntry(text), behind: true }, ...variants);
const MIRRORED = { mirror: true };

// Buds between two leaves, woven into the cloth of the wall.
const damask = () => {
    const STEP_X = 80,
        STEP_Y = 60;
    const bud = 'm0 -44c24 26 24 44 0 64c-24 -20 -24 -38 0 -64z';
    const leaf = side =>
        `m0 34c${side * 30} -4 ${side * 46} -30 ${side * 34} -58c${side * -2} 26 ${side * -16} 42 ${side * -34} 58z`;
    return Array.from({ length: 17 }, (_, row) =>
        Array.from({ length: 9 }, (_, col) => {
            const start = `M${(2 * col + (row % 2)) * STEP_X} ${row * STEP_Y}`;
            return [bud, leaf(1), leaf(-1)].map(part => start + part).join('');
        }).join(''),
    ).join('');
};

const GILT = ['#fff3b8', '#e8b040 35%', '#8a5210'];
const wallCloth = [
    fullRect(downAt(160, 860, '#a3142f', '#8a1030 45%', '#560a26')),
    path(damask(), '#ff8a5c', { opacity: 0.13 }),
    rect(0, 160, 1280, 34, 0, downAt(160, 194, '#3a0818', '#6a1428')),
    rect(0, 194, 1280, 9, 0, down(...GILT)),
    rect(0, 203, 1280, 16, 0, downAt(203, 219, '#20040ea0', '#20040e00')),
    rect(0, 802, 1280, 158, 0, downAt(802, 960, '#6a3420', '#2c100c')),
    rect(0, 798, 1280, 8, 0, down(...GILT)),
];

// A niche with a round arch, lit from one side; what stands in it has its foot at (x, 468).
const niche = (x, ...things) => {
    const arch = border =>
        `M${x - 84 - border} ${470 + border}V312a${84 + border} ${84 + border} 0 0 1 ${168 + 2 * border} 0V${470 + border}z`;
    return [
        path(arch(13), linearAt(x - 90, 230, x + 90, 500, ...GILT)),
        path(arch(5), '#5c300c'),
        path(arch(0), linearAt(x - 84, 0, x + 84, 0, '#2c0616', '#7a1c34 55%', '#a8423c')),
        oval(x, 461, 62, 8, '#20040e', { opacity: 0.6 }),
        things,
        rect(x - 106, 470, 212, 17, 4, down(...GILT)),
        rect(x - 94, 487, 188, 9, 3, down('#7a4a10', '#3a1c08')),
    ];
};

// A gilded bracket with two candles, its middle at `x`.
const sconce = x => [
    wideGlow(x, 300, 330, '#ffb04a', 0.75),
    path(
        `M${x} 322q26 26 20 62q-4 36 -20 62q-16 -26 -20 -62q-6 -36 20 -62z`,
        linearAt(x - 22, 0, x + 22, 0, ...GILT),
    ),
    line(`M${x - 40} 366Q${x - 40} 412 ${x} 408Q${x + 40} 412 ${x + 40} 366`, '#7a4a10', 12),
    line(`M${x - 41} 364Q${x - 41} 409 ${x} 405Q${x + 39} 409 ${x + 39} 364`, '#f6cc62', 6),
    [x - 40, x + 40].map(wickX => [
        rect(
            wickX - 9,
            286,
            18,
            74,
            4,
            linearAt(wickX - 9, 0, wickX + 9, 0, '#fffbe8', '#ffe6b0 50%', '#c98a50'),
        ),
        path(
            `M${wickX - 20} 358H${wickX + 20}Q${wickX + 16} 376 ${wickX} 376T${wickX - 20} 358z`,
            linearAt(wickX - 20, 0, wickX + 20, 0, ...GILT),
        ),
        candleFlame(wickX, 286, 54),
    ]),
];

// An empty suit of armour beside the stage, where long phones show more.
const armour = () => {
    const STEEL = ['#ffffff', '#b4c6d4 38%', '#5f7488 72%', '#2c3a4c'];
    const steelGradient = (left, right) => linearAt(left, 0, right, 0, ...STEEL);
    const leg = side => [
        path(`M${side * 8} 660h${side * 38}l${side * -4} 76h${side * -30}z`, steelGradient(-46, 46)),
        disc(side * 27, 736, 20, steelGradient(side * 27 - 20, side * 27 + 20)),
        path(`M${side * 11} 750h${side * 32}l${side * -3} 56h${side * -25}z`, steelGradient(-46, 46)),
        path(
            `M${side * 8} 800h${side * 34}q${side * 14} 8 ${side * 14} 24h${side * -50}z`,
            steelGradient(-56, 56),
        ),
    ];
    const arm = side => [
        path(
            `M${side * 52} 524h${side * 28}l${side * 2} 66h${side * -26}z`,
            steelGradient(side * 66 - 15, side * 66 + 15),
        ),
        path(
            `M${side * 54} 594h${side * 26}l${side * -2} 56h${side * -18}z`,
            steelGradient(side * 66 - 15, side * 66 + 15),
        ),
        disc(side * 68, 656, 17, steelGradient(side * 68 - 17, side * 68 + 17)),
        disc(side * 58, 512, 31, steelGradient(side * 58 - 31, side * 58 + 31)),
        disc(side * 58, 512, 29, 'none', { stroke: '#f0c458', 'stroke-width': 4 }),
    ];
    return place(
        { x: 1351, scale: 0.76, about: [0, 826] },
        oval(8, 826, 88, 12, '#14020a', { opacity: 0.7 }),
        shadowed(
            { x: 12, y: 8, blur: 9, alpha: 0.6, colour: '#14020a' },
            [-1, 1].map(leg),
            path('M-46 610H46L56 690Q28 676 0 700Q-28 676 -56 690z', steelGradient(-56, 56)),
            path('M-54 496Q0 470 54 496Q60 560 44 622H-44Q-60 560 -54 496z', steelGradient(-58, 58)),
            line('M0 484V620', '#ffffff', 4, { opacity: 0.7 }),
            rect(-47, 612, 94, 13, 4, across(...GILT)),
            [-1, 1].map(arm),
            path(
                'M0 386Q-4 346 40 340Q84 338 78 392Q60 364 6 396z',
                slant('#ff6a50', '#d8222c 50%', '#7a0c1c'),
            ),
            path('M-38 478V424Q-36 384 0 382Q36 384 38 424V478Q0 500 -38 478z', steelGradient(-40, 40)),
            path(
                'M-41 426H41L32 462L0 478L-32 462z',
                linearAt(-41, 0, 41, 0, '#e6eef4', '#8fa3b4 50%', '#3c4c5e'),
            ),
            rect(-31, 434, 62, 9, 4, '#14141e'),
            line('M0 384V424', '#f0c458', 6),
        ),
    );
};

const fern = [
    oval(-62, 822, 70, 11, '#14020a', { opacity: 0.7 }),
    rect(-118, 700, 100, 124, 4, linearAt(-118, 0, -18, 0, '#b8683c', '#7a3a24 50%', '#35130f')),
    rect(-128, 690, 120, 16, 4, down(...GILT)),
    rect(-128, 812, 120, 14, 3, down(...GILT)),
    figure('potted-plant', { x: -137, y: 560, size: 138 }),
];

export const ZoziRuzevAssets = {
    bg_tile: wideBackground(
        wallCloth,
        wideRect(radialAt(640, 330, 960, '#24041400 36%', '#240414d0')),
        niche(180, figure('amphora', { x: 110, y: 323, size: 146 })),
        niche(1100, figure('cat', { x: 1030, y: 322, size: 146 })),
        fern,
        armour(),
        sconce(400),
        sconce(880),
    ),
    frame: picture(560, 560, frame()),
};

export const witch = painting(['#9a78cc', '#4c3284'], '^woman-mage-light-skin-tone 240 301 340', [
    thingBehind('^full-moon 380 112 130', { name: 'crescent-moon' }, GONE),
    thing('^bat 104 96 116', { name: 'owl' }, { size: 80 }),
    thing('black-cat 396 456 130', MIRRORED, { name: 'cat' }),
    thing('jack-o-lantern 92 458 112', { hue: 80 }, { name: 'mushroom' }),
]);

export const snowman = painting(['#cfeaf7', '#7db2d6'], 'snowman-without-snow 240 446 330', [
    thingBehind('evergreen-tree 92 400 180', { name: 'deciduous-tree' }, { size: 130 }),
    thing('^snowflake 386 104 96', GONE, { name: 'glowing-star' }),
    thing('penguin 396 454 130', MIRRORED, { name: 'duck' }),
    thing('sled 98 456 120', { hue: 130 }, { name: 'wrapped-gift' }),
]);

export const fairy = painting(['#d6f0b0', '#6fb56a'], '^fairy-medium-skin-tone 240 236 330', [
    thing('mushroom 96 454 124', { name: 'brown-mushroom' }, { size: 86 }),
    thing('^butterfly 92 100 100', { hue: 150 }, { name: 'honeybee' }),
    thing('frog 392 454 116', { name: 'turtle' }, { hue: 160 }),
    thing('^tulip 404 320 100', { hue: 60 }, GONE),
]);

export const mermaid = painting(['#a5ecdf', '#2f97ac'], '^mermaid-medium-light-skin-tone 240 226 340', [
    thing('coral 92 456 130', { hue: 130 }, { name: 'cactus' }),
    thing('crab 384 452 112', { hue: 180 }, { name: 'lobster' }),
    thing('^tropical-fish 96 96 106', MIRRORED, { hue: 130 }),
    thing('spiral-shell 250 458 84', GONE, { name: 'oyster' }),
]);

export const genie = painting(['#ffe0a3', '#e0935a'], '^genie 240 230 340', [
    thingBehind('^full-moon 384 104 116', { name: 'sun' }, { x: 340 }),
    thingBehind('palm-tree 92 330 160', MIRRORED, GONE),
    thing('camel 106 456 128', MIRRORED, { name: 'llama' }),
    thing('gem-stone 280 456 84', { hue: 130 }, { name: 'crown' }),
]);

export const astronaut = painting(['#4a6cc0', '#1a2766'], '^astronaut-medium-dark-skin-tone 240 301 340', [
    thing('^ringed-planet 92 92 126', { hue: 150 }, MIRRORED),
    thing('^rocket 392 92 112', MIRRORED, { name: 'flying-saucer' }),
    thing('alien 398 458 110', { name: 'alien-monster' }, { size: 78 }),
    thing('robot 84 458 104', { name: 'penguin' }, GONE),
]);

export const vampire = painting(['#c3d39a', '#587a52'], '^vampire-light-skin-tone 240 301 340', [
    thing('^spider 96 100 96', GONE, { name: 'beetle' }),
    thing('^bat 388 92 116', { size: 78 }, { name: 'bird' }),
    thing('coffin 84 458 140', MIRRORED, { hue: 120 }),
    thing('candle 402 458 116', GONE, { name: 'rose' }),
]);

export const dragon = painting(['#ffd9c2', '#e58f7c'], '^dragon 246 228 340', [
    thingBehind('castle 388 452 150', { hue: 150 }, { size: 110 }),
    thing('^cloud 100 92 128', GONE, { name: 'sun-behind-cloud' }),
    thing('princess-medium-skin-tone 96 458 116', { name: 'ninja-light-skin-tone' }, GONE),
    thing('crown 262 458 92', { hue: 160 }, GONE),
]);

export const teddy = painting(['#bfe6ee', '#6aa9c4'], 'teddy-bear 240 446 320', [
    thing('^balloon 90 130 140', { hue: 200 }, { name: 'kite' }),
    thing('drum 92 456 112', { hue: 120 }, { name: 'violin' }),
    thing('wrapped-gift 394 456 116', { hue: 140 }, { name: 'birthday-cake' }),
    thing('^yo-yo 390 120 90', GONE, { hue: 120 }),
]);
