const layBlock = (x, y, turns) => [
    ...Array(turns).fill('tap "icon_rotate"'),
    `tap ${x} ${y}`,
    'tap "icon_place"',
    'tick 0.7',
];

// A ring that only lacks the bend in the player's hand.
export default {
    seed: 54,
    play: [
        ...layBlock(530, 312, 0),
        ...layBlock(450, 392, 0),
        ...layBlock(450, 312, 0),
        ...layBlock(610, 312, 2),
        ...layBlock(450, 472, 1),
        ...Array(3).fill('tap "icon_rotate"'),
        'tap 610 472',
        'tick 0.2',
    ],
    x: 315,
    y: 272,
    width: 430,
};
