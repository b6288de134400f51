import assert from 'node:assert/strict';
import { test } from 'node:test';

import { Phone } from './phone.mjs';

test('What was won in a game is there when the page is opened again', async t => {
    const phone = await Phone.open();
    t.after(() => phone.close());
    await phone.tap('Close'); // the fit test
    await phone.ask('launch 1');
    await phone.tap('Play');
    await phone.until(async () => (await phone.state()).state === 'play', 'The game begins');
    for (let i = 0; i < 5; ++i) await phone.touch(900, 400);
    const { state, score } = await phone.ask('play 120');
    assert.equal(state, 'game_over');
    assert.ok(score > 0);

    await phone.load();
    const learning = await phone.until(async () => (await phone.ask('store')).learning, 'The scores are read');
    assert.equal(learning.attention.RarozUzi.highScores[0], score);
});
