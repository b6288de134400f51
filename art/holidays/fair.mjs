import { at, disc, down, faded, halo, lighter, line, path, rect, scene, table, turnedHue } from '#workshop';
import {
    copies,
    dabsOver,
    mirroredOnWetStones,
    painted,
    painter,
    shadesOf,
    sky,
    strokes,
} from './brushes.mjs';
import { LEFT_ARM, RIGHT_ARM, person } from './motifs.mjs';

const SQUARE_Y = 432,
    SKY = '#161c58 #2a2c80 #4a3a94 #7a4a9c #a8508c #d8607c #f48a5a';

const boothLight = along => 0.95 - Math.abs(along - 0.4) * 1.5;

const paint = painter({
    dusky: '#16163e #2a2858 #5a3a6a',
    autumn: ['#3a1a3a #a03a3a #f0803a #ffd06a', { size: 8 }],
    booth: ['#5a2450 #8a3a4a #f08a4a #ffc86a', { size: 14, light: boothLight }],
});

const lamp = (x, y, colour, size) =>
    disc(x, y, size * 3.2, halo(`${colour}d0`, `${colour}58 40%`, `${colour}00`)) +
    disc(x, y, size / 2, lighter(colour, 0.8));

// The Ferris wheel, its lights gold on the left and magenta on the right.
function ferrisWheel(x, y, r) {
    const pointAt = (turn, share = 1) => [x + Math.cos(turn) * r * share, y + Math.sin(turn) * r * share],
        colourAt = turn => turnedHue('#ffa02a', -45 * (1 + Math.cos(turn)));
    const around = (count, draw) => strokes(count, i => draw((i / count) * 2 * Math.PI + 0.1));
    const lamps = (count, share, size, colour) =>
        around(count, turn => lamp(...pointAt(turn, share), colour ?? colourAt(turn), size));
    const spokes = around(16, turn => `M${x} ${y}L${pointAt(turn)}`);
    const cabin = turn =>
        at(
            ...pointAt(turn),
            paint(`
                body ${colourAt(turn + 2.4)} -15 8, -15 8, 15 8, 15 8, 12 30, 0 33, -12 30; -18 9, -18 9, 0 -2, 18 9, 18 9
            `),
            rect(-11, 9, 22, 10, 3, '#fff0b0'),
            line('M-4 9v10M4 9v10', '#8a2a5a', 2),
        );
    return [
        disc(x, y, r * 1.7, halo('#ff9a6a90', '#c0508a50 50%', '#c0508a00')),
        paint(`
            limb dusky ${x} ${y} 6, ${x - 110} ${SQUARE_Y} 8; ${x} ${y} 6, ${x + 110} ${SQUARE_Y} 8;
                ${x - 62} ${y + 116} 5, ${x + 62} ${y + 116} 5
        `),
        line(`M${x - 108} ${SQUARE_Y}L${x} ${y}L${x + 108} ${SQUARE_Y}`, '#ffd070', 3),
        line(spokes, '#7a2a6a', 2.5),
        [1, 0.9, 0.42].map(share => disc(x, y, r * share, 'none', { stroke: '#3a2a6a', 'stroke-width': 4 })),
        [0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9].map(share => lamps(16, share, 4.4)),
        lamps(64, 1, 5.4),
        lamps(32, 0.42, 4.4, '#5ad8e8'),
        lamps(10, 0.08, 7, '#ffd87a'),
        around(16, cabin),
    ];
}

// The striped roof of a round tent, with lamps along its edge.
function canopy([x, y, width, height], colour) {
    const edgeX = i => x + width * Math.sin((i / 12 - 0.5) * Math.PI);
    const stripe = (_, i) => {
        const cloth = i % 2 ? '#4a2a68 #a8788a #f4dcb8 #fff4d0' : shadesOf(colour),
            light = (down, across) => 1.05 - (i + across) / 16;
        return painter({ cloth: [cloth, { size: 11, light }] })(
            `wall cloth ${x} ${y - height}, ${edgeX(i)} ${y}, ${edgeX(i + 1)} ${y}, ${x} ${y - height}`,
        );
    };
    return [Array.from({ length: 12 }, stripe), strokes(13, i => lamp(edgeX(i), y + 2, '#ffd05a', 5))];
}

const umbrella = colour => [
    paint(`
        body ${colour} -38 0, -38 0, -33 -20, -19 -36, 0 -42, 19 -36, 33 -20, 38 0, 38 0, 26 -5, 13 0, 13 0, 0 -6, -13 0,
            -13 0, -26 -5
    `),
    line('M0 -42Q-14 -28 -13 0M0 -42Q14 -28 13 0M0 -42V-46', '#1a1438', 1.2, { opacity: 0.5 }),
];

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

// A paving slab of the square; those nearer to us are larger.
const slab = i => {
    const [row, column] = [Math.floor(i / 48), (i % 48) - 24 + (Math.floor(i / 48) % 2) / 2],
        [top, bottom] = [row, row + 1].map(edge => SQUARE_Y + 4 + 216 * (edge / 9) ** 1.7),
        corner = (x, y) => `${420 + x * 0.44 * (y - SQUARE_Y + 40)} ${y}`;
    return `M${corner(column, top)}L${corner(column + 1, top)}L${corner(column + 1, bottom)}L${corner(column, bottom)}z`;
};

