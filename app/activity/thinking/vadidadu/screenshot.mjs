// The dog is on its way.
export default {
    level: 2,
    play: ['tap 80 390', 'tick 0.2', 'tap 488 367', 'tick 0.2', 'tap "icon_play"', 'tick 1.95'],
    x: 625,
    y: 218,
    width: 380,
};
