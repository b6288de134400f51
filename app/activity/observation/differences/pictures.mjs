// Seven scenes. Each line is a thing and how else it may look; half of the variants change only a detail of it.

import { GONE, at, disc, entryOf, field, picture, shadowed, thing, variedScene, wall } from '#workshop';
import { autumnWood, barn, beds, fence, hatch, leaves, pane, pondLand, street, view } from './scenery.mjs';

export const DifferencesAssets = {
    // Round what has been found.
    ring: picture(
        90,
        90,
        shadowed({ blur: 2 }, disc(45, 45, 30, 'none', { stroke: '#ffff00', 'stroke-width': 10 })),
    ),
};

const scene = (land, things) => variedScene(640, 720, land, things);
const MIRRORED = { mirror: true };
const BACK = { mirror: false }; // of what is mirrored already

export const farm = scene(
    [view(field({ crop: '#e6c267' })), at(296, 424, fence(344)), at(18, 440, barn)],
    [
        thing('^sun 420 126 92', { with: 'sunglasses 64 60 77' }, { name: 'full-moon' }),
        thing('rooster 143 176 80', MIRRORED, { name: 'black-bird' }),
        thing({ draw: hatch, x: 143, y: 322, size: 84 }, { isLit: true }),
        thing('^small-airplane 566 236 90', { hue: 160 }, MIRRORED),
        thing('tractor 350 440 116', { hue: 150 }, MIRRORED),
        thing('horse 478 446 108', { with: 'ribbon 34 44 46' }, MIRRORED),
        thing('deciduous-tree 588 436 88', { with: 'red-apple 46 44 49' }, { name: 'evergreen-tree' }),
        thing('cow 74 548 114', { with: 'bell 38 74 43' }, MIRRORED),
        thing('pig 214 562 96', { with: 'top-hat 50 16 56' }, MIRRORED),
        thing('sheaf-of-rice 322 540 84', GONE, { name: 'ear-of-corn' }),
        thing('ewe 424 556 96', { with: 'scarf 42 76 54' }, MIRRORED),
        thing('~goat 566 562 102', { with: 'blossom 38 26 48' }, BACK),
        thing('duck 100 664 104', { with: 'ribbon 46 66 44' }, { hue: 130 }),
        thing('hatching-chick 204 650 66', { name: 'egg' }, { name: 'front-facing-baby-chick' }),
        thing('basket 296 666 82', { with: 'red-apple 64 34 62' }, { name: 'bucket' }),
        thing('jack-o-lantern 384 642 70', { name: 'melon' }, GONE),
        thing('dog 486 666 92', { with: 'billed-cap 60 22 62' }, MIRRORED),
        thing('bucket 588 666 76', { hue: 140 }, GONE),
    ],
);

const ROOMS = [
    [{ shows: 'black-cat' }, { shows: 'cat' }, { isLit: true }],
    [{ curtains: '#e2506a' }, { curtains: '#4f9a72' }, { isLit: true }],
    [{ shutters: '#2f7f6a' }, { isShut: true }, { shutters: '#c9562b' }],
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
    [{ blind: '#a9d68c', shows: '' }, { blind: '#f08a9a' }, { isLit: true }],
];
export const windows = scene(
    view(wall({ of: 'bricks', tone: '#d98e6c' })),
    ROOMS.map(([room, ...others], i) =>
        thing(
            {
                draw: pane,
                x: 82 + (i % 4) * 159,
                y: 153 + Math.floor(i / 4) * 147,
                size: 126,
                hovers: true,
                ...room,
            },
            ...others,
        ),
    ),
);

