// Vehicles seen from above and from behind, which the illustration set lacks, and the road under them.

import { darker, lighter, mix } from './colours.mjs';
import { LIGHT, SHADE, blurred, disc, down, ground, halo, line, linearAt, path, rect } from './svg.mjs';

const GLASS = '#33506b';

// Seen from above, looking to the right, `length` x `width` units with its shadow: a 'car', 'van', 'bus' or 'truck'. A
// light grey one can be tinted by the code.
export function carFromAbove({
    length = 192,
    width = 96,
    kind = 'car',
    colour = '#e4e4e4',
    load = colour,
} = {}) {
    const [left, right, top, bottom] = [length * 0.02 + 3, length - width * 0.06, width * 0.12, width * 0.86],
        high = bottom - top,
        long = right - left,
        middle = (top + bottom) / 2;
    const across = tone =>
        linearAt(0, top, 0, bottom, lighter(tone, 0.55), `${tone} 40%`, darker(tone, 0.24));
    const body = (from, to, tone, corner = high * 0.3) =>
        rect(from, top, to - from, high, corner, across(tone));
    const pane = (x, wide, lean) =>
        path(
            `M${x} ${top + high * 0.15}Q${x + lean} ${middle} ${x} ${bottom - high * 0.15}h${wide}Q${x + wide + lean * 1.6} ${middle} ${x + wide} ${top + high * 0.15}z`,
            linearAt(0, top, 0, bottom, '#7fa6c4', GLASS),
        );
    const sides = (from, to, count) => {
        const step = (to - from) / count;
        return [top + high * 0.07, bottom - high * 0.15].map(y =>
            Array.from({ length: count }, (_, i) =>
                rect(from + i * step + 2, y, step - 4, high * 0.08, 2, GLASS),
            ),
        );
    };
    const roof = (from, to, tone) =>
        rect(
            from,
            top + high * 0.17,
            to - from,
            high * 0.66,
            high * 0.16,
            linearAt(0, top, 0, bottom, lighter(tone, 0.75), lighter(tone, 0.1), darker(tone, 0.08)),
        );
    const lamps = [top + high * 0.1, bottom - high * 0.22].map(y => [
        rect(right - high * 0.1, y, high * 0.08, high * 0.12, 2, '#fff6c0'),
        rect(left + high * 0.03, y, high * 0.05, high * 0.12, 2, '#d8392f'),
    ]);
    const wheels = [0.2, 0.78].map(at =>
        [top - high * 0.05, bottom - high * 0.06].map(y =>
            rect(left + long * at - high * 0.16, y, high * 0.32, high * 0.11, 3, '#1d2a38'),
        ),
    );
    const cab = right - high * 0.75,
        bed = cab - high * 0.1 - left,
        ribs = Array.from({ length: Math.round(bed / high / 0.35) }, (_, i) => left + (i + 1) * high * 0.35),
        kinds = {
            car: [
                body(left, right, colour),
                pane(left + long * 0.62, high * 0.2, high * 0.1),
                pane(left + long * 0.17, high * 0.12, -high * 0.05),
                sides(left + long * 0.3, left + long * 0.62, 2),
                roof(left + long * 0.27, left + long * 0.63, colour),
                line(
                    `M${right - high * 0.14} ${top + high * 0.28}H${left + long * 0.8}M${right - high * 0.14} ${bottom - high * 0.28}H${left + long * 0.8}`,
                    darker(colour, 0.4),
                    1.6,
                    { opacity: 0.4 },
                ),
            ],
            van: [
                body(left, right, colour, high * 0.2),
                pane(right - high * 0.45, high * 0.2, high * 0.07),
                roof(left + high * 0.1, right - high * 0.5, colour),
                line(
                    [0.25, 0.45, 0.65]
                        .map(at => `M${left + long * at} ${top + high * 0.25}V${bottom - high * 0.25}`)
                        .join(''),
                    darker(colour, 0.4),
                    2,
                    { opacity: 0.25 },
                ),
            ],
            bus: [
                body(left, right, colour, high * 0.16),
                pane(right - high * 0.24, high * 0.12, high * 0.04),
                sides(left + high * 0.16, right - high * 0.34, Math.round(long / high / 0.45)),
                roof(left + high * 0.12, right - high * 0.3, colour),
                [0.3, 0.62].map(at =>
                    rect(
                        left + long * at,
                        middle - high * 0.15,
                        high * 0.4,
                        high * 0.3,
                        5,
                        darker(colour, 0.14),
                    ),
                ),
            ],
            truck: [
                rect(cab - high * 0.3, middle - high * 0.2, high * 0.4, high * 0.4, 3, '#2b3a48'),
                body(left, cab - high * 0.1, load, high * 0.06),
                line(ribs.map(x => `M${x} ${top + 4}V${bottom - 4}`).join(''), darker(load, 0.4), 2.4, {
                    opacity: 0.25,
                }),
                body(cab, right, colour, high * 0.2),
                pane(right - high * 0.34, high * 0.16, high * 0.06),
                roof(cab + high * 0.08, right - high * 0.38, colour),
            ],
        };
    return [
        blurred(3, rect(left + 3, top + 6, long, high, high * 0.25, SHADE, { opacity: 0.45 })),
        wheels,
        kinds[kind],
        lamps,
    ];
}

