// Serves the page on the local network, and prints its addresses: `node web/tools/serve.mjs FOLDER... [--port 8080]`.
// What isn't in the first folder is looked for in the next.

import * as fs from 'node:fs';
import * as http from 'node:http';
import * as os from 'node:os';
import * as path from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import * as zlib from 'node:zlib';

const CONTENT_TYPES = {
    '.css': 'text/css',
    '.html': 'text/html; charset=utf-8',
    '.js': 'text/javascript',
    '.json': 'application/json',
    '.png': 'image/png',
    '.txt': 'text/plain; charset=utf-8',
    '.wasm': 'application/wasm',
    '.webmanifest': 'application/manifest+json',
    '.webp': 'image/webp',
};

const COMPRESSED_FILE = /\.(png|webp)$/;

function fileFor(folders, address) {
    // The path is absolute, so normalize() leaves no ".." in it that could lead out of the folder.
    const name = path.posix.normalize(decodeURIComponent(new URL(address, 'http://host').pathname));
    return folders
        .map(folder => path.join(folder, name.endsWith('/') ? `${name}index.html` : name))
        .find(file => fs.statSync(file, { throwIfNoEntry: false })?.isFile());
}

export function serve(folders, port, host) {
    const server = http.createServer((request, reply) => {
        let file;
        try {
            file = fileFor(folders, request.url);
        } catch {
            // not a valid address
        }
        if (!file) return reply.writeHead(404).end();
        const { size, mtimeMs } = fs.statSync(file);
        const headers = { 'Cache-Control': 'no-cache', ETag: `"${size}-${mtimeMs}"` };
        if (request.headers['if-none-match'] === headers.ETag) return reply.writeHead(304, headers).end();
        headers['Content-Type'] = CONTENT_TYPES[path.extname(file)] ?? 'application/octet-stream';
        const content = fs.createReadStream(file);
        if (COMPRESSED_FILE.test(file) || !/\bgzip\b/.test(request.headers['accept-encoding'])) {
            reply.writeHead(200, { ...headers, 'Content-Length': size });
            return content.pipe(reply);
        }
        reply.writeHead(200, { ...headers, 'Content-Encoding': 'gzip' });
        content.pipe(zlib.createGzip()).pipe(reply);
    });
    return new Promise((resolve, reject) => {
        server.on('error', reject);
        server.listen(port, host, () => resolve(server));
    });
}

if (fileURLToPath(import.meta.url) === fs.realpathSync(process.argv[1])) {
    const { values, positionals } = parseArgs({
        allowPositionals: true,
        options: { port: { type: 'string', default: '8080' } },
    });
    const server = await serve(positionals, Number(values.port)).catch(error => {
        console.error(`The page can't be served: ${error.message}. (Another port: --port 8081)`);
        process.exit(1);
    });
    const addresses = Object.values(os.networkInterfaces())
        .flat()
        .filter(({ family, internal }) => family === 'IPv4' && !internal);
    const hosts = [...addresses.map(({ address }) => address), 'localhost'];
    console.log('Kestrel is open to the local network. On the phone or tablet, open');
    for (const host of hosts) console.log(`    http://${host}:${server.address().port}/`);
}
