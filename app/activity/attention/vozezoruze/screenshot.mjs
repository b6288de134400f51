// A shot at one of the ships that have come low.
export default { play: ['tick 40', 'tap 832 424', 'tick 0.2'], x: 300, y: 290, width: 728 };
