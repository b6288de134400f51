// The flea market: a straw-coloured cloth in the sun, and 74 things on it, each on a pale disc so that it
// stands out from its coloured plate.

import {
    SHADE,
    at,
    blurred,
    disc,
    down,
    faded,
    figure,
    glow,
    halo,
    path,
    picture,
    place,
    rect,
    tableTop,
} from '#workshop';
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

// They roll, so it lies all around them.
const shadow = shape => picture(120, 120, blurred(4, faded(0.6, shape)), { density: 1 });

export const EyeSpyAssets = {
    market: picture(
        1280,
        960,
        [tableTop({ cloth: '#ead08a' }), glow(380, 330, 760, '#fff0b8', 0.45)],
        { density: 1 },
    ),
    // A row of the board on which the words pile up.
    word_row: picture(
        64,
        36,
        [
            rect(0, 0, 64, 36, 0, down('#7a4a26', '#6c3f1f')),
            rect(0, 0, 64, 2, 0, '#b57a45', { opacity: 0.4 }),
            rect(0, 33, 64, 3, 0, '#3a1e10', { opacity: 0.4 }),
        ],
        { edge: 'repeat' },
    ),
    shadow_rectangle: shadow(rect(20, 20, 80, 80, 8, SHADE)),
    shadow_hexagon: shadow(at(10, 16.5, hexagon(0, SHADE))),
    shadow_circle: shadow(disc(60, 60, 50, SHADE)),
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
