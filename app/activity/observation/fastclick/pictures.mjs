// Six flowers from the front, 256 x 256, lit evenly, and the bed where they come up, with dew on it.

import {
    blurred,
    darker,
    disc,
    halo,
    lighter,
    line,
    mix,
    path,
    picture,
    place,
    radialAt,
    random,
    series,
    shadowed,
    fullRect,
    wideBackground,
    wideGlow,
} from '#workshop';

const petal = (length, width, tip) =>
    `M0 0C${-width} ${-length * 0.35} ${-width * tip} ${-length} 0 ${-length}C${width * tip} ${-length} ${width} ${-length * 0.35} 0 0z`;

const dewdrop = (x, y, r) => [
    disc(x + r * 0.2, y + r * 0.35, r, '#0b2438', { opacity: 0.16 }),
    disc(x, y, r, halo('#ffffff30', '#ffffff50 70%', '#ffffffb0')),
    disc(x - r * 0.3, y - r * 0.35, r * 0.28, '#ffffff'),
];

function flower({ petals, colour, heart, width, tip = 1.1, rows = 1 }) {
    const row = (count, length, turn, tone) =>
        Array.from({ length: count }, (_, i) =>
            place(
                { turn: turn + (i * 360) / count },
                path(
                    petal(length, width * (length / 118), tip),
                    radialAt(0, 0, length, darker(tone, 0.3), `${tone} 48%`, lighter(tone, 0.42)),
                    { stroke: darker(tone, 0.22), 'stroke-width': 1.6, 'stroke-opacity': 0.5 },
                ),
                path(`M0 ${-length * 0.3}V${-length * 0.74}`, 'none', {
                    stroke: darker(tone, 0.2),
                    'stroke-width': 2.4,
                    'stroke-linecap': 'round',
                    opacity: 0.4,
                }),
            ),
        );
    return picture(
        256,
        256,
        place({ x: 128, y: 128 }, [
            shadowed(
                { x: 2, y: 4, blur: 3, alpha: 0.35 },
                row(petals, 118, 0, darker(colour, rows > 1 ? 0.12 : 0)),
                rows > 1 ? row(petals, 92, 180 / petals, colour) : '',
            ),
            disc(0, 0, 31, darker(heart, 0.35)),
            disc(0, 0, 29, radialAt(0, 0, 29, lighter(heart, 0.4), heart)),
            Array.from({ length: 22 }, (_, i) => {
                const turn = i * 2.4,
                    distance = 5.2 * Math.sqrt(i);
                return disc(Math.cos(turn) * distance, Math.sin(turn) * distance, 2.4, darker(heart, 0.28), {
                    opacity: 0.75,
                });
            }),
            dewdrop(-46, -30, 8),
            dewdrop(40, 46, 6),
        ]),
    );
}

const FLOWERS = [
    { petals: 5, colour: '#f0397c', heart: '#ffd02f', width: 72, tip: 1.15 },
    { petals: 12, colour: '#fff6e2', heart: '#f9b21a', width: 44, tip: 0.9 },
    { petals: 8, colour: '#ff8a3c', heart: '#7c3a1c', width: 62, rows: 2 },
    { petals: 6, colour: '#a274e8', heart: '#ffe27a', width: 82, tip: 0.7 },
    { petals: 14, colour: '#ffcf2b', heart: '#6b3d1e', width: 40, tip: 0.5, rows: 2 },
    { petals: 5, colour: '#4fa3ef', heart: '#fff3a0', width: 70, tip: 1.3 },
];

// A random x beside the stage, where long phones show more of the bed.
const xBesideStage = (chance, minDistance) =>
    chance() < 0.5 ? -minDistance - chance.between(0, 200) : 1280 + minDistance + chance.between(0, 200);

const dew = () => {
    const chance = random(14);
    const drops = (count, pickX) =>
        Array.from({ length: count }, () => dewdrop(pickX(), chance.between(0, 960), chance.between(3, 8)));
    return [drops(90, () => chance.between(0, 1280)), drops(24, () => xBesideStage(chance, 6))];
};

// Overlapping dark leaves, brighter and larger towards the sides, so that the flowers in the middle stand out.
function leaves() {
    const leaf = (chance, nearness, x) => {
        const y = chance.between(-30, 990),
            fromMiddle = Math.min(1, Math.hypot((x - 640) / 700, (y - 480) / 560)),
            sun = 1 - Math.min(1, Math.hypot(x - 330, y - 260) / 900),
            length = chance.between(90, 150) * (0.8 + 0.4 * fromMiddle);
        const tone = mix('#06401c', '#3fb020', nearness * (0.25 + 0.35 * fromMiddle) + 0.45 * sun * chance());
        return place(
            { x, y, turn: chance.between(0, 360) },
            path(
                petal(length, length * 0.42, 0.6),
                radialAt(0, -length * 0.4, length * 0.7, lighter(tone, 0.1), darker(tone, 0.22)),
            ),
            line(`M0 -8Q${length * 0.03} ${-length * 0.5} 0 ${-length * 0.88}`, lighter(tone, 0.28), 2, {
                opacity: 0.5,
            }),
        );
    };
    const [chance, chanceBeside] = [random(31), random(7)];
    return Array.from({ length: 420 }, (_, i) => [
        leaf(chance, i / 420, chance.between(-30, 1310)),
        i % 3 ? '' : leaf(chanceBeside, i / 420, xBesideStage(chanceBeside, 30)),
    ]);
}

const wing = side => {
    const forewing = 'M10 6C22 40 46 86 62 96C40 104 -4 96 -14 62C-18 40 -6 16 10 6z',
        hindwing = 'M2 8C-14 22 -52 34 -62 56C-66 78 -40 92 -18 82C2 72 8 34 2 8z',
        spots = (...places) => places.map(([x, y, r]) => disc(x, y, r, '#fffbe8'));
    return place(
        { scale: [1, side] },
        [hindwing, forewing].map(shape => [
            path(shape, radialAt(0, 10, 92, '#fff07a', '#ffb02a 45%', '#ff701a 88%')),
            line(shape, '#2a1226', 8),
        ]),
        line('M8 14L28 84M6 18L6 86M2 16L-36 78M0 14L-52 56', '#2a1226', 3.4),
        spots([47, 88, 3.6], [33, 93, 3.2], [17, 92, 3], [-56, 70, 3.4], [-44, 82, 3.2], [-29, 85, 3]),
    );
};
// A butterfly from above, its head to the right, around (0, 0): 130 long and 200 wide.
const butterfly = [
    shadowed({ x: 12, y: 18, blur: 8, alpha: 0.6 }, wing(-1), wing(1)),
    line('M30 -3Q48 -8 60 -22M30 3Q48 8 60 22', '#2a1226', 3.4),
    line('M-34 0H10', '#3a1a30', 11),
    line('M8 0H24', '#5a2c3c', 17),
    line('M-30 -3H22', '#f0a878', 3, { opacity: 0.7 }),
];

export const FastClickAssets = {
    FastClick_bg: {
        ...wideBackground(
            fullRect('#06401c'),
            blurred(1.1, leaves()),
            wideGlow(360, 250, 640, '#eaf25a', 0.55),
            dew(),
            place({ x: -70, y: 500, turn: -6, scale: 0.92 }, butterfly), // where no flower comes up
        ),
        density: 0.85,
    },
    ...series('flower', FLOWERS, flower, 0),
};
