import {
    darker,
    disc,
    down,
    figure,
    glow,
    halo,
    lighter,
    line,
    oval,
    paving,
    picture,
    place,
    random,
    rect,
    shadowed,
    slant,
    wideBackground,
} from '#workshop';

// The crown of a lemon tree from above, `size` wide: leaves in rings, the upper ones lighter, and fruit between them.
const lemonTree = (x, y, size, seed) => {
    const chance = random(seed);
    const ring = (count, distance, tone) =>
        Array.from({ length: count }, (_, i) => {
            const turn = (i * 360) / count + chance.between(-12, 12);
            return place(
                { turn },
                oval(distance, 0, 24, 11, slant(lighter(tone, 0.16), darker(tone, 0.24))),
                line(`M${distance - 18} 0H${distance + 18}`, lighter(tone, 0.5), 1.6, { opacity: 0.5 }),
            );
        });
    return place(
        { x, y, scale: size / 200 },
        shadowed(
            { x: 10, y: 16, blur: 9, alpha: 0.45 },
            ring(20, 76, '#1f7034'),
            ring(15, 54, '#2f8f3c'),
            ring(10, 31, '#4bae3e'),
            ring(6, 12, '#74ca48'),
        ),
        [20, 95, 165, 235, 310].map((turn, i) => {
            const [distance, angle] = [i % 2 ? 34 : 62, (turn * Math.PI) / 180];
            return shadowed(
                { x: 2, y: 4, blur: 2 },
                figure('lemon', {
                    x: Math.cos(angle) * distance - 19,
                    y: Math.sin(angle) * distance - 19,
                    size: 38,
                    turn,
                }),
            );
        }),
    );
};

// A piece with a bevelled rim and a concave face. Pieces turn over sideways, so they are lit from the top.
const piece = (tone, shine, shade) =>
    picture(
        64,
        64,
        shadowed(
            { x: 0, y: 4, blur: 2, alpha: 0.6 },
            disc(32, 31, 28, down(tone, shade)),
            disc(32, 29.5, 27, down(shine, `${tone} 55%`, shade)),
            disc(32, 29.5, 20, down(shade, tone)),
            disc(32, 30.5, 19, down(`${tone} 20%`, shine)),
            oval(32, 8.5, 13, 3.4, halo('#ffffff', '#ffffff00'), { opacity: 0.9 }),
        ),
    );

const CELL_SIZE = 64;

export const RoduvadIziRozoAssets = {
    courtyard: wideBackground(
        [paving({ tone: '#93482a', second: '#843d24', side: 160 }), glow(300, 260, 700, '#ffa648', 0.3)],
        lemonTree(-8, 290, 260, 3),
        lemonTree(-42, 704, 180, 9),
        lemonTree(1292, 690, 264, 7),
        lemonTree(1328, 300, 176, 5),
    ),
    // Each cell is pressed into the board: shade falls in from its upper left edges, light lies on the lower ones.
    tile_board: picture(
        CELL_SIZE,
        CELL_SIZE,
        [
            rect(0, 0, CELL_SIZE, CELL_SIZE, 0, '#2a66b4'),
            rect(2.5, 2.5, CELL_SIZE - 5, CELL_SIZE - 5, 8, slant('#0f3a78', '#1c55a2 50%', '#8cc6fa')),
            rect(5.5, 6, CELL_SIZE - 10, CELL_SIZE - 10.5, 6, slant('#3f8fe0', '#62b0f4')),
        ],
        { edge: 'repeat' },
    ),
    tile_frame: picture(
        CELL_SIZE,
        CELL_SIZE,
        [
            rect(0, 0, CELL_SIZE, CELL_SIZE, 12, '#8a5420'),
            rect(0, 0, CELL_SIZE, CELL_SIZE - 2, 12, slant('#ffe9b4', '#e0a352 50%', '#b8752e')),
            rect(3, 3, CELL_SIZE - 6, CELL_SIZE - 8, 9, slant('#f0bd70', '#d8964a')),
            rect(12, 12, CELL_SIZE - 24, CELL_SIZE - 24, 4, '#5c3413'),
        ],
        { edge: 'repeat' },
    ),
    ball_blue: piece('#272b37', '#69738a', '#07090e'),
    ball_red: piece('#f4ead2', '#ffffff', '#b9a27a'),
};
