import {
    blurred,
    darker,
    disc,
    figure,
    flowerHead,
    footShadow,
    halo,
    lighter,
    line,
    linearAt,
    oval,
    path,
    paving,
    picture,
    place,
    radialAt,
    random,
    rect,
    series,
    shadowed,
    slant,
    table,
    wideBackground,
} from '#workshop';

const TILE_SIZE = 128;

// A planter of terracotta from above, with soil that is lit from the upper left.
const bed = () => {
    const chance = random(8);
    const crumbs = Array.from({ length: 9 }, () => {
        const [x, y, size] = [chance.between(26, 102), chance.between(30, 102), chance.between(4, 7)];
        return [oval(x + 1, y + 2, size, size * 0.7, '#4a2413'), oval(x, y, size, size * 0.7, '#d07a3c')];
    });
    return [
        rect(0, 0, TILE_SIZE, TILE_SIZE, 20, '#7c2f14'),
        rect(
            1,
            1,
            TILE_SIZE - 2,
            TILE_SIZE - 8,
            19,
            linearAt(0, 0, TILE_SIZE, TILE_SIZE, '#ffb27a', '#f0824a 45%', '#cf5a2a'),
        ),
        rect(12, 11, TILE_SIZE - 24, TILE_SIZE - 28, 12, '#5a2a16'),
        rect(
            12,
            16,
            TILE_SIZE - 24,
            TILE_SIZE - 33,
            12,
            linearAt(0, 10, 60, 118, '#8a3e18', '#a85526 50%', '#c46a32'),
        ),
        crumbs,
    ];
};

// Light behind the flowers of a pair, which are half-transparent until they are joined.
const spotlight = oval(64, 74, 60, 74, halo('#fff6d0', '#ffe9a0 50%', '#ffcf6ac0 75%', '#ffa84a00'));

// A colour matrix that makes the pale figures more vivid.
const VIVID_MATRIX = '1.3 -.2 -.1 0 0 -.1 1.2 -.1 0 0 -.1 -.2 1.3 0 0 0 0 0 1 0';

// A flower that stands on the lower edge of its picture.
const flower = ([name, size, height, options, sinkDepth = 0]) =>
    picture(120, height, [
        footShadow(60, height - 9, 36, 8, 0.8),
        figure(name, {
            x: 60 - size / 2,
            y: height - size - 5 + sinkDepth,
            size,
            light: 0.5,
            depth: 0.3,
            edge: 0.7,
            matrix: VIVID_MATRIX,
            ...options,
        }),
    ]);

// Colours that replace the pinks of the figures.
const DEEP_TULIP = { '#f387ab': '#ee3f8c', '#eb4e9d': '#c4186c', '#ea4e9c': '#c4186c' };
const BLUE_LOTUS = {
    '#fd7d84': '#1f5fd0',
    '#fe848a': '#2a6fdc',
    '#fda8a7': '#3f8aee',
    '#fea8a7': '#4a94f2',
    '#ffc5ac': '#86c0ff',
    '#fed1b1': '#a4d2ff',
};

const FLOWERS = [
    ['tulip', 130, 134, { colours: DEEP_TULIP }],
    ['lotus', 104, 106, { colours: BLUE_LOTUS }, 14],
    ['sunflower', 134, 140],
    ['rose', 112, 114],
    ['hyacinth', 118, 120, { colours: { '#7350d3': '#5528c4', '#ab7cf7': '#8b4cf0' } }],
];

// A pot of terracotta from above, and what grows in it.
const pot = (x, y, ...plant) =>
    place(
        { x, y },
        blurred(6, disc(12, 16, 58, '#04243c', { opacity: 0.6 })),
        disc(0, 0, 58, slant('#ffc898', '#ee7c46 50%', '#9c3c1a')),
        disc(0, 0, 47, '#5a2a16'),
        plant,
    );
