import { blurred, clipped, down, line, linearAt, oval, path, place, random, rect, table } from '#workshop';
import { mirroredInWater, painted, strokes } from './brushes.mjs';
import { billows, dabs, leaf, sky, solids } from './dabs.mjs';

const LAKE = 236,
    WICKER = '#4a2430 #8a4f34 #c88a48 #f0c478 #fff0c0',
    STRAW = '#8a5a34 #d8a050 #f8d484 #fff4c8',
    CRUST = '#6a3024 #b8682f #e8a850 #ffe0a0',
    LEAVES = '#1a4444 #2f6a48 #6a9a3f #b8c850 #f4eca0',
    WOODS = '#3f6a78 #6f9a80 #d0d498',
    FUR = '#7a4030 #c07a40 #e8b070 #fff0d0',
    GRAPES = '#24123f #4f2a6a #8a5aa0 #e8c8f0',
    SHADE = '#3a1a4a70';

// A wicker basket, 400 wide, its rim about (0, 0); `content` looks out of it.
function basket(chance, where, ...content) {
    const napkin =
        'M-152 14Q-100 -34 -40 -10Q10 -30 46 20Q34 80 12 118Q-8 96 -30 104Q-44 140 -66 152Q-82 112 -104 96Q-140 64 -152 14z';
    const stripes = strokes(10, i => `M${i * 22 - 160} -40q22 90 14 200`);
    const braid = (from, to, rx, ry, width) =>
        dabs(chance, (to - from) * 22, [width * 1.3, width * 0.55], WICKER, done => {
            const turn = from + (to - from) * done,
                [cos, sin] = [Math.cos(turn), Math.sin(turn)];
            return [cos * rx, 3 + sin * ry, turn + 2.3, 0.6 - cos * 0.26];
        });
    const weave = done => {
        const [row, column] = [Math.floor(done * 15 + 0.001), Math.round(done * 450) % 30],
            turn = ((column + 0.3 + (row % 2) / 2) / 30) * 3.14,
            [cos, sin] = [Math.cos(turn), Math.sin(turn)],
            wide = 181 - row * 2.6 - (row / 15) ** 4 * 14,
            light = 0.48 + (column % 2) * 0.16 - cos * 0.34 - row * 0.014;
        return [cos * wide, 14 + row * 11.5 + sin * 44, cos * -0.24, light];
    };
    return place(
        where,
        oval(0, 0, 190, 46, '#3a1c2c'),
        braid(3.14, 6.28, 190, 46, 16),
        content,
        path('M-190 0A190 46 0 0 0 190 0L146 170Q140 216 0 220Q-140 216 -146 170z', '#5a2c30'),
        dabs(chance, 450, [11, 9], WICKER, weave),
        braid(0, 3.14, 190, 46, 20),
        braid(3.14, 6.28, 180, 196, 17),
        path(napkin, linearAt(-130, 0, 40, 120, '#fffdf4', '#f0ece8 50%', '#a8acd0')),
        clipped(
            path(napkin, '#000'),
            line(stripes, '#4a7ac0', 5),
            blurred(5, line('M-84 0q10 60 -6 120M-36 0q16 70 10 140M4 0q10 50 -2 100', '#5a5a9a80', 9)),
        ),
    );
}

const apples = (chance, spots) =>
    table(spots).map(([x, y, r]) => [
        solids(chance, `${x} ${y} ${r}`, r / 6, '#5a1430 #b8202c #ee5a34 #ffd080'),
        line(`M${x} ${y - r * 0.7}q2 ${-r * 0.4} ${r * 0.3} ${-r * 0.55}`, '#4a2a24', 4),
        oval(x - r * 0.4, y - r * 0.45, r * 0.16, r * 0.1, '#fff4e0'),
    ]);

const lavender = chance =>
    dabs(chance, 34, [8, 6], '#3a2a7a #6a54b8 #a890e8 #e0d0ff', done => {
        const side = Math.sin(done * 70);
        return [side * 6 * (1.2 - done), 10 - done * 62, side * 0.7 - 1.57, 0.45 - side * 0.3];
    });

// A cherry pie on its plate, 250 wide.
function pie(chance, where) {
    const lattice = strokes(7, i => `M${i * 34 - 152} -40l90 70M${i * 34 - 62} -40l-90 70`);
    const rim = done => {
        const [cos, sin] = [Math.cos(done * 6.28), Math.sin(done * 6.28)];
        return [cos * 97, sin * 35 - 4, done * 6.28 + 0.6, 0.65 - cos * 0.17 - sin * 0.18];
    };
    return place(
        where,
        oval(12, 22, 132, 50, SHADE),
        oval(0, 10, 126, 48, linearAt(-126, 0, 126, 30, '#fffdf4', '#b8c0dc')),
        solids(chance, '0 4 104 40', 9, CRUST),
        solids(chance, '0 -6 88 30', 8, '#4a0f24 #9a1a30 #d83a3f #ff9a80'),
        clipped(oval(0, -6, 90, 31, '#000'), line(lattice, '#8a4a2a', 13), line(lattice, '#f0b868', 8)),
        dabs(chance, 44, [11, 10], CRUST, rim),
    );
}

