// Draws the pictures of a folder on one sheet, but only one picture of each clip or font, unless the folder has
// nothing else:
//     art/sheet FOLDER OUT.png [WORD]       only the pictures whose names begin with WORD

import * as path from 'node:path';
import { ROOT, atlasesOf, fetchPackages } from './recipes.mjs';

const [folder, out, word = ''] = process.argv.slice(2);
if (!out) {
    console.error('Usage: art/sheet FOLDER OUT.png [WORD]');
    process.exit(2);
}

async function drawSheet(folder, file) {
    fetchPackages();
    const { drawContactSheet } = await import('./contact.mjs');
    const chosen = (await atlasesOf(folder))
        .flatMap(atlas => Object.entries(atlas.pictures))
        .filter(([name]) => name.startsWith(word));
    if (!chosen.length) throw new Error(`${folder} has no picture whose name begins with "${word}".`);
    // Frames of a clip look alike, and so do letters of a font: one of them stands for all.
    const families = {};
    for (const entry of chosen) {
        const [name, { clip, letter }] = entry;
        (families[clip ?? letter?.font ?? name] ??= []).push(entry);
    }
    const isOnlyFamily = Object.keys(families).length === 1;
    const pictures = Object.values(families)
        .flatMap(family => (isOnlyFamily ? family : [family[family.length >> 1]]))
        .map(([name, picture]) => [`${name} ${picture.width}x${picture.height}`, picture]);
    const areLarge = pictures.every(([, { width }]) => width > 640);
    drawContactSheet(pictures, areLarge ? ['#12202c'] : ['#7a8a93', '#12202c'], file);
}

const [folderPath, file] = [path.relative(ROOT, path.resolve(folder)), path.resolve(out)];
process.chdir(ROOT);
drawSheet(folderPath, file).catch(failure => {
    console.error(failure.message);
    process.exit(1);
});
