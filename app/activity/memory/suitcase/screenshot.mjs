// The teddy bear among other things. The eleventh level fills all twelve compartments.
export default { level: 6, fullest: 11, play: ['tick 1'], x: 250, y: 342, width: 480 };
