// A rock beside the car, in a curve.
export default { play: ['tick 12.4'], x: 190, y: 371, width: 620 };
