import { blurred, disc, halo, line, linearAt, path, place, radialAt, random, rect, table } from '#workshop';
import { painted, strokes } from './brushes.mjs';
import { dabs, modeller } from './modelling.mjs';

const WATER = '#0c2f68 #10488a #1a6ca8 #3498bc #74c8cc #c4f0dc #f4fff0',
    WRECK = '#0b2450 #173a60 #33566a #6c7460 #b49458 #f0cc80 #fff0b8';

const RIGGING =
    'M306 -180L200 60M306 -180L232 84M306 -180L380 84M306 -180L350 90M306 -170L150 40M470 -80L610 26M446 -20L400 70' +
    'M446 -20L470 64M130 -110L60 10';
const RAYS =
    'M-20 -20h40L90 570H20zM70 -20h50L300 570H180zM170 -20h30L500 570H420zM240 -20h60L690 570H590zM350 -20h25L800 570H750z';
const SHOALS =
    '320 80 44 0, 366 104 40 0, 400 66 36 0, 290 130 34 0, 346 150 30 0, 440 110 30 0, 250 90 26 0, 240 240 34 0, ' +
    '560 410 30 1, 700 240 40 1, 760 270 34 1, 730 310 30 1, 820 300 26 1';

// A galleon sank on the reef long ago, and a whale passes far off in the blue.
export default function reef() {
    const chance = random(12);
    const planks = (x, y) =>
            (Math.sin((y + (x - 280) ** 2 / 2600) * 0.45) < -0.7 ? 0 : 0.2) - x * 0.0005 - y * 0.0006,
        ripples = (x, y) =>
            0.12 * Math.sin(y * 0.35 + Math.sin(x * 0.02) * 3) -
            x / 2600 -
            Math.max(0, 0.24 - Math.hypot((x - 470) / 1000, (y - 500) / 200)),
        mazes = (x, y) => 0.2 * Math.sin(x * 0.2 + 4 * Math.sin(y * 0.09 + x * 0.03)),
        scutes = (x, y) => (Math.sin(x * 0.22) * Math.sin(y * 0.25 + 1) > 0 ? -0.3 : -0.05);
    const paint = modeller(chance, {
        whale: ['#124884 #1a6098 #2f84b0 #5cb0c4 #a4dcd4'],
        haze: ['#17609c #1f70a8 #3488b4 #56a4c0 #84c4cc', { size: 8 }],
        weed: ['#0c3a58 #14586a #2f8468 #78b860'],
        wood: [WRECK, { size: 4 }],
        hull: [WRECK, { size: 6, grain: 0, marks: planks }],
        chest: [WRECK, { size: 4, grain: -0.14 }],
        hollow: ['#061a3c #0a2448 #123456'],
        cloth: [
            '#2f5f78 #5a8a90 #9cb8a0 #e0dcac #fffbd8',
            { swell: 0.7, marks: x => 0.08 * Math.sin(x * 0.2) },
        ],
        sand: ['#164a7c #2f7494 #6ca098 #d0c890 #fff0bc', { size: 11, swell: 0.6, marks: ripples }],
        rock: ['#0c2a5a #1f4a74 #4a6c84 #8c9c90 #dcd4a4', { size: 6 }],
        red: ['#4a1a4a #8a2450 #d04050 #f87858 #ffc090 #fff0d0', { size: 4 }],
        gold: ['#5a3a50 #a8603c #e8a038 #ffd860 #fff8c0', { size: 4 }],
        violet: ['#2a1f60 #5a3490 #9058b8 #cc90d8 #ffd8f0', { size: 4 }],
        moss: ['#0c3a58 #14586a #2f8468 #78b860 #dce890', { size: 4 }],
        brain: ['#0c3a58 #14586a #2f8468 #78b860 #dce890', { marks: mazes }],
        jelly: ['#7a6ab8 #b48ad0 #f0b0d8 #ffdce8 #fffbf4', { size: 4 }],
        shell: ['#5a3a50 #a8603c #e8a038 #ffd860 #fff8c0', { size: 4, marks: scutes }],
    });
    const port = ([x, y]) => `
        block hollow ${x} ${y}, ${x + 22} ${y + 2}, ${x + 22} ${y + 22}, ${x} ${y + 20}
        block red ${x - 3} ${y - 12}, ${x + 22} ${y - 10}, ${x + 25} ${y}, ${x - 1} ${y - 1}`;
    const fish = ([x, y, size, colour]) =>
        place(
            { x, y, scale: size / 40, turn: chance.between(-12, 12) },
            paint(
                `body ${['gold', 'red'][colour]} -20 0, -10 -10, 4 -11, 14 -3, 24 -11, 21 0, 24 11, 14 3, 4 10, -10 9`,
            ),
            disc(-13, -2, 1.7, '#0c2040'),
        );
    const coral = (colour, [x, y], turn, long, forks = 4) => {
        const end = [x + Math.cos(turn) * long, y + Math.sin(turn) * long],
            fork = side => coral(colour, end, turn + side * chance.between(0.2, 0.6), long * 0.82, forks - 1);
        return [
            forks ? [-1, 1].map(fork) : '',
            paint(`limb ${colour} ${x} ${y} ${3 + forks * 2}, ${end.join(' ')} ${2.5 + forks * 1.5}`),
        ];
    };
    const fan = (x, y, turn, long, forks) => {
        const [dx, dy] = [Math.cos(turn) * long, Math.sin(turn) * long].map(Math.round),
            fork = side =>
                fan(x + dx, y + dy, turn + side * chance.between(0.1, 0.4), long * 0.88, forks - 1);
        return `M${x} ${y}l${dx} ${dy}` + (forks ? fork(-1) + fork(1) : '');
    };
    const anemone = (x, y, ...tones) =>
        tones.map((tone, i) =>
            line(
                strokes(10, k => fan(x, y, k * 0.27 - 2.8, 24, 2)),
                tone,
                9 - i * 2.5,
            ),
        );
    const depth = (x, y) => [
        34,
        -6,
        1.02 - Math.hypot(x * 0.8 - 120, y + 60) / 760 + 0.07 * Math.sin((x + y) / 40),
    ];
    return painted(
        rect(0, 0, 960, 640, 0, radialAt(150, -40, 900, ...WATER.split(' ').reverse())),
        dabs(chance, [0, 0, 960, 500], [2200, 12], WATER, depth),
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
        place(
            { x: 205, y: 300, turn: -7, scale: 0.98 },
            paint(`
                limb wood 150 40 6, 136 -70 5, 130 -120 4; 292 100 9, 300 -60 7, 306 -190 5; 430 70 7, 446 -30 6,
                    470 -84 4; 500 90 6, 560 50 5, 610 26 3; 210 -96 3, 300 -112 5, 396 -134 3 // masts and a yard
                body cloth 222 -92, 222 -92, 300 -106, 384 -126, 384 -126, 376 -70, 388 -20, 350 -40, 340 10, 312 -30,
                    290 20, 262 -20, 240 10, 236 -40
            `),
            line(RIGGING, '#123050', 1.8),
            line('M296 -150L216 72M314 -150L365 80', '#123050', 17, {
                'stroke-dasharray': '1.5 17',
                'stroke-linecap': 'butt',
            }),
            paint(`
                body hull 14 -6, 14 -6, 112 16, 112 16, 114 50, 114 50, 212 62, 212 62, 214 92, 214 92, 290 102, 362 98,
                    362 98, 362 66, 362 66, 462 54, 462 54, 540 78, 540 78, 506 130, 484 190, 430 240, 430 240, 110 246,
                    110 246, 50 220, 18 150, 2 70
                limb wood 10 -8 5, 114 16 5; 112 50 5, 214 62 5; 212 94 4, 290 104 4, 362 100 4; 360 68 4, 460 54 5,
                    546 76 5; 8 92 5, 120 124 5, 260 142 5, 400 132 5, 518 104 4 // rails
                body hollow 300 168, 330 152, 372 158, 410 150, 430 176, 412 206, 380 214, 340 222, 310 204 // a hole
                limb wood 330 158 4, 336 186 4, 340 214 4; 356 158 4, 362 186 4, 362 214 4; 384 158 4, 390 186 4,
                    388 214 4; 406 158 4, 412 186 4, 412 214 4 // ribs
                block gold 26 34, 41 37, 41 64, 26 61; 50 40, 65 43, 65 70, 50 67; 74 46, 89 49, 89 76, 74 73 // the cabin's windows
                ${table('70 126, 130 144, 190 156, 250 162, 466 132').map(port).join('')}
                heap moss 30 -10 24 9, 96 14 18 8, 180 58 30 9, 240 100 20 8, 420 58 30 10, 520 76 22 8, 300 140 20 7,
                    120 206 40 14
                heap red 60 -14 12 9, 448 46 16 12, 200 212 22 12, 470 156 14 10
            `),
        ),
        paint(`
            body sand -20 530, 80 506, 200 500, 290 490, 380 500, 480 498, 560 484, 640 488, 720 470, 800 486, 880 500,
                980 480, 980 680, -20 680
        `),
        blurred(5, path(RAYS, linearAt(140, 0, 420, 520, '#f4fff0a0', '#e0fff058 50%', '#d0f8f000'))),
        place(
            { x: 150, y: 96, turn: -14 },
            paint(`
                body weed -22 -14, -6 -18, 16 -40, 34 -62, 12 -54, -14 -34
                body moss 36 0, 58 8, 76 26, 50 22, 34 12
                limb moss -44 0 8, -62 -5 9, -76 -3 6
                body shell -52 2, -34 -20, 4 -28, 42 -12, 54 4, 22 15, -22 16
                body moss -32 6, -14 4, 6 30, 24 66, 0 52, -22 30
            `),
        ),
        line(
            'M42 238q-9 30 4 50t-4 46M56 238q9 30 -4 56t8 50M70 238q-9 26 2 44t-4 40M84 238q9 30 0 52t6 48',
            '#f4c8e4',
            3,
        ),
        paint('body jelly 30 240, 30 212, 48 190, 72 186, 96 198, 106 222, 102 242, 84 234, 66 242, 48 234'),
        table('556 330 5, 566 290 7, 552 250 5, 570 130 6, 560 92 8, 574 50 6, 556 20 9, 528 60 5').map(
            ([x, y, r]) => disc(x, y, r, halo('#d8f8f030 50%', '#f0fff8d0')),
        ),
        table(SHOALS).map(fish),
        paint(`
            limb wood 330 560 4, 400 590 5, 452 612 5; 420 632 3, 450 622 6, 458 604 6, 446 580 3; 336 546 4, 344 564 4,
                338 582 4 // an anchor
            block hollow 524 556, 512 520, 590 506, 606 544 // a chest of gold
            heap gold 540 554 20 10, 590 546 14 8, 566 546 26 14, 612 598 22 7, 500 606 16 5
            block chest 520 562, 608 550, 602 594, 526 606
        `),
        line('M540 560L543 602M588 553L586 596M524 556L512 520L590 506L606 544', '#e8a038', 4),
        line(fan(20, 640, -1.25, 56, 6), '#8a2450', 5),
        line(fan(23, 640, -1.25, 56, 6), '#f07890', 2.5),
        coral('gold', [120, 660], -1.5, 66),
        paint(`
            body rock -20 660, -20 600, 30 580, 80 590, 120 620, 170 630, 200 670
            limb violet 206 660 15, 202 610 15, 196 585 13; 236 660 15, 232 610 15, 234 571 13; 262 660 15, 258 610 15,
                268 557 13 // sponges
            body hollow 187 587, 196 583, 205 587, 196 591; 225 573, 234 569, 243 573, 234 577; 259 559, 268 555, 277 559,
                268 563
        `),
        anemone(70, 640, '#14586a', '#2f9a90', '#7cd0b0', '#d8f8d0'),
        line(fan(900, 640, -1.7, 56, 6), '#5a3490', 5),
        line(fan(904, 640, -1.7, 56, 6), '#cc78d0', 2.5),
        coral('red', [800, 660], -1.7, 50),
        paint('body brain 640 680, 645 630, 680 594, 734 584, 786 600, 820 640, 826 680'),
        coral('gold', [950, 670], -1.9, 44),
        anemone(850, 650, '#8a2450', '#d84a68', '#ff8a88', '#ffd0b0'),
    );
}
