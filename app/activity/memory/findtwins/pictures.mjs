import {
    SHADE,
    blurred,
    clipped,
    disc,
    down,
    figure,
    footShadow,
    halo,
    keyLight,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    random,
    rect,
    series,
    shadowed,
    wall,
    wideBackground,
} from '#workshop';

// Straw that lies along the lower edge, as far as long phones show it.
const straw = () => {
    const chance = random(8),
        stalks = count =>
            Array.from({ length: count }, () => {
                const x = chance.between(-240, 1520),
                    extraHeight = 70 * Math.abs(x / 640 - 1) ** 1.5;
                return `M${x} ${chance.between(846 - extraHeight, 960)}l${chance.between(-70, 70)} ${chance.between(-34, 18)}`;
            }).join('');
    return [
        blurred(14, path('M-240 770Q200 850 640 858T1520 760V960H-240z', SHADE, { opacity: 0.4 })),
        path('M-240 776Q200 846 640 856T1520 770V960H-240z', down('#b9823a', '#8a5a28')),
        line(stalks(560), '#d9a44e', 4.5),
        line(stalks(400), '#f6d382', 3.4),
        line(stalks(210), '#8f5f2a', 3, { opacity: 0.7 }),
    ];
};

const lantern = [
    disc(0, 30, 330, halo('#ffe9a8c0', '#ffc46070 30%', '#ffb04000')),
    line('M0 -300V-64', '#3a2418', 5),
    line('M-26 -30C-30 -74 30 -74 26 -30', '#4a3024', 5),
    path('M-14 -48H14L32 -26H-32z', down('#8a5a3c', '#4a2c1e')),
    rect(-28, -26, 56, 74, 10, down('#fffbe8', '#fff3a0 40%', '#ffc23c')),
    path('M0 -8C14 10 12 30 0 34C-12 30 -14 10 0 -8z', '#fffbe8'),
    path('M0 6C8 16 7 29 0 31C-7 29 -8 16 0 6z', '#ff9a2a'),
    line('M-28 -22V44M28 -22V44M-28 12H28', '#5a3826', 4.5),
    rect(-34, 46, 68, 15, 5, down('#8a5a3c', '#4a2c1e')),
];

// A pitchfork that leans against the wall, with its foot in the straw.
const pitchfork = place(
    { x: 1300, y: 800, turn: 7 },
    shadowed(
        { x: 12, y: 8, blur: 6, alpha: 0.5 },
        line('M0 36V-330', '#8a5a30', 15),
        line('M-3 36V-330', '#c98f50', 5),
        line(
            'M0 -330V-390M-42 -500V-412Q-42 -390 -20 -390H20Q42 -390 42 -412V-500M0 -390V-508',
            '#5d6a76',
            9,
        ),
        line('M-45 -498V-414M-3 -504V-396M39 -498V-414', '#aab6c0', 2.6),
    ),
);

const cardPicture = (...drawn) =>
    picture(141, 197, [
        blurred(2.5, rect(5, 8, 133, 187, 15, SHADE, { opacity: 0.5 })),
        rect(3, 3, 133, 187, 15, down('#fffaf0', '#f0e2c4')),
        drawn,
        keyLight(3, 3, 133, 187, 15, 5),
    ]);

// A card, on which an animal looks out of a coloured window.
const card = ([name, colour, options = {}]) => {
    const opening = 'M14 179V72A55.5 55.5 0 0 1 125 72V179z';
    return cardPicture(
        clipped(
            path(opening, '#000'),
            rect(14, 14, 112, 166, 0, linearAt(0, 14, 0, 180, `${colour}`, '#fff3d0')),
            path('M14 150Q70 138 126 150V180H14z', '#d9a44e'),
            line('M22 168l26 -8M52 174l30 -10M92 166l26 6M36 156l22 3M84 156l24 -4', '#f6d382', 3.4),
        ),
        footShadow(70, 158, 40, 6),
        figure(name, { x: 13, y: 48, size: 114, ...options }),
        path(opening, 'none', { stroke: '#b9824c', 'stroke-width': 3.5, opacity: 0.8 }),
    );
};

const CHESTNUT_COLOUR_MATRIX = '.72 0 0 0 0 0 .62 0 0 0 0 0 .62 0 0 0 0 0 1 0';

const HORSESHOE_OUTLINE =
    'M-24 30C-44 -2 -34 -38 0 -38C34 -38 44 -2 24 30L11 27C26 2 20 -23 0 -23C-20 -23 -26 2 -11 27z';
const NAILS = [
    [-28, -4],
    [-21, -23],
    [21, -23],
    [28, -4],
];

export const FindTwinsAssets = {
    stable: wideBackground(
        wall({ of: 'boards', tone: '#c9562b', time: 'night' }),
        straw(),
        place({ x: 66, y: 310, scale: 1.25 }, lantern),
        pitchfork,
    ),
    ...series(
        'card',
        [
            ['horse-face', '#f2b23c', { x: 12, y: 58, size: 122, matrix: CHESTNUT_COLOUR_MATRIX }],
            ['pig', '#6fbf73'],
            ['rooster', '#8fd4ee'],
            ['ram', '#d9566a'],
            ['cat', '#3f9f9a'],
            ['owl', '#8a6cc8'],
        ],
        card,
        0,
    ),
    backcard: cardPicture(
        rect(12, 12, 115, 169, 9, down('#d4623a', '#a83f1e')),
        line(Array.from({ length: 7 }, (_, i) => `M13 ${33 + i * 21}H126`).join(''), '#7a2a14', 1.6, {
            opacity: 0.5,
        }),
        rect(18, 18, 103, 157, 6, 'none', { stroke: '#ffd877', 'stroke-width': 2.4, opacity: 0.85 }),
        place({ x: 71, y: 103 }, path(HORSESHOE_OUTLINE, SHADE, { opacity: 0.4 })),
        place({ x: 69, y: 99 }, [
            path(HORSESHOE_OUTLINE, linearAt(-30, -38, 30, 30, '#fff3c0', '#ffd877 45%', '#d99a2e')),
            NAILS.map(([x, y]) => oval(x, y, 2.6, 2.6, '#8a5a1e')),
        ]),
    ),
};
