import {
    SHADE,
    at,
    disc,
    figure,
    line,
    path,
    picture,
    place,
    radialAt,
    random,
    rect,
    series,
    shadowed,
    tableTop,
    wideBackground,
} from '#workshop';

// Twill, seamless: threads that run down to the right, some of them worn.
const DENIM = '#29447c';
const SIDE = 128;
function jeans() {
    const chance = random(5);
    const threads = Array.from({ length: SIDE / 2 }, (_, i) => `M${i * 4 - SIDE} -1l${SIDE + 2} ${SIDE + 2}`);
    const worn = Array.from({ length: 90 }, () => {
        const [x, y, length] = [chance.between(0, SIDE), chance.between(0, SIDE), chance.between(3, 9)];
        return [-SIDE, 0, SIDE]
            .flatMap(dx => [-SIDE, 0, SIDE].map(dy => `M${x + dx} ${y + dy}l${length} ${length}`))
            .join('');
    });
    return [
        rect(0, 0, SIDE, SIDE, 0, DENIM),
        line(threads.join(''), '#17284f', 1.5, { opacity: 0.55 }),
        line(worn.join(''), '#8fb0e6', 1.2, { opacity: 0.18 }),
    ];
}

// The stitched edge of the cloth, seamless sideways.
const hem = [
    rect(0, 0, SIDE, 16, 0, '#6f93d6', { opacity: 0.22 }),
    line(`M0 16.5H${SIDE}`, SHADE, 2, { opacity: 0.4 }),
    line(`M4 6H${SIDE}M4 12H${SIDE}`, SHADE, 2.6, { 'stroke-dasharray': '9 7', opacity: 0.5 }),
    line(`M4 5H${SIDE}M4 11H${SIDE}`, '#f0a850', 2.4, { 'stroke-dasharray': '9 7' }),
];

const HOLES = [-11, 11].flatMap(x => [-11, 11].map(y => [50 + x, 50 + y]));
// Each colour has an outline of its own: so many lobes, so deep.
const OUTLINES = [
    [0, 0],
    [12, 6],
    [5, 10],
    [4, 10],
    [8, 8],
    [3, 11],
];
function outline([lobes, depth]) {
    const points = Array.from({ length: 180 }, (_, i) => {
        const turn = (i * Math.PI) / 90,
            radius = 46 - depth * (1 - Math.abs(Math.cos((lobes * turn) / 2)));
        return [50 + radius * Math.sin(turn), 50 - radius * Math.cos(turn)];
    });
    return `M${points.join('L')}z`;
}
const button = rim =>
    shadowed(
        { x: 2, y: 4, blur: 2.5, alpha: 0.55 },
        path(outline(rim), radialAt(38, 32, 72, '#ffffff', '#f4f4f4 45%', '#b8b8b8'), {
            stroke: '#ffffff',
            'stroke-width': 1.5,
        }),
        // The hollow in its middle, dark where the rim throws its shade.
        disc(50, 50, 30, radialAt(60, 66, 62, '#ffffff', '#e2e2e2 45%', '#9c9c9c')),
        HOLES.map(([x, y]) => disc(x, y, 6.4, '#3a3a3a')),
    );
const thread = at(
    -30,
    -30,
    shadowed(
        { x: 1.5, y: 2.5, blur: 1, alpha: 0.5 },
        line('M41 41L59 59M59 41L41 59', '#b4b4b4', 6),
        line('M42 44L56 58M58 44L44 58', '#7c7c7c', 1.5),
    ),
);

// A tape measure that lies in a wave.
const TAPE = 'M1010 1000C960 880 1105 830 1090 730S990 630 1030 540S1110 470 1096 420';
const tape = shadowed(
    { x: 4, y: 7, blur: 4, alpha: 0.45 },
    line(TAPE, '#f7cf4a', 40),
    line(TAPE, '#7a5a1a', 40, { 'stroke-dasharray': '2.4 18', 'stroke-linecap': 'butt', opacity: 0.55 }),
    line(TAPE, '#f7cf4a', 18),
);

const things = [
    tape,
    shadowed(
        { x: 6, y: 10, blur: 6, alpha: 0.45 },
        place({ x: 128, y: 640, turn: 32, about: [85, 85] }, figure('scissors', { size: 170 })),
    ),
    shadowed(
        { x: 8, y: 10, blur: 7, alpha: 0.45 },
        figure('thread', { x: 980, y: 205, size: 145, hue: 150 }),
    ),
    [
        [150, 260, 0.9, '#ff8f6a'],
        [235, 330, 0.62, '#ffd65c'],
    ].map(([x, y, scale, colour]) =>
        place(
            { x, y, scale },
            button(OUTLINES[0]),
            disc(50, 50, 46, colour, { style: 'mix-blend-mode:multiply' }),
        ),
    ),
];

export const ButtonCutsAssets = {
    seat: wideBackground(tableTop({ cloth: '#5b82c4' }), things),
    tex_jeans: picture(SIDE, SIDE, jeans(), { edge: 'repeat' }),
    hem: picture(SIDE, 18, hem, { edge: 'repeat' }),
    ...series('button_prototype', OUTLINES, rim => picture(100, 104, button(rim)), 0),
    thread: picture(40, 40, thread),
};
