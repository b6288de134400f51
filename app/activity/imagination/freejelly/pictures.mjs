import {
    LIGHT,
    SHADE,
    blurred,
    clip,
    clipped,
    darker,
    define,
    disc,
    down,
    figure,
    group,
    halo,
    lighter,
    line,
    linearAt,
    mix,
    oval,
    path,
    picture,
    place,
    random,
    rect,
    series,
    star,
    table,
} from '#workshop';
import { garden } from './garden.mjs';

const CELL_SIZE = 128;
const [GLASS, GLASS_LIGHT, GLASS_SHADE] = ['#9466d4', '#cdb0ff', '#5c34a0'];

// Grass mown in two directions, so that one sees the cells. Each cell is lit at its upper and left edge, and darker at
// the lower and right one.
const lawn = () => {
    const chance = random(67);
    return table('0 0, 1 0, 0 1, 1 1').map(([column, row]) => {
        const [light, dark] = (column + row) % 2 ? ['#a8e04e', '#84c63a'] : ['#7fc63c', '#5fac30'];
        const blades = Array.from({ length: 22 }, () => {
            const [x, y] = [chance.between(12, 116), chance.between(20, 118)];
            return `M${x} ${y}q${chance.between(-1, 1)} -6 ${chance.between(-5, 5)} -11`;
        });
        return place(
            { x: column * CELL_SIZE, y: row * CELL_SIZE },
            rect(0, 0, CELL_SIZE, CELL_SIZE, 0, dark),
            rect(
                0,
                0,
                CELL_SIZE - 4,
                CELL_SIZE - 4,
                6,
                linearAt(0, 0, CELL_SIZE, CELL_SIZE, lighter(light, 0.25), light, dark),
            ),
            rect(
                5,
                5,
                CELL_SIZE - 12,
                CELL_SIZE - 12,
                8,
                linearAt(0, 0, CELL_SIZE, CELL_SIZE, light, mix(light, dark, 0.6)),
            ),
            line(blades.slice(0, 11).join(''), darker(dark, 0.25), 2.6, { opacity: 0.4 }),
            line(blades.slice(11).join(''), lighter(light, 0.5), 2.6, { opacity: 0.55 }),
        );
    });
};

// Boxwood, cut square.
const hedge = () => {
    const chance = random(5);
    const leaves = (count, colour, size) =>
        Array.from({ length: count }, () => {
            const [x, y] = [chance.between(13, 112), chance.between(11, 106)];
            return place({ x, y, turn: chance.between(0, 180) }, oval(0, 0, size, size * 0.55, colour));
        });
    return [
        rect(7, 12, 117, 114, 22, SHADE, { opacity: 0.35 }),
        rect(4, 6, 118, 116, 20, '#1f6a37'),
        rect(4, 3, 118, 110, 20, linearAt(0, 0, CELL_SIZE, CELL_SIZE, '#4fae4a', '#2f8a41 55%', '#257a3c')),
        leaves(46, '#246f38', 8),
        leaves(40, '#3f9c46', 7.5),
        leaves(30, '#6cc25a', 6.5),
        clipped(
            rect(4, 3, 118, 110, 20, '#000'),
            rect(
                4,
                3,
                118,
                110,
                20,
                linearAt(
                    0,
                    0,
                    CELL_SIZE,
                    CELL_SIZE,
                    '#f4ffb055',
                    '#f4ffb000 45%',
                    `${SHADE}00 60%`,
                    `${SHADE}66`,
                ),
            ),
        ),
    ];
};

