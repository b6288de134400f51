import {
    at,
    blurred,
    clipped,
    crown,
    disc,
    down,
    downAt,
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
    scene,
    series,
    shadowed,
    slant,
    table,
    tonesOf,
    fullRect,
    wideBackground,
} from '#workshop';

// Single fruits only, no bunches, since the player counts them.
const FRUITS =
    'maple-leaf green-apple pear tangerine mushroom lemon red-apple peach strawberry chestnut'.split(' ');
// Brighter colours for a dark fruit, which would be lost on the dark red crates.
const BRIGHTER_COLOURS = {
    chestnut: {
        colours: { '#a82209': '#d98a3c', '#543121': '#a85f22', '#cf701e': '#ffe2a8', '#d06150': '#ffd08a' },
    },
};
const fruit = name =>
    picture(
        58,
        58,
        shadowed(
            { x: 1.5, y: 3, blur: 2, alpha: 0.75, colour: '#2a0810' },
            figure(name, { x: -0.5, y: -1, size: 57, ...BRIGHTER_COLOURS[name] }),
        ),
    );

const BASKET_OUTLINE = 'M22 70H298L272 244Q270 254 258 254H62Q50 254 48 244z';
const WICKER_LINES = Array.from({ length: 7 }, (_, row) =>
    Array.from({ length: 13 }, (_, i) => `M${8 + i * 24 + (row % 2) * 12} ${98 + row * 24}h10`).join(''),
).join('');
const basket = [
    line('M50 74C60 -10 260 -10 270 74', '#7a431c', 15),
    line('M50 72C60 -12 260 -12 270 72', '#d9a05c', 8),
    path(BASKET_OUTLINE, linearAt(20, 70, 300, 250, '#b8763a', '#9a5a28 50%', '#6e3a14')),
    clipped(
        path(BASKET_OUTLINE, '#000'),
        line(WICKER_LINES, linearAt(20, 70, 300, 250, '#f0c080', '#cf8f4c 50%', '#9a5d2c'), 17),
        rect(12, 84, 296, 12, 0, '#3a1a08', { opacity: 0.35 }),
    ),
    rect(12, 60, 296, 27, 13, down('#f7d49a', '#c98744 60%', '#a5652f')),
];

const apple = (x, y, size) => shadowed({ x: 5, y: 6, blur: 4 }, figure('red-apple', { x, y, size }));

const wheel = x => [
    disc(x, 62, 40, slant('#b8743a', '#6e3a14')),
    disc(x, 62, 31, '#4a2410', { opacity: 0.55 }),
    [0, 60, 120].map(turn => place({ x, y: 62, turn }, rect(-34, -4, 68, 8, 2, slant('#dba05c', '#9a5a28')))),
    disc(x, 62, 36, 'none', { stroke: '#e0a862', 'stroke-width': 6 }),
    disc(x, 62, 9, slant('#ffe2ac', '#b8763a')),
];
const cart = [
    oval(184, 101, 176, 11, halo('#04201cf0', '#04201cc0 55%', '#04201c00')),
    shadowed({ x: 3, y: 4, blur: 3 }, rect(6, 8, 340, 24, 7, down('#e8b070', '#b8763a 45%', '#7a431c'))),
    line('M14 13H338', '#ffe2ac', 2, { opacity: 0.7 }),
    wheel(78),
    wheel(274),
];

const AIR_COLOUR = '#32a695';
// An apple tree with its foot at (x, y), about `size` units high. `haze` from 0 to 1 makes it look far away.
function tree(chance, x, y, size, haze = 0) {
    const tone = colour => mix(colour, AIR_COLOUR, haze);
    const leaves = (dx, dy, r, colour) =>
        place(
            { x: dx, y: dy, scale: r / 100 },
            path(crown(chance), radialAt(-40, -50, 155, ...tonesOf(colour, 0.3, 0.45))),
            place(
                { x: -22, y: -26, scale: 0.56 },
                path(crown(chance), lighter(colour, 0.4), { opacity: 0.4 }),
            ),
        );
    const [bright, green, deep] = ['#9edc3c', '#5cb63c', '#348e4c'].map(tone);
    return place({ x, y, scale: size / 400 }, [
        oval(24, 2, 170, 20, halo('#06302ad0', '#06302a00')),
        path(
            'M-34 4Q-16 -60 -20 -190H22Q18 -60 40 4z',
            linearAt(-30, 0, 34, 0, tone('#c98a54'), tone('#7c4a2c'), tone('#44241c')),
        ),
        leaves(70, -220, 104, deep),
        leaves(-80, -226, 104, green),
        leaves(0, -300, 128, bright),
        table('-106 -186, -18 -246, 50 -176, 104 -250, 40 -336, -80 -300').map(([ax, ay]) =>
            haze ? disc(ax, ay, 15, mix('#ff4a30', AIR_COLOUR, haze * 0.5)) : apple(ax - 24, ay - 24, 48),
        ),
    ]);
}

