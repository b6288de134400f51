// Seven scenes. Each `thing` has variants, some of which differ only in a detail.

import {
    GONE,
    at,
    disc,
    parseEntry,
    field,
    figure,
    line,
    linearAt,
    path,
    picture,
    place,
    rect,
    shadowed,
    thing,
    variedScene,
    wall,
    wideBackground,
    wideGlow,
} from '#workshop';
import {
    autumnWood,
    barn,
    gardenBed,
    fence,
    hatch,
    leaves,
    pane,
    pondLand,
    street,
    fitToScene,
} from './scenery.mjs';

// Adds the shadow of things that lie on the desk, beside the two pictures.
const withShadow = (...content) =>
    shadowed({ x: 8, y: 12, blur: 7, alpha: 0.55, colour: '#04200f' }, content);
const redPencil = place(
    { x: -70, y: 676, turn: 7, scale: 0.85 },
    withShadow(
        path('M-17 -110L0 -166L17 -110z', linearAt(-17, 0, 17, 0, '#ffe6bd', '#d9a468')),
        path('M-6 -146L0 -166L6 -146z', '#d9302a'),
        rect(-17, -112, 34, 250, 0, linearAt(-17, 0, 17, 0, '#ff8a70', '#e23b2e 40%', '#961f22')),
        rect(-17, 118, 34, 20, 4, linearAt(-17, 0, 17, 0, '#fff3c0', '#c98a2a')),
        line('M-6 -104V112', '#ffffff', 3, { opacity: 0.35 }),
    ),
);

export const DifferencesAssets = {
    desk: wideBackground(
        wall({ of: 'boards', tone: '#0a6a44', sun: '#ffd95a' }),
        wideGlow(40, 160, 700, '#ffd45a', 0.16),
        redPencil,
        at(
            -136,
            366,
            withShadow(figure('glasses', { size: 128, turn: -14, colours: { '#804833': '#f1693c' } })),
        ),
        at(1284, 420, withShadow(figure('magnifying-glass-tilted-left', { size: 132 }))),
    ),
    // Drawn around each difference that is found.
    ring: picture(
        90,
        90,
        shadowed({ blur: 2 }, disc(45, 45, 30, 'none', { stroke: '#ffff00', 'stroke-width': 10 })),
    ),
};

// Every screen shows at least the part of a scene from (14, 78) to (626, 666). By default, things have a soft light.
const scene = (land, things) =>
    variedScene(
        640,
        720,
        land,
        things.map(looks => looks.map(look => ({ light: 0.36, ...look }))),
    );
const MIRRORED = { mirror: true };
const UNMIRRORED = { mirror: false }; // for things whose usual look is mirrored

export const farm = scene(
    [fitToScene(field({ crop: '#f0c04e', saturation: 1.35 })), at(296, 424, fence(344)), at(28, 440, barn)],
    [
        thing('^sun 520 152 118', { with: 'sunglasses 64 60 77' }, { name: 'full-moon' }),
        thing('rooster 153 180 100', MIRRORED, { name: 'black-bird' }),
        thing({ draw: hatch, x: 153, y: 322, size: 84 }, { isLit: true }),
        thing('^small-airplane 354 156 118', { hue: 210 }, MIRRORED),
        thing('deciduous-tree 522 428 216', { with: 'dove 46 44 60' }, { name: 'evergreen-tree' }),
        thing('tractor 340 446 178', { hue: 150 }, MIRRORED),
        thing('horse 484 516 218', { with: 'ribbon 34 44 46' }, MIRRORED),
        thing('cow 124 560 216', { with: 'bell 38 74 43' }, MIRRORED),
        thing('pig 312 588 172', { with: 'top-hat 50 16 56' }, MIRRORED),
        thing('ewe 542 598 164', { with: 'scarf 42 76 54' }, MIRRORED),
        thing('duck 88 660 140', { with: 'womans-hat 40 14 56' }, { hue: 130 }),
        thing('hatching-chick 196 660 94', { name: 'egg' }, { name: 'front-facing-baby-chick' }),
        thing('basket 304 662 122', { with: 'red-apple 64 34 62' }, { name: 'bucket' }),
        thing('dog 432 664 150', { with: 'billed-cap 60 22 62' }, MIRRORED),
        thing('jack-o-lantern 566 662 104', { name: 'melon' }, GONE),
    ],
);

