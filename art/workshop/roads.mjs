// A road that runs to the horizon, with all that stands on it and beside it: a set of pictures for driving games.

import { darker, lighter, mix } from './colours.mjs';
import { colourMatrix, figure } from './figures.mjs';
import { lighthouse } from './places/horizons.mjs';
import { scatteredStars } from './places/stars.mjs';
import { cloud, wood } from './places/woods.mjs';
import {
    LIGHT,
    SHADE,
    clipped,
    disc,
    down,
    faded,
    footShadow,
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
    widened,
} from './svg.mjs';

const SKY_HEIGHT = 658, // above the land, on the tallest screen
    LAND_HEIGHT = 302;

// The sky down to the land, with `drawn` in front of it. Wide screens cut off its top.
const sky = (colours, ...drawn) => [
    rect(0, 0, 1280, SKY_HEIGHT, 0, linearAt(0, 200, 0, SKY_HEIGHT, ...colours)),
    drawn,
];

// Clouds that the low sun or the moon lights from below.
const clouds = (light, opacity, ...list) =>
    faded(
        opacity,
        list.map(([x, y, size]) =>
            shadowed({ x: -2, y: 9 * size, blur: 3, alpha: 0.9, colour: light }, cloud(x, y, size, 1)),
        ),
    );

// Things that stand on the horizon, each with its foot at (x, y).

const windmill = (x, y, scale) =>
    place(
        { x, y, scale },
        path('M-25 0L-15 -92H15L25 0z', linearAt(-22, 0, 24, 0, '#fffbe8', '#f3dcae 45%', '#a9795c')),
        path('M-20 -90Q-14 -116 0 -117Q14 -116 20 -90z', linearAt(-18, 0, 18, 0, '#e8613c', '#8d2f2c')),
        path('M-7 0V-17Q0 -26 7 -17V0z', '#6b3a2e'),
        [-66, -42].map(up => rect(-4, up, 8, 11, 3, '#5b4a5a')),
        [18, 108, 198, 288].map(turn =>
            place(
                { y: -96, turn },
                path('M1 -14H19L17 -82H1z', '#fffbe8'),
                line('M2 -30H18M2 -46H18M2 -62H17M10 -15V-81', '#c08a50', 1.6),
                line('M0 0V-84', '#7a4630', 4.4),
            ),
        ),
        disc(0, -96, 6, '#7a4630'),
    );
const barn = (x, y, scale) =>
    place(
        { x, y, scale },
        path('M14 0V-44L46 -66L92 -60V0z', '#a5302c'),
        path('M8 -42L42 -72L100 -66L84 -38L46 -60z', '#7c4a48'),
        path('M-34 0V-42L-18 -66L0 -76L18 -66L34 -42V0z', linearAt(-34, -60, 34, 0, '#f0604a', '#c23a30')),
        line('M-39 -38L-20 -68L0 -79L20 -68L39 -38', '#fffbe8', 6),
        rect(-15, -32, 30, 32, 0, '#8f2926'),
        line('M-15 -32H15V0H-15zL15 0M15 -32L-15 0', '#fffbe8', 3),
        rect(-7, -56, 14, 12, 2, '#ffe08a'),
    );
const tree = (x, y, size) => figure('deciduous-tree', { x: x - size / 2, y: y - size * 0.97, size });

// A lighthouse on its rock, with its beams.
const lighthouseByNight = (x, y) => {
    const beam = (endX, upperY, lowerY) =>
        path(
            `M0 -138L${endX} ${upperY}V${lowerY}z`,
            linearAt(0, 0, endX, 0, '#fff0b0d0', '#fff0b040 45%', '#fff0b000'),
        );
    return place(
        { x, y },
        beam(-620, -196, -120),
        beam(170, -160, -128),
        path(
            'M-120 4Q-96 -22 -58 -24Q-30 -42 4 -36Q40 -40 62 -20Q108 -18 140 4z',
            down('#5b6a9a', '#1f2f5c'),
        ),
        disc(0, -138, 54, halo('#fff3b0', '#ffe08a90 30%', '#ffd27a00')),
        lighthouse(0, -34, 122),
    );
};

