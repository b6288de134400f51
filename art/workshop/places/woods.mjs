// Woods: a valley seen over the treetops, and a glade among the trunks.

import { darker, lighter, muted, turnedHue } from '../colours.mjs';
import {
    blurred,
    down,
    faded,
    line,
    linear,
    linearAt,
    path,
    place,
    radial,
    radialAt,
    random,
    recoloured,
    rect,
    reuse,
} from '../svg.mjs';
import { downAt, glow, lighting, fullRect, wideRect } from './daylight.mjs';

const FIRS = [
    'M0 -210Q13 -156 43 -135Q30 -131 18 -139Q18 -81 60 -60Q42 -56 25 -64Q23 -6 77 15Q54 18 32 10Q28 69 95 90Q0 105 -95 90' +
        'Q-28 69 -32 10Q-54 18 -77 15Q-23 -6 -25 -64Q-42 -56 -60 -60Q-18 -81 -18 -139Q-30 -131 -43 -135Q-13 -156 0 -210z',
    'M0 -240Q11 -180 38 -157Q27 -153 16 -162Q16 -98 53 -75Q37 -71 22 -80Q20 -15 68 7Q48 11 28 2Q25 66 84 90Q0 106 -84 90' +
        'Q-25 66 -28 2Q-48 11 -68 7Q-20 -15 -22 -80Q-37 -71 -53 -75Q-16 -98 -16 -162Q-27 -153 -38 -157Q-11 -180 0 -240z',
];

// The crown of a leafy tree: a ring of bumps around (0, 0), some 200 wide.
export function crown(chance) {
    const bumpCount = 8 + Math.floor(chance() * 3),
        turn = chance() * 6;
    const points = Array.from({ length: bumpCount }, (_, i) => {
        const angle = turn + ((i + chance.between(-0.25, 0.25)) / bumpCount) * 2 * Math.PI;
        return [Math.cos(angle) * 100, Math.sin(angle) * 92];
    });
    return (
        points
            .map(([x, y], i) => {
                const [px, py] = points.at(i - 1),
                    r = (Math.hypot(x - px, y - py) * 0.56).toFixed(1);
                return i
                    ? `A${r} ${r} 0 0 1 ${x.toFixed(1)} ${y.toFixed(1)}`
                    : `M${x.toFixed(1)} ${y.toFixed(1)}`;
            })
            .join('') + `A42 42 0 0 1 ${points[0].map(value => value.toFixed(1)).join(' ')}z`
    );
}

// Rows of trees along the line y(x), each row nearer and lower. `colours`: light, middle and dark. A `seamless` wood
// can be tiled sideways, if its line ends as high as it starts. A `wide` one also fills the side margins.
export function wood({
    colours: [light, middle, dark],
    y,
    size,
    rows = 1,
    step = 50,
    firs = 0.25,
    seed = 1,
    width = 1280,
    bottom = 960,
    seamless,
    wide,
}) {
    const chance = random(seed),
        [left, right] = wide ? [-200, 1480] : [0, width];
    const crowns = Array.from({ length: 6 }, () =>
        reuse(path(crown(chance), radial(0.34, 0.2, 0.85, light, `${middle} 50%`, dark))),
    );
    const conifers = FIRS.map(shape =>
        reuse(path(shape, linear(0.1, 0, 0.9, 0.3, `${light} 25%`, `${middle} 58%`, dark))),
    );
    const ground = Array.from({ length: 9 }, (_, i) => {
        const x = left + ((right - left) / 8) * i;
        return `L${x} ${(y(x) - 10 * size).toFixed(1)}`;
    }).join('');
    const trees = Array.from({ length: rows }, (_, row) => {
        const drawn = [];
        for (
            let x = seamless ? 0 : left - 60;
            x < (seamless ? width - size * 45 : right + 80);
            x += size * chance.between(65, 115)
        ) {
            const isFir = chance() < firs,
                scale = size * chance.between(0.72, 1.25);
            drawn.push(
                place(
                    {
                        x: +x.toFixed(1),
                        y: +(y(x) + row * step + size * chance.between(-16, 16)).toFixed(1),
                        scale: +scale.toFixed(3),
                    },
                    chance.pick(isFir ? conifers : crowns),
                ),
            );
        }
        return seamless ? [-width, 0, width].map(shift => place({ x: shift }, drawn)) : drawn;
    });
    return [path(`M${left} ${bottom}${ground}L${right} ${bottom}z`, dark), trees];
}

