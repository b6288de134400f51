// Fetches the program, from the first moment on. (WebKit would fetch a preloaded one twice.)

import { insist, request } from './download.js';

async function compile(path) {
    // Some hosts send file after file, and all that is asked for later would wait behind this long one.
    const reply = await request(path, { priority: 'low' });
    // Not every host sends the MIME type without which a browser won't compile while the file comes.
    const isKnown = reply.headers.get('Content-Type') === 'application/wasm';
    return isKnown ? WebAssembly.compileStreaming(reply) : WebAssembly.compile(await reply.arrayBuffer());
}

export const program = insist('kestrel.wasm', compile);
