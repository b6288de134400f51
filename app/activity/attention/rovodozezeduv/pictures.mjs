import {
    SHADE,
    at,
    clipped,
    darker,
    disc,
    down,
    halo,
    lightCone,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radialAt,
    random,
    rect,
    series,
    shadowed,
    tonesOf,
    wall,
    wideBackground,
} from '#workshop';

const ICINGS = ['#ff8fb6', '#7a4a34', '#9fe8cf', '#fff3dc', '#ffd65c', '#b79af0'];
const SPRINKLES = ['#ff5a7a', '#ffd02f', '#58c8f0', '#fffbe8', '#8ad65c'];
const RING = 'M60 2A58 58 0 1 1 59.9 2zM60 41A19 19 0 1 0 60.1 41z';
// Donuts rotate as they swing, so they are lit evenly.
const donut = icing => {
    const chance = random(ICINGS.indexOf(icing) + 3);
    const edge = Array.from({ length: 36 }, (_, i) => {
        const [angle, r] = [(i / 36) * 2 * Math.PI, 49 + 2.6 * Math.sin(i * 1.9) + chance.between(-1, 1.6)];
        return `${(60 + r * Math.cos(angle)).toFixed(1)} ${(60 + r * Math.sin(angle)).toFixed(1)}`;
    });
    const sprinkles = Array.from({ length: 20 }, (_, i) => {
        const [angle, r] = [(i / 20) * 2 * Math.PI + chance.between(-0.1, 0.1), i % 2 ? 42 : 30.5];
        return place(
            { x: 60 + r * Math.cos(angle), y: 60 + r * Math.sin(angle), turn: chance.between(0, 180) },
            line('M-3.4 0H3.4', SPRINKLES.filter(colour => colour !== icing)[i % 4], 4),
        );
    });
    return [
        path(RING, radialAt(60, 60, 58, '#b9702a 30%', '#f5bf72 52%', '#eda954 84%', '#b9702a'), {
            'fill-rule': 'evenodd',
        }),
        path(
            `M${edge.join('L')}zM60 37A23 23 0 1 0 60.1 37z`,
            radialAt(
                60,
                60,
                52,
                `${darker(icing, 0.2)} 42%`,
                `${lighter(icing, 0.25)} 62%`,
                `${icing} 82%`,
                darker(icing, 0.22),
            ),
            {
                'fill-rule': 'evenodd',
                stroke: darker(icing, 0.24),
                'stroke-width': 1,
                'stroke-linejoin': 'round',
            },
        ),
        sprinkles,
    ];
};

// Twisted sugar, which repeats downward without a seam.
const twist = (width, height, colour, stripeColour, turns, stripeWidth) => [
    rect(0, 0, width, height, 0, colour),
    line(
        Array.from({ length: turns + 7 }, (_, i) => {
            const [step, y] = [height / turns, ((i - 3) * height) / turns];
            return `M${-width} ${y + step}L${2 * width} ${y - 2 * step}`;
        }).join(''),
        stripeColour,
        stripeWidth,
    ),
    rect(
        0,
        0,
        width,
        height,
        0,
        linearAt(0, 0, width, 0, `${SHADE}50`, '#ffffff70 32%', '#ffffff00 55%', `${SHADE}70`),
    ),
];

const BASKET = 'M4 14Q100 40 196 14L178 172Q100 196 22 172z';
const weave = Array.from({ length: 7 }, (_, row) =>
    Array.from({ length: 9 }, (_, col) => {
        const [y, x] = [38 + row * 22, 2 + col * 24 + (row % 2) * 12 - 8];
        return rect(x, y, 21, 17, 7, linearAt(x, y, x, y + 17, '#d9fff0', '#9fe8cf 45%', '#5fbd9f'));
    }),
);
// A gloved hand that holds the basket.
const glove = side =>
    place(
        { x: 100 + side * 66, y: 150, turn: side * -14, scale: [side, 1] },
        rect(-24, 24, 46, 40, 8, linearAt(-24, 0, 22, 0, '#ff9ab8', '#f0397c 50%', '#a8174e')),
        path(
            'M-26 28C-34 2 -26 -28 -6 -30C14 -32 28 -14 26 28Q0 38 -26 28z',
            radialAt(4, -10, 56, '#ffffff', '#fbf3e4 45%', '#cdbda6'),
        ),
        line('M12 -22Q16 -6 14 8M0 -27Q3 -10 2 6', '#b9a88e', 2.4, { opacity: 0.6 }),
        path('M-22 16C-42 4 -46 -18 -37 -23C-27 -28 -20 -8 -8 2z', '#fff8ea', {
            stroke: '#cdbda6',
            'stroke-width': 1.4,
        }),
    );
