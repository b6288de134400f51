// Reads the recipes of an asset folder, and has the atlas tool draw their pictures.

import { execFileSync, spawnSync } from 'node:child_process';
import * as fs from 'node:fs';
import * as path from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

export const ROOT = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '../..');
export const ATLAS_TOOL = path.join(ROOT, 'build', 'art', 'atlas_tool');

// Pixels per unit, unless a picture says otherwise: sharp on a screen 1920 wide.
export const DENSITY = 1.5;

// Fetches the illustration set unless it is up to date. npm writes the file `marker` when it has finished.
export function fetchPackages() {
    const marker = 'node_modules/.package-lock.json';
    if (fs.existsSync(marker) && fs.statSync(marker).mtimeMs >= fs.statSync('package-lock.json').mtimeMs)
        return;
    try {
        execFileSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
            stdio: ['ignore', 'ignore', 'inherit'],
        });
        fs.utimesSync(marker, new Date(), new Date());
    } catch {
        throw new Error('npm could not fetch the illustration set; the pictures need it once.');
    }
}

// These files and all recipes that they import, directly or not.
export function withImports(files) {
    const { imports } = JSON.parse(fs.readFileSync('package.json'));
    const allFiles = new Set(files);
    for (const file of allFiles)
        if (file.endsWith('.mjs'))
            for (const [, name] of fs.readFileSync(file, 'utf8').matchAll(/\bfrom '([.#][^']+)'/g))
                allFiles.add(path.normalize(imports[name] ?? path.join(path.dirname(file), name)));
    return [...allFiles];
}

// Where a recipe went wrong: the first line that is not the workshop's own. For a syntax error, Node names the line
// only when it runs the recipe by itself.
function placeOf(failure, file) {
    const report =
        failure instanceof SyntaxError
            ? spawnSync(process.execPath, [file], { encoding: 'utf8' }).stderr
            : failure.stack;
    const places = [...report.matchAll(/file:\/\/([^\s:]+):(\d+)/g)].map(([, sourceFile, line]) => [
        path.relative(ROOT, sourceFile),
        line,
    ]);
    const [sourceFile, line] = places.find(([sourceFile]) => !sourceFile.startsWith('art/workshop')) ??
        places[0] ?? [file];
    return line ? `${sourceFile}, line ${line}` : sourceFile;
}

async function loadRecipe(file) {
    try {
        return await import(pathToFileURL(path.resolve(file)).href);
    } catch (failure) {
        throw new Error(`${placeOf(failure, file)}: ${failure.message}`);
    }
}

// The atlases of a folder, each a name and its pictures by name: one for each export of pictures.mjs. The
// .svg and .jpg files beside it join the first atlas.
export async function atlasesOf(folder) {
    const files = fs.readdirSync(folder);
    const { svgPicture, photo } = await import('./figures.mjs');
    const recipe = files.includes('pictures.mjs')
        ? await loadRecipe(path.join(folder, 'pictures.mjs'))
        : { Assets: {} };
    const atlases = Object.entries(recipe).map(([name, pictures]) => ({ name, pictures: { ...pictures } }));
    for (const file of files) {
        const { name, ext } = path.parse(file),
            content = () => fs.readFileSync(path.join(folder, file));
        if (ext === '.svg') atlases[0].pictures[name] = svgPicture(content().toString());
        else if (ext === '.jpg') atlases[0].pictures[name] = photo(content());
    }
    for (const [name, picture] of atlases.flatMap(atlas => Object.entries(atlas.pictures)))
        if (!picture?.svg || !(picture.width > 0 && picture.height > 0))
            throw new Error(`${folder}: "${name}" is no picture; make it with picture(width, height, ...)`);
    return atlases.filter(atlas => Object.keys(atlas.pictures).length);
}

// The sounds or texts that a folder's sounds.mjs or documents.mjs makes, by name.
export async function recipeResults(folder, name) {
    const file = path.join(folder, `${name}.mjs`);
    return fs.existsSync(file) ? (await loadRecipe(file)).default : {};
}

// What the atlas tool has to know about a picture. A picture as wide as the stage repeats its edge, since
// long phones show it mirrored in the side margins.
export function drawingRequest(
    name,
    {
        width,
        height,
        svg,
        density = DENSITY,
        edge = width === 1280 ? 'repeat' : '',
        alone = false,
        painted = false,
    },
    from,
) {
    const pixels = side => Math.max(1, Math.round(side * density));
    return {
        name,
        from,
        svg,
        edge,
        alone,
        painted,
        unitWidth: width,
        unitHeight: height,
        width: pixels(width),
        height: pixels(height),
    };
}

export function runAtlasTool(job, tool = ATLAS_TOOL) {
    const { error, status, stderr } = spawnSync(tool, { input: JSON.stringify(job), encoding: 'utf8' });
    if (error) throw new Error(`The atlas tool cannot run; build it first: ninja -C build atlas_tool`);
    if (status !== 0) throw new Error(stderr.trim() || 'The atlas tool broke off.');
}
