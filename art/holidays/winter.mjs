import { coat, disc, line, mountains, random, scene, table } from '#workshop';
import { land, hill } from './brushes.mjs';

function snowfall() {
    const chance = random(7);
    return Array.from({ length: 120 }, () =>
        disc(chance.between(0, 960), chance.between(0, 640), chance.between(1.2, 3.6), '#ffffff', {
            opacity: 0.85,
        }),
    );
}

export default function winter() {
    const SNOW = { matrix: coat(0.98, 0.99, 1.06, 0), shade: '#2f4f96' },
        FAR = { matrix: coat(0.88, 0.93, 1, 0.06), shade: '#2f4f96' };
    return [
        land(120, mountains({ snow: 1, seed: 5 })),
        line('M-10 4L970 92', '#5f7290', 2.5),
        scene(
            '^small-airplane 90 92 110, ^snowflake 250 90 64, ^eagle 400 100 110, ^mountain-cableway 720 124 160, ^parachute 555 100 92, ' +
                '^snowflake 890 150 60',
            FAR,
        ),
        hill(table('0 376, 240 350, 500 386, 760 350, 960 376'), '#f4f8ff', '#b4c8ec'),
        scene(
            'church 84 400 150, evergreen-tree 172 396 100, house 262 394 130, houses 420 410 140, ~evergreen-tree 520 404 110, ' +
                'castle 626 398 150, evergreen-tree 750 390 130, house 872 402 140 0 160',
            FAR,
        ),
        hill(table('0 500, 260 470, 500 510, 740 474, 960 510'), '#ffffff', '#a9c0ea'),
        scene(
            'snowman-without-snow 78 616 150, deer 232 606 140, christmas-tree 400 626 190, sled 550 616 120, skier 690 606 136, ' +
                'penguin 800 620 90, rabbit 900 624 104',
            SNOW,
        ),
        snowfall(),
    ];
}
