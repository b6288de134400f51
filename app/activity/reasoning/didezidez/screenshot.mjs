// The white stone has come near two black ones.
export default { level: 2, play: ['tick 1', 'tap 632 417', 'tick 6'], x: 760, y: 336, width: 320 };
