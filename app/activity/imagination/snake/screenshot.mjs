// Past the apple.
export default {
    play: [
        'tick 1.46',
        'tap 500 468',
        'tick 0.37',
        'tap 556 450',
        'tick 2.05',
        'tap 737 412',
        'tick 1.2',
        'tap 600 412',
        'tick 0.9',
    ],
    x: 560,
    y: 210,
    width: 300,
};
