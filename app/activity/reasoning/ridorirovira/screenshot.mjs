// A ball flies towards the others.
const shots = Array.from({ length: 22 }, (_, i) => ((37 + i * 37) % 90) - 45);
export default {
    play: [
        'tick 1',
        ...shots.flatMap(turn => [`drag 640 400 ${640 + turn} 400 0.4`, 'tick 1.1']),
        'tap 640 400',
        'tick 0.25',
    ],
    x: 330,
    y: 336,
    width: 620,
};
