// Where is the rest of the bear?
export default { level: 2, seed: 14, play: ['tick 5'], x: 320, y: 130, width: 640 };
