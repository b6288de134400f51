// The train arrives.
export default {
    play: ['tick 2.8', 'press 377 392', 'move 771 392', 'move 771 654', 'move 860 654', 'tick 1.35'],
    x: 530,
    y: 472,
    width: 440,
    fullest: 5,
};
