import {
    at,
    blurred,
    coat,
    darker,
    down,
    line,
    linearAt,
    oval,
    path,
    place,
    random,
    recoloured,
    rect,
    table,
} from '#workshop';
import { mirroredInWater, painted, strokes } from './brushes.mjs';
import { billows, dabs, petal, sky, solids, tone } from './dabs.mjs';

const SHORE = 300,
    WOOD = '#5a3a4a #a8704a #f0c078',
    LEAVES = '#1f4f4a #4f8f4a #a8c450 #f4f0a0',
    BUSHES = '#1f4a4a #3f7f48 #a8c850 #f8f0a0';

// The red bridge, from the side. Its far half is the same, nearer to the point at which all lines meet.
function bridge(chance) {
    const vanishing = [300, 262],
        arch = (t, lift = 0) => [560 + 330 * t, 292 - 112 * (1 - t * t) - lift].map(Math.round),
        away = ([x, y]) => [x + (300 - x) * 0.13, y + (262 - y) * 0.13].map(Math.round);
    const planks = strokes(90, i => `M${arch(i / 45 - 1)}L${away(arch(i / 45 - 1))}`),
        posts = strokes(11, i => `M${arch(i / 5 - 1, -8)}v-74`),
        piles = strokes(4, i => `M${arch(i / 2.5 - 0.6)}V330`);
    const rail = ([lift, width]) => [
        line(`M${strokes(41, i => `L${arch(i / 20 - 1, lift)}`).slice(1)}`, '#a83030', width),
        dabs(chance, width * 15, [17, 3.2], '#8a1c30 #c83428 #ee6a3a #ffc48a', () => {
            const [along, up] = [chance.between(-1, 1), chance.between(-0.4, 0.4)],
                light = 0.5 + up - along * 0.25 + chance.between(-0.15, 0.15);
            return [...arch(along, lift + up * width), 0.68 * along, light];
        }),
    ];
    const side = [
        line(piles, '#6a1c2c', 13),
        line(posts, '#86202e', 10),
        at(-2, -1, line(posts, '#dc5236', 5)),
        table('0 19, 38 6, 66 11').map(rail),
    ];
    return [
        place({ about: vanishing, scale: 0.87 }, recoloured(coat(0.72, 0.75, 0.95, 0.04), side)),
        line(planks, '#5a1c30', 9),
        line(planks, '#a8453c', 3),
        side,
    ];
}

// A thatched cottage with a light in its windows, its foot at (x, y).
const cottage = (chance, x, y) =>
    at(
        x,
        y,
        path('M-62 0V-44L-30 -94L8 -40V0z', '#ecc088'),
        path('M4 0V-44H78V0z', '#a87878'),
        path('M52 -84h13v-34h-13z', '#a8604a'),
        path('M-32 -94L52 -96L88 -38H6z', '#8a5a44'),
        dabs(chance, 260, [13, 4], WOOD, done => {
            const along = chance();
            return [along * 82 + done * 34 - 28, done * 54 - 92, 1, chance.between(0.8, 1.1) - along * 0.7];
        }),
        line('M-70 -34L-30 -92L-24 -86', '#c88a54', 9),
        path('M-40 0v-26q10 -12 20 0V0z', '#7a4a44'),
        path('M-38 -53h16v16h-16zM21 -13v-18h16v18zM51 -13v-18h16v18z', '#8a5a4a'),
        path('M-36 -51h12v12h-12zM23 -15v-14h12v14zM53 -15v-14h12v14z', '#ffd85a'),
        line('M58 -124q-10 -14 4 -26t0 -30', '#fffbe880', 7),
    );

// A swan that swims to the right, 200 wide, the water at its (0, 0).
const swan = (chance, where) =>
    place(
        where,
        path(
            'M-100 -66C-84 -50 -70 -52 -54 -62C-26 -84 20 -82 44 -46C58 -58 60 -74 48 -92C32 -114 30 -146 52 -154' +
                'C66 -158 76 -150 78 -140L90 -128C80 -126 70 -128 64 -132C54 -132 54 -118 64 -102C82 -74 86 -30 62 -6' +
                'C40 8 -50 8 -72 -6C-90 -20 -98 -42 -100 -66z',
            linearAt(-30, -120, 30, 10, '#fffdf0', '#fff0d8 40%', '#8f9fcc'),
        ),
        dabs(chance, 150, [20, 5], '#7f90c0 #c4cce4 #fff0d8 #fffdf4', done => {
            const x = chance.between(-78, 36),
                back = 52 - (x + 10) ** 2 / 288;
            return [x, back * (done - 1) - 8, 2.9 - done * 0.5, chance.between(0.75, 0.95) - done * 0.5];
        }),
        line('M-96 -62Q-60 -44 -34 -62Q6 -86 38 -46', '#fffdf4', 6),
        line('M54 -146Q42 -142 46 -116Q50 -98 58 -84Q68 -60 60 -34', '#fffdf499', 9),
        path('M64 -150Q74 -152 78 -141L91 -128Q80 -125 71 -129z', '#ee7a3a'),
        path('M62 -147Q72 -152 79 -142L74 -137Q68 -140 64 -137z', '#2a2438'),
    );

