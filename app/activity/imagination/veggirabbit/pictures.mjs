import {
    SHADE,
    blurred,
    coat,
    down,
    faded,
    falling,
    field,
    figure,
    glow,
    ground,
    halo,
    line,
    oval,
    path,
    picture,
    place,
    random,
    rect,
    series,
    shadowed,
    slant,
    table,
    wideBackground,
} from '#workshop';

// None is green, which is the colour of what they are for.
const VEGGIES = ['tomato', 'carrot', 'eggplant', 'ear-of-corn', 'mushroom', 'garlic'];
const veggie = name =>
    picture(
        112,
        112,
        shadowed(
            { x: 3, y: 5, blur: 3, alpha: 0.5 },
            figure(name, { x: 7, y: 5, size: 98, colours: { '#ff521a': '#3f8fe0' } }), // the mushroom's cap
        ),
    );

const bed = (colour, ...drawn) => [
    rect(1, 1, 126, 126, 20, SHADE, { opacity: 0.35 }),
    rect(3, 3, 122, 122, 18, colour),
    drawn,
    rect(4.5, 4.5, 119, 119, 17, 'none', {
        stroke: down('#ffffff90', '#ffffff10 45%', `${SHADE}50`),
        'stroke-width': 3,
    }),
];
// Loose earth: crumbs, large and small, heaped up between three furrows.
const soil = (() => {
    const chance = random(4);
    const crumbs = Array.from({ length: 66 }, (_, i) => {
        const [x, y] = [chance.between(14, 114), 17 + (i % 4) * 31 + chance.between(-8, 8)],
            r = chance.between(2.2, 5.8);
        return [
            oval(x + 1, y + 2.4, r * 1.2, r * 0.95, '#3d2414', { opacity: 0.5 }),
            oval(x, y, r * 1.15, r * 0.88, chance.pick(['#a06c42', '#8e5c36', '#7f5030'])),
            oval(x - r * 0.3, y - r * 0.35, r * 0.5, r * 0.3, '#d8a878', { opacity: 0.5 }),
        ];
    });
    return [
        blurred(
            4,
            [33, 64, 95].map(y => line(`M20 ${y}q22 5 44 0t44 0`, '#3d2414', 12, { opacity: 0.5 })),
        ),
        faded(0.8, crumbs),
    ];
})();
const blade = (x, y, turn, size) =>
    place({ x, y, turn, scale: size }, path('M-4 0Q-5 -14 3 -24Q6 -12 4 0z', '#4fae1f'));
const sprouts = [
    rect(3, 3, 122, 122, 18, halo('#f6ffb0', '#f6ffb000')),
    table(
        '22 38 -14 1, 32 40 10 0.8, 96 34 -8 0.9, 106 36 16 1.1, 24 112 -10 1, 36 114 14 0.8, 100 110 -12 0.9, 110 112 12 1, 62 26 4 0.7, 64 120 -6 0.8',
    ).map(([x, y, turn, size]) => blade(x, y, turn, size)),
];

// It sits in the corner of the stage.
const hare = [
    ground(76, 122, 56),
    figure('rabbit', { x: 8, y: 0, size: 130, mirror: true }),
    table('168 112 62, 214 124 48').map(([x, y, size]) => [
        ground(x, y, size * 0.4),
        figure('carrot', { x: x - size / 2, y: y - size * 0.72, size, turn: 30 }),
    ]),
];

const farmer = figure('man-farmer-medium-light-skin-tone', {
    x: 4,
    y: 2,
    size: 152,
    colours: { '#bfa055': '#f4f0e8', '#ab872f': '#d8d0c4', '#6d4c41': '#f4f0e8' },
    add:
        path('M27 62Q30 96 50 98Q72 96 75 62Q66 76 58 73Q51 70 44 73Q36 76 27 62z', '#f8f4ec') +
        line('M43 79Q51 85 59 79', '#b0503a', 3),
});

export const VeggiRabbitAssets = {
    // Green, so that the beds are seen, with the sun behind its hills.
    bg: wideBackground(
        [field({ crop: '#3f9a34', fullness: 1.35 }), glow(300, 430, 560, '#ffe88a', 0.95)],
        // The beds lie on a knoll.
        oval(640, 940, 900, 735, falling(205, 760, '#a6d84a', '#5fb038 40%', '#3f9a3400')),
        table('1190 826 132, 1346 820 112').map(([x, y, size]) => [
            ground(x, y, size * 0.44),
            figure('leafy-green', {
                x: x - size / 2,
                y: y - size * 0.92,
                size,
                matrix: coat(0.92, 1.1, 0.62),
            }),
        ]),
    ),
    hare: picture(240, 140, hare),
    tex_tile: picture(128, 128, bed(slant('#96643c', '#82532f 50%', '#6e4427'), soil)),
    tex_target: picture(128, 128, bed(slant('#c8ff7a', '#8fe04a 50%', '#5fbb2c'), sprouts)),
    ...series('veggi', VEGGIES, veggie, 0),
    old_farmer: picture(160, 160, shadowed({}, farmer)),
};
