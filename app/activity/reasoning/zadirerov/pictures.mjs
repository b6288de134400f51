import {
    blurred,
    clip,
    colourMatrix,
    crab,
    crown,
    darker,
    disc,
    faded,
    figure,
    halo,
    lighter,
    line,
    linearAt,
    mix,
    path,
    picture,
    place,
    radialAt,
    random,
    recoloured,
    rect,
    series,
    shadowed,
    table,
    fullRect,
    wideBackground,
} from '#workshop';

// Seamless sand: ripples of the wind, and grains.
const CELL_SIDE = 100;
const SAND = '#f1dcac';
const WET_SAND = '#d8b06c';
const RIPPLE = 'q12.5 -7 25 0t25 0t25 0t25 0';
function sand() {
    const chance = random(4);
    const grains = Array.from({ length: 26 }, () => `M${chance.between(4, 96)} ${chance.between(4, 96)}h.01`);
    return [
        rect(0, 0, CELL_SIDE, CELL_SIDE, 0, SAND),
        line([12, 37, 62, 87].map(y => `M0 ${y}${RIPPLE}`).join(''), WET_SAND, 5, { opacity: 0.2 }),
        line([16, 41, 66, 91].map(y => `M0 ${y}${RIPPLE}`).join(''), '#fffbe8', 3, { opacity: 0.5 }),
        line(grains.join(''), darker(SAND, 0.45), 2.4, { opacity: 0.4 }),
        // The cell's edge.
        rect(0, 0, CELL_SIDE, CELL_SIDE, 0, 'none', {
            stroke: darker(SAND, 0.3),
            'stroke-width': 3,
            opacity: 0.35,
        }),
    ];
}
// Wet sand, and the shallow water around it. Their tiles overlap.
const wetSand = [disc(78, 78, 77, WET_SAND), rect(18, 18, 120, 120, 20, WET_SAND)];
const shallows = disc(130, 130, 128, halo('#6ff0dc 62%', '#4fe0d400'));

// A hollow, wider than its seashell. The game's tint takes all blue from it, which leaves gold and brown.
const hollow = [
    disc(50, 50, 46, linearAt(18, 18, 82, 82, '#ffe67a', '#ffd86a80 45%', '#7a3a0080')),
    disc(50, 50, 39, linearAt(24, 24, 76, 76, '#ffc000', '#ffdc00 50%', '#fff600')),
    disc(50, 50, 39, radialAt(68, 72, 70, '#8a420000 30%', '#8a420050 62%', '#7a3400d0')),
];

// Two kinds of seashell, brighter than the sand, in three colours each.
const COLOUR_MATRICES = [
    colourMatrix(1.12, 0.74, 0.7),
    colourMatrix(0.98, 0.82, 1.16),
    colourMatrix(1.1, 1.1, 1.08),
];
const SEASHELLS = COLOUR_MATRICES.flatMap(matrix => ['spiral-shell', 'oyster'].map(name => [name, matrix]));
const seashell = ([name, matrix]) =>
    shadowed({ x: 2, y: 4, blur: 2.5, alpha: 0.5 }, figure(name, { x: 5, y: 4, size: 74, matrix }));

// A lagoon from above: clear over the sand at the upper left, deep at the lower right.
const chance = random(11);
const ripples = Array.from(
    { length: 34 },
    () => `M${chance.between(40, 1180)} ${chance.between(130, 830)}q13 -9 26 0t26 0`,
);
const lagoon = [
    fullRect(radialAt(330, 260, 1180, '#3fdcd0', '#16b4c0 26%', '#0a86aa 55%', '#06487e')),
    line(ripples.join(''), '#c8fff4', 4, { opacity: 0.4 }),
];

