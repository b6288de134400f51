import {
    at,
    ball,
    blurred,
    clip,
    clipped,
    crown,
    darker,
    faded,
    glow,
    ground,
    halo,
    lawn,
    lighter,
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
    wood,
} from '#workshop';

const [COAT, CREAM, SOCK] = ['#f2772a', '#fff0d8', '#5b3327'];

// A fox that looks to the left. It trots where `strides` is 1; where it is 0, it stands and wags its tail.
const fox = ({ time, strides }) => {
    const turn = time * 2 * Math.PI,
        rise = strides ? Math.abs(Math.sin(turn)) * 3 : Math.sin(turn) * 0.7,
        wag = Math.sin(turn) * (strides ? 3 : 7);
    const up = balls => balls.map(([forward, side, height, r]) => [forward, side, height + rise, r]);
    const both = draw => [-1, 1].flatMap(draw);
    const leg = (forward, side, phase) => {
        const swing = Math.sin(turn + phase) * 11 * strides,
            lift = Math.max(0, Math.cos(turn + phase)) * 6 * strides;
        return [
            {
                balls: [
                    [forward, side, 30 + rise, 7.5],
                    [forward + swing * 0.6, side, 15 + lift, 5],
                ],
                colour: COAT,
            },
            {
                balls: [
                    [forward + swing * 0.6, side, 14 + lift, 4.8],
                    [forward + swing, side, 5 + lift, 4.6],
                    [forward + swing + 3, side, 4.6 + lift, 4.4],
                ],
                colour: SOCK,
            },
        ];
    };
    const drawn = [
        oval(84, 120, 50, 10, halo('#1f5a9a', '#1f5a9ad0 50%', '#1f5a9a00'), { opacity: 0.75 }),
        modelled({ x: 78, y: 120, facing: 156, tilt: 16 }, [
            ...leg(20, -8, 0),
            ...leg(20, 8, Math.PI),
            ...leg(-20, -8, Math.PI),
            ...leg(-20, 8, 0),
            {
                balls: up([
                    [-22, 0, 36, 14],
                    [2, 0, 35, 12.5],
                    [20, 0, 38, 13.5],
                ]),
                colour: COAT,
                over: 6,
            },
            {
                balls: up([
                    [-30, 0, 40, 6],
                    [-44, wag * 0.5, 49, 10.5],
                    [-54, wag, 57, 9.5],
                ]),
                colour: COAT,
            },
            {
                balls: up([
                    [-54, wag, 57, 9.2],
                    [-65, wag * 1.3, 66, 3],
                ]),
                colour: CREAM,
                over: 16,
            },
            {
                balls: up([
                    [27, 0, 36, 10],
                    [30, 0, 46, 9],
                ]),
                colour: CREAM,
                over: 9,
            },
            ...both(side => ({
                balls: up([
                    [31, side * 9, 70, 6.5],
                    [29, side * 12, 86, 1.6],
                ]),
                colour: COAT,
                over: 8,
            })),
            ...both(side => ({
                balls: up([
                    [29.6, side * 11.3, 81, 2.8],
                    [29, side * 12, 87, 1.5],
                ]),
                colour: SOCK,
                over: 9,
            })),
            { balls: up([[35, 0, 60, 15]]), colour: COAT, over: 12 },
            {
                balls: up([
                    [41, 0, 54, 10.5],
                    [56, 0, 53, 4.2],
                ]),
                colour: CREAM,
                over: 14,
            },
            {
                balls: up([
                    [42, 0, 60, 9],
                    [56, 0, 56, 3],
                ]),
                colour: COAT,
                over: 16,
            },
            { balls: up([[59, 0, 55.5, 3.2]]), colour: '#2d2420', flat: true, over: 20 },
            ...both(side => ({
                balls: up([[43, side * 9, 64, 2.5]]),
                colour: '#2d2420',
                flat: true,
                over: 18,
            })),
        ]),
    ];
    return picture(190, 190, place({ x: -30, y: -26, scale: 1.6 }, drawn));
};

// A clearing under thick snow, and an evergreen bush of the same outline.
const HEXAGON = 'M87 4L170 52V148L87 196L4 148V52z';
const hexagon = (inset, fill, more) =>
    place({ scale: 1 - inset / 87, about: [87, 100] }, path(HEXAGON, fill, more));
const clearing = [
    hexagon(0, linearAt(0, 40, 0, 196, '#7f9fc0', '#4f7096')),
    at(0, -5, hexagon(5, linearAt(40, 10, 134, 190, '#fffef8', '#eaf2f8 50%', '#bdd5ea'))),
    at(
        0,
        -5,
        hexagon(8, 'none', { stroke: linearAt(40, 10, 134, 190, '#ffffff', '#ffffff00'), 'stroke-width': 5 }),
    ),
];

