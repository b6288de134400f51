// Five kinds of umbrella.
export default { level: 2, play: ['tick 1.5'], x: 380, y: 200, width: 520 };
