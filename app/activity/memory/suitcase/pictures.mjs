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
    reuse,
    series,
    shadowed,
    slant,
    wideBackground,
    wideGlow,
    wideRect,
} from '#workshop';

// Things to pack, of all shapes and colours, so that one tells them apart at a glance.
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
    picture(120, 120, shadowed({ x: 3, y: 5, blur: 3 }, figure(name, { x: 5, y: 3, size: 110 })));

const leatherShade = down('#a67a18', '#6A4D04 50%', '#4a3503');
const rimLight = linearAt(0, 0, 0, 120, '#ffe9aee0', '#ffe9ae40');
const brassCorner = (x, y, turn) =>
    place(
        { x, y, turn },
        path('M0 0H34Q30 30 0 34z', slant('#ffe9a0', '#d9a63c 50%', '#9a6a1c')),
        path('M0 34Q30 30 34 0', 'none', { stroke: '#5a3d08', 'stroke-width': 1.6, opacity: 0.6 }),
        disc(11, 11, 3, '#7a5410'),
        disc(10.4, 10.2, 1.6, '#fff3c0'),
    );

const NIGHT = '#04202e';
const PILLOW_OUTLINE = 'M22 12Q270 -26 518 12Q548 130 524 244Q270 288 16 244Q-8 130 22 12z';
const pillow = (x, turn) =>
    place({ x, y: 170, turn, scale: 0.76, about: [270, 130] }, [
        shadowed(
            { x: 12, y: 20, blur: 12, alpha: 0.75, colour: NIGHT },
            path(PILLOW_OUTLINE, '#ff7a4d', {
                stroke: '#ff7a4d',
                'stroke-width': 34,
                'stroke-linejoin': 'round',
            }),
            path(PILLOW_OUTLINE, '#d3e3f0', {
                stroke: '#d3e3f0',
                'stroke-width': 22,
                'stroke-linejoin': 'round',
            }),
        ),
        // The pillow swells in the middle, and its corners are pulled in.
        blurred(
            16,
            path(
                'M40 30Q270 -6 500 30Q490 130 492 216Q400 214 270 240Q140 214 34 218Q52 130 40 30z',
                radialAt(190, 80, 400, '#ffffff 35%', '#dbe7f3'),
            ),
        ),
        blurred(
            3,
            line(
                'M34 234Q74 222 104 194M506 234Q466 222 436 194M92 240Q112 230 126 214M448 240Q428 230 414 214',
                '#7fa8c8',
                6,
                { opacity: 0.6 },
            ),
        ),
    ]);

// Each field of the quilt is a cushion of satin.
const FIELD_SIZE = 160;
const cushion = reuse(
    path(
        `M0 ${-FIELD_SIZE / 2}L${FIELD_SIZE / 2} 0L0 ${FIELD_SIZE / 2}L${-FIELD_SIZE / 2} 0z`,
        radialAt(-16, -26, 84, '#2b93a6', '#137488 45%', '#0b5068 85%', '#083f56'),
    ),
    line(`M${5 - FIELD_SIZE / 2} 0L0 ${5 - FIELD_SIZE / 2}`, '#7fd6d8', 3, { opacity: 0.5 }),
);
const quilt = [
    rect(0, 0, 1280, 960, 0, '#062f42'),
    Array.from({ length: 13 * 9 }, (_, i) => [
        (i % 9) * FIELD_SIZE,
        Math.floor(i / 9) * (FIELD_SIZE / 2),
    ]).map(([x, y]) => place({ x: x + (y % FIELD_SIZE), y }, cushion)),
];
const stripedThrow = [
    blurred(10, rect(-240, 750, 1760, 40, 0, NIGHT, { opacity: 0.8 })),
    rect(-200, 772, 1680, 188, 0, '#ff7a4d'),
    [
        [790, 12, '#fff3d8'],
        [808, 22, '#ffc23d'],
        [836, 12, '#fff3d8'],
        [880, 40, '#c93f4a'],
    ].map(([y, height, colour]) => rect(-200, y, 1680, height, 0, colour)),
    line('M-200 774H1480', '#ffd0a8', 4),
    line(Array.from({ length: 105 }, (_, i) => `M${i * 16 - 192} 770v-14`).join(''), '#ffd8b8', 6),
];

const FUR_COLOUR = '#f59a35';
const STRIPE_COLOUR = '#b04a18';
// The hotel's cat, asleep on a pillow.
const cat = (x, y) =>
    shadowed(
        { x: 5, y: 9, blur: 5, alpha: 0.6, colour: NIGHT },
        place(
            { x, y, scale: 0.66 },
            oval(0, -6, 98, 90, radialAt(-34, -44, 150, '#ffd890', `${FUR_COLOUR} 42%`, '#a8481a')),
            line(
                'M-66 -54Q-52 -40 -52 -18M-34 -74Q-24 -54 -28 -34M6 -80Q10 -60 4 -44M44 -68Q42 -52 30 -42',
                STRIPE_COLOUR,
                12,
            ),
            // The tail lies round the cat, its tip under the chin.
            line('M76 -34Q112 24 62 64Q16 92 -40 76', '#7a3010', 40, { opacity: 0.55 }),
            line('M76 -38Q108 20 60 58Q14 86 -42 71', FUR_COLOUR, 34),
            line('M80 -28Q104 16 64 50', '#ffc878', 8),
            line('M-30 73L-44 71', '#fff6e0', 33),
            line('M88 -2L108 2M80 32L98 44M50 58L60 74', STRIPE_COLOUR, 10),
            // The head.
            path('M-64 16L-72 -50L-24 -18zM34 14L46 -50L-2 -18z', FUR_COLOUR, {
                stroke: '#d9742a',
                'stroke-width': 7,
                'stroke-linejoin': 'round',
            }),
            path('M-58 -4L-62 -34L-38 -16zM30 -4L36 -34L12 -16z', '#ffb0a4'),
            oval(-14, 26, 60, 46, radialAt(-34, 0, 92, '#ffe0a4', `${FUR_COLOUR} 58%`, '#c9602a')),
            line('M-14 -16V2M-30 -13L-27 1M2 -13L-1 1', STRIPE_COLOUR, 7),
            oval(-14, 45, 31, 20, '#fff6e0'),
            line('M-52 24q11 10 22 0M2 24q11 10 22 0', '#3f1c14', 6),
            path('M-21 36h14l-7 8z', '#e8506a'),
            line('M-14 45q-7 10 -14 3M-14 45q7 10 14 3', '#3f1c14', 3.5),
        ),
    );

