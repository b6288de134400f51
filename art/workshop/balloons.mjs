// Hot-air balloons.

import { SHADE, clipped, disc, halo, line, linearAt, path, place, rect } from './svg.mjs';

const GORES = 8,
    RINGS = 9;

// What colours a balloon's envelope: a function that gets a field's gore, from the left, and its ring, from the top, and says
// which colour it has.
export const ENVELOPES = {
    stripes: gore => gore,
    rings: (gore, ring) => ring,
    spiral: (gore, ring) => gore + ring,
    zigzag: (gore, ring) => ring + (gore % 2),
    belt: (gore, ring) => (ring === 3 || ring === 4 ? 1 + (gore % 2) : 0),
};

// Where a seam meets a ring: round above, then straight down to the mouth.
function seam(gore, ring) {
    const [round, widest] = [0.82 * RINGS, (125 / 180) * Math.PI],
        angle = Math.min(1, ring / round) * widest,
        straight = Math.max(0, (ring - round) / (RINGS - round)),
        r = 50 * Math.sin(angle) * (1 - straight) + 9 * straight,
        side = Math.sin((gore / GORES - 0.5) * Math.PI);
    // One looks up at it, so the rings bend.
    return [
        r * side,
        -50 * Math.cos(angle) * (1 - straight) + 72 * straight + r * 0.13 * (1 - side * side) - 3,
    ];
}
const along = ([gore, ring], [toGore, toRing], steps = 3) =>
    Array.from({ length: steps + 1 }, (_, i) =>
        seam(gore + ((toGore - gore) * i) / steps, ring + ((toRing - ring) * i) / steps)
            .map(value => value.toFixed(1))
            .join(' '),
    ).join('L');

// Lit by its flame. (x, y) is the middle of its envelope, which is `size` wide; the basket hangs as far below it.
export function hotAirBalloon({ x, y, size, envelope = 'stripes', colours }) {
    const fields = Array.from({ length: GORES * RINGS }, (_, i) => {
        const [gore, ring] = [i % GORES, Math.floor(i / GORES)],
            colour = colours[ENVELOPES[envelope](gore, ring) % colours.length],
            corners = [
                [gore, ring],
                [gore + 1, ring],
                [gore + 1, ring + 1],
                [gore, ring + 1],
            ];
        const outline = corners.map((corner, k) => along(corner, corners[(k + 1) % 4])).join('L');
        return path(`M${outline}z`, colour, { stroke: colour, 'stroke-width': 0.6 });
    });
    const seams = Array.from({ length: GORES - 1 }, (_, i) => `M${along([i + 1, 0], [i + 1, RINGS], 27)}`);
    const whole = `M${along([0, 0], [0, RINGS], 27)}L${along([0, RINGS], [GORES, RINGS])}L${along([GORES, RINGS], [GORES, 0], 27)}z`;
    return place(
        { x, y, scale: size / 100 },
        line('M-8 72L-7 90M8 72L7 90M-3 73L-3 90M3 73L3 90', '#5a3a28', 0.9),
        fields,
        line(seams.join(''), SHADE, 0.7, { opacity: 0.22 }),
        clipped(
            path(whole, '#000'),
            rect(
                -60,
                -60,
                120,
                140,
                0,
                linearAt(-48, -50, 50, 40, '#fffbe8a8', '#fffbe800 42%', `${SHADE}00 55%`, `${SHADE}8c`),
            ),
            disc(0, 74, 46, halo('#ffe27ac0', '#ffb84a60 45%', '#ffb84a00')),
        ),
        rect(-8.5, 89, 17, 12, 2.5, linearAt(-8, 0, 9, 0, '#d99a56', '#a8672e 60%', '#6e3f1c')),
        rect(-9.5, 87.5, 19, 3.4, 1.7, '#8a4f24'),
        line('M-7.5 94.5H7.5M-7.5 98H7.5', '#5a3018', 0.8, { opacity: 0.5 }),
    );
}
