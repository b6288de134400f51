// Puts together what the app finds in a browser, and starts it.

import createKestrel from './kestrel.js';
import { Assets } from './assets.js';
import { Edition } from './edition.js';
import { Keyboard } from './keyboard.js';
import { Glyphs } from './glyphs.js';
import { Network } from './network.js';
import { program } from './program.js';
import { Screen } from './screen.js';
import { Shell } from './shell.js';
import { Sound } from './sound.js';
import { Store } from './store.js';

const removeStartScreen = () => document.getElementById('start')?.remove();

// Shows the player a sentence instead of the stage, but only the first one: later errors mostly follow from the first.
function showMessage(sentence) {
    const box = document.getElementById('sentence');
    if (!box.hidden) return;
    removeStartScreen();
    box.textContent = sentence;
    box.hidden = false;
    document.getElementById('stage').hidden = true;
    // A touch reloads the page. `click` won't do: Safari sends none on plain text, and no browser sends one
    // while another finger rests on the screen.
    const reload = () => location.reload();
    document.addEventListener('pointerdown', () => document.addEventListener('pointerup', reload));
}

function giveUp(error) {
    console.error(error);
    showMessage(error.message);
}

// The files that the app needs to start, and those that its home screen waits for.
const isForStart = path =>
    !path.startsWith('assets/') || /^assets\/(fonts|start)\/|\/policy\.xml$/.test(path);
const isForHome = path => /^assets\/main\//.test(path);

try {
    const screen = new Screen(document.getElementById('stage'), document.getElementById('screen'));
    const shell = new Shell();
    const keyboard = new Keyboard(document.getElementById('writing'), screen);
    const store = await Store.open();
    const edition = new Edition();
    await edition.open();
    const assets = await Assets.open(isForStart, isForHome);
    const compiledProgram = await program;
    await createKestrel({
        instantiateWasm(imports, start) {
            WebAssembly.instantiate(compiledProgram, imports).then(start).catch(giveUp);
            return {}; // the instance comes later, through `start`
        },
        canvas: screen.canvas,
        assets,
        keyboard,
        glyphs: new Glyphs(),
        network: new Network(),
        shell,
        sound: new Sound(),
        store,
        showMessage,
        // The app calls this each second, once it has started.
        reportScene(isPlaying, isAtHome) {
            document.getElementById('delay')?.remove(); // a running app needs no notice of delays
            edition.update(isAtHome);
            assets.cacheMore(isPlaying);
        },
        onStage(stage) {
            screen.listen(stage, showMessage);
            shell.listen(stage);
            keyboard.listen(stage);
            store.listen(stage, showMessage);
        },
    });
    requestAnimationFrame(removeStartScreen); // the app has drawn by then
} catch (error) {
    giveUp(error);
}
