// Pictures of a result: the kestrel that marks the player's place, the forest on the bell curve of all
// players' scores, and the light behind a new best.

import {
    LIGHT,
    clip,
    clipped,
    disc,
    halo,
    path,
    picture,
    place,
    radialAt,
    shadowed,
    slant,
    wood,
} from '#workshop';
import { kestrel } from './kestrel.mjs';

// The bird faces right, towards the high scores; its feet stand in the middle of the lower edge.
const bird = (pose, turn = 0) =>
    picture(192, 136, kestrel(9, 12, 128, pose, { mirror: true, turn, about: [64, 76] }));

// Beams around (0, 0).
const rays = (length, count) =>
    Array.from({ length: count }, (_, i) => {
        const [from, to] = [i - 0.24, i + 0.24].map(part => {
            const angle = (part / count) * 2 * Math.PI;
            return `${(Math.cos(angle) * length).toFixed(1)} ${(Math.sin(angle) * length).toFixed(1)}`;
        });
        return path(`M0 0L${from}L${to}z`, radialAt(0, 0, length, '#ffffff 20%', '#ffffff00'));
    });

// The normal curve from -4.09 to 4.09 standard deviations, as wide as the picture, which the
// app scales to its charts.
const [WIDTH, HEIGHT] = [492, 422];
const bellCurve = Array.from({ length: 83 }, (_, i) => {
    const z = (i / 82 - 0.5) * 8.18,
        density = Math.exp((-z * z) / 2) / Math.sqrt(2 * Math.PI);
    return `${((i / 82) * WIDTH).toFixed(1)} ${(HEIGHT * (1 - 2 * density)).toFixed(1)}`;
});
const trees = wood({
    colours: ['#ffffff', '#9a9a9a', '#2c2c2c'],
    y: x => HEIGHT * (0.86 - 0.1 * Math.exp(-(((x - WIDTH / 2) / (WIDTH * 0.18)) ** 2))),
    size: 0.3,
    rows: 3,
    step: 26,
    seed: 7,
    width: WIDTH,
    bottom: HEIGHT,
});

export const RESULT_PICTURES = {
    ...clip('kestrel_fly', 8, time => bird({ wings: 26 - 24 * Math.cos(time * 2 * Math.PI), head: 8 }, 12)),
    kestrel_stand: bird({}),
    kestrel_proud: bird({ wings: -8, head: 24 }),
    // The kestrel in a round window, which marks the player's place on a bar.
    icon_indicator: picture(84, 84, [
        shadowed({ x: 2, y: 4, blur: 3, alpha: 0.5 }, disc(42, 40, 36, LIGHT)),
        disc(42, 40, 31.5, slant('#2f9fc4', '#0a4a6b')),
        clipped(
            disc(42, 40, 31.5, '#000'),
            disc(28, 22, 34, halo('#ffffff80', '#ffffff00')),
            kestrel(9, 9, 62, {}, { mirror: true }),
        ),
        disc(42, 40, 34, 'none', { stroke: slant('#fff3a0', '#ffd02f 45%', '#f39a12'), 'stroke-width': 4 }),
    ]),
    rays: picture(512, 512, place({ x: 256, y: 256 }, rays(256, 18)), { density: 1 }),
    hill_wood: picture(WIDTH, HEIGHT, clipped(path(`M${bellCurve.join('L')}z`, '#000'), trees)),
};
