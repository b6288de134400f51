import {
    across,
    at,
    disc,
    dots,
    down,
    halo,
    hangingLamp,
    line,
    linearAt,
    onCord,
    oval,
    path,
    place,
    radial,
    random,
    rect,
    reuse,
    slant,
    table,
    tonesOf,
} from '#workshop';
import { leaves, painted, strokes } from './brushes.mjs';
import { board, brushed, fur, inRound, surface } from './texture.mjs';

const CREAM = ['#a8687a', '#dcb0a4', '#f8e4c8', '#fffdf0'],
    BERRY = ['#5a0f2c', '#c02444', '#ff8a88'],
    CHOCOLATE = ['#2a1018', '#6a3424', '#c88a60'],
    PANELLING = ['#2a1428', '#4a2030', '#7a3a34', '#b8683c', '#e8a050'],
    TEAL = ['#12304a', '#1f5a6a', '#5aa0a0', '#c8e0c0'],
    BAKED = radial(0.35, 0.2, 0.85, '#ffe0a0', '#dc8c40 45%', '#6a2c1c'),
    SWIRL = radial(0.3, 0.3, 0.8, '#fffdf4', '#fbe0d0 50%', '#c08a98'),
    RED_FRUIT = halo('#ff8a78', '#e0303a 45%', '#8a1230');

const ROSETTE = reuse(
    disc(0, 0, 13, halo('#fffdf4 40%', '#fbe4d0 80%', '#d0a09c')),
    line('M-9 3Q-6 -9 4 -8Q11 -4 7 4Q0 10 -4 3Q-3 -3 2 -2', '#e4b8ac', 2),
);
const STRAWBERRY = reuse(
    path('M0 17Q-17 4 -14 -8Q-8 -17 0 -12Q8 -17 14 -8Q17 4 0 17z', RED_FRUIT),
    dots(table('-7 -3, 0 -6, 7 -3, -4 4, 4 4, 0 10'), 2.4, '#ffe0a0'),
    path('M0 -10L-11 -15L-4 -17L0 -23L4 -17L11 -15z', '#5a9a3a'),
);

// A cake's tiers, each as 'x y radius height' from its foot, with glaze that has run down.
const cake = (chance, glaze, tiers) =>
    table(tiers).map(([x, y, r, high]) => {
        const rosettes = Math.round(r / 8);
        const round = (angle, up) => [x + r * Math.sin(angle), y - up + r * 0.2 * Math.cos(angle)],
            light = angle => 0.12 + 0.78 * Math.max(0, Math.cos(angle + 0.6)) + chance.between(-0.04, 0.04),
            sideways = (...colours) => linearAt(x - r, 0, x + r, 0, ...colours.reverse());
        const cream = () => {
            const angle = chance.between(-1.57, 1.57);
            return [
                ...round(angle, high * chance()),
                12 * Math.cos(angle),
                -2 * Math.sin(angle),
                light(angle),
            ];
        };
        const drip = () => {
            const angle = chance.between(-1.5, 1.5);
            return [...round(angle, high), 0, high * chance.between(0.05, 0.42), light(angle) * 0.8];
        };
        return [
            path(
                `M${x - r} ${y - high}V${y}A${r} ${r * 0.2} 0 0 0 ${x + r} ${y}V${y - high}z`,
                sideways(...CREAM.slice(1)),
            ),
            brushed((r * high) / 12, 7, CREAM, cream),
            brushed(r * 0.5, 10, glaze, drip),
            oval(x, y - high, r + 3, r * 0.2 + 2, sideways(...glaze)),
            line(
                `M${x - r * 0.8} ${y - high + 2}q${r * 0.3} ${r * 0.17} ${r * 0.7} ${r * 0.17}`,
                '#ffd0cc',
                4,
            ),
            Array.from({ length: rosettes }, (_, i) =>
                at(...round((3 * i) / (rosettes - 1) - 1.5, -3), ROSETTE),
            ),
        ];
    });

// A china stand, its plate at (x, y).
const stand = ([x, y, r]) =>
    place(
        { x, y, scale: r / 100 },
        oval(15, 28, 95, 11, halo('#4a1a30c0 40%', '#4a1a3000')),
        path('M-14 0H14L9 18Q23 21 29 26H-29Q-24 21 -9 18z', linearAt(-30, 0, 30, 0, '#fffbe8', '#a898b8')),
        oval(0, 0, 100, 17, linearAt(-100, 0, 100, 0, '#fffdf4', '#d8c0c8 60%', '#8a7098')),
    );

const loaf = ([x, y, rx, ry]) => {
    const slash = i => `M${x + (i - 1) * rx * 0.5 - 5} ${y - ry * 0.6}q9 ${ry * 0.4} 8 ${ry * 0.9}`;
    return [oval(x, y, rx, ry, BAKED), line(strokes(3, slash), '#ffe8b8', 4)];
};

