import { after, before, test } from 'node:test';

import { Phone } from './phone.mjs';
import { Player } from './player.mjs';
import { WebKit } from './webkit.mjs';

let phone;
before(async () => (phone = await Phone.open({ engine: WebKit })));
after(() => phone?.close());

test('On an iPhone, too, a run is kept when the page is closed in the closing banner', async () => {
    const player = new Player(phone);
    await player.openGame();
    await player.play();
    await phone.reopen();
    await player.assertAllIsKept();
});
