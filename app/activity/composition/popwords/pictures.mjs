// A ball pit at the fair: a tent of blue canvas, pennants, and white balls that the code colours.

import { darker, disc, down, halo, line, linearAt, path, picture, rect, shadowed } from '#workshop';

const CANVAS = '#0a87c0',
    LEMON = '#fff68c';

const stripes = Array.from({ length: 8 }, (_, i) => [
    rect(i * 160, 0, 80, 960, 0, '#36b0e2', { opacity: 0.42 }),
    rect(i * 160 + 74, 0, 12, 960, 0, '#04466e', { opacity: 0.1 }),
]);

// A cord that hangs between two points, and what hangs on it.
const pennants = (x1, y1, x2, y2, sag, first) => {
    const COUNT = 9,
        at = part => [x1 + (x2 - x1) * part, y1 + (y2 - y1) * part + sag * 4 * part * (1 - part)],
        colours = [LEMON, '#f9a871', '#ffffff', '#f099c1', '#cde29e'];
    return [
        line(`M${x1} ${y1}Q${(x1 + x2) / 2} ${(y1 + y2) / 2 + 2 * sag} ${x2} ${y2}`, '#fffbe8', 4),
        Array.from({ length: COUNT }, (_, i) => {
            const [ax, ay] = at((i + 0.12) / COUNT),
                [bx, by] = at((i + 0.88) / COUNT),
                colour = colours[(i + first) % colours.length];
            return path(
                `M${ax} ${ay}L${bx} ${by}L${(ax + bx) / 2 + 3} ${(ay + by) / 2 + 62}z`,
                linearAt(ax, ay, bx, by + 50, colour, darker(colour, 0.18)),
            );
        }),
    ];
};

export const PopWordsAssets = {
    fairground: picture(
        1280,
        960,
        [
            rect(0, 0, 1280, 960, 0, down('#1b9cd6', `${CANVAS} 45%`, '#04598a')),
            stripes,
            disc(330, 190, 620, halo('#fffbe8a0', '#fffbe850 35%', '#fffbe800')),
            shadowed(
                { x: 6, y: 12, blur: 7, alpha: 0.32 },
                pennants(-30, 150, 640, 176, 70, 0),
                pennants(640, 176, 1310, 150, 70, 2),
            ),
            rect(0, 0, 1280, 960, 0, linearAt(400, 200, 1280, 960, '#04304c00', '#04304c90')),
        ],
        { density: 1 },
    ),
    ball_texture: picture(
        128,
        128,
        disc(64, 64, 63.5, halo('#ffffff', '#ffffff 34%', '#f1f1f1 58%', '#d2d2d2 82%', '#9c9c9c')),
    ),
    texture_board: picture(
        128,
        80,
        [
            rect(0, 0, 128, 80, 0, down('#0b6fa4', '#054a74')),
            rect(0, 0, 64, 80, 0, '#ffffff', { opacity: 0.06 }),
            rect(0, 0, 128, 4, 0, '#03314e', { opacity: 0.6 }),
        ],
        { edge: 'repeat' },
    ),
    icon_submit: picture(40, 40, line('M8 21L17 30L33 11', '#ffffff', 7)),
    icon_clear: picture(40, 40, line('M10 10L30 30M30 10L10 30', '#ffffff', 7)),
};
