// The crab among its seashells.
export default { level: 4, fullest: 7, play: ['tick 1'], x: 380, y: 200, width: 520 };
