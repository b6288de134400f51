// Under water, and water from above.

import { darker, lighter } from '../colours.mjs';
import { blurred, disc, down, line, linearAt, path, place, radial, random, table } from '../svg.mjs';
import { aside, falling, glow, painter, rays, whole } from './daylight.mjs';
import { crown } from './woods.mjs';

// Under water: the sun stands above the surface and sends down its rays; rocks and weeds grow at the sides.
export function sea({ time = 'day', hue = 0, fullness = 1, seed = 7 } = {}) {
    const chance = random(seed),
        paint = painter({ time, hue, fullness });
    const rocks = (base, rise, tone, step) => {
        const points = Array.from({ length: Math.ceil(1280 / step) + 1 }, (_, i) => {
            const x = i * step;
            return [x, base - rise * (Math.abs(x - 640) / 640) ** 2.6 + chance.between(-14, 14)];
        });
        const edge = points
            .map(([x, y], i) =>
                i ? `Q${x - step / 2} ${Math.min(y, points[i - 1][1]) - 30} ${x} ${y}` : `M0 960L0 ${y}`,
            )
            .join('');
        return path(
            `${edge}L1280 960z`,
            falling(base - rise, 960, lighter(tone, 0.18), tone, darker(tone, 0.25)),
        );
    };
    const weed = (x, y, height, tone) => {
        const sway = chance.between(-30, 30),
            half = height / 2;
        return line(
            `M${x} ${y}C${x + sway} ${y - half * 0.6} ${x - sway} ${y - half * 1.3} ${x + sway * 0.8} ${y - height}`,
            tone,
            chance.between(9, 15),
        );
    };
    const weeds = (tone, low, high, depth) =>
        Array.from({ length: 20 }, () => {
            const side = chance.between(-10, 250),
                x = chance() < 0.5 ? side : 1280 - side;
            return weed(
                x,
                depth,
                chance.between(low, high) * (1.15 - side / 330),
                chance.pick([tone, lighter(tone, 0.12), darker(tone, 0.12)]),
            );
        });
    const [far, middle, near] = ['#5fb6da', '#3292c2', '#1a6ca0'].map(paint);
    return [
        whole(down(...['#c9f2fb', '#7fd2f0 22%', '#46aee0 52%', '#2a86c0 78%', '#1d6ba4'].map(paint))),
        rays({ time }),
        blurred(5, rocks(850, 300, far, 80)),
        blurred(2.5, weeds(middle, 330, 560, 930), rocks(905, 250, middle, 106)),
        blurred(1.2, weeds(near, 240, 430, 970), rocks(960, 190, near, 128)),
        Array.from({ length: 26 }, () => {
            const x = chance.between(10, 1270),
                y = chance.between(150, 800),
                r = chance.between(3, 11);
            return aside(x, y) < 0.62
                ? ''
                : [
                      disc(x, y, r, '#ffffff', { opacity: 0.16 }),
                      disc(x, y, r, 'none', { stroke: '#ffffff', 'stroke-width': 1.4, opacity: 0.5 }),
                      disc(x - r * 0.35, y - r * 0.35, r * 0.22, '#ffffff', { opacity: 0.8 }),
                  ];
        }),
    ];
}

// Water seen from above: a net of light on it, a bank with stones and reeds in two corners.
export function pond({ time = 'day', hue = 0, fullness = 1, seed = 4, banks = true } = {}) {
    const chance = random(seed),
        paint = painter({ time, hue, fullness });
    const ripple = (x, y, size) =>
        `M${x - size} ${y}Q${x - size / 2} ${y - size * 0.16} ${x} ${y}T${x + size} ${y}`;
    const ripples = Array.from({ length: 120 }, () => {
        const [x, y] = [chance.between(-20, 1300), chance.between(0, 960)];
        return aside(x, y) < 0.4 && chance() < 0.6 ? '' : ripple(x, y, chance.between(14, 54));
    });
    const blob = (x, y, r, fill) => place({ x, y, scale: r / 100 }, path(crown(chance), fill));
    const bank = banks
        ? table('40 900 250, 210 965 170, -30 730 150, 1250 70 210, 1110 10 150, 1300 250 130')
        : [];
    return [
        whole(linearAt(0, 0, 1100, 960, ...['#8fdcea', '#43b0cf 42%', '#1c7fa8'].map(paint))),
        glow(420, 330, 700, paint.sun, 0.5),
        blurred(1.2, line(ripples.join(''), '#ffffff', 3, { opacity: 0.34 })),
        line(ripples.slice(0, 50).join(''), paint('#0d5f86'), 3, {
            opacity: 0.22,
            transform: 'translate(3 5)',
        }),
        blurred(
            14,
            bank.map(([x, y, r]) => blob(x + 12, y + 16, r * 1.12, paint('#0b4f74'))),
        ),
        bank.map(([x, y, r]) => blob(x, y, r * 1.06, paint('#d9c98e'))),
        bank.map(([x, y, r]) =>
            blob(
                x,
                y,
                r * 0.94,
                radial(0.34, 0.25, 0.9, ...['#b7d65a', '#83b53a 55%', '#568a2c'].map(paint)),
            ),
        ),
        Array.from({ length: 15 * bank.length }, () => {
            const [x, y, r] = chance.pick(bank),
                angle = chance.between(0, 6.28),
                far = chance.between(0, r * 0.8);
            return place(
                { x: x + Math.cos(angle) * far, y: y + Math.sin(angle) * far, turn: chance.between(-30, 30) },
                path('M0 0q1 -14 -3 -20q8 6 8 16q2 -12 8 -15q-4 8 -3 19z', paint('#3f7a24'), {
                    opacity: 0.5,
                }),
            );
        }),
    ];
}
