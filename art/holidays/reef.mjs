import { blurred, disc, halo, line, linearAt, path, place, radialAt, random, rect } from '#workshop';
import { copies, dabsOver, painted, painter, strokes } from './brushes.mjs';

const WATER = '#0c2f68 #10488a #1a6ca8 #3498bc #74c8cc #c4f0dc #f4fff0',
    WRECK = '#0b2450 #173a60 #33566a #6c7460 #b49458 #f0cc80 #fff0b8',
    WEED = '#0c3a58 #14586a #2f8468 #78b860 #dce890',
    GOLD = '#5a3a50 #a8603c #e8a038 #ffd860 #fff8c0',
    JELLY = '#7a6ab8 #b48ad0 #f0b0d8 #ffdce8 #fffbf4';

const plankLight = (x, y) =>
        (Math.sin((y + (x - 280) ** 2 / 2600) * 0.45) < -0.7 ? 0 : 0.2) - x * 0.0005 - y * 0.0006,
    foldLight = x => 0.08 * Math.sin(x * 0.2),
    rippleLight = (x, y) =>
        0.12 * Math.sin(y * 0.35 + Math.sin(x * 0.02) * 3) -
        x / 2600 -
        Math.max(0, 0.24 - Math.hypot((x - 470) / 1000, (y - 500) / 200)),
    mazeLight = (x, y) => 0.2 * Math.sin(x * 0.2 + 4 * Math.sin(y * 0.09 + x * 0.03)),
    shellLight = (x, y) => (Math.sin(x * 0.22) * Math.sin(y * 0.25 + 1) > 0 ? -0.3 : -0.05);

const paint = painter({
    whale: ['#124884 #1a6098 #2f84b0 #5cb0c4 #a4dcd4', { size: 7 }],
    haze: '#17609c #1f70a8 #3488b4 #56a4c0 #84c4cc',
    wood: WRECK,
    hull: [WRECK, { size: 7, grain: 0, marks: plankLight }],
    chest: [WRECK, { grain: -0.14 }],
    hollow: '#061a3c #0a2448 #123456',
    cloth: ['#2f5f78 #5a8a90 #9cb8a0 #e0dcac #fffbd8', { swell: 0.7, marks: foldLight }],
    sand: ['#164a7c #2f7494 #6ca098 #d0c890 #fff0bc', { size: 13, swell: 0.6, marks: rippleLight }],
    rock: '#0c2a5a #1f4a74 #4a6c84 #8c9c90 #dcd4a4',
    red: '#4a1a4a #8a2450 #d04050 #f87858 #ffc090 #fff0d0',
    gold: [GOLD, { size: 4.5 }],
    violet: '#2a1f60 #5a3490 #9058b8 #cc90d8 #ffd8f0',
    moss: [WEED, { size: 5 }],
    weed: [WEED, { size: 7, marks: () => -0.2 }],
    brain: [WEED, { marks: mazeLight }],
    jelly: JELLY,
    shell: [GOLD, { marks: shellLight }],
});

const RIGGING =
        'M306 -180L200 60M306 -180L232 84M306 -180L380 84M306 -180L350 90M306 -170L150 40M470 -80L610 26M446 -20L400 70' +
        'M446 -20L470 64M130 -110L60 10',
    SUNBEAMS =
        'M-20 -20h40L90 570H20zM70 -20h50L300 570H180zM170 -20h30L500 570H420zM240 -20h60L690 570H590zM350 -20h25L800 570H750z';

