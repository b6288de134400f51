import {
    at,
    blurred,
    clip,
    clipped,
    colourMatrix,
    disc,
    drawing,
    faded,
    downAt,
    figure,
    footShadow,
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
    table,
    wallShelf,
    fullRect,
    wideBackground,
    wideGlow,
} from '#workshop';

const wave = time => Math.sin(time * 2 * Math.PI);

const PINK = colourMatrix(1.14, 0.94, 1.04);
const CLOSED_EYES = line('M29 68Q36.5 77 44 68M83 68Q90 77 97 68', '#4a2a3c', 4.6);
// A pig's face, its eyes open or closed. `headgear` is SVG text, drawn over the face in its 128 x 128 units.
const face = ({ x = 3, y = 3, size = 90, areEyesClosed = false, headgear = '', ...options } = {}) =>
    figure('pig-face', {
        x,
        y,
        size,
        about: [64, 120],
        shade: '#5a2a6e',
        matrix: PINK,
        alter: body =>
            areEyesClosed ? body.replace(/M95\.81 69\.06.*?m31\.18 14\.35/, 'M73.85 83.69') : body,
        add: [areEyesClosed ? CLOSED_EYES : '', headgear].join(''),
        ...options,
    });
const foot = (x, y) => oval(x, y, 8.5, 5.5, slant('#f7a8b8', '#c9607e'));

// Zs that rise and fade, one after the other.
const snore = time =>
    [0, 0.5].map(start => {
        const age = (time + start) % 1;
        return faded(
            Math.sin(age * Math.PI),
            place(
                { x: 70 + age * 12, y: 26 - age * 20, scale: 0.6 + age * 0.6 },
                line('M0 0H9L0 11H9', '#fffbe8', 3.6),
            ),
        );
    });

const NIGHTCAP = [
    path('M28 34C30 4 58 -14 84 -8C104 -4 116 10 118 28C106 18 98 18 96 30C76 20 48 22 28 34z', '#5f8fe8'),
    path('M48 -1Q54 12 52 26L64 23Q66 8 60 -6zM80 -9Q86 8 82 24L93 28Q96 8 92 -6z', '#fff6df', {
        opacity: 0.85,
    }),
    path('M24 38C44 22 78 20 100 33L98 43C76 31 48 33 28 47z', '#fff6df'),
    oval(118, 34, 9, 9, '#fff6df'),
].join('');
const HEADBAND = [
    path('M14 50C40 34 88 34 113 49L115 61C88 46 40 46 11 62z', '#f1693c'),
    path('M14 50C40 34 88 34 113 49L113.5 52C88 38 40 38 13 54z', '#ffa27c'),
    oval(64, 44, 14, 14, '#fff6df'),
    line('M60 41L65 36.5V52', '#c9431c', 5),
].join('');

// A sleeping piggy is flat and dim, so that one sees at once who can leap.
const sleepingPiggy = (headgear, y) => time => {
    const breath = wave(time);
    return picture(96, 96, [
        footShadow(48, 84, 40, 6),
        path('M8 76Q6 62 20 62H78Q92 62 89 76Q90 88 76 87H20Q6 88 8 76z', slant('#f4f1ff', '#a9a4dc')),
        face({
            x: 11,
            y,
            size: 72,
            areEyesClosed: true,
            headgear,
            turn: -9,
            scale: [1.05 + breath * 0.012, 0.86 + breath * 0.03],
            matrix: colourMatrix(0.9, 0.74, 0.98),
        }),
        path(
            `M10 ${78 - breath}Q48 ${64 - breath * 1.5} 87 ${78 - breath}L90 91Q48 95 7 91z`,
            linearAt(0, 66, 0, 92, '#8f9bf4', '#5560c0'),
        ),
        line(`M11 ${79 - breath}Q48 ${65 - breath * 1.5} 86 ${79 - breath}`, '#d5dbff', 4),
        snore(time),
    ]);
};

// A piggy on its toes, which bobs and blinks.
const awakePiggy =
    ({ headgear = '', lean = 0 } = {}) =>
    time => {
        const bob = Math.abs(wave(time)),
            blinks = time > 0.78 && time < 0.86;
        return picture(96, 96, [
            footShadow(48, 89, 33 - bob * 3, 5),
            foot(34, 87 - bob * 2),
            foot(62, 87 - (lean ? 5 + bob * 4 : bob * 2)),
            face({
                y: 2 - bob * 4,
                areEyesClosed: blinks,
                headgear,
                turn: lean,
                scale: [1 + (0.5 - bob) * 0.05, 1 - (0.5 - bob) * 0.06],
            }),
        ]);
    };

