// White icons, 40 x 40, with solid and rounded shapes, for the code to tint; their dark parts stay dark.

import { disc, group, line, mirrored, path, picture, place, rect, table } from '#workshop';

const WHITE = '#fff';
const whiteLine = (d, width = 4) => line(d, WHITE, width);
const darkLine = (d, width = 2.2) => line(d, '#0b2438', width, { 'stroke-opacity': 0.75 });
const HOLE_COLOUR = '#0b2438c0';

const brainHalf = [
    path(
        'M18.3 8.5C18.3 3.5 10.5 2.5 9.6 8C4.8 8.6 3 14 5.6 17.4C1.8 20.6 3 27 7.6 28C7.8 33.5 14 36.5 17 33.8C18 33 18.3 32 18.3 30.5z',
        WHITE,
    ),
    darkLine(
        'M18 15.5C14.5 15.5 12.5 14 12.3 11M5.8 17.6C9 16.2 12 17.5 12.6 20.5M8 27.8C10.5 27.8 12.8 26 13 23.8',
    ),
];
const person = [
    disc(20, 12.5, 8.5, WHITE),
    path(
        'M4.5 33.5C5.5 26 11.5 23.5 20 23.5S34.5 26 35.5 33.5C35.7 35.5 34.5 36.5 33 36.5H7C5.5 36.5 4.3 35.5 4.5 33.5z',
        WHITE,
    ),
];
const cloud = path('M10.5 30.5A8 8 0 0 1 9.6 14.6A11 11 0 0 1 30.6 14A8.4 8.4 0 0 1 30 30.5z', WHITE);
const chevron = line('M13 5L28 20L13 35', WHITE, 7);

const icons = {
    daily: [
        disc(20, 20, 8.5, WHITE),
        whiteLine('M20 3V6M20 34V37M3 20H6M34 20H37M8 8L10 10M30 30L32 32M32 8L30 10M10 30L8 32'),
    ],
    calendar: [
        path(
            'M9 6h22a5 5 0 0 1 5 5v20a5 5 0 0 1-5 5H9a5 5 0 0 1-5-5V11a5 5 0 0 1 5-5zM8 16v14a2 2 0 0 0 2 2h20a2 2 0 0 0 2-2V16z',
            WHITE,
            { 'fill-rule': 'evenodd' },
        ),
        whiteLine('M12 3V9M28 3V9'),
        table('11.5 19, 18 19, 24.5 19, 11.5 25.5, 18 25.5').map(([x, y]) => rect(x, y, 4.5, 4.5, 1, WHITE)),
    ],
    allgames: table('4 4 4, 22 4 7, 4 22 7, 22 22 4').map(([x, y, corner]) =>
        rect(x, y, 14, 14, corner, WHITE),
    ),
    awards: [
        path('M11 22l-5 13l7-2l4 5l4-12zM29 22l5 13l-7-2l-4 5l-4-12z', WHITE, { opacity: 0.85 }),
        disc(20, 15, 13, WHITE),
        path('M20 7.5l2.3 4.8l5.2.7l-3.8 3.7l.9 5.2l-4.6-2.5l-4.6 2.5l.9-5.2l-3.8-3.7l5.2-.7z', HOLE_COLOUR),
    ],
    classroom: [
        place({ x: 12, y: 1, scale: 0.68 }, person),
        place(
            { x: -1.5, y: 9, scale: 0.78 },
            group({ stroke: '#0b2438', 'stroke-opacity': 0.55, 'stroke-width': 2.4 }, person),
            person,
        ),
    ],
    leaderboard: [
        rect(3, 20, 10, 16, 2.5, WHITE),
        rect(15, 9, 10, 27, 2.5, WHITE),
        rect(27, 25, 10, 11, 2.5, WHITE),
    ],
    home: path(
        'M18 4.7a3 3 0 0 1 4 0L36.5 17.6c1.7 1.5.6 4.2-1.6 4.2H33V32a4 4 0 0 1-4 4H24.5V26.5a2 2 0 0 0-2-2h-5a2 2 0 0 0-2 2V36H11a4 4 0 0 1-4-4V21.8H5.1c-2.2 0-3.3-2.7-1.6-4.2z',
        WHITE,
    ),
    replay: [
        line('M32.5 24A13.2 13.2 0 1 1 30 11.2', WHITE, 5.5),
        path('M35.6 4.2V15a2 2 0 0 1-2 2H22.8z', WHITE, {
            stroke: WHITE,
            'stroke-width': 2,
            'stroke-linejoin': 'round',
        }),
    ],
    nickname: person,
    nickname2: person,
    bpi: [brainHalf, mirrored(40, brainHalf)],
    pause: [
        group(
            { fill: '#000', opacity: 0.35 },
            rect(7, 7, 11.5, 30, 5.7, '#000'),
            rect(22.5, 7, 11.5, 30, 5.7, '#000'),
        ),
        rect(7.5, 5.5, 10, 28, 5, WHITE),
        rect(23, 5.5, 10, 28, 5, WHITE),
    ],
    resume: path('M11 7.5V32.5L32 20z', WHITE, {
        stroke: WHITE,
        'stroke-width': 6,
        'stroke-linejoin': 'round',
    }),
    quit: [
        path('M21 4H10a5 5 0 0 0-5 5v22a5 5 0 0 0 5 5h11', 'none', {
            stroke: WHITE,
            'stroke-width': 4.5,
            'stroke-linecap': 'round',
        }),
        line('M16 20H34M27 12.5L34.5 20L27 27.5', WHITE, 4.8),
    ],
    next: chevron,
    prev: mirrored(40, chevron),
    submit: line('M7 21.5L16 30.5L33.5 11', WHITE, 7),
    clear: line('M10 10L30 30M30 10L10 30', WHITE, 7),
    email: [rect(3, 8, 34, 25, 5, WHITE), darkLine('M7 13L20 23L33 13', 3)],
    password: [
        line('M12 19V13A8 8 0 0 1 28 13V19', WHITE, 4.6),
        rect(6, 17, 28, 19, 5, WHITE),
        disc(20, 25, 3, HOLE_COLOUR),
        rect(18.6, 25, 2.8, 6, 1.4, HOLE_COLOUR),
    ],
    help: [
        disc(20, 20, 17, WHITE),
        darkLine('M14.5 16A5.6 5.6 0 1 1 22.4 21Q20 22.2 20 24.6', 4),
        disc(20, 30.2, 2.5, HOLE_COLOUR),
    ],
    backup: [cloud, darkLine('M20 27V17M15.4 21L20 16.6L24.6 21', 3)],
    restore: [cloud, darkLine('M20 16.6V26.6M15.4 22.6L20 27L24.6 22.6', 3)],
};

export const ICONS = Object.fromEntries(
    Object.entries(icons).map(([name, drawn]) => [`icon_${name}`, picture(40, 40, drawn)]),
);