// A straw hat with a ribbon, 280 wide.
const hat = (chance, where) =>
    place(
        where,
        oval(14, 20, 146, 50, SHADE),
        solids(chance, '0 0 140 48', 11, STRAW),
        oval(8, -4, 84, 28, '#8a5a3a'),
        path('M-72 -10C-72 -78 -40 -92 0 -92S72 -78 72 -10A72 22 0 0 1 -72 -10z', '#b87a40'),
        solids(chance, '0 -52 66 42', 10, STRAW),
        path(
            'M-74 -34A74 22 0 0 0 74 -34V-8A74 22 0 0 1 -74 -8z',
            linearAt(-74, 0, 74, 0, '#7ab0e8', '#24407f'),
        ),
    );

const LEMONADE = linearAt(-42, -80, 42, 0, '#fff4a0', '#ffd84a 50%', '#e09a3a');

// A jug of lemonade, 130 high.
const jug = (chance, where) =>
    place(
        where,
        oval(16, 2, 54, 14, SHADE),
        line('M38 -100Q76 -96 66 -56Q60 -34 36 -34', '#c8dce8', 9),
        path('M-36 -122Q-28 -84 -42 -50Q-50 -8 -30 0H30Q50 -8 42 -50Q28 -84 36 -122z', '#c8dcecb0'),
        path('M-34 -84Q-34 -66 -42 -46Q-48 -10 -30 -4H30Q48 -10 42 -46Q34 -66 34 -84z', LEMONADE),
        solids(chance, '-12 -36 15 18 20, 16 -62 17 9 -20', 6, '#e8a830 #ffd850 #fff4a8'),
        oval(0, -122, 36, 8, '#e8f4fc'),
        line('M-28 -100Q-24 -76 -33 -46Q-38 -20 -30 -12', '#fffdf4e0', 5),
    );

// A dog asleep, 200 long.
const dog = (chance, where) =>
    place(
        where,
        oval(10, 0, 110, 14, '#1a3a3a90'),
        line('M84 -16Q112 -14 104 -2Q90 6 62 2', '#c88a4a', 12),
        solids(chance, '6 -34 76 32 4, 54 -28 36 30, -26 -6 34 9 4, 40 -4 30 8', 8, FUR),
        solids(chance, '-70 -28 29 23 -14, -94 -16 19 12 10', 8, FUR),
        solids(chance, '-56 -24 12 23 -14', 7, '#4a2424 #7a4030 #b8703f'),
        oval(-110, -19, 6, 5, '#2a1a2a'),
        line('M-88 -30q6 4 11 0M-106 -8q10 4 20 -1', '#4a2a2a', 2.5),
    );

const boat = where =>
    place(
        where,
        path('M0 -4V-70Q34 -40 40 -4z', '#fffaf0'),
        path('M-4 -4V-62Q-22 -30 -28 -4z', '#ffd8a8'),
        path('M-32 0H46L34 12H-22z', '#a8404a'),
    );

// A mountain, its top at (x, y), with snow above.
function peak(chance, [x, y, high]) {
    const slope = (colours, from, to) =>
        dabs(chance, high * 3.4 * (to - from), [22, 9], colours, done => {
            const [side, low] = [chance.between(-1, 1), from + (to - from) * done],
                [angle, light] = side < 0.12 ? [2.2, 0.8] : [0.9, 0.15],
                [dx, dy] = [side * (10 + low * high * 1.15), low * high + 9 * Math.sin(side * 14)];
            return [x + dx, y + dy, angle, light];
        });
    return [slope('#5f78b0 #b8b0c8', 0.4, 1), slope('#8a9cd0 #fff4e0', 0, 0.46)];
}

