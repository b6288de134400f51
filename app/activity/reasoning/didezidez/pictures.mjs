import {
    LIGHT,
    clipped,
    darker,
    disc,
    figure,
    halo,
    lighter,
    line,
    linearAt,
    oval,
    picture,
    place,
    radialAt,
    random,
    rect,
    shadowed,
    tableTop,
    tonesOf,
    wideBackground,
} from '#workshop';

const SHELL = ['#ffffff', '#f6f1e6', '#98928c'],
    SLATE = ['#8b9aad', '#28323e', '#080c12'];
// A stone of shell or slate around (0, 0): light falls on its upper left, and the board below reflects it.
const polishedStone = ([light, tone, shade]) => [
    disc(0, 0, 24, radialAt(-7, -10, 35, light, `${tone} 44%`, shade)),
    line('M19 6.5A20 20 0 0 1 6.5 19', LIGHT, 2, { opacity: 0.45 }),
    place({ x: -8.6, y: -11, turn: -38 }, oval(0, 0, 9.6, 5.3, halo('#ffffff 35%', '#ffffff00'))),
];
// A stone, 48 wide. It slides and never turns, so the light stays where it is.
const stone = (material, ...content) =>
    picture(
        64,
        64,
        shadowed(
            { x: 4, y: 5, blur: 2.2, alpha: 0.6 },
            place({ x: 32, y: 32 }, polishedStone(material), content),
        ),
    );

const GRAIN_SIZE = { width: 1200, height: 384 };
// White wood for the code to tint, with fine veins from left to right. Only its upper and lower edges fit together.
const woodGrain = () => {
    const chance = random(41),
        VEIN_COUNT = 52,
        STEP = 24;
    const waves = [0, 1, 2].map(turns => ({ turns, phase: chance(), length: chance.between(420, 1300) }));
    const bendAt = (x, y) =>
        waves.reduce(
            (sum, { turns, phase, length }) =>
                sum + 5 * Math.sin(2 * Math.PI * (x / length + phase + (turns * y) / GRAIN_SIZE.height)),
            0,
        );
    const veins = Array.from({ length: VEIN_COUNT }, (_, i) => {
        const y = ((i + chance.between(0.2, 0.8)) * GRAIN_SIZE.height) / VEIN_COUNT;
        const xs = Array.from({ length: GRAIN_SIZE.width / STEP + 1 }, (_, i) => i * STEP);
        const vein = line(
            `M${xs.map(x => `${x} ${y + bendAt(x, y)}`).join('L')}`,
            i % 3 ? '#8a6a3a' : '#ffffff',
            chance.between(0.8, 2.4),
            { opacity: i % 3 ? chance.between(0.08, 0.22) : 0.5 },
        );
        return [-GRAIN_SIZE.height, 0, GRAIN_SIZE.height].map(dy => place({ y: dy }, vein));
    });
    return [rect(0, 0, GRAIN_SIZE.width, GRAIN_SIZE.height, 0, '#ffffff'), veins];
};

const WALNUT = '#8a4720';
// The block under the board's surface, a nine-slice with a dark rim. Its lower edge shows how thick the board is.
const block = [
    rect(0, 0, 96, 120, 10, linearAt(0, 84, 0, 120, darker(WALNUT, 0.2), darker(WALNUT, 0.62))),
    rect(0, 0, 96, 96, 10, linearAt(0, 0, 96, 96, lighter(WALNUT, 0.32), WALNUT)),
    rect(1.2, 1.2, 93.6, 93.6, 9, 'none', {
        stroke: linearAt(0, 0, 96, 96, '#ffdf9c', `${WALNUT} 60%`, '#d98d4c'),
        'stroke-width': 2.4,
    }),
    rect(12.5, 12.5, 71, 71, 3, darker(WALNUT, 0.55)),
];

// A wooden bowl, 200 wide, with the stones that aren't on the board.
const bowl = (wood, material) => {
    const chance = random(7);
    const heap = [
        [9, 62],
        [6, 34],
        [1, 0],
    ].flatMap(([count, distance]) =>
        Array.from({ length: count }, (_, i) => {
            const angle = ((i + chance.between(-0.2, 0.2)) / count) * 2 * Math.PI;
            return shadowed(
                { x: 3, y: 5, blur: 2.5, alpha: 0.6 },
                place(
                    { x: Math.cos(angle) * distance, y: Math.sin(angle) * distance },
                    polishedStone(material),
                ),
            );
        }),
    );
    return [
        disc(0, 0, 100, linearAt(-70, -70, 70, 70, ...tonesOf(wood))),
        disc(0, 0, 86, linearAt(-60, -60, 60, 60, darker(wood, 0.75), darker(wood, 0.3))),
        clipped(disc(0, 0, 85, '#000'), heap),
    ];
};
const TEA_COLOUR = '#b4c23c';
const cup = [
    disc(0, 0, 100, linearAt(-70, -70, 70, 70, '#fffdf2', '#8fc9c4 45%', '#2b6f76')),
    disc(0, 0, 85, linearAt(-60, -60, 60, 60, '#4f8f92', '#f2fbf2')),
    disc(0, 0, 77, radialAt(10, 26, 100, ...tonesOf(TEA_COLOUR))),
    line('M-56 -12A57 57 0 0 1 -12 -56', LIGHT, 9, { opacity: 0.8 }),
];
const leaf = (x, y, size, turn) =>
    shadowed({ x: 6, y: 9, blur: 5, alpha: 0.5 }, figure('maple-leaf', { x, y, size, turn }));
const withShadow = (spot, ...content) =>
    shadowed({ x: 12, y: 18, blur: 11, alpha: 0.55 }, place(spot, content));

export const DidezIdezAssets = {
    pavilion: wideBackground(
        tableTop({ wooden: '#2a8a5c', sun: '#ffe58c' }),
        withShadow({ x: -26, y: 640, scale: 1.05 }, bowl('#c8702e', SLATE)),
        withShadow({ x: -36, y: 362, scale: 0.8 }, cup),
        withShadow({ x: 1302, y: 400, scale: 1.05 }, bowl('#a8322c', SHELL)),
        leaf(1184, 690, 116, 24),
        leaf(1318, 616, 84, -50),
    ),
    board_block: picture(96, 120, block, { edge: 'repeat' }),
    wood_grain: picture(GRAIN_SIZE.width, GRAIN_SIZE.height, woodGrain(), { edge: 'repeat', density: 1 }),
    dol_white: stone(SHELL),
    dol_black: stone(SLATE),
    // A stone that never moves, marked with a red ring.
    dol_fixed: stone(
        SLATE,
        disc(0, 0, 14, 'none', { stroke: '#f0402e', 'stroke-width': 6 }),
        disc(0, 0, 16.4, 'none', { stroke: LIGHT, 'stroke-width': 1, opacity: 0.5 }),
    ),
};
