// A toy chest, painted blue-green inside, and the 74 things that fall into it, each on a pale disc so that it
// stands out from its coloured plate. Beside them a slate for the words.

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
    line,
    linearAt,
    path,
    picture,
    place,
    rect,
    wideBackground,
} from '#workshop';
import { DRAWN_THINGS } from './things.mjs';

const greyMatrix = '.45 .45 .2 0 .05 .42 .45 .2 0 .06 .4 .45 .25 0 .08 0 0 0 1 0';
// The name of each thing in the game, and of its drawing in the illustration set.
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
const COLOUR_MATRICES = { kettle: greyMatrix };

const onDisc = drawing =>
    picture(72, 72, [
        disc(36, 36, 35.5, '#0b2438', { opacity: 0.28 }),
        disc(36, 36, 34.5, halo('#fffdf2', '#fffbe8 70%', '#f0e6c6')),
        drawing,
    ]);

const RIM_WIDTH = 3.5;
// Plates, which the code tints. They roll, so they are lit evenly.
const plate = (width, height, outline) =>
    picture(width, height, [outline(RIM_WIDTH, '#a8a8a8'), outline(RIM_WIDTH + 1, '#ffffff')]);
const hexagon = (inset, colour) => {
    const r = 50 - inset * 1.15,
        corners = Array.from({ length: 6 }, (_, i) => [
            50 + r * Math.cos((i * Math.PI) / 3),
            43.5 + r * Math.sin((i * Math.PI) / 3),
        ]);
    return path(`M${corners.map(corner => corner.join(' ')).join('L')}z`, colour);
};

// The white rim of a plate, with its shadow all around, because plates roll.
const rim = shape =>
    picture(120, 120, [
        blurred(4, faded(0.75, shape(-1, SHADE))),
        shape(0, '#b9a888'),
        shape(0.8, '#fffbe8'),
    ]);

// The chest's boards, lit by a lamp at the upper left.
const BOARD_WIDTH = 160;
const chest = [
    rect(0, 0, 1280, 960, 0, linearAt(0, 0, 1000, 960, '#14a39c', '#0a7384 45%', '#084563')),
    Array.from({ length: 1280 / BOARD_WIDTH }, (_, i) => [
        rect(i * BOARD_WIDTH, 0, BOARD_WIDTH, 960, 0, i % 2 ? '#0b2438' : '#7fe6d8', { opacity: 0.07 }),
        rect(i * BOARD_WIDTH - 3, 0, 5, 960, 0, '#06304a', { opacity: 0.6 }),
        rect(i * BOARD_WIDTH + 2, 0, 3, 960, 0, '#8ff0e0', { opacity: 0.3 }),
    ]),
    glow(260, 200, 640, '#c8f59a', 0.6),
];
// Toys in the shade beside the stage, where long phones show more.
const besideTheChest = [
    rect(-200, 0, 200, 960, 0, linearAt(-200, 0, 0, 0, `${SHADE}90`, `${SHADE}30`)),
    rect(1280, 0, 200, 960, 0, linearAt(1280, 0, 1480, 0, `${SHADE}30`, `${SHADE}90`)),
    figure('teddy-bear', { x: -146, y: 684, size: 142 }),
    figure('rocket', { x: 1286, y: 690, size: 130 }),
];

export const EyeSpyAssets = {
    chest: wideBackground(chest, besideTheChest),
    // A ruled line of the slate on which the words pile up.
    word_row: picture(
        64,
        36,
        [rect(0, 0, 64, 36, 0, '#2a3168'), rect(0, 32, 64, 4, 0, '#aebcf5', { opacity: 0.15 })],
        { edge: 'repeat' },
    ),
    // Drawn on the slate with chalk: an eye behind a magnifying glass.
    chalk_eye: picture(
        300,
        300,
        faded(
            0.34,
            line('M52 124Q128 48 204 124Q128 200 52 124z', '#dfe6ff', 9),
            disc(128, 124, 27, '#dfe6ff'),
            disc(138, 114, 8, '#2a3168'),
            line('M128 14A110 110 0 1 1 127.9 14z', '#dfe6ff', 11),
            line('M212 208L276 272', '#dfe6ff', 24),
        ),
    ),
    rim_rectangle: rim((inset, colour) =>
        rect(20 + inset, 20 + inset, 80 - 2 * inset, 80 - 2 * inset, 11, colour),
    ),
    rim_hexagon: rim((inset, colour) => at(10, 16.5, hexagon(inset, colour))),
    rim_circle: rim((inset, colour) => disc(60, 60, 50 - inset, colour)),
    texture_rectangle: plate(80, 80, (inset, colour) =>
        rect(inset, inset, 80 - 2 * inset, 80 - 2 * inset, 8, colour),
    ),
    texture_hexagon: plate(100, 87, hexagon),
    texture_circle: plate(100, 100, (inset, colour) => disc(50, 50, 50 - inset, colour)),
    texture_block: picture(36, 36, [
        rect(0.5, 0.5, 35, 35, 6, '#c9821e'),
        rect(0.5, 0.5, 35, 31.5, 6, down('#fffdf0', '#ffe9ac')),
    ]),
    ...Object.fromEntries([
        ...Object.entries(FIGURES).map(([name, figureName]) => [
            `item_${name}`,
            onDisc(
                figure(figureName, {
                    x: 7,
                    y: 7,
                    size: 58,
                    ...(COLOUR_MATRICES[name] && { matrix: COLOUR_MATRICES[name] }),
                }),
            ),
        ]),
        ...Object.entries(DRAWN_THINGS).map(([name, drawing]) => [
            `item_${name}`,
            onDisc(place({ x: 10, y: 10, scale: 52 / 64 }, drawing)),
        ]),
    ]),
};
