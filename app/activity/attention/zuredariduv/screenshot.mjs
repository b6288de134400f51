// A flock in which one fish faces another way.
export default { play: ['tick 1'], x: 760, y: 262, width: 520 };
