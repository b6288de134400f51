import {
    at,
    blurred,
    clip,
    coat,
    disc,
    drawing,
    faded,
    falling,
    figure,
    ground,
    halo,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    recoloured,
    rect,
    room,
    slant,
    table,
    whole,
    wideBackground,
} from '#workshop';

const wave = time => Math.sin(time * 2 * Math.PI);

// A face of the set, its eyes open or closed; `worn` lies over it in the drawing's 128 units.
const PINK = coat(1.04, 0.86, 0.98);
const LIDS = line('M29 68Q36.5 77 44 68M83 68Q90 77 97 68', '#4a2a3c', 4.6);
const face = ({ x = 9, y = 9, size = 78, isAsleep = false, worn = '', ...options } = {}) =>
    figure('pig-face', {
        x,
        y,
        size,
        about: [64, 120],
        shade: '#5a2a6e',
        matrix: PINK,
        alter: body => (isAsleep ? body.replace(/M95\.81 69\.06.*?m31\.18 14\.35/, 'M73.85 83.69') : body),
        add: [isAsleep ? LIDS : '', worn].join(''),
        ...options,
    });
const foot = (x, y) => oval(x, y, 8.5, 5.5, slant('#f7a8b8', '#c9607e'));

// Zs that rise and fade, one behind the other.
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

// What lies asleep is flat and dim, so that one sees at once who can leap.
const asleep = (worn, y) => time => {
    const breath = wave(time);
    return picture(96, 96, [
        ground(48, 84, 40, 6),
        path('M8 76Q6 62 20 62H78Q92 62 89 76Q90 88 76 87H20Q6 88 8 76z', slant('#f4f1ff', '#a9a4dc')),
        face({
            x: 11,
            y,
            size: 72,
            isAsleep: true,
            worn,
            turn: -9,
            scale: [1.05 + breath * 0.012, 0.86 + breath * 0.03],
            matrix: coat(0.9, 0.74, 0.98),
        }),
        path(
            `M10 ${78 - breath}Q48 ${64 - breath * 1.5} 87 ${78 - breath}L90 91Q48 95 7 91z`,
            linearAt(0, 66, 0, 92, '#8f9bf4', '#5560c0'),
        ),
        line(`M11 ${79 - breath}Q48 ${65 - breath * 1.5} 86 ${79 - breath}`, '#d5dbff', 4),
        snore(time),
    ]);
};

// On its toes: it bobs and blinks.
const awake =
    ({ worn = '', lean = 0 } = {}) =>
    time => {
        const bob = Math.abs(wave(time)),
            blinks = time > 0.78 && time < 0.86;
        return picture(96, 96, [
            ground(48, 89, 33 - bob * 3, 5),
            foot(34, 87 - bob * 2),
            foot(62, 87 - (lean ? 5 + bob * 4 : bob * 2)),
            face({
                y: 9 - bob * 5,
                isAsleep: blinks,
                worn,
                turn: lean,
                scale: [1 + (0.5 - bob) * 0.05, 1 - (0.5 - bob) * 0.06],
            }),
        ]);
    };

// It hovers; the wings say that it gets over a whole row.
const flying = time => {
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
        ground(48, 89, 20, 4),
        wing(false),
        wing(true),
        foot(40, y + 51),
        foot(56, y + 51),
        face({ x: 17, y: y - 4, size: 62 }),
    ]);
};

// A quilt of two kinds of patches, which the code tints.
const patch = (x, y, light, dark, ...pattern) =>
    at(
        x,
        y,
        rect(0, 0, 96, 96, 0, '#5c5c5c'),
        rect(1.5, 1.5, 93, 93, 16, slant(light, dark)),
        pattern,
        rect(7, 7, 82, 82, 12, 'none', {
            stroke: '#ffffff',
            'stroke-width': 2,
            'stroke-dasharray': '7 6',
            'stroke-linecap': 'round',
            opacity: 0.45,
        }),
    );
const SPARK = 'M0 -10Q2 -2 10 0Q2 2 0 10Q-2 2 -10 0Q-2 -2 0 -10z';
const plain = (x, y) => patch(x, y, '#bcbcbc', '#929292');
const starry = (x, y) =>
    patch(
        x,
        y,
        '#a2a2a2',
        '#7c7c7c',
        table('26 28 15, 70 36 11, 44 68 13').map(([sx, sy, size]) =>
            place({ x: sx, y: sy, scale: size / 15 }, path(SPARK, '#ffffff', { opacity: 0.5 })),
        ),
    );
