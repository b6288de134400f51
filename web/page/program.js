// The program, which is fetched from the first moment on. (What is only preloaded, WebKit fetches twice.)

import { insist, request } from './line.js';

async function compile(path) {
    const reply = await request(path);
    // Not every host knows the type without which a browser won't compile while it comes.
    const isKnown = reply.headers.get('Content-Type') === 'application/wasm';
    return isKnown ? WebAssembly.compileStreaming(reply) : WebAssembly.compile(await reply.arrayBuffer());
}

export const program = insist('kestrel.wasm', compile);
