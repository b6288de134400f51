import { line, linearAt, oval, path, place, random, rect, table } from '#workshop';
import { copies, dabs, painted, painter, sky, strokes, tone } from './brushes.mjs';
import { WICKER, birds, leaves, person, petals } from './motifs.mjs';

// All rows, and the path between them, meet at the windmill's door.
const DOOR_X = 360,
    HORIZON_Y = 250,
    SKY = '#3f6ab0 #4f78b8 #8aa8d4 #d8b4c4 #ffc890 #ffe09a #fff4c8',
    SEEDS = '#2a1424 #5a2a24 #a8541f #f0a030 #ffe070',
    GOLD = '#a8481f #e88a1c #ffc020 #ffe25a #fff6b8',
    LEAVES = '#12343f #23584a #4f8a3f #a8bc4a #f0e48a',
    BRICKS = '#5a3450 #a85a4a #f0b07a';

const paint = painter({
    cloud: ['#9a86b4 #e8a8a8 #ffdcb4 #fffbe8', { size: 11 }],
    hills: '#8a8aa8 #b8a0b8 #e0b8b0',
    trees: '#3f5a5a #6f8a58 #e0c070',
    bricks: [BRICKS, { size: 6, rows: 18, light: along => 1 - along * 0.9 }],
    cap: BRICKS,
    wicker: WICKER,
    white: '#8a7a90 #e8dcd0 #fffbe8',
    black: '#1a0c20 #3a2438 #7a5a60',
    yellow: '#a8601a #ffb82a #fff0a0',
});

// A sunflower on its stem, 200 wide at size 1. A `breadth` below 1 narrows a flower that faces sideways.
function sunflower([x, y, size, breadth = 1, turn = 0]) {
    const chance = random(x);
    const ring = (count, length, light) =>
        Array.from({ length: count }, (_, i) => {
            const angle = (i / count) * 360 + chance.between(-9, 9),
                lit = light + 0.24 * Math.cos((angle + 130) / 57.3) + chance.between(-0.1, 0.1),
                colours = [-0.45, 0, 0.2].map(more => tone(GOLD, lit + more)).join(' ');
            return petals(`0 0 ${angle} ${length * chance.between(0.84, 1.1)} 30`, colours);
        });
    const seedDab = (chance, progress) => {
        const [distance, angle] = [43 * progress ** 0.5, chance() * 6.28],
            [dx, dy] = [Math.cos(angle) * distance, Math.sin(angle) * distance],
            wreath = Math.abs(distance - 31) < 7 ? 0.32 : distance < 14 ? 0.2 : 0;
        return [dx, dy, angle, 0.2 + wreath - (dx + dy) / 150 + chance.between(-0.1, 0.1)];
    };
    return place(
        { x, y, scale: size },
        line('M0 0Q12 120 0 400', tone(LEAVES, 0.35), 13),
        leaves('0 130 20 130, 4 110 164 130, 2 190 70 120', LEAVES),
        place(
            { turn, scale: [breadth, 1] },
            ring(22, 100, 0.3),
            ring(19, 88, 0.5),
            oval(2, 3, 44, 44, '#3a1a24'),
            dabs(40 + size * 130, [4, 4], SEEDS, seedDab),
        ),
    );
}

const farSunflower = ([x, y, size]) => [
    dabs(23, [size * 50, size * 22], GOLD, (_, progress) => {
        const [cos, sin] = [Math.cos(progress * 12.8), Math.sin(progress * 12.8)];
        return [x + cos * size * 66, y + sin * size * 66, progress * 12.8, 0.46 - (cos + sin) * 0.14];
    }),
    oval(x, y, size * 38, size * 38, '#5a2a24'),
];

// A windmill, about 185 high with its sails.
const windmill = () => [
    paint(`
        wall bricks -17 -98, 17 -98, 30 0, -30 0
        body cap -20 -96, -20 -96, -14 -118, 2 -126, 16 -118, 21 -96, 21 -96
    `),
    line(`M-38 -36H38M-38 -47H38${strokes(7, i => `M${i * 12 - 36} -47v11`)}`, '#5a3440', 2.4),
    path('M-6 0v-18h12V0zM-4 -62h8v-12h-8z', '#3f2438'),
    copies('0 -104 1 20, 0 -104 1 110, 0 -104 1 200, 0 -104 1 290', [
        line('M0 0V-84', '#5a3a3a', 3),
        path('M2 -14h15v-68h-15z', '#fff0d0d8'),
        line('M2 -14h15v-68h-15zM2 -31h15M2 -48h15M2 -65h15M9 -14v-68', '#7a4a40', 1.3),
    ]),
];

