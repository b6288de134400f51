import { coast, coat, lighthouse, linearAt, path, scene } from '#workshop';
import { land } from './brushes.mjs';

export default function harbour() {
    const FAR = { matrix: coat(0.88, 0.94, 0.98, 0.08), depth: 0.25, light: 0.5 },
        GREEN = 'M724 306Q790 258 850 264T960 236V262Q900 274 850 284T724 306z';
    return [
        land(70, coast({ seed: 4, hue: -6 })),
        scene(
            '^airplane 566 62 110, ^kite 250 92 130, ^parachute 722 100 104, ^dove 398 64 74, ^~dove 84 74 92, ^~dove 455 168 44, ' +
                '^dove 318 205 40, ^dove 655 200 36',
        ),
        path(
            'M640 345Q700 318 740 300Q790 262 850 268T960 240V350H640z',
            linearAt(640, 240, 960, 350, '#d8c7a4', '#a58c6c 55%', '#6f6358'),
        ),
        path(GREEN, linearAt(724, 0, 960, 0, '#b7d65a', '#6f9a34')),
        lighthouse(862, 274, 230),
        scene(
            'house 780 282 66, ~palm-tree 932 264 90, passenger-ship 330 322 104, ~sailboat 630 326 76 0 150, desert-island 165 336 120',
            FAR,
        ),
        scene(
            'sailboat 500 428 190, ~speedboat 724 440 130, ferry 900 424 120, dolphin 258 456 120, canoe 372 474 92, ' +
                'palm-tree 66 520 290, beach-with-umbrella 205 618 165, crab 350 604 88, castle 470 614 122, volleyball 580 616 62, ' +
                '~turtle 690 606 96, spiral-shell 785 622 66, ~beach-with-umbrella 888 622 130 0 170',
        ),
    ];
}