export const cloud = (x, y, scale = 1, opacity = 0.85) =>
    place(
        { x, y, scale },
        path(
            'M14 66c4-30 46-44 70-22c14-40 84-40 98 4c30-14 62 4 66 28c2 14-16 18-32 18H32c-30 0-34-22-18-28z',
            '#fff',
            { opacity },
        ),
    );

// `sky` goes from top to bottom, `peaks` are the mountains' light and shade, `woods` go from far to near.
const DAY_PALETTE = {
    sky: ['#36a0e0 10%', '#86d0f5 30%', '#d9f1fa 44%', '#fff1d4 55%'],
    sun: '#fffaf0',
    mist: '#fdf8ea',
    peaks: ['#d8eff8', '#96c9e0'],
    woods: [
        ['#c6e6ee', '#a3d3e2', '#8dc6da'],
        ['#93cfe0', '#5eabc9', '#4794b9'],
        ['#62b4d2', '#3488b4', '#226f9d'],
    ],
    lowerEdge: '#093a61',
};
const DUSK_PALETTE = {
    sky: ['#4b4f9a 6%', '#b9709f 28%', '#f7b08a 44%', '#ffe2ac 55%'],
    sun: '#fff0cc',
    mist: '#ffe6c4',
    peaks: ['#e9b7b0', '#a98bb4'],
    woods: [
        ['#d9b0b6', '#b993ad', '#a383a6'],
        ['#a985ab', '#7f6597', '#695489'],
        ['#7f6ba3', '#574a82', '#44396f'],
    ],
    lowerEdge: '#241f4a',
};
const atNight = lighting({ time: 'night' });
const NIGHT_PALETTE = {
    sky: ['#0b1440 6%', '#1d3170 28%', '#46639f 44%', '#93a9cb 55%'],
    sun: atNight.sun,
    mist: '#8ba3cc',
    peaks: DAY_PALETTE.peaks.map(atNight),
    woods: DAY_PALETTE.woods.map(colours => colours.map(atNight)),
    lowerEdge: '#061a3a',
};
const PALETTES = { day: DAY_PALETTE, dusk: DUSK_PALETTE, night: NIGHT_PALETTE };

// A valley. `hue` rotates the colours of sky and woods; the sun stays warm. `saturation` below 1 makes them greyer. The
// valley fills the side margins by itself, so pass it among the `things` of wideBackground().
export function valley({ time = 'day', hue = 0, saturation = 1, seed = 5, hasClouds = true } = {}) {
    const turned = colour =>
        [muted(turnedHue(colour.slice(0, 7), hue), saturation), ...colour.split(' ').slice(1)].join(' ');
    const { sky, sun, mist, peaks, woods, lowerEdge } = PALETTES[time];
    const [far, middle, near] = woods.map(colours => colours.map(turned));
    const veil = (y, height, opacity) =>
        rect(-200, y, 1680, height, 0, down(`${mist}00`, `${mist}e6 60%`, `${mist}00`), { opacity });
    const slope =
        (low, left, right, lowest = 600) =>
        x =>
            low -
            (x < lowest
                ? left * ((lowest - x) / lowest) ** 2
                : right * ((x - lowest) / (1280 - lowest)) ** 2);
    const trees = options => wood({ ...options, wide: true });
    const peak = (x, y, size, opacity) =>
        path(
            `M${x - size} 580L${x - 18} ${y + 24}Q${x} ${y} ${x + 20} ${y + 26}L${x + size * 1.06} 580z`,
            linear(0, 0, 1, 0.25, `${turned(peaks[0])} 10%`, `${turned(peaks[1])} 56%`, turned(peaks[0])),
            { opacity },
        );
    return [
        wideRect(downAt(0, 960, ...sky.map((stop, i) => (i < sky.length - 1 ? turned(stop) : stop)))),
        wideRect(radialAt(470, 400, 620, '#ffffff', `${sun}f2 14%`, `${sun}66 42%`, `${sun}00`)),
        hasClouds
            ? faded(
                  time === 'night' ? 0.25 : 1,
                  blurred(4, cloud(786, 204), cloud(82, 190, 0.66, 0.6), cloud(1110, 160, 0.5, 0.5)),
              )
            : '',
        [peak(830, 340, 220, 0.75), peak(1030, 292, 250, 1), peak(116, 326, 220, 0.9)],
        veil(400, 240, 0.9),
        trees({ colours: far, y: slope(541, 40, 76), size: 0.22, rows: 3, step: 18, seed }),
        veil(440, 200, 0.6),
        trees({ colours: middle, y: slope(620, 90, 190), size: 0.36, rows: 3, step: 34, seed: seed + 1 }),
        veil(540, 240, 0.4),
        trees({
            colours: near,
            y: slope(712, 190, 330),
            size: 0.54,
            rows: 11,
            step: 48,
            seed: seed + 2,
            firs: 0.16,
        }),
        rect(-200, 560, 1680, 400, 0, down(`${turned(lowerEdge)}00`, turned(lowerEdge)), { opacity: 0.9 }),
    ];
}

