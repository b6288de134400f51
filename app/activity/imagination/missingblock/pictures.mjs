import { at, holiday, picture, place, series, sunPatch, wall } from '#workshop';

// A square of a holiday picture, from so many of its six columns on. What was a column there is one here.
const photo = (name, column) =>
    picture(600, 600, place({ x: -150 * column, scale: 600 / 640 }, holiday(name)));

export const MissingBlockAssets = {
    wall: picture(1280, 960, [wall({ tone: '#1c5cab' }), at(690, 130, sunPatch('#b8d8ff'))]),
    ...series(
        'photo',
        [
            ['balloons', 1],
            ['harbour', 2],
            ['reef', 0],
            ['fair', 0],
            ['winter', 1],
            ['sunflowers', 0],
            ['savannah', 1],
            ['picnic', 1],
            ['toys', 2],
            ['garden', 1],
            ['festival', 1],
            ['sweets', 1],
        ],
        entry => photo(...entry),
    ),
};
