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

// The host's headers, which protect the page offline, too. Leaves out those about compression, since cached
// content isn't compressed.
function headersOf(reply) {
    const headers = new Headers(reply.headers);
    for (const name of ['Content-Encoding', 'Content-Length', 'Vary']) headers.delete(name);
    return headers;
}

const request = (path, signal) =>
    fetch(new URL(path === 'index.html' ? '.' : path, scope), { cache: 'no-cache', signal });
let pageAborter = new AbortController(); // aborts all requests of the page

// Called when the page has given up on a dead connection: its new requests would wait behind the old ones.
function hangUp() {
    pageAborter.abort();
    pageAborter = new AbortController();
}

// Caches a file. With `mustStay`, fails when the browser has no room for it.
async function keep(path, reply, mustStay = false) {
    const bytes = await reply.arrayBuffer();
    if ((await hashOf(bytes)) !== HASHES[path]) {
        registration.update().catch(() => {}); // the host may have the next edition; the two don't mix
        throw new Error(`${path} is of another edition.`);
    }
    const cache = await caches.open(CACHE_NAME);
    await cache.put(keyOf(path), new Response(bytes, { headers: headersOf(reply) })).catch(error => {
        if (mustStay) throw error;
    });
}

async function answer(event, path) {
    const cache = await caches.open(CACHE_NAME);
    const cached = await cache.match(keyOf(path));
    if (cached) return cached;
    const reply = await request(path, pageAborter.signal);
    if (!reply.ok) return reply;
    const keeping = keep(path, reply.clone());
    event.waitUntil(keeping);
    // The page gets each byte as it comes. Only the file's end waits for the hash: a file of another edition must fail.
    const body = reply.body.pipeThrough(new TransformStream({ flush: () => keeping }));
    return new Response(body, { headers: headersOf(reply) });
}

// Caches what all games share, and then each game that the edition before had cached.
async function install() {
    const cache = await caches.open(CACHE_NAME);
    const keepNow = async path => {
        if (await cache.match(keyOf(path))) return;
        const reply = await request(path);
        if (!reply.ok) throw new Error(`${path}: status ${reply.status}`);
        await keep(path, reply, true);
    };
    await Promise.all(Object.keys(SHARED).map(keepNow));
    const folders = new Set((await cache.keys()).map(({ url }) => folderOf(pathOf(url))));
    for (const folder of folders)
        await Promise.all(
            Object.keys(OTHERS)
                .filter(path => folderOf(path) === folder)
                .map(keepNow),
        );
}

async function removeOutdated() {
    const cache = await caches.open(CACHE_NAME);
    const keys = new Set(Object.keys(HASHES).map(keyOf));
    const outdated = (await cache.keys()).filter(({ url }) => !keys.has(url));
    await Promise.all(outdated.map(request => cache.delete(request)));
}

addEventListener('install', event => event.waitUntil(install()));
addEventListener('activate', event => event.waitUntil(removeOutdated().then(() => clients.claim())));
addEventListener('message', ({ data }) => (data === 'replace' ? skipWaiting() : hangUp()));
addEventListener('fetch', event => {
    const { url } = event.request;
    const path = url.startsWith(scope) ? pathOf(url) : '';
    if (path in HASHES) event.respondWith(answer(event, path));
});
