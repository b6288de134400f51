// The riders, below a free parking space.
export default { play: ['tap "GO"', 'tick 3.75'], x: 800, y: 110, width: 344 };
