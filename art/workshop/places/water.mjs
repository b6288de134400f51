import { darker, lighter } from '../colours.mjs';
import { blurred, disc, down, line, path, random } from '../svg.mjs';
import { downAt, lighting, distanceFromCentre, rays, fullRect } from './daylight.mjs';

// Under water: the sun sends its rays down from above the surface; rocks and weeds stand at the sides.
export function sea({ time = 'day', hue = 0, saturation = 1, seed = 7 } = {}) {
    const chance = random(seed),
        paint = lighting({ time, hue, saturation });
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
            downAt(base - rise, 960, lighter(tone, 0.18), tone, darker(tone, 0.25)),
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
        fullRect(down(...['#c9f2fb', '#7fd2f0 22%', '#46aee0 52%', '#2a86c0 78%', '#1d6ba4'].map(paint))),
        rays({ time }),
        blurred(5, rocks(850, 300, far, 80)),
        blurred(2.5, weeds(middle, 330, 560, 930), rocks(905, 250, middle, 106)),
        blurred(1.2, weeds(near, 240, 430, 970), rocks(960, 190, near, 128)),
        Array.from({ length: 26 }, () => {
            const x = chance.between(10, 1270),
                y = chance.between(150, 800),
                r = chance.between(3, 11);
            return distanceFromCentre(x, y) < 0.62
                ? ''
                : [
                      disc(x, y, r, '#ffffff', { opacity: 0.16 }),
                      disc(x, y, r, 'none', { stroke: '#ffffff', 'stroke-width': 1.4, opacity: 0.5 }),
                      disc(x - r * 0.35, y - r * 0.35, r * 0.22, '#ffffff', { opacity: 0.8 }),
                  ];
        }),
    ];
}
