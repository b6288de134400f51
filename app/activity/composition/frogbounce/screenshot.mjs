// A frog in the air, above one that dives.
export default { play: ['tick 1', 'tap 736 590', 'tick 0.47'], x: 500, y: 420, width: 400 };
