// Brushes for fur, cloth, wood and walls: each stroke is as bright as the light from the upper left makes its place.

import { line, linearAt, mix, oval, path, place, table } from '#workshop';

const TONES = 20;
const toneAt = (colours, light) => {
    const place = Math.min(0.999, Math.max(0, light)) * (colours.length - 1),
        below = Math.floor(place);
    return mix(colours[below], colours[below + 1], place - below);
};

// `draw` gives each stroke as [x, y, dx, dy, light], whose light runs from 0 to 1 along the colours. Bright strokes lie
// over dark ones, and a second coat mixes them.
export const brushed = (count, width, colours, draw) =>
    [1, 2].map(() => {
        const drawn = Array.from({ length: TONES }, () => '');
        for (let i = 0; i < count / 2; i++) {
            const [x, y, dx, dy, light] = draw(),
                tone = Math.min(TONES - 1, Math.max(0, Math.floor(light * TONES)));
            drawn[tone] += `M${x.toFixed(1)} ${y.toFixed(1)}l${dx.toFixed(1)} ${dy.toFixed(1)}`;
        }
        return drawn.map((d, i) => d && line(d, toneAt(colours, i / (TONES - 1)), width));
    });

// A random place in a round thing: its direction from the middle, and how far out it is, from 0 to 1.
export const inRound = chance => [chance.between(0, 6.283), Math.sqrt(chance())];

// Furry balls, each as 'x y rx ry' and by how many degrees it is turned; their hairs are `size` long.
export const fur = (chance, balls, size, colours) =>
    table(balls).map(([x, y, rx, ry, turn = 0]) => {
        const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
        const hair = () => {
            const [angle, far] = inRound(chance),
                [u, v] = [Math.cos(angle) * far, Math.sin(angle) * far],
                [nx, ny] = [u * cos - v * sin, u * sin + v * cos],
                light = -0.5 * nx - 0.62 * ny + 0.6 * Math.sqrt(1 - far * far);
            return [
                x + u * rx * cos - v * ry * sin,
                y + u * rx * sin + v * ry * cos,
                size * (nx * 0.7 + chance.between(-0.35, 0.35)),
                size * (ny * 0.5 + chance.between(0.2, 0.7)),
                0.16 + light * 0.8 + chance.between(-0.13, 0.13),
            ];
        };
        return [
            place({ x, y, turn }, oval(0, 0, rx, ry, toneAt(colours, 0.4))),
            brushed((rx * ry * 26) / size ** 2, size * 0.3, colours, hair),
        ];
    });

// A surface between four corners. Its strokes, `size` long, run from the first corner towards the second, in so many rows
// if it is of bricks, tiles or boards. `light` says how bright it is so far along them and across, each from 0 to 1.
export function surface(
    chance,
    [ax, ay, bx, by, cx, cy, dx, dy],
    size,
    colours,
    { rows, rough = 0.1, light = (along, across) => 0.9 - 0.35 * (along + across) } = {},
) {
    const area = Math.abs((cx - ax) * (dy - by) - (dx - bx) * (cy - ay)) / 2;
    const stroke = () => {
        const part = chance.between(0.02, 0.98),
            across = rows ? (Math.floor(part * rows) + 0.5) / rows : part,
            [x, y] = [ax + (dx - ax) * across, ay + (dy - ay) * across],
            [wayX, wayY] = [bx + (cx - bx) * across - x, by + (cy - by) * across - y],
            reach = Math.min(1, size / (Math.hypot(wayX, wayY) + 1)),
            along = chance() * (1 - reach),
            tone = light(along, across) + chance.between(-rough, rough);
        return [x + wayX * along, y + wayY * along, wayX * reach, wayY * reach, tone];
    };
    const ground = [0, 0.5, 1].map(part => toneAt(colours, light(part, part) - (rows ? 0.25 : 0)));
    return [
        path(`M${ax} ${ay}L${bx} ${by}L${cx} ${cy}L${dx} ${dy}z`, linearAt(ax, ay, cx, cy, ...ground)),
        brushed((area * (rows ? 5 : 9)) / size ** 2, size * 0.34, colours, stroke),
    ];
}

// The same of a rectangle, whose strokes run to the right.
export const board = (chance, [x, y, width, height], ...look) =>
    surface(chance, [x, y, x + width, y, x + width, y + height, x, y + height], ...look);
