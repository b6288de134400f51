// Seven layers stand, each a little off the mark.
const WAITS = [0.883, 0.9, 0.917, 0.917, 0.967, 0.95, 0.983];
export default {
    play: [...WAITS.flatMap(wait => [`tick ${wait}`, 'tap 640 300', 'tick 0.167']), 'tick 1.1'],
    x: 320,
    y: 90,
    width: 640,
};
