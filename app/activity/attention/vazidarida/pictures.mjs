// Three animals, drawn as they swim to the left and then mirrored, since the game expects them to face right.

import {
    across,
    blurred,
    darker,
    disc,
    downAt,
    figure,
    fishEye,
    lighter,
    line,
    linearAt,
    mirrored,
    oval,
    path,
    place,
    radialAt,
    random,
    rays,
    rect,
    swimming,
    table,
    tonesOf,
    fullRect,
    wideBackground,
    wideGlow,
} from '#workshop';

const WIDTH = 130;
const animal = (name, draw, shade) =>
    swimming(name, WIDTH, 96, (swing, laterSwing) => mirrored(WIDTH, draw(swing, laterSwing)), shade);

const goldfish = (swing, laterSwing) => [
    // Tail and fins are thin: the water shines through.
    path(
        `M84 49C98 ${30 + swing * 4} 112 ${12 + swing * 7} 127 ${16 + swing * 9}C121 ${34 + swing * 6} 118 ${44 + swing * 5} 125 ${54 + swing * 7}C124 ${68 + swing * 8} 116 ${82 + swing * 8} 108 ${84 + swing * 7}C103 ${70 + swing * 4} 96 58 84 54z`,
        linearAt(82, 0, 128, 0, '#ff8a2a', '#ffc36b 60%', '#ffe7b8e0'),
    ),
    line(
        `M92 50Q108 ${34 + swing * 5} 120 ${24 + swing * 8}M92 52Q108 ${52 + swing * 5} 117 ${58 + swing * 7}M92 54Q104 ${66 + swing * 4} 109 ${75 + swing * 7}`,
        '#f1693c',
        2,
        { opacity: 0.45 },
    ),
    path(
        `M38 24C48 ${4 - laterSwing * 2} 72 ${3 + laterSwing * 2} 84 ${18 + laterSwing * 2}C78 24 76 30 78 36z`,
        linearAt(0, 4, 0, 34, '#ffd48a', '#ff8a2a'),
    ),
    path(
        `M52 72C56 ${86 + laterSwing * 3} 66 ${92 + laterSwing * 3} 74 ${88 + laterSwing * 3}C70 80 70 74 72 68z`,
        linearAt(0, 68, 0, 92, '#ff8a2a', '#ffd48a'),
    ),
    path(
        'M5 51C9 33 32 19 55 21C74 23 86 36 95 49C86 64 74 76 53 77C30 78 10 68 5 51z',
        radialAt(40, 34, 62, '#ffc44e', '#ff8a2a 52%', '#ee5a24'),
    ),
    path('M9 57C18 72 38 78 53 77C68 76 79 69 87 59C66 68 32 70 9 57z', '#ffe9b0', { opacity: 0.75 }),
    [
        [56, 36],
        [66, 44],
        [56, 52],
        [76, 50],
        [66, 59],
        [47, 44],
        [47, 60],
    ].map(([x, y]) => line(`M${x} ${y - 4}q5 4 0 8`, '#d8441f', 1.8, { opacity: 0.5 })),
    path(
        `M46 54C54 ${56 + swing * 3} 62 ${64 + swing * 5} 60 ${70 + swing * 5}C50 ${70 + swing * 3} 44 64 42 58z`,
        '#ffd48a',
    ),
    line('M33 34Q39 48 32 62', '#d8441f', 2, { opacity: 0.55 }),
    fishEye(22, 43, 7.4),
    line('M6 54Q11 58 16 56.5', '#a8331a', 2.2),
];

const squid = (swing, laterSwing) => [
    Array.from({ length: 6 }, (_, i) => {
        const y = 36 + i * 5,
            drift = (i - 2.5) * 5 + (i % 2 ? swing : laterSwing) * 5;
        return line(
            `M78 ${y}C92 ${y + drift * 0.4} 104 ${y - drift * 0.5} ${i === 1 || i === 4 ? 126 : 114} ${y + drift}`,
            i % 2 ? '#f06aa4' : '#ff9cc2',
            i === 1 || i === 4 ? 4.4 : 6.4,
        );
    }),
    path(
        `M12 48L36 ${16 - laterSwing * 2}Q46 28 46 48Q46 68 36 ${80 + laterSwing * 2}z`,
        linearAt(0, 16, 0, 80, '#ffc6da', '#e85c98'),
    ),
    path(
        `M3 48C20 30 46 ${29 + swing} 70 ${32 + swing}C82 33 90 40 90 48C90 56 82 63 70 ${64 - swing}C46 ${67 - swing} 20 66 3 48z`,
        radialAt(36, 36, 62, '#ffe2ec', '#ff96be 50%', '#e0508f'),
    ),
    [
        [26, 46, 3],
        [36, 55, 2.4],
        [42, 42, 3.4],
        [54, 52, 2.4],
        [58, 40, 2],
    ].map(([x, y, r]) => disc(x, y, r, '#fff0f6', { opacity: 0.75 })),
    fishEye(76, 43, 6.6),
    line('M82 54Q86 55.5 88 52.5', '#8c2a5c', 2),
];

