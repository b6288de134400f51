export default { play: ['tick 1'], x: 300, y: 70, width: 680 };