const leafRing = (count, firstTurn, length, colour) =>
    Array.from({ length: count }, (_, i) => {
        const turn = firstTurn + (i * 360) / count,
            brightness = 0.5 - 0.5 * Math.cos(((turn - 45) * Math.PI) / 180),
            tone = mix(darker(colour, 0.45), lighter(colour, 0.35), brightness);
        const notches = [0.3, 0.48, 0.66, 0.82];
        const half = side =>
            notches
                .map(part => {
                    const halfWidth = side * length * 0.24 * Math.sin(part * 2.6);
                    return `L${length * part} ${halfWidth}L${length * (part - 0.03)} ${halfWidth * 0.5}`;
                })
                .join('');
        return place(
            { turn },
            path(`M0 0${half(-1)}L${length} 0z`, lighter(tone, 0.12)),
            path(`M0 0${half(1)}L${length} 0z`, darker(tone, 0.12)),
            line(`M0 0L${length * 0.94} 0`, lighter(tone, 0.4), 2.6),
        );
    });
// A palm's crown is high up, so its shadow lies far off.
const palm = (x, y, size) => {
    const fronds = [leafRing(8, 10, 100, '#2f9a4a'), leafRing(7, 32, 78, '#5cc04a')];
    return place(
        { x, y, scale: size / 100 },
        blurred(
            4,
            place(
                { x: 34, y: 46 },
                faded(0.5, recoloured('0 0 0 0 .02 0 0 0 0 .16 0 0 0 0 .26 0 0 0 1 0', fronds)),
            ),
        ),
        fronds,
        table('-8 4, 7 8, 2 -8').map(([nutX, nutY]) =>
            disc(nutX, nutY, 9, radialAt(nutX - 3, nutY - 3, 13, '#c88a4e', '#6a3a1e')),
        ),
    );
};

const island = (x, y, radiusX, radiusY, seed) => {
    const shape = (size, fill) =>
        place(
            { x, y, scale: [(radiusX * size) / 100, (radiusY * size) / 100] },
            path(crown(random(seed)), fill),
        );
    return [
        blurred(16, shape(1.36, '#6ff0dc')),
        blurred(2, shape(1.13, '#f4fffa')),
        shape(1.07, WET_SAND),
        shape(1, linearAt(-100, -100, 100, 100, '#fff0c8', '#eacb8c')),
    ];
};

const brainCoral = (x, y, r, colour) =>
    place(
        { x, y },
        blurred(6, disc(r * 0.14, r * 0.2, r, '#04385c', { opacity: 0.6 })),
        disc(
            0,
            0,
            r,
            radialAt(-r * 0.4, -r * 0.4, r * 1.6, lighter(colour, 0.5), `${colour} 48%`, darker(colour, 0.5)),
        ),
        [0.28, 0.54, 0.78].map((part, ring) =>
            disc(0, 0, r * part, 'none', {
                stroke: darker(colour, 0.35),
                'stroke-width': r * 0.07,
                'stroke-linecap': 'round',
                'stroke-dasharray': `${r * (0.42 + ring * 0.1)} ${r * 0.16}`,
                opacity: 0.6,
            }),
        ),
    );
const anemone = (x, y, r, colour) => {
    const arms = (count, meanLength, firstTurn) =>
        Array.from({ length: count }, (_, i) => {
            const length = meanLength * chance.between(0.88, 1.06);
            return place(
                { turn: firstTurn + ((i + chance.between(-0.2, 0.2)) * 360) / count },
                line(`M0 0Q${length * 0.6} ${-length * 0.2} ${length} 0`, darker(colour, 0.4), r * 0.25),
                line(`M0 0Q${length * 0.6} ${-length * 0.2} ${length} 0`, colour, r * 0.17),
                disc(length, 0, r * 0.115, lighter(colour, 0.7)),
            );
        });
    return place(
        { x, y },
        blurred(6, disc(r * 0.16, r * 0.22, r, '#04385c', { opacity: 0.6 })),
        disc(0, 0, r * 0.7, darker(colour, 0.5)),
        arms(13, r * 0.9, 0),
        arms(9, r * 0.56, 14),
        arms(5, r * 0.24, 30),
    );
};

