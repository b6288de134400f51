// A rock beside the truck, in a curve.
export default { play: ['tick 9.45'], x: 500, y: 371, width: 620 };