// A hovering piggy; its wings show that it can leap over a whole row.
const flyingPiggy = time => {
    const beat = wave(time * 3),
        y = 12 + wave(time) * 3;
    const wing = mirror =>
        place(
            { mirror, about: [48, 0] },
            place(
                { turn: beat * 16, about: [28, y + 36] },
                path(
                    `M30 ${y + 40}C22 ${y + 46} 12 ${y + 44} 9 ${y + 37}C3 ${y + 34} 1 ${y + 27} 3 ${y + 21}C-1 ${y + 13} 1 ${y + 5} 5 ${y}C12 ${y + 13} 24 ${y + 17} 32 ${y + 24}z`,
                    linearAt(0, y, 30, y + 44, '#ffffff', '#b9d2ff'),
                ),
                line(
                    `M8 ${y + 17}Q17 ${y + 25} 28 ${y + 28}M9 ${y + 30}Q18 ${y + 35} 28 ${y + 35}`,
                    '#8fa8e6',
                    2,
                ),
            ),
        );
    return picture(96, 96, [
        footShadow(48, 89, 20, 4),
        wing(false),
        wing(true),
        foot(40, y + 51),
        foot(56, y + 51),
        face({ x: 17, y: y - 4, size: 62 }),
    ]);
};

// A soft patch of the quilt, in two tones, which the game tints.
const patch = (x, y, light, dark) =>
    at(
        x,
        y,
        rect(0, 0, 96, 96, 0, '#686868'),
        rect(1, 1, 94, 94, 14, slant(light, dark)),
        rect(7, 6, 82, 82, 22, radialAt(40, 36, 62, light, `${light}00`)),
        line('M5 78V18Q5 5 18 5H78', '#ffffff', 3, { opacity: 0.3 }),
    );
const brightPatch = (x, y) => patch(x, y, '#cacaca', '#a4a4a4');
const dimPatch = (x, y) => patch(x, y, '#b0b0b0', '#8e8e8e');
// The light over the whole quilt: the moon from the left, and the lamp from the right.
const lamplight = [
    rect(0, 0, 768, 672, 0, radialAt(-60, 40, 900, '#7aa0ffa0', '#5a60f06a 45%', '#6a40e000')),
    rect(
        0,
        0,
        768,
        672,
        0,
        radialAt(840, 420, 720, '#ffa850d8', '#ff7a5c88 34%', '#c050d048 66%', '#7a50f000'),
    ),
];

// The window, behind whose bars the moon stands.
const [LEFT, TOP, WIDTH, HEIGHT] = [-96, 214, 312, 326];
const WOOD = linearAt(LEFT, TOP, LEFT + WIDTH, TOP + HEIGHT, '#d9d4ff', '#8f86dc 50%', '#5a4cae');
const nightSky = clipped(rect(LEFT, TOP, WIDTH, HEIGHT, 8, '#000'), [
    rect(LEFT, TOP, WIDTH, HEIGHT, 0, downAt(TOP, TOP + HEIGHT, '#0c1450', '#2a3f9c 60%', '#7a6ad0')),
    table('-70 250 3, -20 300 2.4, 24 240 2.6, -54 352 2, 92 330 2.4, 190 340 2.6, 60 306 2, 190 236 2').map(
        ([x, y, r]) => disc(x, y, r, '#fff6d8'),
    ),
    disc(140, 292, 130, halo('#fff0b0c0', '#ffe8a050 42%', '#ffe8a000')),
    place(
        { x: 86, y: 238, scale: 0.84 },
        drawing('crescent-moon', { '#ffca29': '#fff0b4', '#ffb803': '#ffd566' }),
    ),
    // Pale hills, since a dark key stands in front of them.
    path('M-96 468Q-30 408 50 450T216 430V540H-96z', downAt(410, 540, '#9a90f0', '#6a5cc8')),
]);
const windowFrame = [
    rect(LEFT - 9, TOP - 9, WIDTH + 18, HEIGHT + 18, 14, 'none', { stroke: WOOD, 'stroke-width': 18 }),
    rect(LEFT + WIDTH / 2 - 6, TOP, 12, HEIGHT, 0, WOOD),
    rect(LEFT, TOP + HEIGHT / 2 - 6, WIDTH, 12, 0, WOOD),
    rect(
        LEFT - 34,
        TOP + HEIGHT + 14,
        WIDTH + 68,
        22,
        8,
        downAt(TOP + HEIGHT, TOP + HEIGHT + 36, '#d9d4ff', '#6a5cc0'),
    ),
];

