// A sleeping piggy between two that could leap over it.
export default { level: 3, play: ['tick 1.5'], x: 400, y: 350, width: 380 };
