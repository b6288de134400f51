// The second card, above the crystal ball.
export default { play: ['tick 5'], x: 240, y: 206, width: 800 };
