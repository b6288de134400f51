// A canyon in the evening. The sun stands low behind the rocks at the left, so all shadows are long and fall to the
// right. The map covers the middle; at its sides stand a water tower for the engine and a cactus.

import {
    SHADE,
    blurred,
    clipped,
    disc,
    flowerHead,
    line,
    linearAt,
    mix,
    path,
    place,
    rect,
    table,
    fullRect,
    wideBackground,
    wideGlow,
    wideRect,
} from '#workshop';

const ROCK_FOOT_Y = 590;
const NIGHT = '#3a1450';

const ground = [
    fullRect(linearAt(0, 120, 0, ROCK_FOOT_Y, '#5a2f8c', '#b03f86 38%', '#ff7a4e 74%', '#ffc86a')),
    rect(
        0,
        ROCK_FOOT_Y - 14,
        1280,
        400,
        0,
        linearAt(0, ROCK_FOOT_Y - 14, 0, 900, '#f0764a', '#c4433f 28%', '#7c2450 75%', '#5a1a4c'),
    ),
];

// A rock with a flat top and cracks, which rises from scree.
function butte(x, top, width, tone) {
    const pointAt = (widthShare, heightShare) =>
            `${(x + width * widthShare).toFixed(0)} ${(ROCK_FOOT_Y - (ROCK_FOOT_Y - top) * heightShare).toFixed(0)}`,
        shape = corners => `M${corners.map(corner => pointAt(...corner)).join('L')}z`,
        fromLeft = (...stops) => linearAt(x - width, 0, x + width, 0, ...stops),
        dark = mix(tone, NIGHT, 0.66);
    const rock = shape([
        [-1.06, 0.2],
        [-0.96, 0.6],
        [-0.74, 0.63],
        [-0.66, 0.98],
        [-0.5, 1],
        [0.42, 0.99],
        [0.52, 0.95],
        [0.6, 0.7],
        [0.84, 0.66],
        [1.06, 0.2],
    ]);
    const cracks = [-0.78, -0.46, -0.2, 0.08, 0.3, 0.62].map((left, i) => {
        const heightShare = [0.62, 1, 0.98, 0.99, 0.99, 0.7][i];
        return shape([
            [left, heightShare],
            [left + 0.12, heightShare],
            [left + 0.2, 0.2],
            [left - 0.02, 0.2],
        ]);
    });
    const scree = [
        [-1.7, 0],
        [-1, 0.36],
        [-0.7, 0.3],
        [-0.3, 0.42],
        [0.1, 0.32],
        [0.5, 0.4],
        [0.96, 0.32],
        [1.8, 0],
    ];
    return [
        path(
            rock,
            fromLeft(mix(tone, '#ffb070', 0.75), `${mix(tone, '#ffb070', 0.2)} 30%`, `${tone} 52%`, dark),
        ),
        path(cracks.join(''), NIGHT, { opacity: 0.2 }),
        clipped(
            path(rock, '#000'),
            line(
                `M${pointAt(-1, 0.86)}L${pointAt(1, 0.84)}M${pointAt(-1, 0.54)}L${pointAt(1, 0.52)}`,
                NIGHT,
                9,
                { opacity: 0.16 },
            ),
            line(`M${pointAt(-1, 1)}L${pointAt(1, 0.99)}`, '#ffd08a', 12, { opacity: 0.55 }),
        ),
        path(shape(scree), fromLeft(mix(tone, '#ffb070', 0.45), `${mix(tone, NIGHT, 0.12)} 45%`, dark)),
    ];
}
const longShadow = (x, y, halfWidth, length, alpha = 0.5) =>
    path(
        `M${x - halfWidth} ${y}H${x + halfWidth}L${x + length + halfWidth * 1.7} ${y + length * 0.34}H${x + length - halfWidth * 0.6}z`,
        linearAt(x, y, x + length, y + length * 0.34, `${NIGHT}ff`, `${NIGHT}00`),
        { opacity: alpha },
    );

