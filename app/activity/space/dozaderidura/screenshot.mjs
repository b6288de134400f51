// Taken while the condor and a parrot are visible.
export default { level: 6, seed: 4, play: ['tick 1.65'], x: 425, y: 225, width: 430 };
