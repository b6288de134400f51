// Three animals, drawn as they swim to the left and then turned round, as the board wants them.

import {
    blurred,
    disc,
    faded,
    falling,
    fishEye,
    glow,
    line,
    linearAt,
    mirrored,
    oval,
    path,
    place,
    radialAt,
    random,
    sea,
    swimming,
    whole,
    wideBackground,
} from '#workshop';

const WIDTH = 130;
const animal = (name, draw, shade) =>
    swimming(name, WIDTH, 96, (swing, next) => mirrored(WIDTH, draw(swing, next)), shade);

const goldfish = (swing, next) => [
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
        `M38 24C48 ${4 - next * 2} 72 ${3 + next * 2} 84 ${18 + next * 2}C78 24 76 30 78 36z`,
        linearAt(0, 4, 0, 34, '#ffd48a', '#ff8a2a'),
    ),
    path(
        `M52 72C56 ${86 + next * 3} 66 ${92 + next * 3} 74 ${88 + next * 3}C70 80 70 74 72 68z`,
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

const squid = (swing, next) => [
    Array.from({ length: 6 }, (_, i) => {
        const y = 36 + i * 5,
            drift = (i - 2.5) * 5 + (i % 2 ? swing : next) * 5;
        return line(
            `M78 ${y}C92 ${y + drift * 0.4} 104 ${y - drift * 0.5} ${i === 1 || i === 4 ? 126 : 114} ${y + drift}`,
            i % 2 ? '#e0669a' : '#f08ab2',
            i === 1 || i === 4 ? 4.4 : 6.4,
        );
    }),
    path(
        `M12 48L36 ${16 - next * 2}Q46 28 46 48Q46 68 36 ${80 + next * 2}z`,
        linearAt(0, 16, 0, 80, '#ffb3cc', '#d8568c'),
    ),
    path(
        `M3 48C20 30 46 ${29 + swing} 70 ${32 + swing}C82 33 90 40 90 48C90 56 82 63 70 ${64 - swing}C46 ${67 - swing} 20 66 3 48z`,
        radialAt(36, 36, 62, '#ffc4d8', '#f285ae 55%', '#cf4c86'),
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

const shark = (swing, next) => [
    path(
        `M92 45C104 ${38 + swing * 3} 112 ${20 + swing * 7} 126 ${12 + swing * 8}C122 ${30 + swing * 6} 120 ${42 + swing * 6} 124 ${70 + swing * 8}C112 ${66 + swing * 6} 104 56 92 53z`,
        linearAt(92, 0, 128, 0, '#6f8ba8', '#8fabc4'),
    ),
    path('M48 30Q60 6 78 4Q72 18 78 32z', linearAt(48, 4, 76, 32, '#a9c1d4', '#5f7c9a')),
    path(
        'M3 46C18 28 50 22 74 30C88 35 96 42 102 49C92 60 74 70 52 70C28 70 12 62 3 46z',
        linearAt(0, 24, 0, 72, '#9fb9cf', '#6f8ba8 50%', '#5a7592'),
    ),
    path('M5 49C16 63 32 70 52 70C72 70 90 61 100 51C76 58 40 60 5 49z', '#f3f7f8'),
    path(
        `M42 60C50 ${70 + next * 3} 60 ${84 + next * 3} 72 ${86 + next * 3}C68 ${76 + next} 66 68 66 60z`,
        linearAt(42, 60, 70, 88, '#8aa5be', '#4f6a88'),
    ),
    line('M44 40Q47 46 44 52M50 39Q53 46 50 53M56 39Q59 46 56 53', '#3d5672', 2.2, { opacity: 0.75 }),
    path('M12 53.5Q22 59 34 57L31 61L27 58.5L23 62L20 58L16 59.5z', '#7a2438'),
    path('M15 55L18 59L20 56.2zM22 57L25 61L27 57.6z', '#ffffff'),
    fishEye(24, 42, 5),
    line('M18 35.5L29 38', '#3d5672', 2.6),
];

// The sun above the waves, as one sees it from below.
function surface() {
    const chance = random(11);
    const glints = Array.from({ length: 46 }, () => {
        const y = chance.between(96, 250),
            wide = chance.between(20, 90) * (1.3 - (y - 96) / 200);
        return oval(380 + chance.between(-1, 1) * (150 + (y - 96) * 1.5), y, wide, 3.4, '#fffbe0', {
            opacity: chance.between(0.12, 0.5),
        });
    });
    return [
        glow(380, 150, 460, '#fffbe0', 0.95),
        blurred(7, oval(380, 160, 84, 42, '#fffdf0')),
        blurred(1.2, glints),
    ];
}

const [water, sunbeams, ...reef] = sea({ fullness: 1.2 });

export const VazidAridaAssets = {
    // What swims burns on deep blue.
    bg: wideBackground(
        [water, sunbeams, surface(), whole(falling(290, 900, '#0a2a7a00', '#0a2a7ab0 50%', '#071c5cf0'))],
        // One reef, as wide as all that long phones show.
        place(
            { x: -200, scale: [1680 / 1280, 1] },
            faded(0.45, reef),
            whole(falling(600, 960, '#071c5c00', '#071c5cb0')),
        ),
    ),
    ...animal('fish', squid, '#5a2a6a'),
    ...animal('hero', goldfish, '#8a2a4a'),
    ...animal('shark', shark, '#1f3558'),
};
