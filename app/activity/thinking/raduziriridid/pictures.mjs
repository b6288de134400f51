import {
    LIGHT,
    SHADE,
    at,
    blurred,
    clipped,
    colourMatrix,
    darker,
    disc,
    down,
    downAt,
    figure,
    glow,
    keyLight,
    lighter,
    line,
    linearAt,
    mix,
    path,
    picture,
    random,
    rect,
    shadowed,
    table,
    tray,
    fullRect,
    wideBackground,
} from '#workshop';

const [WIDTH, HEIGHT] = [146, 98];

// A hewn stone: the evening sun on its upper edge, shade below, and a few strokes of the chisel.
const stone = (colour, seed, ...carved) => {
    const chance = random(seed),
        face = rect(1.5, 1.5, WIDTH - 3, HEIGHT - 3, 9, '#000');
    const strokes = Array.from(
        { length: 6 },
        () =>
            `M${chance.between(8, 118)} ${chance.between(14, 80)}l${chance.between(10, 24)} ${chance.between(-6, -2)}`,
    ).join('');
    return picture(WIDTH, HEIGHT, [
        rect(
            1.5,
            1.5,
            WIDTH - 3,
            HEIGHT - 3,
            9,
            linearAt(20, 0, 110, HEIGHT, lighter(colour, 0.4), `${colour} 45%`, darker(colour, 0.3)),
        ),
        clipped(
            face,
            line(strokes, darker(colour, 0.45), 3.4, { opacity: 0.45 }),
            at(1, 2.4, line(strokes, lighter(colour, 0.5), 1.8, { opacity: 0.5 })),
            path(`M${WIDTH - 30} ${HEIGHT}l10 -17l22 -7v24z`, darker(colour, 0.45), { opacity: 0.6 }),
        ),
        keyLight(1.5, 1.5, WIDTH - 3, HEIGHT - 3, 9, 10),
        line(`M10 4.5H${WIDTH - 12}M4.5 10V${HEIGHT - 24}`, '#ffe6a8', 4, { opacity: 0.75 }),
        carved,
    ]);
};

const key = (width, colour, ...icon) =>
    picture(width, 84, [
        shadowed(
            { x: 2, y: 3, blur: 2, alpha: 0.4 },
            rect(4, 3, width - 8, 74, 16, down(lighter(colour, 0.2), colour)),
            keyLight(4, 3, width - 8, 74, 16, 7),
        ),
        icon,
    ]);

// The sun sets behind the player's pyramid.
const [SUN_X, SUN_Y, HORIZON_Y] = [478, 430, 590];

// The face towards the sun glows, the other one lies in shade.
const farPyramid = ([x, top, halfWidth]) => {
    const way = Math.sign(SUN_X - x),
        ridge = x + way * halfWidth * 0.3;
    const face = (foot, ...colours) =>
        path(`M${x} ${top}L${ridge} ${HORIZON_Y}H${foot}z`, downAt(top, HORIZON_Y, ...colours));
    return [face(x - way * halfWidth, '#6b2c66', '#a24468'), face(x + way * halfWidth, '#ffd27a', '#f58a4a')];
};

// A dune whose crest catches the light. `crestYs` holds the y of the crest every 320 units, from x = -320 on.
const dune = (crestYs, light, sand, shade) => {
    const crest = crestYs
        .map((y, i) => (i ? `S${i * 320 - 470} ${y} ${i * 320 - 320} ${y}` : `M-320 ${y}`))
        .join('');
    const top = Math.min(...crestYs);
    return [0, 4, 9, 15, 22].map((depth, i) =>
        at(
            depth * 0.6,
            depth,
            path(`${crest}V960H-320z`, i < 4 ? mix(light, sand, i / 4) : downAt(top, top + 250, sand, shade)),
        ),
    );
};

// Thin clouds that the sun lights from below.
const cloudBands = table('150 214 190, 760 176 230, 700 330 130, 1130 236 170, 250 330 120').map(
    ([x, y, halfWidth]) =>
        path(
            `M${x - halfWidth} ${y}Q${x - halfWidth * 0.5} ${y - 20} ${x - halfWidth * 0.1} ${y - 14}Q${x + halfWidth * 0.4} ${y - 30} ${x + halfWidth} ${y}Q${x} ${y + 12} ${x - halfWidth} ${y}z`,
            downAt(y - 24, y + 8, '#a8487f', '#ff9a6a'),
            { opacity: 0.75 },
        ),
);

// The camel looks at the pyramid, and its shadow falls away from the sun.
const camel = (x, y, size) => [
    path(
        `M${x - size * 0.2} ${y - 8}L${x + size * 0.24} ${y - 8}L${x + size * 1.5} ${y + 46}H${x + size * 0.7}z`,
        linearAt(x, 0, x + size * 1.5, 0, '#3a1440d0', '#3a144000'),
    ),
    figure('camel', {
        x: x - size / 2,
        y: y - size,
        size,
        matrix: colourMatrix(0.86, 0.62, 0.5),
        shade: '#4a1440',
        depth: 0.5,
        light: 0.75,
        edge: 0.5,
        add: [
            path('M71 25Q86 17 101 25L110 74Q88 83 62 74z', linearAt(62, 0, 110, 0, '#f0483c', '#a81c3c')),
            line('M65 62Q88 70 108 62M62 74Q88 83 110 74M69 38Q86 32 104 38', '#ffd24a', 4),
            line('M29 52Q40 60 51 50', '#d8303c', 6),
        ],
    }),
];

const evening = wideBackground(
    [
        fullRect(downAt(110, HORIZON_Y, '#2b1f66', '#6d2f86 36%', '#c9487a 64%', '#ff8450 84%', '#ffc765')),
        cloudBands,
        glow(SUN_X, SUN_Y, 560, '#ff7a5a', 0.8),
        glow(SUN_X, SUN_Y, 330, '#ffcf62', 1),
        disc(SUN_X, SUN_Y, 140, downAt(290, 570, '#fffbe0', '#ffe07a')),
    ],
    table('130 380 190, -60 450 130, 850 452 130, 1400 350 260').map(farPyramid),
    [
        dune([596, 588, 604, 590, 600, 584, 600], '#ffd27a', '#f08a50', '#c85058'),
        dune([640, 664, 626, 716, 690, 636, 700], '#ffa860', '#c8505a', '#8a305c'),
        dune([740, 806, 744, 822, 800, 716, 770], '#f07a58', '#8c305c', '#4a2052'),
    ],
    camel(1130, 816, 176),
);

export const RaduziRirididAssets = {
    desert_bg: evening,
    stone_odd: stone('#d0702c', 3),
    stone_even: stone('#b04a34', 6),
    stone_blank: stone('#e0a050', 9, tray(12, 10, WIDTH - 24, HEIGHT - 28, '#4a2440', 9)),
    floor_shadow: picture(120, 64, blurred(8, rect(16, 14, 88, 36, 12, '#2a0f3c', { opacity: 0.6 }))),
    icon_button: key(84, '#7d3f78'),
    icon_submit: key(
        200,
        '#1fa58c',
        shadowed({ x: 1.5, y: 2.5, blur: 1.5 }, line('M80 38L94 52L122 23', LIGHT, 10)),
    ),
    icon_delete: picture(44, 44, [
        path('M15 9H37Q41 9 41 13V31Q41 35 37 35H15L3 22z', LIGHT),
        line('M20 17L30 27M30 17L20 27', SHADE, 4),
    ]),
    icon_minus: picture(44, 44, line('M11 22H33', LIGHT, 8)),
};
