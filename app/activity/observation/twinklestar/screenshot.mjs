// Some stars of the fullest sky.
export default { level: 6, play: ['tick 2'], x: 256, y: 238, width: 420 };
