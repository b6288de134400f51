// The first car, just out of school.
export default { play: ['tick 2'], x: 0, y: 135, width: 340 };