// A galleon, 550 long without its bowsprit.
const wreck = () => [
    paint(`
        limb wood 150 40 6, 136 -70 5, 130 -120 4; 292 100 9, 300 -60 7, 306 -190 5; 430 70 7, 446 -30 6, 470 -84 4;
            500 90 6, 560 50 5, 610 26 3; 210 -96 3, 300 -112 5, 396 -134 3 // masts and a yard
        body cloth 222 -92, 222 -92, 300 -106, 384 -126, 384 -126, 376 -70, 388 -20, 350 -40, 340 10, 312 -30, 290 20,
            262 -20, 240 10, 236 -40
    `),
    line(RIGGING, '#123050', 1.8),
    line('M296 -150L216 72M314 -150L365 80', '#123050', 17, {
        'stroke-dasharray': '1.5 17',
        'stroke-linecap': 'butt',
    }),
    paint(`
        body hull 14 -6, 14 -6, 112 16, 112 16, 114 50, 114 50, 212 62, 212 62, 214 92, 214 92, 290 102, 362 98, 362 98,
            362 66, 362 66, 462 54, 462 54, 540 78, 540 78, 506 130, 484 190, 430 240, 430 240, 110 246, 110 246, 50 220,
            18 150, 2 70
        limb wood 10 -8 5, 114 16 5; 112 50 5, 214 62 5; 212 94 4, 290 104 4, 362 100 4; 360 68 4, 460 54 5, 546 76 5;
            8 92 5, 120 124 5, 260 142 5, 400 132 5, 518 104 4 // rails
        body hollow 300 168, 330 152, 372 158, 410 150, 430 176, 412 206, 380 214, 340 222, 310 204 // a hole
        limb wood 330 158 4, 336 186 4, 340 214 4; 356 158 4, 362 186 4, 362 214 4; 384 158 4, 390 186 4, 388 214 4;
            406 158 4, 412 186 4, 412 214 4 // ribs
        block gold 26 34, 41 37, 41 64, 26 61; 50 40, 65 43, 65 70, 50 67; 74 46, 89 49, 89 76, 74 73 // the cabin's windows
        board hollow 70 126 22 21, 130 144 22 21, 190 156 22 21, 250 162 22 21, 466 132 22 21 // ports
        board red 67 115 27 10, 127 133 27 10, 187 145 27 10, 247 151 27 10, 463 121 27 10
        heap moss 30 -10 26 12, 96 14 20 11, 180 58 34 12, 240 100 22 11, 420 58 34 13, 520 76 24 11, 300 140 24 10,
            120 206 44 18
        heap red 60 -14 15 12, 448 46 19 15, 200 212 26 15, 470 156 17 13
    `),
];

const turtle = () =>
    paint(`
        body weed -22 -14, -6 -18, 16 -40, 34 -62, 12 -54, -14 -34
        body moss 36 0, 58 8, 76 26, 50 22, 34 12
        limb moss -44 0 8, -62 -5 9, -76 -3 6
        body shell -52 2, -34 -20, 4 -28, 42 -12, 54 4, 22 15, -22 16
        body moss -32 6, -14 4, 6 30, 24 66, 0 52, -22 30
    `);

const fish = colour => [
    paint(`body ${colour} -20 0, -10 -10, 4 -11, 14 -3, 24 -11, 21 0, 24 11, 14 3, 4 10, -10 9`),
    disc(-13, -2, 1.7, '#0c2040'),
];

// A coral that grows from (x, y) and forks again and again.
function coral(chance, colour, [x, y], turn, length, forks = 4) {
    const end = [x + Math.cos(turn) * length, y + Math.sin(turn) * length],
        fork = side =>
            coral(chance, colour, end, turn + side * chance.between(0.2, 0.6), length * 0.82, forks - 1);
    return [
        forks ? [-1, 1].map(fork) : '',
        paint(`limb ${colour} ${x} ${y} ${3 + forks * 2}, ${end.join(' ')} ${2.5 + forks * 1.5}`),
    ];
}
function forkedPath(chance, [x, y], turn, length, forks) {
    const end = [x + Math.cos(turn) * length, y + Math.sin(turn) * length].map(Math.round),
        fork = side =>
            forkedPath(chance, end, turn + side * chance.between(0.1, 0.4), length * 0.88, forks - 1);
    return `M${x} ${y}L${end}` + (forks ? fork(-1) + fork(1) : '');
}

const seaFan = (x, turn, dark, light) => {
    const twigs = forkedPath(random(x), [x, 640], turn, 56, 6);
    return [line(twigs, dark, 5), place({ x: 2, y: -1 }, line(twigs, light, 2.5))];
};
const anemone = (x, y, ...colours) => {
    const tentacles = strokes(12, i => forkedPath(random(i), [x, y], i * 0.23 - 2.83, 24, 2));
    return colours.map((colour, i) => line(tentacles, colour, 10 - i * 2.7));
};

