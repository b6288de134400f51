// Whatever is round or large, painted with dabs of a brush that take their colour from the light. It comes from the upper
// left. Colours are written '#102030 #405060 #ffe0a0', from the shade to the light.

import { clipped, disc, halo, line, linearAt, mix, path, radialAt, rect, table } from '#workshop';

const SUN = [-0.76, -0.55, 0.34];

const short = number => +number.toFixed(1);

// A colour between those of a list, the first at 0 and the last at 1, in one of 16 steps.
function between(colours, share) {
    const list = colours.split(' '),
        place = (Math.round(Math.min(1, Math.max(0, share)) * 15) / 15) * (list.length - 1),
        i = Math.min(list.length - 2, Math.floor(place));
    return mix(list[i], list[i + 1], place - i);
}

// So many dabs; `dab` says [x, y, dx, dy, share of the colours]. They are laid on in turns, the broad ones first, or all
// light ones would lie above all dark ones.
function laidOn(count, width, colours, dab) {
    const TURNS = 5,
        paths = {};
    for (let i = 0; i < count; i++) {
        const [x, y, dx, dy, share] = dab(),
            key = `${Math.floor((i * TURNS) / count)} ${between(colours, share)}`;
        paths[key] =
            `${paths[key] ?? ''}M${short(x - dx / 2)} ${short(y - dy / 2)}l${short(dx)} ${short(dy)}`;
    }
    return Object.entries(paths).map(([key, d]) =>
        line(d, key.slice(2), short(width * (2.4 - key[0] * 0.36))),
    );
}

// A surface that fills the box [left, top, width, height]: sky, grass, water. `look` says at each point how far a dab goes
// and which share of the colours it takes: [dx, dy, share].
export const dabs = (chance, [left, top, width, height], [count, size], colours, look) =>
    laidOn(count, size, colours, () => {
        const [x, y] = [left + chance() * width, top + chance() * height],
            [dx, dy, share] = look(x, y),
            far = chance.between(0.6, 1.4);
        return [x, y, dx * far, dy * far, share + chance.between(-0.06, 0.06)];
    });

// A sky down to a height, with a low sun: its last colours lie about the sun.
export const sky = (chance, [sunX, sunY, r], height, colours) => [
    rect(0, 0, 960, height, 0, radialAt(sunX, sunY, 500, ...colours.split(' ').reverse())),
    dabs(chance, [0, 0, 960, height], [5000, 7], colours, (x, y) => {
        const cloud = Math.sin(y * 0.075 + Math.sin(x * 0.008 + 1) * 1.6) * Math.sin(x * 0.013 + y * 0.03),
            far = Math.hypot((x - sunX) * 0.75, (y - sunY) * 1.5);
        return [27, 2, 1.04 - far / 470 + y / 1500 + 0.13 * cloud];
    }),
    disc(sunX, sunY, r * 4, halo('#fff6d0c0', '#ffe09050 45%', '#ffc07000')),
    disc(sunX, sunY, r, halo('#fffdec 84%', '#fff4c000')),
];

// Its glitter on water, in boxes 'left top width height'.
export const glitter = (chance, boxes, colours) =>
    table(boxes).map(box =>
        dabs(chance, box, [45, 2.6], colours, (x, y) => [y / 8 - 33, 0, 0.8 + chance() * 0.2]),
    );

// A closed curve through points [x, y], as many more points.
const curve = points =>
    points.flatMap(([x, y], i) => {
        const [[ax, ay], [bx, by], [cx, cy]] = [-1, 1, 2].map(step => points.at((i + step) % points.length)),
            steps = Math.ceil(Math.hypot(bx - x, by - y) / 6);
        const spline = (a, from, to, c, t) =>
            from + 0.5 * t * (to - a + t * (2 * a - 5 * from + 4 * to - c + t * (3 * (from - to) + c - a)));
        return Array.from({ length: steps }, (_, k) => [
            spline(ax, x, bx, cx, k / steps),
            spline(ay, y, by, cy, k / steps),
        ]);
    });

const isInside = (edge, x, y) =>
    edge.reduce((inside, [ax, ay], i) => {
        const [bx, by] = edge.at(i - 1);
        return ay > y !== by > y && x < ax + ((bx - ax) * (y - ay)) / (by - ay) ? !inside : inside;
    }, false);

// Which way a body's surface leans at a point: towards its edge near by, and not at all in its middle.
function lean(edge, x, y) {
    let [sumX, sumY, sum] = [0, 0, 0];
    edge.forEach(([ex, ey], i) => {
        const [px, py] = edge.at(i - 1),
            far = Math.hypot(ex - x, ey - y) + 1.5,
            weight = Math.hypot(ex - px, ey - py) / far ** 3;
        sumX += ((ex - x) / far) * weight;
        sumY += ((ey - y) / far) * weight;
        sum += weight;
    });
    return [sumX / sum, sumY / sum];
}

