import { carFromBehind, halo, oval, picture, place, roadPictures, series } from '#workshop';

// It shakes as it drives, and lights the road before it.
const car = (_, i) =>
    picture(300, 200, [
        oval(150, 64, 146, 60, halo('#ffdf90e0', '#ffd27a80 50%', '#ffc86000')),
        place({ x: 52, y: 50 + [0, -1.2, 0, 0.8][i], scale: 1.5 }, carFromBehind({ colour: '#9fc4cc' })),
    ]);

export const Reru7RozaAssets = { ...roadPictures('night'), ...series('car', [0, 1, 2, 3], car) };
