// Ship, planet and comets of a flight through turning rings. Planets and comets turn, so they are lit evenly.

import {
    blurred,
    clipped,
    disc,
    dots,
    down,
    downAt,
    halo,
    line,
    oval,
    path,
    picture,
    place,
    radial,
    radialAt,
    random,
    rect,
    fullRect,
    wideBackground,
} from '#workshop';

// The spaceship, its nose at the right edge.
const HULL = 'M12 38C14 20 40 9 70 10C98 11 118 25 128 38C118 51 98 65 70 66C40 67 14 56 12 38z';
const spaceship = picture(128, 76, [
    path('M44 20Q24 14 16 1Q52 -2 74 14z', down('#ffb07a', '#f1502c')),
    path('M44 56Q24 62 16 75Q52 78 74 62z', down('#d8401f', '#9c2a18')),
    rect(3, 25, 16, 26, 5, down('#c9b8dc', '#5b4a78')),
    path(HULL, down('#ffffff', '#fff8e8 45%', '#d9c6dc 72%', '#9c86b8')),
    clipped(
        path(HULL, '#000'),
        rect(98, 0, 40, 76, 0, down('#ff9a6e', '#f1502c 50%', '#a82e1a')),
        rect(26, 0, 9, 76, 0, down('#ff9a6e', '#f1502c 50%', '#a82e1a')),
    ),
    line('M42 18Q70 11 94 20', '#ffffff', 4, { opacity: 0.95 }),
    disc(72, 37, 17, down('#8b76b0', '#4a3a72')),
    disc(72, 37, 13, radial(0.35, 0.25, 0.9, '#e0fdff', '#45c8f0 50%', '#0d5a9c')),
    line('M65 33Q67 28 72 27.5', '#ffffff', 3.4),
    path('M4 38Q22 33 50 37Q54 38 50 40Q22 44 4 38z', down('#ff7a48', '#c23a1c')),
]);

// A spark of the spaceship's trail.
const trail = picture(32, 32, disc(16, 16, 16, halo('#fffbe8', '#fff0a0 34%', '#ffb04ec0 62%', '#ff7a3c00')));

// A planet seen from above its pole, around which its clouds whirl.
function planet(size = 150, [light, middle, dark] = ['#e6fff2', '#4fd8c4', '#12708e']) {
    const arm = (turn, from, reach, width, colour, opacity) => {
        const points = Array.from({ length: 15 }, (_, i) => {
            const angle = turn + i * 0.24,
                distance = from + (i / 14) ** 0.8 * reach;
            return `${i ? 'L' : 'M'}${(Math.cos(angle) * distance).toFixed(1)} ${(Math.sin(angle) * distance).toFixed(1)}`;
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
                distance = chance.between(37, 44);
            return [Math.cos(angle) * distance, Math.sin(angle) * distance];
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

// A giant planet that glows in the dark, around the stage's lower left corner.
const glowingPlanet = (() => {
    const chance = random(9),
        [x, y, r] = [0, 960, 400];
    const belts = Array.from({ length: 17 }, (_, i) => {
        const beltY = y - r + 24 + i * 26,
            sway = chance.between(4, 14);
        return line(
            `M-420 ${beltY + 46}C-260 ${beltY + 20 - sway} -160 ${beltY - sway} -20 ${beltY}C120 ${beltY + sway} 260 ${beltY + 20 - sway} 420 ${beltY + 46}`,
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
        line(`M${2 - r} ${y}A${r - 2} ${r - 2} 0 0 1 ${r - 2} ${y}`, '#ffe2b0', 4, { opacity: 0.75 }),
    ];
})();

// Clouds of gas along a band that rises to the right: large ones, small bright ones, and a few dark ones in front.
const nebula = (() => {
    const chance = random(23);
    const clouds = (count, spread, size, colours, opacity) =>
        Array.from({ length: count }, (_, i) => {
            const progress = (i + 0.5) / count,
                x = 1640 * progress - 60 + chance.between(-60, 60),
                y = 760 - 610 * progress + 70 * Math.sin(progress * 7.6) + chance.between(-spread, spread);
            return place(
                { x, y, turn: chance.between(-50, 0) },
                oval(
                    0,
                    0,
                    size * chance.between(0.8, 1.6),
                    size * chance.between(0.4, 0.7),
                    chance.pick(colours),
                    { opacity },
                ),
            );
        });
    return [
        blurred(46, clouds(16, 170, 190, ['#4a2bb8', '#2b48d8', '#7a2cb8'], 0.5)),
        blurred(24, clouds(20, 90, 90, ['#8a4cf0', '#3f7cf5', '#d04cc8'], 0.42)),
        blurred(12, clouds(16, 60, 44, ['#ff9ad8', '#8fc4ff', '#c9a0ff'], 0.3)),
        blurred(16, clouds(12, 110, 62, ['#140a4a'], 0.5)),
    ];
})();
const stars = (() => {
    const chance = random(8);
    const points = count =>
        Array.from({ length: count }, () => [chance.between(-200, 1480), chance.between(0, 960)]);
    return [
        dots(points(550), 1.7, '#dfe0ff', { opacity: 0.6 }),
        dots(points(160), 3, '#fffbe8', { opacity: 0.8 }),
        points(18).map(([x, y], i) => [
            disc(x, y, 16 + (i % 3) * 6, halo('#dfd8ff90', '#c9c0ff20 40%', '#c9c0ff00')),
            disc(x, y, 2.4 + (i % 3) * 0.6, '#fffbe8'),
        ]),
    ];
})();
const sky = fullRect(downAt(0, 960, '#1c1670', '#1a1668 45%', '#0a1046'));

export const VivazAvuvezovAssets = {
    STARS1: wideBackground(sky, nebula, stars, glowingPlanet),
    spaceship,
    trail,
    orbit_0: planet(),
    comet_0: comet(36, 0),
    comet_1: comet(48, 1),
    comet_2: comet(64, 2),
    comet_3: comet(96, 3),
};
