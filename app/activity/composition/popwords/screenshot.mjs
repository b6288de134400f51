// A word in the making.
export default { play: ['tick 9'], x: 300, y: 250, width: 500 };
