import {
    darker,
    lighter,
    line,
    linearAt,
    metalPlates,
    mix,
    path,
    picture,
    place,
    rect,
    shadowed,
} from '#workshop';

const polygon = (count, radius, turn = 0) =>
    Array.from({ length: count }, (_, i) => {
        const angle = ((i / count) * 360 + turn) * (Math.PI / 180);
        return [Math.cos(angle) * radius, Math.sin(angle) * radius];
    });
const outline = points => `M${points.map(point => point.map(value => value.toFixed(1))).join('L')}z`;

// A cut gem: a flat top in the middle, and a facet at each edge. Facets that face the upper left are brighter.
function gem(colour, corners, { topScale = 0.52, innerCorners } = {}) {
    const topCorners = innerCorners ?? corners.map(([x, y]) => [x * topScale, y * topScale]);
    const facets = corners.map((a, i) => {
        const k = (i + 1) % corners.length,
            b = corners[k],
            [dx, dy] = [b[0] - a[0], b[1] - a[1]],
            facing = (dy * -0.55 + dx * 0.83) / Math.hypot(dx, dy);
        const tone = facing > 0 ? lighter(colour, facing * 0.62) : darker(colour, -facing * 0.5);
        return path(outline([a, b, topCorners[k], topCorners[i]]), tone, {
            stroke: tone,
            'stroke-width': 0.6,
        });
    });
    return picture(64, 64, [
        shadowed(
            { x: 1.5, y: 3, blur: 1.8, alpha: 0.5 },
            place(
                { x: 32, y: 31 },
                path(outline(corners), colour, {
                    stroke: darker(colour, 0.25),
                    'stroke-width': 3,
                    'stroke-linejoin': 'round',
                }),
                facets,
                path(
                    outline(topCorners),
                    linearAt(-14, -16, 14, 16, lighter(colour, 0.5), colour, mix(colour, '#ffffff', 0.22)),
                ),
                path(outline(topCorners), 'none', { stroke: '#ffffff', 'stroke-width': 1, opacity: 0.55 }),
                path(outline(corners), 'none', {
                    stroke: linearAt(-24, -24, 14, 14, '#ffffffd0', '#ffffff00'),
                    'stroke-width': 1.8,
                    'stroke-linejoin': 'round',
                }),
                path('M-14 -17q1.4 5 6 6.4q-4.6 1.4 -6 6.4q-1.4 -5 -6 -6.4q4.6 -1.4 6 -6.4z', '#ffffff', {
                    opacity: 0.95,
                }),
            ),
        ),
    ]);
}

const starCorners = polygon(10, 1, -90).map(([x, y], i) => [
    x * (i % 2 ? 14.5 : 27),
    y * (i % 2 ? 14.5 : 27) + 1.5,
]);
const dropCorners = [
    [0, -27],
    [10, -14],
    [19, 1],
    [19, 13],
    [11, 23],
    [0, 26],
    [-11, 23],
    [-19, 13],
    [-19, 1],
    [-10, -14],
];

const GEMS = [
    gem('#e8384a', polygon(8, 25.5, 22.5)),
    gem('#2f8df0', [
        [0, -27],
        [23, 0],
        [0, 27],
        [-23, 0],
    ]),
    gem(
        '#a04be0',
        [
            [0, -25],
            [27, 21],
            [-27, 21],
        ],
        {
            innerCorners: [
                [0, -7],
                [12, 13],
                [-12, 13],
            ],
        },
    ),
    gem('#25b35c', [
        [-17, -23],
        [17, -23],
        [23, -17],
        [23, 17],
        [17, 23],
        [-17, 23],
        [-23, 17],
        [-23, -17],
    ]),
    gem('#ffc21f', starCorners, { topScale: 0.42 }),
    gem('#ff7a2a', dropCorners),
    gem('#c9e2ee', polygon(6, 26, 0)),
];

// A cell of the board. It is transparent, so that the metal of the background shows.
const cellPicture = picture(
    64,
    64,
    [
        rect(0, 0, 64, 64, 0, '#0b1838', { opacity: 0.5 }),
        rect(2, 2, 60, 60, 9, linearAt(0, 2, 0, 62, '#060f2a', '#16264f'), { opacity: 0.72 }),
        line('M5 60Q3 62 10 61.4H54Q61 62 61.4 54V10', '#a9c4ff', 1.6, { opacity: 0.34 }),
        line('M3 54V11Q3 3 11 3H54', '#000814', 2, { opacity: 0.5 }),
    ],
    { edge: 'repeat' },
);

const selection = picture(64, 64, [
    rect(3, 3, 58, 58, 10, '#ffffff', { opacity: 0.34 }),
    rect(3, 3, 58, 58, 10, 'none', { stroke: '#ffffff', 'stroke-width': 4.5 }),
]);

export const TreasureHuntAssets = {
    Metal3: picture(512, 512, metalPlates(), { edge: 'repeat', density: 1 }),
    ...Object.fromEntries(GEMS.map((gemPicture, i) => [`item_${i}`, gemPicture])),
    grid_tile: cellPicture,
    icon_selection: selection,
};
