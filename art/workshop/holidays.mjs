// Holiday pictures, to be cut up: every part of them can be known by what is on it.

import { ENVELOPES, hotAirBalloon } from './balloons.mjs';
import { darker, lighter, mix } from './colours.mjs';
import { coat, scene } from './figures.mjs';
import { lawn } from './places/fromabove.mjs';
import { coast, desert, field, highAir, lighthouse, mountains, town } from './places/horizons.mjs';
import { sea } from './places/water.mjs';
import { cloud, valley } from './places/woods.mjs';
import {
    SHADE,
    at,
    blurred,
    clipped,
    disc,
    down,
    halo,
    line,
    linearAt,
    path,
    place,
    radialAt,
    random,
    rect,
    shadowed,
    table,
} from './svg.mjs';

// A place of 1280 x 960 as the ground of a picture, `cut` units of it above the upper edge.
const land = (cut, ...content) => place({ scale: 0.75, y: -cut }, content);

// Land that rises and falls along the points [x, y]. `rows` draws what is planted on it, `sun` says where it shines.
function hill(points, light, dark, { rows = 0, sun } = {}) {
    const edge = points
        .map(([x, y], i) => {
            const [px, py] = points[i - 1] ?? [],
                half = (x - px) / 2;
            return i ? `C${px + half} ${py} ${x - half} ${y} ${x} ${y}` : `M${x} ${y}`;
        })
        .join('');
    const top = Math.min(...points.map(([, y]) => y)),
        land = `${edge}V640H0z`;
    const row = i =>
        line(edge, i % 2 ? lighter(light, 0.35) : darker(dark, 0.1), 2 + i * 0.35, {
            opacity: 0.3,
            'stroke-dasharray': `${4 + i} ${3 + i * 0.5}`,
        });
    return [
        path(land, linearAt(0, top, 0, top + 170, light, mix(light, dark, 0.6), dark)),
        clipped(
            path(land, '#000'),
            Array.from({ length: rows }, (_, i) => at(0, 7 + i * 7 + i * i * 0.7, row(i))),
            sun ? rect(0, top, 960, 640 - top, 0, radialAt(sun, top, 420, '#fff0c0b0', '#fff0c000')) : '',
        ),
        line(edge, lighter(light, 0.6), 2, { opacity: 0.6 }),
    ];
}

function grass(from, colour) {
    const chance = random(4);
    const tufts = Array.from({ length: 90 }, () => {
        const [x, y] = [chance.between(0, 960), chance.between(from, 636)];
        return `M${x} ${y}q1 -7 -3 -11M${x + 2} ${y}q1 -8 4 -11`;
    });
    return line(tufts.join(''), colour, 2, { opacity: 0.4 });
}

// Standing on (x, foot), red and white.
function firework(x, y, r, colour) {
    const chance = random(x);
    return [
        disc(x, y, r * 1.3, halo(`${colour}50`, `${colour}00`)),
        Array.from({ length: 22 }, (_, i) => {
            const angle = (i / 22) * 2 * Math.PI,
                far = r * chance.between(0.75, 1);
            const spot = (share, fall) =>
                `${x + Math.cos(angle) * far * share} ${y + Math.sin(angle) * far * share + fall}`;
            const end = spot(1, r * 0.1);
            return [
                line(
                    `M${spot(0.3, 0)}Q${spot(0.7, 0)} ${end}`,
                    i % 2 ? colour : lighter(colour, 0.6),
                    r * 0.03,
                    { opacity: 0.9 },
                ),
                line(`M${end}h.01`, '#fffbe8', r * 0.07),
            ];
        }),
    ];
}

