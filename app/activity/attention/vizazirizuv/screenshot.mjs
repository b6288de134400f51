// The boat comes up to another one.
export default { play: ['tick 4.35'], x: 100, y: 365, width: 500 };
