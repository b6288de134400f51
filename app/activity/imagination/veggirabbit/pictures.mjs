import {
    SHADE,
    blurred,
    colourMatrix,
    disc,
    down,
    faded,
    downAt,
    figure,
    glow,
    footShadow,
    halo,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radial,
    random,
    rect,
    series,
    shadowed,
    slant,
    table,
    fullRect,
    wideBackground,
    wideGlow,
    wood,
} from '#workshop';

// No veggie is green, since the beds to be cleared are green.
const VEGGIES = ['tomato', 'carrot', 'eggplant', 'ear-of-corn', 'mushroom', 'garlic'];
// Other colours for the mushroom's cap and the eggplant, which must stand out on dark soil.
const BRIGHTER_COLOURS = { '#ff521a': '#3f8fe0', '#8e2f97': '#a83ad0', '#a057a1': '#c46af0' };
const veggie = name =>
    picture(
        112,
        112,
        shadowed(
            { x: 3, y: 5, blur: 3, alpha: 0.5 },
            figure(name, { x: 7, y: 5, size: 98, colours: BRIGHTER_COLOURS }),
        ),
    );

const bed = (colour, ...content) => [
    rect(1, 1, 126, 126, 20, SHADE, { opacity: 0.35 }),
    rect(3, 3, 122, 122, 18, colour),
    content,
    rect(4.5, 4.5, 119, 119, 17, 'none', {
        stroke: down('#ffffff90', '#ffffff10 45%', `${SHADE}50`),
        'stroke-width': 3,
    }),
];
// Loose earth: crumbs, large and small, heaped up between three furrows.
const soil = (() => {
    const chance = random(4);
    const crumbs = Array.from({ length: 36 }, (_, i) => {
        const [x, y] = [chance.between(14, 114), 17 + (i % 4) * 31 + chance.between(-8, 8)],
            r = chance.between(4, 7.4);
        return [
            oval(x + 1, y + 2.4, r * 1.2, r * 0.95, '#2f1a14', { opacity: 0.5 }),
            oval(x, y, r * 1.15, r * 0.88, chance.pick(['#a87046', '#946038', '#83532f'])),
            oval(x - r * 0.3, y - r * 0.35, r * 0.5, r * 0.3, '#d8a070', { opacity: 0.6 }),
        ];
    });
    return [
        blurred(
            4,
            [33, 64, 95].map(y => line(`M20 ${y}q22 5 44 0t44 0`, '#2f1a14', 12, { opacity: 0.5 })),
        ),
        faded(0.8, crumbs),
    ];
})();
const grassBlade = (x, y, turn, size) =>
    place({ x, y, turn, scale: size }, path('M-4 0Q-5 -14 3 -24Q6 -12 4 0z', '#4fae1f'));
const sprouts = [
    rect(3, 3, 122, 122, 18, halo('#f6ffb0', '#f6ffb000')),
    table(
        '22 38 -14 1, 32 40 10 0.8, 96 34 -8 0.9, 106 36 16 1.1, 24 112 -10 1, 36 114 14 0.8, 100 110 -12 0.9, 110 112 12 1, 62 26 4 0.7, 64 120 -6 0.8',
    ).map(([x, y, turn, size]) => grassBlade(x, y, turn, size)),
];

// The soil round a bed, which joins the soil of its neighbours.
const bank = shadowed(
    { x: 3, y: 9, blur: 6, alpha: 0.6, colour: '#0e3328' },
    rect(16, 16, 152, 152, 28, linearAt(16, 16, 150, 168, '#a8713f', '#6e4428 40%', '#472a1c')),
);

