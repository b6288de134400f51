const TABLE = 'files';

const ended = request =>
    new Promise((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
    });

// What the app keeps, in the browser's database. It is small: all of it is read at the start, and each change is
// written at once.
export class Store {
    #database;
    #files;
    #changes = null; // the transaction that takes what is written without a pause

    constructor(database, files) {
        this.#database = database;
        this.#files = files;
    }

    static async open() {
        const opening = indexedDB.open('kestrel', 1);
        opening.onupgradeneeded = () => opening.result.createObjectStore(TABLE);
        const database = await ended(opening);
        const table = database.transaction(TABLE).objectStore(TABLE);
        const [names, contents] = await Promise.all([ended(table.getAllKeys()), ended(table.getAll())]);
        return new Store(database, new Map(names.map((name, i) => [name, contents[i]])));
    }

    has(name) {
        return this.#files.has(name);
    }

    read(name) {
        return this.#files.get(name);
    }

    write(name, bytes) {
        this.#files.set(name, bytes);
        this.#table().put(bytes, name);
    }

    move(from, to) {
        if (!this.has(from)) return;
        this.write(to, this.read(from));
        this.remove(from);
    }

    remove(name) {
        if (this.#files.delete(name)) this.#table().delete(name);
    }

    #table() {
        if (!this.#changes) {
            this.#changes = this.#database.transaction(TABLE, 'readwrite');
            this.#changes.onabort = event => console.error(`Nothing could be saved: ${event.target.error}`);
            queueMicrotask(() => (this.#changes = null));
        }
        return this.#changes.objectStore(TABLE);
    }
}
