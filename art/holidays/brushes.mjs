// Brushes for oil paintings, which are all lit from the upper left.
//
// The colours of a shape are one text, from dark to light: '#5a1430 #b8202c #ffd080'. So are its places: 'x y, x y'.
// Each shape seeds its own random numbers, so that changing one shape leaves the others as they are.

import {
    clipped,
    disc,
    faded,
    filtered,
    group,
    halo,
    hash,
    linearAt,
    mix,
    oval,
    path,
    place,
    radialAt,
    random,
    rect,
    reuse,
    table,
} from '#workshop';

// The colour at a brightness from 0 to 1.
export function tone(colours, light) {
    const shades = colours.split(' '),
        position = Math.max(0, Math.min(0.999, light)) * (shades.length - 1),
        i = Math.floor(position);
    return mix(shades[i], shades[i + 1] ?? shades[i], position - i);
}

// The shades of one colour, from dark to light.
export const shadesOf = colour =>
    `${mix(colour, '#2a1040', 0.72)} ${mix(colour, '#90406a', 0.4)} ${colour} ${mix(colour, '#fff0b8', 0.6)}`;

// The brightness of a surface by how far it faces to the right and downwards, each from -1 to 1.
export const lightOn = (right, down) =>
    0.34 - 0.46 * right - 0.42 * down + 0.24 * Math.sqrt(Math.max(0, 1 - right ** 2 - down ** 2));

const randomFor = (...thing) => random(parseInt(hash(thing.join()).slice(0, 8), 16));
const rounded = number => +number.toFixed(1);

// `count` dabs of [length, width], the later ones on top. `dab` gets a random source and the progress from 0 to 1, and
// returns [x, y, angle, light] or [x, y, angle, light, scale].
export function dabs(count, [length, width], colours, dab) {
    const chance = randomFor(count, length, width, colours);
    const draw = (_, i) => {
        const [x, y, angle, light, scale = 1] = dab(chance, i / count),
            [dx, dy] = [Math.cos(angle) * length * scale, Math.sin(angle) * length * scale];
        return path(`M${rounded(x - dx / 2)} ${rounded(y - dy / 2)}l${rounded(dx)} ${rounded(dy)}`, 'none', {
            stroke: tone(colours, light + chance.between(-0.05, 0.05)),
            'stroke-width': rounded(width * scale),
        });
    };
    return group({ 'stroke-linecap': 'round' }, Array.from({ length: count }, draw));
}

// Joins `count` strokes to one path; `draw` returns the stroke for an index.
export const strokes = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('');

// Dabs all over a box 'left top width height'. `styleAt` returns the [angle, light] or [angle, light, scale]
// of the dab at (x, y).
export function dabsOver(box, count, size, colours, styleAt) {
    const [[left, top, width, height]] = table(box);
    return dabs(count, size, colours, chance => {
        const [x, y] = [left + chance() * width, top + chance() * height];
        return [x, y, ...styleAt(x, y, chance)];
    });
}

// The sky down to y = `bottom`, with long thin clouds and a sun of the radius `r`. The last of the colours
// are those around the sun.
export const sky = (bottom, [sunX, sunY, r], colours) => [
    rect(-20, -20, 1000, bottom + 20, 0, radialAt(sunX, sunY, 620, ...colours.split(' ').reverse())),
    dabsOver(`-20 0 1000 ${bottom}`, bottom * 6, [38, 9], colours, (x, y) => {
        const cloud = Math.sin(y * 0.075 + Math.sin(x * 0.008 + 1) * 1.6) * Math.sin(x * 0.013 + y * 0.03),
            distance = Math.hypot((x - sunX) * 0.75, (y - sunY) * 1.4);
        return [0.07, 1.04 - distance / 500 + cloud * 0.13 + (y / bottom) ** 4 * 0.2];
    }),
    disc(sunX, sunY, r * 4, halo('#fff6d0c0', '#ffe09050 45%', '#ffc07000')),
    disc(sunX, sunY, r, halo('#fffdec 84%', '#fff4c000')),
];

// The sun's glitter on water, in boxes 'left top width height' that grow towards us.
export const glitter = (boxes, colours) =>
    boxes
        .split(',')
        .map(box =>
            dabsOver(box, 45, [30, 2.8], colours, (x, y, chance) => [0, 0.8 + chance() * 0.2, 0.5 + y / 800]),
        );

