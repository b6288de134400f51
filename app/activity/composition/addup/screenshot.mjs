export default { play: ['tick 1.5'], x: 100, y: 72, width: 1152 };
