import { coat, disc, halo, lighter, line, random, scene, table, town } from '#workshop';
import { land, hill } from './brushes.mjs';

// Coloured lamps on a string that hangs from the points [x, y].
function garland(points) {
    const LAMPS = ['#ffd02f', '#ff86b0', '#7fe0e8', '#b5f07a', '#ffb060'],
        SAG = 50;
    return points.slice(1).map(([x, y], i) => {
        const [px, py] = points[i],
            [cx, cy] = [(x + px) / 2, Math.max(y, py) + SAG];
        const on = (from, middle, to, t) => (1 - t) ** 2 * from + 2 * t * (1 - t) * middle + t * t * to;
        return [
            line(`M${px} ${py}Q${cx} ${cy} ${x} ${y}`, '#1a1c3a', 2.4),
            Array.from({ length: 9 }, (_, k) => {
                const t = (k + 0.5) / 9,
                    [lampX, lampY] = [on(px, cx, x, t), on(py, cy, y, t) + 8],
                    colour = LAMPS[(k + i) % LAMPS.length];
                return [
                    disc(lampX, lampY, 22, halo(`${colour}a0`, `${colour}00`)),
                    disc(lampX, lampY, 6.5, halo('#fffbe8', colour)),
                ];
            }),
        ];
    });
}

// Standing on (x, foot), red and white.
function firework(x, y, r, colour) {
    const chance = random(x);
    return [
        disc(x, y, r * 1.3, halo(`${colour}50`, `${colour}00`)),
        Array.from({ length: 22 }, (_, i) => {
            const angle = (i / 22) * 2 * Math.PI,
                far = r * chance.between(0.75, 1);
            const spot = (share, fall) =>
                `${x + Math.cos(angle) * far * share} ${y + Math.sin(angle) * far * share + fall}`;
            const end = spot(1, r * 0.1);
            return [
                line(
                    `M${spot(0.3, 0)}Q${spot(0.7, 0)} ${end}`,
                    i % 2 ? colour : lighter(colour, 0.6),
                    r * 0.03,
                    { opacity: 0.9 },
                ),
                line(`M${end}h.01`, '#fffbe8', r * 0.07),
            ];
        }),
    ];
}

export default function fair() {
    const LAMPS = { matrix: coat(0.98, 0.88, 0.86, 0.02), shade: '#141a4a', depth: 0.55 };
    return [
        land(90, town({ time: 'night', seed: 6 })),
        firework(110, 110, 96, '#ffd02f'),
        firework(300, 50, 50, '#ff86b0'),
        firework(600, 84, 66, '#b5f07a'),
        firework(800, 92, 96, '#7fe0e8'),
        disc(330, 300, 300, halo('#ffd77a70', '#ffd77a00')),
        scene(
            'roller-coaster 830 446 300, ferris-wheel 330 480 370, circus-tent 600 490 220, ~circus-tent 84 490 190 0 190',
            LAMPS,
        ),
        scene('^crescent-moon 560 190 84, ^balloon 690 250 90 0 120', LAMPS),
        hill(table('0 476, 300 482, 600 478, 960 474'), '#d99a6a', '#5a3560', { sun: 420 }),
        scene(
            'carousel-horse 95 616 150, popcorn 235 606 100, ~carousel-horse 400 618 150 0 120, ice-cream 540 614 90, ' +
                'teddy-bear 650 620 120, lollipop 770 614 100, racing-car 885 622 126, ^balloon 190 330 60, ^balloon 745 500 84 0 200, ' +
                '^balloon 715 470 70 0 280',
            LAMPS,
        ),
        garland(table('-10 20, 330 40, 650 16, 970 40')),
    ];
}
