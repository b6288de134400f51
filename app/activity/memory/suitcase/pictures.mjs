import {
    SHADE,
    blurred,
    clipped,
    disc,
    down,
    figure,
    halo,
    line,
    linearAt,
    path,
    picture,
    place,
    radialAt,
    rect,
    series,
    shadowed,
    slant,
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
const pillow = x =>
    place({ x, y: 60 }, [
        blurred(14, rect(16, 22, 500, 190, 60, '#2c1604', { opacity: 0.6 })),
        path(
            'M30 12Q260 -14 490 12Q524 8 518 42Q500 100 518 160Q522 198 484 190Q260 206 36 190Q-4 198 2 160Q18 100 2 42Q-4 8 30 12z',
            down('#fffdf6', '#f6ecd6 60%', '#dcc9a4'),
        ),
        blurred(10, line('M40 168Q260 186 480 168', '#c9b183', 8, { opacity: 0.6 })),
        line('M40 26Q260 4 480 26', '#ffffff', 5, { opacity: 0.9 }),
    ]);
const quilt = Array.from(
    { length: 13 },
    (_, i) => `M${i * 192 - 960} 0L${i * 192} 960M${i * 192} 0L${i * 192 - 960} 960`,
).join('');
// A walnut bedspread in the light of a bedside lamp, so that the yellow case shines.
const bed = [
    rect(0, 0, 1280, 960, 0, radialAt(420, 330, 980, '#c8842c', '#96591a 42%', '#4c2a0c')),
    line(quilt, '#2c1604', 5, { opacity: 0.4 }),
    place({ x: 3, y: 3 }, line(quilt, '#ffd38a', 2.4, { opacity: 0.32 })),
    pillow(84),
    pillow(676),
    blurred(10, rect(-20, 772, 1320, 30, 0, SHADE, { opacity: 0.4 })),
    rect(0, 784, 1280, 176, 0, down('#4a94e4', '#2f7bd0 30%', '#1c4f94')),
    line('M0 800H1280M0 808H1280', '#fff3cf', 3, { opacity: 0.85 }),
];

export const SuitcaseAssets = {
    bed: picture(1280, 960, bed, { density: 1 }),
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
