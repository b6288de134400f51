// Seven ghosts, 220 x 230, that differ only in their faces. A deal takes the next three or four faces, the
// last for the lonely ghost.

import {
    disc,
    figure,
    group,
    halo,
    line,
    oval,
    path,
    picture,
    place,
    scene,
    series,
    valley,
    wideBackground,
} from '#workshop';

const INK = '#3b2a52';

// Eyes around (0, 0).
const openEye = (size = 1) => [
    oval(0, 0, 7.5 * size, 9.5 * size, INK),
    disc(-2.4 * size, -3.4 * size, 2.8 * size, '#fff'),
];
const shutEye = line('M-8 2Q0 -7 8 2', INK, 4);
const sleepingEye = line('M-8 -2Q0 6 8 -2', INK, 4);

// Mouths around (0, 0).
const smile = line('M-11 -3Q0 9 11 -3', INK, 4);
const roundMouth = oval(0, 1, 6.5, 8, INK);
const flatMouth = line('M-9 1H9', INK, 4);
const mouthWithTongue = [
    path('M-13 -4H13Q12 11 0 11Q-12 11 -13 -4z', INK),
    path('M-6 3H6V12Q6 18 0 18Q-6 18 -6 12z', '#f56a86'),
];

const FACES = [
    [openEye(), openEye(), smile],
    [shutEye, shutEye, smile],
    [openEye(), shutEye, mouthWithTongue],
    [openEye(0.8), openEye(1.35), roundMouth],
    [sleepingEye, sleepingEye, flatMouth],
    [openEye(1.2), openEye(1.2), mouthWithTongue],
    [sleepingEye, sleepingEye, mouthWithTongue],
];

const ghost = ([left, right, mouth]) =>
    picture(220, 230, [
        figure('ghost', {
            x: 3,
            y: 6,
            size: 214,
            shade: '#5b4a8c',
            matrix: '1.1 0 0 0 .04 0 1.1 0 0 .03 0 0 1.12 0 .06 0 0 0 1 0',
            // Cuts off the face that the drawing comes with.
            alter: body => body.slice(0, body.indexOf('<path fill="#422b0d"')),
            add: group(
                {},
                [39, 85].map(x => oval(x, 53, 6, 3.6, '#f59ab0', { opacity: 0.6 })),
                place({ x: 47, y: 38 }, left),
                place({ x: 77, y: 38 }, right),
                place({ x: 62, y: 60 }, mouth),
            ),
        }),
    ]);

const lanterns = [36, 1244].map(x => [
    disc(x, 800, 150, halo('#ffd98ad0', '#ffb84a50 40%', '#ffb84a00')),
    scene(`red-paper-lantern ${x} 842 100`),
]);

export const LonelyGhostAssets = {
    bg: wideBackground([], valley({ time: 'dusk', hue: 28 }), lanterns),
    ...series('ghost', FACES, ghost, 0),
};
