// The jelly enters a tube.
export default { play: ['tick 0.72'], x: 820, y: 137, width: 238 };
