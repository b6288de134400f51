const MAX_SILENCE = 20_000; // milliseconds without a byte, after which all requests are aborted

let aborter = new AbortController(); // aborts all requests
let silenceTimer; // runs out when no byte has come for MAX_SILENCE
const fetchedSizes = new Map(); // by path: the most bytes that any attempt has fetched

// How much of a file has come, in bytes after decompression.
export const fetchedSizeOf = path => fetchedSizes.get(path) ?? 0;

// Restarts the timer that aborts all requests. All share it, since some files may wait while another comes.
function restartSilenceTimer() {
    clearTimeout(silenceTimer);
    silenceTimer = setTimeout(() => {
        aborter.abort(new Error('nothing comes any more'));
        aborter = new AbortController();
        navigator.serviceWorker?.controller?.postMessage('hang up');
    }, MAX_SILENCE);
}

async function countBytes(path, { body }) {
    const reader = body.getReader();
    for (let fetchedSize = 0; ; restartSilenceTimer()) {
        const { done, value } = await reader.read();
        if (done) return;
        fetchedSize += value.length;
        fetchedSizes.set(path, Math.max(fetchedSize, fetchedSizeOf(path)));
    }
}

// Fetches a file of the page. Fails when the connection has gone dead, which a browser alone may never notice.
export async function request(path, options) {
    restartSilenceTimer();
    const reply = await fetch(path, { ...options, signal: aborter.signal });
    if (!reply.ok) throw new Error(`status ${reply.status}`);
    // Some networks answer with a login page, for example.
    if (reply.headers.get('Content-Type')?.startsWith('text/html')) throw new Error('a page came instead');
    countBytes(path, reply.clone()).catch(() => {}); // whoever reads the reply gets the error, too
    return reply;
}

// Fetches what the page can't do without: calls `ask` until it succeeds.
export async function fetchUntilDone(path, ask) {
    for (let tries = 1; ; ++tries) {
        try {
            return await ask(path);
        } catch (error) {
            console.error(`${path} can't be fetched: ${error.message}`);
            await new Promise(resolve => tryLater(tries, resolve)); // index.html defines tryLater()
        }
    }
}
