// Bombs come down on the roofs.
export default { play: ['tick 44'], x: 14, y: 276, width: 430 };
