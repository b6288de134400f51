// Bears in their frames, before they hide.
export default { level: 3, fullest: 3, play: ['tick 4'], x: 128, y: 384, width: 512 };
