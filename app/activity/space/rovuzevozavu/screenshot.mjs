// The fox among the first bushes.
export default { fullest: 5, play: ['tick 1'], x: 456, y: 304, width: 340 };