// Over the whole quilt: stars that are stitched on, and the light of the lamp beside it.
const STAR = 'M0 -30L8.5 -11L29 -9L13.5 4.5L18 25L0 14L-18 25L-13.5 4.5L-29 -9L-8.5 -11z';
const lamplight = [
    rect(
        0,
        0,
        768,
        672,
        0,
        radialAt(810, 470, 820, '#ffc070e0', '#ff8a6c98 28%', '#c868c858 58%', '#8a60f000'),
    ),
    table('1 0 -8, 6 1 10, 0 4 12, 3 6 -12, 7 5 -6').map(([col, row, turn]) =>
        place(
            { x: (col + 0.5) * 96, y: (row + 0.5) * 96, turn, scale: 0.85 },
            path(STAR, '#fff0c4', { opacity: 0.8 }),
            path(STAR, 'none', {
                stroke: '#fff3d0',
                'stroke-width': 2.4,
                'stroke-dasharray': '5 4',
                'stroke-linejoin': 'round',
            }),
        ),
    ),
];
// Moonlight leaves little of a room's colours.
const MOONLIT = '.3 .2 .05 0 -.02 .14 .34 .05 0 -.01 .2 .34 .3 0 .1 0 0 0 1 0';
const LAMP = { x: 1078, y: 638, scale: 0.82 };
const lamp = place(LAMP, [
    oval(0, 164, 78, 13, halo('#2a1440c0', '#2a144000')),
    path(
        'M-9 30H9L12 104Q44 124 34 152Q30 164 0 164Q-30 164 -34 152Q-44 124 -12 104z',
        linearAt(-40, 0, 40, 0, '#ffc9a0', '#e2718f 45%', '#8a3a78'),
    ),
    path('M-38 -70H38L74 36Q0 52 -74 36z', linearAt(0, -70, 0, 46, '#ffe9b4', '#fff6d8 55%', '#ffcf7a')),
    line('M-73 36Q0 52 73 36M-38 -70H38', '#ffb861', 5),
]);
const shine = (x, y, r, colour, strength) =>
    faded(strength, disc(x, y, r, halo(`${colour}ff`, `${colour}9e 22%`, `${colour}33 58%`, `${colour}00`)));
// Where the wall's shelf ends, a curtain hangs.
const FOLDS = [1312, 1350, 1388, 1426, 1464];
const curtain = [
    blurred(14, rect(1290, 0, 200, 940, 0, '#140c3a', { opacity: 0.6 })),
    FOLDS.map(x =>
        rect(x - 19, 0, 40, 920, 8, linearAt(x - 19, 0, x + 21, 0, '#8a6fd0', '#5b46a4 45%', '#33267a')),
    ),
    rect(1288, 900, 200, 10, 0, '#ffcf7a', { opacity: 0.5 }),
];
const bedroom = wideBackground(
    [
        recoloured(
            MOONLIT,
            room({ things: ['books', 'kite', 'teddy-bear', 'rocket', 'drum'], tiles: false, windowX: -40 }),
        ),
        whole(falling(120, 900, '#1a145050', '#1a1450c0')),
    ],
    shine(198, 240, 420, '#a9bcff', 0.6),
    disc(198, 232, 150, halo('#fff3c0b0', '#fff3c040 40%', '#fff3c000')),
    place(
        { x: 152, y: 186, scale: 0.72 },
        drawing('crescent-moon', { '#ffca29': '#ffedb0', '#ffb803': '#ffd97a' }),
    ),
    curtain,
    shine(LAMP.x, LAMP.y, 520, '#ff9d5c', 0.9),
    shine(LAMP.x, LAMP.y, 230, '#ffe2a0', 0.9),
    lamp,
);

export const VivuZuredAssets = {
    bg: bedroom,
    tile_floor: picture(192, 192, [plain(0, 0), starry(96, 0), starry(0, 96), plain(96, 96)], {
        edge: 'repeat',
    }),
    lamplight: picture(768, 672, lamplight, { edge: 'repeat', density: 1.2 }),
    tile_selected: picture(96, 96, [
        blurred(3, rect(8, 8, 80, 80, 16, 'none', { stroke: '#ffe27a', 'stroke-width': 9, opacity: 0.9 })),
        rect(8, 8, 80, 80, 16, '#fff3a0', { opacity: 0.35 }),
        rect(8, 8, 80, 80, 16, 'none', { stroke: '#fff3a0', 'stroke-width': 4 }),
    ]),
    obstacle: picture(96, 96, [ground(48, 86, 36, 7), figure('alarm-clock', { x: 8, y: 8, size: 80 })]),
    ...clip('piggy_idle', 24, awake()),
    ...clip('piggy_sleep', 24, asleep(NIGHTCAP, 18)),
    ...clip('piggy_onemove_idle', 24, awake({ worn: HEADBAND, lean: 5 })),
    ...clip('piggy_onemove_sleep', 24, asleep(HEADBAND, 12)),
    ...clip('piggy_jump_idle', 24, flying),
};
