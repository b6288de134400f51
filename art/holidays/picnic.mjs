import { blurred, clipped, down, line, linearAt, oval, path, place, random, rect } from '#workshop';
import { copies, dabs, glitter, mirroredInWater, painted, painter, sky, strokes } from './brushes.mjs';
import { STRAW, WICKER, braid, houses, leaves } from './motifs.mjs';

const LAKE_Y = 236,
    SKY = '#2f6ab8 #4f90cc #88bcdc #b8d4e4 #ffe4b8 #fff4d0',
    CRUST = '#6a3024 #b8682f #e8a850 #ffe0a0',
    LEAVES = '#1a4444 #2f6a48 #6a9a3f #b8c850 #f4eca0',
    APPLE = '#5a1430 #b8202c #ee5a34 #ffd080',
    CHALK = '#c8a8a8 #f4dcc0 #fff4dc',
    SHADE = '#3a1a4a70';

const paint = painter({
    cloud: '#8aa8d8 #d8dcec #fff4dc #fffdf4',
    woods: '#3f6a78 #6f9a80 #d0d498',
    leaves: LEAVES,
    chalk: CHALK,
    apple: APPLE,
    crust: CRUST,
    straw: STRAW,
    lemonade: '#c87a20 #f0b030 #ffd84a #fff4a0',
    lemon: '#e8a830 #ffd850 #fff4a8',
    fur: '#7a4030 #c07a40 #e8b070 #fff0d0',
    grapes: ['#24123f #4f2a6a #8a5aa0 #e8c8f0', { size: 5 }],
});

const apple = () => [
    paint('ball apple 0 0 35'),
    line('M0 -25q2 -14 10 -19', '#4a2a24', 5),
    oval(-14, -16, 6, 3.5, '#fff4e0'),
];

const lavender = () =>
    dabs(34, [8, 6], '#3a2a7a #6a54b8 #a890e8 #e0d0ff', (_, progress) => {
        const side = Math.sin(progress * 70);
        return [side * 6 * (1.2 - progress), 10 - progress * 62, side * 0.7 - 1.57, 0.45 - side * 0.3];
    });

const NAPKIN =
    'M-152 14Q-100 -34 -40 -10Q10 -30 46 20Q34 80 12 118Q-8 96 -30 104Q-44 140 -66 152Q-82 112 -104 96Q-140 64 -152 14z';

// A wicker basket with bread, lavender and apples, 400 wide.
function basket() {
    const weave = (_, progress) => {
        const [row, column] = [Math.floor(progress * 15 + 0.001), Math.round(progress * 450) % 30],
            turn = ((column + 0.3 + (row % 2) / 2) / 30) * 3.14,
            width = 181 - row * 2.6 - (row / 15) ** 4 * 14,
            light = 0.48 + (column % 2) * 0.16 - Math.cos(turn) * 0.34 - row * 0.014;
        return [Math.cos(turn) * width, 14 + row * 11.5 + Math.sin(turn) * 44, Math.cos(turn) * -0.24, light];
    };
    const stripes = strokes(10, i => `M${i * 22 - 160} -40q22 90 14 200`),
        folds = 'M-84 0q10 60 -6 120M-36 0q16 70 10 140M4 0q10 50 -2 100';
    return [
        oval(0, 0, 190, 46, '#3a1c2c'),
        braid([0, 3, 190, 46], 16, WICKER, 3.14, 6.28),
        paint('ball crust -74 -50 130 28 -66, -20 -40 120 27 -82'),
        copies('50 -56 1 -31, 60 -60 1 -22, 71 -52 1 -12, 82 -40 1 -2, 93 -44 1 8, 104 -38 1 18', lavender()),
        copies('55 -40 1 -26, 66 -36 1 -16, 77 -62 1 -6, 88 -58 1 4, 98 -62 1 13, 112 -56 1 26', lavender()),
        copies('64 -6, 124 -4 .97', apple()),
        path('M-190 0A190 46 0 0 0 190 0L146 170Q140 216 0 220Q-140 216 -146 170z', '#5a2c30'),
        dabs(450, [11, 9], WICKER, weave),
        braid([0, 3, 190, 46], 20, WICKER, 0, 3.14),
        braid([0, 3, 180, 196], 17, WICKER, 3.14, 6.28),
        path(NAPKIN, linearAt(-130, 0, 40, 120, '#fffdf4', '#f0ece8 50%', '#a8acd0')),
        clipped(path(NAPKIN, '#000'), line(stripes, '#4a7ac0', 5), blurred(5, line(folds, '#5a5a9a80', 9))),
    ];
}

