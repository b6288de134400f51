// The third hop, down to a carrot.
const [TWO, THREE] = ['tap 392 630', 'tap 888 630'];
export default {
    play: ['tick 2', TWO, 'tick 1', THREE, 'tick 1', THREE, 'tick 0.24'],
    x: 290,
    y: 204,
    width: 480,
};
