const laid = (x, y, turns) => [
    ...Array(turns).fill('tap "icon_rotate"'),
    `tap ${x} ${y}`,
    'tap "icon_place"',
    'tick 0.7',
];

// A ring that only lacks the bend in the player's hand.
export default {
    seed: 54,
    play: [
        ...laid(530, 312, 0),
        ...laid(450, 392, 0),
        ...laid(450, 312, 0),
        ...laid(610, 312, 2),
        ...laid(450, 472, 1),
        ...Array(3).fill('tap "icon_rotate"'),
        'tap 610 472',
        'tick 0.2',
    ],
    x: 315,
    y: 272,
    width: 430,
};
