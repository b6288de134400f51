import { showProgress } from './bar.js';
import { fetchUntilDone, request } from './download.js';
import { PictureDecoder } from './pictures.js';

const RETRY_DELAY = 60_000; // milliseconds until cacheMore() tries again after a failure

const folderOf = path => path.slice(0, path.lastIndexOf('/'));
const isGame = folder => /^assets\/\w+\/\w+$/.test(folder);
const contentOf = async path => new Uint8Array(await (await request(path)).arrayBuffer());
const fileLists = fetchUntilDone('files.json', async path => (await request(path)).json());

// The files that the app comes with, fetched in parts when first wanted: a part is a whole game or a single file.
export class Assets {
    #paths; // of all files
    #sharedPaths; // of files that don't belong to a single game
    #parts = new Map(); // by part, once fetched: the contents of its files, by path
    #pendingFetches = new Map(); // by part: the promise of its fetch
    #decoder = new PictureDecoder();
    #pictures = new Map(); // by path: decoded pictures that the app hasn't taken yet
    #uncachedFolders; // folders that cacheMore() has yet to fetch
    #nextCachingTime = 0;

    constructor({ shared, others }) {
        this.#paths = [...shared, ...others];
        this.#sharedPaths = new Set(shared);
        this.#uncachedFolders = new Set(others.map(folderOf));
    }

    static async open(isForStart, isForHome) {
        const { sizes, ...paths } = await fileLists;
        const assets = new Assets(paths);
        const fetchAll = isWanted => assets.#paths.filter(isWanted).map(path => assets.fetch(path));
        const startFilesFetched = Promise.all(fetchAll(isForStart));
        const barFinished = showProgress(Object.entries(sizes).filter(([path]) => isForStart(path)));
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
        if (!this.#pendingFetches.has(part)) this.#pendingFetches.set(part, this.#load(part));
        return this.#pendingFetches.get(part);
    }

    forget(path) {
        this.#parts.delete(this.#partOf(path));
    }

    // Returns false while the file is being fetched.
    isSettled(path) {
        return !this.#pendingFetches.has(this.#partOf(path));
    }

    read(path) {
        return this.#parts.get(this.#partOf(path))?.get(path);
    }

    // Returns undefined once the app has taken the picture. If the GPU loses it later, the app decodes the file.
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
        if (this.#pendingFetches.size || Date.now() < this.#nextCachingTime) return;
        const begunFolder = [...this.#parts.keys()]
            .map(folderOf)
            .find(folder => this.#uncachedFolders.has(folder));
        const [nextFolder] = isPlaying || navigator.connection?.saveData ? [] : this.#uncachedFolders;
        const folder = begunFolder ?? nextFolder;
        if (!folder) return;
        this.#uncachedFolders.delete(folder);
        this.#nextCachingTime = Infinity; // one folder at a time, or a game opened meanwhile would have to wait
        try {
            await this.#fetchFiles(folder);
            this.#nextCachingTime = 0;
        } catch {
            this.#uncachedFolders.add(folder);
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
        for (const part of this.#parts.keys()) if (!this.#sharedPaths.has(part)) this.#parts.delete(part);
        for (const path of this.#pictures.keys())
            if (!this.#sharedPaths.has(path)) this.#pictures.delete(path);
    }

    async #fetchFiles(part) {
        const paths = this.#paths.filter(path => path === part || folderOf(path) === part);
        return new Map(await Promise.all(paths.map(async path => [path, await contentOf(path)])));
    }

    async #decodePictures(files) {
        const decode = async path => {
            const picture = await this.#decoder.decode(files.get(path));
            if (picture?.isDamaged) throw new Error(`${path} is damaged`);
            this.#pictures.set(path, picture);
        };
        // Pictures that the app has taken count as missing, too: when it fetches their part again, it needs them.
        const isMissing = path => path.endsWith('.webp') && !this.#pictures.has(path);
        await Promise.all([...files.keys()].filter(isMissing).map(decode));
    }

    async #load(part) {
        const load = async () => {
            const files = this.#parts.get(part) ?? (await this.#fetchFiles(part));
            await this.#decodePictures(files);
            this.#parts.set(part, files);
        };
        if (this.#sharedPaths.has(part)) await fetchUntilDone(part, load);
        else await load().catch(error => console.error(`${part} can't be fetched: ${error.message}`));
        this.#pendingFetches.delete(part);
    }
}
