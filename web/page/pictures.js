// Reads pictures in a worker, since each takes longer than the page may stand still.
export class Pictures {
    #worker = new Worker('reader.js', { type: 'module' });
    #waiting = []; // who asked, in the order in which the answers come

    constructor() {
        this.#worker.addEventListener('message', ({ data }) => this.#waiting.shift()(data));
        this.#worker.addEventListener('error', () => {
            console.error('No pictures can be read beside the page.');
            this.#worker = null;
            this.#waiting.splice(0).forEach(answer => answer(null));
        });
    }

    // Null when the app has to read it by itself.
    read(file) {
        if (!this.#worker) return null;
        this.#worker.postMessage(file);
        return new Promise(resolve => this.#waiting.push(resolve));
    }
}
