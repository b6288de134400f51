import {
    across,
    darker,
    disc,
    down,
    halo,
    highAir,
    lighter,
    markedBall,
    picture,
    place,
    rect,
    series,
    shadowed,
    wideBackground,
} from '#workshop';

const WALL = '#7a4a94';
const BRASS = ['#8a5a1c', '#ffe7a0 28%', '#e0b04a 60%', '#8a5a1c'];

// Its turning point, in which the ball lies, is 14 below its middle.
const cannon = () =>
    shadowed(
        { x: 2, y: 4, blur: 3, alpha: 0.45 },
        rect(10, 10, 60, 76, 10, across('#2a1c52', '#8d74d0 28%', '#5a3f9a 60%', '#2a1c52')),
        rect(4, 4, 72, 16, 7, across(...BRASS)),
        disc(40, 79, 37, halo('#6d50b0', '#4c3488 70%', '#2a1c52')),
        disc(40, 79, 31, 'none', { stroke: down('#ffe7a0', '#a87424'), 'stroke-width': 6 }),
        disc(40, 79, 27, '#1b1238'),
    );

export const RidoriRoviraAssets = {
    sunset: wideBackground(highAir({ time: 'dusk', hue: 10 })),
    tile_wall: picture(
        48,
        48,
        [
            rect(0, 0, 48, 48, 0, darker(WALL, 0.45)),
            rect(1.5, 1.5, 45, 45, 8, down(lighter(WALL, 0.28), WALL, darker(WALL, 0.2))),
            rect(5, 4.5, 38, 5, 2.5, '#ffffff', { opacity: 0.25 }),
        ],
        { edge: 'repeat' },
    ),
    cannon: picture(80, 130, cannon()),
    ...series('ball', [0, 1, 2, 3, 4], kind => picture(48, 48, place({ scale: 0.6 }, markedBall(kind))), 0),
};
