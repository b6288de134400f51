// A word under the finger.
export default {
    play: ['tick 1', 'press 192 420', 'move 360 420', 'move 528 420', 'tick 0.2'],
    x: 140,
    y: 296,
    width: 440,
};
