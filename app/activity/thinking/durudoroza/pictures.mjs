import {
    clip,
    darker,
    disc,
    down,
    figure,
    key,
    ladybird,
    lawn,
    lighter,
    line,
    linearAt,
    path,
    picture,
    place,
    random,
    rect,
    shadowed,
} from '#workshop';

const wave = time => Math.sin(time * 2 * Math.PI);
const MOSS = '#89941d';

const beetle = (name, colours) => ({
    ...clip(`${name}_walk`, 8, run => picture(96, 96, ladybird({ run, colours }))),
    ...clip(`${name}_idle`, 24, time =>
        picture(96, 96, ladybird({ breath: wave(time), feeler: wave(2 * time) * 2.5, colours })),
    ),
});

// Two by two flags of white stone, moss between them.
const flags = () => [
    rect(0, 0, 256, 256, 0, '#b9bd8c'),
    ['#eceee0', '#e3e5d2', '#e0e3cd', '#eaecdc'].map((tone, i) => {
        const [x, y] = [(i % 2) * 128, i > 1 ? 128 : 0];
        return [
            rect(x + 2, y + 2, 124, 124, 9, darker(tone, 0.12)),
            rect(x + 2, y + 2, 122, 121, 9, linearAt(x, y, x + 128, y + 128, lighter(tone, 0.5), tone)),
        ];
    }),
];

// A clipped hedge from above, round at its ends, so that any two that meet make a corner.
const hedge = () => {
    const chance = random(7);
    const leaves = (count, reach, tones) =>
        Array.from({ length: count }, (_, i) =>
            place(
                {
                    x: 9 + (i * 142) / (count - 1),
                    y: 16 + chance.between(-reach, reach),
                    turn: chance.between(0, 180),
                },
                path('M-8 0Q0 -8 8 0Q0 8 -8 0z', chance.pick(tones)),
            ),
        );
    return [
        rect(4, 4, 152, 24, 12, darker(MOSS, 0.1)),
        leaves(60, 9, [darker(MOSS, 0.2), darker(MOSS, 0.08)]),
        leaves(60, 8, [MOSS, lighter(MOSS, 0.12)]),
        leaves(34, 5, [lighter(MOSS, 0.22), lighter(MOSS, 0.36)]),
    ];
};

// The round stone on which the keys lie, with moss at its rim.
const plate = () => {
    const chance = random(11);
    const moss = Array.from({ length: 90 }, () => {
        const turn = chance.pick([0.6, 2.3, 3.7, 5.4]) + chance.between(-0.42, 0.42),
            far = chance.between(108, 121);
        return disc(
            134 + Math.cos(turn) * far,
            134 + Math.sin(turn) * far,
            chance.between(2.5, 6),
            chance.pick([darker(MOSS, 0.15), MOSS, lighter(MOSS, 0.25)]),
        );
    });
    return [
        shadowed(
            { x: 3, y: 5, blur: 4, alpha: 0.4 },
            disc(134, 134, 120, linearAt(50, 50, 218, 218, '#fbfcf0', '#a9ac90')),
        ),
        disc(134, 134, 112, linearAt(50, 50, 218, 218, '#cfd2b8', '#f6f7e8')),
        disc(134, 134, 109, '#e6e8d4'),
        moss,
    ];
};

const steeringKey = (turn, [width, height]) =>
    picture(width + 12, height + 14, [
        key(6, 4, width, height, down('#128a70', '#006654'), 24),
        shadowed(
            { x: 1.5, y: 2.5, blur: 1.5 },
            place(
                { x: 6 + width / 2, y: height / 2, turn },
                line('M-22 11L0 -12L22 11', '#fffbe8', 12, { 'stroke-linejoin': 'round' }),
            ),
        ),
    ]);

export const DurudoRozaAssets = {
    yard: picture(1280, 960, lawn({ tone: '#b4b65c', seed: 9 })),
    road_tile: picture(256, 256, flags(), { edge: 'repeat' }),
    hedge: picture(160, 32, hedge()),
    ...beetle('beetle'),
    ...beetle('rival', ['#8d8796', '#37323d 45%', '#15121a']),
    food: picture(88, 88, shadowed({}, figure('bug', { x: 6, y: 4, size: 76 }))),
    // Red points up.
    needle: picture(
        32,
        88,
        shadowed(
            { x: 1.5, y: 2.5, blur: 1.5 },
            path('M16 4L27 44H5z', '#d9332a'),
            path('M16 4L16 44H5z', '#f4705c'),
            path('M16 84L27 44H5z', '#38424c'),
            path('M16 84L16 44H5z', '#5d6a76'),
            disc(16, 44, 4.5, '#fffbe8'),
        ),
    ),
    plate: picture(268, 268, plate()),
    key_right: steeringKey(90, [90, 128]),
    key_down: steeringKey(180, [128, 90]),
    key_left: steeringKey(270, [90, 128]),
    key_up: steeringKey(0, [128, 90]),
};
