import {
    LIGHT,
    SHADE,
    at,
    clipped,
    coat,
    darker,
    desert,
    disc,
    down,
    falling,
    glow,
    keyLight,
    lighter,
    line,
    path,
    picture,
    random,
    rect,
    scene,
    shadowed,
    tray,
    whole,
    wideBackground,
} from '#workshop';

const [WIDTH, HEIGHT] = [146, 98];

// Hewn: a lit upper edge, a shaded lower one, chips and strokes of the chisel.
const stone = (colour, seed, ...carved) => {
    const chance = random(seed),
        face = rect(1.5, 1.5, WIDTH - 3, HEIGHT - 3, 9, '#000');
    const strokes = Array.from(
        { length: 15 },
        () =>
            `M${chance.between(8, 132)} ${chance.between(12, 84)}l${chance.between(5, 15)} ${chance.between(-5, -1)}`,
    );
    return picture(WIDTH, HEIGHT, [
        rect(
            1.5,
            1.5,
            WIDTH - 3,
            HEIGHT - 3,
            9,
            down(lighter(colour, 0.22), `${colour} 40%`, darker(colour, 0.12)),
        ),
        clipped(
            face,
            line(strokes.join(''), darker(colour, 0.4), 2.2, { opacity: 0.4 }),
            at(1, 1.6, line(strokes.join(''), lighter(colour, 0.5), 1.2, { opacity: 0.5 })),
            path(`M${WIDTH - 26} ${HEIGHT}l10 -13l18 -5v18z`, darker(colour, 0.32), { opacity: 0.6 }),
            path('M0 0H24L14 9L0 16z', lighter(colour, 0.55), { opacity: 0.5 }),
        ),
        keyLight(1.5, 1.5, WIDTH - 3, HEIGHT - 3, 9, 7),
        carved,
    ]);
};

const key = (width, colour, ...icon) =>
    picture(width, 84, [
        shadowed(
            { x: 2, y: 3, blur: 2, alpha: 0.4 },
            rect(4, 3, width - 8, 74, 16, down(lighter(colour, 0.2), colour)),
            keyLight(4, 3, width - 8, 74, 16, 7),
        ),
        icon,
    ]);

// The sun goes down behind the pyramid that grows in front of it.
const [sky, clouds, pyramids, ...sands] = desert({ time: 'dusk', hue: 6 });
const evening = wideBackground(
    [
        sky,
        glow(440, 470, 560, '#ffc860', 1),
        disc(440, 470, 158, falling(320, 620, '#fffbe8', '#ffe9a0')),
        clouds,
        sands,
        whole(falling(560, 960, '#a0441c00', '#a0441c90')),
    ],
    pyramids,
    scene('camel 1094 834 176', {
        matrix: coat(0.96, 0.74, 0.72),
        shade: '#5a2348',
        depth: 0.5,
        light: 0.35,
    }),
);

export const RaduziRirididAssets = {
    desert_bg: evening,
    stone_odd: stone('#b8692f', 3),
    stone_even: stone('#9a4f33', 6),
    stone_blank: stone('#d9a662', 9, tray(12, 10, WIDTH - 24, HEIGHT - 25, '#5b3526', 9)),
    icon_button: key(84, '#8a5a3c'),
    icon_submit: key(
        200,
        '#1fa58c',
        shadowed({ x: 1.5, y: 2.5, blur: 1.5 }, line('M80 38L94 52L122 23', LIGHT, 10)),
    ),
    icon_delete: picture(44, 44, [
        path('M15 9H37Q41 9 41 13V31Q41 35 37 35H15L3 22z', LIGHT),
        line('M20 17L30 27M30 17L20 27', SHADE, 4),
    ]),
    icon_minus: picture(44, 44, line('M11 22H33', LIGHT, 8)),
};
