// The phone's keyboard. It needs a field of the page, which lies unseen over the one that the stage shows and hands
// on what is written.
export class Keyboard {
    #field;
    #screen;
    #written = [];

    constructor(field, screen) {
        this.#field = field;
        this.#screen = screen;
    }

    // In pixels of the canvas.
    open({ x, y, width, height }) {
        const inPage = length => `${length / this.#screen.density}px`;
        Object.assign(this.#field.style, {
            left: inPage(x),
            top: inPage(y),
            width: inPage(width),
            height: inPage(height),
        });
        this.#field.value = '';
        this.#written = [];
        this.#field.focus({ preventScroll: true });
    }

    close() {
        this.#field.blur();
    }

    listen(stage) {
        this.#field.addEventListener('input', () => this.#follow(stage));
        this.#field.addEventListener('keydown', event => {
            if (event.key === 'Enter') stage.pressReturn();
            // The stage's field may hold more than was written here.
            if (event.key === 'Backspace' && !this.#field.value) stage.erase();
        });
    }

    // Some keyboards change whole words at once, so what differs is erased and written anew.
    #follow(stage) {
        const letters = [...this.#field.value];
        const before = this.#written;
        const isKept = (letter, i) => letter === before[i];
        const same = letters.findIndex((letter, i) => !isKept(letter, i));
        const kept = same < 0 ? letters.length : same;
        for (let i = kept; i < before.length; ++i) stage.erase();
        if (kept < letters.length) stage.type(letters.slice(kept).join(''));
        this.#written = letters;
    }
}