// Hides what lies in the basket.
const basketFront = shadowed(
    { x: 3, y: 4, blur: 3, alpha: 0.4 },
    clipped(
        path(BASKET, '#000'),
        rect(0, 0, 200, 200, 0, '#3f9379'),
        weave,
        rect(
            0,
            0,
            200,
            200,
            0,
            linearAt(0, 0, 200, 0, '#ffffff40', '#ffffff00 35%', `${SHADE}00 60%`, `${SHADE}70`),
        ),
    ),
    path('M2 6Q100 34 198 6V24Q100 54 2 24z', linearAt(0, 6, 0, 50, '#ffffff', '#c9f7e6 40%', '#74cdb0')),
    line('M6 12Q100 39 194 12', '#ffffff', 2.6, { opacity: 0.8 }),
);
const basketBack = [
    path('M2 22Q4 0 100 0Q196 0 198 22Q100 52 2 22z', down('#2a6f5c', '#3f9379')),
    line('M4 17Q10 2 100 2Q190 2 196 17', '#c9f7e6', 5),
];

// A glass pipe in which syrup runs.
const pipe = (d, width, syrup) => [
    line(d, '#4a0a34', width + 8),
    line(d, '#f4c8e0', width + 3),
    line(d, darker(syrup, 0.42), width - 3),
    place({ x: -width * 0.07, y: -width * 0.07 }, line(d, syrup, width * 0.62)),
    place({ x: -width * 0.2, y: -width * 0.2 }, line(d, '#ffffff', width * 0.13, { opacity: 0.85 })),
];
// Where two pipes meet: a brass ring.
const joint = (x, y, width) =>
    rect(
        x - width * 0.75,
        y - 13,
        width * 1.5,
        26,
        7,
        linearAt(x - width * 0.75, 0, x + width * 0.75, 0, '#fff0a8', '#f0b03a 40%', '#8a4a14'),
    );

const gauge = (x, y) =>
    place(
        { x, y },
        disc(0, 0, 50, linearAt(-36, -36, 36, 36, '#fff0a8', '#f0b03a 45%', '#8a4a14')),
        disc(0, 0, 39, linearAt(-28, -28, 28, 28, '#ffe9c8', '#fffdf0')),
        [-120, -80, -40, 0, 40, 80, 120].map(turn => place({ turn }, line('M0 -32V-25', '#7a2c50', 4))),
        place({ turn: 52 }, path('M-5 6L0 -27L5 6z', '#f0304c')),
        disc(0, 0, 7, '#7a2c50'),
    );
const valve = (x, y) =>
    place(
        { x, y },
        [0, 60, 120].map(turn => place({ turn }, line('M-38 0H38', '#c81e50', 10))),
        disc(0, 0, 40, 'none', {
            stroke: linearAt(-30, -30, 30, 30, '#ff9ab8', '#f0305c 45%', '#9c1444'),
            'stroke-width': 14,
        }),
        disc(0, 0, 13, radialAt(-4, -4, 16, '#fff0a8', '#f0b03a')),
    );

// A jar of sweets that stands at (x, y).
const jar = (x, y, width, height, lid, colours) => {
    const chance = random(x + 900);
    const glass = rect(-width / 2, -height, width, height, 20, '#000');
    const rows = Array.from({ length: Math.ceil(height / 21) - 1 }, (_, row) =>
        Array.from({ length: Math.ceil(width / 25) + 1 }, (_, i) => {
            const [cx, cy, colour] = [
                -width / 2 + i * 25 + (row % 2) * 12.5,
                -14 - row * 21,
                chance.pick(colours),
            ];
            return disc(cx, cy, 14.5, radialAt(cx - 4, cy - 5, 20, ...tonesOf(colour)));
        }),
    );
    return place(
        { x, y },
        clipped(
            glass,
            rect(-width / 2, -height, width, height, 20, '#7a2c64'),
            rows,
            rect(
                -width / 2,
                -height,
                width,
                height,
                20,
                linearAt(
                    -width / 2,
                    0,
                    width / 2,
                    0,
                    '#ffffff50',
                    '#ffffff00 30%',
                    `${SHADE}00 65%`,
                    `${SHADE}80`,
                ),
            ),
        ),
        rect(-width / 2, -height, width, height, 20, 'none', {
            stroke: '#ffe4f2',
            'stroke-width': 4,
            opacity: 0.8,
        }),
        rect(-width / 2 + 12, -height + 22, 9, height - 52, 4.5, '#ffffff', { opacity: 0.75 }),
        rect(
            -width / 2 - 4,
            -height - 20,
            width + 8,
            30,
            10,
            linearAt(-width / 2, 0, width / 2, 0, ...tonesOf(lid)),
        ),
        disc(
            0,
            -height - 26,
            13,
            radialAt(-4, -height - 31, 16, lighter(lid, 0.7), `${lid} 60%`, darker(lid, 0.3)),
        ),
    );
};
const shelf = (x, y, width, ...jars) => [
    shadowed(
        { x: 12, y: 18, blur: 10, alpha: 0.5 },
        rect(x, y, width, 24, 8, linearAt(0, y, 0, y + 24, '#ffe6c0', '#f0a860 45%', '#9c4c2c')),
        jars,
    ),
];
const SWEETS_COLOURS = ['#ff4a7a', '#ffd02f', '#38c8e8', '#8ad64a', '#b478f0'];

