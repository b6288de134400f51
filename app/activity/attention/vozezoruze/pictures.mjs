import {
    SHADE,
    at,
    clipped,
    darker,
    disc,
    down,
    figure,
    halo,
    lighter,
    line,
    linearAt,
    mirrored,
    moonscape,
    oval,
    path,
    picture,
    random,
    rect,
    scatteredStars,
    series,
    slant,
    wideBackground,
} from '#workshop';

const [STEEL, FLAME, FUEL] = ['#7b6aa6', '#f5821f', '#ffd02f'];

// A dome of the moon base, its windows lit.
const dome = (x, y, r) =>
    at(
        x,
        y,
        disc(0, -r * 0.3, r * 1.7, halo('#ffd98a50', '#ffd98a00')),
        path(`M${-r} 0A${r} ${r} 0 0 1 ${r} 0z`, linearAt(-r, -r, r, 0, '#d9cdf2', '#9a86c8 50%', '#57458a')),
        [-0.62, -0.2, 0.22].map(part => rect(r * part, -r * 0.42, r * 0.26, r * 0.24, r * 0.08, '#ffe08a')),
        oval(0, 0, r * 1.1, r * 0.1, darker(STEEL, 0.5)),
    );

// A pilot who waits for fuel, under glass.
const pilot = name => {
    const glass = disc(42, 42, 38, '#000');
    return picture(84, 84, [
        disc(42, 42, 40, slant('#f2fdff', '#9fd8ee 45%', '#4f7fc0')),
        clipped(
            glass,
            disc(42, 42, 38, slant('#5f6fc0', '#2c2f78')),
            figure(name, { x: 16, y: 14, size: 52 }),
        ),
        path('M14 40A29 29 0 0 1 38 13Q24 22 20 41z', '#ffffff', { opacity: 0.65 }),
    ]);
};

// A ship's hull, in light grey, since the game tints it; the panel behind the number stays dark.
const hull = [
    [22, 84].map(x => rect(x, 110, 14, 19, 4, down('#8f8f9f', '#4a4a5c'))),
    path(
        'M12 70Q16 53 60 53Q104 53 108 70L117 100Q120 121 98 121H22Q0 121 3 100z',
        slant('#ffffff', '#f4f4f4 45%', '#a9a9b4'),
    ),
    line('M16 68Q22 58 60 57Q90 57 101 65', '#ffffff', 3),
    rect(21, 68, 78, 48, 15, darker('#ffffff', 0.35)),
    rect(22.5, 70, 75, 45.5, 13.5, down('#1d1838', '#393060')),
    [12, 108].map(x => disc(x, 96, 3.6, '#ffffff')),
];

const flame = [
    disc(45, 42, 44, halo('#ffd98a90', '#ff9a3c40 55%', '#ff9a3c00')),
    [16, 74].map(x =>
        at(
            x,
            0,
            path('M-11 4Q-13 30 0 66Q13 30 11 4z', down('#ffb02e', '#f5821f 50%', '#f1693c00')),
            path('M-6 4Q-7 22 0 42Q7 22 6 4z', down('#fffbe8', '#ffe27a')),
        ),
    ),
];

const barrel = [
    path('M7 14H33L36 90H4z', linearAt(4, 0, 36, 0, '#c9bbe6', '#8c7ab8 45%', '#42356e')),
    rect(2, 0, 36, 17, 5, linearAt(2, 0, 38, 0, '#ffc06a', `${FLAME} 45%`, '#a8451a')),
    rect(9, 3, 22, 5, 2.5, '#5a1f1a', { opacity: 0.55 }),
    rect(5, 36, 30, 6, 2, linearAt(4, 0, 36, 0, '#ffc06a', `${FLAME} 45%`, '#a8451a')),
];

const cannonBody = [
    path('M20 66H120L136 140H4z', linearAt(10, 0, 130, 0, '#a594d0', `${STEEL} 40%`, '#3b2f66')),
    path('M12 104H128L131 118H9z', linearAt(10, 0, 130, 0, '#ffb45a', `${FLAME} 45%`, '#a8451a')),
    line('M24 68L10 138', '#efe6ff', 2, { opacity: 0.6 }),
    disc(70, 50, 50, slant('#d6caf0', `${STEEL} 45%`, '#382c60')),
    disc(70, 50, 38, darker(STEEL, 0.6)),
    disc(70, 51, 36.5, slant('#2a2050', '#4b3b80')),
    line('M28 34A45 45 0 0 1 62 6', '#ffffff', 3, { opacity: 0.7 }),
];

const fuelCell = [
    rect(8, 8, 104, 124, 22, slant('#ffffff', '#b9aee0 40%', '#5a4a90')),
    rect(14, 16, 92, 108, 17, darker(FLAME, 0.5)),
    rect(16, 18, 88, 104, 15, down('#d9601a', '#ee7a1e 45%', '#ffb02e')),
    [30, 50, 70, 90].map(x => rect(x - 6, 28, 12, 86, 6, down('#ffd98a', FUEL), { opacity: 0.26 })),
    rect(18, 45, 84, 50, 14, '#8a2f12', { opacity: 0.72 }),
    path('M20 34Q20 22 34 22H52Q30 26 28 50Q26 80 28 106Q20 100 20 90z', '#ffffff', { opacity: 0.4 }),
    [0, 122].map(y => rect(18, y, 84, 18, 7, down('#d9cff2', STEEL, '#43366e'))),
];

// Plates of the landing ground with lamps along their edge.
const deck = [
    rect(0, 0, 128, 40, 0, down(lighter(STEEL, 0.25), STEEL, darker(STEEL, 0.45))),
    rect(0, 0, 128, 4, 0, '#e2d8f8'),
    rect(0, 8, 2.5, 32, 0, SHADE, { opacity: 0.4 }),
    rect(2.5, 8, 1.5, 32, 0, '#ffffff', { opacity: 0.3 }),
    [32, 96].map(x => [disc(x, 18, 12, halo('#ffe08ab0', '#ffe08a00')), oval(x, 18, 6, 3.6, '#fff3a0')]),
];

const PILOTS = 'cat-face fox panda frog alien bear rabbit-face robot koala tiger-face'.split(' ');

const [sky, planet, ring, ...moon] = moonscape({ hue: 45 });
// The side margins mirror the moon, but have stars of their own.
const chance = random(9);
const sideMargins = [
    scatteredStars(chance, 24, [-200, 100], [0, 740]),
    scatteredStars(chance, 24, [1280, 100], [1480, 740]),
    [-1280, 1280].map(x => at(x, 0, mirrored(1280, moon))),
];

export const VozezoRuzeAssets = {
    VozezoRuze_bg: wideBackground(
        [],
        sky,
        sideMargins,
        moon,
        planet,
        ring,
        dome(372, 716, 44),
        dome(452, 712, 28),
        dome(930, 718, 34),
    ),
    tile_ground: picture(128, 40, deck, { edge: 'repeat' }),
    gun_barrel: picture(40, 90, barrel),
    cannon_body: picture(140, 140, cannonBody),
    fuel_rod: picture(56, 56, [
        disc(28, 28, 28, halo('#ffff00c0', '#ffd02f60 45%', '#ffb02e00')),
        disc(28, 28, 8, '#ffff00'),
    ]),
    fuel_cell: picture(120, 140, fuelCell),
    spaceship: picture(120, 130, hull),
    ship_flame: picture(90, 84, flame),
    ...series('pal', PILOTS, pilot),
};
