// A simulated phone that shows Kestrel. Tests tap objects by text, name or picture; ask() takes commands of ./drive.

import * as fs from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';

import { serve } from '../tools/serve.mjs';
import { Browser } from './browser.mjs';

const STAGE_WIDTH = 1280; // in units of the stage
const TIMEOUT = 120_000; // milliseconds; a busy machine fetches and draws slowly
export const inBuild = path => fileURLToPath(new URL(`../../build/phone/${path}`, import.meta.url));
export const HOST_FOLDERS = [inBuild('driven'), inBuild('page')];

export class Phone {
    log = []; // errors of the page, and what it has logged
    #server;
    #port;
    #browser;
    #tabs = [];
    #command; // the function that commands the last tab
    #size;
    #density;
    #thumbs = []; // thumbs that rest on the screen during all touches

    // `width` and `height` are in CSS pixels. `density` is low, since no GPU draws the screen's pixels.
    static async open({
        engine = Browser,
        width = 844,
        height = 390,
        density = 0.5,
        folders = HOST_FOLDERS,
    } = {}) {
        const phone = new Phone();
        phone.#size = { width, height };
        phone.#density = density;
        phone.#server = await serve(folders, 0, '127.0.0.1');
        phone.#port = phone.#server.address().port;
        try {
            phone.#browser = await engine.open();
            phone.#browser.listen(event => phone.#hear(event));
            await phone.openTab();
            await phone.load();
            return phone;
        } catch (error) {
            await phone.close(); // otherwise the open server would keep the tests from ending
            throw error;
        }
    }

