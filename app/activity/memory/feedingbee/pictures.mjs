import {
    SHADE,
    at,
    blurred,
    clip,
    clipped,
    crown,
    disc,
    faded,
    flowerHead,
    lawn,
    line,
    linearAt,
    mix,
    oval,
    path,
    picture,
    place,
    radialAt,
    random,
    reuse,
    series,
    shadowed,
    table,
    tonesOf,
    wave,
    wideBackground,
    wideRect,
} from '#workshop';

const ABDOMEN = 'M4 42C10 26 24 20 38 21C52 22 60 31 60 42C60 53 52 62 38 63C24 64 10 58 4 42z';
const wing = (side, spread) =>
    place(
        { x: 55, y: 42 + side * 8, turn: side * spread, scale: [1, side] },
        path(
            'M0 0C-4 14 -18 33 -33 33C-45 31 -40 15 -28 8C-18 2 -8 0 0 0z',
            linearAt(0, 0, -34, 30, '#ffffffd8', '#d5ecfbd8'),
        ),
        path(
            'M3 0C10 10 10 30 0 35C-13 37 -14 20 -9 11C-6 4 -2 0 3 0z',
            linearAt(0, 0, 0, 35, '#ffffffec', '#d5ecfbe4'),
        ),
        line('M1 3C2 14 0 24 -3 30M-3 3C-12 10 -22 18 -31 26', '#8fb8d2', 1.2, { opacity: 0.7 }),
    );
// A bee that faces right. The game rotates it to all angles, so it is lit evenly.
const bee = wingAngle => [
    line('M66 34Q72 29 75 23M66 50Q72 55 75 61M52 34L49 25M52 50L49 59', '#3b2418', 3),
    path('M8 42L0 42', 'none', { stroke: '#3b2418', 'stroke-width': 3.4, 'stroke-linecap': 'round' }),
    path(ABDOMEN, radialAt(36, 42, 34, '#fff08a', '#ffcf24 45%', '#f0a010 85%', '#c97a08')),
    clipped(
        path(ABDOMEN, '#000'),
        [12, 26, 40].map(x =>
            path(`M${x} 16Q${x + 7} 42 ${x} 68H${x + 7}Q${x + 14} 42 ${x + 7} 16z`, '#40261a'),
        ),
    ),
    disc(60, 42, 14.5, radialAt(60, 42, 15, '#ffe08a', '#f4ae2c 55%', '#b86d12')),
    line('M84 37Q92 32 93 25M84 47Q92 52 93 59', '#3b2418', 2.6),
    disc(77, 42, 12.4, radialAt(77, 42, 13, '#7a5038', '#4a2c1e 60%', '#2c1810')),
    [-1, 1].map(side => [
        disc(81, 42 + side * 6.4, 4.4, '#fffbe8'),
        disc(82.6, 42 + side * 6.4, 2.3, '#1a1014'),
    ]),
    [-1, 1].map(side => wing(side, wingAngle)),
];

const fruit = colour => [
    disc(1.5, 2.5, 9, SHADE, { opacity: 0.3 }),
    disc(0, 0, 8.6, radialAt(-3, -3, 12, ...tonesOf(colour))),
];

// A tree's leaves in three layers, around (0, 0) and some 240 wide. The sun makes the green yellowish, not white.
const foliage = (green, chance) => {
    const [outer, middle, inner] = [crown(chance), crown(chance), crown(chance)];
    const sunlit = amount => mix(green, '#eaff4a', amount);
    const shaded = amount => mix(green, '#00401e', amount);
    const leafGradient = radialAt(-40, -44, 150, sunlit(0.74), `${sunlit(0.24)} 45%`, shaded(0.3));
    return [
        path(outer, radialAt(-40, -44, 160, sunlit(0.12), `${shaded(0.25)} 55%`, shaded(0.7))),
        place({ x: 3, y: 6, scale: 0.81 }, path(middle, SHADE, { opacity: 0.28 })),
        place({ x: -5, y: -7, scale: 0.78 }, path(middle, leafGradient)),
        place({ x: -8, y: -9, scale: 0.48 }, path(inner, SHADE, { opacity: 0.2 })),
        place({ x: -14, y: -18, scale: 0.44 }, path(inner, leafGradient)),
    ];
};
const shadowOf = (x, y, size) =>
    blurred(8, disc(x + size * 0.2, y + size * 0.28, size, '#06301e', { opacity: 0.55 }));

