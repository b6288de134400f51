// Puts the page together: `node web/tools/pack.mjs BUILD PAGE` takes what the desktop's build has made for the app
// to read, adds the page's own files, and lists them all for it.

import { execFileSync } from 'node:child_process';
import * as fs from 'node:fs';
import * as path from 'node:path';
import { fileURLToPath } from 'node:url';

const [build, page] = process.argv.slice(2);

fs.rmSync(path.join(page, 'assets'), { recursive: true, force: true });
fs.mkdirSync(page, { recursive: true });
// A hundred megabytes: linked, not copied.
execFileSync('cp', ['-al', path.join(build, 'assets'), page]);
fs.copyFileSync(path.join(build, 'settings.json'), path.join(page, 'settings.json'));
fs.cpSync(fileURLToPath(new URL('../page', import.meta.url)), page, { recursive: true });

const files = fs
    .readdirSync(path.join(page, 'assets'), { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(entry => path.relative(page, path.join(entry.parentPath ?? entry.path, entry.name)));
fs.writeFileSync(path.join(page, 'files.json'), JSON.stringify(['settings.json', ...files.sort()]));
