// Open land up to the horizon, with the sun in the upper left. The middle is calm, and nothing important lies within
// 120 units of the upper and lower edge.

import { darker, lighter, mix, tonesOf } from '../colours.mjs';
import {
    SHADE,
    blurred,
    clipped,
    disc,
    down,
    faded,
    line,
    linearAt,
    oval,
    path,
    place,
    random,
    rect,
    table,
} from '../svg.mjs';
import { SKIES, downAt, glow, lighting, fullRect } from './daylight.mjs';
import { cloud, wood } from './woods.mjs';

const sky = (time, paint) => [
    fullRect(downAt(0, 960, ...SKIES[time].map((stop, i) => (i < 3 ? paint.unlit(stop) : stop)))),
    glow(440, 400, 640, paint.sun, 0.85),
];
const clouds = (time, text = '820 190 1.1, 80 160 .8, 1120 310 .5') =>
    faded(
        time === 'night' ? 0.2 : 0.85,
        blurred(
            4,
            table(text).map(([x, y, size]) => cloud(x, y, size)),
        ),
    );
// The y at `x` of a line that is at y = `low` in the middle, and `rise` units higher at both sides.
const basinY = (low, rise, x) => low - rise * Math.abs((x - 640) / 640) ** 2.4;

// Furrows that run to the horizon, hills behind them, flowers in front. `crop` is the colour of what grows.
export function field({
    time = 'day',
    hue = 0,
    saturation = 1,
    seed = 6,
    crop = '#9ccb3c',
    hasClouds = true,
} = {}) {
    const chance = random(seed),
        paint = lighting({ time, hue, saturation }),
        horizon = 520;
    const hill = (x, y, width, height, tone) =>
        path(
            `M${x - width} ${y + height}C${x - width * 0.5} ${y + height} ${x - width * 0.4} ${y} ${x} ${y}S${x + width * 0.5} ${y + height} ${x + width} ${y + height}z`,
            linearAt(x - width, 0, x + width, 0, lighter(tone, 0.25), tone, darker(tone, 0.08)),
        );
    const furrows = Array.from({ length: 29 }, (_, i) => {
        const farX = (i - 14) * 9,
            nearX = (i - 14) * 190;
        return `M${600 + farX} ${horizon}L${640 + nearX - 52} 960H${640 + nearX + 44}z`;
    });
    const row = (y, size, tone, rowSeed) =>
        wood({
            colours: [lighter(tone, 0.16), tone, darker(tone, 0.18)],
            y: () => y,
            size,
            seed: rowSeed,
            firs: 0.08,
            bottom: y + 20,
        });
    // Flowers on the slopes in the corners.
    const flowers = Array.from({ length: 110 }, () => {
        const inward = chance() ** 1.4 * 420,
            top = 735 + 215 * (inward / 420) ** 1.2,
            y = chance.between(top, 955);
        return [chance() < 0.5 ? inward : 1280 - inward, y, (y - 640) / 320];
    });
    return [
        fullRect(downAt(0, 960, ...SKIES[time].map((stop, i) => (i < 3 ? paint.unlit(stop) : stop)))),
        glow(440, 400, 640, paint.sun, 0.9),
        hasClouds
            ? faded(
                  time === 'night' ? 0.25 : 0.9,
                  blurred(4, cloud(820, 210, 1.1), cloud(90, 170, 0.8, 0.7), cloud(1130, 330, 0.5, 0.6)),
              )
            : '',
        hill(1010, 410, 520, 150, paint('#a8d3b4')),
        hill(190, 440, 460, 120, paint('#9fcfa0')),
        row(horizon - 6, 0.16, paint('#7fb56a'), seed),
        rect(
            0,
            horizon - 12,
            1280,
            460,
            0,
            downAt(horizon, 960, ...[lighter(crop, 0.45), `${crop} 40%`, darker(crop, 0.16)].map(paint)),
        ),
        path(
            furrows.join(''),
            downAt(horizon, 960, `${darker(paint(crop), 0.2)}00`, `${darker(paint(crop), 0.26)}90`),
        ),
        glow(440, horizon + 40, 520, paint.sun, 0.45),
        [
            [0, 150, 1],
            [1280, 190, -1],
        ].map(([x, rise, direction]) =>
            path(
                `M${x} 960V${860 - rise}Q${x + direction * 190} ${880 - rise} ${x + direction * 500} 960z`,
                downAt(690, 960, ...['#9acb48', '#5f9a2c 60%', '#3f7a24'].map(paint)),
            ),
        ),
        flowers.map(([x, y, near]) => [
            line(`M${x} ${y}q${chance.between(-3, 3)} 9 0 18`, paint('#3f7a24'), 2.4),
            disc(x, y, 3 + near * 3.6, chance.pick(['#fffbe8', '#ffd02f', '#ff8f6b', '#fffbe8'].map(paint))),
            disc(x, y, 1 + near * 1.2, paint('#f39a12')),
        ]),
    ];
}

