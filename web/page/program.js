// Fetches the program as soon as the page opens. (A preload link won't do: WebKit would fetch it twice.)

import { fetchUntilDone, request } from './download.js';

async function compile(path) {
    // Low priority: some hosts send one file after the other, and the others would wait for this large one.
    const reply = await request(path, { priority: 'low' });
    // Only with this MIME type can a browser compile the file while it comes, and not every host sends it.
    const canStream = reply.headers.get('Content-Type') === 'application/wasm';
    return canStream ? WebAssembly.compileStreaming(reply) : WebAssembly.compile(await reply.arrayBuffer());
}

export const program = fetchUntilDone('kestrel.wasm', compile);
