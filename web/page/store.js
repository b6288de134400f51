const TABLE = 'files';
const AGE = 'age'; // stands among them
const SEAT = 'seat'; // of the page that has the data, and only one fits in
const COPY = 'kestrel'; // in the browser's other storage
const AHEAD = 1000; // changes: a page begins that far after the one before it, which may still write some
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

async function readDatabase(database) {
    const table = database.transaction(TABLE).objectStore(TABLE);
    const [names, contents] = await Promise.all([ended(table.getAllKeys()), ended(table.getAll())]);
    const files = new Map(names.map((name, i) => [name, contents[i]]));
    const age = files.get(AGE) ?? 0; // earlier editions wrote none
    files.delete(AGE);
    return { age, files };
}

// Null when there is none.
function readCopy() {
    try {
        const { age, files } = JSON.parse(localStorage.getItem(COPY));
        return { age, files: new Map(files.map(([name, text]) => [name, new TextEncoder().encode(text)])) };
    } catch {
        return null;
    }
}

function writeCopy(age, files) {
    const texts = [...files].map(([name, bytes]) => [name, new TextDecoder().decode(bytes)]);
    try {
        localStorage.setItem(COPY, JSON.stringify({ age, files: texts }));
    } catch (error) {
        console.error(`There is no room for a copy: ${error.message}`); // the database will do
    }
}

// What the app keeps: a few texts, which are read at the start and written at once when one of them changes.
//
// They are kept twice, since a browser that is short of room empties its database, but not its other storage. The copy
// there is written first, for the page may be closing; but the database reaches the disk sooner. The newer one counts.
//
// Of several pages, the one that the player opened last has the data. It takes the seat and waits for nobody, since
// the others may sleep; from then on the database refuses what these write, and so they find out.
export class Store {
    #page = `${Math.random()}`;
    #isKept = true; // unless the browser keeps nothing
    #database = null; // when it couldn't be opened yet
    #files = new Map();
    #age = 0; // how often they have changed
    #savedAge = 0; // the same of what the database has
    #hasSeat = false;
    #isSaving = false;
    #isRefused = true; // until something has been saved
    #isReopening = false;
    #isBack = false; // in sight, and doesn't know yet whether another page came meanwhile
    #leave = () => {};

    static async open() {
        const store = new Store();
        await whenSeen();
        store.#isKept = isAllowed() && (await store.#read());
        if (!store.#isKept) console.error('This browser keeps nothing.');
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
        this.#change();
    }

    move(from, to) {
        if (!this.has(from)) return;
        this.write(to, this.read(from));
        this.remove(from);
    }

    remove(name) {
        if (this.#files.delete(name)) this.#change();
    }

    // Tries once more what the browser has refused. False until it takes something again.
    flush() {
        if (this.#age !== this.#savedAge) this.#saveSoon();
        return !this.#isRefused;
    }

    // False at a first visit to a browser that has no room: nothing is kept then.
    async #read() {
        let kept = null;
        try {
            await this.#open(indexedDB);
            kept = await readDatabase(this.#database);
        } catch (error) {
            console.error(error);
        }
        const copy = readCopy();
        const newest = !kept || copy?.age > kept.age ? copy : kept;
        if (!newest) {
            if (localStorage.getItem(COPY) === null) return false;
            throw new Error("Your scores can't be opened now. Touch here to try again.");
        }
        this.#files = newest.files;
        this.#age = newest.age + AHEAD;
        this.#save(); // both have the same now, and the other pages hear of it
        return true;
    }

    #change() {
        ++this.#age;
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
        if (!this.#isKept) return;
        const age = this.#age;
        const hasChanged = age !== this.#savedAge;
        const refuse = error => {
            this.#isRefused = true;
            if (hasChanged) console.error(`What has changed could not be saved: ${error}`);
        };
        if (hasChanged && !this.#isOvertaken()) writeCopy(age, this.#files);
        if (!this.#database) return this.#reopen();
        try {
            const saving = this.#database.transaction([TABLE, SEAT], 'readwrite');
            saving.oncomplete = () => {
                this.#isRefused = this.#isBack = false;
                this.#hasSeat = true;
                this.#savedAge = age;
            };
            saving.onabort = () => refuse(saving.error);
            if (hasChanged) {
                const table = saving.objectStore(TABLE);
                table.clear();
                for (const [name, bytes] of this.#files) table.put(bytes, name);
                table.put(age, AGE);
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

    // Another page has been here since.
    #isOvertaken() {
        return readCopy()?.age > this.#age;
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

    // A browser that needs room empties the database and closes it behind the page. WebKit closes it now and then
    // without a reason, and opens it only to another document.
    async #reopen() {
        if (this.#isReopening) return;
        this.#isReopening = true;
        await whenSeen();
        if (this.#isOvertaken()) return this.#giveWay();
        const frame = document.createElement('iframe');
        frame.hidden = true;
        document.body.append(frame);
        try {
            this.#savedAge = 0; // so that it gets everything
            await this.#open(frame.contentWindow.indexedDB);
        } catch (error) {
            console.error(error); // the next save tries again
            frame.remove();
        }
        this.#isReopening = false;
    }
}
