import { at, blurred, disc, halo, line, linearAt, oval, path, place, random, rect, table } from '#workshop';
import { hill, painted, strokes } from './brushes.mjs';
import { billows, dabs, leaf, petal, sky, tone } from './dabs.mjs';

// All rows, and the path between them, meet at the windmill's door.
const DOOR = 360,
    HORIZON = 250,
    SEEDS = '#2a1424 #5a2a24 #a8541f #f0a030 #ffe070',
    GOLD = '#a8481f #e88a1c #ffc020 #ffe25a #fff6b8',
    LEAVES = '#12343f #23584a #4f8a3f #a8bc4a #f0e48a',
    TREES = '#3f5a5a #6f8a58 #e0c070';

// A sunflower on its stem, 200 wide; `aside` squashes it as one that doesn't look at us.
function sunflower(chance, [x, y, size, aside = 1, turn = 0]) {
    const ring = (count, length, light) =>
        Array.from({ length: count }, (_, i) => {
            const angle = (i / count) * 360 + chance.between(-9, 9),
                lit = light + 0.24 * Math.cos((angle + 130) / 57.3) + chance.between(-0.1, 0.1),
                colours = [-0.45, 0, 0.2].map(more => tone(GOLD, lit + more)).join(' ');
            return petal([0, 0, angle, length * chance.between(0.84, 1.1), 30], colours);
        });
    const seed = done => {
        const [far, angle] = [43 * done ** 0.5, chance() * 6.28],
            [dx, dy] = [Math.cos(angle) * far, Math.sin(angle) * far],
            wreath = Math.abs(far - 31) < 7 ? 0.32 : far < 14 ? 0.2 : 0;
        return [dx, dy, angle, 0.2 + wreath - (dx + dy) / 150 + chance.between(-0.1, 0.1)];
    };
    return place(
        { x, y, scale: size },
        line('M0 0Q12 120 0 400', tone(LEAVES, 0.35), 13),
        table('0 130 20 130, 4 110 164 130, 2 190 70 120').map(spot => leaf(chance, spot, LEAVES)),
        place(
            { turn, scale: [aside, 1] },
            ring(22, 100, 0.3),
            ring(19, 88, 0.5),
            oval(2, 3, 44, 44, '#3a1a24'),
            dabs(chance, 40 + size * 130, [4, 4], SEEDS, seed),
        ),
    );
}

// The same far off.
const speck = (chance, [x, y, size]) => [
    dabs(chance, 23, [size * 50, size * 22], GOLD, done => {
        const [cos, sin] = [Math.cos(done * 12.8), Math.sin(done * 12.8)];
        return [x + cos * size * 66, y + sin * size * 66, done * 12.8, 0.46 - (cos + sin) * 0.14];
    }),
    disc(x, y, size * 38, '#5a2a24'),
];

// A windmill, its foot at (0, 0), 190 high to the tip of its sails.
function windmill(chance, where) {
    const sail = turn =>
        place(
            { turn, about: [0, -104] },
            line('M0 -104V-188', '#5a3a3a', 3),
            path('M2 -118h15v-68h-15z', '#fff0d0d8'),
            line('M2 -118h15v-68h-15zM2 -135h15M2 -152h15M2 -169h15M9 -118v-68', '#7a4a40', 1.3),
        );
    const brick = done => {
        const side = chance.between(-1, 1);
        return [side * (27 - done * 12), -2 - done * 94, 0, 0.5 - side * 0.4];
    };
    return place(
        where,
        path('M-30 0L-17 -98H17L30 0z', '#8a4a44'),
        dabs(chance, 150, [6, 2.4], '#5a3450 #a85a4a #f0b07a', brick),
        path('M-20 -96Q-16 -124 2 -124Q18 -122 21 -96z', linearAt(-20, 0, 20, 0, '#c89060', '#5a3a50')),
        line(`M-38 -36H38M-38 -47H38${strokes(7, i => `M${i * 12 - 36} -47v11`)}`, '#5a3440', 2.4),
        path('M-6 0v-18h12V0zM-4 -62h8v-12h-8z', '#3f2438'),
        [20, 110, 200, 290].map(sail),
    );
}

const swallow = ([x, y, scale, turn]) =>
    place(
        { x, y, scale, turn },
        path(
            'M0 0Q-14 -14 -44 -12Q-22 -4 -10 8Q-14 22 -26 32Q-8 24 -4 14Q0 22 2 34Q8 20 6 8Q24 0 46 8Q28 -10 8 -8Q4 -16 0 0z',
            '#4a3a5a',
        ),
    );

