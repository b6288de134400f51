// Pieces that many boards have: balls, keys with an icon, trays, explosions, mats, card suits.

import { darker, lighter } from './colours.mjs';
import {
    LIGHT,
    SHADE,
    at,
    blurred,
    clipped,
    disc,
    down,
    faded,
    group,
    line,
    path,
    place,
    radialAt,
    random,
    rect,
    shadowed,
} from './svg.mjs';

// A ball or a round stone. It rolls, so it is lit evenly: a bright middle, a dark rim.
export const ball = (x, y, r, colour, ...drawn) => [
    disc(
        x,
        y,
        r,
        radialAt(
            x,
            y,
            r,
            lighter(colour, 0.5),
            `${lighter(colour, 0.12)} 45%`,
            `${colour} 75%`,
            darker(colour, 0.34),
        ),
    ),
    drawn,
    disc(x, y, r * 0.955, 'none', { stroke: LIGHT, 'stroke-width': r * 0.05, opacity: 0.28 }),
];

const starPath = Array.from({ length: 10 }, (_, i) => {
    const [angle, r] = [(i * Math.PI) / 5, i % 2 ? 8.5 : 19];
    return `${i ? 'L' : 'M'}${(40 + r * Math.sin(angle)).toFixed(1)} ${(41 - r * Math.cos(angle)).toFixed(1)}`;
}).join('');
const trianglePath = 'M40 24L56 51H24z';
const SIGNS = [
    colour => path(`${starPath}z`, colour),
    colour => disc(40, 40, 13, 'none', { stroke: colour, 'stroke-width': 7 }),
    colour => line('M25 31H55M25 49H55', colour, 7.5),
    colour => line('M40 25V55M25 40H55', colour, 8),
    colour => path(trianglePath, colour, { stroke: colour, 'stroke-width': 3, 'stroke-linejoin': 'round' }),
    colour => disc(40, 40, 11, colour),
    colour => line('M40 25L55 40L40 55L25 40z', colour, 7),
    colour => path('M47 23A18 18 0 1 0 57 48A15 15 0 0 1 47 23z', colour),
];
// One of eight signs, drawn for 80 x 80. Each colour of pieces has its own, for players who see some colours alike.
export const sign = (kind, colour = LIGHT) => SIGNS[kind](colour);

const BALL_COLOURS = ['#e5412d', '#ffc91f', '#2fa84a', '#2b86ee', '#8b48d6', '#e9e4da'];
const PALE_KIND = 5;
// One of six balls with its sign, 80 wide.
export const markedBall = kind =>
    ball(40, 40, 39.5, BALL_COLOURS[kind], faded(0.88, sign(kind, kind === PALE_KIND ? '#3b4f63' : LIGHT)));

// A round key with an icon drawn for 40 x 40, like those of art/main. `size` is its width and height with the shadow.
export const roundKey = (colour, icon, size = 88) =>
    place(
        { scale: size / 88 },
        shadowed(
            { x: 2, y: 4, blur: 3, alpha: 0.45 },
            disc(42, 43, 36, darker(colour, 0.4)),
            disc(42, 39, 36, down(lighter(colour, 0.24), `${colour} 55%`, darker(colour, 0.1))),
            disc(42, 39, 34.4, 'none', { stroke: LIGHT, 'stroke-width': 2.4, opacity: 0.5 }),
        ),
        shadowed({ x: 1.5, y: 2.5, blur: 1.5, alpha: 0.4 }, place({ x: 20, y: 17, scale: 1.1 }, icon)),
    );

// A tray pressed into the surface, for things to lie in.
export const tray = (x, y, width, height, colour, corner = 14) => {
    const trayShape = rect(x, y, width, height, corner, '#000');
    return [
        rect(x, y + 1.6, width, height, corner, '#ffffff', { opacity: 0.35 }),
        rect(x, y, width, height, corner, darker(colour, 0.3)),
        clipped(
            trayShape,
            blurred(
                5,
                path(
                    `M${x - 40} ${y - 40}h${width + 80}v${height + 80}h${-width - 80}zM${x + 7} ${y + 12}v${height + 30}h${width + 30}v${-height - 30}z`,
                    SHADE,
                    { 'fill-rule': 'evenodd', opacity: 0.75 },
                ),
            ),
        ),
        rect(x + 0.8, y + 0.8, width - 1.6, height - 1.6, corner - 0.8, 'none', {
            stroke: down(`${SHADE}90`, '#ffffff60'),
            'stroke-width': 1.6,
        }),
    ];
};

