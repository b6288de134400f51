// One phone, from the first start on; each test goes on where the one before has ended.

import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { Phone } from './phone.mjs';
import { Player } from './player.mjs';

let phone, player;
before(async () => {
    phone = await Phone.open();
    player = new Player(phone);
});
after(() => phone?.close());

test('The first start leads to a game, and its score is there when the page is loaded anew', async () => {
    await phone.tap('Close'); // closes the fit test
    await phone.ask('tick 1'); // until the fit test has gone
    await phone.tap('All Games');
    await phone.tap('Raroz Uzi');
    await player.play();
    await phone.until(() => phone.isAt('game_over'), 'The result is shown');
    await phone.load();
    await player.assertScoresAreKept();
});

test('A page that is put away in the closing banner and never seen again has kept the run', async () => {
    await player.openGame();
    await player.play();
    await phone.loseTab();
    await phone.load();
    await player.assertScoresAreKept();
});

test('A page that is put away in the middle of a run waits there', async () => {
    await player.openGame();
    await phone.tap('Play');
    await phone.until(() => phone.isAt('play'), 'The run begins');
    await phone.openTab();
    await phone.closeTab();
    await phone.tap('Resume');
    await phone.until(() => phone.isAt('play'), 'The run goes on');
    await phone.ask('key back');
});

test('What the browser has refused to save is kept as soon as it takes it', async () => {
    await player.openGame();
    await phone.allowSaves(false);
    await player.play();
    await phone.until(
        () => phone.log.some(line => line.includes('could not be saved')),
        'The browser refuses',
    );
    await phone.allowSaves(true);
    await phone.reopen();
    await player.assertScoresAreKept();
});

test('An older copy gives way to the database, also when that is refused at first', async () => {
    const copy = await phone.run("localStorage.getItem('kestrel')");
    await player.openGame();
    await player.play();
    await phone.leave();
    await phone.run(`localStorage.setItem('kestrel', ${JSON.stringify(copy)})`);
    await phone.loadWithRefusedDatabase();
    await player.assertScoresAreKept();
});

test('What earlier editions have kept is there', async () => {
    await phone.leave();
    await phone.run(`new Promise(resolve => {
        indexedDB.open('kestrel').onsuccess = ({ target: { result: database } }) => {
            const saving = database.transaction('files', 'readwrite');
            const table = saving.objectStore('files');
            table.getAll().onsuccess = ({ target: { result: states } }) => {
                table.clear();
                for (const [name, bytes] of states.at(-1)) table.put(bytes, name);
            };
            saving.oncomplete = () => resolve();
        };
    })`);
    await phone.run('localStorage.clear()');
    await phone.load();
    await player.assertScoresAreKept();
});

test('When the browser closes the database, it is opened again', async () => {
    await player.openGame();
    await phone.closeDatabase();
    await player.play();
    await phone.run('localStorage.clear()'); // which has a copy of the scores, too
    await phone.reopen();
    await player.assertScoresAreKept();
});

test('A browser that is short of room clears the site, and neither the run nor a score is lost', async () => {
    await phone.until(() => phone.run('navigator.serviceWorker.controller !== null'), 'The page is kept');
    await player.openGame();
    await player.play(() => phone.clearSite());
    await phone.clearSite();
    await phone.until(
        () => phone.run('navigator.serviceWorker.controller !== null'),
        'The page is kept again',
    );
    await phone.reopen();
    await player.assertScoresAreKept();
});

for (const [when, meanwhile] of [
    ['', () => {}],
    [', also when the site has been cleared', () => phone.clearSite()],
])
    test(`Of two pages the one that is seen has the data${when}`, async () => {
        await phone.openTab();
        await phone.load();
        await player.openGame();
        await player.play();
        await meanwhile();
        await phone.closeTab();
        await phone.waitForReload();
        await player.assertScoresAreKept();
    });

test('Of two pages side by side the older one ends with a sentence, and a touch on it goes on there', async () => {
    await phone.openTab({ isBeside: true });
    await phone.load();
    assert.equal(await phone.run('document.hidden'), false);
    await phone.closeTab();
    const readSentence = () => phone.run('document.getElementById("sentence").textContent');
    assert.equal(
        await phone.until(readSentence, 'The older page says something'),
        'The app is open already.',
    );
    await phone.touch([0, 0, 100, 100]);
    await phone.waitForReload();
    await player.assertScoresAreKept();
});

test('Without a network a known game opens, and one that never came leads back home', async () => {
    await phone.until(() => phone.run('navigator.serviceWorker.controller !== null'), 'The page is kept');
    await player.openGame();
    await phone.until(() => phone.isAt('title'), 'The game is kept');
    phone.cutNetwork();
    await phone.forgetGame('missingblock');

    await phone.reopen();
    await player.openGame();
    await phone.until(() => phone.isAt('title'), 'The game is there');
    await phone.ask('key back');
    await phone.ask('launch 3');
    const refusal = "This game can't be opened now.\nPlease try again with a network.";
    const isRefused = async () => (await phone.texts()).includes(refusal);
    await phone.until(isRefused, 'The game says so');
    await phone.until(async () => !(await isRefused()), 'Home is back');
});