// A tree from above. Its fruits or blossoms, if any, tell it apart from other trees.
const tree = ([green, fruitOrBlossom], seed) => {
    const chance = random(seed + 31);
    const spots = Array.from({ length: 13 }, (_, i) => {
        const [angle, radius] = [i * 2.4, 22 + 62 * Math.sqrt((i + 0.5) / 13)];
        return at(
            +(Math.cos(angle) * radius).toFixed(1),
            +(Math.sin(angle) * radius).toFixed(1),
            place({ turn: i * 50 }, fruitOrBlossom),
        );
    });
    return picture(280, 280, [
        shadowOf(132, 130, 106),
        place({ x: 134, y: 132, scale: 1.18 }, foliage(green, chance), spots),
    ]);
};

// Bushes at the edge of the lawn. `places` lists the x, y and size of each.
const hedge = places =>
    table(places).map(([x, y, size], i) => [
        shadowOf(x, y, size),
        place({ x, y, scale: size / 100 }, foliage(['#1f7a36', '#2c8a34', '#176a40'][i % 3], random(i + 5))),
    ]);

// Flagstones across the lawn, from edge to edge.
const steppingStones = () => {
    const chance = random(9);
    const flagstone = (outline, paint) =>
        path(outline, paint, { stroke: paint, 'stroke-width': 26, 'stroke-linejoin': 'round' });
    return Array.from({ length: 13 }, (_, i) => {
        const corners = Array.from({ length: 5 }, (_, corner) => {
            const turn = i * 0.7 + corner * 1.257 + chance.between(-0.2, 0.2);
            return [Math.cos(turn) * 48, Math.sin(turn) * 34].map(Math.round);
        });
        const outline = `M${corners.join('L')}z`;
        return at(
            -170 + i * 137,
            Math.round(520 + 46 * Math.sin(i * 0.8) + (i % 2 ? 20 : -20)),
            at(4, 10, faded(0.5, flagstone(outline, '#0c4a20'))),
            at(0, 3, flagstone(outline, '#9c8450')),
            at(0, -2, flagstone(outline, linearAt(-50, -40, 50, 44, '#f6eabc', '#e0cc92 45%', '#c4ac70'))),
        );
    });
};

// A round bed in full blossom, within a border of pebbles.
const flowerBed = (x, y, rx, ry, seed) => {
    const chance = random(seed);
    const flowerKinds = ['#fffbe8', '#ff86b0', '#ffd86b', '#b08cf0', '#ff7a5a'].map(colour =>
        reuse(
            disc(2, 4, 11, SHADE, { opacity: 0.28 }),
            flowerHead(5, colour, colour === '#ffd86b' ? '#e8902a' : '#ffc93c'),
        ),
    );
    const pointInBed = (reach, turn) => [
        +(Math.cos(turn) * rx * reach).toFixed(1),
        +(Math.sin(turn) * ry * reach).toFixed(1),
    ];
    const pebbleCount = Math.round((rx + ry) / 9);
    return place(
        { x, y },
        blurred(7, oval(8, 14, rx + 6, ry + 6, SHADE, { opacity: 0.4 })),
        oval(0, 0, rx, ry, '#2c6a30'),
        Array.from({ length: pebbleCount }, (_, i) => {
            const [px, py] = pointInBed(1, (i * 2 * Math.PI) / pebbleCount);
            return [
                oval(px + 2, py + 5, 14.5, 12.5, SHADE, { opacity: 0.3 }),
                oval(px, py, 14.5, 12.5, chance.pick(['#efe6d2', '#e2d6bd', '#d8cdb8'])),
                oval(px - 4, py - 4, 6, 4, '#ffffff', { opacity: 0.6 }),
            ];
        }),
        // The flowers lie in a spiral like the seeds of a sunflower, which spaces them evenly.
        Array.from({ length: 15 }, (_, i) => {
            const [fx, fy] = pointInBed(0.78 * Math.sqrt((i + 0.5) / 15), i * 2.4);
            return [
                place(
                    { x: fx + 7, y: fy + 6, turn: i * 70 },
                    oval(0, 0, 24, 9, i % 2 ? '#3f9a3a' : '#6cc04a'),
                ),
                place(
                    { x: fx, y: fy, turn: i * 50, scale: chance.between(1.6, 1.9) },
                    flowerKinds[(i + Math.floor(i / 5)) % flowerKinds.length],
                ),
            ];
        }),
    );
};

