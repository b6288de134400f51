// A ball flies up to others.
export default {
    play: [
        'tick 1',
        'tap 640 400',
        'tick 1.2',
        'tap 640 400',
        'tick 1.2',
        'drag 640 400 600 400 0.2',
        'tick 1.2',
        'tap 640 400',
        'tick 1.2',
        'drag 640 400 700 400 0.4',
        'tick 1.2',
        'tap 640 400',
        'tick 0.5',
    ],
    x: 480,
    y: 66,
    width: 400,
};
