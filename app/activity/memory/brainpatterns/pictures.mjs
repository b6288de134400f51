import {
    SHADE,
    at,
    blurred,
    disc,
    downAt,
    figure,
    glow,
    halo,
    keyLight,
    line,
    linearAt,
    path,
    picture,
    place,
    radialAt,
    rect,
    shadowed,
    wideBackground,
    wideGlow,
    wood,
} from '#workshop';

const tile = (face, ...drawn) =>
    picture(128, 128, [
        blurred(2.5, rect(8, 11, 114, 114, 18, SHADE, { opacity: 0.45 })),
        rect(5, 5, 118, 118, 18, face),
        keyLight(5, 5, 118, 118, 18, 8),
        drawn,
    ]);

const LEAF_OUTLINE = 'M85 33C88 66 84 86 63 93C49 97 36 94 33 91C30 62 45 39 85 33z';
const VEINS = 'M77 44L31 101M64 60L65 47M54 72L54 56M45 84L43 69M61 64L76 63M51 76L68 76M42 88L56 87';
const leaf = (light, dark, veinColour, shadeColour) =>
    place(
        { scale: 1.2, about: [59, 66] },
        place({ x: 3, y: 5 }, path(LEAF_OUTLINE, shadeColour, { opacity: 0.55 })),
        path(LEAF_OUTLINE, linearAt(44, 34, 76, 96, light, dark)),
        // The half beyond the middle vein lies in the shade.
        path('M85 33C88 66 84 86 63 93C49 97 36 94 33 91z', shadeColour, { opacity: 0.28 }),
        line(VEINS, veinColour, 3),
    );

const fallenLeaf = (x, y, turn, scale, light, dark) =>
    place(
        { x, y, turn, scale },
        shadowed(
            { x: 5, y: 8, blur: 5, alpha: 0.5 },
            at(
                -60,
                -64,
                path(LEAF_OUTLINE, linearAt(84, 33, 34, 92, light, dark)),
                line(VEINS, '#ffe9b8', 3),
            ),
        ),
    );

const treeRow = (y, size, firs, seed, ...colours) =>
    wood({
        colours,
        y: x => y - 90 * size * (Math.abs(x - 640) / 640) ** 2,
        size,
        rows: 2,
        step: 60 * size,
        firs,
        seed,
    });
// Rows of trees around a moonlit clearing. The blues are very bright, since the game darkens them by up to a half.
const clearing = [
    rect(0, 0, 1280, 960, 0, downAt(100, 600, '#2c4cf0', '#2c8cff 50%', '#6ce4ff')),
    glow(600, 420, 560, '#5cc8ff', 1),
    treeRow(560, 0.62, 0.8, 4, '#7cd4ff', '#42a4ff', '#3890f4'),
    glow(600, 520, 460, '#5cd0ff', 0.5),
    treeRow(680, 0.95, 0.7, 7, '#3c84ff', '#2458e0', '#1c44c0'),
    path('M0 716Q300 668 640 690T1280 716V960H0z', downAt(680, 960, '#38a8f0', '#2460d0 36%', '#1c3c98')),
    wideGlow(600, 740, 460, '#7cf0ff', 0.6),
];

const BARK = ['#101c58', '#24409c', '#5cb4ff'];
// An old tree at the left (`side` -1) or right edge (1), lit from the clearing.
const trunk = (x, width, side) => [
    path(
        `M${x - width} -20Q${x - width * 0.7} 420 ${x - width * 1.1} 760L${x - width * 1.9} 980H${x + width * 1.9}` +
            `L${x + width * 1.1} 760Q${x + width * 0.7} 420 ${x + width} -20z`,
        linearAt(x + side * width, 0, x - side * width, 0, BARK[0], `${BARK[1]} 70%`, BARK[2]),
    ),
    line(
        [-0.5, -0.1, 0.35]
            .map(
                (part, i) =>
                    `M${x + part * width} ${160 + i * 90}q${10 - i * 8} 90 0 190M${x + part * width} ${500 - i * 40}q-9 60 2 160`,
            )
            .join(''),
        BARK[0],
        6,
        { opacity: 0.55 },
    ),
];
const branch = [
    path('M-90 520Q-10 500 170 474Q186 474 180 484Q60 520 -90 590z', BARK[0]),
    line('M-54 516Q0 500 172 478', BARK[2], 5),
];

const forest = wideBackground(
    clearing,
    branch,
    trunk(-126, 66, -1),
    figure('owl', { x: -14, y: 340, size: 164 }),
    trunk(1398, 62, 1),
    fallenLeaf(-92, 700, -38, 1.5, '#ffd84a', '#f08a1c'),
    fallenLeaf(20, 786, 20, 2.3, '#ffb03a', '#f0481c'),
    fallenLeaf(112, 826, 96, 1.5, '#ffd84a', '#f08a1c'),
    fallenLeaf(1240, 770, -64, 2.5, '#ff8a3a', '#d8301c'),
    fallenLeaf(1134, 812, 8, 1.4, '#ffd84a', '#f08a1c'),
    fallenLeaf(1340, 640, 34, 1.3, '#ffb03a', '#f0481c'),
);

export const BrainPatternsAssets = {
    main_bg: forest,
    firefly: picture(
        120,
        120,
        [disc(60, 60, 60, halo('#fff09ad0', '#ffd24a60 28%', '#ffc83000')), disc(60, 60, 7, '#fffde0')],
        { density: 1 },
    ),
    // `tile_flip` is the front of a tile, with a green leaf. `tile_normal` is its back, in glowing autumn colours.
    tile_flip: tile(
        linearAt(5, 5, 123, 123, '#5fd8b4', '#1f9a86'),
        line('M9 106V23A14 14 0 0 1 23 9H106', '#d8ffe8', 3.4),
        leaf('#d6ffb8', '#5fd07a', '#1d8a6c', '#0b5f5c'),
    ),
    tile_normal: tile(
        radialAt(60, 58, 84, '#fffbd8', '#ffe07a 45%', '#ffb02e 80%', '#f8901c'),
        line('M9 106V23A14 14 0 0 1 23 9H106', '#fffbe8', 3.4),
        leaf('#ff8a3a', '#e0381c', '#fff1cf', '#8a1c0c'),
    ),
};
