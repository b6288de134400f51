export default { play: ['tick 2'], x: 585, y: 300, width: 380 };
