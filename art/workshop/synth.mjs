// The instruments of the app's sounds. A sound is a list of voices; each voice starts at its own time and has
// its own volume: mix(marimba('C5'), marimba('E5', { at: .08 })). mix() makes all sounds equally loud.

import { random } from './svg.mjs';

const SAMPLE_RATE = 44100;
const FULL_TURN = 2 * Math.PI;

// Returns the frequency of a note in hertz: 440 for 'A4'. A number is a frequency already.
export function frequencyOf(note) {
    if (typeof note === 'number') return note;
    const [, letter, sharp, octave] = note.match(/^([A-G])(#?)(\d)$/);
    return (
        440 *
        2 **
            (({ C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 }[letter] + (sharp ? 1 : 0) + octave * 12 - 57) /
                12)
    );
}

// A voice: `sample` returns the value of the wave at a time in seconds.
function voice(seconds, { at = 0, volume = 1 }, sample) {
    const samples = new Float32Array(Math.ceil(seconds * SAMPLE_RATE));
    const fade = Math.min(0.02, seconds / 4);
    for (let i = 0; i < samples.length; ++i) {
        const time = i / SAMPLE_RATE;
        samples[i] = sample(time) * volume * Math.min(1, time / 0.002, (seconds - time) / fade);
    }
    return { at, samples };
}

// A sum of decaying sines, `partials`: [multiple of the pitch, level, time constant in seconds] each. The pitch starts
// `glide` times as high and settles with the time constant `glideTime`; `shake` is a tremolo, [hertz, depth].
function struckTone(partials, seconds, note, { glide = 1, glideTime = 0.03, shake = [0, 0], ...options }) {
    const hz = frequencyOf(note);
    let cycles = 0;
    return voice(seconds, options, time => {
        cycles += (hz * (1 + (glide - 1) * Math.exp(-time / glideTime))) / SAMPLE_RATE;
        let sum = 0;
        for (const [ratio, level, decay] of partials)
            if (hz * ratio < 16000)
                sum += Math.sin(FULL_TURN * cycles * ratio) * level * Math.exp(-time / decay);
        return sum * (1 - shake[1] * (0.5 - 0.5 * Math.cos(FULL_TURN * shake[0] * time)));
    });
}

export const marimba = (note, options = {}) =>
    struckTone(
        [
            [1, 1, 0.16],
            [3.93, 0.28, 0.035],
            [9.2, 0.06, 0.012],
        ],
        0.8,
        note,
        options,
    );
export const xylophone = (note, options = {}) =>
    struckTone(
        [
            [1, 1, 0.09],
            [3, 0.3, 0.04],
            [6.1, 0.08, 0.015],
        ],
        0.5,
        note,
        options,
    );
export const bell = (note, options = {}) =>
    struckTone(
        [
            [1, 1, 0.38],
            [2.01, 0.32, 0.24],
            [3.02, 0.12, 0.14],
            [5.4, 0.05, 0.06],
        ],
        1.5,
        note,
        options,
    );
export const woodBlock = (note, options = {}) =>
    struckTone(
        [
            [1, 1, 0.028],
            [1.52, 0.5, 0.018],
            [2.6, 0.25, 0.01],
        ],
        0.2,
        note,
        options,
    );
export const waterDrop = (note, options = {}) =>
    struckTone(
        [
            [1, 1, 0.05],
            [2, 0.1, 0.02],
        ],
        0.3,
        note,
        { glide: 0.45, glideTime: 0.028, ...options },
    );
export const gong = (note, options = {}) =>
    struckTone(
        [
            [1, 1, 0.5],
            [1.48, 0.5, 0.34],
            [2.09, 0.35, 0.24],
            [2.9, 0.14, 0.12],
        ],
        1.6,
        note,
        options,
    );
export const warmTone = (note, options = {}) =>
    struckTone(
        [
            [1, 1, 0.3],
            [2, 0.22, 0.2],
            [3, 0.08, 0.12],
        ],
        1.2,
        note,
        options,
    );

export const harp = (note, options = {}) =>
    struckTone(
        [
            [1, 1, 0.3],
            [2, 0.55, 0.22],
            [3, 0.4, 0.15],
            [4, 0.24, 0.1],
            [5, 0.13, 0.07],
            [6, 0.07, 0.05],
        ],
        1.6,
        note,
        options,
    );

// Rushing air: noise whose pitch glides from `from` to `to` hertz, while it swells and fades.
export function whoosh(from, to, seconds, { sharpness = 0.1, peak = 0.4, ...options } = {}) {
    const chance = random(31);
    let low = 0,
        band = 0;
    return voice(seconds, options, time => {
        const progress = time / seconds,
            hz = from * (to / from) ** progress;
        const coefficient = 2 * Math.sin((Math.PI * hz) / SAMPLE_RATE);
        low += coefficient * band;
        band += coefficient * (chance() * 2 - 1 - low - sharpness * 4 * band);
        return band * (progress < peak ? progress / peak : (1 - progress) / (1 - peak)) ** 1.6;
    });
}

// Notes one after the other, one every `step` seconds.
export const run = (instrument, notes, step, { at = 0, volume = 1, ...options } = {}) =>
    notes.map((note, i) =>
        instrument(note, { at: at + i * step, volume: volume * (1 - (0.25 * i) / notes.length), ...options }),
    );

// Mixes voices, with the echo of a small room, to a sound of the usual loudness. A last argument from 0 to 1
// sets how strong the echo is.
export function mix(...voices) {
    const echoStrength = typeof voices.at(-1) === 'number' ? voices.pop() : 0.22;
    const allVoices = voices.flat(Infinity);
    const length = Math.max(
        ...allVoices.map(({ at, samples }) => Math.ceil(at * SAMPLE_RATE) + samples.length),
    );
    const dry = new Float32Array(length + Math.ceil(SAMPLE_RATE * 0.3));
    for (const { at, samples } of allVoices)
        samples.forEach((sample, i) => (dry[Math.round(at * SAMPLE_RATE) + i] += sample));
    return levelled(trimmed(withEchoes(dry, echoStrength)));
}

// A sound that loops without a seam, of tones as [pitch, level], each adjusted to a whole number of waves. Many tones
// of similar pitch sound like rushing air or water.
export function endlessSound(seconds, tones) {
    const samples = new Float32Array(Math.round(seconds * SAMPLE_RATE)),
        chance = random(7);
    for (const [note, level] of tones) {
        const anglePerSample = (FULL_TURN * Math.round(frequencyOf(note) * seconds)) / samples.length,
            start = chance() * FULL_TURN;
        for (let i = 0; i < samples.length; ++i) samples[i] += level * Math.sin(start + i * anglePerSample);
    }
    // The loop begins where the wave rises through zero, so that nothing clicks.
    const start = samples.findIndex((sample, i) => i && samples[i - 1] < 0 && sample >= 0);
    return levelled(Float32Array.from(samples, (_, i) => samples[(start + i) % samples.length]));
}

// Adds many weak, muffled echoes. Echoes weaken some notes and strengthen others; with this random seed the
// notes of our scale stay about equally loud.
function withEchoes(dry, strength) {
    const ECHO_COUNT = 40,
        out = Float32Array.from(dry),
        chance = random(2282);
    let average = 0;
    const muffled = dry.map(sample => (average += (sample - average) * 0.35));
    for (let echo = 0; echo < ECHO_COUNT; ++echo) {
        const delay = 0.008 + (0.22 * (echo + chance())) / ECHO_COUNT,
            level =
                Math.sqrt(8 / ECHO_COUNT) * Math.exp(-delay / 0.07) * (chance() < 0.5 ? -1 : 1) * strength,
            shift = Math.round(delay * SAMPLE_RATE);
        for (let i = shift; i < out.length; ++i) out[i] += muffled[i - shift] * level;
    }
    return out;
}

function trimmed(samples) {
    const loudest = samples.reduce((high, sample) => Math.max(high, Math.abs(sample)), 0);
    let end = samples.length;
    while (end > 1 && Math.abs(samples[end - 1]) < loudest * 0.008) --end;
    const out = samples.slice(0, end),
        fade = Math.min(end, 900);
    for (let i = 0; i < fade; ++i) out[end - 1 - i] *= i / fade;
    return out;
}

// Brings a sound to the usual loudness, measured over its loudest 50 ms. Low tones count little, as ears and
// phones weaken them.
function levelled(samples) {
    const window = Math.round(SAMPLE_RATE * 0.05);
    let low = 0,
        sum = 0,
        loudest = 0;
    const power = new Float32Array(samples.length);
    for (let i = 0; i < samples.length; ++i) {
        low += (samples[i] - low) * 0.05;
        power[i] = (samples[i] - low * 0.8) ** 2;
        sum += power[i] - (i >= window ? power[i - window] : 0);
        loudest = Math.max(loudest, sum);
    }
    const gain = 0.16 / Math.sqrt(loudest / window);
    return samples.map(sample => Math.tanh(sample * gain * 1.1) / 1.1);
}

// A 16-bit mono WAVE file.
export function waveFile(samples) {
    const file = Buffer.alloc(44 + samples.length * 2);
    file.write('RIFF', 0);
    file.writeUInt32LE(36 + samples.length * 2, 4);
    file.write('WAVEfmt ', 8);
    file.writeUInt32LE(16, 16);
    file.writeUInt16LE(1, 20);
    file.writeUInt16LE(1, 22);
    file.writeUInt32LE(SAMPLE_RATE, 24);
    file.writeUInt32LE(SAMPLE_RATE * 2, 28);
    file.writeUInt16LE(2, 32);
    file.writeUInt16LE(16, 34);
    file.write('data', 36);
    file.writeUInt32LE(samples.length * 2, 40);
    samples.forEach((sample, i) =>
        file.writeInt16LE(Math.round(Math.max(-1, Math.min(1, sample)) * 32767), 44 + i * 2),
    );
    return file;
}