// Low sun over farmland. The hills in front are a separate picture. Nothing stands within 200 units of the
// sides, since the margins show these parts again, mirrored.
const farmSky = () =>
    sky(
        ['#00d9f0', '#62d2ea 30%', '#ffe88c 66%', '#ffa23c'],
        disc(300, 552, 430, halo('#fff3a0', '#ffdc5ae0 18%', '#ffb84060 50%', '#ffb04000')),
        disc(300, 552, 54, '#fffde8'),
        clouds('#ffb45a', 0.95, [212, 352, 0.85], [826, 300, 0.6], [384, 452, 0.4]),
        path('M0 600Q150 540 330 590T700 580T1010 556T1280 600V658H0z', down('#7fb98a', '#5d9c62')),
        tree(768, 612, 74),
        tree(1022, 606, 104),
        barn(842, 612, 0.95),
        windmill(942, 602, 1.35),
    );

const crestY = x => 46 + 12 * Math.cos((x / 1280) * 4 * Math.PI) + 8 * Math.sin((x / 1280) * 6 * Math.PI);
const CREST_PATH = Array.from({ length: 33 }, (_, i) => `L${i * 40} ${(crestY(i * 40) + 4).toFixed(1)}`).join(
    '',
);
// The hills at the horizon, for the games to tint.
const hills = () => [
    path(`M0 100${CREST_PATH}V100z`, down('#f4f4c0', '#c0c088')),
    wood({
        colours: ['#e4e8b0', '#b0b078', '#7c8050'],
        y: x => crestY(x) + 42,
        size: 0.2,
        firs: 0.1,
        seed: 6,
        bottom: 100,
    }),
];

const MOON_X = 300;
// A full moon over the sea.
function nightSky() {
    const chance = random(8);
    // No stars at the edges, where the sky is mirrored.
    const stars = scatteredStars(chance, 90, [50, 120], [1230, SKY_HEIGHT - 160]);
    return sky(
        ['#0c1650', '#23409a 40%', '#7a62b4 74%', '#f49a86'],
        stars,
        disc(MOON_X, 404, 330, halo('#fff3c0b0', '#c9c4ff50 34%', '#9aa4ff00')),
        clouds('#b58ae0', 0.34, [440, 300, 0.8], [800, 470, 0.5], [210, 500, 0.4]),
        disc(MOON_X, 404, 50, radialAt(MOON_X - 16, 388, 66, '#fffdf0', '#fff0b8 60%', '#f2cf86')),
        [
            [-14, -12, 11],
            [16, 4, 8],
            [-6, 20, 7],
        ].map(([x, y, r]) => disc(MOON_X + x, 404 + y, r, '#e2bd7c', { opacity: 0.45 })),
        lighthouseByNight(930, SKY_HEIGHT - 78),
    );
}

// The bay with the moon's reflection on the water.
function bay() {
    const chance = random(4);
    const waves = (count, reach, colour, thickness) =>
        line(
            Array.from({ length: count }, () => {
                const y = 4 + 72 * chance(),
                    waveLength = (y + 12) * chance.between(0.3, 0.8);
                const x = reach
                    ? MOON_X + (chance() + chance() - 1) * reach * (0.25 + y / 60)
                    : 1280 * chance();
                return `M${(x - waveLength / 2).toFixed(1)} ${y.toFixed(1)}h${waveLength.toFixed(1)}`;
            }).join(''),
            colour,
            thickness,
        );
    return [
        rect(0, 0, 1280, 80, 0, down('#b07ab8', '#4a58ac 30%', '#1f3f86')),
        oval(MOON_X, 44, 130, 60, halo('#fff0b0b0', '#ffe0a000')),
        waves(70, 0, '#a9b4f0a0', 2),
        waves(100, 80, '#fff6cc', 3),
    ];
}

