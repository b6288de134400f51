// Brushes for pictures with depth and one light, which comes from the upper left: leaves, grass, water, shadows.

import {
    at,
    clipped,
    crown,
    darker,
    entryOf,
    faded,
    filtered,
    lighter,
    line,
    linearAt,
    mix,
    path,
    place,
    radialAt,
    recoloured,
    rect,
    scene,
} from '#workshop';

// A place of the workshop (1280 x 960) as the ground of a picture, `cut` units of it above the upper edge.
export const land = (cut, ...content) => place({ scale: 0.75, y: -cut }, content);

// Land that rises and falls along the points [x, y]. `rows` draws what is planted on it, `sun` says where it shines.
export function hill(points, light, dark, { rows = 0, sun } = {}) {
    const edge = points
        .map(([x, y], i) => {
            const [px, py] = points[i - 1] ?? [],
                half = (x - px) / 2;
            return i ? `C${px + half} ${py} ${x - half} ${y} ${x} ${y}` : `M${x} ${y}`;
        })
        .join('');
    const top = Math.min(...points.map(([, y]) => y)),
        land = `${edge}V640H0z`;
    const row = i =>
        line(edge, i % 2 ? lighter(light, 0.35) : darker(dark, 0.1), 2 + i * 0.35, {
            opacity: 0.3,
            'stroke-dasharray': `${4 + i} ${3 + i * 0.5}`,
        });
    return [
        path(land, linearAt(0, top, 0, top + 170, light, mix(light, dark, 0.6), dark)),
        clipped(
            path(land, '#000'),
            Array.from({ length: rows }, (_, i) => at(0, 7 + i * 7 + i * i * 0.7, row(i))),
            sun ? rect(0, top, 960, 640 - top, 0, radialAt(sun, top, 420, '#fff0c0b0', '#fff0c000')) : '',
        ),
        line(edge, lighter(light, 0.6), 2, { opacity: 0.6 }),
    ];
}

// So many strokes in one path; `draw` gets their number.
export const strokes = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('');

// A stroke's numbers, as short as they may be: stroke`M${x} ${y}l${dx} ${dy}`.
const stroke = (text, ...numbers) => String.raw({ raw: text }, ...numbers.map(number => +number.toFixed(1)));

// A bush or the crown of a tree about (x, y), as far as rx and ry. Its colours go from the shade to the light; the last
// may be that of blossoms.
export const leaves = (chance, [x, y, rx, ry], size, shade, ...colours) => [
    place({ x, y, scale: [rx / 112, ry / 104] }, path(crown(chance), shade)),
    [shade, ...colours].map((colour, i) => {
        const lift = (0.36 * i) / colours.length;
        const leaf = () => {
            const angle = chance.between(0, 6.28),
                far = i ? chance() ** 0.6 * (1 - lift) : chance.between(0.85, 1.05),
                [px, py] = [Math.cos(angle) * far - lift * 0.5, Math.sin(angle) * far - lift * 0.8],
                [dx, dy] = [size * chance.between(-0.7, 0.7), size * chance.between(0.1, 0.6)];
            return stroke`M${x + px * rx} ${y + py * ry}l${dx} ${dy}`;
        };
        return line(strokes(((rx * ry) / size ** 2) * 2.4 * (1 - lift), leaf), colour, size * 0.55);
    }),
];

// Grass between two heights, the nearer the higher: `low` to `high` units. Its colours take turns.
export const meadow = (chance, [top, bottom], [low, high], ...colours) =>
    Array.from({ length: 12 }, (_, row) => {
        const near = row / 11,
            size = low + (high - low) * near;
        const blade = () => {
            const [x, y] = [chance.between(-10, 970), near + chance.between(-0.06, 0.06)],
                lean = size * chance.between(-0.4, 0.6);
            return stroke`M${x} ${top + (bottom - top) * y}q${size * 0.1} ${-size * 0.6} ${lean} ${-size}`;
        };
        return line(strokes(1500 / size, blade), colours[row % colours.length], 1 + size * 0.05);
    });

// What stands in water that begins at height `y`, or beyond it: below that nothing is seen of it but its mirror image,
// which ripples break.
export const mirroredInWater = (y, ...content) => {
    const above = clipped(rect(-100, -100, 1160, y + 100, 0, '#000'), content);
    return [
        filtered(
            '<feTurbulence type="fractalNoise" baseFrequency=".006 .07" numOctaves="2" result="n"/>' +
                '<feDisplacementMap in="SourceGraphic" in2="n" scale="24" xChannelSelector="R" yChannelSelector="G"/>',
            0.1,
            faded(0.6, place({ about: [0, y], scale: [1, -1] }, above)),
        ),
        above,
    ];
};

// Figures as in scene(), each with the long shadow that a low sun throws towards us.
export const sunlit = (text, options) =>
    text.split(',').map(entry => {
        const { x, y, size } = entryOf(entry),
            figure = scene(entry, options);
        const shape = recoloured('0 0 0 0 .12 0 0 0 0 .08 0 0 0 0 .25 0 0 0 .45 0', figure);
        return [place({ about: [x, y - size * 0.05], scale: [1, -0.4], skew: 50 }, shape), figure];
    });

// A whole picture as if painted by hand: no edge is quite straight, and the strokes of the brush can be seen.
export const painted = (...content) =>
    filtered(
        '<feTurbulence type="fractalNoise" baseFrequency=".05 .07" numOctaves="2" result="n"/>' +
            '<feDisplacementMap in="SourceGraphic" in2="n" scale="5" xChannelSelector="R" yChannelSelector="G"/>' +
            '<feComposite in2="SourceGraphic" result="p"/>' + // nothing comes from beyond the picture's edge
            '<feTurbulence type="fractalNoise" baseFrequency=".04 .1" numOctaves="3" seed="4"/>' +
            `<feColorMatrix values="${'.5 0 0 0 .25 '.repeat(3)}0 0 0 0 1"/><feBlend in2="p" mode="soft-light"/>`,
        0,
        content,
    );
