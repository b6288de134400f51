import {
    across,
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
    random,
    rect,
    series,
    shadowed,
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

// A birch in autumn: white bark, golden leaves.
const birch = (_, i) => {
    const chance = random(31 + i),
        lean = [-3, 2, 0, 4][i],
        gold = ['#f0b030', '#f3c23c', '#e89a2c', '#e8b43a'][i];
    const leaves = (x, y, size, tone) =>
        place(
            { x, y, scale: size / 100 },
            path(
                crown(chance),
                radial(0.34, 0.24, 0.85, lighter(tone, 0.5), `${tone} 52%`, darker(tone, 0.3)),
            ),
        );
    return picture(120, 120, [
        oval(64, 111, 30, 6, halo('#0b2438c0', '#0b243800'), { opacity: 0.55 }),
        path(`M54 112L${57 + lean} 52H${63 + lean}L67 112z`, linearAt(52, 0, 68, 0, '#fffdf2', '#d9d6c8')),
        line(`M56 100h5M62 92h4M57 84h4M62 76h3`, '#3a3a40', 2.4),
        shadowed(
            { x: 2, y: 3, blur: 2, alpha: 0.25 },
            leaves(44 + lean, 57, 28, darker(gold, 0.08)),
            leaves(78 + lean, 55, 27, darker(gold, 0.12)),
            leaves(61 + lean, 39, 31, gold),
        ),
    ]);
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
    rect(0, 0, 1280, 960, 0, radial(0.3, 0.36, 0.62, '#ffffffa0', '#ffffff38 38%', '#ffffff00')),
    rect(0, 0, 1280, 960, 0, across('#067a9000', '#067a9000 40%', '#067a9070')),
    rect(0, 0, 1280, 960, 0, down('#066a8290', '#066a8200 32%', '#066a8200 68%', '#066a8290')),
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
    ...series('tree', [0, 1, 2, 3], birch),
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
