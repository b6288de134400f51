// All four kinds of gifts.
export default { level: 3, play: ['tick 1.5'], x: 350, y: 424, width: 400 };
