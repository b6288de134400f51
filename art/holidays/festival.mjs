import { blurred, disc, down, halo, line, path, rect, table } from '#workshop';
import { copies, dabs, dabsOver, mirroredInWater, painted, painter, sky, strokes } from './brushes.mjs';
import { ENVELOPE_PATTERNS, LEFT_ARM, STRAW, balloon, birds, blades, person } from './motifs.mjs';

const SKY = '#4aa8c0 #6cc0d0 #9cd8d8 #c8ecdc #f4f0c8 #fff0b8 #fffbe0',
    FAR_GREEN = '#8cc4c8 #a4d2cc #c4e4d0 #e8f4d4',
    MIDDLE_GREEN = '#3f8c98 #5aa898 #94cc94 #f0eca8',
    NEAR_GREEN = '#164e60 #25746a #5aa458 #e8dc74',
    BAMBOO = '#134450 #2a7460 #6aa850 #cfe070',
    FEATHERS = '#8aaab8 #c8d8d8 #fffbe8 #fffdf4',
    SUNRISE = ['#ffc23a', '#f9943a', '#ee5f3a', '#d83a48', '#b0285a', '#7a2468', '#fff3d0'];

const paint = painter({
    green: NEAR_GREEN,
    bamboo: BAMBOO,
    blossoms: '#b8486a #e87a94 #ffb8c0 #fff0e8',
    plaster: ['#8a7a90 #c8b4a8 #ffeccc #fffbe8', { light: along => 1 - along * 0.7 }],
    tiles: ['#14243a #2a3c54 #4a6478 #8aa8b0', { size: 9 }],
    lacquer: '#7a1c30 #c8483a #ff8a60',
    stone: '#5a4a5a #a0806a #d8b888 #ffe8c0',
    straw: STRAW,
    feathers: FEATHERS,
    beak: '#c86a20 #f0a83a #ffe08a',
    paper: '#8a1430 #e0402a #ffa040 #fff0a0',
});

// Steep rocks overgrown with trees, each as 'x foot half-width height'.
const peaks = (spots, colours, size) =>
    table(spots).map(([x, foot, width, height]) => {
        const at = (across, up) => `${x + across * width} ${foot - up * height}`;
        const cliff = (chance, progress) => {
            const side = chance.between(-0.7, 0.5),
                light = 0.8 - side * 0.4 - (progress > 0.5 ? 0 : 0.5);
            return [x + side * width, foot - height * chance.between(0.05, 0.75), 1.57, light];
        };
        const paint = painter({ trees: [colours, { size }] });
        return [
            paint(`body trees ${at(-1.1, -0.03)}, ${at(-0.9, 0.5)}, ${at(-0.45, 0.92)}, ${at(0, 1)}, ${at(0.5, 0.9)},
                ${at(0.9, 0.45)}, ${at(1.1, -0.03)}`),
            dabs((height / size) * 1.5, [size * 3, size * 0.8], colours, cliff),
            paint(`heap trees ${at(-0.7, 0.45)} ${width * 0.4} ${height * 0.3}, ${at(0.6, 0.4)} ${width * 0.45} ${height * 0.3},
                ${at(0, 0.86)} ${width * 0.6} ${height * 0.15}, ${at(-0.2, 0.03)} ${width} ${height * 0.12}`),
        ];
    });

// A roof with upturned eaves, 200 wide.
const roof = () =>
    paint(`
        body tiles -100 -14, -100 -14, -50 -26, -30 -58, -30 -58, 30 -58, 30 -58, 50 -26, 100 -14, 100 -14, 60 6, 0 10, -60 6
    `);
const hall = () => [
    paint('board plaster -75 0 150 100'),
    line('M-50 45v18m44 0v-18m44 0v18', '#6a4a4a', 12),
    roof(),
];

// Halls under trees, a bridge and a pavilion.
const village = () => [
    paint('body green -20 470, -20 428, 160 416, 330 442, 350 470; 424 470, 450 442, 490 438, 550 464'),
    copies('196 390 .28, 112 396 .34, 158 400 .31, 236 410 .34, 80 412 .3', hall()),
    paint(`
        heap green 20 424 44 50, 130 444 22 14, 282 428 22 32, 190 446 22 10, 528 444 16 10
        body stone 316 452, 316 452, 318 438, 380 406, 440 438, 440 452, 440 452, 412 452, 412 452, 380 420, 348 452, 348 452
    `),
    line('M316 432Q382 388 440 432M340 432v-10M362 422v-10M384 418v-10M406 422v-10', '#8a5a4a', 3.5),
    paint('limb lacquer 466 440 2, 466 410 2; 506 440 2, 506 410 2; 486 440 2, 486 410 2'),
    copies('486 412 .34, 486 394 .22', roof()),
    paint('heap blossoms 452 414 24 24'),
];

const egret = () => [
    line('M622 630V584M632 630V586', '#4a4a4a', 3),
    paint(`
        limb feathers 642 572 6, 654 556 4, 640 534 3.5, 642 520 4, 656 517 4
        body feathers 578 602, 592 578, 616 562, 642 562, 652 574, 640 588, 612 594
        block beak 658 513, 680 522, 658 521
    `),
];

