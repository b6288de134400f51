// Takes the pictures of the games for the home menu, from the running games:
//
//     node tools/screenshots.mjs [NO...]       all games, or those with these numbers
//
// A game's screenshot.mjs says how to get to a good moment and which part of the screen to show. That part is 16:9,
// and the main figure takes up at least a third of its height:
//
//     export default { play: ['tick 3', 'tap 640 360', 'tick 0.2'], x: 300, y: 120, width: 800 };
//
// `play` lists the commands that ./drive gets after the run has begun, at level 1 or, if given, at `level`.
// x, y and width are in units of the stage.

import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { ACTIVITIES } from '../app/activity/catalogue.mjs';
import { ROOT, runAtlasTool, drawingRequest } from '../art/workshop/recipes.mjs';
import { startKestrel } from './kestrel.mjs';
import { picture, place } from '#workshop';

const [TILE_WIDTH, TILE_HEIGHT] = [240, 135];
const STAGE_SIZE = { width: 1280, height: 720 };

const settingsFileOf = ({ folder }) => path.join(ROOT, 'app/activity', folder, 'screenshot.mjs');

async function capture(no, { level = 1, seed, play }, file) {
    const say = startKestrel('1920x1080', seed);
    for (const line of [`launch ${no} ${level}`, ...play, `shot ${file}`, 'quit']) await say(line);
}

function crop(screenFile, { x, y, width }, file) {
    const screenPart = place(
        { scale: TILE_WIDTH / width },
        place(
            { x: -x, y: -y },
            `<image width="${STAGE_SIZE.width}" height="${STAGE_SIZE.height}" ` +
                `xlink:href="data:image/png;base64,${fs.readFileSync(screenFile, 'base64')}"/>`,
        ),
    );
    const tile = picture(TILE_WIDTH, TILE_HEIGHT, screenPart, { density: 2 });
    runAtlasTool({ sheet: drawingRequest('screenshot', tile, 'tools'), file });
}

const wantedGameNumbers = process.argv.slice(2).map(Number);
const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'kestrel-'));
process.chdir(ROOT);
try {
    for (const activity of ACTIVITIES.filter(activity => fs.existsSync(settingsFileOf(activity)))) {
        if (wantedGameNumbers.length && !wantedGameNumbers.includes(activity.no)) continue;
        const { default: settings } = await import(settingsFileOf(activity));
        const screenFile = path.join(folder, 'screen.png');
        await capture(activity.no, settings, screenFile);
        crop(screenFile, settings, path.join(ROOT, `art/screenshots/screenshot_${activity.no}.jpg`));
    }
} catch (fault) {
    console.error(fault.message);
    process.exitCode = 1;
} finally {
    fs.rmSync(folder, { recursive: true });
}
