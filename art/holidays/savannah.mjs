import { define, ground, group, line, linearAt, path, place, random, rect, shadowed, table } from '#workshop';
import { mirroredInWater, painted, strokes } from './brushes.mjs';
import { dabs, glitter, modeller, sky } from './modelling.mjs';

const SKY = '#35307c #6a3f8c #b04f86 #ea6f62 #ff9f58 #ffcf7a #fff0b8',
    GRASS = '#4a2448 #7a3a48 #a85a3c #d48a42 #f4bb5c #ffe496',
    HIDE = '#33265a #453560 #66486a #936a72 #c48f78 #f0bd88 #ffe6b4',
    HAZY_HIDE = '#8a5a78 #95607a #a86c78 #bf7c74 #d69070 #f0b078 #ffd08c';

// An elephant that drinks, from the side, 300 high.
function elephant(chance, [x, y, scale, grown], colours, size) {
    const folds = (px, py) =>
            0.045 * Math.sin(py * 0.4 + Math.sin(px * 0.06 + py * 0.03) * 4) - px * 0.0008 + 0.12,
        veins = (px, py) => 0.06 * Math.sin(Math.atan2(py - 60, px - 80) * 18) + 0.12 - py * 0.0012;
    const paint = modeller(chance, {
        hide: [colours, { size, marks: folds }],
        ear: [colours, { size, marks: veins, swell: 0.35 }],
        shade: [colours, { size, marks: () => -0.3 }],
    });
    const fadingIn = rect(0, 0, 400, 320, 0, linearAt(0, 130, 0, 235, '#000000', '#ffffff'));
    return place(
        { x: x - 220 * scale, y: y - 303 * scale, scale },
        ground(270, 302, 190, 16),
        paint(`
            body shade 165 150, 205 160, 206 210, 198 250, 206 290, 204 302, 180 304, 158 302, 156 290, 160 250, 156 200;
                262 150, 300 150, 300 200, 284 240, 290 290, 288 302, 266 304, 244 302, 243 290, 248 250, 250 200
            limb shade 350 90 3, 366 140 3, 362 192 2, 359 202 4, 362 216 1
            body hide 104 60, 130 30, 165 24, 205 32, 250 22, 300 24, 338 48, 356 92, 358 150, 340 190, 300 204, 240 212,
                190 208, 130 196, 98 130
        `),
        group(
            { mask: define(id => `<mask id="${id}">${fadingIn}</mask>`) },
            paint(`
                body hide 280 60, 320 50, 350 70, 357 150, 341 210, 337 250, 345 290, 343 302, 316 305, 290 302, 289 288,
                    292 250, 282 220, 264 180, 264 110; 116 100, 150 60, 180 100, 182 190, 170 240, 177 288, 174 302,
                    148 305, 122 302, 120 290, 126 240, 112 200
            `),
        ),
        paint(`
            body hide 130 40, 108 14, 82 6, 60 16, 47 46, 36 84, 28 130, 24 180, 16 230, 2 262, -14 276, -12 290, 8 290,
                28 272, 42 232, 50 190, 62 160, 90 156, 116 130
        `),
        grown ? path('M62 152Q48 186 8 196Q34 203 52 192Q68 182 74 156z', '#ffecd0') : '',
        shadowed(
            { x: 8, y: 8, blur: 6, alpha: 0.5, colour: '#2a1a48' },
            paint(`
                body ear 100 50, 118 24, 156 14, 198 28, 216 66, 206 108, 184 140, 168 182, 150 190, 136 156, 114 130,
                    100 92
            `),
        ),
        line('M67 86Q74 80 82 87', '#66486a', 1.6),
        path('M69 87q5 -5 11 0q-5 4 -11 0z', '#1c1230'),
    );
}

