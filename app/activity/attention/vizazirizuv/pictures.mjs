import {
    LIGHT,
    SHADE,
    across,
    blurred,
    clip,
    crown,
    darker,
    disc,
    down,
    explosion,
    figure,
    halo,
    lighter,
    line,
    linearAt,
    mix,
    oval,
    path,
    picture,
    place,
    radial,
    radialAt,
    random,
    rect,
    series,
    shadowed,
    table,
    tonesOf,
    widened,
} from '#workshop';

const WATER = '#1cf4ce';

// The outline of a boat's hull around (0, 0), seen from above, its bow to the right. The higher `bluff`, the broader
// the bow.
const hull = (length, width, bluff = 0.5) => {
    const [halfLength, halfWidth] = [length / 2, width / 2],
        shoulderX = halfLength * (2 * bluff - 1);
    return (
        `M${-halfLength} ${-halfWidth * 0.8}Q${-halfLength * 0.4} ${-halfWidth} ${shoulderX} ${-halfWidth * 0.92}Q${halfLength * 0.78} ${-halfWidth * 0.6} ${halfLength} 0` +
        `Q${halfLength * 0.78} ${halfWidth * 0.6} ${shoulderX} ${halfWidth * 0.92}Q${-halfLength * 0.4} ${halfWidth} ${-halfLength} ${halfWidth * 0.8}Q${-halfLength * 1.06} 0 ${-halfLength} ${-halfWidth * 0.8}z`
    );
};
const litGradient = (width, colour) => linearAt(0, -width / 2, 0, width / 2, ...tonesOf(colour, 0.45, 0.25));
const floatingHull = (length, width, colour, bluff) => [
    place({ x: 3, y: 10 }, blurred(3, path(hull(length, width, bluff), '#04505e', { opacity: 0.6 }))),
    place({ y: 6 }, path(hull(length, width, bluff), darker(colour, 0.5))),
    path(hull(length, width, bluff), litGradient(width, colour)),
];
// The hat of somebody on board, seen from above.
const hat = (x, y, r, colour, band) => [
    disc(x + 1, y + 3, r, SHADE, { opacity: 0.4 }),
    disc(x, y, r, radialAt(x - r * 0.4, y - r * 0.5, r * 1.5, lighter(colour, 0.5), colour)),
    disc(x, y, r * 0.62, band),
    disc(x, y, r * 0.44, lighter(colour, 0.4)),
];
// The player's captain looks up from the wheel, so that one sees the face.
const captain = shadowed({ x: 2, y: 4, blur: 2, alpha: 0.6 }, figure('panda', { x: -48, y: -32, size: 62 }));

