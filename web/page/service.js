// The service worker: caches what the page fetches, so that Kestrel opens without a network. The build puts
// two lists before this code, with the hash of each file of this edition. SHARED is fetched when this worker is
// installed, most of OTHERS later.

const CACHE_NAME = 'kestrel';
const HASHES = { __proto__: null, ...SHARED, ...OTHERS };
const { scope } = registration;
const pathOf = url => decodeURIComponent(url.slice(scope.length).split(/[?#]/)[0]) || 'index.html';
const folderOf = path => path.slice(0, path.lastIndexOf('/'));
// The hash in the key lets the next edition reuse files that didn't change.
const keyOf = path => new URL(`${path}?${HASHES[path]}`, scope).href;

async function hashOf(bytes) {
    const hash = new Uint8Array(await crypto.subtle.digest('SHA-256', bytes));
    return [...hash.slice(0, 8)].map(byte => byte.toString(16).padStart(2, '0')).join('');
}

// Returns the host's headers for a cached file: some of them protect the page, which they must do offline, too.
// Leaves out those about compression, since cached content isn't compressed.
function headersOf(reply) {
    const headers = new Headers(reply.headers);
    for (const name of ['Content-Encoding', 'Content-Length', 'Vary']) headers.delete(name);
    return headers;
}

const request = (path, signal) =>
    fetch(new URL(path === 'index.html' ? '.' : path, scope), { cache: 'no-cache', signal });
let pageAborter = new AbortController(); // aborts all requests of the page

// Aborts the requests of a page that has given up on a dead connection: new ones would wait behind them.
function hangUp() {
    pageAborter.abort();
    pageAborter = new AbortController();
}

// Caches a file. With `mustStay`, fails when the browser has no room for it.
async function cacheFile(path, reply, mustStay = false) {
    const bytes = await reply.arrayBuffer();
    if ((await hashOf(bytes)) !== HASHES[path]) {
        registration.update().catch(() => {}); // looks for the next edition, which may have this file
        throw new Error(`${path} is of another edition.`);
    }
    const cache = await caches.open(CACHE_NAME);
    await cache.put(keyOf(path), new Response(bytes, { headers: headersOf(reply) })).catch(error => {
        if (mustStay) throw error;
    });
}

async function answer(event, path) {
    const cache = await caches.open(CACHE_NAME);
    const cachedReply = await cache.match(keyOf(path));
    if (cachedReply) return cachedReply;
    const reply = await request(path, pageAborter.signal);
    if (!reply.ok) return reply;
    const caching = cacheFile(path, reply.clone());
    event.waitUntil(caching);
    // The page gets each byte as it comes, but the end only once the hash is checked: a wrong file must fail.
    const body = reply.body.pipeThrough(new TransformStream({ flush: () => caching }));
    return new Response(body, { headers: headersOf(reply) });
}

// Caches what all games share, and then each game that the previous edition had cached.
async function install() {
    const cache = await caches.open(CACHE_NAME);
    const ensureCached = async path => {
        if (await cache.match(keyOf(path))) return;
        const reply = await request(path);
        if (!reply.ok) throw new Error(`${path}: status ${reply.status}`);
        await cacheFile(path, reply, true);
    };
    await Promise.all(Object.keys(SHARED).map(ensureCached));
    const folders = new Set((await cache.keys()).map(({ url }) => folderOf(pathOf(url))));
    for (const folder of folders)
        await Promise.all(
            Object.keys(OTHERS)
                .filter(path => folderOf(path) === folder)
                .map(ensureCached),
        );
}

async function removeOutdatedFiles() {
    const cache = await caches.open(CACHE_NAME);
    const keys = new Set(Object.keys(HASHES).map(keyOf));
    const outdatedRequests = (await cache.keys()).filter(({ url }) => !keys.has(url));
    await Promise.all(outdatedRequests.map(request => cache.delete(request)));
}

addEventListener('install', event => event.waitUntil(install()));
addEventListener('activate', event => event.waitUntil(removeOutdatedFiles().then(() => clients.claim())));
addEventListener('message', ({ data }) => (data === 'replace' ? skipWaiting() : hangUp()));
addEventListener('fetch', event => {
    const { url } = event.request;
    const path = url.startsWith(scope) ? pathOf(url) : '';
    if (path in HASHES) event.respondWith(answer(event, path));
});
