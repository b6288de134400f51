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

export default function sweets() {
    return [
        rect(0, 0, 960, 640, 0, linearAt(0, 0, 960, 640, '#d6f4ee', '#7fc4c0 50%', '#3f8a94')),
        heap(
            {},
            'lollipop 80 300 300 -10, birthday-cake 290 320 330, soft-ice-cream 490 300 290, ~lollipop 660 300 300 12 120, ' +
                'bubble-tea 830 310 290',
            'doughnut 80 480 220, cupcake 260 480 230, pancakes 450 480 240, cupcake 640 480 230 0 150, ice-cream 800 480 220, ' +
                'croissant 920 470 190',
            'cookie 60 650 180, chocolate-bar 200 655 190, custard 350 655 180, doughnut 500 655 190 0 200, shortcake 650 655 190, ' +
                'strawberry 780 650 160, candy 900 650 180',
        ),
        glow('#fff3c8', '#1f3a6a'),
    ];
}
