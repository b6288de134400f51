const MAX_IDLE_TIME = 3000; // milliseconds until a worker with nothing to do is ended
const MAX_ANSWER_TIME = 20_000; // milliseconds until a worker that doesn't answer is ended

// Decodes pictures in a worker, since large ones would block the page for too long.
export class PictureDecoder {
    #worker = null;
    #resolvers = []; // the resolve functions of open requests, in the order of the answers
    #endTimer;

    // Resolves to null when the app has to decode the file by itself.
    decode(file) {
        this.#worker ??= this.#start();
        this.#worker.postMessage(file);
        const reading = new Promise(resolve => this.#resolvers.push(resolve));
        this.#restartEndTimer();
        return reading;
    }

    #start() {
        const worker = new Worker('reader.js', { type: 'module' });
        worker.addEventListener('message', ({ data: picture }) => {
            this.#resolvers.shift()(picture);
            this.#restartEndTimer();
        });
        worker.addEventListener('error', () => {
            console.error("Pictures can't be read beside the page.");
            this.#end();
        });
        return worker;
    }

    // Ends the worker after a while: an idle one would keep as much memory as the largest picture took.
    #restartEndTimer() {
        clearTimeout(this.#endTimer);
        this.#endTimer = setTimeout(
            () => this.#end(),
            this.#resolvers.length ? MAX_ANSWER_TIME : MAX_IDLE_TIME,
        );
    }

    #end() {
        this.#worker?.terminate();
        this.#worker = null;
        this.#resolvers.splice(0).forEach(resolve => resolve(null));
    }
}