// A cherry pie on its plate, 250 wide.
function pie() {
    const lattice = strokes(7, i => `M${i * 34 - 152} -40l90 70M${i * 34 - 62} -40l-90 70`);
    const rim = (_, progress) => {
        const [cos, sin] = [Math.cos(progress * 6.28), Math.sin(progress * 6.28)];
        return [cos * 97, sin * 35 - 4, progress * 6.28 + 0.6, 0.65 - cos * 0.17 - sin * 0.18];
    };
    return [
        oval(12, 22, 132, 50, SHADE),
        oval(0, 10, 126, 48, linearAt(-126, 0, 126, 30, '#fffdf4', '#b8c0dc')),
        paint(`
            ball crust 0 4 104 40
            ball #d8303a 0 -6 88 30
        `),
        clipped(oval(0, -6, 90, 31, '#000'), line(lattice, '#8a4a2a', 13), line(lattice, '#f0b868', 8)),
        dabs(44, [11, 10], CRUST, rim),
    ];
}

// A straw hat, 280 wide.
const hat = () => [
    oval(14, 20, 146, 50, SHADE),
    paint('ball straw 0 0 140 48'),
    oval(8, -4, 84, 28, '#8a5a3a'),
    paint(`
        ball straw 0 -48 72 46
        body #3f78c0 -73 -36, -73 -36, 0 -16, 73 -36, 73 -36, 74 -10, 74 -10, 0 12, -74 -10, -74 -10
    `),
];

// A jug of lemonade, 130 high.
const jug = () => [
    oval(16, 2, 54, 14, SHADE),
    line('M38 -100Q76 -96 66 -56Q60 -34 36 -34', '#c8dce8', 9),
    path('M-36 -122Q-28 -84 -42 -50Q-50 -8 -30 0H30Q50 -8 42 -50Q28 -84 36 -122z', '#c8dcecb0'),
    paint(`
        body lemonade -34 -84, -34 -84, 34 -84, 34 -84, 42 -46, 40 -12, 28 -4, -28 -4, -40 -12, -42 -46
        ball lemon -12 -36 15 18 20, 16 -62 17 9 -20
    `),
    oval(0, -122, 36, 8, '#e8f4fc'),
    line('M-28 -100Q-24 -76 -33 -46Q-38 -20 -30 -12', '#fffdf4e0', 5),
];

// A dog asleep, about 230 long.
const dog = () => [
    oval(10, 0, 110, 14, '#1a3a3a90'),
    paint(`
        limb fur 76 -14 8, 104 -14 6, 106 -4 5, 70 0 3
        ball fur 6 -34 76 32 4, 54 -28 36 30, -26 -6 34 9 4, 40 -4 30 8, -70 -28 29 23 -14, -94 -16 19 12 10
        ball #8a4a34 -56 -24 12 23 -14
    `),
    oval(-110, -19, 6, 5, '#2a1a2a'),
    line('M-88 -30q6 4 11 0M-106 -8q10 4 20 -1', '#4a2a2a', 2.5),
];

// A mountain with snow on its top, which is at (0, 0).
function peak(height) {
    const slope = (colours, from, to) =>
        dabs(height * 3.4 * (to - from), [22, 9], colours, (chance, progress) => {
            const [side, low] = [chance.between(-1, 1), from + (to - from) * progress],
                [angle, light] = side < 0.12 ? [2.2, 0.8] : [0.9, 0.15];
            return [side * (10 + low * height * 1.15), low * height + 9 * Math.sin(side * 14), angle, light];
        });
    return [slope('#5f78b0 #b8b0c8', 0.4, 1), slope('#8a9cd0 #fff4e0', 0, 0.46)];
}

// A point on the picnic cloth, whose far left corner is (0, 0) and whose near right corner is (1, 1).
const clothPoint = (u, v) => {
    const [near, wave] = [v ** 1.15, 6 * Math.sin(u * 11 + v * 6)],
        [x, y] = [110 + 720 * u - (230 - 520 * u) * near, 414 - 30 * u + (286 - 10 * u) * near];
    return [x + wave, y + wave].map(Math.round);
};
const stripePath = edge =>
        `M${strokes(34, i => `L${i < 17 ? edge(0, i / 16) : edge(1, (33 - i) / 16)}`).slice(1)}z`,
    stripeAlong = (from, to) => stripePath((side, part) => clothPoint(side ? to : from, part)),
    stripeAcross = (from, to) => stripePath((side, part) => clothPoint(part, side ? to : from));

