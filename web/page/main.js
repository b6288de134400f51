// Puts together what the app finds in a browser, and starts it.

import createKestrel from './kestrel.js';
import { Assets } from './assets.js';
import { keepEdition, useNewestEdition } from './edition.js';
import { Keyboard } from './keyboard.js';
import { Letters } from './letters.js';
import { Network } from './network.js';
import { Screen } from './screen.js';
import { Shell } from './shell.js';
import { Sound } from './sound.js';
import { Store } from './store.js';

const removeStart = () => document.getElementById('start')?.remove();

// For the player, when there is no picture to say it in.
function say(sentence) {
    removeStart();
    const place = document.getElementById('sentence');
    place.textContent = sentence;
    place.hidden = false;
}

// What is read before the first picture, and what home waits for.
const isFirst = path => !path.startsWith('assets/') || /^assets\/(fonts|start)\/|\/policy\.xml$/.test(path);
const isNext = path => /^assets\/main\//.test(path);

try {
    const screen = new Screen(document.getElementById('stage'), document.getElementById('screen'));
    const shell = new Shell();
    const keyboard = new Keyboard(document.getElementById('writing'), screen);
    const store = await Store.open();
    await useNewestEdition();
    const assets = await Assets.open(isFirst, isNext);
    await createKestrel({
        canvas: screen.canvas,
        assets,
        keyboard,
        letters: new Letters(),
        network: new Network(),
        shell,
        sound: new Sound(),
        store,
        say,
        keepEdition,
        onStage(stage) {
            screen.listen(stage);
            shell.listen(stage);
            keyboard.listen(stage);
        },
    });
    requestAnimationFrame(removeStart); // the app has drawn by then
} catch (error) {
    console.error(error);
    say(error.message);
}