const WINDOW_LOOKS = [
    [{ shows: 'black-cat' }, { shows: 'cat' }, { isLit: true }],
    [{ curtains: '#e2506a' }, { curtains: '#4f7fd0' }, { isLit: true }],
    [{ shutters: '#2f7f6a' }, { isShut: true }, { shutters: '#f0c040' }],
    [{ shows: 'potted-plant' }, { shows: 'cactus' }, { shows: '' }],
    [{ isLit: true, shows: 'guitar' }, { isLit: false }, { shows: 'violin' }],
    [{ shutters: '#3a62a0' }, { shows: 'parrot' }, { isShut: true }],
    [{ blind: '#ffd166' }, { blind: '#8fc1e3' }, { blind: '' }],
    [{ curtains: '#ffffff', shows: 'teddy-bear' }, { shows: 'robot' }, { curtains: '#f39a12' }],
    [{ shows: 'telescope' }, { shows: 'telescope', isLit: true }, { shows: 'mirror' }],
    [{ isLit: true, curtains: '#7a5aa8' }, { isLit: false }, { shows: 'owl' }],
    [{ shows: 'bouquet' }, { shows: 'sunflower' }, { shows: 'bouquet', blind: '#c23b2a' }],
    [{ shutters: '#c23b2a', shows: 'dog' }, { shows: 'poodle' }, { isShut: true, shows: '' }],
    [{ curtains: '#5aa9d6', shows: 'birthday-cake' }, { shows: 'teapot' }, { shows: '' }],
    [{ shutters: '#e0a030' }, { shows: 'rose' }, { shutters: '#6a4c8e' }],
    [{ isLit: true, shows: 'books' }, { shows: 'globe-showing-americas' }, { isLit: false }],
    [{ blind: '#a9d68c', shows: '' }, { blind: '#5a8ae0' }, { isLit: true }],
];
export const windows = scene(
    fitToScene(wall({ of: 'bricks', tone: '#d98e6c' })),
    WINDOW_LOOKS.map(([look, ...variants], i) =>
        thing(
            {
                draw: pane,
                x: 83 + (i % 4) * 158,
                y: 153 + Math.floor(i / 4) * 147,
                size: 134,
                hovers: true,
                ...look,
            },
            ...variants,
        ),
    ),
);

const houseWindow = (x, y, look, ...variants) => thing({ draw: pane, x, y, size: 64, ...look }, ...variants);
export const town = scene(
    [fitToScene(field({ saturation: 1.35 })), street],
    [
        thing('~black-cat 400 148 72', UNMIRRORED, { name: 'owl' }),
        houseWindow(40, 300, { shutters: '#2f7f6a' }, { isLit: true }, { isShut: true }),
        houseWindow(118, 300, { shutters: '#2f7f6a' }, { shutters: '#f0c040' }, { isShut: true }),
        houseWindow(200, 260, {}, { isLit: true }, { curtains: '#a33a4c' }),
        houseWindow(280, 260, { curtains: '#fff1cf' }, { isLit: true }, { blind: '#3a62a0' }),
        houseWindow(240, 340, { shows: 'cat' }, { isLit: true }, { blind: '#c23b2a' }),
        houseWindow(360, 320, { shutters: '#3a62a0' }, { isShut: true }, { isLit: true }),
        houseWindow(440, 320, { shutters: '#3a62a0' }, { isShut: true }, { shutters: '#e0a030' }),
        houseWindow(522, 270, { isLit: true }, { isLit: false }, { blind: '#3a62a0' }),
        houseWindow(598, 270, { blind: '#ffd166' }, { blind: '#3f8a5a' }, { isLit: true }),
        thing('bicycle 84 534 132', GONE, { name: 'kick-scooter' }),
        thing('dog 208 532 116', { name: 'poodle' }, MIRRORED),
        thing('postbox 316 532 120', { hue: 220 }, GONE),
        thing('~poodle 438 536 126', UNMIRRORED, { with: 'top-hat 34 14 64' }),
        thing('kick-scooter 562 534 122', { name: 'bicycle' }, GONE),
        thing('bus 114 658 196', { hue: 170 }, MIRRORED),
        thing('taxi 284 664 164', { name: 'police-car' }, MIRRORED),
        thing('motor-scooter 400 660 126', { hue: 180 }, { with: 'basket 100 42 52' }),
        thing('delivery-truck 528 662 190', { hue: 170 }, { name: 'fire-engine' }),
    ],
);

