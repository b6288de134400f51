// Pictures for games that cut them into pieces. Each piece, however small, shows something by which it is recognised.
// Each picture is an atlas of its own, since they are shown and loaded one by one.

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
