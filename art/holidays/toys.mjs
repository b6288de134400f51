import { blurred, disc, halo, line, linearAt, oval, path, place, rect, scene, windowPanes } from '#workshop';
import { copies, dabs, painted, painter, sky } from './brushes.mjs';
import { ENVELOPE_PATTERNS, balloon } from './motifs.mjs';

const TILES = '#5a1430 #a82c34 #e8603c #ffa868';

const SUNBEAMS =
    'M60 420h90l74 58h-112zM176 420h90l74 58h-112zM136 486h112l74 58h-134zM280 486h112l74 58h-134z';
const daylight = (y, x) => 0.98 - Math.hypot(x - 0.2, (y - 0.4) * 0.4) + (Math.floor(x * 28) % 2) * 0.04,
    plankLight = (y, x) => 0.76 - x * 0.56 + 0.07 * Math.sin(Math.floor(x * 26) * 9),
    foldLight = (y, x) => 0.55 + 0.4 * Math.sin(x * 20 + y);

const paint = painter({
    wallpaper: ['#2a3a6a #3f6f8a #7fb0a0 #f0d898 #fff4cc', { size: 30, light: daylight }],
    floor: ['#3a2040 #7a4448 #b8744a #f0b878 #ffe4a8', { size: 34, light: plankLight }],
    curtain: ['#a8483a #e07a4a #ffc070 #fff0c0', { size: 34, light: foldLight }],
    skirting: ['#6a6a98 #b8a8b8 #fffbe8', { light: along => 0.95 - along * 0.6 }],
    honey: '#3a1a1c #7a3f1c #c07c32 #ecb45e #ffe9b0',
    muzzle: '#c07c32 #ecb45e #ffe9b0',
    felt: ['#5a3438 #a8705a #e0ac88 #ffdcb8', { size: 6 }],
    satin: '#123a60 #1f6a9a #4aa0cc #b8ecfc',
    nose: '#1a0c14 #2f1820 #5a3a44 #b898a0',
    silver: ['#2c2a44 #6a6a84 #b4b0ba #fff4e0', { size: 6.5 }],
    oak: '#5a2a30 #8a4a3a #c88a4c #ffdc9c',
    blocks: ['#8a4a50 #d09a64 #f8d498 #fff0c8', { size: 22, rows: 6, light: along => 0.95 - 0.6 * along }],
    white: '#8a7a98 #c8a8a8 #fff4dc',
    tiles: [TILES, { rows: 10 }],
    red: TILES,
    leaves: '#2f6a3a #4f8f4a #8fc050 #d8e880',
    blossoms: '#4f8a5a #8fc070 #f8b0b8',
    meadow: '#6fa850 #b8d870 #f0f0a0',
    hills: '#a8c890 #c8dca0 #f0f4c0',
    cloud: '#a8c0dc #e0e8ec #fffdf4',
    evening: '#e08a78 #f8c8a0 #fff0c8',
    sea: '#123a60 #2f7f96 #8fd0c0',
});

// A teddy bear, 400 high.
const bear = () => [
    paint(`
        fur honey 0 -125 104 118, -108 -176 36 82 32, 112 -172 36 82 -34, -112 -58 66 60, 116 -54 66 60
        fur felt -124 -50 44 50 -8, 130 -46 44 50 8
        body satin -8 -208, -8 -208, -40 -168, -52 -128, -52 -128, -30 -136, -30 -136, -20 -116, -20 -116, -4 -160,
            6 -206, 6 -206; -6 -206, -6 -206, 18 -160, 40 -122, 40 -122, 48 -144, 48 -144, 66 -138, 66 -138, 44 -180,
            10 -210, 10 -210; -6 -214, -6 -214, -50 -246, -82 -236, -86 -204, -60 -192, -6 -206, -6 -206;
            6 -214, 6 -214, 50 -242, 84 -232, 86 -200, 62 -188, 6 -206, 6 -206 // a bow
        ball satin 0 -210 15
    `),
    place(
        { turn: 5, about: [0, -230] },
        paint(`
            fur honey -74 -368 34 34, 76 -368 34 34
            fur muzzle -72 -362 18 18, 74 -362 18 18
            fur honey 0 -300 100 84
            fur muzzle 2 -272 44 34
        `),
        line('M2 -272v20M2 -252q-12 12 -22 5M2 -252q12 12 22 5', '#3a1a1c', 3.5),
        paint('body nose -17 -294, 2 -299, 21 -294, 14 -278, 2 -270, -10 -278'),
        [-36, 40].map(eye => [
            disc(eye, -306, 13, halo('#2a1010c0 50%', '#2a101000')),
            disc(eye, -306, 8, halo('#8a4a1c', '#1a0c10 70%')),
            disc(eye - 2.5, -309, 2.4, '#fffbe8'),
        ]),
    ),
];

