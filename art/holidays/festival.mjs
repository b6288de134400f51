import {
    ENVELOPES,
    at,
    blurred,
    clipped,
    disc,
    down,
    halo,
    line,
    linearAt,
    mix,
    oval,
    path,
    place,
    random,
    rect,
    table,
} from '#workshop';
import { mirroredInWater, painted, strokes } from './brushes.mjs';
import { balloon, leaf, rounded, trees } from './motifs.mjs';

// Colours from the shade to the light.
const FAR = ['#8cc4c8', '#a4d2cc', '#c4e4d0', '#e8f4d4'],
    MIDDLE = ['#3f8c98', '#5aa898', '#94cc94', '#f0eca8'],
    NEAR = ['#164e60', '#25746a', '#5aa458', '#e8dc74'],
    LEAVES = ['#134450', '#2a7460', '#6aa850', '#cfe070'],
    BLOSSOMS = ['#b8486a', '#e87a94', '#ffb8c0', '#fff0e8'];

const SUNRISE = ['#ffc23a', '#f9943a', '#ee5f3a', '#d83a48', '#b0285a', '#7a2468', '#fff3d0'];

const EGRET = 'M0 0Q-10 -14 -27 -11Q-12 -4 -5 4Q2 8 12 3L22 1L10 -2Q8 -12 17 -21Q2 -15 0 0z',
    WADING = 'M590 588C596 566 620 556 642 562C652 568 650 584 632 590C616 596 600 592 578 600z',
    UPTURNED_ROOF = 'M-100 -12Q-45 -10 -30 -60H30Q45 -10 100 -12Q0 14 -100 -12z';

// Steep rocks overgrown with trees: [x, foot, half its width, height].
function peak(chance, [x, foot, wide, high], size, [shade, middle, light, sun]) {
    const side = way =>
        Array.from({ length: 7 }, (_, i) => {
            const out = wide * (1.12 - (i / 6) ** 2.2) * chance.between(0.86, 1.1);
            return `${x + way * out} ${foot - (high * i * chance.between(0.97, 1.03)) / 6}`;
        });
    const shape = `M${[...side(-1), ...side(1).reverse()].join('L')}z`,
        across = (from, to) => linearAt(x - wide, 0, x + wide * 0.8, 0, from, to),
        crowns = { 'stroke-dasharray': `0.1 ${size * 0.7} 2 ${size * 0.5} 0.1 ${size * 1.3}` };
    const spot = () => `M${x + chance.between(-1.1, 1.1) * wide} ${foot - chance() * high}`,
        tree = () => `${spot()}l${size * chance.between(-0.5, 0.5)} ${size * 0.5}`,
        grove = (...colours) =>
            line(strokes((wide * high) / size ** 2, tree), across(...colours), size * 0.55),
        cliffs = strokes(14, () => `${spot()}v${high * chance.between(0.08, 0.24)}`);
    return [
        path(shape, across(light, shade)),
        line(shape, across(light, shade), size * 0.9, crowns),
        clipped(
            path(shape, '#000'),
            grove(middle, mix(shade, middle, 0.3)),
            grove(light, mix(shade, middle, 0.8)),
            grove(sun, `${sun}00`),
            at(size * 0.5, 3, line(cliffs, shade, size * 0.8, { opacity: 0.4 })),
            line(cliffs, across('#fff0d0', light), size * 0.7, { opacity: 0.7 }),
        ),
    ];
}

