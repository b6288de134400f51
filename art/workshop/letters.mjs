// Lettering: text as shapes, and bitmap fonts.

import { existsSync, readFileSync } from 'node:fs';
import opentype from 'opentype.js';
import { path } from './svg.mjs';

// The typefaces of the app's own texts. Pictures use others, too, such as Lato-Black.
export const TYPEFACES = ['Lato-Bold', 'Quicksand-Bold'];

export function fontFile(name) {
    const file = `/usr/share/fonts/truetype/${name.split('-')[0].toLowerCase()}/${name}.ttf`;
    if (!existsSync(file))
        throw new Error(`The typeface ${name} is not installed (packages fonts-lato and fonts-quicksand).`);
    return file;
}

const openedTypefaces = {};

function openTypeface(name) {
    const { buffer, byteOffset, length } = readFileSync(fontFile(name));
    return (openedTypefaces[name] ??= opentype.parse(buffer.slice(byteOffset, byteOffset + length)));
}

// The outline of a text as path data (the library's own writer fails on numbers very close to 0).
const outline = (face, text, x, y, size) =>
    face
        .getPath(`${text}`, x, y, size)
        .commands.map(
            step =>
                step.type +
                [step.x1, step.y1, step.x2, step.y2, step.x, step.y]
                    .filter(number => number !== undefined)
                    .map(number => +number.toFixed(2))
                    .join(' '),
        )
        .join('');

// One line of text as a shape; x is its middle unless `align` says 'left' or 'right', y its baseline.
export function lettering(
    text,
    {
        x = 0,
        y = 0,
        size = 48,
        font = 'Quicksand-Bold',
        fill = '#fff',
        align = 'middle',
        thicken = 0.028,
        ...attributes
    },
) {
    const face = openTypeface(font),
        width = face.getAdvanceWidth(`${text}`, size);
    const left = x - { left: 0, middle: width / 2, right: width }[align];
    return path(outline(face, text, left, y, size), fill, {
        stroke: fill,
        'stroke-width': font === 'Quicksand-Bold' ? thicken * size : 0,
        'stroke-linejoin': 'round',
        ...attributes,
    });
}

// A bitmap font: each character is a picture NAME_CODE. `draw(shape, { top, base })` draws a character from its path
// data; `top` is the y of the capitals' tops, `base` the baseline's. `margin` is the room for outlines and shadows.
export function bitmapFont(name, { font, size, characters, margin, spacing = 0, draw, picture }) {
    const face = openTypeface(font);
    const ascent = Math.ceil((face.ascender / face.unitsPerEm) * size);
    const lineHeight = Math.ceil(((face.ascender - face.descender) / face.unitsPerEm) * size);
    return Object.fromEntries(
        [...characters].map(char => {
            const box = face.getPath(char, 0, ascent, size).getBoundingBox();
            const [x, y] = [Math.floor(box.x1) - margin, Math.floor(box.y1) - margin];
            const advance = +(face.getAdvanceWidth(char, size) + spacing).toFixed(2);
            const letter = { font: name, size, ascent, lineHeight, char, x, y, advance };
            const shape = outline(face, char, -x, ascent - y, size);
            const [width, height] = [Math.ceil(box.x2) + margin - x, Math.ceil(box.y2) + margin - y];
            return [
                `${name}_${char.codePointAt(0)}`,
                {
                    ...picture(
                        Math.max(1, width),
                        Math.max(1, height),
                        shape ? draw(shape, { top: ascent - y - size * 0.72, base: ascent - y }) : '',
                    ),
                    letter,
                },
            ];
        }),
    );
}
