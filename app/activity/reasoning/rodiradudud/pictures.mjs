import {
    SUITS,
    across,
    at,
    clipped,
    disc,
    down,
    halo,
    lettering,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    rect,
    roundKey,
    scene,
    shadowed,
    slant,
    wideBackground,
    wideRect,
} from '#workshop';

const [BRASS, OLD_BRASS, PLUM] = ['#e0b04a', '#8f5a20', '#743c60'];
const brass = slant(lighter(BRASS, 0.6), `${BRASS} 42%`, OLD_BRASS);
const enamel = (cx, cy, r) =>
    radialAt(cx - r * 0.3, cy - r * 0.4, r * 1.5, '#fffdf4', '#fbf3de 55%', '#e3d3b4');

// A wheel of the clockwork, around (0, 0).
const gear = (r, teeth, colour = BRASS) => {
    const teethShapes = Array.from({ length: teeth }, (_, i) =>
        place(
            { turn: (i * 360) / teeth },
            path(
                `M${-r * 0.13} ${-r * 0.84}L${-r * 0.08} ${-r}H${r * 0.08}L${r * 0.13} ${-r * 0.84}z`,
                colour,
            ),
        ),
    );
    return [
        teethShapes,
        disc(0, 0, r * 0.74, 'none', { stroke: colour, 'stroke-width': r * 0.26 }),
        [0, 60, 120].map(turn => place({ turn }, rect(-r * 0.07, -r * 0.7, r * 0.14, r * 1.4, 0, colour))),
        disc(0, 0, r * 0.62, 'none', { stroke: '#fff4cf', 'stroke-width': 1.2, opacity: 0.5 }),
        disc(0, 0, r * 0.2, colour),
        disc(0, 0, r * 0.09, '#5c3350'),
    ];
};

// A brass clock, 564 wide; a small window in its dial shows the clockwork.
const clockFace = at(
    320,
    320,
    shadowed({ x: 7, y: 13, blur: 9, alpha: 0.65, colour: '#02161a' }, disc(0, 0, 282, brass)),
    disc(0, 0, 280, 'none', { stroke: '#fff6d6', 'stroke-width': 3, opacity: 0.65 }),
    // The lamp's gleam on the rim.
    line('M-254 -103A274 274 0 0 1 -103 -254', '#fffbe0', 9, { opacity: 0.75 }),
    disc(0, 0, 263, slant(OLD_BRASS, BRASS, lighter(BRASS, 0.55))),
    disc(0, 0, 255, enamel(0, 0, 255)),
    Array.from({ length: 60 }, (_, i) =>
        place(
            { turn: i * 6 },
            i % 5 ? line('M0 -247V-241', PLUM, 2.4, { opacity: 0.5 }) : disc(0, -244, 4.2, PLUM),
        ),
    ),
    [236, 154].map(r => disc(0, 0, r, 'none', { stroke: PLUM, 'stroke-width': 1.4, opacity: 0.35 })),
    disc(0, 0, 77, brass),
    disc(0, 0, 71, '#3b1d33'),
    clipped(
        disc(0, 0, 71, '#000'),
        place({ x: -28, y: -28, turn: 8 }, gear(44, 14, '#b98a3a')),
        place({ x: 38, y: 22 }, gear(38, 12, '#9c7030')),
        place({ x: -22, y: 48, turn: 5 }, gear(24, 9, '#c99a44')),
        path('M-98 0A98 98 0 0 1 98 0A98 84 0 0 0 -98 0z', '#1c0c18', { opacity: 0.55 }),
    ),
    disc(0, 0, 71, 'none', { stroke: '#1c0c18', 'stroke-width': 3, opacity: 0.5 }),
    // A gleam on the glass.
    path('M-204 -100A226 226 0 0 1 0 -234A250 250 0 0 0 -204 -100z', '#ffffff', { opacity: 0.5 }),
);

const hand = (width, height, content) =>
    picture(width, height, shadowed({ x: 1.5, y: 2.5, blur: 1.6, alpha: 0.4 }, content));
const STEEL = slant('#5c3350', '#351a2d');

