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
        thing('^sun 452 140 120', { with: 'sunglasses 64 60 77' }, { name: 'full-moon' }),
        thing('rooster 143 178 100', MIRRORED, { name: 'black-bird' }),
        thing({ draw: hatch, x: 143, y: 322, size: 84 }, { isLit: true }),
        thing('^small-airplane 584 206 104', { hue: 160 }, MIRRORED),
        thing('deciduous-tree 560 430 190', { with: 'red-apple 46 44 49' }, { name: 'evergreen-tree' }),
        thing('tractor 336 452 170', { hue: 150 }, MIRRORED),
        thing('horse 484 506 196', { with: 'ribbon 34 44 46' }, MIRRORED),
        thing('cow 106 566 196', { with: 'bell 38 74 43' }, MIRRORED),
        thing('pig 340 602 150', { with: 'top-hat 50 16 56' }, MIRRORED),
        thing('sheaf-of-rice 262 552 116', GONE, { name: 'ear-of-corn' }),
        thing('ewe 590 600 150', { with: 'scarf 42 76 54' }, MIRRORED),
        thing('~goat 462 616 150', { with: 'blossom 38 26 48' }, BACK),
        thing('duck 62 690 130', { with: 'ribbon 46 66 44' }, { hue: 130 }),
        thing('hatching-chick 172 684 84', { name: 'egg' }, { name: 'front-facing-baby-chick' }),
        thing('basket 272 698 112', { with: 'red-apple 64 34 62' }, { name: 'bucket' }),
        thing('jack-o-lantern 378 694 92', { name: 'melon' }, GONE),
        thing('dog 496 706 140', { with: 'billed-cap 60 22 62' }, MIRRORED),
        thing('bucket 598 702 96', { hue: 140 }, GONE),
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
        thing('~black-cat 400 146 84', BACK, { name: 'owl' }),
        housefront(40, 300, { shutters: '#2f7f6a' }, { isLit: true }, { isShut: true }),
        housefront(118, 300, { shutters: '#2f7f6a' }, { shutters: '#c23b2a' }, { isShut: true }),
        housefront(200, 260, {}, { isLit: true }, { curtains: '#e2506a' }),
        housefront(280, 260, { curtains: '#fff1cf' }, { isLit: true }, { blind: '#3a62a0' }),
        housefront(240, 340, { shows: 'cat' }, { isLit: true }, { blind: '#c23b2a' }),
        housefront(360, 320, { shutters: '#3a62a0' }, { isShut: true }, { isLit: true }),
        housefront(440, 320, { shutters: '#3a62a0' }, { isShut: true }, { shutters: '#e0a030' }),
        housefront(522, 270, { isLit: true }, { isLit: false }, { blind: '#3a62a0' }),
        housefront(598, 270, { blind: '#ffd166' }, { blind: '#3f8a5a' }, { isLit: true }),
        thing('bicycle 60 532 116', GONE, { name: 'kick-scooter' }),
        thing('dog 160 530 98', { name: 'poodle' }, MIRRORED),
        thing('postbox 242 530 104', { hue: 220 }, GONE),
        thing('potted-plant 326 526 92', { name: 'cactus' }, { with: 'hibiscus 60 40 61' }),
        thing('barber-pole 408 528 100', GONE, { name: 'fire-extinguisher' }),
        thing('~poodle 496 534 106', BACK, { with: 'top-hat 34 14 64' }),
        thing('kick-scooter 592 532 104', { name: 'bicycle' }, GONE),
        thing('bus 96 684 184', { hue: 170 }, MIRRORED),
        thing('taxi 262 694 160', { name: 'police-car' }, MIRRORED),
        thing('motor-scooter 398 690 124', { hue: 180 }, { with: 'basket 100 42 52' }),
        thing('delivery-truck 546 692 184', { hue: 170 }, { name: 'fire-engine' }),
    ],
);

