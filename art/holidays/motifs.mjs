// Motifs that several pictures show: people, houses, balloons, birds, leaves and flowers.

import { clipped, disc, halo, line, linearAt, oval, path, place, random, table } from '#workshop';
import { copies, dabs, lightOn, painter, shadesOf, strokes, tone } from './brushes.mjs';

export const STRAW = '#8a5a34 #d8a050 #f8d484 #fff4c8',
    WICKER = '#4a2430 #8a4f34 #c88a48 #f0c478 #fff0c0';

// Arms of a person() that hang down.
export const LEFT_ARM = '-11 -72 4, -17 -56 3.6, -16 -42 3',
    RIGHT_ARM = '11 -72 4, 17 -56 3.6, 16 -42 3';

// Somebody who stands at (x, y), seen from behind. Arms and legs go along points 'x y half-width'.
export function person([x, y, height], coat, options = {}) {
    const {
        hair = '#2a1420 #5a3030 #b87850',
        hat,
        scarf,
        skirt = 12,
        arms = `${LEFT_ARM}; ${RIGHT_ARM}`,
        legs = '-5 -30 4, -5 -2 3; 5 -30 4, 5 -2 3',
    } = options;
    const paint = painter({
            coat,
            hair,
            hat,
            scarf,
            skin: '#7a4440 #d89878 #ffd8b0',
            trousers: '#100c28 #2a2448 #6a5a78',
        }),
        hands = arms.split(';').map(arm => table(arm).at(-1).slice(0, 2).join(' '));
    return place(
        { x, y, scale: height / 100 },
        paint(`
            limb trousers ${legs}
            ball skin ${hands.join(' 3.4 4, ')} 3.4 4
            limb coat ${arms}
            body coat -13 -76, 0 -80, 13 -76, 10 -56, ${skirt} -24, 0 -20, ${-skirt} -24, -10 -56
            ball skin 0 -82 4 5
            ball hair 0 -91 7.5 9
        `),
        scarf ? paint('limb scarf -9 -79 3, 0 -76 3.4, 10 -79 3; 8 -78 3, 20 -72 3, 30 -75 2.4') : '',
        hat ? paint('ball hat 0 -95 14 4, 0 -99 8 6') : '',
    );
}

// Houses, each as 'x foot width height': a gable that faces us and a side in the shade.
export const houses = (spots, wall, roof) =>
    table(spots).map(([x, foot, width, height]) => {
        const paint = painter({ wall, roof, shade: [wall, { marks: () => -0.4 }] }),
            [middle, right, eaves, ridge] = [
                x + width * 0.6,
                x + width * 1.1,
                foot - height,
                foot - height - width / 2,
            ];
        const pane = i =>
            `M${x + width * [0.1, 0.36, 0.7, 0.9][i]} ${foot - height * 0.75}h${width * 0.12}v${height * 0.3}h${-width * 0.12}z`;
        return [
            paint(`
                block wall ${x} ${foot}, ${x} ${eaves}, ${x + width * 0.3} ${ridge}, ${middle} ${eaves}, ${middle} ${foot}
                block shade ${middle} ${foot}, ${middle} ${eaves}, ${right} ${eaves}, ${right} ${foot}
                block roof ${x + width * 0.28} ${ridge - 3}, ${x + width * 0.66} ${eaves + 3}, ${right + 3} ${eaves + 3},
                    ${x + width * 0.8} ${ridge - 3}
            `),
            line(`M${x - 3} ${eaves + 4}L${x + width * 0.3} ${ridge - 2}`, '#ffdca0', 3),
            path(strokes(4, pane), '#2a3a5a'),
        ];
    });

const GORE_COUNT = 12,
    RING_COUNT = 10,
    WAVING_ARMS = '-11 -72 4, -17 -50 3; 11 -72 4, 22 -84 3.4, 26 -100 3';

// The upper left corner of a field of a balloon's envelope, in the upright strip `gore` and the row `ring`. The
// envelope is a ball at the top and a cone at the bottom. It is seen from below, so its rings are curved.
function seamPoint(gore, ring) {
    const angle = Math.min(1, ring / 8.2) * 2.18,
        straight = Math.max(0, (ring - 8.2) / 1.8),
        r = 50 * Math.sin(angle) * (1 - straight) + 9 * straight,
        side = Math.sin((gore / GORE_COUNT - 0.5) * Math.PI);
    return `${r * side} ${-50 * Math.cos(angle) * (1 - straight) + 72 * straight - r * 0.14 * (1 - side ** 2)}`;
}

// Patterns of a balloon's envelope. Each returns the index of a field's colour: `gore` is the field's upright strip,
// counted from the left, and `ring` its row, counted from the top.
export const ENVELOPE_PATTERNS = {
    stripes: gore => gore,
    rings: (gore, ring) => ring,
    spiral: (gore, ring) => gore + ring,
    belt: (gore, ring) => (ring === 3 || ring === 4 ? 1 + (gore % 2) : 0),
};

