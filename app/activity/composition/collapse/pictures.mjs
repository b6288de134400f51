import {
    blurred,
    clipped,
    darker,
    disc,
    down,
    faded,
    halo,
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
    star,
    tableTop,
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

// Their outlines differ as much as their colours: a box, a hat box, a bag and a heart.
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

const HEART = 'M44 82C14 62 6 46 8 32C11 14 34 12 44 29C54 12 77 14 80 32C82 46 74 62 44 82z';
const heart = [
    path(HEART, '#4b1d86', { transform: 'translate(0 3)' }),
    path(HEART, radialAt(30, 30, 62, '#d9a6ff', '#9a4ee0 50%', '#6a28b4')),
    clipped(
        path(HEART, '#000'),
        line('M-4 62L92 30', '#ffd9f0', 11),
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

// The birthday's place, above the gifts: a runner of lace, ribbons, and a cake as one sees it from one's chair.
const scallops = Array.from({ length: 33 }, (_, i) => i * 40);
const lace = [
    blurred(
        3,
        path(`M0 196H1280V236${scallops.map(() => 'a20 20 0 0 1 -40 0').join('')}V196z`, '#7a1a44', {
            opacity: 0.3,
            transform: 'translate(2 5)',
        }),
    ),
    faded(
        0.6,
        path(
            `M0 192H1280V236${scallops.map(() => 'a20 20 0 0 1 -40 0').join('')}V192z` +
                scallops
                    .map(
                        x =>
                            `M${x + 14} 232a6 6 0 1 0 12 0a6 6 0 1 0 -12 0zM${x - 4} 212a4 4 0 1 0 8 0a4 4 0 1 0 -8 0z`,
                    )
                    .join(''),
            '#fff4f4',
            { 'fill-rule': 'evenodd' },
        ),
    ),
];
// The cloth's woven squares.
const gingham = [
    Array.from({ length: 16 }, (_, i) => rect(20 + i * 80, 0, 40, 960, 0, '#c8386e', { opacity: 0.13 })),
    Array.from({ length: 12 }, (_, i) => rect(0, 20 + i * 80, 1280, 40, 0, '#c8386e', { opacity: 0.13 })),
];
// A paper streamer in waves, by turns with the bright and the dark side up.
const streamer = (x, y, turn, noWaves) => {
    const half = (i, colour) => {
        const [from, to] = i % 2 ? [15, -15] : [-15, 15];
        return line(
            `M${i * 27} ${from}C${i * 27 + 19} ${from} ${i * 27 + 8} ${to} ${i * 27 + 27} ${to}`,
            colour,
            12,
        );
    };
    const halves = Array.from({ length: 2 * noWaves }, (_, i) => i);
    return shadowed(
        { x: 3, y: 5, blur: 3, alpha: 0.35, colour: '#5a1038' },
        place(
            { x, y, turn },
            halves.filter(i => i % 2).map(i => half(i, '#128089')),
            halves.filter(i => i % 2 === 0).map(i => half(i, '#2fc6ca')),
        ),
    );
};
const candle = angle => {
    const [x, y] = [48 * Math.cos(angle), 48 * Math.sin(angle)];
    return [
        disc(x, y, 32, halo('#fff3a0', '#ffe27a90 40%', '#ffe27a00')),
        disc(x + 2, y + 3, 9, '#8a3a3a', { opacity: 0.4 }),
        disc(x, y, 8.5, '#22b3b8'),
        path(
            `M${x - 6} ${y}Q${x - 7} ${y - 9} ${x} ${y - 19}Q${x + 7} ${y - 9} ${x + 6} ${y}Q${x} ${y + 7} ${x - 6} ${y}z`,
            '#ff9d1f',
        ),
        disc(x, y - 2, 3.6, '#fffbe8'),
    ];
};
const dabs = Array.from({ length: 18 }, (_, i) => (i / 18) * 2 * Math.PI);
const cake = shadowed(
    { x: 6, y: 10, blur: 8, alpha: 0.45, colour: '#5a1038' },
    disc(0, 0, 90, linearAt(-80, -80, 80, 80, '#ffffff', '#e6d3dc')),
    disc(0, 0, 74, radialAt(-24, -28, 116, '#fffaf0', '#fbe3cf 60%', '#e3b79a')),
    dabs.map(angle =>
        disc(
            67 * Math.cos(angle),
            67 * Math.sin(angle),
            11,
            radialAt(
                67 * Math.cos(angle) - 4,
                67 * Math.sin(angle) - 5,
                16,
                '#ffffff',
                '#f7b3c6 60%',
                '#dd7f9c',
            ),
        ),
    ),
    disc(0, 0, 17, radialAt(-5, -6, 24, '#ff9a8a', '#e5412d 55%', '#a81f24')),
    [18, 90, 162, 234, 306].map(angle => candle((angle * Math.PI) / 180)),
);

export const CollapseAssets = {
    bg: wideBackground(
        [tableTop({ cloth: '#ee8ba8' }), gingham, lace],
        rect(
            -200,
            0,
            1680,
            960,
            0,
            radialAt(520, 380, 1050, '#fff0d070', '#ffd9c000 42%', '#8f1c5a00 45%', '#8f1c5ab0'),
        ),
        streamer(-170, 190, 6, 7),
        place({ x: 1268, y: 244, scale: 0.85 }, cake),
    ),
    ...series(
        'item',
        [box, hatBox, bag, heart],
        gift =>
            picture(88, 88, [
                blurred(3, oval(47, 79, 36, 7, '#4a0a30', { opacity: 0.75 })),
                place(
                    { x: 2, y: 1, scale: 0.93 },
                    shadowed({ x: 5, y: 6, blur: 3, alpha: 0.5, colour: '#4a0a30' }, gift),
                ),
            ]),
        0,
    ),
};
