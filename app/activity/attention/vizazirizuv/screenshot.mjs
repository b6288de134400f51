// The player's boat comes up to another boat.
export default { play: ['tick 4.35'], x: 100, y: 365, width: 500 };