const turtle = (x, y, turn) => {
    const body = [
        [-1, 1].map(side =>
            place(
                { scale: [side, 1] },
                path('M26 -34Q66 -62 92 -22Q96 -8 86 -12Q62 -30 34 -12z', '#7cc460'),
                path('M24 40Q46 50 52 74Q44 78 34 66L16 52z', '#6ab454'),
            ),
        ),
        path('M-13 -50Q-20 -84 0 -88Q20 -84 13 -50z', '#8cd06a'),
        path('M-8 54L0 76L8 54z', '#6ab454'),
    ];
    const shell = 'M0 -58C34 -58 50 -28 48 4C46 38 20 62 0 64C-20 62 -46 38 -48 4C-50 -28 -34 -58 0 -58z';
    return place(
        { x, y },
        blurred(8, place({ x: 26, y: 40, turn }, path(shell, '#04385c', { opacity: 0.5 }))),
        place(
            { turn },
            body,
            [-1, 1].map(side => disc(side * 10, -72, 4, '#14283a')),
            path(shell, '#c8e07a'),
            place({ scale: 0.9 }, path(shell, radialAt(-16, -24, 96, '#c4823e', '#8a4f26 50%', '#4a2a1c'))),
            line(
                'M0 -50V-30M0 34V56M-18 -16L-40 -28M18 -16L40 -28M-18 18L-40 28M18 18L40 28M0 -30L18 -16V18L0 34L-18 18V-16z',
                '#e8b86a',
                4,
            ),
        ),
    );
};

const fish = ([x, y, turn], i) => {
    const colour = ['#ff8a2a', '#ffd23a', '#ff6a5a'][i % 3];
    const body = 'M0 -26C12 -20 11 6 0 26C-11 6 -12 -20 0 -26z';
    return place(
        { x, y },
        blurred(3, place({ x: 10, y: 16, turn }, path(body, '#04385c', { opacity: 0.45 }))),
        place(
            { turn },
            path('M0 18L10 38Q0 32 -10 38zM-8 -8L-20 4L-8 4zM8 -8L20 4L8 4z', lighter(colour, 0.3)),
            path(body, colour),
            line('M-8 -8H8M-7 6H7', '#ffffff', 4),
        ),
    );
};

export const ZadiRerovAssets = {
    zadirerov_bg: wideBackground(
        lagoon,
        island(-40, 740, 150, 122, 5),
        palm(-54, 716, 118),
        brainCoral(1376, 352, 38, '#f07ab0'),
        anemone(1344, 268, 58, '#ff7a4a'),
        brainCoral(1376, 676, 34, '#ff9a4a'),
        anemone(1350, 766, 64, '#c86af0'),
        turtle(1150, 470, -38),
        table('120 300 60, 190 350 72, 96 372 52').map(fish),
    ),
    house: picture(CELL_SIDE, CELL_SIDE, sand(), { edge: 'repeat' }),
    wet_sand: picture(156, 156, wetSand),
    shallows: picture(260, 260, shallows, { density: 1 }),
    ware: picture(CELL_SIDE, CELL_SIDE, hollow),
    dry_pond: picture(CELL_SIDE, CELL_SIDE, sand()),
    palm: picture(180, 180, palm(90, 90, 54)),
    ...series('seashell', SEASHELLS, kind => picture(84, 84, seashell(kind))),
    ...clip('crab_idle', 8, time => picture(100, 80, crab(time))),
    ...clip('crab_push', 8, time => picture(100, 80, crab(time, { turn: 7 * Math.sin(time * 4 * Math.PI) }))),
    icon_undo: picture(40, 40, [
        line('M10 14H24A9.5 9.5 0 0 1 24 33H12', '#fff', 5.4),
        path('M14 3.5V24.5L2.5 14z', '#fff', {
            stroke: '#fff',
            'stroke-width': 2,
            'stroke-linejoin': 'round',
        }),
    ]),
};