const shark = (swing, laterSwing) => [
    path(
        `M92 45C104 ${38 + swing * 3} 112 ${20 + swing * 7} 126 ${12 + swing * 8}C122 ${30 + swing * 6} 120 ${42 + swing * 6} 124 ${70 + swing * 8}C112 ${66 + swing * 6} 104 56 92 53z`,
        linearAt(92, 0, 128, 0, '#94aec6', '#c4d8e6'),
    ),
    path('M48 30Q60 6 78 4Q72 18 78 32z', linearAt(48, 4, 76, 32, '#dcecf6', '#86a2bc')),
    path(
        'M3 46C18 28 50 22 74 30C88 35 96 42 102 49C92 60 74 70 52 70C28 70 12 62 3 46z',
        linearAt(0, 24, 0, 72, '#dcecf6', '#a4bdd2 45%', '#7a94b0'),
    ),
    path('M5 49C16 63 32 70 52 70C72 70 90 61 100 51C76 58 40 60 5 49z', '#f3f7f8'),
    path(
        `M42 60C50 ${70 + laterSwing * 3} 60 ${84 + laterSwing * 3} 72 ${86 + laterSwing * 3}C68 ${76 + laterSwing} 66 68 66 60z`,
        linearAt(42, 60, 70, 88, '#b4cade', '#6f8ba8'),
    ),
    line('M44 40Q47 46 44 52M50 39Q53 46 50 53M56 39Q59 46 56 53', '#3d5672', 2.2, { opacity: 0.75 }),
    path('M12 53.5Q22 59 34 57L31 61L27 58.5L23 62L20 58L16 59.5z', '#7a2438'),
    path('M15 55L18 59L20 56.2zM22 57L25 61L27 57.6z', '#ffffff'),
    fishEye(24, 42, 5),
    line('M18 35.5L29 38', '#3d5672', 2.6),
];

// The sun above the waves, seen from below, with rays that also fill the side margins.
function sunlight() {
    const chance = random(11);
    const glints = Array.from({ length: 40 }, () => {
        const y = chance.between(96, 210),
            radiusX = chance.between(20, 90) * (1.3 - (y - 96) / 160);
        return oval(250 + chance.between(-1, 1) * (150 + (y - 96) * 1.5), y, radiusX, 3.4, '#fffbe0', {
            opacity: chance.between(0.12, 0.5),
        });
    });
    return [
        wideGlow(230, 90, 760, '#7ff6e4', 0.85),
        place({ x: -200, scale: [1680 / 1280, 1] }, rays({ strength: 0.8 })),
        wideGlow(250, 110, 330, '#f4fff0', 0.8),
        blurred(1.2, glints),
    ];
}
const water = fullRect(downAt(100, 860, '#1a9ce0', '#0b62c4 36%', '#0a3a9c 70%', '#0a2670'));

const WOOD = '#1c6a9c';
const plank = d => line(d, darker(WOOD, 0.45), 3.5, { opacity: 0.7 });
const mast = (x, top, width) =>
    rect(x - width / 2, top, width, 130 - top, 5, across('#3f98b8', darker(WOOD, 0.3)));
