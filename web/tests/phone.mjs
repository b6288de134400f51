// A phone with Kestrel on it, and a finger that finds its way by what the stage shows. Commands are those of ./drive.

import * as fs from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';

import { serve } from '../tools/serve.mjs';
import { Browser } from './browser.mjs';

const WIDTH = 1280; // of the stage, in units
const PATIENCE = 60_000; // milliseconds; a busy machine draws slowly
const inBuild = folder => fileURLToPath(new URL(`../../build/phone/${folder}`, import.meta.url));

export class Phone {
    log = []; // what the page has said
    #server;
    #port;
    #browser;
    #tabs = [];
    #page; // the last of them
    #size;
    #density;

    // In the page's pixels, and how many of the screen's make one.
    static async open({ width = 844, height = 390, density = 1, profile } = {}) {
        const phone = new Phone();
        phone.#size = { width, height };
        phone.#density = density;
        phone.#server = await serve([inBuild('driven'), inBuild('page')], 0, '127.0.0.1');
        phone.#port = phone.#server.address().port;
        phone.#browser = new Browser(profile);
        phone.#browser.listen(event => phone.#hear(event));
        await phone.openTab();
        await phone.load();
        return phone;
    }

    // An empty one, which is spoken to from now on and hides what was open.
    async openTab() {
        this.#page = await this.#browser.openTab();
        this.#tabs.push(this.#page);
        await this.#page('Runtime.enable');
        await this.#page('Page.enable');
        await this.#page('Emulation.setDeviceMetricsOverride', {
            ...this.#size,
            deviceScaleFactor: this.#density,
            mobile: true,
        });
        await this.#page('Emulation.setTouchEmulationEnabled', { enabled: true });
    }

    async closeTab() {
        await this.#page('Page.close');
        this.#tabs.pop();
        this.#page = this.#tabs.at(-1);
        await this.#page?.('Page.bringToFront');
    }

    // The player swipes the page away, and opens it again.
    async reopen() {
        await this.closeTab();
        await this.openTab();
        await this.load();
    }

    async close() {
        await this.#browser.close();
        this.#server.close();
    }

    // Opens the page, or opens it anew.
    async load() {
        await this.show();
        await this.until(() => this.run('globalThis.kestrel !== undefined'), 'The app starts');
    }

    async show() {
        await this.#page('Page.navigate', { url: this.#address });
    }

    get #address() {
        return `http://127.0.0.1:${this.#port}/`;
    }

    // How much the browser keeps for the page, in bytes; without a number, as much as it likes.
    async allow(quotaSize) {
        await this.#page('Storage.overrideQuotaForOrigin', { origin: new URL(this.#address).origin, quotaSize });
    }

    cutNetwork() {
        this.#server.close();
        this.#server.closeAllConnections();
    }

    async run(script) {
        const { result, exceptionDetails } = await this.#page('Runtime.evaluate', {
            expression: script,
            awaitPromise: true,
            returnByValue: true,
        });
        if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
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

    async texts() {
        const { texts } = await this.ask('texts');
        return texts.map(({ text }) => text);
    }

    async find(text) {
        const { found } = await this.ask(`find ${JSON.stringify(text)}`);
        return found.filter(({ visible }) => visible);
    }

    // At a place of the stage.
    async touch(x, y) {
        const { width, height } = this.#size;
        const stageWidth = Math.min(width, (height * 16) / 9);
        const unit = stageWidth / WIDTH;
        const touchPoints = [{ x: (width - stageWidth) / 2 + x * unit, y: y * unit }];
        await this.#page('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
        await sleep(50);
        await this.#page('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    }

    // What has that text, name or picture, once it is there and rests.
    async tap(text) {
        const boxes = [];
        const [x, y, width, height] = await this.until(async () => {
            const box = (await this.find(text)).at(-1)?.box;
            boxes.push(`${box}`);
            // Longer than a slow picture lasts.
            return box && boxes.slice(-4).join('/') === Array(4).fill(`${box}`).join('/') && box;
        }, `"${text}" can be touched`);
        await this.touch(x + width / 2, y + height / 2);
    }

    async until(isSo, what) {
        for (const end = Date.now() + PATIENCE; Date.now() < end; await sleep(100)) {
            const result = await isSo();
            if (result) return result;
        }
        const seen = await this.texts().catch(() => []);
        throw new Error(`${what}: waited in vain. There is ${seen.join(' | ')}\n${this.log.slice(-20).join('\n')}`);
    }

    async shot(file) {
        const { data } = await this.#page('Page.captureScreenshot', { format: 'png' });
        fs.writeFileSync(file, Buffer.from(data, 'base64'));
    }

    #hear({ method, params }) {
        if (method === 'Runtime.consoleAPICalled')
            this.log.push(params.args.map(({ value, description }) => value ?? description).join(' '));
        if (method === 'Runtime.exceptionThrown')
            this.log.push(params.exceptionDetails.exception?.description ?? params.exceptionDetails.text);
    }
}