// A random point within a circle of radius 1.
export function randomPointInCircle(chance) {
    const [angle, distance] = [chance() * 6.28, chance() ** 0.5];
    return [Math.cos(angle) * distance, Math.sin(angle) * distance];
}

// Something billowy around (x, y): a tree's crown, blossoms, a cloud. Clumps in front cover those behind.
function heap([x, y, rx, ry], colours, { size = 3.5 + Math.sqrt(rx * ry) / 12 }) {
    const chance = randomFor(x, y),
        clumps = Array.from({ length: 11 }, () => randomPointInCircle(chance)).sort((a, b) => a[1] - b[1]);
    const dab = (chance, progress) => {
        const [cx, cy] = clumps[Math.floor(progress * clumps.length)],
            [dx, dy] = randomPointInCircle(chance),
            light = 0.5 - dx * 0.2 - dy * 0.34 - cx * 0.1 - cy * 0.24;
        return [x + (cx * 0.66 + dx * 0.4) * rx, y + (cy * 0.66 + dy * 0.4) * ry, chance() * 3.14, light];
    };
    return [
        oval(x, y, rx * 0.62, ry * 0.6, tone(colours, 0.35)),
        dabs(((rx * ry) / size ** 2) * 11, [size * 0.5, size * 0.8], colours, dab),
    ];
}

// Something round with its middle at (x, y): a fruit, a loaf, an animal's flank.
function ball(
    [x, y, rx, ry = rx, turn = 0],
    colours,
    { size = 2.4 + Math.sqrt(rx * ry) / 11, isFurry = false },
) {
    const tilt = turn / 57.3;
    const dab = chance => {
        const [u, v] = randomPointInCircle(chance),
            right = u * Math.cos(tilt) - v * Math.sin(tilt),
            down = u * Math.sin(tilt) + v * Math.cos(tilt);
        const angle = isFurry
            ? Math.atan2(0.45 + down / 2, right * 0.7 + chance.between(-0.35, 0.35)) - tilt
            : Math.atan2(u * ry, -v * rx);
        return [u * rx, v * ry, angle, lightOn(right, down) + (isFurry ? chance.between(-0.12, 0.12) : 0)];
    };
    return place(
        { x, y, turn },
        oval(0, 0, rx, ry, tone(colours, 0.4)),
        dabs(
            ((rx * ry) / size ** 2) * (isFurry ? 26 : 11) + 8,
            [size, size * (isFurry ? 0.3 : 0.5)],
            colours,
            dab,
        ),
    );
}

// A smooth outline through `points`, as points about `step` units apart. A point given twice is a corner.
const outlineOf = (points, step) =>
    points.flatMap((from, i) => {
        const [before, to, after] = [-1, 1, 2].map(next => points.at((i + next) % points.length)),
            steps = Math.ceil(Math.hypot(to[0] - from[0], to[1] - from[1]) / step);
        const spline = (a, b, c, d, t) =>
            b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
        return Array.from({ length: steps }, (_, k) =>
            [0, 1].map(axis => spline(before[axis], from[axis], to[axis], after[axis], k / steps)),
        );
    });

const isInside = (outline, x, y) =>
    outline.reduce((inside, [ax, ay], i) => {
        const [bx, by] = outline.at(i - 1);
        return ay > y !== by > y && x < ax + ((bx - ax) * (y - ay)) / (by - ay) ? !inside : inside;
    }, false);

// Returns how far a body faces to the right and downwards at (x, y): most at the outline, not at all in the middle.
function leanAt(outline, x, y) {
    let [right, down, sum] = [0, 0, 0];
    outline.forEach(([ex, ey], i) => {
        const [px, py] = outline.at(i - 1),
            distance = Math.hypot(ex - x, ey - y) + 1.5,
            weight = Math.hypot(ex - px, ey - py) / distance ** 3;
        right += ((ex - x) / distance) * weight;
        down += ((ey - y) / distance) * weight;
        sum += weight;
    });
    return [right / sum, down / sum];
}

