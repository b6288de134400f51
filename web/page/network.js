const MAX_WAIT = 30_000; // milliseconds for a complete answer
const MAX_REPLY_LENGTH = 1 << 20; // characters

// Sends requests to web services. Each has a number, with which the app regularly asks for new answers.
export class Network {
    #requests = new Map(); // by number: { answers, aborter }
    #lastNumber = 0;

    start(request) {
        const number = ++this.#lastNumber;
        const aborter = new AbortController();
        const answers = [];
        this.#requests.set(number, { answers, aborter });
        const timer = request.isStream ? 0 : setTimeout(() => aborter.abort(), MAX_WAIT);
        send(request, aborter.signal, answer => answers.push(answer))
            .catch(() => answers.push({ status: 0, body: '', error: 'No answer came.' }))
            .finally(() => clearTimeout(timer));
        return number;
    }

    take(number) {
        return this.#requests.get(number)?.answers.shift();
    }

    drop(number) {
        this.#requests.get(number)?.aborter.abort();
        this.#requests.delete(number);
    }
}

async function send({ url, query, headers, form, json, isStream }, signal, onAnswer) {
    const address = new URL(url);
    for (const [name, value] of query) address.searchParams.append(name, value);
    const options = {
        headers: new Headers(headers),
        signal,
        cache: 'no-store', // or it would seem that there is a network when there is none
        credentials: 'omit',
        redirect: 'error', // another host must not get the request's content
    };
    if (json !== null) {
        options.headers.set('Content-Type', 'application/json');
        Object.assign(options, { method: 'POST', body: JSON.stringify(json) });
    } else if (form.length) Object.assign(options, { method: 'POST', body: new URLSearchParams(form) });

    const reply = await fetch(address, options);
    let text = '';
    const reader = reply.body.pipeThrough(new TextDecoderStream()).getReader();
    for (;;) {
        const { done, value } = await reader.read();
        if (done) break;
        text += value;
        if (isStream) text = passEvents(text.replaceAll('\r', ''), onAnswer);
        if (text.length > MAX_REPLY_LENGTH) throw new Error('The answer is too long.');
    }
    onAnswer({ status: reply.status, body: text, error: '' });
}

// Passes the complete events to `onAnswer`, and returns the incomplete rest of the stream.
function passEvents(stream, onAnswer) {
    const events = stream.split('\n\n');
    const rest = events.pop();
    for (const event of events) {
        const lines = event.split('\n').filter(line => line.startsWith('data:'));
        onAnswer({ event: lines.map(line => line.slice('data:'.length)).join('') });
    }
    return rest;
}
