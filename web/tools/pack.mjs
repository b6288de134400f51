// Puts the page together: `node web/tools/pack.mjs BUILD PAGE DRIVEN` copies the assets of the desktop's
// build to PAGE, lists them in files.json, and adds the page's own files. DRIVEN is the folder of a
// program that tests can drive: their host looks for each file there first, and then in PAGE.

import { createHash } from 'node:crypto';
import * as fs from 'node:fs';
import * as path from 'node:path';
import { fileURLToPath } from 'node:url';

import { notices } from './notices.mjs';

const [buildFolder, pageFolder, drivenFolder] = process.argv.slice(2);

// Returns whether all games share the file. The service worker caches these files when it is installed.
const isShared = file => /^assets\/(fonts|main|screenshots|sound|start)\//.test(file);

fs.rmSync(path.join(pageFolder, 'assets'), { recursive: true, force: true });
fs.cpSync(path.join(buildFolder, 'assets'), path.join(pageFolder, 'assets'), { recursive: true });
fs.rmSync(path.join(pageFolder, 'assets/developer'), { recursive: true, force: true });
fs.copyFileSync(path.join(buildFolder, 'settings.json'), path.join(pageFolder, 'settings.json'));
const sourceFolder = fileURLToPath(new URL('../page', import.meta.url));
fs.cpSync(sourceFolder, pageFolder, { recursive: true });

const assetFiles = fs
    .readdirSync(path.join(pageFolder, 'assets'), { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(entry => path.relative(pageFolder, path.join(entry.parentPath ?? entry.path, entry.name)))
    .sort();
const sharedFiles = ['settings.json', ...assetFiles.filter(isShared)];
const otherFiles = assetFiles.filter(file => !isShared(file));

// The service worker tells editions apart by these hashes of their files.
const hashOf = file => createHash('sha256').update(fs.readFileSync(file)).digest('hex').slice(0, 16);
const hashesOf = files => Object.fromEntries(files.map(name => [name, hashOf(path.join(pageFolder, name))]));
const INDEX_PAGE = 'index.html';
const FILE_LIST = 'files.json';
const PROGRAM = 'kestrel.wasm';
const SERVICE_WORKER = 'service.js';
const NOTICES = 'notices.txt'; // can be read on the host, but isn't cached on each phone
const pageFiles = fs
    .readdirSync(pageFolder)
    .filter(name => ![SERVICE_WORKER, NOTICES, 'assets'].includes(name));
const sizesOf = (folder, files) =>
    Object.fromEntries(files.map(name => [name, fs.statSync(path.join(folder, name)).size]));
const SHARED = hashesOf([...pageFiles, ...sharedFiles]);
const OTHERS = hashesOf(otherFiles);
const serviceWorkerCode = fs.readFileSync(path.join(sourceFolder, SERVICE_WORKER), 'utf8');
fs.rmSync(path.join(pageFolder, INDEX_PAGE)); // copied again below, but only if the program is there
for (const folder of [pageFolder, drivenFolder].filter(folder => fs.existsSync(path.join(folder, PROGRAM)))) {
    fs.copyFileSync(path.join(sourceFolder, INDEX_PAGE), path.join(folder, INDEX_PAGE));
    // The page's progress bar needs the sizes. The host can't tell them, since most hosts compress what they send.
    const sizes = { ...sizesOf(pageFolder, sharedFiles), ...sizesOf(folder, [PROGRAM]) };
    fs.writeFileSync(
        path.join(folder, FILE_LIST),
        JSON.stringify({ shared: sharedFiles, others: otherFiles, sizes }),
    );
    for (const name of [FILE_LIST, 'kestrel.js', PROGRAM]) SHARED[name] = hashOf(path.join(folder, name));
    const lists = Object.entries({ SHARED, OTHERS }).map(
        ([name, hashes]) => `const ${name} = ${JSON.stringify(hashes)};\n`,
    );
    fs.writeFileSync(path.join(folder, SERVICE_WORKER), `${lists.join('')}\n${serviceWorkerCode}`);
}
fs.writeFileSync(path.join(pageFolder, NOTICES), notices());
