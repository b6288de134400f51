import { endlessSound } from '#synth';

// Wheels on a road: a rush that is louder in its lower tones.
const rush = Array.from({ length: 130 }, (_, i) => {
    const hz = 130 * 1.02 ** i;
    return [hz, 1 / hz ** 0.5];
});

export default {
    car_driving: endlessSound(4, [['C2', 0.25], [66.2, 0.15], ['C3', 0.34], ['G3', 0.2], ...rush]),
};
