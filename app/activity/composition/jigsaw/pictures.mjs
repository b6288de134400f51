import {
    clipped,
    figure,
    path,
    picture,
    place,
    rect,
    shadowed,
    slant,
    tableTop,
    wideBackground,
} from '#workshop';
import { HOLIDAYS, holiday } from '#holidays';

// A photo that lies on the desk, its middle at (x, y).
const photo = (name, x, y, turn) =>
    place(
        { x, y, turn, scale: 0.35 },
        shadowed({ x: 10, y: 16, blur: 12, alpha: 0.5 }, rect(-505, -345, 1010, 690, 8, '#fffbe8')),
        clipped(rect(-480, -320, 960, 640, 0, '#000'), place({ x: -480, y: -320 }, HOLIDAYS[name]())),
    );
const thing = (name, x, y, size, turn = 0) =>
    shadowed(
        { x: 5, y: 8, blur: 5, alpha: 0.5 },
        figure(name, { x: x - size / 2, y: y - size / 2, size, turn }),
    );

// A hollow frame of honey-coloured wood with its shadow, to be stretched between its corners.
const frame = side => {
    const [from, innerFrom] = [13, 32],
        [to, innerTo] = [side - from, side - innerFrom];
    const bevel = (at, width, ...light) =>
        rect(at, at, width, width, 2, 'none', { stroke: slant(...light), 'stroke-width': 3 });
    return shadowed(
        { alpha: 0.5 },
        path(`M${from} ${from}H${to}L${innerTo} ${innerFrom}H${innerFrom}z`, '#f3c27c'),
        path(`M${from} ${from}V${to}L${innerFrom} ${innerTo}V${innerFrom}z`, '#e5ab62'),
        path(`M${to} ${from}V${to}L${innerTo} ${innerTo}V${innerFrom}z`, '#b97838'),
        path(`M${from} ${to}H${to}L${innerTo} ${innerTo}H${innerFrom}z`, '#a8672c'),
        bevel(from + 1.5, to - from - 3, '#ffe9bd', '#d79a54 50%', '#7a4519'),
        bevel(innerFrom - 1.5, innerTo - innerFrom + 3, '#7a4519', '#c98a48 50%', '#ffd99a'),
    );
};

export const JigsawAssets = {
    desk: wideBackground(
        [tableTop({ wooden: '#6a3420' }), rect(0, 0, 1280, 960, 0, '#2a0f06', { opacity: 0.3 })],
        photo('harbour', 4, 290, -10),
        photo('fair', 18, 580, 7),
        thing('compass', -100, 455, 120, 20),
        photo('sunflowers', 1276, 290, 10),
        photo('garden', 1262, 590, -7),
        thing('camera', 1385, 450, 150, 8),
    ),
    frame: picture(128, 128, frame(128), { edge: 'repeat' }),
    ...holiday('balloons'), // the title shows it cut into pieces
};
