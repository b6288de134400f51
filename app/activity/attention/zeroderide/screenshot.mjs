// Boxes on their way.
export default { play: ['tick 1.6'], x: 370, y: 290, width: 540 };
