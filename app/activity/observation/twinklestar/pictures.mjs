// The night over a camp, and six heavenly bodies in white, for the code to tint. Their outlines differ at a glance;
// the face is the same for all.

import {
    blurred,
    clipped,
    disc,
    halo,
    line,
    linearAt,
    pale,
    path,
    picture,
    place,
    radialAt,
    starrySky,
    wideBackground,
} from '#workshop';

// A star around (0, 0). The larger `softness`, the rounder its points.
function roundedStar(points, outerRadius, innerRadius, turn = -90, softness = 0.24) {
    const corners = Array.from({ length: points * 2 }, (_, i) => {
        const angle = ((i * 180) / points + turn) * (Math.PI / 180),
            reach = i % 2 ? innerRadius : outerRadius;
        return [Math.cos(angle) * reach, Math.sin(angle) * reach];
    });
    const between = ([ax, ay], [bx, by], share) =>
        `${(ax + (bx - ax) * share).toFixed(1)} ${(ay + (by - ay) * share).toFixed(1)}`;
    return (
        corners
            .map((corner, i) => {
                const nextCorner = corners[(i + 1) % corners.length],
                    previousCorner = corners.at(i - 1);
                return `${i ? 'L' : 'M'}${between(corner, previousCorner, softness)}Q${corner.map(value => value.toFixed(1)).join(' ')} ${between(corner, nextCorner, softness)}`;
            })
            .join('') + 'z'
    );
}

const SHAPES = [
    { d: roundedStar(4, 50, 21, -90, 0.3), face: [0, 1] },
    { d: roundedStar(5, 49, 27), face: [0, 3] },
    { d: roundedStar(8, 48, 33, -90, 0.3), face: [0, 2] },
    { d: 'M-36 0A36 36 0 1 1 36 0A36 36 0 1 1 -36 0z', face: [0, 0], ring: true },
    {
        d: 'M14 -46C-20 -48 -44 -26 -44 2C-44 31 -20 49 6 47C22 46 34 38 41 27C14 31 -5 17 -5 -6C-5 -24 2 -37 14 -46z',
        face: [-24, 6],
    },
    {
        d: 'M-30 -4C-30 -21 -16 -31 0 -31C10 -36 26 -43 46 -44C36 -36 33 -31 31 -26C38 -27 43 -27 48 -25C38 -20 34 -13 33 -7C38 -6 42 -3 45 1C37 2 32 6 29 12C24 26 11 34 -3 33C-19 31 -30 16 -30 -4z',
        face: [-2, 2],
    },
];

function body({ d, face: [x, y], ring }) {
    return picture(
        104,
        104,
        place({ x: 52, y: 52 }, [
            ring
                ? path('M-32 12C-52 22 -54 30 -42 29C-22 27 24 6 42 -10C52 -20 48 -25 32 -18', 'none', {
                      stroke: '#d4dbee',
                      'stroke-width': 7,
                      'stroke-linecap': 'round',
                  })
                : '',
            path(d, radialAt(-14, -18, 70, '#ffffff', '#f4f6fc 45%', '#a9b4d2')),
            clipped(
                path(d, '#000'),
                blurred(
                    5,
                    path(d, 'none', {
                        stroke: '#ffffff',
                        'stroke-width': 9,
                        transform: 'translate(3 4)',
                        opacity: 0.85,
                    }),
                ),
            ),
            path(d, 'none', { stroke: '#ffffff', 'stroke-width': 2.5, opacity: 0.8 }),
            ring
                ? path('M-40 20C-44 25 -42 28 -36 27C-18 24 22 7 40 -9', 'none', {
                      stroke: '#ffffff',
                      'stroke-width': 7,
                      'stroke-linecap': 'round',
                  })
                : '',
            place(
                { x, y },
                line('M-12 -1Q-8.5 -6 -5 -1M5 -1Q8.5 -6 12 -1', '#26335c', 3),
                line('M-4 6Q0 10 4 6', '#26335c', 2.6),
                disc(-14.5, 5, 3.4, '#26335c', { opacity: 0.16 }),
                disc(14.5, 5, 3.4, '#26335c', { opacity: 0.16 }),
            ),
        ]),
    );
}

// A hilltop at (0, 0), with a lit tent and a telescope.
const camp = [
    disc(0, -20, 190, halo('#ffb85a80', '#ff9a3c30 40%', '#ff9a3c00')),
    path(
        'M-400 380V30Q-150 -16 10 -8Q150 0 290 130L460 380z',
        linearAt(0, -14, 0, 110, '#31506a', '#0d1d3a'),
    ),
    path('M-74 2L-20 -72L34 2z', linearAt(-60, -60, 30, 2, '#ffd98a', '#ff9a3c 60%', '#d8602a')),
    path('M-20 -72L34 2L52 -4L-8 -76z', '#a8432a'),
    path('M-20 -58Q-24 -20 -38 2H-4Q-16 -22 -20 -58z', linearAt(0, -58, 0, 2, '#fffbe8', '#ffe27a')),
    line('M88 6L102 -26L116 8M102 -26V6', '#0b1730', 4),
    path('M78 -26L108 -50L104 -56L122 -70L134 -55L116 -41L112 -46L86 -16z', '#0b1730'),
    line('M79 -26L108 -50M105 -56L121 -69', '#8fb4e0', 2.4, { opacity: 0.8 }),
];

const night = [starrySky({ land: 150 }), place({ x: 110, y: 788, scale: 0.8 }, camp)];

export const TwinkleStarAssets = {
    stars: wideBackground([], night),
    stars_pale: picture(1280, 960, pale(night, 0.6), { density: 1 }),
    ...Object.fromEntries(SHAPES.map((shape, i) => [`pattern_${i}`, body(shape)])),
};
