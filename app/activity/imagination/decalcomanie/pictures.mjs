import { blurred, clipped, faded, filtered, mix, picture, rect, series, shadowed } from '#workshop';

// Pigment that settled in clouds, drawn in one tone over whatever lies below.
const clouds = (seed, size, tone, strength) => {
    const [r, g, b] = [1, 3, 5].map(i => parseInt(tone.slice(i, i + 2), 16) / 255);
    return filtered(
        `<feTurbulence type="fractalNoise" baseFrequency="${size}" numOctaves="3" seed="${seed}"/>` +
            `<feColorMatrix values="0 0 0 0 ${r} 0 0 0 0 ${g} 0 0 0 0 ${b} ${strength * 4} 0 0 0 ${-strength * 1.9}"/>`,
        0,
        rect(0, 0, 80, 80, 0, '#000'),
    );
};

// A cell of paint: thin where the water stood, darker at the edge where it dried last.
const paint = (colour, seed) => {
    const deep = mix(colour, '#000000', 0.3);
    return picture(
        80,
        80,
        clipped(
            rect(0, 0, 80, 80, 0, '#000'),
            rect(0, 0, 80, 80, 0, colour),
            faded(0.3, clouds(seed, 0.022, '#ffffff', 0.5)),
            faded(0.34, clouds(seed + 7, 0.04, deep, 0.5)),
            blurred(2, rect(0, 0, 80, 80, 6, 'none', { stroke: deep, 'stroke-width': 3.5, opacity: 0.45 })),
        ),
        { edge: 'repeat' },
    );
};

export const DecalcomanieAssets = {
    ...series('watercolor', ['#ff8080', '#00ff80', '#0080ff', '#ff80ff', '#804000'], (colour, i) =>
        paint(colour, i + 3),
    ),
    watercolor_0: picture(80, 80, rect(0, 0, 80, 80, 0, '#ffffff'), { edge: 'repeat' }),
    tile_frame: picture(80, 80, rect(0, 0, 80, 80, 0, 'none', { stroke: '#fff', 'stroke-width': 2.4 }), {
        edge: 'repeat',
    }),
    color_selection: picture(
        96,
        96,
        shadowed(
            { x: 1, y: 2, blur: 1.2 },
            rect(3.5, 3.5, 89, 89, 12, 'none', { stroke: '#fff', 'stroke-width': 6 }),
        ),
    ),
};