// A bumblebee from above, 40 long.
const bumblebee = where =>
    place(
        where,
        oval(5, 9, 22, 12, '#5a2a1480'),
        oval(0, 0, 20, 12, '#3a2430'),
        line('M-9 -9Q-13 0 -9 9M8 -9Q12 0 8 9', '#ffc83a', 6),
        line('M-19 -4V4', '#fff4e0', 5),
        table('5 -6 -130 27 14, 5 6 130 27 14').map(wing => petal(wing, '#fffbe8 #c8d8e8')),
    );

// Somebody in a red hat, from behind, 60 high.
const wanderer = (x, y) =>
    at(
        x,
        y,
        path('M6 0L60 26L52 32L-6 2z', '#5a3a4a80'),
        line('M-4 -14V-1M4 -14V-2', '#8a4a3a', 4),
        path(
            'M-6 -44Q0 -48 6 -44L14 -12Q0 -7 -14 -12z',
            linearAt(-14, 0, 14, 0, '#f4f8ff', '#8ab4e8 40%', '#34549a'),
        ),
        line('M-7 -42L-13 -26M7 -42L13 -27', '#c8805a', 4),
        oval(15, -22, 7, 5, '#a8683a'),
        oval(0, -51, 6, 7, '#6a3a2a'),
        oval(0, -54, 13, 4.5, '#b82f3a'),
        oval(-1, -57, 7, 5, '#e8604a'),
    );

// A field of sunflowers in the low sun, and a windmill far off.
export default function sunflowers() {
    const chance = random(4),
        veil = (top, low, paint) => rect(0, top, 960, low - top, 0, paint);
    const ground = (from, to) => done => {
        const down = 3 + 400 * done ** 1.6,
            x = DOOR + chance.between(from, to) * down,
            shadow = Math.sin((down - (x - DOOR) * 0.5) / (3 + down * 0.07)); // they fall across the path
        return [x, HORIZON + down, chance.between(-0.2, 0.2), 0.5 + shadow * 0.28, 1 + down / 70];
    };
    const flowers = [];
    for (let down = 10; down < 330; down *= 1.2)
        for (let row = -40; row < 40; row++) {
            const x = DOOR + (row / 2 + 0.25 + chance.between(-0.08, 0.08)) * down,
                y = HORIZON + down * chance.between(0.9, 1),
                [size, aside] = [(down / 400) * chance.between(0.9, 1.25), chance.between(0.65, 1)];
            if (x > -40 && x < 1000 && row !== 0 && row !== -1)
                flowers.push([x, y, size, aside, chance.between(-20, 20)]);
        }
    const isFar = ([, , size]) => size < 0.24;
    return painted(
        sky(chance, 280, [215, 215, 560], '#4f78b8 #8aa8d4 #d8b4c4 #ffc890 #ffe09a #fff4c8'),
        blurred(
            2,
            billows(
                chance,
                '790 90 190 60, 620 140 110 30, 930 170 120 36, 90 50 150 34, 330 40 110 22',
                15,
                '#9a86b4 #e8a8a8 #ffdcb4 #fffbe8',
            ),
        ),
        disc(215, 190, 190, halo('#fffbe8 11%', '#fff4c0d0 16%', '#ffe09000')),
        hill(table('0 226, 240 236, 520 214, 760 190, 960 210'), '#c8a8b8', '#9a98a8'),
        billows(chance, '26 190 22 70, 66 176 24 86, 110 204 20 56, 70 240 90 20, 170 242 50 16', 7, TREES),
        billows(chance, '470 236 50 22, 540 230 40 30, 700 236 70 24, 860 228 90 34', 7, TREES),
        table('176 66 0.55 12, 560 80 0.7 -10, 500 130 0.5 14, 640 44 0.5 -24, 720 100 0.4 6').map(swallow),
        windmill(chance, { x: DOOR, y: HORIZON + 6 }),
        veil(HORIZON, 640, linearAt(0, HORIZON, 0, 640, '#e0a83a', '#3f6a3a 30%', '#1f4a3f')),
        dabs(chance, 2600, [6, 1.7], LEAVES, ground(-1, 1)),
        dabs(chance, 1300, [6, 1.7], '#7a5a6a #c8925a #ffd890 #fff0c0', ground(-0.2, 0.2)),
        blurred(
            0.8,
            flowers.filter(isFar).map(spot => speck(chance, spot)),
        ),
        flowers.filter(spot => !isFar(spot)).map(spot => sunflower(chance, spot)),
        wanderer(DOOR - 4, 350),
        veil(
            HORIZON - 40,
            HORIZON + 90,
            linearAt(0, HORIZON - 40, 0, HORIZON + 90, '#ffd89000', '#ffd89090 34%', '#ffd89000'),
        ),
        veil(HORIZON, 640, linearAt(420, 0, 820, 120, '#7a280f00', '#7a281478')),
        table('880 320 0.9 0.7 14, 100 510 1.4 0.85 -10, 650 390 1.95').map(spot => sunflower(chance, spot)),
        bumblebee({ x: 566, y: 300, turn: -34 }),
    );
}
