// Taken while condor and parrot show.
export default { level: 6, seed: 4, play: ['tick 1.65'], x: 425, y: 225, width: 430 };
