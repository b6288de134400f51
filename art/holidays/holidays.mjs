// Large pictures, 960 x 640 each, for games that cut them into pieces.

import { picture } from '#workshop';
import balloons from './balloons.mjs';
import fair from './fair.mjs';
import festival from './festival.mjs';
import garden from './garden.mjs';
import harbour from './harbour.mjs';
import picnic from './picnic.mjs';
import reef from './reef.mjs';
import savannah from './savannah.mjs';
import sunflowers from './sunflowers.mjs';
import sweets from './sweets.mjs';
import toys from './toys.mjs';
import winter from './winter.mjs';

export const HOLIDAYS = {
    balloons,
    fair,
    festival,
    garden,
    harbour,
    picnic,
    reef,
    savannah,
    sunflowers,
    sweets,
    toys,
    winter,
};

// Returns the picture `name` of HOLIDAYS for an atlas, where it is called `holiday_toys`, for example.
export const holiday = name => ({
    [`holiday_${name}`]: picture(960, 640, HOLIDAYS[name](), { painted: true }),
});