// Coloured lamps on a string that hangs from the points [x, y].
function garland(points) {
    const LAMPS = ['#ffd02f', '#ff86b0', '#7fe0e8', '#b5f07a', '#ffb060'],
        SAG = 50;
    return points.slice(1).map(([x, y], i) => {
        const [px, py] = points[i],
            [cx, cy] = [(x + px) / 2, Math.max(y, py) + SAG];
        const on = (from, middle, to, t) => (1 - t) ** 2 * from + 2 * t * (1 - t) * middle + t * t * to;
        return [
            line(`M${px} ${py}Q${cx} ${cy} ${x} ${y}`, '#1a1c3a', 2.4),
            Array.from({ length: 9 }, (_, k) => {
                const t = (k + 0.5) / 9,
                    [lampX, lampY] = [on(px, cx, x, t), on(py, cy, y, t) + 8],
                    colour = LAMPS[(k + i) % LAMPS.length];
                return [
                    disc(lampX, lampY, 22, halo(`${colour}a0`, `${colour}00`)),
                    disc(lampX, lampY, 6.5, halo('#fffbe8', colour)),
                ];
            }),
        ];
    });
}

function snowfall() {
    const chance = random(7);
    return Array.from({ length: 120 }, () =>
        disc(chance.between(0, 960), chance.between(0, 640), chance.between(1.2, 3.6), '#ffffff', {
            opacity: 0.85,
        }),
    );
}

// Large things, row before row, each in the shadow of those before it and nearer to the light. `light` is that of the
// figures.
const heap = (light, ...rows) =>
    rows.map((things, i) => [
        i ? rect(0, 0, 960, 640, 0, SHADE, { opacity: 0.07 }) : '',
        shadowed({ x: 6, y: 9, blur: 12, alpha: 0.5 }, scene(things, { ...light, edge: 0.45 })),
    ]);

// Over a whole picture: warm from the upper left, shade below on the right.
const glow = (warm, cool) => [
    rect(0, 0, 960, 640, 0, radialAt(220, 60, 700, `${warm}40`, `${warm}00`)),
    rect(0, 0, 960, 640, 0, linearAt(300, 200, 960, 640, `${cool}00`, `${cool}58`)),
];

