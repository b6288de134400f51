import { LIGHT, darker, disc, lighter, oval, path, picture, radialAt, shadowed, tableTop } from '#workshop';

// A glass stone: light enters at the upper left and gathers opposite.
const stone = colour =>
    picture(48, 48, [
        shadowed(
            { x: 1.5, y: 2.5, blur: 1.4, alpha: 0.45 },
            disc(23, 22, 20.5, darker(colour, 0.3)),
            disc(23, 22, 19.4, radialAt(28, 29, 25, lighter(colour, 0.55), `${colour} 55%`, darker(colour, 0.28))),
        ),
        oval(17, 13.5, 8, 5, LIGHT, { opacity: 0.85, transform: 'rotate(-32 17 13.5)' }),
        path('M36 31A17 17 0 0 1 25 38.5', 'none', {
            stroke: LIGHT,
            'stroke-width': 2,
            'stroke-linecap': 'round',
            opacity: 0.5,
        }),
    ]);

export const DodadoDidoAssets = {
    desk: picture(1280, 960, tableTop({ wooden: '#b9824c' })),
    ball_blue: stone('#2b58c4'),
    ball_red: stone('#d63a2c'),
};
