import {
    SHADE,
    SUITS,
    at,
    blurred,
    clipped,
    disc,
    down,
    lettering,
    lighter,
    line,
    linearAt,
    path,
    picture,
    place,
    radialAt,
    recoloured,
    rect,
    roundKey,
    shadowed,
    slant,
    table,
    wall,
    wideBackground,
} from '#workshop';

const [BRASS, OLD_BRASS, PLUM] = ['#e0b04a', '#8f5a20', '#743c60'];
const brass = slant(lighter(BRASS, 0.6), `${BRASS} 42%`, OLD_BRASS);
const enamel = (cx, cy, r) =>
    radialAt(cx - r * 0.3, cy - r * 0.4, r * 1.5, '#fffdf4', '#fbf3de 55%', '#e3d3b4');

// A wheel of the works, about (0, 0).
const gear = (r, teeth, colour = BRASS) => {
    const tooth = Array.from({ length: teeth }, (_, i) =>
        place(
            { turn: (i * 360) / teeth },
            path(
                `M${-r * 0.13} ${-r * 0.84}L${-r * 0.08} ${-r}H${r * 0.08}L${r * 0.13} ${-r * 0.84}z`,
                colour,
            ),
        ),
    );
    return [
        tooth,
        disc(0, 0, r * 0.74, 'none', { stroke: colour, 'stroke-width': r * 0.26 }),
        [0, 60, 120].map(turn => place({ turn }, rect(-r * 0.07, -r * 0.7, r * 0.14, r * 1.4, 0, colour))),
        disc(0, 0, r * 0.62, 'none', { stroke: '#fff4cf', 'stroke-width': 1.2, opacity: 0.5 }),
        disc(0, 0, r * 0.2, colour),
        disc(0, 0, r * 0.09, '#5c3350'),
    ];
};

// A brass clock of 600 units; a small window in its dial shows the works.
const face = at(
    300,
    300,
    shadowed({ x: 3, y: 6, blur: 5, alpha: 0.5 }, disc(0, 0, 282, brass)),
    disc(0, 0, 280, 'none', { stroke: '#fff6d6', 'stroke-width': 3, opacity: 0.65 }),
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

const hand = (width, height, drawn) =>
    picture(width, height, shadowed({ x: 1.5, y: 2.5, blur: 1.6, alpha: 0.4 }, drawn));
const STEEL = slant('#5c3350', '#351a2d');

// White, tinted by the code.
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

// On the wall behind the board: other clocks, out of focus, round a lamp.
const shop = () => {
    const clock = (x, y, size, turn) =>
        place(
            { x, y, scale: size / 100 },
            disc(3, 6, 50, SHADE, { opacity: 0.4 }),
            disc(0, 0, 50, BRASS),
            disc(0, 0, 41, '#f1dcc0'),
            place({ turn }, line('M0 6V-28', PLUM, 5)),
            place({ turn: turn * 3.1 }, line('M0 6V-20', PLUM, 6)),
        );
    const pendulum = (x, y, size) =>
        place(
            { x, y, scale: size / 100 },
            rect(-42, -60, 92, 236, 14, SHADE, { opacity: 0.35 }),
            rect(-46, -66, 92, 236, 14, '#8a4a36'),
            rect(-34, 44, 68, 112, 8, '#4a2430'),
            line('M6 40L-6 118', BRASS, 5),
            disc(-7, 122, 17, BRASS),
            disc(0, -16, 36, '#f1dcc0'),
            line('M0 -16L14 -34M0 -16L-16 -8', PLUM, 5),
        );
    // All in the colours of the wall.
    const dim = '.12 .22 .05 0 .2  .06 .12 .04 0 .08  .07 .14 .06 0 .17  0 0 0 1 0';
    return wideBackground(
        [
            wall({ of: 'boards', tone: '#b5627c', time: 'night' }),
            rect(0, 0, 1280, 960, 0, '#6a2450', { opacity: 0.3 }),
        ],
        recoloured(
            dim,
            blurred(
                4,
                table('1330 300 120 130, -70 250 110 80, -60 700 130 300').map(at => clock(...at)),
                table('760 650 104, 1164 640 116').map(at => pendulum(...at)),
            ),
        ),
        rect(-200, 0, 1680, 960, 0, radialAt(820, 230, 900, '#ffd08ac0', '#f0986060 45%', '#b0506000')),
    );
};

export const RodirAdududAssets = {
    store_bg: shop(),
    clock_frame: picture(600, 600, face),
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
    // Where a symbol is missing; tinted.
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
