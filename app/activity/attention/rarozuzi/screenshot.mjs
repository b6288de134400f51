// The third hop, down to a carrot.
const [SHORT_HOP, LONG_HOP] = ['tap 392 630', 'tap 888 630'];
export default {
    play: ['tick 2', SHORT_HOP, 'tick 1', LONG_HOP, 'tick 1', LONG_HOP, 'tick 0.24'],
    x: 290,
    y: 204,
    width: 480,
};
