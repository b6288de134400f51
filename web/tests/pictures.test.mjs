// The large pictures that some games show one by one.

import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { Phone } from './phone.mjs';

let phone;
before(async () => (phone = await Phone.open()));
after(() => phone?.close());

test('Who has opened a game once sees all its pictures without a network', async () => {
    const openGame = async () => {
        await phone.until(() => phone.ask('launch 3').then(Boolean, () => false), 'The game opens');
        await phone.until(() => phone.isAt('title'), 'The game is there');
    };
    const countKeptScript = `caches.open('kestrel').then(async kept => {
        return (await kept.keys()).filter(({ url }) => /holidays.*webp/.test(url)).length;
    })`;
    await phone.until(() => phone.run('navigator.serviceWorker.controller !== null'), 'The page is kept');
    await openGame();
    await phone.until(async () => (await phone.run(countKeptScript)) === 12, 'They are kept');
    phone.cutNetwork();
    await phone.reopen();
    await openGame();
    await phone.tap('Play');
    const seen = new Set();
    await phone.until(async () => {
        for (const { picture } of await phone.find('holiday_*')) seen.add(picture);
        if (await phone.isAt('game_over')) {
            await phone.tap('Replay');
            await phone.until(() => phone.isAt('play'), 'The next run begins');
        }
        await phone.ask('play 1');
        return seen.size === 12;
    }, 'All are shown');
});
