import {
    blurred,
    carFromBehind,
    faded,
    linearAt,
    path,
    picture,
    place,
    roadPictures,
    series,
} from '#workshop';

// A beam of light on the road ahead, `near` and `far` wide at its two ends. It fades with the distance.
const beam = (x, [near, far], strength) =>
    faded(
        strength,
        path(
            `M${x - near / 2} 244L${210 - far / 2} 24H${210 + far / 2}L${x + near / 2} 244z`,
            linearAt(0, 244, 0, 30, '#fff3c0', '#ffe9a0c0 40%', '#ffe08a70 72%', '#ffe07a00'),
        ),
    );
const headlights = [
    blurred(16, beam(210, [180, 150], 0.5)),
    blurred(9, beam(158, [40, 76], 0.55), beam(262, [40, 76], 0.55)),
];

// The car shakes as it drives.
const car = (_, i) =>
    picture(
        215,
        170,
        place({ x: 10, y: 20 + [0, -1.2, 0, 0.8][i], scale: 1.5 }, carFromBehind({ colour: '#9fc4cc' })),
    );

export const Reru7RozaAssets = {
    ...roadPictures('night'),
    ...series('car', [0, 1, 2, 3], car),
    headlights: picture(420, 262, headlights),
};