// A balloon whose envelope is `size` wide, with its middle at (x, y); the basket hangs `size` below that point.
// `pattern` is one of ENVELOPE_PATTERNS or a function like them.
export function balloon([x, y, size], pattern, ...colours) {
    const cell = (_, i) => {
        const [gore, ring] = [i % GORE_COUNT, Math.floor(i / GORE_COUNT)],
            cloth = shadesOf(colours[pattern(gore, ring) % colours.length]);
        const light = (down, across) =>
            lightOn(Math.sin(((gore + across) / GORE_COUNT - 0.5) * 3), (ring + down) / 7 - 0.9) +
            0.12 -
            0.24 * across;
        return painter({ cloth: [cloth, { size: 3 + 300 / size, light }] })(
            `wall cloth ${seamPoint(gore, ring)}, ${seamPoint(gore, ring + 1)}, ${seamPoint(gore + 1, ring + 1)}, ${seamPoint(gore + 1, ring)}`,
        );
    };
    const rings = Array.from({ length: RING_COUNT + 1 }, (_, ring) => ring),
        edge = [
            ...rings.map(ring => seamPoint(0, ring)),
            ...rings.reverse().map(ring => seamPoint(GORE_COUNT, ring)),
        ];
    return place(
        { x, y, scale: size / 100 },
        clipped(
            path(`M${edge.join('L')}z`, '#000'),
            Array.from({ length: GORE_COUNT * RING_COUNT }, cell),
            disc(0, 74, 44, halo('#ffe27ad0', '#ffa84a70 45%', '#ffa84a00')),
        ),
        oval(0, 71, 9, 2.2, '#ffe9a0'),
        line('M-8.5 71L-11 94M8.5 71L11 94M-4 73L-5 94M4 73L5 94', '#4a2f28', 0.6),
        person([0, 110, 30], shadesOf('#2a9ab8'), { hat: STRAW, arms: WAVING_ARMS }),
        person([-5, 110, 27], shadesOf('#c8384a'), { hat: STRAW }),
        person([5.5, 110, 25], shadesOf('#e8a03a'), { hat: STRAW }),
        painter({
            wicker: [WICKER, { size: 3.4, rows: 7, light: along => 0.85 - along * 0.6 }],
            rim: WICKER,
        })(`
            board wicker -11 93 22 18
            limb rim -12 93.5 1.3, 12 93.5 1.3; -11 111 1.2, 11 111 1.2
        `),
    );
}

// Flying birds, about 75 wide, each as 'x y scale turn'.
export const birds = (spots, colours = '#6a78a8 #b8b8cc #fff0d8 #fffdf4') =>
    copies(
        spots,
        painter({ near: [colours, { marks: () => 0.25 }], far: colours })(`
            body far 2 3, 2 3, 10 -13, 24 -17, 40 -15, 40 -15, 24 -10, 12 3; -8 5, -4 -2, 6 0, 15 4, 6 9
            body near 4 4, 4 4, -4 -10, -18 -15, -36 -11, -36 -11, -20 -7, -8 5
        `),
    );

// Plaited straw or rope along an ellipse [x, y, rx, ry], from one angle to another.
export const braid = ([x, y, rx, ry], width, colours, from = 0, to = 6.28) =>
    dabs(((to - from) * rx * 1.7) / width, [width * 1.3, width * 0.55], colours, (_, progress) => {
        const angle = from + (to - from) * progress,
            [cos, sin] = [Math.cos(angle), Math.sin(angle)];
        return [x + cos * rx, y + sin * ry, angle + 2.3, 0.6 - cos * 0.26];
    });

// `count` pointed leaves or blades of grass. `grow` gets a random source and the progress from 0 to 1, and returns
// [x, y, dx, dy, width, light].
export function blades(count, colours, grow) {
    const chance = random(count);
    return Array.from({ length: count }, (_, i) => {
        const [x, y, dx, dy, width, light] = grow(chance, i / count),
            out = `q${dx / 2 + width} ${(dy - width) / 2} ${dx} ${dy}`,
            back = `q${-dx / 2 - width} ${(width - dy) / 2} ${-dx} ${-dy}`;
        return path(`M${x} ${y}${out}${back}`, tone(colours, light));
    });
}

// Broad leaves that grow from (x, y), each as 'x y turn length'.
export const leaves = (spots, colours) =>
    table(spots).map(([x, y, turn, length], i) => {
        const light = 0.34 + ((i * 0.618) % 1) * 0.3;
        return place(
            { x, y, turn, scale: length / 100 },
            path('M0 0C12 -42 60 -46 98 0C60 46 12 42 0 0z', tone(colours, light - 0.2)),
            dabs(50, [36, 8], colours, (_, progress) => {
                const side = Math.round(progress * 50) % 2 ? 1 : -1,
                    out = Math.sin(3.14 * progress ** 0.7);
                return [
                    progress * 84 + out * 12,
                    side * (2.5 + out * 18),
                    side * 0.9,
                    light - side * 0.16,
                    out,
                ];
            }),
            line('M-6 0Q50 6 98 0', tone(colours, light + 0.25), 2),
        );
    });

// Petals that grow from (x, y), each as 'x y turn length width', coloured from the root to the tip.
export const petals = (spots, colours) =>
    table(spots).map(([x, y, turn, length, width]) => {
        const dab = (chance, progress) => {
            const side = chance.between(-1, 1),
                out = side * 44 * Math.sin(3.1 * progress ** 0.8);
            return [
                14 + progress * 68,
                out,
                side * (0.4 - progress),
                progress + 0.1 - side * 0.3,
                1.2 - progress / 2,
            ];
        };
        return place(
            { x, y, turn, scale: [length / 100, width / 100] },
            path('M0 0C20 -50 62 -62 100 0C62 62 20 50 0 0z', linearAt(0, 0, 100, 0, ...colours.split(' '))),
            dabs(18, [30, 11], colours, dab),
        );
    });
