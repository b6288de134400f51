import {
    SHADE,
    at,
    blurred,
    clipped,
    darker,
    define,
    disc,
    down,
    falling,
    glow,
    group,
    lighter,
    line,
    linearAt,
    path,
    picture,
    place,
    radialAt,
    random,
    rect,
    series,
    shadowed,
    slant,
    wall,
    wideBackground,
} from '#workshop';

// It turns as it swings, so its light comes from no side.
const ICINGS = ['#ff8fb6', '#7a4a34', '#9fe8cf', '#fff3dc', '#ffd65c', '#b79af0'];
const SPRINKLES = ['#ff5a7a', '#ffd02f', '#58c8f0', '#fffbe8', '#8ad65c'];
const RING = 'M60 2A58 58 0 1 1 59.9 2zM60 41A19 19 0 1 0 60.1 41z';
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

// Twisted sugar, seamless downward.
const twist = (width, high, one, two, turns, thick) => [
    rect(0, 0, width, high, 0, one),
    line(
        Array.from({ length: turns + 7 }, (_, i) => {
            const [step, y] = [high / turns, ((i - 3) * high) / turns];
            return `M${-width} ${y + step}L${2 * width} ${y - 2 * step}`;
        }).join(''),
        two,
        thick,
    ),
    rect(
        0,
        0,
        width,
        high,
        0,
        linearAt(0, 0, width, 0, `${SHADE}50`, '#ffffff70 32%', '#ffffff00 55%', `${SHADE}70`),
    ),
];

// The basket's front, which hides what lies in it; `inside` is what one sees behind that.
const BASKET = 'M4 14Q100 40 196 14L178 172Q100 196 22 172z';
const weave = Array.from({ length: 7 }, (_, row) =>
    Array.from({ length: 9 }, (_, col) => {
        const [y, x] = [38 + row * 22, 2 + col * 24 + (row % 2) * 12 - 8];
        return rect(x, y, 21, 17, 7, linearAt(x, y, x, y + 17, '#d9fff0', '#9fe8cf 45%', '#5fbd9f'));
    }),
);
// Gloved hands that hold it, from below.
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
const basket = shadowed(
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
const inside = [
    path('M2 22Q4 0 100 0Q196 0 198 22Q100 52 2 22z', down('#2a6f5c', '#3f9379')),
    line('M4 17Q10 2 100 2Q190 2 196 17', '#c9f7e6', 5),
];

// Sweet pipes on a tiled wall, all in its own red, so that only donuts shine. They are brightest near the lamp that hangs
// over the rope.
const pipe = (d, wide) => [
    line(d, '#4a0424', wide + 5),
    line(d, '#a3124a', wide),
    place({ x: -wide * 0.06, y: -wide * 0.06 }, line(d, '#d02a66', wide * 0.62)),
    place({ x: -wide * 0.14, y: -wide * 0.14 }, line(d, '#ff8fb4', wide * 0.16, { opacity: 0.85 })),
];
// Where two pipes meet.
const joint = (x, y, wide) =>
    rect(
        x - wide * 0.7,
        y - 11,
        wide * 1.4,
        22,
        6,
        linearAt(x - wide * 0.7, 0, x + wide * 0.7, 0, '#ffb3cb', '#d02a66 40%', '#6a0830'),
    );
const LAMPLIGHT = 'M570 -60H710L1040 1020H240z';
// All but what the lamp lights.
const dark = strength =>
    group(
        {
            mask: define(
                id =>
                    `<mask id="${id}" maskUnits="userSpaceOnUse" x="-220" y="0" width="1720" height="960">` +
                    `${rect(-220, 0, 1720, 960, 0, '#fff')}${blurred(34, path(LAMPLIGHT, '#000'))}</mask>`,
            ),
        },
        rect(-220, 0, 1720, 960, 0, '#2c0420', { opacity: strength }),
    );
const factory = [wall({ of: 'tiles', tone: '#c01078', time: 'night', sun: '#e8407a', fullness: 1.3 })];
const pipes = shadowed(
    { x: 8, y: 14, blur: 9, alpha: 0.5 },
    pipe('M-230 330H120Q170 330 170 380V980', 40),
    pipe('M1510 250H1180Q1120 250 1120 310V980', 40),
    pipe('M-230 560H70Q96 560 96 590V980', 26),
    pipe('M1510 470H1222Q1200 470 1200 500V980', 26),
    joint(170, 470, 40),
    joint(1120, 400, 40),
    joint(96, 690, 26),
    joint(1200, 600, 26),
);

export const RovodOzezEduvAssets = {
    bg: wideBackground(
        factory,
        pipes,
        dark(0.5),
        blurred(24, path('M590 100H690L1010 980H270z', falling(120, 960, '#ffb0c8a0', '#ff7aa430'))),
        glow(640, 150, 420, '#ffc0d0', 0.6),
    ),
    ...series('donut', ICINGS, icing => picture(120, 120, donut(icing))),
    // With air beside it, since it hangs at a slant.
    rope_source: picture(
        20,
        64,
        at(2, 0, clipped(rect(0, 0, 16, 64, 0, '#000'), twist(16, 64, '#fffbe8', '#2fb592', 3, 7))),
        { edge: 'repeat' },
    ),
    candy_color: picture(10, 64, twist(10, 64, '#fffbe8', '#f0397c', 3, 5), { edge: 'repeat' }),
    // What the rope hangs from, 64 below the ceiling.
    hook: picture(60, 88, [
        shadowed(
            { x: 3, y: 5, blur: 4, alpha: 0.4 },
            rect(20, -10, 20, 66, 0, linearAt(20, 0, 40, 0, '#ff9ab8', '#f0397c 45%', '#a8174e')),
            disc(30, 64, 17, radialAt(25, 58, 24, '#ffb3cb', '#f0397c 55%', '#a8174e')),
        ),
        disc(30, 64, 7, '#fffbe8'),
    ]),
    // How the rope is tied to a donut, from its middle to the right.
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
        basket,
        shadowed({ x: 2, y: 3, blur: 2, alpha: 0.4 }, glove(-1), glove(1)),
    ]),
    basket_inside: picture(200, 50, inside),
};
