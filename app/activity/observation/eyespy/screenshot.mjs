// The kettle in the middle.
export default { play: ['tick 29.6'], x: 363, y: 322, width: 352 };
