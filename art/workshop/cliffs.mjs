// Cliffs for a piggy to cross: tiles of rock, and the things that stand on them.

import { figure } from './figures.mjs';
import {
    across,
    clipped,
    define,
    down,
    footShadow,
    group,
    line,
    oval,
    path,
    picture,
    random,
    rect,
    shadowed,
} from './svg.mjs';

const TILE_SIZE = 64;
// Ledges are sunlit. A wall's colour runs from `innerWall`, where rock continues, to `outerWall` at its open sides.
const EARTH_COLOURS = {
    body: '#cf9f72',
    vein: '#7a4a3a',
    light: '#ffeac2',
    shade: '#6a3f46',
    edgeShadow: '#4a2f4a',
    innerWall: '#946450',
    outerWall: '#bd8c66',
};
const CHALK_COLOURS = {
    body: '#edf0e6',
    vein: '#3f6a78',
    light: '#fffbe8',
    shade: '#5f8494',
    edgeShadow: '#3d647a',
    innerWall: '#17505c',
    outerWall: '#2f7a80',
};

const inCorners = content =>
    group(
        {
            mask: define(
                id =>
                    `<mask id="${id}">${rect(0, 0, TILE_SIZE, TILE_SIZE, 0, down('#ffffff', '#000000 40%', '#000000 60%', '#ffffff'))}</mask>`,
            ),
        },
        content,
    );

// A tile of rock. `type` says on which sides the rock continues: 1 left, 2 above, 4 right, 8 below, or their
// sum. 16 is a wall from which a ledge leads to the right, 17 one from which it leads to the left.
function rockTile(type, { body, vein, light, shade, edgeShadow, innerWall, outerWall }) {
    const isJoint = type > 15,
        [left, above, right, below] = [1, 2, 4, 8].map(bit => isJoint || (type & bit) > 0),
        isWall = above && below,
        opensLeft = !left || type === 17,
        opensRight = !right || type === 16,
        chance = random(type + 3);
    const corner = (a, b) => (a || b ? 0 : 16),
        [tl, tr, br, bl] = [
            corner(left, above),
            corner(above, right),
            corner(right, below),
            corner(below, left),
        ];
    const outline = `M0 ${tl}Q0 0 ${tl} 0H${TILE_SIZE - tr}Q64 0 64 ${tr}V${TILE_SIZE - br}Q64 64 ${TILE_SIZE - br} 64H${bl}Q0 64 0 ${TILE_SIZE - bl}z`;
    const blades = Array.from({ length: 9 }, (_, i) => {
        const x = (i * TILE_SIZE) / 8;
        return `${i ? 'Q' + (x - 4) + ' ' + (i % 2 ? 24 : 20) + ' ' : 'L'}${x} 11`;
    }).join('');
    const sunny = rect(0, 0, 14, TILE_SIZE, 0, across(`${light}${isWall ? 'ff' : 'c0'}`, `${light}00`)),
        shady = isWall
            ? rect(52, 0, 12, TILE_SIZE, 0, across(`${light}00`, `${light}c0`))
            : rect(38, 0, 26, TILE_SIZE, 0, across(`${shade}00`, `${shade}b0`)),
        stone = isWall
            ? across(opensLeft ? outerWall : innerWall, opensRight ? outerWall : innerWall)
            : below
              ? down(body, innerWall)
              : body;
    return picture(
        TILE_SIZE,
        TILE_SIZE,
        [
            clipped(
                path(outline, '#000'),
                rect(0, 0, TILE_SIZE, TILE_SIZE, 0, stone),
                [14, 38, 58].map(y =>
                    path(`M0 ${y}q16 5 32 0t32 0v3q-16 -5 -32 0t-32 0z`, vein, {
                        opacity: isWall ? 0.28 : 0.16,
                    }),
                ),
                Array.from({ length: isWall ? 0 : 3 }, () =>
                    oval(
                        chance.between(12, 52),
                        chance.between(24, 54),
                        chance.between(4, 8),
                        chance.between(2, 4),
                        '#fff1d6',
                        { opacity: 0.25 },
                    ),
                ),
                // At a joint the wall's edge shows only in the corners.
                type === 16 ? inCorners(shady) : '',
                type === 17 ? inCorners(sunny) : '',
                left ? '' : sunny,
                right ? '' : shady,
                below ? '' : rect(0, 30, TILE_SIZE, 34, 0, down(`${edgeShadow}00`, `${edgeShadow}c0`)),
                above
                    ? ''
                    : [
                          rect(0, 8, TILE_SIZE, 22, 0, down(`${edgeShadow}70`, `${edgeShadow}00`)),
                          path(`M0 0V11${blades}V0z`, down('#b9dc4a', '#5f9a1e')),
                          rect(0, 0, TILE_SIZE, 3, 0, '#eefaa0', { opacity: 0.8 }),
                      ],
            ),
        ],
        { edge: 'repeat' },
    );
}

const rockTiles = tones =>
    Object.fromEntries(Array.from({ length: 18 }, (_, type) => [`wall_${type}`, rockTile(type, tones)]));
export const EARTHEN_CLIFF = rockTiles(EARTH_COLOURS);
export const CHALK_CLIFF = rockTiles(CHALK_COLOURS);

export const CLIFF_THINGS = {
    icon_home: picture(84, 96, [
        footShadow(42, 91, 36, 5),
        figure('house', { x: 0, y: 8, size: 84, shade: '#3a2a5e' }),
    ]),
    icon_exit: picture(60, 64, [
        footShadow(30, 61, 10, 3),
        rect(26.5, 26, 7, 36, 2, across('#c98a4e', '#8a5428')),
        shadowed(
            { x: 1, y: 2, blur: 1.2 },
            path('M4 10H42L57 22L42 34H4z', down('#f3c987', '#c98a4e'), {
                stroke: '#f3c987',
                'stroke-width': 2,
                'stroke-linejoin': 'round',
            }),
            line('M13 22H38M31 15L39 22L31 29', '#fffbe8', 5),
        ),
    ]),
    obstacle_box: picture(60, 60, [
        rect(0, 1, 60, 59, 5, down('#e3ac6a', '#a9682f')),
        rect(7, 8, 46, 45, 3, '#8a5428', { opacity: 0.55 }),
        line('M12 48L48 13', '#d9995a', 9),
        rect(1.5, 2.5, 57, 56, 4, 'none', { stroke: '#ffe2ac', 'stroke-width': 2, opacity: 0.5 }),
    ]),
};
