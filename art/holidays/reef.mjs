import { coat, scene, sea, table } from '#workshop';
import { land, hill } from './brushes.mjs';

export default function reef() {
    const BLUE = { matrix: coat(0.9, 1, 1, 0.02), shade: '#0b3a70' },
        FAR = { matrix: coat(0.5, 0.8, 0.95, 0.16), shade: '#0b3a70', light: 0.3 };
    return [
        land(60, sea({ seed: 12 })),
        scene(
            '^~shark 425 74 140, ^dolphin 870 84 130, ^fish 550 150 50, ^fish 600 120 44, ^fish 630 170 48, ^fish 560 60 40, ' +
                '^~fish 60 240 40, ^~fish 100 262 44',
            FAR,
        ),
        scene(
            '^whale 165 120 240, ^turtle 395 222 140, ^~tropical-fish 575 262 120, ^jellyfish 715 90 124, ^octopus 870 260 170, ' +
                '^squid 262 345 110, ^blowfish 715 300 110, ^~tropical-fish 95 350 100 0 200, ^seal 530 395 116, ' +
                '^tropical-fish 760 420 80 0 90, ^~tropical-fish 395 400 74 0 -60, ^shrimp 176 376 74, ^penguin 656 376 84',
            BLUE,
        ),
        hill(table('0 500, 200 530, 430 505, 700 540, 960 490'), '#f5e0a6', '#b98a58'),
        scene(
            'coral 70 560 190, ~coral 890 560 200 0 250, ~coral 780 556 110 0 60, treasure-chest 640 566 150, amphora 460 555 104, ' +
                'coral 300 556 124 0 300, anchor 60 630 80, crab 190 624 104, lobster 390 632 106, spiral-shell 520 628 80, ' +
                'oyster 760 630 88, ~crab 880 634 76 0 200',
            BLUE,
        ),
    ];
}