// A white symbol, which the code tints.
const symbol = suit =>
    picture(128, 128, [
        place(
            { x: 64, y: 64, scale: 2.75 },
            path(SUITS[suit], linearAt(0, -20, 0, 20, '#ffffff', '#e9e9e9 55%', '#bdbdbd')),
            clipped(
                path(SUITS[suit], '#000'),
                at(
                    1.2,
                    1.8,
                    path(SUITS[suit], 'none', { stroke: '#ffffff', 'stroke-width': 2, opacity: 0.8 }),
                ),
            ),
        ),
    ]);

// The clockmaker's wall in the light of a copper lamp.
const lamplight = radialAt(
    -66,
    290,
    1560,
    '#fff0b0',
    '#a9cc8c 6%',
    '#3f9f8a 16%',
    '#17706f 34%',
    '#0c4c54 62%',
    '#052a34',
);
// Stripes of the cloth that covers the wall.
const cloth = [
    line(Array.from({ length: 22 }, (_, i) => `M${i * 80 - 200} 0V960`).join(''), '#5fc0a0', 20, {
        opacity: 0.07,
    }),
    line(Array.from({ length: 21 }, (_, i) => `M${i * 80 - 160} 0V960`).join(''), '#e8c468', 2, {
        opacity: 0.16,
    }),
];

// A small dial around (0, 0). `hourTurn`, `minuteTurn`: where its hands point, in degrees.
const dial = (r, hourTurn, minuteTurn) => [
    disc(0, 0, r, brass),
    disc(0, 0, r * 0.86, OLD_BRASS),
    disc(0, 0, r * 0.82, enamel(0, 0, r * 0.82)),
    Array.from({ length: 12 }, (_, i) =>
        place({ turn: i * 30 }, line(`M0 ${-r * 0.7}v${r * 0.09}`, PLUM, r * 0.06)),
    ),
    place({ turn: hourTurn }, line(`M0 0V${-r * 0.4}`, '#3a1a2c', r * 0.11)),
    place({ turn: minuteTurn }, line(`M0 0V${-r * 0.6}`, '#3a1a2c', r * 0.075)),
    disc(0, 0, r * 0.1, BRASS),
];

const WALNUT = ['#b8703a', '#7a4022 45%', '#3c1a10'];
const HANGING_SHADOW = { x: 6, y: 14, blur: 8, alpha: 0.6, colour: '#02161a' };

// A clock in a walnut case, with its pendulum behind glass.
const pendulumClock = (x, y, height, hourTurn, minuteTurn, swing) =>
    place(
        { x, y, scale: 0.92 },
        shadowed(
            HANGING_SHADOW,
            path('M-66 26Q-40 22 0 -22Q40 22 66 26V38H-66z', slant(...WALNUT)),
            rect(-58, 34, 116, height - 54, 4, across(...WALNUT)),
            path(`M-66 ${height - 24}H66L44 ${height}H-44z`, slant(...WALNUT)),
        ),
        rect(-43, 138, 86, height - 176, 5, across('#1c0a10', '#4a2018')),
        place(
            { y: 120, turn: swing },
            line(`M0 0V${height - 206}`, BRASS, 5),
            disc(0, height - 200, 23, brass),
            disc(-6, height - 207, 7, '#fffbe0', { opacity: 0.7 }),
        ),
        rect(-43, 138, 86, height - 176, 5, 'none', { stroke: BRASS, 'stroke-width': 3.5 }),
        path(`M-38 ${height - 60}L14 143H34L-38 ${height - 60}z`, '#ffffff', { opacity: 0.1 }),
        place({ y: 86 }, dial(48, hourTurn, minuteTurn)),
        line('M-56 40V' + (height - 26), '#f0b070', 3, { opacity: 0.8 }),
        disc(0, -22, 8, brass),
    );
const roundClock = (x, y, r, hourTurn, minuteTurn) =>
    at(x, y, shadowed(HANGING_SHADOW, disc(0, 0, r * 1.2, slant(...WALNUT))), dial(r, hourTurn, minuteTurn));

