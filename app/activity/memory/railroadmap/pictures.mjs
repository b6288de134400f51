import {
    SHADE,
    at,
    blurred,
    coat,
    darker,
    desert,
    disc,
    down,
    figure,
    ground,
    halo,
    lighter,
    line,
    linearAt,
    lit,
    path,
    picture,
    place,
    random,
    rect,
} from '#workshop';

const CELL = 210;
const [STEEL, TIMBER, GRAVEL] = ['#e9eef2', '#804040', '#c99a74'];

// A flag of the canyon's ground. All cells are alike, so that nothing helps to remember.
const floor = () => {
    const chance = random(12);
    const grains = Array.from({ length: 70 }, () => {
        const [x, y] = [chance.between(14, 190), chance.between(14, 196)];
        return `M${x} ${y}h${chance.between(2, 7)}`;
    });
    return [
        rect(0, 0, CELL, CELL, 0, '#c9814f'),
        rect(3, 3, CELL - 6, CELL - 6, 16, linearAt(0, 0, CELL, CELL, '#fbdcae', '#f3cb98 55%', '#ebbb85')),
        line(`M6 ${CELL - 22}V22Q6 6 22 6H${CELL - 22}`, '#fff6dc', 3, { opacity: 0.8 }),
        line(grains.join(''), '#c98f5c', 3, { opacity: 0.35 }),
    ];
};

// Rails are turned, so their light comes from no side. `way` draws a line at so many units from the middle of the track,
// `sleepers` are its places across it.
const track = (way, sleepers) => [
    line(way(0), '#a9764f', 142, { 'stroke-linecap': 'butt' }),
    line(way(0), GRAVEL, 132, { 'stroke-linecap': 'butt' }),
    sleepers.map(sleeper =>
        place(sleeper, rect(-9, -58, 18, 116, 4, '#5a2a2a'), rect(-6, -55, 12, 110, 3, TIMBER)),
    ),
    [-33, 33].map(aside => [
        line(way(aside), '#4a5560', 16, { 'stroke-linecap': 'butt' }),
        line(way(aside), '#9aa8b3', 11, { 'stroke-linecap': 'butt' }),
        line(way(aside), STEEL, 5, { 'stroke-linecap': 'butt' }),
    ]),
];
const straight = from =>
    track(
        aside => `M${from} ${105 + aside}H${CELL}`,
        [17.5, 52.5, 87.5, 122.5, 157.5, 192.5].filter(x => x > from).map(x => ({ x, y: 105 })),
    );
// About the upper right corner.
const bend = track(
    aside => `M${105 - aside} 0A${105 + aside} ${105 + aside} 0 0 0 ${CELL} ${105 + aside}`,
    [11.25, 33.75, 56.25, 78.75].map(turn => ({
        x: CELL - 105 * Math.cos((turn * Math.PI) / 180),
        y: 105 * Math.sin((turn * Math.PI) / 180),
        turn: 90 - turn,
    })),
);
// What train and station stand on; it turns to where the rail begins.
const turntable = drawn =>
    picture(
        CELL,
        CELL,
        [
            drawn,
            blurred(4, disc(108, 110, 93, SHADE, { opacity: 0.5 })),
            disc(105, 105, 92, '#33505c'),
            disc(105, 105, 87, halo('#86a9b0', '#6d929b 80%', '#4d717c')),
            disc(105, 105, 72, 'none', { stroke: '#9aa8b3', 'stroke-width': 6, opacity: 0.8 }),
        ],
        { edge: 'repeat' },
    );

// From above, looking to the right; it turns with the rail.
const round = (top, bottom, tone) =>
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
const [PAINT, BRASS, IRON] = ['#2f9a62', '#ffc23d', '#2b3a48'];
const locomotive = [
    blurred(5, rect(14, 58, 180, 94, 20, SHADE, { opacity: 0.5 })),
    path('M176 66L200 82V128L176 144z', round(66, 144, '#c8412f')),
    rect(24, 62, 156, 86, 8, IRON),
    [66, 138].map(y => rect(90, y, 86, 6, 3, BRASS, { opacity: 0.9 })),
    rect(78, 76, 106, 58, 14, round(76, 134, PAINT)),
    [104, 142].map(x => rect(x, 76, 5, 58, 0, round(76, 134, BRASS))),
    disc(126, 105, 14, halo('#fff3c0', `${BRASS} 55%`, darker(BRASS, 0.35))),
    disc(165, 105, 17, halo(lighter(IRON, 0.3), `${IRON} 80%`, '#16222e')),
    disc(165, 105, 10, '#0b1722'),
    disc(190, 105, 7, halo('#fffbe0', '#ffe27a')),
    rect(18, 54, 72, 102, 12, round(54, 156, PAINT)),
    rect(26, 62, 56, 86, 8, round(62, 148, '#f6ead0')),
    rect(42, 88, 24, 34, 5, '#0b2438', { opacity: 0.18 }),
];

const station = [
    ground(105, 178, 88),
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
    // Wider than the stage, so that long phones see each rock once.
    canyon: picture(1680, 960, place({ scale: [1680 / 1280, 1] }, desert({ far: 'mesas' })), {
        density: 1.2,
    }),
    floor_tile: picture(CELL, CELL, floor(), { edge: 'repeat' }),
    icon_train: picture(CELL, CELL, locomotive),
    icon_home: picture(CELL, CELL, station),
    icon_blocked: picture(CELL, CELL, [
        ground(105, 168, 82),
        figure('rock', { x: 20, y: 14, size: 170, matrix: coat(1.18, 0.82, 0.66), edge: 0.7 }),
    ]),

    // In place of pipes.
    pipe_horizontal: picture(CELL, CELL, straight(0), { edge: 'repeat' }),
    pipe_bend: picture(CELL, CELL, bend, { edge: 'repeat' }),
    tube_outlet: turntable(''),
    tube_outlet_open: turntable(straight(105)),
};
