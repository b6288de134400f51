// Where is the top of the lighthouse?
export default {
    level: 2,
    seed: 68,
    play: ['tick 5', 'tap "block_6"', 'tick 5.3'],
    x: 160,
    y: 76,
    width: 740,
};
