import {
    carFromBehind,
    clipped,
    figure,
    footShadow,
    line,
    picture,
    place,
    rect,
    roadPictures,
    series,
    slant,
} from '#workshop';

// A family's luggage: cases on the roof, and things that look out over the tailgate.
const LUGGAGE = [
    clipped(
        rect(0, 0, 200, 87, 0, '#000'),
        figure('luggage', { x: 6, y: 34, size: 62, turn: -6 }),
        figure('potted-plant', { x: 140, y: 36, size: 56 }),
    ),
    [
        [62, 14, 76, 30, '#f2b632', '#a85a1e'],
        [74, 0, 50, 16, '#2fa39a', '#145a62'],
    ].map(([x, y, width, height, light, dark]) => [
        rect(x, y, width, height, 5, slant(light, dark)),
        [0.22, 0.72].map(part => rect(x + width * part, y, 6, height, 0, '#6b3520')),
        line(`M${x + 5} ${y + 2}h${width - 10}`, '#fffbe8', 2, { opacity: 0.7 }),
    ]),
];

// The i-th frame of the truck, which shakes as it drives.
const truck = (_, i) =>
    picture(
        200,
        190,
        place(
            { y: [0, -1.2, 0, 0.8][i] },
            place({ y: 30 }, carFromBehind({ kind: 'truck', colour: '#fb5030', isBraking: false })),
            LUGGAGE,
        ),
    );

export const ZuzirudEdiridAssets = {
    ...roadPictures(),
    ...series('truck', [0, 1, 2, 3], truck),
    icon_construction: picture(
        90,
        100,
        [footShadow(45, 93, 40, 6, 0.5), figure('construction', { y: 8, size: 90 })],
        { density: 4 },
    ),
};
