const FADE_TIME = 0.005; // seconds: a sudden step would click
const MAX_DURATION = 1e6; // seconds; Firefox can't handle much larger numbers

// Plays sounds through the browser's mixer, which a page can use only once it has been touched.
export class Sound {
    #context = null;
    #output;
    #volume = 1;
    #voices = new Map(); // those that are playing, by number
    #lastNumber = 0;
    #isPaused = false;

    constructor() {
        const handleTouch = () => {
            if (!this.#context) this.#open();
            this.setPaused(this.#isPaused);
        };
        document.addEventListener('pointerup', handleTouch, true);
    }

    // Returns the voice's number, or 0 when nothing can be played.
    start(samples, rate, offset, times, volume) {
        if (!this.#context || !samples.length) return 0;
        const buffer = this.#context.createBuffer(1, samples.length, rate);
        buffer.copyToChannel(samples, 0);
        const source = new AudioBufferSourceNode(this.#context, { buffer, loop: times > 1 });
        const gain = new GainNode(this.#context, { gain: volume });
        source.connect(gain).connect(this.#output);
        source.start(0, offset, Math.min(buffer.duration * times - offset, MAX_DURATION));

        const number = ++this.#lastNumber;
        this.#voices.set(number, { source, gain, volume });
        source.onended = () => {
            gain.disconnect();
            this.#voices.delete(number);
        };
        return number;
    }

    stop(number) {
        const voice = this.#voices.get(number);
        if (!voice) return;
        this.#fade(voice, 0);
        voice.source.stop(this.#context.currentTime + FADE_TIME * 5);
    }

    setVoicePaused(number, isPaused) {
        const voice = this.#voices.get(number);
        if (!voice) return;
        this.#fade(voice, isPaused ? 0 : voice.volume);
        voice.source.playbackRate.value = isPaused ? 0 : 1;
    }

    setVolume(volume) {
        this.#volume = volume;
        if (this.#context) this.#output.gain.value = volume;
    }

    setPaused(isPaused) {
        this.#isPaused = isPaused;
        if (isPaused) this.#context?.suspend();
        // A phone call may forbid resuming; the next touch tries again.
        else this.#context?.resume().catch(() => {});
    }

    #open() {
        this.#context = new AudioContext();
        this.#output = new GainNode(this.#context, { gain: this.#volume });
        // Many loud sounds at once are compressed, not clipped.
        this.#output.connect(this.#context.createDynamicsCompressor()).connect(this.#context.destination);
    }

    #fade({ gain }, volume) {
        gain.gain.setTargetAtTime(volume, this.#context.currentTime, FADE_TIME);
    }
}
