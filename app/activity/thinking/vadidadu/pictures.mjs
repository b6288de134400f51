import {
    LIGHT,
    SHADE,
    across,
    at,
    clip,
    clipped,
    footShadow,
    halo,
    isoBlock,
    isoTile,
    laid,
    line,
    modelled,
    oval,
    path,
    picture,
    place,
    random,
    rect,
    roundKey,
    starrySky,
    wave,
    wideBackground,
} from '#workshop';

const WIDTH = 156,
    HEIGHT = WIDTH / 2,
    TILE_DEPTH = 22;

// The four directions on the slanted ground, named as they look on the screen. The angles are in degrees,
// clockwise on the ground itself.
const WAYS = { down_right: 0, down_left: 90, up_left: 180, up_right: 270 };
const allWays = (name, count, draw) =>
    Object.assign(
        {},
        ...Object.entries(WAYS).map(([way, turn]) => clip(`${name}_${way}`, count, time => draw(time, turn))),
    );

const TAN = '#e2a867',
    CREAM = '#f8e6c8',
    BROWN = '#8a5230',
    DARK_BROWN = '#3a2a2c',
    SCARF_COLOUR = '#f1693c';

// The dog's feet stand at (58, 96). With a `stride` of 0 it waits.
const dog = (time, turn, stride = 1) => {
    const bob = Math.abs(Math.cos(time * 2 * Math.PI)) * 1.6 * stride,
        wag = wave(time * 2) * 5,
        facesViewer = turn < 180;
    const up = z => z + bob;
    const step = wave(time) * stride;
    const leg = (forward, side, swing) => ({
        balls: [
            [forward, side, 15 + bob, 6],
            [forward + swing * 7, side, 5 + Math.max(0, swing * Math.cos(time * 2 * Math.PI)) * 3, 5],
        ],
        colour: CREAM,
        over: -6,
    });
    const face = [
        { balls: [[38, 0, up(45), 9.5]], colour: CREAM, over: 10 },
        { balls: [[46.5, 0, up(49), 4]], colour: DARK_BROWN, over: 14, light: 0.9 },
        ...[-7, 7].flatMap(side => [
            { balls: [[38, side, up(58), 3.2]], colour: DARK_BROWN, flat: true, over: 16 },
            { balls: [[38.6, side - 0.6, up(59.6), 1.1]], colour: LIGHT, flat: true, over: 18 },
        ]),
    ];
    return picture(116, 112, [
        footShadow(58, 97, 32, 9, 0.45),
        modelled({ x: 58, y: 96, facing: 45 + turn }, [
            leg(14, -8, step),
            leg(14, 8, -step),
            leg(-15, -8, -step),
            leg(-15, 8, step),
            {
                balls: [
                    [-15, 0, up(25), 14],
                    [12, 0, up(27), 15],
                ],
                colour: TAN,
            },
            {
                balls: [
                    [-26, 0, up(34), 5],
                    [-33, wag, up(54), 4.5],
                ],
                colour: TAN,
                over: facesViewer ? -4 : 8,
            },
            { balls: [[-33, wag, up(54), 4.8]], colour: CREAM, over: facesViewer ? -3 : 9 },
            {
                balls: [
                    [14, -13, up(36), 5],
                    [27, 0, up(30), 7],
                    [14, 13, up(36), 5],
                ],
                colour: SCARF_COLOUR,
                over: facesViewer ? 6 : 2,
            },
            { balls: [[23, 0, up(52), 18.5]], colour: TAN, over: 8 },
            ...[-1, 1].map(side => ({
                balls: [
                    [18, side * 15, up(63), 6],
                    [14, side * 21, up(51), 7],
                ],
                colour: BROWN,
                over: 10,
            })),
            ...(facesViewer ? face : []),
        ]),
    ]);
};

const tile = (look, ...drawn) =>
    picture(WIDTH, HEIGHT + TILE_DEPTH, isoTile({ depth: TILE_DEPTH, ...look }, drawn), { edge: 'repeat' });

const tufts = () => {
    const chance = random(5);
    return Array.from({ length: 9 }, () =>
        at(
            chance.between(30, 126),
            chance.between(22, 62),
            path('M0 0q1 -6 -1 -8q4 3 4 7q1 -5 4 -6q-2 4 -1 7z', '#5f9a1e', { opacity: 0.5 }),
        ),
    );
};
const pebbles = () => {
    const chance = random(8);
    return Array.from({ length: 26 }, () => {
        const [x, y, r] = [chance.between(16, 140), chance.between(8, 70), chance.between(5, 10)];
        return [
            oval(x + 1, y + 2, r, r * 0.5, SHADE, { opacity: 0.25 }),
            oval(x, y, r, r * 0.5, chance.pick(['#e9ddc4', '#d9cbb0', '#cdbda2'])),
        ];
    });
};

