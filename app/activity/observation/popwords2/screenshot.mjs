export default { seed: 4, play: ['tick 13'], x: 430, y: 450, width: 480 };
