import {
    blurred,
    clip,
    clipped,
    darker,
    disc,
    down,
    faded,
    glow,
    halo,
    lighter,
    line,
    linearAt,
    oval,
    path,
    picture,
    place,
    radial,
    radialAt,
    random,
    rect,
    series,
    table,
    wave,
    fullRect,
    wideBackground,
} from '#workshop';

const [WIDTH, HEIGHT] = [92, 100];
const FOOT_Y = 95; // the y at which the frog sits

// Draws a frog's body or face in a pose: `squash` makes it lower and wider, `lift` takes it off the ground, `sink`
// from 0 to 1 takes it down into the water.
const posed = ({ squash = 0, lift = 0, sink = 0 }, ...drawn) =>
    clipped(
        rect(0, -20, WIDTH, FOOT_Y + 22, 0, '#000'),
        place({ y: sink * 84 - lift, about: [46, FOOT_Y], scale: [1 + squash, 1 - squash] }, drawn),
    );

// The body in white and grey, for any tint. The head is wide, with two bumps for the eyes.
const HEAD_OUTLINE =
    'M14 46C12 39 13 33 17 28C14 14 35 8 40 22Q46 20.5 52 22C57 8 78 14 75 28C79 33 80 39 78 46C76 60 62 66 46 66S16 60 14 46z';
const HEAD_FILL = radial(0.36, 0.22, 0.85, '#ffffff', '#f0f0f0 55%', '#b4b4b4');
const LIMB_FILL = down('#e9e9e9', '#a9a9a9');
// `stretch` from 0 to 1 lets the legs hang, `arms` from 0 to 1 raises the arms.
const body = pose => {
    const { stretch = 0, arms = 0 } = pose;
    const onBothSides = draw => [-1, 1].map(side => place({ x: 46 }, draw(side)));
    return picture(
        WIDTH,
        HEIGHT,
        posed(
            pose,
            onBothSides(side =>
                stretch
                    ? line(
                          `M${side * 19} 72L${side * (25 + 4 * stretch)} ${78 + 14 * stretch}`,
                          '#a9a9a9',
                          11,
                      )
                    : [oval(side * 27, 80, 13, 14, LIMB_FILL), oval(side * 31, 91, 11, 4.6, '#bdbdbd')],
            ),
            path('M24 62C18 86 30 95 46 95S74 86 68 62z', down('#d2d2d2', '#b4b4b4')),
            onBothSides(side =>
                arms
                    ? line(`M${side * 20} 68L${side * 36} ${68 - 26 * arms}`, '#d6d6d6', 9)
                    : line(`M${side * 14} 70L${side * (13 + 6 * stretch)} ${91 - 8 * stretch}`, '#c9c9c9', 9),
            ),
            blurred(2.5, oval(46, 66, 24, 5, '#000000', { opacity: 0.28 })),
            path(HEAD_OUTLINE, HEAD_FILL),
        ),
    );
};

// The parts that the game doesn't tint: the eyes, the smile, a pale belly and a highlight.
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
            ? oval(46, FOOT_Y - 6, 14 + 28 * ripple, 3 + 3.4 * ripple, 'none', {
                  stroke: '#ffffff',
                  'stroke-width': 2.6,
                  opacity: +(1 - ripple * 0.9).toFixed(2),
              })
            : '',
    ]);
};

// An animation of three seconds, in which the frog breathes twice and blinks once.
const idle = (time, i) => ({ squash: Math.round(4 * wave(time * 2)) * 0.005, open: [0.5, 0][i] ?? 1 });
const jump = time => ({
    squash: time < 0.15 ? 0.1 : time < 0.8 ? -0.1 : 0.06,
    stretch: time < 0.15 ? 0 : Math.min(1, (1 - time) * 3),
});
const dive = time => ({
    squash: time < 0.2 ? 0.1 : -0.05,
    sink: Math.max(0, time - 0.1) ** 1.5 * 1.3,
    ripple: time,
});
const rejoice = time => ({
    squash: -0.06 * wave(time),
    lift: Math.max(0, wave(time)) * 6,
    arms: 0.7 + 0.3 * wave(time),
    joy: 1,
});

const frog = (bodyName, eyesName, count, pose) => ({
    ...clip(bodyName, count, (time, i) => body(pose(time, i))),
    ...clip(eyesName, count, (time, i) => face(pose(time, i))),
});

// A lily pad on the water, seen at a slant; `slit` is the direction of its notch, in degrees.
const pad = (x, y, size, slit, tones = ['#f4ff9e', '#b2e65a', '#55ad48']) => {
    const pointAt = (degrees, distance) => {
        const angle = ((slit + degrees) * Math.PI) / 180;
        return `${(Math.cos(angle) * distance).toFixed(1)} ${(Math.sin(angle) * distance).toFixed(1)}`;
    };
    const outline = `M${pointAt(0, 12)}L${pointAt(13, 98)}A100 100 0 1 1 ${pointAt(-13, 98)}z`,
        veins = [45, 90, 135, 180, 225, 270, 315].map(degrees => `M0 0L${pointAt(degrees, 82)}`).join('');
    return [
        blurred(
            size * 0.05,
            oval(x + size * 0.07, y + size * 0.16, size, size * 0.54, '#03293a', { opacity: 0.6 }),
        ),
        place(
            { x, y, scale: [size / 100, size / 185] },
            path(outline, darker(tones[2], 0.3), { transform: 'translate(0 14)' }),
            path(outline, radialAt(-36, -50, 170, tones[0], `${tones[1]} 50%`, tones[2])),
            line(veins, tones[0], 4, { opacity: 0.5 }),
        ),
    ];
};