// The reflection of a light on the slabs.
const shine = ([x, width, hue]) => {
    const colour = turnedHue('#ffa83a', hue),
        box = `${x - width / 2} ${SQUARE_Y + 6} ${width} 200`,
        styleAt = (_, y, chance) => [0, chance(), (y - 380) / 140];
    return dabsOver(box, 26, [26, 4], `${colour} ${lighter(colour, 0.5)}`, styleAt);
};

const toyBalloon = ([x, y, hue]) => [
    line(`M${x} ${y}Q${x} 480 658 512`, '#ffe0c0', 1),
    paint(`ball ${turnedHue('#f0404a', hue)} ${x} ${y} 15 18`),
];

const personWithUmbrella = ([x, foot, size, hue]) =>
    mirroredOnWetStones(
        foot - 2,
        person([x, foot, size * 0.74], shadesOf(turnedHue('#8a5a9a', hue)), { skirt: 15 }),
        copies(`${x} ${foot - size * 0.6} ${size / 100}`, umbrella(turnedHue('#f05a4a', hue))),
    );

// A fair after the rain: the lights of the Ferris wheel are reflected in the wet square.
export default function fair() {
    const everyFifthSlab = strokes(86, i => slab(i * 5));
    return painted(
        rect(0, 0, 960, 660, 0, '#1a1848'),
        mirroredOnWetStones(
            SQUARE_Y,
            sky(SQUARE_Y, [300, 470, 0], SKY),
            firework(700, 96, 92, '#ffb83a'),
            firework(830, 190, 50, '#5ad8e8'),
            firework(112, 96, 72, '#ff6a9a'),
            firework(590, 50, 40, '#a8f08a'),
            paint('heap dusky 180 434 70 46, 560 432 80 60, 640 436 60 80, 930 430 110 130'),
            ferrisWheel(380, 225, 190),
            disc(770, 380, 200, halo('#ffb05aa0', '#ffb05a00')),
            paint('board booth 668 330 204 100'),
            scene('^carousel-horse 706 388 70, ^carousel-horse 832 392 66, ^carousel-horse 768 396 78'),
            paint(`
                board #c85a5a 262 420 236 22, 658 424 224 18
                wall #2a8a9a -40 360, 150 360, 160 442, -40 442
            `),
            path('M60 362Q58 400 34 440H104Q78 400 76 362z', '#ffc070'),
            canopy([770, 334, 126, 90], '#e8384a'),
            canopy([60, 362, 120, 130], '#2aa0b4'),
        ),
        rect(0, SQUARE_Y, 960, 230, 0, down('#1a184800', '#14103c80')),
        path(everyFifthSlab, '#ffe0b024'),
        line(strokes(432, slab), '#0e0c30', 1.6, { opacity: 0.55 }),
        faded(
            0.6,
            table('68 60 0, 150 50 150, 250 60 10, 400 90 -30, 530 60 -80, 740 90 0, 890 60 10').map(shine),
        ),
        table('500 462 62 200, 170 478 84 270, 850 476 80 50').map(personWithUmbrella),
        mirroredOnWetStones(
            558,
            table('632 394 0, 663 383 50, 609 414 200, 684 409 300, 645 420 160, 666 433 0').map(toyBalloon),
            person([640, 560, 100], shadesOf('#2f7a8a'), {
                arms: '-11 -72 4, -17 -56 3.6, -24 -40 3; 11 -72 4, 19 -62 3.4, 18 -50 3',
            }),
            person([606, 560, 62], shadesOf('#f0b02a'), {
                skirt: 18,
                arms: `${LEFT_ARM}; 11 -72 4, 18 -68 3.4, 23 -66 3`,
            }),
        ),
        mirroredOnWetStones(
            612,
            person([328, 614, 150], shadesOf('#d8503a'), {
                skirt: 18,
                hair: '#4a1a20 #8a3a20 #e08a48',
                arms: RIGHT_ARM,
            }),
            person([276, 614, 160], shadesOf('#34509a'), {
                arms: `${LEFT_ARM}; 11 -71 4, 26 -60 3.6, 42 -56 3`,
            }),
            copies('302 474 2.16', umbrella('#dc2a3a')),
        ),
        paint('limb dusky 890 660 7, 890 150 6'),
        line('M885 640V150', '#d8904a', 2.5),
        disc(890, 118, 150, halo('#ffe09ac0', '#ffb04a50 35%', '#ffb04a00')),
        path('M868 96H912L904 146H876z', '#ffe6a0'),
        line('M882 96L885 146M898 96L895 146', '#8a5a3a', 2.5),
        path('M860 98Q890 66 920 98z', '#1a1638'),
        paint('heap autumn 960 30 90 60, 850 14 70 34, 770 10 50 22, 950 110 36 40'),
    );
}
