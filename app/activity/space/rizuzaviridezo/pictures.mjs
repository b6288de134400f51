import {
    LIGHT,
    across,
    clip,
    darker,
    disc,
    down,
    downAt,
    figure,
    halo,
    lighter,
    line,
    linearAt,
    mix,
    path,
    picture,
    place,
    random,
    rect,
    series,
    wave,
    fullRect,
    wideBackground,
    wideGlow,
    wideRect,
} from '#workshop';

const TILE_SIZE = 64;

// The acrobat's clothes: red above, blue below, yellow shoes.
const DRESS_COLOURS = {
    ...Object.fromEntries(['#f06e00', '#ef6c00', '#f47f12', '#f78c1f'].map(orange => [orange, '#e2353f'])),
    ...Object.fromEntries(['#da4c00', '#ed6d23'].map(orange => [orange, '#b3202f'])),
    '#7c7c7c': '#2f62b8',
    '#616161': '#234a90',
    '#686868': '#234a90',
    '#4568ad': '#ffd02f',
    '#325599': '#f0a81c',
    '#359': '#ffd02f',
};
const hero = (pose, y, options = {}) =>
    picture(
        112,
        126,
        figure(`person-${pose}-medium-light-skin-tone`, {
            x: -8,
            y,
            size: 128,
            colours: DRESS_COLOURS,
            ...options,
        }),
    );
const idle = time => {
    const breath = wave(time);
    return hero('standing', 1, { scale: [1 - 0.008 * breath, 1 + 0.014 * breath], about: [64, 125] });
};
// A long step and a short one in turn.
const run = time => {
    const lift = 7 * Math.abs(wave(time));
    return time < 0.5
        ? hero('running-facing-right', 6 - lift, { turn: 3 })
        : hero('walking-facing-right', 1 - lift, { turn: 5 });
};

// A roof seen from the front: a ledge to walk on, and rows of tiles below it. Seamless sideways.
const roof = colour =>
    picture(
        TILE_SIZE,
        TILE_SIZE,
        [
            rect(0, 0, TILE_SIZE, TILE_SIZE, 0, darker(colour, 0.3)),
            [0, 1, 2, 3].map(row =>
                [-1, 0, 1, 2, 3, 4].map(i => {
                    const x = i * 16 + (row % 2) * 8,
                        y = 44 - row * 12;
                    return rect(
                        x + 0.6,
                        y - 10,
                        14.8,
                        28,
                        7.4,
                        across(lighter(colour, 0.32), colour, darker(colour, 0.2)),
                        { stroke: darker(colour, 0.4), 'stroke-width': 0.8 },
                    );
                }),
            ),
            rect(0, 0, TILE_SIZE, 12, 0, down(lighter(colour, 0.7), lighter(colour, 0.4))),
            rect(0, 12, TILE_SIZE, 5, 0, down('#0b243870', '#0b243800')),
        ],
        { edge: 'repeat' },
    );

const wall = plaster =>
    picture(
        TILE_SIZE,
        TILE_SIZE,
        [
            rect(0, 0, TILE_SIZE, TILE_SIZE, 0, plaster),
            rect(0, 0, TILE_SIZE, 10, 0, down('#0b243860', '#0b243800')),
            rect(17, 15, 30, 40, 4, lighter(plaster, 0.7)),
            rect(20, 18, 24, 34, 2, down('#5f9cc4', '#a9d6ec')),
            line('M32 18V52M20 34H44', lighter(plaster, 0.7), 3),
            [6, 47].map(x => [
                rect(x, 16, 11, 38, 2, '#4f8f8a'),
                line([22, 28, 34, 40, 46].map(y => `M${x + 2.5} ${y}h6`).join(''), '#2f6b6a', 1.6),
            ]),
            rect(13, 55, 38, 4, 2, lighter(plaster, 0.8)),
        ],
        { edge: 'repeat' },
    );

// Two rails, and a rung every 16 units; seamless upwards.
const ladder = [
    [8, 24, 40, 56].map(y => [
        rect(3, y - 2.6, 16, 5.2, 2, down('#ffdf9e', '#d9964a')),
        rect(3, y + 2.6, 16, 1.6, 0, '#5a3416', { opacity: 0.4 }),
    ]),
    [0, 16].map(x => rect(x, 0, 6, TILE_SIZE, 0, across('#ffe2a6', '#e0a050 45%', '#a3642a'))),
];

