// The cars from above, facing right. `paint` is light grey, as the game tints it; `trim` lies over it and keeps its
// colours: glass, lamps, and the gloss of the afternoon. A car of n cells is n times 96 units long.

import { SHADE, blurred, disc, halo, line, linearAt, path, rect } from '#workshop';

export const CELL_SIZE = 96;
const [TOP, BOTTOM, MIDDLE] = [7, 83, 45];

const HULL_SHADE = linearAt(0, TOP, 0, BOTTOM, '#ffffff', '#f6f6f6 38%', '#d2d2d2 74%', '#a4a4a4');
const GLASS = linearAt(0, TOP, 0, BOTTOM, '#5f9fd0', '#1f4468 45%', '#122c48');
const gloss = (d, width, opacity = 0.85) => line(d, '#ffffff', width, { opacity });

// The outline of a car, rounded by `nose` in front and by `tail` behind.
const hull = (left, right, nose, tail) =>
    `M${left + tail} ${TOP}Q${left} ${TOP} ${left} ${TOP + tail}V${BOTTOM - tail}Q${left} ${BOTTOM} ${left + tail} ${BOTTOM}` +
    `H${right - nose}Q${right} ${BOTTOM} ${right} ${MIDDLE}Q${right} ${TOP} ${right - nose} ${TOP}z`;
const body = (left, right, nose = 30, tail = 16) => [
    path(hull(left, right, nose, tail), '#5c5c5c', { stroke: '#5c5c5c', 'stroke-width': 4 }),
    path(hull(left, right, nose, tail), HULL_SHADE),
];
const wheels = places =>
    places.map(x => [TOP - 4, BOTTOM - 7].map(y => rect(x - 17, y, 34, 11, 4, '#1a2030')));
const headlamps = right =>
    [TOP + 13, BOTTOM - 13].map(y => [
        disc(right - 8, y, 17, halo('#fff3a0d0', '#ffe27a60 50%', '#ffe27a00')),
        rect(right - 19, y - 7, 13, 14, 6, '#fffbe0'),
    ]);
const lamps = (left, right) => [
    headlamps(right),
    [TOP + 7, BOTTOM - 21].map(y => rect(left + 1, y, 7, 14, 3, '#ff3b30')),
];
const windscreen = (x, width, bulge) =>
    path(
        `M${x} ${TOP + 11}Q${x + bulge} ${MIDDLE} ${x} ${BOTTOM - 11}L${x + width} ${BOTTOM - 5}Q${x + width + bulge * 1.5} ${MIDDLE} ${x + width} ${TOP + 5}z`,
        GLASS,
    );
const sideWindows = (from, to, count) =>
    Array.from({ length: count }, (_, i) => {
        const step = (to - from) / count;
        return [TOP + 4, BOTTOM - 10].map(y => rect(from + i * step + 3, y, step - 6, 6, 2, GLASS));
    });
const roofGloss = (from, to) => gloss(`M${from} ${TOP + 21}H${to}`, 8, 0.75);

