// Boxes on their way down.
export default { play: ['tick 1.6'], x: 330, y: 340, width: 620 };