// A shape with a smooth outline through `points`. A thin shape needs a smaller `step`.
function body(points, colours, look, step = 9) {
    const outline = outlineOf(points, step),
        [left, right, top, bottom] = [0, 1].flatMap(axis =>
            [Math.min, Math.max].map(pick => pick(...outline.map(point => point[axis]))),
        ),
        cross = outline.reduce(
            (sum, [x, y], i) => sum + outline.at(i - 1)[0] * y - x * outline.at(i - 1)[1],
            0,
        ),
        area = Math.abs(cross) / 2;
    const { size = 3 + Math.sqrt(area) / 70, swell = 1, marks = () => 0, grain } = look;
    const dab = (chance, progress) => {
        const [x, y] = [left + chance() * (right - left), top + chance() * (bottom - top)];
        if (!isInside(outline, x, y)) return dab(chance, progress);
        const lean = leanAt(outline, x, y).map(value => value * swell),
            angle = (grain ?? Math.atan2(lean[0] + 0.05, -lean[1])) + chance.between(-0.2, 0.2);
        return [x, y, angle, lightOn(...lean) + marks(x, y), 1.6 - progress]; // broad dabs first
    };
    const shape = path(
        `M${outline.map(point => point.map(rounded).join(' ')).join('L')}z`,
        linearAt(left, top, right, bottom, ...[0.8, 0.5, 0.2].map(light => tone(colours, light))),
    );
    const length = size * (grain === undefined ? 1.4 : 3);
    return [shape, clipped(shape, dabs((area / size ** 2) * 2, [length, size], colours, dab))];
}

// A long shape, such as a neck or a mast, along points 'x y half-width'.
function limb(points, colours, look) {
    const side = direction =>
        points.map(([x, y, halfWidth], i) => {
            const [ax, ay] = points[Math.max(0, i - 1)],
                [bx, by] = points[Math.min(points.length - 1, i + 1)],
                reach = (direction * halfWidth) / Math.hypot(bx - ax, by - ay);
            return [x + (by - ay) * reach, y - (bx - ax) * reach];
        });
    return body([...side(1), ...side(-1).reverse()], colours, look, 3);
}

// A flat surface between four corners. Its dabs run from the first corner towards the second; with `rows`, they
// look like bricks, tiles or boards. `light(along, across)` returns the brightness at a point of the surface; both
// numbers go from 0 to 1.
function surface([a, b, c, d], colours, look) {
    const area = Math.abs((c[0] - a[0]) * (d[1] - b[1]) - (d[0] - b[0]) * (c[1] - a[1])) / 2,
        {
            size = 8 + Math.sqrt(area) / 20,
            rows,
            light = (along, across) => 0.9 - 0.35 * (along + across),
        } = look,
        between = (from, to, part) => from.map((value, axis) => value + (to[axis] - value) * part);
    const dab = chance => {
        const part = chance(),
            across = rows ? (Math.floor(part * rows) + 0.5) / rows : part,
            [from, to] = [between(a, d, across), between(b, c, across)],
            [dx, dy] = [to[0] - from[0], to[1] - from[1]],
            reach = Math.min(0.5, size / 2 / (Math.hypot(dx, dy) + 1)),
            along = reach + chance() * (1 - 2 * reach);
        return [...between(from, to, along), Math.atan2(dy, dx), light(along, across)];
    };
    const shades = [0, 0.5, 1].map(part => tone(colours, light(part, part) - (rows ? 0.25 : 0)));
    return [
        path(`M${[a, b, c, d].join('L')}z`, linearAt(...a, ...c, ...shades)),
        dabs((area * (rows ? 5 : 9)) / size ** 2, [size * 0.7, size * 0.34], colours, dab),
    ];
}

