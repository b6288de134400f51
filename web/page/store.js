const TABLE = 'files';
const SEAT = 'seat'; // of the page that has the data, and only one fits in
const PATIENCE = 10_000; // milliseconds; now and then a browser forgets to answer

const ended = request =>
    new Promise((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
        setTimeout(() => reject(new Error('No answer came.')), PATIENCE);
    });

async function openDatabase(databases, version = undefined) {
    const opening = databases.open('kestrel', version);
    opening.onupgradeneeded = () => {
        const { result } = opening;
        if (!result.objectStoreNames.contains(TABLE)) result.createObjectStore(TABLE);
        result.createObjectStore(SEAT).createIndex('number', 'number', { unique: true });
    };
    const database = await ended(opening);
    if (database.objectStoreNames.contains(SEAT)) return database;
    database.close(); // it was made before there were seats
    return openDatabase(databases, database.version + 1);
}

// Some players let their browser keep nothing at all.
function isAllowed() {
    try {
        return Boolean(localStorage);
    } catch {
        return false;
    }
}

// A page that was opened behind another begins when the player turns to it.
const whenSeen = () =>
    new Promise(resolve => {
        const look = () => document.hidden || resolve();
        document.addEventListener('visibilitychange', look);
        look();
    });

// What the app keeps, in the browser's database. It is small: all of it is read at the start, and what changes is
// written at once.
//
// Of several pages, the one that the player opened last has the data. It takes the seat and waits for nobody, since
// the others may sleep; from then on the database refuses what these write, and so they find out.
export class Store {
    #page = `${Math.random()}`;
    #database = null; // when the browser keeps nothing
    #files = new Map();
    #changed = new Set(); // names that the database hasn't got yet
    #hasSeat = false;
    #isSaving = false;
    #isRefused = true; // until something has been saved
    #isReopening = false;
    #isBack = false; // in sight, and doesn't know yet whether another page came meanwhile
    #leave = () => {};

    static async open() {
        const store = new Store();
        await whenSeen();
        if (isAllowed()) await store.#read();
        else console.error('This browser keeps nothing.');
        return store;
    }

    // Two pages side by side: the older one ends with a sentence.
    listen(stage, say) {
        this.#leave = () => {
            stage.sleep();
            say('The app is open already.');
        };
        addEventListener('storage', () => this.#save());
        document.addEventListener('visibilitychange', () => {
            this.#isBack = !document.hidden;
            if (this.#isBack) this.#save();
        });
        this.#save();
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

    async #read() {
        try {
            await this.#open(indexedDB);
            const table = this.#database.transaction(TABLE).objectStore(TABLE);
            const [names, contents] = await Promise.all([ended(table.getAllKeys()), ended(table.getAll())]);
            names.forEach((name, i) => this.#files.set(name, contents[i]));
        } catch (error) {
            console.error(error);
            throw new Error("Your scores can't be opened now. Touch here to try again.");
        }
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
        if (!this.#database) return;
        const names = [...this.#changed];
        this.#changed.clear();
        const refuse = error => {
            for (const name of names) this.#changed.add(name);
            this.#isRefused = true;
            if (names.length) console.error(`${names.join(', ')} could not be saved: ${error}`);
        };
        try {
            const saving = this.#database.transaction([TABLE, SEAT], 'readwrite');
            saving.oncomplete = () => this.#succeed();
            saving.onabort = () => refuse(saving.error);
            const table = saving.objectStore(TABLE);
            for (const name of names) {
                if (this.has(name)) table.put(this.read(name), name);
                else table.delete(name);
            }
            const seat = saving.objectStore(SEAT);
            if (!this.#hasSeat) seat.clear();
            // This comes last, or Firefox would keep the rest without it.
            seat.put({ number: 1 }, this.#page).onerror = ({ target }) => {
                if (target.error.name === 'ConstraintError') this.#giveWay();
            };
            saving.commit(); // at once: the page may be closing
        } catch (error) {
            refuse(error);
            this.#reopen();
        }
    }

    #succeed() {
        this.#isRefused = this.#isBack = false;
        if (this.#hasSeat) return;
        this.#hasSeat = true;
        localStorage.setItem('kestrel', this.#page); // of which the other pages hear
    }

    // Another page has the seat.
    #giveWay() {
        if (document.hidden) return;
        if (this.#isBack) location.reload();
        else this.#leave();
    }

    async #open(databases) {
        this.#database = await openDatabase(databases);
        this.#database.onclose = () => this.#reopen();
        this.#database.onversionchange = () => this.#database.close(); // a later edition gives it another form
        this.#save();
    }

    // WebKit now and then closes the database behind the page, and opens it only to another document.
    async #reopen() {
        if (this.#isReopening) return;
        this.#isReopening = true;
        try {
            const frame = document.createElement('iframe');
            frame.hidden = true;
            document.body.append(frame);
            await this.#open(frame.contentWindow.indexedDB);
            this.#isReopening = false;
        } catch (error) {
            console.error(error);
            location.reload(); // the player reads there what is wrong
        }
    }
}
