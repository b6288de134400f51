// A piece with a snowy mountain, on the way to its place.
export default {
    seed: 18,
    play: [
        'tick 5',
        'drag 640 392 640 538 0.3',
        'tick 3',
        'press 640 392',
        'move 400 300',
        'move 322 272',
        'tick 0.1',
    ],
    x: 130,
    y: 84,
    width: 640,
};
