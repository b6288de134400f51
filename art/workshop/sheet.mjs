// Draws all pictures of a folder on one sheet, on a mid-tone and on a dark ground:
//     art/sheet FOLDER OUT.png [WORD]       only the pictures whose names begin with WORD

import * as path from 'node:path';
import { ROOT, atlasesOf, draw, fetchPackages, order } from './recipes.mjs';

const [folder, out, word = ''] = process.argv.slice(2);
if (!out) {
    console.error('Usage: art/sheet FOLDER OUT.png [WORD]');
    process.exit(2);
}

async function sheet(folder, file) {
    fetchPackages();
    const { at, lettering, picture, rect } = await import('./kit.mjs');
    const pictures = (await atlasesOf(folder))
        .flatMap(atlas => Object.entries(atlas.pictures))
        .filter(([name]) => name.startsWith(word));
    if (!pictures.length) throw new Error(`${folder} has no picture whose name begins with "${word}".`);
    const cell = {
        width: pictures.length > 60 ? 120 : 200,
        height: pictures.length > 60 ? 120 : 190,
        label: 18,
    };
    const columns = Math.min(pictures.length, Math.max(2, Math.ceil(Math.sqrt(pictures.length / 2.4))));
    const [width, height] = [columns * cell.width, Math.ceil(pictures.length / columns) * cell.height];

    const shown = pictures.map(([name, { width, height, svg }], i) => {
        const scale = Math.min(1.5, (cell.width - 12) / width, (cell.height - cell.label - 8) / height);
        const [w, h] = [width * scale, height * scale];
        return at(
            (i % columns) * cell.width,
            Math.floor(i / columns) * cell.height,
            svg
                .replace(
                    '<svg ',
                    `<svg x="${(cell.width - w) / 2}" y="${(cell.height - cell.label - h) / 2}" `,
                )
                .replace(/ width="[^"]+" height="[^"]+"/, ` width="${w}" height="${h}"`),
            lettering(`${name}  ${width}x${height}`, {
                x: cell.width / 2,
                y: cell.height - 6,
                size: 10,
                font: 'Lato-Bold',
            }),
        );
    });
    const both = ['#7a8a93', '#12202c'].map((ground, i) =>
        at(i * width, 0, rect(0, 0, width, height, 0, ground), shown),
    );
    draw({ sheet: order('sheet', picture(width * 2, height, both, { density: 1 }), folder), file });
}

const [folderPath, file] = [path.relative(ROOT, path.resolve(folder)), path.resolve(out)];
process.chdir(ROOT);
sheet(folderPath, file).catch(failure => {
    console.error(failure.message);
    process.exit(1);
});
