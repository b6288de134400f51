// The piggy on its way over the box.
export default {
    play: [...['tick 1', 'drag 129 193 720 190 0.5', 'drag 720 190 1088 254 0.5', 'tap "GO"', 'tick 1.2']],
    x: 300,
    y: 90,
    width: 480,
};
