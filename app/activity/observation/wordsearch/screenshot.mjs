// A word under the finger.
export default {
    seed: 2,
    play: ['tick 1', 'press 192 476', 'move 360 476', 'move 584 476', 'tick 0.2'],
    x: 142,
    y: 336,
    width: 496,
};
