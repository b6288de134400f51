import { bytesOf } from './download.js';

const SHOW_DELAY = 1000; // milliseconds until the bar shows: what the browser has cached has come by then
const UPDATE_INTERVAL = 100; // milliseconds

const sum = numbers => numbers.reduce((sum, number) => sum + number, 0);

// Shows below the icon how much of these files, each a [path, size], has been fetched. Returns once all have come.
export async function followFiles(files) {
    const bar = document.getElementById('bar');
    const totalSize = sum(files.map(([, size]) => size));
    const start = performance.now();
    while (bar.isConnected) {
        const fetchedSize = sum(files.map(([path, size]) => Math.min(bytesOf(path), size)));
        bar.style.setProperty('--come', fetchedSize / totalSize);
        if (fetchedSize === totalSize) return;
        bar.hidden = performance.now() < start + SHOW_DELAY;
        await new Promise(resolve => setTimeout(resolve, UPDATE_INTERVAL));
    }
}