    // Opens an empty tab, which gets all further commands. It hides the other tabs, or lies beside them.
    async openTab({ isBeside = false } = {}) {
        this.#command = await this.#browser.openTab(isBeside);
        this.#tabs.push(this.#command);
        await this.#command('Log.enable');
        await this.#command('Runtime.enable');
        await this.#command('Page.enable');
        await this.resize(this.#size);
        await this.#command('Emulation.setTouchEmulationEnabled', { enabled: true });
    }

    // Gives the page another size. `screen` is the size of the whole screen, where the page doesn't fill it.
    async resize({ width, height, screen = { width, height } }) {
        this.#size = { width, height };
        const isUpright = screen.height > screen.width;
        await this.#command('Emulation.setDeviceMetricsOverride', {
            ...this.#size,
            screenWidth: screen.width,
            screenHeight: screen.height,
            screenOrientation: isUpright
                ? { type: 'portraitPrimary', angle: 0 }
                : { type: 'landscapePrimary', angle: 90 },
            deviceScaleFactor: this.#density,
            mobile: true,
        });
    }

    async closeTab() {
        await this.#command('Page.close');
        this.#tabs.pop();
        this.#command = this.#tabs.at(-1);
        await this.#command?.('Page.bringToFront');
    }

    // Turns to a new tab, and ends the old one without notice, as a phone may do with a page in the background.
    async loseTab() {
        const commandOldTab = this.#command;
        await this.openTab();
        this.#tabs = [this.#command];
        const untilHiddenScript = `new Promise(resolve => {
            document.addEventListener('visibilitychange', resolve);
            if (document.hidden) resolve();
        })`;
        await commandOldTab('Runtime.evaluate', { expression: untilHiddenScript, awaitPromise: true });
        await commandOldTab('Page.crash').catch(() => {});
    }

    // Makes the back gesture, which skips history entries that a page has added without a touch. Only for WebKit.
    async goBack() {
        await this.#command('Page.navigateToHistoryEntry');
    }

    // The player swipes the page away, and opens it again.
    async reopen() {
        await this.closeTab();
        await this.openTab();
        await this.load();
    }

    async close() {
        await this.#browser?.close();
        this.#server.close();
    }

    async load() {
        await this.startLoading();
        await this.until(() => this.run('globalThis.kestrel !== undefined'), 'The app starts');
    }

    // Waits until the page has reloaded by itself.
    async waitForReload() {
        const reloadCheck = `globalThis.kestrel && performance.getEntriesByType('navigation')[0].type === 'reload'`;
        await this.until(() => this.run(reloadCheck), 'The app starts anew');
    }

    async startLoading() {
        await this.#command('Page.navigate', { url: this.#address });
    }

    get #address() {
        return `http://127.0.0.1:${this.#port}/`;
    }

    // Lets the browser accept or refuse what the page saves.
    async allowSaves(isAllowed) {
        await this.run(`{
            const saving = IDBTransaction.prototype;
            globalThis.commit ??= saving.commit;
            saving.commit = ${isAllowed} ? commit : saving.abort;
        }`);
    }

    // The player goes to another page of the same origin, in the same tab.
    async leave() {
        await this.#command('Page.navigate', { url: `${this.#address}files.json` });
    }

    // Loads the page in a browser that refuses to open the database the first time.
    async loadWithRefusedDatabase() {
        const source = `if (self === top) {
            indexedDB.open = () => {
                delete indexedDB.open;
                throw new Error('The database is refused');
            };
        }`;
        const { identifier } = await this.#command('Page.addScriptToEvaluateOnNewDocument', { source });
        await this.load();
        await this.#command('Page.removeScriptToEvaluateOnNewDocument', { identifier });
    }

    // Clears and closes the database, as a browser may do by itself when it runs into trouble.
    async closeDatabase() {
        const origin = new URL(this.#address).origin;
        await this.#command('Storage.clearDataForOrigin', { origin, storageTypes: 'indexeddb' });
    }

    // Clears all but localStorage, as a browser may do by itself when the phone is short of room.
    async clearSite() {
        const origin = new URL(this.#address).origin;
        const storageTypes = 'indexeddb,cache_storage,service_workers';
        await this.#command('Storage.clearDataForOrigin', { origin, storageTypes });
    }

    // Removes a game from the cache, in which the page may have stored all games by now.
    async forgetGame(folder) {
        await this.run(`caches.open('kestrel').then(async kept => {
            for (const file of await kept.keys()) if (file.url.includes('/${folder}/')) await kept.delete(file);
        })`);
    }

    // Lets the page load without its service worker, as browsers do at an address without HTTPS.
    async bypassServiceWorker() {
        await this.#command('Network.enable');
        await this.#command('Network.setBypassServiceWorker', { bypass: true });
    }

    cutNetwork() {
        this.#server.close();
        this.#server.closeAllConnections();
    }

    // Makes the host accept requests without ever answering them.
    muteHost() {
        this.#server.removeAllListeners('request');
    }

    async run(script) {
        const { result, exceptionDetails } = await this.#command('Runtime.evaluate', {
            expression: script,
            awaitPromise: true,
            returnByValue: true,
        });
        if (exceptionDetails)
            throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
        return result.value;
    }

    async ask(command) {
        const answer = await this.run(`kestrel.answer(${JSON.stringify(command)})`);
        if (!answer.ok) throw new Error(answer.error);
        return answer;
    }

    state() {
        return this.ask('state');
    }

    async isAt(state) {
        return (await this.state()).state === state;
    }

    async texts() {
        const { texts } = await this.ask('texts');
        return texts.map(({ text }) => text);
    }

    async find(text) {
        const { found } = await this.ask(`find ${JSON.stringify(text)}`);
        return found.filter(({ visible }) => visible);
    }

    // Rests a thumb at this place, in CSS pixels, during all touches.
    restThumbAt(x, y) {
        this.#thumbs = [{ id: 1, x, y }];
    }

    // Touches the middle of each box with another finger, and then lifts all fingers. Boxes are in units of the stage.
    async touch(...boxes) {
        const { width, height } = this.#size;
        const stageWidth = Math.min(width, (height * 16) / 9);
        const unit = stageWidth / STAGE_WIDTH;
        const places = boxes.map(([x, y, boxWidth, boxHeight], index) => ({
            id: index + 2,
            x: (width - stageWidth) / 2 + (x + boxWidth / 2) * unit,
            y: (y + boxHeight / 2) * unit,
        }));
        const fingers = [...this.#thumbs, ...places];
        for (let count = 1; count <= fingers.length; ++count) {
            const touchPoints = fingers.slice(0, count);
            await this.#command('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
        }
        await this.#command('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    }

    // Touches the object that has this text, name or picture, once it is there and no longer moves.
    async tap(text) {
        let lastBox;
        const box = await this.until(async () => {
            const box = (await this.find(text)).at(-1)?.box;
            const isResting = box && `${box}` === `${lastBox}`;
            lastBox = box;
            return isResting && box;
        }, `"${text}" can be touched`);
        await this.touch(box);
    }

    // Waits until `condition` returns a true value, and returns this value. Meanwhile the app's time passes faster.
    async until(condition, expectation) {
        for (const end = Date.now() + TIMEOUT; Date.now() < end; await sleep(10)) {
            try {
                const result = await condition();
                if (result) return result;
                await this.run('globalThis.kestrel?.answer("tick 0.1")');
            } catch (error) {
                // These errors only mean that the page is reloading.
                if (!/navigated|kestrel is not defined/.test(error.message)) throw error;
            }
        }
        const seen = await this.texts().catch(() => []);
        throw new Error(
            `${expectation}: waited in vain. There is ${seen.join(' | ')}\n${this.log.slice(-20).join('\n')}`,
        );
    }

    async saveScreenshot(file) {
        const { data } = await this.#command('Page.captureScreenshot', { format: 'png' });
        fs.writeFileSync(file, Buffer.from(data, 'base64'));
    }

    #hear({ method, params }) {
        // Logs only the browser's errors, not its advice, which depends on how fast the machine is.
        if (method === 'Log.entryAdded' && params.entry.level === 'error')
            this.log.push(`${params.entry.text} ${params.entry.url ?? ''}`);
        if (method === 'Runtime.consoleAPICalled')
            this.log.push(params.args.map(({ value, description }) => value ?? description).join(' '));
        if (method === 'Runtime.exceptionThrown')
            this.log.push(params.exceptionDetails.exception?.description ?? params.exceptionDetails.text);
    }
}
