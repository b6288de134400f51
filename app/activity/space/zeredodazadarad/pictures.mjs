import {
    CHALK_CLIFF,
    CLIFF_THINGS,
    LIGHT,
    across,
    blurred,
    clip,
    down,
    figure,
    oval,
    path,
    picture,
    piggy,
    place,
    rect,
    rollingPiggy,
    table,
    wood,
} from '#workshop';

const wave = time => Math.sin(time * 2 * Math.PI);

// The woods behind the cliffs, in the haze of the sea and yet darker than all one plays with.
const HEIGHT = 360;
const haze = (y, high, alpha) => rect(0, y, 1280, high, 0, down('#fff6dc00', `#fff6dc${alpha}`, '#fff6dc00'));
const hills = [
    path(`M0 130Q160 120 300 84T640 60T980 84T1280 130V${HEIGHT}H0z`, down('#9fd0e2', '#d8ecec 40%')),
    haze(60, 170, 'b0'),
    wood({
        colours: ['#8fd0c8', '#3f93ae', '#2b7797'],
        y: x => 158 - 46 * Math.cos((x / 640) * Math.PI),
        size: 0.26,
        rows: 2,
        step: 26,
        bottom: HEIGHT,
        seed: 6,
    }),
    haze(130, 180, '70'),
    wood({
        colours: ['#5fae9c', '#1c6480', '#0d4764'],
        y: x => 264 - 60 * Math.abs((x - 640) / 640) ** 2,
        size: 0.42,
        rows: 2,
        step: 40,
        bottom: HEIGHT,
        seed: 8,
    }),
    rect(0, 260, 1280, 100, 0, down('#0a3a5800', '#0a3a58b0')),
];

// On the wall, from 200 beside the stage to the valley: ledges with moss that hangs over them.
const ledges = table(
    '196 70 58, 30 96 90, 216 214 44, 120 268 76, 200 330 50, 10 392 70, 222 452 38, 198 560 56, 84 588 84, 214 690 46, 20 742 76, 202 800 54',
).map(([x, y, long]) =>
    place(
        { x, y, scale: [long / 60, 1] },
        path('M2 4H58L48 22Q30 30 12 20z', down('#0b2f42', '#0b2f4200'), { opacity: 0.7 }),
        path('M1 2H59L52 11Q30 16 8 11z', down('#5fa3a4', '#24606a')),
        path(
            'M-1 3Q0 -5 9 -5Q16 -10 25 -6Q36 -11 44 -6Q58 -7 61 3Q58 9 54 5Q50 15 45 6Q39 10 35 6Q30 19 24 6Q18 10 15 6Q10 13 6 6Q1 8 -1 3z',
            down('#93bd62', '#458a50 45%', '#25644a'),
        ),
    ),
);

export const ZeredOdazadaradAssets = {
    ...CHALK_CLIFF,
    ...CLIFF_THINGS,
    piggy_run_: picture(58, 58, rollingPiggy()),
    ...clip('piggy_idle', 24, time => picture(72, 84, piggy({ squash: wave(time) * 0.015 }))),
    ...clip('piggy_prerun', 12, time =>
        picture(72, 84, piggy({ legs: 1 - time, squash: Math.sin(time * Math.PI) * 0.12 })),
    ),
    ...clip('piggy_home', 24, time =>
        picture(72, 84, piggy({ lift: Math.abs(wave(time)) * 14, turn: wave(time) * 6 })),
    ),
    ledges: picture(264, 896, ledges),
    hills: picture(1280, HEIGHT, hills, { density: 1 }),
    // Tracing paper: white at a third, with a soft rim.
    canvas: picture(64, 64, [
        rect(1, 1, 62, 62, 9, '#ffffff', { opacity: 0.3 }),
        blurred(1.2, rect(3, 3, 58, 58, 8, 'none', { stroke: LIGHT, 'stroke-width': 3, opacity: 0.75 })),
    ]),
    obstacle_barrel: picture(68, 89, [
        path('M10 1H54Q68 27 68 44T54 88H13Q0 62 0 44T10 1z', across('#e3ac6a', '#c98a4e 40%', '#7e4718')),
        [14, 68].map(y =>
            path(
                `M4 ${y}Q34 ${y + 7} 64 ${y}V${y + 8}Q34 ${y + 15} 4 ${y + 8}z`,
                across('#b7c6ce', '#5e6f80'),
            ),
        ),
        oval(32, 5, 22, 4.5, '#7e4718'),
    ]),
    obstacle_mushroom: picture(48, 54, figure('mushroom', { x: -4, y: -1, size: 56 })),
    obstacle_tree2: picture(98, 127, figure('deciduous-tree', { x: -5, y: 22, size: 108, edge: 0.6 })),
};
