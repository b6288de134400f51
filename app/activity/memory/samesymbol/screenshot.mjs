// The second card, below the fringe.
export default { play: ['tick 5'], x: 180, y: 52, width: 920 };
