import {
    SHADE,
    at,
    clipped,
    darker,
    disc,
    down,
    downAt,
    figure,
    halo,
    lighter,
    line,
    linearAt,
    lit,
    mountains,
    path,
    picture,
    place,
    random,
    rect,
    shadowed,
    table,
    tonesOf,
    tray,
    fullRect,
    wideBackground,
} from '#workshop';

const [RED, STEEL, TIMBER, SNOW] = ['#d93a2f', '#546e7a', '#a9713f', '#f6fbff'];

// The figure's own smoke is removed, since the code adds some that moves.
const locomotive = figure('locomotive', {
    x: -6,
    y: -43,
    size: 272,
    alter: body => body.replace(/<path fill="#(?:bdbdbd|e0e0e0)"[^>]*\/>/g, ''),
    edge: 0.5,
});

const wheel = (x, y, r) => [
    disc(x, y, r, STEEL),
    disc(x, y, r * 0.74, '#33434c'),
    [0, 60, 120].map(turn => place({ x, y, turn }, rect(-r * 0.08, -r * 0.7, r * 0.16, r * 1.4, 0, RED))),
    disc(x, y, r * 0.68, 'none', { stroke: RED, 'stroke-width': r * 0.14 }),
    disc(x, y, r * 0.24, '#ffca28'),
];
// An open wagon. The code puts a box on its deck.
const wagon = lit({ size: 170, edge: 0.6 }, [
    rect(12, 30, 146, 34, 4, '#33434c'),
    rect(0, 0, 170, 20, 5, TIMBER),
    rect(0, 18, 170, 20, 4, RED),
    rect(0, 34, 170, 5, 2, '#e2a610'),
    line('M34 3V17M68 3V17M102 3V17M136 3V17', darker(TIMBER, 0.4), 2, { opacity: 0.6 }),
    wheel(42, 84, 29),
    wheel(128, 84, 29),
    line('M42 84H128', '#e2a610', 6),
]);

const crate = lit({ size: 130, edge: 0.6 }, [
    rect(2, 2, 126, 108, 8, '#1f5c86'),
    [12, 41, 70].map(y => rect(12, y, 106, 27, 3, down('#3f8fc0', '#2f78a8'))),
    rect(2, 2, 14, 108, 5, '#2a6a97'),
    rect(114, 2, 14, 108, 5, '#2a6a97'),
    rect(2, 2, 126, 12, 5, '#2a6a97'),
    rect(2, 98, 126, 12, 5, '#2a6a97'),
    table('9 8, 121 8, 9 104, 121 104').map(([x, y]) => disc(x, y, 2.6, '#ffe08a')),
]);

const operatorSign = d =>
    picture(
        84,
        84,
        shadowed(
            { x: 1.5, y: 3, blur: 2, alpha: 0.45 },
            disc(41, 41, 37, darker(RED, 0.35)),
            disc(41, 38.5, 37, down(lighter(RED, 0.24), `${RED} 55%`, darker(RED, 0.12))),
            disc(41, 38.5, 34.8, 'none', { stroke: '#fffbe8', 'stroke-width': 2.6, opacity: 0.7 }),
            at(41, 38.5, line(d, '#fffbe8', 9)),
        ),
    );
// Shown on a link that has no operator.
const emptyRing = shadowed(
    { x: 1.5, y: 3, blur: 2, alpha: 0.45 },
    disc(41, 39, 36, down('#ffe08a', '#e2a610 50%', '#a9701a')),
    disc(41, 39, 29, down('#6f4a2a', '#a67c52')),
    disc(41, 39, 35, 'none', { stroke: '#fff6d6', 'stroke-width': 1.6, opacity: 0.7 }),
);

// Glittering snow with blue hollows. The picture repeats sideways without a seam.
const snow = () => {
    const chance = random(5);
    const hollows = Array.from({ length: 30 }, () => {
        const [x, y, w] = [chance.between(0, 640), chance.between(110, 560), chance.between(40, 130)];
        return [-640, 0, 640].map(dx => `M${x + dx} ${y}q${w / 2} ${chance.between(7, 12)} ${w} 0`);
    });
    const glints = Array.from({ length: 60 }, () =>
        disc(chance.between(4, 636), chance.between(14, 580), chance.between(0.8, 1.8), '#ffffff'),
    );
    return [
        rect(0, 0, 640, 800, 0, downAt(0, 600, SNOW, '#dcebf4 30%', '#a9c9dc')),
        line(hollows.flat().join(''), '#8fb4cc', 5, { opacity: 0.3 }),
        glints,
    ];
};

// Sleepers in the snow, and two rails; the wheels run on the near one.
const railroad = [
    rect(0, 8, 64, 72, 0, down('#b9cbd6', '#8ea6b4')),
    path('M14 12H38L34 78H4z', down('#9a6a42', '#6f4526')),
    path('M14 12H38L37.6 18H13z', '#f6fbff'),
    rect(0, 19, 64, 5, 0, down('#dfe8ee', '#5e7480')),
    rect(0, 62, 64, 9, 0, down('#f2f7fa', '#8ba0ac 40%', '#4a5d68')),
    rect(0, 71, 64, 4, 0, SHADE, { opacity: 0.35 }),
];

