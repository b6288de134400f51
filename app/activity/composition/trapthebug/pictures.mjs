import { clip, ladybird, lawn, path, picture, shadowed } from '#workshop';

const wave = time => Math.sin(time * 2 * Math.PI);

export const TrapTheBugAssets = {
    meadow: picture(1280, 960, lawn({ corners: 'flowers', tone: '#b8a522' })),
    ...clip('bug_move', 8, run => picture(96, 96, ladybird({ run }))),
    ...clip('bug_idle', 24, time =>
        picture(96, 96, ladybird({ breath: wave(time), feeler: wave(2 * time) * 2.5 })),
    ),
    icon_direction: picture(
        56,
        56,
        shadowed(
            { x: 1.5, y: 2.5, blur: 1.5 },
            path('M16 12Q14 8 19 10L44 25Q47 28 44 31L19 46Q14 48 16 44L22 28z', '#fffbe8'),
        ),
    ),
};
