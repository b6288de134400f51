import { clipped, figure, holiday, picture, place, rect, shadowed, tableTop } from '#workshop';

// A photo that lies on the desk, its middle at (x, y).
const photo = (name, x, y, turn, size = 0.3) =>
    place(
        { x, y, turn, scale: size },
        shadowed({ x: 10, y: 16, blur: 12, alpha: 0.5 }, rect(-505, -345, 1010, 690, 8, '#fffbe8')),
        clipped(rect(-480, -320, 960, 640, 0, '#000'), place({ x: -480, y: -320 }, holiday(name))),
    );
const thing = (name, x, y, size, turn = 0) =>
    shadowed(
        { x: 5, y: 8, blur: 5, alpha: 0.5 },
        figure(name, { x: x - size / 2, y: y - size / 2, size, turn }),
    );

const desk = [
    tableTop({ wooden: '#7a3a1f' }),
    photo('savannah', 40, 330, -14),
    photo('toys', 96, 640, 9),
    photo('sunflowers', 1236, 300, 12),
    photo('garden', 1200, 610, -8),
    thing('compass', 90, 480, 110, 20),
    thing('camera', 1190, 455, 150, 8),
    thing('spiral-shell', 1160, 760, 90, -10),
    rect(0, 0, 1280, 960, 0, '#43180a', { opacity: 0.32 }),
];

export const JigsawAssets = { desk: picture(1280, 960, desk) };
