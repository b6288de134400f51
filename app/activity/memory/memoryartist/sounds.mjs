import { waterDrop, marimba, mix, warmTone } from '#synth';

// A tuned drum: the thump of its skin, and the note that rings in its body.
const drum = (note, low) =>
    mix(waterDrop(low, { volume: 0.35 }), marimba(note), warmTone(note, { volume: 0.5 }));

// The drums sound lower than the harp that praises each right note.
export default {
    note_1: drum('E4', 'E3'),
    note_2: drum('G4', 'G3'),
    note_3: drum('A4', 'A3'),
    note_4: drum('C5', 'C4'),
    note_5: drum('D5', 'D4'),
};
