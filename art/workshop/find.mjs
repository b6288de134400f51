// Finds drawings of the illustration set and shows them on a sheet:
//     art/find WORD... OUT.png       those that have to do with all these words
// The set calls a ladybird "lady-beetle"; a list of keywords knows its other names.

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

const MAX_SHOWN = 80;
const read = name => JSON.parse(readFileSync(createRequire(import.meta.url).resolve(name)));

function keywords() {
    const nameOf = read('@iconify-json/noto/chars.json');
    const codes = sign => [...sign].map(char => char.codePointAt(0).toString(16));
    return Object.fromEntries(
        Object.entries(read('emojilib')).map(([sign, list]) => [
            nameOf[
                codes(sign)
                    .filter(code => code !== 'fe0f')
                    .join('-')
            ],
            list.join(' ').replaceAll('_', ' '),
        ]),
    );
}

async function find(file) {
    fetchPackages();
    const { drawing } = await import('./figures.mjs');
    const { lay } = await import('./contact.mjs');
    const { picture } = await import('./svg.mjs');
    const known = keywords(),
        patterns = words.map(word => new RegExp(`\\b${word}`, 'i')),
        about = text => patterns.every(pattern => pattern.test(text));
    const found = Object.keys(read('@iconify-json/noto/icons.json').icons)
        .filter(name => !/skin-tone|^flag-/.test(name) && about(`${name} ${known[name]}`))
        .sort((a, b) => about(b) - about(a));
    if (!found.length) throw new Error(`The set has no drawing about "${words.join(' ')}".`);
    if (found.length > MAX_SHOWN)
        console.log(`${found.length} drawings; the sheet shows the first ${MAX_SHOWN}.`);
    const shown = found.slice(0, MAX_SHOWN).map(name => [name, picture(128, 128, drawing(name))]);
    lay(shown, ['#7a8a93'], file);
}

const file = path.resolve(out);
process.chdir(ROOT);
find(file).catch(failure => {
    console.error(failure.message);
    process.exit(1);
});
