import {
    SHADE,
    blurred,
    clipped,
    disc,
    figure,
    halo,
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
    wall,
    wideBackground,
} from '#workshop';

const STRAW_COLOURS = ['#a8701f', '#c98f2e', '#e0ad45', '#f0c868', '#fbe09a'];

// Straws around an oval. The lower ones are drawn first, and darker.
const wreath = (cx, cy, rx, ry, width, count, seed) => {
    const chance = random(seed);
    return Array.from({ length: count }, (_, i) => {
        const angle = chance() * 2 * Math.PI,
            sweepAngle = chance.between(0.16, 0.5),
            offset = chance.between(-width, width);
        const point = (turn, out) =>
            [cx + Math.cos(turn) * (rx + out), cy + Math.sin(turn) * (ry + out)]
                .map(value => value.toFixed(1))
                .join(' ');
        const colour = STRAW_COLOURS[Math.min(4, Math.floor((i / count) * 4 + chance() * 1.4))];
        return line(
            `M${point(angle, offset + chance.between(-9, 9))}Q${point(angle + sweepAngle / 2, offset + 5)} ${point(angle + sweepAngle, offset + chance.between(-9, 9))}`,
            colour,
            chance.between(3, 5.4),
        );
    });
};

const nest = [
    blurred(7, oval(154, 160, 138, 140, SHADE, { opacity: 0.5 })),
    oval(150, 150, 128, 130, radialAt(150, 150, 130, '#4a2d10', '#6b4318 60%', '#a8701f')),
    wreath(150, 150, 112, 114, 17, 330, 4),
];

const EGG_OUTLINE =
    'M110 8C162 8 206 96 206 160C206 222 164 262 110 262C56 262 14 222 14 160C14 96 58 8 110 8z';

// An egg, painted at both ends. The middle is plain, since a white number or letter stands there.
const egg = ([colour, second, band]) =>
    shadowed(
        { x: 4, y: 7, blur: 5, alpha: 0.5 },
        clipped(
            path(EGG_OUTLINE, '#000'),
            rect(0, 0, 220, 270, 0, colour),
            rect(0, 0, 220, 66, 0, second),
            rect(0, 236, 220, 40, 0, second),
            band,
            rect(
                0,
                0,
                220,
                270,
                0,
                radialAt(84, 92, 190, '#ffffff38', '#ffffff00 45%', `${SHADE}00 45%`, `${SHADE}78`),
            ),
            place({ turn: 24, about: [70, 62] }, oval(70, 62, 15, 30, halo('#ffffffd0', '#ffffff00'))),
        ),
        path(EGG_OUTLINE, 'none', {
            stroke: linearAt(20, 20, 200, 250, '#fffbe8c0', '#fffbe800 55%'),
            'stroke-width': 3,
        }),
    );

// Draws something 13 times across the egg, `step` apart.
const repeatAcross = (step, draw) => Array.from({ length: 13 }, (_, i) => draw(110 + (i - 6) * step));
const zigzag = y => repeatAcross(36, x => `M${x - 18} ${y + 7}l18 -14l18 14`).join('');
const EGG_PATTERNS = [
    ['#7d35a0', '#f2b632', line(repeatAcross(24, x => `M${x - 12} 66q12 18 24 0`).join(''), '#f2b632', 9)],
    ['#1b7f86', '#f4ead0', repeatAcross(26, x => disc(x, 47, 7, '#e8573f'))],
    ['#b8323f', '#ffd9a0', line(zigzag(58) + zigzag(238), '#fff4d8', 6)],
    [
        '#2c5fa8',
        '#8fd0e8',
        [repeatAcross(20, x => disc(x, 66, 10, '#8fd0e8')), repeatAcross(40, x => disc(x, 42, 6, '#fffbe8'))],
    ],
    ['#3f7d2e', '#c8e07a', repeatAcross(28, x => path(`M${x} 44l10 11l-10 11l-10 -11z`, '#fffbe8'))],
    ['#a04c1c', '#f6c667', line('M0 50H220M0 62H220M0 244H220', '#7a2f0e', 4)],
];

// Bars that rise or fall, as the numbers to be touched do.
const orderSign = (heights, colour) =>
    picture(104, 48, [
        rect(2, 2, 100, 44, 14, SHADE, { opacity: 0.72 }),
        heights.map((height, i) => rect(15 + i * 20, 40 - height, 14, height, 3, colour)),
    ]);

// Hay scattered over the floor.
const hay = () => {
    const chance = random(8);
    const straws = Array.from({ length: 340 }, () => {
        const atSide = chance() < 0.5,
            [x, y] = [
                chance.between(-200, 1480),
                atSide ? chance.between(0, 960) : chance.pick([170, 480, 790]) + chance.between(-40, 40),
            ];
        const turn = chance() * 6.28,
            length = chance.between(14, 38);
        return line(
            `M${x} ${y}q${(Math.cos(turn) * length).toFixed(1)} ${(Math.sin(turn) * length).toFixed(1)} ${(Math.cos(turn + 0.2) * length * 2).toFixed(1)} ${(Math.sin(turn + 0.2) * length * 2).toFixed(1)}`,
            chance.pick(STRAW_COLOURS.slice(2)),
            3,
            { opacity: 0.75 },
        );
    });
    return shadowed({ x: 2, y: 3, blur: 1.5, alpha: 0.3 }, straws);
};

export const ZeriroRudidAssets = {
    // The floor of a hayloft, seen from above.
    ZeriroRudid_bg: wideBackground(wall({ of: 'boards', tone: '#d9a83a' }), hay()),
    nest: picture(300, 300, nest),
    ...series('thread', EGG_PATTERNS, colours => picture(220, 274, egg(colours)), 0),
    chick: picture(180, 180, figure('hatching-chick', { x: 6, y: 4, size: 168, edge: 0.8 })),
    sort_asc: orderSign([8, 17, 26, 35], '#c9f07a'),
    sort_des: orderSign([35, 26, 17, 8], '#ffb08a'),
};
