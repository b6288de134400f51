// The pictures shown while all others are loaded, so the files of this atlas should be small.

import { at, lettering, picture, shadowed, valley } from '#workshop';
import { kestrel } from '../main/kestrel.mjs';

export const StartAssets = {
    start_bg: picture(1680, 960, at(200, 0, valley({ seed: 11 })), { density: 1 }),
    title: picture(860, 320, [
        shadowed({ x: 4, y: 8, blur: 8, alpha: 0.45 }, kestrel(10, 20, 280)),
        shadowed(
            { x: 4, y: 7, blur: 5, alpha: 0.6 },
            lettering('Kestrel', { x: 300, y: 215, size: 160, align: 'left' }),
        ),
    ]),
};