// High above the land: banks of clouds below and at the sides.
export function highAir({ time = 'day', hue = 0, saturation = 1, seed = 5 } = {}) {
    const chance = random(seed),
        paint = lighting({ time, hue, saturation });
    // The outermost clouds are centred on the edges, where the sky may be mirrored.
    const bank = (low, rise, size, tone, blur) =>
        blurred(
            blur,
            Array.from({ length: Math.round(1280 / size) + 1 }, (_, i) => {
                const x = (i * 1280) / Math.round(1280 / size),
                    r = size * chance.between(0.75, 1.2),
                    y = basinY(low, rise, x) + r * 0.5;
                return disc(
                    x,
                    y,
                    r,
                    linearAt(x - r * 0.4, y - r, x + r * 0.3, y + r * 0.5, lighter(tone, 0.75), tone),
                );
            }),
            rect(-60, low, 1400, 980 - low, 0, downAt(low, low + size * 1.5, `${tone}00`, tone)),
        );
    return [
        sky(time, paint),
        clouds(time, '700 110 .6, 960 220 .9, 90 250 .7'),
        bank(700, 210, 90, paint('#dcecf6'), 7),
        glow(440, 640, 620, paint.sun, 0.5),
        bank(800, 260, 120, paint('#c3dcec'), 4),
        bank(930, 320, 130, paint('#aacde3'), 3),
    ];
}

// Two ranges of peaks, lit from the left, and firs below them. `snow` is how far down the peaks are white,
// from 0 to 1.
export function mountains({
    time = 'day',
    hue = 0,
    saturation = 1,
    seed = 2,
    snow = 0.4,
    hasClouds = true,
} = {}) {
    const chance = random(seed),
        paint = lighting({ time, hue, saturation }),
        white = paint('#f4fafc');
    const peak = (x, top, width, foot, tone) => {
        const height = foot - top,
            edge = [0.25, 0.45, 0.7, 1].map((share, i) => [
                x + width * (i % 2 ? 0.03 : 0.2) * share,
                top + height * share,
            ]);
        const ridge = edge.map(([ex, ey]) => `L${ex.toFixed(0)} ${ey.toFixed(0)}`).join('');
        const outline = `M${x} ${top}L${x + width} ${foot}H${x - width}z`,
            yAt = share => top + height * share;
        const cap = `M${x - width} ${top - 9}H${x + width}V${yAt(snow)}${[
            0.7, 0.42, 0.2, -0.05, -0.3, -0.6, -1,
        ]
            .map((at, i) => `L${x + width * at * snow * 1.2} ${yAt(snow * (i % 2 ? 0.72 : 1.15))}`)
            .join('')}z`;
        return [
            path(outline, downAt(top, foot, lighter(tone, 0.34), lighter(tone, 0.14))),
            snow ? clipped(path(outline, '#000'), path(cap, white)) : '',
            path(`M${x} ${top}${ridge}L${x + width} ${foot}z`, downAt(top, foot, tone, `${tone}90`), {
                opacity: 0.72,
            }),
        ];
    };
    const range = (foot, low, high, width, tone) =>
        [0, 1, 2, 3, 4, 5, 6, 7].map(i => {
            const x = i * 190 - 20 + chance.between(-40, 40),
                side = Math.abs(x - 600) / 640;
            return peak(
                x,
                foot - low - (high - low) * side ** 1.5,
                width * chance.between(0.8, 1.2),
                foot,
                tone,
            );
        });
    const mist = (y, strength) =>
        rect(0, y, 1280, 220, 0, down(`${paint('#f0f6f8')}00`, paint('#f0f6f8'), `${paint('#f0f6f8')}00`), {
            opacity: strength,
        });
    const firs = (y, size, rows, tone, seed) =>
        wood({
            colours: [mix(tone, white, snow * 0.7), mix(tone, white, snow * 0.2), darker(tone, 0.2)],
            y: x => basinY(y, 150 * size * 2, x),
            size,
            rows,
            step: 60 * size,
            seed,
            firs: 0.85,
        });
    return [
        sky(time, paint),
        hasClouds ? clouds(time, '690 130 .7, 60 90 .6') : '',
        range(640, 120, 300, 200, paint('#8fb4cf')),
        mist(450, 0.9),
        range(720, 60, 330, 170, paint('#6a93b4')),
        mist(560, 0.8),
        firs(690, 0.24, 3, paint('#4f8a86'), seed),
        mist(610, 0.5),
        firs(820, 0.42, 5, paint('#2f6a6a'), seed + 1),
        rect(0, 700, 1280, 260, 0, down(`${paint('#173f4a')}00`, paint('#173f4a')), { opacity: 0.7 }),
    ];
}

