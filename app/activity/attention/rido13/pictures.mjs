// A pack of 52 cards. Value and suit are large and stand at the top, since a covered card of the pyramid shows
// only its top 48 units and a narrow strip below them. Jacks, queens and kings are animals.

import {
    SUITS,
    disc,
    figure,
    group,
    key,
    lettering,
    line,
    linearAt,
    path,
    picture,
    place,
    radial,
    radialAt,
    rect,
    shadowed,
    slant,
} from '#workshop';

const INKS = {
    heart: ['#f0604a', '#c42a2a'],
    diamond: ['#f0604a', '#c42a2a'],
    spade: ['#3a5a74', '#14293c'],
    clover: ['#3a5a74', '#14293c'],
};
const LETTERS = { 1: 'A', 11: 'J', 12: 'Q', 13: 'K' };
const COURT_ANIMALS = { 11: 'fox', 12: 'cat-face', 13: 'lion' };

const suitSign = (suit, x, y, size) =>
    place({ x, y, scale: size / 40 }, path(SUITS[suit], linearAt(0, -20, 0, 20, ...INKS[suit])));

const card = (suit, value) => {
    const ink = INKS[suit][1];
    return picture(90, 128, [
        rect(0, 0, 90, 128, 9, '#b9aa92'),
        rect(0.8, 0.6, 88.4, 126, 8.5, slant('#fffdf3', '#fff8e6 55%', '#eee0c6')),
        lettering(LETTERS[value] ?? value, {
            x: value === 10 ? 25 : 24,
            y: 37,
            size: value === 10 ? 33 : 37,
            font: 'Lato-Black',
            fill: ink,
        }),
        suitSign(suit, 64, 24, 30),
        line('M12 47.5H78', ink, 1.2, { opacity: 0.16 }),
        COURT_ANIMALS[value]
            ? [
                  disc(45, 89, 29, INKS[suit][0], { opacity: 0.2 }),
                  figure(COURT_ANIMALS[value], { x: 20, y: 66, size: 50 }),
                  value > 11 ? figure('crown', { x: 32, y: 51, size: 26 }) : '',
              ]
            : value === 1
              ? [
                    disc(45, 88, 29, 'none', {
                        stroke: ink,
                        'stroke-width': 1.4,
                        'stroke-dasharray': '1 5',
                        'stroke-linecap': 'round',
                    }),
                    suitSign(suit, 45, 88, 40),
                ]
              : suitSign(suit, 45, 88, 42),
    ]);
};

// A white frame that shows where the waste pile lies. Tinted, it marks the selected card.
const placeholder = picture(98, 136, [
    rect(0, 0, 98, 136, 13, '#ffffff', { opacity: 0.2 }),
    rect(2, 2, 94, 132, 11, 'none', { stroke: '#ffffff', 'stroke-width': 4 }),
]);

// The deal key, as high as the cards beside it.
const dealKey = picture(64, 128, [
    key(2, 0, 58, 120, '#F1693C', 14, 8),
    shadowed(
        { x: 1, y: 2, blur: 1.2 },
        rect(14, 24, 23, 33, 4.5, '#ffffff', { opacity: 0.5 }),
        rect(25, 24, 23, 33, 4.5, '#ffffff'),
        path('M14 75H32V67L49 80L32 93V85H14z', '#ffffff', {
            stroke: '#ffffff',
            'stroke-width': 3,
            'stroke-linejoin': 'round',
        }),
    ),
]);

// Light and shade for the green table, with a border woven into the felt. The border is as wide as the stage;
// the whole picture is 200 units wider on each side. Higher screens stretch it.
function tableLight(width = 1680, height = 720) {
    const [left, right] = [200, width - 200];
    const corner = (x, y, sx, sy) =>
        place(
            { x, y, scale: [sx, sy] },
            line('M30 250V120A90 90 0 0 1 120 30H330', '#d8f0a0', 3),
            line('M44 250V126A82 82 0 0 1 126 44H330', '#d8f0a0', 1.4),
        );
    const suits = [
        ['heart', left + 98, 170],
        ['spade', right - 98, 170],
        ['clover', left + 98, height - 98],
        ['diamond', right - 98, height - 98],
    ];
    return picture(width, height, [
        rect(0, 0, width, height, 0, radial(0.5, 0.46, 0.62, '#0c6a3000 20%', '#0a5e2cc0 62%', '#03170cf0')),
        rect(
            0,
            0,
            width,
            height,
            0,
            radialAt(width * 0.46, height * 0.3, width * 0.4, '#f6ff8cb0', '#c4f05c60 45%', '#8ad84000'),
        ),
        group(
            { opacity: 0.3 },
            corner(left, 72, 1, 1),
            corner(right, 72, -1, 1),
            corner(left, height, 1, -1),
            corner(right, height, -1, -1),
        ),
        suits.map(([suit, x, y]) =>
            place({ x, y, scale: 1.25 }, path(SUITS[suit], '#d8f0a0', { opacity: 0.3 })),
        ),
    ]);
}

export const Rido13Assets = {
    placeholder,
    btn_deal: dealKey,
    table_light: tableLight(),
    ...Object.fromEntries(
        Object.keys(SUITS).flatMap(suit =>
            Array.from({ length: 13 }, (_, i) => [`card_${suit}_${i + 1}`, card(suit, i + 1)]),
        ),
    ),
};
