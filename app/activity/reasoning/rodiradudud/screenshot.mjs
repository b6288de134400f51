export default { level: 2, play: ['tick 2.5'], x: 20, y: 92, width: 760 };