const MEADOW_Y = 610;
// An orchard at sunset. The side margins mirror the far trees, but not the near ones.
function orchard() {
    const chance = random(16);
    const row = (places, y, size, haze) =>
        places.map(x => tree(chance, x, y + chance.between(-5, 5), size * chance.between(0.92, 1.08), haze));
    return wideBackground(
        [
            fullRect(downAt(120, MEADOW_Y, '#1a98c8', '#60e0dc 48%', '#fff4a8')),
            glow(500, 520, 460, '#ffe89a', 1),
            path('M0 540Q180 450 420 520T860 500T1280 540V640H0z', '#46b99e'),
            row([30, 150, 270, 400, 520, 650, 770, 900, 1020, 1140, 1260], MEADOW_Y + 4, 130, 0.62),
            rect(
                0,
                MEADOW_Y,
                1280,
                350,
                0,
                downAt(MEADOW_Y, 900, '#f4ff58', '#7dd646 24%', '#2b8b4a 70%', '#125b41'),
            ),
            glow(420, 640, 420, '#fff08a', 0.55),
            row([690, 870, 1050], 676, 250, 0.3),
        ],
        tree(chance, 62, 752, 500),
        tree(chance, 1312, 734, 350),
        scene('chipmunk 64 786 112, red-apple 140 750 40, red-apple -66 800 50 30'),
    );
}

// The lining of a fruit crate, pale, since the game tints it. The sun reaches its floor and its right side.
const lining = [
    rect(0, 0, 300, 240, 0, radialAt(170, 140, 230, '#e8b0b0', '#b88686 55%', '#684444')),
    line('M0 80H300M0 134H300M0 188H300', '#000000', 3, { opacity: 0.28 }),
    path('M0 0H300L286 26H18L18 240H0z', linearAt(0, 0, 0, 240, '#4a3030', '#6a4848')),
    path('M300 0V240H286V26z', '#ffd8d0'),
    blurred(5, path('M18 26H286V38H30V240H18z', '#000000', { opacity: 0.5 })),
];

const PINE = ['#ffe9bc', '#e8b878 50%', '#b87a40'];
const [RIM_WIDTH, CRATE_WIDTH] = [3, 306];
const straw = () => {
    const chance = random(9);
    return Array.from({ length: 100 }, (_, i) => {
        const [lean, length] = [chance.between(-2.7, -0.4), chance.between(9, 27)];
        const [dx, dy] = [Math.cos(lean) * length, Math.sin(lean) * length];
        return line(
            `M${i * 3} ${chance.between(238, 242)}q${dx / 2 + 4} ${dy / 2 - 3} ${dx} ${dy}`,
            chance.pick(['#ffe58a', '#f0c050', '#d99a34']),
            2.8,
        );
    });
};
const frontBoard = (y, height) => [
    rect(0, y, CRATE_WIDTH, height, 3, down(...PINE)),
    line(`M18 ${y + height * 0.55}q90 -5 150 0t120 -2`, '#8a5220', 1.6, { opacity: 0.4 }),
    [13, CRATE_WIDTH - 13].map(x => [
        disc(x, y + height / 2, 3, '#7a4a24'),
        disc(x - 0.7, y + height / 2 - 0.7, 1.6, '#fff3d0'),
    ]),
];
// The crate around the lining, of pale wood: its rim, the boards of its front, and straw behind them.
const crate = [
    at(RIM_WIDTH, RIM_WIDTH, clipped(rect(0, 0, 300, 240, 0, '#000'), straw())),
    [0, CRATE_WIDTH - 9].map(x => rect(x, 0, 9, 246, 3, linearAt(x, 0, x + 9, 0, ...PINE))),
    rect(0, 0, CRATE_WIDTH, 9, 3, down(...PINE)),
    rect(3, 240, CRATE_WIDTH - 6, 38, 2, '#4a2414'),
    frontBoard(238, 19),
    frontBoard(260, 19),
];

export const AddUpAssets = {
    bg: orchard(),
    texture_board: picture(300, 240, lining),
    crate: picture(CRATE_WIDTH, 280, crate),
    basket: picture(320, 260, basket),
    cart: picture(352, 114, cart, { density: 1 }),
    ...series('item', FRUITS, fruit, 0),
};
