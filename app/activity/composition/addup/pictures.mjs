import {
    SHADE,
    blurred,
    clipped,
    crown,
    darker,
    disc,
    down,
    falling,
    figure,
    glow,
    halo,
    lighter,
    line,
    linearAt,
    mix,
    oval,
    path,
    picture,
    place,
    radialAt,
    random,
    rect,
    series,
    shadowed,
    slant,
    table,
    whole,
} from '#workshop';

// One is one: no bunches.
const FRUITS =
    'maple-leaf green-apple pear tangerine mushroom lemon red-apple peach strawberry chestnut'.split(' ');
// A dark one would be lost on the dark red crates.
const BRIGHT = {
    chestnut: {
        colours: { '#a82209': '#d98a3c', '#543121': '#a85f22', '#cf701e': '#ffe2a8', '#d06150': '#ffd08a' },
    },
};
const fruit = name =>
    picture(
        50,
        50,
        shadowed(
            { x: 1, y: 2, blur: 1.5, alpha: 0.7 },
            figure(name, { x: -2, y: -2, size: 53, ...BRIGHT[name] }),
        ),
    );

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

const apple = (x, y, size) => shadowed({ x: 5, y: 6, blur: 4 }, figure('red-apple', { x, y, size }));

// On which the basket comes.
const wheel = x => [
    disc(x, 62, 40, slant('#b8743a', '#6e3a14')),
    disc(x, 62, 31, '#4a2410', { opacity: 0.55 }),
    [0, 60, 120].map(turn => place({ x, y: 62, turn }, rect(-34, -4, 68, 8, 2, slant('#dba05c', '#9a5a28')))),
    disc(x, 62, 36, 'none', { stroke: '#e0a862', 'stroke-width': 6 }),
    disc(x, 62, 9, slant('#ffe2ac', '#b8763a')),
];
const cart = [
    oval(176, 104, 164, 9, halo(`${SHADE}c0`, `${SHADE}00`)),
    shadowed({ x: 3, y: 4, blur: 3 }, rect(6, 8, 340, 24, 7, down('#e8b070', '#b8763a 45%', '#7a431c'))),
    line('M14 13H338', '#ffe2ac', 2, { opacity: 0.7 }),
    wheel(78),
    wheel(274),
];

// An apple tree in autumn with its foot at (x, y), half lost in the pale air when it is far.
function tree(chance, x, y, size, air) {
    const tone = colour => mix(colour, '#fff0c8', air);
    const leaves = (dx, dy, r, colour) =>
        place(
            { x: dx, y: dy, scale: r / 100 },
            path(
                crown(chance),
                radialAt(-36, -44, 150, lighter(colour, 0.3), `${colour} 50%`, darker(colour, 0.24)),
            ),
        );
    const [gold, amber, russet] = ['#ffb62e', '#f7922a', '#dd6a24'].map(tone);
    return place({ x, y, scale: size / 400 }, [
        oval(20, 2, 190, 22, halo(`${tone('#4a4a1c')}b0`, `${tone('#4a4a1c')}00`)),
        path(
            'M-34 4Q-16 -60 -20 -190H22Q18 -60 40 4z',
            linearAt(-30, 0, 34, 0, tone('#b98450'), tone('#7c4f2c')),
        ),
        leaves(70, -220, 104, russet),
        leaves(-80, -226, 104, amber),
        leaves(0, -300, 128, gold),
        table('-100 -196, -40 -256, 46 -204, 98 -248, 40 -326, -64 -316').map(([ax, ay]) =>
            air > 0.1 ? disc(ax, ay, 14, tone('#d8382a')) : apple(ax - 19, ay - 19, 38),
        ),
    ]);
}
function orchard() {
    const chance = random(16);
    const row = (places, y, size, air) =>
        places.map(x => tree(chance, x, y + chance.between(-5, 5), size * chance.between(0.92, 1.08), air));
    return [
        whole(falling(110, 600, '#86d2ee', '#d8f2e6 45%', '#fff0c0')),
        glow(470, 330, 560, '#fffbe0', 1),
        blurred(3, row([20, 140, 262, 384, 500, 640, 768, 890, 1016, 1140, 1260], 604, 150, 0.72)),
        rect(0, 590, 1280, 370, 0, falling(590, 900, '#fff0a4', '#c9d24e 26%', '#6fa62c')),
        blurred(1.6, row([150, 420, 690, 960, 1200], 664, 290, 0.5)),
        glow(470, 560, 460, '#fff3c0', 0.6),
        // Their trunks stand at the very edge, where the orchard goes on mirrored.
        blurred(0.6, row([0, 1280], 800, 640, 0.08)),
        whole(falling(700, 960, '#3f5a1c00', '#3f5a1cc0')),
    ];
}

// A fruit crate from above, pale for the tint of the code: four boards, nailed, in a raised rim.
const crate = [
    rect(0, 0, 300, 240, 10, '#a8a8a8'),
    ['#f2f2f2', '#e2e2e2', '#f8f8f8', '#e8e8e8'].map((tone, i) => {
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
    bg: picture(1280, 960, orchard(), { density: 0.85 }),
    texture_board: picture(300, 240, crate),
    basket: picture(320, 260, basket),
    cart: picture(352, 114, cart, { density: 1 }),
    ...series('item', FRUITS, fruit, 0),
};