// Fields whose rows run along the horizon, so that they go on unbroken where the picture is mirrored.
function land({ colour, crop, ears, glow }, ...drawn) {
    const chance = random(5);
    const rows = Array.from({ length: 16 }, (_, i) => {
        const near = (i + 1) / 16;
        return `M0 ${(near ** 1.9 * LAND_HEIGHT).toFixed(1)}H1280v${(2 + near * 15).toFixed(1)}H0z`;
    });
    const blades = count =>
        Array.from({ length: count }, () => {
            const near = chance() ** 0.7,
                size = 3 + near * 16;
            const [bend, tip, high] = [0.2, 0.1, -0.7].map(part => (size * part).toFixed(1));
            return (
                `M${chance.between(0, 1280)} ${(near * LAND_HEIGHT).toFixed(1)}` +
                `q${bend} ${high} ${tip} ${(-size).toFixed(1)}`
            );
        }).join('');
    return [
        rect(0, 0, 1280, LAND_HEIGHT, 0, down(lighter(colour, 0.3), `${colour} 40%`, darker(colour, 0.2))),
        path(rows.join(''), linearAt(0, 0, 0, LAND_HEIGHT, `${crop}20`, `${crop}70`)),
        line(blades(260), crop, 3, { opacity: 0.5 }),
        line(blades(260), ears, 3, { opacity: 0.8 }),
        oval(MOON_X - 40, 0, 520, 150, halo(`${glow}a0`, `${glow}00`)),
        drawn,
    ];
}

// A round bale of straw with its long shadow.
const bale = (x, y, size) =>
    place(
        { x, y, scale: size / 40 },
        path('M-4 2L70 10Q80 4 60 -2L10 -6z', '#6b4a1c', { opacity: 0.4 }),
        path('M-6 -38H20Q38 -36 38 -18Q38 0 20 2H-6z', down('#ffe58a', '#c98f2e')),
        oval(-6, -18, 16, 20, radialAt(-12, -26, 34, '#fff3b0', '#f0c050 60%', '#b87a28')),
        line('M-6 -28Q4 -26 3 -17Q0 -8 -8 -10Q-15 -14 -12 -21Q-8 -24 -4 -19', '#a56a20', 2.4),
    );

// One or more rocks, 110 x 90 together, their feet at the lower edge.
const rocks = (list, matrix) => [
    footShadow(55, 83, 50, 7, 0.55),
    list.map(([x, size, mirror, hue]) =>
        figure('rock', { x, y: 88 - size * 0.94, size, mirror, hue, matrix }),
    ),
];

// A rear-view mirror that shows three lanes.
const rearViewMirror = (mirrorFrame, mirrorView) => {
    const glassPath = 'M16 10H184Q192 10 191 20L187 62Q186 70 176 70H24Q14 70 13 62L9 20Q8 10 16 10z';
    return shadowed(
        { x: 2, y: 3, blur: 2.5, alpha: 0.4 },
        rect(88, 0, 24, 12, 4, darker(mirrorFrame, 0.3)),
        path(
            'M14 4H186Q199 4 198 18L193 66Q192 76 180 76H20Q8 76 7 66L2 18Q1 4 14 4z',
            down(lighter(mirrorFrame, 0.3), `${mirrorFrame} 30%`, darker(mirrorFrame, 0.4)),
        ),
        path(glassPath, down(...mirrorView.sky)),
        clipped(
            path(glassPath, '#000'),
            rect(0, 24, 200, 60, 0, mirrorView.land),
            path('M22 24H178L214 72H-14z', down('#a3b0be', '#76869a')),
            line('M74 24L62 72M126 24L136 72', LIGHT, 4, { 'stroke-dasharray': '10 7' }),
            path('M20 0H58L20 80H-18z', LIGHT, { opacity: 0.25 }),
        ),
        path(glassPath, 'none', { stroke: SHADE, 'stroke-width': 2, opacity: 0.45 }),
    );
};

