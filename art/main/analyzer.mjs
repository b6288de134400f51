// The analyzer's chart: an animal for each of its ten levels, from mouse to tiger, and the pin that marks a value. The
// chart tints all animals but the player's own.

import { disc, drawing, footShadow, line, lit, oval, path, picture, place, series } from '#workshop';

const face =
    (name, colours, add = '', size = 76, y = 0) =>
    () =>
        place({ x: 40 - size / 2, y, scale: size / 128 }, drawing(name, colours), add);

// A seated body to put under a big head, in the colours of coat, belly and paws.
const seatedBody = (coat, belly, paw = coat, tail = '') => [
    tail,
    oval(40, 80, 20, 18, coat),
    oval(40, 83, 12.5, 13.5, belly),
    oval(28, 94, 9, 5.4, paw),
    oval(52, 94, 9, 5.4, paw),
    oval(24.5, 77, 5, 8.5, paw, { transform: 'rotate(18 24.5 77)' }),
    oval(55.5, 77, 5, 8.5, paw, { transform: 'rotate(-18 55.5 77)' }),
];

const curledTail = (colour, width = 7) => line('M56 92Q76 94 73 78Q71 70 66 73', colour, width);
const RACCOON_MARKINGS =
    path('M18 66Q30 50 55 62Q60 76 46 82Q26 84 18 66z', '#3c424d') +
    path('M110 66Q98 50 73 62Q68 76 82 82Q102 84 110 66z', '#3c424d') +
    disc(44, 68, 7.5, '#15181d') +
    disc(84, 68, 7.5, '#15181d') +
    disc(42, 65.5, 2.4, '#fff') +
    disc(82, 65.5, 2.4, '#fff') +
    oval(64, 91, 21, 16, '#f1eee6') +
    oval(64, 83, 7.5, 5.4, '#23262c') +
    line('M64 88V94M55 95Q64 102 73 95', '#23262c', 3);

const hippo = () => [
    disc(17, 19, 7.5, '#8c7fa6'),
    disc(63, 19, 7.5, '#8c7fa6'),
    disc(17, 19.5, 4, '#d99fb4'),
    disc(63, 19.5, 4, '#d99fb4'),
    path('M13 36Q13 13 40 13T67 36V50H13z', '#9c8fb5'),
    oval(40, 54, 33, 19, '#b3a6c9'),
    disc(27, 31, 5, '#2b2735'),
    disc(53, 31, 5, '#2b2735'),
    disc(25.6, 29.4, 1.7, '#fff'),
    disc(51.6, 29.4, 1.7, '#fff'),
    oval(28, 47, 3.8, 2.8, '#6b5d86'),
    oval(52, 47, 3.8, 2.8, '#6b5d86'),
    line('M16 57Q40 69 64 57', '#6b5d86', 2.6),
    path('M27 61.6l8 1.6l-1 6.4q-4 1.6 -6.4 -1zM53 61.6l-8 1.6l1 6.4q4 1.6 6.4 -1z', '#fffbe8'),
];
const hen = () => [
    path('M31 17Q24 3 34 6Q37 -3 43 4Q53 0 50 17z', '#e2402f'),
    path('M22 30Q22 10 40 10T58 30Q70 44 66 66Q60 92 40 92T14 66Q10 44 22 30z', '#f6efe2'),
    path('M14 50Q2 66 16 78Q22 70 20 54zM66 50Q78 66 64 78Q58 70 60 54z', '#e3d6c1'),
    line('M31 91V96M27 97H35M49 91V96M45 97H53', '#ef8a1d', 4),
    disc(30, 29, 4, '#2a2320'),
    disc(50, 29, 4, '#2a2320'),
    disc(28.9, 27.7, 1.4, '#fff'),
    disc(48.9, 27.7, 1.4, '#fff'),
    path('M33 33Q40 28 47 33L40 42z', '#f59a1f'),
    path('M36 41Q34 51 40 51T44 41L40 43z', '#e2402f'),
    line('M30 62q4 4 8 0M42 62q4 4 8 0M36 71q4 4 8 0', '#d8c8ae', 2.2),
];

const LEVEL_ANIMALS = [
    [face('mouse-face'), seatedBody('#9c948f', '#ddd4cc', '#b9b0aa', curledTail('#e7a59c', 3.6))],
    [hen, ''],
    [() => place({ x: -7, y: 1, scale: 0.76 }, drawing('penguin')), ''],
    [
        face(
            'cat-face',
            { '#ffc022': '#8b919c', '#ffb803': '#8b919c', '#ff9b31': '#5c626d' },
            RACCOON_MARKINGS,
        ),
        seatedBody(
            '#7d838e',
            '#c9c6c0',
            '#565c67',
            [curledTail('#8b919c', 10), line('M72 88L66 83M74 80L67 77', '#3c424d', 4)].join(''),
        ),
    ],
    [face('pig-face'), seatedBody('#f7b08f', '#ffd3bd', '#f09c7d')],
    [
        face('fox'),
        seatedBody(
            '#e85a17',
            '#fff3e4',
            '#6e3518',
            [curledTail('#f0651a', 12), line('M72 76L67 73', '#fff3e4', 9)].join(''),
        ),
    ],
    [face('monkey-face'), seatedBody('#8a6243', '#e8b98a', '#a87a55', curledTail('#8a6243', 5))],
    [face('panda'), seatedBody('#f4f0ea', '#fffdf8', '#37343a')],
    [hippo, seatedBody('#9285ac', '#c0b4d2', '#9c8fb5')],
    [
        face('tiger-face'),
        [
            seatedBody('#f08a1e', '#fff0dc', '#f7a13a', curledTail('#f08a1e', 6)),
            line('M21 84L27 83M59 84L53 83M22 89L27 88M58 89L53 88', '#3b2a20', 2.6),
        ],
    ],
];

const animal = ([head, body]) =>
    picture(80, 100, [footShadow(40, 97, 24, 3.6, 0.4), lit({ size: 84, depth: 0.34 }, body, head())]);

export const ANALYZER_PICTURES = {
    ...series('level', LEVEL_ANIMALS, animal),
    // The pin's tip is at the left.
    icon_anchor: picture(20, 32, path('M0 16L13 3Q20 0 20 7V25Q20 32 13 29z', '#fff')),
};
