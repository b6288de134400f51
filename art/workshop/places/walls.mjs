// Backgrounds with something close behind the board: walls of all kinds, and a cave. All take `hue` and `saturation`,
// walls also `time`; by night a lamp burns.

import { darker, lighter, mix, muted } from '../colours.mjs';
import {
    SHADE,
    blurred,
    disc,
    halo,
    line,
    linearAt,
    path,
    place,
    radial,
    random,
    rect,
    table,
} from '../svg.mjs';
import { downAt, glow, indoors, lighting, vignette, sunPatch, fullRect } from './daylight.mjs';

// Rows of stones, `width` x `height` units each; every second row is shifted by half a stone.
function masonry(tone, chance, { width, height, joint }) {
    const stones = [];
    for (let row = 0; row * height < 960; ++row)
        for (let x = (row % 2) * -width * 0.5; x < 1280; x += width) {
            const stoneColour = mix(tone, chance() < 0.5 ? '#ffffff' : SHADE, chance.between(0, 0.1)),
                y = row * height;
            stones.push(
                rect(x + joint / 2, y + joint / 2, width - joint, height - joint, joint, stoneColour),
                rect(x + joint, y + joint, width - joint * 2, 2, 1, lighter(stoneColour, 0.6), {
                    opacity: 0.5,
                }),
            );
        }
    return [fullRect(darker(tone, 0.4)), stones];
}
// Boards or round logs, one above the other.
function timber(tone, chance, { height, isRound }) {
    return Array.from({ length: Math.ceil(960 / height) }, (_, i) => {
        const y = i * height,
            boardColour = mix(tone, chance() < 0.5 ? '#ffffff' : SHADE, chance.between(0, 0.08));
        const grain = Array.from({ length: 7 }, () => {
            const [x, grainY, length] = [
                chance.between(-80, 1200),
                y + chance.between(0.15, 0.85) * height,
                chance.between(80, 360),
            ];
            return `M${x} ${grainY}q${length / 2} ${chance.between(-5, 5)} ${length} 0`;
        });
        return [
            rect(
                0,
                y,
                1280,
                height,
                0,
                isRound
                    ? downAt(
                          y,
                          y + height,
                          boardColour,
                          `${lighter(boardColour, 0.25)} 26%`,
                          boardColour,
                          darker(boardColour, 0.5),
                      )
                    : boardColour,
            ),
            line(grain.join(''), darker(boardColour, 0.4), 2.4, { opacity: 0.24 }),
            rect(0, y, 1280, 3, 0, mix(boardColour, '#3a1c08', 0.5)), // brown, since the blue of SHADE would look cold on wood
            rect(0, y + 3, 1280, 2, 0, '#ffffff', { opacity: 0.16 }),
        ];
    });
}
const WALL_KINDS = {
    bricks: (tone, chance) => masonry(tone, chance, { width: 96, height: 42, joint: 5 }),
    tiles: (tone, chance) => masonry(tone, chance, { width: 80, height: 80, joint: 4 }),
    boards: (tone, chance) => timber(tone, chance, { height: 80 }),
    logs: (tone, chance) => timber(tone, chance, { height: 96, isRound: true }),
};

// A bare wall of 'bricks', 'tiles', 'boards' or 'logs' in the colour `tone`. By day a window's light lies on it; `sun`
// replaces the light's usual colour, where that would look grey.
export function wall({ of, tone, time = 'day', sun, hue = 0, saturation = 1, seed = 3 }) {
    const paint = lighting({ time: indoors(time), hue, saturation }),
        light = sun ?? paint.sun;
    return [
        WALL_KINDS[of](paint(tone), random(seed)),
        time === 'night'
            ? glow(560, 300, 820, light, 0.6)
            : [glow(380, 320, 900, light, 0.3), sunPatch(light)],
        vignette(time === 'night' ? 0.75 : 0.45),
    ];
}

// A pointed crystal, about 100 high, with its root at (0, 0).
export const crystal = colour => [
    path('M-18 0L-22 -70L0 -104L4 0z', lighter(colour, 0.7)),
    path('M4 0L0 -104L22 -66L18 0z', mix(colour, SHADE, 0.25)),
    path('M-8 0L-9 -72L0 -104L4 0z', colour),
];

// Three shining crystals that grow from one point. In the upper part of a picture they hang.
export const crystalCluster = (x, y, size, colour) => {
    const rootTurn = y < 300 ? 180 : x < 640 ? 16 : -16;
    return [-34, 30, 0].map((lean, k) =>
        place(
            { x: x + lean * 0.5, y, turn: rootTurn + lean, scale: (size * (k === 2 ? 1 : 0.66)) / 100 },
            disc(0, -50, 120, halo(`${colour}70`, `${colour}00`)),
            crystal(colour),
        ),
    );
};

// Rock all round, and crystals that give the light; `clusters` lists them: "x y size, ...".
export function cave({
    hue = 0,
    saturation = 1,
    seed = 5,
    tone = '#7c2430',
    crystals = '#5fe3f0',
    clusters = '110 800 150, 60 560 90, 250 890 100, 1180 820 170, 1240 540 100, 1030 900 90, 1150 150 80, 120 190 70',
} = {}) {
    const chance = random(seed),
        paint = lighting({ hue, saturation }),
        [rock, light] = [tone, crystals].map(paint),
        shine = muted(lighter(rock, 0.3), 1.7);
    const ring = (near, colour) => {
        const points = Array.from({ length: 26 }, (_, i) => {
            const angle = (i / 26) * 2 * Math.PI,
                r = near * chance.between(0.9, 1.12);
            return `${i ? 'L' : 'M'}${(640 + Math.cos(angle) * 640 * r).toFixed(0)} ${(470 + Math.sin(angle) * 400 * r).toFixed(0)}`;
        });
        return path(
            `M-9 -9H1289V969H-9z${points.join('')}z`,
            linearAt(0, 0, 1280, 960, lighter(colour, 0.16), colour, darker(colour, 0.3)),
            { 'fill-rule': 'evenodd' },
        );
    };
    return [
        fullRect(radial(0.5, 0.46, 0.6, shine, `${rock} 60%`, darker(rock, 0.4))),
        blurred(4, ring(0.6, mix(rock, lighter(rock, 0.2), 0.5))),
        glow(560, 420, 480, lighter(shine, 0.3), 0.3),
        blurred(1.5, ring(0.9, darker(rock, 0.16))),
        ring(1.1, mix(rock, '#3a0830', 0.5)),
        fullRect(radial(0.44, 0.42, 0.78, '#2c083000 42%', '#2c083099')),
        clusters ? table(clusters).map(([x, y, size]) => crystalCluster(x, y, size, light)) : '',
    ];
}
