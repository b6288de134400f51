import {
    SHADE,
    at,
    blurred,
    clip,
    clipped,
    crown,
    darker,
    disc,
    lawn,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    random,
    reuse,
    series,
    shadowed,
    treetop,
    wideBackground,
} from '#workshop';

// It turns through all angles, so its light comes from no side. It looks to the right.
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
const bee = beat => [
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
    [-1, 1].map(side => wing(side, beat)),
];

// Crowns from above. What grows on them tells them apart.
const bloom = (colour, middle, size = 1) =>
    place(
        { scale: size },
        [0, 72, 144, 216, 288].map(turn => place({ turn }, oval(0, -7, 5, 7, colour))),
        disc(0, 0, 3.6, middle),
    );
const fruit = colour => [
    disc(1.5, 2.5, 9, SHADE, { opacity: 0.3 }),
    disc(0, 0, 8.6, radialAt(-3, -3, 12, lighter(colour, 0.5), `${colour} 50%`, darker(colour, 0.3))),
];
const tree = ([green, grown], seed) => {
    const chance = random(seed + 31),
        [outer, middle, inner] = [crown(chance), crown(chance), crown(chance)];
    const light = radialAt(-40, -44, 150, lighter(green, 0.46), `${green} 55%`, darker(green, 0.34));
    const spots = Array.from({ length: 13 }, (_, i) => {
        const [angle, far] = [i * 2.4, 22 + 62 * Math.sqrt((i + 0.5) / 13)];
        return at(
            +(Math.cos(angle) * far).toFixed(1),
            +(Math.sin(angle) * far).toFixed(1),
            place({ turn: i * 50 }, grown),
        );
    });
    return picture(280, 280, [
        at(152, 160, blurred(7, path(outer, SHADE, { opacity: 0.42 }))),
        place({ x: 134, y: 132, scale: 1.18 }, [
            path(outer, radialAt(-40, -44, 160, green, `${darker(green, 0.16)} 55%`, darker(green, 0.46))),
            place({ x: 3, y: 5, scale: 0.8 }, path(middle, SHADE, { opacity: 0.2 })),
            place({ x: -5, y: -7, scale: 0.78 }, path(middle, light)),
            place({ x: -8, y: -11, scale: 0.47 }, path(inner, SHADE, { opacity: 0.14 })),
            place({ x: -14, y: -18, scale: 0.44 }, path(inner, light)),
            spots,
        ]),
    ]);
};

const GRASS = '#58a934';
const bush = (x, y, size, seed) => [
    blurred(8, disc(x + size * 0.16, y + size * 0.24, size, SHADE, { opacity: 0.34 })),
    place({ x, y, scale: size / 100 }, treetop(random(seed), GRASS)),
];

// A round bed in full blossom, within a border of pebbles.
const flowerBed = (x, y, rx, ry, seed) => {
    const chance = random(seed);
    const kinds = ['#fffbe8', '#ff86b0', '#ffd86b', '#b08cf0', '#ff7a5a'].map(colour =>
        reuse(
            disc(2, 4, 11, SHADE, { opacity: 0.28 }),
            bloom(colour, colour === '#ffd86b' ? '#e8902a' : '#ffc93c'),
        ),
    );
    const within = (reach, turn) => [
        +(Math.cos(turn) * rx * reach).toFixed(1),
        +(Math.sin(turn) * ry * reach).toFixed(1),
    ];
    const noPebbles = Math.round((rx + ry) / 7);
    return place(
        { x, y },
        blurred(7, oval(8, 14, rx + 6, ry + 6, SHADE, { opacity: 0.4 })),
        oval(0, 0, rx, ry, '#2c6a30'),
        Array.from({ length: noPebbles }, (_, i) => {
            const [px, py] = within(1, (i * 2 * Math.PI) / noPebbles);
            return [
                oval(px + 2, py + 4, 11.5, 10, SHADE, { opacity: 0.3 }),
                oval(px, py, 11.5, 10, chance.pick(['#efe6d2', '#e2d6bd', '#d8cdb8'])),
                oval(px - 3, py - 3, 4.5, 3, '#ffffff', { opacity: 0.6 }),
            ];
        }),
        // In a spiral, as seeds lie in a sunflower, so that they keep their distance.
        Array.from({ length: 38 }, (_, i) => {
            const [fx, fy] = within(0.84 * Math.sqrt((i + 0.5) / 38), i * 2.4);
            return [
                place(
                    { x: fx + 7, y: fy + 6, turn: i * 70 },
                    oval(0, 0, 15, 6, i % 2 ? '#3f9a3a' : '#5fb84a'),
                ),
                place(
                    { x: fx, y: fy, turn: i * 50, scale: chance.between(1, 1.3) },
                    kinds[(i + Math.floor(i / 5)) % kinds.length],
                ),
            ];
        }),
    );
};

// A skep with the clock in its front, white for the code to colour.
const skep = [
    path(
        'M5 172V74C5 30 32 3 68 3C104 3 131 30 131 74V172z',
        linearAt(0, 0, 136, 0, '#ffffff', '#f6f6f6 55%', '#b9b9b9'),
    ),
    clipped(
        path('M5 172V74C5 30 32 3 68 3C104 3 131 30 131 74V172z', '#000'),
        [24, 46, 68, 90, 112, 134, 156].map(y => [
            line(`M0 ${y}Q68 ${y + 12} 136 ${y}`, '#8d8d8d', 2.6, { opacity: 0.55 }),
            line(`M0 ${y + 3}Q68 ${y + 15} 136 ${y + 3}`, '#ffffff', 2.2, { opacity: 0.8 }),
        ]),
    ),
];

export const FeedingBeeAssets = {
    garden: wideBackground(
        lawn({ corners: '', tone: GRASS, seed: 6 }),
        flowerBed(-28, 262, 102, 98, 3),
        flowerBed(1316, 716, 94, 100, 8),
        bush(-52, 612, 76, 1),
        bush(-84, 712, 48, 2),
        bush(1336, 320, 74, 3),
    ),
    ...series(
        'tree',
        [
            ['#3f9a3a', fruit('#e2432c')],
            ['#5aa836', bloom('#ff86b0', '#ffe27a', 1.1)],
            ['#2f8a4e', bloom('#fffbe8', '#ffc93c', 0.95)],
            ['#79b53a', ''],
            ['#38913f', fruit('#ff9a2a')],
        ],
        tree,
    ),
    ...clip('bee', 4, time => picture(108, 108, at(6, 12, bee(-4 + 14 * Math.sin(time * 2 * Math.PI))))),
    shadow: picture(
        96,
        84,
        blurred(4, oval(42, 42, 32, 17, SHADE), oval(50, 42, 12, 34, SHADE, { opacity: 0.5 })),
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
    icon_timer: picture(136, 172, skep),
};
