import { line, linearAt, oval, path, radialAt, rect, table } from '#workshop';
import { dabsOver, glitter, mirroredInWater, painted, painter, sky } from './brushes.mjs';
import { birds, braid, houses } from './motifs.mjs';

const SKY = '#2f6aa8 #4f8fc0 #84b8cc #c8d4bc #ffd890 #ffe8a8 #fff4c8',
    SEA = '#1a4668 #256484 #3f8a9c #7ab4ac #f4d49c #fff6d8',
    ROCK = '#2a3050 #4a4860 #7a6c70 #ac9480 #dcc09a #fff0c8',
    WOOD = '#1f1f3a #3f3040 #6f4a40 #a87450 #e0b078 #ffe4b0',
    WHITE = '#5a6a9c #8e98bc #d4c8c8 #fff0d4 #fffdf0',
    CREAM = '#6a4a5a #98685a #d09868 #f0c488 #ffe8b8',
    MINT = '#4a5a80 #6a84a0 #98b4b8 #c8d8c4 #f4f0d0',
    RED = '#5a1a38 #8a2438 #c03a38 #e85c40 #ffa070',
    TEAL = '#0f2440 #163a58 #1f5a74 #3a8490 #a0cca8';

const crackLight = (x, y) => 0.14 * Math.sin(x * 0.12 + Math.sin(y * 0.1) * 2),
    seamLight = (x, y) => 0.07 * Math.sin(x * 0.25 + y * 0.02) + (430 - x) * 0.0006,
    plankLight = (x, y) => 0.07 * Math.sin((y + (x - 450) ** 2 / 2600) * 0.55);

const paint = painter({
    cloud: ['#7a90b8 #a0a4c4 #d8b4b8 #ffd8b0 #fff4d8', { size: 8 }],
    haze: '#6a94b0 #8ab0b8 #b4c8bc #e8dcb8',
    grass: '#1f4a50 #35684e #5f8c48 #a0b450 #e4dc80',
    rock: [ROCK, { marks: crackLight }],
    stone: ROCK,
    wood: WOOD,
    inside: '#1f1f3a #3f3040 #5f4440 #80583f',
    white: WHITE,
    grey: MINT,
    red: RED,
    teal: TEAL,
    hull: [TEAL, { marks: plankLight }],
    yellow: '#8a5a20 #c88a20 #f4c040 #fff0a0',
    sail: ['#501c3c #84283e #c03c34 #ec6a38 #ffa858 #ffe49c', { size: 6, swell: 0.8, marks: seamLight }],
    canvas: ['#8a6a88 #c49a8c #f0cc9c #ffecc4 #fffbe8', { swell: 0.8, marks: seamLight }],
});

// The village, from the church on the hill down to the quay.
const village = () => [
    paint('body grass -20 345, -20 170, 40 160, 120 176, 200 210, 280 262, 350 312, 370 345'),
    houses('0 228 62 34, 190 268 50 28', WHITE, TEAL),
    houses('66 236 56 30', CREAM, RED),
    houses('128 250 54 34', MINT, RED),
    paint(`
        block white 140 220, 140 150, 162 150, 162 220
        block teal 136 152, 151 92, 166 152
    `),
    houses('-24 296 70 44', MINT, RED),
    houses('50 300 62 40, 250 296 46 26', CREAM, TEAL),
    houses('116 304 66 46, 182 310 56 40', WHITE, RED),
    paint('heap grass 20 202 28 18, 100 204 22 16, 180 230 22 16, 236 258 24 16, 330 298 26 22'),
    houses('-30 334 74 40, 182 328 56 40', CREAM, RED),
    houses('46 334 58 34, 236 328 60 34', WHITE, RED),
    houses('108 334 66 36, 296 330 40 24', MINT, RED),
    paint('limb stone -10 330 7, 180 331 7, 372 332 6'),
];

const lighthouse = () => [
    paint(`
        body rock 690 350, 716 322, 760 306, 800 284, 860 272, 920 262, 980 250, 980 350
        body grass 770 300, 800 280, 860 266, 920 256, 980 244, 980 272, 900 284, 840 292
        heap stone 716 336 26 12, 770 332 40 14, 850 334 54 14, 940 332 44 16
    `),
    houses('894 264 58 30', WHITE, TEAL),
    paint(`
        block red 802 282, 804.6 248, 871.4 248, 874 282; 807.2 214, 809.8 180, 866.2 180, 868.8 214;
            812.4 146, 815 112, 861 112, 863.6 146
        block white 804.6 248, 807.2 214, 868.8 214, 871.4 248; 809.8 180, 812.4 146, 863.6 146, 866.2 180;
            815 112, 817.6 78, 858.4 78, 861 112
        block teal 810 80, 810 72, 866 72, 866 80
        block yellow 824 72, 824 46, 852 46, 852 72
        body red 818 48, 838 26, 858 48
    `),
    path('M833 116h8v14h-8zM833 188h8v14h-8zM832 256h10v26h-10z', '#2a3050'),
];