// Among tall trees: trunks stand closer at the sides, and light falls into the clearing between them.
export function glade({ time = 'day', hue = 0, saturation = 1, seed = 8 } = {}) {
    const chance = random(seed),
        paint = lighting({ time, hue, saturation });
    const trunk = (x, width, foot, tone) => {
        const lean = chance.between(-14, 14);
        return [
            path(
                `M${x - width * 0.42 + lean} -10L${x - width * 0.5} ${foot - 40}Q${x - width * 0.6} ${foot} ${x - width} ${foot + 12}H${x + width}Q${x + width * 0.6} ${foot} ${x + width * 0.5} ${foot - 40}L${x + width * 0.42 + lean} -10z`,
                linearAt(
                    x - width * 0.5,
                    0,
                    x + width * 0.5,
                    0,
                    lighter(tone, 0.34),
                    `${tone} 35%`,
                    darker(tone, 0.26),
                ),
            ),
            line(
                Array.from({ length: 9 }, () => {
                    const grainX = x + chance.between(-0.3, 0.36) * width,
                        from = chance.between(60, foot - 180);
                    return `M${grainX} ${from}q${width * 0.06} 40 0 ${chance.between(50, 130)}`;
                }).join(''),
                darker(tone, 0.3),
                width * 0.045,
                { opacity: 0.3 },
            ),
        ];
    };
    const layer = (tone, foot, width, gap, count, blur, leafCount) =>
        blurred(
            blur,
            path(
                `M0 960V${foot - 40}Q640 ${foot + 40} 1280 ${foot - 50}V960z`,
                downAt(foot - 40, 960, lighter(tone, 0.22), darker(tone, 0.12)),
            ),
            Array.from({ length: count }, (_, i) => {
                const side = i % 2 ? 1 : -1,
                    x = 640 + side * (gap + (640 - gap + 40) * ((i + chance.between(-0.5, 0.5)) / count));
                return trunk(x, width * chance.between(0.7, 1.25), foot + chance.between(-12, 14), tone);
            }),
            Array.from({ length: leafCount }, () => {
                const x = chance.between(-40, 1320),
                    lowestY = 30 + 190 * (Math.abs(x - 640) / 640) ** 2;
                return place(
                    { x, y: chance.between(-30, lowestY), scale: width / 46 },
                    path(
                        crown(chance),
                        radial(0.34, 0.2, 0.85, lighter(tone, 0.26), `${tone} 60%`, darker(tone, 0.14)),
                    ),
                );
            }),
        );
    return [
        fullRect(down(...['#dcefc0', '#f6fbdc 45%', '#d3e7a6 70%', '#8fbb6a'].map(paint))),
        glow(520, 380, 620, paint.sun, 1),
        layer(paint('#b9d6a0'), 610, 26, 90, 18, 5, 18),
        faded(0.75, glow(520, 420, 520, paint.sun, 0.7)),
        layer(paint('#86b47c'), 690, 44, 230, 12, 3, 18),
        blurred(
            10,
            [-60, 90, 230, 400].map((x, i) =>
                path(
                    `M${x} -20h${70 + i * 8}L${x + 480 + i * 60} 860H${x + 260 + i * 40}z`,
                    downAt(0, 820, `${paint.sun}90`, `${paint.sun}00`),
                    { opacity: 0.6 },
                ),
            ),
        ),
        layer(paint('#4c8560'), 800, 84, 430, 7, 1.6, 16),
        rect(0, 700, 1280, 260, 0, down(`${paint('#1d4a40')}00`, paint('#1d4a40')), { opacity: 0.7 }),
    ];
}

// The glade with golden leaves.
export const autumnGlade = () =>
    recoloured('1.3 0.08 0 0 0 0.06 0.88 0 0 0 0 0 0.68 0 0 0 0 0 1 0', glade({ hue: -62 }));