// Elephants come to the water at sunset.
export default function savannah() {
    const chance = random(5);
    const grass = (x, y) => {
        const tuft = Math.sin(x * 0.02 + y * 0.09);
        return [2, (270 - y) / 8, 1.36 - y / 560 - Math.abs(x - 205) / 1300 + 0.14 * tuft];
    };
    const paint = modeller(chance, {
        snowy: [
            '#8a5a94 #b06c90 #d88484 #f4a888 #fff4e0',
            { size: 7, marks: (x, y) => (y < 194 + 9 * Math.sin(x * 0.25) ? 0.45 : -0.15) },
        ],
        bark: ['#1f1838 #33264a #4f3650 #8a5550 #e09a60', { size: 4 }],
        leaves: ['#262a50 #38404e #5c5c48 #948248 #dcb056 #ffdf94'],
        far: ['#5c5c48 #948248 #dcb056 #ffdf94', { size: 3 }],
        hippo: ['#2a1c4a #4a2c58 #74425e #b06a66 #f0b080', { size: 4 }],
        earth: ['#4a2448 #7a3a48 #a85a3c #d48a42', { size: 7 }],
        straw: ['#4a2448 #8a5040 #d49a50 #ffe0a0', { size: 3 }],
        white: ['#8a7aa8 #c8a0a8 #ffdcc0 #fffbe8', { size: 3 }],
        zebra: [
            '#2a1c40 #5a4458 #e8b898 #fff0d0',
            { size: 1.6, grain: 1.4, marks: (x, y) => (Math.sin(x * 0.95 - y * 0.16) > 0 ? 0.3 : -0.5) },
        ],
        pink: ['#7a2f6a #a83c74 #d8587c #f48a8c #ffb8a0 #ffe2c0', { size: 3 }],
    });
    const flamingo = ([x, y, size, mirror]) =>
        place(
            { x, y, scale: size / 120, mirror },
            line('M4 -50L2 -26L4 0M14 -50l12 14l-16 10', '#d8506c', 2.6),
            paint(`
                body pink -30 -62, -12 -79, 18 -78, 42 -62, 56 -48, 28 -48, 0 -44, -22 -49
                limb pink -20 -58 7, -36 -70 5, -38 -80 4, -28 -92 3.6, -22 -105 4, -29 -117 5, -40 -115 5, -46 -108 3
            `),
            path('M-36 -116Q-50 -116 -54 -98L-49 -96Q-44 -106 -36 -106z', '#ffe2c0'),
            path('M-53 -104Q-56 -96 -52 -90Q-47 -94 -48 -100z', '#33265a'),
        );
    const zebra = ([x, y, scale, mirror]) =>
        place(
            { x, y, scale, mirror },
            ground(4, 0, 30),
            paint(`
                limb zebra -13 -20 3, -12 -8 1.8, -13 0 2; 20 -22 4, 25 -10 1.8, 22 0 2; 31 -33 1.5, 36 -22 1, 35 -12 2
                body zebra -26 -34, -10 -39, 14 -39, 30 -36, 33 -24, 18 -17, -8 -16, -24 -18
                limb zebra -20 -20 4, -20 -8 2, -21 0 2; 27 -24 5, 31 -11 2, 29 0 2; -16 -30 8, -28 -44 6, -34 -53 5
                body zebra -32 -60, -27 -54, -32 -46, -44 -40, -48 -42, -46 -47, -38 -55; -33 -56, -33 -64, -29 -56
            `),
        );
    const bird = i => `M${36 + i * 27} ${50 + (12 - i) * (i % 2 ? 3 : 10)}q5 -7 9 0q4 -8 10 -2`;
    return painted(
        rect(0, 0, 960, 640, 0, '#7a3a6a'),
        mirroredInWater(
            470,
            sky(chance, [205, 215, 44], 320, SKY),
            line(strokes(13, bird), '#5a2a5c', 2.4),
            paint(`
                body snowy 130 330, 220 300, 300 225, 345 172, 372 160, 404 162, 440 186, 500 260, 600 306, 700 330
            `),
            rect(0, 305, 960, 170, 0, linearAt(205, 0, 960, 0, '#d48a42', '#7a3a48')),
            dabs(chance, [0, 306, 960, 180], [5000, 2.6], GRASS, grass),
            paint(`
                limb bark 52 262 2, 60 290 2, 80 318 3; 106 262 2, 100 290 2, 82 318 3; 348 274 1, 342 296 1, 332 314 2
                heap far 80 256 60 12, 330 272 40 8
            `),
            table('60 350 0.17 1, 130 356 0.2 1, 185 362 0.13 0, 245 366 0.22 1').map(spot =>
                elephant(chance, spot, HAZY_HIDE, 12),
            ),
            elephant(chance, [800, 430, 0.6, true], HIDE, 6),
            elephant(chance, [590, 478, 1.08, true], HIDE, 4),
            elephant(chance, [640, 486, 0.45, false], HIDE, 6),
        ),
        line('M762 246l-2 16M768 246l1 16M744 206l-12 3M620 262l-13 4M668 270l18 6', '#e89a50', 2),
        paint(`
            body white 752 236, 758 228, 772 232, 790 248, 768 250, 756 246 // an egret that stands on a back
            limb white 758 236 4, 750 224 2.5, 755 213 2.5, 746 206 3
            body white 640 260, 632 236, 642 216, 652 236, 654 262 // and one that flies
            limb white 620 262 3, 636 262 5, 654 266 6, 676 272 2
            body white 646 262, 656 236, 682 218, 680 244, 666 266
        `),
        rect(0, 470, 960, 170, 0, linearAt(0, 470, 0, 640, '#5a2a6a00', '#2a1450b0')),
        table('246 424 1.1 0, 300 402 0.9 1').map(zebra),
        dabs(chance, [0, 478, 960, 162], [300, 2.2], SKY, (x, y) => [
            y / 5 - 88,
            0,
            chance() * 0.45 - x / 1800 + 0.35,
        ]),
        glitter(chance, '182 478 46 50, 165 520 80 60, 150 570 110 70', SKY),
        paint(`
            limb bark -20 472 4, 120 467 6, 280 472 4, 420 467 6, 600 473 5, 760 468 6, 980 473 5; // the bank
                750 110 9, 788 212 11, 848 325 13, 896 450 16, 922 550 19, 928 660 24; // an acacia
                890 110 9, 904 265 11, 926 400 14, 943 510 18, 957 660 28
            heap leaves 930 26 90 36, 750 22 80 26, 840 34 90 30, 690 40 44 18, 950 66 70 20, 830 62 100 22, 780 96 80 28,
                930 104 80 26, 700 84 60 24, 640 96 60 26, 590 108 42 20, 850 122 90 26, 700 122 90 24
            limb straw 600 132 2, 601 144 3, 598 156 8, 602 166 6; // nests of weaver birds
                826 138 2, 826 152 3, 824 170 11, 828 184 8; 934 140 2, 935 150 3, 933 162 9, 936 174 7
            body earth 715 690, 790 640, 870 602, 930 600, 1000 590, 1000 690
        `),
        table('850 604 120 20, 800 626 170 24, 750 650 220 24').map(box =>
            dabs(chance, box, [150, 3], GRASS, x => [5, -26, 2 - x / 560 + chance() * 0.3]),
        ),
        mirroredInWater(590, table('30 575 120 1, 285 600 160 0, 140 650 250 0').map(flamingo)),
        mirroredInWater(
            590,
            paint(`
                body hippo 652 556, 650 538, 660 534, 668 544, 666 558; // ear, head and back
                    558 594, 551 574, 556 557, 570 551, 584 558, 606 563, 626 557, 636 546, 648 545, 660 554, 680 562,
                    704 576, 716 594; 706 594, 722 566, 756 550, 800 552, 836 570, 850 594
            `),
            line('M562 561l3 3M641 553l3 1', '#1c1230', 4),
        ),
    );
}
