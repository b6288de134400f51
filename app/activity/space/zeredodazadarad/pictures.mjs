import {
    CHALK_CLIFF,
    CLIFF_THINGS,
    across,
    clip,
    down,
    figure,
    oval,
    path,
    picture,
    piggy,
    rect,
    rollingPiggy,
    wood,
} from '#workshop';

const wave = time => Math.sin(time * 2 * Math.PI);

export const ZeredOdazadaradAssets = {
    ...CHALK_CLIFF,
    ...CLIFF_THINGS,
    piggy_run_: picture(58, 58, rollingPiggy()),
    ...clip('piggy_idle', 24, time => picture(72, 84, piggy({ squash: wave(time) * 0.015 }))),
    ...clip('piggy_prerun', 12, time =>
        picture(72, 84, piggy({ legs: 1 - time, squash: Math.sin(time * Math.PI) * 0.12 })),
    ),
    ...clip('piggy_home', 24, time =>
        picture(72, 84, piggy({ lift: Math.abs(wave(time)) * 14, turn: wave(time) * 6 })),
    ),
    hills: picture(1280, 300, [
        wood({
            colours: ['#dcefee', '#c6e2e6', '#b4d6de'],
            y: x => 120 - 50 * Math.cos(x / 210),
            size: 0.26,
            rows: 2,
            step: 26,
            bottom: 300,
            seed: 4,
        }),
        rect(0, 60, 1280, 240, 0, down('#f3f8f200', '#f3f8f2d0')),
        wood({
            colours: ['#b3d9de', '#8ec2cd', '#74adbd'],
            y: x => 210 - 60 * Math.abs((x - 640) / 640) ** 2,
            size: 0.42,
            rows: 2,
            step: 40,
            bottom: 300,
            seed: 8,
        }),
    ]),
    obstacle_barrel: picture(68, 89, [
        path('M10 1H54Q68 27 68 44T54 88H13Q0 62 0 44T10 1z', across('#e3ac6a', '#c98a4e 40%', '#7e4718')),
        [14, 68].map(y =>
            path(
                `M4 ${y}Q34 ${y + 7} 64 ${y}V${y + 8}Q34 ${y + 15} 4 ${y + 8}z`,
                across('#b7c6ce', '#5e6f80'),
            ),
        ),
        oval(32, 5, 22, 4.5, '#7e4718'),
    ]),
    obstacle_mushroom: picture(48, 54, figure('mushroom', { x: -4, y: -1, size: 56 })),
    obstacle_tree2: picture(98, 127, figure('deciduous-tree', { x: -5, y: 22, size: 108, edge: 0.6 })),
};
