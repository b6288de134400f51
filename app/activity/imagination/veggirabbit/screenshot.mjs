// A tomato on its way into a row.
export default {
    level: 2,
    play: ['tick 1.5', 'tap 394 269', 'tap 474 432', 'tick 1.5', 'tap 394 351', 'tick 0.1'],
    x: 290,
    y: 270,
    width: 440,
};