const SCENERIES = {
    day: {
        sky: farmSky,
        land: () =>
            land(
                { colour: '#dfbc50', crop: '#a8742c', ears: '#ffe68a', glow: '#fff0a0' },
                bale(222, 36, 38),
                bale(1040, 34, 36),
            ),
        horizon: () => picture(1280, 100, hills(), { edge: 'repeat', density: 1.2 }),
        mist: '#ffdf8a',
        verge: '#b98f34',
        asphalt: '#5d6478',
        mirrorFrame: '#39434f',
        mirrorView: { sky: ['#7fdcf4', '#d8f6ff 30%'], land: '#e8bf50' },
        rockMatrix: colourMatrix(1.12, 1.02, 0.92, 0.02),
    },
    night: {
        sky: nightSky,
        land: () => land({ colour: '#1f6a78', crop: '#0b3552', ears: '#5fc0b0', glow: '#62b4c0' }),
        horizon: () => picture(1280, 80, bay(), { edge: 'repeat' }),
        mist: '#8a86c8',
        verge: '#123f5a',
        asphalt: '#2c3656',
        mirrorFrame: '#2a3468',
        mirrorView: { sky: ['#5a62b8', '#c99ac8 30%'], land: '#3a8a94' },
        rockMatrix: colourMatrix(0.72, 0.88, 0.9, 0.02),
    },
};

// A strip across a road of three lanes and its verges, to be drawn line by line into the distance. Strips
// with and without lane marks alternate, which makes dashed lines.
function strip(hasMarks, asphalt, grass) {
    const [WIDTH, HEIGHT, VERGE] = [640, 4, 20],
        stripe = (x, attributes) => rect(x, 0, 8, HEIGHT, 0, '#fffbe8', attributes);
    return picture(
        WIDTH,
        HEIGHT,
        [
            rect(0, 0, WIDTH, HEIGHT, 0, hasMarks ? grass : mix(grass, SHADE, 0.08)),
            rect(VERGE, 0, WIDTH - 2 * VERGE, HEIGHT, 0, hasMarks ? asphalt : lighter(asphalt, 0.05)),
            stripe(VERGE),
            stripe(WIDTH - VERGE - 8),
            hasMarks ? [216, 416].map(x => stripe(x, { opacity: 0.9 })) : '',
        ],
        { edge: 'repeat' },
    );
}

// All pictures of a road: by day through wheat, by night along the coast.
export function roadPictures(time = 'day') {
    const { mist, verge, asphalt, mirrorFrame, mirrorView, rockMatrix, ...scenery } = SCENERIES[time];
    return {
        sky: picture(1680, SKY_HEIGHT, widened(SKY_HEIGHT, scenery.sky())),
        land: picture(1680, LAND_HEIGHT, widened(LAND_HEIGHT, scenery.land()), { density: 1.2 }),
        mountain: scenery.horizon(),
        foggy: picture(
            256,
            64,
            rect(0, 0, 256, 64, 0, down(`${mist}00`, `${mist}80 46%`, `${mist}80 54%`, `${mist}00`)),
            { edge: 'repeat', density: 1 },
        ),
        highway: strip(true, asphalt, verge),
        highway2: strip(false, asphalt, verge),
        ...series(
            'obstacle',
            [
                [[10, 92, false, 0]],
                [
                    [44, 64, true, 0],
                    [4, 70, false, -10],
                ],
                [
                    [24, 66, true, 8],
                    [2, 46, false, 0],
                    [62, 44, true, -8],
                ],
            ],
            list => picture(110, 90, rocks(list, rockMatrix), { density: 4 }),
        ),
        back_mirror: picture(200, 80, rearViewMirror(mirrorFrame, mirrorView), { density: 3 }),
        icon_sign: picture(
            40,
            40,
            path('M20 1A19 19 0 1 0 20 39A19 19 0 1 0 20 1zM15 8H25V19H33L20 33L7 19H15z', '#ffffff', {
                'fill-rule': 'evenodd',
            }),
            { density: 3 },
        ),
    };
}
