const TABLE = 'files'; // a table of states, each by its age
const SEAT_TABLE = 'seat'; // a table that only earlier editions create
const COPY_KEY = 'kestrel'; // the item of localStorage that holds a copy of the state
const AGE_LEAD = 1000; // what a new page adds to the age: the page before it may still save some changes
const PATIENCE = 5000; // milliseconds; now and then a browser forgets to answer

const answerTo = request =>
    new Promise((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
        setTimeout(() => reject(new Error('No answer came.')), PATIENCE);
    });

async function openDatabase(databases) {
    const opening = databases.open('kestrel');
    opening.onupgradeneeded = () => opening.result.createObjectStore(TABLE);
    const database = await answerTo(opening);
    if (database.objectStoreNames.contains(SEAT_TABLE)) takeSeat(database);
    return database;
}

// Tells a page of an earlier edition, should one still be open, that a newer page has taken over.
function takeSeat(database) {
    const seat = database.transaction(SEAT_TABLE, 'readwrite').objectStore(SEAT_TABLE);
    seat.clear();
    seat.put({ number: 1 }, 'later');
}

// WebKit closes the database now and then without a reason, and then opens it only to another document: an iframe.
function databasesOfNewFrame() {
    document.querySelector('iframe')?.remove();
    const frame = document.createElement('iframe');
    frame.hidden = true;
    document.body.append(frame);
    return frame.contentWindow.indexedDB;
}

async function readDatabase(database) {
    const table = database.transaction(TABLE).objectStore(TABLE);
    const [keys, contents] = await Promise.all([answerTo(table.getAllKeys()), answerTo(table.getAll())]);
    const newestIndex = keys.filter(Number.isFinite).length - 1; // numbers, the ages, are sorted before names
    if (newestIndex >= 0) return { age: keys[newestIndex], files: contents[newestIndex] };
    // Earlier editions kept each file by its name, and the age among them.
    const files = new Map(keys.map((name, i) => [name, contents[i]]));
    const age = files.get('age') ?? 0;
    files.delete('age');
    return { age, files };
}

function readCopy() {
    try {
        const { age, files } = JSON.parse(localStorage.getItem(COPY_KEY));
        return { age, files: new Map(files.map(([name, text]) => [name, new TextEncoder().encode(text)])) };
    } catch {
        localStorage.removeItem(COPY_KEY); // there was no copy, or half of one
        return { age: -1, files: new Map() };
    }
}

// Reads the age alone, without parsing the files.
const ageOfCopy = () => parseFloat(localStorage.getItem(COPY_KEY)?.slice('{"age":'.length));

function writeCopy(age, files) {
    const texts = [...files].map(([name, bytes]) => [name, new TextDecoder().decode(bytes)]);
    try {
        localStorage.setItem(COPY_KEY, JSON.stringify({ age, files: texts }));
    } catch (error) {
        console.error(`There is no room for a copy: ${error.message}`); // the database will do
    }
}

// Returns whether the page may save anything: some players forbid it.
function isAllowed() {
    try {
        return Boolean(localStorage);
    } catch {
        return false;
    }
}

// Resolves once the page is seen: a page that was opened in the background begins only then.
const whenSeen = () =>
    new Promise(resolve => {
        const check = () => document.hidden || resolve();
        document.addEventListener('visibilitychange', check);
        check();
    });

// What the app saves: a few texts, which are read at the start, and all written together when one of them changes.
//
// Together they are one state, and its age counts the changes. It is saved in two places, since a browser
// that is short of room may empty its database, but not localStorage, which in turn reaches the disk later.
// One rule holds for both places, whatever happens to them, and for any number of pages:
//
// The newest state counts, wherever it is. A page starts with an age above all that it finds. Each of its
// saves brings both places up to its own state, but never writes over a newer one. A page that finds a newer
// state gives way to it.
export class Store {
    #maySave = isAllowed(); // also false once another page has taken over
    #files = new Map();
    #age = 0;
    #savedAge = -1; // of the state in the database
    #database = null; // stays null when it can't be opened
    #isOpening = false;
    #willSave = false;
    #isFresh = true; // just opened or seen again, and not yet compared with the states of other pages
    #leave = () => {};