// A hare with carrots, for the lower left corner of the stage.
const hare = [
    footShadow(86, 158, 70),
    figure('rabbit', { x: 4, y: 0, size: 168, mirror: true, edge: 0.7 }),
    table('196 162 62, 236 166 48').map(([x, y, size]) => [
        footShadow(x, y - 10, size * 0.4),
        figure('carrot', { x: x - size / 2, y: y - size * 0.86, size, turn: 30 }),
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

const HORIZON = 262;
const skyAndTrees = [
    fullRect(downAt(110, HORIZON, '#2f86cf', '#8ccbe6 60%', '#ffeab0')),
    glow(0, HORIZON, 360, '#fff2c4', 1),
    wood({
        colours: ['#8cc760', '#3f955a', '#23705a'],
        y: x => HORIZON - 28 - 14 * Math.cos((x * Math.PI) / 320),
        size: 0.34,
        firs: 0.2,
        seed: 7,
    }),
];
const furrows = shift =>
    Array.from({ length: 31 }, (_, i) => {
        const [far, near] = [60, 170].map(step => 640 + (i - 15 + shift) * step);
        return `M${far - 8} ${HORIZON}h16L${near + 23} 960h-46z`;
    }).join('');
// A field whose furrows run to a fence.
const field = [
    rect(
        -200,
        HORIZON - 6,
        1680,
        704,
        0,
        downAt(HORIZON, 960, '#a9d653', '#58ad45 24%', '#2e8746 60%', '#1c6441'),
    ),
    path(furrows(0), downAt(HORIZON, 960, '#17573c20', '#17573c80 50%')),
    path(furrows(-0.27), downAt(HORIZON, 960, '#d8f07a28', '#b4e06a30 50%', '#b4e06a18')),
    wideGlow(160, HORIZON + 80, 560, '#fff08a', 0.5),
    Array.from({ length: 34 }, (_, i) => {
        const x = i * 50 - 206;
        return path(
            `M${x} ${HORIZON + 22}v-52l11 -14l11 14v52z`,
            linearAt(x, 0, x + 22, 0, '#fffdf0', '#e8ecd8 55%', '#9db8a4'),
        );
    }),
    [-16, 4].map(y => rect(-200, HORIZON + y, 1680, 8, 0, down('#fffdf0', '#b5c8b0'))),
    rect(-200, HORIZON + 22, 1680, 12, 0, down('#14503c90', '#14503c00')),
];

const STRAW = linearAt(-60, 0, 60, 0, '#ffe08a', '#e0a23e 60%', '#a86c2a');
const scarecrow = place(
    { x: 101, y: 276, scale: 0.74 },
    footShadow(14, 0, 62, 14, 0.6),
    rect(-7, -240, 14, 242, 5, linearAt(-7, 0, 7, 0, '#c98f54', '#7a4c2c')),
    rect(-106, -196, 212, 13, 5, down('#c98f54', '#7a4c2c')),
    // Straw at the sleeves and under the shirt.
    line(
        'M-84 -190l-26 -10M-84 -188l-30 2M-84 -186l-24 14M84 -190l26 -10M84 -188l30 2M84 -186l24 14M-26 -92l-8 26M-10 -92l-3 32M8 -92l3 30M26 -92l9 26',
        '#f2c650',
        7,
    ),
    path(
        'M-30 -212H30L88 -206V-170L40 -166L42 -88Q0 -76 -42 -88L-40 -166L-88 -170V-206z',
        linearAt(-70, -210, 60, -90, '#ff7a52', '#dd3f3a 50%', '#96264a'),
    ),
    line('M-14 -208V-86M18 -208V-84M-40 -148H40M-41 -116H41', '#ffd27a', 4, { opacity: 0.55 }),
    rect(8, -136, 24, 24, 4, '#3f8fd0', { transform: 'rotate(8 20 -124)' }),
    disc(0, -240, 38, radial(0.35, 0.3, 0.8, '#fff0c8', '#eec688 60%', '#b98450')),
    path('M-34 -212Q0 -192 34 -212L26 -198Q0 -186 -26 -198z', '#3f8fd0'),
    disc(-13, -244, 5, '#3a2430'),
    disc(13, -244, 5, '#3a2430'),
    line('M-14 -227Q0 -216 14 -227', '#3a2430', 4),
    path('M-4 -237H6L1 -229z', '#f08030'),
    oval(0, -266, 66, 15, STRAW),
    path('M-34 -268Q-34 -316 0 -318Q34 -316 34 -268Q0 -256 -34 -268z', STRAW),
    path('M-35 -280Q0 -268 35 -280L34 -266Q0 -254 -34 -266z', '#c8363c'),
);

const lettuces = table('92 134 92, 180 128 124').map(([x, y, size]) => [
    oval(x + 4, y - 8, size * 0.43, size * 0.17, halo('#3a2218', '#4a2d1c 70%', '#4a2d1c00')),
    figure('leafy-green', {
        x: x - size / 2,
        y: y - size * 0.94,
        size,
        matrix: colourMatrix(0.92, 1.1, 0.62),
    }),
]);

export const VeggiRabbitAssets = {
    bg: wideBackground(skyAndTrees, field),
    hare: picture(270, 180, hare),
    lettuces: picture(240, 140, lettuces),
    scarecrow: picture(184, 290, scarecrow),
    tex_tile: picture(128, 128, bed(slant('#9a653c', '#7e4f30 50%', '#633b25'), soil)),
    bank: picture(184, 192, bank),
    tex_target: picture(128, 128, bed(slant('#c8ff7a', '#8fe04a 50%', '#5fbb2c'), sprouts)),
    ...series('veggi', VEGGIES, veggie, 0),
    old_farmer: picture(160, 160, shadowed({}, farmer)),
};
