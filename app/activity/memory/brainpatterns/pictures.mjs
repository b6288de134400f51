import { SHADE, blurred, calmWood, down, keyLight, line, path, picture, place, rect } from '#workshop';

const tile = (face, ...drawn) =>
    picture(128, 128, [
        blurred(2.5, rect(8, 11, 114, 114, 18, SHADE, { opacity: 0.45 })),
        rect(5, 5, 118, 118, 18, face),
        keyLight(5, 5, 118, 118, 18, 8),
        drawn,
    ]);

const LEAF = 'M85 33C88 66 84 86 63 93C49 97 36 94 33 91C30 62 45 39 85 33z';
const VEINS = 'M77 44L31 101M64 60L65 47M54 72L54 56M45 84L43 69M61 64L76 63M51 76L68 76M42 88L56 87';

export const BrainPatternsAssets = {
    main_bg: picture(1280, 960, calmWood('#3cbb92'), { density: 1 }),
    // At rest: a leaf is pressed into the stone. Turned: it glows in autumn colours.
    tile_flip: tile(
        down('#5aa893', '#4f9a86'),
        path(LEAF, '#2f7466', { opacity: 0.62 }),
        path('M85 33C88 66 84 86 63 93C49 97 36 94 33 91', 'none', {
            stroke: '#a6dccb',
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
