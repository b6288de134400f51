// The second card, above the crystal ball.
export default { play: ['tick 5'], x: 64, y: 72, width: 1152 };
