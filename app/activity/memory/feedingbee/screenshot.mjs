// A flower on its way to a bee.
export default { play: ['tick 4', 'tap "bee_*"', 'tick 0.22'], x: 728, y: 262, width: 384 };
