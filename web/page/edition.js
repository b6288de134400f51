const PATIENCE = 2000; // milliseconds for the network's answer
const RETRY_DELAY = 60_000; // milliseconds until the network is asked again after a failure

// The edition of Kestrel that the service worker has cached, where the address is secure. The next one is fetched
// beside it, together with the games that were cached, and takes its place while nothing is in use: when the page is
// opened, or while home is shown.
export class Edition {
    #service = navigator.serviceWorker;
    #registration;
    #isUnused = true;
    #nextCheck = 0; // when to look for the next edition again

    constructor() {
        let isCached = Boolean(this.#service?.controller);
        // Another tab may have switched editions. What this page fetches from now on wouldn't fit its older files.
        this.#service?.addEventListener('controllerchange', () => {
            const wasCached = isCached;
            isCached = Boolean(this.#service.controller); // a browser that is short of room removes the service worker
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
    async tell(isUnused) {
        this.#isUnused = isUnused;
        if (!this.#service || Date.now() < this.#nextCheck) return;
        this.#nextCheck = Infinity;
        try {
            if (!this.#service.controller) this.#registration = null; // the browser may have removed it, too
            this.#registration ??= await this.#service.register('service.js');
            await this.#giveWay();
            this.#nextCheck = 0;
        } catch (error) {
            console.error(`No edition can be kept now: ${error.message}`);
            this.#nextCheck = Date.now() + RETRY_DELAY;
        }
    }

    // Returns whether the next edition takes over: never without a network, since not all of its files are cached.
    async #giveWay() {
        if (!this.#registration?.waiting || !this.#isUnused) return false;
        await Promise.race([this.#registration.update(), timeout()]);
        const { installing, waiting } = this.#registration;
        if (installing || !waiting || !this.#isUnused) return false; // a still newer one is about to come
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
