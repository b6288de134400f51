import {
    LIGHT,
    SHADE,
    blurred,
    line,
    linearAt,
    oval,
    path,
    picture,
    radialAt,
    rect,
    series,
} from '#workshop';
import { CELL_SIZE, parkedCar, roadster } from './cars.mjs';
import { fair } from './fair.mjs';

const asphalt = drawn =>
    picture(CELL_SIZE, CELL_SIZE, [rect(0, 0, CELL_SIZE, CELL_SIZE, 0, '#4d5680'), drawn], {
        edge: 'repeat',
    });

const LOT_SIZE = { width: 960, height: 720 };
// Afternoon light across the whole lot, tyre marks, and a stain of oil.
const lotLight = [
    blurred(
        3,
        line('M-20 610C240 600 330 520 350 330S520 90 990 100', SHADE, 13, { opacity: 0.16 }),
        line('M-20 664C280 654 384 550 404 340S560 146 990 154', SHADE, 13, { opacity: 0.16 }),
    ),
    blurred(
        5,
        oval(850, 376, 44, 30, SHADE, { opacity: 0.45 }),
        oval(888, 402, 22, 16, SHADE, { opacity: 0.45 }),
        oval(840, 368, 20, 9, '#8fa8e0', { opacity: 0.35 }),
    ),
    rect(
        0,
        0,
        LOT_SIZE.width,
        LOT_SIZE.height,
        0,
        radialAt(90, 40, 1120, '#ffd8a058', '#ffb87a18 32%', '#3a306000 55%', '#1a184890'),
    ),
];

const KINDS = ['car', 'van', 'truck', 'bus'];
const cars = layer => (kind, i) => {
    const length = (i + 2) * CELL_SIZE;
    return picture(length, CELL_SIZE, parkedCar(kind, length)[layer]);
};

export const ParkingLotAssets = {
    fair,
    // A cell of asphalt, with the corners of a bay painted on it.
    tile_ground: asphalt(line('M0 26V0H26M70 0H96V26M96 70V96H70M26 96H0V70', LIGHT, 5, { opacity: 0.5 })),
    lot_light: picture(LOT_SIZE.width, LOT_SIZE.height, lotLight, { density: 0.4 }),
    tile_exit: asphalt([
        line('M18 48H62', '#ffd02f', 15),
        path('M52 22L84 48L52 74z', '#ffd02f', {
            stroke: '#ffd02f',
            'stroke-width': 6,
            'stroke-linejoin': 'round',
        }),
    ]),
    // The kerb round the lot, a nine-slice.
    tile_wall: picture(
        64,
        64,
        [
            rect(0, 0, 64, 64, 12, linearAt(0, 0, 64, 64, '#fff3d8', '#f0c88a')),
            rect(1.5, 1.5, 61, 61, 11, 'none', { stroke: '#ffffff', 'stroke-width': 2, opacity: 0.7 }),
            rect(13, 13, 38, 38, 2, SHADE, { opacity: 0.45 }),
        ],
        { edge: 'repeat' },
    ),
    my_car: picture(2 * CELL_SIZE, CELL_SIZE, roadster),
    ...series('car', KINDS, cars('paint'), 2),
    ...series('trim', KINDS, cars('trim'), 2),
};