export const garden = scene(
    [view(field({ crop: '#8ecb4a', seed: 8 })), at(-20, 416, fence(680)), beds],
    [
        thing('^balloon 120 170 150', { hue: 210 }, { name: 'parachute' }),
        thing('^kite 310 160 132', { hue: 120 }, MIRRORED),
        thing('^butterfly 322 266 96', { hue: 170 }, { name: 'honeybee' }),
        thing('house-with-garden 522 432 250', { hue: 200 }, MIRRORED),
        thing('ladder 76 436 180', GONE, { turn: 16 }),
        thing('^bird 216 320 96', { hue: 150 }, MIRRORED),
        thing('cat 346 448 130', { with: 'ribbon 44 64 59' }, { name: 'black-cat' }),
        thing('sunflower 62 560 180', { name: 'rose' }, { with: 'lady-beetle 62 92 54' }),
        thing('tulip 160 562 132', { hue: 60 }, GONE),
        thing('hyacinth 240 562 130', { hue: 110 }, { name: 'tulip' }),
        thing('rose 326 562 142', { hue: 50 }, { name: 'wilted-flower' }),
        thing('tomato 414 554 98', { hue: 60 }, { name: 'strawberry' }),
        thing('carrot 494 560 104', GONE, { name: 'eggplant' }),
        thing('melon 580 562 104', { name: 'watermelon' }, GONE),
        thing('rabbit 76 696 150', { with: 'carrot 34 92 71' }, MIRRORED),
        thing('shovel 186 696 116', MIRRORED, { hue: 140 }),
        thing('basket 286 700 128', { with: 'ear-of-corn 64 36 64' }, { with: 'tulip 64 34 64' }),
        thing('hedgehog 398 702 128', { with: 'red-apple 84 34 50' }, MIRRORED),
        thing('snail 500 698 108', { hue: 150 }, MIRRORED),
        thing('turtle 590 702 124', { with: 'strawberry 84 30 60' }, MIRRORED),
    ],
);

// They sit on the leaves in a green shade, with hardly a rim. The near ones are large.
const crawler = (text, ...others) => {
    const entry = entryOf(text),
        unit = entry.size / 100;
    return thing(
        {
            ...entry,
            lies: { x: 2 * unit, y: 3.5 * unit, blur: 1.6 * unit, colour: '#0f3d1c', alpha: 0.7 },
            shade: '#1d4a2c',
            light: 0.22,
        },
        ...others,
    );
};
export const insects = scene(leaves(), [
    crawler('^cherry-blossom 536 196 176', { name: 'white-flower' }, GONE),
    crawler('^blossom 66 372 124', { name: 'hibiscus' }, { hue: -50 }),
    crawler('^butterfly 184 226 316', { hue: 160 }, { name: 'monarch-butterfly' }),
    crawler('^~honeybee 452 148 132', BACK, { with: 'crown 26 22 46' }),
    crawler('^lady-beetle 586 270 92 30', { hue: 45 }, { turn: -60 }),
    crawler('^bug 396 314 150', { with: 'top-hat 30 10 52' }, { hue: 60 }),
    crawler('^beetle 494 352 104 20', { hue: 120 }, { turn: -70 }),
    crawler('^spider 590 400 90', { hue: 0, name: 'fly' }, GONE),
    crawler('^snail 176 520 310', { hue: 170 }, MIRRORED),
    crawler('^droplet 356 436 62', GONE, { hue: 160 }),
    crawler('^cricket 462 466 150', MIRRORED, GONE),
    crawler('^strawberry 566 566 150', { hue: 60 }, { name: 'cherries' }),
    crawler('^~ant 346 632 74', BACK, GONE),
    crawler('^~ant 420 606 74 -8', { turn: 50 }, { name: 'lady-beetle' }),
    crawler('^~ant 492 624 74', BACK, { name: 'fly' }),
    crawler('^fly 292 400 70', { turn: 40 }, GONE),
]);