const lavaBubbles = time => {
    const chance = random(4);
    return picture(
        WIDTH,
        HEIGHT,
        Array.from({ length: 8 }, () => {
            const age = (time + chance()) % 1,
                [x, y, r] = [chance.between(40, 116), chance.between(24, 54), 3 + age * 9];
            return oval(x, y, r, r / 2, 'none', {
                stroke: '#fff3a0',
                'stroke-width': 2.4,
                opacity: +(Math.sin(age * Math.PI) * 0.8).toFixed(2),
            });
        }),
    );
};
// A plus, which looks like an x on the ground.
const cross = time =>
    picture(WIDTH, HEIGHT, [
        laid({}, line('M-24 0H24M0 -24V24', SHADE, 13, { opacity: 0.3 })),
        laid(
            {},
            line('M-24 0H24M0 -24V24', '#e2482b', 10, { opacity: +(0.85 + 0.15 * wave(time)).toFixed(2) }),
        ),
    ]);
const goalRings = time =>
    picture(WIDTH, HEIGHT, [
        oval(78, 39, 54, 27, halo('#ffffffd0', '#80ffff70 50%', '#80ffff00')),
        [0, 0.5].map(start => {
            const age = (time + start) % 1,
                r = 50 * (1 - age) + 4;
            return oval(78, 39, r, r / 2, 'none', {
                stroke: '#e8ffff',
                'stroke-width': 3,
                opacity: +Math.sin(age * Math.PI).toFixed(2),
            });
        }),
    ]);

// A picture that the code places on a tile, at (21, 12).
const tileOverlay = (...drawn) => picture(114, 54, at(-21, -12, drawn));
const ARROW = 'M-26 -9H4V-25L34 0L4 25V9H-26z';
const arrow = (time, turn) => {
    const pushed = paint => place({ x: wave(time) * 3 }, paint);
    return tileOverlay(
        at(1, 3, laid({ turn }, pushed(path(ARROW, SHADE, { opacity: 0.4 })))),
        laid(
            { turn },
            pushed(
                path(ARROW, '#ffd02f', { stroke: '#fff6c0', 'stroke-width': 3, 'stroke-linejoin': 'round' }),
            ),
        ),
    );
};
const escalator = (time, turn) =>
    tileOverlay(
        at(0, 3, laid({}, rect(-34, -34, 68, 68, 8, SHADE, { opacity: 0.45 }))),
        laid(
            { turn },
            rect(-34, -34, 68, 68, 8, '#3f6f9c'),
            clipped(
                rect(-31, -31, 62, 62, 6, '#000'),
                rect(-31, -31, 62, 62, 6, '#2c4f78'),
                [-3, -2, -1, 0, 1, 2].map(i => {
                    const x = (i + time) * 21;
                    return line(`M${x - 8} -18L${x + 8} 0L${x - 8} 18`, '#9fe2ff', 7);
                }),
            ),
        ),
    );

export const VadidAduAssets = {
    // A little faded, so that the meadow stands out.
    sky: wideBackground([], starrySky({ saturation: 0.6, land: 160 })),
    meadow_tile: tile({}, tufts()),
    lava_tile: tile({ tone: '#f4633a', earth: '#c23a26' }),
    ...clip('lava_anim', 12, lavaBubbles),
    pebble_tile: tile({ tone: '#bfae92' }, pebbles()),
    ...clip('impassible', 8, cross),
    teleport_base: tile({ tone: '#4aa8d8', earth: '#2f7fae' }),
    ...clip('teleport_anim', 12, goalRings),
    // The light that rises from the goal. The middle of its foot is at (78, 441).
    beam: picture(
        WIDTH,
        480,
        path(
            'M14 0V441A64 32 0 0 0 142 441V0z',
            across('#80ffff20', '#a8ffffa0 25%', '#f0ffffe0 50%', '#a8ffffa0 75%', '#80ffff20'),
        ),
        { density: 1 },
    ),
    wall_tile: picture(128, 98, [
        isoBlock({ height: 34, tone: '#d6cfc0' }),
        line('M20 56l20 10v13M96 72l14 -7M44 26l18 8l20 -7', '#4a4658', 2, { opacity: 0.35 }),
    ]),
    ...allWays('doggy', 8, dog),
    ...allWays('doggy_waiting', 8, (time, turn) => dog(time, turn, 0)),
    ...allWays('arrow', 8, arrow),
    ...allWays('escalator', 8, escalator),
    icon_play: picture(88, 88, roundKey('#F1693C', path('M11 7.5V32.5L32 20z', '#fff'))),
    icon_cancel: picture(
        88,
        88,
        roundKey('#4a6a9c', line('M9 16H24A8 8 0 0 1 24 32H13M16 8L8 16L16 24', '#fff', 5)),
    ),
};
