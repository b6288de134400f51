// The goat on its tower. The levels never end, so the eighth is shown as the fullest one.
export default { fullest: 8, play: ['tick 1'], x: 20, y: 470, width: 420 };
