import {
    blurred,
    cloud,
    coat,
    disc,
    field,
    halo,
    hotAirBalloon,
    linearAt,
    picture,
    radialAt,
    random,
    rect,
    scene,
    shadowed,
    whole,
} from '#workshop';
import { land } from './brushes.mjs';

// Over a whole picture: warm from the upper left, shade below on the right.
const glow = (warm, cool) => [
    rect(0, 0, 960, 640, 0, radialAt(220, 60, 700, `${warm}40`, `${warm}00`)),
    rect(0, 0, 960, 640, 0, linearAt(300, 200, 960, 640, `${cool}00`, `${cool}58`)),
];

export default function sunflowers() {
    const chance = random(4),
        FAR = { matrix: coat(1.02, 0.92, 0.78, 0.06), shade: '#5a3a5a', edge: 0.5 },
        NEAR = { matrix: coat(1.06, 0.96, 0.82, 0), shade: '#5a2a3a', depth: 0.45, edge: 0.45 };
    const row = (y, size, step) =>
        scene(
            Array.from({ length: Math.ceil(1000 / step) }, (_, i) => {
                const [foot, high] = [y + chance.between(-8, 8), size * chance.between(0.86, 1.14)];
                return `${chance() < 0.5 ? '~' : ''}sunflower ${(i + 0.4) * step} ${foot} ${high}`;
            }).join(),
            NEAR,
        );
    const guests = text => shadowed({ x: 6, y: 9, blur: 10, alpha: 0.45 }, scene(text, NEAR));
    return [
        land(80, field({ crop: '#ecbc2c', clouds: false })),
        disc(250, 120, 62, '#fffbe0'),
        disc(250, 120, 260, halo('#fff0b0c0', '#fff0b000')),
        blurred(1.5, cloud(690, 60, 0.7, 0.8), cloud(-30, 60, 0.6, 0.7)),
        scene(
            '~deciduous-tree 60 340 240, church 220 330 210, deciduous-tree 330 336 180, house-with-garden 450 346 250, ' +
                'deciduous-tree 600 340 200, hut 730 340 210, ~evergreen-tree 880 340 250',
            FAR,
        ),
        hotAirBalloon({
            x: 610,
            y: 120,
            size: 170,
            envelope: 'spiral',
            colours: ['#f1693c', '#ffd02f', '#fffbe8', '#e23a5a'],
        }),
        hotAirBalloon({ x: 420, y: 66, size: 84, envelope: 'stripes', colours: ['#27b3ad', '#fffbe8'] }),
        scene('^~eagle 860 80 130, ^dove 90 70 110', FAR),
        row(430, 150, 84),
        guests('horse 170 500 280, ~tractor 810 480 250, cow 500 500 260'),
        row(570, 180, 130),
        guests('rooster 90 640 190, ~pig 300 650 180, ewe 680 650 190, ~goose 880 645 180, duck 490 645 130'),
        glow('#ffe27a', '#5a2a3a'),
    ];
}
