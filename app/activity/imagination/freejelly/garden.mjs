// The garden round the lawn, from above. It is visible left and right of the lawn, and on long phones also in the
// side margins.

import {
    LIGHT,
    SHADE,
    blurred,
    clipped,
    darker,
    disc,
    figure,
    glow,
    lawn,
    lighter,
    line,
    linearAt,
    oval,
    path,
    place,
    radialAt,
    random,
    rect,
    reuse,
    shadowed,
    wideBackground,
} from '#workshop';

const chance = random(67);
const BOXWOOD = '#2f803c',
    LAVENDER = '#9466d4',
    ROSE = '#f0709a';

function boxwoodBall(x, y, r) {
    const leaf = colour => reuse(oval(0, 0, 7, 4, colour));
    const leaves = (count, colour, reach, shift = 0) => {
        const leafShape = leaf(colour);
        return Array.from({ length: count }, () => {
            const angle = chance.between(0, 6.28),
                distance = r * reach * Math.sqrt(chance());
            return place(
                {
                    x: Math.cos(angle) * distance - shift,
                    y: Math.sin(angle) * distance - shift,
                    turn: chance.between(0, 180),
                },
                leafShape,
            );
        });
    };
    return [
        blurred(8, disc(x + 10, y + 16, r, SHADE, { opacity: 0.45 })),
        place(
            { x, y },
            disc(
                0,
                0,
                r,
                radialAt(-r * 0.35, -r * 0.4, r * 1.5, lighter(BOXWOOD, 0.25), BOXWOOD, darker(BOXWOOD, 0.4)),
            ),
            clipped(
                disc(0, 0, r, '#000'),
                leaves(110, '#245531', 1),
                leaves(90, '#4a9c48', 0.85, r * 0.13),
                leaves(44, '#86cc58', 0.6, r * 0.27),
            ),
        ),
    ];
}

// Flowers that stand close together, in a border of stone.
function flowerBed(x, y, width, height, colour) {
    const petals = tone => [0, 72, 144, 216, 288].map(turn => place({ turn }, oval(0, -10, 8, 10, tone)));
    const blossoms = [colour, lighter(colour, 0.3), lighter(colour, 0.6)].map(tone =>
        reuse(
            disc(4, 7, 18, '#0c3a24', { opacity: 0.5 }),
            petals(tone),
            disc(0, 0, 8, darker(colour, 0.25), { opacity: 0.35 }),
            disc(-0.5, -0.5, 5, '#ffe27a'),
        ),
    );
    const leaf = reuse(path('M0 0Q15 -12 0 -32Q-15 -12 0 0z', linearAt(-8, -30, 8, 0, '#7cd05a', '#2c8a3c')));
    const places = [];
    for (let tries = 0; tries < 3000; ++tries) {
        const [left, top] = [chance.between(24, width - 24), chance.between(22, height - 24)];
        if (places.every(other => Math.hypot(other.left - left, other.top - top) > 29))
            places.push({ left, top });
    }
    places.sort((one, other) => one.top - other.top);
    return [
        blurred(8, rect(x + 6, y + 12, width + 4, height + 4, 44, SHADE, { opacity: 0.55 })),
        rect(
            x - 6,
            y - 6,
            width + 12,
            height + 12,
            44,
            linearAt(x, y, x + width, y + height, '#fff0cc', '#b8946a'),
        ),
        rect(x + 5, y + 5, width - 10, height - 10, 35, '#1c5a30'),
        places.map(({ left, top }, i) =>
            [0, 120, 240].map(turn => place({ x: x + left, y: y + top, turn: turn + i * 50 }, leaf)),
        ),
        places.map(({ left, top }, i) =>
            place({ x: x + left, y: y + top, turn: i * 31, scale: 0.92 }, blossoms[i % blossoms.length]),
        ),
    ];
}

// A hose, rolled up, with its nozzle.
function hose(x, y, scale) {
    const TURNS = 3.2,
        POINTS = 90;
    const coil = Array.from({ length: POINTS }, (_, i) => {
        const fraction = i / (POINTS - 1),
            angle = fraction * TURNS * 2 * Math.PI,
            r = 18 + 30 * fraction;
        return `${(Math.cos(angle) * r).toFixed(1)} ${(Math.sin(angle) * r).toFixed(1)}`;
    });
    const coilPath = `M${coil.join('L')}q10 34 -8 52`;
    return place(
        { x, y, scale },
        place({ x: 4, y: 7 }, blurred(3, line(coilPath, SHADE, 9, { opacity: 0.5 }))),
        line(coilPath, '#c98a1e', 9),
        line(coilPath, '#f2c14a', 5.5),
        line(coilPath, LIGHT, 1.4, { opacity: 0.6 }),
        path('M-4 0H4L7 24H-7z', '#c8ced6', { transform: 'translate(7 96) rotate(8)' }),
    );
}

// A stone bowl in which birds bathe, with a water lily.
const birdBath = (x, y, r) => [
    blurred(8, disc(x + 10, y + 16, r, SHADE, { opacity: 0.45 })),
    place(
        { x, y, scale: r / 80 },
        disc(0, 0, 80, linearAt(-60, -60, 60, 60, '#f6f3e6', '#cfc9b6 55%', '#9a937f')),
        disc(0, 0, 66, linearAt(-50, -50, 50, 50, '#8f8873', '#e4dec9')),
        disc(0, 0, 61, radialAt(-18, -22, 90, '#b8f0fa', '#5cc4e0 45%', '#2a8fb8')),
        line('M-40 -14A42 42 0 0 1 -12 -41M-48 6A48 48 0 0 1 -47 -8', LIGHT, 4, { opacity: 0.75 }),
        path('M20 18L44 6A27 27 0 1 1 33 -3z', '#4fa84a'),
        [0, 60, 120, 180, 240, 300].map(turn =>
            place({ x: 14, y: 26, turn }, oval(0, -8, 4.6, 8.5, '#ffd3e2')),
        ),
        disc(14, 26, 4.4, '#ffd02f'),
    ),
];

export const garden = wideBackground(
    [lawn({ tone: '#1f7a44', corners: '' }), glow(60, 160, 620, '#b4e83c', 0.36)],
    boxwoodBall(4, 272, 82),
    flowerBed(-112, 384, 226, 168, LAVENDER),
    hose(0, 664, 1.35),
    flowerBed(1166, 212, 226, 168, ROSE),
    shadowed(
        { x: 12, y: 18, blur: 5, alpha: 0.5 },
        figure('butterfly', { x: 1186, y: 296, size: 92, turn: 24 }),
    ),
    boxwoodBall(1276, 482, 80),
    birdBath(1270, 696, 84),
);
