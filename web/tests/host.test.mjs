// What a player sees when the host, or a network on the way, sends only half of a file.

import assert from 'node:assert/strict';
import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { after, before, test } from 'node:test';

import { HOST, inBuild, Phone } from './phone.mjs';
import { Player } from './player.mjs';

const damagedFolder = fs.mkdtempSync(path.join(os.tmpdir(), 'kestrel-damaged-')); // the host looks here first
let phone;
before(async () => {
    phone = await Phone.open({ folders: [damagedFolder, ...HOST] });
    await phone.bypassServiceWorker();
});
after(async () => {
    await phone?.close();
    fs.rmSync(damagedFolder, { recursive: true });
});

// Has the host send only a `share` of a file. Returns a function that mends it.
function damage(name, share = 0.5) {
    const file = path.join(damagedFolder, name);
    const content = fs.readFileSync(inBuild(`page/${name}`));
    fs.mkdirSync(path.dirname(file), { recursive: true });
    fs.writeFileSync(file, content.subarray(0, content.length * share));
    return () => fs.rmSync(file);
}

test('What the page is made of is asked for less and less often, and the player reads why', async () => {
    const mend = damage('keyboard.js');
    await phone.show();
    const isSaid = () => phone.run(`document.body?.innerText.includes("can't be fetched now")`);
    await phone.until(isSaid, 'The page says so');
    const tries = () => phone.log.filter(line => line.startsWith('SyntaxError')).length;
    assert.equal(tries(), 3);
    mend();
    await phone.until(() => phone.run('globalThis.kestrel !== undefined'), 'It opens by itself');
    assert.equal(tries(), 3);
});

test('A long start says how much has come, and takes nothing back when a file is fetched again', async () => {
    const picture = 'assets/start/StartAssets_1.webp';
    damage(picture);
    await phone.show();
    const readBar = () =>
        phone.run(`{
            const bar = document.getElementById('bar');
            bar?.hidden === false ? Number(bar.style.getPropertyValue('--come')) : 0;
        }`);
    await phone.until(async () => (await readBar()) > 0.99, 'All else has come');
    const come = await readBar();
    assert.ok(come < 1);
    const mend = damage(picture, 0.25);
    const tries = () => phone.log.filter(line => line.includes(`${picture} is damaged`)).length;
    const triesBefore = tries();
    await phone.until(() => tries() > triesBefore + 1, 'It is fetched again');
    assert.equal(await readBar(), come);
    mend();
    await phone.until(() => phone.run('globalThis.kestrel !== undefined'), 'The app starts');
});

test('Home waits until its pictures have come whole', async () => {
    const mend = damage('assets/main/MainAssets_0.webp');
    await phone.load();
    const isSaid = () => phone.log.some(line => line.includes('MainAssets_0.webp is damaged'));
    await phone.until(isSaid, 'They are refused');
    assert.ok(!(await phone.texts()).includes('Close'));
    mend();
    await phone.tap('Close'); // the fit test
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
