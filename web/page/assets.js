import { followFiles } from './bar.js';
import { fetchUntilDone, request } from './download.js';
import { Pictures } from './pictures.js';

const RETRY_DELAY = 60_000; // milliseconds until caching ahead goes on after a failure

const folderOf = path => path.slice(0, path.lastIndexOf('/'));
const isGame = folder => /^assets\/\w+\/\w+$/.test(folder);
const contentOf = async path => new Uint8Array(await (await request(path)).arrayBuffer());
const fileLists = fetchUntilDone('files.json', async path => (await request(path)).json());

// The files that the app comes with, fetched in parts when first wanted: a part is a whole game or a single file.
export class Assets {
    #paths;
    #shared;
    #parts = new Map(); // the files of each fetched part, by its name
    #fetching = new Map();
    #reader = new Pictures();
    #pictures = new Map(); // decoded ahead and not yet taken, by path
    #notCached; // folders that cacheMore() has yet to fetch
    #nextCachingTime = 0;

    constructor({ shared, others }) {
        this.#paths = [...shared, ...others];
        this.#shared = new Set(shared);
        this.#notCached = new Set(others.map(folderOf));
    }

    static async open(isForStart, isForHome) {
        const { sizes, ...paths } = await fileLists;
        const assets = new Assets(paths);
        const fetchAll = isWanted => assets.#paths.filter(isWanted).map(path => assets.fetch(path));
        const startFilesFetched = Promise.all(fetchAll(isForStart));
        const barFinished = followFiles(Object.entries(sizes).filter(([path]) => isForStart(path)));
        // Fetched any sooner, the files for the home screen would slow down those for the start.
        Promise.all([startFilesFetched, barFinished]).then(() => fetchAll(isForHome));
        await startFilesFetched;
        return assets;
    }

    // The files directly in a folder, without those in its subfolders.
    list(folder) {
        return this.#paths.filter(path => folderOf(path) === folder);
    }

    fetch(path) {
        const part = this.#partOf(path);
        if (isGame(part)) this.#forgetGamesBut(part);
        if (!this.#fetching.has(part)) this.#fetching.set(part, this.#load(part));
        return this.#fetching.get(part);
    }

    forget(path) {
        this.#parts.delete(this.#partOf(path));
    }

    // Returns false while the file is being fetched.
    isSettled(path) {
        return !this.#fetching.has(this.#partOf(path));
    }

    read(path) {
        return this.#parts.get(this.#partOf(path))?.get(path);
    }

    // Undefined once the app has taken the picture: if the GPU loses it, the app decodes the file by itself.
    picture(path) {
        return this.#pictures.get(path);
    }

    takePicture(path) {
        const picture = this.#pictures.get(path);
        this.#pictures.delete(path);
        return picture;
    }

    // Caches one more folder for offline play. Folders of which a file has been fetched come first. The others
    // wait while a game runs or data saver is on.
    async cacheMore(isPlaying) {
        if (!navigator.serviceWorker?.controller) return;
        if (this.#fetching.size || Date.now() < this.#nextCachingTime) return;
        const begunFolder = [...this.#parts.keys()].map(folderOf).find(folder => this.#notCached.has(folder));
        const [nextFolder] = isPlaying || navigator.connection?.saveData ? [] : this.#notCached;
        const folder = begunFolder ?? nextFolder;
        if (!folder) return;
        this.#notCached.delete(folder);
        this.#nextCachingTime = Infinity; // one folder at a time, or an opened game would wait
        try {
            await this.#fetchAll(folder);
            this.#nextCachingTime = 0;
        } catch {
            this.#notCached.add(folder);
            this.#nextCachingTime = Date.now() + RETRY_DELAY;
        }
    }

    // The part that a file is fetched with: its whole game, or the file alone.
    #partOf(path) {
        const folder = folderOf(path);
        return isGame(folder) ? folder : path;
    }

    #forgetGamesBut(game) {
        if (this.#parts.has(game)) return;
        for (const part of this.#parts.keys()) if (!this.#shared.has(part)) this.#parts.delete(part);
        for (const path of this.#pictures.keys()) if (!this.#shared.has(path)) this.#pictures.delete(path);
    }

    async #fetchAll(part) {
        const paths = this.#paths.filter(path => path === part || folderOf(path) === part);
        return new Map(await Promise.all(paths.map(async path => [path, await contentOf(path)])));
    }

    async #readAhead(files) {
        const read = async path => {
            const picture = await this.#reader.read(files.get(path));
            if (picture?.isDamaged) throw new Error(`${path} is damaged`);
            this.#pictures.set(path, picture);
        };
        // Pictures that the app has taken are decoded again when their part is asked for again.
        const isMissing = path => path.endsWith('.webp') && !this.#pictures.has(path);
        await Promise.all([...files.keys()].filter(isMissing).map(read));
    }

    async #load(part) {
        const load = async () => {
            const files = this.#parts.get(part) ?? (await this.#fetchAll(part));
            await this.#readAhead(files);
            this.#parts.set(part, files);
        };
        if (this.#shared.has(part)) await fetchUntilDone(part, load);
        else await load().catch(error => console.error(`${part} can't be fetched: ${error.message}`));
        this.#fetching.delete(part);
    }
}