// A sandy desert. `far` is what stands on its horizon: 'pyramids', or the 'mesas' of a canyon.
export function desert({ time = 'day', hue = 0, saturation = 1, seed = 3, far = 'pyramids' } = {}) {
    const chance = random(seed),
        paint = lighting({ time, hue, saturation }),
        rock = paint(far === 'mesas' ? '#d0704a' : '#dfb06a'),
        sand = paint(far === 'mesas' ? '#e39a63' : '#f0cb85');
    const pyramid = (x, top, width) => [
        path(
            `M${x} ${top}L${x - width} 560H${x + width * 0.28}z`,
            downAt(top, 560, lighter(rock, 0.5), rock),
        ),
        path(`M${x} ${top}L${x + width * 0.28} 560H${x + width}z`, downAt(top, 560, darker(rock, 0.2), rock)),
    ];
    const mesa = (x, top, width, tone) => {
        const step = (560 - top) / 3,
            edge = side =>
                `L${x + side * width * 0.82} ${top + step}L${x + side * width} ${top + step * 1.15}`;
        return [
            path(
                `M${x - width * 0.74} ${top}H${x + width * 0.7}${edge(1)}L${x + width * 1.25} 580H${x - width * 1.3}L${x - width} ${top + step * 1.15}L${x - width * 0.82} ${top + step}z`,
                linearAt(x - width, 0, x + width, 0, ...tonesOf(tone, 0.35, 0.24)),
            ),
            line(
                [0.16, 0.5, 0.8]
                    .map(at => `M${x - width * 0.75} ${top + (560 - top) * at}h${width * 1.48}`)
                    .join(''),
                darker(tone, 0.2),
                5,
                { opacity: 0.22 },
            ),
        ];
    };
    const dune = (y, left, right, tone) => {
        const edge = `M0 ${y - left}C240 ${y - left + 20} 380 ${y + 24} 660 ${y}S1080 ${y - right - 10} 1280 ${y - right}`;
        return [
            path(`${edge}V960H0z`, downAt(y - 80, y + 260, lighter(tone, 0.35), tone, darker(tone, 0.12))),
            line(edge, paint('#fff3d0'), 3, { opacity: 0.6 }),
        ];
    };
    const ripples = Array.from({ length: 46 }, () => {
        const x = chance.between(-20, 1240),
            y = chance.between(690, 950),
            length = chance.between(30, 110);
        return `M${x} ${y}q${length / 2} ${chance.between(-12, -5)} ${length} 0`;
    }).join('');
    return [
        sky(time, paint),
        clouds(time, '860 150 .6, 150 130 .5'),
        far === 'mesas'
            ? [
                  mesa(980, 330, 130, mix(rock, sand, 0.4)),
                  mesa(210, 300, 170, rock),
                  mesa(1190, 250, 150, rock),
              ]
            : [pyramid(1030, 330, 230), pyramid(800, 440, 130), pyramid(1215, 430, 120)],
        dune(575, 30, 6, mix(sand, paint('#fff1d0'), 0.4)),
        dune(650, 70, 90, sand),
        dune(790, 60, 150, darker(sand, 0.06)),
        line(ripples, darker(sand, 0.3), 3, { opacity: 0.2 }),
    ];
}

// The sea to its horizon, and a beach.
export function coast({ time = 'day', hue = 0, saturation = 1, seed = 9 } = {}) {
    const chance = random(seed),
        paint = lighting({ time, hue, saturation }),
        horizon = 500,
        [light, middle, deep] = ['#8fdcec', '#3fa9d0', '#1f7fae'].map(paint);
    const glints = Array.from({ length: 130 }, () => {
        const y = horizon + 8 + 260 * chance() ** 1.6,
            near = (y - horizon) / 260,
            x = chance() < 0.6 ? 440 + chance.between(-1, 1) * (60 + 330 * near) : chance.between(0, 1280);
        return `M${x.toFixed(0)} ${y.toFixed(0)}h${(8 + near * 44).toFixed(0)}`;
    }).join('');
    return [
        sky(time, paint),
        clouds(time),
        oval(1010, horizon + 6, 190, 40, paint('#9fc7cf')),
        oval(1130, horizon + 4, 110, 60, paint('#8fbcc6')),
        rect(0, horizon, 1280, 460, 0, downAt(horizon, 800, light, `${middle} 40%`, deep)),
        glow(440, horizon + 10, 420, paint.sun, 0.6),
        line(glints, '#ffffff', 3, { opacity: time === 'night' ? 0.3 : 0.6 }),
        path('M0 742Q330 690 640 742T1280 724V960H0z', '#ffffff', { opacity: 0.75 }),
        path('M0 756Q330 706 640 758T1280 742V960H0z', downAt(740, 830, paint('#cfa76c'), paint('#f3d698'))),
        path(
            'M0 782Q330 738 640 784T1280 770V960H0z',
            downAt(760, 960, ...['#fbe6b4', '#e9c588'].map(paint)),
        ),
        Array.from({ length: 60 }, () =>
            disc(chance.between(0, 1280), chance.between(800, 955), chance.between(1, 3), paint('#b98a50'), {
                opacity: 0.4,
            }),
        ),
    ];
}

