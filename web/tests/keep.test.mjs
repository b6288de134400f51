// One phone, from the first start on; each test goes on where the one before has ended.

import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { Phone } from './phone.mjs';

let phone;
before(async () => (phone = await Phone.open()));
after(() => phone?.close());

const won = []; // the score of each run

const isAt = async state => (await phone.state()).state === state;

// Opens the first game, as soon as the app has started.
const openGame = () => phone.until(() => phone.ask('launch 1').then(Boolean, () => false), 'The game opens');

// Plays it until the closing banner.
async function play() {
    await phone.tap('Play');
    await phone.until(() => isAt('play'), 'The run begins');
    // Each hop counts, and every second one loses a bunny.
    await phone.until(async () => {
        const [key] = await phone.find('button_2step');
        if (key) await phone.touch(key.box);
        return isAt('closing');
    }, 'The run ends');
    const { score } = await phone.state();
    assert.ok(score > 0);
    won.push(score);
}

async function assertAllIsKept() {
    const learning = await phone.until(
        async () => (await phone.ask('store')).learning,
        'The scores are read',
    );
    assert.deepEqual(learning.attention.RarozUzi.recentScores, won);
}

test('The first start leads to a game, and its score is there when the page is loaded anew', async () => {
    await phone.tap('Close'); // the fit test
    await phone.ask('tick 1'); // until it has gone
    await phone.tap('All Games');
    await phone.tap('Raroz Uzi');
    await play();
    await phone.until(() => isAt('game_over'), 'The result is shown');
    await phone.load();
    await assertAllIsKept();
});

test('A page that is put away in the closing banner and never seen again has kept the run', async () => {
    await openGame();
    await play();
    await phone.loseTab();
    await phone.load();
    await assertAllIsKept();
});

test('A page that is put away in the middle of a run waits there', async () => {
    await openGame();
    await phone.tap('Play');
    await phone.until(() => isAt('play'), 'The run begins');
    await phone.openTab();
    await phone.closeTab();
    await phone.tap('Resume');
    await phone.until(() => isAt('play'), 'The run goes on');
    await phone.ask('key back');
});

test('What the browser has refused to save is kept as soon as it takes it', async () => {
    await openGame();
    await phone.allowSaves(false);
    await play();
    await phone.until(
        () => phone.log.some(line => line.includes('could not be saved')),
        'The browser refuses',
    );
    await phone.allowSaves(true);
    await phone.reopen();
    await assertAllIsKept();
});

test('A second page says that the app is open', async () => {
    await phone.openTab();
    await phone.show();
    const said = () => phone.run('document.getElementById("sentence")?.textContent');
    assert.equal(await phone.until(said, 'The page says something'), 'The app is open already.');
    await phone.closeTab();
});

test('Without a network a known game opens, and one that never came leads back home', async () => {
    await phone.until(() => phone.run('navigator.serviceWorker.controller !== null'), 'The page is kept');
    await openGame();
    await phone.until(() => isAt('title'), 'The game is kept');
    phone.cutNetwork();
    await phone.run(`caches.open('kestrel').then(async kept => {
        for (const file of await kept.keys()) if (file.url.includes('/missingblock/')) await kept.delete(file);
    })`);

    await phone.reopen();
    await openGame();
    await phone.until(() => isAt('title'), 'The game is there');
    await phone.ask('key back');
    await phone.ask('launch 3');
    const refusal = "This game can't be opened now.\nPlease try again with a network.";
    const isRefused = async () => (await phone.texts()).includes(refusal);
    await phone.until(isRefused, 'The game says so');
    await phone.until(async () => !(await isRefused()), 'Home is back');
});
