import {
    blurred,
    darker,
    disc,
    dots,
    down,
    halo,
    hotAirBalloon,
    lighter,
    line,
    linearAt,
    oval,
    path,
    pennants,
    place,
    radial,
    random,
    rect,
    scene,
    slant,
    table,
    tonesOf,
    windowPanes,
} from '#workshop';
import { hill, leaves, painted } from './brushes.mjs';
import { board, brushed, fur, inRound, surface } from './texture.mjs';

const HONEY = ['#3a1a1c', '#7a3f1c', '#c07c32', '#ecb45e', '#ffe9b0'],
    FELT = ['#5a3438', '#a8705a', '#e0ac88', '#ffdcb8'],
    SILVER = ['#2c2a44', '#6a6a84', '#b4b0ba', '#fff4e0'],
    SATIN = linearAt(-60, -230, 60, -150, '#a8e4f8', '#3a8ab8 45%', '#174a74'),
    WALLPAPER = ['#2a3a6a', '#3f6f8a', '#7fb0a0', '#f0d898', '#fff4cc'],
    FLOOR = ['#3a2040', '#7a4448', '#b8744a', '#f0b878', '#ffe4a8'],
    CURTAIN = ['#a8483a', '#e07a4a', '#ffc070', '#fff0c0'],
    BLOCKS = ['#8a4a50', '#d09a64', '#f8d498', '#fff0c8'],
    TILES = ['#5a1430', '#a82c34', '#e8603c', '#ffa868'];

// A teddy bear that sits at (x, y).
const bear = (chance, x, y) =>
    place(
        { x, y },
        fur(chance, '0 -125 104 118, -108 -176 36 82 32, 112 -172 36 82 -34', 10, HONEY),
        fur(chance, '-112 -58 66 60, 116 -54 66 60', 10, HONEY),
        fur(chance, '-124 -50 44 50 -8, 130 -46 44 50 8', 6, FELT),
        path('M-8 -208Q-40 -170 -52 -128L-30 -136L-20 -116Q-4 -160 6 -206z', SATIN),
        path('M-6 -206Q18 -160 40 -122L48 -144L66 -138Q48 -180 10 -210z', SATIN),
        path('M-6 -214Q-60 -262 -82 -222Q-88 -184 -6 -206zM6 -214Q60 -256 86 -212Q84 -176 6 -206z', SATIN),
        line('M-14 -212Q-40 -214 -62 -204M14 -212Q42 -212 66 -200M-10 -198Q-26 -166 -34 -140', '#1f5a88', 3),
        disc(0, -210, 15, radial(0.3, 0.25, 0.8, '#a8e4f8', '#2a6f9a 60%', '#174a74')),
        place(
            { turn: 5, about: [0, -230] },
            fur(chance, '-74 -368 34 34, 76 -368 34 34', 9, HONEY),
            fur(chance, '-72 -362 18 18, 74 -362 18 18', 7, HONEY.slice(0, 3)),
            fur(chance, '0 -300 100 84', 10, HONEY),
            fur(chance, '2 -272 44 34', 8, HONEY.slice(2)),
            line('M2 -272v20M2 -252q-12 12 -22 5M2 -252q12 12 22 5', '#3a1a1c', 3.5),
            path('M-17 -294Q2 -302 21 -294Q16 -274 2 -270Q-12 -274 -17 -294z', '#2f1820'),
            line('M-10 -292q8 -4 16 -2', '#96787c', 3),
            [-36, 40].map(eye => [
                disc(eye, -306, 13, halo('#2a1010c0 50%', '#2a101000')),
                disc(eye, -306, 8, halo('#8a4a1c', '#1a0c10 70%')),
                disc(eye - 2.5, -309, 2.4, '#fffbe8'),
            ]),
        ),
    );

// A cat asleep at (x, y).
const sleepingCat = (chance, x, y) =>
    place(
        { x, y },
        fur(chance, '40 -30 78 34 4', 7, SILVER),
        line('M0 -52q10 14 4 28M24 -60q12 16 6 34M50 -60q12 16 8 36M76 -54q10 14 8 28', '#7c7a90', 5),
        path('M-67 -34L-66 -58L-46 -44zM-38 -44L-20 -58L-18 -34z', '#9a94a4'),
        fur(chance, '-42 -24 28 24, -6 -7 62 9 2', 6, SILVER),
        line('M-56 -24q6 5 12 1M-36 -26q6 4 11 -1', '#2c2a44', 2.5),
        path('M-50 -15h7l-3.5 5z', '#d88a88'),
    );

