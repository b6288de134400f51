import {
    LIGHT,
    disc,
    down,
    halo,
    line,
    oval,
    picture,
    place,
    radialAt,
    random,
    rect,
    shadowed,
    tableTop,
} from '#workshop';

// A stone as thick as a thumb, 48 wide. It slides and never turns, so the light stays where it is.
const stone = (light, tone, shade, ...drawn) =>
    picture(64, 64, [
        shadowed(
            { x: 3, y: 4, blur: 2.4, alpha: 0.5 },
            disc(32, 32, 24, radialAt(24, 21, 36, light, `${tone} 45%`, shade)),
        ),
        drawn,
        disc(32, 32, 23.2, 'none', { stroke: down('#ffffffa0', '#ffffff18'), 'stroke-width': 1.4 }),
    ]);

// White, for a tint: fine veins along the whole board, that bend together. Seamless downwards.
const GRAIN = { width: 1200, height: 384 };
const woodGrain = () => {
    const chance = random(41),
        NO_VEINS = 52,
        STEP = 24;
    const waves = [0, 1, 2].map(turns => ({ turns, at: chance(), length: chance.between(420, 1300) }));
    const bendAt = (x, y) =>
        waves.reduce(
            (sum, { turns, at, length }) =>
                sum + 5 * Math.sin(2 * Math.PI * (x / length + at + (turns * y) / GRAIN.height)),
            0,
        );
    const veins = Array.from({ length: NO_VEINS }, (_, i) => {
        const y = ((i + chance.between(0.2, 0.8)) * GRAIN.height) / NO_VEINS;
        const xs = Array.from({ length: GRAIN.width / STEP + 1 }, (_, i) => i * STEP);
        const vein = line(
            `M${xs.map(x => `${x} ${y + bendAt(x, y)}`).join('L')}`,
            i % 3 ? '#8a6a3a' : '#ffffff',
            chance.between(0.8, 2.4),
            { opacity: i % 3 ? chance.between(0.08, 0.22) : 0.5 },
        );
        return [-GRAIN.height, 0, GRAIN.height].map(dy => place({ y: dy }, vein));
    });
    return [rect(0, 0, GRAIN.width, GRAIN.height, 0, '#ffffff'), veins];
};

export const DidezIdezAssets = {
    pavilion: picture(1280, 960, tableTop({ cloth: '#3f8a35', fullness: 1.1 })),
    wood_grain: picture(GRAIN.width, GRAIN.height, woodGrain(), { edge: 'repeat', density: 1 }),
    dol_white: stone('#ffffff', '#f6f1e2', '#b9b09c'),
    dol_black: stone('#7c8794', '#2f3842', '#10161d', oval(24, 20, 9, 5, halo('#ffffffa0', '#ffffff00'))),
    // It is fixed to the board by a red ring.
    dol_fixed: stone(
        '#7c8794',
        '#2f3842',
        '#10161d',
        disc(32, 32, 14, 'none', { stroke: '#e03a2c', 'stroke-width': 6 }),
        disc(32, 32, 16, 'none', { stroke: LIGHT, 'stroke-width': 1, opacity: 0.4 }),
    ),
};