// The tunnel's mouth is an arch around x = 0, its foot at y = 0. Its nearer half belongs to the hill in front
// of the train, at the left; the other half stands behind the train.
const ARCH_OUTLINE = 'M-58 0V-160A58 135 0 0 1 0 -295';
const archStones = Array.from({ length: 17 }, (_, i) => {
    const archPoint = (step, out) => {
        if (step <= 6) return [-58 - out, step * -26.7];
        const angle = ((step - 6) / 11) * (Math.PI / 2);
        return [-Math.cos(angle) * (58 + out), -160 - Math.sin(angle) * (135 + out)];
    };
    const corners = [archPoint(i, -3), archPoint(i, 20), archPoint(i + 0.93, 20), archPoint(i + 0.93, -3)];
    return path(
        `M${corners.map(point => point.map(value => value.toFixed(1)).join(' ')).join('L')}z`,
        ['#a9bac5', '#93a7b4', '#9fb1bd'][i % 3],
    );
});
const tunnelBack = [
    place({ mirror: true }, archStones),
    path(`${ARCH_OUTLINE}A58 135 0 0 1 58 -160V0z`, linearAt(-58, 0, 58, 0, '#0d1a26', '#33475a')),
];
const HILL_OUTLINE = `${ARCH_OUTLINE}C-30 -300 -60 -330 -100 -350C-130 -370 -150 -400 -190 -392C-240 -380 -260 -330 -320 -320C-370 -310 -400 -250 -440 -240S-520 -300 -570 -310S-640 -270 -680 -262V0z`;
const tunnelFront = [
    path(HILL_OUTLINE, linearAt(-300, -400, -60, 0, '#a4bac8', '#7f97a7 50%', '#5f7889')),
    clipped(
        path(HILL_OUTLINE, '#000'),
        table(
            '-600 -170 60, -470 -110 70, -330 -150 60, -250 -240 80, -170 -130 70, -120 -250 50, -130 -50 60, -90 -180 40',
        ).map(([x, y, r]) =>
            path(`M${x} ${y}l${r} ${-r * 0.5}l${r * 0.6} ${r * 0.6}l${-r * 0.7} ${r * 0.5}z`, '#ffffff', {
                opacity: 0.14,
            }),
        ),
        path(
            'M-680 -210C-640 -220 -610 -270 -570 -268S-510 -192 -460 -200C-400 -210 -370 -280 -330 -286C-290 -270 -260 -300 -230 -340C-190 -370 -170 -340 -150 -330C-120 -300 -100 -330 -80 -300C-60 -270 -40 -300 -10 -292L10 -420H-680z',
            SNOW,
        ),
    ),
    archStones,
    path(
        'M-680 8V-20C-620 -36 -560 -8 -500 -24S-460 -10 -440 -16C-380 -34 -330 -14 -270 -24C-210 -36 -160 -12 -110 -22C-84 -26 -60 -10 -44 8z',
        SNOW,
    ),
];

const sign = [
    rect(112, 70, 22, 300, 4, linearAt(112, 0, 134, 0, lighter(TIMBER, 0.3), darker(TIMBER, 0.3))),
    shadowed(
        { x: 2, y: 5, blur: 3, alpha: 0.4 },
        rect(6, 14, 234, 92, 12, down(lighter(TIMBER, 0.55), lighter(TIMBER, 0.3))),
        line('M12 45H234M12 76H234', darker(TIMBER, 0.2), 2, { opacity: 0.45 }),
        rect(7.5, 15.5, 231, 89, 11, 'none', { stroke: '#fff6e0', 'stroke-width': 2, opacity: 0.6 }),
        table('18 26, 228 26, 18 94, 228 94').map(([x, y]) => disc(x, y, 4, '#6f4526')),
    ),
    path(
        'M4 20C4 6 20 4 40 6C70 0 90 8 120 5C160 0 190 8 214 5C236 4 244 10 242 20C236 26 226 18 214 22C190 28 170 16 140 20C110 26 90 16 60 20C40 26 10 30 4 20z',
        SNOW,
    ),
];

export const ZeridiZereraAssets = {
    // A single mountain range, as wide as the longest phones show.
    snow_bg: wideBackground(
        fullRect(SNOW),
        place(
            { x: -200, y: -170, scale: [1680 / 1280, 1] },
            mountains({ snow: 1, saturation: 0.7, hasClouds: false }),
        ),
    ),
    texture_ground: picture(640, 800, snow(), { edge: 'repeat', density: 1 }),
    texture_railroad: picture(64, 80, railroad, { edge: 'repeat' }),
    wood_sign: picture(250, 370, sign),
    cave_back: picture(160, 320, at(80, 316, tunnelBack)),
    cave_front: picture(680, 410, at(680, 400, tunnelFront)),
    train_locomotive: picture(260, 224, locomotive),
    train_cargo: picture(170, 114, wagon),
    cargo_box: picture(130, 110, crate),
    link_inactive: picture(60, 30, [
        rect(0, 10, 60, 10, 3, down('#90a4ae', '#455a64')),
        disc(30, 15, 11, STEEL),
    ]),
    link_hbar: picture(140, 12, rect(0, 0, 140, 12, 4, down('#b7c6ce', '#546e7a'))),
    link_joint: picture(84, 84, emptyRing),
    tool_box: picture(
        440,
        116,
        shadowed(
            { x: 0, y: 0, blur: 5 },
            rect(8, 6, 424, 104, 24, down(...tonesOf(TIMBER, 0.3, 0.3))),
            rect(9.5, 7.5, 421, 101, 22, 'none', { stroke: '#fff0d0', 'stroke-width': 2.4, opacity: 0.6 }),
            tray(20, 16, 400, 82, '#7f4a26', 16),
        ),
    ),
    operand_add: operatorSign('M0 -17V17M-17 0H17'),
    operand_minus: operatorSign('M-17 0H17'),
    operand_multiply: operatorSign('M-12 -12L12 12M12 -12L-12 12'),
    operand_divide: operatorSign('M-17 0H17M0 -14V-13.9M0 13.9V14'),
    smoke: picture(64, 64, disc(32, 32, 30, halo('#ffffff', '#ffffffc0 55%', '#ffffff00'))),
};
