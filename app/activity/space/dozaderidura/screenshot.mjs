// While the condor shows.
export default { level: 6, play: ['tick 1.65'], x: 480, y: 190, width: 310 };