// The brushes by their names. Each is called with places (rows of numbers), colours and a look (see painter()).
const BRUSHES = {
    heap: (spots, ...rest) => spots.map(spot => heap(spot, ...rest)),
    ball: (spots, ...rest) => spots.map(spot => ball(spot, ...rest)),
    fur: (spots, colours, look) => spots.map(spot => ball(spot, colours, { ...look, isFurry: true })),
    body,
    limb,
    // A body with corners: a sail, a stone.
    block(points, colours, look) {
        const corners = points.flatMap(point => [point, point]);
        return body(corners, colours, { swell: 0.5, ...look });
    },
    // Fills the ground below a line through `points`, at least 110 deep.
    land(points, ...rest) {
        const bottom = Math.max(...points.map(([, y]) => y)) + 110,
            [[left], [right]] = [points[0], points.at(-1)],
            corners = [
                points.at(-1),
                [right, bottom],
                [right, bottom],
                [left, bottom],
                [left, bottom],
                points[0],
            ];
        return body([...points, ...corners], ...rest);
    },
    wall: surface,
    // An upright wall 'left top width height', whose dabs run to the right.
    board: (boxes, ...rest) =>
        boxes.map(([x, y, width, height]) => {
            const [right, bottom] = [x + width, y + height];
            return surface(table(`${x} ${y}, ${right} ${y}, ${right} ${bottom}, ${x} ${bottom}`), ...rest);
        }),
};

// Returns a function that paints with these colours. Each row of its text names a brush, a colour and places.
// Begin with what is farthest away:
//     const paint = painter({ wood: '#3f3040 #a87450 #ffe4b0' });
//     paint(`
//         limb wood 516 470 6, 512 300 5; 346 470 4, 342 240 3 // two masts
//         block #d8483a 338 424, 338 286, 288 226 // a sail
//     `)
// A colour may have a look: [colours, { ... }]. Every look may set the `size` of the dabs; by default, it fits the
// shape. The look of a wall may set `rows` and `light`. The look of a body may set `marks(x, y)`, which returns how
// much lighter a point is, `swell`, from 0 (flat) to 1 (round), and `grain`, an angle for all dabs.
export const painter = palette => text =>
    text
        .replace(/ *\/\/.*/g, '')
        .trim()
        .split(/\n\s*(?=[a-z])/)
        .map(row => {
            const [, brush, name, places] = row.match(/^(\w+) (#?\w+) ([-\d.e,;\s]+)$/) ?? [],
                [colours, look = {}] = [palette[name] ?? (name?.startsWith('#') && shadesOf(name))].flat();
            if (!BRUSHES[brush] || !colours) throw new Error(`cannot paint "${row}"`);
            return places.split(';').map(spots => BRUSHES[brush](table(spots), colours, look));
        });

// The same thing at several places, each as 'x y scale turn'. A scale below 0 mirrors it.
export const copies = (spots, ...thing) =>
    table(spots).map(([x, y, scale = 1, turn = 0]) =>
        place({ x, y, turn, scale: Math.abs(scale), mirror: scale < 0 }, thing),
    );

// Shows `content` down to the line at `y`, and its reflection below that line, as in water or on wet stones.
const mirroredBy =
    (alpha, filter) =>
    (y, ...content) => {
        const above = reuse(clipped(rect(-100, -100, 1160, y + 100, 0, '#000'), content)),
            below = place({ about: [0, y], scale: [1, -1] }, above);
        return [filtered(filter, 0.1, faded(alpha, below)), above];
    };
export const mirroredInWater = mirroredBy(
    0.6,
    '<feTurbulence type="fractalNoise" baseFrequency=".006 .07" numOctaves="2" result="n"/>' +
        '<feDisplacementMap in="SourceGraphic" in2="n" scale="24" xChannelSelector="R" yChannelSelector="G"/>',
);
export const mirroredOnWetStones = mirroredBy(0.9, '<feGaussianBlur stdDeviation="0 7"/>');

// Makes a whole picture look painted by hand: edges waver, and the strokes of the brush show.
export const painted = (...content) =>
    filtered(
        '<feTurbulence type="fractalNoise" baseFrequency=".05 .07" numOctaves="2" result="n"/>' +
            '<feDisplacementMap in="SourceGraphic" in2="n" scale="5" xChannelSelector="R" yChannelSelector="G"/>' +
            '<feComposite in2="SourceGraphic" result="p"/>' + // fills the gaps that shifting leaves at the edges
            '<feTurbulence type="fractalNoise" baseFrequency=".04 .1" numOctaves="2" seed="4"/>' +
            `<feColorMatrix values="${'.44 0 0 0 .28 '.repeat(3)}0 0 0 0 1"/><feBlend in2="p" mode="soft-light"/>`,
        0,
        content,
    );
