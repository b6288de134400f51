import {
    clip,
    coat,
    crab,
    darker,
    disc,
    figure,
    glow,
    line,
    linearAt,
    path,
    picture,
    pond,
    radialAt,
    random,
    rect,
    series,
    shadowed,
    whole,
} from '#workshop';

// Sand that joins itself on all sides: ripples of the wind, and grains.
const SIDE = 100;
const SAND = '#f1dcac';
const RIPPLE = 'q12.5 -7 25 0t25 0t25 0t25 0';
function sand() {
    const chance = random(4);
    const grains = Array.from({ length: 26 }, () => `M${chance.between(4, 96)} ${chance.between(4, 96)}h.01`);
    return [
        rect(0, 0, SIDE, SIDE, 0, SAND),
        line([12, 37, 62, 87].map(y => `M0 ${y}${RIPPLE}`).join(''), darker(SAND, 0.2), 5, { opacity: 0.2 }),
        line([16, 41, 66, 91].map(y => `M0 ${y}${RIPPLE}`).join(''), '#fffbe8', 3, { opacity: 0.5 }),
        line(grains.join(''), darker(SAND, 0.45), 2.4, { opacity: 0.4 }),
        // A cell ends here.
        rect(0, 0, SIDE, SIDE, 0, 'none', { stroke: darker(SAND, 0.3), 'stroke-width': 3, opacity: 0.35 }),
    ];
}
// What the sea has wetted of it, all round.
const wet = rect(0, 0, 144, 144, 28, darker(SAND, 0.16));

// A hollow wider than what shall lie in it. The game colours it.
const hollow = [
    disc(50, 50, 40, radialAt(54, 58, 46, '#ffffff60', '#ffffff78 60%', '#5a5a5ab0')),
    disc(50, 50, 41, 'none', { stroke: '#ffffff', 'stroke-width': 6 }),
    disc(50, 50, 44.5, 'none', { stroke: '#6a6a6a', 'stroke-width': 1.6, opacity: 0.5 }),
];

// Brighter than the sand, in three coats each.
const COATS = [coat(1.12, 0.74, 0.7), coat(0.98, 0.82, 1.16), coat(1.1, 1.1, 1.08)];
const SEASHELLS = COATS.flatMap(matrix => ['spiral-shell', 'oyster'].map(name => [name, matrix]));
const seashell = ([name, matrix]) =>
    shadowed({ x: 2, y: 4, blur: 2.5, alpha: 0.5 }, figure(name, { x: 5, y: 4, size: 74, matrix }));

// Clear water at noon, deeper and bluer away from the sun.
const lagoon = [
    pond({ banks: false, hue: -16, fullness: 1.5 }),
    whole(linearAt(560, 300, 1240, 900, '#04609a00', '#04609ac0')),
    glow(300, 260, 640, '#eaffdc', 0.8),
];
// It stands at the edge of the screen.
const reef = options =>
    picture(
        290,
        310,
        shadowed(
            { x: 8, y: 12, blur: 7, alpha: 0.4 },
            figure('coral', { x: 8, y: 8, size: 264, edge: 0.5, ...options }),
        ),
        { density: 1 },
    );
const fish = figure('tropical-fish', { x: 4, y: 2, size: 100, mirror: true });

export const ZadiRerovAssets = {
    zadirerov_bg: picture(1280, 960, lagoon, { density: 1 }),
    reef_left: reef({}),
    reef_right: reef({ hue: -70, mirror: true }),
    fish: picture(130, 130, shadowed({ x: 12, y: 20, blur: 5, alpha: 0.34 }, fish)),
    house: picture(SIDE, SIDE, sand(), { edge: 'repeat' }),
    wet_sand: picture(144, 144, wet),
    ware: picture(SIDE, SIDE, hollow),
    ...series('seashell', SEASHELLS, kind => picture(84, 84, seashell(kind))),
    ...clip('crab_idle', 8, time => picture(100, 80, crab(time))),
    // With all its legs.
    ...clip('crab_push', 8, time => picture(100, 80, crab(time, { turn: 7 * Math.sin(time * 4 * Math.PI) }))),
    icon_undo: picture(40, 40, [
        line('M10 14H24A9.5 9.5 0 0 1 24 33H12', '#fff', 5.4),
        path('M14 3.5V24.5L2.5 14z', '#fff', {
            stroke: '#fff',
            'stroke-width': 2,
            'stroke-linejoin': 'round',
        }),
    ]),
};
