import {
    ball,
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
const tuft = (x, y, size) =>
    place(
        { x, y, scale: size },
        line('M0 0Q-1 -9 -6 -14M2 0Q2 -10 2 -17M4 0Q6 -8 10 -13', '#9e9313', 2.6, { opacity: 0.9 }),
    );
const clearing = [
    hexagon(0, '#8fa3b4'),
    hexagon(1.5, linearAt(40, 10, 134, 190, '#fffdf6', '#e2ecf3 55%', '#c4d5e2')),
    hexagon(4, 'none', { stroke: linearAt(40, 10, 134, 190, '#ffffff', '#ffffff00'), 'stroke-width': 4 }),
    tuft(140, 136, 1),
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

export const RovuZevOzavuAssets = {
    bg: picture(1280, 960, lawn({ tone: '#a89c26' })),
    hexa_tile: picture(174, 200, clearing),
    wall_tile: picture(174, 200, place({ scale: 0.9, about: [87, 104] }, bush)),
    ...clip('fox_idle', 24, time => fox({ time, strides: 0 })),
    ...clip('fox_walk', 12, time => fox({ time, strides: 1 })),
};
