import { bytesOf } from './download.js';

const PATIENCE = 1000; // milliseconds until the bar shows: what the browser has cached has come by then
const STEP = 100; // milliseconds

const sum = numbers => numbers.reduce((sum, number) => sum + number, 0);

// Shows below the icon how much of these files has come, each given as [path, size]. Returns once all have come.
export async function followFiles(files) {
    const bar = document.getElementById('bar');
    const all = sum(files.map(([, size]) => size));
    const start = performance.now();
    while (bar.isConnected) {
        const come = sum(files.map(([path, size]) => Math.min(bytesOf(path), size)));
        bar.style.setProperty('--come', come / all);
        if (come === all) return;
        bar.hidden = performance.now() < start + PATIENCE;
        await new Promise(resolve => setTimeout(resolve, STEP));
    }
}
