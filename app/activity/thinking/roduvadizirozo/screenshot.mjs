// Some moves into the game.
const cells = [
    [6, 4],
    [8, 2],
    [9, 3],
    [7, 5],
    [9, 5],
    [6, 2],
    [5, 3],
    [10, 2],
    [10, 4],
    [6, 6],
];

export default {
    play: cells.flatMap(([col, row]) => [`tap ${160 + 64 * col} ${168 + 64 * row}`, 'tick 2.6']),
    x: 448,
    y: 264,
    width: 342,
};