const reed = ([x, y, lean, height], i) => {
    const halfWidth = height * 0.035 + 1.5,
        tone = ['#3f9a4c', '#2b7d4a', '#1f6a4b'][i % 3];
    return path(
        `M${x - halfWidth} ${y}Q${x - halfWidth + lean * 0.2} ${y - height * 0.6} ${x + lean} ${y - height}` +
            `Q${x + halfWidth + lean * 0.4} ${y - height * 0.5} ${x + halfWidth} ${y}z`,
        linearAt(0, y - height, 0, y, lighter(tone, 0.24), `${tone} 40%`, '#0d4247'),
    );
};
const cattail = ([x, y, height]) => {
    const headHeight = height * 0.26,
        halfWidth = height * 0.042;
    return [
        line(`M${x} ${y}V${y - height - headHeight * 0.3}`, '#2f7a48', halfWidth * 0.7),
        rect(
            x - halfWidth,
            y - height,
            halfWidth * 2,
            headHeight,
            halfWidth,
            linearAt(x - halfWidth, 0, x + halfWidth, 0, '#d98a4a', '#7a4322'),
        ),
    ];
};
const PINK = ['#ffe3ef', '#ff9cc2 60%', '#ee6fa4'],
    WHITE = ['#fffdf2', '#fff0d0 60%', '#f2c48e'];
const lotus = (x, y, size, petals = PINK) =>
    place(
        { x, y, scale: size },
        [-62, 62, -34, 34, 0].map(turn =>
            place({ turn }, path('M0 4C-11 -6 -9 -22 0 -30C9 -22 11 -6 0 4z', down(...petals))),
        ),
        oval(0, 3, 9, 4, '#ffd77a'),
    );

// The plants between the queue and the pond.
const PLANTS = [
    [pad(45, 88, 40, 205), lotus(45, 86, 1.4)],
    [
        oval(48, 99, 40, 9, halo('#03293ad0', '#03293a00')),
        table('27 100 -16 56, 36 100 -8 76, 60 100 10 72, 68 100 18 50').map(reed),
        table('44 100 88, 55 101 70').map(cattail),
    ],
    [pad(45, 88, 40, 320), lotus(45, 86, 1.4, WHITE)],
];

const SUN_PLACE = [300, 226];
// Deep water with a dark reflection of the far bank and a golden one of the sun.
const water = () => {
    const chance = random(11);
    const sparks = Array.from({ length: 56 }, () => {
        const [dx, dy] = [chance() + chance() - 1, chance() + chance() - 1], // most lie in the middle
            size = chance.between(16, 54) * (1.1 - Math.abs(dx));
        return oval(SUN_PLACE[0] + dx * 210, SUN_PLACE[1] + dy * 300, size, size * 0.08 + 1, '#fff3b8', {
            opacity: 0.75,
        });
    });
    const ripples = Array.from({ length: 34 }, () => {
        const [x, y, size] = [chance.between(0, 1280), chance.between(260, 950), chance.between(30, 90)];
        return `M${x - size} ${y}Q${x} ${y - size * 0.14} ${x + size} ${y}`;
    });
    const bank = Array.from({ length: 13 }, (_, i) =>
        oval(460 + i * 70, 0, 58, 90 + i * 11 + chance.between(0, 50), '#06424a'),
    );
    return [
        fullRect(linearAt(120, 100, 1100, 960, '#35b8a4', '#1593a0 38%', '#0b6f8c 68%', '#074a6c')),
        blurred(14, faded(0.6, bank)),
        glow(...SUN_PLACE, 400, '#ffd25a', 0.9),
        glow(...SUN_PLACE, 170, '#fff3b8', 0.9),
        line(ripples.join(''), '#7fe0d2', 4, { opacity: 0.22 }),
        blurred(1.5, sparks),
    ];
};

// The pond, framed by plants that are darker than the frogs' own leaves.
const DARK_GREENS = ['#8fc95a', '#4b9a4a', '#1f6a4b'];
const frogPond = wideBackground(
    water(),
    table('-170 700 -30 330, -130 700 -6 420, -90 704 20 360, -60 700 44 260, -190 700 -10 400').map(reed),
    table('-150 702 330, -104 704 380').map(cattail),
    pad(-70, 716, 92, 300, DARK_GREENS),
    pad(1330, 420, 74, 200, DARK_GREENS),
    pad(470, 908, 92, 30, DARK_GREENS),
    pad(610, 930, 64, 200, DARK_GREENS),
    lotus(466, 900, 2),
    pad(22, 776, 96, 250, DARK_GREENS),
    lotus(4, 768, 2.2),
    pad(1262, 774, 104, 300, DARK_GREENS),
    lotus(1266, 766, 2.4),
    table('1330 880 -46 300, 1365 880 -20 420, 1400 884 10 380, 1440 880 20 460').map(reed),
    table('1346 882 300, 1388 882 360').map(cattail),
);

export const FrogBounceAssets = {
    frog_bg: frogPond,
    lotus_leaf: picture(96, 96, pad(47, 65, 46, 300)),
    ...series('water_plant', PLANTS, plant => picture(90, 110, plant), 0),
    ...frog('frog_idle', 'frog_idleeye', 36, idle),
    ...frog('frog_jump', 'frog_jumpeye', 12, jump),
    ...frog('frog_dig', 'frog_digeye', 12, dive),
    ...frog('frog_bonus', 'frog_successeye', 12, rejoice),
    frog_correct_body: body({ arms: 1, squash: -0.04 }),
    frog_correct_eye: face({ joy: 1, squash: -0.04 }),
};
