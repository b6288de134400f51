// Stands between the page and the network, and keeps what has come, so that Kestrel opens without one. The build
// puts FILES in front: the hash of each file of this edition.

const PLACE = 'kestrel';
const isGame = path => /^assets\/(?!fonts\/|main\/|screenshots\/|sound\/|start\/)/.test(path);
// Files that didn't change are the same in the next edition.
const keyOf = path => new URL(`${path}?${FILES[path]}`, registration.scope).href;

async function hashOf(bytes) {
    const hash = new Uint8Array(await crypto.subtle.digest('SHA-256', bytes));
    return [...hash.slice(0, 8)].map(byte => byte.toString(16).padStart(2, '0')).join('');
}

// With `mustStay` it fails when the browser has no room to keep it.
async function bring(path, mustStay = false) {
    const place = await caches.open(PLACE);
    const kept = await place.match(keyOf(path));
    if (kept) return kept;
    const reply = await fetch(new URL(path === 'index.html' ? '.' : path, registration.scope), {
        cache: 'no-cache',
    });
    if (!reply.ok) return reply;
    const bytes = await reply.arrayBuffer();
    // The host has the next edition already, and the two don't mix.
    if ((await hashOf(bytes)) !== FILES[path]) return Response.error();
    const file = new Response(bytes, { headers: { 'Content-Type': reply.headers.get('Content-Type') } });
    await place.put(keyOf(path), file.clone()).catch(error => {
        if (mustStay) throw error;
    });
    return file;
}

async function install() {
    const replies = await Promise.all(
        Object.keys(FILES)
            .filter(path => !isGame(path))
            .map(path => bring(path, true)),
    );
    if (!replies.every(({ ok }) => ok)) throw new Error('This edition could not be fetched whole.');
}

async function removeOthers() {
    const place = await caches.open(PLACE);
    const keys = new Set(Object.keys(FILES).map(keyOf));
    const others = (await place.keys()).filter(({ url }) => !keys.has(url));
    await Promise.all(others.map(request => place.delete(request)));
}

addEventListener('install', event => event.waitUntil(install()));
addEventListener('activate', event => event.waitUntil(removeOthers().then(() => clients.claim())));
addEventListener('message', () => skipWaiting());
addEventListener('fetch', event => {
    const { scope } = registration;
    const address = event.request.url.split(/[?#]/)[0];
    const path = address.startsWith(scope) ? decodeURIComponent(address.slice(scope.length)) || 'index.html' : '';
    if (Object.hasOwn(FILES, path)) event.respondWith(bring(path));
});
