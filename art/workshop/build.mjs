// Makes everything the app reads at run time: atlases, fonts, sounds and documents.
//
//     node art/workshop/build.mjs [--tool FILE] OUTDIR
//
// Every asset folder (app/activity/*/*, and art/* except the workshop) becomes a folder in OUTDIR. Its recipes
// are sounds.mjs, documents.mjs and pictures.mjs; each export of pictures.mjs is an atlas. An .svg or .jpg file
// beside them is one more picture. Other files are copied, except code and .md files. Only what changed is
// made again.

import * as fs from 'node:fs';
import * as path from 'node:path';
import {
    DENSITY,
    ROOT,
    ATLAS_TOOL,
    atlasesOf,
    runAtlasTool,
    fetchPackages,
    drawingRequest,
    recipeResults,
    withImports,
} from './recipes.mjs';

const RECIPE = /^(pictures|sounds|documents)\.mjs$/;
const NOT_COPIED = /\.(mjs|svg|jpg|cpp|h|md)$|^\./;

const subfolders = folder =>
    fs
        .readdirSync(folder, { withFileTypes: true })
        .filter(entry => entry.isDirectory())
        .map(entry => path.join(folder, entry.name));

const assetFolders = () =>
    [
        ...subfolders('art').filter(folder => !folder.endsWith('workshop')),
        ...subfolders('app/activity').flatMap(subfolders),
    ]
        .map(source => ({
            source,
            name: path.relative(source.startsWith('art') ? 'art' : 'app/activity', source),
            files: fs
                .readdirSync(source, { withFileTypes: true })
                .filter(
                    ({ name }) => RECIPE.test(name) || /\.(svg|jpg)$/.test(name) || !NOT_COPIED.test(name),
                )
                .filter(entry => entry.isFile())
                .map(({ name }) => path.join(source, name)),
        }))
        .filter(({ files }) => files.length);

// A text that changes whenever one of these files does.
const stateOf = files =>
    files
        .map(file => {
            const { mtimeMs, size } = fs.statSync(file);
            return `${file} ${mtimeMs} ${size}`;
        })
        .join('\n');

