import {
    SHADE,
    at,
    blurred,
    colourMatrix,
    darker,
    disc,
    down,
    figure,
    footShadow,
    halo,
    lighter,
    line,
    linearAt,
    lit,
    path,
    picture,
    place,
    radialAt,
    random,
    rect,
    shadowed,
    table,
} from '#workshop';
import { canyon } from './canyon.mjs';

const CELL_SIZE = 210;
const [TIMBER, GRAVEL] = ['#804040', '#b9725a'];

// A flagstone of the canyon's ground. All cells are alike, so that nothing helps to remember the rocks.
const floor = () => {
    const chance = random(12);
    const grains = Array.from({ length: 40 }, () => {
        const [x, y] = [chance.between(14, 190), chance.between(14, 196)];
        return `M${x} ${y}h${chance.between(2, 7)}`;
    });
    return [
        rect(0, 0, CELL_SIZE, CELL_SIZE, 0, '#8a3a3c'),
        rect(4, 4, CELL_SIZE - 8, CELL_SIZE - 6, 20, '#c9743f'),
        rect(
            4,
            4,
            CELL_SIZE - 8,
            CELL_SIZE - 15,
            20,
            linearAt(0, 0, CELL_SIZE, CELL_SIZE, '#ffe3a6', '#fccd84 50%', '#f0ae62'),
        ),
        line(`M8 ${CELL_SIZE - 40}V26Q8 8 26 8H${CELL_SIZE - 30}`, '#fffbe0', 5, { opacity: 0.9 }),
        line(grains.join(''), '#c97f42', 4, { opacity: 0.35 }),
    ];
};

// The game rotates rails, so they are lit evenly. `pathAt(aside)` returns the path that runs `aside` units beside the
// middle of the track. `sleepers` holds the place and turn of each sleeper.
const track = (pathAt, sleepers) => [
    line(pathAt(0), '#8a4038', 146, { 'stroke-linecap': 'butt' }),
    line(pathAt(0), GRAVEL, 132, { 'stroke-linecap': 'butt' }),
    sleepers.map(sleeper =>
        place(sleeper, rect(-9, -58, 18, 116, 4, '#5a2a2a'), rect(-6, -55, 12, 110, 3, TIMBER)),
    ),
    [-33, 33].map(aside => [
        line(pathAt(aside), '#33283e', 19, { 'stroke-linecap': 'butt' }),
        line(pathAt(aside), '#8fb4d0', 13, { 'stroke-linecap': 'butt' }),
        line(pathAt(aside), '#ffffff', 7, { 'stroke-linecap': 'butt' }),
    ]),
];
const straight = from =>
    track(
        aside => `M${from} ${105 + aside}H${CELL_SIZE}`,
        [17.5, 52.5, 87.5, 122.5, 157.5, 192.5].filter(x => x > from).map(x => ({ x, y: 105 })),
    );
// A bend around the upper right corner of its cell.
const bend = track(
    aside => `M${105 - aside} 0A${105 + aside} ${105 + aside} 0 0 0 ${CELL_SIZE} ${105 + aside}`,
    [11.25, 33.75, 56.25, 78.75].map(turn => ({
        x: CELL_SIZE - 105 * Math.cos((turn * Math.PI) / 180),
        y: 105 * Math.sin((turn * Math.PI) / 180),
        turn: 90 - turn,
    })),
);
// The turntable under the train or the station. The game turns it towards the rail.
const turntable = drawn =>
    picture(
        CELL_SIZE,
        CELL_SIZE,
        [
            drawn,
            blurred(4, disc(108, 110, 93, SHADE, { opacity: 0.5 })),
            disc(105, 105, 94, '#173a4c'),
            disc(105, 105, 88, halo('#5fc0bc', '#3d9aa0 80%', '#226a7c')),
            disc(105, 105, 74, 'none', { stroke: '#bff0e4', 'stroke-width': 6, opacity: 0.7 }),
        ],
        { edge: 'repeat' },
    );

const roundShading = (top, bottom, tone) =>
    linearAt(
        0,
        top,
        0,
        bottom,
        darker(tone, 0.45),
        `${tone} 24%`,
        `${lighter(tone, 0.55)} 50%`,
        `${tone} 76%`,
        darker(tone, 0.45),
    );
