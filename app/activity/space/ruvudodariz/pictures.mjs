import {
    SUNNY_PALM,
    clip,
    colourMatrix,
    crab,
    disc,
    down,
    figure,
    halo,
    line,
    path,
    picture,
    place,
    radialAt,
    series,
    shadowed,
    table,
} from '#workshop';

const pointBetween = ([ax, ay], [bx, by], share) =>
    `${(ax + (bx - ax) * share).toFixed(1)} ${(ay + (by - ay) * share).toFixed(1)}`;
// A goal, seen at an angle: the bar from its far end to the post, the post down to the ground, and the lower edge of
// the net. Pitch.cpp has the same lines.
const goal = ({ barEnd, postTop, postFoot, farNetCorner, nearNetCorner }) => {
    const netThreads = (a, b, c, d, count) =>
        Array.from(
            { length: count - 1 },
            (_, i) => `M${pointBetween(a, b, (i + 1) / count)}L${pointBetween(c, d, (i + 1) / count)}`,
        ).join('');
    const frame = `M${farNetCorner}L${nearNetCorner}M${barEnd}L${postTop}L${postFoot}`;
    return picture(120, 200, [
        path(`M${barEnd}L${postTop}L${nearNetCorner}L${farNetCorner}z`, '#fffbe8', { opacity: 0.14 }),
        line(
            netThreads(barEnd, postTop, farNetCorner, nearNetCorner, 8) +
                netThreads(barEnd, farNetCorner, postTop, nearNetCorner, 9),
            '#ffffff',
            1.6,
            { opacity: 0.62 },
        ),
        line(`M${barEnd}L${farNetCorner}`, '#c9d6dc', 4.5),
        line(frame, '#b7c6ce', 6.5),
        line(frame, '#ffffff', 3.6, { transform: 'translate(-.7 -.8)' }),
    ]);
};

// Blades of grass: where each stands, how far it leans, how high it is, and which green it has.
const BLADES = table(
    '30 -26 30 2, 52 28 32 2, 36 -16 44 1, 48 18 46 1, 33 -24 16 0, 50 26 18 0, 40 -5 52 0, 45 8 38 2',
);

const STARFISH_OUTLINE =
    'M0 -27C5 -27 6 -16 9 -11C14 -9 26 -12 27 -7C28 -2 17 4 14 8C14 14 21 23 17 26C12 29 5 19 0 18C-5 19 -12 29 -17 26C-21 23 -14 14 -14 8' +
    'C-17 4 -28 -2 -27 -7C-26 -12 -14 -9 -9 -11C-6 -16 -5 -27 0 -27z';
const starfish = ([light, middle, dark], i) =>
    picture(
        60,
        60,
        shadowed(
            { x: 1, y: 2, blur: 1.4, alpha: 0.3 },
            place(
                { x: 30, y: 30, turn: [0, 14, -12][i] },
                path(STARFISH_OUTLINE, radialAt(-6, -8, 34, light, `${middle} 50%`, dark)),
                line('M0 -20V-6M0 0L19 -7M0 0L13 20M0 0L-13 20M0 0L-19 -7', light, 2.6, {
                    'stroke-dasharray': '.1 5',
                    opacity: 0.9,
                }),
                disc(-3.6, -2, 2.1, '#3a2440'),
                disc(4.4, -2, 2.1, '#3a2440'),
                disc(-4.3, -2.8, 0.7, '#fff'),
                disc(3.7, -2.8, 0.7, '#fff'),
                line('M-2.6 3.4Q.4 6 3.4 3.4', '#3a2440', 1.5),
            ),
        ),
    );

export const RuvudOdarizAssets = {
    // The ball rolls, so it is lit evenly.
    ball: picture(
        80,
        80,
        figure('soccer-ball', {
            x: -2.3,
            y: -2.5,
            size: 85,
            matrix: colourMatrix(1, 1, 0.98),
            light: 0,
            depth: 0,
            colours: { '#484c4d': '#33435a' },
            add: disc(63.8, 64, 60.2, halo('#fffbe818', '#fffbe800 40%', '#20395c00 66%', '#20395c78')),
        }),
    ),
    goalpost: goal({
        barEnd: [3, 2],
        postTop: [80, 11],
        postFoot: [117, 197],
        farNetCorner: [3, 120],
        nearNetCorner: [117, 197],
    }),
    goalpost2: goal({
        barEnd: [117, 2],
        postTop: [40, 11],
        postFoot: [3, 197],
        farNetCorner: [117, 197],
        nearNetCorner: [15, 129],
    }),
    grain: picture(14, 14, disc(7, 7, 5.5, '#ffffff')),
    beach_grass: picture(
        84,
        56,
        BLADES.map(([x, lean, height, green]) =>
            path(
                `M${x - 3} 56Q${x + lean * 0.2 - 2} ${56 - height * 0.6} ${x + lean} ${56 - height}Q${x + lean * 0.35 + 4} ${56 - height * 0.5} ${x + 4} 56z`,
                down(['#b9de5e', '#93c94c', '#6fb044'][green], '#3f7d3a'),
            ),
        ),
    ),
    palm_tree: picture(316, 300, figure('palm-tree', { x: -24, y: 22, size: 290, edge: 0.5, ...SUNNY_PALM })),
    ...series(
        'starfish',
        [
            ['#ffd9a0', '#ff9a3d', '#e2661c'],
            ['#ffc4cf', '#f56a86', '#c93a62'],
            ['#e3ccff', '#a777ea', '#7447c0'],
        ],
        starfish,
        0,
    ),
    bubble: picture(90, 90, [
        disc(45, 45, 42, halo('#ffffff10', '#dff6ff28 70%', '#ffffff90 97%', '#ffffff40')),
        path('M17 38C20 24 30 15 43 13C33 19 25 27 22 40z', '#ffffff', { opacity: 0.85 }),
        disc(62, 66, 4, '#ffffff', { opacity: 0.6 }),
    ]),
    ...clip('crab_idle', 24, time => picture(100, 80, crab(time))),
};
