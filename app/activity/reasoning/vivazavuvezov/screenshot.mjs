// The spaceship on its way to a planet.
export default { level: 8, play: ['tick 0.6', 'tap 640 500', 'tick 0.3'], x: 330, y: 190, width: 560 };
