// The witch between the candles. With the tool's seed she comes first.
export default { play: ['tick 2'], x: 340, y: 70, width: 600 };
