// The clock and the symbols to choose from.
export default { level: 2, play: ['tick 2.5'], x: 14, y: 84, width: 1090 };
