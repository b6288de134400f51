// The pink car in the crowd of the first level.
export default { play: ['tick 0.5'], x: 350, y: 230, width: 580 };
