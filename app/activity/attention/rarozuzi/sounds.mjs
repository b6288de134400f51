import { marimba, mix, whoosh, woodBlock } from '#synth';

const bite = (at, note) => [
    whoosh(2600, 900, 0.07, { at, volume: 0.5, peak: 0.1 }),
    woodBlock(note, { at, volume: 0.6 }),
];

export default {
    bite_food: mix(
        bite(0, 520),
        bite(0.1, 440),
        marimba('E5', { at: 0.2, volume: 0.5 }),
        marimba('A5', { at: 0.27, volume: 0.5 }),
        0.12,
    ),
};
