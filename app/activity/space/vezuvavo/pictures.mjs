import {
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

// A bed of dark earth in a clay border.
const bed = () => {
    const chance = random(8);
    const crumbs = Array.from({ length: 34 }, () =>
        oval(
            chance.between(20, 108),
            chance.between(20, 108),
            chance.between(2, 5),
            chance.between(1.5, 3),
            '#6a3814',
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
        rect(10, 10, TILE - 20, TILE - 20, 12, linearAt(0, 10, 0, 118, '#7a431c', '#a9642c 20%', '#c27a3a')),
        crumbs,
        line('M14 112Q64 117 114 112', '#e8ac68', 3, { opacity: 0.6 }),
    ];
};

// All stand on the lower edge, 100 wide.
const flower = ([name, size, height, options, sinks = 0]) =>
    picture(100, height, [
        ground(50, height - 5, 30, 6),
        figure(name, { x: 50 - size / 2, y: height - size - 1 + sinks, size, ...options }),
    ]);
// In place of its pinks.
const WHITE_LOTUS = {
    '#fd7d84': '#e8b9c4',
    '#fe848a': '#ecc3cc',
    '#fda8a7': '#f6e3e6',
    '#fea8a7': '#f8e8ea',
    '#ffc5ac': '#fff6f4',
    '#fed1b1': '#ffffff',
};

// Cool flags, on which clay and flowers glow.
const terrace = wideBackground(
    [paving({ tone: '#66acc4', second: '#5b9fb8', side: 160 }), glow(330, 240, 620, '#c8fbff', 0.6)],
    scene(
        '~potted-plant 270 836 150, potted-plant 126 842 264, potted-plant 1028 836 130, ~potted-plant 1160 842 250',
    ),
);

export const VezuvavoAssets = {
    bg: terrace,
    tile_ground: picture(TILE, TILE, bed(), { edge: 'repeat' }),
    ...series(
        'flower',
        [
            ['tulip', 130, 134],
            ['lotus', 104, 106, { colours: WHITE_LOTUS }, 14],
            ['sunflower', 134, 140],
            ['rose', 112, 114],
            ['hyacinth', 118, 120],
        ],
        flower,
        0,
    ),
};
