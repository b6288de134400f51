import {
    autumnGlade,
    blurred,
    clipped,
    disc,
    down,
    figure,
    lighter,
    line,
    linearAt,
    path,
    picture,
    rect,
    series,
    shadowed,
} from '#workshop';

// One is one: no bunches.
const FRUITS =
    'maple-leaf green-apple pear tangerine mushroom lemon red-apple peach strawberry chestnut'.split(' ');
const fruit = name =>
    picture(50, 50, shadowed({ x: 2, y: 4, blur: 2, alpha: 0.6 }, figure(name, { x: 1, y: 0, size: 45 })));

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

const apple = name => (x, y, size, turn) =>
    shadowed({ x: 3, y: 4, blur: 3 }, figure(name, { x, y, size, turn }));
const red = apple('red-apple'),
    green = apple('green-apple');
const orchard = [
    autumnGlade(),
    [red(36, 196, 44), red(128, 222, 46), red(206, 186, 42), red(292, 214, 44), red(392, 178, 40)],
    [
        red(80, 96, 44),
        red(250, 84, 42),
        red(470, 92, 38),
        red(780, 90, 38),
        red(900, 120, 40),
        red(1060, 96, 44),
    ],
    [red(24, 762, 54, -30), green(84, 774, 50, 14)],
];

// A fruit crate from above, pale for the tint of the code: four boards, nailed, in a raised rim.
const crate = [
    rect(0, 0, 300, 240, 10, '#a8a8a8'),
    ['#dedede', '#cccccc', '#e4e4e4', '#d2d2d2'].map((tone, i) => {
        const y = 10 + i * 54.5;
        return [
            rect(10, y, 280, 53, 0, linearAt(0, y, 0, y + 53, lighter(tone, 0.25), tone)),
            line(`M24 ${y + 16}q70 -5 140 1t110 -2M20 ${y + 37}q60 6 130 0t124 3`, '#000000', 2, {
                opacity: 0.1,
            }),
            [22, 278].map(x => [
                disc(x + 0.8, y + 27.5, 3.4, '#000000', { opacity: 0.4 }),
                disc(x, y + 26.5, 3, '#ffffff'),
            ]),
        ];
    }),
    blurred(4, path('M6 6H294V20H20V234H6z', '#000000', { opacity: 0.55 })),
    path(
        'M10 0H290A10 10 0 0 1 300 10V226A10 10 0 0 1 290 236H10A10 10 0 0 1 0 226V10A10 10 0 0 1 10 0zM14 12V222H286V12z',
        down('#ffffff', '#dcdcdc'),
        { 'fill-rule': 'evenodd' },
    ),
    line('M13 223H287V11', '#ffffff', 1.6, { opacity: 0.5 }),
];

export const AddUpAssets = {
    bg: picture(1280, 960, orchard, { density: 1 }),
    texture_board: picture(300, 240, crate),
    basket: picture(320, 260, basket),
    ...series('item', FRUITS, fruit, 0),
};
