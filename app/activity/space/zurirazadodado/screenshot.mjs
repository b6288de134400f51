// Steak, lettuce and cheese lie on the bun, and an egg comes down.
export default {
    level: 2,
    play: [
        ...['press 1152 600', 'tick 2.8', 'move 640 600', 'tick 1'],
        ...['move 384 600', 'tick 2', 'move 896 600', 'tick 1.45'],
    ],
    x: 640,
    y: 396,
    width: 500,
};