// A cat asleep.
const cat = () => [
    paint('fur silver 40 -30 78 34 4'),
    line('M0 -52q10 14 4 28M24 -60q12 16 6 34M50 -60q12 16 8 36M76 -54q10 14 8 28', '#7c7a90', 5),
    path('M-67 -34L-66 -58L-46 -44zM-38 -44L-20 -58L-18 -34z', '#9a94a4'),
    paint('fur silver -42 -24 28 24, -6 -7 62 9 2'),
    line('M-56 -24q6 5 12 1M-36 -26q6 4 11 -1', '#2c2a44', 2.5),
    path('M-50 -15h7l-3.5 5z', '#d88a88'),
];

// A wooden engine and its wagon.
function train() {
    const wheel = [
        paint('ball #d08830 0 0 28'),
        disc(0, 0, 18, '#c83a34'),
        line('M-17 0h34M0 -17v34M-12 -12l24 24M12 -12l-24 24', '#ffd890', 3.5),
    ];
    return [
        oval(-80, -2, 250, 16, halo('#2a1030b0 50%', '#2a103000')),
        paint(`
            board #2f7f96 -290 -74 150 46
            board #d8483a -248 -108 34 34, -104 -138 84 110, 62 -146 36 50
            board #5fa04a -206 -102 28 28, -24 -98 130 62
            board #e8b030 -286 -104 30 30, 22 -114 26 18, -116 -152 108 16, 8 -99 12 64, 56 -99 12 64, 54 -154 52 12
            board #8a4a2a -110 -44 222 14, -150 -44 48 8
        `),
        rect(-86, -120, 46, 42, 8, '#3a2440'),
        copies('-262 -20 .7, -170 -20 .7, -70 -28, 18 -22 .8, 78 -22 .8', wheel),
    ];
}

// A dolls' house without its front, its lower left corner near (0, 0).
const dollsHouse = () => [
    paint(`
        board white -8 -240 230 244
        board #d86a78 0 -232 84 70
        board #6aa8b8 92 -232 84 70
        board #e8c070 0 -154 84 70
        board #7ab080 92 -154 84 70
        board #b898d0 0 -76 84 70
        board #f0a080 92 -76 84 70
        board oak 0 -172 84 10, 92 -172 84 10, 0 -94 84 10, 92 -94 84 10, 0 -16 84 10, 92 -16 84 10
        wall tiles 44 -318, 172 -318, 240 -236, -24 -236
    `),
    scene('bed 42 -166 62, couch-and-lamp 134 -166 60, chair 30 -88 44, teapot 62 -90 26'),
    scene('potted-plant 118 -88 44, mantelpiece-clock 150 -88 36, bathtub 44 -10 58, door 134 -10 56'),
    line('M-20 -236H224', '#fff4dc', 9),
];

// A tower of wooden blocks.
const tower = () => [
    paint(`
        board blocks -28 -94 56 120
        wall red 0 -160, 0 -160, 36 -94, -36 -94
        block #f0b040 0 -188, 30 -179, 0 -169
    `),
    path('M-8 -46v-18a8 8 0 0 1 16 0v18z', '#4a2438'),
    line('M0 -160v-28', '#7a4a3a', 3),
];

