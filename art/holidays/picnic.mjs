import { SHADE, linearAt, radialAt, rect, scene, shadowed, whole } from '#workshop';

// Over a whole picture: warm from the upper left, shade below on the right.
const glow = (warm, cool) => [
    rect(0, 0, 960, 640, 0, radialAt(220, 60, 700, `${warm}40`, `${warm}00`)),
    rect(0, 0, 960, 640, 0, linearAt(300, 200, 960, 640, `${cool}00`, `${cool}58`)),
];

// Large things, row before row, each in the shadow of those before it and nearer to the light. `light` is that of the
// figures.
const heap = (light, ...rows) =>
    rows.map((things, i) => [
        i ? rect(0, 0, 960, 640, 0, SHADE, { opacity: 0.07 }) : '',
        shadowed({ x: 6, y: 9, blur: 12, alpha: 0.5 }, scene(things, { ...light, edge: 0.45 })),
    ]);

export default function picnic() {
    const stripes = Array.from({ length: 12 }, (_, i) =>
        rect(i * 80, 0, 40, 640, 0, '#e2574c', { opacity: 0.5 }),
    );
    return [
        rect(0, 0, 960, 640, 0, linearAt(0, 0, 960, 640, '#fffdf4', '#f4ece0 50%', '#d9cfd0')),
        stripes,
        heap(
            {},
            'pineapple 110 330 320, bread 320 260 250, melon 520 270 250, ear-of-corn 700 280 270 14, cheese-wedge 880 270 250',
            'grapes 70 480 230, watermelon 270 470 270, broccoli 450 460 210, bell-pepper 610 470 210, eggplant 770 480 230, ' +
                'coconut 910 470 190',
            'red-apple 70 650 200, banana 230 660 210, strawberry 375 650 170, tangerine 510 655 180, kiwi-fruit 650 655 170, ' +
                'lemon 780 655 170, cherries 900 655 180',
        ),
        glow('#fff0c0', '#5a2a4a'),
    ];
}
