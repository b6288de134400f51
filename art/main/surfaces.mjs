// The building blocks of screens: textures, keys, sheets, gauges and their light.

import { SHADE, boards, boxShadow, disc, down, halo, linearAt, paper, picture, rect } from '#workshop';

// The bar of a gauge, 24 high. It is stretched lengthwise: 12 units at each end keep their shape.
const gauge = (...colours) =>
    picture(
        48,
        24,
        [
            rect(0, 0, 48, 24, 12, down(...colours)),
            rect(4, 3.5, 40, 6, 3, '#ffffff', { opacity: 0.45 }),
            rect(0, 0, 48, 24, 12, down('#00000000 60%', `${SHADE}50`)),
        ],
        { edge: 'repeat' },
    );

// A nine-slice, 120 x 120: 44 units at each side keep their shape. The outer 12 of these are room for a shadow.
const nineSlice = (...content) => picture(120, 120, content, { edge: 'repeat' });
const sheetLight = corner => [
    rect(12, 12, 96, 96, corner, linearAt(0, 12, 0, 54, '#ffffff1a', '#ffffff00')),
    rect(12, 12, 96, 96, corner, linearAt(0, 76, 0, 108, `${SHADE}00`, `${SHADE}2e`)),
    rect(13, 13, 94, 94, corner - 1, 'none', { stroke: '#fff', 'stroke-width': 2, 'stroke-opacity': 0.22 }),
];

export const SURFACES = {
    paper: picture(256, 256, paper(), { edge: 'repeat' }),
    wood6: picture(512, 512, boards(), { edge: 'repeat' }),
    workshop: picture(
        40,
        40,
        [
            rect(0, 0, 40, 40, 6, '#a9682f'),
            rect(1.5, 1.5, 37, 37, 5, down('#f3c987', '#d9995060 30%', '#b8743a')),
            rect(6, 6, 28, 28, 2.5, '#7e4718'),
            rect(7.5, 8, 26.5, 26, 2, '#f5deae'),
        ],
        { edge: 'repeat' },
    ),

    guage_back: picture(
        48,
        24,
        [rect(0, 0, 48, 24, 12, '#031d1b'), rect(0, 0, 48, 24, 12, down('#00000080', '#00000000 60%'))],
        { edge: 'repeat' },
    ),
    guage_normal: gauge('#d9e65a', '#b9c825 50%', '#98a71a'),
    guage_full: gauge('#fff3a0', '#ffd02f 45%', '#f39a12'),

    // Shadow and light, to be laid under and over a flat sheet or key of any colour.
    sheet_shadow: nineSlice(boxShadow(12, 12, 96, 96, 14)),
    sheet_light: nineSlice(sheetLight(14)),
    glow: picture(128, 128, disc(64, 64, 64, halo('#ffffff', '#ffffff90 30%', '#ffffff28 65%', '#ffffff00'))),
};
