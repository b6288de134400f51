// Finds drawings of the illustration set and shows them on a sheet:
//     art/find WORD... OUT.png       those whose names or keywords match all WORDs
// The keywords help where a name is unusual: the set calls a ladybird "lady-beetle".

import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import * as path from 'node:path';
import { ROOT, fetchPackages } from './recipes.mjs';

const words = process.argv.slice(2),
    out = words.pop();
if (!words.length || !out.endsWith('.png')) {
    console.error('Usage: art/find WORD... OUT.png');
    process.exit(2);
}

const MAX_DRAWINGS = 80;
const readJson = name => JSON.parse(readFileSync(createRequire(import.meta.url).resolve(name)));

function readKeywords() {
    const namesByCode = readJson('@iconify-json/noto/chars.json');
    const codesOf = emoji => [...emoji].map(char => char.codePointAt(0).toString(16));
    return Object.fromEntries(
        Object.entries(readJson('emojilib')).map(([emoji, list]) => [
            namesByCode[
                codesOf(emoji)
                    .filter(code => code !== 'fe0f')
                    .join('-')
            ],
            list.join(' ').replaceAll('_', ' '),
        ]),
    );
}

async function findDrawings(file) {
    fetchPackages();
    const { drawing } = await import('./figures.mjs');
    const { drawContactSheet } = await import('./contact.mjs');
    const { picture } = await import('./svg.mjs');
    const keywordsByName = readKeywords(),
        patterns = words.map(word => new RegExp(`\\b${word}`, 'i')),
        isWanted = text => patterns.every(pattern => pattern.test(text));
    const found = Object.keys(readJson('@iconify-json/noto/icons.json').icons)
        .filter(name => !/skin-tone|^flag-/.test(name) && isWanted(`${name} ${keywordsByName[name]}`))
        .sort((a, b) => isWanted(b) - isWanted(a));
    if (!found.length) throw new Error(`The set has no drawing about "${words.join(' ')}".`);
    if (found.length > MAX_DRAWINGS)
        console.log(`${found.length} drawings; the sheet shows the first ${MAX_DRAWINGS}.`);
    const shownDrawings = found.slice(0, MAX_DRAWINGS).map(name => [name, picture(128, 128, drawing(name))]);
    drawContactSheet(shownDrawings, ['#7a8a93'], file);
}

const file = path.resolve(out);
process.chdir(ROOT);
findDrawings(file).catch(failure => {
    console.error(failure.message);
    process.exit(1);
});
