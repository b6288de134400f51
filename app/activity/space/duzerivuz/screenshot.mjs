export default { level: 3, play: ['tick 1'], x: 350, y: 200, width: 580 };
