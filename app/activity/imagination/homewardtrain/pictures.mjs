import {
    SHADE,
    at,
    blurred,
    darker,
    disc,
    figure,
    group,
    laid,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    random,
    rect,
    series,
    table,
} from '#workshop';

// Projects a point into the slanted view. Along the sides of a tile, u runs to the lower right and v to the lower left,
// both in hundredths of a tile from its middle; h is the height above the ground.
const project = ([u, v, h = 0]) => [(u - v) * 0.64, (u + v) * 0.32 - h].map(units => +units.toFixed(1));
const pathPoint = point => project(point).join(' ');
const face = (corners, tone, more = {}) =>
    path(`M${corners.map(pathPoint).join('L')}z`, tone, {
        stroke: tone,
        'stroke-width': 1.2,
        'stroke-linejoin': 'round',
        ...more,
    });
// onLeft() draws on the side of a box that faces the lower left, onRight() on the one that faces the lower right. From
// the corner at u, v and h, x runs to the right in hundredths of a tile, and y runs down in units.
const onLeft = (u, v, h, ...drawn) =>
    group({ transform: `matrix(.64 .32 0 1 ${pathPoint([u, v, h])})` }, drawn);
const onRight = (u, v, h, ...drawn) =>
    group({ transform: `matrix(.64 -.32 0 1 ${pathPoint([u, v, h])})` }, drawn);

// Points in a box over u1..u2 and v1..v2 between the heights `low` and `high`. Each is given in fractions of the box:
// '0 1 0' is at u1, v2 and `low`, '.5 .5 1' above the middle at `high`.
const pointsWithin = ([u1, v1, u2, v2], low, high, points) =>
    table(points).map(([u, v, h]) => [u1 + u * (u2 - u1), v1 + v * (v2 - v1), low + h * (high - low)]);

// A box over `area` from `low` to `high`.
const box = (area, low, high, tone) => [
    face(pointsWithin(area, low, high, '0 1 0, 1 1 0, 1 1 1, 0 1 1'), tone),
    face(pointsWithin(area, low, high, '1 1 0, 1 0 0, 1 0 1, 1 1 1'), darker(tone, 0.24)),
    face(pointsWithin(area, low, high, '0 0 1, 1 0 1, 1 1 1, 0 1 1'), lighter(tone, 0.5)),
];

// The sun stands low: shadows are long, and fall to the right.
const SHADOW_SLOPE = 0.19;
const castShadow = (length, width) =>
    blurred(
        2,
        place(
            { turn: Math.atan(SHADOW_SLOPE) * (180 / Math.PI) },
            oval(length * 0.46, 0, length * 0.54, width, SHADE, { opacity: 0.42 }),
        ),
    );
// The shadow of a house over -u..u and -v..v, whose roof rises from `wallHeight` to `top`.
const houseShadow = (u, v, wallHeight, top) => {
    const shadowPoint = (u, v, distance) => {
        const [x, y] = project([u, v]);
        return `${x + distance} ${y + distance * SHADOW_SLOPE}`;
    };
    const outline = [
        shadowPoint(-u, -v, 0),
        shadowPoint(u, -v, wallHeight),
        shadowPoint(0, 0, top * 1.6),
        shadowPoint(u, v, wallHeight),
        shadowPoint(u, v, 0),
        shadowPoint(-u, v, 0),
    ];
    return blurred(2.5, path(`M${outline.join('L')}z`, SHADE, { opacity: 0.44 }));
};

// A picture of a thing that stands: its foot is half way across, 40 units above the lower edge.
const standingPicture = (width, height, drawn) => picture(width, height, at(width / 2, height - 40, drawn));

// --- The lanes

// A tile of a lane. `lines` are seen from above, in hundredths of a tile from its middle, with x to the lower right.
const road = (...lines) =>
    picture(128, 64, [
        laid(
            { width: 128 },
            lines.map(d => line(d, '#8d7a58', 50, { 'stroke-linecap': 'butt' })),
            lines.map(d => line(d, '#fff3d2', 46, { 'stroke-linecap': 'butt' })),
            lines.map(d => line(d, '#dcc69a', 36, { 'stroke-linecap': 'butt' })),
            lines.map(d =>
                line(d, '#fff8e4', 2.4, {
                    'stroke-linecap': 'butt',
                    'stroke-dasharray': '9 8',
                    opacity: 0.9,
                }),
            ),
        ),
    ]);
const ROW_LANE = 'M-51 0H51',
    COLUMN_LANE = 'M0 -51V51';

