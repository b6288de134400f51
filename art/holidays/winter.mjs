import {
    across,
    at,
    disc,
    dots,
    faded,
    halo,
    line,
    linearAt,
    path,
    place,
    random,
    rect,
    table,
} from '#workshop';
import { hill, mirroredInWater, painted, strokes } from './brushes.mjs';
import { board, brushed, fur, surface } from './texture.mjs';

const ICE = 508,
    SKY = ['#3f4a98', '#8a80c8', '#f0a8c0', '#ffcc9c', '#fff4cc'],
    SNOW = ['#5a6ab8', '#8ea2e0', '#c8d0f2', '#fff0e2', '#fffdf4'],
    ROCK = ['#6a74c0', '#a8a4d8', '#f0c0c8', '#fff0dc'],
    FIR = ['#10243a', '#1f4a4a', '#3f7a5a', '#b8c8e8', '#fff4e0'],
    SUNNY = ['#a87080', '#e8b894', '#fff0cc'],
    SHADY = ['#3f3470', '#6a5088', '#b08098'],
    LAMPLIGHT = halo('#fffbd0', '#ffd060 45%', '#f08a30');

// A half-timbered house under snow whose lamps are lit. The corner next to us stands at (x, y). Places on it are said as
// parts of its gable and its side, and as a height that is 165 at the eaves.
function house(chance, [x, y, gable, side, high, roof]) {
    const unit = high / 165,
        top = 165 + roof / unit;
    const spot = (along, back, up) => [
        Math.round(x - along * gable + back * side),
        Math.round(y - along * gable * 0.12 - back * side * 0.08 - up * unit),
    ];
    const wall = (size, colours, corners, look) =>
        surface(
            chance,
            table(corners).flatMap(corner => spot(...corner)),
            size * unit,
            colours,
            look,
        );
    const beams = (ends, colour, width) => {
        const beam = ([a, b, up, ...end]) => `M${spot(a, b, up)}L${spot(...end)}`;
        return line(table(ends).map(beam).join(''), colour, width * unit);
    };
    const opening = ([isSide, from, to, low, high]) => {
        const on = (part, up) => (isSide ? spot(0, part, up) : spot(part, 0, up)),
            [middle, half] = [(from + to) / 2, (low + high) / 2],
            frame = `M${on(from, low)}L${on(from, high)}L${on(to, high)}L${on(to, low)}z`;
        const shutters = `M${on(from, low)}L${on(from, high)}M${on(to, low)}L${on(to, high)}`,
            bars = `M${on(middle, low)}L${on(middle, high)}M${on(from, half)}L${on(to, half)}`;
        return [
            line(shutters, '#a83238', 19 * unit, { 'stroke-linecap': 'butt' }),
            path(frame, LAMPLIGHT, { stroke: '#4a2430', 'stroke-width': 4 * unit }),
            line(bars, '#7a3f34', 2 * unit),
            line(`M${on(from, low)}L${on(to, low)}`, '#fffdf4', 6 * unit),
        ];
    };
    const drifts = (down, across) => 0.7 - down * 0.35 + 0.14 * Math.sin(across * 9 - down * 5);
    return [
        wall(16, SUNNY, `.5 0 ${top}, .5 0 ${top}, 0 0 165, 1 0 165`),
        wall(16, SUNNY, '1 0 165, 0 0 165, 0 0 82, 1 0 82'),
        wall(16, SHADY, '0 0 165, 0 1 165, 0 1 82, 0 0 82'),
        wall(16, SUNNY, '1 0 82, 0 0 82, 0 0 0, 1 0 0', { rows: 8 }),
        wall(16, SHADY, '0 0 82, 0 1 82, 0 1 0, 0 0 0', { rows: 8 }),
        beams(
            `1 0 82 0 0 82, 1 0 162 0 0 162, .5 0 82 .5 0 162, .2 0 232 .8 0 232, .5 0 232 .5 0 ${top}`,
            '#5a3038',
            6,
        ),
        beams(
            '0 0 82 0 1 82, 0 .21 82 0 .21 150, 0 .41 82 0 .41 150, 0 .61 82 0 .61 150, 0 .8 82 0 .8 150',
            '#5a3038',
            6,
        ),
        table('0 .16 .34 26 68, 0 .66 .84 26 68, 0 .16 .34 98 140, 0 .66 .84 98 140, 0 .41 .59 184 222').map(
            opening,
        ),
        table('1 .06 .15 26 68, 1 .26 .35 26 68, 1 .66 .75 26 68, 1 .86 .95 26 68, 1 .46 .55 96 132').map(
            opening,
        ),
        table('1 .06 .15 96 132, 1 .26 .35 96 132, 1 .66 .75 96 132, 1 .86 .95 96 132').map(opening),
        beams('1 0 0 0 0 0, 0 0 0 0 1 0', '#f0f2ff', 14),
        wall(11, SNOW, `.5 -.04 ${top}, -.12 -.04 149, -.12 1.04 149, .5 1.04 ${top}`, { light: drifts }),
        beams(`1.12 -.04 149 .5 -.04 ${top}, .5 -.04 ${top} -.12 -.04 149`, '#fff6e8', 15),
        beams(`-.12 -.04 149 -.12 1.04 149, .5 -.04 ${top} .5 1.04 ${top}`, '#eef0fc', 11),
    ];
}

