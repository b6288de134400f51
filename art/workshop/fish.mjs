// Fish and whatever else swims, for several games.

import { lit } from './figures.mjs';
import { clip, disc, picture, wave } from './svg.mjs';

export const fishEye = (x, y, r) => [
    disc(x, y, r, '#fffbe8'),
    disc(x - r * 0.16, y + r * 0.06, r * 0.68, '#2b2440'),
    disc(x - r * 0.36, y - r * 0.26, r * 0.24, '#ffffff'),
];

const IDENTITY_MATRIX = '1 0 0 0 0 0 1 0 0 0 0 0 1 0 0 0 0 0 1 0';
// An animation of one stroke of a fish's tail. `draw(swing, next)` gets the tail's swing, from -1 to 1, now
// and a quarter of a stroke later.
export const swimming = (name, width, height, draw, shade) =>
    clip(name, 6, time =>
        picture(
            width,
            height,
            lit(
                { size: 120, shade, depth: 0.34, matrix: IDENTITY_MATRIX },
                draw(wave(time), wave(time + 0.25)),
            ),
        ),
    );
