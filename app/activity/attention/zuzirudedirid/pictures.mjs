import { carFromBehind, figure, ground, picture, place, roadPictures, series } from '#workshop';

// It shakes as it drives.
const truck = (_, i) =>
    picture(
        200,
        160,
        place(
            { y: [0, -1.2, 0, 0.8][i] },
            carFromBehind({ kind: 'truck', colour: '#fb5030', brakes: false }),
        ),
    );

export const ZuzirudEdiridAssets = {
    ...roadPictures(),
    ...series('truck', [0, 1, 2, 3], truck),
    icon_construction: picture(
        90,
        100,
        [ground(45, 93, 40, 6, 0.5), figure('construction', { y: 8, size: 90 })],
        { density: 4 },
    ),
};
