// The crab among its seashells.
export default { level: 4, fullest: 7, play: ['tick 1'], x: 390, y: 186, width: 540 };
