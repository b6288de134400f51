import {
    at,
    ball,
    clip,
    clipped,
    crown,
    disc,
    glow,
    halo,
    line,
    linearAt,
    modelled,
    oval,
    path,
    picture,
    place,
    radial,
    random,
    rect,
    shadowed,
    table,
    tonesOf,
    fullRect,
    wideBackground,
    wood,
} from '#workshop';

const [COAT_COLOUR, CREAM, SOCK_COLOUR, SCARF_COLOUR] = ['#f9741c', '#fff0d8', '#5b3327', '#12a8b4'];

// A fox that faces left. With `strides` 1 it trots, with 0 it stands and wags its tail.
const fox = ({ time, strides }) => {
    const cycleAngle = time * 2 * Math.PI,
        rise = strides ? Math.abs(Math.sin(cycleAngle)) * 3 : Math.sin(cycleAngle) * 0.7,
        wag = Math.sin(cycleAngle) * (strides ? 3 : 7);
    const raised = balls => balls.map(([forward, side, height, r]) => [forward, side, height + rise, r]);
    const bothSides = draw => [-1, 1].flatMap(draw);
    const leg = (forward, side, phase) => {
        const swing = Math.sin(cycleAngle + phase) * 11 * strides,
            lift = Math.max(0, Math.cos(cycleAngle + phase)) * 6 * strides;
        return [
            {
                balls: [
                    [forward, side, 30 + rise, 7.5],
                    [forward + swing * 0.6, side, 15 + lift, 5],
                ],
                colour: COAT_COLOUR,
            },
            {
                balls: [
                    [forward + swing * 0.6, side, 14 + lift, 4.8],
                    [forward + swing, side, 5 + lift, 4.6],
                    [forward + swing + 3, side, 4.6 + lift, 4.4],
                ],
                colour: SOCK_COLOUR,
            },
        ];
    };
    const drawing = [
        oval(86, 121, 52, 11, halo('#26347f', '#26347fd0 50%', '#26347f00'), { opacity: 0.75 }),
        modelled({ x: 78, y: 120, facing: 156, tilt: 16 }, [
            ...leg(20, -8, 0),
            ...leg(20, 8, Math.PI),
            ...leg(-20, -8, Math.PI),
            ...leg(-20, 8, 0),
            {
                balls: raised([
                    [-22, 0, 36, 14],
                    [2, 0, 35, 12.5],
                    [20, 0, 38, 13.5],
                ]),
                colour: COAT_COLOUR,
                over: 6,
            },
            {
                balls: raised([
                    [-30, 0, 40, 6],
                    [-44, wag * 0.5, 49, 10.5],
                    [-54, wag, 57, 9.5],
                ]),
                colour: COAT_COLOUR,
            },
            {
                balls: raised([
                    [-54, wag, 57, 9.2],
                    [-65, wag * 1.3, 66, 3],
                ]),
                colour: CREAM,
                over: 16,
            },
            {
                balls: raised([
                    [27, 0, 36, 10],
                    [30, 0, 46, 9],
                ]),
                colour: CREAM,
                over: 9,
            },
            ...bothSides(side => ({
                balls: raised([
                    [31, side * 9, 70, 6.5],
                    [29, side * 12, 86, 1.6],
                ]),
                colour: COAT_COLOUR,
                over: 8,
            })),
            ...bothSides(side => ({
                balls: raised([
                    [29.6, side * 11.3, 81, 2.8],
                    [29, side * 12, 87, 1.5],
                ]),
                colour: SOCK_COLOUR,
                over: 9,
            })),
            {
                balls: raised([
                    [24, 10, 49, 5.5],
                    [34, 0, 46, 8],
                    [24, -10, 49, 5.5],
                ]),
                colour: SCARF_COLOUR,
                over: 11,
            },
            {
                balls: raised([
                    [33, -8, 46, 5],
                    [31, -13, 33, 5.5],
                ]),
                colour: SCARF_COLOUR,
                over: 11.5,
            },
            { balls: raised([[35, 0, 60, 15]]), colour: COAT_COLOUR, over: 12 },
            {
                balls: raised([
                    [41, 0, 54, 10.5],
                    [56, 0, 53, 4.2],
                ]),
                colour: CREAM,
                over: 14,
            },
            {
                balls: raised([
                    [42, 0, 60, 9],
                    [56, 0, 56, 3],
                ]),
                colour: COAT_COLOUR,
                over: 16,
            },
            { balls: raised([[59, 0, 55.5, 3.2]]), colour: '#2d2420', flat: true, over: 20 },
            ...bothSides(side => ({
                balls: raised([[43, side * 9, 64, 2.5]]),
                colour: '#2d2420',
                flat: true,
                over: 18,
            })),
        ]),
    ];
    return picture(238, 276, place({ x: -38, y: -42, scale: 2 }, drawing), { density: 1.2 });
};

const HEXAGON = 'M87 4L170 52V148L87 196L4 148V52z';
const hexagon = (inset, fill, more) =>
    place({ scale: 1 - inset / 87, about: [87, 100] }, path(HEXAGON, fill, more));
