import {
    clip,
    darker,
    disc,
    dots,
    glow,
    ladybird,
    lawn,
    lighter,
    line,
    mix,
    path,
    picture,
    place,
    radialAt,
    random,
    recoloured,
    rect,
    vignette,
    shadowed,
    table,
    wave,
    wideBackground,
} from '#workshop';
import { holiday } from '#holidays';

const PETAL = 'M0 -52C-19 -74 -17 -112 0 -136C17 -112 19 -74 0 -52z';
const petalRing = (count, start, size, colour) =>
    Array.from({ length: count }, (_, i) =>
        place(
            { turn: start + (i * 360) / count, scale: size },
            path(PETAL, radialAt(0, -40, 100, darker(colour, 0.4), `${colour} 52%`, lighter(colour, 0.4))),
            line('M0 -62V-112', darker(colour, 0.3), 2, { opacity: 0.4 }),
        ),
    );
const seedPlaces = Array.from({ length: 150 }, (_, i) => {
    const [angle, r] = [i * 2.39996, 4.3 * Math.sqrt(i)];
    return [r * Math.cos(angle), r * Math.sin(angle)];
});
const LEAF = 'M0 0C60 -50 120 -46 176 0C120 40 56 44 0 0z';
// A sunflower, seen from above.
const sunflower = (x, y, r, turn) =>
    place(
        { x, y, scale: r / 136 },
        [turn, 180 - turn].map(leafTurn =>
            place(
                { turn: leafTurn },
                shadowed(
                    { x: 8, y: 12, blur: 8, alpha: 0.4 },
                    path(LEAF, radialAt(100, -10, 110, '#86b83a', '#3f7a24')),
                    line('M20 -2H160', '#b8d86a', 3, { opacity: 0.6 }),
                ),
            ),
        ),
        shadowed(
            { x: 10, y: 16, blur: 10, alpha: 0.5 },
            petalRing(18, 10, 1, '#f0a01a'),
            petalRing(18, 0, 0.9, '#ffc92e'),
        ),
        disc(0, 0, 60, radialAt(0, 0, 60, '#3a1c0c', '#5a2e12 60%', '#8a4a18')),
        dots(seedPlaces, 4.4, '#b8722a'),
        disc(0, 0, 22, '#2a1408', { opacity: 0.45 }),
    );
// Dims the sunflowers, so that the loose pieces in front of them stand out.
const DIMMING_MATRIX = '.95 0 0 0 0 0 .86 0 0 0 0 0 .6 0 0 0 0 0 1 0';
const flowerPlaces = table(
    '-84 322 190 28, -30 860 160 -20, 1356 690 200 30, 1176 868 98 70, 1340 176 138 -24',
);

const GRASS_SIZE = 180;
// A seamless texture of the grass on which the jigsaw is laid.
const grass = (() => {
    const chance = random(6);
    const blades = Array.from({ length: 170 }, (_, i) => {
        const [x, y, lean, height] = [
            chance.between(0, GRASS_SIZE),
            chance.between(0, GRASS_SIZE),
            chance.between(-9, 9),
            chance.between(16, 32),
        ];
        const blade = [-GRASS_SIZE, 0, GRASS_SIZE].map(dx =>
            [-GRASS_SIZE, 0, GRASS_SIZE].map(
                dy =>
                    `M${x + dx - 2.4} ${y + dy}Q${x + dx} ${y + dy - height / 2} ${x + dx + lean} ${y + dy - height}Q${x + dx + 3} ${y + dy - height / 2} ${x + dx + 2.4} ${y + dy}z`,
            ),
        );
        return path(blade.flat().join(''), mix('#4c8a26', '#8cbc3c', (i / 170) * chance.between(0.4, 1)));
    });
    return [rect(0, 0, GRASS_SIZE, GRASS_SIZE, 0, '#4a8424'), blades];
})();

export const TrapTheBugAssets = {
    meadow: wideBackground(
        [
            lawn({ corners: '', tone: '#8f9a1c', saturation: 1.15 }),
            glow(360, 260, 640, '#ffe25a', 0.5),
            vignette(0.35),
        ],
        recoloured(
            DIMMING_MATRIX,
            flowerPlaces.map(flower => sunflower(...flower)),
        ),
    ),
    grass: picture(GRASS_SIZE, GRASS_SIZE, grass, { edge: 'repeat', density: 1 }),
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
    ...holiday('sunflowers'), // the picture of the jigsaw on the title
};