const meadow = () => {
    const chance = random(6);
    const blades = Array.from({ length: 46 }, () => {
        const [x, y] = [chance.between(0, 128), chance.between(4, 64)];
        return `M${x} ${y}q${chance.between(-1, 1)} -3 ${chance.between(-2.5, 2.5)} -5`;
    });
    return [
        rect(0, 0, 128, 64, 0, '#2f9a35'),
        path('M64 0L128 32L64 64L0 32z', '#39a63a'),
        line(blades.slice(0, 24).join(''), '#1f7f2f', 1.4, { opacity: 0.5 }),
        line(blades.slice(24).join(''), '#72cc4c', 1.3, { opacity: 0.55 }),
    ];
};

// What the player touches to turn a switch. Cars pass over it.
const turntable = () => {
    const DARK = '#2c3b3a';
    return picture(128, 72, [
        oval(64, 34, 62, 30, SHADE, { opacity: 0.34 }),
        oval(64, 37, 52, 26, darker(DARK, 0.5)),
        oval(64, 31, 52, 26, '#fff3c9'),
        oval(
            64,
            31,
            47,
            23,
            linearAt(24, 12, 100, 52, lighter(DARK, 0.34), `${DARK} 55%`, darker(DARK, 0.1)),
        ),
        at(
            0,
            -1,
            laid(
                { width: 128 },
                [0, 180].map(turn =>
                    place(
                        { turn },
                        line('M-27 5A27 27 0 0 1 12 -24', '#fffdf0', 10, { 'stroke-linecap': 'butt' }),
                        path('M17 -42L34 -11L3 -8z', '#fffdf0'),
                    ),
                ),
            ),
        ),
    ]);
};

// --- The cars

const GLASS = '#46617a';

// A car, light grey to be tinted. `direction` is 0 to the lower right, 1 to the lower left, 2 to the upper right.
function car(direction) {
    const isAcross = direction === 0;
    // The area from `from` to `to` along the car and `halfWidth` to each side of its middle line, as [u1, v1, u2, v2].
    const footprint = (from, to, halfWidth) =>
        isAcross
            ? [from, -halfWidth, to, halfWidth]
            : direction === 1
              ? [-halfWidth, from, halfWidth, to]
              : [-halfWidth, -to, halfWidth, -from];
    const body = footprint(-34, 34, 18),
        cabin = footprint(-24, 14, 15);
    const [u1, v1, u2, v2] = body,
        [cabinU1, , cabinU2, cabinV2] = cabin;
    const wheel = x => disc(x, 1, 7, '#26303c') + disc(x, 1, 3, '#c9d2da');
    const lamps = colour => [4, 25].map(x => rect(x, 4, 7, 4, 1.6, colour));
    const wheels = [13, 55].map(x => wheel(x));
    return picture(
        96,
        72,
        at(
            48,
            42,
            blurred(
                3,
                face(pointsWithin([u1 - 2, v1, u2 + 6, v2 + 3], 0, 0, '0 0 0, 1 0 0, 1 1 0, 0 1 0'), SHADE, {
                    opacity: 0.45,
                }),
            ),
            box(body, 5, 17, '#e9e9e9'),
            isAcross
                ? [
                      onLeft(u1, v2, 6, wheels),
                      onRight(u2, v2, 17, lamps('#fff6b0'), rect(9, 8, 18, 2.4, 1, '#8a939c')),
                  ]
                : [
                      onRight(u2, v2, 6, wheels),
                      onLeft(
                          u1,
                          v2,
                          17,
                          lamps(direction === 1 ? '#fff6b0' : '#ff5a48'),
                          rect(9, 8, 18, 2.4, 1, '#8a939c'),
                      ),
                  ],
            box(cabin, 17, 30, '#eeeeee'),
            onLeft(
                cabinU1,
                cabinV2,
                28,
                isAcross
                    ? [rect(3, 0, 15, 9, 2, GLASS), rect(21, 0, 14, 9, 2, GLASS)]
                    : rect(3, 0, 24, 9, 2.5, GLASS),
            ),
            onRight(
                cabinU2,
                cabinV2,
                28,
                isAcross
                    ? rect(3, 0, 24, 9, 2.5, GLASS)
                    : [rect(3, 0, 15, 9, 2, GLASS), rect(21, 0, 14, 9, 2, GLASS)],
            ),
        ),
    );
}

// --- The houses

