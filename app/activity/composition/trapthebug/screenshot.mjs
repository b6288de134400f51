// On the farm, with all ways open.
export default { seed: 5, play: ['tick 2'], x: 388, y: 196, width: 430 };
