import { line, linearAt, path, place, radialAt, random, rect, table } from '#workshop';
import { mirroredInWater, painted, strokes } from './brushes.mjs';
import { dabs, glitter, modeller, sky } from './modelling.mjs';

const SKY = '#2f6aa8 #4f8fc0 #84b8cc #c8d4bc #ffd890 #ffe8a8 #fff4c8',
    SEA = '#1a4668 #256484 #3f8a9c #7ab4ac #f4d49c #fff6d8';

// The fishing boat comes home to the harbour under the lighthouse.
export default function harbour() {
    const chance = random(4);
    const seams = (x, y) => 0.07 * Math.sin(x * 0.25 + y * 0.02) + (430 - x) * 0.0006,
        planks = (x, y) => 0.07 * Math.sin((y + (x - 450) ** 2 / 2600) * 0.55),
        waves = (x, y) => 0.62 - x / 3600 - y / 1500 + 0.1 * Math.sin(y * 0.35 + x * 0.02),
        cracks = (x, y) => 0.14 * Math.sin(x * 0.12 + Math.sin(y * 0.1) * 2);
    const paint = modeller(chance, {
        cloud: ['#7a90b8 #a0a4c4 #d8b4b8 #ffd8b0 #fff4d8', { size: 6 }],
        haze: ['#6a94b0 #8ab0b8 #b4c8bc #e8dcb8', { size: 7 }],
        grass: ['#1f4a50 #35684e #5f8c48 #a0b450 #e4dc80'],
        rock: ['#2a3050 #4a4860 #7a6c70 #ac9480 #dcc09a #fff0c8', { size: 6, marks: cracks }],
        stone: ['#2a3050 #4a4860 #7a6c70 #ac9480 #dcc09a #fff0c8', { swell: 0.8 }],
        wood: ['#1f1f3a #3f3040 #6f4a40 #a87450 #e0b078 #ffe4b0', { size: 3 }],
        inside: ['#1f1f3a #3f3040 #5f4440 #80583f', { size: 5 }],
        white: ['#5a6a9c #8e98bc #d4c8c8 #fff0d4 #fffdf0', { size: 4 }],
        cream: ['#6a4a5a #98685a #d09868 #f0c488 #ffe8b8', { size: 4 }],
        mint: ['#4a5a80 #6a84a0 #98b4b8 #c8d8c4 #f4f0d0', { size: 4 }],
        grey: ['#4a5a80 #6a7c9c #94a4b8 #c8d0cc', { size: 4 }],
        red: ['#5a1a38 #8a2438 #c03a38 #e85c40 #ffa070', { size: 4 }],
        teal: ['#0f2440 #163a58 #1f5a74 #3a8490 #a0cca8', { size: 4 }],
        hull: ['#0f2440 #163a58 #1f5a74 #3a8490 #a0cca8', { marks: planks }],
        yellow: ['#8a5a20 #c88a20 #f4c040 #fff0a0', { size: 3 }],
        sail: ['#501c3c #84283e #c03c34 #ec6a38 #ffa858 #ffe49c', { size: 6, swell: 0.8, marks: seams }],
        canvas: ['#8a6a88 #c49a8c #f0cc9c #ffecc4 #fffbe8', { swell: 0.7, marks: seams }],
    });
    const house = ([x, foot, width, high, wall]) => {
        const [middle, right, eaves] = [x + width * 0.6, x + width * 1.1, foot - high],
            ridge = eaves - width / 2,
            colour = ['white', 'cream', 'mint'][wall];
        const pane = i =>
            `M${x + width * [0.1, 0.36, 0.72, 0.92][i]} ${foot - high * 0.75}h${width * 0.12}v${high * 0.3}h${-width * 0.12}z`;
        return [
            paint(`
                block ${colour} ${x} ${foot}, ${x} ${eaves}, ${x + width * 0.3} ${ridge}, ${middle} ${eaves}, ${middle} ${foot}
                block ${colour} ${middle} ${foot}, ${middle} ${eaves}, ${right} ${eaves}, ${right} ${foot}
            `),
            rect(middle, eaves, width / 2, high, 0, '#3a3f7a60'),
            paint(`
                block ${foot % 3 ? 'red' : 'teal'} ${x + width * 0.28} ${ridge - 3}, ${x + width * 0.66} ${eaves + 3}, ${right + 3} ${eaves + 3}, ${x + width * 0.8} ${ridge - 3}
            `),
            line(`M${x - 3} ${eaves + 4}L${x + width * 0.3} ${ridge - 2}`, '#ffdca0', 3),
            path(strokes(4, pane), '#2a3a5a'),
        ];
    };
    const storey = i => {
        const [low, high, foot, top] = [36 - i * 2.6, 33.4 - i * 2.6, 282 - i * 34, 248 - i * 34];
        return paint(`
            block ${i % 2 ? 'white' : 'red'} ${838 - low} ${foot}, ${838 - high} ${top}, ${838 + high} ${top}, ${838 + low} ${foot}
        `);
    };
    const gull = ([x, y, scale, turn]) =>
        place(
            { x, y, scale, turn },
            path('M-32 -10Q-14 -20 0 0Q14 -22 36 -14Q16 -8 5 6Q0 11 -7 5Q-16 -8 -32 -10z', '#fffbe8'),
            path('M-32 -10Q-14 -12 -4 4L4 5Q14 -12 36 -14Q14 -4 5 6Q0 11 -7 5Q-14 -6 -32 -10z', '#9aa4c0'),
        );
    const ring = r => `M${160 - r} 563a${r} ${r / 3} 0 1 0 ${2 * r} 0a${r} ${r / 3} 0 1 0 ${-2 * r} 0`,
        coil =
            'M120 584a40 13 0 0 0 80 0M123 577a37 12 0 0 0 74 0M122 570a38 12 0 0 0 76 0' +
            ring(34) +
            ring(20);
    return painted(
        rect(0, 0, 960, 640, 0, '#1a6a92'),
        mirroredInWater(
            330,
            sky(chance, [270, 168, 32], 340, SKY),
            paint(`
                heap cloud 700 100 60 36, 750 120 60 30, 640 130 70 22, 600 150 60 14, 690 146 110 14, 380 44 44 26,
                    330 60 70 18, 290 76 60 10, 920 60 60 24, 960 90 60 20, 80 56 50 34, 20 66 60 22, 130 74 50 18,
                    -10 40 40 26, 300 188 60 5, 350 196 44 5, 240 200 40 4
                body haze 300 345, 380 312, 470 300, 560 296, 640 308, 760 300, 800 345
                body grass -20 345, -20 170, 40 160, 120 176, 200 210, 280 262, 350 312, 370 345
            `),
            table('0 228 62 34 0, 66 236 56 30 1, 128 250 54 34 2, 190 268 50 28 0').map(house),
            paint(`
                block white 140 220, 140 150, 162 150, 162 220
                block teal 136 152, 151 92, 166 152 // the church
            `),
            table('-24 296 70 44 2, 50 300 62 40 1, 116 304 66 46 0, 182 310 56 40 1, 250 296 46 26 0').map(
                house,
            ),
            paint(
                'heap grass 20 206 26 14, 100 208 20 12, 180 232 20 12, 236 262 22 12, 30 264 16 10, 176 292 14 12, 330 300 22 16',
            ),
            table(
                '-30 334 74 40 1, 46 334 58 34 0, 108 334 66 36 2, 182 328 56 40 1, 236 328 60 34 0, 296 330 40 24 2',
            ).map(house),
            paint(`
                limb stone -10 330 7, 180 331 7, 372 332 6 // the quay
                body rock 690 350, 716 322, 760 306, 800 284, 860 272, 920 262, 980 250, 980 350 // the lighthouse's rock
                body grass 770 300, 800 280, 860 266, 920 256, 980 244, 980 272, 900 284, 840 292
                heap rock 716 336 24 9, 770 332 36 12, 850 334 50 12, 940 332 40 14
                heap grass 950 238 30 18
            `),
            house([894, 264, 58, 30, 0]),
            [0, 1, 2, 3, 4, 5].map(storey),
            path('M833 116h8v14h-8zM833 188h8v14h-8zM832 256h10v26h-10z', '#2a3050'),
            paint(`
                block teal 810 80, 810 72, 866 72, 866 80 // its lantern
                block yellow 824 72, 824 46, 852 46, 852 72
                body red 818 48, 838 26, 858 48
            `),
        ),
        rect(0, 330, 960, 310, 0, linearAt(0, 330, 0, 640, '#1f7fa840', '#0f3a68d8')),
        dabs(chance, [0, 336, 960, 90], [900, 1.8], SEA, (x, y) => [8, 0, waves(x, y)]),
        dabs(chance, [0, 420, 960, 220], [800, 3.2], SEA, (x, y) => [22, 0, waves(x, y)]),
        glitter(chance, '244 338 50 50, 226 386 60 60, 206 440 76 70, 190 500 130 90', SEA),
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
                body white 752 450, 748 436, 754 430, 762 434, 766 444, 784 444, 804 440, 794 456, 760 458 // a gull that swims
                body grey 768 446, 786 443, 810 438, 796 452, 776 454
            `),
        ),
        mirroredInWater(
            505,
            line(
                'M300 236L344 262M520 96L770 384M512 84L690 410M510 80L400 458M346 250L290 450',
                '#3a3048',
                2,
            ),
            paint(`
                limb wood 346 470 4, 342 240 3; 516 470 6, 512 300 5, 506 66 3; 660 424 5, 776 382 3
                body sail 338 424, 338 424, 338 286, 338 286, 288 226, 288 226, 278 320, 262 414, 262 414, 300 426
                body canvas 524 110, 524 110, 640 250, 768 380, 768 380, 690 392, 690 392, 620 300
                body sail 520 160, 520 160, 580 270, 690 400, 690 400, 610 424, 528 428, 528 428, 530 300
                body canvas 502 86, 502 86, 500 214, 500 214, 402 112, 402 112
                body sail 502 436, 502 436, 502 224, 502 224, 396 114, 396 114, 390 220, 372 340, 356 434, 356 434,
                    430 446
                limb wood 506 222 3, 392 106 2.5; 510 442 3.5, 348 440 3
                body yellow 298 456, 296 430, 304 418, 316 418, 324 432, 326 460 // the fisherman
                heap red 420 456 30 10, 456 458 24 9, 600 446 20 8 // his floats
            `),
            line('M368 392H500M378 342H500', '#ffdc9c', 11, {
                'stroke-dasharray': '2 9',
                'stroke-linecap': 'butt',
            }),
            path('M300 414a9 9 0 1 0 20 0z', '#d89070'),
            path('M292 414Q302 410 301 404Q310 394 319 404Q320 412 330 418Q310 412 292 414z', '#f4c040'),
            paint(`
                body hull 282 448, 282 448, 360 464, 450 470, 560 460, 640 438, 706 406, 706 406, 680 470, 640 520,
                    640 520, 312 520, 312 520
                limb white 282 450 4, 360 466 4, 450 472 4, 560 462 4, 640 440 4, 704 408 4
                limb red 306 500 5, 450 503 5, 652 498 5
            `),
        ),
        path('M-10 556L180 550L262 650H-10z', '#26304c'),
        paint(`
            body white 686 592, 740 574, 860 558, 1000 552, 1000 670, 800 670, 716 632 // a rowing boat
            body inside 712 592, 780 577, 900 566, 1000 562, 1000 606, 850 616, 756 608
            block wood 800 572, 826 570, 850 616, 820 618
            limb wood 740 560 4, 860 588 4, 990 620 4; 190 580 3, 300 606 3, 480 624 3, 700 592 3 // its oar and its rope
            block stone -20 560, 40 560, 54 586, -10 586; // the pier
                46 557, 104 557, 118 583, 56 583; 110 555, 180 555, 194 581, 120 581; -40 588, 20 588, 34 622, -30 622;
                26 586, 102 586, 116 620, 36 620; 108 584, 196 584, 210 618, 118 618; -20 624, 68 624, 82 664, -10 664;
                74 622, 158 622, 172 662, 84 662; 164 620, 230 620, 244 660, 174 660
            body teal 50 594, 54 556, 40 540, 74 530, 108 540, 94 556, 98 594, 74 600 // a bollard
        `),
        path(coil, '#5a3a3a', { stroke: '#5a3a3a', 'stroke-width': 8 }),
        line(coil, '#d8a868', 4),
        line('M76 516L72 532M88 516L88 532', '#e89050', 3.5),
        paint(`
            body white 27 466, 33 454, 46 449, 58 457, 63 472, 86 482, 120 498, 142 514, 112 514, 84 521, 60 516, 44 500,
                38 482
            body grey 62 484, 92 486, 128 502, 152 518, 110 513, 78 506
        `),
        path('M29 461L12 468L28 471z', '#f4a83a'),
        path('M38 461h4v4h-4z', '#1f2440'),
        table('420 60 1.1 6, 560 44 0.7 -8, 330 140 0.9 4, 372 96 1 -10, 690 196 0.8 -6, 630 60 0.5 8').map(
            gull,
        ),
        rect(0, 0, 960, 640, 0, radialAt(100, 120, 720, '#ffd07a38', '#ffd07a00')),
        rect(0, 0, 960, 640, 0, linearAt(420, 200, 960, 640, '#24205a00', '#24205a58')),
    );
}
