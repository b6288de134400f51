const KEYBOARD_GAP = 8; // CSS pixels between the text field and the keyboard

// The phone's keyboard. It needs input elements, which lie unseen over the fields that the stage shows and
// pass on what is typed. Each kind of field has an element of its own, so that the browser knows what to
// suggest and what to mask. While the keyboard is closed, the elements are hidden and empty.
export class Keyboard {
    #form;
    #screen;
    #field = null; // the input element that the player types in

    constructor(form, screen) {
        this.#form = form;
        this.#screen = screen;
        // Waits a frame: after a phone was rotated, the stage must first get its new size.
        visualViewport.addEventListener('resize', () => requestAnimationFrame(() => this.#keepInView()));
    }

    // The place is in pixels of the canvas.
    show(kind, { x, y, width, height }, text) {
        const cssLength = length => `${length / this.#screen.density}px`;
        const field = this.#form.elements[kind];
        Object.assign(field.style, {
            left: cssLength(x),
            top: cssLength(y),
            width: cssLength(width),
            height: cssLength(height),
        });
        field.hidden = false;
        if (field.value !== text) field.value = text;
    }

    open(kind) {
        this.#field = this.#form.elements[kind];
        this.#field.focus({ preventScroll: true });
        this.#keepInView();
    }

    close() {
        this.#field = null;
        for (const field of this.#form.elements) {
            field.value = '';
            field.hidden = true;
        }
        this.#keepInView();
    }

    listen(stage) {
        // Waits for the click, since some phones open their keyboard for no earlier event of a touch.
        document.addEventListener('click', () => this.#showAgain());
        const report = ({ name, value, selectionEnd }) =>
            stage.write(name, value, [...value.slice(selectionEnd)].length);
        // Reports all fields: a password manager also fills those without the focus.
        this.#form.addEventListener('input', ({ target }) => report(target));
        document.addEventListener('selectionchange', () => this.#field && report(this.#field));
        // A key of the phone's keyboard may move the focus to another field.
        this.#form.addEventListener('focusin', ({ target }) => stage.writeIn(target.name));
        this.#form.addEventListener('submit', event => event.preventDefault());
        this.#form.addEventListener('keydown', event => {
            if (event.key !== 'Enter' || event.isComposing) return;
            event.preventDefault();
            this.#form.requestSubmit?.(); // tells the browser that a password is complete
            stage.pressReturn();
        });
    }

    // Brings the keyboard back at a touch: the player may have put it away, which the stage doesn't notice.
    #showAgain() {
        const isShown = visualViewport.height < innerHeight - KEYBOARD_GAP;
        if (!this.#field || isShown) return;
        this.#field.blur();
        this.#field.focus({ preventScroll: true });
    }

    // Moves the whole stage up if the keyboard would cover the text field.
    #keepInView() {
        const { style } = this.#form.parentElement;
        style.translate = '';
        if (!this.#field) return;
        const visibleBottom = visualViewport.offsetTop + visualViewport.height;
        const coveredHeight = this.#field.getBoundingClientRect().bottom + KEYBOARD_GAP - visibleBottom;
        if (coveredHeight > 0) style.translate = `0 ${-coveredHeight}px`;
    }
}