// A bumblebee from above, about 55 long.
const bumblebee = () => [
    oval(5, 9, 24, 13, '#5a2a1480'),
    paint(`
        fur white -18 0 7 8
        fur black -8 0 10 12
        fur yellow 0 0 7 12
        fur black 9 0 8 10
        fur yellow 17 0 6 7
    `),
    line('M22 -3q6 -6 10 -4M22 3q6 6 10 4', '#2a1424', 1.6),
    petals('6 -7 -128 30 14, 6 7 128 30 14', '#fffbe8 #c8d8e8 #f4f8ff'),
];

// A field of sunflowers in the low sun, and a windmill far off.
export default function sunflowers() {
    const chance = random(4),
        flowers = [];
    for (let down = 10; down < 330; down *= 1.2)
        for (let row = -40; row < 40; row++) {
            const x = DOOR_X + (row / 2 + 0.25 + chance.between(-0.08, 0.08)) * down,
                y = HORIZON_Y + down * chance.between(0.9, 1),
                [size, breadth] = [(down / 400) * chance.between(0.9, 1.25), chance.between(0.65, 1)];
            if (x > -40 && x < 1000 && row !== 0 && row !== -1)
                flowers.push([x, y, size, breadth, chance.between(-20, 20)]);
        }
    const isFar = ([, , size]) => size < 0.24;
    const ground = (from, to) => (chance, progress) => {
        const down = 3 + 400 * progress ** 1.6,
            x = DOOR_X + chance.between(from, to) * down,
            shadow = Math.sin((down - (x - DOOR_X) * 0.5) / (3 + down * 0.07)); // shadows that fall across the path
        return [x, HORIZON_Y + down, chance.between(-0.2, 0.2), 0.5 + shadow * 0.28, 1 + down / 70];
    };
    return painted(
        sky(280, [215, 190, 22], SKY),
        paint(`
            heap cloud 790 80 150 46, 880 104 110 34, 690 130 110 26, 930 176 110 30, 90 50 130 30, 330 40 110 18
            land hills -20 226, 240 236, 520 214, 760 190, 980 210
            heap trees 26 190 22 70, 66 176 24 86, 110 204 20 56, 70 240 90 20, 170 242 50 16, 470 236 50 22, 540 230 40 30,
                700 236 70 24, 860 228 90 34
        `),
        birds('176 66 .7 12, 560 80 .9 -10, 500 130 .6 14, 600 40 .5 -24', '#3a2a4a #5a4468'),
        place({ x: DOOR_X, y: HORIZON_Y + 6 }, windmill()),
        rect(0, HORIZON_Y, 960, 390, 0, linearAt(0, HORIZON_Y, 0, 640, '#e0a83a', '#3f6a3a 30%', '#1f4a3f')),
        dabs(2600, [6, 1.7], LEAVES, ground(-1, 1)),
        dabs(1300, [6, 1.7], '#7a5a6a #c8925a #ffd890 #fff0c0', ground(-0.2, 0.2)),
        flowers.filter(isFar).map(farSunflower),
        flowers.filter(spot => !isFar(spot)).map(sunflower),
        oval(DOOR_X + 20, 356, 30, 6, '#5a3a4a80'),
        person([DOOR_X - 4, 358, 66], '#34549a #6a94d8 #b8d4f4 #fffdf4', {
            hat: '#7a1f30 #c8383a #ff8a60',
            skirt: 17,
        }),
        paint('board wicker 368 326 14 9'),
        rect(0, 210, 960, 130, 0, linearAt(0, 210, 0, 340, '#ffd89000', '#ffd89090 34%', '#ffd89000')),
        rect(0, HORIZON_Y, 960, 390, 0, linearAt(420, 0, 820, 120, '#7a280f00', '#7a281478')),
        table('880 320 0.9 0.7 14, 100 510 1.4 0.85 -10, 650 390 1.95').map(sunflower),
        copies('560 306 1.2 -34', bumblebee()),
    );
}
