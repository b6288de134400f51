// Ground seen from above, for boards on which pieces rotate freely.

import { darker, lighter, mix } from '../colours.mjs';
import {
    SHADE,
    blurred,
    disc,
    line,
    linearAt,
    oval,
    path,
    place,
    radial,
    random,
    rect,
    table,
} from '../svg.mjs';
import { glow, lighting, vignette, fullRect } from './daylight.mjs';
import { crown } from './woods.mjs';

// [x, y, size], in the upper left and the lower right, so that the middle stays free.
const CORNER_BUSHES = table('-20 30 190, 190 -40 130, 40 240 90, 1290 940 200, 1080 1000 130, 1250 740 100');

// A tree, some 200 wide: clumps of leaves round its top, which are brighter towards the upper left, where the
// light comes from. So never rotate a tree; draw another one.
export function treetop(chance, grass) {
    const dark = mix(grass, '#0e3a30', 0.6),
        light = mix(grass, '#3f7430', 0.36);
    const clump = (distance, angle, size) => {
        const [x, y] = [Math.cos(angle) * distance, Math.sin(angle) * distance],
            tone = mix(dark, light, 0.75 - (x + y) / 240 - distance / 160);
        return place(
            { x, y, scale: size / 100 },
            path(
                crown(chance),
                radial(0.34, 0.3, 0.8, lighter(tone, 0.12), `${tone} 50%`, darker(tone, 0.34)),
            ),
        );
    };
    const ring = (count, distance, size) => {
        const start = chance.between(0, 6.28);
        return Array.from({ length: count }, (_, i) =>
            clump(distance, start + ((i + chance.between(-0.2, 0.2)) / count) * 2 * Math.PI, size),
        );
    };
    return [disc(0, 0, 80, dark), ring(9, 70, 34), ring(6, 40, 34), clump(0, 0, 36)];
}

// A treetop with its shadow on the ground. `size` is its radius.
export const bush = (x, y, size, grass, chance) => [
    blurred(9, disc(x + size * 0.15, y + size * 0.22, size, SHADE, { opacity: 0.4 })),
    place({ x, y, scale: size / 100 }, treetop(chance, grass)),
];

// A small flower, 28 wide.
export const flowerHead = (petalCount, colour, heart = '#ffc93c') => [
    Array.from({ length: petalCount }, (_, i) =>
        place({ turn: (i * 360) / petalCount }, oval(0, -7, 2 + 15 / petalCount, 7, colour)),
    ),
    disc(0, 0, 4, heart),
];

// A lawn, on request with the stripes that a mower leaves. `corners` is 'trees', or '' for a lawn without trees.
export function lawn({
    time = 'day',
    hue = 0,
    saturation = 1,
    seed = 12,
    tone = '#7fb83c',
    corners = 'trees',
    hasStripes = false,
} = {}) {
    const chance = random(seed),
        paint = lighting({ time, hue, saturation }),
        green = paint(tone);
    const tufts = Array.from({ length: 420 }, () => {
        const [x, y] = [chance.between(0, 1280), chance.between(0, 960)];
        return `M${x} ${y}q1 -7 -3 -11M${x + 1} ${y}q0 -8 3 -12`;
    });
    return [
        fullRect(linearAt(0, 0, 1280, 960, lighter(green, 0.22), green, darker(green, 0.12))),
        hasStripes
            ? Array.from({ length: 8 }, (_, i) =>
                  rect(i * 160, 0, 80, 960, 0, lighter(green, 0.4), { opacity: 0.16 }),
              )
            : '',
        line(tufts.slice(0, 210).join(''), darker(green, 0.4), 2.2, { opacity: 0.3 }),
        line(tufts.slice(210).join(''), lighter(green, 0.5), 2.2, { opacity: 0.35 }),
        glow(430, 330, 720, paint.sun, 0.42),
        corners === 'trees' ? CORNER_BUSHES.map(([x, y, size]) => bush(x, y, size, green, chance)) : '',
        vignette(0.3),
    ];
}

// Square flagstones `side` wide with the sun on them. `second` is the tone of every other flagstone.
export function paving({
    time = 'day',
    hue = 0,
    saturation = 1,
    seed = 5,
    tone = '#d9c9a8',
    second = tone,
    side = 120,
    joint = 5,
} = {}) {
    const chance = random(seed),
        paint = lighting({ time, hue, saturation }),
        tones = [tone, second].map(paint);
    const flagstones = [];
    for (let y = 0; y < 960; y += side)
        for (let x = 0; x < 1280; x += side) {
            const slabColour = mix(
                tones[(x / side + y / side) % 2],
                chance() < 0.5 ? '#ffffff' : SHADE,
                chance.between(0, 0.07),
            );
            flagstones.push(
                rect(x + joint / 2, y + joint / 2, side - joint, side - joint, joint * 1.4, slabColour),
                line(
                    `M${x + joint} ${y + side - joint * 1.5}V${y + joint}H${x + side - joint * 1.5}`,
                    lighter(slabColour, 0.6),
                    2,
                    { opacity: 0.6 },
                ),
            );
        }
    return [
        fullRect(darker(mix(...tones, 0.5), 0.4)),
        flagstones,
        glow(420, 330, 760, paint.sun, 0.5),
        vignette(0.44),
    ];
}
