import { endless } from '#synth';

// Wheels on a road: a rush that is duller the louder it is.
const rush = Array.from({ length: 130 }, (_, i) => {
    const hz = 130 * 1.02 ** i;
    return [hz, 12 / hz];
});

export default {
    car_driving: endless(4, [
        ['C2', 0.5],
        [66.2, 0.3],
        ['C3', 0.34],
        ['G3', 0.12],
        ...rush,
    ]),
};
