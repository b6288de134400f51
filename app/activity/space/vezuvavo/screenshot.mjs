// A stroke through cells, each written as its column and row.
const stroke = cells => {
    const [first, ...others] = cells
        .split(' ')
        .map(([column, row]) => `${372 + 106 * column} ${130 + 106 * row}`);
    return [`press ${first}`, ...others.map(place => `move ${place}`), 'tick 0.1', 'release'];
};

// Tulips and lotuses are planted, the sunflowers are still to come.
export default {
    level: 2,
    play: ['tick 1', ...stroke('40 10 11 01 02 12 13 03 04 14'), ...stroke('21 51 52 42 43 53'), 'tick 1.5'],
    x: 318,
    y: 68,
    width: 480,
};
