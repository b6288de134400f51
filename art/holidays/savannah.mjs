import {
    blurred,
    coat,
    crown,
    disc,
    down,
    halo,
    line,
    linearAt,
    oval,
    path,
    random,
    rect,
    scene,
    table,
} from '#workshop';
import { leaves, meadow, mirroredInWater, painted, strokes, sunlit } from './brushes.mjs';

// Elephants come to the water at sunset.
export default function savannah() {
    const chance = random(5),
        LOW_SUN = { matrix: coat(1.04, 0.84, 0.74, 0), shade: '#3a1450', depth: 0.6, edge: 0.5 },
        FAR = { matrix: coat(0.8, 0.55, 0.5, 0.16), shade: '#6a2f6a', light: 0.6 };
    const stem = (x, foot, size) => to => `M${x} ${foot}q0 ${-size * 0.5} ${size * to} ${-size * 0.86}`;
    const acacia = (x, foot, size, ...colours) => [
        line([-0.34, -0.08, 0.22, 0.42].map(stem(x, foot, size)).join(''), '#4a2038', size * 0.035),
        table('-0.3 0.84 0.3, 0.34 0.88 0.3, 0 0.97 0.4').map(([dx, up, r]) => {
            const crown = [x + dx * size, foot - up * size, r * size, r * size * 0.26];
            return leaves(chance, crown, 3 + size * 0.01, ...colours);
        }),
    ];
    const glint = () => {
        const far = chance() ** 1.5;
        return `M${230 + chance.between(-70, 50) * (0.5 + far)} ${474 + far * 150}h${10 + far * 40}`;
    };
    return painted(
        rect(0, 0, 960, 640, 0, '#7a3a6a'),
        mirroredInWater(
            470,
            rect(0, 0, 960, 310, 0, down('#4a3a86', '#a8508a 34%', '#f0785a 65%', '#ffd080')),
            disc(230, 230, 280, halo('#fff0b0d0', '#ffd07a60 40%', '#ffb05a00')),
            table('120 40 200, 420 76 240, 700 40 210, 900 110 160, 60 120 150, 330 160 130').map(
                ([x, y, r]) => blurred(2, oval(x, y, r, r * 0.07, down('#a8508a 20%', '#ffc88a 70%'))),
            ),
            disc(230, 230, 62, '#fffbe0'),
            scene(
                '^~eagle 90 84 170, ^dove 250 56 60, ^dove 320 96 52, ^dove 384 60 46, ^dove 440 100 40',
                FAR,
            ),
            path('M430 310L606 158Q650 130 694 156L880 310z', linearAt(480, 0, 860, 0, '#b8709a', '#5f4488')),
            path('M570 189L606 158Q650 130 694 156L734 189L700 180L680 206L655 184L630 204z', '#ffe3d8'),
            rect(0, 300, 960, 180, 0, down('#f5b85a', '#9a4a3a')),
            acacia(90, 312, 120, '#7a4a4a', '#a8704a', '#e0a050'),
            acacia(330, 308, 70, '#9a6a5a', '#d0944f'),
            scene('giraffe 390 330 90, ~giraffe 310 322 70, ox 150 320 40, ox 190 324 44', FAR),
            meadow(chance, [308, 470], [7, 34], '#b8603a', '#f5c06a', '#d98a3f', '#8a4238'),
            sunlit('~zebra 70 424 150, zebra 200 440 160, giraffe 815 446 290', LOW_SUN),
            sunlit('elephant 530 486 360, elephant 700 484 160', LOW_SUN),
        ),
        rect(0, 470, 960, 170, 0, down('#5a2a6a00', '#2a1450b0')),
        line(strokes(90, glint), '#ffd890', 3, { opacity: 0.8 }),
        acacia(930, 640, 640, '#2f2a3a', '#5a4a3a', '#a8803f', '#e8b860'),
        mirroredInWater(570, scene('~flamingo 240 590 150, hippopotamus 620 610 200', LOW_SUN)),
        mirroredInWater(600, scene('flamingo 120 625 190, flamingo 350 640 210', LOW_SUN)),
        sunlit('~turtle 840 610 130', LOW_SUN),
        meadow(chance, [650, 700], [60, 120], '#3a1a3a', '#6a2f3a', '#b8603a'),
    );
}
