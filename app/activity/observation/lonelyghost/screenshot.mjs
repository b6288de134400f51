// Some of the ghosts, the lonely one among them.
export default { level: 3, play: ['tick 2'], x: 664, y: 110, width: 560 };
