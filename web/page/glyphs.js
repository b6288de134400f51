const MEASURED_SIZE = 100; // the font size in pixels at which widths are measured

// Draws characters that the app's own fonts lack, such as those of Korean names, with the browser's fonts.
export class Glyphs {
    #context = document.createElement('canvas').getContext('2d', { willReadFrequently: true });

    // Returns the width in em.
    widthOf(character) {
        return this.#measure(character, MEASURED_SIZE).width / MEASURED_SIZE;
    }

    // `left` and `top` are relative to the character's origin on the baseline, with y down.
    draw(character, size) {
        const box = this.#measure(character, size);
        const left = Math.floor(-box.actualBoundingBoxLeft);
        const top = Math.floor(-box.actualBoundingBoxAscent);
        const width = Math.max(1, Math.ceil(box.actualBoundingBoxRight) - left);
        const height = Math.max(1, Math.ceil(box.actualBoundingBoxDescent) - top);
        Object.assign(this.#context.canvas, { width, height }); // which clears the canvas and resets its font
        this.#setSize(size);
        this.#context.fillText(String.fromCodePoint(character), -left, -top);
        const { data } = this.#context.getImageData(0, 0, width, height);
        return { left, top, width, height, alphas: data.filter((_, i) => i % 4 === 3) };
    }

    #measure(character, size) {
        this.#setSize(size);
        return this.#context.measureText(String.fromCodePoint(character));
    }

    #setSize(size) {
        this.#context.font = `bold ${size}px sans-serif`;
    }
}