const dormer = ([x, y]) =>
    at(
        x,
        y,
        path('M0 0v-30l22 -24l22 22v28z', '#7a5a88'),
        path('M-24 -32L-14 -60L22 -56L-4 -24z', '#fff0e2'),
        line('M-4 -26l26 -30l26 28', '#fffdf4', 8),
        path('M12 -6v-25l20 -2v25z', LAMPLIGHT, { stroke: '#4a2430', 'stroke-width': 3 }),
    );

// Bare twigs that part from (x, y) on, with snow on them.
function twigs(chance, x, y, angle, length) {
    const end = [x + Math.cos(angle) * length, y + Math.sin(angle) * length].map(Math.round),
        d = `M${x} ${y}L${end}`;
    const fork = turn =>
        twigs(chance, ...end, angle + turn + chance.between(-0.2, 0.2), length * chance.between(0.62, 0.88));
    return [
        line(d, '#3a2a48', length * 0.11 + 0.6),
        length > 11 && [-0.45, 0.4].map(fork),
        at(-0.8, -length * 0.05 - 0.8, line(d, '#fff6ec', length * 0.07 + 0.6)),
    ];
}

// Firs bent by snow, each as 'x y height' from its foot, with their long shadows.
const firs = (chance, text) =>
    table(text).map(([x, y, high]) => {
        const bough = () => {
            const down = chance() ** 0.7,
                tier = (down * 7) % 1,
                side = chance.between(-1, 1),
                left = x + side * high * 0.3 * (down * 0.75 + 0.05 + tier * 0.22),
                light = 0.72 - tier * 0.7 - side * 0.22 + chance.between(-0.16, 0.16);
            return [
                left,
                y - high * (1 - down * 0.93 - Math.abs(side) * 0.04),
                side * high * 0.035,
                high * 0.03,
                light,
            ];
        };
        return [
            place({ x, y, scale: high }, path('M-.1 0L.8 .17L.2 -.03z', '#4a5ab0', { opacity: 0.4 })),
            brushed(260 + high * 3.4, 1.5 + high * 0.014, FIR, bough),
        ];
    });

// A bullfinch that looks to the left.
const bullfinch = (chance, x, y) =>
    at(
        x,
        y,
        line('M10 4l22 14', '#2a2038', 7),
        fur(chance, '0 0 17 14 25', 6, ['#6a1a30', '#d8483a', '#ff9a70']),
        fur(chance, '9 1 13 8 35', 6, ['#3a3a60', '#7a80a8', '#d0d4f0']),
        fur(chance, '-10 -12 9 8', 5, ['#1a1630', '#3a3458', '#8a88b0']),
        path('M-17 -14l-8 4l8 3z', '#1a1630'),
    );

