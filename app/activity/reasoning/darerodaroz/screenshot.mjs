// The robot among crystals, three of which are numbered.
export default {
    level: 5,
    play: ['tick 1', 'tap 1015 230', 'tap 693 124', 'tap 800 338', 'tick 0.3'],
    x: 634,
    y: 100,
    width: 448,
};