// A galleon sank on the reef long ago, and a whale passes far off in the blue.
export default function reef() {
    const chance = random(12);
    const waterStyle = (x, y) => {
        const waves = Math.sin((x + y) / 40) + Math.sin(y / 9 + Math.sin(x / 60) * 2) / 2;
        return [-0.18, 1.02 - Math.hypot(x * 0.8 - 120, y + 60) / 760 + 0.05 * waves];
    };
    const bubble = disc(0, 0, 8, halo('#d8f8f030 50%', '#f0fff8d0'));
    return painted(
        rect(0, 0, 960, 640, 0, radialAt(150, -40, 900, ...WATER.split(' ').reverse())),
        dabsOver('0 0 960 500', 2400, [36, 10], WATER, waterStyle),
        paint(`
            body whale 610 96, 650 64, 720 46, 800 50, 856 70, 900 76, 930 50, 950 54, 938 84, 952 112, 930 110, 896 94,
                840 112, 760 132, 680 130, 628 118; 700 112, 730 116, 770 170, 760 178, 724 150 // its fin
            body haze -20 520, -20 400, 60 370, 140 400, 200 440, 320 450, 420 480, 420 520; 700 520, 760 440, 830 410,
                900 370, 980 360, 980 520 // rocks far off
            limb weed 950 560 8, 962 440 10, 940 330 9, 958 220 8, 936 150 5, 948 104 1; 914 560 8, 900 460 10, 922 370 9,
                904 280 7, 918 200 1; 878 560 7, 890 470 9, 868 390 8, 884 310 6, 866 262 1; 975 560 7, 985 400 10,
                968 260 9, 980 150 1
        `),
        line('M622 108Q680 110 730 122M630 114Q680 120 720 128', '#2a78ac', 2),
        place({ x: 205, y: 300, turn: -7, scale: 0.98 }, wreck()),
        paint('land sand -20 530, 80 506, 290 490, 480 498, 560 484, 640 488, 720 470, 800 486, 980 480'),
        blurred(5, path(SUNBEAMS, linearAt(140, 0, 420, 520, '#f4fff0a0', '#e0fff058 50%', '#d0f8f000'))),
        copies('150 96 1 -14', turtle()),
        paint(`
            limb jelly 42 236 4, 36 262 3, 46 290 2, 38 330 .5; 96 234 4, 100 262 3, 90 286 2, 98 318 .5;
                56 240 7, 52 270 6, 62 300 5, 54 340 3, 60 372 .5; 80 240 7, 86 274 6, 76 306 4, 84 350 .5
            body jelly 30 240, 30 212, 48 190, 72 186, 96 198, 106 222, 102 242, 84 234, 66 242, 48 234
        `),
        copies(
            '556 330 .6, 566 290 .8, 552 250 .6, 570 130 .7, 560 92, 574 50 .7, 556 20 1.1, 528 60 .6',
            bubble,
        ),
        copies('320 80 1.1 4, 366 104 1 -8, 400 66 .9 10, 290 130 .85 -4, 346 150 .75 12', fish('gold')),
        copies('440 110 .75 6, 250 90 .65, 240 240 .85 8', fish('gold')),
        copies('560 410 .75 -6, 700 240 1 8, 760 270 .85 12, 730 310 .75 -2', fish('red')),
        copies('820 300 .65 4, 856 160 .8, 906 186 .6 8', fish('red')),
        paint(`
            limb wood 330 560 4, 400 590 5, 452 612 5; 420 632 3, 450 622 6, 458 604 6, 446 580 3; 336 546 4, 344 564 4,
                338 582 4 // an anchor
            block hollow 524 556, 512 520, 590 506, 606 544 // a chest of gold
            heap gold 540 554 23 13, 590 546 17 11, 566 546 30 17, 612 598 25 9, 500 606 18 7
            block chest 520 562, 608 550, 602 594, 526 606
        `),
        line('M540 560L543 602M588 553L586 596M524 556L512 520L590 506L606 544', '#e8a038', 4),
        seaFan(20, -1.25, '#8a2450', '#f07890'),
        coral(chance, 'gold', [120, 660], -1.5, 66),
        paint(`
            body rock -20 660, -20 600, 30 580, 80 590, 120 620, 170 630, 200 670
            limb violet 206 660 15, 202 610 15, 196 585 13; 236 660 15, 232 610 15, 234 571 13; 262 660 15, 258 610 15,
                268 557 13 // sponges
            ball hollow 196 587 9 4, 234 573 9 4, 268 559 9 4
        `),
        anemone(70, 640, '#14586a', '#2f9a90', '#7cd0b0', '#d8f8d0'),
        seaFan(900, -1.7, '#5a3490', '#cc78d0'),
        coral(chance, 'red', [800, 660], -1.7, 50),
        paint('body brain 640 680, 645 630, 680 594, 734 584, 786 600, 820 640, 826 680'),
        coral(chance, 'gold', [950, 670], -1.9, 44),
        anemone(850, 650, '#8a2450', '#d84a68', '#ff8a88', '#ffd0b0'),
    );
}
