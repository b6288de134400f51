// One phone, from the first start on; each test goes on where the one before has ended.

import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { Phone } from './phone.mjs';

let phone;
before(async () => (phone = await Phone.open()));
after(() => phone?.close());

// Plays the first game until it is decided, a moment before the result page; returns the score.
async function playToTheBanner() {
    await phone.ask('launch 1');
    await phone.tap('Play');
    await phone.until(async () => (await phone.state()).state === 'play', 'The game begins');
    for (let i = 0; i < 1000; ++i) {
        const { state, score } = await phone.ask('play 0.5');
        if (state === 'closing') return score;
    }
    return assert.fail('The game never ends');
}

async function scores() {
    const learning = await phone.until(async () => (await phone.ask('store')).learning, 'The scores are read');
    return learning.attention.RarozUzi;
}

test('What was won is there again, though the browser had no room until the closing banner', async () => {
    await phone.until(() => phone.run('navigator.serviceWorker.controller !== null'), 'The page is kept');
    await phone.tap('Close'); // the fit test
    await phone.allow(1);
    const score = await playToTheBanner();
    assert.ok(score > 0);
    await phone.allow();
    await phone.reopen();
    assert.equal((await scores()).highScores[0], score);
});

test('A second page says that the app is open', async () => {
    await phone.openTab();
    await phone.show();
    const said = () => phone.run('document.getElementById("sentence")?.textContent');
    assert.equal(await phone.until(said, 'The page says something'), 'The app is open already.');
    await phone.closeTab();
});

test('Without a network a known game opens, and one that never came leads back home', async () => {
    const launches = no => phone.ask(`launch ${no}`).then(Boolean, () => false);
    const open = no => phone.until(() => launches(no), 'The app has started');
    await open(1);
    await phone.until(() => phone.find('Play').then(({ length }) => length), 'The game opens');
    phone.cutNetwork();
    await phone.run(`caches.open('kestrel').then(async kept => {
        for (const file of await kept.keys()) if (file.url.includes('/missingblock/')) await kept.delete(file);
    })`);

    await phone.reopen();
    await open(1);
    await phone.until(async () => (await phone.find('Play')).length, 'The game opens');
    await phone.ask('key back');
    await open(3);
    const refusal = "This game can't be opened now.\nPlease try again with a network.";
    await phone.until(async () => (await phone.texts()).includes(refusal), 'The game says so');
    await phone.until(async () => !(await phone.texts()).includes(refusal), 'Home is back');
});