const housefront = (x, y, look, ...others) => thing({ draw: pane, x, y, size: 64, ...look }, ...others);
export const town = scene(
    [view(field({})), street],
    [
        thing('~black-cat 400 142 62', BACK, { name: 'owl' }),
        housefront(40, 300, { shutters: '#2f7f6a' }, { isLit: true }, { isShut: true }),
        housefront(118, 300, { shutters: '#2f7f6a' }, { shutters: '#c23b2a' }, { isShut: true }),
        housefront(200, 260, {}, { isLit: true }, { curtains: '#e2506a' }),
        housefront(280, 260, { curtains: '#fff1cf' }, { isLit: true }, { blind: '#3a62a0' }),
        housefront(240, 340, { shows: 'cat' }, { isLit: true }, { blind: '#c23b2a' }),
        housefront(360, 320, { shutters: '#3a62a0' }, { isShut: true }, { isLit: true }),
        housefront(440, 320, { shutters: '#3a62a0' }, { isShut: true }, { shutters: '#e0a030' }),
        housefront(522, 270, { isLit: true }, { isLit: false }, { blind: '#3a62a0' }),
        housefront(598, 270, { blind: '#ffd166' }, { blind: '#3f8a5a' }, { isLit: true }),
        thing('bicycle 50 526 84', GONE, { name: 'kick-scooter' }),
        thing('dog 152 522 72', { name: 'poodle' }, MIRRORED),
        thing('postbox 236 524 74', { hue: 220 }, GONE),
        thing('potted-plant 330 520 70', { name: 'cactus' }, { with: 'hibiscus 60 40 61' }),
        thing('barber-pole 424 522 70', GONE, { name: 'fire-extinguisher' }),
        thing('~poodle 510 526 76', BACK, { with: 'top-hat 34 14 64' }),
        thing('kick-scooter 594 524 72', { name: 'bicycle' }, GONE),
        thing('bus 84 664 120', { hue: 170 }, MIRRORED),
        thing('taxi 240 664 116', { name: 'police-car' }, MIRRORED),
        thing('motor-scooter 386 662 92', { hue: 180 }, { with: 'basket 100 42 52' }),
        thing('delivery-truck 540 664 120', { hue: 170 }, { name: 'fire-engine' }),
    ],
);

export const garden = scene(
    [view(field({ crop: '#8ecb4a', seed: 8 })), at(-20, 416, fence(680)), beds],
    [
        thing('^balloon 140 150 104', { hue: 210 }, { name: 'parachute' }),
        thing('^kite 330 170 96', { hue: 120 }, MIRRORED),
        thing('^butterfly 424 222 70', { hue: 170 }, { name: 'honeybee' }),
        thing('house-with-garden 546 418 150', { hue: 200 }, MIRRORED),
        thing('ladder 96 420 116', GONE, { turn: 16 }),
        thing('^bird 250 330 68', { hue: 150 }, MIRRORED),
        thing('cat 380 430 80', { with: 'ribbon 44 64 59' }, { name: 'black-cat' }),
        thing('sunflower 58 548 98', { name: 'rose' }, { with: 'lady-beetle 62 92 54' }),
        thing('tulip 162 546 84', { hue: 60 }, GONE),
        thing('hyacinth 258 548 84', { hue: 110 }, { name: 'tulip' }),
        thing('rose 354 546 84', { hue: 50 }, { name: 'wilted-flower' }),
        thing('tomato 448 540 66', { hue: 60 }, { name: 'strawberry' }),
        thing('carrot 524 544 70', GONE, { name: 'eggplant' }),
        thing('melon 600 546 64', { name: 'watermelon' }, GONE),
        thing('rabbit 78 664 94', { with: 'carrot 34 92 71' }, MIRRORED),
        thing('shovel 180 660 86', MIRRORED, { hue: 140 }),
        thing('basket 280 666 86', { with: 'ear-of-corn 64 36 64' }, { with: 'tulip 64 34 64' }),
        thing('hedgehog 394 664 86', { with: 'red-apple 84 34 50' }, MIRRORED),
        thing('snail 492 660 74', { hue: 150 }, MIRRORED),
        thing('turtle 588 664 80', { with: 'strawberry 84 30 60' }, MIRRORED),
    ],
);

const crawler = (text, ...others) => thing({ ...entryOf(text), lies: true }, ...others);
export const insects = scene(leaves(), [
    crawler('^butterfly 110 150 124', { hue: 160 }, { name: 'monarch-butterfly' }),
    crawler('^lady-beetle 258 140 92 30', { hue: 45 }, { turn: -60 }),
    crawler('^~honeybee 392 150 100', BACK, { with: 'crown 26 22 46' }),
    crawler('^beetle 540 146 100 20', { hue: 120 }, { turn: -70 }),
    crawler('^ant 72 284 88', MIRRORED, { with: 'strawberry 30 34 50' }),
    crawler('^blossom 194 268 82', { name: 'hibiscus' }, { hue: -50 }),
    crawler('^bug 316 288 106', { with: 'top-hat 30 10 52' }, { hue: 60 }),
    crawler('^spider 452 276 88', { hue: 0, name: 'fly' }, { with: 'ribbon 64 64 54' }),
    crawler('^cherry-blossom 566 284 84', { name: 'white-flower' }, GONE),
    crawler('^snail 104 420 110', { hue: 170 }, MIRRORED),
    crawler('^worm 240 406 84', MIRRORED, { hue: 200 }),
    crawler('^cricket 372 412 104', MIRRORED, GONE),
    crawler('^strawberry 490 396 72', { hue: 60 }, { name: 'cherries' }),
    crawler('^fly 588 412 78', { turn: 40 }, GONE),
    crawler('^droplet 60 536 60', GONE, { hue: 160 }),
    crawler('^monarch-butterfly 176 578 122', { hue: 80 }, { name: 'butterfly' }),
    crawler('^ant 312 548 84 -30', { turn: 40 }, { name: 'lady-beetle' }),
    crawler('^honeybee 430 576 104', { hue: 150 }, { with: 'ribbon 40 96 58' }),
    crawler('^lady-beetle 560 560 108', { hue: 200 }, { with: 'blossom 66 78 42' }),
]);

