// Two of a kind are chosen.
export default { level: 2, play: ['tick 1', 'tap "umbrella_0"', 'tick 0.3'], x: 380, y: 200, width: 520 };
