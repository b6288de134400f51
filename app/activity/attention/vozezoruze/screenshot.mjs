// A shot at one of the ships that have come low.
export default { play: ['tick 40', 'tap 832 424', 'tick 0.2'], x: 400, y: 352, width: 600 };
