import {
    SHADE,
    cave,
    clip,
    crystal,
    crystalCluster,
    darker,
    disc,
    down,
    footShadow,
    halo,
    lettering,
    lighter,
    line,
    linearAt,
    mix,
    modelled,
    path,
    picture,
    place,
    radialAt,
    rect,
    series,
    shadowed,
    slant,
    table,
    wideBackground,
    wideGlow,
} from '#workshop';

const [STEEL, JOINT, VISOR, LAMP] = ['#f3f0e6', '#7d8b99', '#16283c', '#5fe3f0'];
const onBothSides = draw => [-1, 1].flatMap(draw);

// A mining robot at `time` (0 to 1) of its stride. If `strides` is 0, it stands still and only breathes.
const robot = ({ facing, time = 0, strides = 1 }) => {
    const wave = Math.sin(time * 2 * Math.PI),
        swing = wave * strides,
        rise = strides ? Math.abs(wave) * 2.4 : wave * 1.2;
    const raised = (balls, by = rise) =>
        balls.map(([forward, side, height, r]) => [forward, side, height + by, r]);
    return picture(100, 116, [
        footShadow(50, 107, 34, 7),
        modelled({ x: 50, y: 104, facing, tilt: 22 }, [
            ...onBothSides(side => ({
                balls: raised(
                    [
                        [-5 + side * swing * 9, side * 12, 6, 7],
                        [5 + side * swing * 9, side * 12, 6, 7],
                    ],
                    Math.max(0, side * swing) * 4,
                ),
                colour: '#f1693c',
            })),
            {
                balls: raised([
                    [0, 0, 23, 15],
                    [0, 0, 38, 18],
                ]),
                colour: STEEL,
            },
            { balls: raised([[11.5, 0, 33, 6.5]]), colour: LAMP, over: 8, light: 1 },
            ...onBothSides(side => ({
                balls: raised([
                    [0, side * 20, 41, 5.5],
                    [5 - side * swing * 8, side * 24, 27, 5],
                ]),
                colour: JOINT,
                over: 2,
            })),
            {
                balls: raised([
                    [0, -11, 70, 18],
                    [0, 11, 70, 18],
                ]),
                colour: STEEL,
                over: 5,
            },
            {
                balls: raised([
                    [9, -10, 70, 11.5],
                    [9, 10, 70, 11.5],
                ]),
                colour: VISOR,
                over: 9,
            },
            ...onBothSides(side => ({
                balls: raised([[17.5, side * 8.5, 71, 3.8]]),
                colour: LAMP,
                flat: true,
                over: 12,
            })),
            ...onBothSides(side => ({
                balls: raised([[0, side * 28, 70, 5.5]]),
                colour: '#f1693c',
                over: 4,
            })),
            {
                balls: raised([
                    [0, 0, 86, 2.2],
                    [0, 0, 96, 2.2],
                ]),
                colour: JOINT,
                over: 5,
            },
            { balls: raised([[0, 0, 99, 5.5]]), colour: '#ffd02f', over: 6 },
        ]),
    ]);
};

const standingPicture = (...content) => picture(96, 96, [footShadow(50, 86, 38, 8, 0.6), content]);
const pointedCrystal = (x, y, turn, scale, colour) => place({ x, y, turn, scale }, crystal(colour));
const pyramid = colour => [
    path('M48 6L16 50L42 60z', lighter(colour, 0.72)),
    path('M48 6L42 60L80 48z', colour),
    path('M16 50L42 60L50 90z', mix(colour, SHADE, 0.16)),
    path('M42 60L80 48L50 90z', mix(colour, SHADE, 0.36)),
    line('M48 6L42 60L50 90M16 50L42 60L80 48', '#ffffff', 1.4, { opacity: 0.55 }),
];
const column = (x, top, foot, r, colour) => [
    path(`M${x - r} ${top}V${foot - 4}L${x - r * 0.2} ${foot}V${top + r * 0.5}z`, lighter(colour, 0.5)),
    path(`M${x - r * 0.2} ${top + r * 0.5}V${foot}L${x + r} ${foot - 5}V${top}z`, mix(colour, SHADE, 0.28)),
    path(
        `M${x - r} ${top}L${x - r * 0.3} ${top - r * 0.55}L${x + r * 0.6} ${top - r * 0.5}L${x + r} ${top}L${x - r * 0.2} ${top + r * 0.5}z`,
        lighter(colour, 0.8),
    ),
];

const SLAB_COLOUR = '#6b1a2c';

// The light of a crystal or the robot on the slabs around it.
const shine = colour =>
    picture(
        192,
        192,
        disc(96, 96, 96, halo(`${colour}e8`, `${colour}9c 34%`, `${colour}30 68%`, `${colour}00`)),
        { density: 0.5 },
    );

