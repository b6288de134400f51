// One way is left.
export default {
    seed: 7,
    play: [
        'tick 2',
        'drag 186 482 700 452 0.3',
        'tick 1',
        'drag 186 182 820 452 0.3',
        'tick 1',
        'drag 186 332 580 332 0.3',
        'tick 1.6',
    ],
    x: 396,
    y: 300,
    width: 480,
};
