import { clipped, disc, figure, halo, holiday, place, rect, shadowed, tableTop, wideBackground } from '#workshop';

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

export const JigsawAssets = {
    desk: wideBackground(
        [tableTop({ wooden: '#7a3a1f' }), rect(0, 0, 1280, 960, 0, '#2a0f06', { opacity: 0.4 })],
        photo('savannah', -70, 300, -12, 0.34),
        photo('toys', 10, 590, 8, 0.34),
        thing('compass', -120, 480, 110, 20),
        photo('sunflowers', 1352, 290, 12, 0.34),
        photo('garden', 1284, 600, -8, 0.34),
        thing('camera', 1400, 470, 150, 8),
        rect(-200, 0, 1680, 960, 0, '#2a0f06', { opacity: 0.18 }),
        disc(300, 200, 620, halo('#ffd9a060', '#ffd9a000')),
    ),
};
