// The red beetle is one step from its prey.
const STEPS = ['left', 'down', 'right', 'down', 'down', 'down', 'left'];

export default {
    seed: 1,
    play: STEPS.flatMap(step => [`tap "key_${step}"`, 'tick 1.1']),
    x: 350,
    y: 548,
    width: 300,
};
