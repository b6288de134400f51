// Two eggs have hatched.
export default {
    level: 4,
    play: ['tick 1.5', 'tap "Z"', 'tick 0.2', 'tap "X"', 'tick 1.2'],
    x: 336,
    y: 70,
    width: 612,
    fullest: 4,
};
