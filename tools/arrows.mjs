// Rejects what the compiler would accept: includes of a higher layer or of another game, and namespaces that don't
// match their folder. Runs in every build in which a source or a header changed.

import * as fs from 'node:fs';
import * as path from 'node:path';
import { fileURLToPath } from 'node:url';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));

// Returns "attention/rarozuzi" for a file of the game Rarozuzi, "attention/shared" for code that its category shares.
const folderOf = file => file.match(/^app\/activity\/(\w+\/\w+)\//)?.[1];
const categoryOf = folder => path.dirname(folder);
const isShared = folder => path.basename(folder) === 'shared';

function faultOfInclude(file, includedFile) {
    if (file.startsWith('stage/') && !includedFile.startsWith('stage/'))
        return 'the stage knows nothing of the app. Hand it what it needs: a value, or a function to call.';
    const [ownFolder, includedFolder] = [folderOf(file), folderOf(includedFile)];
    if (!includedFolder || includedFolder === ownFolder) return null;
    if (!ownFolder) return 'what all games use knows none of them. Move that piece to app/kit.';
    if (!isShared(includedFolder))
        return (
            'no game knows another. What both need goes to app/kit, or in one category to ' +
            `app/activity/${categoryOf(ownFolder)}/shared.`
        );
    if (categoryOf(includedFolder) !== categoryOf(ownFolder))
        return 'this belongs to the games of another category. What both need goes to app/kit.';
    return null;
}

// Returns the namespace that a file must have because of its folder, or undefined where any is allowed.
function namespaceOf(file) {
    const folder = folderOf(file);
    if (folder) return isShared(folder) ? categoryOf(folder) : path.basename(folder);
    return file.match(/^app\/view\/(?!base)(\w+)\//)?.[1];
}

function faultOfNamespace(file, source) {
    const expected = namespaceOf(file);
    const namespaces = [...source.matchAll(/^namespace (\w+)/gm)].map(([, name]) => name);
    if (!expected || namespaces.includes(expected)) return null;
    return (
        `its namespace must be ${expected}, like its folder${namespaces.length ? `, not ${namespaces[0]}` : ''}. ` +
        'Or one folder would work with the classes of another.'
    );
}

function faultsOf(file) {
    const source = fs.readFileSync(file, 'utf8');
    const includeFaults = [...source.matchAll(/^#include "(.+)"/gm)].map(([line, includedFile]) => {
        const fault = faultOfInclude(file, includedFile);
        return fault && `${line}: ${fault}`;
    });
    return [...includeFaults, faultOfNamespace(file, source)]
        .filter(Boolean)
        .map(fault => `${file}: ${fault}`);
}

const faults = ['stage', 'app']
    .flatMap(layer => fs.readdirSync(layer, { recursive: true }).map(file => path.join(layer, file)))
    .filter(file => /\.(h|cpp)$/.test(file))
    .flatMap(faultsOf);
if (faults.length) {
    console.error(faults.join('\n'));
    process.exit(1);
}