const HOLIDAYS = {
    balloons() {
        const LOW_SUN = { matrix: coat(1.08, 0.93, 0.78, 0), shade: '#4a2f6a', depth: 0.5, light: 0.9 },
            FAR = { matrix: coat(0.94, 0.78, 0.7, 0.08), shade: '#4a2f6a', light: 0.9 };
        const fly = (envelope, x, y, size, ...colours) => hotAirBalloon({ x, y, size, envelope, colours });
        return [
            land(70, valley({ time: 'dusk', seed: 3, clouds: false })),
            rect(0, 0, 960, 420, 0, down('#f0705c98', '#f69a7870 55%', '#f6a07a00')),
            blurred(2, cloud(520, 40, 0.8, 0.5), cloud(20, 150, 0.5, 0.5)),
            fly('stripes', 243, 272, 56, '#f6e3d0', '#c46a86'),
            fly('belt', 560, 262, 62, '#7d6bb0', '#f6c987', '#fffbe8'),
            fly('rings', 690, 312, 40, '#f4b58a', '#fffbe8'),
            fly('zigzag', 238, 62, 84, '#8a5bb0', '#ffd9a0'),
            fly('spiral', 898, 322, 74, '#fffbe8', '#e2693f'),
            fly('stripes', 95, 150, 150, '#27b3ad', '#fffbe8'),
            fly('rings', 590, 92, 104, '#7fae3a', '#fff3c0', '#3f8f5c'),
            fly('spiral', 395, 145, 196, '#f1693c', '#ffd02f', '#fffbe8', '#e23a5a'),
            fly('zigzag', 775, 150, 172, '#2f6fd0', '#fffbe8', '#ffd02f'),
            fly('belt', 915, 75, 92, '#e0458a', '#fffbe8', '#ffd02f'),
            hill(table('0 428, 250 462, 470 432, 720 470, 960 420'), '#f4bd6a', '#b9704a', {
                rows: 12,
                sun: 380,
            }),
            scene(
                '~deciduous-tree 165 462 84, church 90 466 116, houses 235 476 96, evergreen-tree 365 462 84, evergreen-tree 415 466 66, ' +
                    'hut 520 464 70, evergreen-tree 585 474 92, house-with-garden 715 486 112, ~deciduous-tree 800 480 92, castle 890 462 120',
                FAR,
            ),
            hill(table('0 520, 220 498, 480 540, 740 502, 960 532'), '#c9c552', '#5f7a34', { sun: 360 }),
            grass(545, '#3f5a2a'),
            scene(
                'cow 82 606 118, ewe 238 590 84, horse 400 612 128, tractor 565 620 126, ~goat 722 602 94, dog 878 622 100',
                LOW_SUN,
            ),
        ];
    },

    // Nothing but balloons, no two alike.
    festival() {
        const CLOTHS = [
            ['#e23a5a', '#fffbe8'],
            ['#27b3ad', '#ffd02f'],
            ['#2f6fd0', '#fffbe8', '#f1693c'],
            ['#8a5bb0', '#ffd9a0'],
            ['#3f8f5c', '#fff3c0', '#b5dc4a'],
            ['#f1693c', '#ffd02f', '#e23a5a'],
            ['#e0458a', '#fffbe8', '#7fe0e8'],
        ];
        const envelopes = Object.keys(ENVELOPES),
            chance = random(9);
        let noBalloons = 0;
        const row = (y, size, count, left) =>
            Array.from({ length: count }, (_, i) => {
                const nth = noBalloons++;
                return hotAirBalloon({
                    x: left + (i * 960) / count + chance.between(-8, 8),
                    y: y + chance.between(-14, 14),
                    size: size * chance.between(0.88, 1.12),
                    envelope: envelopes[nth % envelopes.length],
                    colours: CLOTHS[(nth * 3) % CLOTHS.length],
                });
            });
        return [
            land(80, highAir({ hue: -10 })),
            row(60, 84, 8, 60),
            row(190, 96, 7, 130),
            row(330, 108, 7, 64),
            row(490, 128, 6, 150),
        ];
    },

    harbour() {
        const FAR = { matrix: coat(0.88, 0.94, 0.98, 0.08), depth: 0.25, light: 0.5 },
            GREEN = 'M724 306Q790 258 850 264T960 236V262Q900 274 850 284T724 306z';
        return [
            land(70, coast({ seed: 4, hue: -6 })),
            scene(
                '^airplane 566 62 110, ^kite 250 92 130, ^parachute 722 100 104, ^dove 398 64 74, ^~dove 84 74 92, ^~dove 455 168 44, ' +
                    '^dove 318 205 40, ^dove 655 200 36',
            ),
            path(
                'M640 345Q700 318 740 300Q790 262 850 268T960 240V350H640z',
                linearAt(640, 240, 960, 350, '#d8c7a4', '#a58c6c 55%', '#6f6358'),
            ),
            path(GREEN, linearAt(724, 0, 960, 0, '#b7d65a', '#6f9a34')),
            lighthouse(862, 274, 230),
            scene(
                'house 780 282 66, ~palm-tree 932 264 90, passenger-ship 330 322 104, ~sailboat 630 326 76 0 150, desert-island 165 336 120',
                FAR,
            ),
            scene(
                'sailboat 500 428 190, ~speedboat 724 440 130, ferry 900 424 120, dolphin 258 456 120, canoe 372 474 92, ' +
                    'palm-tree 66 520 290, beach-with-umbrella 205 618 165, crab 350 604 88, castle 470 614 122, volleyball 580 616 62, ' +
                    '~turtle 690 606 96, spiral-shell 785 622 66, ~beach-with-umbrella 888 622 130 0 170',
            ),
        ];
    },

    reef() {
        const BLUE = { matrix: coat(0.9, 1, 1, 0.02), shade: '#0b3a70' },
            FAR = { matrix: coat(0.5, 0.8, 0.95, 0.16), shade: '#0b3a70', light: 0.3 };
        return [
            land(60, sea({ seed: 12 })),
            scene(
                '^~shark 425 74 140, ^dolphin 870 84 130, ^fish 550 150 50, ^fish 600 120 44, ^fish 630 170 48, ^fish 560 60 40, ' +
                    '^~fish 60 240 40, ^~fish 100 262 44',
                FAR,
            ),
            scene(
                '^whale 165 120 240, ^turtle 395 222 140, ^~tropical-fish 575 262 120, ^jellyfish 715 90 124, ^octopus 870 260 170, ' +
                    '^squid 262 345 110, ^blowfish 715 300 110, ^~tropical-fish 95 350 100 0 200, ^seal 530 395 116, ' +
                    '^tropical-fish 760 420 80 0 90, ^~tropical-fish 395 400 74 0 -60, ^shrimp 176 376 74, ^penguin 656 376 84',
                BLUE,
            ),
            hill(table('0 500, 200 530, 430 505, 700 540, 960 490'), '#f5e0a6', '#b98a58'),
            scene(
                'coral 70 560 190, ~coral 890 560 200 0 250, ~coral 780 556 110 0 60, treasure-chest 640 566 150, amphora 460 555 104, ' +
                    'coral 300 556 124 0 300, anchor 60 630 80, crab 190 624 104, lobster 390 632 106, spiral-shell 520 628 80, ' +
                    'oyster 760 630 88, ~crab 880 634 76 0 200',
                BLUE,
            ),
        ];
    },

    fair() {
        const LAMPS = { matrix: coat(0.98, 0.88, 0.86, 0.02), shade: '#141a4a', depth: 0.55 };
        return [
            land(90, town({ time: 'night', seed: 6 })),
            firework(110, 110, 96, '#ffd02f'),
            firework(300, 50, 50, '#ff86b0'),
            firework(600, 84, 66, '#b5f07a'),
            firework(800, 92, 96, '#7fe0e8'),
            disc(330, 300, 300, halo('#ffd77a70', '#ffd77a00')),
            scene(
                'roller-coaster 830 446 300, ferris-wheel 330 480 370, circus-tent 600 490 220, ~circus-tent 84 490 190 0 190',
                LAMPS,
            ),
            scene('^crescent-moon 560 190 84, ^balloon 690 250 90 0 120', LAMPS),
            hill(table('0 476, 300 482, 600 478, 960 474'), '#d99a6a', '#5a3560', { sun: 420 }),
            scene(
                'carousel-horse 95 616 150, popcorn 235 606 100, ~carousel-horse 400 618 150 0 120, ice-cream 540 614 90, ' +
                    'teddy-bear 650 620 120, lollipop 770 614 100, racing-car 885 622 126, ^balloon 190 330 60, ^balloon 745 500 84 0 200, ' +
                    '^balloon 715 470 70 0 280',
                LAMPS,
            ),
            garland(table('-10 20, 330 40, 650 16, 970 40')),
        ];
    },

    winter() {
        const SNOW = { matrix: coat(0.98, 0.99, 1.06, 0), shade: '#2f4f96' },
            FAR = { matrix: coat(0.88, 0.93, 1, 0.06), shade: '#2f4f96' };
        return [
            land(120, mountains({ snow: 1, seed: 5 })),
            line('M-10 4L970 92', '#5f7290', 2.5),
            scene(
                '^small-airplane 90 92 110, ^snowflake 250 90 64, ^eagle 400 100 110, ^mountain-cableway 720 124 160, ^parachute 555 100 92, ' +
                    '^snowflake 890 150 60',
                FAR,
            ),
            hill(table('0 376, 240 350, 500 386, 760 350, 960 376'), '#f4f8ff', '#b4c8ec'),
            scene(
                'church 84 400 150, evergreen-tree 172 396 100, house 262 394 130, houses 420 410 140, ~evergreen-tree 520 404 110, ' +
                    'castle 626 398 150, evergreen-tree 750 390 130, house 872 402 140 0 160',
                FAR,
            ),
            hill(table('0 500, 260 470, 500 510, 740 474, 960 510'), '#ffffff', '#a9c0ea'),
            scene(
                'snowman-without-snow 78 616 150, deer 232 606 140, christmas-tree 400 626 190, sled 550 616 120, skier 690 606 136, ' +
                    'penguin 800 620 90, rabbit 900 624 104',
                SNOW,
            ),
            snowfall(),
        ];
    },

    sunflowers() {
        const chance = random(4),
            FAR = { matrix: coat(1.02, 0.92, 0.78, 0.06), shade: '#5a3a5a', edge: 0.5 },
            NEAR = { matrix: coat(1.06, 0.96, 0.82, 0), shade: '#5a2a3a', depth: 0.45, edge: 0.45 };
        const row = (y, size, step) =>
            scene(
                Array.from({ length: Math.ceil(1000 / step) }, (_, i) => {
                    const [foot, high] = [y + chance.between(-8, 8), size * chance.between(0.86, 1.14)];
                    return `${chance() < 0.5 ? '~' : ''}sunflower ${(i + 0.4) * step} ${foot} ${high}`;
                }).join(),
                NEAR,
            );
        const guests = text => shadowed({ x: 6, y: 9, blur: 10, alpha: 0.45 }, scene(text, NEAR));
        return [
            land(80, field({ crop: '#ecbc2c', clouds: false })),
            disc(250, 120, 62, '#fffbe0'),
            disc(250, 120, 260, halo('#fff0b0c0', '#fff0b000')),
            blurred(1.5, cloud(690, 60, 0.7, 0.8), cloud(-30, 60, 0.6, 0.7)),
            scene(
                '~deciduous-tree 60 340 240, church 220 330 210, deciduous-tree 330 336 180, house-with-garden 450 346 250, ' +
                    'deciduous-tree 600 340 200, hut 730 340 210, ~evergreen-tree 880 340 250',
                FAR,
            ),
            hotAirBalloon({ x: 610, y: 120, size: 170, envelope: 'spiral', colours: ['#f1693c', '#ffd02f', '#fffbe8', '#e23a5a'] }),
            hotAirBalloon({ x: 420, y: 66, size: 84, envelope: 'stripes', colours: ['#27b3ad', '#fffbe8'] }),
            scene('^~eagle 860 80 130, ^dove 90 70 110', FAR),
            row(430, 150, 84),
            guests('horse 170 500 280, ~tractor 810 480 250, cow 500 500 260'),
            row(570, 180, 130),
            guests('rooster 90 640 190, ~pig 300 650 180, ewe 680 650 190, ~goose 880 645 180, duck 490 645 130'),
            glow('#ffe27a', '#5a2a3a'),
        ];
    },

    savannah() {
        const LOW_SUN = { matrix: coat(1.06, 0.92, 0.76, 0), shade: '#5a2a3a', depth: 0.5 };
        return [
            land(70, desert({ time: 'dusk', far: 'mesas', seed: 4 })),
            disc(470, 150, 104, '#fff3c8', { opacity: 0.95 }),
            heap(
                LOW_SUN,
                '^~parrot 60 80 150, ^eagle 300 70 170, ^bird 660 60 90, ^~parrot 900 90 160 0 160, ~palm-tree 840 400 330, ' +
                    'palm-tree 60 420 300, ~giraffe 230 400 330, elephant 480 400 310, giraffe 690 400 320',
                'zebra 90 520 240, bison 330 540 240, ~camel 590 540 250, rhinoceros 850 530 240',
                'tiger 110 650 220, ~crocodile 300 670 220, lion 470 655 220, hippopotamus 650 665 220, flamingo 790 655 190, ' +
                    'monkey 900 660 180',
            ),
            glow('#ffc46a', '#4a1f4a'),
        ];
    },

    picnic() {
        const stripes = Array.from({ length: 12 }, (_, i) => rect(i * 80, 0, 40, 640, 0, '#e2574c', { opacity: 0.5 }));
        return [
            rect(0, 0, 960, 640, 0, linearAt(0, 0, 960, 640, '#fffdf4', '#f4ece0 50%', '#d9cfd0')),
            stripes,
            heap(
                {},
                'pineapple 110 330 320, bread 320 260 250, melon 520 270 250, ear-of-corn 700 280 270 14, cheese-wedge 880 270 250',
                'grapes 70 480 230, watermelon 270 470 270, broccoli 450 460 210, bell-pepper 610 470 210, eggplant 770 480 230, ' +
                    'coconut 910 470 190',
                'red-apple 70 650 200, banana 230 660 210, strawberry 375 650 170, tangerine 510 655 180, kiwi-fruit 650 655 170, ' +
                    'lemon 780 655 170, cherries 900 655 180',
            ),
            glow('#fff0c0', '#5a2a4a'),
        ];
    },

    sweets() {
        return [
            rect(0, 0, 960, 640, 0, linearAt(0, 0, 960, 640, '#d6f4ee', '#7fc4c0 50%', '#3f8a94')),
            heap(
                {},
                'lollipop 80 300 300 -10, birthday-cake 290 320 330, soft-ice-cream 490 300 290, ~lollipop 660 300 300 12 120, ' +
                    'bubble-tea 830 310 290',
                'doughnut 80 480 220, cupcake 260 480 230, pancakes 450 480 240, cupcake 640 480 230 0 150, ice-cream 800 480 220, ' +
                    'croissant 920 470 190',
                'cookie 60 650 180, chocolate-bar 200 655 190, custard 350 655 180, doughnut 500 655 190 0 200, shortcake 650 655 190, ' +
                    'strawberry 780 650 160, candy 900 650 180',
            ),
            glow('#fff3c8', '#1f3a6a'),
        ];
    },

    toys() {
        return [
            rect(0, 0, 960, 640, 0, linearAt(0, 0, 960, 640, '#ffe0a8', '#e08a5a 50%', '#8a4a4a')),
            heap(
                {},
                'rocket 90 310 300 -8, guitar 270 310 290 14, unicorn 440 300 260, globe-showing-americas 600 270 210, ^kite 730 90 200, ' +
                    '~t-rex 870 330 320',
                'drum 70 480 210, robot 230 490 250, ~sauropod 420 500 270, teddy-bear 620 500 310, sailboat 860 490 250',
                'soccer-ball 60 650 180, locomotive 240 665 250, wrapped-gift 420 655 180, racing-car 580 670 230, ' +
                    'nesting-dolls 745 655 180, ~fire-engine 890 665 230',
            ),
            glow('#fff0c0', '#3a1f5a'),
        ];
    },

    garden() {
        return [
            land(40, lawn({ corners: '', tone: '#4f8f2f' })),
            heap(
                {},
                'sunflower 80 300 300, hibiscus 260 250 240, ^butterfly 420 80 190, tulip 470 330 260, ^honeybee 640 90 160, ' +
                    'white-flower 660 310 230, rose 830 300 280',
                'mushroom 70 470 230, ~fox 250 490 260, hyacinth 410 480 230, ~rabbit 560 490 240, blossom 720 470 200, owl 880 490 250',
                'frog 70 655 200, strawberry 210 650 160, hedgehog 350 660 210, lady-beetle 500 650 150, turtle 640 665 200, ' +
                    'tulip 770 655 170 0 60, snail 890 660 190',
            ),
            glow('#fff6b0', '#123a4a'),
        ];
    },
};

// One of them, 960 x 640.
export const holiday = name => HOLIDAYS[name]();
