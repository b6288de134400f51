const drop = x => [`tap ${x} 580`, 'tick 1.2'];
// Six balls, not quite in balance.
export default {
    fullest: 3,
    play: ['tick 1.5', ...[976, 304, 400, 496, 976, 880].flatMap(drop)],
    x: 740,
    y: 400,
    width: 530,
};
