const isAppleDevice = 'standalone' in navigator; // there, full screen ends with a swipe down, and allows no keyboard

// How many history entries to add for the back gesture: in a run, the first gesture only pauses the game.
const MAX_ENTRIES = 2;
const addedEntryCount = () => Number(history.state) || 0; // earlier editions stored a word there

const isInBrowser = () => matchMedia('(display-mode: browser)').matches; // not opened from the home screen

// Returns whether a touch can give the page the whole screen.
export const canFillScreen = () =>
    isInBrowser() && !isAppleDevice && document.fullscreenEnabled && matchMedia('(pointer: coarse)').matches;

// Makes the page behave like an app, as far as the browser allows: the page fills the screen, the screen stays
// awake, and the back gesture is the app's back key.
export class Shell {
    pauseRun = () => false; // replaced by the app's function, which returns false when there is no run
    #hasLeft = false;
    #wakeLock = null; // keeps the screen awake until the page is hidden
    #isAsking = true; // about persistent storage; full screen would close the browser's question

    constructor() {
        askForPersistence().finally(() => (this.#isAsking = false));
        const on = (type, action) => document.addEventListener(type, action, { passive: false });
        on('pointerup', event => this.#handleTouch(event));
        on('visibilitychange', () => {
            if (document.hidden) this.pauseRun();
            this.#stayAwake();
        });
        for (const type of ['contextmenu', 'touchmove', 'gesturestart', 'selectstart', 'dragstart'])
            on(type, event => event.preventDefault());
        // Reloads a page that comes from the back/forward cache: the app may have ended, or its data be outdated.
        addEventListener('pageshow', ({ persisted }) => persisted && location.reload());
    }

    listen(stage) {
        // The back gesture is quickly made by accident, so it only pauses a run. A run also pauses when full
        // screen ends, by the gesture, a phone call or the browser itself.
        addEventListener('popstate', () => this.pauseRun() || stage.pressBack());
        document.addEventListener('fullscreenchange', () => document.fullscreenElement || this.pauseRun());
        document.addEventListener('webglcontextlost', () => this.pauseRun(), { capture: true });
        addEventListener('keydown', ({ key, repeat }) => key === 'Escape' && !repeat && stage.pressBack());
    }

    leave() {
        this.#hasLeft = true;
        history.go(-1 - addedEntryCount());
    }

    // Does what some browsers allow only while they handle a touch.
    #handleTouch({ pointerType }) {
        if (this.#hasLeft) return location.reload(); // leave() has found no page to go back to
        // WebKit skips history entries that were added without a touch.
        if (addedEntryCount() < MAX_ENTRIES) history.pushState(addedEntryCount() + 1, '');
        this.#stayAwake();
        const hasWholeScreen = document.fullscreenElement || !isInBrowser();
        const isWriting = document.activeElement !== document.body; // full screen may close the keyboard
        const mayFill = !isAppleDevice && !this.#isAsking;
        if (pointerType === 'touch' && !hasWholeScreen && !isWriting && mayFill) fillScreen();
    }

    async #stayAwake() {
        if (document.hidden || (this.#wakeLock && !this.#wakeLock.released)) return;
        this.#wakeLock = await navigator.wakeLock?.request('screen').catch(() => null); // fails on low battery
    }
}

// Asks for persistent storage, or a browser that is short of room may delete what the page has saved.
async function askForPersistence() {
    const { storage } = navigator; // undefined unless the address is secure
    try {
        if (!(await storage?.persisted())) await storage?.persist();
    } catch {
        // A browser that saves nothing may fail here.
    }
}

async function fillScreen() {
    try {
        await document.documentElement.requestFullscreen({ navigationUI: 'hide' });
        await screen.orientation.lock('landscape');
    } catch {
        // Some phones refuse full screen or the lock. Held upright, they show the stage rotated by 90 degrees.
    }
}
