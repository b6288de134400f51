// A road that runs to the horizon, with all that stands on it and beside it: a set of pictures for every game that
// drives there.

import { darker, lighter, mix } from './colours.mjs';
import { coat, figure } from './figures.mjs';
import { cloud, wood } from './places/woods.mjs';
import {
    LIGHT,
    SHADE,
    blurred,
    clipped,
    disc,
    down,
    faded,
    ground,
    line,
    linearAt,
    path,
    picture,
    radialAt,
    random,
    rect,
    series,
    shadowed,
} from './svg.mjs';
import { roadStrip } from './vehicles.mjs';

const SKY = 658, // what is above the land on the tallest screen
    LAND = 302;

// The sky down to the land, the sun or the moon in the upper left. Screens show its lower part.
function sky({ colours, sun, stars }) {
    const chance = random(8);
    return [
        rect(0, 0, 1280, SKY, 0, linearAt(0, 120, 0, SKY, ...colours)),
        stars
            ? Array.from({ length: 70 }, () =>
                  disc(
                      chance.between(0, 1280),
                      chance.between(0, SKY * 0.75),
                      chance.between(0.8, 2.2),
                      LIGHT,
                      { opacity: chance.between(0.3, 0.9) },
                  ),
              )
            : '',
        rect(
            0,
            0,
            1280,
            SKY,
            0,
            radialAt(330, 430, 520, `${sun}ff`, `${sun}c0 9%`, `${sun}58 30%`, `${sun}00`),
        ),
        stars ? disc(330, 430, 34, LIGHT) : '',
        faded(
            stars ? 0.16 : 0.9,
            blurred(
                2.5,
                cloud(900, 380, 1.1),
                cloud(60, 330, 0.8),
                cloud(1130, 500, 0.5),
                cloud(560, 300, 0.6),
            ),
        ),
    ];
}

// What grows stands in rows along the horizon, which go on unbroken where the picture is mirrored.
function land(colour, crop) {
    const chance = random(5);
    const rows = Array.from({ length: 16 }, (_, i) => {
        const near = (i + 1) / 16;
        return `M0 ${(near ** 1.9 * LAND).toFixed(1)}H1280v${(1 + near * 11).toFixed(1)}H0z`;
    });
    const tufts = Array.from({ length: 420 }, () => {
        const near = chance() ** 0.7,
            y = near * LAND,
            size = 2 + near * 9;
        return `M${chance.between(0, 1280)} ${y.toFixed(1)}q${(size * 0.2).toFixed(1)} ${(-size * 0.7).toFixed(1)} ${(size * 0.1).toFixed(1)} ${(-size).toFixed(1)}`;
    });
    return [
        rect(0, 0, 1280, LAND, 0, down(lighter(colour, 0.35), `${colour} 45%`, darker(colour, 0.12))),
        path(rows.join(''), linearAt(0, 0, 0, LAND, `${crop}18`, `${crop}50`)),
        line(tufts.join(''), crop, 2.2, { opacity: 0.5 }),
    ];
}

// Pale hills and woods, seamless sideways, for a tint.
const hills = () => [
    path('M0 64Q80 6 160 40T320 64V100H0z', down('#ffffff', '#e4e4e4')),
    wood({
        colours: ['#ececec', '#d2d2d2', '#b4b4b4'],
        y: () => 84,
        size: 0.15,
        firs: 0.15,
        seed: 6,
        width: 320,
        bottom: 100,
        seamless: true,
    }),
];

// A bay with islands, seamless sideways.
const bay = () => {
    const chance = random(4);
    const glints = Array.from({ length: 26 }, () => {
        const y = 60 + 36 * chance();
        return `M${chance.between(6, 290)} ${y.toFixed(1)}h${((y - 50) * 0.5).toFixed(1)}`;
    });
    return [
        path('M30 60Q70 22 118 44T190 60z', down('#2c6f78', '#1a4d58')),
        path('M196 60Q226 44 262 52T300 60z', down('#3b828a', '#27626c')),
        rect(0, 58, 320, 42, 0, down('#5fa9a8', '#1f6470')),
        line(glints.join(''), '#d8f4ee', 1.6, { opacity: 0.55 }),
    ];
};

