// Two ice creams to take, one of them on top. The fourth heap is only on the title.
export default { fullest: 3, seed: 6, play: ['tick 1'], x: 330, y: 275, width: 370 };
