// The fox that looks over the edge of a board, sways and blinks.

import { clip, figure, line, oval, picture } from '#workshop';

const FUR_COLOUR = '#ff6110';
const EYES_X = [50, 78]; // in the drawing's 128 x 128 units

const lid = x => [oval(x, 71, 6.5, 7.5, FUR_COLOUR), line(`M${x - 5} 73Q${x} 77 ${x + 5} 73`, '#7a2c08', 2)];

export const FOX = clip('fox', 24, (time, frame) =>
    picture(
        176,
        152, // cuts off the fox's lower end, which the board hides
        figure('fox', {
            x: 8,
            y: 10 - 5 * Math.sin(time * Math.PI * 2),
            size: 160,
            turn: 4 * Math.sin(time * Math.PI * 2 + 1),
            about: [64, 110],
            add: frame === 15 || frame === 16 ? EYES_X.map(lid).flat().join('') : '',
        }),
        { density: 1 },
    ),
);
