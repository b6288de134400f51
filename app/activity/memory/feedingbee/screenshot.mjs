// A flower on its way to a bee.
export default { play: ['tick 4', 'tap "bee_*"', 'tick 0.22'], x: 715, y: 230, width: 410 };
