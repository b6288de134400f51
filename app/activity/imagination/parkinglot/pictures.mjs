import { LIGHT, SHADE, carFromAbove, linearAt, line, path, picture, rect, series } from '#workshop';
import { fair } from './fair.mjs';

const CELL = 96;

// Flags of a yard, with the corners of the bays marked.
const flag = drawn =>
    picture(
        CELL,
        CELL,
        [
            rect(0, 0, CELL, CELL, 0, '#3a3f49'),
            rect(1, 1, CELL - 2, CELL - 2, 5, linearAt(0, 0, CELL, CELL, '#646a75', '#545a65')),
            line(`M4 ${CELL - 5}V4H${CELL - 5}`, LIGHT, 2, { opacity: 0.16 }),
            line('M0 12V0H12M84 0H96V12M96 84V96H84M12 96H0V84', '#fffbe8', 5, { opacity: 0.55 }),
            drawn,
        ],
        { edge: 'repeat' },
    );

const kinds = ['car', 'van', 'truck', 'bus'];

export const ParkingLotAssets = {
    fair: picture(1280, 960, fair, { density: 1 }),
    tile_ground: flag(''),
    tile_exit: flag([
        line('M18 48H62', '#ffffff', 15),
        path('M52 22L84 48L52 74z', '#ffffff', {
            stroke: '#ffffff',
            'stroke-width': 6,
            'stroke-linejoin': 'round',
        }),
    ]),
    // A kerb, cut in nine.
    tile_wall: picture(
        64,
        64,
        [
            rect(0, 0, 64, 64, 12, linearAt(0, 0, 64, 64, '#f3e9d2', '#c9b48f')),
            rect(1.5, 1.5, 61, 61, 11, 'none', { stroke: '#ffffff', 'stroke-width': 2, opacity: 0.7 }),
            rect(13, 13, 38, 38, 2, SHADE, { opacity: 0.45 }),
        ],
        { edge: 'repeat' },
    ),
    my_car: picture(2 * CELL, CELL, carFromAbove({ colour: '#ff6fa8' })),
    ...series(
        'car',
        kinds,
        (kind, i) => picture((i + 2) * CELL, CELL, carFromAbove({ length: (i + 2) * CELL, kind })),
        2,
    ),
};
