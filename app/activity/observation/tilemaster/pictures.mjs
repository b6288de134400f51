import {
    SHADE,
    blurred,
    darker,
    disc,
    faded,
    figure,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    rect,
    series,
    shadowed,
    shore,
    whole,
} from '#workshop';

const NO_PANELS = 8;
const R = 48;
const PANEL = (() => {
    const angle = Math.PI / NO_PANELS,
        [x, y] = [R * Math.sin(angle), -R * Math.cos(angle)];
    return `M0 0L${-x} ${y}Q0 ${y - 3} ${x} ${y}z`;
})();
const RIBS = Array.from({ length: NO_PANELS }, (_, i) => {
    const angle = ((i + 0.5) / NO_PANELS) * 2 * Math.PI;
    return `M0 0L${(R * Math.sin(angle)).toFixed(2)} ${(-R * Math.cos(angle)).toFixed(2)}`;
}).join('');
const everyPanel = draw =>
    Array.from({ length: NO_PANELS }, (_, i) => place({ turn: (i * 360) / NO_PANELS }, draw(i)));

// It turns, so its light comes from no side: a bright middle, a darker rim.
const cloth = colour => radialAt(0, 0, R, lighter(colour, 0.3), `${colour} 55%`, darker(colour, 0.16));
const umbrella = ({ colours: [one, two = one], dots, rings = [] }) =>
    place(
        { x: 56, y: 56 },
        everyPanel(i => path(PANEL, cloth(i % 2 ? two : one))),
        rings.map(([r, width, colour]) => disc(0, 0, r, 'none', { stroke: colour, 'stroke-width': width })),
        dots ? everyPanel(() => disc(0, -33, 7, dots)) : '',
        line(RIBS, SHADE, 1.6, { opacity: 0.28 }),
        disc(0, 0, 6.5, darker(one, 0.4)),
        disc(0, 0, 4.5, '#fffbe8'),
    );

const WHITE = '#fff8ea';
const KINDS = [
    { colours: ['#e8433a', WHITE] },
    { colours: ['#2f6fd6', '#ffd23f'] },
    { colours: ['#35a35a'], dots: WHITE },
    { colours: ['#8a4fc4'], rings: [[31, 11, WHITE]] },
    { colours: ['#ff8a2b', '#7a3b1e'] },
    { colours: ['#ff7fb0'], dots: '#a3164f' },
    { colours: ['#20325f', WHITE] },
    {
        colours: ['#ffd23f'],
        rings: [
            [20, 7, '#e8433a'],
            [40, 7, '#e8433a'],
        ],
    },
    { colours: ['#1fb5ac', '#d8f5a2'] },
];

// What lies on the beach is not round, so that nobody takes it for an umbrella.
const towel = (x, y, turn, colour) =>
    place(
        { x, y, turn },
        shadowed(
            { x: 4, y: 6, blur: 4, alpha: 0.35 },
            rect(0, 0, 120, 220, 8, colour),
            [24, 60, 96].map(at => rect(at - 7, 0, 14, 220, 0, WHITE, { opacity: 0.85 })),
            line('M4 6H116M4 214H116', WHITE, 4, { 'stroke-dasharray': '2 6' }),
        ),
    );
// Somebody has gone for a swim.
const steps = Array.from({ length: 6 }, (_, i) =>
    place(
        { x: 330 + i * 46, y: 690 - i * 9 + (i % 2) * 26, turn: 82 },
        oval(0, 0, 7, 12, '#b8935a', { opacity: 0.4 }),
        oval(0, 17, 5.5, 6, '#b8935a', { opacity: 0.4 }),
    ),
);
// Somewhere at the upper left stands a palm.
const frond = turn =>
    place(
        { turn },
        line('M0 0Q170 -46 400 26', '#5a3a20', 9),
        Array.from({ length: 17 }, (_, i) => {
            const along = (i + 2) / 18,
                long = 116 * Math.sin(along * 2.7) + 24;
            return place(
                { x: 400 * along, y: -92 * along * (1 - along) + 26 * along * along },
                [-1, 1].map(side =>
                    place(
                        { turn: 24 + side * 50 },
                        path(`M0 -7Q${long * 0.5} -11 ${long} 2Q${long * 0.5} 11 0 7z`, '#5a3a20'),
                    ),
                ),
            );
        }),
    );
const palmShade = faded(0.3, blurred(5, place({ x: 30, y: 130 }, [-24, 14, 50, 88, 130].map(frond))));
const beach = [
    shore({ water: 0.6, fullness: 1.35 }),
    whole(
        linearAt(250, 190, 860, 500, '#ff9a2a44', '#ff9a2a38 62%', '#ff9a2a00 76%', '#0a5aa800', '#0a4a9880'),
    ),
    palmShade,
    steps,
    towel(178, 556, -14, '#a78fd8'),
    towel(300, 800, 68, '#58b4c9'),
    shadowed(
        { x: 3, y: 4, blur: 3, alpha: 0.35 },
        figure('thong-sandal', { x: 338, y: 598, size: 70 }),
        figure('spiral-shell', { x: 520, y: 560, size: 54 }),
    ),
];

export const TileMasterAssets = {
    bg: picture(1280, 960, beach),
    ...series('umbrella', KINDS, kind => picture(112, 112, umbrella(kind)), 0),
    // They stand in the air, and the sun is low.
    shade: picture(160, 160, blurred(3.5, oval(98, 106, 42, 40, '#0b2438', { opacity: 0.55 }))),
};
