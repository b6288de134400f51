import { Pictures } from './pictures.js';

const AGAIN = 2000; // milliseconds until what can't be done without is asked for once more

const folderOf = path => path.slice(0, path.lastIndexOf('/'));
// Not of one game alone.
const isShared = path => /^[^/]+$|^assets\/(fonts|main|screenshots|sound|start)\//.test(path);
const isGame = folder => /^assets\/\w+\/\w+$/.test(folder);
// What is fetched together: a game comes whole or not at all.
const partOf = path => (isShared(path) ? path : folderOf(path));

async function bytesOf(path) {
    const reply = await fetch(path);
    if (!reply.ok) throw new Error(`status ${reply.status}`);
    return new Uint8Array(await reply.arrayBuffer());
}

// What the app comes with. Each part is fetched when it is first wanted.
export class Assets {
    #paths;
    #parts = new Map(); // by name: its files
    #fetching = new Map();
    #reader = new Pictures();
    #pictures = new Map(); // by path: read ahead, and not yet taken
    #notKept; // games that the service worker hasn't been asked for yet

    constructor(paths) {
        this.#paths = paths;
        this.#notKept = [...new Set(paths.filter(path => !isShared(path)).map(partOf))];
    }

    static async open(isFirst, isNext) {
        const reply = await fetch('files.json');
        if (!reply.ok) throw new Error('Kestrel is incomplete here: files.json is missing.');
        const assets = new Assets(await reply.json());
        const first = assets.#paths.filter(isFirst).map(path => assets.fetch(path));
        assets.#paths.filter(isNext).forEach(path => assets.fetch(path));
        await Promise.all(first);
        return assets;
    }

    // The files right in a folder.
    list(folder) {
        return this.#paths.filter(path => folderOf(path) === folder);
    }

    fetch(path) {
        const part = partOf(path);
        if (isGame(part)) this.#forgetGamesBut(part);
        if (!this.#parts.has(part) && !this.#fetching.has(part)) this.#fetching.set(part, this.#bring(part));
        return this.#fetching.get(part);
    }

    // It has come, or can't come.
    isSettled(path) {
        return !this.#fetching.has(partOf(path));
    }

    read(path) {
        return this.#parts.get(partOf(path))?.get(path);
    }

    // None when it has been taken before: the app reads the file again when the graphics chip has lost the picture.
    picture(path) {
        return this.#pictures.get(path);
    }

    takePicture(path) {
        const picture = this.#pictures.get(path);
        this.#pictures.delete(path);
        return picture;
    }

    // Has one more game kept for times without a network.
    async keepMore() {
        if (!navigator.serviceWorker?.controller || this.#fetching.size || !this.#notKept.length) return;
        const part = this.#notKept.shift();
        const isThere = await this.#fetchAll(part).then(
            () => true,
            () => false,
        );
        if (!isThere) this.#notKept.push(part);
    }

    #forgetGamesBut(game) {
        if (this.#parts.has(game)) return;
        for (const part of this.#parts.keys()) if (!isShared(part)) this.#parts.delete(part);
        for (const path of this.#pictures.keys()) if (!isShared(path)) this.#pictures.delete(path);
    }

    async #fetchAll(part) {
        const paths = this.#paths.filter(path => partOf(path) === part);
        return new Map(await Promise.all(paths.map(async path => [path, await bytesOf(path)])));
    }

    async #readAhead(files) {
        const read = async path => this.#pictures.set(path, await this.#reader.read(files.get(path)));
        await Promise.all([...files.keys()].filter(path => path.endsWith('.webp')).map(read));
    }

    async #bring(part) {
        try {
            const files = await this.#fetchAll(part);
            await this.#readAhead(files);
            this.#parts.set(part, files);
        } catch (error) {
            console.error(`${part} can't be fetched: ${error.message}`);
            if (isShared(part)) {
                await new Promise(resolve => setTimeout(resolve, AGAIN));
                return this.#bring(part);
            }
        }
        this.#fetching.delete(part);
    }
}
