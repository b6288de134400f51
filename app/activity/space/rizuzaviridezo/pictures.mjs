import {
    LIGHT,
    across,
    clip,
    darker,
    disc,
    down,
    falling,
    figure,
    halo,
    lighter,
    line,
    picture,
    rect,
    series,
    town,
    whole,
} from '#workshop';

const TILE = 64;

// Red above, blue below, yellow shoes.
const DRESS = {
    ...Object.fromEntries(['#f06e00', '#ef6c00', '#f47f12', '#f78c1f'].map(orange => [orange, '#e2353f'])),
    ...Object.fromEntries(['#da4c00', '#ed6d23'].map(orange => [orange, '#b3202f'])),
    '#7c7c7c': '#2f62b8',
    '#616161': '#234a90',
    '#686868': '#234a90',
    '#4568ad': '#ffd02f',
    '#325599': '#f0a81c',
    '#359': '#ffd02f',
};
const hero = (pose, y, options = {}) =>
    picture(
        112,
        126,
        figure(`person-${pose}-medium-light-skin-tone`, { x: -8, y, size: 128, colours: DRESS, ...options }),
    );
const idle = time => {
    const breath = Math.sin(time * 2 * Math.PI);
    return hero('standing', 1, { scale: [1 - 0.008 * breath, 1 + 0.014 * breath], about: [64, 125] });
};
// A long step and a short one in turn.
const run = time => {
    const lift = 7 * Math.abs(Math.sin(time * 2 * Math.PI));
    return time < 0.5
        ? hero('running-facing-right', 6 - lift, { turn: 3 })
        : hero('walking-facing-right', 1 - lift, { turn: 5 });
};

// Seen from the front, seamless sideways: a ledge to walk on, and rows of tiles below it.
const roof = colour =>
    picture(
        TILE,
        TILE,
        [
            rect(0, 0, TILE, TILE, 0, darker(colour, 0.3)),
            [0, 1, 2, 3].map(row =>
                [-1, 0, 1, 2, 3, 4].map(i => {
                    const x = i * 16 + (row % 2) * 8,
                        y = 44 - row * 12;
                    return rect(
                        x + 0.6,
                        y - 10,
                        14.8,
                        28,
                        7.4,
                        across(lighter(colour, 0.32), colour, darker(colour, 0.2)),
                        { stroke: darker(colour, 0.4), 'stroke-width': 0.8 },
                    );
                }),
            ),
            rect(0, 0, TILE, 12, 0, down(lighter(colour, 0.7), lighter(colour, 0.4))),
            rect(0, 12, TILE, 5, 0, down('#0b243870', '#0b243800')),
        ],
        { edge: 'repeat' },
    );

const wall = plaster =>
    picture(
        TILE,
        TILE,
        [
            rect(0, 0, TILE, TILE, 0, plaster),
            rect(0, 0, TILE, 10, 0, down('#0b243860', '#0b243800')),
            rect(17, 15, 30, 40, 4, lighter(plaster, 0.7)),
            rect(20, 18, 24, 34, 2, down('#5f9cc4', '#a9d6ec')),
            line('M32 18V52M20 34H44', lighter(plaster, 0.7), 3),
            [6, 47].map(x => [
                rect(x, 16, 11, 38, 2, '#4f8f8a'),
                line([22, 28, 34, 40, 46].map(y => `M${x + 2.5} ${y}h6`).join(''), '#2f6b6a', 1.6),
            ]),
            rect(13, 55, 38, 4, 2, lighter(plaster, 0.8)),
        ],
        { edge: 'repeat' },
    );

// Two rails, and a rung every 16 units; seamless upwards.
const ladder = [
    [8, 24, 40, 56].map(y => [
        rect(3, y - 2.6, 16, 5.2, 2, down('#ffdf9e', '#d9964a')),
        rect(3, y + 2.6, 16, 1.6, 0, '#5a3416', { opacity: 0.4 }),
    ]),
    [0, 16].map(x => rect(x, 0, 6, TILE, 0, across('#ffe2a6', '#e0a050 45%', '#a3642a'))),
];

const morning = [
    town({ fullness: 0.75 }),
    whole(falling(420, 960, '#e4f3fa00', '#e4f3fa90 50%', '#d3e8f4d0')),
];

export const RizuzAviRidezoAssets = {
    RizuzAviRidezo_bg: picture(1280, 960, morning),
    ...series('roof', ['#d8693f', '#4f7fb0', '#dd9a35'], roof, 0),
    ...series('wall', ['#f6e3bf', '#f3cdb8', '#dfe8d8'], wall, 0),
    log_source: picture(22, TILE, ladder, { edge: 'repeat' }),
    hindge_source: picture(24, 24, [
        disc(12, 12, 11, halo('#8fa6b8', '#5b7488 70%', '#33495c')),
        disc(12, 12, 4, LIGHT, { opacity: 0.85 }),
    ]),
    ...clip('hero_idle', 12, idle),
    ...clip('hero_run', 12, run),
};
