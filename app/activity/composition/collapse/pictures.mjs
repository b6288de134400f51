import {
    blurred,
    clipped,
    darker,
    disc,
    down,
    figure,
    footShadow,
    halo,
    lighter,
    line,
    linearAt,
    oval,
    path,
    pennants,
    picture,
    place,
    radialAt,
    rect,
    series,
    shadowed,
    star,
    table,
    fullRect,
    wideBackground,
} from '#workshop';

const bow = (x, y, scale, colour) => {
    const loop = [
        path('M0 0C-6 -15 -25 -18 -25 -6C-25 5 -9 5 0 0z', down(lighter(colour, 0.3), darker(colour, 0.12))),
        path('M-5 -3C-10 -9 -18 -10 -18 -5C-18 0 -10 0 -5 -3z', darker(colour, 0.34)),
        path('M-1 0L-17 14L-12 15L-10 20L3 3z', darker(colour, 0.08)),
    ];
    return place(
        { x, y, scale },
        loop,
        place({ mirror: true }, loop),
        rect(-6, -6, 12, 11, 5, lighter(colour, 0.2)),
    );
};

// Gifts that differ in outline as much as in colour: a box, a hat box, a bag and a heart.
const box = [
    rect(14, 36, 60, 45, 5, linearAt(14, 30, 74, 84, '#ff7a5c', '#ea3d3a 50%', '#b71f35')),
    rect(37, 36, 14, 45, 0, down('#fff3c4', '#f2cd7a')),
    rect(14, 42, 60, 5, 0, '#7a0f2a', { opacity: 0.35 }),
    rect(9, 26, 70, 17, 5, linearAt(9, 26, 79, 43, '#ff9274', '#ee4a42 50%', '#c9283a')),
    rect(37, 26, 14, 17, 0, down('#fffbe8', '#f8dc92')),
    bow(44, 25, 0.92, '#f9d98a'),
];

const hatBox = [
    path('M12 38V66C12 76 76 76 76 66V38z', linearAt(12, 0, 76, 0, '#4fd8dc', '#22b3b8 45%', '#0f7a92')),
    clipped(
        path('M12 38V66C12 76 76 76 76 66V38z', '#000'),
        line('M22 30V82M39 30V82M56 30V82M72 30V82', '#ffffff', 5, { opacity: 0.6 }),
    ),
    path('M7 32V42C7 53 81 53 81 42V32z', linearAt(7, 0, 81, 0, '#38c6ca', '#149aa4 50%', '#0c6a84')),
    oval(44, 32, 37, 13, linearAt(10, 20, 78, 44, '#b5f7f2', '#48d2d4 60%', '#26aab4')),
    bow(44, 31, 0.95, '#ffffff'),
];

const bag = [
    path('M26 34L22 15L36 24L44 9L53 24L66 14L62 34z', down('#ffffff', '#ffd9ec')),
    line('M31 36C31 14 57 14 57 36', '#8a5a12', 3.6),
    path(
        'M17 32H71L76 80Q76 83 73 83H15Q12 83 12 80z',
        linearAt(14, 30, 76, 84, '#ffe884', '#ffc928 50%', '#ec9a12'),
    ),
    path('M58 32H71L76 80Q76 83 73 83H66z', '#b56a00', { opacity: 0.25 }),
    place({ x: 40, y: 58, scale: 0.62 }, star(0, 0, 42, '#ffffff')),
];

const HEART_OUTLINE = 'M44 82C14 62 6 46 8 32C11 14 34 12 44 29C54 12 77 14 80 32C82 46 74 62 44 82z';
const heart = [
    path(HEART_OUTLINE, '#5a2ab0', { transform: 'translate(0 3)' }),
    path(HEART_OUTLINE, radialAt(30, 30, 62, '#f2d0ff', '#c07cff 50%', '#8642e6')),
    clipped(
        path(HEART_OUTLINE, '#000'),
        line('M-4 62L92 30', '#fff0fa', 11),
        line('M-4 57L92 25', '#ffffff', 2, { opacity: 0.6 }),
    ),
    path('M15 34C16 24 24 21 31 23', 'none', {
        stroke: '#ffffff',
        'stroke-width': 4,
        'stroke-linecap': 'round',
        opacity: 0.6,
    }),
    bow(44, 45, 0.8, '#ffc0e2'),
];

const lamplight = (...colours) =>
    radialAt(430, 330, 1120, ...colours.map((colour, i) => `${colour} ${[0, 30, 68, 100][i]}%`));
