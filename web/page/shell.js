const OPEN = 'open'; // the entry of the browser's history that the back gesture takes away
const PAUSE = 300; // milliseconds in which a page that is put away is told so

// Makes the page an app: it has the whole screen, which stays awake, and the back gesture is the app's back key.
export class Shell {
    #hasLeft = false;
    #lock = null; // keeps the screen awake until the page is put away

    constructor() {
        const on = (type, action) => document.addEventListener(type, action, { passive: false });
        on('pointerup', event => this.#enter(event));
        on('visibilitychange', () => this.#stayAwake());
        for (const type of ['contextmenu', 'touchmove', 'gesturestart', 'selectstart', 'dragstart'])
            on(type, event => event.preventDefault());
        // A browser that shows a page again as it was left would show an app that has ended.
        addEventListener('pageshow', () => this.#hasLeft && location.reload());
    }

    listen(stage) {
        addEventListener('popstate', () => stage.pressBack());
        // While the page has the whole screen, the gesture takes only that.
        document.addEventListener('fullscreenchange', () => {
            const isSeen = () => !document.hidden && !document.fullscreenElement;
            if (isSeen()) setTimeout(() => isSeen() && stage.pressBack(), PAUSE);
        });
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
        const isWhole = document.fullscreenElement || !matchMedia('(display-mode: browser)').matches;
        if (pointerType === 'touch' && !isWhole) fillScreen();
    }

    async #stayAwake() {
        if (document.hidden || (this.#lock && !this.#lock.released)) return;
        this.#lock = await navigator.wakeLock?.request('screen').catch(() => null); // the battery may be low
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