const lamp = at(
    -66,
    0,
    line('M0 100V232', OLD_BRASS, 7),
    disc(0, 300, 150, halo('#fff3b8', '#ffd87a90 35%', '#ffb85000')),
    path(
        'M-64 292Q-60 230 0 226Q60 230 64 292Q0 276 -64 292z',
        linearAt(-64, 0, 64, 0, '#ffcf7a', '#f09a3a 45%', '#a8501c'),
    ),
    oval(0, 290, 54, 10, '#fffbe0'),
    disc(0, 224, 10, brass),
);

// Two shelves; between them there is room for the key that submits.
const SHELF_Y = 784;
const shelf = x => [
    shadowed(HANGING_SHADOW, rect(x - 98, SHELF_Y, 196, 20, 4, down('#e8a660', '#9a5a2c 40%', '#4a2010'))),
    rect(x - 98, SHELF_Y, 196, 3, 1, '#ffe2ac'),
    path(`M${x - 9} ${SHELF_Y + 20}h18v30q-18 10 -18 -6z`, brass),
];
const shelves = [
    [762, 1162].map(shelf),
    scene(`mantelpiece-clock 762 ${SHELF_Y + 10} 168, hourglass-done 1162 ${SHELF_Y + 6} 128`),
];

export const RodirAdududAssets = {
    store_bg: wideBackground(
        [],
        wideRect(lamplight),
        cloth,
        lamp,
        pendulumClock(-76, 452, 330, 300, 50, 5),
        pendulumClock(1346, 200, 420, 40, 180, -4),
        roundClock(1346, 716, 44, 250, 60),
        shelves,
    ),
    clock_frame: picture(640, 640, clockFace),
    clock_hourhand: hand(28, 146, path('M14 2L24 26L17 48L19 140Q14 146 9 140L11 48L4 26z', STEEL)),
    clock_minutehand: hand(20, 192, path('M10 1L15 20L13 186Q10 191 7 186L5 20z', STEEL)),
    clock_center: picture(
        48,
        48,
        shadowed({ x: 1.5, y: 3, blur: 2, alpha: 0.5 }, disc(24, 23, 17, brass), disc(24, 23, 7, '#5c3350')),
    ),
    symbol_heart: symbol('heart'),
    symbol_diamond: symbol('diamond'),
    symbol_clover: symbol('clover'),
    symbol_spade: symbol('spade'),
    // The place of a missing symbol, white for the code to tint.
    seat: picture(80, 80, [
        disc(40, 40, 40, down('#a8a8a8', '#ffffff')),
        disc(40, 40, 36, down('#dcdcdc', '#ffffff 45%', '#ffffff')),
    ]),
    icon_question: picture(
        48,
        48,
        shadowed(
            { x: 0, y: 1, blur: 1.6, alpha: 1, colour: '#5a1400' },
            lettering('?', { x: 24, y: 41, size: 48, thicken: 0.07 }),
        ),
    ),
    icon_selected: picture(
        112,
        112,
        shadowed(
            { x: 1.5, y: 3, blur: 2, alpha: 0.45 },
            disc(56, 55, 46, 'none', { stroke: slant('#fff3a0', '#ffd02f', '#f39a12'), 'stroke-width': 8 }),
            disc(56, 55, 48.5, 'none', { stroke: '#fffbe8', 'stroke-width': 1.6, opacity: 0.8 }),
        ),
    ),
    // A small dial for each symbol to choose.
    plate: picture(
        140,
        140,
        shadowed(
            { x: 3, y: 6, blur: 4, alpha: 0.5 },
            disc(68, 68, 62, OLD_BRASS),
            disc(68, 64, 62, brass),
            disc(68, 64, 60.5, 'none', { stroke: '#fff6d6', 'stroke-width': 2, opacity: 0.6 }),
            disc(68, 64, 53, OLD_BRASS),
            disc(68, 65, 52, enamel(68, 65, 52)),
        ),
    ),
    icon_submit: picture(128, 128, roundKey('#F1693C', line('M7 21.5L16 30.5L33.5 11', '#fff', 7), 128)),
};