const KINDS = {
    car: length => ({
        paint: [wheels([46, length - 48]), body(7, length - 6), rect(52, TOP + 9, 58, 58, 13, HULL_SHADE)],
        trim: [
            windscreen(114, 18, 8),
            path(
                `M48 ${TOP + 12}Q40 ${MIDDLE} 48 ${BOTTOM - 12}L34 ${BOTTOM - 7}Q25 ${MIDDLE} 34 ${TOP + 7}z`,
                GLASS,
            ),
            sideWindows(54, 110, 2),
            roofGloss(62, 98),
            gloss(`M146 ${TOP + 13}H166`, 5),
            gloss(`M24 ${TOP + 3}H${length - 42}`, 3.5, 0.8),
            lamps(7, length - 6),
        ],
    }),
    van: length => ({
        paint: [wheels([54, length - 56]), body(7, length - 6, 26, 14)],
        trim: [
            windscreen(length - 62, 20, 8),
            sideWindows(26, length - 68, 4),
            roofGloss(30, length - 82),
            // Luggage on the roof rack.
            line(`M40 ${TOP + 14}V${BOTTOM - 14}M178 ${TOP + 14}V${BOTTOM - 14}`, '#2b3a58', 5),
            rect(54, MIDDLE - 19, 58, 40, 7, linearAt(0, MIDDLE - 19, 0, MIDDLE + 21, '#ffb46a', '#c4622c')),
            rect(118, MIDDLE - 15, 46, 34, 7, linearAt(0, MIDDLE - 15, 0, MIDDLE + 19, '#8fe0d0', '#2a8f94')),
            line(
                `M70 ${MIDDLE - 19}v40M96 ${MIDDLE - 19}v40M130 ${MIDDLE - 15}v34M152 ${MIDDLE - 15}v34`,
                '#5a2a20',
                4,
                { opacity: 0.7 },
            ),
            lamps(7, length - 6),
        ],
    }),
    truck: length => ({
        paint: [
            wheels([48, 100, length - 46]),
            rect(length - 110, MIDDLE - 18, 40, 36, 3, '#303030'),
            body(7, length - 98, 8, 8),
            body(length - 86, length - 6, 18, 12),
        ],
        trim: [
            line(
                Array.from({ length: 7 }, (_, i) => `M${40 + i * 36} ${TOP + 8}V${BOTTOM - 8}`).join(''),
                SHADE,
                5,
                { opacity: 0.16 },
            ),
            roofGloss(26, length - 122),
            windscreen(length - 46, 18, 6),
            roofGloss(length - 76, length - 58),
            lamps(7, length - 6),
        ],
    }),
    bus: length => ({
        paint: [wheels([62, length - 84]), body(7, length - 6, 14, 12)],
        trim: [
            sideWindows(24, length - 40, 8),
            windscreen(length - 32, 14, 5),
            roofGloss(30, length - 60),
            [120, 290].map(x => [
                rect(x, MIDDLE - 14, 62, 36, 8, SHADE, { opacity: 0.28 }),
                rect(
                    x,
                    MIDDLE - 18,
                    62,
                    36,
                    8,
                    linearAt(0, MIDDLE - 18, 0, MIDDLE + 18, '#ffffff', '#b4c2d4'),
                ),
            ]),
            lamps(7, length - 6),
        ],
    }),
};

// A car's shadow falls to the lower right, but not beyond the cells under the car.
const shadow = length => blurred(3.5, rect(12, 20, length - 16, 70, 18, SHADE, { opacity: 0.7 }));

export const parkedCar = (kind, length) => {
    const { paint, trim } = KINDS[kind](length);
    return { paint: [shadow(length), paint], trim };
};

const PINK = linearAt(0, TOP, 0, BOTTOM, '#ff9cc8', '#ff4f9e 40%', '#ee2f86 72%', '#a81460');
const seat = y => [
    rect(62, y, 32, 25, 9, linearAt(0, y, 0, y + 25, '#ffffff', '#ffe8c8 50%', '#d9b48a')),
    rect(58, y + 1, 12, 23, 6, '#fff3dc'),
];
// The player's car, a roadster with its top down.
export const roadster = (length => [
    shadow(length),
    wheels([44, length - 48]),
    path(hull(6, length - 5, 34, 20), '#8a0f4c', { stroke: '#8a0f4c', 'stroke-width': 4 }),
    path(hull(6, length - 5, 34, 20), PINK),
    rect(50, TOP + 9, 68, 58, 15, '#4a1030'),
    seat(MIDDLE - 27),
    seat(MIDDLE + 2),
    disc(104, MIDDLE - 14, 9, 'none', { stroke: '#ffe8c8', 'stroke-width': 3.5 }),
    path(
        `M114 ${TOP + 7}Q126 ${MIDDLE} 114 ${BOTTOM - 7}L124 ${BOTTOM - 4}Q139 ${MIDDLE} 124 ${TOP + 4}z`,
        linearAt(0, TOP, 0, BOTTOM, '#e8fbff', '#7fd0ee 50%', '#3a8fc0'),
    ),
    // Two white stripes over the bonnet.
    line(`M138 ${MIDDLE - 7}H${length - 10}M138 ${MIDDLE + 7}H${length - 10}`, '#ffffff', 7),
    gloss(`M26 ${TOP + 4}H${length - 46}`, 4.5, 0.9),
    gloss(`M142 ${TOP + 15}H164`, 5, 0.8),
    lamps(6, length - 5),
])(2 * CELL_SIZE);
