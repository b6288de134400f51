import {
    SHADE,
    at,
    blurred,
    darker,
    disc,
    down,
    downAt,
    figure,
    glow,
    halo,
    line,
    mix,
    path,
    picture,
    place,
    random,
    rect,
    series,
    shadowed,
    slant,
    table,
    fullRect,
    wideBackground,
    wideGlow,
} from '#workshop';

const [APRICOT, BRASS] = ['#ff9f45', '#e0b04a'];

// The same valley at two times of day: the lens shows it at dawn, and around the lens it is night.
const DAWN_COLOURS = {
    sky: ['#14588c', '#4f95bd 30%', '#f0b3a4 50%', '#ffb866 70%', '#ff9036 92%'],
    peaks: ['#5b7ea6', '#4f6f9c'],
    foot: APRICOT,
    snow: ['#fffbe8', '#ffe3c4 45%', '#c9a5c4'],
    fields: ['#f6b45c', '#117a5c'],
    crest: '#fff0b8',
    mist: '#ffe6b0',
};
const NIGHT_COLOURS = {
    sky: ['#0d1650', '#1c3488 38%', '#4460b4 66%', '#8a86c8'],
    peaks: ['#3a5aa0', '#30508f'],
    foot: '#4a66b0',
    snow: ['#e8f6ff', '#a8c8f0 45%', '#6a86cc'],
    fields: ['#3a68b4', '#0c3a66'],
    crest: '#8cd8f4',
    mist: '#8fb4ff',
};

const TERRACE_COUNT = 9;
const terraceY = (terraceIndex, x) => {
    const nearness = terraceIndex / (TERRACE_COUNT - 1),
        rise = 0.5 + 0.5 * Math.cos((x / 640) * Math.PI), // flat at both edges, for the mirrored side margins
        sway =
            (Math.sin(x / 210 + terraceIndex * 1.1) * 12 + Math.sin(x / 97 + terraceIndex * 2.9) * 4) *
            (1 - rise);
    return 560 + 400 * nearness ** 1.3 - rise * (230 - nearness * 130) + sway;
};
// Terraced fields on the slopes of a valley, with a wall along the edge of each, and mist in between.
const terraces = ({ fields, crest, mist }) =>
    Array.from({ length: TERRACE_COUNT }, (_, i) => {
        const nearness = i / (TERRACE_COUNT - 1),
            y = 560 + 400 * nearness ** 1.3,
            tone = mix(...fields, Math.min(1, nearness * 2.2) ** 0.6);
        const edge = `M${Array.from({ length: 33 }, (_, k) => `${k * 40} ${terraceY(i, k * 40).toFixed(1)}`).join('L')}`;
        return [
            path(`${edge}V960H0z`, downAt(y - 160, y + 90, mix(tone, crest, 0.2), tone)),
            line(edge, darker(tone, 0.34), 7 + 17 * nearness, { 'stroke-linecap': 'butt' }),
            at(
                0,
                -3.5 - 8 * nearness,
                line(edge, mix(crest, tone, nearness * 0.5), 3 + nearness * 2.4, { opacity: 0.85 }),
            ),
            i % 3 === 1
                ? rect(0, y - 50, 1280, 110, 0, down(`${mist}00`, mist, `${mist}00`), { opacity: 0.3 })
                : '',
        ];
    });

const condor = figure('eagle', {
    x: 5,
    y: 2,
    size: 84,
    shade: '#0b1a28',
    colours: { '#4f3b37': '#2b4468', '#70534c': '#4a6c98', '#ffb903': '#ffe08a', '#ff8e01': '#e0a23a' },
    // Colours the bare head; the tail stays white.
    alter: body => body.replace('fill="#ffeac8"', `fill="${APRICOT}"`),
    add: [
        path('M70 72C74 60 84 56 100 50L92 62C84 68 78 70 70 72z', '#fffbe8', { opacity: 0.9 }),
        table('33 86 5.5, 38 83 6.5, 43 78 7, 48 72 7, 52 66 6.5, 54 59 5.5').map(([x, y, r]) =>
            disc(x, y, r, '#fffbe8'),
        ),
    ].join(''),
});

const flyingFigure = drawing => picture(96, 96, shadowed({ x: 3, y: 7, blur: 3.5, alpha: 0.4 }, drawing));

const ring = (radius, stroke, width, more) =>
    disc(340, 340, radius, 'none', { stroke, 'stroke-width': width, ...more });
// The brass rim of a lens whose radius is 320, knurled outside, and light on the glass.
const rim = [
    path('M340 48A292 292 0 0 0 48 340A330 330 0 0 1 340 48z', '#ffffff', { opacity: 0.12 }),
    ring(301, SHADE, 10, { opacity: 0.3 }),
    ring(331, slant('#d9a848', '#8f5a20'), 10),
    Array.from({ length: 72 }, (_, i) =>
        place({ x: 340, y: 340, turn: i * 5 }, line('M0 -327V-336', '#5c3510', 3, { opacity: 0.55 })),
    ),
    ring(316, slant('#f7dc94', BRASS, '#8f5a20'), 24),
    ring(325, '#fff6d6', 1.8, { opacity: 0.7 }),
    ring(316, slant('#8f5a20', '#fff0bc'), 3, { opacity: 0.6 }),
    ring(304.5, slant('#6a3f14', '#f7dc94'), 2.4),
];

