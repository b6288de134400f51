// The cannon shoots fuel at a row of ships that has sunk far.
export default { play: ['tick 40', 'tap 832 424', 'tick 0.2'], x: 300, y: 290, width: 728 };
