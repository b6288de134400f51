export default { play: ['tick 1.5'], x: 135, y: 66, width: 1130 };
