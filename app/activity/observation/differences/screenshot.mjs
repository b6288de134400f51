// The animals in front of the barn. With the tool's seed, the farm comes at the eighth launch.
const relaunch = ['tap "pause"', 'tick 1', 'tap "quit"', 'tick 1', 'launch 5 1', 'tick 2.5'];
export default { play: ['tick 2.5', ...Array(7).fill(relaunch).flat()], x: 20, y: 330, width: 590 };