const raft = () => [
    paint('limb stone 232 560 3, 330 570 3, 444 556 3; 232 566 5, 330 576 5, 444 562 5'),
    person([342, 570, 88], '#4a1c34 #8a4438 #b86c40 #e8b078', {
        skirt: 15,
        arms: `${LEFT_ARM}; 11 -72 4, 24 -62 3.6, 36 -58 3`,
    }),
    paint(`
        body straw 314 494, 314 494, 344 472, 374 494, 374 494, 344 500
        limb stone 366 464 2, 388 600 2
    `),
    line('M256 562V526L268 522', '#3a3a48', 2.5),
    disc(256, 540, 34, halo('#fffbe0', '#ffb83ad0 22%', '#ffb84a00')),
];

const lantern = () => [
    line('M0 -120V44', '#5a2a30', 2),
    disc(0, 0, 62, halo('#ffb84a90', '#ffb84a00')),
    paint('ball paper 0 0 21 25'),
    line('M-9 -24h18M-9 24h18', '#7a2a30', 4),
];

// Balloons over a river between green peaks, in the morning mist.
export default function festival() {
    const mist = (y, height, alpha) =>
        rect(0, y, 960, height, 0, down('#f8fbe400', `#f8fbe4${alpha}`, '#f8fbe400'));
    const reed = (chance, progress) => {
        const x = chance.between(-20, 980),
            height = 16 + Math.max(0, x - 590, 90 - x) * chance.between(0.25, 0.6);
        return [x, 650, chance.between(-40, 40), -height, 5, progress];
    };
    const bambooLeaf = (chance, progress) => {
        const x = chance() ** 1.6 * 300 - 10;
        return [
            x,
            chance() ** 1.3 * (130 - x * 0.36),
            chance.between(-4, 22),
            chance.between(24, 44),
            7,
            progress,
        ];
    };
    const chequered = (gore, ring) => (ring > 2 && ring < 7 && (gore + ring) % 2 ? 6 : gore >> 1);
    const joints = strokes(42, i => `M${(i % 3) * 34 - 28} ${630 - i * 15}h20`);
    return painted(
        rect(0, 0, 960, 660, 0, '#3f9a9a'),
        mirroredInWater(
            392,
            sky(400, [230, 150, 30], SKY),
            peaks(
                '300 392 70 190, 400 392 60 130, 480 392 50 170, 570 392 70 120, 650 392 60 210',
                FAR_GREEN,
                10,
            ),
            mist(260, 140, 'e0'),
            balloon([392, 230, 40], ENVELOPE_PATTERNS.stripes, '#f08a7a', '#fff3d8'),
            balloon([560, 250, 30], ENVELOPE_PATTERNS.rings, '#a888c0', '#ffe8c0'),
            peaks('225 392 70 250, 560 392 50 110, 850 392 100 290', MIDDLE_GREEN, 9),
            mist(300, 110, 'c0'),
            peaks('50 392 130 330, 970 392 130 200', NEAR_GREEN, 9),
            blurred(12, path('M150 -20h70L500 392H330zM270 -20h40L660 392H560z', '#fffbe060')),
            balloon([570, 66, 46], ENVELOPE_PATTERNS.spiral, '#3a8a5a', '#ffe8a0'),
            balloon([455, 120, 92], ENVELOPE_PATTERNS.belt, '#f4a42a', '#fffbe8', '#d8384a'),
            balloon([300, 90, 60], ENVELOPE_PATTERNS.stripes, '#3a6ac0', '#fffbe8'),
            paint('heap green 20 392 60 30, 120 394 50 24, 700 394 50 20, 800 396 60 30, 900 394 60 26'),
            mist(350, 60, '90'),
            paint(`
                block lacquer 668 384, 672 346, 690 342, 704 358, 708 380 // a junk
                block stone 652 386, 720 384, 710 394, 662 394
            `),
            birds('236 326 .8 -8, 276 344 1, 312 322 .7 6', FEATHERS),
        ),
        rect(0, 392, 960, 268, 0, down('#bfe6d440', '#0f5a6a90')),
        mirroredInWater(450, village()),
        dabsOver('100 470 700 140', 60, [50, 2], SKY, (x, y, chance) => [0, chance() * 0.4 + 0.3, y / 600]),
        paint(`
            ball bamboo 640 484 24 6, 674 498 19 5, 612 504 17 4
            heap blossoms 644 476 9 8, 672 492 7 6
        `),
        mirroredInWater(612, egret()),
        mirroredInWater(574, raft()),
        balloon([800, 90, 400], chequered, ...SUNRISE),
        paint(`
            body bamboo -20 650, -20 622, 160 640, 420 632, 700 622, 980 590, 980 670, -20 670
            limb bamboo -16 660 9, -20 300 9, 0 -20 9; 18 660 9, 14 300 9, 34 -20 9; 52 660 9, 48 300 9, 68 -20 9
        `),
        line(joints, '#134450', 2.5),
        blades(480, BAMBOO, reed),
        copies('98 236, 24 318', lantern()),
        blades(340, BAMBOO, bambooLeaf),
    );
}