// A wooden engine and its wagon; their wheels stand at (x, y).
function train(chance, x, y) {
    const PARTS = {
        '#2f7f96': '-290 -74 150 46',
        '#d8483a': '-248 -108 34 34, -104 -138 84 110, 62 -146 36 50',
        '#5fa04a': '-206 -102 28 28, -24 -98 130 62',
        '#e8b030':
            '-286 -104 30 30, 22 -114 26 18, -116 -152 108 16, 8 -99 12 64, 56 -99 12 64, 54 -154 52 12',
        '#8a4a2a': '-110 -44 222 14, -150 -44 48 8',
    };
    const lacquer = { rough: 0.05, light: (along, down) => 0.92 - 0.8 * down - 0.1 * along };
    const part = ([colour, boxes]) =>
        table(boxes).map(box =>
            board(chance, box, 11, [darker(colour, 0.6), colour, lighter(colour, 0.45)], lacquer),
        );
    const spoke = r => turn => place({ turn }, line(`M${-r * 0.6} 0h${r * 1.2}`, '#ffd890', 3));
    const wheel = ([x, r]) =>
        place(
            { x, y: -r },
            disc(0, 0, r, radial(0.3, 0.25, 0.85, '#ffe0a0', '#d08830 50%', '#6a3020')),
            disc(0, 0, r * 0.66, '#c83a34'),
            [0, 45, 90, 135].map(spoke(r)),
        );
    return place(
        { x, y, turn: 4 },
        oval(-80, -2, 250, 16, halo('#2a1030b0 50%', '#2a103000')),
        Object.entries(PARTS).map(part),
        rect(-86, -120, 46, 42, 8, '#3a2440'),
        table('-262 20, -170 20, -70 28, 18 22, 78 22').map(wheel),
    );
}

// A dolls' house without its front, its lower left corner at (x, y).
function dollsHouse(chance, x, y) {
    const PAPERS = ['#d86a78', '#6aa8b8', '#e8c070', '#7ab080', '#b898d0', '#f0a080'];
    const room = ([left, top], i) => [
        rect(left, top, 84, 70, 0, slant(...tonesOf(PAPERS[i], 0.6, 0.6))),
        rect(left, top + 60, 84, 10, 0, '#6a3a30'),
    ];
    return place(
        { x, y },
        rect(-8, -240, 230, 244, 3, slant('#fff4dc', '#c8a8a8')),
        table('0 -232, 92 -232, 0 -154, 92 -154, 0 -76, 92 -76').map(room),
        scene('bed 42 -166 62, couch-and-lamp 134 -166 60, chair 30 -88 44, teapot 62 -90 26'),
        scene('potted-plant 118 -88 44, mantelpiece-clock 150 -88 36, bathtub 44 -10 58, door 134 -10 56'),
        surface(chance, [44, -318, 172, -318, 240, -236, -24, -236], 15, TILES, { rows: 10 }),
        line('M-20 -236H224', '#fff4dc', 9),
    );
}

// A tower of wooden blocks; (x, y) is the middle of its foot.
const tower = (chance, [x, y, width, high, roof]) =>
    place(
        { x, y: y - high },
        board(chance, [-width / 2, 0, width, high], 22, BLOCKS, {
            rows: high / 18,
            light: x => 0.95 - 0.6 * x,
        }),
        path(`M-8 ${high * 0.4}v-18a8 8 0 0 1 16 0v18z`, '#4a2438'),
        line(`M0 ${-roof}v-28`, '#7a4a3a', 3),
        path(`M0 ${-roof - 28}l30 9l-30 10z`, '#f0b040'),
        surface(chance, [0, -roof, 0, -roof, width / 2 + 8, 0, -width / 2 - 8, 0], 14, TILES),
    );

