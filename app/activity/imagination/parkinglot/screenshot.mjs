// The pink car in the crowd of the first level.
export default { play: ['tick 0.5'], x: 480, y: 250, width: 520 };
