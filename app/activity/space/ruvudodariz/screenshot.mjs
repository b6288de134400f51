// The ball flies into the first goal.
export default {
    play: ['tick 2', 'press 240 545', 'move 1000 345', 'tick 0.1', 'release', 'tick 0.85'],
    x: 660,
    y: 325,
    width: 500,
};
