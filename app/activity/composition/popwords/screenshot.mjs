// A word that the player is spelling.
export default {
    play: ['tick 9', 'tap 80 560', 'tap 445 560', 'tap 318 560', 'tick 0.3'],
    x: 40,
    y: 420,
    width: 533,
};
