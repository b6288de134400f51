import {
    autumnGlade,
    clipped,
    disc,
    down,
    figure,
    halo,
    line,
    linearAt,
    path,
    picture,
    rect,
    series,
    shadowed,
} from '#workshop';

// One is one: no bunches. Each lies in a light of its own, so that it can be counted from afar.
const FRUITS =
    'maple-leaf green-apple pear tangerine mushroom lemon red-apple peach strawberry chestnut'.split(' ');
const fruit = name =>
    picture(50, 50, [
        disc(25, 25, 25, halo('#fff3d0', '#fff3d0d0 70%', '#fff3d000')),
        shadowed({ x: 1, y: 2, blur: 1.2, alpha: 0.4 }, figure(name, { x: 2, y: 2, size: 45 })),
    ]);

const SIDE = 'M22 70H298L272 244Q270 254 258 254H62Q50 254 48 244z';
const WILLOW = Array.from({ length: 7 }, (_, row) =>
    Array.from({ length: 13 }, (_, i) => `M${8 + i * 24 + (row % 2) * 12} ${98 + row * 24}h10`).join(''),
).join('');
const basket = [
    line('M50 74C60 -10 260 -10 270 74', '#7a431c', 15),
    line('M50 72C60 -12 260 -12 270 72', '#d9a05c', 8),
    path(SIDE, linearAt(20, 70, 300, 250, '#b8763a', '#9a5a28 50%', '#6e3a14')),
    clipped(
        path(SIDE, '#000'),
        line(WILLOW, linearAt(20, 70, 300, 250, '#f0c080', '#cf8f4c 50%', '#9a5d2c'), 17),
        rect(12, 84, 296, 12, 0, '#3a1a08', { opacity: 0.35 }),
    ),
    rect(12, 60, 296, 27, 13, down('#f7d49a', '#c98744 60%', '#a5652f')),
];

const apple = name => (x, y, size, turn) => shadowed({ x: 3, y: 4, blur: 3 }, figure(name, { x, y, size, turn }));
const red = apple('red-apple'),
    green = apple('green-apple');
const orchard = [
    autumnGlade(),
    [red(36, 196, 44), red(128, 222, 46), red(206, 186, 42), red(292, 214, 44), red(392, 178, 40)],
    [red(80, 96, 44), red(250, 84, 42), red(470, 92, 38), red(780, 90, 38), red(900, 120, 40), red(1060, 96, 44)],
    [red(24, 762, 54, -30), green(84, 774, 50, 14)],
];

export const AddUpAssets = {
    bg: picture(1280, 960, orchard, { density: 1 }),
    texture_board: picture(
        276,
        276,
        [
            rect(0, 0, 276, 276, 10, '#9a9a9a'),
            rect(0, 0, 276, 271, 10, '#ffffff'),
            rect(3, 3, 270, 265, 8, down('#f6f6f6', '#d9d9d9')),
        ],
        { edge: 'repeat' },
    ),
    basket: picture(320, 260, basket),
    ...series('item', FRUITS, fruit, 0),
};
