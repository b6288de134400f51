import {
    across,
    at,
    clipped,
    disc,
    down,
    faded,
    filtered,
    halo,
    lighter,
    line,
    linearAt,
    mix,
    oval,
    path,
    place,
    rect,
    random,
    scene,
    table,
    turnedHue,
} from '#workshop';
import { painted, strokes } from './brushes.mjs';
import { person, rounded, trees } from './motifs.mjs';

const SQUARE = 432;

// Colours from the shade to the light.
const DUSKY = ['#16163e', '#2a2858', '#5a3a6a'],
    AUTUMN = ['#3a1a3a', '#a03a3a', '#f0803a', '#ffd06a'];

// What stands on wet stones or beyond them, down to height `y`; below that they smear its mirror image.
const onWetStones = (y, ...content) => {
    const above = clipped(rect(-100, -100, 1160, y + 100, 0, '#000'), content),
        below = place({ about: [0, y], scale: [1, -1] }, above);
    return [filtered('<feGaussianBlur stdDeviation="0 7"/>', 0.1, faded(0.9, below)), above];
};

const lamp = (x, y, colour, size) =>
    disc(x, y, size * 3.2, halo(`${colour}d0`, `${colour}58 40%`, `${colour}00`)) +
    disc(x, y, size / 2, lighter(colour, 0.8));

// Its lights turn from gold on the left to magenta on the right.
function wheel(x, y, r) {
    const rim = (turn, share = 1) => [x + Math.cos(turn) * r * share, y + Math.sin(turn) * r * share],
        hue = turn => turnedHue('#ffa02a', -45 * (1 + Math.cos(turn)));
    const around = (count, draw) => strokes(count, i => draw((i / count) * 2 * Math.PI + 0.1));
    const lamps = (count, share, size, colour) =>
        around(count, turn => lamp(...rim(turn, share), colour ?? hue(turn), size));
    const spoke = turn => `M${x} ${y}L${rim(turn)}`;
    const cabin = turn =>
        at(
            ...rim(turn),
            rounded('M-15 8L-12 30Q0 35 12 30L15 8z', hue(turn + 2.4)),
            rect(-11, 8, 22, 10, 3, '#fff0b0'),
            line('M-4 8v10M4 8v10', '#8a2a5a', 2),
            rounded('M-18 9Q0 -10 18 9z', hue(turn + 2.4)),
        );
    return [
        disc(x, y, r * 1.7, halo('#ff9a6a90', '#c0508a50 50%', '#c0508a00')),
        line(`M${x - 110} ${SQUARE}L${x} ${y}L${x + 110} ${SQUARE}M${x - 62} ${y + 116}h124`, '#2a2050', 13),
        line(`M${x - 108} ${SQUARE}L${x} ${y}L${x + 108} ${SQUARE}`, '#ffd070', 3.5),
        line(around(16, spoke), '#7a2a6a', 2.5),
        [1, 0.9, 0.42].map(share => disc(x, y, r * share, 'none', { stroke: '#3a2a6a', 'stroke-width': 4 })),
        [0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9].map(share => lamps(16, share, 4.4)),
        lamps(64, 1, 5.4),
        lamps(32, 0.42, 4.4, '#5ad8e8'),
        lamps(10, 0.08, 7, '#ffd87a'),
        around(16, cabin),
    ];
}

// A round tent's roof in stripes, lamps along its edge.
const canopy = (x, y, wide, high, colour) => {
    const edge = i => 100 * Math.sin((i / 12 - 0.5) * Math.PI);
    const stripe = i => {
        const [a, b] = [edge(i), edge(i + 1)],
            cloth = mix(i % 2 ? '#fff0c8' : colour, '#2a1a5a', i / 18);
        return path(`M0 -100Q${a / 2} -30 ${a} 0q${(b - a) / 2} 20 ${b - a} 0Q${b / 2} -30 0 -100z`, cloth);
    };
    return [
        place({ x, y, scale: [wide / 100, high / 100] }, strokes(12, stripe)),
        strokes(13, i => lamp(x + (edge(i) * wide) / 100, y + 2, '#ffd05a', 5)),
    ];
};

const umbrella = (x, y, size, cloth) =>
    place(
        { x, y, scale: size / 100 },
        rounded('M-38 0Q-32 -38 0 -42Q32 -38 38 0Q26 -8 13 0Q0 -9 -13 0Q-26 -8 -38 0z', cloth),
        line('M-35 -8Q-28 -36 0 -39.5Q14 -38 24 -28', '#ffe0b0', 2, { opacity: 0.7 }),
        line('M0 -42Q-14 -28 -13 0M0 -42Q14 -28 13 0M0 -42V-46', '#1a1438', 1.2, { opacity: 0.6 }),
    );

const firework = (x, y, r, colour) => {
    const trail = i => {
        const [dx, dy] = [Math.cos(i / 3.5), Math.sin(i / 3.5)].map(part => part * r * (i % 2 ? 0.72 : 1));
        return `M${x + dx * 0.3} ${y + dy * 0.3}q${dx * 0.4} ${dy * 0.4} ${dx * 0.7} ${dy * 0.7 + r * 0.16}`;
    };
    return [
        disc(x, y, r * 1.2, halo(`${colour}70`, `${colour}00`)),
        line(strokes(22, trail), lighter(colour, 0.5), 3, { 'stroke-dasharray': '5 7' }),
    ];
};

