import {
    LIGHT,
    SHADE,
    at,
    blurred,
    candleFlame,
    clipped,
    disc,
    down,
    faded,
    halo,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    rect,
    slant,
    wall,
    wideBackground,
} from '#workshop';

// The bear's fur, scarf and bow tie are drawn in white and grey, since the game tints them. The shadows that they
// cast on one another are drawn, too.
const roundShading = (x, y, r) =>
    radialAt(x - r * 0.35, y - r * 0.45, r * 1.6, '#ffffff', '#ffffff 36%', '#d2d2d2 66%', '#828282');
const castShadow = (x, y, ...drawn) => at(x, y, blurred(4, faded(0.5, drawn)));

const SCARF_OUTLINE = 'M4 6Q58 30 112 6Q119 22 108 34Q58 54 8 34Q-3 22 4 6z',
    SCARF_END_OUTLINE = 'M74 30L104 26L111 55L84 56z';
const BOW_TIE_OUTLINE =
    'M28 25C16 6 4 2 3 10V40C4 48 16 44 28 25zM28 25C40 6 52 2 53 10V40C52 48 40 44 28 25z';
const [SCARF_AT, BOW_AT] = [
    [42, 160],
    [72, 153],
];

const TORSO = 'M12 220C12 176 44 150 100 150C156 150 188 176 188 220z',
    HEAD = 'M100 14C146 14 178 46 178 92C178 134 146 162 100 162C54 162 22 134 22 92C22 46 54 14 100 14z';
// The bear's fur, with the shadow that its clothes cast on it.
const fur = (clothesOutline = '') => [
    path(TORSO, roundShading(92, 196, 84)),
    clipped(
        path(TORSO, '#000'),
        castShadow(4, 10, path(HEAD, '#000')),
        clothesOutline && castShadow(SCARF_AT[0] + 3, SCARF_AT[1] + 6, path(clothesOutline, '#000')),
    ),
    [40, 160].map(x => [
        disc(x, 36, 31, roundShading(x, 36, 30)),
        disc(x, 38, 17, radialAt(x, 46, 24, '#b8b8b8', '#7c7c7c')),
    ]),
    clipped([40, 160].map(x => disc(x, 36, 31, '#000')).join(''), castShadow(0, -3, path(HEAD, '#000'))),
    path(HEAD, roundShading(96, 88, 84)),
    blurred(5, path('M30 84C32 48 60 22 98 21C66 30 42 52 30 84z', '#ffffff')),
];
const scarf = [
    path(SCARF_END_OUTLINE, linearAt(90, 26, 98, 56, '#8e8e8e', '#e6e6e6 50%', '#b4b4b4')),
    line('M82 55V51M90 55V51M98 54V50M105 53V49', '#6e6e6e', 2),
    path(SCARF_OUTLINE, linearAt(0, 8, 0, 48, '#ffffff', '#f2f2f2 50%', '#969696')),
    line('M20 16Q17 26 20 38M36 21Q33 32 36 43M80 21Q83 32 80 43M96 16Q99 26 96 38', '#9c9c9c', 3, {
        opacity: 0.7,
    }),
    clipped(
        path(SCARF_OUTLINE, '#000'),
        castShadow(BOW_AT[0] - SCARF_AT[0] + 2, BOW_AT[1] - SCARF_AT[1] + 5, path(BOW_TIE_OUTLINE, '#000')),
    ),
];
const bowTie = [
    path(BOW_TIE_OUTLINE, linearAt(0, 4, 0, 46, '#ffffff', '#f4f4f4 45%', '#a0a0a0')),
    line('M9 15L20 22M8 35L20 28M47 15L36 22M48 35L36 28', '#8a8a8a', 2.6, { opacity: 0.8 }),
    rect(19, 15, 18, 20, 7, '#5e5e5e', { opacity: 0.55 }),
    rect(19.5, 14, 17, 19, 7, linearAt(0, 14, 0, 33, '#ffffff', '#c8c8c8')),
];
const rim = (d, width, opacity) => line(d, LIGHT, width, { opacity });
const FACE_AT = [35, 76];
// The face isn't tinted. Its picture also has pale rims for the scarf and the bow tie, which set them off from parts of
// the same colour.
const face = [
    at(
        SCARF_AT[0] - FACE_AT[0],
        SCARF_AT[1] - FACE_AT[1],
        rim('M5 8Q16 13 27 16M89 16Q100 13 111 8', 2, 0.5),
    ),
    at(
        BOW_AT[0] - FACE_AT[0],
        BOW_AT[1] - FACE_AT[1],
        rim('M26 23C16 7 5 3 4 10V40C5 46 12 44 19 37M30 23C40 7 51 3 52 10V40C51 46 44 44 37 37', 2, 0.7),
    ),
    [12, 118].map(x => disc(x, 44, 17, halo('#ff6a5a80', '#ff6a5a00'))),
    [30, 100].map(x => [
        oval(x, 17, 11, 13, radialAt(x, 26, 16, '#6a3c26', '#21120e')),
        disc(x - 3.5, 11.5, 4.2, '#ffffff'),
        disc(x + 4, 23, 1.8, '#ffffff', { opacity: 0.7 }),
    ]),
    oval(65, 52, 36, 29, '#3a1c10', { opacity: 0.16 }),
    oval(65, 49, 35, 28, radialAt(56, 36, 48, '#fffdf2', '#fdf0d2 50%', '#dcb98a')),
    oval(65, 35, 15.5, 11, radialAt(60, 30, 18, '#6a4034', '#21120e')),
    oval(60.5, 31, 5.4, 3, '#ffffff', { opacity: 0.75 }),
    line('M65 46V53M49 54Q57 65 65 54Q73 65 81 54', '#3a2018', 3.4),
];
// A single part of an outfit, scaled to fit on a badge.
const badgeSign = (width, height, drawn) => {
    const scale = 84 / Math.max(width, height);
    return picture(
        90,
        90,
        place({ x: 45 - (width * scale) / 2, y: 45 - (height * scale) / 2, scale }, drawn),
    );
};

