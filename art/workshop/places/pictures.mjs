// Examples of the places, as a start for new backgrounds. Each is named by the code that draws it.
//
//     art/sheet art/workshop/places /tmp/places.png [WORD]

import {
    autumnGlade,
    cave,
    coast,
    desert,
    field,
    furniture,
    glade,
    highAir,
    lawn,
    moonscape,
    mountains,
    paving,
    picture,
    room,
    sea,
    starrySky,
    tableTop,
    town,
    valley,
    wall,
    windowLight,
} from '#workshop';

const PLACES = [
    () => valley(),
    () => valley({ time: 'dusk', hue: 28 }),
    () => field({ crop: '#e3bf4c' }),
    () => field({ crop: '#7cc83a', time: 'dusk' }),
    () => mountains({ snow: 1 }),
    () => mountains({ time: 'night', hue: -50, snow: 0 }),
    () => desert({ time: 'dusk', hue: 6 }),
    () => desert({ far: 'mesas' }),
    () => coast(),
    () => coast({ time: 'night', hue: -20 }),
    () => town(),
    () => town({ time: 'night' }),
    () => highAir({ time: 'dusk', hue: 10 }),
    () => moonscape({ hue: 45 }),
    () => starrySky({ land: 200 }),
    () => starrySky({ hue: -34 }),

    () => lawn({ tone: '#2c7d3a' }),
    () => lawn({ tone: '#5aa531', corners: '', hasStripes: true }),
    () => paving({ tone: '#3c6db4', second: '#dfe6f4' }),
    () => tableTop({ wooden: '#7d4526', sun: '#ffcf7a' }),
    () => tableTop({ cloth: '#cb4331' }),
    () => tableTop({ cloth: '#2b8a3a', time: 'night' }),

    () => glade(),
    () => autumnGlade(),
    () => sea({ hue: -16 }),
    () => sea({ time: 'night', hue: -18 }),
    () => cave(),

    () => [room({ hue: 12 }), furniture({ hue: 12 }), windowLight()],
    () => wall({ of: 'boards', tone: '#d9a83a' }),
    () => wall({ of: 'logs', tone: '#d59d4d', time: 'night' }),
    () => wall({ of: 'bricks', tone: '#a8443a' }),
    () => wall({ of: 'tiles', tone: '#c92a58' }),
];

export const Places = Object.fromEntries(
    PLACES.map(draw => [`${draw}`.replace('() => ', ''), picture(1280, 960, draw())]),
);
