// The second pattern, while it shows.
const FIRST = ['tap 512 262', 'tick 0.5', 'tap 640 518', 'tick 0.5', 'tap 768 518'];
export default { play: ['tick 4.5', ...FIRST, 'tick 4'], x: 380, y: 196, width: 520 };
