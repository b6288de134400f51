import {
    CHALK_CLIFF,
    CLIFF_THINGS,
    LIGHT,
    across,
    blurred,
    clip,
    darker,
    down,
    figure,
    lighter,
    line,
    linearAt,
    mix,
    oval,
    path,
    picture,
    piggy,
    place,
    random,
    rect,
    rollingPiggy,
    table,
    wood,
} from '#workshop';

const wave = time => Math.sin(time * 2 * Math.PI);

const HILLS_HEIGHT = 440;
const sunlight = (y, height, alpha) =>
    rect(0, y, 1280, height, 0, down('#ffe08a00', `#ffe08a${alpha}`, '#ffe08a00'));
const sunbeams = blurred(
    7,
    table('300 70 60, 430 90 20, 590 60 -30, 720 100 -60').map(([x, width, lean]) =>
        path(
            `M${x} 60h${width * 0.5}L${x + width * 1.5 - lean * 3} ${HILLS_HEIGHT}h${-width}z`,
            linearAt(0, 60, 0, HILLS_HEIGHT, '#fff0a800', '#fff0a8 40%', '#ffe08a00'),
            { opacity: 0.5 },
        ),
    ),
);
// Woods with the sun between the trees. They are dark, so that the pieces of the game stand out.
const hills = [
    path(`M0 150Q160 130 300 90T640 66T980 96T1280 150V${HILLS_HEIGHT}H0z`, down('#6fc2c0', '#b8e0a8 50%')),
    wood({
        colours: ['#9fd67a', '#3f9f7a', '#1d7272'],
        y: x => 178 - 44 * Math.cos((x / 640) * Math.PI),
        size: 0.34,
        rows: 2,
        step: 30,
        bottom: HILLS_HEIGHT,
        seed: 6,
    }),
    sunlight(130, 200, 'c0'),
    wood({
        colours: ['#6fc060', '#14785e', '#0a4c52'],
        y: x => 286 - 66 * Math.abs((x - 640) / 640) ** 2,
        size: 0.5,
        rows: 1,
        step: 40,
        bottom: HILLS_HEIGHT,
        seed: 8,
    }),
    sunlight(230, 170, '70'),
    sunbeams,
    wood({
        colours: ['#2f8f58', '#0b4f4c', '#06303c'],
        y: x => 376 - 90 * Math.abs((x - 640) / 640) ** 2,
        size: 0.62,
        rows: 1,
        step: 50,
        firs: 0.4,
        bottom: HILLS_HEIGHT,
        seed: 3,
    }),
    rect(0, 340, 1280, 100, 0, down('#04283800', '#042838c0')),
];

// The wall at the left: mossy blocks. It begins 200 units left of the stage; some stones jut out.
const WALL = { width: 280, edgeX: 264, height: 896 };
const chance = random(17);
const moss = (x, y, width) =>
    place(
        { x, y, scale: [width / 60, 1.25] },
        path('M2 4H58L52 20Q30 30 8 18z', down('#140c2890', '#140c2800')),
        path(
            'M-1 3Q0 -5 9 -5Q16 -10 25 -6Q36 -11 44 -6Q58 -7 61 3Q58 9 54 5Q50 15 45 6Q39 10 35 6Q30 19 24 6Q18 10 15 6Q10 13 6 6Q1 8 -1 3z',
            down('#c4e05a', '#6fae3a 45%', '#2f6e3a'),
        ),
    );
const stone = (left, right, top, bottom) => {
    const [x1, x2, x3, x4] = [left, right, right, left].map(x => x + chance.between(-5, 5)),
        [y1, y2, y3, y4] = [top, top, bottom, bottom].map(y => y + chance.between(-5, 5)),
        tone = mix('#bd9070', '#84698a', chance());
    const outline = `M${x1 + 9} ${y1}L${x2 - 9} ${y2}L${x2} ${y2 + 10}L${x3} ${y3 - 12}L${x3 - 12} ${y3}L${x4 + 10} ${y4}L${x4} ${y4 - 10}L${x1} ${y1 + 10}z`;
    return [
        path(
            outline,
            linearAt(left, top, right, bottom, lighter(tone, 0.26), `${tone} 45%`, darker(tone, 0.42)),
            { stroke: '#2a1f3a', 'stroke-width': 3, 'stroke-linejoin': 'round' },
        ),
        line(`M${x1 + 5} ${y1 + 14}L${x1 + 11} ${y1 + 4}L${x2 - 12} ${y2 + 4}`, '#ffd9a8', 3.5, {
            opacity: 0.6,
        }),
        chance() < 0.35
            ? line(`M${x2 - 14} ${y2 + 12}l-12 14l5 11l-10 12`, darker(tone, 0.5), 3, { opacity: 0.55 })
            : '',
    ];
};
const wall = () => {
    const rows = [];
    for (let y = -10, row = 0; y < WALL.height; row++) {
        const rowHeight = chance.between(62, 96),
            rowEnd = WALL.edgeX + chance.between(3, 11),
            joints = row % 2 ? [-20, 66, 168, rowEnd] : [-20, 118, 200, rowEnd];
        rows.push(
            joints.slice(1).map((right, i) => stone(joints[i], right, y, y + rowHeight)),
            moss(joints[1 + (row % 2)] + 4, y + 3, chance.between(52, 84)),
        );
        y += rowHeight;
    }
    return [
        rect(0, 0, WALL.edgeX, WALL.height, 0, '#2a1f3a'),
        rows,
        rect(0, 0, WALL.edgeX, WALL.height, 0, across('#1a103890', '#1a103800 80%')),
    ];
};

export const ZeredOdazadaradAssets = {
    ...CHALK_CLIFF,
    ...CLIFF_THINGS,
    piggy_run_: picture(58, 58, rollingPiggy()),
    ...clip('piggy_idle', 24, time => picture(72, 84, piggy({ squash: wave(time) * 0.015 }))),
    ...clip('piggy_prerun', 12, time =>
        picture(72, 84, piggy({ legs: 1 - time, squash: Math.sin(time * Math.PI) * 0.12 })),
    ),
    ...clip('piggy_home', 24, time =>
        picture(72, 84, piggy({ lift: Math.abs(wave(time)) * 14, turn: wave(time) * 6 })),
    ),
    wall: picture(WALL.width, WALL.height, wall(), { density: 1.4 }),
    hills: picture(1280, HILLS_HEIGHT, hills, { density: 1 }),
    // Tracing paper: half-transparent white, with a soft rim.
    canvas: picture(64, 64, [
        rect(1, 1, 62, 62, 9, '#ffffff', { opacity: 0.5 }),
        blurred(1.2, rect(3, 3, 58, 58, 8, 'none', { stroke: LIGHT, 'stroke-width': 3, opacity: 0.75 })),
    ]),
    obstacle_barrel: picture(68, 89, [
        path('M10 1H54Q68 27 68 44T54 88H13Q0 62 0 44T10 1z', across('#e3ac6a', '#c98a4e 40%', '#7e4718')),
        [14, 68].map(y =>
            path(
                `M4 ${y}Q34 ${y + 7} 64 ${y}V${y + 8}Q34 ${y + 15} 4 ${y + 8}z`,
                across('#b7c6ce', '#5e6f80'),
            ),
        ),
        oval(32, 5, 22, 4.5, '#7e4718'),
    ]),
    obstacle_mushroom: picture(48, 54, figure('mushroom', { x: -4, y: -1, size: 56 })),
    obstacle_tree2: picture(98, 127, figure('deciduous-tree', { x: -5, y: 22, size: 108, edge: 0.6 })),
};
