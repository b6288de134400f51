import {
    blurred,
    colourMatrix,
    line,
    linearAt,
    oval,
    path,
    place,
    random,
    recoloured,
    rect,
    table,
} from '#workshop';
import { copies, dabs, glitter, mirroredInWater, painted, painter, sky, strokes, tone } from './brushes.mjs';
import { blades, petals } from './motifs.mjs';

const SHORE_Y = 300,
    SKY = '#3f84c0 #4f94c8 #64a4cc #8cc0d4 #d8d8c8 #ffdca0 #fff0b8 #fffbe0',
    LEAVES = '#1f4f4a #4f8f4a #a8c450 #f4f0a0',
    LACQUER = '#8a1c30 #c83428 #ee6a3a #ffc48a',
    FEATHERS = '#7f90c0 #c4cce4 #fff0d8 #fffdf4',
    WOOD = '#5a3a4a #a8704a #f0c078';

const paint = painter({
    haze: ['#5f95a0 #8fb8a4 #e4e4b0', { size: 14 }],
    trees: ['#123a4a #22584e #3f7a4c #a8b860', { size: 12 }],
    azaleas: '#1f4a4a #3f7f48 #c8608a #ffc0d0',
    bushes: LEAVES,
    bank: [LEAVES, { size: 14, light: () => 0.3 }],
    cherry: ['#a83a70 #e0709a #ffb0c8 #fff0ec', { size: 8 }],
    gable: '#a87878 #d8a880 #f4cc90 #ffe4b0',
    side: ['#a87878 #d8a880 #f4cc90', { light: along => 0.3 - along * 0.2 }],
    thatch: [WOOD, { size: 11, light: (down, along) => 1 - along * 0.5 - down * 0.3 }],
    planks: [WOOD, { grain: 0.1, marks: (x, y) => 0.14 * Math.sin((y - (x / 60) ** 2) * 0.5) }],
    cattail: '#4a2428 #8a4a30 #d89050',
});

// The red bridge, from the side. Its far railing repeats the near one, scaled towards the vanishing point.
function bridge() {
    const vanishingPoint = [300, 262],
        FAR_SCALE = 0.87,
        archPoint = (t, lift = 0) => [560 + 330 * t, 292 - 112 * (1 - t * t) - lift].map(Math.round),
        farPoint = point =>
            point.map((value, axis) =>
                Math.round(vanishingPoint[axis] + (value - vanishingPoint[axis]) * FAR_SCALE),
            );
    const planks = strokes(90, i => `M${archPoint(i / 45 - 1)}L${farPoint(archPoint(i / 45 - 1))}`),
        posts = strokes(11, i => `M${archPoint(i / 5 - 1, -8)}v-74`),
        piles = strokes(4, i => `M${archPoint(i / 2.5 - 0.6)}V330`);
    const rail = ([lift, width]) => [
        line(`M${strokes(41, i => `L${archPoint(i / 20 - 1, lift)}`).slice(1)}`, '#a83030', width),
        dabs(width * 15, [17, 3.2], LACQUER, chance => {
            const [along, up] = [chance.between(-1, 1), chance.between(-0.4, 0.4)];
            return [
                ...archPoint(along, lift + up * width),
                0.68 * along,
                0.5 + up - along * 0.25 + chance.between(-0.15, 0.15),
            ];
        }),
    ];
    const side = [
        line(piles, '#6a1c2c', 13),
        line(posts, '#86202e', 10),
        place({ x: -2, y: -1 }, line(posts, '#dc5236', 5)),
        table('0 19, 38 6, 66 11').map(rail),
    ];
    return [
        place(
            { about: vanishingPoint, scale: FAR_SCALE },
            recoloured(colourMatrix(0.72, 0.75, 0.95, 0.04), side),
        ),
        line(planks, '#5a1c30', 9),
        line(planks, '#a8453c', 3),
        side,
    ];
}

// A thatched cottage with a light in its windows.
const cottage = () => [
    paint(`
        block gable -62 0, -62 -44, -30 -94, 8 -40, 8 0
        wall side 4 -44, 78 -44, 78 0, 4 0
        wall thatch 52 -118, 65 -118, 65 -84, 52 -84; -32 -96, 6 -36, 88 -36, 52 -98
    `),
    line('M-70 -34L-30 -92L-24 -86', '#d8a060', 9),
    path('M-40 0v-26q10 -12 20 0V0z', '#7a4a44'),
    path('M-38 -53h16v16h-16zM21 -13v-18h16v18zM51 -13v-18h16v18z', '#8a5a4a'),
    path('M-36 -51h12v12h-12zM23 -15v-14h12v14zM53 -15v-14h12v14z', '#ffd85a'),
    line('M58 -124q-10 -14 4 -26t0 -30', '#fffbe880', 7),
];

