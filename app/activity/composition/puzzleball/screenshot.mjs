// The king in front of his tent, and rafts all round.
export default { level: 4, play: ['tick 1'], x: 386, y: 424, width: 400 };
