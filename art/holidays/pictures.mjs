// Pictures for games that cut them into pieces: rich in details, by which players tell the pieces apart. Each
// picture is an atlas of its own, since games load and show them one by one.

import { holiday } from './holidays.mjs';

export const balloons = holiday('balloons'),
    fair = holiday('fair'),
    festival = holiday('festival'),
    garden = holiday('garden'),
    harbour = holiday('harbour'),
    picnic = holiday('picnic'),
    reef = holiday('reef'),
    savannah = holiday('savannah'),
    sunflowers = holiday('sunflowers'),
    sweets = holiday('sweets'),
    toys = holiday('toys'),
    winter = holiday('winter');
