// The acrobat runs over the first gap.
export default {
    play: ['tick 0.5', 'press 640 300', 'tick 1.5', 'release', 'tick 1.5'],
    x: 210,
    y: 440,
    width: 480,
};
