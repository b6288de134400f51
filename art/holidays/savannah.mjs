import { define, footShadow, group, line, linearAt, path, place, rect, shadowed, table } from '#workshop';
import { copies, dabs, dabsOver, glitter, mirroredInWater, painted, painter, sky } from './brushes.mjs';
import { birds } from './motifs.mjs';

const SKY = '#35307c #6a3f8c #b04f86 #ea6f62 #ff9f58 #ffcf7a #fff0b8',
    GRASS = '#4a2448 #7a3a48 #a85a3c #d48a42 #f4bb5c #ffe496',
    LEAVES = '#262a50 #38404e #5c5c48 #948248 #dcb056 #ffdf94',
    HIDE = '#33265a #453560 #66486a #936a72 #c48f78 #f0bd88 #ffe6b4',
    HAZY_HIDE = '#8a5a78 #95607a #a86c78 #bf7c74 #d69070 #f0b078 #ffd08c',
    ZEBRA = '#2a1c40 #5a4458 #e8b898 #fff0d0',
    WHITE = '#8a6a88 #c8a0a0 #f4d8c0 #fffbe8';

const snowLight = (x, y) => (y < 194 + 9 * Math.sin(x * 0.25) ? 0.45 : -0.15),
    stripeLight = (x, y) => (Math.sin(x * 0.95 - y * 0.16) > 0 ? 0.3 : -0.5);

const paint = painter({
    snowy: ['#8a5a94 #b06c90 #d88484 #f4a888 #fff4e0', { marks: snowLight }],
    earth: GRASS,
    nests: GRASS,
    bark: '#1f1838 #33264a #4f3650 #8a5550 #e09a60',
    leaves: [LEAVES, { size: 6.6 }],
    far: [LEAVES, { size: 3.5 }],
    white: WHITE,
    striped: [ZEBRA, { size: 1.9, grain: 1.4, marks: stripeLight }],
    pink: ['#7a2f6a #a83c74 #d8587c #f48a8c #ffb8a0 #ffe2c0', { size: 3 }],
    blue: '#0f2a6a #1f5ab0 #3fa8d8 #a8f0f0',
    orange: '#8a2f2a #d86a2a #ffb04a #ffe8a0',
});

