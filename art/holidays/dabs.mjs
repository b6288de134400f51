// Dabs of a full brush, for pictures that are to look like oils. Colours are a text, from the shade to the light, which
// comes from the upper left: '#5a1430 #b8202c #ffd080'. So are the spots of what is drawn several times: 'x y rx ry, ...'.

import { group, lighter, line, linearAt, mix, oval, path, place, radialAt, rect, table } from '#workshop';

// A colour of the list, or one between two of them: 0 is the first, 1 the last.
export function tone(colours, light) {
    const list = colours.split(' '),
        at = Math.max(0, Math.min(0.999, light)) * (list.length - 1),
        first = Math.floor(at);
    return mix(list[first], list[first + 1], at - first);
}

const short = number => +number.toFixed(1);

// So many dabs of a length and a width. `dab` gets how far they have come, from 0 to 1, and answers [x, y, angle, light]
// and, where they aren't all as large, a scale. No two have quite the same colour.
export const dabs = (chance, count, [length, width], colours, dab) =>
    group(
        { fill: 'none', 'stroke-linecap': 'round' },
        Array.from({ length: count }, (_, i) => {
            const [x, y, angle, light, scale = 1] = dab(i / count),
                [dx, dy] = [Math.cos(angle) * length * scale, Math.sin(angle) * length * scale];
            return path(`M${short(x - dx / 2)} ${short(y - dy / 2)}l${short(dx)} ${short(dy)}`, 'none', {
                stroke: tone(colours, light + chance.between(-0.07, 0.07)),
                'stroke-width': short(width * scale),
            });
        }),
    );

// Somewhere within a circle of radius 1.
function within(chance) {
    const [angle, far] = [chance() * 6.28, chance() ** 0.5];
    return [Math.cos(angle) * far, Math.sin(angle) * far];
}

// The sky down to a height, brightest about (x, y); its light reaches so far. Long thin clouds lie across it.
export const sky = (chance, low, [x, y, reach], colours) => [
    rect(-20, -20, 1000, low + 20, 0, radialAt(x, y, reach, ...colours.split(' ').reverse())),
    dabs(chance, low * 3.8, [34, 9], colours, () => {
        const [dx, dy] = [chance.between(-20, 980), chance.between(0, low)],
            cloud = Math.sin(dx / 70 + Math.sin(dy / 24) * 1.4) * Math.sin(dy / 19 + dx / 160),
            light = 1.05 - Math.hypot(dx - x, (dy - y) * 1.5) / reach + cloud * 0.13;
        return [dx, dy, chance.between(-0.25, 0.05), light];
    }),
];

// What billows about each spot: a tree's crown, blossoms, a cloud. Clumps in front cover those behind.
export const billows = (chance, spots, size, colours) =>
    table(spots).map(([x, y, rx, ry]) => {
        const clumps = Array.from({ length: 11 }, () => within(chance)).sort((a, b) => a[1] - b[1]);
        return dabs(chance, ((rx * ry) / size ** 2) * 11, [size * 0.8, size * 0.6], colours, done => {
            const [cx, cy] = clumps[Math.floor(done * clumps.length)],
                [dx, dy] = within(chance),
                [px, py] = [cx * 0.66 + dx * 0.4, cy * 0.66 + dy * 0.4],
                light = 0.5 - dx * 0.24 - dy * 0.34 - cx * 0.1 - cy * 0.15;
            return [x + px * rx, y + py * ry, chance() * 3.14, light];
        });
    });

// What is round at each spot; a fifth number turns it. A fruit, a loaf, the flank of an animal.
export const solids = (chance, spots, size, colours) =>
    table(spots).map(([x, y, rx, ry = rx, turn = 0]) => {
        const [cos, sin] = [Math.cos(turn / 57.3), Math.sin(turn / 57.3)];
        return [
            place({ x, y, turn }, oval(0, 0, rx, ry, tone(colours, 0.36))),
            dabs(chance, ((rx * ry) / size ** 2) * 11 + 8, [size, size / 2], colours, () => {
                const [dx, dy] = within(chance),
                    [px, py] = [dx * rx * cos - dy * ry * sin, dx * rx * sin + dy * ry * cos],
                    light = 0.46 - (dx * cos - dy * sin) * 0.34 - (dx * sin + dy * cos) * 0.42;
                return [x + px, y + py, turn / 57.3 + Math.atan2(dx * ry, -dy * rx), light];
            }),
        ];
    });

// A petal or a blade that grows from (x, y), coloured from its root to its tip.
export function petal([x, y, turn, length, width], colours) {
    const list = colours.split(' ');
    return place(
        { x, y, turn, scale: [length / 100, width / 100] },
        path('M0 0C20 -50 62 -62 100 0C62 62 20 50 0 0z', linearAt(0, 0, 100, 0, ...list)),
        line('M22 -14Q50 -32 80 -8', lighter(list.at(-1), 0.5), 14, { opacity: 0.45 }),
        line('M0 0Q34 24 72 12M0 0Q30 -8 56 -4', list[0], 9, { opacity: 0.45 }),
    );
}

// A broad leaf that grows from (x, y).
export function leaf(chance, [x, y, turn, length], colours) {
    const light = chance.between(0.4, 0.6);
    return place(
        { x, y, turn, scale: length / 100 },
        path('M0 0C12 -42 60 -46 98 0C60 46 12 42 0 0z', tone(colours, light - 0.2)),
        dabs(chance, 50, [36, 8], colours, done => {
            const side = Math.round(done * 50) % 2 ? 1 : -1,
                out = Math.sin(3.14 * done ** 0.7);
            return [done * 84 + out * 12, side * (2.5 + out * 18), side * 0.9, light - side * 0.16, out];
        }),
        line('M-6 0Q50 6 98 0', tone(colours, light + 0.25), 2),
    );
}
