// Half of the largest deal, which the fifth level has and all after it.
export default { level: 5, fullest: 5, play: ['tick 1'], x: 150, y: 176, width: 470 };
