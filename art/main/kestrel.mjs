// Our kestrel, drawn in parts: wings and head turn about their joints, so that it can fly, land and look about.

import {
    boards,
    clipped,
    colourMatrix,
    disc,
    figure,
    halo,
    lettering,
    path,
    picture,
    place,
    recoloured,
    rect,
    shadowed,
    table,
} from '#workshop';

const FEATHER_COLOURS = {
    '#4f3b37': '#b5582c',
    '#70534c': '#e08a4d',
    '#ffeac8': '#a9bfd3',
    '#ac8979': '#7d95ab',
    '#b59482': '#8ba3b8',
    '#cdb099': '#a9bfd3',
    '#f4ddbe': '#40506a',
    '#302f2f': '#152338',
};
const featherSpots = places =>
    path(
        table(places)
            .map(([x, y]) => `M${x + 0.4} ${y}q2.6 -3.2 5.2 0q-2.6 5 -5.2 0z`)
            .join(''),
        '#7a3519',
        { opacity: 0.75 },
    );
const FAR_WING_SPOTS = featherSpots('15 30, 24 20, 27 33, 37 30, 19 42, 33 42, 43 44');
const NEAR_WING_SPOTS = featherSpots('71 42, 83 36, 95 33, 77 52, 89 46, 67 56, 81 60, 71 68, 61 74');
const FACE = [
    path('M27 66C29 72 28 76 31 82C35 78 35 70 33 65z', '#33445c'),
    disc(31.4, 60.2, 4.6, 'none', { stroke: '#ffcf3f', 'stroke-width': 1.8 }),
];

// Splits the common outline of the body and the near wing into two: the body's and the wing's.
function splitOutline(outline) {
    const wingStart = outline.indexOf('s4.04 5.63');
    const wing = outline.slice(0, wingStart).replace(/s-12.11 5.26-12.11 5.26$/, 'Q66 93 50 79z');
    return [`M51.18 61.6Q73 64 69.95 87.68c0 0 ${outline.slice(wingStart + 1)}`, wing];
}

// `wings` and `head` are angles in degrees: the wings are up at 0 and spread at 50; a larger `head` lifts the beak.
const applyPose =
    ({ wings = 0, head = 0 }) =>
    markup => {
        const [farWing, gradient, tail, bodyAndWing, ...rest] = markup.match(
            /<linearGradient.*?<\/linearGradient>|<path[^>]*\/>/g,
        );
        const [hood, beak, beakShade, eye, tailEdge, feet, claws] = rest;
        const [bodyOutline, wingOutline] = splitOutline(bodyAndWing.match(/ d="([^"]+)"/)[1]);
        const colour = bodyAndWing.match(/fill="([^"]+)"/)[1];
        return [
            place({ turn: -wings * 0.7, about: [34, 62] }, farWing, FAR_WING_SPOTS),
            gradient,
            tail,
            path(bodyOutline, colour),
            tailEdge,
            feet,
            claws,
            place({ turn: head, about: [44, 76] }, hood, beak, beakShade, eye, FACE),
            place({ turn: wings, about: [60, 74] }, path(wingOutline, colour), NEAR_WING_SPOTS),
        ].join('');
    };

export const kestrel = (x, y, size, pose = {}, moreOptions = {}) =>
    figure('eagle', {
        x,
        y,
        size,
        colours: FEATHER_COLOURS,
        matrix: colourMatrix(1, 0.97, 0.93, 0),
        shade: '#1c2f63',
        depth: 0.5,
        alter: applyPose(pose),
        ...moreOptions,
    });

export const BRAND_PICTURES = {
    icon_logo: picture(204, 60, [
        kestrel(-2, 1, 58),
        shadowed(
            { x: 1.5, y: 2.5, blur: 1.5, alpha: 0.55 },
            lettering('Kestrel', { x: 65, y: 43.5, size: 39.5, align: 'left' }),
        ),
    ]),
    kestrel: picture(256, 256, kestrel(0, 0, 256, { head: -14 })),
    app_icon: picture(
        128,
        128,
        clipped(
            rect(0, 0, 128, 128, 28, '#000'),
            place({ scale: 0.5 }, recoloured('0 0 0 0 0 0 .44 0 0 0 0 0 .73 0 0 0 0 0 1 0', boards())),
            disc(46, 36, 90, halo('#ffffff60', '#ffffff00')),
            shadowed({ x: 3, y: 5, alpha: 0.45 }, kestrel(10, 11, 106)),
        ),
        { density: 2 },
    ),
};