// A beehive of straw. The game puts the clock on its front.
const HIVE_OUTLINE = 'M5 172V74C5 30 32 3 68 3C104 3 131 30 131 74V172z';
const hive = [
    path(HIVE_OUTLINE, linearAt(0, 0, 136, 0, '#ffe48a', '#ffd05a 45%', '#d98a24')),
    clipped(
        path(HIVE_OUTLINE, '#000'),
        [0, 24, 48, 72, 96, 120, 144, 168].map(y => [
            line(`M0 ${y}Q68 ${y + 12} 136 ${y}`, '#a8601a', 4, { opacity: 0.7 }),
            line(`M0 ${y + 5}Q68 ${y + 17} 136 ${y + 5}`, '#fff4b8', 4, { opacity: 0.7 }),
        ]),
    ),
];

export const FeedingBeeAssets = {
    // The flower beds lie in the side margins, which only a long phone shows.
    garden: wideBackground(
        lawn({ corners: '', tone: '#5cb82c', seed: 6 }),
        wideRect(radialAt(600, 440, 940, '#fff45a70', '#d8f03a38 40%', '#1a7a2c20 62%', '#04401cc0')),
        steppingStones(),
        hedge(
            '-150 130 90, -40 60 100, -190 420 70, -120 700 84, -180 820 100, -60 880 110, 60 960 90, ' +
                '1440 110 100, 1330 60 90, 1480 300 80, 1420 640 90, 1340 900 100, 1460 850 110, 1240 980 90',
        ),
        flowerBed(-70, 270, 56, 92, 3),
        flowerBed(1350, 716, 56, 96, 8),
    ),
    ...series(
        'tree',
        [
            ['#2f9e2e', fruit('#f03a24')],
            ['#5cb82a', place({ scale: 1.1 }, flowerHead(5, '#ff86b0', '#ffe27a'))],
            ['#1c9a50', flowerHead(5, '#fffbe8')],
            ['#8ccc1e', ''],
            ['#249a38', fruit('#ff9a2a')],
        ],
        tree,
    ),
    ...clip('bee', 4, time =>
        picture(132, 132, place({ x: 7, y: 14, scale: 1.23 }, bee(-4 + 14 * wave(time)))),
    ),
    shadow: picture(
        118,
        104,
        blurred(4, oval(52, 52, 40, 21, SHADE), oval(61, 52, 15, 42, SHADE, { opacity: 0.5 })),
    ),
    icon_flower: picture(
        64,
        64,
        shadowed(
            { x: 1.5, y: 3, blur: 2, alpha: 0.4 },
            [0, 72, 144, 216, 288].map(turn =>
                place(
                    { x: 32, y: 31, turn },
                    oval(0, -16, 11.5, 14, linearAt(0, -30, 0, 0, '#ffb3cd', '#ff86b0 50%', '#e0457f')),
                ),
            ),
            disc(32, 31, 8.6, radialAt(30, 28, 12, '#fff3a0', '#ffd02f 50%', '#f39a12')),
        ),
    ),
    icon_timer: picture(136, 172, hive),
};