export const garden = scene(
    [fitToScene(field({ crop: '#7cc83a', seed: 8, saturation: 1.35 })), at(-20, 416, fence(680)), gardenBed],
    [
        thing('^balloon 110 176 160', { hue: 210 }, { name: 'parachute' }),
        thing('^kite 270 162 144', { hue: 120 }, MIRRORED),
        thing('^butterfly 426 154 118', { hue: 170 }, { name: 'honeybee' }),
        thing('house-with-garden 488 440 270', { hue: 200 }, MIRRORED),
        thing('ladder 92 440 190', GONE, { turn: 16 }),
        thing('^bird 236 308 112', { hue: 200 }, MIRRORED),
        thing('cat 336 466 154', { with: 'ribbon 44 64 59' }, { name: 'black-cat' }),
        thing('sunflower 88 566 196', { name: 'rose' }, { with: 'lady-beetle 62 92 54' }),
        thing('tulip 196 564 142', { with: 'honeybee 62 40 60' }, GONE),
        thing('rose 296 566 154', { with: 'butterfly 88 34 62' }, { name: 'wilted-flower' }),
        thing('tomato 398 556 110', { with: 'snail 70 34 66' }, { name: 'strawberry' }),
        thing('carrot 486 558 114', GONE, { name: 'eggplant' }),
        thing('melon 570 560 106', { name: 'watermelon' }, GONE),
        thing('rabbit 92 662 160', { with: 'carrot 34 92 71' }, MIRRORED),
        thing('basket 236 664 134', { with: 'ear-of-corn 64 36 64' }, { with: 'tulip 64 34 64' }),
        thing('hedgehog 382 664 140', { with: 'green-apple 84 34 50' }, MIRRORED),
        thing('turtle 538 664 150', { with: 'strawberry 84 30 60' }, MIRRORED),
    ],
);

// A thing on the leaves, shaded in green and with only a faint bright edge.
const thingOnLeaf = (text, ...variants) => {
    const entry = parseEntry(text),
        unit = entry.size / 100;
    return thing(
        {
            ...entry,
            lies: { x: 2 * unit, y: 3.5 * unit, blur: 1.6 * unit, colour: '#0f3d1c', alpha: 0.7 },
            shade: '#1d4a2c',
            light: 0.22,
        },
        ...variants,
    );
};
export const insects = scene(leaves(), [
    thingOnLeaf('^cherry-blossom 526 186 190', { name: 'white-flower' }, GONE),
    thingOnLeaf('^blossom 86 376 134', { name: 'hibiscus' }, { hue: -50 }),
    thingOnLeaf('^butterfly 188 232 316', { hue: 160 }, { name: 'monarch-butterfly' }),
    thingOnLeaf('^~honeybee 430 150 146', UNMIRRORED, { with: 'crown 26 22 46' }),
    thingOnLeaf('^lady-beetle 566 276 104 30', { hue: 210 }, { turn: -60 }),
    thingOnLeaf('^bug 392 322 164', { with: 'top-hat 30 10 52' }, { hue: 120 }),
    thingOnLeaf('^beetle 486 368 112 20', { hue: 120 }, { turn: -70 }),
    thingOnLeaf('^spider 574 404 98', { hue: 0, name: 'fly' }, GONE),
    thingOnLeaf('^snail 180 508 310', { hue: 170 }, MIRRORED),
    thingOnLeaf('^droplet 360 446 68', GONE, { hue: 160 }),
    thingOnLeaf('^cricket 460 476 164', MIRRORED, GONE),
    thingOnLeaf('^strawberry 540 580 166', { with: 'white-flower 76 40 50' }, { name: 'cherries' }),
    thingOnLeaf('^~ant 330 624 82', UNMIRRORED, GONE),
    thingOnLeaf('^~ant 398 584 82 -8', { turn: 50 }, { name: 'lady-beetle' }),
    thingOnLeaf('^~ant 420 634 82', UNMIRRORED, { name: 'fly' }),
]);

