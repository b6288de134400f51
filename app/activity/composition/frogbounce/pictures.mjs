import {
    blurred,
    clip,
    clipped,
    disc,
    down,
    ground,
    halo,
    line,
    oval,
    path,
    picture,
    place,
    pond,
    radial,
    rect,
    series,
    table,
} from '#workshop';

const [WIDTH, HEIGHT] = [92, 100];
const FOOT = 95; // where it sits
const wave = time => Math.sin(time * 2 * Math.PI);

// How a frog holds itself, in both its layers: `squash` makes it lower and wider, `lift` takes it off the ground,
// `stretch` from 0 to 1 lets the legs hang, `sink` from 0 to 1 takes it down into the water.
const posed = ({ squash = 0, lift = 0, sink = 0 }, ...drawn) =>
    clipped(
        rect(0, -20, WIDTH, FOOT + 22, 0, '#000'),
        place({ y: sink * 84 - lift, about: [46, FOOT], scale: [1 + squash, 1 - squash] }, drawn),
    );

// White and grey, for any colour. The head is a wide smile with two hills for the eyes.
const HEAD =
    'M14 46C12 39 13 33 17 28C14 14 35 8 40 22Q46 20.5 52 22C57 8 78 14 75 28C79 33 80 39 78 46C76 60 62 66 46 66S16 60 14 46z';
const BODY = radial(0.36, 0.22, 0.85, '#ffffff', '#e2e2e2 55%', '#a2a2a2');
const LIMB = down('#e9e9e9', '#a9a9a9');
const body = pose => {
    const { stretch = 0, arms = 0 } = pose;
    const both = draw => [-1, 1].map(side => place({ x: 46 }, draw(side)));
    return picture(
        WIDTH,
        HEIGHT,
        posed(
            pose,
            both(side =>
                stretch
                    ? line(`M${side * 19} 72L${side * (25 + 4 * stretch)} ${78 + 14 * stretch}`, '#a9a9a9', 11)
                    : [oval(side * 27, 80, 13, 14, LIMB), oval(side * 31, 91, 11, 4.6, '#bdbdbd')],
            ),
            path('M24 62C18 86 30 95 46 95S74 86 68 62z', down('#d2d2d2', '#b4b4b4')),
            both(side =>
                arms
                    ? line(`M${side * 20} 68L${side * 36} ${68 - 26 * arms}`, '#d6d6d6', 9)
                    : line(`M${side * 14} 70L${side * (13 + 6 * stretch)} ${91 - 8 * stretch}`, '#c9c9c9', 9),
            ),
            blurred(2.5, oval(46, 66, 24, 5, '#000000', { opacity: 0.28 })),
            path(HEAD, BODY),
        ),
    );
};

// What keeps its own colour: eyes, smile, a pale belly, and the light that falls on it all.
const face = pose => {
    const { open = 1, joy = 0, ripple = 0 } = pose;
    const eye = x =>
        joy
            ? line(`M${x - 7} 29Q${x} 19 ${x + 7} 29`, '#23283a', 4)
            : [
                  clipped(
                      oval(x, 28, 10, 11 * open, '#000'),
                      disc(x, 28, 9.6, '#fffdf2'),
                      disc(x + (46 - x) * 0.08, 29, 6.2, '#23283a'),
                      disc(x - 2, 26, 2.3, '#ffffff'),
                  ),
                  open < 0.3 ? line(`M${x - 8} 29Q${x} 33 ${x + 8} 29`, '#23283a', 3) : '',
              ];
    return picture(WIDTH, HEIGHT, [
        posed(
            pose,
            oval(46, 81, 15, 12, halo('#fffbe8c8', '#fffbe8a0 60%', '#fffbe800')),
            oval(31, 40, 11, 5, '#ffffff', { opacity: 0.28, transform: 'rotate(-14 31 40)' }),
            eye(28),
            eye(64),
            [42, 50].map(x => oval(x, 42, 1.5, 1.9, '#23283a', { opacity: 0.6 })),
            joy
                ? path('M29 48Q46 52 63 48Q59 62 46 62T29 48z', '#7a1f3a') +
                      path('M37 57Q46 53 55 57Q52 62 46 62T37 57z', '#ff8a9a')
                : line('M27 48Q46 60 65 48', '#23283a', 3, { opacity: 0.75 }),
            [22, 70].map(x => oval(x, 49, 5, 3.2, '#ff9cc2', { opacity: 0.55 })),
        ),
        ripple
            ? oval(46, FOOT - 6, 14 + 28 * ripple, 3 + 3.4 * ripple, 'none', {
                  stroke: '#ffffff',
                  'stroke-width': 2.6,
                  opacity: +(1 - ripple * 0.9).toFixed(2),
              })
            : '',
    ]);
};