// `roof` says which way the roof slopes: 'left', 'right', or to all sides, as a 'tent'.
const HOMES = [
    { roof: 'left', wallHeight: 34 },
    { roof: 'right', wallHeight: 34 },
    { roof: 'tent', wallHeight: 30 },
    { roof: 'left', wallHeight: 46, chimney: true },
    { roof: 'right', wallHeight: 46, chimney: true },
    { roof: 'tent', wallHeight: 46 },
];
const WALL_COLOUR = '#f7ecd6',
    HALF_WIDTH = 41,
    ROOF_HEIGHT = 34;
const homePicture = drawn => standingPicture(300, 144, drawn);
// A lit window: somebody is at home.
const pane = (x, y) => [
    rect(x - 1, y - 1, 17, 15, 2, '#8a5a3a'),
    rect(x + 1, y + 1, 13, 11, 1, linearAt(0, y, 0, y + 12, '#fff6b8', '#ffb93a')),
];
// A flowering bush with its foot at u, v.
const bush = (u, v, flowerColour) => {
    const [x, y] = project([u, v]);
    return [
        oval(x + 5, y + 1, 13, 5, SHADE, { opacity: 0.35 }),
        table('-6 -5 7, 6 -5 7, 0 -9 8').map(([dx, dy, r]) =>
            disc(x + dx, y + dy, r, linearAt(x - 8, y - 16, x + 10, y, '#8fdc4c', '#1f7a34')),
        ),
        table('-7 -7, 0 -13, 7 -6, 0 -5').map(([dx, dy]) => disc(x + dx, y + dy, 2.6, flowerColour)),
    ];
};
const FLOWER_COLOURS = ['#ff9ccb', '#fff3a0', '#ffffff', '#ff8a6a', '#ffe14a', '#ffb3e0'];
const walls = ({ roof, wallHeight }, i) => {
    const ground = [-HALF_WIDTH, -HALF_WIDTH, HALF_WIDTH, HALF_WIDTH];
    const gable = corners => pointsWithin(ground, wallHeight, wallHeight + ROOF_HEIGHT, corners);
    const panes = table(wallHeight > 40 ? '16 8, 44 8, 44 26' : '44 12').map(([x, y]) => pane(x, y));
    return homePicture([
        houseShadow(HALF_WIDTH, HALF_WIDTH, wallHeight, wallHeight + ROOF_HEIGHT),
        box(ground, 0, wallHeight, WALL_COLOUR),
        roof === 'left' ? face(gable('1 1 0, 1 0 0, 1 .5 1'), darker(WALL_COLOUR, 0.24)) : '',
        roof === 'right' ? face(gable('0 1 0, 1 1 0, .5 1 1'), WALL_COLOUR) : '',
        onLeft(-HALF_WIDTH, HALF_WIDTH, wallHeight, panes),
        onRight(HALF_WIDTH, HALF_WIDTH, wallHeight, panes),
        [-22, 6, 34].map(v => bush(HALF_WIDTH + 8, v, FLOWER_COLOURS[i])),
        bush(34, HALF_WIDTH + 7, FLOWER_COLOURS[i]),
    ]);
};
// The roof and the door of a home, light grey, to be tinted.
const roofAndDoor = ({ roof, wallHeight, chimney }) => {
    const roofHalfWidth = HALF_WIDTH + 6,
        top = wallHeight + ROOF_HEIGHT + (roof === 'tent' ? 6 : 2);
    const litTone = '#ffffff',
        shadedTone = '#c9c9c9';
    const roofPoints = text =>
        pointsWithin(
            [-roofHalfWidth, -roofHalfWidth, roofHalfWidth, roofHalfWidth],
            wallHeight - 5,
            top,
            text,
        );
    const slope = (corners, tone) => face(roofPoints(corners), tone);
    // Rows of roof tiles, from one edge of a slope to the other. Each edge is written from the ridge down.
    const tiles = (edge, other) => {
        const pointOnEdge = ([above, below], fraction) =>
            pathPoint(above.map((from, i) => from + (below[i] - from) * fraction));
        return [0.2, 0.4, 0.6, 0.8]
            .map(
                fraction =>
                    `M${pointOnEdge(roofPoints(edge), fraction)}L${pointOnEdge(roofPoints(other), fraction)}`,
            )
            .join('');
    };
    const slopes = {
        left: () => [
            slope('0 0 0, 1 0 0, 1 .5 1, 0 .5 1', '#e4e4e4'),
            slope('0 1 0, 1 1 0, 1 .5 1, 0 .5 1', litTone),
            line(tiles('0 .5 1, 0 1 0', '1 .5 1, 1 1 0'), '#9a9a9a', 1.4, { opacity: 0.6 }),
        ],
        right: () => [
            slope('0 0 0, 0 1 0, .5 1 1, .5 0 1', '#f4f4f4'),
            slope('1 0 0, 1 1 0, .5 1 1, .5 0 1', shadedTone),
            line(tiles('.5 0 1, 1 0 0', '.5 1 1, 1 1 0'), '#8a8a8a', 1.4, { opacity: 0.6 }),
        ],
        tent: () => [
            slope('0 1 0, 1 1 0, .5 .5 1', litTone),
            slope('1 1 0, 1 0 0, .5 .5 1', shadedTone),
            line(
                tiles('.5 .5 1, 0 1 0', '.5 .5 1, 1 1 0') + tiles('.5 .5 1, 1 1 0', '.5 .5 1, 1 0 0'),
                '#8a8a8a',
                1.4,
                { opacity: 0.5 },
            ),
        ],
    };
    return homePicture([
        chimney ? box([-20, -20, -8, -8], wallHeight + 12, wallHeight + ROOF_HEIGHT + 12, '#dddddd') : '',
        slopes[roof](),
        onLeft(-HALF_WIDTH, HALF_WIDTH, 25, rect(16, 0, 18, 25, 2, '#e6e6e6'), disc(30, 14, 1.5, '#555555')),
    ]);
};

