// A school of goldfish above the reef.
export default { seed: 8, play: ['tick 1'], x: 30, y: 325, width: 560 };
