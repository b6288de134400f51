// What a player sees when the host, or a network on the way, sends only a part of a file.

import assert from 'node:assert/strict';
import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { after, before, test } from 'node:test';

import { HOST_FOLDERS, inBuild, Phone } from './phone.mjs';
import { Player } from './player.mjs';

const damagedFolder = fs.mkdtempSync(path.join(os.tmpdir(), 'kestrel-damaged-')); // the host looks here first
let phone;
before(async () => {
    phone = await Phone.open({ folders: [damagedFolder, ...HOST_FOLDERS] });
    await phone.bypassServiceWorker();
});
after(async () => {
    await phone?.close();
    fs.rmSync(damagedFolder, { recursive: true });
});

// Has the host send only this share of a file, from 0 to 1. Returns a function that restores the file.
function damage(name, share = 0.5) {
    const file = path.join(damagedFolder, name);
    const content = fs.readFileSync(inBuild(`page/${name}`));
    fs.mkdirSync(path.dirname(file), { recursive: true });
    fs.writeFileSync(file, content.subarray(0, content.length * share));
    return () => fs.rmSync(file);
}

test('What the page is made of is asked for less and less often, and the player reads why', async () => {
    const mend = damage('keyboard.js');
    await phone.startLoading();
    const isExplained = () => phone.run(`document.body?.innerText.includes("can't be fetched now")`);
    await phone.until(isExplained, 'The page says so');
    const countTries = () => phone.log.filter(line => line.startsWith('SyntaxError')).length;
    assert.equal(countTries(), 3);
    mend();
    await phone.until(() => phone.run('globalThis.kestrel !== undefined'), 'It opens by itself');
    assert.equal(countTries(), 3);
});

test('A long start says how much has come, and takes nothing back when a file is fetched again', async () => {
    const picture = 'assets/start/StartAssets_1.webp';
    damage(picture);
    await phone.startLoading();
    const readBar = () =>
        phone.run(`{
            const bar = document.getElementById('bar');
            bar?.hidden === false ? Number(bar.style.getPropertyValue('--come')) : 0;
        }`);
    await phone.until(async () => (await readBar()) > 0.99, 'All else has come');
    const shareBefore = await readBar();
    assert.ok(shareBefore < 1);
    const mend = damage(picture, 0.25);
    const countTries = () => phone.log.filter(line => line.includes(`${picture} is damaged`)).length;
    const triesBefore = countTries();
    await phone.until(() => countTries() > triesBefore + 1, 'It is fetched again');
    assert.equal(await readBar(), shareBefore);
    mend();
    await phone.until(() => phone.run('globalThis.kestrel !== undefined'), 'The app starts');
});

test('Home waits until its pictures have come whole', async () => {
    const mend = damage('assets/main/MainAssets_0.webp');
    await phone.load();
    const isLogged = () => phone.log.some(line => line.includes('MainAssets_0.webp is damaged'));
    await phone.until(isLogged, 'They are refused');
    assert.ok(!(await phone.texts()).includes('Close'));
    mend();
    await phone.tap('Close'); // closes the fit test
});

test('A game that came damaged is fetched anew when it is opened again', async () => {
    const mend = damage('assets/attention/rarozuzi/RarozUziAssets_0.webp');
    const player = new Player(phone);
    await player.openGame();
    const isRefused = async () => (await phone.texts()).join().includes("can't be opened now");
    await phone.until(isRefused, 'The game says so');
    mend();
    await player.openGame();
    await phone.until(() => phone.isAt('title'), 'The game is there');
});
