import {
    SHADE,
    blurred,
    clip,
    darker,
    disc,
    figure,
    ground,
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
    reuse,
    shadowed,
    table,
    weave,
    wideBackground,
} from '#workshop';

// Its head from above, looking to the right. It turns, so its light comes from no side. The tongue comes out once a film.
const head = time => {
    const tongue = Math.max(0, Math.sin((time - 0.1) * 2 * Math.PI * 2.5)) * (time > 0.1 && time < 0.3);
    const isBlinking = time > 0.7 && time < 0.76;
    const both = draw => [-1, 1].map(draw);
    return [
        tongue ? line(`M44 24h${(tongue * 16 + 4).toFixed(1)}l5 -3.4m-5 3.4l5 3.4`, '#e23a2e', 2.6) : '',
        path(
            'M6 13Q18 5 30 6.5Q46 9 52 18Q55 24 52 30Q46 39 30 41.5Q18 43 6 35z',
            linearAt(0, 5, 0, 43, '#d98a14', '#ffb92e 24%', '#ffdc6e 50%', '#ffb92e 76%', '#d98a14'),
        ),
        path('M8 24Q20 17 33 24Q20 31 8 24z', '#f08a1c', { opacity: 0.8 }),
        both(side => [
            disc(34, 24 + side * 12, 7.6, '#c9780f'),
            disc(34.5, 24 + side * 12.4, 6.8, '#ffffff'),
            isBlinking
                ? disc(34.5, 24 + side * 12.4, 7, '#ffc63f')
                : [disc(36.6, 24 + side * 12.2, 3.9, '#2a2030'), disc(37.8, 23 + side * 12.2, 1.3, '#fff')],
            disc(49, 24 + side * 3.4, 1.3, '#8a4a08'),
        ]),
    ];
};

// Its body, as the game draws it.
const skin = (d, wide) => [
    line(d, '#c9780f', wide),
    line(d, '#ffb92e', wide * 0.87),
    line(d, '#ffdc6e', wide * 0.4),
    line(d, '#f08a1c', wide * 0.28, { 'stroke-dasharray': `.1 ${wide * 0.62}` }),
];

// A long leaf with its foot at (x, y), turned clockwise from pointing up.
const blade = ([x, y, turn, size], i) => {
    const tone = ['#2f8a3a', '#49a63c', '#237a45', '#6dbb42'][i % 4];
    const veins = table('-18 22, -34 26, -52 25, -70 19').map(([y, wide]) =>
        [wide, -wide].map(x => `M0 ${y}Q${x * 0.6} ${y - 5} ${x} ${y - 15}`).join(''),
    );
    return shadowed(
        { x: 3, y: 5, blur: 5, alpha: 0.4 },
        place(
            { x, y, turn, scale: size / 100 },
            path(
                'M0 0Q-34 -38 -26 -74Q-16 -96 0 -108Q16 -96 26 -74Q34 -38 0 0z',
                linearAt(-30, 0, 30, 0, lighter(tone, 0.3), `${tone} 50%`, darker(tone, 0.2)),
            ),
            line(veins.join(''), darker(tone, 0.35), 1.4, { opacity: 0.45 }),
            line('M0 -2V-98', lighter(tone, 0.45), 2.4, { opacity: 0.8 }),
        ),
    );
};

const stone = (x, y, side) => [
    rect(x, y, side, side, 0, '#6b4a35'),
    rect(
        x + side * 0.03,
        y + side * 0.03,
        side * 0.94,
        side * 0.94,
        side * 0.2,
        linearAt(x, y, x + side, y + side, '#e2b184', '#bd8252 50%', '#8f5a36'),
    ),
    rect(
        x + side * 0.17,
        y + side * 0.17,
        side * 0.62,
        side * 0.62,
        side * 0.13,
        linearAt(x, y, x + side, y + side, '#cf9663', '#c58b5a'),
    ),
    line(
        `M${x + side * 0.2} ${y + side * 0.1}H${x + side * 0.76}M${x + side * 0.1} ${y + side * 0.2}V${y + side * 0.76}`,
        '#fff3d8',
        side * 0.045,
        { opacity: 0.6 },
    ),
];