// Rings of leaves around (0, 0).
const rosette = (leaf, ...rings) =>
    rings.map(([count, size, tone]) =>
        Array.from({ length: count }, (_, i) =>
            place(
                { turn: (i * 360) / count + size * 90, scale: size },
                path(leaf, linearAt(0, 0, 0, -62, darker(tone, 0.45), lighter(tone, 0.15))),
                line('M0 -8V-54', lighter(tone, 0.4), 2, { opacity: 0.7 }),
            ),
        ),
    );
const BROAD_LEAF = 'M0 0C-24 -18 -20 -46 0 -62C20 -46 24 -18 0 0z';
const SLENDER_LEAF = 'M0 0C-12 -20 -10 -46 0 -62C10 -46 12 -20 0 0z';
const fern = rosette(SLENDER_LEAF, [9, 0.94, '#2f8f4a'], [7, 0.74, '#4fb04e'], [5, 0.5, '#8fd45c']);
const blossoms = (colour, heartColour) => [
    rosette(BROAD_LEAF, [7, 0.9, '#2f8a48']),
    table('-24 -16 1.7, 20 -24 1.6, 26 18 1.7, -14 26 1.6, 2 0 1.8').map(([x, y, scale], i) =>
        place(
            { x, y, scale, turn: i * 25 },
            shadowed(
                { x: 1, y: 2, blur: 1.5, alpha: 0.45 },
                flowerHead(5, i % 2 ? colour : lighter(colour, 0.2), heartColour),
            ),
        ),
    ),
];

// A can of blue enamel from above, its spout to the lower right.
const wateringCan = shadowed(
    { x: 9, y: 13, blur: 6, alpha: 0.5 },
    line('M-40 -6C-74 -36 -36 -74 -6 -40', '#2f88cc', 13),
    line('M-42 -9C-71 -37 -37 -71 -9 -42', '#a4e0ff', 5),
    line('M24 24L62 62', '#2f88cc', 17),
    place({ x: 66, y: 66, turn: 45 }, oval(0, 0, 13, 25, slant('#ffe68a', '#e8a82a'))),
    disc(0, 0, 48, slant('#a4e0ff', '#3f9ad8 50%', '#125688')),
    disc(0, 0, 38, '#0c3c66'),
    place({ turn: -45 }, path('M-38 -8A39 39 0 1 0 38 -8z', slant('#7cc8f8', '#2f88cc'))),
);

const palmShadow = blurred(
    6,
    table('-62 330, -34 390, -8 410, 20 380, 48 350, 78 300').map(([turn, length]) =>
        place(
            { turn },
            path(`M0 0Q-40 ${length / 2} 0 ${length}Q40 ${length / 2} 0 0z`, '#04243c', { opacity: 0.42 }),
        ),
    ),
);

// Cool dark flagstones, on which terracotta and flowers glow. The pots and the watering can are in the side margins,
// where no bed hides them.
const terrace = wideBackground(
    [
        paving({ tone: '#2c7f9c', second: '#267390', side: 160 }),
        rect(0, 0, 1280, 960, 0, radialAt(420, 330, 1000, '#0f9cc870', '#0a4a7470 50%', '#062a44d0')),
    ],
    place({ x: -190, y: 90, turn: -50 }, palmShadow),
    place({ x: 1470, y: 90, turn: 50 }, palmShadow),
    pot(-70, 360, fern),
    pot(-70, 530, blossoms('#f0307c', '#ffe27a')),
    place({ x: -84, y: 700, scale: 0.9 }, wateringCan),
    pot(1350, 360, blossoms('#ffb01f', '#a8451a')),
    pot(1350, 530, fern),
    pot(1350, 700, blossoms('#ff7fb0', '#fff3b0')),
);

export const VezuvavoAssets = {
    bg: terrace,
    spotlight: picture(TILE_SIZE, 148, spotlight, { density: 0.5 }),
    tile_ground: picture(TILE_SIZE, TILE_SIZE, bed(), { edge: 'repeat' }),
    ...series('flower', FLOWERS, flower, 0),
};
