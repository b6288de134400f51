// A ball pit at the fair: a tent in the evening, pennants, and white balls that the game colours.

import {
    SHADE,
    across,
    blurred,
    disc,
    down,
    figure,
    halo,
    line,
    onCord,
    oval,
    pennants,
    picture,
    radialAt,
    rect,
    shadowed,
    fullRect,
    wideBackground,
} from '#workshop';

// The lamp's light is mixed into the tent's colours, since light that is laid over blue looks grey.
const lamplight = (...colours) =>
    radialAt(
        250,
        210,
        1100,
        colours[0],
        `${colours[1]} 16%`,
        `${colours[2]} 42%`,
        `${colours[3]} 75%`,
        colours[4],
    );
// Light and dark folds by turns, seamless where the picture is mirrored.
const tentCloth = [
    fullRect(lamplight('#ffd27a', '#3a9ccc', '#0d64b0', '#0a3880', '#081f56')),
    Array.from({ length: 8 }, (_, i) => [
        rect(i * 160 + 40, 0, 80, 960, 0, lamplight('#ffeab0', '#74cce6', '#1e90d2', '#125aa4', '#0b3474')),
        [40, 120].map(x =>
            rect(i * 160 + x - 14, 0, 28, 960, 0, across('#03103800', '#03103858', '#03103800')),
        ),
    ]),
];

// Pennants on a cord, with lamps between them.
const litPennants = (from, to, sag, first) => {
    const COUNT = 9,
        at = onCord(from, to, sag),
        colours = ['#ffd21f', '#f2402e', '#fffbe8', '#12b39a', '#ff7a1a', '#c22fa0'];
    return [
        pennants(from, to, sag, { count: COUNT, height: 74, colours, first }),
        Array.from({ length: COUNT + 1 }, (_, i) => {
            const [x, y] = at(i / COUNT);
            return [disc(x, y + 4, 30, halo('#ffe79ac0', '#ffd26a00')), disc(x, y + 5, 8, '#fff8d8')];
        }),
    ];
};

const fairground = wideBackground(
    tentCloth,
    shadowed(
        { x: 8, y: 16, blur: 7, alpha: 0.45 },
        litPennants([-210, 150], [400, 170], 60, 0),
        litPennants([400, 170], [880, 170], 44, 3),
        litPennants([880, 170], [1490, 150], 60, 0),
    ),
    shadowed(
        { x: 8, y: 8, blur: 6 },
        figure('balloon', { x: -140, y: 330, size: 130 }),
        figure('teddy-bear', { x: -130, y: 610, size: 140 }),
        figure('popcorn', { x: 1288, y: 604, size: 144 }),
    ),
);

export const PopWordsAssets = {
    fairground,
    // Lit evenly, since this picture turns when the ball rolls.
    ball_texture: picture(128, 128, disc(64, 64, 63.5, halo('#ffffff 62%', '#ececec 84%', '#b8b8b8'))),
    ball_rim: picture(128, 128, disc(64, 64, 63.5, halo('#ffffff00 30%', '#ffffffb8 72%', '#ffffff'))),
    // The light and shade on a ball, which don't turn when it rolls.
    ball_shine: picture(128, 128, [
        disc(64, 64, 63, radialAt(44, 38, 96, '#ffffff00 58%', `${SHADE}80`)),
        blurred(
            1.5,
            oval(0, 0, 24, 12, '#ffffff', { transform: 'translate(38 25) rotate(-36)', opacity: 0.92 }),
        ),
        disc(18, 50, 4.5, '#ffffff', { opacity: 0.85 }),
        line('M76 120Q104 112 116 84', '#ffffff', 4, { opacity: 0.4 }),
    ]),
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
};
