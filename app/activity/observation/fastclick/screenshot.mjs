// The two largest flowers.
export default { play: ['tick 3.6'], x: 785, y: 316, width: 480 };
