import {
    LIGHT,
    SHADE,
    blurred,
    clipped,
    darker,
    disc,
    faded,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    random,
    rect,
    series,
    shadowed,
    fullRect,
    wideBackground,
    wideGlow,
} from '#workshop';

const PANEL_COUNT = 8;
const RADIUS = 55;
const PANEL = (() => {
    const angle = Math.PI / PANEL_COUNT,
        [x, y] = [RADIUS * Math.sin(angle), -RADIUS * Math.cos(angle)];
    return `M0 0L${-x} ${y}Q0 ${y - 4} ${x} ${y}z`;
})();
const HEM = PANEL.slice(4, -1).replace('L', 'M');
const RIBS = Array.from({ length: PANEL_COUNT }, (_, i) => {
    const angle = ((i + 0.5) / PANEL_COUNT) * 2 * Math.PI;
    return `M0 0L${(RADIUS * Math.sin(angle)).toFixed(2)} ${(-RADIUS * Math.cos(angle)).toFixed(2)}`;
}).join('');
const everyPanel = draw =>
    Array.from({ length: PANEL_COUNT }, (_, i) => place({ turn: (i * 360) / PANEL_COUNT }, draw(i)));

// Umbrellas may turn, so they are lit evenly: a bright middle, a darker rim.
const cloth = colour =>
    radialAt(0, 0, RADIUS, lighter(colour, 0.4), `${colour} 48%`, `${colour} 82%`, darker(colour, 0.2));
const umbrella = ({ colours: [first, second = first], dots, rings = [] }) =>
    place(
        { x: 62, y: 62 },
        everyPanel(i => path(PANEL, cloth(i % 2 ? second : first))),
        rings.map(([r, width, colour]) => disc(0, 0, r, 'none', { stroke: colour, 'stroke-width': width })),
        dots ? everyPanel(() => disc(0, -38, 8.5, dots)) : '',
        line(RIBS, SHADE, 2, { opacity: 0.26 }),
        everyPanel(() => line(HEM, LIGHT, 2.4, { opacity: 0.75 })),
        disc(0, 0, 7.5, darker(first, 0.4)),
        disc(0, 0, 5.2, LIGHT),
    );

const WHITE = '#fff8ea';
const KINDS = [
    { colours: ['#e8433a', WHITE] },
    { colours: ['#2f6fd6', '#ffd23f'] },
    { colours: ['#35a35a'], dots: WHITE },
    { colours: ['#8a4fc4'], rings: [[36, 13, WHITE]] },
    { colours: ['#ff8a2b', '#7a3b1e'] },
    { colours: ['#ff7fb0'], dots: '#a3164f' },
    { colours: ['#20325f', WHITE] },
    {
        colours: ['#ffd23f'],
        rings: [
            [23, 8, '#e8433a'],
            [45, 8, '#e8433a'],
        ],
    },
    { colours: ['#1fb5ac', '#d8f5a2'] },
];

// --- The beach. Umbrellas may cover the whole stage, so eye-catching things lie beside the stage.

const sand = () => {
    const chance = random(8);
    const ripples = Array.from({ length: 74 }, (_, i) => {
        const [x, y] = [chance.between(-40, 1240), i * 13 + chance.between(-6, 6)],
            length = chance.between(90, 260);
        return `M${x} ${y}q${length / 4} ${chance.between(-12, -5)} ${length / 2} 0t${length / 2} 0`;
    }).join('');
    return [
        fullRect(linearAt(0, 60, 1280, 900, '#ffd98a', '#f3b75e 45%', '#d98a3e')),
        line(ripples, '#a85a1e', 5, { opacity: 0.16 }),
        line(ripples, '#fff0bd', 3, { opacity: 0.42, transform: 'translate(0 -4)' }),
    ];
};

const frond = (tone, veinColour) => [
    Array.from({ length: 15 }, (_, i) => {
        const fraction = (i + 1.5) / 16,
            length = 84 * Math.sin(fraction * 2.7) + 14;
        return place(
            { x: 290 * fraction, y: -60 * fraction * (1 - fraction) + 18 * fraction * fraction },
            [-1, 1].map(side =>
                place(
                    { turn: 24 + side * 46 },
                    path(
                        `M0 -6Q${length * 0.5} -10 ${length} 2Q${length * 0.5} 10 0 6z`,
                        side < 0 ? lighter(tone, 0.2) : tone,
                    ),
                ),
            ),
        );
    }),
    line('M0 0Q124 -34 290 18', veinColour, 6),
];
const fronds = (turns, size, ...colours) =>
    turns.map(turn => place({ turn, scale: size }, frond(...colours)));
