import { after, before, test } from 'node:test';

import { Phone } from './phone.mjs';
import { Player } from './player.mjs';
import { WebKit } from './webkit.mjs';

let phone;
before(async () => (phone = await Phone.open({ engine: WebKit })));
after(() => phone?.close());

test('On an iPhone the back gesture in a run first asks, and then leaves the game', async () => {
    await phone.tap('Close'); // closes the fit test
    await new Player(phone).openGame();
    await phone.tap('Play');
    await phone.until(() => phone.isAt('play'), 'The run begins');
    await phone.goBack();
    await phone.until(() => phone.isAt('pause'), 'The game waits');
    await phone.goBack();
    await phone.until(async () => (await phone.texts()).includes('All Games'), 'Home is back');
});

test('On an iPhone, too, a run is kept when the page is closed in the closing banner', async () => {
    const player = new Player(phone);
    await player.openGame();
    await player.play();
    await phone.reopen();
    await player.assertScoresAreKept();
});
