// The teddy bear among other things. The eleventh level fills all twelve compartments.
export default { level: 2, fullest: 11, play: ['tick 1'], x: 322, y: 262, width: 512 };
