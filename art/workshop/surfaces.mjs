// The building blocks of screens: paper, painted boards, keys and stars.

import { SHADE, at, blurred, line, linearAt, oval, path, place, random, rect, slant, table } from './svg.mjs';

// What crosses an edge of the texture is drawn once more at the opposite edge, so that it can be tiled.
const wrapped = (side, x, y, reach, draw) =>
    [-side, 0, side]
        .flatMap(dx => [-side, 0, side].map(dy => [x + dx, y + dy]))
        .filter(([x, y]) => x > -reach && x < side + reach && y > -reach && y < side + reach)
        .map(([x, y]) => draw(x, y));

// Paper with short fibres, grey and seamless, to be tinted. It has no spots: they would show where it repeats.
export function paper(side = 256) {
    const chance = random(11),
        anywhere = () => chance.between(0, side);
    const fibres = Array.from({ length: 190 }, () => {
        const angle = chance() * 6.28,
            length = chance.between(4, 15),
            bend = chance.between(-5, 5);
        const [dx, dy] = [Math.cos(angle) * length, Math.sin(angle) * length].map(value => +value.toFixed(1));
        return wrapped(
            side,
            anywhere(),
            anywhere(),
            20,
            (x, y) =>
                `M${x.toFixed(1)} ${y.toFixed(1)}q${(dx / 2 - bend).toFixed(1)} ${(dy / 2 + bend).toFixed(1)} ${dx} ${dy}`,
        );
    });
    return [
        rect(0, 0, side, side, 0, '#f6f6f6'),
        line(fibres.flat().join(''), '#000', 1.2, { 'stroke-opacity': 0.06 }),
        at(0.8, 0.9, line(fibres.flat().join(''), '#fff', 1.2, { 'stroke-opacity': 0.4 })),
    ];
}

// Painted boards, grey and seamless, to be tinted: quiet grain, one knot per board, drawn gaps.
export function boards(side = 512, count = 4) {
    const chance = random(23),
        height = side / count;
    const grain = (top, lineCount, sway) =>
        Array.from({ length: lineCount }, (_, i) => {
            const y = top + (height * (i + 0.5)) / lineCount,
                waves = Array.from({ length: 5 }, () => chance.between(-sway, sway));
            const points = [...waves, waves[0]].map((wave, k) => [(side / 5) * k, y + wave]);
            return points
                .map(([x, y], k) =>
                    k
                        ? `S${(x - side / 10).toFixed(1)} ${y.toFixed(1)} ${x.toFixed(1)} ${y.toFixed(1)}`
                        : `M${x} ${y.toFixed(1)}`,
                )
                .join('');
        }).join('');
    return ['#e9e9e9', '#f8f8f8', '#eeeeee', '#f3f3f3'].slice(0, count).map((tone, i) => {
        const top = i * height,
            jointX = [150, 406, 262, 30][i],
            knot = [
                (jointX + side * chance.between(0.25, 0.75)) % side,
                top + height * chance.between(0.35, 0.65),
            ];
        return [
            rect(0, top, side, height, 0, tone),
            line(grain(top, 4, 3.6), '#000', 4, { 'stroke-opacity': 0.05 }),
            line(grain(top, 5, 4.4), '#000', 1.8, { 'stroke-opacity': 0.085 }),
            wrapped(side, knot[0], knot[1], 40, (x, y) =>
                y !== knot[1]
                    ? ''
                    : table('34 11.6 .07, 23 7.8 .1, 12 4.1 .16').map(([rx, ry, opacity]) =>
                          oval(x, y, rx, ry, 'none', {
                              stroke: '#000',
                              'stroke-opacity': opacity,
                              'stroke-width': 3,
                          }),
                      ) + oval(x, y, 6, 2.8, '#00000033'),
            ),
            rect(0, top, side, 3, 0, '#000', { opacity: 0.5 }),
            rect(0, top + 3.2, side, 2, 0, '#fff', { opacity: 0.8 }),
            rect(0, top + height - 6, side, 6, 0, '#000', { opacity: 0.1 }),
            rect(jointX - 1.5, top + 3, 3, height - 3, 0, '#000', { opacity: 0.42 }),
            rect(jointX + 1.5, top + 5, 2, height - 5, 0, '#fff', { opacity: 0.7 }),
        ];
    });
}

