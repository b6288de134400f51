// The bottom of a deep lake. The bubbles glow at their rims and are dark within, where their letters stand.

import {
    darker,
    disc,
    down,
    halo,
    keyLight,
    lighter,
    line,
    mix,
    oval,
    picture,
    random,
    rect,
    sea,
    series,
} from '#workshop';

const bubble = colour => [
    disc(
        48,
        48,
        47.5,
        halo(
            `${darker(colour, 0.62)}e8`,
            `${darker(colour, 0.5)}e8 62%`,
            `${colour} 90%`,
            lighter(colour, 0.4),
        ),
    ),
    disc(48, 48, 44, 'none', { stroke: lighter(colour, 0.75), 'stroke-width': 2.2, opacity: 0.8 }),
    disc(48, 48, 38, 'none', { stroke: lighter(colour, 0.4), 'stroke-width': 5, opacity: 0.16 }),
];

// Sand with pebbles, which goes on at its other side.
const ground = () => {
    const chance = random(12);
    const pebbles = Array.from({ length: 9 }, () => {
        const [x, y, r] = [chance.between(0, 128), chance.between(22, 72), chance.between(4, 9)],
            colour = mix('#0f5a66', '#4a8f8a', chance());
        return [-128, 0, 128].map(dx => [
            oval(x + dx + 1, y + 2.5, r, r * 0.62, '#021d26', { opacity: 0.5 }),
            oval(x + dx, y, r, r * 0.62, down(lighter(colour, 0.2), darker(colour, 0.25))),
        ]);
    });
    return [
        rect(0, 0, 128, 80, 0, down('#14616b', '#0a3f4c 45%', '#052834')),
        pebbles,
        line('M0 1.5H128', '#7fd8d0', 3, { opacity: 0.55 }),
    ];
};

export const PopWords2Assets = {
    lake: picture(
        1280,
        960,
        [
            sea({ time: 'night', hue: -30, fullness: 1.5 }),
            rect(0, 0, 1280, 960, 0, down('#00586850', '#003643a0')),
        ],
        { density: 1 },
    ),
    ...series(
        'ball',
        ['#22b8b4', '#3f8fe6', '#8a74ea', '#35b57c', '#c968c4'],
        colour => picture(96, 96, bubble(colour)),
        0,
    ),
    texture_board: picture(128, 80, ground(), { edge: 'repeat' }),
    texture_block: picture(64, 64, [
        rect(2, 2, 60, 60, 12, '#7fa9a4'),
        rect(2, 2, 60, 56, 12, down('#ffffff', '#dff3ee 60%', '#bfe0da')),
        keyLight(2, 2, 60, 60, 12, 4),
    ]),
};
