// The painting of the witch, between the candles. With the default random seed it comes first.
export default { play: ['tick 2'], x: 340, y: 70, width: 600 };