// One rock or a few, 110 x 90, their feet at the lower edge.
const rocks = (list, light) => [
    ground(55, 83, 50, 7, 0.55),
    list.map(([x, size, mirror, hue]) =>
        figure('rock', { x, y: 88 - size * 0.94, size, mirror, hue, matrix: light }),
    ),
];

// A driver's mirror with a field for each of three lanes.
const mirror = frame => {
    const glass = 'M16 10H184Q192 10 191 20L187 62Q186 70 176 70H24Q14 70 13 62L9 20Q8 10 16 10z';
    return shadowed(
        { x: 2, y: 3, blur: 2.5, alpha: 0.4 },
        rect(88, 0, 24, 12, 4, darker(frame, 0.3)),
        path(
            'M14 4H186Q199 4 198 18L193 66Q192 76 180 76H20Q8 76 7 66L2 18Q1 4 14 4z',
            down(lighter(frame, 0.3), `${frame} 30%`, darker(frame, 0.4)),
        ),
        path(glass, down('#e8f7fb', '#bcd9e2')),
        clipped(
            path(glass, '#000'),
            path('M24 10H176L206 72H-6z', '#7f949f', { opacity: 0.6 }),
            line('M72 10L62 72M127 10L135 72', LIGHT, 3.4, { 'stroke-dasharray': '9 7' }),
            path('M20 0H58L20 80H-18z', LIGHT, { opacity: 0.25 }),
        ),
        path(glass, 'none', { stroke: SHADE, 'stroke-width': 2, opacity: 0.45 }),
    );
};

const LANDS = {
    day: {
        colours: ['#00d9f0', '#8feaf0 45%', '#ffffc8 88%'],
        land: '#dfbc50',
        crop: '#a8802c',
        verge: '#c9a23c',
        asphalt: '#6a6f78',
        frame: '#39434f',
        rock: coat(1.12, 1.02, 0.92, 0.02),
    },
    night: {
        colours: ['#06283e', '#17667a 50%', '#efb98a'],
        land: '#2a7470',
        crop: '#0d3a42',
        verge: '#17484c',
        asphalt: '#33424e',
        frame: '#22303c',
        rock: coat(0.72, 0.88, 0.9, 0.02),
        stars: true,
    },
};

// By day through wheat, by night along the coast.
export function roadPictures(time = 'day') {
    const { colours, land: tone, crop, verge, asphalt, frame, rock, stars } = LANDS[time],
        sun = time === 'night' ? '#bfe9e4' : '#fffaf0',
        mist = mix('#ffffff', colours[2].slice(0, 7), 0.5);
    const strip = marks => picture(640, 4, roadStrip({ marks, asphalt, grass: verge }), { edge: 'repeat' });
    return {
        sky: picture(1280, SKY, sky({ colours, sun, stars })),
        land: picture(1280, LAND, land(tone, crop)),
        mountain: picture(320, 100, time === 'night' ? bay() : hills(), { edge: 'repeat' }),
        foggy: picture(
            256,
            64,
            rect(0, 0, 256, 64, 0, down(`${mist}00`, `${mist}a0 42%`, `${mist}a0 58%`, `${mist}00`)),
            { edge: 'repeat', density: 1 },
        ),
        highway: strip(true),
        highway2: strip(false),
        ...series(
            'obstacle',
            [
                [[10, 92, false, 0]],
                [
                    [44, 64, true, 0],
                    [4, 70, false, -10],
                ],
                [
                    [24, 66, true, 8],
                    [2, 46, false, 0],
                    [62, 44, true, -8],
                ],
            ],
            list => picture(110, 90, rocks(list, rock), { density: 4 }),
        ),
        back_mirror: picture(200, 80, mirror(frame), { density: 3 }),
        icon_sign: picture(
            40,
            40,
            path('M20 1A19 19 0 1 0 20 39A19 19 0 1 0 20 1zM15 8H25V19H33L20 33L7 19H15z', '#ffffff', {
                'fill-rule': 'evenodd',
            }),
            { density: 3 },
        ),
    };
}
