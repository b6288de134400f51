const PATIENCE = 2000; // milliseconds for the network's answer
const RETRY_DELAY = 60_000; // milliseconds until the network is asked again after a failure

// The edition of Kestrel that the service worker has cached (secure addresses only). The next edition is
// fetched beside it, together with the games that were cached, and takes its place while nothing is in use:
// when the page is opened, or while home is shown.
export class Edition {
    #service = navigator.serviceWorker;
    #registration;
    #isUnused = true;
    #nextCheckTime = 0; // when to look for the next edition again

    constructor() {
        let isCached = Boolean(this.#service?.controller);
        // Another tab may have switched editions. What this page fetches after that wouldn't fit its older files.
        this.#service?.addEventListener('controllerchange', () => {
            const wasCached = isCached;
            isCached = Boolean(this.#service.controller); // the browser may remove the service worker
            if (wasCached && isCached) reloadOnceSeen();
        });
    }

    async open() {
        try {
            this.#registration = await this.#service?.getRegistration();
            if (await this.#giveWay()) await new Promise(() => {}); // waits until the page is reloaded
        } catch {
            // The cached edition will do.
        }
    }

    // Call it regularly once the app has started.
    async update(isUnused) {
        this.#isUnused = isUnused;
        if (!this.#service || Date.now() < this.#nextCheckTime) return;
        this.#nextCheckTime = Infinity;
        try {
            if (!this.#service.controller) this.#registration = null; // the registration may be gone, too
            this.#registration ??= await this.#service.register('service.js');
            await this.#giveWay();
            this.#nextCheckTime = 0;
        } catch (error) {
            console.error(`No edition can be kept now: ${error.message}`);
            this.#nextCheckTime = Date.now() + RETRY_DELAY;
        }
    }

    // Returns whether the next edition takes over: never without a network, since files of it may be missing.
    async #giveWay() {
        if (!this.#registration?.waiting || !this.#isUnused) return false;
        await Promise.race([this.#registration.update(), timeout()]);
        const { installing, waiting } = this.#registration;
        if (installing || !waiting || !this.#isUnused) return false; // `installing` is a still newer edition
        waiting.postMessage('replace');
        return true;
    }
}

function timeout() {
    return new Promise((_, reject) => setTimeout(reject, PATIENCE, new Error('no answer came')));
}

function reloadOnceSeen() {
    if (document.hidden) document.addEventListener('visibilitychange', reloadOnceSeen, { once: true });
    else location.reload();
}
