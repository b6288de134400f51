// The animals in front of the barn. With the screenshot tool's seed, the eighth launch shows the farm.
const relaunchCommands = ['tap "pause"', 'tick 1', 'tap "quit"', 'tick 1', 'launch 5 1', 'tick 2.5'];
export default { play: ['tick 2.5', ...Array(7).fill(relaunchCommands).flat()], x: 20, y: 330, width: 590 };
