import {
    LIGHT,
    SHADE,
    at,
    blurred,
    darker,
    disc,
    faded,
    furniture,
    halo,
    lighter,
    line,
    mix,
    oval,
    path,
    picture,
    random,
    rect,
    room,
    series,
    shadowed,
    slant,
    wideBackground,
    windowLight,
} from '#workshop';

const INK = '#2a2030';

// Fur: rings of tufts, drawn from the outermost inwards. Each tuft is shaded as if it grew on a ball.
const fur = (x, y, r, colour, seed) => {
    const chance = random(seed);
    const tuft = (angle, distance) => {
        const [cos, sin] = [Math.cos(angle), Math.sin(angle)],
            [px, py] = [x + cos * distance, y + sin * distance],
            length = r * chance.between(0.17, 0.25),
            halfWidth = r * chance.between(0.055, 0.085);
        // The tuft points outwards and a little down, as fur hangs.
        const lean = Math.atan2(sin * distance + r * 0.45, cos * distance) + chance.between(-0.3, 0.3);
        const [dx, dy] = [Math.cos(lean), Math.sin(lean)];
        const light = (-cos * 0.6 - sin * 0.8) * (distance / r) * 0.5 + 0.22 + chance.between(-0.09, 0.09);
        const tone = light > 0 ? lighter(colour, Math.min(0.5, light * 0.62)) : darker(colour, -light * 0.95);
        const point = (along, aside) =>
            `${(px + dx * along - dy * aside).toFixed(1)} ${(py + dy * along + dx * aside).toFixed(1)}`;
        return path(
            `M${point(-length * 0.5, -halfWidth)}Q${point(length * 0.4, -halfWidth)} ${point(length, 0)}Q${point(length * 0.4, halfWidth)} ${point(-length * 0.5, halfWidth)}z`,
            tone,
        );
    };
    return [1, 0.92, 0.82, 0.7, 0.57, 0.43, 0.28, 0.12].map((reach, i) => {
        const count = Math.round(54 * reach) + 4;
        return Array.from({ length: count }, (_, k) =>
            tuft(((k + (i % 2) / 2) / count) * 2 * Math.PI + chance.between(-0.04, 0.04), reach * r * 0.9),
        );
    });
};

const eye = (x, y, r) => [
    disc(x + 1, y + 2.5, r * 1.06, SHADE, { opacity: 0.28 }),
    disc(x, y, r, slant('#ffffff', '#ffffff 60%', '#d3dbe8')),
    disc(x + r * 0.08, y + r * 0.12, r * 0.56, INK),
    disc(x - r * 0.14, y - r * 0.14, r * 0.2, '#fff'),
    disc(x + r * 0.28, y + r * 0.36, r * 0.09, '#fff', { opacity: 0.7 }),
];

const horn = (x, lean) =>
    path(
        `M${x - 13} 50Q${x - 10 + lean} 18 ${x + lean * 1.5} 6Q${x + 15 + lean * 0.4} 24 ${x + 13} 50z`,
        slant('#fff6dc', '#f0d9a0 50%', '#b98f52'),
    );
// What grows on the creatures' heads, so that the creatures differ in more than their colour.
const HEAD_ORNAMENTS = {
    horns: () => [horn(80, -16), horn(170, 16)],
    ears: colour =>
        [70, 180].map(x => [
            disc(x, 40, 27, darker(colour, 0.12)),
            disc(x, 42, 16, mix(colour, '#ffb3c0', 0.62)),
        ]),
    feelers: colour => [
        line('M100 48Q92 24 78 18M150 48Q158 24 172 18', darker(colour, 0.3), 6),
        [78, 172].map(x => disc(x, 16, 11, slant(lighter(colour, 0.6), colour))),
    ],
    leaf: () => [
        line('M125 46Q124 30 127 20', '#4a7d2a', 6),
        path('M126 26Q140 2 172 8Q162 34 126 26z', slant('#b4e05a', '#5a9c2c')),
        path('M125 30Q112 12 88 16Q96 36 125 30z', slant('#9ad04a', '#4a8a26')),
    ],
    cat: colour => [
        path('M56 74Q46 34 54 14Q82 22 102 48z', darker(colour, 0.1)),
        path('M194 74Q204 34 196 14Q168 22 148 48z', darker(colour, 0.22)),
        path(
            'M65 58Q60 38 63 28Q78 34 88 46zM185 58Q190 38 187 28Q172 34 162 46z',
            mix(colour, '#ffb3c0', 0.6),
        ),
    ],
    bow: () => [
        path('M125 32Q96 4 84 14Q78 36 88 48Q104 46 125 32z', slant('#ff9ac0', '#e04f8a')),
        path('M125 32Q154 4 166 14Q172 36 162 48Q146 46 125 32z', slant('#ff86b0', '#c93a74')),
        disc(125, 32, 10, slant('#ffc0d8', '#e04f8a')),
    ],
    crest: colour =>
        path(
            'M96 52Q92 26 104 12Q110 26 116 30Q118 8 130 2Q132 20 138 28Q146 14 158 14Q152 34 154 52z',
            slant(lighter(colour, 0.3), darker(colour, 0.15)),
        ),
};