const racer = (colour, driver) => [
    floatingHull(134, 58, colour),
    path('M12 -4H60Q63 0 60 4H12z', LIGHT),
    rect(-50, -18, 60, 36, 13, LIGHT),
    rect(-47, -15, 54, 30, 11, '#6a2c24'),
    rect(-69, -10, 16, 20, 5, down('#8a9aa8', '#2c3a4a')),
    path('M8 -19Q28 0 8 19L0 16Q15 0 0 -16z', '#b8f2ff'),
    driver,
];
const cruiser = [
    floatingHull(132, 60, '#f4efe2', 0.6),
    path(hull(112, 46, 0.6), '#c98a4c'),
    rect(-46, -18, 58, 38, 9, '#1b4d72'),
    rect(-46, -21, 58, 36, 9, litGradient(36, '#2f86c8')),
    rect(-36, -12, 22, 18, 5, '#fffbe8', { opacity: 0.85 }),
    path('M14 -17Q30 0 14 15L20 17Q42 0 20 -19z', '#173a58'),
];
const canoe = [
    line('M-38 -34L-14 32M16 -34L40 32', '#7a4420', 4.5),
    line('M-38 -34L-35 -26M-14 32L-17 24M16 -34L19 -26M40 32L37 24', '#f3c27a', 11),
    floatingHull(136, 42, '#d07a3a', 0.42),
    path(hull(116, 29, 0.42), '#5a2c18'),
    hat(-28, 0, 15, '#f6d88a', '#d8402c'),
    hat(26, 0, 15, '#f6d88a', '#2a7ac0'),
];
const tug = [
    floatingHull(98, 66, '#d8402c', 0.66),
    path(hull(82, 50, 0.66), '#e8b878'),
    rect(-30, -15, 50, 36, 8, '#8a7a68'),
    rect(-30, -19, 50, 36, 8, litGradient(36, '#fffbe8')),
    rect(6, -14, 9, 26, 4, '#2a5a78'),
    disc(-11, 2, 11, '#7a1c14'),
    disc(-12, -2, 11, '#ffc53a'),
    disc(-12, -2, 6, '#2a1a20'),
];
const sailboat = [
    floatingHull(92, 38, '#2a6ab0', 0.45),
    path(hull(76, 25, 0.45), '#e8b878'),
    place(
        { x: 5, y: 9 },
        blurred(2.5, path('M20 -2Q-6 -38 -44 -40Q-30 -14 -42 12Q-8 12 20 -2z', SHADE, { opacity: 0.45 })),
    ),
    path(
        'M22 -4Q-6 -42 -44 -43Q-28 -16 -42 10Q-8 10 22 -4z',
        linearAt(-30, -40, -8, 10, '#ffffff', '#f6ead0'),
    ),
    path('M-6 -32Q-22 -41 -44 -43Q-38 -34 -36 -26Q-16 -26 -6 -32z', '#f1693c'),
    line('M22 -4Q-8 10 -42 10', '#7a4420', 4),
    disc(22, -4, 4.5, '#7a4420'),
];
const boat = (width, height, ...drawn) =>
    picture(width, height, place({ x: width / 2, y: height / 2 - 5 }, drawn));
const oncomingBoat = (width, height, ...drawn) => boat(width, height, place({ mirror: true }, drawn));

// The waves at a boat's bow, on the right, and behind its stern.
const wash = () => {
    const arm = side =>
        `M198 60Q176 ${60 + side * 30} 120 ${60 + side * 38}T6 ${60 + side * 56}Q60 ${60 + side * 34} 116 ${60 + side * 27}T198 60z`;
    return [
        path(arm(1) + arm(-1), across('#ffffff00', '#ffffff90 40%', '#ffffff')),
        path('M60 46Q30 60 60 74L4 70Q-4 60 4 50z', across('#ffffff00', '#ffffffb0')),
    ];
};

// The grassy bank, with the shore at its lower edge. It repeats seamlessly from left to right.
function soil() {
    const chance = random(12),
        WIDTH = 512;
    const waves = shift =>
        Array.from(
            { length: 8 },
            (_, i) => `Q${i * 64 + 32} ${(i % 2 ? 92 : 116) + shift} ${(i + 1) * 64} ${104 + shift}`,
        );
    const edge = shift => `M0 0V${104 + shift}${waves(shift).join('')}V0z`;
    const leaves = Array.from({ length: 90 }, () => {
        const [x, y] = [chance.between(8, WIDTH - 8), chance.between(4, 92)];
        return place(
            { x, y, turn: chance.between(0, 360), scale: chance.between(0.7, 1.2) },
            path('M-6 0Q0 -5 6 0Q0 5 -6 0z', chance.pick(['#f0b030', '#e08a2a', '#ffd15c', '#d9662a'])),
        );
    });
    const shoreY = x => 104 + 6 * Math.sin((x / 64) * Math.PI);
    const stones = [90, 109, 280, 392, 412].map((x, i) =>
        oval(x, shoreY(x) + 7, 12 - (i % 2) * 4, 7, down('#f4efe2', '#a9a79c')),
    );
    // Round, since the lower bank shows them upside down.
    const bushes = [24, 150, 176, 336, 466].map((x, i) =>
        place(
            { x, y: shoreY(x) - 8, scale: 0.15 + (i % 2) * 0.04 },
            path(crown(chance), halo('#d7d45c', '#9aa63a 60%', '#6d7f2a')),
        ),
    );
    const patches = Array.from({ length: 16 }, (_, i) =>
        oval(30 + i * 30, chance.between(8, 80), chance.between(14, 26), 8, i % 2 ? '#c8bf52' : '#8d9636', {
            opacity: 0.4,
        }),
    );
    return [
        path(edge(20), '#ffffff', { opacity: 0.35 }),
        path(edge(13), '#ffffff', { opacity: 0.8 }),
        path(edge(8), '#8a6136'),
        path(edge(0), down('#b9b04a', '#a5a83c 60%', '#8f9a34')),
        patches,
        leaves,
        stones,
        bushes,
    ];
}