// A rowing boat with its bow to the left, 260 long, the water at its (0, 0).
const boat = (chance, where) =>
    place(
        where,
        path('M-130 -52Q-20 -34 130 -44L112 -30Q0 -16 -96 -34z', '#4a2a34'),
        path('M-40 -44l26 3l-12 16l-26 -3zM46 -44l26 -1l-6 20l-26 1z', '#d89a60'),
        path('M-130 -52Q-96 -14 -70 4H108Q122 -16 130 -44Q0 -10 -130 -52z', '#8a5238'),
        dabs(chance, 150, [24, 4], WOOD, done => {
            const along = chance(),
                x = along * 222 - 104 + done * 22 * (1 - along),
                y = 36 * done - 36 + 12 * Math.sin(along * 3) * (1 - done);
            return [x, y, 0.16 - along * 0.2, 0.9 - done * 0.6 - along * 0.3];
        }),
        line('M-130 -52Q0 -10 130 -44', '#f4d8a0', 5),
        line('M-130 -52Q-20 -36 130 -46', '#b87a50', 3),
    );

// A leaf of a water lily, 200 wide.
const pad = (chance, [x, y, scale], light) =>
    place(
        { x, y, scale },
        oval(5, 9, 100, 35, '#0a2f4899'),
        path('M0 0L92 -14A100 36 0 1 1 56 -30z', tone(LEAVES, light - 0.1)),
        dabs(chance, 40, [27, 6.5], LEAVES, done => {
            const [turn, far] = [0.05 + done * 5.3, chance.between(0.3, 0.86)],
                [dx, dy] = [Math.cos(turn) * 100, Math.sin(turn) * 36];
            return [dx * far, dy * far, Math.atan2(dy, dx), light + far * 0.3 - 0.18 - (dx + dy) / 1100];
        }),
    );

const lily = ([x, y, scale], colour, pale) => {
    const petals = (spots, root) =>
        table(spots).map(([turn, length]) => petal([0, 0, turn, length, 17], `${root} ${pale} #fffbe8`));
    return place(
        { x, y, scale },
        petals(
            '-168 50, -12 50, -150 52, -30 52, -128 54, -52 54, -105 56, -75 56, -90 50',
            darker(colour, 0.2),
        ),
        at(0, 6, petals('-160 40, -20 40, -135 40, -45 40, -110 36, -70 36', colour)),
        oval(0, -6, 9, 5, '#ffc63a'),
    );
};

const iris = ([x, y, scale, turn], dark, middle, pale) =>
    place(
        { x, y, scale, turn },
        table('0 0 -126 50 40, 0 0 -54 50 40, 0 0 -92 58 44').map(spot =>
            petal(spot, `${middle} ${dark} ${pale}`),
        ),
        table('0 0 156 58 38, 0 0 22 58 38, 0 0 92 58 50').map(spot =>
            petal(spot, `#ffd84a ${middle} ${dark}`),
        ),
    );

