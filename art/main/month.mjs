// The calendar as a tray: days up to today are raised keys, later days hollow moulds, and a pencil lies beside them.

import {
    LIGHT,
    SHADE,
    blurred,
    clipped,
    disc,
    halo,
    line,
    linearAt,
    path,
    picture,
    place,
    rect,
    star,
    table,
} from '#workshop';

// A nine-slice, 48 x 48, to lie over a plain colour: 16 units at each side keep their shape.
const nineSlice = (...content) => picture(48, 48, content, { edge: 'repeat' });
const rim = (...colours) =>
    rect(1, 1, 46, 46, 9, 'none', { stroke: linearAt(0, 0, 0, 48, ...colours), 'stroke-width': 2 });

const LEAF = 'M0 0Q5 -5.5 0 -11Q-5 -5.5 0 0z';
const branch = [
    line('M3 15.5Q17 12 16.6 -8', '#b06a00', 1.6),
    table('8 14.6 62, 13 10.5 42, 16 5 22, 17 -1.5 2, 16.4 -8 -18').map(([x, y, turn]) =>
        [-38, 38].map(side =>
            place(
                { x, y, turn: turn + side, scale: 0.78 },
                path(LEAF, side < 0 ? '#fff3a0' : '#ffd02f', { stroke: '#b06a00', 'stroke-width': 0.8 }),
            ),
        ),
    ),
];

export const MONTH_PICTURES = {
    day_key: nineSlice(
        rect(
            0,
            0,
            48,
            48,
            10,
            linearAt(0, 0, 0, 48, `${LIGHT}40`, `${LIGHT}00 50%`, `${SHADE}00 50%`, `${SHADE}30`),
        ),
        clipped(rect(0, 0, 48, 48, 10, '#000'), rect(0, 42, 48, 6, 0, SHADE, { opacity: 0.3 })),
        rim('#ffffffb0', '#ffffff20 60%'),
    ),
    day_mould: nineSlice(
        rect(0, 0, 48, 48, 10, linearAt(0, 0, 0, 48, `${SHADE}60`, `${SHADE}00 30%`)),
        rim(`${SHADE}80`, '#ffffff38'),
    ),
    // For a day on which all five games were played.
    icon_complete: picture(
        52,
        33,
        place({ x: 26, y: 16, scale: 0.9 }, [
            disc(0, 0, 18, halo('#fffbe8c0', '#fff3a060 50%', '#fff3a000')),
            [1, -1].map(side => place({ scale: [side, 1] }, branch)),
            star(0, -1, 28),
        ]),
    ),
    // The groove in which the pencil lies. It is stretched lengthwise: 24 units at each end keep their shape.
    pencil_groove: picture(
        48,
        96,
        [
            rect(0, 0, 48, 96, 24, SHADE, { opacity: 0.34 }),
            rect(0, 0, 48, 96, 24, linearAt(0, 0, 48, 0, `${SHADE}80`, `${SHADE}00 60%`)),
            rect(0.75, 0.75, 46.5, 94.5, 23.25, 'none', {
                stroke: linearAt(0, 0, 48, 0, `${SHADE}80`, '#ffffff48'),
                'stroke-width': 1.5,
            }),
        ],
        { edge: 'repeat' },
    ),
    pencil: picture(48, 416, [
        blurred(3, path('M12 70L25 12L38 70V400H12z', SHADE, { opacity: 0.5, transform: 'translate(3 5)' })),
        path('M8 74L21 10Q22 7 23 10L36 74z', linearAt(8, 0, 36, 0, '#fbe3b8', '#eec68a 55%', '#c8935a')),
        path('M17.5 28L21 10Q22 7 23 10L26.5 28Q22 31 17.5 28z', '#3a4654'),
        path('M8 72Q12.5 60 17 72V360H8z', '#ff9a6b'),
        path('M17 72Q22.5 58 28 72V360H17z', '#f1693c'),
        path('M28 72Q32 61 36 72V360H28z', '#b9431e'),
        rect(10, 78, 2.4, 270, 1.2, '#ffffff', { opacity: 0.45 }),
        path(
            'M8 386H36V402Q36 412 26 412H18Q8 412 8 402z',
            linearAt(8, 0, 36, 0, '#ffb3b0', '#ee7f86 55%', '#b94d5c'),
        ),
        rect(7, 358, 30, 30, 2, linearAt(7, 0, 37, 0, '#f3f6f8', '#b9c5cf 45%', '#f3f6f8 58%', '#76838f')),
        line('M7.5 365H36.5M7.5 372H36.5M7.5 380H36.5', '#5d6a76', 1.4, { opacity: 0.6 }),
    ]),
};
