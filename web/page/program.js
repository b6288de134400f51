// Fetches the program as soon as the page opens. (A preload link won't do: WebKit would fetch it twice.)

import { fetchUntilDone, request } from './download.js';

async function compile(path) {
    // Low priority: some hosts send one file after the other, and all later ones would wait for this long one.
    const reply = await request(path, { priority: 'low' });
    // A browser compiles the file while it comes only if it has this MIME type, which not every host sends.
    const canStream = reply.headers.get('Content-Type') === 'application/wasm';
    return canStream ? WebAssembly.compileStreaming(reply) : WebAssembly.compile(await reply.arrayBuffer());
}

export const program = fetchUntilDone('kestrel.wasm', compile);