// A red bridge over a pond of water lilies.
export default function garden() {
    const chance = random(8),
        LIGHT = '#5a9cc8 #8cc0d4 #d8d8c8 #ffdca0 #fff0b8 #fffbe0';
    const pads = Array.from({ length: 48 }, (_, i) => {
        const near = (i / 48) ** 1.3,
            x = ((i * 0.618) % 1) * 1060 - 50 + chance.between(-40, 40);
        return pad(chance, [x, 330 + 330 * near, 0.16 + near * 0.68], chance.between(0.35, 0.75) - x / 2400);
    });
    // The willow's twigs, the longer the further to the right.
    const twig = () => {
        const x = 670 + chance() ** 0.7 * 290,
            length = 60 + (x - 660) * chance.between(0.5, 1.05),
            light = chance.between(0.25, 0.95);
        return dabs(chance, length / 6, [13, 4.4], LEAVES, done => {
            const [aside, angle] = [40 * done ** 2 + chance() * 7, chance.between(1, 2.1)];
            return [x + aside, done * length - 10, angle, light - done * 0.3];
        });
    };
    const blade = (from, to) => () => {
        const [x, lean] = [chance.between(from, to), chance.between(-50, 50)],
            [high, light] = [chance.between(90, 250), chance.between(0.1, 0.5)];
        return dabs(chance, 16, [60, 10], LEAVES, done => {
            const [px, py] = [x + lean * done ** 2, 660 - high * done];
            return [px, py, lean * done * 0.01 - 1.57, light + done * 0.3, 1.1 - done];
        });
    };
    const glint = () => {
        const near = chance() ** 1.6,
            x = 330 + chance.between(-1, 1) * (60 + near * 190);
        return [x, 306 + near * 320, 0, chance.between(0.6, 1), 1 + near * 2.6];
    };
    // What is far has soft edges, and so has what the water mirrors.
    const [reflection, shore] = mirroredInWater(
        SHORE,
        sky(chance, SHORE, [300, 190, 430], LIGHT),
        blurred(
            0.9,
            billows(
                chance,
                '30 150 130 110, 480 220 80 60, 610 150 130 100, 760 110 150 120, 900 150 140 150',
                11,
                '#5f95a0 #8fb8a4 #e4e4b0',
            ),
            billows(
                chance,
                '10 190 90 110, 120 200 80 80, 400 262 90 50, 530 225 90 76, 660 190 100 110, 800 200 110 110, 930 210 90 100',
                10,
                '#123a4a #22584e #3f7a4c #a8b860',
            ),
            rect(440, 240, 560, 62, 20, '#2a5f56'),
            dabs(chance, 500, [14, 6], LEAVES, () => [chance() * 960, 282 + chance() * 20, 0, 0.3]),
            billows(
                chance,
                '270 278 50 34, 480 280 70 32, 620 284 70 30, 750 280 70 34',
                7,
                '#1f4a4a #3f7f48 #c8608a #ffc0d0',
            ),
        ),
        cottage(chance, 150, 292),
        bridge(chance),
        billows(chance, '40 276 90 44, 226 290 44 20, 110 296 60 16, 930 270 90 60', 8, BUSHES),
    );
    return painted(
        rect(0, 0, 960, 640, 0, '#2f6b6a'),
        blurred(0.9, reflection),
        shore,
        rect(0, SHORE, 960, 340, 0, down('#0f4a5a00', '#0f3f5ac0')),
        dabs(chance, 260, [14, 1.5], LIGHT, glint),
        pads.slice(0, 24),
        mirroredInWater(340, swan(chance, { x: 575, y: 342, scale: [-0.36, 0.36] })),
        mirroredInWater(470, swan(chance, { x: 340, y: 474 })),
        mirroredInWater(420, boat(chance, { x: 880, y: 424 })),
        pads.slice(24),
        table('560 372 0.4, 690 440 0.6, 640 560 1.3').map(spot => lily(spot, '#e0508a', '#ffa8c4')),
        table('130 400 0.5, 822 506 0.55').map(spot => lily(spot, '#ffd8c0', '#fff4e0')),
        line('M-10 10Q120 0 230 40T450 30M150 14Q200 80 330 86', '#5a2f3a', 9),
        billows(
            chance,
            '70 30 150 60, 210 16 120 50, 320 40 80 34, 430 30 50 22, 330 88 40 18',
            7,
            '#a83a70 #e0709a #ffb0c8 #fff0ec',
        ),
        Array.from({ length: 80 }, twig),
        Array.from({ length: 40 }, blade(-20, 220)),
        table('96 404 0.5 -14, 124 470 0.8 16, 50 540 1 -12').map(spot =>
            iris(spot, '#5a3ab0', '#8a6ae0', '#c8b0ff'),
        ),
        table('30 440 0.8 10, 196 520 0.6 -8, 156 584 0.9 6').map(spot =>
            iris(spot, '#3a4ac0', '#6a8ae8', '#c0d8ff'),
        ),
        line('M905 490Q900 560 880 650M940 460Q944 560 950 650M872 550Q868 600 850 650', '#5a7a3a', 4),
        solids(chance, '905 470 8 28 4, 940 440 8 30 -3, 872 534 8 26 6', 5, '#4a2428 #8a4a30 #d89050'),
        Array.from({ length: 16 }, blade(850, 990)),
        rect(0, 0, 960, 640, 0, linearAt(420, 260, 960, 640, '#1a1f5a00', '#1a1f5a48')),
    );
}
