// The second pattern, while it is shown.
export default { level: 2, play: ['tick 1.5'], x: 380, y: 196, width: 520 };
