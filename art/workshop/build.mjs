// Makes everything the app reads at run time: atlases, fonts, sounds and documents.
//
//     node art/workshop/build.mjs [--tool FILE] OUTDIR [FOLDER...]
//
// Every asset folder (art/*, app/activity/*/*) becomes a folder in OUTDIR. Its recipes are pictures.mjs, whose every
// export is an atlas, and sounds.mjs; an .svg or .png file beside them is one more picture; all else but code is copied.
// Only what changed is made again.

import * as fs from 'node:fs';
import * as path from 'node:path';
import { DENSITY, ROOT, TOOL, atlasesOf, draw, fetchPackages, order, soundsOf } from './recipes.mjs';

const RECIPE = /^(pictures|sounds)\.mjs$|\.(svg|png)$/;
const CODE = /\.(mjs|svg|png|cpp|h|md)$|^\./;

const read = file => (fs.existsSync(file) ? fs.readFileSync(file, 'utf8') : '');
const subfolders = folder =>
    !fs.existsSync(folder)
        ? []
        : fs
              .readdirSync(folder, { withFileTypes: true })
              .filter(entry => entry.isDirectory())
              .map(entry => path.join(folder, entry.name));

const assetFolders = () =>
    [
        ...subfolders('art').filter(folder => !folder.endsWith('workshop')),
        ...subfolders('app/activity').flatMap(subfolders),
    ].filter(folder => fs.readdirSync(folder).some(file => RECIPE.test(file) || !CODE.test(file)));

// The folders in OUTDIR that hold files, but for the typefaces.
const madeBefore = out =>
    [...subfolders(out), ...subfolders(out).flatMap(subfolders)]
        .map(folder => path.relative(out, folder))
        .filter(
            name =>
                name !== 'fonts' &&
                fs.readdirSync(path.join(out, name), { withFileTypes: true }).some(entry => entry.isFile()),
        );

// A text that changes whenever a file in these places does.
const stateOf = places =>
    places
        .flatMap(place =>
            fs.statSync(place).isDirectory()
                ? fs
                      .readdirSync(place)
                      .sort()
                      .map(file => path.join(place, file))
                : [place],
        )
        .map(file => {
            const { mtimeMs, size } = fs.statSync(file);
            return `${file} ${mtimeMs} ${size}`;
        })
        .join('\n');

function copyFiles(from, to) {
    for (const file of fs.readdirSync(from).filter(file => !CODE.test(file)))
        fs.copyFileSync(path.join(from, file), path.join(to, file));
}

async function copyTypefaces(out) {
    const { TYPEFACES, fontFile } = await import('./letters.mjs');
    fs.mkdirSync(out, { recursive: true });
    for (const name of TYPEFACES) fs.copyFileSync(fontFile(name), path.join(out, `${name}.ttf`));
}

function writeFonts(pictures, out) {
    const letters = Object.entries(pictures).filter(([, { letter }]) => letter);
    const escaped = char => char.replace(/[&<>"]/, found => `&#${found.charCodeAt(0)};`);
    for (const name of new Set(letters.map(([, { letter }]) => letter.font))) {
        const own = letters.filter(([, { letter }]) => letter.font === name);
        const { size, ascent, lineHeight } = own[0][1].letter;
        fs.writeFileSync(
            path.join(out, `${name}.font.xml`),
            [
                `<font name="${name}" size="${size}" ascent="${ascent}" lineHeight="${lineHeight}">`,
                ...own.map(
                    ([
                        picture,
                        {
                            letter: { char, x, y, advance },
                        },
                    ]) =>
                        `  <glyph char="${escaped(char)}" picture="${picture}" x="${x}" y="${y}" advance="${advance}"/>`,
                ),
                '</font>\n',
            ].join('\n'),
        );
    }
}

async function writeSounds(sounds, out) {
    for (const [name, sound] of Object.entries(sounds))
        fs.writeFileSync(path.join(out, `${name}.wav`), (await import('./synth.mjs')).wave(sound));
}

async function build(tool, out, wanted) {
    const cache = path.join(path.dirname(out), 'art-cache');
    const workshop = stateOf(['art/workshop', 'package-lock.json', ...(fs.existsSync(tool) ? [tool] : [])]);
    const all = assetFolders();
    for (const folder of wanted)
        if (!all.includes(folder))
            throw new Error(`${folder} has nothing to build: no recipe, picture or document.`);

    // The stamp of a folder says from what it was last made.
    const nameOf = source => path.relative(source.startsWith('art') ? 'art' : 'app/activity', source);
    const stampOf = name => path.join(cache, name.replaceAll(path.sep, '.') + '.stamp');
    for (const name of madeBefore(out).filter(name => !all.some(source => nameOf(source) === name))) {
        fs.rmSync(path.join(out, name), { recursive: true });
        fs.rmSync(stampOf(name), { force: true });
    }
    const changed = (wanted.length ? wanted : all)
        .map(source => {
            const name = nameOf(source);
            return {
                source,
                out: path.join(out, name),
                stamp: stampOf(name),
                state: `${workshop}\n${stateOf([source])}`,
            };
        })
        .filter(folder => folder.state !== read(folder.stamp) || !fs.existsSync(folder.out));
    if (!changed.length) return;

    fetchPackages();
    const { hash } = await import('./svg.mjs');
    const job = { cache, atlases: [] };
    for (const folder of changed) {
        folder.atlases = await atlasesOf(folder.source);
        folder.sounds = await soundsOf(folder.source);
        job.atlases.push(
            ...folder.atlases.map(({ name, pictures }) => ({
                file: path.join(folder.out, name),
                density: DENSITY,
                pictures: Object.entries(pictures).map(([name, picture]) => {
                    const drawn = order(name, picture, folder.source);
                    return { ...drawn, key: hash(`${drawn.width} ${drawn.height} ${drawn.svg}`) };
                }),
            })),
        );
        fs.rmSync(folder.out, { recursive: true, force: true });
        fs.mkdirSync(folder.out, { recursive: true });
    }
    await copyTypefaces(path.join(out, 'fonts'));
    draw(job, tool);
    for (const folder of changed) {
        for (const { pictures } of folder.atlases) writeFonts(pictures, folder.out);
        await writeSounds(folder.sounds, folder.out);
        copyFiles(folder.source, folder.out);
        fs.writeFileSync(folder.stamp, folder.state);
    }
}

const options = process.argv.slice(2);
const tool = options[0] === '--tool' ? path.resolve(options.splice(0, 2)[1]) : TOOL;
const [out, ...folders] = options.map(option => path.resolve(option));
if (!out) {
    console.error('Usage: node art/workshop/build.mjs [--tool FILE] OUTDIR [FOLDER...]');
    process.exit(2);
}
process.chdir(ROOT);
build(
    tool,
    out,
    folders.map(folder => path.relative(ROOT, folder)),
).catch(failure => {
    console.error(failure.message);
    process.exit(1);
});