// The shading that makes a flat face look like a key: bright at the top, with a dark lower edge `edge` thick.
export const keyLight = (x, y, width, height, corner = 20, edge = 9) => {
    const [bottom, r] = [y + height, corner],
        side = bottom - r - edge;
    return [
        path(
            `M${x} ${side}V${bottom - r}A${r} ${r} 0 0 0 ${x + r} ${bottom}H${x + width - r}A${r} ${r} 0 0 0 ${x + width} ${bottom - r}V${side}` +
                `A${r} ${r} 0 0 1 ${x + width - r} ${bottom - edge}H${x + r}A${r} ${r} 0 0 1 ${x} ${side}z`,
            SHADE,
            { opacity: 0.42 },
        ),
        rect(
            x,
            y,
            width,
            height - edge,
            r,
            linearAt(0, y, 0, y + Math.min(44, height / 2), '#ffffff2c', '#ffffff00'),
        ),
        rect(
            x,
            y,
            width,
            height - edge,
            r,
            linearAt(
                0,
                bottom - edge - Math.min(32, height / 3),
                0,
                bottom - edge,
                SHADE + '00',
                SHADE + '24',
            ),
        ),
        rect(x + 1.25, y + 1.25, width - 2.5, height - edge - 2.5, r - 1.25, 'none', {
            stroke: linearAt(0, y, 0, y + 24, '#ffffff99', '#ffffff14'),
            'stroke-width': 2.5,
        }),
    ];
};

// The soft shadow of a key or a sheet that has this place and size.
export const boxShadow = (x, y, width, height, corner = 20) =>
    blurred(4, rect(x + 3, y + 5, width, height, corner, SHADE, { opacity: 0.4 }));

export const key = (x, y, width, height, colour, corner = 20, edge = 9) => [
    boxShadow(x, y, width, height, corner),
    rect(x, y, width, height, corner, colour),
    keyLight(x, y, width, height, corner, edge),
];

// A star with round corners, 40 wide, around (0, 0).
export const STAR =
    'M0 -19C1.6 -19 2.8 -18 3.5 -16.5L7.3 -8.3L16.2 -7.2C19.6 -6.8 20.5 -3.2 18.2 -1L11.8 5.2L13.5 14.2C14 17.5 11 19.6 8.2 18' +
    'L0 13.5L-8.2 18C-11 19.6 -14 17.5 -13.5 14.2L-11.8 5.2L-18.2 -1C-20.5 -3.2 -19.6 -6.8 -16.2 -7.2L-7.3 -8.3L-3.5 -16.5C-2.8 -18 -1.6 -19 0 -19Z';

export const star = (x, y, size, shadow = true) =>
    place(
        { x, y, scale: size / 40 },
        shadow ? path(STAR, SHADE, { opacity: 0.45, transform: 'translate(1.5 3)' }) : '',
        path(STAR, slant('#fff3a0', '#ffd02f 45%', '#f39a12')),
        path('M-16 -6L-6 -8.4L0 -17.4L0 -1z', '#fffbe8', { opacity: 0.35 }),
        path(STAR, 'none', {
            stroke: '#fff8c8',
            'stroke-width': 1.6,
            opacity: 0.85,
            transform: 'scale(.93)',
        }),
    );

// The empty place of a star, pressed into the surface.
export const starPlace = (x, y, size) =>
    place(
        { x, y, scale: size / 40 },
        path(STAR, '#000', { opacity: 0.3 }),
        path(STAR, 'none', { stroke: '#fff', 'stroke-width': 1.5, opacity: 0.3 }),
    );
