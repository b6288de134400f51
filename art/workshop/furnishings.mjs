// Furnishings of a room: lamps, shelves, windows, pennants and candle flames.

import { darker, lighter, tonesOf } from './colours.mjs';
import { clipped, disc, down, halo, line, linearAt, oval, path, rect, shadowed, slant } from './svg.mjs';

// A lamp on its cord, `width` wide; (x, y) is the middle of its lower edge. The shade's colours go from left to right.
export const hangingLamp = (x, y, width, ...colours) => {
    const halfWidth = width / 2,
        top = y - width * 0.48;
    return [
        line(`M${x} 0V${top}`, '#1c1020', 5),
        path(
            `M${x - halfWidth} ${y}Q${x - halfWidth * 0.9} ${top + 2} ${x} ${top}Q${x + halfWidth * 0.9} ${top + 2} ${x + halfWidth} ${y}z`,
            linearAt(x - halfWidth, 0, x + halfWidth, 0, ...colours),
        ),
        oval(x, y, halfWidth * 0.95, width * 0.08, '#fff3c0'),
    ];
};

// A board on the wall, its upper edge at `y`. Let `things` reach a little lower: the board hides their feet.
export const wallShelf = (x, y, width, things, tone = '#cc8648') => [
    things,
    shadowed({ x: 6, y: 12, blur: 6, alpha: 0.5 }, rect(x, y, width, 18, 4, down(...tonesOf(tone)))),
];

// A window of four panes with its sill, and the `view` behind them. (x, y) is the panes' upper left corner.
export const windowPanes = (x, y, width, height, tone, ...view) => {
    const barWidth = width * 0.055;
    return [
        rect(x - 14, y - 14, width + 28, height + 28, 10, slant(lighter(tone, 0.4), darker(tone, 0.15))),
        clipped(rect(x, y, width, height, 5, '#000'), view),
        rect(x + (width - barWidth) / 2, y, barWidth, height, 0, tone),
        rect(x, y + (height - barWidth) / 2, width, barWidth, 0, tone),
        rect(x - 28, y + height + 12, width + 56, 20, 5, down(lighter(tone, 0.4), darker(tone, 0.15))),
    ];
};

// A cord that sags by `sag` units. Returns a function that turns a share of the way, 0 to 1, into a point.
export const onCord =
    ([x1, y1], [x2, y2], sag) =>
    share => [x1 + (x2 - x1) * share, y1 + (y2 - y1) * share + sag * 4 * share * (1 - share)];

// Pennants on a sagging cord, each `height` units high; their colours take turns.
export const pennants = (from, to, sag, { count, height, colours, first = 0 }) => {
    const at = onCord(from, to, sag),
        [midX, midY] = at(0.5);
    return [
        Array.from({ length: count }, (_, i) => {
            const [ax, ay] = at((i + 0.1) / count),
                [bx, by] = at((i + 0.9) / count),
                colour = colours[(i + first) % colours.length];
            return path(
                `M${ax} ${ay}L${bx} ${by}L${(ax + bx) / 2} ${(ay + by) / 2 + height}z`,
                linearAt(ax, ay, bx, by + height, ...tonesOf(colour, 0.25, 0.35)),
            );
        }),
        line(`M${from}Q${midX} ${midY + sag} ${to}`, '#fffbe8', 4.5),
    ];
};

// The flame of a candle whose wick is at (x, y), and its light, which reaches `r` units far.
export const candleFlame = (x, y, r) => [
    disc(x, y - 23, r, halo('#fff0b8c8', '#ffb04c60 34%', '#ff9a3a00')),
    path(`M${x} ${y - 54}q17 29 10 44q-10 13 -20 0q-7 -15 10 -44z`, '#ffa82a'),
    path(`M${x} ${y - 36}q9 15 5 24q-5 7 -10 0q-4 -9 5 -24z`, '#fffbe0'),
];
