// Four creatures, each with the name of a color.
export default { level: 5, fullest: 10, play: ['tick 1.5'], x: 640, y: 360, width: 640 };