// Two cells by two: the pattern helps to see what lies in one line.
const mat = [0, 1].flatMap(x =>
    [0, 1].map(y => [
        rect(x * 32, y * 32, 32, 32, 0, (x + y) % 2 ? '#24703f' : '#2e8048'),
        line(`M${x * 32 + 6} ${y * 32 + ((x + y) % 2 ? 6 : 26)}h20`, (x + y) % 2 ? '#348a50' : '#246c3e', 2, {
            opacity: 0.55,
        }),
    ]),
);

// What falls through the leaves onto the mat.
const sunlight = () => {
    const chance = random(6);
    return [
        rect(0, 0, 768, 512, 0, radialAt(170, 110, 560, '#e8ff7a60', '#c8f05a2c 45%', '#c8f05a00')),
        blurred(
            9,
            Array.from({ length: 26 }, () => {
                const [x, y] = [chance.between(0, 700), chance.between(0, 460)];
                return oval(x, y, chance.between(16, 46), chance.between(12, 30), '#f0ff8a', {
                    opacity: Math.max(0.04, 0.24 - (x + y * 1.3) / 3400),
                });
            }),
        ),
    ];
};

// Plants of four kinds that grow in from the sides.
const clearing = () => {
    const tile = reuse(weave(128, '#2c6e38', 2));
    const blossom = (x, y, size, turn) =>
        shadowed({ x: 4, y: 7, blur: 5, alpha: 0.5 }, figure('hibiscus', { x, y, size, turn }));
    return wideBackground(
        [
            Array.from({ length: 80 }, (_, i) =>
                place({ x: (i % 10) * 128, y: Math.floor(i / 10) * 128 }, tile),
            ),
            rect(0, 0, 1280, 960, 0, '#123f28', { opacity: 0.5 }),
        ],
        table(
            '-190 210 62 250, -170 150 128 300, -190 300 112 270, -150 130 158 250, -180 240 92 330, -120 120 140 200',
        ).map(blade),
        blossom(-62, 226, 118, 0),
        table('-150 880 8 230, -190 800 52 250, -80 900 28 260, -170 860 34 310').map(blade),
        table('1450 120 206 250, 1480 190 238 270, 1400 110 190 190').map(blade),
        table(
            '1440 900 -8 250, 1480 700 -72 260, 1380 900 -24 230, 1480 830 -52 330, 1460 880 -32 300, 1330 900 -30 160',
        ).map(blade),
        blossom(1290, 690, 104, 40),
        blossom(1330, 596, 78, -20),
    );
};

const standing = (...drawn) => picture(150, 150, [ground(75, 142, 56), drawn]);

export const SnakeAssets = {
    green_weave: picture(128, 128, weave(128, '#2c6e38'), { edge: 'repeat' }),
    sunlight: picture(768, 512, sunlight(), { density: 0.12 }),
    clearing: clearing(),
    floor_tile: picture(64, 64, mat, { edge: 'repeat' }),
    wall_tile: picture(32, 32, stone(0, 0, 32), { edge: 'repeat' }),
    ...clip('head', 36, time => picture(72, 48, head(time))),
    item_fruit: picture(44, 44, [
        blurred(2, oval(24, 34, 14, 6, SHADE, { opacity: 0.4 })),
        figure('red-apple', { x: 1, y: 0, size: 42, light: 0.6 }),
    ]),
    // Lies below the snake wherever it goes.
    sun_spot: picture(400, 400, disc(200, 200, 198, halo('#f6ff9ac0', '#e8ff7a70 40%', '#d8f05a00')), {
        density: 0.25,
    }),
    icon_snake: picture(250, 150, [
        shadowed({}, skin('M14 128Q44 146 62 116Q82 62 112 88Q146 132 170 104Q186 84 182 62', 30)),
        place({ x: 182, y: 64, turn: -38, scale: 1.5 }, place({ x: -14, y: -24 }, head(0.2))),
    ]),
    icon_wall: standing(table('22 98 44, 66 98 44, 44 54 44').map(([x, y, side]) => stone(x, y, side))),
    icon_apple: standing(figure('red-apple', { x: 12, y: 14, size: 130 })),
};