const school = () => {
    const [halfWidth, halfDepth, wallHeight] = [54, 44, 50];
    const wallColour = '#f2a35e',
        roofColour = '#ffd91a';
    const ground = [-halfWidth, -halfDepth, halfWidth, halfDepth],
        eaves = [-halfWidth - 6, -halfDepth - 6, halfWidth + 6, halfDepth + 6],
        spire = [-18, -16, 18, 20];
    const windows = count =>
        Array.from({ length: count }, (_, i) => [pane(8 + i * 22, 8), pane(8 + i * 22, 28)]);
    return standingPicture(340, 166, [
        houseShadow(halfWidth, halfDepth, wallHeight, wallHeight + 30),
        box(ground, 0, wallHeight, wallColour),
        onLeft(
            -halfWidth,
            halfDepth,
            wallHeight,
            windows(2),
            at(70, 0, windows(1)),
            rect(52, 24, 22, 26, 2, '#8a4a2a'),
            rect(62.2, 26, 1.6, 24, 0, '#5a2c16'),
        ),
        onRight(halfWidth, halfDepth, wallHeight, windows(4)),
        face(
            pointsWithin(eaves, wallHeight, wallHeight + 30, '0 0 0, 1 0 0, 1 .5 1, 0 .5 1'),
            darker(roofColour, 0.1),
        ),
        face(
            pointsWithin(ground, wallHeight, wallHeight + 28, '1 1 0, 1 0 0, 1 .5 1'),
            darker(wallColour, 0.24),
        ),
        face(
            pointsWithin(eaves, wallHeight - 4, wallHeight + 30, '0 1 0, 1 1 0, 1 .5 1, 0 .5 1'),
            roofColour,
        ),
        box([-14, -12, 14, 16], wallHeight + 14, wallHeight + 44, '#fff3d8'),
        onLeft(
            -14,
            16,
            wallHeight + 42,
            disc(14, 13, 10, '#fffdf2', { stroke: '#8a5a2a', 'stroke-width': 2 }),
            line('M14 13V6.5M14 13H19', '#5a3a1c', 2),
        ),
        face(pointsWithin(spire, wallHeight + 42, wallHeight + 64, '0 1 0, 1 1 0, .5 .5 1'), '#f1693c'),
        face(pointsWithin(spire, wallHeight + 42, wallHeight + 64, '1 1 0, 1 0 0, .5 .5 1'), '#b8451f'),
    ]);
};

// --- What stands beside the lanes

const plant = (name, size, options = {}) =>
    standingPicture(172, 150, [
        castShadow(size * 0.82, size * 0.15),
        figure(name, { x: -size / 2, y: 2 - size, size, ...options }),
    ]);
const rockGarden = () => {
    const tulips = (...spots) =>
        spots.map(([x, y, hue]) => figure('tulip', { x: x - 21, y: y - 42, size: 42, hue }));
    return standingPicture(120, 100, [
        oval(4, 2, 46, 18, SHADE, { opacity: 0.32 }),
        oval(0, 0, 44, 18, linearAt(-30, -12, 30, 12, '#9a6238', '#5f3820')),
        tulips([-20, -4, 0], [20, -4, -60]),
        figure('rock', { x: -20, y: -31, size: 40 }),
        tulips([-28, 7, 60], [28, 6, 0], [8, 13, 60]),
    ]);
};