const GOLD = '#ffe2ae';
// A row of houses of the old town, against the sun: blue in the shade and golden where light falls on them, so that
// the acrobat stands out on the coloured roofs in front.
const houses = ({ y, size, tone, goldShare, seed }) => {
    const chance = random(seed),
        sunnyTone = mix(tone, GOLD, goldShare);
    const house = (x, width) => {
        const top = y - size * chance.between(0, 0.7) - 60 * (Math.abs(x - 600) / 680) ** 2,
            ridge = top - size * chance.between(0.42, 0.62),
            [left, middle, right] = [
                x - size * 0.06,
                x + width * chance.between(0.4, 0.6),
                x + width + size * 0.06,
            ];
        return [
            rect(x, top, width + 1, 960 - top, 0, tone),
            rect(x, top, width * 0.14, 960 - top, 0, linearAt(0, top, 0, top + size, sunnyTone, tone)),
            rect(x + width * 0.7, ridge + size * 0.06, size * 0.11, size * 0.3, 1, darker(tone, 0.14)),
            path(`M${left} ${top + 2}L${middle} ${ridge}L${right} ${top + 2}z`, darker(tone, 0.14)),
            path(`M${left} ${top + 2}L${middle} ${ridge}L${middle - size * 0.12} ${top + 2}z`, sunnyTone),
            [0.24, 0.58].map(part =>
                rect(x + width * part, top + size * 0.2, width * 0.18, size * 0.27, 2, darker(tone, 0.24)),
            ),
        ];
    };
    // Adds houses from left to right, then more at the left, enough for the side margins of long phones.
    const allHouses = [],
        nextWidth = () => size * chance.between(0.75, 1.25);
    for (let x = -40, width; x < 1480; x += width) allHouses.push(house(x, (width = nextWidth())));
    for (let x = -40; x > -200;) {
        const width = nextWidth();
        x -= width;
        allHouses.push(house(x, width));
    }
    return allHouses;
};
// A bell tower and the dome beside it. Houses hide their lower ends.
const cathedral = (x, y, tone) => {
    const roundShade = (left, right) =>
        linearAt(
            left,
            0,
            right,
            0,
            mix(tone, GOLD, 0.9),
            `${mix(tone, GOLD, 0.3)} 22%`,
            `${tone} 48%`,
            darker(tone, 0.14),
        );
    return place({ x, y }, [
        rect(0, -250, 76, 400, 0, roundShade(0, 76)),
        rect(-6, -254, 88, 12, 2, roundShade(-6, 82)),
        rect(8, -330, 60, 78, 0, roundShade(8, 68)),
        rect(24, -314, 28, 50, 14, darker(tone, 0.34)),
        path('M2 -328H74L38 -430z', roundShade(2, 74)),
        line('M38 -430V-456M30 -446H46', darker(tone, 0.2), 4),
        rect(130, -110, 190, 260, 0, roundShade(130, 320)),
        path('M124 -108C124 -250 326 -250 326 -108z', roundShade(124, 326)),
        line('M176 -110Q176 -196 218 -212M274 -110Q274 -196 232 -212M225 -110V-212', darker(tone, 0.3), 3, {
            opacity: 0.35,
        }),
        rect(209, -250, 32, 40, 4, roundShade(209, 241)),
        path('M205 -248H245L225 -280z', roundShade(205, 245)),
        [150, 198, 246, 290].map(left => rect(left, -84, 16, 34, 8, darker(tone, 0.3))),
    ]);
};
const SUN_CENTRE = [330, 500];
const sky = fullRect(downAt(120, 600, '#1f86dc', '#58b2f0 36%', '#b4e0f8 64%', '#ffe9b8 92%', '#ffdc9a'));
const morning = [
    wideGlow(...SUN_CENTRE, 560, '#ffd873', 1),
    disc(...SUN_CENTRE, 66, '#ffffff'),
    houses({ y: 600, size: 52, tone: '#a4cbea', goldShare: 0.9, seed: 4 }),
    cathedral(820, 640, '#8fbfe6'),
    houses({ y: 660, size: 84, tone: '#78afdf', goldShare: 0.8, seed: 9 }),
    wideGlow(...SUN_CENTRE, 300, '#fffbe8', 0.4),
    houses({ y: 790, size: 128, tone: '#4c86c0', goldShare: 0.28, seed: 21 }),
    wideRect(downAt(640, 900, '#1f538e00', '#1f538ed0')),
];

export const RizuzAviRidezoAssets = {
    RizuzAviRidezo_bg: wideBackground(sky, morning),
    ...series('roof', ['#d8693f', '#b5446e', '#dd9a35'], roof, 0),
    ...series('wall', ['#f6e3bf', '#f3cdb8', '#dfe8d8'], wall, 0),
    log_source: picture(22, TILE_SIZE, ladder, { edge: 'repeat' }),
    hindge_source: picture(24, 24, [
        disc(12, 12, 11, halo('#8fa6b8', '#5b7488 70%', '#33495c')),
        disc(12, 12, 4, LIGHT, { opacity: 0.85 }),
    ]),
    ...clip('hero_idle', 12, idle),
    ...clip('hero_run', 12, run),
};
