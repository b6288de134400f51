import {
    SHADE,
    blurred,
    clipped,
    disc,
    down,
    halo,
    line,
    oval,
    path,
    picture,
    place,
    rect,
    slant,
    wall,
} from '#workshop';

// A bear in layers, white for the code to colour. Grey light and shade at the edges keep parts of one colour apart.
const WHITE = slant('#ffffff', '#ffffff 50%', '#cfcfcf');
const EDGE = { stroke: '#6a6a6a', 'stroke-width': 4, 'stroke-linejoin': 'round' };

const fur = [
    path('M12 220C12 176 44 150 100 150C156 150 188 176 188 220z', WHITE, EDGE),
    [40, 160].map(x => [disc(x, 36, 29, WHITE, EDGE), disc(x, 38, 15, '#b4b4b4')]),
    path(
        'M100 14C146 14 178 46 178 92C178 134 146 162 100 162C54 162 22 134 22 92C22 46 54 14 100 14z',
        WHITE,
        EDGE,
    ),
    blurred(7, oval(74, 46, 34, 15, '#ffffff')),
];
const scarf = [
    path('M74 26L104 22L110 52L84 54z', down('#d6d6d6', '#f2f2f2'), EDGE),
    path('M4 6Q58 30 112 6Q118 22 108 32Q58 52 8 32Q-2 22 4 6z', WHITE, EDGE),
    line('M22 16L20 34M40 22L39 40M76 22L77 40M94 16L96 34', '#a4a4a4', 3.5),
];
const bowTie = [
    path('M27 25C16 8 6 4 4 10V40C6 46 16 42 27 25z', WHITE, EDGE),
    path('M29 25C40 8 50 4 52 10V40C50 46 40 42 29 25z', WHITE, EDGE),
    line('M9 18L20 24M9 33L20 27M47 18L36 24M47 33L36 27', '#a4a4a4', 2.6),
    rect(20, 16, 16, 18, 6, '#ffffff', EDGE),
];
const face = [
    [30, 100].map(x => [oval(x, 16, 9.5, 11.5, '#2a1a14'), disc(x - 3, 11, 3.4, '#ffffff')]),
    oval(65, 48, 34, 28, down('#fff6e0', '#f0d8ae')),
    oval(65, 34, 15, 10.5, '#2a1a14'),
    oval(61, 30, 5, 2.8, '#ffffff', { opacity: 0.6 }),
    line('M65 44V52M49 53Q57 64 65 53Q73 64 81 53', '#2a1a14', 3.6),
];
// A part alone, as large as its badge lets it be.
const sign = (width, height, drawn) => {
    const scale = 84 / Math.max(width, height);
    return picture(
        90,
        90,
        place({ x: 45 - (width * scale) / 2, y: 45 - (height * scale) / 2, scale }, drawn),
    );
};

const candle = x =>
    place({ x, y: 846 }, [
        disc(0, -110, 330, halo('#ffe9a8b0', '#ffc46058 32%', '#ffb04000')),
        rect(-15, -74, 30, 90, 5, slant('#fffbe8', '#f0dcae')),
        path('M0 -128C17 -104 14 -80 0 -78C-14 -80 -17 -104 0 -128z', down('#fff3a0', '#ff9a2a')),
        path('M0 -106C8 -94 7 -82 0 -81C-7 -82 -8 -94 0 -106z', '#fffbe8'),
        oval(0, 18, 40, 9, '#b5821f'),
        oval(0, 14, 40, 8, '#ffd877'),
    ]);

export const DerevazIrazuAssets = {
    cabin: picture(
        1280,
        960,
        [wall({ of: 'logs', tone: '#d59d4d', time: 'night' }), candle(64), candle(1216)],
        { density: 1 },
    ),
    photo_base: picture(200, 216, fur),
    photo_deco_1: picture(116, 56, scarf),
    photo_deco_2: picture(56, 50, bowTie),
    photo_overlay: picture(130, 80, face),
    criteria_base: sign(200, 216, fur),
    criteria_deco1: sign(116, 56, scarf),
    criteria_deco2: sign(56, 50, bowTie),

    photo_ground: picture(236, 226, [
        rect(0, 0, 236, 226, 0, '#3F461B'),
        disc(118, 110, 150, halo('#7d8a3a', '#5c6829 50%', '#3F461B00')),
    ]),
    // The picture shows through it.
    photo_frame: picture(256, 256, [
        path(
            'M10 1H246A6 6 0 0 1 252 7V252H4V7A6 6 0 0 1 10 1zM20 10V226H236V10z',
            down('#f0c878', '#b9783a'),
            { 'fill-rule': 'evenodd' },
        ),
        blurred(3, path('M20 10H236V20H30V226H20z', SHADE, { opacity: 0.4 })),
        rect(5, 226, 246, 28, 5, down('#f6d694', '#b0702f')),
        line('M20 226V10H236V226M6 229H250', '#fff3c0', 2, { opacity: 0.7 }),
        rect(4, 1, 248, 253, 6, 'none', { stroke: '#6e4218', 'stroke-width': 2 }),
    ]),
    badge: picture(144, 144, [
        blurred(4, disc(73, 77, 64, SHADE, { opacity: 0.6 })),
        disc(72, 70, 66, slant('#ffe9a0', '#d9a63c 50%', '#9a6a1c')),
        disc(72, 70, 59, '#2C420C'),
        clipped(disc(72, 70, 59, '#000'), disc(60, 50, 70, halo('#5f8a26', '#2C420C00'))),
    ]),
};