// An explosion around (x, y) at a time from 0 to 1: fire spreads, then smoke fades.
export function explosion(x, y, r, time) {
    const chance = random(17),
        growth = 1 - (1 - time) ** 4;
    const lumps = Array.from({ length: 9 }, (_, i) => ({
        angle: ((i + chance.between(-0.3, 0.3)) / 9) * 2 * Math.PI,
        distance: chance.between(0.44, 0.6),
        size: chance.between(0.3, 0.42),
    }));
    // One cloud of lumps that reach about `reach` units far, and share one gradient.
    const burst = (reach, opacity, ...colours) =>
        reach <= 0 || opacity <= 0
            ? ''
            : group(
                  { opacity: +Math.min(1, opacity).toFixed(3), fill: radialAt(x, y, reach, ...colours) },
                  [{ angle: 0, distance: 0, size: 0.55 }, ...lumps].map(
                      ({ angle, distance, size }) =>
                          `<circle cx="${(x + Math.cos(angle) * distance * reach).toFixed(1)}" cy="${(y + Math.sin(angle) * distance * reach).toFixed(1)}" r="${(size * reach).toFixed(1)}"/>`,
                  ),
              );
    const sparks = lumps
        .map(({ angle, distance }) => {
            const [from, to] = [0.7, 0.92].map(far => r * far * (growth + distance * 0.14));
            return `M${x + Math.cos(angle + 0.3) * from} ${y + Math.sin(angle + 0.3) * from}L${x + Math.cos(angle + 0.3) * to} ${y + Math.sin(angle + 0.3) * to}`;
        })
        .join('');
    const heat = Math.max(0, 1 - time * 1.45);
    return [
        blurred(r * 0.04, burst(r * 0.93 * growth, (1 - time) * 1.6, '#4a4450', '#7d7480 60%', '#a59ba4')),
        time < 0.7 ? line(sparks, '#ffe27a', r * 0.05, { opacity: +(1 - time / 0.7).toFixed(3) }) : '',
        burst(r * 0.88 * growth, heat * 3, '#f4633a', '#e2481f 70%', '#b3311a'),
        burst(r * 0.9 * growth * heat ** 0.5, heat * 4, '#ffb02e', '#ff8a1f 80%', '#f4633a'),
        burst(r * 0.78 * growth * heat, 1, '#fffbe8', '#fff3a0 50%', '#ffd02f'),
    ];
}

// A woven mat, seamless: bands that go over and under each other.
export const weave = (side, colour, bandCount = 4) => {
    const bandWidth = side / bandCount;
    return Array.from({ length: bandCount * bandCount }, (_, i) => {
        const [column, row] = [i % bandCount, Math.floor(i / bandCount)],
            across = (column + row) % 2;
        const tone = across ? lighter(colour, 0.12) : darker(colour, 0.08);
        return at(
            column * bandWidth,
            row * bandWidth,
            rect(0, 0, bandWidth, bandWidth, 0, darker(colour, 0.34)),
            across
                ? rect(
                      -0.5,
                      bandWidth * 0.06,
                      bandWidth + 1,
                      bandWidth * 0.88,
                      0,
                      down(lighter(tone, 0.2), tone, darker(tone, 0.16)),
                  )
                : rect(bandWidth * 0.06, -0.5, bandWidth * 0.88, bandWidth + 1, 0, tone),
            line(
                [0.3, 0.5, 0.7]
                    .map(at =>
                        across
                            ? `M1 ${bandWidth * at}H${bandWidth - 1}`
                            : `M${bandWidth * at} 1V${bandWidth - 1}`,
                    )
                    .join(''),
                darker(tone, 0.3),
                1,
                { opacity: 0.35 },
            ),
        );
    });
};

// The suits of playing cards, about 40 wide, around (0, 0).
export const SUITS = {
    heart: 'M0 19C-8 11 -20 3 -20 -7C-20 -15 -14 -19 -9.5 -19C-5 -19 -1.5 -16.5 0 -12.5C1.5 -16.5 5 -19 9.5 -19C14 -19 20 -15 20 -7C20 3 8 11 0 19z',
    diamond: 'M0 -21C5 -12 10 -6 17 0C10 6 5 12 0 21C-5 12 -10 6 -17 0C-10 -6 -5 -12 0 -21z',
    spade: 'M0 -20C8 -11 20 -4 20 6C20 12 15.5 15.5 11 15.5C7.5 15.5 4.5 14 2.6 11.5C3 16 5 18.5 8 20H-8C-5 18.5 -3 16 -2.6 11.5C-4.5 14 -7.5 15.5 -11 15.5C-15.5 15.5 -20 12 -20 6C-20 -4 -8 -11 0 -20z',
    clover: 'M0 -20C6 -20 10 -15.5 10 -10.5C10 -8 9 -5.5 7.4 -3.8C15 -6 20.5 -1 20.5 5C20.5 11 16 15 11 15C7.5 15 4.4 13.2 2.6 10.6C3 15.6 5 18.4 8 20H-8C-5 18.4 -3 15.6 -2.6 10.6C-4.4 13.2 -7.5 15 -11 15C-16 15 -20.5 11 -20.5 5C-20.5 -1 -15 -6 -7.4 -3.8C-9 -5.5 -10 -8 -10 -10.5C-10 -15.5 -6 -20 0 -20z',
};