// A water tower for the engine: planks with iron hoops on four legs, under a roof of tin.
const waterTower = (x, footY) =>
    place(
        { x, y: footY },
        longShadow(0, -6, 84, 420, 0.7),
        line('M-62 -190L-84 0M62 -190L84 0M-30 -190L-38 -8M30 -190L38 -8', '#4a2030', 15),
        line('M-65 -190L-87 0M-32 -190L-40 -8', '#d9794a', 5),
        line('M-72 -120L80 -50M72 -120L-80 -50', '#6a2e38', 8),
        rect(-92, -206, 184, 18, 4, linearAt(-92, 0, 92, 0, '#e08a52', '#8a3f3c 60%', '#4a2038')),
        rect(
            -84,
            -346,
            168,
            142,
            8,
            linearAt(-84, 0, 84, 0, '#ffb46a', '#e2703f 26%', '#a23f3a 62%', '#4f1d3e'),
        ),
        line(Array.from({ length: 7 }, (_, i) => `M${-63 + i * 21} -340V-210`).join(''), '#5a1f30', 3, {
            opacity: 0.4,
        }),
        [-322, -232].map(y =>
            rect(-87, y, 174, 11, 3, linearAt(-87, 0, 87, 0, '#ffe2b0', '#7b6a86 30%', '#33284e')),
        ),
        path(
            'M-104 -340Q0 -318 104 -340L8 -420H-8z',
            linearAt(-104, 0, 104, 0, '#7fe0d0', '#2f9a98 40%', '#17506a'),
        ),
        disc(0, -420, 9, '#ffd98a'),
        line('M84 -216H124V-170', '#33284e', 15),
        line('M84 -219H121', '#b9a6c0', 4),
    );

// A cactus with its foot at (x, y). `limbs` holds the path and the width of each limb.
const cactus = (x, y, size, limbs) => {
    const ribs = (shift, colour, widthShare, more) =>
        limbs.map(([d, width]) => place({ x: shift * width }, line(d, colour, width * widthShare, more)));
    return place(
        { x, y, scale: size / 100 },
        longShadow(0, -1, 10, 150, 0.75),
        ribs(0, '#0f4a48', 1),
        ribs(-0.04, '#1f8a5e', 0.84),
        ribs(-0.16, '#4fbf62', 0.46),
        ribs(-0.29, '#d6ee7a', 0.14),
        ribs(0.1, '#0f4a48', 0.06, { opacity: 0.6 }),
        ribs(0.28, '#0f4a48', 0.06, { opacity: 0.6 }),
    );
};
const SAGUARO_LIMBS = [
    ['M-13 -34Q-33 -34 -33 -50V-66', 13],
    ['M13 -24Q34 -24 34 -42V-58', 13],
    ['M0 0V-92', 20],
];
const COLUMN_CACTUS_LIMBS = [
    ['M9 -18Q28 -18 28 -34V-42', 14],
    ['M0 0V-76', 22],
];

const stone = ([x, y, size]) =>
    place(
        { x, y, scale: size / 100 },
        longShadow(0, -6, 46, 150, 0.6),
        path(
            'M-52 0Q-58 -34 -30 -52Q0 -70 30 -48Q58 -30 52 0Q0 12 -52 0z',
            linearAt(-50, -50, 50, 0, '#ffb070', '#c4503f 40%', '#5a1c48'),
        ),
        path('M-30 -52Q0 -70 30 -48Q10 -38 -14 -34z', '#ffd9a0', { opacity: 0.7 }),
    );

export const canyon = wideBackground(
    ground,
    wideGlow(150, 440, 520, '#fff0a0', 0.95),
    disc(150, 430, 50, '#fffbe0'),
    table('380 440 120, 1000 410 130').map(([x, top, width]) => butte(x, top, width, '#c2508a')),
    butte(-130, 290, 210, '#d9483c'),
    butte(1262, 236, 220, '#d9483c'),
    blurred(8, longShadow(-150, ROCK_FOOT_Y, 230, 620, 0.55)),
    table('268 790 60, 1010 650 60, 1300 812 120').map(stone),
    waterTower(112, 742),
    cactus(1126, 770, 330, SAGUARO_LIMBS),
    cactus(1330, 706, 200, COLUMN_CACTUS_LIMBS),
    place({ x: 1126, y: 458, scale: 1.8 }, flowerHead(5, '#ff6fa8')),
    wideRect(linearAt(0, 700, 0, 960, `${SHADE}00`, `${SHADE}70`)),
);
