import { blurred, disc, halo, line, linearAt, oval, pale, path, picture, stage } from '#workshop';

// It hangs above the middle of the stage and lights the floor there.
const lamp = [
    blurred(
        14,
        path(
            'M596 254L300 810Q640 900 980 810L684 254z',
            linearAt(0, 240, 0, 850, '#fff0b8a0', '#fff0b82c 70%', '#fff0b800'),
        ),
    ),
    blurred(10, oval(640, 806, 350, 62, '#fff0b8', { opacity: 0.3 })),
    line('M640 0V212', '#06202a', 5),
    path('M590 254Q594 206 640 206Q686 206 690 254z', linearAt(590, 206, 690, 254, '#2f7080', '#0c3a48')),
    disc(640, 254, 120, halo('#fff0b8d0', '#fff0b800')),
    oval(640, 254, 44, 9, '#fffbe8'),
];

export const ZoveRadaAssets = {
    empty_stage: picture(1280, 960, pale(stage(), 0.35), { density: 1 }),
    lamp: picture(1280, 960, lamp, { density: 1 }),
};