// A swan that swims to the right, about 190 wide, its waterline at y = 0.
const swan = () => [
    path(
        'M-100 -66C-84 -50 -70 -52 -54 -62C-26 -84 20 -82 44 -46C58 -58 60 -74 48 -92C32 -114 30 -146 52 -154' +
            'C66 -158 76 -150 78 -140L90 -128C80 -126 70 -128 64 -132C54 -132 54 -118 64 -102C82 -74 86 -30 62 -6' +
            'C40 8 -50 8 -72 -6C-90 -20 -98 -42 -100 -66z',
        linearAt(-30, -120, 30, 10, '#fffdf0', '#fff0d8 40%', '#8f9fcc'),
    ),
    dabs(150, [20, 5], FEATHERS, (chance, progress) => {
        const x = chance.between(-78, 36),
            back = 52 - (x + 10) ** 2 / 288;
        return [
            x,
            back * (progress - 1) - 8,
            2.9 - progress * 0.5,
            chance.between(0.75, 0.95) - progress * 0.5,
        ];
    }),
    line('M-96 -62Q-60 -44 -34 -62Q6 -86 38 -46', '#fffdf4', 6),
    line('M54 -146Q42 -142 46 -116Q50 -98 58 -84Q68 -60 60 -34', '#fffdf499', 9),
    path('M64 -150Q74 -152 78 -141L91 -128Q80 -125 71 -129z', '#ee7a3a'),
    path('M62 -147Q72 -152 79 -142L74 -137Q68 -140 64 -137z', '#2a2438'),
];

// A rowing boat with its bow to the left, 260 long, its waterline at y = 0.
const boat = () => [
    path('M-130 -52Q-20 -34 130 -44L112 -30Q0 -16 -96 -34z', '#4a2a34'),
    path('M-40 -44l26 3l-12 16l-26 -3zM46 -44l26 -1l-6 20l-26 1z', '#d89a60'),
    paint('body planks -130 -52, -130 -52, -70 4, -70 4, 108 4, 108 4, 130 -44, 130 -44, 0 -28'),
    line('M-130 -52Q0 -10 130 -44', '#f4d8a0', 5),
    line('M-130 -52Q-20 -36 130 -46', '#b87a50', 3),
];

// A leaf of a water lily, 200 wide.
const lilyPad = ([x, y, scale], light) =>
    place(
        { x, y, scale },
        oval(5, 9, 100, 35, '#0a2f4899'),
        path('M0 0L92 -14A100 36 0 1 1 56 -30z', tone(LEAVES, light - 0.1)),
        dabs(44, [20, 7], LEAVES, (chance, progress) => {
            const [angle, distance] = [0.05 + progress * 5.3, chance.between(0.3, 0.86)],
                [dx, dy] = [Math.cos(angle) * 100, Math.sin(angle) * 36];
            return [
                dx * distance,
                dy * distance,
                Math.atan2(dy, dx),
                light + distance * 0.3 - 0.18 - (dx + dy) / 1100,
            ];
        }),
    );

// Petals around (0, 0), each as 'turn length width'.
const petalRing = (spots, colours) => petals(spots.replace(/(^|, )/g, '$10 0 '), colours);
const lily = (dark, colour, pale) => [
    petalRing(
        '-168 50 17, -12 50 17, -150 52 17, -30 52 17, -128 54 17, -52 54 17',
        `${dark} ${colour} ${pale}`,
    ),
    petalRing('-105 56 17, -75 56 17, -90 50 17', `${dark} ${colour} ${pale}`),
    petalRing(
        '-165 38 17, -15 38 17, -138 38 17, -42 38 17, -112 34 17, -68 34 17',
        `${colour} ${pale} #fffbe8`,
    ),
    paint('ball #ffc63a 0 0 9 6'),
];
const iris = (dark, middle, pale) => [
    petalRing('-126 50 40, -54 50 40, -92 58 44', `${dark} ${middle} ${pale}`),
    petalRing('156 58 38, 22 58 38, 92 58 50', `#ffd84a ${middle} ${dark} ${middle}`),
];