// Three seconds, in which it breathes twice and blinks once.
const idle = (time, i) => ({ squash: Math.round(4 * wave(time * 2)) * 0.005, open: [0.5, 0][i] ?? 1 });
const jump = time => ({
    squash: time < 0.15 ? 0.1 : time < 0.8 ? -0.1 : 0.06,
    stretch: time < 0.15 ? 0 : Math.min(1, (1 - time) * 3),
});
const dig = time => ({ squash: time < 0.2 ? 0.1 : -0.05, sink: Math.max(0, time - 0.1) ** 1.5 * 1.3, ripple: time });
const hurray = time => ({
    squash: -0.06 * wave(time),
    lift: Math.max(0, wave(time)) * 6,
    arms: 0.7 + 0.3 * wave(time),
    joy: 1,
});

const frog = (name, eyes, count, pose) => ({
    ...clip(name, count, (time, i) => body(pose(time, i))),
    ...clip(eyes, count, (time, i) => face(pose(time, i))),
});

const LEAF = 'M46 70L63 52.5C80 54 93 62 93 72C93 84 73 92 48 92S3 84 3 72S22 52 46 52z';

const reed = (x, lean, height, colour) =>
    path(
        `M${x - 3.5} 108Q${x - 3 + lean * 0.3} ${108 - height * 0.6} ${x + lean} ${108 - height}Q${x + 4 + lean * 0.4} ${108 - height * 0.5} ${x + 3.5} 108z`,
        down(colour, '#2c6b4a'),
    );
const cattail = (x, height) => [
    line(`M${x} 108V${108 - height}`, '#4f8a46', 3),
    rect(x - 4.5, 108 - height, 9, 27, 4.5, down('#b5713a', '#7a4322')),
];
const lotus = (x, y, size) =>
    place(
        { x, y, scale: size },
        [-62, 62, -34, 34, 0].map(turn =>
            place({ turn }, path('M0 4C-11 -6 -9 -22 0 -30C9 -22 11 -6 0 4z', down('#ffe3ef', '#ff9cc2 60%', '#ee6fa4'))),
        ),
        oval(0, 3, 9, 4, '#ffd77a'),
    );
const PLANTS = [
    [table('22 -12 58, 34 -4 74, 58 6 66, 70 16 50'), () => [cattail(45, 92), cattail(60, 74)]],
    [table('18 -10 36, 74 12 40'), () => lotus(46, 90, 1.35)],
    [table('20 -16 46, 32 -8 70, 46 2 88, 58 8 64, 70 18 44'), () => ''],
    [table('26 -12 54, 64 12 50'), () => [cattail(38, 80), lotus(58, 96, 0.85)]],
];

export const FrogBounceAssets = {
    frog_bg: picture(1280, 960, pond({ hue: 8, banks: false }), { density: 1 }),
    lotus_leaf: picture(96, 96, [
        blurred(2.4, oval(50, 78, 45, 17, '#0b2438', { opacity: 0.4 })),
        path(LEAF, '#2f7a4c', { transform: 'translate(0 3)' }),
        path(LEAF, radial(0.35, 0.2, 0.9, '#a9dc7c', '#6cb85a 55%', '#3f9150')),
        line('M46 70L12 66M46 70L22 84M46 70L48 90M46 70L74 85M46 70L88 70', '#d8f2a8', 1.6, { opacity: 0.6 }),
    ]),
    ...series(
        'water_plant',
        PLANTS,
        ([reeds, more]) =>
            picture(90, 110, [
                ground(46, 106, 32, 4),
                reeds.map(([x, lean, height], i) => reed(x, lean, height, ['#9ccf5e', '#7dbb58'][i % 2])),
                more(),
            ]),
        0,
    ),
    ...frog('frog_idle', 'frog_idleeye', 36, idle),
    ...frog('frog_jump', 'frog_jumpeye', 12, jump),
    ...frog('frog_dig', 'frog_digeye', 12, dig),
    ...frog('frog_bonus', 'frog_successeye', 12, hurray),
    frog_correct_body: body({ arms: 1, squash: -0.04 }),
    frog_correct_eye: face({ joy: 1, squash: -0.04 }),
};
