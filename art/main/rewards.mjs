// What a player wins: stars, medals, ranks.

import { disc, down, lettering, medal, path, picture, shadowed, star, starPlace } from '#workshop';

const stars = count =>
    picture(
        136,
        44,
        [24, 68, 112].map((x, i) => (i < count ? star(x, 21, 37) : starPlace(x, 21, 37))),
    );

const rank = no =>
    picture(28, 28, [
        disc(14, 14, 13, '#fff'),
        lettering(no, { x: 14, y: 21, size: 19, font: 'Lato-Black', fill: '#143f3a' }),
    ]);

export const REWARDS = {
    icon_unfinished: stars(0),
    icon_easy: stars(1),
    icon_normal: stars(2),
    icon_hard: stars(3),
    icon_complete: picture(32, 32, shadowed({ x: 1, y: 2, blur: 1.2 }, star(16, 15.4, 28, false))),
    icon_stars_indicator: picture(32, 32, star(16, 15, 29)),
    icon_challenge: picture(48, 56, [
        path('M13 30L8 54L18 49L24 54L30 49L40 54L35 30z', down('#ef5a3c', '#b03324')),
        medal(4, 0, 'gold', 40),
    ]),
    icon_perfect: picture(
        150,
        44,
        shadowed(
            { x: 1, y: 3, blur: 2 },
            path('M2 14L26 10V38L2 42L10 28zM148 14L124 10V38L148 42L140 28z', '#b03324'),
            path('M18 4Q75 -3 132 4V34Q75 27 18 34z', down('#ff7d52', '#e2482b')),
            lettering('PERFECT', { x: 75, y: 24.5, size: 20, font: 'Lato-Black', fill: '#fffbe8' }),
        ),
    ),
    ...Object.fromEntries(
        ['bronze', 'silver', 'gold', 'diamond'].flatMap(metal => [
            [`icon_${metal}`, picture(56, 58, medal(1, 0, metal, 54))],
            [`icon_${metal}_small`, picture(50, 50, medal(0.5, 0, metal))],
        ]),
    ),
    rank_1: rank('1'),
    rank_2: rank('2'),
    rank_3: rank('3'),
};