// Draws flat on the ground, in hundredths of a tile from the middle.
const onGround = (...drawn) => at(-64, -32, laid({ width: 128 }, drawn));

const bench = (u, v, tone) =>
    at(
        ...project([u, v]),
        blurred(2.5, face(table('-24 -12, 34 -18, 34 14, -24 14'), SHADE, { opacity: 0.4 })),
        box([-22, -12, 22, -7], 8, 24, tone),
        [-18, 14].map(u => box([u, -8, u + 4, 8], 0, 8, '#5d6a74')),
        box([-22, -8, 22, 10], 8, 11, tone),
    );
// The park's middle lies a tile behind the foot of its picture, so that the park leaves the lanes free.
const park = () =>
    standingPicture(
        420,
        300,
        at(
            0,
            -64,
            onGround(
                rect(-134, -134, 268, 268, 60, '#8d7a58', { transform: 'translate(3 3)' }),
                rect(-134, -134, 268, 268, 60, linearAt(-134, -134, 134, 134, '#fff1cc', '#dcc08a')),
                rect(-118, -118, 236, 236, 48, 'none', { stroke: '#c9a768', 'stroke-width': 4 }),
                disc(0, 0, 66, '#e9cf9a', { stroke: '#c9a768', 'stroke-width': 4 }),
            ),
            at(0, 6, castShadow(96, 20)),
            figure('fountain', { x: -66, y: -106, size: 132 }),
            bench(-84, 78, '#e59a3c'),
            bench(78, -84, '#4a9ade'),
        ),
    );
// Two goals, and the pitch between them.
const pitch = () => {
    const goal = u =>
        line(
            `M${pathPoint([u, -26])}L${pathPoint([u, -26, 26])}L${pathPoint([u, 26, 26])}L${pathPoint([u, 26])}`,
            '#ffffff',
            4,
        );
    return standingPicture(
        360,
        220,
        at(
            0,
            -64,
            onGround(
                rect(-160, -104, 320, 208, 10, '#1f7f2f'),
                Array.from({ length: 8 }, (_, i) =>
                    rect(-156 + i * 39, -100, 39, 200, 0, i % 2 ? '#6cc644' : '#57b43c'),
                ),
                line(
                    'M-146 -90H146V90H-146zM0 -90V90M-146 -42H-104V42H-146M146 -42H104V42H146M30 0A30 30 0 1 1 30 -.1',
                    '#f4ffe0',
                    4.5,
                ),
            ),
            goal(-146),
            castShadow(26, 5),
            figure('soccer-ball', { x: -14, y: -24, size: 28 }),
            goal(146),
        ),
    );
};

export const HomewardTrainAssets = {
    isotile_earth: picture(128, 64, meadow(), { edge: 'repeat' }),
    road_02: road(ROW_LANE),
    road_13: road(COLUMN_LANE),
    // Bends that a switch shows instead of a straight lane. KINDS in Road.cpp explains the names.
    road_0302: road('M-51 0H-12Q0 0 0 12V51'),
    road_1213: road('M0 -51V-12Q0 0 12 0H51'),
    road_0102: road('M-51 0H-12Q0 0 0 -12V-51'),
    road_2313: road('M0 51V12Q0 0 12 0H51'),
    road_switch: turntable(),
    iso_car_forward_02: car(0),
    iso_car_forward_13: car(1),
    iso_car_backward_13: car(2),
    iso_school: school(),
    ...series('iso_home', HOMES, walls, 0),
    ...series('iso_roof', HOMES, roofAndDoor, 0),
    stuff_tree1: plant('deciduous-tree', 92),
    stuff_tree2: plant('evergreen-tree', 98),
    stuff_tree3: plant('deciduous-tree', 76, { hue: 24 }),
    stuff_tree4: plant('evergreen-tree', 76, { hue: -16 }),
    stuff_fountain: park(),
    stuff_bench1: standingPicture(100, 90, bench(0, 0, '#e59a3c')),
    stuff_bench2: standingPicture(100, 90, bench(0, 0, '#4a9ade')),
    stuff_bench3: standingPicture(100, 90, bench(0, 0, '#e8604a')),
    stuff_gate: pitch(),
    stuff_rock1: rockGarden(),
};