// A passport with two tickets that stick out of it.
const papers = (x, y) =>
    place(
        { x, y, turn: 12, scale: 0.7 },
        [
            [-8, -14, -12, '#bfe9ff'],
            [14, -8, 6, '#fff3d8'],
        ].map(([left, top, turn, colour]) =>
            place(
                { x: left, y: top, turn },
                shadowed(
                    { x: 3, y: 6, blur: 4, alpha: 0.5, colour: NIGHT },
                    rect(-46, -124, 92, 200, 8, colour),
                    rect(-46, -124, 92, 34, 8, '#ff7a4d'),
                    line('M-30 -72H30M-30 -56H10', '#3a6a8a', 6),
                ),
            ),
        ),
        shadowed(
            { x: 7, y: 12, blur: 7, alpha: 0.7, colour: NIGHT },
            rect(-68, -44, 136, 180, 14, linearAt(-68, -44, 68, 136, '#e84a5a', '#b3213f 55%', '#7a1434')),
            disc(0, 32, 30, 'none', { stroke: '#ffd468', 'stroke-width': 7 }),
            line('M-30 32H30M0 2V62M0 2Q-26 32 0 62Q26 32 0 2', '#ffd468', 4.5),
            line('M-34 -14H34M-24 92H24M-14 108H14', '#ffd468', 7),
            line('M-64 118V-30Q-64 -40 -54 -40H44', '#ff9aa0', 4, { opacity: 0.8 }),
        ),
    );

// The hotel's bed from above: white pillows at its head, a striped throw across its foot.
const bed = wideBackground(
    quilt,
    // Lamplight round the suitcase.
    wideGlow(420, 330, 900, '#fff0b0', 0.34),
    wideRect(radialAt(600, 440, 960, `${NIGHT}00 45%`, `${NIGHT}c0`)),
    stripedThrow,
    rect(-200, 772, 1680, 188, 0, radialAt(420, 600, 1100, '#fff6c040', '#fff6c000 40%', '#7a143470')),
    pillow(54, -2),
    pillow(686, 2),
    cat(216, 258),
    // In the side margin, which only long phones show.
    papers(1344, 540),
);

export const SuitcaseAssets = {
    bed,
    ...series('item', THINGS, thing, 0),

    // A padded compartment, with half of a partition on every side.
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

    // `frame` and `leather` are drawn as nine-slices, with corners of 44 units.
    frame: picture(
        120,
        120,
        [
            path(
                'M22 0H98A22 22 0 0 1 120 22V98A22 22 0 0 1 98 120H22A22 22 0 0 1 0 98V22A22 22 0 0 1 22 0zM18 10A8 8 0 0 0 10 18V102A8 8 0 0 0 18 110H102A8 8 0 0 0 110 102V18A8 8 0 0 0 102 10z',
                leatherShade,
                { 'fill-rule': 'evenodd' },
            ),
            rect(1.2, 1.2, 117.6, 117.6, 21, 'none', { stroke: rimLight, 'stroke-width': 2.4 }),
            // Brass round the corners.
            [0, 90, 180, 270].map(turn =>
                place(
                    { turn, about: [60, 60] },
                    line('M5 40V22Q5 5 22 5H40', '#4a2f04', 11, { 'stroke-linecap': 'butt' }),
                    line('M5 38V22Q5 5 22 5H38', '#ffd468', 8, { 'stroke-linecap': 'butt' }),
                ),
            ),
        ],
        { edge: 'repeat' },
    ),
    leather: picture(
        120,
        120,
        [
            clipped(
                rect(0, 0, 120, 120, 22, '#000'),
                rect(0, 0, 120, 120, 22, leatherShade),
                rect(12, 12, 96, 96, 12, 'none', { stroke: '#3f2c02', 'stroke-width': 3, opacity: 0.5 }),
                rect(12, 13.4, 96, 96, 12, 'none', { stroke: '#d9b154', 'stroke-width': 1.4, opacity: 0.6 }),
                brassCorner(0, 0, 0),
                brassCorner(120, 0, 90),
                brassCorner(120, 120, 180),
                brassCorner(0, 120, 270),
            ),
            rect(1.2, 1.2, 117.6, 117.6, 21, 'none', { stroke: rimLight, 'stroke-width': 2.4 }),
        ],
        { edge: 'repeat' },
    ),
    // A hotel's sticker, for the lid.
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