const FROND_TURNS = [-24, 22, 66, 112, 158, 204, 250, 296];
const palm = [
    faded(0.32, blurred(4, place({ x: 40, y: 330 }, fronds(FROND_TURNS, 1.5, '#6a2c10', '#6a2c10')))),
    place(
        { x: -112, y: 236 },
        shadowed({ x: 8, y: 12, blur: 7, alpha: 0.4 }, [
            fronds(FROND_TURNS, 0.5, '#14804a', '#c8e86a'),
            fronds(
                FROND_TURNS.map(turn => turn + 24),
                0.36,
                '#2fa84a',
                '#e6f58a',
            ),
            disc(0, 0, 13, '#8a5426'),
        ]),
    ),
];

const footprints = Array.from({ length: 15 }, (_, i) =>
    place(
        { x: 470 + i * 53, y: 770 - i * 11 - (i * i) / 4 + (i % 2) * 30, turn: 78 - i },
        [
            [3, '#ffe9ac', 0.5],
            [0, '#a04f18', 0.42],
        ].map(([y, tone, opacity]) => [
            oval(0, y, 9, 14, tone, { opacity }),
            oval(0, y + 22, 7, 8, tone, { opacity }),
        ]),
    ),
);

const SURFBOARD_OUTLINE = 'M0 -150C34 -104 42 40 26 132Q0 150 -26 132C-42 40 -34 -104 0 -150z';
const surfboard = place(
    { x: -78, y: 620, turn: 9 },
    shadowed(
        { x: 8, y: 10, blur: 5, alpha: 0.42, colour: '#5a2408' },
        path(SURFBOARD_OUTLINE, linearAt(-38, 0, 38, 0, '#ffffff', '#ffe9c0')),
        clipped(
            path(SURFBOARD_OUTLINE, '#000'),
            rect(-50, -44, 100, 26, 0, '#f1593c'),
            rect(-50, -12, 100, 14, 0, '#ffb52e'),
            rect(-50, 8, 100, 90, 0, '#1fa9b4'),
        ),
        line('M0 -140V136', '#8a5426', 3, { opacity: 0.5 }),
    ),
);

// The surf runs along the stage's right edge.
const surf = x =>
    `M${x} -20C${x - 22} 60 ${x + 32} 130 ${x + 6} 220S${x - 12} 380 ${x + 12} 470` +
    `S${x - 16} 610 ${x + 4} 700S${x + 26} 860 ${x - 4} 980H1500V-20z`;
const sea = () => {
    const chance = random(3);
    const glitter = Array.from({ length: 70 }, () => {
        const [x, y, width] = [chance.between(1340, 1470), chance.between(0, 960), chance.between(8, 26)];
        return `M${x} ${y}q${width / 2} -5 ${width} 0`;
    });
    return [
        blurred(8, path(surf(1262), '#9a5a24', { opacity: 0.5 })),
        path(surf(1288), '#fff8e4', { opacity: 0.6 }),
        path(surf(1296), linearAt(1280, 0, 1430, 0, '#8ff0dc', '#1cc0c4 40%', '#0a7fae')),
        line(surf(1298), '#ffffff', 12),
        line(surf(1330), '#ffffff', 5, { opacity: 0.65 }),
        line(glitter.join(''), '#eafff8', 3.4, { opacity: 0.75 }),
    ];
};
const swimRing = place(
    { x: 1364, y: 520 },
    shadowed(
        { x: 8, y: 10, blur: 6, alpha: 0.45, colour: '#064a66' },
        disc(0, 0, 30, 'none', {
            stroke: radialAt(-6, -8, 46, '#ffffff 30%', '#ffe9d8'),
            'stroke-width': 22,
        }),
        [0, 90, 180, 270].map(turn =>
            place({ turn }, line('M21 -21A30 30 0 0 1 30 0', '#f1593c', 22, { 'stroke-linecap': 'butt' })),
        ),
        line('M-27 -14A31 31 0 0 1 -8 -30', '#ffffff', 5, { opacity: 0.7 }),
    ),
);

export const TileMasterAssets = {
    bg: wideBackground(
        sand(),
        wideGlow(300, 260, 760, '#fff3b8', 0.6),
        footprints,
        palm,
        surfboard,
        sea(),
        swimRing,
    ),
    ...series('umbrella', KINDS, kind => picture(124, 124, umbrella(kind)), 0),
    // The shadow lies beside the umbrella, because the sun is low.
    shade: picture(180, 180, blurred(3.5, oval(112, 120, 50, 47, '#5a2408', { opacity: 0.62 }))),
};
