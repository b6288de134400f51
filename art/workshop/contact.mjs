// Draws a contact sheet: many small pictures with their labels.

import { runAtlasTool, drawingRequest } from './recipes.mjs';
import { lettering } from './letters.mjs';
import { at, picture, rect } from './svg.mjs';

// Draws `pictures` ([label, picture] each) in rows, larger when they are few, on each colour of `backgrounds`.
export function drawContactSheet(pictures, backgrounds, file) {
    const LABEL_HEIGHT = 20,
        columns = Math.ceil(Math.sqrt(pictures.length / (backgrounds.length === 1 ? 0.7 : 1.4))),
        columnWidth = Math.max(120, Math.min(600, 1600 / backgrounds.length / columns)),
        rowHeight = Math.min(
            columnWidth,
            Math.max(...pictures.map(([, { width, height }]) => (height / width) * (columnWidth - 12))) + 12,
        );
    const thumbnails = pictures.map(([label, { width, height, svg }], i) => {
        const scale = Math.min(4, (columnWidth - 12) / width, (rowHeight - 12) / height),
            [w, h] = [width * scale, height * scale];
        return at(
            (i % columns) * columnWidth,
            Math.floor(i / columns) * (rowHeight + LABEL_HEIGHT),
            svg
                .replace('<svg ', `<svg x="${(columnWidth - w) / 2}" y="${(rowHeight - h) / 2}" `)
                .replace(/ width="[^"]+" height="[^"]+"/, ` width="${w}" height="${h}"`),
            lettering(label, {
                x: columnWidth / 2,
                y: rowHeight + LABEL_HEIGHT - 8,
                size: Math.min(14, (1.7 * columnWidth) / label.length),
                font: 'Lato-Bold',
            }),
        );
    });
    const [width, height] = [
        columns * columnWidth,
        Math.ceil(pictures.length / columns) * (rowHeight + LABEL_HEIGHT),
    ];
    const content = backgrounds.map((background, i) =>
        at(i * width, 0, rect(0, 0, width, height, 0, background), thumbnails),
    );
    const sheet = picture(Math.ceil(width * backgrounds.length), Math.ceil(height), content, { density: 1 });
    runAtlasTool({ sheet: drawingRequest('sheet', sheet, 'the sheet'), file });
}
