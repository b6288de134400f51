// A flock in which one fish looks another way.
export default { play: ['tick 1'], x: 760, y: 262, width: 520 };