const boat = () => [
    line('M300 236L344 262M520 96L770 384M512 84L690 410M510 80L400 458M346 250L290 450', '#3a3048', 2),
    paint(`
        limb wood 346 470 4, 342 240 3; 516 470 6, 512 300 5, 506 66 3; 660 424 5, 776 382 3
        body sail 338 424, 338 424, 338 286, 338 286, 288 226, 288 226, 278 320, 262 414, 262 414, 300 426
        body canvas 524 110, 524 110, 640 250, 768 380, 768 380, 690 392, 690 392, 620 300
        body sail 520 160, 520 160, 580 270, 690 400, 690 400, 610 424, 528 428, 528 428, 530 300
        body canvas 502 86, 502 86, 500 214, 500 214, 402 112, 402 112
        body sail 502 436, 502 436, 502 224, 502 224, 396 114, 396 114, 390 220, 372 340, 356 434, 356 434, 430 446
        limb wood 506 222 3, 392 106 2.5; 510 442 3.5, 348 440 3
        body yellow 298 456, 296 430, 304 418, 316 418, 324 432, 326 460 // the fisherman
        heap red 420 456 34 12, 456 458 26 11, 600 446 22 10 // his floats
    `),
    line('M368 392H500M378 342H500', '#ffdc9c', 11, { 'stroke-dasharray': '2 9', 'stroke-linecap': 'butt' }),
    path('M300 414a9 9 0 1 0 20 0z', '#d89070'),
    path('M292 414Q302 410 301 404Q310 394 319 404Q320 412 330 418Q310 412 292 414z', '#f4c040'),
    paint(`
        body hull 282 448, 282 448, 360 464, 450 470, 560 460, 640 438, 706 406, 706 406, 680 470, 640 520, 640 520,
            312 520, 312 520
        limb white 282 450 4, 360 466 4, 450 472 4, 560 462 4, 640 440 4, 704 408 4
        limb red 306 500 5, 450 503 5, 652 498 5
    `),
];

// A gull on the pier, and a rowing boat.
const foreground = () => [
    path('M-10 556L180 550L262 650H-10z', '#26304c'),
    paint(`
        block stone -20 560, 40 560, 54 586, -10 586; 46 557, 104 557, 118 583, 56 583; 110 555, 180 555, 194 581, 120 581;
            -40 588, 20 588, 34 622, -30 622; 26 586, 102 586, 116 620, 36 620; 108 584, 196 584, 210 618, 118 618;
            -20 624, 68 624, 82 664, -10 664; 74 622, 158 622, 172 662, 84 662; 164 620, 230 620, 244 660, 174 660
        body teal 50 594, 54 556, 40 540, 74 530, 108 540, 94 556, 98 594, 74 600
        body white 686 592, 740 574, 860 558, 1000 552, 1000 670, 800 670, 716 632
        body inside 712 592, 780 577, 900 566, 1000 562, 1000 606, 850 616, 756 608
        block wood 800 572, 826 570, 850 616, 820 618
        limb wood 740 560 4, 860 588 4, 990 620 4; 190 580 3, 300 606 3, 480 624 3, 700 592 3 // its oar and its rope
    `),
    table('160 588 40 13, 160 580 38 12, 160 572 36 11, 160 571 20 6').map(ring => [
        oval(...ring, '#3a2a38', { stroke: '#3a2a38', 'stroke-width': 9 }),
        braid(ring, 6, WOOD),
    ]),
    line('M76 516L72 532M88 516L88 532', '#e89050', 3.5),
    paint(`
        body white 27 466, 33 454, 46 449, 58 457, 63 472, 86 482, 120 498, 142 514, 112 514, 84 521, 60 516, 44 500, 38 482
        body grey 62 484, 92 486, 128 502, 152 518, 110 513, 78 506
    `),
    path('M29 461L12 468L28 471z', '#f4a83a'),
    path('M38 461h4v4h-4z', '#1f2440'),
];

// The fishing boat comes home to the harbour under the lighthouse.
export default function harbour() {
    const waveStyle = (x, y) => [0, 0.62 - x / 3600 - y / 1500 + 0.1 * Math.sin(y * 0.35 + x * 0.02)];
    return painted(
        rect(0, 0, 960, 640, 0, '#1a6a92'),
        mirroredInWater(
            330,
            sky(340, [270, 168, 32], SKY),
            paint(`
                heap cloud 700 100 70 40, 764 124 70 30, 640 136 90 24, 390 46 50 30, 330 66 80 20, 930 60 40 34,
                    950 92 60 20, 70 50 60 36, 130 72 60 20, 10 60 60 34, 300 190 80 10
                body haze 300 345, 380 312, 470 300, 560 296, 640 308, 760 300, 800 345
            `),
            village(),
            lighthouse(),
        ),
        rect(0, 330, 960, 310, 0, linearAt(0, 330, 0, 640, '#1f7fa840', '#0f3a68d8')),
        dabsOver('0 336 960 90', 900, [9, 1.8], SEA, waveStyle),
        dabsOver('0 420 960 220', 800, [22, 3.2], SEA, waveStyle),
        glitter('244 338 50 50, 226 386 60 60, 206 440 76 70, 190 500 130 90', SEA),
        line('M58 352v-50M156 360v-62M234 350v-46', '#4a3a48', 2),
        paint(`
            body red 40 344, 65 349, 90 342, 82 357, 48 357
            body teal 128 352, 158 357, 190 350, 180 365, 138 365
            body white 214 342, 236 347, 260 340, 252 355, 220 355
        `),
        mirroredInWater(
            456,
            line('M886 404v-16', '#2a3050', 4),
            line('M749 437l-9 3', '#f4a83a', 4),
            paint(`
                block red 868 452, 880 404, 892 404, 906 452 // a buoy
                body teal 858 458, 862 446, 886 442, 912 446, 916 458
                body white 752 450, 748 436, 754 430, 762 434, 766 444, 784 444, 804 440, 794 456, 760 458 // a gull
                body grey 768 446, 786 443, 810 438, 796 452, 776 454
            `),
        ),
        mirroredInWater(505, boat()),
        foreground(),
        birds('420 60 1.1 6, 560 44 .7 -8, 330 140 .9 4, 372 96 1 -10, 690 196 .8 -6, 630 60 .5 8'),
        rect(0, 0, 960, 640, 0, radialAt(100, 120, 720, '#ffd07a38', '#ffd07a00')),
        rect(0, 0, 960, 640, 0, linearAt(420, 200, 960, 640, '#24205a00', '#24205a58')),
    );
}