// A picnic on a hill above a lake.
export default function picnic() {
    const chance = random(6),
        crest = x => 322 - 30 * Math.sin(x / 290);
    const peaks = table(
        '-20 190 110, 130 198 70, 250 182 120, 350 154 130, 880 130 110, 440 130 110, 800 100 130, 720 112 130, 520 96 140, 640 46 190',
    );
    const meadow = done => {
        const x = chance.between(-10, 970);
        return [x, crest(x) + done * 330];
    };
    const grass = done => {
        const [x, y] = meadow(done);
        return [x, y, chance.between(-2.1, -1.1), chance.between(0.45, 0.75) - x / 2400, 1 + done];
    };
    const glint = () => [70 + chance() * 260, LAKE + chance() * 80, 0, 0.5];
    const twig = () => {
        const x = chance.between(-10, 660),
            y = 30 + 30 * Math.sin(x / 110) + chance.between(-30, 50);
        return leaf(chance, [x, y, chance.between(20, 150), chance.between(34, 56)], LEAVES);
    };
    // The cloth's points, from its far left corner (0, 0) to the near right one (1, 1), and bands across it.
    const cloth = (u, v) => {
        const [near, wave] = [v ** 1.15, 6 * Math.sin(u * 11 + v * 6)],
            [x, y] = [110 + 720 * u - (230 - 520 * u) * near, 414 - 30 * u + (286 - 10 * u) * near];
        return [x + wave, y + wave].map(Math.round);
    };
    const edge = point => strokes(17, i => `L${point(i / 16)}`);
    const along = (a, b) => `M${(edge(v => cloth(a, v)) + edge(v => cloth(b, 1 - v))).slice(1)}z`;
    const across = (a, b) => `M${(edge(u => cloth(u, a)) + edge(u => cloth(1 - u, b))).slice(1)}z`;
    const checks = [
        strokes(12, i => along((i + 0.25) / 12, (i + 0.75) / 12)),
        strokes(8, i => across((i + 0.25) / 8, (i + 0.75) / 8)),
    ];
    const hem = done => {
        const [x, y] = cloth(done, 0.004);
        return [x, y, chance.between(-2.1, -1.1), chance.between(0.45, 0.75) - done * 0.3];
    };
    const stem = (_, i) =>
        place({ x: 50 + i * 5.4, y: chance.between(-62, -34), turn: (i - 7) * 4.6 }, lavender(chance));
    return painted(
        rect(0, 0, 960, 640, 0, '#4f8a5a'),
        mirroredInWater(
            LAKE,
            sky(chance, LAKE, [180, 150, 640], '#3f7ac0 #78b0dc #b8d4e4 #ffe4b8 #fff4d0'),
            blurred(
                2,
                billows(
                    chance,
                    '840 60 130 40, 940 96 90 26, 700 24 80 18',
                    13,
                    '#8aa8d8 #d8dcec #fff4dc #fffdf4',
                ),
            ),
            peaks.map(spot => peak(chance, spot)),
            billows(chance, '170 228 130 24', 8, WOODS),
            path(`${strokes(5, i => `M${60 + i * 46} 238v-18h26v18z`)}M186 238V190h20v48z`, '#f4dcc0'),
            path(
                `${strokes(5, i => `M${56 + i * 46} 221l9 -14h16l9 14z`)}M183 192L196 146L209 192z`,
                '#b8504a',
            ),
            rect(0, 150, 960, 90, 0, down('#ffe8c800', '#ffe8c8a0')),
            billows(chance, '30 230 60 24, 170 236 50 10, 350 228 100 24, 560 226 130 26', 8, WOODS),
            billows(chance, '780 222 140 34, 930 216 90 40', 8, WOODS),
        ),
        rect(0, LAKE, 960, 120, 0, down('#4f8ac000', '#2f6aa8a0')),
        dabs(chance, 150, [26, 3], '#ffe8b0 #fffbe8', glint),
        mirroredInWater(268, boat({ x: 380, y: 262, scale: 0.7 }), boat({ x: 880, y: 258, scale: 0.45 })),
        path(
            `M-10 650${strokes(33, i => `L${i * 30} ${crest(i * 30)}`)}V650z`,
            linearAt(0, 300, 960, 640, '#a8b850', '#3f7a48 60%', '#1f4a48'),
        ),
        dabs(chance, 4600, [12, 2.8], LEAVES, grass),
        ['#fffbe8', '#ffd84a', '#e8484a', '#8a8ae8'].map(colour =>
            dabs(chance, 60, [3, 6], `${colour} ${colour}`, done => [...meadow(done), 0, 0, 1 + done / 2]),
        ),
        dog(chance, { x: 160, y: 408, scale: 0.9 }),
        path(along(0, 1), '#fff4e4'),
        checks.map(check => path(check, '#d8303a8c')),
        blurred(7, path([0.11, 0.3, 0.5, 0.7, 0.93].map(u => along(u, u + 0.025)).join(''), '#5a1f5a70')),
        dabs(chance, 420, [16, 3.4], LEAVES, hem),
        blurred(9, path('M500 560L760 500L960 560L960 640L620 620z', SHADE)),
        basket(
            chance,
            { x: 600, y: 350 },
            solids(chance, '-74 -50 130 28 -66, -20 -40 120 27 -82', 11, CRUST),
            Array.from({ length: 17 }, stem),
            apples(chance, '64 -6 35, 124 -4 34'),
        ),
        jug(chance, { x: 352, y: 470 }),
        pie(chance, { x: 220, y: 500 }),
        leaf(chance, [452, 540, 200, 54], LEAVES),
        solids(
            chance,
            '424 552 13, 444 546 13, 466 550 13, 412 568 13, 434 566 13, 456 566 13, 478 566 13',
            3.6,
            GRAPES,
        ),
        solids(chance, '420 584 13, 442 582 13, 464 584 13, 430 600 13, 452 600 13, 440 616 13', 3.6, GRAPES),
        hat(chance, { x: 850, y: 600 }),
        line('M-10 40Q160 60 330 30T640 70M200 46Q280 90 380 96M420 34Q520 10 600 14', '#4a2f34', 12),
        line('M-10 36Q160 56 330 26T640 66', '#a8704f', 4),
        billows(chance, '40 0 110 50, 200 6 110 40, 400 4 120 34, 560 20 80 28', 9, LEAVES),
        Array.from({ length: 90 }, twig),
        apples(chance, '236 124 19, 470 92 18, 622 74 17'),
    );
}
