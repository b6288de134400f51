// The first row of tulips is planted, the second row is not.
export default {
    play: ['tick 1', 'press 385 147', 'move 385 274', 'move 767 274', 'tick 0.1', 'release', 'tick 1'],
    x: 318,
    y: 68,
    width: 480,
};
