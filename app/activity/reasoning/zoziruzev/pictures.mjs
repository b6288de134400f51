// A gallery in the evening. Each painting is a figure on a painted ground, with four things round it, before or behind it,
// that forgers get wrong.

import {
    GONE,
    SHADE,
    clipped,
    darker,
    down,
    entryOf,
    halo,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    random,
    rect,
    scene,
    shadowed,
    thing,
    variedScene,
    wall,
} from '#workshop';

// Gilded wood, mitred at the corners, round an opening of 440.
const frame = () => {
    const side = (points, ...tones) => path(`M${points}z`, linearAt(...tones.shift(), ...tones));
    return shadowed(
        { x: 6, y: 12, blur: 7, alpha: 0.5 },
        side('8 8L512 8L480 40L40 40', [0, 8, 0, 40], '#fff0b0', '#dfae45 40%', '#f6d67c 70%', '#b07a24'),
        side('8 8L40 40L40 480L8 512', [8, 0, 40, 0], '#ffe9a0', '#d9a53c 40%', '#f2cf70 70%', '#a87020'),
        side('512 8L480 40L480 480L512 512', [512, 0, 480, 0], '#8a5a18', '#c08a2c 40%', '#dfae45 70%', '#8a5a18'),
        side('8 512L40 480L480 480L512 512', [0, 512, 0, 480], '#7d5014', '#b8822a 40%', '#d9a53c 70%', '#8a5a18'),
    );
};

// Broad strokes of the brush.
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

// They are seen at half their size.
const painting = ([light, dark], figure, things) => {
    const pictures = { canvas: canvas(light, dark, things.length + figure.length), ...variedScene(480, 480, scene(figure), things) };
    return Object.fromEntries(Object.entries(pictures).map(([name, drawn]) => [name, { ...drawn, density: 0.75 }]));
};
const behind = (text, ...variants) => thing({ ...entryOf(text), behind: true }, ...variants);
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
            const place = `M${(2 * col + (row % 2)) * STEP_X} ${row * STEP_Y}`;
            return [bud, leaf(1), leaf(-1)].map(part => place + part).join('');
        }).join(''),
    ).join('');
};
const BRASS = ['#fff0b0', '#dfae45 35%', '#8a5a18'];

export const ZoziRuzevAssets = {
    bg_tile: picture(1280, 960, [
        wall({ tone: '#a33550', time: 'night' }),
        rect(0, 0, 1280, 960, 0, '#7e2439', { opacity: 0.2 }),
        path(damask(), '#ffd9a0', { opacity: 0.08 }),
        oval(640, 300, 400, 330, halo('#ffe2a090', '#ffe2a038 55%', '#ffe2a000')),
        rect(0, 220, 1280, 12, 0, down(`${SHADE}80`, `${SHADE}00`)),
        rect(0, 212, 1280, 8, 0, down(...BRASS)),
        rect(0, 810, 1280, 150, 0, down('#4a1424', '#2c0c18')),
        rect(0, 810, 1280, 5, 0, down(...BRASS)),
    ]),
    frame: picture(520, 532, frame()),
};

export const witch = painting(['#9a78cc', '#4c3284'], '^woman-mage-light-skin-tone 240 301 340', [
    behind('^full-moon 380 112 130', { name: 'crescent-moon' }, GONE),
    thing('^bat 104 96 116', { name: 'owl' }, { size: 80 }),
    thing('black-cat 396 456 130', MIRRORED, { name: 'cat' }),
    thing('jack-o-lantern 92 458 112', { hue: 80 }, { name: 'mushroom' }),
]);

export const snowman = painting(['#cfeaf7', '#7db2d6'], 'snowman-without-snow 240 446 330', [
    behind('evergreen-tree 92 400 180', { name: 'deciduous-tree' }, { size: 130 }),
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
    behind('^full-moon 384 104 116', { name: 'sun' }, { x: 340 }),
    behind('palm-tree 92 330 160', MIRRORED, GONE),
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
    behind('castle 388 452 150', { hue: 150 }, { size: 110 }),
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