const NIGHT = colourMatrix(0.86, 0.8, 1.02);
const toy = (name, x, groundY, size) => [
    footShadow(x, groundY - 2, size * 0.42, size * 0.07, 0.7),
    figure(name, {
        x: x - size / 2,
        y: groundY - size * 0.97,
        size,
        matrix: NIGHT,
        shade: '#1a1050',
        depth: 0.55,
        edge: 0.7,
    }),
];
const shelf = wallShelf(
    1050,
    388,
    360,
    [toy('rocket', 1108, 394, 136), toy('duck', 1218, 394, 108), toy('robot', 1350, 394, 126)],
    '#a46cc0',
);
const LAMP = { x: 1158, y: 548, scale: 1.04 };
const lamp = place(LAMP, [
    oval(0, 164, 78, 13, halo('#2a1440c0', '#2a144000')),
    path(
        'M-9 30H9L12 104Q44 124 34 152Q30 164 0 164Q-30 164 -34 152Q-44 124 -12 104z',
        linearAt(-40, 0, 40, 0, '#ffc9a0', '#e2718f 45%', '#8a3a78'),
    ),
    path('M-38 -70H38L74 36Q0 52 -74 36z', linearAt(0, -70, 0, 46, '#ffe9b4', '#fff6d8 55%', '#ffcf7a')),
    line('M-73 36Q0 52 73 36M-38 -70H38', '#ffb861', 5),
]);
const bedsideTable = [
    rect(1066, 726, 14, 120, 4, '#5a2c6c'),
    rect(1240, 726, 14, 120, 4, '#3a1c58'),
    rect(1060, 722, 200, 78, 8, downAt(722, 800, '#c8708c', '#7a3c80')),
    rect(1074, 742, 172, 44, 8, downAt(742, 786, '#8a4484', '#a85488')),
    disc(1160, 764, 8, '#ffd98a'),
    rect(1046, 710, 228, 18, 8, downAt(710, 728, '#ffc79a', '#c8708c')),
];
const wallpaper = [
    fullRect(linearAt(0, 0, 1280, 900, '#4a4cb4', '#332c88 50%', '#2a1c68')),
    Array.from({ length: 16 }, (_, i) => rect(i * 80, 0, 40, 800, 0, '#8a90ff', { opacity: 0.07 })),
    rect(0, 796, 1280, 164, 0, downAt(796, 960, '#5a3a86', '#2c1a56')),
    rect(0, 776, 1280, 22, 0, downAt(776, 798, '#8a80dc', '#4a3c9c')),
];
// A child's room by night: toys on a shelf, and a lamp on the bedside table.
const bedroom = wideBackground(
    wallpaper,
    wideGlow(60, 370, 460, '#8aa8ff', 0.5),
    nightSky,
    windowFrame,
    toy('teddy-bear', 134, 826, 220),
    wideGlow(LAMP.x, LAMP.y, 480, '#ff9d5c', 0.8),
    shelf,
    toy('drum', 1352, 830, 130),
    bedsideTable,
    wideGlow(LAMP.x, LAMP.y, 240, '#ffe2a0', 0.8),
    lamp,
);

export const VivuZuredAssets = {
    bg: bedroom,
    tile_floor: picture(
        192,
        192,
        [brightPatch(0, 0), dimPatch(96, 0), dimPatch(0, 96), brightPatch(96, 96)],
        { edge: 'repeat' },
    ),
    lamplight: picture(768, 672, lamplight, { edge: 'repeat', density: 1.2 }),
    tile_selected: picture(96, 96, [
        blurred(3, rect(8, 8, 80, 80, 16, 'none', { stroke: '#ffe27a', 'stroke-width': 9, opacity: 0.9 })),
        rect(8, 8, 80, 80, 16, '#fff3a0', { opacity: 0.35 }),
        rect(8, 8, 80, 80, 16, 'none', { stroke: '#fff3a0', 'stroke-width': 4 }),
    ]),
    obstacle: picture(96, 96, [footShadow(48, 86, 36, 7), figure('alarm-clock', { x: 8, y: 8, size: 80 })]),
    ...clip('piggy_idle', 24, awakePiggy()),
    ...clip('piggy_sleep', 24, sleepingPiggy(NIGHTCAP, 18)),
    ...clip('piggy_onemove_idle', 24, awakePiggy({ headgear: HEADBAND, lean: 5 })),
    ...clip('piggy_onemove_sleep', 24, sleepingPiggy(HEADBAND, 12)),
    ...clip('piggy_jump_idle', 24, flyingPiggy),
};
