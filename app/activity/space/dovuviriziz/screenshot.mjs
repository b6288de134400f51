// Seven layers have landed, each a little to one side.
const WAIT_TIMES = [0.033, 0.083, 0.017, 0.1, 0.133, 0.067, 0.15];
export default {
    play: [...WAIT_TIMES.flatMap(wait => [`tick ${wait}`, 'tap 640 300', 'tick 0.517']), 'tick 2.3'],
    x: 230,
    y: 246,
    width: 700,
};
