// Two ice creams to take, one of them on top. `fullest` is the last level that can be played: level 4 in the data is
// only the heap on the title page.
export default { fullest: 3, seed: 6, play: ['tick 1'], x: 330, y: 275, width: 370 };
