import { fetchedSizeOf } from './download.js';

const SHOW_DELAY = 1000; // milliseconds until the bar is shown: cached files mostly take less time
const UPDATE_INTERVAL = 100; // milliseconds

const sum = numbers => numbers.reduce((sum, number) => sum + number, 0);

// Shows below the icon how much of `files`, each a [path, size], has been fetched. Returns once all files have
// come, or the bar has been removed.
export async function showProgress(files) {
    const bar = document.getElementById('bar');
    const totalSize = sum(files.map(([, size]) => size));
    const startTime = performance.now();
    while (bar.isConnected) {
        const fetchedSize = sum(files.map(([path, size]) => Math.min(fetchedSizeOf(path), size)));
        bar.style.setProperty('--come', fetchedSize / totalSize);
        if (fetchedSize === totalSize) return;
        bar.hidden = performance.now() < startTime + SHOW_DELAY;
        await new Promise(resolve => setTimeout(resolve, UPDATE_INTERVAL));
    }
}
