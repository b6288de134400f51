import {
    coat,
    figure,
    glow,
    ground,
    line,
    linearAt,
    oval,
    paving,
    picture,
    random,
    rect,
    scene,
    series,
    wideBackground,
} from '#workshop';

const TILE = 128;

// A bed of warm sand in a clay border.
const bed = () => {
    const chance = random(8);
    const crumbs = Array.from({ length: 34 }, () =>
        oval(
            chance.between(20, 108),
            chance.between(20, 108),
            chance.between(2, 5),
            chance.between(1.5, 3),
            '#b07a3c',
            { opacity: 0.4 },
        ),
    );
    return [
        rect(0, 0, TILE, TILE, 18, '#8f4928'),
        rect(
            1.5,
            1.5,
            TILE - 3,
            TILE - 3,
            17,
            linearAt(0, 0, TILE, TILE, '#f7b88f', '#dd875a 50%', '#b9623a'),
        ),
        rect(10, 10, TILE - 20, TILE - 20, 12, linearAt(0, 10, 0, 118, '#b98448', '#e6bd80 20%', '#f2d29a')),
        crumbs,
        line('M14 112Q64 117 114 112', '#fff0c8', 3, { opacity: 0.6 }),
    ];
};

// All stand on the lower edge, 100 wide. Their colours are deep, for one sees the sand through those not yet joined.
const flower = ([name, size, height, options, sinks = 0]) =>
    picture(100, height, [
        ground(50, height - 5, 30, 6),
        figure(name, { x: 50 - size / 2, y: height - size - 1 + sinks, size, ...options }),
    ]);
// In place of their pinks.
const DEEP_TULIP = { '#f387ab': '#ee3f8c', '#eb4e9d': '#c4186c', '#ea4e9c': '#c4186c' };
const BLUE_LOTUS = {
    '#fd7d84': '#1f5fd0',
    '#fe848a': '#2a6fdc',
    '#fda8a7': '#3f8aee',
    '#fea8a7': '#4a94f2',
    '#ffc5ac': '#86c0ff',
    '#fed1b1': '#a4d2ff',
};

// Cool flags, on which clay and flowers glow.
const terrace = wideBackground(
    [paving({ tone: '#66acc4', second: '#5b9fb8', side: 160 }), glow(330, 240, 620, '#c8fbff', 0.6)],
    // Out of the beds' reach.
    scene('potted-plant -74 830 130, ~potted-plant 1354 830 130', {
        matrix: coat(0.62, 0.72, 0.74),
        light: 0.3,
    }),
);

export const VezuvavoAssets = {
    bg: terrace,
    tile_ground: picture(TILE, TILE, bed(), { edge: 'repeat' }),
    ...series(
        'flower',
        [
            ['tulip', 130, 134, { colours: DEEP_TULIP }],
            ['lotus', 104, 106, { colours: BLUE_LOTUS, matrix: coat(0.8, 1, 1.15) }, 14],
            ['sunflower', 134, 140],
            ['rose', 112, 114],
            ['hyacinth', 118, 120, { colours: { '#7350d3': '#5528c4', '#ab7cf7': '#8b4cf0' } }],
        ],
        flower,
        0,
    ),
};
