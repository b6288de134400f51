import {
    blurred,
    cloud,
    coat,
    down,
    hotAirBalloon,
    line,
    random,
    rect,
    scene,
    table,
    valley,
} from '#workshop';
import { land, hill } from './brushes.mjs';

function grass(from, colour) {
    const chance = random(4);
    const tufts = Array.from({ length: 90 }, () => {
        const [x, y] = [chance.between(0, 960), chance.between(from, 636)];
        return `M${x} ${y}q1 -7 -3 -11M${x + 2} ${y}q1 -8 4 -11`;
    });
    return line(tufts.join(''), colour, 2, { opacity: 0.4 });
}

export default function balloons() {
    const LOW_SUN = { matrix: coat(1.08, 0.93, 0.78, 0), shade: '#4a2f6a', depth: 0.5, light: 0.9 },
        FAR = { matrix: coat(0.94, 0.78, 0.7, 0.08), shade: '#4a2f6a', light: 0.9 };
    const fly = (envelope, x, y, size, ...colours) => hotAirBalloon({ x, y, size, envelope, colours });
    return [
        land(70, valley({ time: 'dusk', seed: 3, clouds: false })),
        rect(0, 0, 960, 420, 0, down('#f0705c98', '#f69a7870 55%', '#f6a07a00')),
        blurred(2, cloud(520, 40, 0.8, 0.5), cloud(20, 150, 0.5, 0.5)),
        fly('stripes', 243, 272, 56, '#f6e3d0', '#c46a86'),
        fly('belt', 560, 262, 62, '#7d6bb0', '#f6c987', '#fffbe8'),
        fly('rings', 690, 312, 40, '#f4b58a', '#fffbe8'),
        fly('zigzag', 238, 62, 84, '#8a5bb0', '#ffd9a0'),
        fly('spiral', 898, 322, 74, '#fffbe8', '#e2693f'),
        fly('stripes', 95, 150, 150, '#27b3ad', '#fffbe8'),
        fly('rings', 590, 92, 104, '#7fae3a', '#fff3c0', '#3f8f5c'),
        fly('spiral', 395, 145, 196, '#f1693c', '#ffd02f', '#fffbe8', '#e23a5a'),
        fly('zigzag', 775, 150, 172, '#2f6fd0', '#fffbe8', '#ffd02f'),
        fly('belt', 915, 75, 92, '#e0458a', '#fffbe8', '#ffd02f'),
        hill(table('0 428, 250 462, 470 432, 720 470, 960 420'), '#f4bd6a', '#b9704a', {
            rows: 12,
            sun: 380,
        }),
        scene(
            '~deciduous-tree 165 462 84, church 90 466 116, houses 235 476 96, evergreen-tree 365 462 84, evergreen-tree 415 466 66, ' +
                'hut 520 464 70, evergreen-tree 585 474 92, house-with-garden 715 486 112, ~deciduous-tree 800 480 92, castle 890 462 120',
            FAR,
        ),
        hill(table('0 520, 220 498, 480 540, 740 502, 960 532'), '#c9c552', '#5f7a34', { sun: 360 }),
        grass(545, '#3f5a2a'),
        scene(
            'cow 82 606 118, ewe 238 590 84, horse 400 612 128, tractor 565 620 126, ~goat 722 602 94, dog 878 622 100',
            LOW_SUN,
        ),
    ];
}
