import {
    SHADE,
    at,
    blurred,
    clip,
    clipped,
    crown,
    darker,
    disc,
    down,
    halo,
    lawn,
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

// It turns through all angles, so its light comes from no side. It looks to the right.
const ABDOMEN = 'M4 42C10 26 24 20 38 21C52 22 60 31 60 42C60 53 52 62 38 63C24 64 10 58 4 42z';
const wing = (side, spread) =>
    place(
        { x: 55, y: 42 + side * 8, turn: side * spread, scale: [1, side] },
        path(
            'M0 0C-4 14 -18 33 -33 33C-45 31 -40 15 -28 8C-18 2 -8 0 0 0z',
            linearAt(0, 0, -34, 30, '#ffffffd8', '#d5ecfbd8'),
        ),
        path(
            'M3 0C10 10 10 30 0 35C-13 37 -14 20 -9 11C-6 4 -2 0 3 0z',
            linearAt(0, 0, 0, 35, '#ffffffec', '#d5ecfbe4'),
        ),
        line('M1 3C2 14 0 24 -3 30M-3 3C-12 10 -22 18 -31 26', '#8fb8d2', 1.2, { opacity: 0.7 }),
    );
const bee = beat => [
    line('M66 34Q72 29 75 23M66 50Q72 55 75 61M52 34L49 25M52 50L49 59', '#3b2418', 3),
    path('M8 42L0 42', 'none', { stroke: '#3b2418', 'stroke-width': 3.4, 'stroke-linecap': 'round' }),
    path(ABDOMEN, radialAt(36, 42, 34, '#fff08a', '#ffcf24 45%', '#f0a010 85%', '#c97a08')),
    clipped(
        path(ABDOMEN, '#000'),
        [12, 26, 40].map(x =>
            path(`M${x} 16Q${x + 7} 42 ${x} 68H${x + 7}Q${x + 14} 42 ${x + 7} 16z`, '#40261a'),
        ),
    ),
    disc(60, 42, 14.5, radialAt(60, 42, 15, '#ffe08a', '#f4ae2c 55%', '#b86d12')),
    line('M84 37Q92 32 93 25M84 47Q92 52 93 59', '#3b2418', 2.6),
    disc(77, 42, 12.4, radialAt(77, 42, 13, '#7a5038', '#4a2c1e 60%', '#2c1810')),
    [-1, 1].map(side => [
        disc(81, 42 + side * 6.4, 4.4, '#fffbe8'),
        disc(82.6, 42 + side * 6.4, 2.3, '#1a1014'),
    ]),
    [-1, 1].map(side => wing(side, beat)),
];

// Crowns from above. What grows on them tells them apart.
const bloom = (colour, middle, size = 1) =>
    place(
        { scale: size },
        [0, 72, 144, 216, 288].map(turn => place({ turn }, oval(0, -7, 5, 7, colour))),
        disc(0, 0, 3.6, middle),
    );
const fruit = colour => [
    disc(1.5, 2.5, 9, SHADE, { opacity: 0.3 }),
    disc(0, 0, 8.6, radialAt(-3, -3, 12, lighter(colour, 0.5), `${colour} 50%`, darker(colour, 0.3))),
];
const tree = ([green, grown], seed) => {
    const chance = random(seed + 31),
        [outer, middle, inner] = [crown(chance), crown(chance), crown(chance)];
    const light = radialAt(-40, -44, 150, lighter(green, 0.46), `${green} 55%`, darker(green, 0.34));
    const spots = Array.from({ length: 13 }, (_, i) => {
        const [angle, far] = [i * 2.4, 22 + 62 * Math.sqrt((i + 0.5) / 13)];
        return at(
            +(Math.cos(angle) * far).toFixed(1),
            +(Math.sin(angle) * far).toFixed(1),
            place({ turn: i * 50 }, grown),
        );
    });
    return picture(280, 280, [
        at(152, 160, blurred(7, path(outer, SHADE, { opacity: 0.42 }))),
        place({ x: 134, y: 132, scale: 1.18 }, [
            path(outer, radialAt(-40, -44, 160, green, `${darker(green, 0.16)} 55%`, darker(green, 0.46))),
            place({ x: 3, y: 5, scale: 0.8 }, path(middle, SHADE, { opacity: 0.2 })),
            place({ x: -5, y: -7, scale: 0.78 }, path(middle, light)),
            place({ x: -8, y: -11, scale: 0.47 }, path(inner, SHADE, { opacity: 0.14 })),
            place({ x: -14, y: -18, scale: 0.44 }, path(inner, light)),
            spots,
        ]),
    ]);
};

// A skep with the clock in its front, white for the code to colour.
const skep = [
    path(
        'M5 172V74C5 30 32 3 68 3C104 3 131 30 131 74V172z',
        linearAt(0, 0, 136, 0, '#ffffff', '#f6f6f6 55%', '#b9b9b9'),
    ),
    clipped(
        path('M5 172V74C5 30 32 3 68 3C104 3 131 30 131 74V172z', '#000'),
        [24, 46, 68, 90, 112, 134, 156].map(y => [
            line(`M0 ${y}Q68 ${y + 12} 136 ${y}`, '#8d8d8d', 2.6, { opacity: 0.55 }),
            line(`M0 ${y + 3}Q68 ${y + 15} 136 ${y + 3}`, '#ffffff', 2.2, { opacity: 0.8 }),
        ]),
    ),
];

export const FeedingBeeAssets = {
    garden: picture(1280, 960, lawn({ corners: 'flowers', tone: '#58a934', seed: 6 }), { density: 1 }),
    ...series(
        'tree',
        [
            ['#3f9a3a', fruit('#e2432c')],
            ['#5aa836', bloom('#ff86b0', '#ffe27a', 1.1)],
            ['#2f8a4e', bloom('#fffbe8', '#ffc93c', 0.95)],
            ['#79b53a', ''],
            ['#38913f', fruit('#ff9a2a')],
        ],
        tree,
    ),
    ...clip('bee', 4, time => picture(108, 108, at(6, 12, bee(-4 + 14 * Math.sin(time * 2 * Math.PI))))),
    shadow: picture(
        96,
        84,
        blurred(4, oval(42, 42, 32, 17, SHADE), oval(50, 42, 12, 34, SHADE, { opacity: 0.5 })),
    ),
    icon_flower: picture(
        64,
        64,
        shadowed(
            { x: 1.5, y: 3, blur: 2, alpha: 0.4 },
            [0, 72, 144, 216, 288].map(turn =>
                place(
                    { x: 32, y: 31, turn },
                    oval(0, -16, 11.5, 14, linearAt(0, -30, 0, 0, '#ffb3cd', '#ff86b0 50%', '#e0457f')),
                ),
            ),
            disc(32, 31, 8.6, radialAt(30, 28, 12, '#fff3a0', '#ffd02f 50%', '#f39a12')),
        ),
    ),
    icon_timer: picture(136, 172, skep),
};
