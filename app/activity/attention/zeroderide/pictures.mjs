import {
    SHADE,
    across,
    clipped,
    darker,
    disc,
    down,
    downAt,
    figure,
    glow,
    footShadow,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    rect,
    vignette,
    slant,
    wallShelf,
    wideBackground,
    wideGlow,
    windowPanes,
} from '#workshop';

const YELLOW = '#ffd02f';

// A cushion of foil, which fills its collision box, so that nothing lies on thin air. It is so low that five boxes and
// the ball, piled on it, stay below the dashboard.
const cushion =
    'M6 7Q60 -3 120 2Q180 -3 234 7Q244 38 238 70Q244 106 234 143Q180 153 120 148Q60 153 6 143Q-4 106 2 70Q-4 38 6 7z';
const balloon = [
    path(cushion, radialAt(80, 34, 200, '#fffbd0', `${YELLOW} 42%`, '#ff9f12 88%', '#e07a08')),
    line(
        'M14 14Q34 28 50 32M226 14Q206 28 190 32M14 136Q34 122 50 116M226 136Q206 122 190 116' +
            'M60 5Q62 16 70 22M180 5Q178 16 170 22M60 146Q62 134 70 128M180 146Q178 134 170 128',
        '#b8600a',
        3,
        { opacity: 0.4 },
    ),
    path('M26 38Q32 18 96 15Q58 26 42 62Q24 60 26 38z', '#ffffff', { opacity: 0.85 }),
    [84, 156].map(x => [
        oval(x, 66, 12, 17, '#4a2408'),
        disc(x - 4, 59, 5, '#ffffff'),
        disc(x + 4, 73, 2.4, '#ffffff', { opacity: 0.8 }),
    ]),
    path('M94 90Q120 98 146 90Q142 122 120 122Q98 122 94 90z', '#7a2410'),
    path('M104 113Q120 102 136 113Q130 122 120 122Q110 122 104 113z', '#ff7a6a'),
    [58, 182].map(x => oval(x, 92, 15, 9, '#ff5a3c', { opacity: 0.45 })),
    path(cushion, 'none', {
        stroke: linearAt(0, 0, 240, 150, '#fffbe8', '#fffbe800 40%', '#a84a08'),
        'stroke-width': 3.5,
    }),
];

const DRUM_COLOURS = across('#0c4a86', '#4aa8f0 28%', '#1f74c4 58%', '#0a3a70');
const HOOP_COLOURS = across('#b86a10', '#fff3a0 28%', '#ffc02f 55%', '#a85a08');
// The drum under the balloon.
const drum = [
    footShadow(110, 70, 108, 7, 0.7),
    rect(10, 2, 200, 66, 6, DRUM_COLOURS),
    line('M12 14L45 56L78 14L110 56L142 14L175 56L208 14', '#fffbe8', 4.5),
    rect(10, 0, 200, 8, 0, SHADE, { opacity: 0.35 }),
    [6, 54].map(y => rect(4, y, 212, 14, 7, HOOP_COLOURS)),
];

// Striped, so that one sees it roll.
const beachBall = [
    clipped(
        disc(48, 48, 48, '#000'),
        disc(48, 48, 48, '#E4D55F'),
        ['#1f8fe0', '#ff5a3c', '#22b07a'].map((colour, i) =>
            place({ x: 48, y: 48, turn: i * 120 }, path('M0 0Q26 -18 24 -54H-8Q4 -20 0 0z', colour)),
        ),
    ),
    disc(48, 48, 48, radialAt(48, 48, 48, '#ffffff40', '#ffffff00 45%', `${SHADE}00 62%`, `${SHADE}80`)),
    disc(48, 48, 9, '#fffbe8'),
    disc(48, 48, 46.4, 'none', { stroke: '#fffbe8', 'stroke-width': 2.4, opacity: 0.5 }),
];

const box = [
    rect(0, 0, 320, 64, 8, '#8a0010'),
    rect(0, 0, 320, 59, 8, down('#ff6a50', '#ff0000 26%', '#e00008 80%', '#b80010')),
    rect(4, 2.5, 312, 5, 2.5, '#ffd8c0', { opacity: 0.85 }),
    [40, 100, 160, 220, 280].map(x => [
        oval(x + 3, 36, 20, 19, '#7a0010', { opacity: 0.6 }),
        disc(x, 32, 19, '#b00010'),
        disc(x, 30, 18.5, slant('#ff9a80', '#ff2a1c 40%', '#e00008')),
        line(`M${x - 12} 25Q${x - 8} 16 ${x + 2} 15.5`, '#fff0e0', 3.6, { opacity: 0.9 }),
    ]),
];

const FLOOR_Y = 690;
const WALL = '#127078';
const room = [
    rect(
        0,
        0,
        1280,
        960,
        0,
        linearAt(0, 100, 1280, 800, lighter(WALL, 0.14), `${WALL} 40%`, darker(WALL, 0.5)),
    ),
    Array.from({ length: 16 }, (_, i) => rect(i * 80, 0, 40, FLOOR_Y, 0, '#7fe0d0', { opacity: 0.07 })),
    glow(600, 520, 620, '#8ff0c8', 0.4),
    rect(0, FLOOR_Y - 34, 1280, 34, 0, down('#fff0d0', '#e0b888 70%', '#9a6a48')),
    rect(0, FLOOR_Y, 1280, 270, 0, downAt(FLOOR_Y, 960, '#a8602e', '#d98a44 45%', '#8a4a24')),
    line(`M0 ${FLOOR_Y + 34}H1280M0 ${FLOOR_Y + 84}H1280M0 ${FLOOR_Y + 150}H1280`, '#6a3418', 3, {
        opacity: 0.45,
    }),
    rect(0, FLOOR_Y, 1280, 16, 0, down(`${SHADE}80`, `${SHADE}00`)),
    vignette(0.45),
];

// The window, in which the sun goes down behind hills.
const [LEFT, TOP, WIDTH, HEIGHT] = [-60, 210, 270, 300];
const eveningWindow = [
    wideGlow(LEFT + WIDTH / 2, TOP + HEIGHT / 2, 480, '#ffc56a', 0.8),
    windowPanes(
        LEFT,
        TOP,
        WIDTH,
        HEIGHT,
        '#f4d6a4',
        rect(LEFT, TOP, WIDTH, HEIGHT, 0, downAt(TOP, TOP + HEIGHT, '#f0683c', '#ffa84a 45%', '#fff0a0 80%')),
        disc(LEFT + 96, TOP + 186, 40, '#fffbe0'),
        oval(LEFT + 40, TOP + HEIGHT + 10, 160, 84, '#a8623c'),
        oval(LEFT + 240, TOP + HEIGHT + 20, 150, 120, '#7a4440'),
    ),
];

const toy = (name, x, groundY, size, options) => [
    footShadow(x + size * 0.04, groundY - size * 0.04, size * 0.42, size * 0.07, 0.7),
    figure(name, { x: x - size / 2, y: groundY - size, size, ...options }),
];
const shelf = wallShelf(1000, 376, 440, [
    toy('rocket', 1076, 384, 140),
    toy('nesting-dolls', 1208, 384, 120),
    toy('castle', 1338, 384, 136),
]);

export const ZeroDerideAssets = {
    ZeroDeride_bg: wideBackground(
        room,
        eveningWindow,
        shelf,
        toy('teddy-bear', 150, 800, 250),
        toy('locomotive', 1160, 800, 230),
    ),
    balloon_yellow: picture(240, 150, balloon),
    drum: picture(220, 76, drum),
    ball: picture(96, 96, beachBall),
    box: picture(320, 64, box),
};
