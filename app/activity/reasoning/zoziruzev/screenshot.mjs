// The witch, as she hangs twice. With the tool's chance she comes first.
export default { play: ['tick 0.7'], x: 340, y: 395, width: 520 };