// A cell of the board: snow on the ice.
const clearing = [
    hexagon(1, linearAt(0, 40, 0, 196, '#7f8fe0', '#4557b8')),
    at(0, -5, hexagon(6, linearAt(30, 20, 150, 180, '#fff4da', '#f0f2fd 45%', '#acbdf2'))),
    at(
        0,
        -5,
        hexagon(9, 'none', { stroke: linearAt(20, 20, 110, 130, '#ffc878', '#ffe6b800'), 'stroke-width': 7 }),
    ),
];

// An evergreen bush with berries, under snow.
const bush = (() => {
    const chance = random(12);
    const leaves = ([x, y, size], i) => {
        const tone = ['#1f6f4c', '#2b8a58', '#37a066'][Math.floor(i / 3)];
        return place(
            { x, y, scale: size / 100 },
            path(crown(chance), radial(0.34, 0.2, 0.85, ...tonesOf(tone, 0.3, 0.35))),
        );
    };
    return [
        oval(94, 162, 78, 16, halo('#26347f', '#26347fd0 50%', '#26347f00'), { opacity: 0.7 }),
        table('42 128 36, 132 128 36, 87 136 38, 56 100 38, 118 100 38, 87 108 42, 87 76 44').map(leaves),
        shadowed(
            { x: 1, y: 5, blur: 3, alpha: 0.45 },
            path(
                'M30 86Q26 62 48 50Q62 24 90 26Q118 26 128 50Q150 62 144 88Q134 100 124 86Q114 76 106 88Q96 104 84 88Q74 76 64 88Q44 104 30 86z',
                linearAt(40, 30, 140, 100, '#fffaf0', '#f4f6ff 50%', '#b9c8f6'),
            ),
        ),
        table('34 112, 62 138, 88 114, 116 142, 138 108').map(([x, y]) => ball(x, y, 8, '#f23a2c')),
    ];
})();

const tier = [
    path(
        'M0 -100Q40 -40 100 0Q0 24 -100 0Q-40 -40 0 -100z',
        linearAt(-100, 0, 100, 0, '#3f8f86', '#235a72 50%', '#1b2f62'),
    ),
    path(
        'M0 -100Q36 -50 70 -22Q40 -34 20 -16Q0 -40 -30 -10Q-50 -30 -84 -10Q-40 -50 0 -100z',
        linearAt(-100, 0, 100, 0, '#ffe3b0', '#f3f1ff 40%', '#9fb0ee'),
    ),
];
// A fir under snow, `size` high, with its foot at (x, y). It has three tiers.
const fir = ([x, y, size]) =>
    place(
        { x, y, scale: size / 300 },
        oval(20, 0, 130, 20, halo('#141a52', '#141a52c0 50%', '#141a5200')),
        rect(-12, -40, 24, 42, 4, '#4a3050'),
        table('-30 1.12 1.5, -100 .88 1.3, -170 .62 1.18').map(([y, ...scale]) => place({ y, scale }, tier)),
    );

const SHORE_Y = 250,
    SUN_X = 426;
// A frozen lake in the day's last sun.
const lake = () => {
    const chance = random(14);
    const cracks = Array.from({ length: 9 }, () => {
        const steps = Array.from(
            { length: 4 },
            () => `l${chance.between(20, 90)} ${chance.between(-34, 40)}`,
        );
        return `M${chance.between(0, 1280)} ${chance.between(SHORE_Y, 900)}${steps.join('')}`;
    });
    // Trees leave a gap in front of the sun.
    const trees = (colours, height, size, seed) =>
        wood({
            colours,
            y: x => SHORE_Y - height + 130 * Math.exp(-(((x - SUN_X) / 150) ** 2)),
            size,
            firs: 1,
            seed,
        });
    return [
        fullRect(linearAt(0, SHORE_Y, 900, 960, '#6a5cc8', '#3d42a4 45%', '#222a78')),
        glow(SUN_X, SHORE_Y, 620, '#ff9450', 0.95),
        line(cracks.join(''), '#d9dcff', 3.5, { opacity: 0.35 }),
        clipped(
            rect(0, 0, 1280, SHORE_Y, 0, '#000'),
            fullRect(linearAt(0, 0, 0, SHORE_Y, '#6a4fa8', '#e8787c 55%', '#ffb868')),
            glow(SUN_X, SHORE_Y - 20, 420, '#ffe9a0', 1),
            disc(SUN_X, SHORE_Y - 24, 34, '#fffbe0'),
            trees(['#b57fb4', '#8a62ae', '#6a4f9e'], 66, 0.36, 5),
            trees(['#5a6cb4', '#34458e', '#232f70'], 40, 0.42, 8),
        ),
        at(
            0,
            SHORE_Y,
            path(
                'M0 -10Q160 -26 320 -12T640 -14T960 -10T1280 -12V4Q1100 16 900 6T500 8T0 6z',
                linearAt(0, 0, 1280, 0, '#ffdca0', '#ffe9d0 40%', '#98a6ea'),
            ),
        ),
    ];
};
const frozenLake = wideBackground(
    lake(),
    table('-150 420 260, -98 560 260, -170 760 380, 1376 430 250, 1450 590 330, 1391 800 290').map(fir),
);

export const RovuZevOzavuAssets = {
    bg: frozenLake,
    hexa_tile: picture(174, 200, clearing),
    wall_tile: picture(174, 200, bush),
    ...clip('fox_idle', 24, time => fox({ time, strides: 0 })),
    ...clip('fox_walk', 12, time => fox({ time, strides: 1 })),
};
