// While the condor shows.
export default { level: 6, play: ['tick 1.65'], x: 425, y: 206, width: 430 };
