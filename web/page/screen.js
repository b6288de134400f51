import { fillsScreen } from './shell.js';

const LONGEST_CLOSING = 500; // milliseconds that a phone needs to put its keyboard away

// The canvas that the stage is shown on, and the finger on it. It fills the page, and lies on its side on a phone
// that is held upright.
export class Screen {
    canvas;
    #frame;
    #pageWidth = 0;
    #stage = null; // once the app listens

    constructor(frame, canvas) {
        this.#frame = frame;
        this.canvas = canvas;
        this.#fit();
        addEventListener('resize', () => this.#fit());
        addEventListener('focusout', () => setTimeout(() => this.#fit(), LONGEST_CLOSING));
    }

    // Pixels of the canvas for each of the page.
    get density() {
        return this.canvas.width / this.canvas.clientWidth;
    }

    listen(stage) {
        this.#stage = stage;
        this.#fit();
        const on = (target, type, action) => target.addEventListener(type, action, { passive: false });
        const place = event => [event.offsetX * this.density, event.offsetY * this.density];
        // One finger is heard at a time, and another mouse button is none.
        let finger; // its number
        on(this.canvas, 'pointerdown', event => {
            event.preventDefault();
            if (event.button > 0 || !stage.press(...place(event), event.timeStamp, event.isPrimary)) return;
            finger = event.pointerId;
            this.canvas.setPointerCapture(finger);
        });
        const onFinger = (type, action) =>
            on(this.canvas, type, event => {
                event.preventDefault();
                if (event.pointerId === finger && event.button <= 0) action(event);
            });
        onFinger('pointermove', event => stage.move(...place(event)));
        onFinger('pointerup', event => stage.release(event.timeStamp));
        onFinger('pointercancel', () => stage.cancel());
        on(this.canvas, 'wheel', event => {
            event.preventDefault();
            stage.turnWheel(...place(event), event.deltaY * this.density);
        });
        // The mouse events that follow a touch would take the focus from what is written in.
        on(this.canvas, 'mousedown', event => event.preventDefault());

        on(document, 'visibilitychange', () => (document.hidden ? stage.sleep() : stage.wake()));
        on(window, 'pagehide', () => stage.sleep());
        on(window, 'pageshow', () => stage.wake());
        on(this.canvas, 'webglcontextlost', event => event.preventDefault()); // or it never comes back
        on(this.canvas, 'webglcontextrestored', () => {
            stage.restore();
            // WebKit doesn't show the first picture after it.
            requestAnimationFrame(() => requestAnimationFrame(() => stage.resize()));
        });
    }

    #fit() {
        // In some browsers the keyboard takes from the page's height.
        if (document.activeElement !== document.body && innerWidth === this.#pageWidth) return;
        this.#pageWidth = innerWidth;
        const isUpright = innerHeight > innerWidth && isHeldUpright();
        const [width, height] = isUpright ? [innerHeight, innerWidth] : [innerWidth, innerHeight];
        Object.assign(this.#frame.style, {
            width: `${width}px`,
            height: `${height}px`,
            transform: isUpright ? `translateX(${innerWidth}px) rotate(90deg)` : '',
        });
        // The app gives its picture the shape that it finds at first.
        const [canvasWidth, canvasHeight] = this.#stage ? [width, height] : lastingShape(width, height);
        this.canvas.width = Math.round(canvasWidth * devicePixelRatio);
        this.canvas.height = Math.round(canvasHeight * devicePixelRatio);
        this.#stage?.resize();
    }
}

// Other than a tall window, before which the player sits straight.
function isHeldUpright() {
    return screen.orientation?.type.startsWith('portrait') ?? true;
}

// That of the page once it fills the screen, if it will. A window that is higher than wide shows what a tablet does.
function lastingShape(width, height) {
    if (fillsScreen()) [height, width] = [screen.width, screen.height].sort((a, b) => a - b);
    return [width, height > width ? (width * 3) / 4 : height];
}
