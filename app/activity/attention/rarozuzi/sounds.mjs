import { marimba, mix, whoosh, wood } from '#synth';

const bite = (at, note) => [whoosh(2600, 900, .07, { at, volume: .5, peak: .1 }), wood(note, { at, volume: .6 })];

export default {
    bite_food: mix(bite(0, 520), bite(.1, 440), marimba('E5', { at: .2, volume: .5 }), marimba('A5', { at: .27, volume: .5 }), .12),
};
