// A worker that turns the content of a picture's file into its pixels.

import createReader from './read.js';

const readerReady = createReader();

function read(reader, file) {
    const address = reader._malloc(file.length);
    reader.HEAPU8.set(file, address);
    const resultIndex = reader._readPicture(address, file.length) >> 2;
    reader._free(address);
    if (!resultIndex) return { isDamaged: true };
    const [width, height, pixelsStart] = reader.HEAPU32.subarray(resultIndex, resultIndex + 3);
    return { width, height, pixels: reader.HEAPU8.slice(pixelsStart, pixelsStart + 4 * width * height) };
}

function logFailure(error) {
    console.error(`A picture can't be read beside the page: ${error.message}`);
    return null;
}

addEventListener('message', async ({ data: file }) => {
    const picture = await readerReady.then(reader => read(reader, file)).catch(logFailure);
    postMessage(picture, picture?.pixels ? [picture.pixels.buffer] : []);
});