const CROISSANT = table(
    '-44 14 13 11, 44 14 13 11, -32 3 16 17, 32 3 16 17, -17 -5 17 22, 17 -5 17 22, 0 -8 17 25',
);
const croissant = ([x, y, size, turn]) =>
    place(
        { x, y, turn, scale: size / 100 },
        CROISSANT.map(fold => oval(...fold, BAKED)),
    );

const macaron = ([x, y], i) => {
    const colour = ['#f08aa0', '#8ac088', '#f0c060', '#b890d8'][i % 4],
        shells = linearAt(-22, 0, 22, 0, ...tonesOf(colour, 0.5, 0.3));
    return at(
        x,
        y,
        path('M-22 -6Q-20 -19 0 -19T22 -6zM-22 3Q-20 13 0 13T22 3z', shells),
        line('M-19 -1H19', '#fff4dc', 6),
    );
};

const cupcake = ([x, y], i) => {
    const colour = ['#3f9aa0', '#e8a030', '#a85a9a', '#6a9a4a'][i],
        parts = [
            path('M-24 -26H24L17 4Q0 10 -17 4z', linearAt(-24, 0, 24, 0, ...tonesOf(colour, 0.5, 0.4))),
            line('M-14 -24l3 26M-4 -24l1 29M6 -24l-1 29M16 -24l-4 26', '#fff0e0', 2.5, { opacity: 0.6 }),
            table('0 -28 27 11, 0 -38 20 10, 0 -47 12 8').map(round => oval(...round, SWIRL)),
            disc(0, -57, 7, RED_FRUIT),
        ];
    return at(x, y, parts);
};

// Something knitted, seen against the light: it glows at its rim.
const knitted = (chance, balls, ...colours) =>
    table(balls).map(([x, y, rx, ry]) => {
        const stitch = () => {
            const [angle, far] = inRound(chance),
                left = x + Math.cos(angle) * far * rx,
                light = 0.1 + 0.75 * far ** 6 * (1 - 0.5 * Math.sin(angle)) + chance.between(-0.1, 0.18);
            return [left, y + Math.sin(angle) * far * ry, Math.floor(left / 5) % 2 ? 3 : -3, 5, light];
        };
        return [oval(x, y, rx, ry, colours[0]), brushed((rx * ry) / 5, 4, colours, stitch)];
    });

// A child from behind, the hat about (x, y).
const child = (chance, [x, y, size], hat, coat) =>
    place(
        { x, y, scale: size / 100 },
        knitted(chance, '0 160 92 112', ...coat),
        knitted(chance, '0 58 42 16', '#6a4a5a', '#c8a8a0', '#fff0d0'),
        fur(chance, '-34 66 10 40 8, 34 66 10 40 -8', 7, ['#3a1a20', '#9a5a30', '#ffc878']),
        knitted(chance, '0 0 47 44, 0 22 50 14', ...hat),
        fur(chance, '2 -48 17 16', 7, ['#6a4a6a', '#e8d0c0', '#fffbe8']),
    );

