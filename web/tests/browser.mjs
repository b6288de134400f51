// Headless Chromium, controlled by its DevTools protocol.

import { spawn } from 'node:child_process';
import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';

const OPTIONS = [
    '--headless=new',
    '--remote-debugging-pipe',
    '--no-first-run',
    '--disable-dev-shm-usage', // some containers have little shared memory
    '--disable-gpu-watchdog', // the watchdog would end the GPU process on a busy machine
    '--use-angle=swiftshader',
    '--enable-unsafe-swiftshader',
    '--ignore-gpu-blocklist',
];
const ANSWER_TIMEOUT = 120_000; // milliseconds, for one answer
const MAX_STARTS = 3;

export class Browser {
    #profile = fs.mkdtempSync(path.join(os.tmpdir(), 'kestrel-browser-'));
    #process;
    #exitPromise;
    #openRequests = new Map(); // by request number
    #listeners = [];
    #lastRequestNumber = 0;
    #complaints = ''; // the end of what the browser has written to stderr

    // Tries several times, since now and then a browser doesn't start. For root and at the last try, starts it
    // without the sandbox, which some containers don't allow, and which our own page doesn't need.
    static async open() {
        for (let attempt = 1; ; ++attempt) {
            const browser = new Browser(process.getuid() !== 0 && attempt < MAX_STARTS);
            try {
                await browser.send('Browser.getVersion');
                return browser;
            } catch (error) {
                await browser.close();
                if (attempt === MAX_STARTS) throw error;
            }
        }
    }

    constructor(hasSandbox) {
        const options = [
            ...OPTIONS,
            ...(hasSandbox ? [] : ['--no-sandbox']),
            `--user-data-dir=${this.#profile}`,
        ];
        this.#process = spawn('chromium', [...options, 'about:blank'], {
            stdio: ['ignore', 'ignore', 'pipe', 'pipe', 'pipe'],
            detached: true, // starts a process group, which close() ends as a whole
        });
        this.#exitPromise = new Promise(resolve => {
            this.#process.once('error', resolve).once('exit', resolve);
        });
        this.#exitPromise.then(() => this.#giveUp('the browser has ended'));
        const [, , complaints, questions, answers] = this.#process.stdio;
        complaints.setEncoding('utf8').on('data', text => {
            this.#complaints = (this.#complaints + text).slice(-2000);
        });
        questions.on('error', () => {}); // send() reports the failure
        let unfinished = '';
        answers.setEncoding('utf8').on('data', text => {
            const messages = (unfinished + text).split('\0');
            unfinished = messages.pop();
            for (const message of messages) this.#hear(JSON.parse(message));
        });
    }

    async send(method, params = {}, sessionId = undefined) {
        const id = ++this.#lastRequestNumber;
        let timer;
        try {
            return await new Promise((resolve, reject) => {
                timer = setTimeout(() => reject(new Error('no answer came')), ANSWER_TIMEOUT);
                this.#openRequests.set(id, { resolve, reject, sessionId });
                const question = JSON.stringify({ id, method, params, sessionId });
                const giveUp = fault => fault && reject(new Error('the browser has ended'));
                this.#process.stdio[3].write(`${question}\0`, giveUp);
            });
        } catch ({ message }) {
            // Leaves out complaints about D-Bus, which Chromium misses without a desktop.
            const complaints = this.#complaints.split('\n').filter(line => !line.includes('dbus/'));
            throw new Error([`${method}: ${message}.`, ...complaints].join('\n').trimEnd());
        } finally {
            clearTimeout(timer);
            this.#openRequests.delete(id);
        }
    }

    // Calls `listener` with each event of the browser, that is, each message that answers no request.
    listen(listener) {
        this.#listeners.push(listener);
    }

    // Opens a tab, which hides the others unless it is beside them. Returns a function that commands the tab.
    async openTab(isBeside) {
        const { targetId } = await this.send('Target.createTarget', {
            url: 'about:blank',
            newWindow: isBeside,
        });
        const { sessionId } = await this.send('Target.attachToTarget', { targetId, flatten: true });
        await this.send('Inspector.enable', {}, sessionId); // reports when the tab has crashed
        return (method, params) => this.send(method, params, sessionId);
    }

    async close() {
        try {
            process.kill(-this.#process.pid, 'SIGKILL');
        } catch {
            // the browser has ended by itself
        }
        await this.#exitPromise;
        await fs.promises.rm(this.#profile, { recursive: true, force: true, maxRetries: 10 });
    }

    #hear({ id, result, error, ...event }) {
        if (event.method === 'Inspector.targetCrashed') this.#giveUp('the page has crashed', event.sessionId);
        if (!id) return this.#listeners.forEach(listener => listener(event));
        if (error) this.#openRequests.get(id)?.reject(error);
        else this.#openRequests.get(id)?.resolve(result);
    }

    // Fails all open requests, or only those of one tab.
    #giveUp(reason, crashedSessionId = undefined) {
        for (const { reject, sessionId } of this.#openRequests.values())
            if (!crashedSessionId || sessionId === crashedSessionId) reject(new Error(reason));
    }
}
