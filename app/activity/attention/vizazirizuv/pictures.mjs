import {
    SHADE,
    across,
    blurred,
    clip,
    crown,
    disc,
    down,
    explosion,
    figure,
    halo,
    lighter,
    line,
    mix,
    oval,
    path,
    picture,
    place,
    radial,
    random,
    rect,
    series,
} from '#workshop';

const WATER = '#1cf4ce';

// Water that foams along a hull, from x to x.
const foam = (from, to, y) => [
    path(
        `M${from} ${y}Q${(from + to) / 2} ${y + 13} ${to} ${y}Q${(from + to) / 2} ${y + 5} ${from} ${y}z`,
        '#ffffff',
        { opacity: 0.85 },
    ),
    line(`M${from + 8} ${y + 6}Q${(from + to) / 2} ${y + 15} ${to - 8} ${y + 6}`, '#0aa98f', 2.5, {
        opacity: 0.4,
    }),
];

// A boat of the set, cut to its own size: the options say where in it the drawing lies.
const boat = (width, height, name, options) =>
    picture(width, height, [
        figure(name, { size: 140, depth: 0.3, ...options }),
        foam(4, width - 4, height - 14),
    ]);

// The grassy bank, its edge below; seamless sideways.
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
    // Round, since they are seen upside down, too.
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

// A tree in autumn from above, `r` units to all sides: rings of leaves round its top, each as bright as it lies towards the
// sun.
const SIDE = 172;
const treetop = ([gold, r], i) => {
    const chance = random(31 + i),
        middle = SIDE / 2 - 8;
    const leaves = (far, angle, size) => {
        const [x, y] = [Math.cos(angle) * far * r, Math.sin(angle) * far * r],
            sunny = -(x + y) / r / 1.3,
            tone = sunny > 0 ? lighter(gold, sunny * 0.34) : mix(gold, '#7a2c1c', -sunny * 0.5);
        return place(
            { x: middle + x, y: middle + y, scale: (size * r) / 100 },
            path(
                crown(chance),
                radial(0.34, 0.28, 0.8, lighter(tone, 0.26), `${tone} 50%`, mix(tone, '#7a2c1c', 0.42)),
            ),
        );
    };
    const ring = (count, far, size) => {
        const start = chance.between(0, 6.28);
        return Array.from({ length: count }, (_, i) =>
            leaves(far, start + ((i + chance.between(-0.2, 0.2)) / count) * 2 * Math.PI, size),
        );
    };
    return picture(
        SIDE,
        SIDE,
        [
            blurred(7, disc(middle + 14, middle + 18, r * 0.92, SHADE, { opacity: 0.5 })),
            disc(middle, middle, r * 0.8, mix(gold, '#7a2c1c', 0.5)),
            ring(11, 0.72, 0.32),
            ring(7, 0.4, 0.36),
            leaves(0.06, 3.9, 0.36),
        ],
        { density: 1.2 },
    );
};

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

// The sun on the water, and shade where it runs along the banks.
const light = () => [
    rect(0, 0, 1280, 960, 0, radial(0.3, 0.36, 0.62, '#e4ffeca0', '#c8ffe838 38%', '#c8ffe800')),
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
    water_light: picture(1280, 960, light(), { density: 0.5 }),
    ripples: picture(960, 480, ripples(), { edge: 'repeat' }),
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
    hero_boat: boat(140, 74, 'speedboat', { y: -57, mirror: true }),
    ...series(
        'enemy',
        [
            [140, 82, 'motor-boat', { y: -54 }],
            [140, 88, 'canoe', { y: -28 }],
            [140, 74, 'speedboat', { y: -57, hue: 170 }],
            [104, 90, 'passenger-ship', { x: 2, y: -14, size: 100 }],
            [96, 90, 'sailboat', { x: 0, y: -10, size: 96 }],
        ],
        options => boat(...options),
    ),
    ...clip('explode', 14, time => picture(190, 190, explosion(95, 95, 92, time))),
    particle: picture(32, 32, disc(16, 16, 15, halo('#ffffff', '#ffffffc0 50%', '#ffffff00'))),
};
