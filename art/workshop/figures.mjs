// Figures: drawings of the illustration set, recoloured, dressed and lit in our style.

import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import {
    LIGHT,
    clipped,
    filtered,
    footShadow,
    hash,
    contentWithTurnedHue,
    picture,
    place,
    rect,
} from './svg.mjs';

let loadedIllustrations;
const illustrations = () =>
    (loadedIllustrations ??= JSON.parse(
        readFileSync(createRequire(import.meta.url).resolve('@iconify-json/noto/icons.json')),
    ));

// Makes a drawing's ids unique, since one picture may hold several drawings.
const withUniqueIds = (svg, idPrefix) =>
    svg
        .replace(/\bid="/g, `id="n${idPrefix}`)
        .replace(/url\(#(?!d[0-9a-f]{12}\))/g, `url(#n${idPrefix}`)
        .replace(/href="#/g, `href="#n${idPrefix}`);

// A drawing of the illustration set, 128 x 128. `colours` replaces single colours: { '#4f3b37': '#b5582c' }.
export function drawing(name, colours = {}) {
    const { icons, aliases } = illustrations();
    let body = (icons[name] ?? icons[aliases?.[name]?.parent])?.body;
    if (!body) throw new Error(`there is no drawing named "${name}" in the illustration set`);
    body = withUniqueIds(body, hash(name + JSON.stringify(colours)));
    const newColours = Object.fromEntries(
        Object.entries(colours).map(([from, to]) => [from.toLowerCase(), to]),
    );
    return body.replace(
        /#[0-9a-f]{6}\b|#[0-9a-f]{3}\b/gi,
        colour => newColours[colour.toLowerCase()] ?? colour,
    );
}

// Throws for people without a skin tone: the illustration set draws them in signal yellow.
function refuseYellowSkin(name) {
    const variants = ['light', 'medium-light', 'medium', 'medium-dark', 'dark']
        .map(tone => `${name}-${tone}-skin-tone`)
        .filter(variant => illustrations().icons[variant]);
    if (variants.length && !name.includes('skin-tone'))
        throw new Error(`"${name}" has yellow skin; take one of ${variants.join(', ')}`);
}

// A matrix that multiplies the colours of a figure, to fit it into the light of a scene.
export const colourMatrix = (red, green, blue, lift = 0.01) =>
    `${red} 0 0 0 ${lift} 0 ${green} 0 0 ${lift} 0 0 ${blue} 0 ${lift} 0 0 0 1 0`;
export const WARM_MATRIX = colourMatrix(1.04, 0.96, 0.86);
// Options for palms on a sunny beach: a fuller green than in the illustration set.
export const SUNNY_PALM = {
    matrix: colourMatrix(1.02, 1, 0.92),
    light: 0.6,
    shade: '#1d4a5c',
    colours: {
        '#728137': '#4fa03c',
        '#bdcf47': '#a8d94a',
        '#a2672b': '#8d5527',
        '#c0711f': '#b06c32',
        '#dc8124': '#d9995a',
    },
};

// Afternoon light from the upper left: a narrow bright edge, and a wide shaded edge opposite. `size` is the
// size of the content. Rotate and mirror inside the lit group, or the light turns, too. `edge` below 1 makes
// both edges narrower, for large figures.
export function lit(
    { matrix = WARM_MATRIX, shade = '#3a3560', depth = 0.38, light = 0.75, size = 128, edge: width = 1 } = {},
    ...content
) {
    const unit = (size / 128) * width;
    const edge = (blur, dx, dy, colour, alpha, name) =>
        `<feGaussianBlur in="SourceAlpha" stdDeviation="${blur * unit}"/><feOffset dx="${dx * unit}" dy="${dy * unit}" result="o"/>` +
        '<feComposite in="SourceAlpha" in2="o" operator="out" result="e"/>' +
        `<feFlood flood-color="${colour}" flood-opacity="${alpha}"/><feComposite in2="e" operator="in" result="${name}"/>`;
    return filtered(
        `<feColorMatrix values="${matrix}" result="coat"/>${edge(2, 3, 4, LIGHT, light, 'light')}` +
            `${edge(7, -8, -10, shade, depth, 'shade')}` +
            '<feMerge><feMergeNode in="coat"/><feMergeNode in="shade"/><feMergeNode in="light"/></feMerge>',
        0.15,
        content,
    );
}

// A drawing of the illustration set, `size` units wide and high, its upper left corner at (x, y). Other options go to
// lit(). `mirror`, `turn` and `scale` work about the point `about`; a scale of [1.1, .9] squashes the drawing. `add` is
// drawn over it in its 128 x 128 units. `alter` gets the drawing's SVG text and returns it with changes.
export function figure(name, options = {}) {
    const {
        x = 0,
        y = 0,
        size = 128,
        colours,
        hue,
        mirror,
        turn,
        scale,
        about = [64, 64],
        add = '',
        alter = body => body,
        ...light
    } = options;
    refuseYellowSkin(name);
    const body = alter(drawing(name, colours));
    return place(
        { x, y, scale: size / 128 },
        lit(light, place({ mirror, turn, scale, about }, hue ? contentWithTurnedHue(hue, body) : body, add)),
    );
}

// Parses 'cow 110 420 150': a name, a place and a size. "~" before the name mirrors the drawing, "^" lets it hover; a
// fourth number rotates it, a fifth rotates its hue.
export function parseEntry(text) {
    const [marks, name, numbers] = text
            .trim()
            .match(/^([~^]*)(\S+)\s+(.*)$/)
            .slice(1),
        [x, y, size, turn = 0, hue = 0] = numbers.split(/\s+/).map(Number);
    return { name, x, y, size, turn, hue, mirror: marks.includes('~'), hovers: marks.includes('^') };
}

// A scene from one line: 'cow 110 420 150, ~pig 560 420 120, ^dove 210 70 80' shows a cow, 150 high, whose feet are at
// (110, 420), a pig that faces the other way, and a dove that hovers around (210, 70).
export const scene = (text, options = {}) =>
    text.split(',').map(entry => {
        const { name, x, y, size, turn, hue, mirror, hovers } = parseEntry(entry);
        return [
            hovers ? '' : footShadow(x, y - size * 0.04, size * 0.36, size * 0.07),
            figure(name, {
                x: x - size / 2,
                y: y - (hovers ? size / 2 : size),
                size,
                turn,
                hue,
                mirror,
                edge: Math.min(1, 128 / size),
                ...options,
            }),
        ];
    });

// A plain .svg file as a picture. An empty group in it may stand for a drawing of the illustration set, with
// some colours replaced: <g data-drawing="eagle" data-recolour="#4f3b37 #b5582c, #70534c #e08a4d"/>. On the
// root, data-edge="repeat" and data-density are the options of picture().
export function svgPicture(text) {
    const root = text.match(/<svg[^>]*>/)?.[0] ?? '';
    const option = name => root.match(new RegExp(`\\b${name}="([^"]+)"`))?.[1];
    const svg = withUniqueIds(text, hash(text)).replace(
        /<g data-drawing="([^"]+)"(?: data-recolour="([^"]+)")?\s*\/>/g,
        (_, name, pairs) =>
            `<g>${drawing(name, Object.fromEntries((pairs ?? '').split(',').map(pair => pair.trim().split(/\s+/))))}</g>`,
    );
    return {
        svg,
        width: +option('width'),
        height: +option('height'),
        ...(option('data-edge') && { edge: option('data-edge') }),
        ...(option('data-density') && { density: +option('data-density') }),
    };
}

// A .jpg file, two pixels per unit, as a picture with rounded corners like those of the home menu's tiles.
export function photo(file) {
    const sizeSegmentStart = file.indexOf(Buffer.from([0xff, 0xc0]));
    const [height, width] = [5, 7].map(place => file.readUInt16BE(sizeSegmentStart + place) / 2);
    const CORNER_RADIUS = 14;
    return picture(
        width,
        height,
        clipped(
            rect(0, 0, width, height, CORNER_RADIUS, '#000'),
            `<image width="${width}" height="${height}" preserveAspectRatio="none" xlink:href="data:image/jpeg;base64,${file.toString('base64')}"/>`,
        ),
    );
}
