import {
    CLIFF_THINGS,
    EARTHEN_CLIFF,
    at,
    darker,
    disc,
    down,
    downAt,
    glow,
    lighter,
    line,
    linearAt,
    mix,
    path,
    picture,
    random,
    rect,
    rollingPiggy,
    fullRect,
} from '#workshop';

const RUNG_Y = Array.from({ length: 5 }, (_, i) => 50 + i * 27);
// Ropes run from rings in the rock through the rungs, and end in knots.
const ropeLadder = [
    [9, 53].map(x => [
        disc(x, 20, 8.5, 'none', { stroke: down('#f4f8fc', '#5c6875'), 'stroke-width': 4.5 }),
        line(`M${x} 24V170`, '#7a4a1c', 7),
        line(`M${x} 24V170`, '#f6d08a', 4, { 'stroke-dasharray': '4 5' }),
        disc(x, 171, 6.5, down('#f6d08a', '#a86a30')),
    ]),
    RUNG_Y.map(y => [
        rect(2, y + 4, 60, 12, 5, '#3a1c10', { opacity: 0.5 }),
        rect(0, y, 62, 12, 5, down('#ffd99a', '#d98a44 55%', '#8a4a20')),
        [9, 53].map(x => line(`M${x - 4} ${y + 2}L${x + 4} ${y + 10}`, '#fff0c0', 3.4)),
    ]),
];

// A cloud whose flat bottom is centred at (x, y).
const cloud = (x, y, size) => {
    const gradient = linearAt(
        x - 40 * size,
        y - 100 * size,
        x + 20 * size,
        y,
        '#ffffff',
        '#fff6e4 50%',
        '#9cc8ee',
    );
    return [
        rect(x - 120 * size, y - 52 * size, 240 * size, 52 * size, 26 * size, gradient),
        [
            [-56, 40, 38],
            [4, 64, 54],
            [62, 44, 38],
        ].map(([right, up, r]) => disc(x + right * size, y - up * size, r * size, gradient)),
    ];
};
const peak = (x, top, halfWidth) => [
    path(
        `M${x} ${top}L${x + halfWidth} 700H${x - halfWidth}z`,
        downAt(top, 700, '#fffbe8', '#a8d0f0 34%', '#5a9ad0 80%'),
    ),
    path(
        `M${x} ${top}L${x + halfWidth} 700H${x - halfWidth * 0.1}L${x + halfWidth * 0.12} ${top + 130}L${x - halfWidth * 0.04} ${top + 70}z`,
        downAt(top, 700, '#7ab0e0', '#2f6cae'),
    ),
];
const fir = (x, foot, height, tone) =>
    [0, 1, 2].map(i => {
        const top = foot - height + i * height * 0.24,
            halfWidth = height * (0.13 + i * 0.06);
        return path(
            `M${x} ${top}L${x + halfWidth} ${top + height * 0.42}H${x - halfWidth}z`,
            linearAt(
                x - halfWidth,
                0,
                x + halfWidth,
                0,
                lighter(tone, 0.32),
                `${tone} 50%`,
                darker(tone, 0.4),
            ),
        );
    });
const wood = (seed, foot, height, tone, count) => {
    const chance = random(seed);
    return Array.from({ length: count }, (_, i) =>
        fir(
            ((i + chance.between(0, 0.8)) * 1280) / count,
            foot + chance.between(-14, 14),
            height * chance.between(0.7, 1.15),
            tone,
        ),
    );
};
const alps = [
    fullRect(downAt(60, 700, '#0071bc', '#8dd7f7')),
    glow(430, 210, 460, '#c4f0ff', 0.8),
    disc(430, 210, 58, '#fffbe0'),
    cloud(850, 320, 0.95),
    cloud(470, 470, 0.6),
    peak(250, 430, 260),
    peak(1010, 400, 300),
    peak(760, 500, 210),
    path('M0 640Q200 560 420 640T820 650T1280 590V960H0z', downAt(580, 800, '#8ad05a', '#2f8a4a')),
    wood(3, 690, 76, '#2a8a5a', 26),
    path('M0 720Q300 650 640 716T1280 690V960H0z', downAt(670, 860, '#5ab04a', '#1c6a40')),
    wood(8, 800, 130, '#14604a', 17),
];

// The width of a wall: from the valley's edge to the end of the side margin on the longest phones.
const WALL_WIDTH = 264;
const boulders = seed => {
    const chance = random(seed),
        stones = [];
    for (let y = -30, height; y < 960; y += height) {
        height = chance.between(76, 124);
        for (let fromValley = 0, width; fromValley < WALL_WIDTH; fromValley += width) {
            width = chance.between(90, 150);
            const tone = chance.pick(['#a8623c', '#b87044', '#94543a']);
            stones.push({ fromValley, y, width, height, tone, isMossy: chance() < 0.55 });
        }
    }
    return stones;
};
const moss = (width, height) =>
    path(
        `M2 22Q2 0 24 0H${width - 24}Q${width - 2} 0 ${width - 2} 20q-9 16 -18 2q-10 22 -22 2q-9 12 -18 0L42 18q-10 26 -20 4q-10 14 -20 0z`,
        linearAt(0, 0, 0, height * 0.36, '#c0e04a', '#5a9a24'),
    );
const boulder = ({ width, height, isMossy }, colour, brightness) => [
    rect(
        2,
        2,
        width - 4,
        height - 4,
        24,
        linearAt(
            0,
            0,
            width * 0.6,
            height,
            lighter(colour, brightness),
            `${colour} 45%`,
            darker(colour, 0.45),
        ),
    ),
    line(`M22 6H${width - 26}`, '#ffe9c0', 4, { opacity: brightness }),
    isMossy ? moss(width, height) : '',
];
const wall = (seed, drawBoulder) =>
    picture(WALL_WIDTH, 960, [rect(0, 0, WALL_WIDTH, 960, 0, '#3a1c34'), boulders(seed).map(drawBoulder)], {
        density: 1,
    });
const shadyWall = wall(4, stone =>
    at(
        WALL_WIDTH - stone.fromValley - stone.width,
        stone.y,
        boulder(stone, mix(stone.tone, '#4a2a5a', 0.4), 0.2),
    ),
);
const sunnyWall = wall(9, stone => at(stone.fromValley, stone.y, boulder(stone, stone.tone, 0.4)));

export const PhysicsTestAssets = {
    ...EARTHEN_CLIFF,
    ...CLIFF_THINGS,
    alps: picture(1280, 960, alps, { density: 1 }),
    cliff_left: shadyWall,
    cliff_right: sunnyWall,
    piggy: picture(58, 58, rollingPiggy()),
    obstacle_ladder: picture(62, 178, ropeLadder),
};
