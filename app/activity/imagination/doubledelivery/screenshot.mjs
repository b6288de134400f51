// The riders, below a free seat.
export default { play: ['tap "GO"', 'tick 3.75'], x: 800, y: 110, width: 344 };