// A baker's window in the evening, and two children before it.
export default function sweets() {
    const chance = random(6);
    const LOAVES = [
        '76 244 34 30, 176 246 32 28, 126 250 36 26, 250 256 44 18, 318 254 36 20, 380 250 30 26, 640 252 34 24',
        '716 262 60 12, 836 262 60 12, 776 242 60 12, 890 246 34 28, 90 362 50 16, 190 362 50 16, 140 344 50 16',
        '270 352 34 26, 340 354 34 24, 690 352 40 26, 900 350 44 28',
    ];
    const SKY_OVER_ROOFS = [
        'M0 60H960V236L930 190L890 236V214H850L806 160L762 214V250H700V226L672 190L640 226H590V200L560 214H500',
        'L452 168L410 214V240H366V150L346 92L326 150V236H270L226 176L180 236H150V210H120V236L76 190L30 236L0 220z',
    ];
    const WINDOWS = table(
        '338 170, 354 170, 338 200, 354 200, 226 200, 452 190, 436 216, 468 216, 806 182, 790 208, 672 212, 76 208',
    );
    const PRETZEL =
        'M-8 34C-66 4 -54 -42 -22 -36C8 -28 16 8 36 30M8 34C66 4 54 -42 22 -36C-8 -28 -16 8 -36 30';
    const GERANIUMS = [
        ['#d85a90', '#ffa8c0', '#fff0e8', '470 622 24 18, 650 600 32 24, 836 572 34 26'],
        [
            '#d82a48',
            '#ff7a70',
            '#ffd0b8',
            '524 606 30 22, 590 620 28 20, 716 616 30 24, 776 590 32 24, 850 626 30 24, 910 592 34 28',
        ],
    ];
    const lamplight = (y, x) => 0.92 - Math.hypot((x - 0.34) * 1.4, (y - 0.55) * 0.6),
        fromLeft = (x, y) => 0.95 - 0.5 * x - 0.25 * y,
        fromAbove = (x, y) => 0.9 - 0.8 * y - 0.2 * x,
        moulding = (y, x) => 0.75 - 0.6 * x;
    const stripe = i => `M${480 + (i - 7.5) * 58} -10h29L${480 + (i - 7.5) * 66 + 33} 62q-16 22 -33 0z`;
    const candies = colour =>
        dots(
            Array.from({ length: 14 }, () => [chance.between(668, 718), chance.between(414, 472)]),
            12,
            colour,
        );
    const bulb = i => {
        const spot = onCord([20, 70], [940, 70], 34)((i + 0.5) / 15);
        return disc(...spot, 24, halo('#fff0b0c0', '#ffc06000')) + disc(...spot, 5, '#fffbe0');
    };
    return painted(
        surface(chance, [0, 40, 0, 440, 960, 440, 960, 40], 44, PANELLING, { rough: 0.03, light: lamplight }),
        table(LOAVES.join()).map(loaf),
        [274, 378].map(y => rect(0, y, 960, 13, 0, down('#d8925a', '#4a2028'))),
        path(SKY_OVER_ROOFS.join(''), linearAt(0, 60, 0, 250, '#4a5ab0d0', '#c87aa0b0 55%', '#ffc890a0')),
        WINDOWS.map(([x, y]) => rect(x - 4, y, 8, 12, 0, '#ffe08a')),
        hangingLamp(250, 168, 120, '#a8e0c0', '#2f8a80', '#143a4a'),
        disc(250, 180, 190, halo('#fff0b0d0', '#ffc06050 40%', '#ffb05000')),
        board(chance, [0, 430, 960, 150], 50, ['#a86a78', '#e0b49c', '#fff0d4'], {
            rough: 0.04,
            light: fromLeft,
        }),
        table('800 440 88, 180 450 90').map(stand),
        cake(chance, CHOCOLATE, '800 432 70 62'),
        table('120 440, 164 444, 208 442, 240 438, 142 416, 186 418, 226 414, 164 392, 206 392, 186 366').map(
            macaron,
        ),
        rect(660, 396, 66, 84, 14, '#d8e8f0', { opacity: 0.4 }),
        ['#e8485a', '#f0b040', '#6ab890', '#fff0d8'].map(candies),
        rect(666, 386, 54, 14, 5, slant('#ffe0a0', '#a86a3a')),
        stand([500, 494, 205]),
        cake(chance, BERRY, '500 480 168 112, 500 368 114 96, 500 272 64 70'),
        table('470 194, 530 196, 500 186, 484 202, 516 204, 770 366, 800 372, 830 366, 800 356').map(spot =>
            at(...spot, STRAWBERRY),
        ),
        table('346 534, 384 560, 690 530, 640 566').map(cupcake),
        table('800 500 120 -8, 880 510 110 14, 836 480 110 4, 900 484 100 -20').map(croissant),
        surface(chance, [730, 518, 956, 518, 934, 594, 752, 594], 22, ['#5a2a1c', '#b8743a', '#f0c078'], {
            rows: 8,
        }),
        path('M590 62h70L420 578h-70zM684 62h20L464 578h-20z', '#fffbe8', { opacity: 0.1 }),
        board(chance, [0, 578, 960, 62], 40, TEAL, { light: fromAbove }),
        [0, 928].map(x =>
            surface(chance, [x, 0, x, 640, x + 32, 640, x + 32, 0], 40, TEAL, { light: moulding }),
        ),
        rect(0, 0, 960, 62, 0, down('#b8a0a0', '#fff0d8')),
        path(strokes(16, stripe), down('#8a2440', '#d8404a 60%', '#ff7a68')),
        rect(0, 0, 960, 80, 0, across('#ffd08030', '#2a205880')),
        strokes(15, bulb),
        table('10 14 80 40, 200 2 56 22, 380 -4 40 16').map(spot =>
            leaves(chance, spot, 9, '#143a3a', '#2f6a4a', '#7aa850', '#ffe0c0'),
        ),
        table('110 4 70 30, 290 0 60 20, 8 90 26 60').map(spot =>
            leaves(chance, spot, 9, '#143a3a', '#2f6a4a', '#7aa850'),
        ),
        line('M724 60V112', '#3a2030', 4),
        at(724, 146, line(PRETZEL, '#5a2818', 20), line(PRETZEL, '#c87a30', 15)),
        at(721, 143, line(PRETZEL, '#ffd080', 4)),
        table('540 640 110 40, 700 650 130 56, 880 640 130 80').map(spot =>
            leaves(chance, spot, 9, '#12304a', '#2f6a5a', '#7ab860'),
        ),
        GERANIUMS.map(([...colours]) =>
            table(colours.pop()).map(spot => leaves(chance, spot, 8, '#6a1238', ...colours)),
        ),
        child(chance, [130, 490, 120], ['#5a1428', '#a82a3a', '#ffb080'], ['#141a3a', '#2f4a7a', '#f0c8a0']),
        child(chance, [290, 560, 94], ['#7a4a1a', '#d09030', '#fff0b0'], ['#3a1038', '#7a2a50', '#f8b8a0']),
    );
}
