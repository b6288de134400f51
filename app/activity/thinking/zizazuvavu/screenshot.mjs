const stroke = places => [
    `press ${places[0]}`,
    ...places.map(place => `move ${place}`),
    'tick 0.1',
    'release',
];

// Three pipes are laid.
export default {
    play: [
        'tick 1.2',
        ...stroke(['902 130', '640 130', '640 392']),
        ...stroke(['771 392', '771 654', '377 654']),
        ...stroke(['771 261', '902 261', '902 654']),
        'tick 0.5',
    ],
    x: 700,
    y: 66,
    width: 540,
    fullest: 3,
};
