const SILENCE = 20_000; // milliseconds without a byte, after which no more is expected

let underWay = new AbortController(); // gives up all that has been asked for
let silence; // the timer
const bytes = new Map(); // by path: how many one try has brought, at most

// How much of a file has come, unpacked.
export const bytesOf = path => bytes.get(path) ?? 0;

// While anything comes, the rest may only be waiting for its turn.
function hear() {
    clearTimeout(silence);
    silence = setTimeout(() => {
        underWay.abort(new Error('nothing comes any more'));
        underWay = new AbortController();
        navigator.serviceWorker?.controller?.postMessage('hang up');
    }, SILENCE);
}

async function follow(path, { body }) {
    const reader = body.getReader();
    for (let come = 0; ; hear()) {
        const { done, value } = await reader.read();
        if (done) return;
        come += value.length;
        bytes.set(path, Math.max(come, bytesOf(path)));
    }
}

// A file of the page. On a line that has gone dead it ends with an error, which a browser alone may never tell.
export async function request(path, options) {
    hear();
    const reply = await fetch(path, { ...options, signal: underWay.signal });
    if (!reply.ok) throw new Error(`status ${reply.status}`);
    // From a network that first wants a login, for example.
    if (reply.headers.get('Content-Type')?.startsWith('text/html')) throw new Error('a page came instead');
    follow(path, reply.clone()).catch(() => {}); // whoever reads the reply hears of it
    return reply;
}

// For what can't be done without: asks until it has come.
export async function insist(path, ask) {
    for (let tries = 1; ; ++tries) {
        try {
            return await ask(path);
        } catch (error) {
            console.error(`${path} can't be fetched: ${error.message}`);
            await new Promise(resolve => tryLater(tries, resolve)); // see index.html
        }
    }
}
