const PATIENCE = 3000; // milliseconds until a worker with nothing to do goes

// Reads pictures in a worker, since each takes longer than the page may stand still.
export class Pictures {
    #worker = null;
    #waiting = []; // who asked, in the order in which the answers come
    #leaving; // the timer

    // Null when the app has to read it by itself.
    read(file) {
        clearTimeout(this.#leaving);
        this.#worker ??= this.#start();
        this.#worker.postMessage(file);
        return new Promise(resolve => this.#waiting.push(resolve));
    }

    #start() {
        const worker = new Worker('reader.js', { type: 'module' });
        worker.addEventListener('message', ({ data: picture }) => {
            this.#waiting.shift()(picture);
            // It would keep as much memory as the largest picture took.
            if (!this.#waiting.length) this.#leaving = setTimeout(() => this.#end(), PATIENCE);
        });
        worker.addEventListener('error', () => {
            console.error("Pictures can't be read beside the page.");
            this.#end();
        });
        return worker;
    }

    #end() {
        this.#worker?.terminate();
        this.#worker = null;
        this.#waiting.splice(0).forEach(answer => answer(null));
    }
}
