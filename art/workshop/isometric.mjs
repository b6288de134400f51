// Ground seen at a slant: tiles twice as wide as high, and what lies or stands on them.

import { darker, lighter } from './colours.mjs';
import { LIGHT, SHADE, clipped, group, line, linearAt, path } from './svg.mjs';

const diamond = (width, top = 0) =>
    `M${width / 2} ${top}L${width} ${top + width / 4}L${width / 2} ${top + width / 2}L0 ${top + width / 4}z`;
const side = (width, direction, top, depth, tone) => {
    const [outer, middle] = [direction < 0 ? 0 : width, width / 2];
    return path(
        `M${outer} ${top + width / 4}L${middle} ${top + width / 2}v${depth}L${outer} ${top + width / 4 + depth}z`,
        linearAt(0, top + width / 4, 0, top + width / 2 + depth, tone, darker(tone, 0.36)),
    );
};

// A tile `width` wide and half as high, with sides `depth` units deep, which show where the next tile is missing.
// `drawn` lies on its face and is clipped to it.
export const isoTile = ({ width = 156, depth = 22, tone = '#9ccb34', earth = '#b57c50' } = {}, ...drawn) => [
    depth ? [side(width, -1, 0, depth, earth), side(width, 1, 0, depth, darker(earth, 0.3))] : '',
    path(
        diamond(width),
        linearAt(
            width * 0.2,
            0,
            width * 0.8,
            width / 2,
            lighter(tone, 0.32),
            `${tone} 50%`,
            darker(tone, 0.12),
        ),
    ),
    clipped(path(diamond(width), '#000'), drawn),
    line(`M2.5 ${width / 4}L${width / 2} 1.2L${width - 2.5} ${width / 4}`, LIGHT, 1.6, { opacity: 0.45 }),
    line(`M2.5 ${width / 4}L${width / 2} ${width / 2 - 1.2}L${width - 2.5} ${width / 4}`, SHADE, 1.4, {
        opacity: 0.22,
    }),
];

// A block `height` units high; with its top, the drawing is `width / 2 + height` units high.
export const isoBlock = ({ width = 128, height = 44, tone = '#cfd3d8' } = {}) => [
    side(width, -1, 0, height, darker(tone, 0.1)),
    side(width, 1, 0, height, darker(tone, 0.4)),
    path(diamond(width), linearAt(width * 0.15, 0, width * 0.85, width / 2, lighter(tone, 0.8), tone)),
    line(
        `M2 ${width / 4}L${width / 2} ${width / 2}L${width - 2} ${width / 4}M${width / 2} ${width / 2}v${height - 2}`,
        '#ffffff',
        2.2,
        { opacity: 0.5 },
    ),
];

// Lays a drawing on a tile. Draw it as seen from above, around (0, 0) in a field of 100 x 100; `turn` is in degrees.
export const laid = ({ width = 156, turn = 0 } = {}, ...drawn) =>
    group(
        {
            transform: `matrix(${width / 200} ${width / 400} ${-width / 200} ${width / 400} ${width / 2} ${width / 4}) rotate(${turn})`,
        },
        drawn,
    );