const PICTURE_SIZE = 172;
// A tree in autumn from above, with the radius `r`: rings of leaves round its top, brighter towards the sun.
const treetop = ([colour, r], i) => {
    const chance = random(31 + i),
        middle = PICTURE_SIZE / 2 - 8;
    const leaves = (distance, angle, size) => {
        const [x, y] = [Math.cos(angle) * distance * r, Math.sin(angle) * distance * r],
            brightness = -(x + y) / r / 1.3,
            tone =
                brightness > 0
                    ? lighter(colour, brightness * 0.34)
                    : mix(colour, '#7a2c1c', -brightness * 0.5);
        return place(
            { x: middle + x, y: middle + y, scale: (size * r) / 100 },
            path(
                crown(chance),
                radial(0.34, 0.28, 0.8, lighter(tone, 0.26), `${tone} 50%`, mix(tone, '#7a2c1c', 0.42)),
            ),
        );
    };
    const ring = (count, distance, size) => {
        const start = chance.between(0, 6.28);
        return Array.from({ length: count }, (_, i) =>
            leaves(distance, start + ((i + chance.between(-0.2, 0.2)) / count) * 2 * Math.PI, size),
        );
    };
    return picture(
        PICTURE_SIZE,
        PICTURE_SIZE,
        [
            blurred(7, disc(middle + 14, middle + 18, r * 0.92, SHADE, { opacity: 0.5 })),
            disc(middle, middle, r * 0.8, mix(colour, '#7a2c1c', 0.5)),
            ring(11, 0.72, 0.32),
            ring(7, 0.4, 0.36),
            leaves(0.06, 3.9, 0.36),
        ],
        { density: 1.2 },
    );
};

// A boathouse on the bank with its jetty towards the water, which is below if `waterSide` is 1, above if it is -1.
const boathouse = waterSide => {
    const middle = PICTURE_SIZE / 2,
        towardsWater = y => middle + waterSide * y;
    const jetty = [0, 1, 2, 3, 4, 5, 6].map(i =>
        rect(64, towardsWater(18 + i * 10) - 4.5, 34, 9, 2, i % 2 ? '#d99a5c' : '#c98749'),
    );
    const ridgeY = middle - waterSide * 26;
    return picture(
        PICTURE_SIZE,
        PICTURE_SIZE,
        [
            shadowed(
                { x: 5, y: 7, blur: 4, alpha: 0.5 },
                rect(66, Math.min(towardsWater(8), towardsWater(82)), 30, 74, 3, '#7a4624'),
                jetty,
            ),
            place(
                { x: 124, y: towardsWater(66) },
                floatingHull(56, 24, '#f4efe2', 0.45),
                path(hull(44, 14, 0.45), '#8a4a24'),
                rect(-6, -7, 7, 14, 1, '#d99a5c'),
            ),
            shadowed(
                { x: 7, y: 10, blur: 5, alpha: 0.55 },
                rect(26, ridgeY - 34, 110, 34, 4, down('#f0704a', '#d84c30')),
                rect(26, ridgeY, 110, 34, 4, down('#b8382a', '#8a2420')),
            ),
            line(`M28 ${ridgeY}H134`, '#ffc09a', 5),
            line([-23, -12, 12, 23].map(y => `M30 ${ridgeY + y}H132`).join(''), '#6a1a1c', 2.5, {
                opacity: 0.4,
            }),
            rect(100, ridgeY - 30, 15, 15, 2, '#6a4a44'),
            rect(103, ridgeY - 27, 9, 9, 1, '#2a1a20'),
        ],
        { density: 1.4 },
    );
};

