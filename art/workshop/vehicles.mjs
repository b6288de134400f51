// Vehicles seen from above and from behind, which the illustration set lacks.

import { darker, lighter, tonesOf } from './colours.mjs';
import { LIGHT, SHADE, blurred, disc, down, footShadow, halo, line, linearAt, path, rect } from './svg.mjs';

const GLASS_COLOUR = '#33506b';

// A car seen from above, facing right, `length` x `width` units with its shadow.
export function carFromAbove({ length, width, colour }) {
    const [left, right, top, bottom] = [length * 0.02 + 3, length - width * 0.06, width * 0.12, width * 0.86],
        height = bottom - top,
        bodyLength = right - left,
        middle = (top + bottom) / 2;
    const pane = (x, paneWidth, lean) =>
        path(
            `M${x} ${top + height * 0.15}Q${x + lean} ${middle} ${x} ${bottom - height * 0.15}h${paneWidth}Q${x + paneWidth + lean * 1.6} ${middle} ${x + paneWidth} ${top + height * 0.15}z`,
            linearAt(0, top, 0, bottom, '#7fa6c4', GLASS_COLOUR),
        );
    const atBothSides = (upper, lower, draw) => [top + height * upper, bottom - height * lower].map(draw);
    const creases = [top + height * 0.28, bottom - height * 0.28].map(
        y => `M${right - height * 0.14} ${y}H${left + bodyLength * 0.8}`,
    );
    return [
        blurred(3, rect(left + 3, top + 6, bodyLength, height, height * 0.25, SHADE, { opacity: 0.45 })),
        [0.2, 0.78].map(at =>
            atBothSides(-0.05, 0.06, y =>
                rect(left + bodyLength * at - height * 0.16, y, height * 0.32, height * 0.11, 3, '#1d2a38'),
            ),
        ),
        rect(
            left,
            top,
            bodyLength,
            height,
            height * 0.3,
            linearAt(0, top, 0, bottom, ...tonesOf(colour, 0.55, 0.24)),
        ),
        pane(left + bodyLength * 0.62, height * 0.2, height * 0.1),
        pane(left + bodyLength * 0.17, height * 0.12, -height * 0.05),
        atBothSides(0.07, 0.15, y =>
            [0.3, 0.46].map(at =>
                rect(left + bodyLength * at + 2, y, bodyLength * 0.16 - 4, height * 0.08, 2, GLASS_COLOUR),
            ),
        ),
        rect(
            left + bodyLength * 0.27,
            top + height * 0.17,
            bodyLength * 0.36,
            height * 0.66,
            height * 0.16,
            linearAt(0, top, 0, bottom, lighter(colour, 0.75), lighter(colour, 0.1), darker(colour, 0.08)),
        ),
        line(creases.join(''), darker(colour, 0.4), 1.6, { opacity: 0.4 }),
        atBothSides(0.1, 0.22, y => [
            rect(right - height * 0.1, y, height * 0.08, height * 0.12, 2, '#fff6c0'),
            rect(left + height * 0.03, y, height * 0.05, height * 0.12, 2, '#d8392f'),
        ]),
    ];
}

// A 'car' from behind, 130 x 100 units, or a 'truck' with a flat bed, 200 x 160. Its lamps shine if `isBraking`.
export function carFromBehind({ kind = 'car', colour = '#d9402c', isBraking = true } = {}) {
    const paint = down(...tonesOf(colour));
    const lamp = (x, y, width, height) => [
        isBraking ? disc(x + width / 2, y + height / 2, width * 1.1, halo('#ff3b30b0', '#ff3b3000')) : '',
        rect(x, y, width, height, height * 0.3, isBraking ? down('#ff9a7a', '#ff3b30') : '#a52a26'),
    ];
    const wheel = (x, y, width, height) =>
        rect(x, y, width, height, width * 0.25, linearAt(x, 0, x + width, 0, '#3a4656', '#131d28'));
    return kind === 'car'
        ? [
              footShadow(65, 93, 56, 7, 0.6),
              [17, 93].map(x => wheel(x, 66, 20, 28)),
              path('M31 42Q36 12 44 9Q65 4 86 9Q94 12 99 42z', paint),
              path('M38 39Q42 18 48 15Q65 11 82 15Q88 18 92 39z', down('#8fb4cc', GLASS_COLOUR)),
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
              footShadow(100, 152, 90, 8, 0.6),
              [22, 146].map(x => wheel(x, 112, 32, 41)),
              path('M50 60Q54 16 62 13Q100 7 138 13Q146 16 150 60z', paint),
              path('M60 56Q64 24 70 22Q100 17 130 22Q136 24 140 56z', down('#8fb4cc', GLASS_COLOUR)),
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
