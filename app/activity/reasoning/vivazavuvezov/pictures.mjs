// Ship, planet and comets of a flight through turning rings. Planets and comets turn, so their light comes from no side.

import {
    blurred,
    clipped,
    disc,
    down,
    falling,
    halo,
    line,
    oval,
    path,
    picture,
    place,
    radial,
    radialAt,
    random,
    starrySky,
    whole,
} from '#workshop';

// Nose at the right edge.
const spaceship = picture(96, 48, [
    path('M22 24Q10 14 2 4Q20 2 38 12z', down('#ff9a6e', '#f1693c')),
    path('M22 24Q10 34 2 44Q20 46 38 36z', down('#e2552c', '#b93c1c')),
    path(
        'M8 24C12 12 34 7 54 8C76 9 90 17 96 24C90 31 76 39 54 40C34 41 12 36 8 24z',
        down('#ffffff', '#fff6e0 40%', '#c3b6c8'),
    ),
    path('M75 11.6C86 14.5 93 20 96 24C93 28 86 33.5 75 36.4Q80 24 75 11.6z', down('#ff9a6e', '#e2552c')),
    path('M14 18.5Q30 11 54 11.4Q68 11.7 76 14', 'none', {
        stroke: '#fff',
        'stroke-width': 2,
        'stroke-linecap': 'round',
        opacity: 0.9,
    }),
    disc(56, 23, 9.5, '#8b7a9c'),
    disc(56, 23, 7.5, radial(0.35, 0.25, 0.9, '#d4fbff', '#4fc0e0 50%', '#125a86')),
    path('M12 27Q26 26 40 28.5Q22 31.5 10 29z', down('#f1693c', '#b93c1c')),
    oval(9, 24, 3.5, 7, '#5b4a6c'),
]);

// What its trail is made of.
const trail = picture(32, 32, disc(16, 16, 16, halo('#fffbe8', '#ffe08a 30%', '#ff9a4e80 60%', '#f1693c00')));

// A ball of clouds that whirl about its pole, seen from above.
function planet(size = 150, [light, middle, dark] = ['#f6e2ff', '#b48ee6', '#5f3f9e']) {
    const arm = (turn, from, reach, width, colour, opacity) => {
        const points = Array.from({ length: 15 }, (_, i) => {
            const angle = turn + i * 0.24,
                far = from + (i / 14) ** 0.8 * reach;
            return `${i ? 'L' : 'M'}${(Math.cos(angle) * far).toFixed(1)} ${(Math.sin(angle) * far).toFixed(1)}`;
        });
        return line(points.join(''), colour, width, { opacity });
    };
    const chance = random(4);
    return picture(size, size, [
        disc(size / 2, size / 2, size / 2, halo(`${middle}00 60%`, `${light}b0 86%`, `${light}00`)),
        place(
            { x: size / 2, y: size / 2, scale: (size / 2 - 9) / 66 },
            disc(0, 0, 66, radial(0.5, 0.5, 0.5, light, `${middle} 60%`, dark)),
            clipped(
                disc(0, 0, 66, '#000'),
                blurred(
                    1.6,
                    Array.from({ length: 9 }, (_, i) =>
                        arm(
                            i * 0.7,
                            8 + (i % 3) * 5,
                            60,
                            chance.between(6, 13),
                            i % 2 ? light : dark,
                            i % 2 ? 0.5 : 0.26,
                        ),
                    ),
                    oval(34, -22, 13, 8, light, { opacity: 0.85 }),
                    oval(34, -22, 7, 4, dark, { opacity: 0.4 }),
                ),
                disc(0, 0, 11, light, { opacity: 0.7 }),
            ),
            disc(0, 0, 65, 'none', { stroke: light, 'stroke-width': 2, opacity: 0.6 }),
        ),
    ]);
}

// A rock that glows through its cracks.
function comet(size, seed = 1) {
    const chance = random(seed + 40),
        corners = Array.from({ length: 9 }, (_, i) => {
            const angle = (i / 9) * 6.283 + chance.between(-0.16, 0.16),
                far = chance.between(37, 44);
            return [Math.cos(angle) * far, Math.sin(angle) * far];
        });
    const middles = corners.map(([x, y], i) => [
        (x + corners.at(i - 1)[0]) / 2,
        (y + corners.at(i - 1)[1]) / 2,
    ]);
    const rock =
        middles.map(([x, y], i) => (i ? `Q${corners[i - 1]} ${x} ${y}` : `M${x} ${y}`)).join('') +
        `Q${corners.at(-1)} ${middles[0]}z`;
    const cracks = 'M-36 -12L-18 -13L-4 0L5 18L-2 37M-4 0L17 -9L24 -28M17 -9L36 3M5 18L24 25M-18 -13L-20 -32';
    return picture(
        size,
        size,
        place({ x: size / 2, y: size / 2, scale: size / 100, turn: seed * 77 }, [
            disc(0, 0, 50, halo('#ffd98a', '#ff9a3c 74%', '#f1693c90 88%', '#f1693c00')),
            path(rock, radial(0.5, 0.5, 0.6, '#9a4a3c', '#6b2a30 70%', '#4a1c2c')),
            line(cracks, '#f1693c', 11),
            line(cracks, '#ffd65a', 5.5),
            path(rock, 'none', { stroke: '#ffb45a', 'stroke-width': 3.4, opacity: 0.9 }),
        ]),
    );
}

// A giant that glows in the dark, with its middle on the screen's edge: on a long phone the sky goes on mirrored there.
const ember = (() => {
    const chance = random(9),
        [x, y, r] = [0, 960, 400];
    const belts = Array.from({ length: 17 }, (_, i) => {
        const height = y - r + 24 + i * 26,
            sway = chance.between(4, 14);
        return line(
            `M-20 ${height}C120 ${height + sway} 260 ${height + 20 - sway} 420 ${height + 46}`,
            chance.pick(['#ffd08a', '#8a2a3c', '#ff9a5a', '#5c1c3c']),
            chance.between(5, 20),
            { opacity: chance.between(0.2, 0.45) },
        );
    });
    return [
        disc(x, y, r + 110, halo('#ff8a4a00 70%', '#ff9a5ab0 79%', '#ff8a4a40 88%', '#ff8a4a00')),
        disc(x, y, r, radialAt(40, 660, 560, '#ffb878', '#e2603a 34%', '#7a2440 68%', '#2a1034')),
        clipped(disc(x, y, r, '#000'), blurred(4, belts)),
        disc(x, y, r, radialAt(x, y, r, '#1a0a2a00 70%', '#1a0a2a90')),
        line(`M0 ${y - r + 2}A${r - 2} ${r - 2} 0 0 1 ${r - 2} ${y}`, '#ffe2b0', 4, { opacity: 0.75 }),
    ];
})();
const space = [
    starrySky({ hue: -30, fullness: 1.15 }),
    whole(falling(0, 960, '#02182a50', '#02142690')),
    ember,
];

export const VivazAvuvezovAssets = {
    STARS1: picture(1280, 960, space),
    spaceship,
    trail,
    orbit_0: planet(),
    comet_0: comet(36, 0),
    comet_1: comet(48, 1),
    comet_2: comet(64, 2),
    comet_3: comet(96, 3),
};
