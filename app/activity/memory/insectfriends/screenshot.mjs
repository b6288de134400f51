// A ladybird among other insects. The sixteenth level is the last.
export default { level: 12, fullest: 16, play: ['tick 1'], x: 812, y: 272, width: 372 };
