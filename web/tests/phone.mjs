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
    #browser;
    #page;
    #size;

    // In the page's pixels, and how many of the screen's make one.
    static async open({ width = 844, height = 390, density = 2, profile } = {}) {
        const phone = new Phone();
        phone.#size = { width, height };
        phone.#server = await serve([inBuild('driven'), inBuild('page')], 0, '127.0.0.1');
        phone.#browser = new Browser(profile);
        phone.#page = await phone.#browser.page();
        phone.#browser.listen(event => phone.#hear(event));
        await phone.#page('Runtime.enable');
        await phone.#page('Page.enable');
        await phone.#page('Emulation.setDeviceMetricsOverride', {
            width,
            height,
            deviceScaleFactor: density,
            mobile: true,
        });
        await phone.#page('Emulation.setTouchEmulationEnabled', { enabled: true });
        await phone.load();
        return phone;
    }

    async close() {
        await this.#browser.close();
        this.#server.close();
    }

    // Opens the page, or opens it anew.
    async load() {
        await this.#page('Page.navigate', { url: `http://127.0.0.1:${this.#server.address().port}/` });
        await this.until(() => this.run('globalThis.kestrel !== undefined'), 'The app starts');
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
