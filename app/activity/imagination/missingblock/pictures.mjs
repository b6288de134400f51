import { at, down, line, rect, shadowed, sunPatch, wall, wideBackground } from '#workshop';

// A cutting mat, from under the photo to beyond the stage's edge.
const [LEFT, TOP, WIDTH, HEIGHT, STEP] = [560, 206, 860, 612, 51];
const lines = (from, to, draw) =>
    Array.from({ length: Math.ceil((to - from) / STEP) - 1 }, (_, i) => draw(from + (i + 1) * STEP)).join('');
const mat = [
    shadowed(
        { x: 6, y: 10, blur: 8, alpha: 0.5 },
        rect(LEFT, TOP, WIDTH, HEIGHT, 26, down('#1d7f8c', '#125c74')),
    ),
    rect(LEFT + 2, TOP + 2, WIDTH - 4, HEIGHT - 4, 24, 'none', {
        stroke: '#c8f4ee',
        'stroke-width': 2,
        opacity: 0.35,
    }),
    line(
        lines(LEFT, LEFT + WIDTH, x => `M${x} ${TOP + 20}V${TOP + HEIGHT - 20}`) +
            lines(TOP, TOP + HEIGHT, y => `M${LEFT + 20} ${y}H${LEFT + WIDTH - 20}`),
        '#c8f4ee',
        1.6,
        { opacity: 0.16 },
    ),
];

const ruler = (x, y, width) =>
    shadowed(
        { x: 3, y: 5, blur: 3, alpha: 0.4 },
        rect(x, y, width, 44, 5, down('#f4cf86', '#d9a354')),
        line(
            Array.from(
                { length: Math.floor(width / 12) - 1 },
                (_, i) => `M${x + 12 + i * 12} ${y + 2}v${i % 5 ? 9 : 17}`,
            ).join(''),
            '#6b4218',
            2,
            { opacity: 0.7 },
        ),
    );

export const MissingBlockAssets = {
    wall: wideBackground(
        wall({ tone: '#1c5cab' }),
        mat,
        ruler(1010, 764, 240),
        at(690, 130, sunPatch('#b8d8ff')),
    ),
};