// Seen from behind, 130 x 100 units for a 'car', 200 x 160 for a 'truck' with a flat bed. `brakes` lights its lamps.
export function carFromBehind({ kind = 'car', colour = '#d9402c', brakes = true } = {}) {
    const paint = down(lighter(colour, 0.4), `${colour} 45%`, darker(colour, 0.3));
    const lamp = (x, y, wide, high) => [
        brakes ? disc(x + wide / 2, y + high / 2, wide * 1.1, halo('#ff3b30b0', '#ff3b3000')) : '',
        rect(x, y, wide, high, high * 0.3, brakes ? down('#ff9a7a', '#ff3b30') : '#a52a26'),
    ];
    const wheel = (x, y, wide, high) =>
        rect(x, y, wide, high, wide * 0.25, linearAt(x, 0, x + wide, 0, '#3a4656', '#131d28'));
    return kind === 'car'
        ? [
              ground(65, 93, 56, 7, 0.6),
              [17, 93].map(x => wheel(x, 66, 20, 28)),
              path('M31 42Q36 12 44 9Q65 4 86 9Q94 12 99 42z', paint),
              path('M38 39Q42 18 48 15Q65 11 82 15Q88 18 92 39z', down('#8fb4cc', GLASS)),
              path('M54 14L46 39M64 13L58 39', 'none', { stroke: '#fff', 'stroke-width': 4, opacity: 0.25 }),
              path('M12 54Q12 42 28 40H102Q118 42 118 54V74Q118 82 108 82H22Q12 82 12 74z', paint),
              rect(14, 72, 102, 12, 6, darker(colour, 0.5)),
              lamp(17, 49, 20, 12),
              lamp(93, 49, 20, 12),
              rect(49, 56, 32, 13, 3, '#fffbe8'),
              line('M55 62.5H75', '#5a6b7a', 4, { opacity: 0.6 }),
              line('M26 42H104', LIGHT, 2, { opacity: 0.55 }),
          ]
        : [
              ground(100, 152, 90, 8, 0.6),
              [22, 146].map(x => wheel(x, 112, 32, 41)),
              path('M50 60Q54 16 62 13Q100 7 138 13Q146 16 150 60z', paint),
              path('M60 56Q64 24 70 22Q100 17 130 22Q136 24 140 56z', down('#8fb4cc', GLASS)),
              path('M84 20L74 56M98 19L90 56', 'none', { stroke: '#fff', 'stroke-width': 5, opacity: 0.25 }),
              rect(14, 56, 172, 72, 8, paint),
              rect(26, 66, 148, 44, 5, 'none', {
                  stroke: darker(colour, 0.4),
                  'stroke-width': 3,
                  opacity: 0.5,
              }),
              line('M20 59H180', LIGHT, 2.4, { opacity: 0.6 }),
              rect(10, 118, 180, 14, 6, linearAt(0, 118, 0, 132, '#dfe6ea', '#8795a3')),
              lamp(17, 86, 13, 26),
              lamp(170, 86, 13, 26),
              rect(80, 112, 40, 15, 3, '#fffbe8'),
          ];
}

// A strip across a road of three lanes, to be drawn line by line into the distance: `width` wide, verges included.
// Alternate strips with and without `marks` make the dashes.
export function roadStrip({
    width = 640,
    height = 4,
    verge = 20,
    marks = true,
    asphalt = '#5d6672',
    grass = '#7fae3a',
} = {}) {
    const tone = marks ? asphalt : lighter(asphalt, 0.05),
        lane = (width - 2 * verge) / 3;
    return [
        rect(0, 0, width, height, 0, marks ? grass : mix(grass, SHADE, 0.08)),
        rect(verge, 0, width - 2 * verge, height, 0, tone),
        [verge, width - verge - 8].map(x => rect(x, 0, 8, height, 0, '#fffbe8')),
        marks
            ? [1, 2].map(i => rect(verge + i * lane - 4, 0, 8, height, 0, '#fffbe8', { opacity: 0.9 }))
            : '',
    ];
}
