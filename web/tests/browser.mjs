// Headless Chromium, spoken to in its own protocol.

import { spawn } from 'node:child_process';
import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';

const OPTIONS = [
    '--headless=new',
    '--remote-debugging-pipe',
    '--no-sandbox',
    '--no-first-run',
    '--use-angle=swiftshader',
    '--enable-unsafe-swiftshader',
    '--ignore-gpu-blocklist',
];

export class Browser {
    #process;
    #profile;
    #waiting = new Map(); // by the number of what was asked
    #listeners = [];
    #lastNumber = 0;

    // A profile that is kept can be opened again; otherwise nothing stays.
    constructor(profile) {
        this.#profile = profile ?? fs.mkdtempSync(path.join(os.tmpdir(), 'kestrel-browser-'));
        this.isProfileKept = profile !== undefined;
        this.#process = spawn('chromium', [...OPTIONS, `--user-data-dir=${this.#profile}`, 'about:blank'], {
            stdio: ['ignore', 'ignore', 'ignore', 'pipe', 'pipe'],
        });
        let rest = '';
        this.#process.stdio[4].setEncoding('utf8').on('data', text => {
            const messages = (rest + text).split('\0');
            rest = messages.pop();
            for (const message of messages) this.#hear(JSON.parse(message));
        });
    }

    send(method, params = {}, sessionId = undefined) {
        const id = ++this.#lastNumber;
        this.#process.stdio[3].write(`${JSON.stringify({ id, method, params, sessionId })}\0`);
        return new Promise((resolve, reject) => this.#waiting.set(id, { method, resolve, reject }));
    }

    // Hears all that nobody asked for.
    listen(listener) {
        this.#listeners.push(listener);
    }

    // Opens one more tab, which hides the others, and returns what sends to it.
    async openTab() {
        const { targetId } = await this.send('Target.createTarget', { url: 'about:blank' });
        const { sessionId } = await this.send('Target.attachToTarget', { targetId, flatten: true });
        return (method, params) => this.send(method, params, sessionId);
    }

    async close() {
        const hasEnded = new Promise(resolve => this.#process.once('exit', resolve));
        this.send('Browser.close').catch(() => {});
        await hasEnded;
        if (!this.isProfileKept) fs.rmSync(this.#profile, { recursive: true, force: true, maxRetries: 5 });
    }

    #hear({ id, result, error, ...event }) {
        if (!id) return this.#listeners.forEach(listener => listener(event));
        const { method, resolve, reject } = this.#waiting.get(id);
        this.#waiting.delete(id);
        if (error) reject(new Error(`${method}: ${error.message}`));
        else resolve(result);
    }
}