// A drinking elephant, seen from the side, 300 high.
function elephant([x, y, scale, isGrown], colours, size) {
    const foldLight = (px, py) =>
            0.045 * Math.sin(py * 0.4 + Math.sin(px * 0.06 + py * 0.03) * 4) - px * 0.0008 + 0.12,
        veinLight = (px, py) => 0.06 * Math.sin(Math.atan2(py - 60, px - 80) * 18) + 0.12 - py * 0.0012,
        fadingIn = rect(0, 0, 400, 320, 0, linearAt(0, 130, 0, 235, '#000000', '#ffffff'));
    const paint = painter({
        hide: [colours, { size, marks: foldLight }],
        ear: [colours, { size, marks: veinLight, swell: 0.35 }],
        shade: [colours, { size, marks: () => -0.3 }],
        ivory: [WHITE, { size }],
    });
    return place(
        { x: x - 220 * scale, y: y - 303 * scale, scale },
        footShadow(270, 302, 190, 16),
        paint(`
            body shade 165 150, 205 160, 206 210, 198 250, 206 290, 204 302, 180 304, 158 302, 156 290, 160 250, 156 200;
                262 150, 300 150, 300 200, 284 240, 290 290, 288 302, 266 304, 244 302, 243 290, 248 250, 250 200
            limb shade 350 90 3, 366 140 3, 362 192 2, 359 202 4, 362 216 1
            body hide 104 60, 130 30, 165 24, 205 32, 250 22, 300 24, 338 48, 356 92, 358 150, 340 190, 300 204, 240 212,
                190 208, 130 196, 98 130
        `),
        // The near legs fade in at the top, so that they seem to grow out of the body.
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
        isGrown ? paint('limb ivory 70 156 9, 62 178 8, 44 194 6, 24 200 4, 6 198 1') : '',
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

const flamingo = () => [
    line('M4 -50L2 -26L4 0M14 -50l12 14l-16 10', '#d8506c', 2.6),
    paint(`
        body pink -30 -62, -12 -79, 18 -78, 42 -62, 56 -48, 28 -48, 0 -44, -22 -49
        limb pink -20 -58 7, -36 -70 5, -38 -80 4, -28 -92 3.6, -22 -105 4, -29 -117 5, -40 -115 5, -46 -108 3
    `),
    path('M-36 -116Q-50 -116 -54 -98L-49 -96Q-44 -106 -36 -106z', '#ffe2c0'),
    path('M-53 -104Q-56 -96 -52 -90Q-47 -94 -48 -100z', '#33265a'),
];

const zebra = () => [
    footShadow(4, 0, 30),
    paint(`
        limb striped -13 -20 3, -12 -8 1.8, -13 0 2; 20 -22 4, 25 -10 1.8, 22 0 2; 31 -33 1.5, 36 -22 1, 35 -12 2
        body striped -26 -34, -10 -39, 14 -39, 30 -36, 33 -24, 18 -17, -8 -16, -24 -18
        limb striped -20 -20 4, -20 -8 2, -21 0 2; 27 -24 5, 31 -11 2, 29 0 2; -16 -30 8, -28 -44 6, -34 -53 5
        body striped -32 -60, -27 -54, -32 -46, -44 -40, -48 -42, -46 -47, -38 -55; -33 -56, -33 -64, -29 -56
    `),
];

// Papyrus plants that grow from the lower edge, each with the middle of its head at 'x y'.
const papyrus = spots =>
    table(spots).map(([x, y]) => [
        paint(`limb leaves ${x * 0.4 + 416} 660 3, ${x * 0.7 + 212} ${(660 + y) / 2} 2.5, ${x} ${y} 2`),
        dabs(60, [26, 2.2], LEAVES, chance => {
            const angle = chance.between(-3.5, 0.4),
                [dx, dy] = [Math.cos(angle), Math.sin(angle)];
            return [x + dx * 14, y + dy * 13, angle, 0.6 - dx * 0.4, chance.between(0.8, 1.4)];
        }),
    ]);

const kingfisher = () => [
    path('M-12 -30L-46 -23L-12 -21z', '#2a1c40'),
    paint(`
        body orange -14 6, -12 -12, 2 -20, 14 -10, 16 10, 8 26, -4 26
        ball blue -3 -26 12 11
        body blue 0 -22, 16 -12, 22 8, 22 30, 26 46, 16 40, 8 16
        ball orange -4 -21 7 3 20
        ball white 6 -18 4 3
    `),
    path('M-9 -29h3.5v3.5h-3.5z', '#120c20'),
];

// Elephants come to the water at sunset.
export default function savannah() {
    const grassStyle = (x, y) => {
        const tuft = Math.sin(x * 0.02 + y * 0.09);
        return [1.6, 1.36 - y / 560 - Math.abs(x - 205) / 1300 + 0.14 * tuft, (y - 270) / 130];
    };
    return painted(
        rect(0, 0, 960, 640, 0, '#7a3a6a'),
        mirroredInWater(
            470,
            sky(320, [205, 215, 44], SKY),
            birds('60 150 .3 -12, 96 130 .34 -10, 140 120 .3 -8, 186 96 .36 -8, 230 76 .3 -8', '#5a2a5c'),
            birds('24 70 .3, 90 36 .34 -6, 330 50 .4, 390 26 .34 4, 430 84 .44 -4, 540 40 .36 6', '#5a2a5c'),
            paint(
                'land snowy 130 330, 220 300, 300 225, 345 172, 372 160, 404 162, 440 186, 500 260, 600 306',
            ),
            rect(0, 305, 960, 170, 0, linearAt(205, 0, 960, 0, '#d48a42', '#7a3a48')),
            dabsOver('0 306 960 180', 3600, [18, 3.1], GRASS, grassStyle),
            paint(`
                limb bark 52 262 2, 60 290 2, 80 318 3; 106 262 2, 100 290 2, 82 318 3; 348 274 1, 342 296 1, 332 314 2
                heap far 80 256 70 16, 330 272 46 11
            `),
            table('60 350 0.17 1, 130 356 0.2 1, 185 362 0.13 0, 245 366 0.22 1').map(spot =>
                elephant(spot, HAZY_HIDE, 12),
            ),
            elephant([800, 430, 0.6, 1], HIDE, 6),
            elephant([590, 478, 1.08, 1], HIDE, 4.6),
            elephant([640, 486, 0.45, 0], HIDE, 6),
        ),
        birds('650 262 1.2 -14'),
        line('M762 246l-2 16M768 246l1 16M744 206l-12 3', '#e89a50', 2),
        paint(`
            body white 752 236, 758 228, 772 232, 790 248, 768 250, 756 246 // an egret that stands on a back
            limb white 758 236 4, 750 224 2.5, 755 213 2.5, 746 206 3
        `),
        rect(0, 470, 960, 170, 0, linearAt(0, 470, 0, 640, '#5a2a6a00', '#2a1450b0')),
        copies('246 424 1.1, 300 402 -.9', zebra()),
        dabsOver('0 478 960 162', 300, [20, 2.2], SKY, (x, y, chance) => [
            0,
            chance() * 0.45 - x / 1800 + 0.35,
            y / 500,
        ]),
        glitter('182 478 46 50, 165 520 80 60, 150 570 110 70', SKY),
        paint(`
            limb bark -20 472 4, 120 467 6, 280 472 4, 420 467 6, 600 473 5, 760 468 6, 980 473 5; // the bank
                750 110 9, 788 212 11, 848 325 13, 896 450 16, 922 550 19, 928 660 24; // an acacia
                890 110 9, 904 265 11, 926 400 14, 943 510 18, 957 660 28
            heap leaves 930 26 90 36, 750 22 80 26, 840 34 90 30, 690 40 44 18, 950 66 70 20, 830 62 100 22, 780 96 80 28,
                930 104 80 26, 700 84 60 24, 640 96 60 26, 590 108 42 20, 850 122 90 26, 700 122 90 24
            limb nests 600 132 2, 601 144 3, 598 156 8, 602 166 6; 826 138 2, 826 152 3, 824 170 11, 828 184 8;
                934 140 2, 935 150 3, 933 162 9, 936 174 7
            body earth 715 690, 790 640, 870 602, 930 600, 1000 590, 1000 690
        `),
        ['850 604 120 20', '800 626 170 24', '750 650 220 24'].map(box =>
            dabsOver(box, 150, [26, 3], GRASS, (x, y, chance) => [1.76, 2 - x / 560 + chance() * 0.3]),
        ),
        mirroredInWater(590, copies('30 575 -1, 285 600 1.33, 140 650 2.08', flamingo())),
        papyrus('676 566, 640 540, 720 520, 762 556, 706 604'),
        copies('716 496 1.1', kingfisher()),
    );
}
