const ANSWER_TIMEOUT = 2000; // milliseconds for the network's answer
const RETRY_DELAY = 60_000; // milliseconds until the network is asked again after a failure

// The edition of Kestrel that the service worker has cached (only at secure addresses). The next edition is
// fetched in the background, with all games that were cached, and replaces this one while no game is in use:
// when the page is opened, or while home is shown.
export class Edition {
    #service = navigator.serviceWorker;
    #registration;
    #isUnused = true;
    #nextCheckTime = 0; // when to look for the next edition again

    constructor() {
        let isCached = Boolean(this.#service?.controller);
        // Reloads the page when this or another tab has switched editions: new files wouldn't fit the loaded ones.
        this.#service?.addEventListener('controllerchange', () => {
            const wasCached = isCached;
            isCached = Boolean(this.#service.controller); // false if the browser has removed the worker
            if (wasCached && isCached) reloadOnceSeen();
        });
    }

    async open() {
        try {
            this.#registration = await this.#service?.getRegistration();
            if (await this.#switchEdition()) await new Promise(() => {}); // waits until the page is reloaded
        } catch {
            // The page opens with the cached edition.
        }
    }

    // Registers the service worker if need be, and switches to the next edition if possible. Call this regularly
    // once the app has started.
    async update(isUnused) {
        this.#isUnused = isUnused;
        if (!this.#service || Date.now() < this.#nextCheckTime) return;
        this.#nextCheckTime = Infinity;
        try {
            if (!this.#service.controller) this.#registration = null; // the browser may have removed it
            this.#registration ??= await this.#service.register('service.js');
            await this.#switchEdition();
            this.#nextCheckTime = 0;
        } catch (error) {
            console.error(`No edition can be kept now: ${error.message}`);
            this.#nextCheckTime = Date.now() + RETRY_DELAY;
        }
    }

    // Returns whether the next edition takes over. Fails without a network, as files of that edition may be missing.
    async #switchEdition() {
        if (!this.#registration?.waiting || !this.#isUnused) return false;
        await Promise.race([this.#registration.update(), timeout()]);
        const { installing, waiting } = this.#registration;
        if (installing || !waiting || !this.#isUnused) return false; // `installing` is a still newer edition
        waiting.postMessage('replace');
        return true;
    }
}

function timeout() {
    return new Promise((_, reject) => setTimeout(reject, ANSWER_TIMEOUT, new Error('no answer came')));
}

function reloadOnceSeen() {
    if (document.hidden) document.addEventListener('visibilitychange', reloadOnceSeen, { once: true });
    else location.reload();
}
