// The piggy on the first slope.
export default {
    play: ['tick 1', 'drag 129 258 447 255 0.5', 'drag 577 267 895 319 0.5', 'tap "RUN"', 'tick 1.2'],
    x: 84,
    y: 110,
    width: 520,
};
