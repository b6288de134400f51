// Bombs come down in front of the moon.
export default { play: ['tick 44'], x: 290, y: 98, width: 440 };
