import {
    SHADE,
    at,
    blurred,
    calmWood,
    disc,
    down,
    recoloured,
    glow,
    halo,
    keyLight,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    rect,
    shadowed,
    wideBackground,
} from '#workshop';

const tile = (face, ...drawn) =>
    picture(128, 128, [
        blurred(2.5, rect(8, 11, 114, 114, 18, SHADE, { opacity: 0.45 })),
        rect(5, 5, 118, 118, 18, face),
        keyLight(5, 5, 118, 118, 18, 8),
        drawn,
    ]);

const LEAF = 'M85 33C88 66 84 86 63 93C49 97 36 94 33 91C30 62 45 39 85 33z';
const VEINS = 'M77 44L31 101M64 60L65 47M54 72L54 56M45 84L43 69M61 64L76 63M51 76L68 76M42 88L56 87';

// Some have fallen already.
const fallen = (x, y, turn, scale, light, dark) =>
    place(
        { x, y, turn, scale },
        shadowed(
            { x: 5, y: 8, blur: 5, alpha: 0.5 },
            at(-60, -64, path(LEAF, linearAt(84, 33, 34, 92, light, dark)), line(VEINS, '#ffe9b8', 3)),
        ),
    );

// The game lays half a shade over it, so it is as full as it can be, without a trace of brown.
const wood = wideBackground(
    [
        recoloured('.26 0 0 0 0 0 .66 0 0 0 0 .4 .54 0 0 0 0 0 1 0', calmWood('#2cb89a')),
        glow(560, 420, 640, '#34b4f0', 0.5),
    ],
    fallen(-92, 700, -38, 1.5, '#ffd84a', '#f08a1c'),
    fallen(20, 786, 20, 2.3, '#ffb03a', '#f0481c'),
    fallen(176, 812, 96, 1.5, '#ffd84a', '#f08a1c'),
    fallen(1240, 770, -64, 2.5, '#ff8a3a', '#d8301c'),
    fallen(1096, 812, 8, 1.4, '#ffd84a', '#f08a1c'),
    fallen(1340, 640, 34, 1.3, '#ffb03a', '#f0481c'),
);

export const BrainPatternsAssets = {
    main_bg: wood,
    clearing: picture(1200, 700, oval(600, 350, 600, 350, halo('#3aa8e860', '#2e90d840 40%', '#2078c800')), {
        density: 0.2,
    }),
    firefly: picture(
        120,
        120,
        [disc(60, 60, 60, halo('#fff09ad0', '#ffd24a60 28%', '#ffc83000')), disc(60, 60, 7, '#fffde0')],
        { density: 1 },
    ),
    // At rest: a leaf is pressed into the stone. Turned: it glows in autumn colours.
    tile_flip: tile(
        down('#c4f6dc', '#8cdcbc'),
        line('M9 106V23A14 14 0 0 1 23 9H106', '#ffe2a0', 4),
        path(LEAF, '#1f7d6c', { opacity: 0.7 }),
        path('M85 33C88 66 84 86 63 93C49 97 36 94 33 91', 'none', {
            stroke: '#d2fff0',
            'stroke-width': 1.6,
            opacity: 0.55,
        }),
    ),
    tile_normal: tile(
        down('#ffdf9a', '#ffd166 45%', '#f8c34e'),
        place({ x: 2, y: 4 }, path(LEAF, '#a8691a', { opacity: 0.4 })),
        path(LEAF, down('#f4713f', '#e2512a')),
        path('M85 33C88 66 84 86 63 93C49 97 36 94 33 91z', '#c53f1e', { opacity: 0.75 }),
        line(VEINS, '#fff1cf', 3.4),
    ),
};
