import {
    blurred,
    clipped,
    disc,
    down,
    figure,
    halo,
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
    slant,
    wideBackground,
} from '#workshop';

// What one packs: of all shapes and colours, since they must be told apart at a glance.
const THINGS = [
    't-shirt',
    'camera',
    'sunglasses',
    'top-hat',
    'alarm-clock',
    'running-shoe',
    'teddy-bear',
    'toothbrush',
    'headphone',
    'dress',
    'old-key',
    'guitar',
    'billed-cap',
    'books',
    'lotion-bottle',
    'socks',
    'closed-umbrella',
    'watch',
    'flashlight',
    'bikini',
    'video-game',
    'hiking-boot',
    'necktie',
    'compass',
];
const thing = name =>
    picture(120, 120, shadowed({ x: 3, y: 5, blur: 3 }, figure(name, { x: 9, y: 7, size: 102 })));

const hide = down('#8f6a14', '#6A4D04 60%', '#553d03');
const edge = linearAt(0, 0, 0, 120, '#ffe9aea0', '#ffe9ae18');
const brass = (x, y, turn) =>
    place(
        { x, y, turn },
        path('M0 0H34Q30 30 0 34z', slant('#ffe9a0', '#d9a63c 50%', '#9a6a1c')),
        path('M0 34Q30 30 34 0', 'none', { stroke: '#5a3d08', 'stroke-width': 1.6, opacity: 0.6 }),
        disc(11, 11, 3, '#7a5410'),
        disc(10.4, 10.2, 1.6, '#fff3c0'),
    );

// The hotel's bed from above: pillows at its head, a blue throw across its foot.
const pillow = (x, turn) =>
    place({ x, y: 62, turn, about: [270, 130] }, [
        shadowed(
            { x: 10, y: 22, blur: 14, alpha: 0.7, colour: '#1c0c02' },
            path(
                'M-14 -8Q34 14 270 6T554 -8Q530 60 534 130T554 268Q506 246 270 254T-14 268Q10 200 6 130T-14 -8z',
                linearAt(0, 0, 420, 300, '#fffdf4', '#f7ecd4 55%', '#d3b98e'),
            ),
        ),
        // Its hem, with a blue stripe.
        path(
            'M14 16Q60 30 270 24T526 16Q510 70 512 130T526 244Q480 230 270 236T14 244Q30 190 28 130T14 16z',
            'none',
            { stroke: '#3f86d6', 'stroke-width': 7, opacity: 0.85 },
        ),
        // The dent that a head has left, and the folds that run to the corners.
        blurred(
            17,
            oval(272, 150, 120, 62, '#b9965f', { opacity: 0.42 }),
            oval(284, 176, 120, 50, '#fff6e0', { opacity: 0.75 }),
        ),
        blurred(
            3,
            line(
                'M48 42Q92 60 122 88M492 42Q452 58 424 86M50 220Q96 204 126 180M490 220Q450 206 424 182',
                '#b08c58',
                6,
                {
                    opacity: 0.55,
                },
            ),
        ),
    ]);
const quilt = Array.from(
    { length: 16 },
    (_, i) => `M${i * 160 - 960} 0L${i * 160} 960M${i * 160} 0L${i * 160 - 960} 960`,
).join('');
// Each field of the quilt is a cushion: bright at its upper corner, with a button where the seams cross.
const quilted = [
    rect(0, 0, 1280, 960, 0, '#a5641e'),
    blurred(9, place({ y: 14 }, line(quilt, '#3a1f08', 20, { opacity: 0.5 }))),
    line(quilt, '#3a1f08', 4, { opacity: 0.7 }),
];
const FRINGE = Array.from({ length: 107 }, (_, i) => `M${i * 12 + 4} 776q${i % 2 ? 3 : -3} -10 0 -20`).join(
    '',
);
const throwOver = [
    blurred(12, rect(-20, 742, 1320, 40, 0, '#1c0c02', { opacity: 0.75 })),
    line(FRINGE, '#dfeaf4', 4),
    rect(0, 772, 1280, 188, 0, linearAt(0, 772, 0, 900, '#4a94e4', '#2f7bd0 40%', '#1c4f94')),
    line('M0 788H1280M0 798H1280', '#fff3cf', 4, { opacity: 0.9 }),
];
const bed = wideBackground(
    [quilted, throwOver],
    // One lamp's light lies about the case.
    rect(-200, 0, 1680, 960, 0, radialAt(640, 470, 860, '#ffc06a66', '#ffb04a22 34%', '#3a1f0800 50%')),
    rect(-200, 0, 1680, 960, 0, radialAt(640, 470, 900, '#3a1f0800 38%', '#3a1f08b0 78%', '#2a1404e0')),
    // A fold of the throw.
    clipped(
        rect(-200, 774, 1680, 186, 0, '#000'),
        blurred(5, path('M1010 770Q1060 860 1030 960H1110Q1130 850 1060 770z', '#0f2f62', { opacity: 0.45 })),
        blurred(4, path('M980 770Q1034 860 1000 960H1030Q1060 860 1010 770z', '#9accff', { opacity: 0.28 })),
    ),
    pillow(40, -2),
    pillow(700, 2),
);

