import {
    SHADE,
    at,
    blurred,
    darker,
    disc,
    down,
    falling,
    figure,
    glow,
    halo,
    lighter,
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
    whole,
} from '#workshop';

const [JADE, APRICOT, BRASS] = ['#2f9a78', '#ff9f45', '#e0b04a'];

// Fields in steps on the slopes of a valley, each above its wall, and mist in between.
function terraces() {
    const count = 14;
    return Array.from({ length: count }, (_, i) => {
        const near = i / (count - 1),
            y = 560 + 400 * near ** 1.3,
            tone = mix('#f2b870', darker(JADE, 0.3), Math.min(1, near * 2.2) ** 0.6);
        const points = Array.from({ length: 33 }, (_, k) => {
            const x = k * 40,
                rise = 0.5 + 0.5 * Math.cos((x / 640) * Math.PI), // level at the edge, where it goes on mirrored
                sway = (Math.sin(x / 210 + i * 0.7) * 10 + Math.sin(x / 97 + i * 1.9) * 4) * (1 - rise);
            return `${x} ${(y - rise * (230 - i * 10) + sway).toFixed(1)}`;
        });
        const edge = `M${points.join('L')}`;
        return [
            path(`${edge}V960H0z`, falling(y - 160, y + 90, lighter(tone, 0.2), tone)),
            line(edge, darker(tone, 0.34), 5 + 13 * near, { 'stroke-linecap': 'butt' }),
            at(
                0,
                -2.5 - 6 * near,
                line(edge, mix('#fff0b8', tone, near * 0.5), 2 + near * 1.6, { opacity: 0.85 }),
            ),
            i % 4 === 2
                ? rect(0, y - 50, 1280, 110, 0, down('#ffe6b000', '#ffe6b0', '#ffe6b000'), { opacity: 0.4 })
                : '',
        ];
    });
}

const condor = figure('eagle', {
    x: 5,
    y: 2,
    size: 84,
    shade: '#0b1a28',
    colours: { '#4f3b37': '#26333f', '#70534c': '#3d4d5b', '#ffb903': '#ffe08a', '#ff8e01': '#e0a23a' },
    // Its bare head; the tail stays white.
    alter: body => body.replace('fill="#ffeac8"', `fill="${APRICOT}"`),
    add: [
        path('M70 72C74 60 84 56 100 50L92 62C84 68 78 70 70 72z', '#fffbe8', { opacity: 0.9 }),
        table('33 86 5.5, 38 83 6.5, 43 78 7, 48 72 7, 52 66 6.5, 54 59 5.5').map(([x, y, r]) =>
            disc(x, y, r, '#fffbe8'),
        ),
    ].join(''),
});

const flying = drawn => picture(96, 96, shadowed({ x: 3, y: 7, blur: 3.5, alpha: 0.4 }, drawn));

// The brass rim of a lens whose radius is 320, knurled outside, and light on the glass.
const ring = (radius, stroke, width, more) =>
    disc(340, 340, radius, 'none', { stroke, 'stroke-width': width, ...more });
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

// Dawn between two peaks with snow, a moon and the last stars. Bright, for most of it is seen through the night.
function sky() {
    const chance = random(5);
    const peak = (x, top, half, tone) => {
        const foot = 700,
            edge = `L${x + 26} ${top + 70}L${x - 8} ${top + 130}L${x + 34} ${top + 220}L${x} ${foot}`;
        return [
            path(
                `M${x} ${top}L${x + half} ${foot}H${x - half}z`,
                falling(top, foot, tone, mix(tone, APRICOT, 0.55)),
            ),
            path(`M${x} ${top}${edge}H${x + half}z`, darker(tone, 0.3), { opacity: 0.5 }),
            path(
                `M${x} ${top}L${x + half * 0.34} ${top + (foot - top) * 0.34}l-22 -16l-26 30l-24 -34l-30 40l-22 -42` +
                    `L${x - half * 0.3} ${top + (foot - top) * 0.3}z`,
                slant('#fffbe8', '#ffe3c4 45%', '#c9a5c4'),
            ),
        ];
    };
    return [
        whole(falling(120, 600, '#14588c', '#4f95bd 30%', '#f0b3a4 50%', '#ffb866 70%', '#ff9036 92%')),
        Array.from({ length: 44 }, () =>
            disc(chance.between(10, 1270), chance.between(130, 340), chance.between(2, 3), '#ffffff'),
        ),
        disc(210, 290, 104, halo('#ffffff90', '#ffffff00')),
        disc(210, 290, 60, slant('#e6fffb', '#d8fff6 60%', '#b4e8dc')),
        table('190 270 11, 232 300 15, 204 322 8').map(([x, y, r]) =>
            disc(x, y, r, '#a8dccf', { opacity: 0.7 }),
        ),
        glow(640, 520, 260, '#fff3c0', 0.95),
        disc(640, 520, 58, '#fffbe8'),
        peak(478, 312, 270, '#5b7ea6'),
        peak(822, 352, 250, '#4f6f9c'),
        glow(640, 560, 260, '#ffd27a', 0.55),
    ];
}

const cross = (colour, width) => [
    disc(52, 52, 36, 'none', { stroke: colour, 'stroke-width': width }),
    line('M52 6V30M52 74V98M6 52H30M74 52H98', colour, width),
];
// Its dark edge shows it before the sun, too.
const scope = [
    blurred(1.6, cross('#0b3a4c', 10)),
    cross('#fffbe8', 5),
    disc(52, 52, 4.5, APRICOT),
];

export const DoZaderiDuraAssets = {
    main_bg: picture(1280, 960, [sky(), terraces()], { density: 1.25 }),
    spyglass_rim: picture(680, 680, rim, { density: 1 }),
    icon_condor: flying(condor),
    icon_scope: picture(104, 104, shadowed({ x: 1.5, y: 3, blur: 2, alpha: 0.5 }, scope)),
    // Told by their outlines alone, for the code shows them black.
    ...series('icon_fruit', ['banana', 'cherries', 'pineapple', 'pear', 'watermelon'], name =>
        picture(64, 64, figure(name, { x: 2, y: 2, size: 60 })),
    ),
    ...series('icon_dummy', ['parrot', 'butterfly', 'owl', 'kite', 'dove'], name =>
        flying(figure(name, { x: 7, y: 4, size: 80 })),
    ),
};
