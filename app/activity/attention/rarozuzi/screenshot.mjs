// The second hop, over an apple.
const [TWO, THREE] = ['tap 392 630', 'tap 888 630'];
export default {
    play: ['tick 2', TWO, 'tick 1', THREE, 'tick 1', THREE, 'tick 0.2'],
    x: 280,
    y: 210,
    width: 520,
};
