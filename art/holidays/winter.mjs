import { disc, dots, faded, halo, line, linearAt, path, place, random, rect, table } from '#workshop';
import { copies, dabs, mirroredInWater, painted, painter, shadesOf, sky, strokes } from './brushes.mjs';
import { birds, person } from './motifs.mjs';

const ICE_Y = 508,
    SKY = '#3f4a98 #5f60a8 #8a80c8 #c890c4 #f0a8c0 #ffcc9c #fff4cc',
    SNOW = '#5a6ab8 #8ea2e0 #c8d0f2 #fff0e2 #fffdf4',
    FIR = '#10243a #1f4a4a #3f7a5a #b8c8e8 #fff4e0',
    SUNNY_WALL = '#a87080 #e8b894 #fff0cc',
    SHADY_WALL = '#3f3470 #6a5088 #b08098',
    LAMPLIGHT = halo('#fffbd0', '#ffd060 45%', '#f08a30');

const driftLight = (down, across) => 0.7 - down * 0.35 + 0.14 * Math.sin(across * 9 - down * 5),
    slopeLight = (x, y) => 0.72 - 0.25 * x + 0.2 * Math.sin(x * 6 + y * 8);

const paint = painter({
    snow: [SNOW, { size: 10 }],
    slope: [SNOW, { size: 30, light: slopeLight }],
    bank: [SNOW, { light: x => 0.85 - 0.35 * x }],
    roof: SNOW,
    sunny: SUNNY_WALL,
    shady: SHADY_WALL,
    bridge: ['#4f4480 #a88498 #ffdcb8', { size: 15, rows: 6 }],
    chimney: ['#6a3a58 #b86a58 #f0b088', { size: 8, rows: 9 }],
    grey: '#3a3a60 #7a80a8 #d0d4f0',
    black: '#1a1630 #3a3458 #8a88b0',
});

// A snowy half-timbered house with lit windows, whose nearest corner stands at (x, y). A point on the house
// is [share of the gable's width, share of the side's width, height], with the eaves at the height 165.
function inn([x, y, gable, side, height, roof]) {
    const unit = height / 165,
        top = 165 + roof / unit,
        size = 16 * unit;
    const point = ([along, back, up]) => {
        const [left, right] = [along * gable, back * side];
        return [x - left + right, y - left * 0.12 - right * 0.08 - up * unit].map(Math.round).join(' ');
    };
    const points = spots => table(spots).map(point);
    const paint = painter({
        sunny: [SUNNY_WALL, { size }],
        shady: [SHADY_WALL, { size }],
        stones: [SUNNY_WALL, { size, rows: 8 }],
        dark: [SHADY_WALL, { size, rows: 8 }],
        snow: [SNOW, { size, light: driftLight }],
    });
    const beams = (ends, colour, width) => {
        const beam = ([a, b, up, ...end]) => `M${point([a, b, up])}L${point(end)}`;
        return line(table(ends).map(beam).join(''), colour, width * unit);
    };
    const pane = ([isSide, from, to, low, height]) => {
        const spot = (part, up) => point(isSide ? [0, part, up] : [part, 0, up]),
            [middle, midHeight] = [(from + to) / 2, (low + height) / 2],
            [left, right] = [from, to].map(part => `M${spot(part, low)}L${spot(part, height)}`),
            bars = `M${spot(middle, low)}L${spot(middle, height)}M${spot(from, midHeight)}L${spot(to, midHeight)}`,
            frame = `${left}L${spot(to, height)}L${spot(to, low)}z`;
        return [
            line(left + right, '#a83238', 19 * unit, { 'stroke-linecap': 'butt' }),
            path(frame, LAMPLIGHT, { stroke: '#4a2430', 'stroke-width': 4 * unit }),
            line(bars, '#7a3f34', 2 * unit),
            line(`M${spot(from, low)}L${spot(to, low)}`, '#fffdf4', 6 * unit),
        ];
    };
    return [
        paint(`
            wall sunny ${points(`.5 0 ${top}, .5 0 ${top}, 0 0 165, 1 0 165`)}; ${points('1 0 165, 0 0 165, 0 0 82, 1 0 82')}
            wall shady ${points('0 0 165, 0 1 165, 0 1 82, 0 0 82')}
            wall stones ${points('1 0 82, 0 0 82, 0 0 0, 1 0 0')}
            wall dark ${points('0 0 82, 0 1 82, 0 1 0, 0 0 0')}
        `),
        beams(
            `1 0 82 0 0 82, 1 0 162 0 0 162, .5 0 82 .5 0 162, .2 0 232 .8 0 232, .5 0 232 .5 0 ${top}, 0 0 82 0 1 82,` +
                '0 .21 82 0 .21 150, 0 .41 82 0 .41 150, 0 .61 82 0 .61 150, 0 .8 82 0 .8 150',
            '#5a3038',
            6,
        ),
        table(
            '0 .16 .34 26 68, 0 .66 .84 26 68, 0 .16 .34 98 140, 0 .66 .84 98 140, 0 .41 .59 184 222, 1 .06 .15 26 68,' +
                '1 .26 .35 26 68, 1 .66 .75 26 68, 1 .86 .95 26 68, 1 .46 .55 96 132, 1 .06 .15 96 132, 1 .26 .35 96 132,' +
                '1 .66 .75 96 132, 1 .86 .95 96 132',
        ).map(pane),
        beams('1 0 0 0 0 0, 0 0 0 0 1 0', '#f0f2ff', 14),
        paint(`wall snow ${points(`.5 -.04 ${top}, -.12 -.04 149, -.12 1.04 149, .5 1.04 ${top}`)}`),
        beams(`1.12 -.04 149 .5 -.04 ${top}, .5 -.04 ${top} -.12 -.04 149`, '#fff6e8', 15),
        beams(`-.12 -.04 149 -.12 1.04 149, .5 -.04 ${top} .5 1.04 ${top}`, '#eef0fc', 11),
    ];
}

