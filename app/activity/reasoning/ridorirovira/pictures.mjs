import {
    SHADE,
    across,
    darker,
    disc,
    down,
    downAt,
    glow,
    halo,
    lighter,
    line,
    linearAt,
    markedBall,
    oval,
    path,
    picture,
    place,
    random,
    rect,
    scatteredStars,
    series,
    shadowed,
    fullRect,
    wideBackground,
    wideGlow,
} from '#workshop';

const STONE = '#e09a58';
const BRASS = ['#7a4410', '#fff0a8 28%', '#f0b23c 58%', '#7a4410'];

// The sky, from deep blue down to red, above two ridges of hills.
const chance = random(5);
const evening = [
    fullRect(downAt(120, 800, '#292685', '#5a2a90 38%', '#a8357c 68%', '#DE4858')),
    scatteredStars(chance, 70, [40, 0], [1240, 480]), // none at the edges, which are mirrored beside the stage
    glow(640, 790, 620, '#ff8a8a', 0.8),
    path('M0 716Q160 640 330 700T640 730T960 694T1280 716V960H0z', downAt(660, 960, '#7a2a74', '#3a1656')),
    path('M0 800Q220 740 460 800T900 806T1280 800V960H0z', downAt(760, 960, '#431a5c', '#1c0c38')),
];

const LIT_STONE = [`${darker(STONE, 0.5)}`, `${lighter(STONE, 0.3)} 26%`, `${STONE} 50%`, '#5a2c4c'];
const masonryLines = (halfWidth, top) =>
    Array.from({ length: Math.floor((960 - top) / 44) }, (_, row) => {
        const y = top + 40 + row * 44;
        const joints = [-0.62, -0.2, 0.24, 0.66].map(
            share => `M${halfWidth * (share + (row % 2 ? 0.2 : 0))} ${y}v44`,
        );
        return `M${-halfWidth} ${y}Q0 ${y + 16} ${halfWidth} ${y}${joints.join('')}`;
    }).join('');
const glowingWindow = (x, y) => [
    wideGlow(x, y, 130, '#ffc25a', 0.9),
    path(`M${x - 17} ${y + 32}V${y - 8}a17 17 0 0 1 34 0V${y + 32}z`, '#5a2c3c'),
    path(
        `M${x - 12} ${y + 28}V${y - 7}a12 12 0 0 1 24 0V${y + 28}z`,
        downAt(y - 20, y + 28, '#fffbd0', '#ffb02f'),
    ),
];
// A round tower around x = 0, whose wall begins at `top`.
const tower = (halfWidth, top) => [
    rect(-halfWidth, top, 2 * halfWidth, 980 - top, 0, linearAt(-halfWidth, 0, halfWidth, 0, ...LIT_STONE)),
    line(masonryLines(halfWidth, top), '#5a2440', 3, { opacity: 0.4 }),
    rect(-halfWidth, top, 2 * halfWidth, 50, 0, down('#2a1040b0', '#2a104000')),
    rect(
        -halfWidth - 16,
        top - 34,
        2 * halfWidth + 32,
        38,
        6,
        linearAt(-halfWidth - 16, 0, halfWidth + 16, 0, ...LIT_STONE),
    ),
];
const roof = (halfWidth, top, height) => [
    path(
        `M${-halfWidth} ${top}Q${-halfWidth * 0.36} ${top - height * 0.4} 0 ${top - height}Q${halfWidth * 0.36} ${top - height * 0.4} ${halfWidth} ${top}Q0 ${top + 30} ${-halfWidth} ${top}z`,
        linearAt(-halfWidth, 0, halfWidth, 0, '#0c4a78', '#4ac0e0 32%', '#1a7aa8 55%', '#0e2a5c'),
    ),
    line(`M0 ${top - height - 56}V${top - height + 6}`, '#ffe08a', 6),
    path(`M3 ${top - height - 54}q30 -12 44 4t40 0v34q-26 12 -42 -2t-42 0z`, '#ff6a3c'),
];
const battlements = (halfWidth, top) =>
    [-1, -0.5, 0, 0.5, 1].map(share => {
        const x = share * (halfWidth - 6) - 17;
        return rect(x, top - 66, 34, 40, 4, linearAt(-halfWidth - 16, 0, halfWidth + 16, 0, ...LIT_STONE));
    });
const cannonballs = [
    [0, 0],
    [46, 0],
    [92, 0],
    [23, -40],
    [69, -40],
    [46, -80],
].map(([x, y]) => disc(x, y, 24, halo('#9a8ad0', '#4a3a7c 50%', '#1c1238')));

// The cannon turns around the ball in it, 14 below the picture's middle.
const cannon = () =>
    shadowed(
        { x: 2, y: 4, blur: 3, alpha: 0.6 },
        path('M16 14H64L70 96H10z', across(...BRASS)),
        [34, 52].map((y, i) =>
            rect(11 - i, y, 58 + 2 * i, 9, 4, across('#101c5c', '#7a9af8 28%', '#3450c0 58%', '#101c5c')),
        ),
        path('M6 6Q6 2 10 2H70Q74 2 74 6L68 24H12z', across(...BRASS)),
        rect(8, 3, 64, 4, 2, '#fffbe8', { opacity: 0.7 }),
        disc(40, 96, 35, linearAt(14, 68, 66, 128, '#fff3b0', '#f0b23c 45%', '#7a4410')),
        disc(40, 96, 27.5, '#141038'),
    );

// The balls never turn, so the gleam in their picture can stay at the upper left.
const glossyBall = kind => [
    place({ scale: 0.6 }, markedBall(kind)),
    disc(24, 24, 23.6, linearAt(8, 6, 40, 44, '#ffffff40', '#ffffff00 45%', `${SHADE}00 60%`, `${SHADE}80`)),
    place({ x: 15, y: 10.5, turn: -36 }, oval(0, 0, 8, 4.4, '#ffffff', { opacity: 0.85 })),
];

export const RidoriRoviraAssets = {
    sunset: wideBackground(
        evening,
        place({ x: 60 }, tower(84, 510), roof(118, 488, 230), glowingWindow(-4, 630)),
        place({ x: -92 }, tower(66, 640), battlements(66, 640)),
        place({ x: 1250 }, tower(112, 600), battlements(112, 600), glowingWindow(36, 714)),
        place({ x: 1128, y: 816 }, cannonballs),
    ),
    tile_wall: picture(
        48,
        48,
        [
            rect(0, 0, 48, 48, 0, '#4a1c3c'),
            rect(1.5, 1.5, 45, 45, 7, darker(STONE, 0.45)),
            rect(1.5, 1.5, 45, 41, 7, down(lighter(STONE, 0.42), `${STONE} 40%`, darker(STONE, 0.14))),
            rect(5, 4, 38, 4.5, 2.2, '#fffbe8', { opacity: 0.75 }),
        ],
        { edge: 'repeat' },
    ),
    cannon: picture(80, 164, cannon()),
    ...series('ball', [0, 1, 2, 3, 4], kind => picture(48, 48, glossyBall(kind)), 0),
};
