import { disc, dots, halo, hangingLamp, line, linearAt, onCord, oval, path, rect, table } from '#workshop';
import { copies, dabs, painted, painter, randomPointInCircle, strokes, tone } from './brushes.mjs';
import { WICKER, blades } from './motifs.mjs';

const CREAM = '#a8687a #dcb0a4 #f8e4c8 #fffdf0',
    CRUST = '#4a1c18 #96491f #d0843a #f0b468 #ffe0a0',
    IVY = '#143a3a #2f6a4a #7aa850 #c8d888';

const lamplight = (y, x) => 0.92 - Math.hypot((x - 0.34) * 1.4, (y - 0.55) * 0.6),
    awningLight = (x, y) => 0.2 - x / 1700 - (y > 50 ? 0.15 : 0);

const paint = painter({
    panelling: ['#2a1428 #4a2030 #7a3a34 #b8683c #e8a050', { size: 44, light: lamplight }],
    shelf: [CRUST, { size: 14, light: (x, y) => 0.75 - y * 0.5 - x * 0.35 }],
    marble: ['#a86a78 #e0b49c #fff0d4', { size: 50, light: (x, y) => 0.95 - 0.5 * x - 0.25 * y }],
    frame: ['#12304a #1f5a6a #5aa0a0 #c8e0c0', { size: 40, light: (x, y) => 0.85 - 0.4 * x - 0.4 * y }],
    red: ['#6a1438 #b8283c #e8544a #ff9a80', { size: 8, swell: 0.6, marks: awningLight }],
    white: ['#8a7a98 #d8c0b8 #fff0d8 #fffbf0', { size: 8, swell: 0.6, marks: awningLight }],
    wicker: [WICKER, { size: 22, rows: 8 }],
    cream: CREAM,
    crust: CRUST,
    strawberry: '#6a0c28 #c01c30 #f04a44 #ffa088',
    ivy: IVY,
    geranium: '#6a1238 #d82a48 #ff7a70 #ffd0b8',
    pink: '#8a1a58 #d85a90 #ffa8c0 #fff0e8',
    hair: '#3a1a20 #9a5a30 #ffc878',
    wool: '#6a4a6a #e8d0c0 #fffbe8',
});

const strawberry = () => [
    paint('body strawberry 0 18, -11 8, -15 -5, -8 -13, 8 -13, 15 -5, 11 8'),
    dots(table('-7 -3, 0 -6, 7 -3, -4 4, 4 4, 0 10'), 2, '#ffe0a0'),
    blades(5, IVY, (_, progress) => [
        0,
        -12,
        26 * progress - 11,
        -7 + 14 * Math.abs(progress - 0.4),
        5,
        0.3 + progress / 2,
    ]),
];

// Piped cream.
const rosette = () => [
    paint('ball cream 0 0 13 11'),
    dabs(14, [6.5, 2.9], CREAM, (_, progress) => {
        const [angle, distance] = [progress * 11, 9.8 - progress * 9];
        return [
            Math.cos(angle) * distance,
            Math.sin(angle) * distance * 0.8,
            angle + 1.57,
            0.75 - progress * 0.25,
        ];
    }),
];

// A cake with glaze that has run down. Each tier is 'x y radius height', with the middle of its foot at (x, y).
const cake = (glaze, tiers) =>
    table(tiers).map(([x, y, r, height]) => {
        const pointOnSide = (angle, up) => [x + r * Math.sin(angle), y - up + r * 0.2 * Math.cos(angle)],
            light = angle => 0.12 + 0.78 * Math.max(0, Math.cos(angle + 0.6)),
            piped = Math.round(r / 8),
            side = `M${x - r} ${y - height}V${y}A${r} ${r * 0.2} 0 0 0 ${x + r} ${y}V${y - height}z`;
        const cream = chance => {
            const angle = chance.between(-1.57, 1.57),
                [sin, cos] = [Math.sin(angle), Math.cos(angle)];
            return [...pointOnSide(angle, height * chance()), -0.2 * sin, light(angle), 0.4 + cos * 0.6];
        };
        const drip = chance => {
            const [angle, long] = [chance.between(-1.5, 1.5), chance.between(0.2, 1)];
            return [...pointOnSide(angle, height * (1 - long * 0.2)), 1.57, light(angle) * 0.8, long];
        };
        return [
            path(side, linearAt(x - r, 0, x + r, 0, '#fffdf0', '#f8e4c8', '#dcb0a4')),
            dabs((r * height) / 12, [12, 7], CREAM, cream),
            dabs(r * 0.5, [height * 0.4, 10], glaze, drip),
            painter({ glaze })(`ball glaze ${x} ${y - height} ${r + 3} ${r * 0.2 + 2}`),
            copies(`${x} ${y - height} ${r / 100}`, line('M-80 2q30 17 70 17', '#ffd0cc', 3)),
            Array.from({ length: piped }, (_, i) =>
                copies(pointOnSide((3 * i) / (piped - 1) - 1.5, -3).join(' '), rosette()),
            ),
        ];
    });