export const pond = scene(pondLand(), [
    thing('^sun 96 130 86', { name: 'full-moon' }, { with: 'sunglasses 64 60 82' }),
    thing('^bird 268 152 76', { hue: 150 }, MIRRORED),
    thing('^~dove 420 140 84', BACK, GONE),
    thing('tent 548 280 100', { hue: 170 }, { name: 'hut' }),
    thing('deer 64 300 92', { with: 'ribbon 44 62 62' }, MIRRORED),
    thing('sailboat 180 386 112', { hue: 150 }, MIRRORED),
    thing('canoe 320 380 92', { hue: 130 }, GONE),
    thing('^ring-buoy 430 366 66', { hue: 180 }, GONE),
    thing('flamingo 552 426 110', { with: 'top-hat 44 8 43' }, MIRRORED),
    thing('duck 84 494 92', { hue: 130 }, { with: 'scarf 42 66 62' }),
    thing('baby-chick 200 478 60', MIRRORED, { name: 'hatching-chick' }),
    thing('lotus 310 490 82', { hue: 60 }, { with: 'frog 64 54 56' }),
    thing('goose 430 510 96', { with: 'ribbon 46 56 49' }, MIRRORED),
    thing('turtle 552 534 90', { with: 'crown 28 28 48' }, { hue: 90 }),
    thing('^tropical-fish 100 570 86', { hue: 130 }, MIRRORED),
    thing('frog 230 594 82', { with: 'crown 64 12 56' }, { hue: 150 }),
    thing('otter 354 614 92', { with: 'red-apple 62 62 46' }, MIRRORED),
    thing('crab 474 662 74', { hue: 170 }, GONE),
    thing('fishing-pole 586 656 92', MIRRORED, { with: 'hiking-boot 94 78 56' }),
]);

export const autumn = scene(autumnWood, [
    thing('^maple-leaf 90 150 74', { hue: 60 }, { turn: 60 }),
    thing('owl 236 216 92', { with: 'glasses 64 38 82' }, { name: 'parrot' }),
    thing('^fallen-leaf 380 140 76', MIRRORED, { name: 'maple-leaf' }),
    thing('nest-with-eggs 530 212 84', { name: 'empty-nest' }, { with: 'baby-chick 62 40 66' }),
    thing('^bird 96 300 72', { hue: 160 }, MIRRORED),
    thing('^leaf-fluttering-in-wind 556 310 76', GONE, { hue: -60 }),
    thing('deer 300 440 128', { with: 'scarf 66 76 51' }, MIRRORED),
    thing('evergreen-tree 156 452 104', { with: 'glowing-star 64 22 49' }, { name: 'deciduous-tree' }),
    thing('chipmunk 436 456 90', MIRRORED, { with: 'chestnut 34 76 50' }),
    thing('wood 556 460 92', { name: 'rock' }, { with: 'mushroom 66 18 56' }),
    thing('~fox 70 556 84', { with: 'billed-cap 64 20 66' }, { hue: 180 }),
    thing('mushroom 186 560 82', { name: 'brown-mushroom' }, { hue: 60 }),
    thing('badger 306 562 92', MIRRORED, { with: 'ribbon 44 72 55' }),
    thing('umbrella 424 566 90', { hue: 110 }, { name: 'closed-umbrella' }),
    thing('hiking-boot 540 566 82', MIRRORED, { hue: 180 }),
    thing('hedgehog 84 664 88', { with: 'maple-leaf 84 30 68' }, MIRRORED),
    thing('chestnut 186 660 64', GONE, { name: 'red-apple' }),
    thing('basket 284 664 86', { with: 'mushroom 64 30 60' }, { with: 'grapes 64 32 60' }),
    thing('jack-o-lantern 392 662 82', { with: 'top-hat 64 10 56' }, { name: 'melon' }),
    thing('teapot 492 664 72', { hue: 130 }, MIRRORED),
    thing('camping 588 664 84', { name: 'tent' }, MIRRORED),
]);
