// In a curve, a rock beside the car.
export default { play: ['tick 12.4'], x: 190, y: 371, width: 620 };