// Somebody on skates, who glides to the left or, mirrored, to the right.
function skater([x, y, size, mirror], wool) {
    const coat = across('#fff0c8', `${wool} 35%`, '#2a2048');
    const body = [
        line('M-2 -22L-6 -1M3 -22L17 -9', '#2a2038', 6),
        line('M-14 0H3M14 -4L24 -9', '#fff6ec', 2),
        line('M-5 -42L-20 -32M5 -42L20 -36', wool, 6),
        path('M-8 -48Q-13 -34 -15 -16Q2 -11 16 -18Q12 -36 5 -48z', coat),
        disc(-4, -54, 6.5, '#e8b090'),
        path('M-11 -55Q-6 -68 3 -57L5 -50z', wool),
        disc(2, -64, 3.5, '#fff0d0'),
        line('M-8 -47H4L20 -50', '#fff0d0', 4.5),
    ];
    const onIce = faded(0.35, place({ scale: [1, -1] }, body));
    return place({ x, y, scale: size / 60, mirror: !!mirror }, onIce, body);
}

// An inn by a frozen pond, at the end of a winter's day.
export default function winter() {
    const chance = random(4),
        PEAKS = table('20 190 190, 380 100 230, 590 170 170, 800 60 280'),
        COATS = ['#e8a030', '#c8382e', '#2f7f96', '#c8382e', '#3f8a5a'];
    const clouds = (x, y) => Math.sin(y * 24 + Math.sin(x * 9) * 2) * Math.sin(x * 7 + y * 6),
        sunset = (x, y) => 1.02 - Math.hypot(x - 0.18, (y - 0.45) * 0.5) + 0.16 * clouds(x, y),
        slopes = (x, y) => 0.72 - 0.25 * x + 0.2 * Math.sin(x * 6 + y * 8);
    const rock = () => {
        const [x, top, wide] = chance.pick(PEAKS),
            [fall, side] = [Math.sqrt(chance()), chance.between(-1, 1)],
            isLit = side + 0.5 * Math.sin(fall * 17 + x) * Math.sin(fall * 7) < 0,
            light = (isLit ? 0.9 : 0.2) + chance.between(-0.1, 0.1);
        return [x + side * wide * fall, top + 230 * fall, side * 14 + 4, 15, light];
    };
    const smoke = () => {
        const up = chance() ** 1.4,
            x = 738 + 150 * up ** 1.5 + 9 * Math.sin(up * 11) + chance.between(-1, 1) * (5 + 30 * up);
        return [x, 132 - 140 * up, 9, -7, 0.95 - up * 0.5 + chance.between(-0.3, 0.1)];
    };
    const bird = ([x, y, scale]) =>
        place({ x, y, scale }, path('M0 -5Q12 -8 19 1Q28 -9 43 -12Q30 -3 23 6L16 7Q11 0 0 -5z', '#5a4680'));
    const icicle = i => `M${574 + i * 8.6} ${349 - i * 0.7}v${chance.between(3, 17)}`,
        trace = () =>
            `M${chance.between(0, 900)} ${chance.between(530, 640)}q30 ${chance.between(-9, 9)} 75 0`;
    const berries = Array.from({ length: 60 }, () => [chance.between(-10, 170), chance.between(520, 610)]);
    return painted(
        rect(0, 0, 960, 640, 0, '#7a86d0'),
        mirroredInWater(
            ICE,
            board(chance, [-20, 0, 1000, 350], 36, SKY, { rough: 0.03, light: sunset }),
            disc(170, 150, 190, halo('#fffbe0', '#ffe0a0a0 30%', '#ffd09000')),
            disc(170, 150, 40, halo('#fffdf0 60%', '#fff0c000')),
            PEAKS.map(([x, top, wide]) => path(`M${x} ${top}l${wide} 230h${-2 * wide}z`, '#b8a8d4')),
            brushed(2200, 8, ROCK, rock),
            hill(table('0 320, 200 300, 420 330, 700 300, 960 330'), '#fbe8e4', '#a8b4e0'),
            firs(chance, '20 335 90, 60 340 110, 100 338 70, 385 336 90, 420 342 110'),
            surface(chance, [234, 226, 262, 230, 262, 334, 234, 330], 9, SUNNY),
            surface(chance, [262, 230, 288, 226, 288, 330, 262, 334], 9, SHADY),
            surface(chance, [262, 130, 262, 130, 262, 234, 228, 228], 9, SHADY, { light: x => 1.2 - x }),
            surface(chance, [262, 130, 262, 130, 294, 228, 262, 234], 9, SHADY),
            line('M248 250v12M274 250v12', '#ffc050', 7),
            line('M262 130v-16M256 119h12', '#3a2a58', 2.5),
            table('270 334 34 62 36 34, 110 352 34 52 32 32').map(spot => house(chance, spot)),
            table('206 366 38 56 34 36, 372 366 44 64 38 40').map(spot => house(chance, spot)),
            hill(table('0 390, 240 374, 500 430, 760 430, 960 440'), '#fff6ec', '#a0b0e4'),
            faded(0.7, board(chance, [0, 392, 560, 116], 30, SNOW, { light: slopes })),
            firs(chance, '40 440 120, 90 452 90, 396 450 100'),
            board(chance, [150, 446, 190, 66], 15, ['#4f4480', '#a88498', '#ffdcb8'], { rows: 6 }),
            path('M186 512Q198 460 244 460Q294 460 304 512z', '#3a3470'),
            line('M146 450Q240 420 344 452', '#fffdf4', 13),
            firs(chance, '880 470 330'),
            board(chance, [722, 140, 30, 70], 8, ['#6a3a58', '#b86a58', '#f0b088'], { rows: 9 }),
            house(chance, [560, 500, 150, 270, 165, 135]),
            table('618 318, 728 309').map(dormer),
            path('M684 490V424L714 422V488z', '#7a2f30'),
            path('M690 458V432L708 431V456z', LAMPLIGHT),
            disc(700, 428, 70, halo('#fff0b0c0', '#ffc06050 40%', '#ffb05000')),
            firs(chance, '672 498 54, 724 494 52'),
            line(strokes(32, icicle), '#f4f6ff', 3),
            line('M718 138H756', '#fffdf4', 12),
        ),
        table('430 40 .8, 470 62 .9, 516 78 1, 560 60 .8, 606 48 .7, 400 84 .5').map(bird),
        faded(0.75, brushed(240, 9, ['#8a88c0', '#e8c0c8', '#fff0e0'], smoke)),
        rect(0, ICE, 960, 640 - ICE, 0, across('#ffe0c060', '#a8b4f040 50%', '#3a48a070')),
        line(strokes(60, trace), '#fff6ec', 2, { opacity: 0.6 }),
        board(chance, [-10, ICE - 8, 980, 14], 14, SNOW, { light: x => 0.85 - 0.35 * x }),
        table('150 548 44, 330 540 40 1, 420 552 46, 560 606 84 1, 640 596 70 1').map((spot, i) =>
            skater(spot, COATS[i]),
        ),
        path('M700 660Q760 590 970 560V660z', linearAt(700, 560, 960, 660, '#e8ecff', '#6a7ac8')),
        firs(chance, '930 660 560'),
        bullfinch(chance, 858, 302),
        bullfinch(chance, 890, 452),
        path('M-10 570Q60 560 110 600T230 650H-10z', linearAt(0, 560, 160, 650, '#fff0e0', '#8a9ae0')),
        twigs(random(194), -10, 20, 0.25, 76),
        table('40 640 -1.5 46, 90 650 -1.2 40, 0 650 -1.7 50').map(twig => twigs(chance, ...twig)),
        dots(berries, 8, '#d8342e'),
    );
}