// Glass tubes from above, each as [columns, rows, path]. The path leads through the middles of the cells, from mouth to
// mouth.
const TUBES = [
    [2, 2, 'M64 256V92Q64 64 92 64H256'],
    [2, 2, 'M0 64H164Q192 64 192 92V256'],
    [2, 2, 'M192 0V164Q192 192 164 192H0'],
    [2, 2, 'M64 0V164Q64 192 92 192H256'],
    [3, 2, 'M64 256V92Q64 64 92 64H292Q320 64 320 92V256'],
    [3, 2, 'M64 0V164Q64 192 92 192H292Q320 192 320 164V0'],
    [2, 3, 'M256 64H92Q64 64 64 92V292Q64 320 92 320H256'],
    [2, 3, 'M0 64H164Q192 64 192 92V292Q192 320 164 320H0'],
];
// The collar round a tube's mouth, which lies at an edge of the picture.
const collar = (x, y, width, height) => {
    const isAcross = x === 0 || x === width,
        [collarWidth, collarHeight] = isAcross ? [18, 118] : [118, 18];
    const [left, top] = [
        isAcross ? Math.min(x, width - collarWidth) : x - collarWidth / 2,
        isAcross ? y - collarHeight / 2 : Math.min(y, height - collarHeight),
    ];
    return [
        rect(
            left,
            top,
            collarWidth,
            collarHeight,
            8,
            linearAt(left, top, left + collarWidth, top + collarHeight, GLASS_LIGHT, GLASS, GLASS_SHADE),
        ),
        rect(left + 1.5, top + 1.5, collarWidth - 3, collarHeight - 3, 6.5, 'none', {
            stroke: LIGHT,
            'stroke-width': 2,
            opacity: 0.5,
        }),
    ];
};
const FLAT_ENDS = { 'stroke-linecap': 'butt' };
const floor = ([cols, rows, d]) =>
    picture(cols * CELL_SIZE, rows * CELL_SIZE, [
        group({ opacity: 0.35 }, blurred(5, place({ x: 5, y: 9 }, line(d, SHADE, 104, FLAT_ENDS)))),
        Array.from({ length: 16 }, (_, i) =>
            line(d, mix(GLASS_SHADE, '#c49cff', Math.sin((i / 15) * 1.57)), 104 - i * 4, FLAT_ENDS),
        ),
    ]);
const glass = ([cols, rows, d]) => {
    const [width, height] = [cols * CELL_SIZE, rows * CELL_SIZE];
    const wallMask = define(
        id =>
            `<mask id="${id}" maskUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}">` +
            `${line(d, '#fff', 112, FLAT_ENDS)}${line(d, '#000', 94, FLAT_ENDS)}</mask>`,
    );
    return picture(width, height, [
        group(
            { mask: wallMask },
            rect(0, 0, width, height, 0, linearAt(0, 0, width, height, GLASS_LIGHT, GLASS, '#7a4cc0')),
        ),
        place({ x: -27, y: -27 }, line(d, '#ffffff', 11, { ...FLAT_ENDS, opacity: 0.85 })),
        [
            d
                .match(/^M(\d+) (\d+)/)
                .slice(1)
                .map(Number),
            endOf(d),
        ].map(([x, y]) => collar(x, y, width, height)),
    ]);
};
// The end point of a path that consists of M, V, H and Q.
function endOf(d) {
    let [x, y] = [0, 0];
    for (const [, letter, text] of d.matchAll(/([MVHQ])([\d ]+)/g)) {
        const numbers = text.trim().split(' ').map(Number);
        if (letter === 'H') x = numbers[0];
        else if (letter === 'V') y = numbers[0];
        else [x, y] = numbers.slice(-2);
    }
    return [x, y];
}

// An orange jelly in a hurry. `faceX` is where its face is, from -1 (left) to 1 (right); without it we see its back.
const jelly = (time, faceX) => {
    const swing = Math.sin(time * 2 * Math.PI),
        [scaleX, scaleY] = [1 + 0.05 * swing, 1 - 0.07 * swing];
    const hem = [0, 1, 2, 3].map(i => {
        const lift = 3.5 * Math.sin((time + i / 4) * 2 * Math.PI);
        return `Q${80 - i * 16} ${91 + lift} ${72 - i * 16} 82`;
    });
    const eye = x => [
        oval(x, 47, 8.6, 10.4, '#ffffff'),
        disc(x + 2.6 * faceX, 49, 5.4, '#3a1d10'),
        disc(x + 2.6 * faceX - 1.8, 46.6, 2, '#ffffff'),
    ];
    const skin = `M8 80Q5 14 48 13Q91 14 88 80${hem.join('')}Q16 91 8 80z`;
    return [
        blurred(3, oval(50, 84, 37, 9, SHADE, { opacity: 0.4 })),
        place(
            { scale: [scaleX, scaleY], about: [48, 86] },
            path(skin, linearAt(10, 10, 86, 92, '#ffe27a', '#ffa21c 38%', '#ff7a08 76%', '#ffc04a')),
            oval(52, 70, 32, 15, halo('#fff3a0', '#ffe08a00')),
            line('M84 36Q90 54 88 74', '#fff0a0', 3.4, { opacity: 0.8 }),
            oval(30, 28, 14, 7.5, '#ffffff', { opacity: 0.9, transform: 'rotate(-32 30 28)' }),
            disc(17, 45, 3.6, '#ffffff', { opacity: 0.8 }),
            path('M48 15Q44 2 58 1Q68 0 72 5Q64 16 48 15z', linearAt(46, 0, 70, 16, '#9be05a', '#3f9a3a')),
            line('M48 15Q57 8 66 5', '#2f7a30', 1.6),
            faceX === undefined
                ? ''
                : [
                      [-1, 1].map(side => eye(48 + 21 * faceX + side * (13 - 3 * Math.abs(faceX)))),
                      path(`M${40 + 23 * faceX} 62Q${48 + 23 * faceX} 74 ${56 + 23 * faceX} 62z`, '#8a2f0c'),
                  ],
        ),
    ];
};
// The jelly, so large that it fills a tube from wall to wall.
const heroClip = (name, faceX) =>
    clip(`hero_${name}`, 8, time =>
        picture(CELL_SIZE, CELL_SIZE, place({ x: 4, y: 6, scale: 1.25 }, jelly(time, faceX))),
    );