const factoryWall = [
    wall({ of: 'tiles', tone: '#a01468', time: 'night', sun: '#e8407a', saturation: 1.3 }),
    rect(0, 0, 1280, 960, 0, radialAt(640, 460, 900, '#30083c00 25%', '#2a064050')),
];
const lamplight = lightCone(640, [140, 184], [1000, 980], '#fff0b8a8', '#ffb87a48 55%', '#ff9a7a28');

export const RovodOzezEduvAssets = {
    bg: wideBackground(
        factoryWall,
        shadowed(
            { x: 8, y: 14, blur: 9, alpha: 0.5 },
            pipe('M-230 250H196Q236 250 236 290V980', 42, '#2cc8c0'),
            pipe('M1510 600H1110Q1070 600 1070 640V980', 42, '#ffb82e'),
            joint(236, 400, 42),
            joint(236, 690, 42),
            joint(1070, 760, 42),
            valve(236, 545),
            gauge(1186, 600),
        ),
        shelf(
            -180,
            560,
            350,
            jar(-80, 560, 104, 150, '#2cb8b0', SWEETS_COLOURS),
            jar(58, 560, 84, 116, '#ffb82e', ['#ff6a9a', '#fff3dc']),
            jar(136, 560, 56, 80, '#f0397c', ['#8ad64a', '#ffe04a']),
        ),
        shelf(
            1060,
            470,
            380,
            jar(1114, 470, 80, 108, '#f0397c', ['#38c8e8', '#fff3dc']),
            jar(1210, 470, 96, 156, '#ffb82e', SWEETS_COLOURS),
            jar(1356, 470, 100, 118, '#2cb8b0', ['#b478f0', '#ff8fd0']),
        ),
        lamplight,
    ),
    ...series('donut', ICINGS, icing => picture(120, 120, donut(icing))),
    // Transparent margins keep the rope's edges smooth when it hangs at a slant.
    rope_source: picture(
        20,
        64,
        at(2, 0, clipped(rect(0, 0, 16, 64, 0, '#000'), twist(16, 64, '#fffbe8', '#2fb592', 3, 7))),
        { edge: 'repeat' },
    ),
    candy_color: picture(26, 64, twist(26, 64, '#fffbe8', '#f0397c', 2, 14), { edge: 'repeat' }),
    candy_knob: picture(
        52,
        52,
        shadowed(
            { x: 2, y: 4, blur: 3 },
            disc(25, 24, 19, radialAt(19, 17, 26, '#fff6c8', '#ffc83a 50%', '#b8641c')),
        ),
    ),
    // The lamp that hangs behind the dashboard; the rope is tied to it at y = 64.
    lamp: picture(360, 190, [
        disc(180, 104, 86, halo('#fff4c0e0', '#ffd98060 45%', '#ffc86000')),
        oval(180, 104, 34, 24, '#fffbe0'),
        shadowed(
            { x: 4, y: 6, blur: 5, alpha: 0.4 },
            path(
                'M134 0H226C232 44 292 56 304 98Q180 124 56 98C68 56 128 44 134 0z',
                linearAt(70, 0, 300, 0, '#7cf0dc', '#1fae9c 40%', '#0b5c62'),
            ),
        ),
        path('M56 98Q180 124 304 98Q180 138 56 98z', '#fffbe0'),
    ]),
    // The knot that ties the rope to a donut, drawn to the right of the donut's middle.
    knot: picture(70, 34, [
        shadowed(
            { x: 1, y: 2, blur: 1.5, alpha: 0.4 },
            line('M20 17H62', '#2fb592', 13),
            line('M20 17H62', '#fffbe8', 5, { 'stroke-dasharray': '5 8' }),
            disc(61, 17, 8.5, '#2fb592'),
            disc(60, 15, 3, '#bff5e2'),
        ),
    ]),
    catching_hand: picture(200, 190, [
        basketFront,
        shadowed({ x: 2, y: 3, blur: 2, alpha: 0.4 }, glove(-1), glove(1)),
    ]),
    basket_inside: picture(200, 50, basketBack),
};
