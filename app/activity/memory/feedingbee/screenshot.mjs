// A flower on its way to a bee.
export default {
    level: 4,
    seed: 2,
    play: ['tick 4', 'tap "bee_*"', 'tick 0.22'],
    x: 722,
    y: 250,
    width: 400,
};