    static async open() {
        const store = new Store();
        if (store.#maySave) await store.#begin();
        else console.error('This browser keeps nothing.');
        return store;
    }

    // Of two pages side by side, the older one ends with a sentence.
    listen(stage, showMessage) {
        this.#leave = () => {
            this.#maySave = false;
            stage.sleep();
            showMessage('The app is open already.');
        };
        addEventListener('storage', () => this.#save());
        document.addEventListener('visibilitychange', () => {
            this.#isFresh = !document.hidden;
            if (this.#isFresh) this.#save();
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

    // Tries again to save what the browser has refused.
    flush() {
        if (this.#age !== this.#savedAge) this.#saveSoon();
    }

    async #begin() {
        await whenSeen();
        const saved = (await this.#open(indexedDB, false)) ?? (await this.#open(databasesOfNewFrame()));
        if (document.hidden) return this.#begin(); // this state may be outdated when the page is seen again
        const copy = readCopy();
        const { age, files } = saved?.age > copy.age ? saved : copy;
        this.#files = files;
        // Without AGE_LEAD if the database couldn't be read: it may have a newer state. The random part tells
        // pages apart.
        this.#age = age + (saved ? AGE_LEAD : 0) + Math.random();
        this.#save();
    }

    #change() {
        ++this.#age;
        this.#saveSoon();
    }

    // All changes of one task are saved together or not at all.
    #saveSoon() {
        if (this.#willSave) return;
        this.#willSave = true;
        queueMicrotask(() => {
            this.#willSave = false;
            this.#save();
        });
    }

    // Makes all requests without waiting for answers, for the page may be closing.
    #save() {
        if (!this.#maySave) return;
        const age = this.#age;
        if (ageOfCopy() > age) return this.#giveWay();
        if (ageOfCopy() !== age) writeCopy(age, this.#files);
        try {
            const saving = this.#database.transaction(TABLE, 'readwrite');
            const table = saving.objectStore(TABLE);
            table.delete(IDBKeyRange.lowerBound('')); // all text keys: an earlier edition's files
            const countRequest = table.count(IDBKeyRange.lowerBound(age, true));
            countRequest.onsuccess = () => {
                if (countRequest.result) this.#giveWay();
                else this.#isFresh = false;
            };
            table.delete(IDBKeyRange.upperBound(age));
            table.put(this.#files, age);
            saving.oncomplete = () => (this.#savedAge = age);
            saving.onabort = () => console.error(`What has changed could not be saved: ${saving.error}`);
            saving.commit();
        } catch {
            this.#reopen(); // the database was closed, or never open
        }
    }

    // Reloads this page if it is fresh, to take the newer state. Otherwise ends it: a newer page was opened
    // beside it.
    #giveWay() {
        if (document.hidden) return;
        if (this.#isFresh) location.reload();
        else this.#leave();
    }

    // Returns the state that the database has, or null when it can't be read.
    async #open(databases, isLastTry = true) {
        try {
            const database = await openDatabase(databases);
            const saved = await readDatabase(database);
            database.onclose = () => this.#reopen();
            database.onversionchange = () => database.close(); // another edition wants to change its tables
            this.#database = database;
            return saved;
        } catch (error) {
            if (isLastTry) console.error(error);
            return null;
        }
    }

    // A browser that needs room may empty and close the database while the page is open.
    async #reopen() {
        if (this.#isOpening) return;
        this.#isOpening = true;
        this.#savedAge = -1;
        const saved = await this.#open(databasesOfNewFrame());
        this.#isOpening = false;
        if (!saved) return; // the next save tries again
        this.#isFresh = true;
        this.#save();
    }
}
