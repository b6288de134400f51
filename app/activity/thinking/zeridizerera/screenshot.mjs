export default { play: ['tick 2'], x: 262, y: 258, width: 470 };
