import {
    across,
    at,
    ball,
    blurred,
    clip,
    crown,
    darker,
    ground,
    lawn,
    lighter,
    line,
    linearAt,
    modelled,
    path,
    picture,
    place,
    radial,
    random,
    shadowed,
    table,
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
        ground(78, 121, 44, 7),
        modelled({ x: 78, y: 120, facing: 168, tilt: 16 }, [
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
                over: 8,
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
    return picture(174, 160, place({ x: -2, scale: 1.16 }, drawn));
};

// A clearing with the last snow on it, and an evergreen bush of the same outline.
const HEXAGON = 'M87 4L170 52V148L87 196L4 148V52z';
const hexagon = (inset, fill, more) =>
    place({ scale: 1 - inset / 87, about: [87, 100] }, path(HEXAGON, fill, more));
const clearing = [
    hexagon(0, '#8fa3b4'),
    hexagon(1.5, linearAt(40, 10, 134, 190, '#fffdf6', '#e2ecf3 55%', '#c4d5e2')),
    hexagon(4, 'none', { stroke: linearAt(40, 10, 134, 190, '#ffffff', '#ffffff00'), 'stroke-width': 4 }),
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

// Where the snow still lies, round the clearings: [x, y, width, height]. Below them is room for the hint.
const DRIFTS = table(`
    90 40 520 190, 520 20 460 120, 900 40 520 150, 1230 70 340 220, 330 150 360 90, 700 120 340 90,
    40 236 330 100, 640 214 420 54, 1010 190 400 80, 1290 236 260 110,
    40 800 420 120, 220 856 260 96, 90 930 460 130, 250 950 240 60,
    1240 806 420 130, 1060 862 240 92, 1190 940 470 130, 1040 954 240 50`);

const drifts = () => {
    const chance = random(21);
    const drift = ([x, y, width, height]) => {
        const points = Array.from({ length: 14 }, (_, i) => {
            const turn = (i / 14) * 2 * Math.PI,
                far = chance.between(0.74, 1.12);
            return [x + (Math.cos(turn) * width * far) / 2, y + (Math.sin(turn) * height * far) / 2];
        });
        const between = ([ax, ay], [bx, by]) => `${((ax + bx) / 2).toFixed(0)} ${((ay + by) / 2).toFixed(0)}`;
        const next = i => points[(i + 1) % points.length];
        return `M${between(points.at(-1), points[0])}${points
            .map((point, i) => `Q${point.map(Math.round).join(' ')} ${between(point, next(i))}`)
            .join('')}z`;
    };
    const snow = DRIFTS.map(drift).join('');
    return [
        blurred(3, at(0, 5, path(snow, '#8f9f8a', { opacity: 0.7 }))),
        blurred(1.2, path(snow, '#bfd3e4')),
        blurred(2.5, at(-1, -5, path(snow, '#f4f8fb'))),
    ];
};

// A bare birch with its foot at x, y.
const birch = (x, y, high, seed) => {
    const chance = random(seed),
        trunk = 4 + high / 40;
    const twigs = Array.from({ length: 13 }, (_, i) => {
        const from = -high * (0.36 + 0.046 * i),
            side = i % 2 ? 1 : -1,
            long = high * (0.34 - 0.018 * i) * chance.between(0.85, 1.1);
        const [ex, ey] = [side * long * 0.72, from - long * 0.8];
        return (
            `M0 ${from}Q${ex * 0.5} ${from - long * 0.2} ${ex} ${ey}M${ex * 0.45} ${from - long * 0.26}` +
            `q${side * long * 0.3} ${-long * 0.06} ${side * long * 0.42} ${-long * 0.3}`
        );
    }).join('');
    const marks = Array.from({ length: 9 }, (_, i) => {
        const my = -high * (0.05 + 0.085 * i),
            half = trunk * 0.9 * (1 + my / high);
        return `M${i % 2 ? half : -half} ${my}h${(i % 2 ? -1 : 1) * half * chance.between(0.7, 1.3)}`;
    }).join('');
    return place(
        { x, y },
        blurred(4, path(`M-8 2L${high * 0.3} ${high * 0.12}l8 -5L8 -6z`, '#2a4258', { opacity: 0.35 })),
        line(twigs, '#6d5a52', 1.2 + high / 120),
        path(
            `M${-trunk} 3Q${-trunk * 0.6} ${-high * 0.5} -1.5 ${-high}H1.5` +
                `Q${trunk * 0.6} ${-high * 0.5} ${trunk} 3Q0 7 ${-trunk} 3z`,
            across('#fffdf6', '#eceae4 50%', '#a9b0b6'),
        ),
        line(marks, '#3b3a40', 4, { 'stroke-linecap': 'butt' }),
    );
};

// A meadow in thaw.
const thaw = [
    lawn({ tone: '#a89c26', corners: '' }),
    drifts(),
    birch(96, 232, 250, 3),
    birch(1000, 214, 220, 5),
    birch(60, 946, 92, 6),
    birch(1150, 950, 84, 7),
    birch(1226, 944, 92, 8),
];

export const RovuZevOzavuAssets = {
    bg: picture(1280, 960, thaw),
    hexa_tile: picture(174, 200, clearing),
    wall_tile: picture(174, 200, place({ scale: 0.9, about: [87, 104] }, bush)),
    ...clip('fox_idle', 24, time => fox({ time, strides: 0 })),
    ...clip('fox_walk', 12, time => fox({ time, strides: 1 })),
};
