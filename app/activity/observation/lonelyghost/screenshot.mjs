// Two ghosts with different faces.
export default { level: 3, play: ['tick 2'], x: 664, y: 110, width: 560 };