const bunting = () => [
    paint(`
        block #e2574c 376 12, 420 29, 395 71; 597 70, 642 74, 620 122; 819 64, 864 55, 844 110
        block #ffd02f 431 33, 475 46, 453 89; 653 74, 697 75, 678 125; 875 53, 919 41, 894 97
        block #27b3ad 486 49, 531 59, 512 104; 708 75, 753 72, 727 124; 930 37, 974 22, 952 80
        block #fff0d8 542 61, 586 68, 561 115; 764 71, 808 66, 786 119
    `),
    line('M370 10Q675 135 980 20', '#fff0d8', 3.5),
];

const garden = () => [
    sky(340, [60, 60, 0], '#5aa8e0 #8fd0f0 #c8e8f0 #fff6d8'),
    paint(`
        heap cloud 150 76 44 14, 190 90 50 12
        land hills 60 214, 200 190, 400 224
        heap blossoms 140 236 90 24
        board meadow 90 240 280 90
        limb oak 296 300 8, 296 230 6, 292 140 5; 294 200 5, 328 150 4
        heap leaves 296 110 100 88
        ball red 250 90 7, 280 140 7, 320 70 7, 350 120 7, 300 100 7, 262 120 7, 336 150 7
    `),
];

// A nursery in the afternoon, where a teddy bear sits in the sun.
export default function toys() {
    const dust = chance => [chance.between(180, 560), chance.between(80, 480), 0, 0];
    const rail = (rx, ry) => `M${490 - rx} 540a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0`;
    return painted(
        paint('wall wallpaper 0 0, 0 390, 960 390, 960 0'),
        windowPanes(100, 30, 260, 290, '#f5ead8', garden()),
        place({ x: 236, y: 338 }, cat()),
        paint('wall curtain -20 -20, -20 400, 76 400, 96 -20'),
        bunting(),
        line('M414 -5V90', '#8a6a50', 1.5),
        balloon([414, 124, 76], ENVELOPE_PATTERNS.spiral, '#e2574c', '#fff0d0', '#f0a83a', '#fff0d0'),
        place(
            { x: 850, y: 140, turn: -3 }, // a framed picture of a ship
            paint(`
                board oak -66 -50 132 100
                board evening -54 -38 108 50
                board sea -54 8 108 30
                block cloud -2 -32, -2 8, -28 8; 3 -28, 26 8, 3 8
                block red -32 12, 32 12, 20 24, -22 24
            `),
        ),
        paint(`
            wall floor -60 384, -620 650, 1400 650, 860 384
            board skirting 0 372 960 16
        `),
        place({ x: 766, y: 480 }, dollsHouse()),
        copies('444 386, 362 414', tower()),
        paint('board blocks 384 362 120 84'),
        paint(`
            ball #b03a50 520 540 400 92
            ball #ecd8b0 520 540 320 74
            ball #2f7f96 520 540 248 57
        `),
        line(rail(500, 90), '#6a3a2a', 22, { 'stroke-dasharray': '8 15', 'stroke-linecap': 'butt' }),
        line(rail(508, 94) + rail(492, 86), '#d8c8b8', 4),
        blurred(2, path(SUNBEAMS, '#fff2b8b0')),
        blurred(7, path('M390 440H550L960 560V640H560z', '#1a104058')),
        oval(620, 570, 230, 30, halo('#1a1040c0 50%', '#1a104000')),
        place({ x: 580, y: 570 }, bear()),
        copies('270 632 1 4', train()),
        paint(`
            ball white 900 606 75
            body red 900 530, 900 530, 850 556, 826 606, 830 646, 850 668, 850 668, 848 606, 900 530, 900 530; // a ball's stripes
                900 530, 900 530, 882 606, 884 684, 884 684, 920 684, 920 684, 920 606, 900 530, 900 530;
                900 530, 900 530, 952 606, 950 668, 950 668, 974 636, 972 586, 900 530, 900 530
        `),
        dabs(46, [0.1, 3], '#fffbe0', dust),
        rect(0, 0, 960, 640, 0, linearAt(420, 200, 960, 640, '#2a1f5a00', '#2a1f5a38')),
    );
}
