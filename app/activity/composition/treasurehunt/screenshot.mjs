// A ruby on its way into a line of three.
export default {
    play: ['tick 1.2', 'tap 608 488', 'tick 0.2', 'tap 608 424', 'tick 0.24'],
    x: 440,
    y: 372,
    width: 340,
};
