// What several pictures show: trees and leaves, people from behind, hot-air balloons.

import {
    across,
    clipped,
    disc,
    halo,
    lighter,
    line,
    linearAt,
    mix,
    oval,
    path,
    place,
    table,
} from '#workshop';
import { leaves, strokes } from './brushes.mjs';

const DARK = '#2a1440';

// Trees and bushes, 'x y rx ry' each, their colours from the shade to the light.
export const trees = (chance, colours, spots) =>
    table(spots).map(spot => leaves(chance, spot, 4 + spot[3] * 0.1, ...colours));

// A pointed leaf from (x, y) as far as (dx, dy), `wide` to each side.
export const leaf = (x, y, dx, dy, wide) =>
    `M${x} ${y}q${dx / 2 + wide} ${(dy - wide) / 2} ${dx} ${dy}q${-dx / 2 - wide} ${(wide - dy) / 2} ${-dx} ${-dy}`;

// Lit on its left, dark on its right.
export const rounded = (d, colour) =>
    path(d, across(lighter(colour, 0.5), `${colour} 40%`, mix(colour, DARK, 0.6)));

const HANGING = 'M-10.5 -52Q-14 -42 -12 -31M10.5 -52Q14 -42 12 -31';

// Somebody who stands at (x, y) with the back to us. A coat may swing out by `flare`, hair may fall by `fall`.
export function person(x, y, high, coat, options = {}) {
    const { hair = '#4a2a30', hat, flare = 0, fall = 0, arms = HANGING } = options,
        hem = 10 + flare;
    return place(
        { x, y, scale: high / 74 },
        line('M-4 -2V-24M4 -2V-24M-4.5 -1.5h-2M4.5 -1.5h2', '#14102e', 4.6),
        rounded(
            `M${-hem} -14Q-6 -34 -9 -45L-12 -51Q-10 -57 -3 -59H3Q10 -57 12 -51L9 -45Q6 -34 ${hem} -14Q0 -8 ${-hem} -14z`,
            coat,
        ),
        line(`M0 -34V-11M-4 -30L${-hem / 2} -12M4 -30L${hem / 2} -12`, DARK, 0.9, { opacity: 0.35 }),
        line(arms, mix(coat, DARK, 0.22), 4.6),
        rounded(`M-5.5 -66Q-6 -74 0 -74T5.5 -66Q6 ${fall - 60} 0 ${fall - 58}T-5.5 -66z`, hair),
        hat ? rounded('M-12 -66Q-6 -68 -5 -73Q0 -82 5 -73Q6 -68 12 -66Q0 -60 -12 -66z', hat) : '',
    );
}

const GORES = 12,
    RINGS = 10;

// Where a seam of a balloon's envelope meets a ring: round above, then straight down to the mouth. One looks up at it,
// so the rings bend.
function seam(gore, ring) {
    const share = ring / RINGS,
        angle = Math.min(1, share / 0.82) * 2.18,
        straight = Math.max(0, (share - 0.82) / 0.18),
        r = 50 * Math.sin(angle) * (1 - straight) + 9 * straight,
        side = Math.sin((gore / GORES - 0.5) * Math.PI);
    return `${r * side} ${-50 * Math.cos(angle) * (1 - straight) + 72 * straight - r * 0.14 * (1 - side ** 2)}`;
}
function along([gore, ring], [toGore, toRing]) {
    const steps = Math.ceil(4 * Math.hypot(toGore - gore, toRing - ring));
    const point = i => seam(gore + ((toGore - gore) * i) / steps, ring + ((toRing - ring) * i) / steps);
    return Array.from({ length: steps + 1 }, (_, i) => point(i)).join('L');
}

// The middle of the envelope is at (x, y), the basket hangs as far below it as the envelope is wide. `pattern` is one of
// ENVELOPES or alike.
export function balloon([x, y, size], pattern, ...colours) {
    const whole = `M${along([0, 0], [0, RINGS])}L${along([GORES, RINGS], [GORES, 0])}z`;
    const field = i => {
        const [gore, ring] = [i % GORES, Math.floor(i / GORES)],
            colour = colours[pattern(gore, ring) % colours.length],
            edges = [along([gore, ring], [gore + 1, ring]), along([gore + 1, ring + 1], [gore, ring + 1])];
        return path(`M${edges.join('L')}z`, colour, { stroke: colour, 'stroke-width': 0.5 });
    };
    const seams = shift => strokes(GORES + 1, i => `M${along([i + shift, 0], [i + shift, RINGS])}`);
    return place(
        { x, y, scale: size / 100 },
        strokes(GORES * RINGS, field),
        clipped(
            path(whole, '#000'),
            line(seams(-0.12), '#6a1a62', 1.5, { opacity: 0.2 }),
            line(seams(0.14), '#fff0b8', 1.1, { opacity: 0.33 }),
            path(
                whole,
                linearAt(-50, -34, 46, 26, '#fff0b850', '#fff0b800 30%', '#6a1a6200 48%', '#6a1a62a0'),
            ),
            disc(-24, -26, 30, halo('#fff0b880', '#fff0b800')),
            disc(0, 74, 44, halo('#ffe27ad0', '#ffa84a70 45%', '#ffa84a00')),
        ),
        oval(0, 71, 9, 2.2, '#ffe9a0'),
        line('M-8.5 71L-11 94M8.5 71L11 94M-4 73L-5 94M4 73L5 94', '#4a2f28', 0.6),
        line('M2 89L7 80', '#2a9ab8', 1.7),
        line('M7.3 79.4l0.4 -0.8', '#c8865a', 1.6),
        person(0, 109, 29, '#2a9ab8', { hat: '#f0d080' }),
        person(-5, 109, 26, '#c8384a', { hat: '#f0d080' }),
        person(5.4, 109, 24, '#e8a03a', { hat: '#d8a050' }),
        rounded('M-11 93H11L9.6 110Q0 113 -9.6 110z', '#c8843a'),
        [96, 98.6, 101.2, 103.8, 106.4, 109].map((row, i) =>
            line(`M-10.4 ${row}q10.4 2.4 20.8 0`, '#5a2c18', 1, {
                opacity: 0.55,
                'stroke-dasharray': '1.7 2.3',
                'stroke-dashoffset': 2 * i,
            }),
        ),
        line('M-11 93.4Q0 95 11 93.4M-9.6 110Q0 113 9.6 110', '#8a5028', 2.2),
    );
}
