import { drop, marimba, mix, warm } from '#synth';

// A tuned drum: the thump of its skin, and the note that rings in its body.
const drum = (note, low) => mix(drop(low, { volume: 0.7 }), marimba(note), warm(note, { volume: 0.5 }));

export default {
    note_1: drum('C4', 'C3'),
    note_2: drum('D4', 'D3'),
    note_3: drum('E4', 'E3'),
    note_4: drum('G4', 'G3'),
    note_5: drum('A4', 'A3'),
};
