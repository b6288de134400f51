// The fair round its car park, from above: tents and a carousel at the left, at the right the road home. No car park is
// so wide that it would lie on them. Their middle is the picture's edge: where the screen is wider, the ground goes on
// mirrored, and they are whole. The road is flat, since the pink car drives off over it, and pink is only that car.

import {
    LIGHT,
    SHADE,
    blurred,
    darker,
    disc,
    glow,
    halo,
    lawn,
    lighter,
    line,
    linearAt,
    mix,
    path,
    place,
    radialAt,
    random,
    rect,
} from '#workshop';

const CREAM = '#fff3d8',
    SKY = '#4a90e6',
    SUN = '#ffbe3a';

// A round roof of cloth, each panel as bright as it faces the upper left, with a scalloped edge.
function roof(x, y, r, colour, panels) {
    const step = (2 * Math.PI) / panels,
        at = (angle, far) => `${(Math.cos(angle) * far).toFixed(1)} ${(Math.sin(angle) * far).toFixed(1)}`;
    const panel = i => {
        const [from, to] = [i * step, (i + 1) * step],
            scallop = `L${at(from, r)}A${r * 0.22} ${r * 0.22} 0 0 1 ${at(to, r)}`,
            light = Math.cos(from + step / 2 + Math.PI * 0.75),
            own = i % 2 ? CREAM : colour,
            tone = light > 0 ? lighter(own, light * 0.3) : mix(own, '#6a5a90', -light * 0.2);
        return [
            path(`M0 0${scallop}z`, tone),
            path(`M${at(from, r * 0.8)}${scallop}L${at(to, r * 0.8)}z`, mix(tone, '#6a5a90', 0.16)),
        ];
    };
    const seams = Array.from({ length: panels }, (_, i) => `M0 0L${at(i * step, r * 0.8)}`).join('');
    return [
        blurred(r * 0.07, disc(x + r * 0.1, y + r * 0.17, r * 1.03, SHADE, { opacity: 0.42 })),
        place(
            { x, y },
            Array.from({ length: panels }, (_, i) => panel(i)),
            line(seams, SHADE, 1.2, { opacity: 0.16 }),
        ),
    ];
}

const knob = (x, y, r, colour) => [
    disc(x + r * 0.4, y + r * 0.6, r, SHADE, { opacity: 0.35 }),
    disc(
        x,
        y,
        r,
        radialAt(x - r * 0.35, y - r * 0.35, r * 1.5, lighter(colour, 0.6), colour, darker(colour, 0.3)),
    ),
];

const lamps = (x, y, r, count) =>
    Array.from({ length: count }, (_, i) => {
        const angle = (i / count) * 2 * Math.PI,
            [lampX, lampY] = [x + Math.cos(angle) * r, y + Math.sin(angle) * r];
        return [disc(lampX, lampY, 8, halo('#fff3a0a0', '#fff3a000')), disc(lampX, lampY, 3.2, LIGHT)];
    });

function bunting(x, y, width, drop, sag, colours) {
    const on = part => [x + width * part, y + drop * part + Math.sin(part * Math.PI) * sag],
        flags = draw =>
            colours.map((colour, i) => {
                const [flagX, flagY] = on((i + 0.5) / colours.length);
                return draw(`M${flagX - 9} ${flagY}h18l-9 20z`, colour);
            });
    const cord = Array.from({ length: 13 }, (_, i) => on(i / 12));
    return [
        place(
            { x: 10, y: 22 },
            blurred(
                2,
                flags(flag => path(flag, SHADE, { opacity: 0.3 })),
            ),
        ),
        line(`M${cord.join('L')}`, CREAM, 2.4),
        flags(path),
    ];
}

// Many feet have been here.
const chance = random(9);
const straw = Array.from(
    { length: 160 },
    () =>
        `M${chance.between(0, 126)} ${chance.between(300, 820)}l${chance.between(-9, 9)} ${chance.between(-5, 5)}`,
);
const trodden = [
    blurred(10, path('M-40 250Q60 250 124 330T150 560T124 800T-40 880z', '#cdbb83', { opacity: 0.62 })),
    line(straw.join(''), '#8f7d45', 2, { opacity: 0.3 }),
];

const road = [
    blurred(7, rect(1168, -20, 200, 1000, 0, SHADE, { opacity: 0.22 })),
    rect(1164, -20, 200, 1000, 0, '#e4d8bd'),
    rect(1174, -20, 200, 1000, 0, linearAt(1174, 0, 1280, 400, '#6f7580', '#5a606b')),
    line('M1250 -10V970', LIGHT, 6, { 'stroke-dasharray': '44 42', opacity: 0.6, 'stroke-linecap': 'butt' }),
];

export const fair = [
    lawn({ tone: '#669a41', corners: '' }),
    glow(380, 300, 640, '#d4ee52', 0.45),
    trodden,
    road,
    bunting(-12, 266, 122, 34, 12, [SKY, CREAM, SUN, SKY]),
    knob(111, 300, 6, CREAM),
    roof(0, 470, 138, SKY, 20),
    lamps(0, 470, 129, 20),
    roof(0, 470, 72, SUN, 12),
    knob(0, 470, 13, SUN),
    roof(0, 738, 98, SUN, 12),
    knob(0, 738, 9, '#f39a12'),
];
