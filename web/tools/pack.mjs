// Puts the page together: `node web/tools/pack.mjs BUILD PAGE DRIVEN` copies the assets of the desktop's build to PAGE,
// adds the page's own files, and lists them all in files.json. Tests prefer the files in DRIVEN.

import { createHash } from 'node:crypto';
import * as fs from 'node:fs';
import * as path from 'node:path';
import { fileURLToPath } from 'node:url';

import { notices } from './notices.mjs';

const [build, page, driven] = process.argv.slice(2);

// What all games share. The service worker caches it at once, and all else when it is first wanted.
const isShared = file => /^assets\/(fonts|main|screenshots|sound|start)\//.test(file);

fs.rmSync(path.join(page, 'assets'), { recursive: true, force: true });
fs.cpSync(path.join(build, 'assets'), path.join(page, 'assets'), { recursive: true });
fs.rmSync(path.join(page, 'assets/developer'), { recursive: true, force: true }); // only for the app's developers
fs.copyFileSync(path.join(build, 'settings.json'), path.join(page, 'settings.json'));
const sources = fileURLToPath(new URL('../page', import.meta.url));
fs.cpSync(sources, page, { recursive: true });

const assets = fs
    .readdirSync(path.join(page, 'assets'), { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(entry => path.relative(page, path.join(entry.parentPath ?? entry.path, entry.name)))
    .sort();
const shared = ['settings.json', ...assets.filter(isShared)];
const others = assets.filter(file => !isShared(file));

// The service worker tells editions apart by what their files hold.
const hashOf = file => createHash('sha256').update(fs.readFileSync(file)).digest('hex').slice(0, 16);
const hashesOf = files => Object.fromEntries(files.map(name => [name, hashOf(path.join(page, name))]));
const INDEX = 'index.html';
const FILE_LIST = 'files.json';
const PROGRAM = 'kestrel.wasm';
const SERVICE_WORKER = 'service.js';
const NOTICES = 'notices.txt'; // can be read on the host, but isn't cached on each phone
const pageFiles = fs.readdirSync(page).filter(name => ![SERVICE_WORKER, NOTICES, 'assets'].includes(name));
const sizesOf = (folder, files) =>
    Object.fromEntries(files.map(name => [name, fs.statSync(path.join(folder, name)).size]));
const SHARED = hashesOf([...pageFiles, ...shared]);
const OTHERS = hashesOf(others);
const source = fs.readFileSync(path.join(sources, SERVICE_WORKER), 'utf8');
fs.rmSync(path.join(page, INDEX)); // without the program the folder must not look complete
for (const folder of [page, driven].filter(folder => fs.existsSync(path.join(folder, PROGRAM)))) {
    fs.copyFileSync(path.join(sources, INDEX), path.join(folder, INDEX));
    // The sizes are for the page's progress bar. It can't ask the host, since most hosts compress what they send.
    const sizes = { ...sizesOf(page, shared), ...sizesOf(folder, [PROGRAM]) };
    fs.writeFileSync(path.join(folder, FILE_LIST), JSON.stringify({ shared, others, sizes }));
    for (const name of [FILE_LIST, 'kestrel.js', PROGRAM]) SHARED[name] = hashOf(path.join(folder, name));
    const lists = Object.entries({ SHARED, OTHERS }).map(
        ([name, hashes]) => `const ${name} = ${JSON.stringify(hashes)};\n`,
    );
    fs.writeFileSync(path.join(folder, SERVICE_WORKER), `${lists.join('')}\n${source}`);
}
fs.writeFileSync(path.join(page, NOTICES), notices());