// The room: striped wallpaper and a floor, in the light of a lamp.
const room = [
    fullRect(lamplight('#a83a86', '#7c2470', '#481352', '#2a0b3a')),
    Array.from({ length: 8 }, (_, i) =>
        rect(i * 160 + 40, 0, 80, 960, 0, lamplight('#b8488e', '#882b78', '#50175a', '#2f0d40')),
    ),
    rect(0, 792, 1280, 168, 0, lamplight('#a04a6a', '#7c3058', '#4a1a44', '#2c0e34')),
    rect(0, 772, 1280, 22, 0, lamplight('#f0a0b4', '#c0607e', '#7a3068', '#4a1a4c')),
    rect(0, 794, 1280, 26, 0, down('#1c0628a0', '#1c062800')),
];

const PARTY_COLOURS = ['#ffc928', '#ff5a4a', '#2cc6c8', '#fff3dc', '#b06cf4'];
const balloon = ([x, y, size], i) => {
    const colour = PARTY_COLOURS[i];
    return place(
        { x, y, scale: size / 50 },
        path('M-7 66L0 54L7 66z', darker(colour, 0.2)),
        path(
            'M0 58C-30 44 -46 18 -46 -8A46 48 0 0 1 46 -8C46 18 30 44 0 58z',
            radialAt(-16, -24, 84, lighter(colour, 0.6), `${colour} 42%`, darker(colour, 0.42)),
        ),
        oval(0, 0, 8, 14, '#ffffff', { transform: 'translate(-22 -30) rotate(34)', opacity: 0.85 }),
    );
};
const BALLOON_PLACES = table('-78 480 42, -92 376 45, -37 412 38, -48 304 45');
const partyHat = [
    path('M-22 4L0 -50L22 4Q0 13 -22 4z', linearAt(-22, 0, 22, 0, '#ff8a7a', '#ff5a4a 40%', '#b82a48')),
    line('M-13 -12Q2 -4 17 -10M-7 -30Q2 -25 9 -28', '#ffe27a', 5),
    disc(0, -50, 8, halo('#ffffff', '#ffe9a0 60%', '#ffc928')),
];
const HAND_POSITION = [-34, 716];
const guest = [
    footShadow(-70, 836, 64, 12, 0.8),
    BALLOON_PLACES.map(([x, y, size]) =>
        line(`M${x} ${y + size * 1.3}Q${x} 640 ${HAND_POSITION}`, '#ffe9f4', 2.6, { opacity: 0.8 }),
    ),
    figure('penguin', { x: -140, y: 690, size: 146 }),
    place({ x: -92, y: 702, turn: -14 }, partyHat),
    shadowed({ x: 8, y: 12, blur: 8, alpha: 0.4, colour: '#1c0628' }, BALLOON_PLACES.map(balloon)),
];

const cake = [
    footShadow(1352, 838, 70, 12, 0.8),
    disc(1350, 620, 200, halo('#ff9a6ac0', '#f0609060 45%', '#d0488000')),
    path('M1342 730h20l10 96q-20 10 -40 0z', linearAt(1330, 0, 1374, 0, '#ffffff', '#d8a8c4')),
    oval(1352, 732, 66, 13, linearAt(1286, 0, 1418, 0, '#ffffff', '#c890b4')),
    figure('birthday-cake', { x: 1288, y: 600, size: 128 }),
];

export const CollapseAssets = {
    bg: wideBackground(
        room,
        shadowed(
            { x: 8, y: 16, blur: 7, alpha: 0.45, colour: '#1c0628' },
            [-250, 150, 640, 1130].map((from, i) =>
                pennants([from, 176], [[150, 640, 1130, 1530][i], 176], 42, {
                    count: 7,
                    height: 50,
                    colours: PARTY_COLOURS,
                    first: i * 2,
                }),
            ),
        ),
        guest,
        cake,
    ),
    // Enlarged, so that the gifts fill their tiles.
    ...series(
        'item',
        [box, hatBox, bag, heart],
        gift =>
            picture(104, 104, [
                blurred(3, oval(53, 95, 42, 7, '#1c0628', { opacity: 0.8 })),
                place(
                    { x: -1, y: -4, scale: 1.2 },
                    shadowed({ x: 3, y: 5, blur: 3, alpha: 0.6, colour: '#1c0628' }, gift),
                ),
            ]),
        0,
    ),
};
