// A loaf in four pieces, moving apart.
export default {
    level: 5,
    play: ['tick 1', 'drag 640 180 640 600 0.3', 'drag 420 392 860 392 0.3', 'tick 1.06'],
    x: 320,
    y: 212,
    width: 640,
};