// A nursery in the afternoon, where a teddy bear sits in the sun.
export default function toys() {
    const chance = random(3);
    const daylight = (y, x) => 0.98 - Math.hypot(x - 0.2, (y - 0.4) * 0.4) + (Math.floor(x * 28) % 2) * 0.04,
        boards = (y, x) => 0.76 - x * 0.56 + 0.07 * Math.sin(Math.floor(x * 26) * 9),
        folds = (y, x) => 0.55 + 0.4 * Math.sin(x * 20 + y);
    const rug = (inner, outer, ...colours) => [
        oval(520, 546, 400 * outer, 92 * outer, colours[1]),
        brushed(5000 * (outer ** 2 - inner ** 2), 6, colours, () => {
            const [angle, far] = inRound(chance),
                out = Math.sqrt(inner ** 2 + (outer ** 2 - inner ** 2) * far ** 2),
                [u, v] = [Math.cos(angle) * out, Math.sin(angle) * out],
                light = 0.55 - u * 0.4 + chance.between(-0.12, 0.12);
            return [520 + u * 400, 540 + v * 92, u * 6 - v * 8, 3 + v * 2, light];
        }),
    ];
    const rail = (rx, ry) => `M${490 - rx} 540a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0`;
    const sunbeam = ([x, y, wide]) => `M${x} ${y}h${wide}l74 58h${-wide - 22}z`;
    const dust = Array.from({ length: 46 }, () => [chance.between(180, 560), chance.between(80, 480)]);
    return painted(
        surface(chance, [0, 0, 0, 390, 960, 390, 960, 0], 30, WALLPAPER, { rough: 0.05, light: daylight }),
        windowPanes(
            ...[100, 30, 260, 290, '#f5ead8'],
            rect(80, 20, 290, 300, 0, down('#8fd0f0', '#fff6d8 70%')),
            fur(chance, '150 80 44 14, 190 92 50 12', 12, ['#c8dcec', '#fff6e8', '#fffdf4']),
            hill(table('80 210, 200 190, 380 220'), '#dcecb0', '#a8c890'),
            leaves(chance, [140, 236, 90, 24], 8, '#4f8a5a', '#8fc070', '#f8b0b8'),
            board(chance, [90, 240, 280, 90], 18, ['#6fa850', '#b8d870', '#f0f0a0']),
            line('M296 290q4 -70 -4 -140M294 190l34 -40', '#7a5a40', 14),
            leaves(chance, [296, 110, 96, 84], 9, '#4f8a4a', '#8fc050', '#d8e880'),
            dots(table('250 90, 280 140, 320 70, 350 120, 300 100, 262 120, 336 150'), 13, '#e8483a'),
        ),
        sleepingCat(chance, 236, 338),
        surface(chance, [-20, -20, -20, 400, 76, 400, 96, -20], 34, CURTAIN, { light: folds }),
        pennants([370, 10], [980, 20], 60, {
            count: 11,
            high: 50,
            colours: ['#e2574c', '#ffd02f', '#27b3ad', '#fffbe8'],
        }),
        line('M414 -5V110', '#8a6a50', 1.5),
        hotAirBalloon({
            x: 414,
            y: 124,
            size: 76,
            envelope: 'spiral',
            colours: ['#e2574c', '#fff0d0', '#f0a83a', '#fff0d0'],
        }),
        place(
            { x: 850, y: 140, turn: -3 },
            rect(-66, -50, 132, 100, 3, slant('#ffe0a0', '#b8743a', '#5a2a30')),
            rect(-54, -38, 108, 76, 0, down('#f8c8a0', '#ffe8c0 55%', '#2f7f96 56%', '#1f4a70')),
            path('M-2 -30V8H-26zM2 -26V8H24zM-30 12H30L20 22H-20z', '#a83a34'),
        ),
        surface(chance, [-60, 384, -620, 650, 1400, 650, 860, 384], 34, FLOOR, { light: boards }),
        rect(0, 372, 960, 16, 0, linearAt(0, 0, 960, 0, '#fffbe8', '#8a90b0')),
        dollsHouse(chance, 766, 480),
        table('362 440 56 120 66, 522 440 56 120 66, 444 412 56 140 76, 444 446 120 84 0').map(spot =>
            tower(chance, spot),
        ),
        rug(0.8, 1, '#5a1a3a', '#b83a4a', '#f08a6a'),
        rug(0.62, 0.8, '#a89090', '#e8cfa0', '#fff4d0'),
        rug(0, 0.62, '#1f3a6a', '#2f7f96', '#8fd0c0'),
        line(rail(500, 90), '#6a3a2a', 22, { 'stroke-dasharray': '8 15', 'stroke-linecap': 'butt' }),
        line(rail(508, 94) + rail(492, 86), '#d8c8b8', 4),
        blurred(
            2,
            path(table('60 420 90, 176 420 90, 136 486 112, 280 486 112').map(sunbeam).join(''), '#fff2b8', {
                opacity: 0.7,
            }),
        ),
        blurred(7, path('M390 440H550L960 560V640H560z', '#1a1040', { opacity: 0.35 })),
        oval(620, 570, 230, 30, halo('#1a1040c0 50%', '#1a104000')),
        bear(chance, 580, 570),
        train(chance, 270, 632),
        disc(900, 606, 74, '#f4e4cc'),
        path(
            'M900 532Q840 560 850 670H880Q880 590 900 532Q920 590 930 680L965 660Q960 560 900 532z',
            '#d8483a',
        ),
        path('M900 532Q830 530 826 610L834 640Q840 560 900 532z', '#d8483a'),
        disc(900, 606, 75, radial(0.3, 0.26, 0.75, '#fff8d860', '#2a104000 45%', '#2a1040c0')),
        dots(dust, 3, '#fffbe0', { opacity: 0.7 }),
        rect(0, 0, 960, 640, 0, linearAt(420, 200, 960, 640, '#2a1f5a00', '#2a1f5a38')),
    );
}
