// The lower half of the dial.
export default { level: 2, play: ['tick 2.5'], x: 78, y: 260, width: 480 };