const dormer = () => [
    path('M0 0v-30l22 -24l22 22v28z', '#7a5a88'),
    paint('wall roof -14 -60, -24 -32, -4 -24, 22 -56'),
    line('M-4 -26l26 -30l26 28', '#fffdf4', 8),
    path('M12 -6v-25l20 -2v25z', LAMPLIGHT, { stroke: '#4a2430', 'stroke-width': 3 }),
];

// Bare twigs with snow on them, which grow from (x, y) and fork again and again.
function twigs(chance, x, y, angle, length) {
    const end = [x + Math.cos(angle) * length, y + Math.sin(angle) * length].map(Math.round),
        d = `M${x} ${y}L${end}`;
    const fork = turn =>
        twigs(chance, ...end, angle + turn + chance.between(-0.2, 0.2), length * chance.between(0.62, 0.88));
    return [
        line(d, '#3a2a48', length * 0.11 + 0.6),
        length > 11 && [-0.45, 0.4].map(fork),
        place({ x: -0.8, y: -length * 0.05 - 0.8 }, line(d, '#fff6ec', length * 0.07 + 0.6)),
    ];
}

// Firs bent by snow, with their long shadows, each as 'x y height' with its foot at (x, y).
const firs = spots =>
    table(spots).map(([x, y, height]) => {
        const bough = chance => {
            const [down, side] = [chance() ** 0.7, chance.between(-1, 1)],
                tier = (down * 7) % 1;
            return [
                x + side * height * 0.3 * (down * 0.75 + 0.05 + tier * 0.22),
                y - height * (0.98 - down * 0.93 - Math.abs(side) * 0.04),
                Math.atan2(1, side * 1.2),
                0.72 - tier * 0.7 - side * 0.22 + chance.between(-0.12, 0.12),
            ];
        };
        return [
            place({ x, y, scale: height }, path('M-.1 0L.8 .17L.2 -.03z', '#4a5ab066')),
            dabs(220 + height * 3.1, [height * 0.045, 1.7 + height * 0.015], FIR, bough),
        ];
    });

const bullfinch = () => [
    line('M10 4l22 14', '#2a2038', 7),
    paint(`
        fur #d8483a 0 0 17 14 25
        fur grey 9 1 13 8 35
        fur black -10 -12 9 8
    `),
    path('M-17 -14l-8 4l8 3z', '#1a1630'),
];

// Somebody who glides to the left on skates, 100 high.
function skater(colour) {
    const wool = shadesOf(colour),
        scarf = '#a88a90 #f0d8c0 #fffbe8',
        arms = '-11 -72 4, -22 -62 3.4, -32 -52 3; 11 -72 4, 22 -60 3.4, 33 -58 3',
        legs = '-4 -30 5, -10 -14 4, -9 -2 3; 5 -30 5, 16 -20 4, 28 -12 3';
    const body = [
        line('M-20 1H0M20 -6L36 -13', '#fff6ec', 2.4),
        person([0, 0, 100], wool, { hat: wool, scarf, skirt: 16, arms, legs }),
    ];
    return [faded(0.35, place({ scale: [1, -1] }, body)), body];
}

