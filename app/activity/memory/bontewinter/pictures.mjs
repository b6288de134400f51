import {
    LIGHT,
    SHADE,
    blurred,
    clipped,
    darker,
    disc,
    figure,
    halo,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    random,
    rect,
    series,
    shadowed,
} from '#workshop';

const SNOW = linearAt(0, 0, 128, 128, '#ffffff', '#e4ecfb 55%', '#b4c3e6');

// Somebody in a winter coat, 56 x 84, with the feet at the lower edge.
const person = (head, coat, ...drawn) =>
    picture(56, 84, [
        [19, 37].map(x => oval(x, 79.5, 8, 4.5, '#3a2a4a')),
        path(
            'M28 38Q42 38 46 58L50 75Q28 82 6 75L10 58Q14 38 28 38z',
            linearAt(6, 38, 50, 80, lighter(coat, 0.35), `${coat} 45%`, darker(coat, 0.3)),
        ),
        line('M7.5 74.5Q28 81 48.5 74.5', '#fffbe8', 5),
        drawn,
        figure(head, { x: 5, y: 0, size: 46 }),
    ]);

// A small world under snow, with what sleeps in its ground.
const planet = () => {
    const chance = random(12);
    const [x, y] = [210, 210];
    const rim = Array.from({ length: 72 }, (_, i) => {
        const angle = (i / 72) * 2 * Math.PI,
            r = 150 + 5 * Math.sin(angle * 7) + 4 * Math.sin(angle * 11 + 1);
        return `${(x + r * Math.cos(angle)).toFixed(1)} ${(y + r * Math.sin(angle)).toFixed(1)}`;
    });
    const stones = Array.from({ length: 26 }, () => {
        const angle = chance.between(0, 6.28),
            far = 132 * Math.sqrt(chance()),
            size = chance.between(4, 13);
        return place(
            { x: x + far * Math.cos(angle), y: y + far * Math.sin(angle), turn: chance.between(0, 180) },
            oval(0, 0, size, size * 0.8, chance.pick(['#5b4a92', '#46387a', '#6d5aa8'])),
            oval(-size * 0.2, -size * 0.2, size * 0.5, size * 0.26, '#a294d6', { opacity: 0.5 }),
        );
    });
    return [
        disc(x, y, 209, halo('#dfe8ff', '#cfdcff 84%', '#9fb8ff60 88%', '#9fb8ff00')),
        disc(x, y, 184, radialAt(140, 120, 300, '#ffffff', '#e6eefc 50%', '#a9badf')),
        path(`M${rim.join('L')}z`, SHADE, { opacity: 0.25, transform: 'translate(-2 -4)' }),
        path(`M${rim.join('L')}z`, radialAt(170, 150, 200, '#4a3b86', '#2c2160 60%', '#1a1145')),
        stones,
    ];
};

const stars = () => {
    const chance = random(75);
    return Array.from({ length: 30 }, () =>
        disc(chance.between(4, 316), chance.between(4, 316), chance.between(0.8, 2.2), '#fffbe8', {
            opacity: chance.between(0.35, 0.9),
        }),
    );
};

export const BonteWinterAssets = {
    stars_far: picture(320, 320, stars(), { edge: 'repeat' }),
    surface: picture(420, 420, planet()),
    house: picture(128, 124, [
        disc(64, 84, 62, halo('#ffd75a70', '#ffd75a00')),
        figure('house', {
            size: 124,
            x: 2,
            colours: {
                '#a6cfd5': '#ffd75a',
                '#728037': '#dfe8f8',
                '#b0b0b0': '#c8d2ea',
                '#9b9b9b': '#a9b6d6',
            },
            add: [
                path(
                    'M2 64Q-2 60 4 55L56 5Q64 -2 72 5L124 55Q130 60 125 65Q118 71 112 62Q106 60 103 53Q96 53 93 44Q85 44 83 35Q75 34 73 25Q64 18 55 26Q53 36 45 35Q43 45 35 44Q32 54 25 53Q22 62 15 63Q8 71 2 64z',
                    SNOW,
                ),
                path('M15 17Q15 10 25 10Q35 10 35 17Q25 21 15 17z', SNOW),
            ],
        }),
    ]),
    tree: picture(100, 112, [
        figure('evergreen-tree', {
            x: -6,
            y: 0,
            size: 112,
            add: [
                path('M64 2Q72 12 80 22Q74 27 69 22Q63 30 58 23Q53 27 48 22Q57 12 64 2z', SNOW),
                path('M40 43Q48 39 52 42Q50 50 42 49zM78 44Q88 42 90 50Q82 53 78 50z', SNOW),
                path('M26 72Q38 66 44 70Q42 79 32 78zM84 72Q98 68 102 78Q92 83 84 78z', SNOW),
            ],
        }),
    ]),
    fullmoon: picture(96, 96, [
        disc(48, 48, 48, halo('#fff6c8', '#fff0b080 62%', '#fff0b000')),
        figure('full-moon', { x: 16, y: 16, size: 64 }),
    ]),
    ...series(
        'mushroom',
        ['mushroom', 'brown-mushroom'],
        name => picture(36, 36, figure(name, { size: 36 })),
        0,
    ),
    grandma_0: person(
        'old-woman-light-skin-tone',
        '#b5437a',
        path('M15 50Q28 60 41 50L45 71Q28 76 11 71z', '#fff4e2'),
        line('M14 49Q28 60 42 49', '#7a3fa0', 6),
    ),
    player_0: person(
        'child-light-skin-tone',
        '#e2532f',
        line('M28 48V74', '#fffbe8', 2.5, { opacity: 0.8 }),
        line('M14 48Q28 58 42 48', '#2f9e8f', 7),
        line('M38 52L41 66', '#2f9e8f', 7),
    ),
    arrow: picture(
        56,
        56,
        shadowed(
            { x: 0, y: 0, blur: 2, alpha: 0.4 },
            path('M28 48L9 28H20V8H36V28H47z', '#ffffff', {
                stroke: '#ffffff',
                'stroke-width': 4,
                'stroke-linejoin': 'round',
            }),
        ),
    ),
};
