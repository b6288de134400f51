// Pictures to be cut up. Every part of a "full" one can be known by what is on it, however small it is.

import { holiday, picture } from '#workshop';

const cut = (kind, names) =>
    Object.fromEntries(names.map(name => [`holiday_${kind}_${name}`, picture(960, 640, holiday(name))]));

export const HolidayAssets = {
    ...cut('wide', ['balloons', 'fair', 'harbour', 'winter']),
    ...cut('full', ['festival', 'garden', 'picnic', 'reef', 'savannah', 'sunflowers', 'sweets', 'toys']),
};
