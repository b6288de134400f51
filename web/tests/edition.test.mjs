// How the page is fetched, and how a newer edition takes its place.

import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { after, before, test } from 'node:test';

import { inBuild, Phone } from './phone.mjs';

const GAME_NUMBER = 8;
const OTHER_GAME_NUMBER = 80;
const CHANGED_FILE = 'assets/thinking/zeridizerera/zeridizerera_data.xml';

const newFilesFolder = fs.mkdtempSync(path.join(os.tmpdir(), 'kestrel-news-'));
// The folders that the host serves. A file in an earlier folder hides those of the same name in later ones.
const hostFolders = [newFilesFolder];
let phone;
before(async () => {
    fs.copyFileSync(inBuild('driven/index.html'), path.join(newFilesFolder, 'index.html'));
    setTimeout(() => hostFolders.push(inBuild('driven'), inBuild('page')), 1000);
    phone = await Phone.open({ folders: hostFolders });
});
after(async () => {
    await phone?.close();
    fs.rmSync(newFilesFolder, { recursive: true });
});

const launch = gameNumber =>
    phone.until(() => phone.ask(`launch ${gameNumber}`).then(Boolean, () => false), 'It opens');
const openGame = async () => {
    await launch(GAME_NUMBER);
    await phone.until(() => phone.isAt('title'), 'The game is there');
};

// Changes one game, as its makers might, and has the browser fetch the new edition.
async function publish() {
    const hashOf = content => createHash('sha256').update(content).digest('hex').slice(0, 16);
    const [content, serviceWorkerCode] = [CHANGED_FILE, 'service.js'].map(name => {
        const folder = hostFolders.find(folder => fs.existsSync(path.join(folder, name)));
        return fs.readFileSync(path.join(folder, name), 'utf8');
    });
    const changedContent = `${content}\n`;
    fs.mkdirSync(path.join(newFilesFolder, path.dirname(CHANGED_FILE)), { recursive: true });
    fs.writeFileSync(path.join(newFilesFolder, CHANGED_FILE), changedContent);
    fs.writeFileSync(
        path.join(newFilesFolder, 'service.js'),
        serviceWorkerCode.replace(hashOf(content), hashOf(changedContent)),
    );
    await phone.run('navigator.serviceWorker.getRegistration().then(it => it.update()).then(() => {})');
    const isWaitingScript = 'navigator.serviceWorker.getRegistration().then(it => it.waiting !== null)';
    await phone.until(() => phone.run(isWaitingScript), 'The new edition has come');
}

test('A page whose scripts come only later starts all the same', async () => {
    assert.ok(await phone.state());
});

test('A new edition waits until the game is left, and brings all games that were kept', async () => {
    await phone.until(() => phone.run('navigator.serviceWorker.controller !== null'), 'The page is kept');
    await openGame();
    await publish();
    await phone.run('globalThis.isOld = true');
    await phone.ask('tick 5');
    assert.ok(await phone.run('isOld'));
    await phone.ask('key back');
    await phone.until(
        () => phone.run('!globalThis.isOld && globalThis.kestrel !== undefined'),
        'It takes over',
    );
    phone.muteHost();
    await openGame();
    await phone.ask('key back');
});

test('A game that never comes on a dead line is given up', async () => {
    await phone.forgetGame('zoverada');
    await launch(OTHER_GAME_NUMBER);
    const isRefused = async () => (await phone.texts()).join().includes("can't be opened now");
    await phone.until(isRefused, 'The game says so');
});
