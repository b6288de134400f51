// The ladybird below the red bridge, with two ways open.
export default { seed: 6, play: ['tick 2'], x: 388, y: 130, width: 430 };