// An inn by a frozen pond, at the end of a winter's day.
export default function winter() {
    const chance = random(4),
        PEAKS = table('20 190 190, 380 100 230, 800 60 280');
    const rock = chance => {
        const [x, top, halfWidth] = chance.pick(PEAKS),
            [fall, side] = [Math.sqrt(chance()), chance.between(-1, 1)],
            isLit = side + 0.5 * Math.sin(fall * 17 + x) * Math.sin(fall * 7) < 0;
        return [
            x + side * halfWidth * fall,
            top + 230 * fall,
            Math.atan2(15, side * 14 + 4),
            isLit ? 0.9 : 0.2,
        ];
    };
    const smoke = chance => {
        const up = chance() ** 1.4,
            x = 738 + 150 * up ** 1.5 + 9 * Math.sin(up * 11) + chance.between(-1, 1) * (5 + 30 * up);
        return [x, 132 - 140 * up, -0.66, 0.85 - up * 0.5 + chance.between(-0.2, 0.1)];
    };
    const berries = Array.from({ length: 60 }, () => [chance.between(-10, 170), chance.between(520, 610)]);
    const skateMark = chance => [chance() * 960, chance.between(530, 640), chance.between(-0.1, 0.1), 0];
    const icicle = i => `M${574 + i * 8.6} ${349 - i * 0.7}v${chance.between(3, 17)}`;
    return painted(
        rect(0, 0, 960, 640, 0, '#7a86d0'),
        mirroredInWater(
            ICE_Y,
            sky(350, [170, 150, 40], SKY),
            disc(676, 44, 19, halo('#fff4e0 65%', '#fff0e000')),
            PEAKS.map(([x, top, halfWidth]) =>
                path(`M${x} ${top}l${halfWidth} 230h${-2 * halfWidth}z`, '#b8a8d4'),
            ),
            dabs(1900, [17, 8], '#6a74c0 #a8a4d8 #f0c0c8 #fff0dc', rock),
            paint('land snow -20 320, 200 300, 420 330, 700 300, 980 330'),
            firs('20 335 90, 60 340 110, 100 338 70, 385 336 90, 420 342 110'),
            paint(`
                wall sunny 234 226, 262 230, 262 334, 234 330 // a church
                wall shady 262 230, 288 226, 288 330, 262 334; 262 130, 262 130, 262 234, 228 228;
                    262 130, 262 130, 294 228, 262 234
            `),
            line('M248 250v12M274 250v12', '#ffc050', 7),
            line('M262 130v-16M256 119h12', '#3a2a58', 2.5),
            table('270 334 34 62 36 34, 110 352 34 52 32 32, 206 366 38 56 34 36, 372 366 44 64 38 40').map(
                inn,
            ),
            paint('land snow -20 390, 240 374, 500 430, 760 430, 980 440'),
            faded(0.7, paint('board slope 0 392 560 116')),
            firs('40 440 120, 90 452 90, 396 450 100'),
            paint('board bridge 150 446 190 66'),
            path('M186 512Q198 460 244 460Q294 460 304 512z', '#3a3470'),
            line('M146 450Q240 420 344 452', '#fffdf4', 13),
            firs('880 470 330'),
            paint('board chimney 722 140 30 70'),
            inn([560, 500, 150, 270, 165, 135]),
            copies('618 318, 728 309', dormer()),
            path('M684 490V424L714 422V488z', '#7a2f30'),
            path('M690 458V432L708 431V456z', LAMPLIGHT),
            disc(700, 428, 70, halo('#fff0b0c0', '#ffc06050 40%', '#ffb05000')),
            firs('672 498 54, 724 494 52'),
            line(strokes(32, icicle), '#f4f6ff', 3),
            line('M718 138H756', '#fffdf4', 12),
        ),
        birds('430 40 .5 -8, 470 62 .6, 516 78 .66 -6, 560 60 .5 4, 606 48 .44', '#3a2a60 #5a4680'),
        faded(0.75, dabs(240, [12, 9], '#8a88c0 #e8c0c8 #fff0e0', smoke)),
        rect(
            0,
            ICE_Y,
            960,
            640 - ICE_Y,
            0,
            linearAt(0, 0, 960, 0, '#ffe0c060', '#a8b4f040 50%', '#3a48a070'),
        ),
        dabs(60, [75, 2], '#c8ccec', skateMark),
        paint(`board bank -10 ${ICE_Y - 8} 980 14`),
        copies('150 548 .5', skater('#e8a030')),
        copies('330 540 -.46, 560 608 -.96', skater('#c8382e')),
        copies('420 552 .52', skater('#2f7f96')),
        copies('640 598 -.8', skater('#3f8a5a')),
        path('M700 660Q760 590 970 560V660z', linearAt(700, 560, 960, 660, '#e8ecff', '#6a7ac8')),
        firs('930 660 560'),
        copies('858 302, 890 452', bullfinch()),
        path('M-10 570Q60 560 110 600T230 650H-10z', linearAt(0, 560, 160, 650, '#fff0e0', '#8a9ae0')),
        twigs(random(194), -10, 20, 0.25, 76),
        table('40 640 -1.5 46, 90 650 -1.2 40, 0 650 -1.7 50').map(twig => twigs(chance, ...twig)),
        dots(berries, 8, '#d8342e'),
    );
}