const MOUTHS = {
    smile: [
        path('M107 114Q125 124 143 114Q140 134 125 134T107 114z', INK),
        path('M114 128Q125 120 136 128Q132 133 125 133T114 128z', '#ff7f87'),
    ],
    tooth: [
        line('M106 117Q125 130 144 117', INK, 5),
        path('M113 122L118 133L124 124.5zM127 124.5L133 133L138 121.5z', '#fffbe8'),
    ],
    oh: [oval(125, 123, 8, 9.5, INK), oval(125, 128, 5, 3.6, '#ff7f87')],
};

// A ball of fur. The call-out covers its lower half, so the face is in the upper half.
const furry = ([colour, head, mouth, eyes], i) =>
    picture(250, 250, [
        shadowed(
            { x: 3, y: 6, blur: 5, alpha: 0.42 },
            head === 'bow' || head === 'leaf' ? '' : HEAD_ORNAMENTS[head](colour),
            disc(125, 132, 88, colour),
            fur(125, 132, 101, colour, i + 5),
        ),
        disc(125, 132, 116, halo(SHADE + '00', SHADE + '00 55%', SHADE + '26 82%', SHADE + '00')),
        blurred(9, oval(92, 74, 34, 17, LIGHT, { opacity: 0.22, transform: 'rotate(-32 92 74)' })),
        head === 'bow' || head === 'leaf'
            ? shadowed({ x: 2, y: 3, blur: 2, alpha: 0.35 }, HEAD_ORNAMENTS[head](colour))
            : '',
        at(
            0,
            -7,
            eyes.map(([x, y, r]) => eye(x, y, r)),
            MOUTHS[mouth],
        ),
    ]);

const TWO_EYES = [
    [99, 88, 20],
    [151, 88, 20],
];
const FURRIES = [
    ['#1e1d26', 'cat', 'tooth', TWO_EYES], // black
    ['#1f6fe0', 'horns', 'smile', TWO_EYES], // blue
    [
        '#35a83a',
        'feelers',
        'oh',
        [
            [84, 92, 15],
            [125, 80, 18],
            [166, 92, 15],
        ],
    ], // green
    ['#ff8a1c', 'ears', 'smile', TWO_EYES], // orange
    ['#d8232c', 'crest', 'tooth', [[125, 86, 27]]], // red
    ['#f2f2f4', 'bow', 'smile', TWO_EYES], // white
    ['#ffd91a', 'leaf', 'oh', TWO_EYES], // yellow
];

const TOY_SHOP = { hue: 220, things: 'teddy-bear rocket drum yo-yo kite robot'.split(' ') };

export const ColorMatchAssets = {
    ColorMatch_bg: wideBackground(
        room(TOY_SHOP),
        windowLight(),
        furniture({ ...TOY_SHOP, things: [] }),
        // The toys are pale, so that nobody takes them for creatures.
        faded(0.65, furniture(TOY_SHOP)),
    ),
    ...series('furry', FURRIES, furry, 0),
    // The tip of the call-out takes the upper 33 units.
    icon_callout: picture(290, 130, [
        shadowed(
            { x: 2, y: 4, blur: 3, alpha: 0.45 },
            path(
                'M30 33H112Q140 30 150 6Q156 30 176 33H260Q284 33 284 57V98Q284 122 260 122H30Q6 122 6 98V57Q6 33 30 33z',
                slant('#fffaec', '#fff1d4 60%', '#f3dcae'),
            ),
        ),
        rect(8.5, 35.5, 273, 84, 21, 'none', { stroke: '#ffffff', 'stroke-width': 2, opacity: 0.7 }),
    ]),
};