// A vein of crystal that runs through some slabs and ends in points. It is dim: a bright one would look like a barrier.
const vein = points => {
    const ridge = points.map(point => point.join(' ')),
        edge = side =>
            points.map(([x, y], i) => `${x} ${y + side * 9 * Math.sin((Math.PI * i) / (points.length - 1))}`),
        half = side => `M${ridge.join('L')}L${edge(side).reverse().join('L')}z`;
    return [path(half(1), '#7e2348'), path(half(-1), '#983f60')];
};
const veins = [
    '690 306, 766 262, 826 278, 892 214, 958 198, 1040 136',
    '-20 622, 62 640, 118 676, 192 682, 262 728, 350 734',
    '286 130, 364 92, 424 98, 496 42, 574 -8',
    '822 736, 886 712, 940 660, 1034 648',
].map(points => vein(table(points)));

// The lamp's light on the floor.
const lamplight = rect(
    0,
    0,
    1024,
    768,
    0,
    radialAt(-40, 260, 760, '#ff9a3c88', '#ff7a3c48 45%', '#ff7a3c00'),
);

// The miners' lamp on its chain, which comes down from the rock above the picture.
const lamp = [
    line('M50 -300V66', '#2a1218', 5, { 'stroke-dasharray': '7 6' }),
    line('M24 98C20 56 80 56 76 98', '#3a1c1c', 5),
    path('M34 80H66L82 100H18z', linearAt(18, 0, 82, 0, '#d99a52', '#a8642e 45%', '#5a2c1a')),
    rect(22, 100, 56, 74, 10, down('#fffbe8', '#fff0a0 40%', '#ffb83a')),
    path('M50 118C64 136 62 158 50 162C38 158 36 136 50 118z', '#fffbe8'),
    line('M22 104V170M78 104V170M22 138H78', '#5a2c1a', 4.5),
    rect(16, 172, 68, 16, 5, linearAt(16, 0, 84, 0, '#d99a52', '#a8642e 45%', '#5a2c1a')),
];

// Crystals around the slabs: x, y, size.
const CRYSTALS =
    '-70 820 120, 96 812 150, 10 570 84, 250 890 100, 1190 820 170, 1352 850 116, 1262 560 96, 1030 890 90';

export const DareroDarozAssets = {
    // Crystals in the rock's colour, so that those to fetch stand out.
    bg: wideBackground(
        cave({ tone: '#560c22', saturation: 1.25, clusters: '' }),
        table(CRYSTALS).map(([x, y, size]) => crystalCluster(x, y, size, '#b02f6c')),
        wideGlow(67, 386, 520, '#ff9a3c', 0.85),
        wideGlow(67, 386, 150, '#ffe6a0', 0.8),
        place({ x: 24, y: 250, scale: 0.86 }, lamp),
    ),
    tile_ground: picture(
        128,
        128,
        [
            rect(0, 0, 128, 128, 0, darker(SLAB_COLOUR, 0.42)),
            rect(
                1.5,
                1.5,
                125,
                125,
                12,
                slant(lighter(SLAB_COLOUR, 0.12), SLAB_COLOUR, darker(SLAB_COLOUR, 0.2)),
            ),
            rect(3, 3, 122, 122, 11, 'none', {
                stroke: down('#ff9a8a70', '#ff9a8a00 50%', `${SHADE}60`),
                'stroke-width': 2.4,
            }),
        ],
        { edge: 'repeat' },
    ),
    frame: picture(
        24,
        24,
        [
            rect(0, 0, 24, 24, 8, '#3a0d18'),
            rect(1.5, 1.5, 21, 21, 6.5, 'none', { stroke: '#e39a8a', 'stroke-width': 2 }),
        ],
        { edge: 'repeat' },
    ),
    lamplight: picture(1024, 768, lamplight, { density: 0.15 }),
    veins: picture(1024, 768, veins, { density: 0.6 }),
    robot_light: shine('#ffc060'),
    halo_0: shine('#22c4ee'),
    halo_1: shine('#ffa31a'),
    halo_2: shine('#1fd07a'),
    // The crystals differ in cut and in colour: points, a double pyramid, columns.
    crystal_0: standingPicture(
        pointedCrystal(40, 86, -30, 0.56, '#5fe3f0'),
        pointedCrystal(58, 86, 30, 0.6, '#5fe3f0'),
        pointedCrystal(49, 89, 2, 0.82, '#5fe3f0'),
    ),
    crystal_1: standingPicture(pyramid('#ffc928')),
    crystal_2: standingPicture(
        column(30, 44, 86, 13, '#55d987'),
        column(68, 36, 86, 14, '#55d987'),
        column(49, 20, 90, 16, '#55d987'),
    ),
    ...series('no', [1, 2, 3, 4, 5, 6, 7, 8, 9], number =>
        picture(
            48,
            48,
            shadowed(
                { x: 1.5, y: 2.5, blur: 1.6, alpha: 0.5 },
                disc(23, 22, 20.5, '#ffffff'),
                disc(23, 22, 18.5, linearAt(0, 4, 0, 42, '#a01020', '#730b11')),
                lettering(number, { x: 23, y: 33, size: 31, fill: '#ffffff' }),
            ),
        ),
    ),
    ...Object.assign(
        {},
        ...Object.entries({ right: 0, down: 90, left: 180, up: 270 }).map(([name, facing]) =>
            clip(`robot_${name}`, 8, time => robot({ facing, time })),
        ),
    ),
    ...clip('robot_idle', 24, time => robot({ facing: 90, time, strides: 0 })),
};
