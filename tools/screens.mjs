// Shows the screens of a game on one sheet: title, how-to-play, first and fullest level, pause and result.
//
//     node tools/screens.mjs NO FILE.png [SIZE...]       at 1280x720, 1024x768 and 1920x1080, or at each SIZE
//
// The fullest level is the last one in the game's data document or on its dashboard. A game whose levels never end
// says in its screenshot.mjs which one to show: `fullest: 12`.

import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { ACTIVITIES } from '../app/activity/catalogue.mjs';
import { ROOT, runAtlasTool, drawingRequest } from '../art/workshop/recipes.mjs';
import { startKestrel } from './kestrel.mjs';
import { at, lettering, picture, rect } from '#workshop';

const CELL = { width: 640, gap: 8, labelHeight: 28 };
const COLUMN_COUNT = 3;
const MAX_RUN_TIME = 900; // seconds

async function fullestLevel({ folder, name }, { texts }) {
    const gameFolder = path.join(ROOT, 'app/activity', folder);
    const file = path.join(gameFolder, 'screenshot.mjs');
    const { fullest } = fs.existsSync(file) ? (await import(file)).default : {};
    const data = fs.readFileSync(path.join(gameFolder, `${name.toLowerCase()}_data.xml`), 'utf8');
    const levelsInData = data.match(/<levels/g) ?? data.match(/<level\b/g) ?? [];
    const levelsOnDashboard = texts.map(({ text }) =>
        Number(text.match(/LEVEL\s+1 (?:of|\/) (\d+)/)?.[1] ?? 1),
    );
    return fullest ?? Math.max(levelsInData.length, ...levelsOnDashboard);
}

async function captureScreens(activity, size, folder) {
    const say = startKestrel(size);
    const shots = [];
    const shoot = async name => {
        const file = path.join(folder, `${size}-${shots.length}.png`);
        await say(`shot ${file}`);
        shots.push({ label: `${name}   ${size}`, file, size: size.split('x').map(Number) });
    };
    await say(`launch ${activity.no}`);
    await say('tick 3');
    await shoot('title');

    await say('tap "Instructions"');
    await say('tick 5');
    let scene = 1;
    do {
        await shoot(`how-to ${scene++}`);
        const { skipped } = await say('skip');
        if (!skipped) break;
        await say('tick 3');
    } while (true);
    await say('tap "close"');
    await say('tick 4');
    await shoot('play');
    const fullest = await fullestLevel(activity, await say('texts'));
    await say('tap "pause"');
    await say('tick 1');
    await shoot('pause');

    await say('tap "quit"');
    await say('tick 1');
    await say(`launch ${activity.no} ${fullest}`);
    await say('tick 3');
    if (fullest > 1) await shoot(`level ${fullest}`);
    await say(`play ${MAX_RUN_TIME}`);
    await say('tick 4');
    await shoot('result');
    await say('quit');
    return shots;
}

// Lays the shots on one sheet, row by row. With the usual three sizes, each row shows one screen in all three.
function drawSheet(shots, file) {
    const heightOf = ({ size: [width, height] }) => (CELL.width * height) / width;
    const rows = [];
    while (shots.length) rows.push(shots.splice(0, COLUMN_COUNT));
    let y = 0;
    const labelledShots = rows.flatMap(row => {
        const top = y;
        y += Math.max(...row.map(heightOf)) + CELL.labelHeight + CELL.gap;
        return row.map((shot, column) =>
            at(
                column * (CELL.width + CELL.gap),
                top,
                `<image width="${CELL.width}" height="${heightOf(shot)}" ` +
                    `xlink:href="data:image/png;base64,${fs.readFileSync(shot.file, 'base64')}"/>`,
                lettering(shot.label, {
                    x: CELL.width / 2,
                    y: heightOf(shot) + 20,
                    size: 18,
                    font: 'Lato-Bold',
                }),
            ),
        );
    });
    const width = COLUMN_COUNT * (CELL.width + CELL.gap) - CELL.gap;
    const sheetPicture = picture(width, y, [rect(0, 0, width, y, 0, '#12202c'), labelledShots], {
        density: 1,
    });
    runAtlasTool({ sheet: drawingRequest('screens', sheetPicture, 'tools'), file });
}

const [no, file, ...sizes] = process.argv.slice(2);
const activity = ACTIVITIES[no - 1];
const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'kestrel-'));
try {
    if (!activity || !file)
        throw new Error('Write it like this: node tools/screens.mjs NO FILE.png [SIZE...]');
    const wantedSizes = sizes.length ? sizes : ['1280x720', '1024x768', '1920x1080'];
    const shotsBySize = await Promise.all(wantedSizes.map(size => captureScreens(activity, size, folder)));
    drawSheet(
        shotsBySize[0].flatMap((_, screen) => shotsBySize.map(shots => shots[screen])),
        path.resolve(file),
    );
} catch (fault) {
    console.error(fault.message);
    process.exitCode = 1;
} finally {
    fs.rmSync(folder, { recursive: true });
}
