// Half of the largest deal, which all levels from the fifth on have.
export default { level: 5, fullest: 5, play: ['tick 1'], x: 150, y: 176, width: 470 };
