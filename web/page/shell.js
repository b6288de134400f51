const OPEN = 'open'; // the entry of the browser's history that the back gesture takes away
const isOfApple = 'standalone' in navigator; // whose whole screen ends with a swipe down, and allows no keyboard

const isInBrowser = () => matchMedia('(display-mode: browser)').matches; // not opened from the home screen

// Whether the first touch will give the page the whole screen.
export const fillsScreen = () =>
    isInBrowser() && !isOfApple && document.fullscreenEnabled && matchMedia('(pointer: coarse)').matches;

// Makes the page an app: it has the whole screen, which stays awake, and the back gesture is the app's back key.
export class Shell {
    #hasLeft = false;
    #hasLostScreen = false;
    #isInRun = false;
    #lock = null; // keeps the screen awake until the page is put away
    #isAsking = true; // the player, whether the page may stay; the whole screen would wipe the question away

    constructor() {
        askToStay().finally(() => (this.#isAsking = false));
        const on = (type, action) => document.addEventListener(type, action, { passive: false });
        on('pointerup', event => this.#enter(event));
        on('visibilitychange', () => {
            if (document.hidden) this.#hasLostScreen = true;
            this.#stayAwake();
        });
        for (const type of ['contextmenu', 'touchmove', 'gesturestart', 'selectstart', 'dragstart'])
            on(type, event => event.preventDefault());
        // As it was left, it would show an app that has ended, or what another page has changed since.
        addEventListener('pageshow', ({ persisted }) => persisted && location.reload());
    }

    listen(stage) {
        addEventListener('popstate', () => {
            if (!this.#isInRun) return stage.pressBack();
            // There was no whole screen to take away first, and the gesture is quickly made by accident.
            this.#hasLostScreen = true;
            history.pushState(OPEN, '');
        });
        addEventListener('keydown', ({ key, repeat }) => key === 'Escape' && !repeat && stage.pressBack());
        document.addEventListener('fullscreenchange', () => (this.#hasLostScreen ||= !document.fullscreenElement));
        document.addEventListener('webglcontextlost', () => (this.#hasLostScreen = true), { capture: true });
    }

    // While the page has the whole screen, the back gesture takes only that. But so may a call, or the browser by
    // itself, and a run must not end by it. True once for each time.
    takeLoss(isInRun) {
        this.#isInRun = isInRun;
        const hasLost = this.#hasLostScreen;
        this.#hasLostScreen = false;
        return hasLost;
    }

    leave() {
        this.#hasLeft = true;
        history.go(history.state === OPEN ? -2 : -1);
    }

    // A browser allows all this only while it handles a touch.
    #enter({ pointerType }) {
        if (this.#hasLeft) return location.reload(); // there was no page to go back to
        if (history.state !== OPEN) history.pushState(OPEN, '');
        this.#stayAwake();
        const isWhole = document.fullscreenElement || !isInBrowser();
        const isWriting = document.activeElement !== document.body; // or the keyboard may go
        const mayFill = !isOfApple && !this.#isAsking;
        if (pointerType === 'touch' && !isWhole && !isWriting && mayFill) fillScreen();
    }

    async #stayAwake() {
        if (document.hidden || (this.#lock && !this.#lock.released)) return;
        this.#lock = await navigator.wakeLock?.request('screen').catch(() => null); // the battery may be low
    }
}

// Or a browser that is short of room may throw away what the page keeps.
async function askToStay() {
    const { storage } = navigator; // only with a secure address
    try {
        if (!(await storage?.persisted())) await storage?.persist();
    } catch {
        // It keeps nothing at all.
    }
}

async function fillScreen() {
    try {
        await document.documentElement.requestFullscreen({ navigationUI: 'hide' });
        await screen.orientation.lock('landscape');
    } catch {
        // Some phones allow neither, or not both. The picture lies on its side then.
    }
}
