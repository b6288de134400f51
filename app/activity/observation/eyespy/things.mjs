// Things that the illustration set lacks, 64 x 64 each.

import {
    clipped,
    disc,
    down,
    figure,
    linearAt,
    line,
    oval,
    path,
    place,
    radialAt,
    rect,
    table,
} from '#workshop';

const steel = (x1, x2) => linearAt(x1, 0, x2, 0, '#f4f8fb', '#c3ced8 40%', '#e6edf2 60%', '#8697a6');
const brass = ['#ffe08a', '#d99a2b'];

const cage = [
    line('M32 4V9', '#b87818', 3),
    disc(32, 4.5, 3, 'none', { stroke: '#b87818', 'stroke-width': 2.4 }),
    path('M12 52V30C12 2 52 2 52 30V52z', '#fff6d8', { opacity: 0.7 }),
    figure('baby-chick', { x: 16, y: 21, size: 32 }),
    line(
        'M12 52V30C12 2 52 2 52 30V52M22 52V26C23 14 27 9 32 9M42 52V26C41 14 37 9 32 9M32 9V52M12 33H52',
        '#c88a20',
        2.3,
    ),
    rect(8, 50, 48, 9, 3, down(...brass)),
];

const calculator = [
    rect(12, 3, 40, 58, 6, linearAt(12, 3, 52, 61, '#5d7389', '#34475c 50%', '#22303f')),
    rect(16.5, 8, 31, 13, 2.5, down('#d9f2c4', '#a9cf96')),
    path('M38 11h6v7h-6zM29 11h6v7h-6z', '#3d5a35'),
    [0, 1, 2, 3].map(row =>
        [0, 1, 2].map(col =>
            rect(
                17 + col * 10.8,
                25 + row * 8.6,
                8.6,
                6.4,
                1.8,
                col === 2 ? '#ff9a3c' : down('#ffffff', '#ccd6df'),
            ),
        ),
    ),
];

const dumbbell = place(
    { turn: -28, about: [32, 32] },
    rect(14, 28.5, 36, 7, 3, down('#f4f8fb', '#8c9aa6')),
    [
        [5, 20, 7],
        [12, 14, 9],
        [43, 14, 9],
        [52, 20, 7],
    ].map(([x, y, width]) => rect(x, y, width, 64 - 2 * y, 3, down('#5f7f9c', '#34516c 45%', '#1c3146'))),
);

const fishbowl = [
    disc(32, 35, 25, radialAt(26, 26, 36, '#f2fcff', '#cdeffa 60%', '#8fcbe2')),
    clipped(
        disc(32, 35, 23.4, '#000'),
        rect(0, 26, 64, 40, 0, down('#7fd3f2', '#2d9fd6')),
        rect(0, 51, 64, 12, 0, '#f3d38a'),
    ),
    figure('tropical-fish', { x: 17, y: 25, size: 29 }),
    oval(32, 14, 15, 4, '#e6f8ff', { stroke: '#7fb9d0', 'stroke-width': 2 }),
    line('M14 30Q16 22 22 18', '#ffffff', 3.4, { opacity: 0.9 }),
];

const flask = [
    path(
        'M25 6H39V24L56 53Q59 60 51 60H13Q5 60 8 53L25 24z',
        linearAt(8, 6, 56, 60, '#ffffff', '#d9ecf2 55%', '#a8c8d4'),
    ),
    path('M18 39H46L54 53.5Q56 58 51 58H13Q8 58 10 53.5z', down('#8fe04a', '#3a9a3c')),
    [
        [25, 50, 3.2],
        [36, 46, 2.4],
        [42, 53, 2.8],
    ].map(([x, y, r]) => disc(x, y, r, '#ffffff', { opacity: 0.6 })),
    rect(22, 3, 20, 6, 3, '#7fa6b5'),
    line('M25 6H39V24L56 53Q59 60 51 60H13Q5 60 8 53L25 24z', '#7fa6b5', 2),
];

const grater = [
    line('M22 11C22 0 42 0 42 11', '#e2452f', 5),
    path('M20 10H44L53 60H11z', steel(11, 53)),
    path('M20 10H44L45 15H19z', '#7c8d9b'),
    table(
        '27 22, 37 22, 24 30, 32 30, 40 30, 22 38, 32 38, 42 38, 20 46, 28 46, 36 46, 44 46, 19 54, 32 54, 45 54',
    ).map(([x, y]) => [
        oval(x, y, 2.7, 2, '#41525f'),
        line(`M${x - 2.6} ${y + 1.6}q2.6 2 5.2 0`, '#ffffff', 1.2),
    ]),
];

const sausage = [
    line('M13 20C13 44 30 54 52 46', '#7a2f16', 21),
    line('M13 20C13 44 30 54 52 46', '#b9512a', 17.5),
    line('M9.5 22C10 37 20 47 36 47', '#eb9660', 4.4, { opacity: 0.9 }),
    line('M16 31L26 26M24 41L32 33M36 48L40 38', '#7a2f16', 3, { opacity: 0.75 }),
    path('M13 11L7 3H19zM61 43L64 54L57 50z', '#8c3a1c'),
];

const shuttlecock = place(
    { turn: 35, about: [32, 32] },
    [-2, 2, -1, 1, 0].map(i =>
        path(
            `M${32 + i * 3.4} 44L${32 + i * 10 - 6} 8Q${32 + i * 10} 0 ${32 + i * 10 + 6} 8z`,
            linearAt(0, 0, 0, 46, '#ffffff', '#dbe6ee 60%', '#a9bccb'),
            { stroke: '#8fa5b6', 'stroke-width': 1 },
        ),
    ),
    line('M18 25Q32 31 46 25M22 34Q32 39 42 34', '#5f7f9c', 1.8),
    path('M22 43H42V50Q42 61 32 61Q22 61 22 50z', radialAt(28, 48, 18, '#ff8a6a', '#e2452f 55%', '#a82818')),
    rect(21, 41, 22, 5, 2, '#ffffff'),
);

const signpost = [
    rect(28, 4, 8, 57, 2, linearAt(28, 0, 36, 0, '#c98a4a', '#7a4a22')),
    path('M12 10H48L58 18L48 26H12z', linearAt(0, 10, 0, 26, '#ffcf5a', '#f09a1e')),
    path('M52 30H18L8 38L18 46H52z', linearAt(0, 30, 0, 46, '#5cc4e8', '#1d84bc')),
    line('M19 18H44M22 38H45', '#ffffff', 3.4, { opacity: 0.9 }),
    oval(32, 61, 14, 3, '#5aa531'),
];

const whistle = [
    line('M47 18Q60 8 58 3', '#2f6fc0', 3.6),
    path(
        'M4 18H50V30H42C46 44 38 57 24 57C11 57 3 47 5 35z',
        linearAt(4, 18, 40, 57, '#ffb45e', '#f1693c 50%', '#b83a1e'),
    ),
    rect(3, 16, 48, 7, 3, '#ffc98a'),
    rect(26, 16, 9, 12, 2, '#6d2412'),
    disc(23, 40, 9.5, '#8a2c16'),
    disc(23, 40, 6, radialAt(21, 38, 8, '#fff0c4', '#d99a4a')),
];

export const DRAWN_THINGS = {
    cage,
    calculator,
    dumbbell,
    fishbowl,
    flask,
    grater,
    sausage,
    shuttlecock,
    signpost,
    whistle,
};
