// Just before the donut is caught.
export default { play: ['tick 0.27', 'tap 640 400', 'tick 0.88'], x: 690, y: 396, width: 520 };
