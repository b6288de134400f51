// A school of goldfish.
export default { seed: 8, play: ['tick 1'], x: 340, y: 312, width: 560 };
