// Runs Kestrel without a screen, for scripts:
//
//     const say = startKestrel('1280x720');
//     await say('launch 1');
//     const { texts } = await say('texts');
//
// When a command fails, say() throws the driver's error message and ends Kestrel.

import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import { ROOT } from '../art/workshop/recipes.mjs';

export function startKestrel(size, seed = 1) {
    const { stdin, stdout } = spawn('./drive', ['--size', size, '--seed', seed], {
        cwd: ROOT,
        stdio: ['pipe', 'pipe', 'inherit'],
    });
    stdin.on('error', () => {}); // ignored: if Kestrel has ended, the missing answer shows it
    const answers = createInterface(stdout)[Symbol.asyncIterator]();
    return async line => {
        stdin.write(line + '\n');
        const { value = '{"error":"Kestrel has ended."}' } = await answers.next();
        const answer = JSON.parse(value);
        if (answer.ok) return answer;
        stdin.end();
        throw new Error(`${line}: ${answer.error}`);
    };
}
