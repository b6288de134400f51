export default { play: ['tick 2'], x: 270, y: 150, width: 480 };
