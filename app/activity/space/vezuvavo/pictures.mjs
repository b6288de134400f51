import {
    figure,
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
            '#3e2416',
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
        rect(10, 10, TILE - 20, TILE - 20, 12, linearAt(0, 10, 0, 118, '#4a2b1b', '#6d452d 22%', '#7d5336')),
        crumbs,
        line('M14 112Q64 117 114 112', '#a9764f', 3, { opacity: 0.6 }),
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

export const VezuvavoAssets = {
    bg: picture(1280, 960, [
        paving({ tone: '#d0794c', second: '#c46e44', side: 160 }),
        scene('potted-plant 1214 372 150, ~potted-plant 66 834 150, potted-plant 1214 834 130'),
    ]),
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
