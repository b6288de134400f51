import { canFillScreen } from './shell.js';

const KEYBOARD_CLOSING_TIME = 500; // milliseconds until a phone has put its keyboard away
const GPU_RECOVERY_TIME = 5000; // milliseconds within which a phone must draw again after its GPU has failed

// The canvas that shows the stage, and the touches on it. The canvas fills the page; on a phone that is held upright,
// it is rotated by 90 degrees.
export class Screen {
    canvas;
    #frame;
    #pageWidth = 0;
    #stage = null; // null until listen()

    constructor(frame, canvas) {
        this.#frame = frame;
        this.canvas = canvas;
        this.#fit();
        // `resize` comes first, but on some iPhones too soon: the page still has its old size.
        addEventListener('resize', () => this.#fit());
        new ResizeObserver(() => this.#fit()).observe(document.documentElement);
        addEventListener('focusout', () => setTimeout(() => this.#fit(), KEYBOARD_CLOSING_TIME));
    }

    // Canvas pixels per CSS pixel.
    get density() {
        return this.canvas.width / this.canvas.clientWidth;
    }

    listen(stage, showMessage) {
        this.#stage = stage;
        this.#fit();
        const on = (type, action) => {
            const listener = event => {
                event.preventDefault();
                action(event);
            };
            this.canvas.addEventListener(type, listener, { passive: false });
        };
        const place = event => [event.offsetX * this.density, event.offsetY * this.density];
        on('pointerdown', event => {
            if (event.button > 0) return; // only the main button of a mouse counts
            stage.press(event.pointerId, ...place(event), event.timeStamp);
            this.canvas.setPointerCapture(event.pointerId);
        });
        on('pointermove', event => stage.move(event.pointerId, ...place(event)));
        on('pointerup', event => stage.release(event.pointerId, event.timeStamp));
        on('pointercancel', event => stage.cancel(event.pointerId));
        on('wheel', event => stage.turnWheel(...place(event), event.deltaY * this.density));
        // on() prevents the browser's own reaction, which would take the focus from the text field, even after a touch.
        on('mousedown', () => {});

        this.#sleepWhileUnseen(stage, showMessage);
    }

    // The app sleeps while nothing of it can be seen.
    #sleepWhileUnseen(stage, showMessage) {
        const graphics = this.canvas.getContext('webgl2');
        const reportLoss = () => showMessage("The picture doesn't come back. Touch here to open it again.");
        let lossTimer;
        const update = () => {
            const isLost = graphics.isContextLost();
            if (document.hidden || isLost) stage.sleep();
            else stage.wake();
            clearTimeout(lossTimer);
            if (isLost && !document.hidden) lossTimer = setTimeout(reportLoss, GPU_RECOVERY_TIME);
        };
        document.addEventListener('visibilitychange', update);
        addEventListener('pagehide', () => stage.sleep());
        addEventListener('pageshow', update);
        this.canvas.addEventListener('webglcontextlost', event => {
            event.preventDefault(); // or the context would never be restored
            update();
        });
        this.canvas.addEventListener('webglcontextrestored', () => {
            stage.restore();
            update();
            // Draws a second time, since WebKit doesn't show the first frame after the context was lost.
            requestAnimationFrame(() => requestAnimationFrame(() => stage.resize()));
        });
    }

    #fit() {
        const { clientWidth: pageWidth, clientHeight: pageHeight } = document.documentElement;
        // While the player types, a new height is ignored: in some browsers, the keyboard reduces the page's height.
        if (document.activeElement !== document.body && pageWidth === this.#pageWidth) return;
        this.#pageWidth = pageWidth;
        const isUpright = pageHeight > pageWidth && isHeldUpright();
        const [width, height] = isUpright ? [pageHeight, pageWidth] : [pageWidth, pageHeight];
        Object.assign(this.#frame.style, {
            width: `${width}px`,
            height: `${height}px`,
            transform: isUpright ? `translateX(${pageWidth}px) rotate(90deg)` : '',
        });
        // The app keeps the aspect ratio that the canvas has at the start.
        const [canvasWidth, canvasHeight] = this.#stage ? [width, height] : expectedSize(width, height);
        const size = [canvasWidth, canvasHeight].map(side => Math.round(side * devicePixelRatio));
        if (`${size}` === `${[this.canvas.width, this.canvas.height]}`) return; // or the canvas would be cleared
        [this.canvas.width, this.canvas.height] = size;
        this.#stage?.resize();
    }
}

// Returns whether the screen itself is upright. A tall window on a wide screen doesn't count.
function isHeldUpright() {
    return screen.orientation?.type.startsWith('portrait') ?? true;
}

// The size that the page has, or will have once it fills the screen. A tall window gets 4:3, like a tablet.
function expectedSize(width, height) {
    if (canFillScreen()) [height, width] = [screen.width, screen.height].sort((a, b) => a - b);
    return [width, height > width ? (width * 3) / 4 : height];
}