// A galleon that sank long ago, nearly 500 wide; its keel lies at y = 240.
const galleon = [
    mast(190, -170, 15),
    mast(322, -30, 13),
    line('M96 -96L290 -118', '#3f98b8', 10),
    // What the sea has left of a sail.
    path(
        'M108 -90L280 -110Q300 -40 276 34L252 4L236 44L212 10L186 50L160 12L130 46Q142 -30 108 -90z',
        linearAt(110, -100, 290, 50, '#62b8c8', '#2f7cb0 60%', '#1c5294'),
    ),
    line('M430 66L498 14', '#3f98b8', 12),
    path(
        'M10 10L118 24L126 88L300 104Q380 102 446 58Q424 172 350 240H86Q26 180 10 10z',
        linearAt(40, 0, 330, 260, '#3f9cba', `${WOOD} 40%`, '#103c7c'),
    ),
    plank('M22 74L122 86M30 116Q240 146 424 116M44 158Q230 186 398 164M64 198Q220 220 372 204'),
    line('M8 10L118 24L126 88L300 104Q380 102 446 58', '#74c8d4', 6),
    [150, 206, 262].map(x => rect(x, 128, 26, 24, 4, '#08245c')),
    [38, 78].map(x => rect(x, 38 + x / 9, 24, 26, 5, '#ffd97a')),
    path('M306 142L330 130L346 148L374 140L366 178L380 196L344 206L326 192L302 200L312 172z', '#08245c'),
    line('M330 140V196M352 146V200', WOOD, 5),
];

// Corals and sponges that stand on the reef at (x, y).
const domeCoral = (x, y, r, colour) => [
    path(
        `M${x - r} ${y}A${r} ${r * 0.86} 0 0 1 ${x + r} ${y}z`,
        radialAt(x - r * 0.4, y - r * 0.6, r * 1.5, ...tonesOf(colour)),
    ),
    [-0.6, -0.2, 0.2, 0.6].map(part =>
        line(
            `M${x + part * r * 0.4} ${y - r * 0.78}Q${x + part * r * 1.3} ${y - r * 0.6} ${x + part * r * 1.35} ${y}`,
            darker(colour, 0.35),
            r * 0.055,
            { opacity: 0.55 },
        ),
    ),
];
const tubeSponges = (x, y, size, colour) =>
    table('-44 120 21, 40 104 20, -2 168 25, 76 62 16, -78 66 16').map(([dx, height, r]) => {
        const [left, top, halfWidth] = [x + (dx * size) / 100, y - (height * size) / 100, (r * size) / 100];
        return [
            path(
                `M${left - halfWidth} ${top}L${x + (dx * 0.4 * size) / 100 - halfWidth * 0.6} ${y}h${halfWidth * 1.2}L${left + halfWidth} ${top}z`,
                linearAt(left - halfWidth, 0, left + halfWidth, 0, ...tonesOf(colour, 0.35, 0.5)),
            ),
            oval(left, top, halfWidth, halfWidth * 0.42, lighter(colour, 0.5)),
            oval(left, top + 1, halfWidth * 0.7, halfWidth * 0.26, darker(colour, 0.7)),
        ];
    });
const coral = (x, y, size, options) =>
    figure('coral', { x: x - size / 2, y: y - size * 0.92, size, shade: '#0a2670', ...options });
const seabed = (d, light, dark) => path(d, linearAt(0, 700, 0, 900, light, dark));

const reef = [
    place({ x: 800, y: 560, turn: -9, scale: 1.0, about: [240, 240] }, galleon),
    seabed('M-200 800Q60 700 330 786T820 790T1200 770T1480 740V960H-200z', '#2a7ab8', '#0d2f80'),
    tubeSponges(300, 812, 80, '#12a08c'),
    domeCoral(560, 812, 50, '#7a4ae0'),
    coral(700, 826, 130, { hue: -100 }),
    seabed('M-200 776Q0 740 200 812T640 838T1060 826T1480 770V960H-200z', '#3a5cc0', '#141f66'),
    coral(30, 838, 270, { hue: 170 }),
    domeCoral(196, 846, 66, '#6a4ad0'),
    tubeSponges(-110, 820, 120, '#7a4ae0'),
    coral(1240, 846, 250, { hue: -125, mirror: true }),
    domeCoral(1080, 850, 58, '#1f9ab0'),
    tubeSponges(1394, 830, 120, '#12a08c'),
    domeCoral(420, 858, 40, '#1f9ab0'),
    coral(880, 862, 110, { hue: 170 }),
    // Darkens the reef, which lies deeper than the animals.
    rect(-200, 560, 1680, 400, 0, downAt(560, 880, '#0a267000', '#0a267088')),
];

export const VazidAridaAssets = {
    bg: wideBackground(water, sunlight(), reef),
    ...animal('fish', squid, '#5a2a6a'),
    ...animal('hero', goldfish, '#8a2a4a'),
    ...animal('shark', shark, '#1f3558'),
};