export const pond = scene(pondLand(), [
    thing('^sun 96 136 110', { name: 'full-moon' }, { with: 'sunglasses 64 60 82' }),
    thing('^bird 268 156 100', { hue: 150 }, MIRRORED),
    thing('^~dove 416 140 104', BACK, GONE),
    thing('tent 540 290 146', { hue: 170 }, { name: 'hut' }),
    thing('deer 76 326 166', { with: 'ribbon 44 62 62' }, MIRRORED),
    thing('sailboat 208 404 190', { hue: 150 }, MIRRORED),
    thing('canoe 342 392 122', { hue: 130 }, GONE),
    thing('^ring-buoy 440 372 80', { hue: 180 }, GONE),
    thing('flamingo 558 446 184', { with: 'top-hat 44 8 43' }, MIRRORED),
    thing('duck 88 518 134', { hue: 130 }, { with: 'scarf 42 66 62' }),
    thing('baby-chick 198 492 76', MIRRORED, { name: 'hatching-chick' }),
    thing('lotus 300 510 116', { hue: 60 }, { with: 'frog 64 54 56' }),
    thing('goose 428 540 154', { with: 'ribbon 46 56 49' }, MIRRORED),
    thing('turtle 560 560 128', { with: 'crown 28 28 48' }, { hue: 90 }),
    thing('^tropical-fish 96 590 124', { hue: 130 }, MIRRORED),
    thing('frog 234 622 118', { with: 'crown 64 12 56' }, { hue: 150 }),
    thing('otter 356 644 142', { with: 'red-apple 62 62 46' }, MIRRORED),
    thing('crab 478 694 100', { hue: 170 }, GONE),
    thing('fishing-pole 588 694 130', MIRRORED, { with: 'hiking-boot 94 78 56' }),
]);

export const autumn = scene(autumnWood, [
    thing('^maple-leaf 90 150 96', { hue: 60 }, { turn: 60 }),
    thing('owl 236 218 128', { with: 'glasses 64 38 82' }, { name: 'parrot' }),
    thing('^fallen-leaf 380 134 94', MIRRORED, { name: 'maple-leaf' }),
    thing('nest-with-eggs 530 214 112', { name: 'empty-nest' }, { with: 'baby-chick 62 40 66' }),
    thing('^bird 76 300 96', { hue: 160 }, MIRRORED),
    thing('^leaf-fluttering-in-wind 572 306 96', GONE, { hue: -60 }),
    thing('deer 312 470 240', { with: 'scarf 66 76 51' }, MIRRORED),
    thing('evergreen-tree 132 474 200', { with: 'glowing-star 64 22 49' }, { name: 'deciduous-tree' }),
    thing('chipmunk 448 484 130', MIRRORED, { with: 'chestnut 34 76 50' }),
    thing('wood 566 490 132', { name: 'rock' }, { with: 'mushroom 66 18 56' }),
    thing('~fox 68 590 118', { with: 'billed-cap 64 20 66' }, { hue: 180 }),
    thing('mushroom 186 592 130', { name: 'brown-mushroom' }, { hue: 60 }),
    thing('badger 318 594 146', MIRRORED, { with: 'ribbon 44 72 55' }),
    thing('umbrella 450 596 132', { hue: 110 }, { name: 'closed-umbrella' }),
    thing('hiking-boot 572 594 108', MIRRORED, { hue: 180 }),
    thing('hedgehog 78 698 122', { with: 'maple-leaf 84 30 68' }, MIRRORED),
    thing('chestnut 186 694 80', GONE, { name: 'red-apple' }),
    thing('basket 286 700 120', { with: 'mushroom 64 30 60' }, { with: 'grapes 64 32 60' }),
    thing('jack-o-lantern 400 700 118', { with: 'top-hat 64 10 56' }, { name: 'melon' }),
    thing('teapot 502 698 96', { hue: 130 }, MIRRORED),
    thing('camping 590 700 118', { name: 'tent' }, MIRRORED),
]);
