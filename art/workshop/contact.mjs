// Lays pictures on a contact sheet.

import { draw, order } from './recipes.mjs';
import { lettering } from './letters.mjs';
import { at, picture, rect } from './svg.mjs';

// Draws `pictures` ([label, picture] each) in rows, larger when they are few, on each colour of `backgrounds`.
export function lay(pictures, backgrounds, file) {
    const LABEL = 20,
        columns = Math.ceil(Math.sqrt(pictures.length / (backgrounds.length === 1 ? 0.7 : 1.4))),
        side = Math.max(120, Math.min(600, 1600 / backgrounds.length / columns)),
        high = Math.min(
            side,
            Math.max(...pictures.map(([, { width, height }]) => (height / width) * (side - 12))) + 12,
        );
    const shown = pictures.map(([label, { width, height, svg }], i) => {
        const scale = Math.min(4, (side - 12) / width, (high - 12) / height),
            [w, h] = [width * scale, height * scale];
        return at(
            (i % columns) * side,
            Math.floor(i / columns) * (high + LABEL),
            svg
                .replace('<svg ', `<svg x="${(side - w) / 2}" y="${(high - h) / 2}" `)
                .replace(/ width="[^"]+" height="[^"]+"/, ` width="${w}" height="${h}"`),
            lettering(label, {
                x: side / 2,
                y: high + LABEL - 8,
                size: Math.min(14, (1.7 * side) / label.length),
                font: 'Lato-Bold',
            }),
        );
    });
    const [width, height] = [columns * side, Math.ceil(pictures.length / columns) * (high + LABEL)];
    const content = backgrounds.map((background, i) =>
        at(i * width, 0, rect(0, 0, width, height, 0, background), shown),
    );
    const sheet = picture(Math.ceil(width * backgrounds.length), Math.ceil(height), content, { density: 1 });
    draw({ sheet: order('sheet', sheet, 'the sheet'), file });
}