function fontDocument(name, letters) {
    const escaped = char => char.replace(/[&<>"]/, found => `&#${found.charCodeAt(0)};`);
    const { size, ascent, lineHeight } = letters[0][1].letter;
    return [
        `<font name="${name}" size="${size}" ascent="${ascent}" lineHeight="${lineHeight}">`,
        ...letters.map(
            ([picture, { letter }]) =>
                `  <glyph char="${escaped(letter.char)}" picture="${picture}" x="${letter.x}" y="${letter.y}" advance="${letter.advance}"/>`,
        ),
        '</font>\n',
    ].join('\n');
}

// All files of a folder except its atlases: their contents by name.
async function makePlainFiles({ source, files, atlases }) {
    const letters = atlases
        .flatMap(({ pictures }) => Object.entries(pictures))
        .filter(([, { letter }]) => letter);
    const fontNames = [...new Set(letters.map(([, { letter }]) => letter.font))];
    const sounds = Object.entries(await recipeResults(source, 'sounds'));
    const { waveFile } = sounds.length ? await import('./synth.mjs') : {};
    return {
        ...Object.fromEntries(
            fontNames.map(font => [
                `${font}.font.xml`,
                fontDocument(
                    font,
                    letters.filter(([, { letter }]) => letter.font === font),
                ),
            ]),
        ),
        ...Object.fromEntries(sounds.map(([name, sound]) => [`${name}.wav`, waveFile(sound)])),
        ...Object.fromEntries(
            files
                .filter(file => !NOT_COPIED.test(path.basename(file)))
                .map(file => [path.basename(file), fs.readFileSync(file)]),
        ),
        ...(await recipeResults(source, 'documents')), // may replace a file copied above
    };
}

async function readTypefaces() {
    const { TYPEFACES, fontFile } = await import('./letters.mjs');
    return Object.fromEntries(TYPEFACES.map(name => [`${name}.ttf`, fs.readFileSync(fontFile(name))]));
}

function writeFiles(folder, files) {
    fs.mkdirSync(folder, { recursive: true });
    for (const [name, content] of Object.entries(files)) fs.writeFileSync(path.join(folder, name), content);
}

// The names of an atlas's files: its list and its pages.
const atlasFiles = (folder, name) => [
    `${name}.xml`,
    ...[...fs.readFileSync(path.join(folder, `${name}.xml`), 'utf8').matchAll(/<page file="([^"]+)"/g)].map(
        ([, page]) => page,
    ),
];

async function build(tool, out) {
    // The cache has a record for every folder: which files the last build made, and from what. Files that nothing
    // makes any more are removed.
    const cacheFolder = path.join(path.dirname(out), 'art-cache');
    fs.mkdirSync(cacheFolder, { recursive: true });
    const recordFileOf = name => path.join(cacheFolder, `${name.replaceAll(path.sep, '.')}.made.json`);
    const readRecord = recordFile =>
        fs.existsSync(recordFile) ? JSON.parse(fs.readFileSync(recordFile)) : { files: [] };
    const remove = (name, files) =>
        files.forEach(file => fs.rmSync(path.join(out, name, file), { force: true }));

    const folders = assetFolders();
    for (const file of fs.readdirSync(cacheFolder).filter(file => file.endsWith('.made.json'))) {
        const recordFile = path.join(cacheFolder, file);
        if (folders.some(({ name }) => recordFileOf(name) === recordFile)) continue;
        const { name, files } = readRecord(recordFile),
            folder = path.join(out, name);
        remove(name, files);
        if (fs.existsSync(folder) && !fs.readdirSync(folder).length) fs.rmdirSync(folder);
        fs.rmSync(recordFile);
    }

    const toolState = stateOf([
        'package-lock.json',
        'art/workshop/build.mjs',
        'art/workshop/recipes.mjs',
        tool,
    ]);
    const changedFolders = folders
        .map(folder => ({
            ...folder,
            out: path.join(out, folder.name),
            recordFile: recordFileOf(folder.name),
            lastRecord: readRecord(recordFileOf(folder.name)),
            state: `${toolState}\n${stateOf(withImports(folder.files))}`,
        }))
        .filter(({ lastRecord, state, out }) => lastRecord.state !== state || !fs.existsSync(out));
    if (!changedFolders.length) return;

    fetchPackages();
    const { hash } = await import('./svg.mjs');
    const job = { cache: cacheFolder, atlases: [] };
    for (const folder of changedFolders) {
        folder.atlases = await atlasesOf(folder.source);
        folder.plainFiles = await makePlainFiles(folder);
        folder.keys = {};
        for (const { name, pictures } of folder.atlases) {
            const drawings = Object.entries(pictures).map(([name, picture]) => {
                const { svg, ...drawing } = drawingRequest(name, picture, folder.source);
                const key = hash(`${drawing.width} ${drawing.height} ${svg}`);
                const file = path.join(cacheFolder, key);
                // The atlas tool reads each drawing from a file: all of them in one job would take too much memory.
                if (!fs.existsSync(`${file}.png`)) fs.writeFileSync(`${file}.svg`, svg);
                return { ...drawing, key };
            });
            const file = path.join(folder.out, name);
            folder.keys[name] = hash(toolState + JSON.stringify(drawings));
            if (folder.keys[name] !== folder.lastRecord.keys?.[name] || !fs.existsSync(`${file}.xml`))
                job.atlases.push({ file, density: DENSITY, pictures: drawings });
        }
    }
    const fontsFolder = path.join(out, 'fonts');
    fs.rmSync(fontsFolder, { recursive: true, force: true });
    writeFiles(fontsFolder, await readTypefaces());
    for (const { recordFile, out, plainFiles } of changedFolders) {
        fs.rmSync(recordFile, { force: true });
        writeFiles(out, plainFiles);
    }
    runAtlasTool(job, tool);
    for (const { name, out, recordFile, lastRecord, state, keys, plainFiles } of changedFolders) {
        const files = [
            ...Object.keys(plainFiles),
            ...Object.keys(keys).flatMap(name => atlasFiles(out, name)),
        ];
        remove(
            name,
            lastRecord.files.filter(file => !files.includes(file)),
        );
        fs.writeFileSync(recordFile, JSON.stringify({ name, state, keys, files }));
    }
}

const args = process.argv.slice(2);
const tool = args[0] === '--tool' ? path.resolve(args.splice(0, 2)[1]) : ATLAS_TOOL;
if (args.length !== 1) {
    console.error('Usage: node art/workshop/build.mjs [--tool FILE] OUTDIR');
    process.exit(2);
}
const out = path.resolve(args[0]);
process.chdir(ROOT);
build(tool, out).catch(failure => {
    console.error(failure.message);
    process.exit(1);
});
