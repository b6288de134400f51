import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { ACTIVITIES } from '../../app/activity/catalogue.mjs';
import { Phone } from './phone.mjs';

let phone;
before(async () => (phone = await Phone.open()));
after(() => phone?.close());

test('Every game can be played in the page, which has nothing to complain of', async () => {
    const tryLaunch = no => phone.ask(`launch ${no}`).then(Boolean, () => false);
    for (const { no, name } of ACTIVITIES) {
        await phone.until(() => tryLaunch(no), `${name} opens`);
        await phone.tap('Play');
        await phone.until(() => phone.isAt('play'), `${name} begins`);
        await phone.ask('play 2');
        await phone.ask('key back');
        assert.deepEqual(phone.log, [], name);
    }
});
