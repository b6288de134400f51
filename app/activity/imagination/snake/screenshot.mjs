// The snake comes near its fourth apple.
export default {
    seed: 5,
    play: [
        'tick 1.32',
        'tap 496 308',
        'tick 1.5',
        'tap 596 216',
        'tick 2.75',
        'tap 848 316',
        'tick 1.25',
        'tap 748 376',
        'tick 4',
        'tap 336 476',
        'tick 1.25',
        'tap 436 536',
        'tick 1.25',
        'tap 496 436',
        'tick 1.5',
    ],
    x: 190,
    y: 262,
    width: 480,
};