// Fallen leaves that drift among the ripples.
const driftingLeaves = table('70 90, 236 318, 330 196, 452 402, 560 128, 668 300, 812 214, 900 388').map(
    ([x, y], i) =>
        place(
            { x, y, turn: i * 53 },
            path('M-12 2Q0 -8 12 2Q0 12 -12 2z', '#04505e', { opacity: 0.35 }),
            path('M-12 0Q0 -10 12 0Q0 10 -12 0z', i % 2 ? '#ff9a2e' : '#ffc93c'),
            line('M-15 0H8', '#b8501c', 1.8),
        ),
);
const ripples = () => {
    const chance = random(3);
    return Array.from({ length: 70 }, (_, i) => {
        const x = 50 + ((i * 137) % 860),
            y = 12 + i * 6.6 + chance.between(-8, 8),
            size = chance.between(14, 40);
        return line(`M${x - size} ${y}q${size / 2} -5 ${size} 0t${size} 0`, '#ffffff', 2.6, {
            opacity: chance.between(0.2, 0.5),
        });
    });
};

// The sun on the water, and shade along the banks.
const light = () => [
    rect(0, 0, 1280, 960, 0, radial(0.3, 0.36, 0.62, '#f4ffc068', '#d8ffc828 40%', '#c8ffe800')),
    rect(0, 0, 1280, 960, 0, across('#067a9000', '#067a9000 40%', '#067a9070')),
    rect(
        0,
        0,
        1280,
        960,
        0,
        down(
            '#034058f4 8%',
            '#04607a9c 26%',
            '#04607a00 45%',
            '#04607a00 56%',
            '#04607a9c 76%',
            '#034058f4 94%',
        ),
    ),
];

export const VizaziRizuvAssets = {
    soil_texture: picture(512, 128, soil(), { edge: 'repeat' }),
    middle_stream: picture(
        256,
        16,
        [
            line('M0 8q32 -8 64 0t64 0t64 0t64 0', '#ffffff', 5, { opacity: 0.75 }),
            line('M0 13q32 -8 64 0t64 0t64 0t64 0', mix(WATER, '#0b6f8f', 0.5), 2, { opacity: 0.45 }),
        ],
        { edge: 'repeat' },
    ),
    water_light: picture(1680, 960, widened(960, light()), { density: 0.5 }),
    ripples: picture(960, 480, [ripples(), driftingLeaves], { edge: 'repeat' }),
    ...series(
        'tree',
        [
            ['#f3ae22', 64],
            ['#f08a24', 56],
            ['#f7c23a', 61],
            ['#dd5f2a', 53],
        ],
        treetop,
    ),
    hero_boat: boat(140, 74, racer('#f1552c', captain)),
    enemy_1: oncomingBoat(140, 82, cruiser),
    enemy_2: oncomingBoat(140, 88, canoe),
    enemy_3: oncomingBoat(140, 74, racer('#8a3ad0', hat(-16, 0, 13, '#ffffff', '#f1693c'))),
    enemy_4: oncomingBoat(104, 90, tug),
    enemy_5: oncomingBoat(96, 90, sailboat),
    wash: picture(204, 120, wash()),
    landing_upper: boathouse(1),
    landing_lower: boathouse(-1),
    ...clip('explode', 14, time => picture(190, 190, explosion(95, 95, 92, time))),
    particle: picture(32, 32, disc(16, 16, 15, halo('#ffffff', '#ffffffc0 50%', '#ffffff00'))),
};