// A fair after the rain: the lights of the great wheel lie on the wet square.
export default function fair() {
    const chance = random(4),
        SKY = linearAt(560, 0, 440, SQUARE, '#10164a', '#32307c 40%', '#8a4488 75%', '#f0845a');
    const shine = ([x, wide, hue]) => {
        const colour = turnedHue('#ffa83a', hue);
        const dab = near => () =>
            `M${x + chance.between(-1, 0.6) * wide * (0.4 + near)} ${SQUARE + 8 + (near + chance.between(-0.15, 0.15)) * 190}h${8 + near * 22}`;
        return [
            rect(x - wide / 2, SQUARE, wide, 208, 0, across(`${colour}00`, `${colour}58`, `${colour}00`)),
            [0.1, 0.35, 0.6, 0.88].map(near =>
                line(strokes(5, dab(near)), lighter(colour, 0.25), 2 + near * 4, { opacity: 0.6 }),
            ),
        ];
    };
    // Slabs that grow towards us.
    const row = i => SQUARE + 6 + 216 * (i / 11) ** 1.7,
        edge = i => `M0 ${row(i)}H960`;
    const joint = i => {
        const up = Math.floor(i / 25),
            across = y => `${420 + ((i % 25) - 12 + (up % 2) / 2) * 0.64 * (y - SQUARE + 40)} ${y}`;
        return `M${across(row(up))}L${across(row(up + 1))}`;
    };
    const toy = ([x, y, hue]) =>
        line(`M${x} ${y}Q${x} 480 656 508`, '#ffe0c0', 1) +
        oval(x, y, 15, 18, halo('#fff4d8', turnedHue('#f0404a', hue)));
    const stroller = ([x, foot, size, hue]) =>
        onWetStones(
            foot - 2,
            person(x, foot, size * 0.74, turnedHue('#6a4a7a', hue), { flare: 3 }),
            umbrella(x, foot - size * 0.64, size, turnedHue('#f05a4a', hue)),
        );
    return painted(
        rect(0, 0, 960, 660, 0, '#1a1848'),
        onWetStones(
            SQUARE,
            rect(0, 0, 960, SQUARE, 0, SKY),
            firework(700, 96, 92, '#ffb83a'),
            firework(830, 190, 50, '#5ad8e8'),
            firework(112, 96, 72, '#ff6a9a'),
            trees(chance, DUSKY, '180 434 70 46, 560 432 80 60, 640 436 60 80, 930 430 110 130'),
            wheel(380, 225, 190),
            disc(770, 380, 200, halo('#ffb05aa0', '#ffb05a00')),
            rect(668, 330, 204, 100, 0, across('#8a3a4a', '#ffc86a 40%', '#f08a4a 60%', '#5a2450')),
            scene('^carousel-horse 706 388 70, ^carousel-horse 832 392 66, ^carousel-horse 768 396 78'),
            rounded('M262 420H498V440H262zM658 424H882V440H658z', '#c85a5a'),
            canopy(770, 334, 126, 90, '#e8384a'),
            rounded('M-40 360H150L160 440H-40z', '#2a8a9a'),
            path('M60 362Q58 400 34 440H104Q78 400 76 362z', '#ffc070'),
            canopy(60, 362, 120, 130, '#2aa0b4'),
        ),
        rect(0, SQUARE, 960, 230, 0, down('#1a184800', '#14103c80')),
        line(strokes(11, edge) + strokes(275, joint), '#0e0c30', 2.4, { opacity: 0.6 }),
        table('68 60 0, 150 50 150, 250 60 10, 400 90 -30, 530 60 -80, 740 90 0, 890 60 10').map(shine),
        table('500 462 62 200, 170 478 84 270, 850 476 80 50').map(stroller),
        onWetStones(
            558,
            table('632 394 0, 663 383 50, 609 414 200, 684 409 300, 645 420 160, 666 433 0').map(toy),
            person(640, 560, 96, '#2f7a8a', { hair: '#a8502a' }),
            person(606, 560, 60, '#f0b02a', { flare: 5, fall: 5 }),
        ),
        onWetStones(
            612,
            person(325, 614, 145, '#d8503a', { hair: '#8a3a20', flare: 6, fall: 4 }),
            person(277, 614, 155, '#34509a', { arms: 'M-10.5 -52Q-14 -42 -12 -31M9 -52Q20 -41 32 -43' }),
            umbrella(300, 480, 210, '#dc2a3a'),
        ),
        line('M890 640V150', '#14122e', 13),
        line('M886 640V150', '#d8904a', 2.5),
        disc(890, 118, 150, halo('#ffe09ac0', '#ffb04a50 35%', '#ffb04a00')),
        path('M868 96H912L904 146H876z', '#ffe6a0'),
        line('M882 96L885 146M898 96L895 146', '#8a5a3a', 2.5),
        path('M860 98Q890 66 920 98z', '#1a1638'),
        trees(chance, AUTUMN, '960 30 90 60, 850 14 70 34, 770 10 50 22, 950 110 36 40'),
    );
}
