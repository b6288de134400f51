const AIR = 8; // between what is written in and the keyboard

// The phone's keyboard. It needs a field of the page, which lies unseen over the one that the stage shows and hands
// on what is written. Each kind has its own, so that the browser knows what to offer and what to hide.
export class Keyboard {
    #form;
    #screen;
    #field = null; // that is written in
    #written = [];

    constructor(form, screen) {
        this.#form = form;
        this.#screen = screen;
        visualViewport.addEventListener('resize', () => this.#keepInView());
    }

    // In pixels of the canvas.
    open({ x, y, width, height }, kind, text) {
        const inPage = length => `${length / this.#screen.density}px`;
        this.#field = this.#form.elements[kind];
        Object.assign(this.#field.style, {
            left: inPage(x),
            top: inPage(y),
            width: inPage(width),
            height: inPage(height),
        });
        this.#field.value = text;
        this.#written = [...text];
        this.#field.focus({ preventScroll: true });
        this.#keepInView();
    }

    close() {
        const field = this.#field;
        this.#field = null;
        field?.blur();
        this.#keepInView();
    }

    listen(stage) {
        document.addEventListener('pointerup', () => this.#showAgain());
        this.#form.addEventListener('submit', event => event.preventDefault());
        this.#form.addEventListener('input', ({ target }) => target === this.#field && this.#follow(stage));
        this.#form.addEventListener('keydown', event => {
            if (event.key !== 'Enter') return;
            event.preventDefault();
            this.#form.requestSubmit(); // by which the browser knows that a password is complete
            stage.pressReturn();
        });
    }

    // The player may have put the keyboard away, which tells the stage nothing; a touch brings it back.
    #showAgain() {
        const isShown = visualViewport.height < innerHeight - AIR;
        if (!this.#field || isShown) return;
        this.#field.blur();
        this.#field.focus({ preventScroll: true });
    }

    // Some keyboards change whole words at once, so what differs is erased and written anew.
    #follow(stage) {
        const letters = [...this.#field.value];
        const before = this.#written;
        const same = letters.findIndex((letter, i) => letter !== before[i]);
        const kept = same < 0 ? letters.length : same;
        for (let i = kept; i < before.length; ++i) stage.erase();
        if (kept < letters.length) stage.type(letters.slice(kept).join(''));
        this.#written = letters;
    }

    // The whole picture moves up, as far as the keyboard would cover the field.
    #keepInView() {
        const { style } = this.#form.parentElement;
        style.translate = '';
        if (!this.#field) return;
        const end = visualViewport.offsetTop + visualViewport.height;
        const covered = this.#field.getBoundingClientRect().bottom + AIR - end;
        if (covered > 0) style.translate = `0 ${-covered}px`;
    }
}
