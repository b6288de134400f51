// The sky of a clear night, and the ground of a small moon below it.

import { darker, lighter, mix, tonesOf, turnedHue } from '../colours.mjs';
import {
    LIGHT,
    blurred,
    clipped,
    disc,
    dots,
    down,
    halo,
    line,
    linearAt,
    oval,
    path,
    place,
    radialAt,
    random,
} from '../svg.mjs';
import { downAt, lighting, distanceFromCentre, wideGlow, wideRect } from './daylight.mjs';
import { wood } from './woods.mjs';

// Stars scattered over the rectangle between two corners.
export const scatteredStars = (chance, count, [left, top], [right, bottom]) =>
    Array.from({ length: count }, () =>
        disc(chance.between(left, right), chance.between(top, bottom), chance.between(0.9, 2.8), LIGHT, {
            opacity: chance.between(0.38, 1),
        }),
    );

// A clear sky full of stars: small ones everywhere, bright ones only near the edges. The band of the Milky Way
// rises to the right. `land` is the height of distant woods along the lower edge. The sky fills the side
// margins by itself, so pass it among the `things` of wideBackground().
export function starrySky({ time = 'night', hue = 0, saturation = 1, seed = 3, land = 0 } = {}) {
    const chance = random(seed),
        paint = lighting({ hue, saturation }),
        sky = {
            day: ['#1d5c9c', '#3f8cc4', '#a9d4e6'],
            dusk: ['#20205c', '#5d3f86', '#d98a8c'],
            night: ['#06123a', '#12307a', '#2f66b4'],
        }[time].map(paint),
        afterglow = { day: '#fff1d4', dusk: '#ffc48a', night: '#8fc4d8' }[time],
        shine = share => mix(sky[2], '#e4f2ff', share),
        mist = [shine(0.34), turnedHue(shine(0.1), 44), turnedHue(shine(0.1), -34)];
    const bandPointAt = share => [1640 * share - 180, 900 - 900 * share + Math.sin(share * 5) * 50];
    const clouds = Array.from({ length: 60 }, (_, i) => {
        const [x, y] = bandPointAt(i / 59),
            off = chance.between(-60, 60);
        return place(
            { x: x + off * 0.5, y: y + off, turn: -30 },
            oval(0, 0, chance.between(70, 170), chance.between(26, 62), chance.pick(mist), {
                opacity: chance.between(0.05, 0.15),
            }),
        );
    });
    const bandLine = Array.from({ length: 24 }, (_, i) => {
        const [x, y] = bandPointAt(i / 23).map(value => (value + chance.between(-16, 16)).toFixed(0));
        return `${i ? 'L' : 'M'}${x} ${y}`;
    }).join('');
    const smallStars = Array.from({ length: 900 }, () => {
        const isInBand = chance() < 0.66,
            [x, y] = isInBand ? bandPointAt(chance()) : [chance.between(0, 1280), chance.between(0, 960)];
        const drift = (chance() + chance() + chance() - 1.5) * 120;
        return isInBand ? [x + drift * 0.5, y + drift] : [x, y];
    });
    const brightStars = Array.from({ length: 60 }, () => [
        chance.between(0, 1280),
        chance.between(0, 900),
    ]).filter(([x, y]) => distanceFromCentre(x, y) > 0.72);
    return [
        land
            ? wideRect(downAt(0, 960 - land + 40, sky[0], `${sky[1]} 52%`, `${sky[2]} 84%`, paint(afterglow)))
            : wideRect(down(sky[0], `${sky[1]} 55%`, mix(sky[0], sky[1], 0.6))),
        wideGlow(260, 250, 800, shine(0.12), 0.75),
        blurred(26, clouds),
        blurred(20, line(bandLine, shine(0.66), 40, { opacity: 0.3 })),
        dots(smallStars.slice(0, 640), 1.6, '#dfe9ff', { opacity: 0.55 }),
        dots(smallStars.slice(640), 2.6, '#fffbe8', { opacity: 0.65 }),
        brightStars
            .slice(0, 18)
            .map(([x, y], i) => [
                disc(x, y, 11 + (i % 3) * 5, halo('#cfe0ff70', '#cfe0ff18 40%', '#cfe0ff00')),
                disc(x, y, 1.7 + (i % 3) * 0.5, '#fffbe8'),
            ]),
        land
            ? [0, 1, 2].map(i => {
                  const tone = mix(sky[2], sky[0], 0.45 + i * 0.25),
                      low = 960 - land + i * 34;
                  return wood({
                      colours: [lighter(tone, 0.06), tone, darker(tone, 0.2)],
                      y: x => low - (40 + i * 40) * (Math.abs(x - 600) / 640) ** 2.4,
                      size: 0.16 + i * 0.08,
                      rows: 4 + 2 * i,
                      step: 24 + i * 8,
                      seed: seed + i,
                      firs: 0.7,
                      wide: true,
                  });
              })
            : '',
    ];
}

// The ground of a small moon under the stars.
export function moonscape({ time = 'night', hue = 0, saturation = 1, seed = 6, ground = '#8f88b8' } = {}) {
    const chance = random(seed),
        tone = lighting({ hue, saturation })(ground);
    const craters = Array.from({ length: 34 }, () => {
        const [x, near] = [chance.between(-20, 1300), chance()],
            y = 735 + 60 * ((x - 640) / 640) ** 2 + near * 200,
            r = (10 + near * 46) * chance.between(0.6, 1.2);
        return [
            oval(x, y + r * 0.06, r, r * 0.34, lighter(tone, 0.34)),
            oval(
                x,
                y,
                r * 0.96,
                r * 0.3,
                linearAt(x - r, 0, x + r, 0, darker(tone, 0.5), darker(tone, 0.16)),
            ),
        ];
    });
    const hill = 'M0 770C160 770 300 690 640 690S1120 770 1280 770V960H0z'; // level at both ends, where it is mirrored
    return [
        starrySky({ time, hue, saturation, seed }),
        disc(
            1040,
            250,
            96,
            radialAt(1005, 210, 130, lighter(tone, 0.75), mix(tone, '#ffb27a', 0.35), darker(tone, 0.5)),
        ),
        place(
            { x: 1040, y: 250, turn: -16 },
            oval(0, 6, 158, 26, 'none', { stroke: lighter(tone, 0.6), 'stroke-width': 8, opacity: 0.5 }),
        ),
        disc(640, 640, 560, halo(`${tone}60`, `${tone}00`)),
        path(hill, downAt(680, 960, ...tonesOf(tone, 0.3, 0.4))),
        clipped(path(hill, '#000'), craters),
    ];
}
