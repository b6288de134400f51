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

// What falls on the road ahead, `wide` at the lamps and at the far end.
const beam = (x, [near, far], strength) =>
    faded(
        strength,
        path(
            `M${x - near / 2} 250L${x - far / 2} 80Q${x} 10 ${x + far / 2} 80L${x + near / 2} 250z`,
            linearAt(0, 240, 0, 36, '#fff8d0', '#ffeb96c0 50%', '#ffe07a00'),
        ),
    );
const headlights = [
    blurred(9, beam(210, [190, 250], 0.5)),
    blurred(5, beam(150, [44, 92], 0.7), beam(270, [44, 92], 0.7)),
];

// It shakes as it drives.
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