// A lighthouse in red and white, with its lamp near the top.
export function lighthouse(x, foot, height) {
    const halfWidthAt = share => 30 - 12 * share;
    const storey = (low, high, colour) =>
        path(
            `M${-halfWidthAt(low)} ${-100 * low}L${-halfWidthAt(high)} ${-100 * high}H${halfWidthAt(high)}L${halfWidthAt(low)} ${-100 * low}z`,
            colour,
        );
    return place(
        { x, y: foot, scale: [height / 200, height / 130] },
        [0, 1, 2, 3, 4].map(i => storey(i / 5, (i + 1) / 5, i % 2 ? '#fffbe8' : '#e0483a')),
        path('M-30 0L-18 -100H18L30 0z', linearAt(-30, 0, 30, 0, '#ffffff60', '#ffffff00 45%', `${SHADE}90`)),
        rect(-24, -104, 48, 5, 2, '#3a4a5a'),
        rect(-11, -120, 22, 16, 1, linearAt(-11, 0, 11, 0, '#fff3a0', '#ffc23a')),
        path('M-15 -119Q0 -134 15 -119z', '#c2382c'),
    );
}

// Roofs as far as one sees; by night and at dusk there is light in many windows.
export function town({ time = 'day', hue = 0, saturation = 1, seed = 12 } = {}) {
    const chance = random(seed),
        paint = lighting({ time, hue, saturation }),
        lamp = time === 'day' ? paint('#8fb4cc') : '#ffd77a';
    const house = (x, y, size, haze) => {
        const width = size * chance.between(0.9, 1.25),
            wall = mix(paint(chance.pick(['#f3e4c8', '#f0d3b4', '#e6dccf', '#dfe3dc'])), haze, 0.2),
            roof = mix(paint(chance.pick(['#d8693f', '#c2553a', '#b5674a', '#d98a54'])), haze, 0.25),
            roofHeight = size * chance.between(0.5, 0.66),
            isLit = chance() < 0.6;
        return [
            rect(
                x,
                y,
                width,
                960 - y,
                0,
                linearAt(x, 0, x + width, 0, lighter(wall, 0.3), wall, darker(wall, 0.12)),
            ),
            path(
                `M${x - size * 0.07} ${y + 2}L${x + size * 0.12} ${y - roofHeight}H${x + width - size * 0.12}L${x + width + size * 0.07} ${y + 2}z`,
                linearAt(x, y - roofHeight, x + width, y, lighter(roof, 0.3), roof, darker(roof, 0.18)),
            ),
            line(
                [0.33, 0.66].map(part => `M${x} ${y - roofHeight * part}h${width}`).join(''),
                darker(roof, 0.3),
                size * 0.02,
                { opacity: 0.3 },
            ),
            rect(
                x + width * 0.68,
                y - roofHeight * 1.3,
                size * 0.13,
                roofHeight * 0.7,
                2,
                darker(roof, 0.12),
            ),
            [0.16, 0.58].map(at =>
                rect(
                    x + width * at,
                    y + size * 0.2,
                    width * 0.24,
                    size * 0.3,
                    3,
                    isLit ? lamp : mix(wall, SHADE, 0.45),
                ),
            ),
        ];
    };
    const row = (low, rise, size, blur) => {
        const haze = paint('#cfe2ec'),
            houses = [];
        for (let x = -40; x < 1300; x += size * chance.between(1, 1.3))
            houses.push(house(x, basinY(low, rise, x) + chance.between(-0.2, 0.2) * size, size, haze));
        return blurred(blur, houses);
    };
    const mist = y =>
        rect(
            0,
            y,
            1280,
            190,
            0,
            down(`${paint('#eef4f2')}00`, `${paint('#eef4f2')}d0`, `${paint('#eef4f2')}40`),
        );
    return [
        sky(time, paint),
        clouds(time),
        row(575, 60, 50, 1.4),
        mist(480),
        row(690, 130, 84, 0.7),
        mist(600),
        row(840, 230, 130, 0.4),
        rect(0, 700, 1280, 260, 0, down(`${paint('#1d3f5c')}00`, paint('#1d3f5c')), { opacity: 0.6 }),
    ];
}