// Two peaks with snow under the last stars.
function mountains({ sky, peaks, foot, snow }, ...light) {
    const chance = random(5);
    const peak = (x, top, halfWidth, tone) => {
        const footY = 700,
            edge = `L${x + 26} ${top + 70}L${x - 8} ${top + 130}L${x + 34} ${top + 220}L${x} ${footY}`;
        return [
            path(
                `M${x} ${top}L${x + halfWidth} ${footY}H${x - halfWidth}z`,
                downAt(top, footY, tone, mix(tone, foot, 0.55)),
            ),
            path(`M${x} ${top}${edge}H${x + halfWidth}z`, darker(tone, 0.3), { opacity: 0.5 }),
            path(
                `M${x} ${top}L${x + halfWidth * 0.34} ${top + (footY - top) * 0.34}l-22 -16l-26 30l-24 -34l-30 40l-22 -42` +
                    `L${x - halfWidth * 0.3} ${top + (footY - top) * 0.3}z`,
                slant(...snow),
            ),
        ];
    };
    return [
        fullRect(downAt(120, 600, ...sky)),
        Array.from({ length: 44 }, () =>
            disc(chance.between(10, 1270), chance.between(130, 340), chance.between(2, 3.4), '#ffffff'),
        ),
        light,
        peak(478, 312, 270, peaks[0]),
        peak(822, 352, 250, peaks[1]),
    ];
}
const dawn = [
    mountains(DAWN_COLOURS, glow(640, 520, 260, '#fff3c0', 0.95), disc(640, 520, 58, '#fffbe8')),
    glow(640, 560, 260, '#ffd27a', 0.55),
    terraces(DAWN_COLOURS),
];

const moon = [
    wideGlow(196, 268, 300, '#b8dcff', 0.7),
    disc(196, 268, 62, slant('#fffdf0', '#f4f0d8 55%', '#b8c4dc')),
    table('176 250 12, 218 280 16, 190 302 9, 222 242 6').map(([x, y, r]) =>
        disc(x, y, r, slant('#b4bcd0', '#e4e2d4')),
    ),
];
// A farm between firs on one of the terraces, with light in its windows.
const farm = ([x, terraceIndex, size]) =>
    place(
        { x, y: terraceY(terraceIndex, Math.abs(x)) + 5, scale: size / 60 },
        disc(0, -14, 62, halo('#ffd27ad0', '#ffb05a58 50%', '#ff9a4a00')),
        table('-62 50, -44 66, 44 72, 64 54').map(([left, height]) =>
            path(`M${left} ${-height}l16 ${height}h-32z`, slant('#5fb0b4', '#1c5a78 45%', '#0d2f58')),
        ),
        rect(-26, -34, 52, 36, 2, slant('#a0627a', '#4a3068')),
        path('M-36 -30L-18 -58H20L36 -30z', slant('#7a9ce0', '#2c2f74 60%')),
        rect(12, -68, 9, 18, 1, '#4a3a78'),
        table('-17 -24, 5 -24').map(([left, top]) => rect(left, top, 13, 15, 2, '#ffe27a')),
    );
const night = {
    ...wideBackground(
        [mountains(NIGHT_COLOURS), terraces(NIGHT_COLOURS)],
        moon,
        table('-92 2 62, 92 1 50, 222 4 68, 116 6 88, 1052 2 54, 1186 4 70, 1112 6 90, 1352 3 62').map(farm),
    ),
    density: 1,
};

const crosshair = (colour, width) => [
    disc(52, 52, 36, 'none', { stroke: colour, 'stroke-width': width }),
    line('M52 6V30M52 74V98M6 52H30M74 52H98', colour, width),
];
// The dark edge makes the crosshair visible in front of the sun, too.
const outlinedCrosshair = [
    blurred(1.6, crosshair('#0b3a4c', 10)),
    crosshair('#fffbe8', 5),
    disc(52, 52, 4.5, APRICOT),
];

export const DoZaderiDuraAssets = {
    main_bg: picture(1280, 960, dawn, { density: 1 }),
    night,
    // The light around a lens whose radius is 100.
    lens_light: picture(
        300,
        300,
        disc(150, 150, 150, halo('#fff0b8 60%', '#ffdc8ad0 68%', '#ffb45c60 80%', '#ff8a5000')),
        { density: 0.7 },
    ),
    spyglass_rim: picture(680, 680, rim, { density: 1 }),
    icon_condor: flyingFigure(condor),
    icon_scope: picture(104, 104, shadowed({ x: 1.5, y: 3, blur: 2, alpha: 0.5 }, outlinedCrosshair)),
    // Fruits whose outlines differ clearly, since the game shows them black.
    ...series('icon_fruit', ['banana', 'cherries', 'pineapple', 'pear', 'watermelon'], name =>
        picture(64, 64, figure(name, { x: 2, y: 2, size: 60 })),
    ),
    ...series('icon_dummy', ['parrot', 'butterfly', 'owl', 'kite', 'dove'], name =>
        flyingFigure(figure(name, { x: 7, y: 4, size: 80 })),
    ),
};
