import {
    SHADE,
    at,
    darker,
    disc,
    down,
    falling,
    figure,
    lighter,
    line,
    mix,
    mountains,
    path,
    picture,
    rect,
    series,
    shadowed,
    slant,
    table,
} from '#workshop';

const [JADE, APRICOT, BRASS] = ['#2f9a78', '#ff9f45', '#e0b04a'];

// Fields in steps on the slopes of a valley, each above its wall, and mist in between.
function terraces() {
    const count = 14;
    return Array.from({ length: count }, (_, i) => {
        const near = i / (count - 1),
            y = 560 + 400 * near ** 1.3,
            tone = mix('#8edca2', darker(JADE, 0.26), near ** 0.8);
        const points = Array.from({ length: 33 }, (_, k) => {
            const x = k * 40,
                sway = Math.sin(x / 210 + i * 0.7) * 10 + Math.sin(x / 97 + i * 1.9) * 4;
            return `${x} ${(y - ((x - 640) / 640) ** 2 * (230 - i * 10) + sway).toFixed(1)}`;
        });
        const edge = `M${points.join('L')}`;
        return [
            path(`${edge}V960H0z`, falling(y - 160, y + 90, lighter(tone, 0.2), tone)),
            line(edge, darker(tone, 0.34), 5 + 13 * near, { 'stroke-linecap': 'butt' }),
            at(0, -2.5 - 6 * near, line(edge, lighter(tone, 0.6), 1.6 + near * 1.4, { opacity: 0.75 })),
            i % 4 === 2
                ? rect(0, y - 50, 1280, 110, 0, down('#e8fff400', '#e8fff4', '#e8fff400'), { opacity: 0.35 })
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

// The brass rim of a lens whose radius is 320.
const rim = [
    disc(330, 330, 311, 'none', { stroke: SHADE, 'stroke-width': 10, opacity: 0.3 }),
    disc(330, 330, 320, 'none', { stroke: slant('#f7dc94', BRASS, '#8f5a20'), 'stroke-width': 14 }),
    disc(330, 330, 326, 'none', { stroke: '#fff6d6', 'stroke-width': 1.6, opacity: 0.6 }),
    disc(330, 330, 313.5, 'none', { stroke: slant('#6a3f14', '#f7dc94'), 'stroke-width': 2 }),
];

const scope = [
    disc(52, 52, 36, 'none', { stroke: '#fffbe8', 'stroke-width': 5 }),
    line('M52 4V30M52 74V100M4 52H30M74 52H100', '#fffbe8', 5),
    disc(52, 52, 4.5, APRICOT),
];

export const DoZaderiDuraAssets = {
    main_bg: picture(1280, 960, [
        mountains({ hue: -44, snow: 0.3, fullness: 0.8, seed: 5 }),
        rect(0, 0, 1280, 960, 0, '#0a9a76', { opacity: 0.5 }),
        terraces(),
    ]),
    spyglass_rim: picture(660, 660, rim, { density: 1 }),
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
