const TABLE = 'files';
const PATIENCE = 10_000; // milliseconds, for a page that sleeps
const FAREWELL = 1000; // for one that is just being left, as when it is loaded anew

const ended = request =>
    new Promise((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
    });

// Keeps the database to one page at a time: the browser raises its version only when no other page has it open.
async function openAlone() {
    const current = await ended(indexedDB.open('kestrel'));
    current.close();
    const opening = indexedDB.open('kestrel', current.version + 1);
    opening.onupgradeneeded = () => {
        const { result } = opening;
        if (!result.objectStoreNames.contains(TABLE)) result.createObjectStore(TABLE);
    };
    return new Promise((resolve, reject) => {
        const giveUp = () => {
            opening.onsuccess = () => opening.result.close();
            reject(new Error('The app is open already.'));
        };
        const timers = [setTimeout(giveUp, PATIENCE)];
        opening.onblocked = () => timers.push(setTimeout(giveUp, FAREWELL));
        ended(opening)
            .then(resolve, reject)
            .finally(() => timers.forEach(clearTimeout));
    });
}

// What the app keeps, in the browser's database. It is small: all of it is read at the start, and what changes is
// written at once.
export class Store {
    #database;
    #files;
    #changed = new Set(); // names that the database hasn't got yet
    #isSaving = false;
    #isRefused = false;
    #isReopening = false;

    constructor(database, files) {
        this.#database = database;
        this.#files = files;
    }

    static async open() {
        const database = await openAlone();
        const table = database.transaction(TABLE).objectStore(TABLE);
        const [names, contents] = await Promise.all([ended(table.getAllKeys()), ended(table.getAll())]);
        navigator.storage?.persist?.(); // or a browser short of room may throw it away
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
        this.#change(name);
    }

    move(from, to) {
        if (!this.has(from)) return;
        this.write(to, this.read(from));
        this.remove(from);
    }

    remove(name) {
        if (this.#files.delete(name)) this.#change(name);
    }

    // Tries once more what the browser has refused. False until it takes something again.
    flush() {
        if (this.#changed.size) this.#saveSoon();
        return !this.#isRefused;
    }

    #change(name) {
        this.#changed.add(name);
        this.#saveSoon();
    }

    // What changes without a pause is saved together or not at all.
    #saveSoon() {
        if (this.#isSaving) return;
        this.#isSaving = true;
        queueMicrotask(() => {
            this.#isSaving = false;
            this.#save();
        });
    }

    #save() {
        const names = [...this.#changed];
        this.#changed.clear();
        const refuse = error => {
            for (const name of names) this.#changed.add(name);
            this.#isRefused = true;
            console.error(`${names.join(', ')} could not be saved: ${error}`);
        };
        try {
            const saving = this.#database.transaction(TABLE, 'readwrite');
            saving.oncomplete = () => (this.#isRefused = false);
            saving.onabort = () => refuse(saving.error);
            const table = saving.objectStore(TABLE);
            for (const name of names) {
                if (this.has(name)) table.put(this.read(name), name);
                else table.delete(name);
            }
            saving.commit(); // at once: the page may be closing
        } catch (error) {
            refuse(error);
            this.#reopen();
        }
    }

    // Some phones close the database while the page sleeps.
    async #reopen() {
        if (this.#isReopening) return;
        this.#isReopening = true;
        try {
            this.#database = await openAlone();
            this.#isReopening = false; // only now: a browser that refuses for good isn't asked again
            this.flush();
        } catch (error) {
            console.error(`Nothing can be saved any more: ${error.message}`);
        }
    }
}
