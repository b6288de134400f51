import {
    LIGHT,
    at,
    down,
    figure,
    ground,
    hangingLamp,
    lightCone,
    line,
    linearAt,
    path,
    picture,
    place,
    rect,
    series,
    shadowed,
    sign,
    tonesOf,
    wall,
    wallShelf,
    wideBackground,
    wideGlow,
} from '#workshop';

const CELL = 210;

// Dark and quiet: eight colours lie on it.
const floor = [
    rect(0, 0, CELL, CELL, 0, '#14222b'),
    rect(3, 3, CELL - 6, CELL - 6, 14, linearAt(0, 0, CELL, CELL, '#34505f', '#2b4452 55%', '#233946')),
    line(`M6 ${CELL - 20}V20Q6 6 20 6H${CELL - 20}`, '#7fa3b5', 3, { opacity: 0.4 }),
];

// A bottle of lemonade with its foot at (x, y).
const bottle = (x, y, colour) =>
    at(
        x,
        y,
        ground(0, -2, 26, 5),
        path(
            'M-9 -112H9V-88Q9 -78 18 -68Q23 -62 23 -54V-6Q23 0 17 0H-17Q-23 0 -23 -6V-54Q-23 -62 -18 -68Q-9 -78 -9 -88z',
            linearAt(-23, 0, 23, 0, ...tonesOf(colour, 0.6, 0.22)),
        ),
        rect(-23, -46, 46, 28, 0, LIGHT, { opacity: 0.9 }),
        line('M-12 -32H12', colour, 6),
        line('M-15 -58V-50M-15 -12V-8', '#ffffff', 5, { opacity: 0.75 }),
        rect(-12, -120, 24, 13, 4, down('#f4f4f4', '#9aa4ab')),
    );
const lemon = (x, y, size, turn = 0) => [
    ground(x, y - 3, size * 0.4, 5),
    figure('lemon', { x: x - size / 2, y: y - size * 0.9, size, turn }),
];
// Over each pair of shelves hangs a lamp.
const lamp = x => [
    wideGlow(x, 320, 380, '#ffb04a', 0.85),
    lightCone(x, [270, 60], [700, 260], '#fff0b0a0', '#ffd07000'),
    hangingLamp(x, 270, 108, '#7fe0c0', '#2f9a80 45%', '#14503f'),
];

const bricks = wall({ of: 'bricks', tone: '#a83428', time: 'night', sun: '#d8502c', fullness: 1.2 });
// Shelves at both sides of the field; they stay in view on every screen.
const works = [
    lamp(96),
    lamp(1184),
    wallShelf(12, 420, 168, [bottle(42, 420, '#fcd821'), bottle(97, 420, '#f89c29'), lemon(149, 424, 62)]),
    wallShelf(12, 660, 168, [
        lemon(45, 664, 62, -30),
        bottle(97, 660, '#ff6f7d'),
        bottle(152, 660, '#fcd821'),
    ]),
    wallShelf(1100, 420, 168, [
        lemon(1133, 424, 62, 12),
        bottle(1185, 420, '#fcd821'),
        bottle(1240, 420, '#3fa9f5'),
    ]),
    wallShelf(1100, 660, 168, [
        bottle(1130, 660, '#7ac943'),
        lemon(1182, 664, 62, 40),
        lemon(1236, 664, 62, -16),
    ]),
];

// In the order of the colours. A colour has the same sign in other games.
const SIGNS = [0, 2, 3, 1, 4, 5, 6, 7];
const signOf = kind =>
    picture(
        120,
        120,
        shadowed(
            { x: 2, y: 4, blur: 3, alpha: 0.5 },
            place({ x: 60, y: 60, scale: 1.9 }, at(-40, -40, sign(kind))),
        ),
    );

export const ZizaZuvavuAssets = {
    works: wideBackground(bricks, works),
    floor_tile: picture(CELL, CELL, floor, { edge: 'repeat' }),
    ...series('sign', SIGNS, signOf, 0),
};
