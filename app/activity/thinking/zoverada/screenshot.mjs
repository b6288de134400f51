export default { play: ['tick 1'], x: 250, y: 222, width: 780 };