// Balloons wake a river between green peaks, in the mist of the morning.
export default function festival() {
    const chance = random(11);
    const peaks = (size, colours, spots) => table(spots).map(spot => peak(chance, spot, size, colours));
    const mist = (y, high, alpha) =>
        rect(0, y, 960, high, 0, down('#f8fbe400', `#f8fbe4${alpha}`, '#f8fbe400'));
    const roof = (x, y, wide) => place({ x, y, scale: wide / 100 }, rounded(UPTURNED_ROOF, '#3f5068'));
    const house = ([x, foot, wide, high]) => [
        rounded(`M${x - wide * 0.75} ${foot}v${-high}h${wide * 1.5}v${high}z`, '#ffeccc'),
        line(`M${x - wide * 0.5} ${foot - high * 0.5}v5m12 0v-5m12 0v5`, '#6a4a4a', 3.5),
        roof(x, foot - high, wide),
    ];
    const bamboo = () => {
        const x = chance() ** 1.6 * 300 - 10;
        return leaf(x, chance() ** 1.3 * (130 - x * 0.36), chance.between(-4, 22), chance.between(24, 44), 7);
    };
    const stems = shift => strokes(3, i => `M${i * 34 - 16 + shift} 650q-14 -350 16 -660`);
    const lantern = ([x, y]) => [
        line(`M${x} ${y - 120}v164`, '#5a2a30', 2),
        disc(x, y, 62, halo('#ffb84a90', '#ffb84a00')),
        oval(x, y, 21, 25, halo('#ffe890', '#f0643a 65%', '#b82a38')),
        line(`M${x - 9} ${y - 24}h18M${x - 9} ${y + 24}h18`, '#7a2a30', 4),
    ];
    const joint = i => `M${(i % 3) * 34 - 30} ${620 - i * 24}h22`;
    const reed = () => {
        const x = chance.between(-20, 980),
            high = 16 + Math.max(0, x - 590, 90 - x) * chance.between(0.25, 0.6);
        return leaf(x, 650, chance.between(-40, 40), -high, 5);
    };
    const ripple = () =>
        `M${chance.between(100, 800)} ${chance.between(470, 610)}q20 ${chance.between(-4, 4)} ${chance.between(20, 70)} 0`;
    const chequered = (gore, ring) => (ring > 2 && ring < 7 && (gore + ring) % 2 ? 6 : gore >> 1);
    return painted(
        rect(0, 0, 960, 660, 0, '#3f9a9a'),
        mirroredInWater(
            392,
            rect(0, 0, 960, 400, 0, linearAt(150, 100, 900, 100, '#fff0b8', '#c8ecdc 45%', '#6cc0d0')),
            disc(230, 150, 260, halo('#fffbe0', '#fff0b000')),
            peaks(10, FAR, '300 392 70 190, 400 392 60 130, 480 392 50 170, 570 392 70 120, 650 392 60 210'),
            mist(260, 140, 'e0'),
            balloon([392, 230, 40], ENVELOPES.stripes, '#f08a7a', '#fff3d8'),
            balloon([560, 250, 30], ENVELOPES.rings, '#a888c0', '#ffe8c0'),
            peaks(13, MIDDLE, '225 392 70 250, 560 392 50 110, 850 392 100 290'),
            mist(300, 110, 'c0'),
            peaks(14, NEAR, '50 392 130 330, 970 392 130 200'),
            blurred(12, path('M150 -20h70L500 392H330zM270 -20h40L660 392H560z', '#fffbe060')),
            balloon([570, 66, 46], ENVELOPES.spiral, '#3a8a5a', '#ffe8a0'),
            balloon([455, 120, 92], ENVELOPES.belt, '#f4a42a', '#fffbe8', '#d8384a'),
            balloon([300, 90, 60], ENVELOPES.stripes, '#3a6ac0', '#fffbe8'),
            trees(chance, NEAR, '20 392 60 30, 120 394 50 24, 700 394 50 20, 800 396 60 30, 900 394 60 26'),
            mist(350, 60, '90'),
            table('520 292 0.8, 562 312 1, 596 288 0.7, 150 300 0.6').map(([x, y, scale]) =>
                place({ x, y, scale }, path(EGRET, '#fffdf0')),
            ),
        ),
        rect(0, 392, 960, 268, 0, down('#bfe6d440', '#0f5a6a90')),
        mirroredInWater(
            450,
            path('M-10 460V428Q160 416 330 442L350 460zM424 460Q450 438 490 438T550 460z', '#6aa060'),
            table('196 424 26 34, 112 426 34 30, 158 434 30 34, 236 438 36 28, 80 442 30 30').map(house),
            trees(chance, NEAR, '20 424 44 50, 130 444 22 14, 282 428 22 32, 190 446 22 10, 528 444 16 10'),
            rounded('M316 452V440Q382 398 440 440V452H412A32 34 0 0 0 348 452z', '#c09a70'),
            line('M316 432Q382 388 440 432M340 432v-10M362 422v-10M384 418v-10M406 422v-10', '#8a5a4a', 3.5),
            line('M466 440v-30M506 440v-30M486 440v-30', '#c8483a', 4),
            roof(486, 412, 34),
            roof(486, 394, 22),
            trees(chance, BLOSSOMS, '452 414 22 24'),
        ),
        line(strokes(60, ripple), '#f0fbe0', 2.4, { opacity: 0.4 }),
        mirroredInWater(
            612,
            line('M622 630V584M632 630V586', '#4a4a4a', 3),
            path(WADING, '#f0f4ec'),
            line('M596 586Q616 588 632 574M604 578Q622 578 636 568', '#8aaab8', 2.5),
            line('M642 568C662 556 634 538 640 524Q644 514 654 517', '#fffdf0', 7),
            line('M656 517L676 522', '#f0a83a', 3.5),
        ),
        mirroredInWater(
            574,
            line('M236 560Q330 574 440 556M232 564Q330 578 444 560M236 568Q330 581 440 565', '#c8a860', 4),
            line('M338 568v-20M350 568v-20', '#3a4a5a', 6),
            rounded('M326 556L330 518Q344 500 358 518L364 556Q344 562 326 556z', '#a8643a'),
            rounded('M316 516L344 490L374 516Q344 526 316 516z', '#e0b064'),
            line('M366 470L388 600M354 528L374 518', '#6a5a3a', 3.5),
            line('M256 562V526L268 522', '#3a3a48', 2.5),
            disc(256, 540, 34, halo('#fffbe0', '#ffb83ad0 22%', '#ffb84a00')),
        ),
        balloon([800, 90, 400], chequered, ...SUNRISE),
        path('M-10 650V622Q160 640 420 632T700 622T970 590V660z', '#134450'),
        LEAVES.map((colour, i) => path(strokes(150 - i * 30, reed), colour)),
        line(stems(0), '#2f7050', 19),
        line(stems(-3), '#a8cc60', 8),
        line(strokes(27, joint), '#1a4a4a', 2),
        table('98 236, 24 318').map(lantern),
        LEAVES.map((colour, i) => path(strokes(110 - i * 16, bamboo), colour)),
    );
}