function solid(chance, points, colours, { size = 5, swell = 1, grain, marks = () => 0 } = {}) {
    const edge = curve(points),
        [left, right, top, bottom] = [0, 1].flatMap(axis =>
            [Math.min, Math.max].map(pick => pick(...edge.map(point => point[axis]))),
        ),
        shape = path(
            `M${edge.map(point => point.map(short).join(' ')).join('L')}z`,
            linearAt(left, top, right, bottom, ...[0.8, 0.5, 0.2].map(share => between(colours, share))),
        );
    const dab = () => {
        const [x, y] = [chance.between(left, right), chance.between(top, bottom)];
        if (!isInside(edge, x, y)) return dab();
        const [nx, ny] = lean(edge, x, y).map(value => value * swell),
            light = nx * SUN[0] + ny * SUN[1] + Math.sqrt(Math.max(0, 1 - nx * nx - ny * ny)) * SUN[2],
            share = 0.35 + light * 0.7 + marks(x, y) + chance.between(-0.04, 0.04),
            angle = (grain ?? Math.atan2(nx + 0.05, -ny)) + chance.between(-0.2, 0.2),
            length = size * chance.between(0.8, 1.8) * (grain === undefined ? 1 : 2.5);
        return [x, y, Math.cos(angle) * length, Math.sin(angle) * length, share];
    };
    const area = edge.reduce(
        (sum, [x, y], i) => sum + (edge.at(i - 1)[0] * y - x * edge.at(i - 1)[1]) / 2,
        0,
    );
    return [shape, clipped(shape, laidOn((Math.abs(area) / size ** 2) * 2.6, size * 0.75, colours, dab))];
}

const SHAPES = {
    // With a smooth outline through 'x y' points; one given twice is a corner.
    body: solid,
    // With corners: sails, walls, stones.
    block: (chance, points, colours, options) =>
        solid(
            chance,
            points.flatMap(point => [point, point]),
            colours,
            { swell: 0.5, ...options },
        ),
    // A neck, a trunk or a mast along 'x y half-its-width' points.
    limb(chance, points, colours, options) {
        const side = way =>
            points.map(([x, y, half], i) => {
                const [ax, ay] = points[Math.max(0, i - 1)],
                    [bx, by] = points[Math.min(points.length - 1, i + 1)],
                    reach = (way * half) / Math.hypot(bx - ax, by - ay);
                return [x + (by - ay) * reach, y - (bx - ax) * reach];
            });
        return solid(chance, [...side(1), ...side(-1).reverse()], colours, options);
    },
    // Leaves or clouds: loose balls 'x y rx ry', each before the last one.
    heap: (chance, balls, colours, { size = 5 } = {}) =>
        balls.map(([x, y, rx, ry]) =>
            laidOn(((rx * ry) / size ** 2) * 4.5, size, colours, () => {
                const angle = chance.between(0, 6.28),
                    far = chance() ** 0.55 * 1.1,
                    [px, py] = [Math.cos(angle) * far, Math.sin(angle) * far],
                    [dx, dy] = [chance.between(-1.2, 1.2), chance.between(-0.7, 0.7)],
                    share = 0.5 - px * 0.24 - py * 0.5 + chance.between(-0.09, 0.09);
                return [x + px * rx, y + py * ry, size * dx, size * dy, share];
            }),
        ),
};

// Paints shapes of these materials, one after the other: paint(`
//     limb wood 516 470 6, 512 300 5; 346 470 4, 342 240 3 // two masts
//     body sail 338 424, 338 286, 288 226
// `). A material is [colours, options]: `size` of the dabs; `swell`, 1 for what is round and less for what is flat;
// `marks`, which tells how much lighter or darker it is at a point (stripes, folds); and `grain`, the angle along which the
// dabs lie. Without one they lie round the shape.
export const modeller = (chance, materials) => text =>
    text
        .replace(/ *\/\/.*/g, '')
        .trim()
        .split(/\n\s*(?=[a-z])/)
        .map(row => {
            const [, shape, material, outlines] = row.match(/^(\w+) (\w+) ([^a-z]+)$/) ?? [];
            if (!SHAPES[shape] || !materials[material]) throw new Error(`cannot paint "${row}"`);
            return outlines
                .split(';')
                .map(points => SHAPES[shape](chance, table(points), ...materials[material]));
        });
