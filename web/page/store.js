const TABLE = 'files'; // the table of saved states; each state's key is its age
const SEAT_TABLE = 'seat'; // exists only in a database that an earlier edition has created
const COPY_KEY = 'kestrel'; // the item of localStorage that holds a copy of the state
const AGE_LEAD = 1000; // a new page adds this to the age, since an older page may still save some changes
const ANSWER_TIMEOUT = 5000; // milliseconds; sometimes a browser never answers

const answerTo = request =>
    new Promise((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
        setTimeout(() => reject(new Error('No answer came.')), ANSWER_TIMEOUT);
    });

async function openDatabase(databases) {
    const openRequest = databases.open('kestrel');
    openRequest.onupgradeneeded = () => openRequest.result.createObjectStore(TABLE);
    const database = await answerTo(openRequest);
    if (database.objectStoreNames.contains(SEAT_TABLE)) notifyEarlierEdition(database);
    return database;
}

// Tells a page of an earlier edition, should one still be open, that a newer page has taken over.
function notifyEarlierEdition(database) {
    const seat = database.transaction(SEAT_TABLE, 'readwrite').objectStore(SEAT_TABLE);
    seat.clear();
    seat.put({ number: 1 }, 'later');
}

// Sometimes WebKit closes the database without a reason. Then only another document, such as an iframe, can open it.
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
    const newestIndex = keys.filter(Number.isFinite).length - 1; // ages, as numbers, are sorted before names
    if (newestIndex >= 0) return { age: keys[newestIndex], files: contents[newestIndex] };
    // Earlier editions saved each file under its name, and the age as one more file.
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
        localStorage.removeItem(COPY_KEY); // the copy is missing or incomplete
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
        console.error(`There is no room for a copy: ${error.message}`); // the database is enough
    }
}

// Returns whether the page may save anything: some players forbid it.
function isSavingAllowed() {
    try {
        return Boolean(localStorage);
    } catch {
        return false;
    }
}

// Resolves once the page is visible. A page that was opened in the background waits for that.
const whenSeen = () =>
    new Promise(resolve => {
        const check = () => document.hidden || resolve();
        document.addEventListener('visibilitychange', check);
        check();
    });

// The files that the app saves: a few texts. All are read at the start, and written together when one changes.
//
// Together the files are one state, and its age counts the changes. The state is saved in two places, the
// browser's database and localStorage: a browser that is short of room may empty the database, and localStorage
// reaches the disk later. One rule holds for both places, and for any number of pages:
//
// The state with the highest age counts, wherever it is. A new page starts with a higher age than any it finds.
// Each save writes the page's state to both places, but never over a newer state. A page that finds a newer
// state gives way to it.
export class Store {
    #maySave = isSavingAllowed(); // also false once another page has taken over
    #files = new Map();
    #age = 0; // of the state in #files
    #savedAge = -1; // of the state in the database
    #database = null; // stays null when it can't be opened
    #isOpening = false;
    #willSave = false;
    #isFresh = true; // just opened or seen again, and not yet compared with the states of other pages
    #leave = () => {};

    static async open() {
        const store = new Store();
        if (store.#maySave) await store.#load();
        else console.error('This browser keeps nothing.');
        return store;
    }

    // When two pages are open side by side, the older one ends with a message.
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
        this.#onChange();
    }

    move(from, to) {
        if (!this.has(from)) return;
        this.write(to, this.read(from));
        this.remove(from);
    }

    remove(name) {
        if (this.#files.delete(name)) this.#onChange();
    }

    // Tries again to save what the browser has refused.
    flush() {
        if (this.#age !== this.#savedAge) this.#saveSoon();
    }

    async #load() {
        await whenSeen();
        const savedState = (await this.#open(indexedDB, false)) ?? (await this.#open(databasesOfNewFrame()));
        if (document.hidden) return this.#load(); // once the page is seen again, this state may be outdated
        const copy = readCopy();
        const { age, files } = savedState?.age > copy.age ? savedState : copy;
        this.#files = files;
        // Adds no AGE_LEAD if the database couldn't be read, since a newer state may be in there. The random part
        // tells pages apart.
        this.#age = age + (savedState ? AGE_LEAD : 0) + Math.random();
        this.#save();
    }

    #onChange() {
        ++this.#age;
        this.#saveSoon();
    }

    // Saves once the code that runs now has returned, so that all its changes are saved together or not at all.
    #saveSoon() {
        if (this.#willSave) return;
        this.#willSave = true;
        queueMicrotask(() => {
            this.#willSave = false;
            this.#save();
        });
    }

    // Saves the state in both places. Makes all requests without waiting for answers: the page may be closing.
    #save() {
        if (!this.#maySave) return;
        const age = this.#age;
        if (ageOfCopy() > age) return this.#giveWay();
        if (ageOfCopy() !== age) writeCopy(age, this.#files);
        try {
            const transaction = this.#database.transaction(TABLE, 'readwrite');
            const table = transaction.objectStore(TABLE);
            table.delete(IDBKeyRange.lowerBound('')); // all text keys: the files of earlier editions
            const countRequest = table.count(IDBKeyRange.lowerBound(age, true));
            countRequest.onsuccess = () => {
                if (countRequest.result) this.#giveWay();
                else this.#isFresh = false;
            };
            table.delete(IDBKeyRange.upperBound(age));
            table.put(this.#files, age);
            transaction.oncomplete = () => (this.#savedAge = age);
            transaction.onabort = () =>
                console.error(`What has changed could not be saved: ${transaction.error}`);
            transaction.commit();
        } catch {
            this.#reopen(); // the database was closed, or never open
        }
    }

    // Called when a newer state was found. If this page was just opened or seen again, reloads it, so that it
    // takes that state. Otherwise a newer page was opened beside this one, so this one ends.
    #giveWay() {
        if (document.hidden) return;
        if (this.#isFresh) location.reload();
        else this.#leave();
    }

    // Returns the state that the database has, or null when it can't be read.
    async #open(databases, isLastTry = true) {
        try {
            const database = await openDatabase(databases);
            const savedState = await readDatabase(database);
            database.onclose = () => this.#reopen();
            database.onversionchange = () => database.close(); // lets another edition change the tables
            this.#database = database;
            return savedState;
        } catch (error) {
            if (isLastTry) console.error(error);
            return null;
        }
    }

    // Opens the database again: a browser that needs room may empty and close it while the page is open.
    async #reopen() {
        if (this.#isOpening) return;
        this.#isOpening = true;
        this.#savedAge = -1;
        const savedState = await this.#open(databasesOfNewFrame());
        this.#isOpening = false;
        if (!savedState) return; // the next save tries again
        this.#isFresh = true;
        this.#save();
    }
}
