// Where is the rest of the blue balloon?
export default { level: 2, seed: 28, play: ['tick 5'], x: 320, y: 130, width: 640 };
