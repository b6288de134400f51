// The goat on its tower. A tune has no end.
export default { fullest: 8, play: ['tick 1'], x: 20, y: 470, width: 420 };