export const pond = scene(pondLand(), [
    thing('^sun 88 144 120', { name: 'full-moon' }, { with: 'sunglasses 64 60 82' }),
    thing('^bird 260 158 112', { hue: 200 }, MIRRORED),
    thing('^~dove 412 150 120', UNMIRRORED, GONE),
    thing('tent 530 292 160', { hue: 170 }, { name: 'hut' }),
    thing('deer 94 330 176', { with: 'ribbon 44 62 62' }, MIRRORED),
    thing('sailboat 218 412 214', { hue: 200 }, MIRRORED),
    thing('canoe 360 398 126', { hue: 220 }, GONE),
    thing('^ring-buoy 440 366 84', { hue: 180 }, GONE),
    thing('flamingo 536 456 202', { with: 'top-hat 44 8 43' }, MIRRORED),
    thing('duck 94 520 146', { hue: 180 }, { with: 'baby-chick 86 44 52' }),
    thing('baby-chick 206 498 84', MIRRORED, { name: 'hatching-chick' }),
    thing('lotus 304 514 128', { hue: 240 }, { with: 'frog 64 54 56' }),
    thing('goose 428 544 170', { with: 'ribbon 46 56 49' }, MIRRORED),
    thing('turtle 554 562 136', { with: 'crown 28 28 48' }, { hue: 90 }),
    thing('^tropical-fish 92 592 132', { hue: 130 }, MIRRORED),
    thing('frog 226 634 132', { with: 'crown 64 12 56' }, { hue: 150 }),
    thing('otter 354 648 152', { with: 'red-apple 62 62 46' }, MIRRORED),
    thing('crab 466 664 108', { hue: 170 }, GONE),
    thing('fishing-pole 556 662 124', MIRRORED, { with: 'hiking-boot 94 78 56' }),
]);

export const autumn = scene(autumnWood, [
    thing('^maple-leaf 84 150 108', { hue: 210 }, GONE),
    thing('owl 232 218 136', { with: 'glasses 64 38 82' }, { name: 'parrot' }),
    thing('^fallen-leaf 382 142 106', MIRRORED, { name: 'maple-leaf' }),
    thing('nest-with-eggs 530 216 120', { name: 'empty-nest' }, { with: 'baby-chick 62 40 66' }),
    thing('^leaf-fluttering-in-wind 556 300 108', GONE, { hue: 130 }),
    thing('evergreen-tree 122 486 250', { with: 'glowing-star 64 22 49' }, { name: 'deciduous-tree' }),
    thing('^bird 206 284 106', { hue: 160 }, MIRRORED),
    thing('deer 330 492 272', { with: 'scarf 66 76 51' }, MIRRORED),
    thing('wood 550 498 150', { name: 'rock' }, { with: 'mushroom 66 18 56' }),
    thing('chipmunk 456 520 144', MIRRORED, { with: 'chestnut 34 76 50' }),
    thing('badger 112 590 166', MIRRORED, { with: 'ribbon 44 72 55' }),
    thing('mushroom 262 612 154', { name: 'brown-mushroom' }, { hue: 210 }),
    thing('umbrella 410 616 148', { hue: 110 }, { name: 'closed-umbrella' }),
    thing('hedgehog 110 664 136', { with: 'maple-leaf 84 30 68' }, MIRRORED),
    thing('basket 330 664 124', { with: 'mushroom 64 30 60' }, { with: 'grapes 64 32 60' }),
    thing('jack-o-lantern 540 662 148', { with: 'top-hat 64 10 56' }, { name: 'melon' }),
]);
