// An airplane and an orange in the middle.
export default { play: ['tick 29.6'], x: 380, y: 322, width: 352 };
