// Flowers of all sizes.
export default { play: ['tick 3.6'], x: 560, y: 250, width: 720 };
