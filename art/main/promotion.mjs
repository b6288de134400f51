// The tile that leads to another of our apps.

import { clip, down, figure, lettering, picture, rect, wave } from '#workshop';

const noddingCat = time => picture(120, 120, figure('cat-face', { size: 112, x: 4, y: 4 + 4 * wave(time) }));

export const PROMOTION_PICTURES = {
    ...clip('cat00', 12, noddingCat),
    icon_newapp: picture(200, 48, [
        rect(8, 2, 184, 42, 21, down('#ff7d52', '#e2482b')),
        lettering('New app', { x: 100, y: 33, size: 28 }),
    ]),
};
