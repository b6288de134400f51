// The basics every recipe draws with. Shapes and groups are SVG text, so that they can be nested freely; gradients and
// filters are defined where they are used, and picture() adds their definitions.

import { createHash } from 'node:crypto';

export const SHADE = '#0b2438';
export const LIGHT = '#fffbe8';

const definitions = new Map();

export const hash = text => createHash('sha1').update(text).digest('hex').slice(0, 12);

// Stores a definition, such as a gradient, and returns the "url(#...)" that refers to it. `markup(id)` is its SVG text.
export function define(markup) {
    const id = 'd' + hash(markup('ID'));
    definitions.set(id, markup(id));
    return `url(#${id})`;
}

function definitionsOf(content, found = new Map()) {
    for (const [, id] of content.matchAll(/#(d[0-9a-f]{12})\b/g))
        if (definitions.has(id) && !found.has(id)) {
            found.set(id, '');
            definitionsOf(definitions.get(id), found);
            found.set(id, definitions.get(id));
        }
    return [...found.values()].join('');
}

// For something that one picture shows many times: insert the returned text at each place.
export const reuse = (...content) =>
    `<use xlink:href="${define(id => group({ id }, content)).slice(4, -1)}"/>`;

// A picture; its size is in units. Options: density (pixels per unit), edge: 'repeat' (it will be tiled or
// nine-sliced), alone: true (a lossless page of its own, for a picture whose pixels the game reads), painted: true (a
// page of its own, compressed more, since brush strokes hide the loss).
export function picture(width, height, content, options = {}) {
    const body = [content].flat(Infinity).join('');
    const drawn = body.replace(/;base64,[^"]*/g, ''); // a photo's data may contain "NaN" by chance
    const faultAt = drawn.search(/\b(undefined|NaN)\b/);
    if (faultAt >= 0)
        throw new Error(
            `a number or a part is missing in its drawing: ${drawn.slice(Math.max(0, faultAt - 60), faultAt + 40)}`,
        );
    return {
        width,
        height,
        ...options,
        svg:
            '<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ' +
            `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${definitionsOf(body)}</defs>${body}</svg>`,
    };
}

// All numbers of a series have equally many digits, so that the names sort in the right order.
const numbered = (name, number, digits) => `${name}_${String(number).padStart(digits, '0')}`;

// The frames of a clip: name_00, name_01 ... `makeFrame` gets the time, from 0 to just below 1, and the frame's number.
export const clip = (name, count, makeFrame, digits = Math.max(2, `${count - 1}`.length)) =>
    Object.fromEntries(
        Array.from({ length: count }, (_, i) => [
            numbered(name, i, digits),
            { ...makeFrame(i / count, i), clip: name },
        ]),
    );

// A sine wave of period 1: it is 0, 1, 0 and -1 at the times 0, 0.25, 0.5 and 0.75.
export const wave = time => Math.sin(time * 2 * Math.PI);

// One picture for each item: name_1, name_2 ... or name_01, name_02 ... if the last number has two digits.
export const series = (name, items, make, first = 1) =>
    Object.fromEntries(
        items.map((item, i) => [
            numbered(name, i + first, `${items.length - 1 + first}`.length),
            make(item, i),
        ]),
    );

// Gradients. A stop is a colour, "#ff8800"; an opacity, "#ff880080", and a place, "#ff8800 45%", are optional.
const stops = list =>
    list
        .map((stop, i) => {
            const [colour, place] = stop.split(' ');
            const opaqueColour = colour.slice(0, 7),
                alpha = colour.length === 9 ? parseInt(colour.slice(7), 16) / 255 : 1;
            return (
                `<stop offset="${place ?? (list.length > 1 ? i / (list.length - 1) : 0)}" stop-color="${opaqueColour}"` +
                (alpha < 1 ? ` stop-opacity="${+alpha.toFixed(3)}"/>` : '/>')
            );
        })
        .join('');
export const linear = (x1, y1, x2, y2, ...list) =>
    define(
        id =>
            `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops(list)}</linearGradient>`,
    );
export const down = (...list) => linear(0, 0, 0, 1, ...list);
export const across = (...list) => linear(0, 0, 1, 0, ...list);
export const slant = (...list) => linear(0.15, 0, 0.85, 1, ...list);
export const radial = (cx, cy, r, ...list) =>
    define(id => `<radialGradient id="${id}" cx="${cx}" cy="${cy}" r="${r}">${stops(list)}</radialGradient>`);
export const halo = (...list) => radial(0.5, 0.5, 0.5, ...list);
// Gradients in the picture's own units, for parts that share one light.
export const linearAt = (x1, y1, x2, y2, ...list) =>
    define(
        id =>
            `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" ` +
            `x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops(list)}</linearGradient>`,
    );
export const radialAt = (cx, cy, r, ...list) =>
    define(
        id =>
            `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${cx}" cy="${cy}" r="${r}">${stops(list)}</radialGradient>`,
    );

// Fits a gradient to the shape it fills, since librsvg misjudges the size of rotated shapes. A path in a rotated group
// needs a gradient in units (linearAt, radialAt).
function fitted(paint, x, y, width, height) {
    const gradient = definitions.get(paint.slice(5, -1));
    return !gradient || gradient.includes('userSpaceOnUse')
        ? paint
        : define(id =>
              gradient.replace(
                  /id="[^"]+"/,
                  `id="${id}" gradientUnits="userSpaceOnUse" gradientTransform="matrix(${width} 0 0 ${height} ${x} ${y})"`,
              ),
          );
}

// Shapes.
const attributeText = attributes =>
    Object.entries(attributes)
        .map(([name, value]) => ` ${name}="${value}"`)
        .join('');
export const rect = (x, y, width, height, corner, fill, attributes = {}) =>
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" fill="${fitted(fill, x, y, width, height)}"${attributeText(attributes)}/>`;
export const oval = (cx, cy, rx, ry, fill, attributes = {}) =>
    `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="${fitted(fill, cx - rx, cy - ry, 2 * rx, 2 * ry)}"${attributeText(attributes)}/>`;
export const disc = (cx, cy, r, fill, attributes) => oval(cx, cy, r, r, fill, attributes);
export const path = (d, fill, attributes = {}) =>
    `<path d="${d}" fill="${fill}"${attributeText(attributes)}/>`;
export const line = (d, colour, width, attributes = {}) =>
    path(d, 'none', {
        stroke: colour,
        'stroke-width': width,
        'stroke-linecap': 'round',
        'stroke-linejoin': 'round',
        ...attributes,
    });

// Round dots of one size. As a single path, even many of them are drawn quickly.
export const dots = (points, size, colour, attributes) =>
    line(points.map(([x, y]) => `M${+x.toFixed(1)} ${+y.toFixed(1)}h.01`).join(''), colour, size, attributes);

export const group = (attributes, ...content) =>
    `<g${attributeText(attributes)}>${content.flat(Infinity).join('')}</g>`;
export const faded = (opacity, ...content) => group({ opacity }, content);
export const clipped = (shape, ...content) =>
    group({ 'clip-path': define(id => `<clipPath id="${id}">${shape}</clipPath>`) }, content);
// Mirrors, scales, skews and rotates (in degrees) `content` about the point `about`, and then moves it by (x, y).
export function place(
    { x = 0, y = 0, turn = 0, scale = 1, mirror = false, about = [0, 0], skew = 0 },
    ...content
) {
    const [sx, sy] = [scale].flat().length === 2 ? scale : [scale, scale];
    return group(
        {
            transform:
                `translate(${x + about[0]} ${y + about[1]}) rotate(${turn}) skewX(${skew}) ` +
                `scale(${mirror ? -sx : sx} ${sy}) translate(${-about[0]} ${-about[1]})`,
        },
        content,
    );
}
export const at = (x, y, ...content) => place({ x, y }, content);
// Exchanges left and right of something `width` units wide.
export const mirrored = (width, ...content) => place({ mirror: true, about: [width / 2, 0] }, content);

// Extends a background from 1280 to 1680 units by its mirror images at both sides.
export function widened(height, ground) {
    const strip = (x, content) => place({ x }, clipped(rect(0, 0, 1280, height, 0, '#000'), content));
    const mirrorImage = mirrored(1280, ground);
    return [strip(200 - 1280, mirrorImage), strip(200 + 1280, mirrorImage), strip(200, ground)];
}

// A background that reaches 200 units beyond the stage at both sides, as far as long phones show. Only `ground` is
// mirrored there; `things` appear once, and may lie anywhere from x = -200 to 1480. Paint all light, too: the play
// screen adds none.
export function wideBackground(ground, ...things) {
    return picture(1680, 960, [widened(960, ground), place({ x: 200 }, things)], {
        density: 1.2,
        edge: 'repeat',
    });
}

// Filters. `region` is how far they reach beyond the content's edge, as a share of its size.
export const filter = (primitives, region = 0.3) =>
    define(
        id =>
            `<filter id="${id}" x="${-region}" y="${-region}" ` +
            `width="${1 + 2 * region}" height="${1 + 2 * region}" color-interpolation-filters="sRGB">${primitives}</filter>`,
    );
export const filtered = (primitives, region, ...content) =>
    group({ filter: filter(primitives, region) }, content);
export const blurred = (amount, ...content) =>
    filtered(`<feGaussianBlur stdDeviation="${amount}"/>`, 0.5, content);
export const recoloured = (matrix, ...content) =>
    filtered(`<feColorMatrix values="${matrix}"/>`, 0.05, content);
export const contentWithTurnedHue = (degrees, ...content) =>
    filtered(`<feColorMatrix type="hueRotate" values="${degrees}"/>`, 0.05, content);

// Adds the shadow that content throws on the surface it lies on.
export const shadowed = ({ x = 3, y = 5, blur = 4, alpha = 0.4, colour = SHADE }, ...content) =>
    filtered(
        `<feGaussianBlur in="SourceAlpha" stdDeviation="${blur}"/><feOffset dx="${x}" dy="${y}" result="s"/>` +
            `<feFlood flood-color="${colour}" flood-opacity="${alpha}"/><feComposite in2="s" operator="in"/>` +
            '<feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge>',
        0.4,
        content,
    );

export const footShadow = (cx, cy, rx, ry = rx * 0.18, alpha = 0.42) =>
    oval(cx, cy, rx * 1.15, ry * 1.5, halo(SHADE + 'ff', SHADE + 'd8 45%', SHADE + '00'), { opacity: alpha });

// Rows of numbers written as text: table('3 4, 5 6') is [[3, 4], [5, 6]].
export const table = text => text.split(',').map(row => row.trim().split(/\s+/).map(Number));

// A source of numbers that look random and are the same in every build.
export function random(seed) {
    let state = (seed * 2654435761) >>> 0 || 1;
    const next = () => {
        state = (state + 0x6d2b79f5) >>> 0;
        let mixed = Math.imul(state ^ (state >>> 15), state | 1);
        mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
        return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
    };
    const between = (low, high) => +(low + next() * (high - low)).toFixed(2);
    return Object.assign(next, { between, pick: list => list[Math.floor(next() * list.length)] });
}
