// The first of three blank stones is chosen.
export default { level: 3, play: ['tick 1.5', 'tap 260 610', 'tick 0.3'], x: 172, y: 326, width: 612 };
