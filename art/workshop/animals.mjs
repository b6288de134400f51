// Animals that live in several games.

import { colourMatrix, figure } from './figures.mjs';
import { SHADE, blurred, disc, footShadow, line, linearAt, oval, path, place, slant, wave } from './svg.mjs';

// A crab, 100 x 80, that sways from side to side once while `time` goes from 0 to 1.
export const crab = (time, options = {}) =>
    figure('crab', {
        x: 2.5,
        y: -3,
        size: 95,
        about: [64, 110],
        scale: [1 + wave(time * 2) * 0.015, 1 - wave(time * 2) * 0.03],
        turn: wave(time) * 2.5,
        depth: 0.3,
        ...options,
    });

const PINK_MATRIX = colourMatrix(1.04, 0.86, 0.98);
// A nearly round piggy, 72 x 84, on two feet. `legs` goes from 0 (drawn in) to 1 (standing), `lift` is how
// high it hops.
export const piggy = ({ legs = 1, lift = 0, squash = 0, turn = 0, ...options } = {}) => [
    footShadow(36, 80, 22 - lift * 0.3, 4),
    [24, 48].map(x => oval(x, 79 - lift - (1 - legs) * 8, 7, 5, slant('#f7a8b8', '#c9607e'))),
    figure('pig-face', {
        x: 4,
        y: 16 - lift + (1 - legs) * 6,
        size: 64,
        turn,
        about: [64, 120],
        scale: [1 + squash, 1 - squash],
        shade: '#7a2a5e',
        matrix: PINK_MATRIX,
        ...options,
    }),
];
// The piggy rolled up into a ball, 58 x 58.
export const rollingPiggy = () =>
    figure('pig-face', { x: -2, y: -2, size: 62, light: 0, depth: 0, matrix: PINK_MATRIX });

// A ladybird from above, 96 x 96, facing right. `run` from 0 to 1 is one cycle of its legs; `breath` and
// `feeler` move it a little while it rests.
export function ladybird({
    run,
    breath = 0,
    feeler = 0,
    colours = ['#ff7a4d', '#e5322a 45%', '#a5121d'],
} = {}) {
    const DARK = '#2a1a1e';
    const leg = (x, side, phase) => {
        const swing = run === undefined ? 0 : wave(run + phase) * 6;
        return line(
            `M${x} ${48 + side * 12}L${x + swing * 0.5} ${48 + side * 25}L${x + swing + (x - 46) * 0.35} ${48 + side * 35}`,
            DARK,
            4.6,
        );
    };
    const wing = side =>
        path(
            `M72 48C70 ${48 - side * 18} 56 ${48 - side * 27} 42 ${48 - side * 27}C24 ${48 - side * 27} 12 ${48 - side * 14} 12 48z`,
            linearAt(20, 20, 70, 78, ...colours),
        );
    const onBothSides = draw => [-1, 1].map(draw);
    return [
        blurred(3, oval(46, 53, 36, 29, SHADE, { opacity: 0.42 })),
        [30, 46, 60].map((x, i) => [leg(x, -1, (i % 2) / 2), leg(x, 1, ((i + 1) % 2) / 2)]),
        line(
            `M82 40Q90 ${34 + feeler} 92 ${27 + feeler}M82 56Q90 ${62 - feeler} 92 ${69 - feeler}`,
            DARK,
            2.6,
        ),
        disc(75, 48, 13.5, linearAt(64, 36, 86, 60, '#6a4a52', `${DARK} 60%`)),
        onBothSides(side => [disc(80, 48 + side * 7, 4, '#fffbe8'), disc(81.4, 48 + side * 7, 2, '#1a1014')]),
        place(
            { scale: [1, 1 + breath * 0.025], about: [42, 48] },
            onBothSides(wing),
            onBothSides(side => [
                disc(58, 48 + side * 15, 5, DARK),
                disc(40, 48 + side * 18, 6, DARK),
                disc(24, 48 + side * 11, 4.6, DARK),
            ]),
            line('M72 48H13', '#5a0d14', 2.2),
            blurred(2, oval(44, 33, 17, 6, '#fff3d8', { opacity: 0.55, transform: 'rotate(-8 44 33)' })),
        ),
    ];
}
