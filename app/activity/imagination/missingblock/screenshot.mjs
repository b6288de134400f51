// A photo of a toy bear, of which two blocks are covered.
export default { level: 2, seed: 14, play: ['tick 5'], x: 320, y: 130, width: 640 };
