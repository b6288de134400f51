// Three bags on their posts.
const plant = (from, to) => [`drag ${from} 250 ${to} 400 0.2`, 'tick 0.3'];
export default {
    play: ['tick 0.8', ...plant(880, 255), ...plant(1020, 405), ...plant(1160, 555)],
    x: 158,
    y: 274,
    width: 494,
};