// A china stand, its plate 200 wide.
const cakeStand = () => [
    oval(15, 28, 95, 11, halo('#4a1a30c0 40%', '#4a1a3000')),
    path('M-14 0H14L9 18Q23 21 29 26H-29Q-24 21 -9 18z', linearAt(-30, 0, 30, 0, '#fffbe8', '#a898b8')),
    oval(0, 0, 100, 17, linearAt(-100, 0, 100, 0, '#fffdf4', '#d8c0c8 60%', '#8a7098')),
];

const loaf = ([x, y, rx, ry]) => {
    const slash = i => `M${x + (i - 1) * rx * 0.5 - 5} ${y - ry * 0.6}q9 ${ry * 0.4} 8 ${ry * 0.9}`;
    return [paint(`ball crust ${x} ${y} ${rx} ${ry}`), line(strokes(3, slash), '#ffe8b8', 3.5)];
};

const croissant = () =>
    paint('ball crust -44 14 13, 44 14 13, -32 3 16, 32 3 16, -17 -5 17 22, 17 -5 17 22, 0 -8 17 25');

const macaron = colour =>
    paint(`
        body ${colour} -23 4, 23 4, 20 12, 0 15, -20 12
        limb cream -20 1 4, 0 3 4, 20 1 4
        body ${colour} -23 -4, -18 -15, 0 -20, 18 -15, 23 -4, 0 -1
    `);

const cupcake = colour =>
    paint(`
        wall ${colour} -24 -27, -17 4, 17 4, 24 -27
        ball cream 0 -28 27 12, 0 -39 20 11, 0 -49 12 9
        ball strawberry 0 -59 7
    `);

// Something knitted, seen against the light: it glows at its rim.
const knitted = (spots, colours) =>
    table(spots).map(([x, y, rx, ry]) => {
        const stitch = chance => {
            const [u, v] = randomPointInCircle(chance),
                light = 0.14 + 0.75 * Math.hypot(u, v) ** 6 * (1 - v / 2) + chance.between(-0.1, 0.1);
            return [x + u * rx, y + v * ry, Math.floor((x + u * rx) / 5) % 2 ? 1 : 2.1, light];
        };
        return [oval(x, y, rx, ry, tone(colours, 0)), dabs((rx * ry) / 5, [6, 4], colours, stitch)];
    });

// A child with two plaits, seen from behind. The middle of the hat is at (0, 0).
const child = (hat, coat) => [
    knitted('0 160 92 112', coat),
    knitted('0 86 46 17', '#6a4a5a #c8a8a0 #fff0d0'),
    paint(`
        fur hair 0 42 43 38
        ball hair -35 116 9 10, -36 104 10, -35 91 11, -33 78 12, 35 116 9 10, 36 104 10, 35 91 11, 33 78 12
        ball geranium -30 64 11 7, 30 64 11 7
    `),
    knitted('0 0 47 44, 0 22 50 14', hat),
    paint('fur wool 2 -48 17 16'),
];

// The street, reflected in the shop window.
const ROOFS =
    'M0 60H960V236L930 190L890 236V214H850L806 160L762 214V250H700V226L672 190L640 226H590V200L560 214H500' +
    'L452 168L410 214V240H366V150L346 92L326 150V236H270L226 176L180 236H150V210H120V236L76 190L30 236L0 220z';
const litWindow = rect(-4, 0, 8, 12, 0, '#ffe08a');
const street = () => [
    path(ROOFS, linearAt(0, 60, 0, 250, '#4a5ab0d0', '#c87aa0b0 55%', '#ffc890a0')),
    disc(884, 130, 20, halo('#fff4d0 55%', '#fff0c000')),
    copies('338 170, 354 170, 338 200, 354 200, 226 200, 452 190, 436 216, 468 216', litWindow),
    copies('806 182, 790 208, 672 212, 76 208', litWindow),
];