const [PAINT, BRASS, IRON] = ['#f0382c', '#ffc23d', '#2d64a8'];
// Steam, which drifts back over the engine. One gradient lights all of it as a single cloud.
const STEAM_GRADIENT = radialAt(116, 20, 100, '#ffffff', '#fffaf2 45%', '#c9bfe4');
const steam = table('188 96 10, 176 78 16, 150 56 25, 112 42 32, 74 38 22, 130 68 16').map(([x, y, r]) =>
    disc(x, y, r, STEAM_GRADIENT),
);
// The engine from above, facing right; it turns with the rail.
const locomotive = [
    blurred(6, rect(10, 48, 214, 118, 24, SHADE, { opacity: 0.6 })),
    path('M204 52L234 76V134L204 158z', roundShading(52, 158, BRASS)),
    rect(18, 50, 192, 110, 10, '#14263f'),
    [54, 148].map(y => rect(92, y, 112, 8, 4, BRASS)),
    rect(84, 66, 130, 78, 20, roundShading(66, 144, IRON)),
    [112, 160].map(x => rect(x, 66, 9, 78, 0, roundShading(66, 144, BRASS))),
    disc(141, 105, 17, halo('#fff3c0', `${BRASS} 55%`, darker(BRASS, 0.35))),
    disc(220, 105, 10, halo('#fffbe0', '#ffe27a')),
    rect(10, 40, 88, 130, 16, roundShading(40, 170, PAINT)),
    rect(22, 52, 64, 106, 10, roundShading(52, 158, lighter(PAINT, 0.12))),
    rect(36, 82, 36, 46, 7, roundShading(82, 128, BRASS)),
    disc(188, 105, 23, halo(lighter(IRON, 0.4), `${IRON} 80%`, '#101c30')),
    disc(188, 105, 14, '#0b1426'),
];

const station = [
    footShadow(105, 178, 88),
    lit({ size: 180, edge: 0.7 }, [
        rect(14, 160, 182, 18, 5, '#8d97a0'),
        rect(34, 84, 142, 78, 4, '#fff1d2'),
        rect(34, 84, 142, 12, 0, SHADE, { opacity: 0.22 }),
        [48, 136].map(x => [rect(x, 106, 26, 30, 4, '#3f9e6a'), rect(x + 4, 110, 18, 22, 2, '#bfe6ff')]),
        path('M88 162V120A17 17 0 0 1 122 120V162z', '#804040'),
        path('M12 88L46 46H164L198 88z', down('#57bd85', '#3f9e6a 50%', '#2d7a50')),
        line('M50 58H160M38 72H172', '#2d7a50', 3, { opacity: 0.5 }),
        path('M76 56V30L105 8L134 30V56z', '#fff1d2'),
        path('M68 34L105 4L142 34', 'none', {
            stroke: '#2d7a50',
            'stroke-width': 9,
            'stroke-linejoin': 'round',
        }),
        disc(105, 38, 15, '#4a5560'),
        disc(105, 38, 11.5, '#ffffff'),
        line('M105 38V31M105 38L110 41', '#33434c', 2.6),
    ]),
];

export const RailroadMapAssets = {
    canyon,
    floor_tile: picture(CELL_SIZE, CELL_SIZE, floor(), { edge: 'repeat' }),
    icon_train: picture(240, 240, [
        at(0, 15, locomotive),
        shadowed({ x: 2, y: 6, blur: 4, alpha: 0.35 }, steam),
    ]),
    icon_home: picture(CELL_SIZE, CELL_SIZE, station),
    icon_blocked: picture(CELL_SIZE, CELL_SIZE, [
        footShadow(105, 168, 82),
        figure('rock', { x: 10, y: 2, size: 188, matrix: colourMatrix(1.24, 0.68, 0.62), edge: 0.7 }),
    ]),

    // Rails in place of the pipes that art/main has under these names.
    pipe_horizontal: picture(CELL_SIZE, CELL_SIZE, straight(0), { edge: 'repeat' }),
    pipe_bend: picture(CELL_SIZE, CELL_SIZE, bend, { edge: 'repeat' }),
    tube_outlet: turntable(''),
    tube_outlet_open: turntable(straight(105)),
};
