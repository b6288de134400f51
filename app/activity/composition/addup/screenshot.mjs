export default { play: ['tick 1.5'], x: 150, y: 66, width: 1130 };