// A striped awning, and a string of lamps under it.
function awning() {
    const stripe = (_, i) => {
        const [upperX, lowerX] = [480 + (i / 2 - 7.5) * 58, 480 + (i / 2 - 7.5) * 66];
        return paint(`
            body ${i % 2 ? 'white' : 'red'} ${upperX} -20, ${upperX} -20, ${upperX + 29} -20, ${upperX + 29} -20, ${lowerX + 33} 62,
                ${lowerX + 33} 62, ${lowerX + 16} 78, ${lowerX} 62, ${lowerX} 62
        `);
    };
    const bulb = i => {
        const spot = onCord([20, 70], [940, 70], 34)((i + 0.5) / 15);
        return disc(...spot, 24, halo('#fff0b0c0', '#ffc06000')) + disc(...spot, 5, '#fffbe0');
    };
    return [Array.from({ length: 32 }, stripe), strokes(15, bulb)];
}

// A baker's window in the evening, and two children in front of it.
export default function sweets() {
    const candy = (_, i) => {
        const colour = ['#e8485a', '#f0b040', '#6ab890', '#fff0d8'][i % 4];
        return paint(`ball ${colour} ${672 + ((i * 10.5) % 47)} ${473 - i * 1.6} 6.5`);
    };
    return painted(
        paint('wall panelling 0 40, 0 440, 960 440, 960 40'),
        table(
            '76 244 34 30, 176 246 32 28, 126 250 36 26, 250 256 44 18, 318 254 36 20, 380 250 30 26, 640 252 34 24,' +
                '716 262 60 12, 836 262 60 12, 776 242 60 12, 890 246 34 28, 90 362 50 16, 190 362 50 16, 140 344 50 16,' +
                '270 352 34 26, 340 354 34 24, 690 352 40 26, 900 350 44 28',
        ).map(loaf),
        paint('board shelf 0 274 960 14, 0 378 960 14'),
        street(),
        hangingLamp(250, 168, 120, '#a8e0c0', '#2f8a80', '#143a4a'),
        disc(250, 180, 190, halo('#fff0b0d0', '#ffc06050 40%', '#ffb05000')),
        paint('board marble 0 430 960 150'),
        copies('800 440 .88, 180 450 .9', cakeStand()),
        cake('#2a1018 #6a3424 #c88a60', '800 432 70 62'),
        copies('120 440, 240 438, 186 418', macaron('#f08aa0')),
        copies('164 444, 226 414, 164 392', macaron('#8ac088')),
        copies('208 442, 142 416, 206 392', macaron('#f0c060')),
        copies('186 366', macaron('#b890d8')),
        rect(660, 396, 66, 84, 14, '#d8e8f066'),
        Array.from({ length: 40 }, candy),
        paint('board shelf 666 386 54 14'),
        copies('500 494 2.05', cakeStand()),
        cake('#5a0f2c #a81a3c #e0485a #ff9a90', '500 480 168 112, 500 368 114 96, 500 272 64 70'),
        copies('470 194, 530 196, 500 186, 484 202, 516 204', strawberry()),
        copies('770 366, 800 372, 830 366, 800 356', strawberry()),
        copies('346 534, 640 566', cupcake('#3f9aa0')),
        copies('384 560, 690 530', cupcake('#d87a9a')),
        copies('800 500 1.2 -8, 880 510 1.1 14, 836 480 1.1 4, 900 484 1 -20', croissant()),
        paint('wall wicker 730 518, 956 518, 934 594, 752 594'),
        path('M590 62h70L420 578h-70zM684 62h20L464 578h-20z', '#fffbe81a'),
        paint('board frame 0 578 960 62, 0 0 32 640, 928 0 32 640'),
        awning(),
        paint(`
            heap ivy 10 14 80 40, 200 2 56 22, 380 -4 40 16, 110 4 70 30, 290 0 60 20, 8 90 26 60
            limb crust 716 180 9, 670 154 9, 670 116 9, 702 110 9, 730 136 9, 760 176 8; // a pretzel
                732 180 9, 778 154 9, 778 116 9, 746 110 9, 718 136 9, 688 176 8
            heap ivy 540 640 110 40, 700 650 130 56, 880 640 130 80
            heap pink 470 622 24 18, 650 600 32 24, 836 572 34 26
            heap geranium 524 606 30 22, 590 620 28 20, 716 616 30 24, 776 590 32 24, 850 626 30 24, 910 592 34 28
        `),
        line('M724 60V112', '#3a2030', 4),
        copies('130 490 1.2', child('#5a1428 #a82a3a #ffb080', '#141a3a #2f4a7a #f0c8a0')),
        copies('290 560 .94', child('#7a4a1a #d09030 #fff0b0', '#3a1038 #7a2a50 #f8b8a0')),
    );
}
