// The background of text fields.

import { SHADE, linearAt, picture, rect } from '#workshop';

export const ACCOUNT_PICTURES = {
    // The field looks pressed into a dark sheet. A nine-slice: 16 units at each side keep their shape.
    text_field: picture(
        48,
        48,
        [
            rect(0, 0, 48, 48, 10, '#00201d', { opacity: 0.62 }),
            rect(0, 0, 48, 48, 10, linearAt(0, 0, 0, 48, `${SHADE}90`, `${SHADE}00 32%`)),
            rect(0.75, 0.75, 46.5, 46.5, 9.5, 'none', {
                stroke: linearAt(0, 0, 0, 48, '#00000070', '#ffffff60'),
                'stroke-width': 1.5,
            }),
        ],
        { edge: 'repeat' },
    ),
};