// A picnic on a hill above a lake.
export default function picnic() {
    const chance = random(6),
        crestY = x => 322 - 30 * Math.sin(x / 290);
    const meadowPoint = (chance, progress) => {
        const x = chance.between(-10, 970);
        return [x, crestY(x) + progress * 330];
    };
    const blade = (chance, [x, y]) => {
        const light = chance.between(0.45, 0.75) - x / 2400;
        return [x, y, chance.between(-2.1, -1.1), light];
    };
    const twig = (_, i) => {
        const x = ((i * 0.618) % 1) * 680 - 20,
            y = 30 + 30 * Math.sin(x / 110) + chance.between(-30, 50);
        return `${x} ${y} ${chance.between(20, 150)} ${chance.between(34, 56)}`;
    };
    const boat = paint(`
        block cloud 0 -4, 0 -70, 30 -40, 40 -4
        block straw -4 -4, -4 -62, -20 -34, -28 -4
        block apple -32 0, 46 0, 34 12, -22 12
    `);
    const checks = [
        strokes(12, i => stripeAlong((i + 0.25) / 12, (i + 0.75) / 12)),
        strokes(8, i => stripeAcross((i + 0.25) / 8, (i + 0.75) / 8)),
    ];
    return painted(
        rect(0, 0, 960, 640, 0, '#4f8a5a'),
        mirroredInWater(
            LAKE_Y,
            sky(LAKE_Y, [180, 150, 0], SKY),
            paint('heap cloud 840 60 110 34, 930 92 90 26, 780 80 60 18, 700 24 80 18'),
            copies(
                '-20 190 .8, 130 198 .5, 250 182 .9, 350 154, 880 130, 440 130, 800 100, 720 112',
                peak(125),
            ),
            copies('520 96 .75, 640 46', peak(190)),
            paint('heap woods 170 228 130 24'),
            houses('56 238 32 18, 104 238 30 20, 150 238 30 18, 212 238 30 20, 256 238 32 18', CHALK, APPLE),
            paint(`
                board chalk 186 190 20 48
                block apple 183 192, 196 146, 209 192
            `),
            rect(0, 150, 960, 90, 0, down('#ffe8c800', '#ffe8c8a0')),
            paint('heap woods 30 230 60 24, 350 228 100 24, 560 226 130 26, 780 222 140 34, 930 216 90 40'),
        ),
        rect(0, LAKE_Y, 960, 120, 0, down('#4f8ac000', '#2f6aa8a0')),
        glitter('90 240 240 26, 70 256 250 30, 60 276 250 30', SKY),
        mirroredInWater(268, copies('380 262 .7, 880 258 .45', boat)),
        path(
            `M-10 650${strokes(33, i => `L${i * 30} ${crestY(i * 30)}`)}V650z`,
            linearAt(0, 300, 960, 640, '#a8b850', '#3f7a48 60%', '#1f4a48'),
        ),
        dabs(4200, [12, 3], LEAVES, (chance, progress) => [
            ...blade(chance, meadowPoint(chance, progress)),
            1 + progress,
        ]),
        ['#fffbe8', '#ffd84a', '#e8484a', '#8a8ae8'].map(colour =>
            dabs(60, [3, 6], colour, (chance, progress) => [
                ...meadowPoint(chance, progress),
                0,
                0,
                1 + progress / 2,
            ]),
        ),
        copies('160 408 .9', dog()),
        path(stripeAlong(0, 1), '#fff4e4'),
        checks.map(check => path(check, '#d8303a8c')),
        blurred(
            7,
            path([0.11, 0.3, 0.5, 0.7, 0.93].map(u => stripeAlong(u, u + 0.025)).join(''), '#5a1f5a70'),
        ),
        dabs(420, [16, 3.4], LEAVES, (chance, progress) => blade(chance, clothPoint(progress, 0.004))),
        blurred(9, path('M500 560L760 500L960 560L960 640L620 620z', SHADE)),
        place({ x: 600, y: 350 }, basket()),
        place({ x: 352, y: 470 }, jug()),
        place({ x: 220, y: 500 }, pie()),
        leaves('452 540 200 54', LEAVES),
        paint(`
            ball grapes 424 552 13, 444 546 13, 466 550 13, 412 568 13, 434 566 13, 456 566 13, 478 566 13, 420 584 13,
                442 582 13, 464 584 13, 430 600 13, 452 600 13, 440 616 13
        `),
        place({ x: 850, y: 600 }, hat()),
        line('M-10 40Q160 60 330 30T640 70M200 46Q280 90 380 96M420 34Q520 10 600 14', '#4a2f34', 12),
        line('M-10 36Q160 56 330 26T640 66', '#a8704f', 4),
        paint('heap leaves 40 0 110 50, 200 6 110 40, 400 4 120 34, 560 20 80 28'),
        leaves(Array.from({ length: 90 }, twig).join(), LEAVES),
        copies('236 124 .54, 470 92 .5, 622 74 .48', apple()),
    );
}
