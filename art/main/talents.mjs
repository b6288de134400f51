// Icons of the eight talents, 40 x 40 and white, for the code to tint; their dark parts stay dark.

import { STAR, disc, line, path, picture, place, rect } from '#workshop';

const WHITE = '#fff';
const darkLine = (d, width = 2.4) => line(d, '#0b2438', width, { 'stroke-opacity': 0.75 });

const talents = {
    attention: [disc(20, 20, 15.5, 'none', { stroke: WHITE, 'stroke-width': 4.4 }), disc(20, 20, 7.6, WHITE)],
    composition: path(
        'M6 12H13.6C11 8 13 3 17.5 3S24 8 21.4 12H27a2 2 0 0 1 2 2V19.6C33 17 38 19 38 23.5S33 30 29 27.4V35a2 2 0 0 1-2 2H21.4' +
            'C24 33 22 29.6 17.5 29.6S11 33 13.6 37H6a2 2 0 0 1-2-2V14a2 2 0 0 1 2-2z',
        WHITE,
    ),
    imagination: [
        line('M6 34L21 19', WHITE, 6),
        place({ x: 26.5, y: 13.5, scale: 0.56, turn: 12 }, path(STAR, WHITE)),
        line('M9 9V15M6 12H12M30 29V35M27 32H33', WHITE, 3),
    ],
    memory: [
        place({ x: 3, y: 8, turn: -12, about: [10, 14] }, rect(1, 1, 19, 26, 4, WHITE, { opacity: 0.7 })),
        place(
            { x: 17, y: 7, turn: 8, about: [10, 14] },
            rect(-1.6, -1.6, 23.2, 30.2, 5, '#0b2438', { opacity: 0.55 }),
            rect(0, 0, 20, 27, 4, WHITE),
            path(
                'M10 20.5C2 14.5 4 8.5 7.6 8.5Q9.4 8.5 10 10.3Q10.6 8.5 12.4 8.5C16 8.5 18 14.5 10 20.5z',
                '#0b2438',
                { opacity: 0.7 },
            ),
        ),
    ],
    observation: [
        disc(16.5, 16.5, 11, 'none', { stroke: WHITE, 'stroke-width': 5 }),
        line('M26 26L34.5 34.5', WHITE, 6.5),
        line('M11 15.5Q12 11.5 16 11', WHITE, 2.6),
    ],
    reasoning: [
        line('M20 10L9 29M20 10L31 29M9 29H31', WHITE, 4),
        disc(20, 9.5, 6.5, WHITE),
        disc(8.5, 30, 6.5, WHITE),
        disc(31.5, 30, 6.5, WHITE),
    ],
    spaceperception: [
        path('M20 3L35 11.2L20 19.4L5 11.2z', WHITE),
        path('M4 13.6L18.8 21.7V37.4L4 29.2z', WHITE, { opacity: 0.8 }),
        path('M36 13.6L21.2 21.7V37.4L36 29.2z', WHITE, { opacity: 0.55 }),
    ],
    thinking: [
        path(
            'M20 2.5C11.5 2.5 7 8.6 7 14.8C7 21 12.5 22.6 13.5 27.5H26.5C27.5 22.6 33 21 33 14.8C33 8.6 28.5 2.5 20 2.5z',
            WHITE,
        ),
        darkLine('M15.5 14.5L20 18.5L24.5 14.5M20 18.5V27'),
        rect(13.5, 29.4, 13, 3.6, 1.8, WHITE),
        rect(15.5, 34.4, 9, 3.6, 1.8, WHITE),
    ],
};

export const TALENT_ICONS = Object.fromEntries(
    Object.entries(talents).map(([name, drawn]) => [`icon_${name}`, picture(40, 40, drawn)]),
);
