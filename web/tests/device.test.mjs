// How the page works with the phone: keyboard, thumbs, back gesture, full screen and GPU.

import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { Phone } from './phone.mjs';
import { Player } from './player.mjs';

let phone;
before(async () => {
    phone = await Phone.open();
    await phone.tap('Close');
    await phone.until(
        async () => !(await phone.texts()).includes('Kestrel Fit Test'),
        'The fit test has gone',
    );
});
after(() => phone?.close());

const waitForText = text =>
    phone.until(async () => (await phone.texts()).includes(text), `"${text}" is shown`);
const readFields = () => phone.run('Object.fromEntries(new FormData(document.forms[0]))');

// Fills in fields as a password manager does, whichever has the focus.
const fill = values =>
    phone.run(`for (const [name, value] of Object.entries(${JSON.stringify(values)})) {
        const field = document.forms[0].elements[name];
        field.value = value;
        field.dispatchEvent(new InputEvent('input', { bubbles: true }));
    }`);

test('A password manager fills e-mail and password at once, and neither stays in the page', async () => {
    await phone.tap('Set Up Account');
    await phone.tap('Email');
    await fill({ email: 'ann@example.com ', password: 'secret' });
    await waitForText('ann@example.com');
    await waitForText('••••••');
    assert.equal((await readFields()).email, 'ann@example.com'); // the app has refused the space at the end
    await phone.tap('Password help');
    assert.deepEqual(await readFields(), { line: '', email: '', password: '' });
    await phone.tap('OK');
    await phone.tap('close');
});

test('A thumb that holds the phone leaves the game to the other hand', async () => {
    phone.restThumbAt(20, 200); // in the side margin
    await phone.tap('All Games');
    await waitForText('Raroz Uzi');
});

test('Two thumbs type quickly, and each key is heard', async () => {
    await phone.ask('launch 37');
    await phone.tap('Play');
    await phone.until(() => phone.isAt('play'), 'The run begins');
    const digitKeys = (await phone.find('digit_*')).slice(0, 2);
    await phone.touch(...digitKeys.map(({ box }) => box));
    await waitForText(digitKeys.map(({ picture }) => picture.at(-1)).join(''));
    await phone.ask('key back');
});

test('A browser that takes the whole screen away pauses the game', async () => {
    await phone.ask('launch 1');
    await phone.tap('Play');
    await phone.until(() => phone.isAt('play'), 'The run begins');
    await phone.run('document.exitFullscreen()');
    await phone.until(() => phone.isAt('pause'), 'The game waits');
    await phone.tap('Resume');
    await phone.until(() => phone.isAt('play'), 'The run goes on');
});

test('In a run the back gesture first asks, and then leaves the game', async () => {
    await phone.ask('tick 0.1'); // lets the run go on for a moment
    await phone.run('history.back()');
    await phone.until(() => phone.isAt('pause'), 'The game waits');
    await phone.run('history.back()');
    await waitForText('All Games');
});

test('A run waits for a picture that is lost, and a touch opens the page anew if it stays away', async () => {
    const graphicsScript = "document.getElementById('screen').getContext('webgl2')";
    await phone.run(`globalThis.loss = ${graphicsScript}.getExtension('WEBGL_lose_context')`);
    await phone.ask('launch 1');
    await phone.tap('Play');
    await phone.until(() => phone.isAt('play'), 'The run begins');
    await phone.run('loss.loseContext()');
    await phone.run('loss.restoreContext()');
    await phone.tap('Resume');
    await phone.until(() => phone.isAt('play'), 'The run goes on');
    await phone.run('loss.loseContext()');
    await phone.until(() => phone.run('!document.getElementById("sentence").hidden'), 'The page says so');
    await phone.touch([0, 0, 100, 100]);
    await phone.waitForReload();
});

test('The picture fills a tablet, and only one that is held upright turns it', async () => {
    const screen = { width: 1280, height: 800 };
    const isTurned = () => phone.run("document.getElementById('stage').style.transform !== ''");
    await phone.resize({ width: 1280, height: 680, screen }); // an address bar takes the rest of the screen
    await phone.load();
    await phone.resize(screen);
    await new Player(phone).openGame();
    await phone.tap('Play');
    await phone.until(() => phone.isAt('play'), 'The run begins');
    await phone.tap('pause'); // this key is in the very corner
    await phone.until(() => phone.isAt('pause'), 'The game waits');

    await phone.resize({ width: 640, height: 800, screen }); // another app takes the other half of the screen
    assert.equal(await isTurned(), false);
    await phone.resize({ width: 800, height: 1280 });
    await phone.until(isTurned, 'The picture turns');
});
