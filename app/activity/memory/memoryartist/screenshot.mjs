// The goat on its tower. The levels have no end, so `fullest` names one to show.
export default { fullest: 8, play: ['tick 1'], x: 20, y: 470, width: 420 };
