// Into a tube.
export default { play: ['tick 0.72'], x: 828, y: 122, width: 250 };
