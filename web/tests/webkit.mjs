// WebKit, the engine of Safari on iPhones and iPads, with a virtual screen. It understands as much of
// Chromium's protocol as phone.mjs needs.

import { spawn } from 'node:child_process';
import * as net from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';

const ANSWER_TIMEOUT = 120_000; // milliseconds, for one answer
const MAX_STARTS = 3;

const findPort = () =>
    new Promise(resolve => {
        const server = net.createServer().listen(0, '127.0.0.1', () => {
            const { port } = server.address();
            server.close(() => resolve(port));
        });
    });

// Runs in the page: evaluates an expression, and answers as Chromium would.
const EVALUATION_SCRIPT = `
    const [expression, tell] = arguments;
    Promise.resolve().then(() => (0, eval)(expression)).then(
        value => tell({ result: { value } }),
        error => tell({ exceptionDetails: { text: String(error) } }),
    );`;

export class WebKit {
    #processes = [];
    #address;
    #currentTab; // the tab that gets commands

    // Tries several times, since now and then WebKit doesn't start.
    static async open() {
        for (let attempt = 1; ; ++attempt) {
            const browser = new WebKit();
            try {
                await browser.#start();
                return browser;
            } catch (error) {
                browser.close();
                if (attempt === MAX_STARTS) throw error;
            }
        }
    }

    listen() {} // WebKit sends no events

    // Opens a tab in a window of its own, since in the same window it would stay hidden behind the first tab.
    async openTab() {
        const { handle } = await this.#ask('window/new', { type: 'window' });
        return async (method, params) => {
            if (this.#currentTab !== handle) await this.#ask('window', { handle });
            this.#currentTab = handle;
            return this.#obey(method, params);
        };
    }

    close() {
        for (const { pid } of this.#processes.splice(0)) {
            try {
                process.kill(-pid, 'SIGKILL');
            } catch {
                // this process has ended by itself
            }
        }
    }

    async #start() {
        const screen = this.#run('Xvfb', ['-displayfd', '3', '-nolisten', 'tcp']);
        const { value: display } = await screen.stdio[3].iterator().next(); // comes once the screen is ready
        const port = await findPort();
        const driver = this.#run('WebKitWebDriver', [`--port=${port}`], { DISPLAY: `:${display}`.trim() });
        this.#address = `http://127.0.0.1:${port}/`;
        const isDriverReady = () => fetch(`${this.#address}status`).then(Boolean, () => false);
        while (driver.exitCode === null && !(await isDriverReady())) await sleep(50);
        const { sessionId } = await this.#ask('session', { capabilities: {} });
        this.#address += `session/${sessionId}/`;
        await this.#ask('timeouts', { script: ANSWER_TIMEOUT });
    }

    // Starts a program in a process group of its own, which close() ends as a whole.
    #run(program, options, environment = {}) {
        const started = spawn(program, options, {
            stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
            env: { ...process.env, ...environment },
            detached: true,
        });
        started.on('error', error => console.error(error.message));
        this.#processes.push(started);
        return started;
    }

    async #ask(command, question) {
        const reply = await fetch(this.#address + command, {
            method: question ? 'POST' : 'DELETE',
            headers: { 'Content-Type': 'application/json' },
            body: JSON.stringify(question),
            signal: AbortSignal.timeout(ANSWER_TIMEOUT),
        });
        const { value } = await reply.json();
        if (!reply.ok) throw new Error(`${command}: ${value.error} ${value.message}`);
        return value;
    }

    async #obey(method, params) {
        switch (method) {
            case 'Page.navigate':
                return this.#ask('url', params);
            case 'Page.navigateToHistoryEntry':
                return this.#ask('back', {});
            case 'Page.close':
                return this.#close();
            case 'Runtime.evaluate':
                return this.#ask('execute/async', { script: EVALUATION_SCRIPT, args: [params.expression] });
            case 'Emulation.setDeviceMetricsOverride':
                return this.#fit(params);
            case 'Input.dispatchTouchEvent':
                return this.#touch(params.touchPoints);
        }
    }

    async #close() {
        const [handle] = await this.#ask('window'); // closes the current tab, and returns the others
        await this.#ask('window', { handle });
        this.#currentTab = handle;
    }

    // Resizes the window until the page has this size. The window also has bars, and takes a while to resize.
    async #fit({ width, height }) {
        const script = 'return [innerWidth, innerHeight, outerHeight - innerHeight]';
        for (const end = Date.now() + ANSWER_TIMEOUT; Date.now() < end; await sleep(50)) {
            const [pageWidth, pageHeight, bars] = await this.#ask('execute/sync', { script, args: [] });
            if (pageWidth === width && pageHeight === height) return;
            await this.#ask('window/rect', { width, height: height + bars });
        }
        throw new Error(`The page can't be ${width} x ${height}`);
    }

    #touch([place]) {
        const actions = place
            ? [
                  { type: 'pointerMove', x: place.x, y: place.y },
                  { type: 'pointerDown', button: 0 },
              ]
            : [{ type: 'pointerUp', button: 0 }];
        return this.#ask('actions', { actions: [{ type: 'pointer', id: 'finger', actions }] });
    }
}
