// In a curve, a rock beside the truck.
export default { play: ['tick 9.45'], x: 500, y: 371, width: 620 };