export const SuitcaseAssets = {
    bed,
    ...series('item', THINGS, thing, 0),

    // A padded place between partitions, half of each on every side.
    compartment: picture(
        128,
        128,
        [
            rect(0, 0, 128, 128, 0, '#DF9E19'),
            clipped(
                rect(5, 5, 118, 118, 12, '#000'),
                rect(5, 5, 118, 118, 12, '#F8C209'),
                disc(70, 74, 74, halo('#ffe27a', '#ffe27a00')),
                blurred(
                    5,
                    path('M-10 -10H140V140H-10zM14 26A12 12 0 0 1 26 14H140V140H14z', '#7a3d00', {
                        'fill-rule': 'evenodd',
                        opacity: 0.55,
                    }),
                ),
            ),
            line('M5 127H123M127 5V123', '#8a5a08', 1.6, { opacity: 0.45 }),
            rect(5, 5, 118, 118, 12, 'none', { stroke: '#fff3a0', 'stroke-width': 1.6, opacity: 0.5 }),
        ],
        { edge: 'repeat' },
    ),

    // Nine-slices, 44 units at each side keep their shape.
    frame: picture(
        120,
        120,
        [
            path(
                'M22 0H98A22 22 0 0 1 120 22V98A22 22 0 0 1 98 120H22A22 22 0 0 1 0 98V22A22 22 0 0 1 22 0zM18 10A8 8 0 0 0 10 18V102A8 8 0 0 0 18 110H102A8 8 0 0 0 110 102V18A8 8 0 0 0 102 10z',
                hide,
                { 'fill-rule': 'evenodd' },
            ),
            rect(1.2, 1.2, 117.6, 117.6, 21, 'none', { stroke: edge, 'stroke-width': 2.4 }),
        ],
        { edge: 'repeat' },
    ),
    leather: picture(
        120,
        120,
        [
            clipped(
                rect(0, 0, 120, 120, 22, '#000'),
                rect(0, 0, 120, 120, 22, hide),
                rect(12, 12, 96, 96, 12, 'none', { stroke: '#3f2c02', 'stroke-width': 3, opacity: 0.5 }),
                rect(12, 13.4, 96, 96, 12, 'none', { stroke: '#d9b154', 'stroke-width': 1.4, opacity: 0.6 }),
                brass(0, 0, 0),
                brass(120, 0, 90),
                brass(120, 120, 180),
                brass(0, 120, 270),
            ),
            rect(1.2, 1.2, 117.6, 117.6, 21, 'none', { stroke: edge, 'stroke-width': 2.4 }),
        ],
        { edge: 'repeat' },
    ),
    // What hotels stick on a lid.
    sticker: picture(
        200,
        150,
        place(
            { x: 12, y: 26, turn: -8 },
            shadowed(
                { x: 1, y: 2, blur: 1.5 },
                rect(0, 0, 168, 104, 16, '#fffbe8'),
                rect(6, 6, 156, 92, 11, down('#58b6e8', '#bfe6f2')),
            ),
            disc(122, 40, 15, '#ffd02f'),
            path('M6 88L52 42L78 70L98 50L150 98H17A11 11 0 0 1 6 88z', '#2f8f6b'),
            path('M38 56L52 42L66 57L57 62L50 55z', '#fffbe8'),
        ),
    ),

    icon_handle: picture(
        36,
        110,
        shadowed(
            { x: 3, y: 5, blur: 3, alpha: 0.5 },
            path(
                'M36 8H22A18 18 0 0 0 4 26V84A18 18 0 0 0 22 102H36V88H24A6 6 0 0 1 18 82V28A6 6 0 0 1 24 22H36z',
                down('#a37a1c', '#6A4D04'),
            ),
            line('M34 11H23A15 15 0 0 0 7 26V80', '#ffe9ae', 2.4, { opacity: 0.8 }),
        ),
    ),
    icon_anchor: picture(112, 112, [
        rect(6, 6, 100, 100, 14, '#fff', { opacity: 0.4 }),
        rect(6, 6, 100, 100, 14, 'none', { stroke: '#fffbe8', 'stroke-width': 6 }),
    ]),
};
