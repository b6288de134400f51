import {
    darker,
    disc,
    figure,
    glow,
    lighter,
    line,
    oval,
    paving,
    picture,
    place,
    radialAt,
    random,
    rect,
    shadowed,
    slant,
    wideBackground,
} from '#workshop';

// The crown of a lemon tree from above, `size` wide: leaves in rings, the upper ones lighter, and fruit between them.
const lemonTree = (x, y, size, seed) => {
    const chance = random(seed);
    const ring = (count, far, tone) =>
        Array.from({ length: count }, (_, i) => {
            const turn = (i * 360) / count + chance.between(-12, 12);
            return place(
                { turn },
                oval(far, 0, 24, 11, slant(lighter(tone, 0.3), darker(tone, 0.16))),
                line(`M${far - 18} 0H${far + 18}`, lighter(tone, 0.5), 1.6, { opacity: 0.5 }),
            );
        });
    return place(
        { x, y, scale: size / 200 },
        shadowed(
            { x: 10, y: 16, blur: 9, alpha: 0.45 },
            ring(20, 76, '#2f7a3c'),
            ring(15, 54, '#3f9145'),
            ring(10, 31, '#58a94c'),
            ring(6, 12, '#74be58'),
        ),
        [20, 95, 165, 235, 310].map((turn, i) => {
            const [far, angle] = [i % 2 ? 34 : 62, (turn * Math.PI) / 180];
            return shadowed(
                { x: 2, y: 4, blur: 2 },
                figure('lemon', {
                    x: Math.cos(angle) * far - 19,
                    y: Math.sin(angle) * far - 19,
                    size: 38,
                    turn,
                }),
            );
        }),
    );
};

// It turns over, so its light comes from no side.
const piece = (rim, tone, shine) =>
    picture(
        60,
        60,
        shadowed(
            { x: 0, y: 2.5, blur: 2, alpha: 0.5 },
            disc(30, 29, 26, rim),
            disc(30, 29, 24, radialAt(30, 29, 24, lighter(tone, shine), `${tone} 70%`, darker(tone, 0.12))),
            disc(30, 29, 16, 'none', { stroke: rim, 'stroke-width': 2.4, opacity: 0.4 }),
        ),
    );

const CELL = 64;

export const RoduvadIziRozoAssets = {
    courtyard: wideBackground(
        [paving({ tone: '#4273b8', second: '#d8c698', side: 80 }), glow(300, 260, 700, '#ffd98a', 0.4)],
        lemonTree(-8, 290, 260, 3),
        lemonTree(-42, 704, 180, 9),
        lemonTree(1292, 690, 264, 7),
        lemonTree(1328, 300, 176, 5),
    ),
    tile_board: picture(
        CELL,
        CELL,
        [
            rect(0, 0, CELL, CELL, 0, '#2b568f'),
            rect(1.5, 1.5, CELL - 3, CELL - 3, 5, slant('#76a9df', '#5a8fcd')),
            line(`M5 ${CELL - 9}V5H${CELL - 9}`, '#ffffff', 1.6, { opacity: 0.35 }),
        ],
        { edge: 'repeat' },
    ),
    tile_frame: picture(
        CELL,
        CELL,
        [
            rect(0, 0, CELL, CELL, 12, '#b98d5c'),
            rect(1, 1, CELL - 2, CELL - 2, 11, '#f3dfb8'),
            rect(4, 4, CELL - 8, CELL - 8, 8, '#e2c38e'),
            rect(13, 13, CELL - 26, CELL - 26, 3, '#8a6238'),
        ],
        { edge: 'repeat' },
    ),
    ball_blue: piece('#10151f', '#333b4d', 0.12),
    ball_red: piece('#b9ac98', '#f6f1e4', 0.8),
};
