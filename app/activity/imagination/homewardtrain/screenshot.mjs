// The first car comes to the first turntable.
export default { play: ['tick 5.4'], x: 290, y: 318, width: 310 };