// A spring that faces right: at rest, then hit, and swinging out. The game rotates it, so it is lit evenly.
const spring = time => {
    const length = time ? Math.min(92, 90 * (1 - 0.6 * Math.exp(-5 * time) * Math.cos(11 * time))) : 90;
    const coils = Array.from({ length: 5 }, (_, i) => 20 + ((length - 8) * (i + 0.5)) / 5);
    return picture(CELL_SIZE, CELL_SIZE, [
        blurred(4, rect(10, 26, length + 18, 82, 14, SHADE, { opacity: 0.35 })),
        coils.map(x => [
            line(`M${x - 4} 36L${x + 4} 92`, '#56657a', 10),
            line(`M${x - 4} 36L${x + 4} 92`, '#dfe8f0', 5),
        ]),
        rect(4, 22, 16, 84, 7, linearAt(4, 0, 20, 0, '#8a5a30', '#d9a05c 50%', '#8a5a30')),
        rect(
            12 + length,
            20,
            20,
            88,
            9,
            linearAt(12 + length, 0, 32 + length, 0, '#c23a2b', '#ff8a6a 50%', '#e2492f'),
        ),
    ]);
};

// A row of white stones along the lawn's upper edge, with their shadow above. The game rotates it for the other edges.
const stones = () => {
    const [WIDTH, HEIGHT] = [160, 30],
        chance = random(12),
        stoneEnds = [0, 24, 50, 71, 98, 122, 139, WIDTH];
    return picture(
        WIDTH,
        HEIGHT,
        [
            rect(0, 0, WIDTH, HEIGHT, 0, down(`${SHADE}00`, `${SHADE}80 60%`, `${SHADE}b0`)),
            stoneEnds.slice(1).map((end, i) => {
                const [from, width] = [stoneEnds[i] + 0.8, end - stoneEnds[i] - 1.6],
                    top = 11 + chance.between(0, 2);
                return [
                    rect(from, top, width, HEIGHT - top, 7, darker('#eef0e6', chance.between(0.16, 0.24))),
                    rect(from + 2, top + 2, width - 4, HEIGHT - top - 5, 5, '#f4f5ee'),
                ];
            }),
        ],
        { edge: 'repeat' },
    );
};

export const FreeJellyAssets = {
    garden,
    stones: stones(),
    tile_ground: picture(2 * CELL_SIZE, 2 * CELL_SIZE, lawn(), { edge: 'repeat' }),
    block: picture(CELL_SIZE, CELL_SIZE, hedge()),
    ...series('tube', TUBES, glass, 0),
    ...series('floor', TUBES, floor, 0),
    ...heroClip('up'),
    ...heroClip('right', 1),
    ...heroClip('down', 0),
    ...heroClip('left', -1),
    ...clip('star', 16, time =>
        picture(96, 96, [
            disc(48, 48, 46, halo('#fff6a8c0', '#fff3a000')),
            place(
                {
                    x: 48,
                    y: 46,
                    turn: 10 * Math.sin(time * 2 * Math.PI),
                    scale: 1 + 0.06 * Math.sin(time * 4 * Math.PI),
                },
                star(0, 0, 68),
            ),
        ]),
    ),
    ...clip('spring', 12, spring),
    tile_exit2: picture(CELL_SIZE, CELL_SIZE, [
        disc(64, 64, 60, halo('#fffbe8', '#fff3a0 70%', '#fff3a000')),
        disc(64, 64, 50, linearAt(14, 14, 114, 114, '#f6d9a4', '#b5793c')),
        disc(64, 64, 41, linearAt(24, 24, 104, 104, '#2a160a', '#6b4020')),
    ]),
    key: picture(96, 96, figure('key', { x: 8, y: 8, size: 80 })),
    locked: picture(96, 96, figure('locked', { x: 6, y: 6, size: 84 })),
};
