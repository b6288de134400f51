// The red beetle is one step from its prey.
const WAY = ['left', 'down', 'right', 'down', 'down', 'down', 'left'];

export default {
    seed: 1,
    play: WAY.flatMap(way => [`tap "key_${way}"`, 'tick 1.1']),
    x: 350,
    y: 548,
    width: 300,
};
