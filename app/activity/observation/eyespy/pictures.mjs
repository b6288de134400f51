// The flea market: a mustard cloth in the sun, and 74 things on it, each on a pale disc so that it stands out from its
// coloured plate.

import { disc, figure, glow, halo, path, picture, place, rect, tableTop } from '#workshop';
import { DRAWN } from './things.mjs';

// Those of the illustration set: by the name they have there, and a matrix for another coat.
const grey = '.45 .45 .2 0 .05 .42 .45 .2 0 .06 .4 .45 .25 0 .08 0 0 0 1 0';
const FIGURES = {
    accordion: 'accordion',
    airplane: 'airplane',
    apple: 'red-apple',
    backpack: 'backpack',
    ball: 'soccer-ball',
    bell: 'bell',
    bicycle: 'bicycle',
    bone: 'bone',
    book: 'closed-book',
    bread: 'bread',
    brush: 'paintbrush',
    camera: 'camera',
    candle: 'candle',
    carrot: 'carrot',
    cheese: 'cheese-wedge',
    clam: 'oyster',
    clip: 'paperclip',
    clock: 'alarm-clock',
    cocktail: 'cocktail-glass',
    compass: 'compass',
    duck: 'duck',
    eggplant: 'eggplant',
    elephant: 'elephant',
    glasses: 'glasses',
    globe: 'globe-showing-europe-africa',
    grape: 'grapes',
    guitar: 'guitar',
    hammer: 'hammer',
    hand: 'raised-hand-medium-light-skin-tone',
    handbag: 'handbag',
    harp: 'harp',
    hat: 'top-hat',
    heart: 'red-heart',
    kettle: 'teapot',
    key: 'old-key',
    ladybug: 'lady-beetle',
    lemon: 'lemon',
    letter: 'envelope',
    lightning: 'high-voltage',
    lollipop: 'lollipop',
    magnet: 'magnet',
    microscope: 'microscope',
    moon: 'crescent-moon',
    notes: 'musical-notes',
    orange: 'tangerine',
    palette: 'artist-palette',
    pencil: 'pencil',
    piano: 'musical-keyboard',
    pig: 'pig',
    pineapple: 'pineapple',
    ring: 'ring',
    rocket: 'rocket',
    rose: 'rose',
    ruler: 'straight-ruler',
    sandglass: 'hourglass-done',
    scissors: 'scissors',
    shrimp: 'shrimp',
    snail: 'snail',
    star: 'star',
    train: 'locomotive',
    tree: 'evergreen-tree',
    trophy: 'trophy',
    umbrella: 'umbrella',
    watermelon: 'watermelon',
};
const MATRICES = { kettle: grey };

const onDisc = drawing =>
    picture(72, 72, [
        disc(36, 36, 35.5, '#0b2438', { opacity: 0.28 }),
        disc(36, 36, 34.5, halo('#fffdf2', '#fffbe8 70%', '#f0e6c6')),
        drawing,
    ]);

// The code colours them. They roll, so their light comes from no side.
const plate = (width, height, outline) =>
    picture(width, height, [outline(0, '#8a8a8a'), outline(1.6, '#ffffff'), outline(5, '#d6d6d6')]);
const hexagon = (inset, colour) => {
    const r = 50 - inset * 1.15,
        corners = Array.from({ length: 6 }, (_, i) => [
            50 + r * Math.cos((i * Math.PI) / 3),
            43.5 + r * Math.sin((i * Math.PI) / 3),
        ]);
    return path(`M${corners.map(corner => corner.join(' ')).join('L')}z`, colour);
};

// Woven into the cloth of the stall.
const stripes = Array.from({ length: 8 }, (_, i) => [
    rect(i * 160 + 30, 0, 100, 960, 0, i % 2 ? '#8a3f1c' : '#4f6a1c', { opacity: 0.2 }),
    rect(i * 160 + 42, 0, 6, 960, 0, '#fff3c0', { opacity: 0.15 }),
    rect(i * 160 + 112, 0, 6, 960, 0, '#fff3c0', { opacity: 0.15 }),
]);

export const EyeSpyAssets = {
    market: picture(
        1280,
        960,
        [tableTop({ cloth: '#b5a83a' }), stripes, glow(380, 330, 760, '#ffe9a0', 0.4)],
        { density: 1 },
    ),
    texture_rectangle: plate(80, 80, (inset, colour) =>
        rect(inset, inset, 80 - 2 * inset, 80 - 2 * inset, 8, colour),
    ),
    texture_hexagon: plate(100, 87, hexagon),
    texture_circle: plate(100, 100, (inset, colour) => disc(50, 50, 50 - inset, colour)),
    texture_block: picture(36, 36, [
        rect(0.5, 0.5, 35, 35, 5, '#a08a4a'),
        rect(1, 1, 34, 32, 4.5, '#fffbe8'),
    ]),
    ...Object.fromEntries([
        ...Object.entries(FIGURES).map(([name, drawn]) => [
            `item_${name}`,
            onDisc(
                figure(drawn, { x: 7, y: 7, size: 58, ...(MATRICES[name] && { matrix: MATRICES[name] }) }),
            ),
        ]),
        ...Object.entries(DRAWN).map(([name, drawn]) => [
            `item_${name}`,
            onDisc(place({ x: 10, y: 10, scale: 52 / 64 }, drawn)),
        ]),
    ]),
};