const bush = (() => {
    const chance = random(12);
    const leaves = (x, y, size, tone) =>
        place(
            { x, y, scale: size / 100 },
            path(
                crown(chance),
                radial(0.34, 0.2, 0.85, lighter(tone, 0.3), `${tone} 55%`, darker(tone, 0.3)),
            ),
        );
    const snow = (x, y, size) =>
        place(
            { x, y, scale: size },
            path(
                'M-30 6Q-32 -12 -12 -14Q2 -24 16 -13Q32 -10 30 6Q22 14 14 7Q6 16 -4 8Q-16 15 -30 6z',
                '#fffdf6',
            ),
        );
    return [
        ground(87, 160, 66, 13, 0.5),
        leaves(50, 116, 46, '#2f7d55'),
        leaves(126, 118, 46, '#28704c'),
        leaves(88, 84, 52, '#3a8c5e'),
        leaves(88, 128, 46, '#347f58'),
        shadowed(
            { x: 1, y: 3, blur: 2, alpha: 0.35 },
            snow(80, 46, 1.1),
            snow(38, 86, 0.62),
            snow(136, 88, 0.6),
        ),
        table('62 112, 104 104, 88 140, 126 130, 44 132, 110 74').map(([x, y]) => ball(x, y, 5.5, '#e5412d')),
    ];
})();

// The last snow, blue at its rim, lies where the wood keeps the sun off.
const EDGE = 236;
const snow = (() => {
    const chance = random(14),
        rim = Array.from({ length: 13 }, (_, i) => [1340 - i * 116, EDGE + chance.between(0, 36)]);
    const waves = rim
        .slice(1)
        .map(([x, y], i) => `Q${rim[i].join(' ')} ${(rim[i][0] + x) / 2} ${(rim[i][1] + y) / 2}`);
    const outline = `M-40 ${EDGE - 60}H1340V${rim[0][1]}${waves.join('')}L-40 ${EDGE + 10}z`;
    return [
        blurred(5, at(4, 14, path(outline, '#123f58', { opacity: 0.4 }))),
        at(0, 7, path(outline, '#6d99c8')),
        path(outline, linearAt(0, EDGE - 50, 0, EDGE + 30, '#8fb3cf', '#d3e4f1')),
    ];
})();

// The edge of the wood, from which long shadows fall over a meadow under thin snow.
const shadows = Array.from({ length: 14 }, (_, i) => {
    const x = i * 100 - 20,
        foot = x + (x - 640) * 0.1;
    return `M${x} ${EDGE}L${foot - 8} 960h46L${x + 26} ${EDGE}z`;
}).join('');
// Snow lies between the grass, thicker here and there.
const dust = (() => {
    const chance = random(21);
    const spots = (count, draw) =>
        Array.from({ length: count }, () => draw(chance.between(0, 1280), chance.between(EDGE, 960)));
    const drifts = spots(70, (x, y) =>
            oval(x, y, chance.between(30, 80), chance.between(12, 26), '#f2fafc', { opacity: 0.4 }),
        ),
        grass = spots(420, (x, y) => `M${x} ${y}q-1 -6 -4 -10M${x + 2} ${y}q1 -7 4 -11`),
        flakes = spots(700, (x, y) => `M${x} ${y}h${chance.between(0, 7)}`);
    return [
        blurred(16, drifts),
        faded(0.5, line(grass.join(''), '#2f7274', 2)),
        faded(0.6, line(flakes.join(''), '#fbfeff', 3)),
    ];
})();
const meadow = [
    lawn({ tone: '#9e9313', corners: '' }),
    faded(0.88, rect(0, 0, 1280, 960, 0, linearAt(0, EDGE, 0, 960, '#a9cfd0', '#74aaae 45%', '#4a868c'))),
    glow(400, 330, 700, '#fff2c8', 0.3),
    dust,
    blurred(7, path(shadows, '#123f58', { opacity: 0.26 })),
    rect(0, 0, 1280, EDGE - 30, 0, '#2c5a50'),
    clipped(rect(0, 0, 1280, EDGE, 0, '#000'), glow(420, 170, 420, '#fff2b0', 0.9)),
    wood({
        colours: ['#7fb59a', '#4f8f7c', '#3a7468'],
        y: () => EDGE - 66,
        size: 0.34,
        firs: 0.9,
        seed: 5,
        bottom: EDGE - 40,
    }),
    snow,
    wood({
        colours: ['#4f9a70', '#2a6a52', '#1a4a40'],
        y: () => EDGE - 46,
        size: 0.42,
        firs: 0.9,
        seed: 8,
        bottom: EDGE - 50,
    }),
];

export const RovuZevOzavuAssets = {
    bg: picture(1280, 960, meadow, { density: 1 }),
    hexa_tile: picture(174, 200, clearing),
    wall_tile: picture(174, 200, place({ scale: 0.9, about: [87, 104] }, bush)),
    ...clip('fox_idle', 24, time => fox({ time, strides: 0 })),
    ...clip('fox_walk', 12, time => fox({ time, strides: 1 })),
};
