// What the app comes with. Each file is fetched when it is first wanted.
export class Assets {
    #paths;
    #content = new Map(); // by path: bytes, or null for what can't come
    #fetching = new Map();

    constructor(paths) {
        this.#paths = paths;
    }

    static async open(isEarly) {
        const reply = await fetch('files.json');
        if (!reply.ok) throw new Error('Kestrel is incomplete here: files.json is missing.');
        const assets = new Assets(await reply.json());
        await Promise.all(assets.#paths.filter(isEarly).map(path => assets.fetch(path)));
        return assets;
    }

    // The files right in a folder.
    list(folder) {
        const isIn = path => path.slice(0, path.lastIndexOf('/')) === folder;
        return this.#paths.filter(isIn);
    }

    fetch(path) {
        if (!this.#content.has(path) && !this.#fetching.has(path)) this.#fetching.set(path, this.#bring(path));
        return this.#fetching.get(path);
    }

    // It has come, or can't come.
    isSettled(path) {
        return this.#content.has(path);
    }

    read(path) {
        return this.#content.get(path);
    }

    async #bring(path) {
        try {
            const reply = await fetch(path);
            if (!reply.ok) throw new Error(`status ${reply.status}`);
            this.#content.set(path, new Uint8Array(await reply.arrayBuffer()));
        } catch (error) {
            console.error(`${path} can't be fetched: ${error.message}`);
            this.#content.set(path, null);
        }
        this.#fetching.delete(path);
    }
}
