import {
    coat,
    disc,
    down,
    halo,
    line,
    mix,
    path,
    place,
    random,
    rect,
    scene,
    shadowed,
    slant,
    table,
    tonesOf,
    wood,
} from '#workshop';
import { leaves, meadow, mirroredInWater, painted, strokes } from './brushes.mjs';

// A red bridge over a pond of water lilies.
export default function garden() {
    const chance = random(8),
        GREENS = ['#1f5a4a', '#3f8f4a', '#8fc544', '#dfea80'],
        BLOSSOMS = ['#ff9ac0', '#fffbe8', '#ffd02f', '#e8568a', '#b98af0', '#ff8f6b'],
        FAR = { matrix: coat(0.94, 0.95, 0.86, 0.06), light: 0.5, depth: 0.25 },
        NEAR = { shade: '#143a5a', depth: 0.5, edge: 0.5 };
    const woods = (y, size, ...colours) => wood({ colours, y: () => y, size, rows: 3, width: 960 });
    const bush = (x, y, r, ...colours) => leaves(chance, [x, y, r, r * 0.75], 7, ...colours);
    const deck = lift => `M330 ${306 - lift}Q615 ${120 - lift} 900 ${306 - lift}`;
    const post = i => `M${330 + 57 * i} ${306 - 3.72 * i * (10 - i)}v-66`;
    const twig = () => {
        const x = 690 + chance() ** 0.8 * 290,
            leaf = i => `M${x + 400 / (i + 6) + chance() * 10} ${i * 7 - 6}l${chance.between(-6, 5)} 10`;
        return strokes((80 + (x - 690) * chance.between(0.5, 1)) / 7, leaf);
    };
    const pad = (_, i) => {
        const [x, y] = [chance.between(-20, 980), 350 + 290 * (i / 46) ** 1.2],
            tones = tonesOf(mix('#b5d84a', '#2f8f7a', x / 1100 + 0.1), 0.5, 0.25);
        const leaf = path('M0 0L90 -14A100 36 0 1 1 50 -30z', slant(...tones));
        return place({ x, y, scale: y / 500 - 0.55 }, shadowed({ x: 20, y: 30 }, leaf));
    };
    return painted(
        rect(0, 0, 960, 640, 0, '#2f6b6a'),
        mirroredInWater(
            306,
            rect(0, 0, 960, 320, 0, down('#6cbcec', '#fff3cc')),
            disc(210, 60, 280, halo('#fffbe0', '#fff3c000')),
            woods(130, 0.42, '#dcebd0', '#b4d6c0', '#98c6bc'),
            woods(215, 0.55, '#c0dc80', '#74b266', '#3f8560'),
            scene('house-with-garden 205 306 250, ^dove 545 46 84, ^~dove 640 80 56', FAR),
            table('60 262 80, 150 294 44, 268 294 44, 330 270 54, 455 268 56, 610 268 60, 770 262 60').map(
                (spot, i) => bush(...spot, ...GREENS.slice(0, 3), BLOSSOMS[i % 6]),
            ),
            line(deck(-9), '#7a1f2e', 28),
            line(strokes(11, post), '#a82c30', 12),
            table('4 18, 36 7, 66 13').map(([lift, width]) => line(deck(lift), '#dc4630', width)),
            line(deck(9) + deck(38) + deck(70), '#ffb880', 3.5),
            scene('~cat 560 212 92'),
            GREENS.map(green => line(strokes(32, twig), green, 4)),
        ),
        rect(0, 306, 960, 334, 0, down('#0f4a5a00', '#0f3f5ac0')),
        scene('^fish 590 470 84 -20 170, ^~fish 890 430 76 14 170, ^fish 700 530 64 10 190', {
            ...NEAR,
            light: 0.2,
        }),
        Array.from({ length: 46 }, pad),
        scene('^lotus 330 380 56, ^lotus 640 396 64 0 40, ^lotus 120 440 86 0 -30', NEAR),
        scene('^lotus 590 560 120 0 300', NEAR),
        mirroredInWater(446, scene('duck 720 462 84', NEAR)),
        mirroredInWater(500, scene('~swan 400 518 210', NEAR)),
        line('M-10 20Q120 10 230 50T470 30M150 24Q200 90 300 96', '#5a2f3a', 8),
        table('10 16 70, 90 44 54, 160 20 60, 225 56 56, 290 26 50, 318 92 34, 360 50 42, 440 30 40').map(
            spot => bush(...spot, '#c8618e', '#f07aa8', '#ffb8d0', '#fff0f4'),
        ),
        meadow(chance, [650, 690], [60, 120], ...GREENS),
        scene('hyacinth 150 650 170 8 60, hyacinth 60 660 240, tulip 240 660 120', NEAR),
        scene('tulip 720 660 110 4 300, ~tulip 800 650 150 -8 40, hyacinth 900 660 210 0 120', NEAR),
        scene('^butterfly 810 530 100', NEAR),
    );
}
