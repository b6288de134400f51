// Pictures to be cut up. Every part of them can be known by what is on it, however small it is.

import { picture } from '#workshop';
import { HOLIDAYS } from './holidays.mjs';

export const HolidayAssets = Object.fromEntries(
    Object.entries(HOLIDAYS).map(([name, paint]) => [
        `holiday_${name}`,
        picture(960, 640, paint(), { painted: true }),
    ]),
);
