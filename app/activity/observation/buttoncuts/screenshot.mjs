// Yellow buttons in a line.
export default { level: 2, play: ['tick 1'], x: 380, y: 200, width: 520 };
