// Puts the page together: `node web/tools/pack.mjs BUILD PAGE DRIVEN` takes what the desktop's build has made for the
// app to read, adds the page's own files, and lists them all for it. What lies in DRIVEN comes first in tests.

import { createHash } from 'node:crypto';
import * as fs from 'node:fs';
import * as path from 'node:path';
import { fileURLToPath } from 'node:url';

const [build, page, driven] = process.argv.slice(2);

fs.rmSync(path.join(page, 'assets'), { recursive: true, force: true });
fs.cpSync(path.join(build, 'assets'), path.join(page, 'assets'), { recursive: true });
fs.copyFileSync(path.join(build, 'settings.json'), path.join(page, 'settings.json'));
fs.cpSync(fileURLToPath(new URL('../page', import.meta.url)), page, { recursive: true });

const files = fs
    .readdirSync(path.join(page, 'assets'), { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(entry => path.relative(page, path.join(entry.parentPath ?? entry.path, entry.name)));
fs.writeFileSync(path.join(page, 'files.json'), JSON.stringify(['settings.json', ...files.sort()]));

// The service worker tells editions apart by what their files hold.
const hashOf = file => createHash('sha256').update(fs.readFileSync(file)).digest('hex').slice(0, 16);
const SERVICE = 'service.js';
const own = fs.readdirSync(page).filter(name => name !== SERVICE && name !== 'assets');
const hashes = Object.fromEntries([...own, ...files].map(name => [name, hashOf(path.join(page, name))]));
const source = fs.readFileSync(new URL(`../page/${SERVICE}`, import.meta.url), 'utf8');
for (const folder of [page, driven].filter(folder => fs.existsSync(path.join(folder, 'kestrel.wasm')))) {
    for (const name of ['kestrel.js', 'kestrel.wasm']) hashes[name] = hashOf(path.join(folder, name));
    fs.writeFileSync(path.join(folder, SERVICE), `const FILES = ${JSON.stringify(hashes)};\n\n${source}`);
}
