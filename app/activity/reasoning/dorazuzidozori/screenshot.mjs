// The top sphere of the first tube is lifted.
export default {
    level: 2,
    fullest: 4,
    play: ['tick 1', 'tap 100 400', 'tick 0.5'],
    x: 16,
    y: 128,
    width: 570,
};