// A red bridge over a pond of water lilies.
export default function garden() {
    const chance = random(8);
    const lilyPads = Array.from({ length: 48 }, (_, i) => {
        const near = (i / 48) ** 1.3,
            x = ((i * 0.618) % 1) * 1060 - 50 + chance.between(-40, 40);
        return lilyPad([x, 330 + 330 * near, 0.16 + near * 0.68], chance.between(0.35, 0.75) - x / 2400);
    });
    // A twig of the willow. Most twigs further right are longer.
    const twig = () => {
        const x = 670 + chance() ** 0.7 * 290,
            length = 60 + (x - 660) * chance.between(0.5, 1.05),
            light = chance.between(0.25, 0.95);
        return dabs(length / 6, [13, 4.4], LEAVES, (chance, progress) => {
            const [aside, angle] = [40 * progress ** 2 + chance() * 7, chance.between(1, 2.1)];
            return [x + aside, progress * length - 10, angle, light - progress * 0.3];
        });
    };
    const grass = (from, to) => chance => {
        const [x, height] = [chance.between(from, to), chance.between(90, 250)];
        return [x, 660, chance.between(-50, 50), -height, 7, chance.between(0.15, 0.75)];
    };
    // The woods at the far shore and their reflection have soft edges.
    const [reflection, shore] = mirroredInWater(
        SHORE_Y,
        sky(SHORE_Y, [300, 190, 0], SKY),
        blurred(
            0.9,
            paint(`
                heap haze 30 150 130 110, 480 220 80 60, 610 150 130 100, 760 110 150 120, 900 150 140 150
                heap trees 10 190 90 110, 120 200 80 80, 400 262 90 50, 530 225 90 76, 660 190 100 110, 800 200 110 110,
                    930 210 90 100
            `),
            rect(440, 240, 560, 62, 20, '#2a5f56'),
            paint('board bank 0 280 960 22'),
            paint('heap azaleas 270 278 50 34, 480 280 70 32, 620 284 70 30, 750 280 70 34'),
        ),
        place({ x: 150, y: 292 }, cottage()),
        bridge(),
        paint('heap bushes 40 276 90 44, 226 290 44 20, 110 296 60 16, 930 270 90 60'),
    );
    return painted(
        rect(0, 0, 960, 640, 0, '#2f6b6a'),
        blurred(0.9, reflection),
        shore,
        rect(0, SHORE_Y, 960, 340, 0, linearAt(0, SHORE_Y, 0, 640, '#0f4a5a00', '#0f3f5ac0')),
        glitter('270 306 120 50, 250 356 160 70, 220 426 230 90, 180 516 330 110', SKY),
        lilyPads.slice(0, 24),
        mirroredInWater(340, copies('575 342 -.36', swan())),
        mirroredInWater(470, copies('340 474', swan())),
        mirroredInWater(420, copies('880 424', boat())),
        lilyPads.slice(24),
        copies('560 372 .4, 690 440 .6, 640 560 1.3', lily('#b0306a', '#e86a9c', '#ffc0d4')),
        copies('130 400 .5, 822 506 .55', lily('#b8a8c0', '#ffe4d0', '#fffbe8')),
        line('M-10 10Q120 0 230 40T450 30M150 14Q200 80 330 86', '#5a2f3a', 9),
        paint('heap cherry 70 30 150 60, 210 16 120 50, 320 40 80 34, 430 30 50 22, 330 88 40 18'),
        Array.from({ length: 80 }, twig),
        blades(90, LEAVES, grass(-20, 220)),
        copies('96 404 .5 -14, 124 470 .8 16, 50 540 1 -12', iris('#4a2a9a', '#8a6ae0', '#d8c8ff')),
        copies('30 440 .8 10, 196 520 .6 -8, 156 584 .9 6', iris('#2f3ab0', '#6a8ae8', '#d0e4ff')),
        line('M905 490Q900 560 880 650M940 460Q944 560 950 650M872 550Q868 600 850 650', '#5a7a3a', 4),
        paint('ball cattail 905 470 8 28 4, 940 440 8 30 -3, 872 534 8 26 6'),
        blades(40, LEAVES, grass(850, 990)),
        rect(0, 0, 960, 640, 0, linearAt(420, 260, 960, 640, '#1a1f5a00', '#1a1f5a48')),
    );
}