// A candle on a shelf of its own.
const candle = x =>
    place({ x, y: 784 }, [
        disc(0, -110, 420, halo('#ffe28ad0', '#ffa63c70 30%', '#ff8a2000')),
        blurred(7, path('M-50 34H66L34 104H-8z', SHADE, { opacity: 0.5 })),
        path('M-13 34H13V96Q0 108 -13 96z', linearAt(-13, 0, 13, 0, '#b8743a', '#6e3a14')),
        path('M-40 34H40Q14 42 13 76H-13Q-14 42 -40 34z', linearAt(-40, 0, 40, 0, '#a8642e', '#5f3010')),
        rect(-60, 18, 120, 20, 5, down('#f0bc78', '#c07c3c 45%', '#7a431c')),
        rect(-15, -74, 30, 90, 5, slant('#fffbe8', '#f0dcae')),
        candleFlame(0, -74, 90),
        oval(0, 18, 40, 9, '#b5821f'),
        oval(0, 14, 40, 8, '#ffd877'),
    ]);

// Lamps on a cord. The cord hangs in whole arcs, since the side margins of long phones show it mirrored.
const cord = Array.from(
    { length: 4 },
    (_, i) => `M${i * 320} 196Q${i * 320 + 160} 268 ${i * 320 + 320} 196`,
).join('');
const LAMP_COLOURS = ['#ffd24a', '#ff8a4a', '#fff0b0', '#ff6f6a'];
const lamps = [
    line(cord, '#2f1608', 4),
    Array.from({ length: 16 }, (_, i) => {
        const fraction = ((i % 4) + 0.5) / 4,
            [x, y] = [i * 80 + 40, 196 + 144 * fraction * (1 - fraction)],
            colour = LAMP_COLOURS[i % 4];
        return [
            disc(x, y + 18, 50, halo(`${colour}a0`, `${colour}00`)),
            rect(x - 5, y - 3, 10, 11, 2, '#3a1c0c'),
            oval(x, y + 19, 10, 13, radialAt(x - 2, y + 17, 14, '#fffdf0', colour)),
        ];
    }),
];
export const DerevazIrazuAssets = {
    cabin: wideBackground(
        [wall({ of: 'logs', tone: '#c27a28', time: 'night', saturation: 1.6 }), lamps],
        candle(64),
        candle(1216),
    ),
    photo_base: picture(200, 216, fur(SCARF_OUTLINE + SCARF_END_OUTLINE)),
    photo_deco_1: picture(116, 56, scarf),
    photo_deco_2: picture(56, 50, bowTie),
    photo_overlay: picture(130, 132, face),
    criteria_base: badgeSign(200, 216, fur()),
    criteria_deco1: badgeSign(116, 56, scarf),
    criteria_deco2: badgeSign(56, 50, bowTie),

    photo_ground: picture(236, 226, [
        rect(0, 0, 236, 226, 0, '#3F461B'),
        disc(118, 110, 150, halo('#7d8a3a', '#5c6829 50%', '#3F461B00')),
    ]),
    // The bear shows through the frame's opening.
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
