// Signs that need no words: right, wrong, wait, touch here.

import { clip, disc, down, figure, halo, line, path, picture, place, shadowed } from '#workshop';

const sparkle = (turn, length, width) => {
    const curve = (x, y) => `C${x * width} ${y * width} ${x * width} ${y * width}`;
    return place(
        { turn },
        path(
            `M0 ${-length}${curve(1, -1)} ${length} 0${curve(1, 1)} 0 ${length}${curve(-1, 1)} ${-length} 0${curve(-1, -1)} 0 ${-length}z`,
            '#fffbe8',
        ),
    );
};
const twinklingStar = time => {
    const size = Math.sin(time * Math.PI) ** 0.7;
    return picture(
        64,
        64,
        place(
            { x: 32, y: 32, scale: +size.toFixed(3) + 0.001, turn: time * 90 },
            disc(0, 0, 30, halo('#fff3a0c0', '#ffd02f60 40%', '#ffd02f00')),
            sparkle(0, 30, 2.4),
            sparkle(45, 17, 2),
            disc(0, 0, 5, '#fff'),
        ),
    );
};

// A hand that presses: it comes down, a ring runs outward, and the hand rises.
const pressingHand = time => {
    const pressure = Math.max(0, Math.sin(time * Math.PI * 2 - 0.6)),
        ringProgress = time > 0.3 ? (time - 0.3) / 0.7 : 0;
    return picture(
        128,
        128,
        [
            ringProgress
                ? disc(54, 32, 8 + ringProgress * 20, 'none', {
                      stroke: '#fffbe8',
                      'stroke-width': 4 * (1 - ringProgress),
                      opacity: 1 - ringProgress,
                  })
                : '',
            place(
                { x: 18, y: 26 - pressure * 6 },
                shadowed(
                    { x: 3 + 3 * (1 - pressure), y: 6 + 5 * (1 - pressure), alpha: 0.35 },
                    figure('backhand-index-pointing-up-medium-light-skin-tone', {
                        size: 92,
                        scale: [1, 1 - pressure * 0.04],
                        about: [64, 128],
                    }),
                ),
            ),
        ],
        { density: 1 },
    );
};

const mark = (x, y, colours, ...drawn) =>
    picture(
        96,
        96,
        shadowed(
            { x: 2, y: 4, blur: 3, alpha: 0.45 },
            disc(x, y, 40, down(...colours)),
            disc(x, y, 37.5, 'none', { stroke: '#fffbe8', 'stroke-width': 3, opacity: 0.65 }),
            drawn,
        ),
    );

export const SIGNS = {
    icon_close: picture(64, 64, [
        disc(32, 32, 27, '#000', { opacity: 0.38 }),
        line('M23 24.5L41 42.5M41 24.5L23 42.5', '#000', 7, { 'stroke-opacity': 0.3 }),
        line('M23 23L41 41M41 23L23 41', '#fff', 6.5),
    ]),
    icon_preloader: picture(
        96,
        96,
        Array.from({ length: 9 }, (_, i) =>
            place(
                { x: 48, y: 48, turn: i * 40 },
                disc(0, -34, 4 + i * 0.62, '#fffbe8', { opacity: 0.15 + i * 0.1 }),
            ),
        ),
    ),
    icon_correct: mark(48, 45, ['#8fd34a', '#4c9a1f'], line('M30 46L43 59L67 32', '#fffbe8', 11)),
    icon_wrong: mark(48, 45, ['#ff7d5a', '#c43325'], line('M34 31L62 59M62 31L34 59', '#fffbe8', 11)),
    ...clip('touching', 8, pressingHand),
    ...clip('twinkle', 20, twinklingStar),
    regression_arrow: picture(200, 56, [
        path(
            'M6 31L142 24V6Q143 1 149 3L195 25Q199 28 195 31L149 53Q143 55 142 50V35L10 38Q2 36 6 31z',
            '#fff',
        ),
        path('M8 33L142 31V50Q143 55 149 53L195 31Q198 29 196 27L142 31L10 34z', '#000', { opacity: 0.14 }),
        line('M10 30.5L144 24V8L190 27', '#fff', 2, { opacity: 0.6 }),
    ]),
};
