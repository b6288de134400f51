// What every screen and every game may show. Each subject has a file of its own.

import { ACCOUNT } from './account.mjs';
import { ANALYZER } from './analyzer.mjs';
import { FOX } from './fox.mjs';
import { GAMES } from './games.mjs';
import { ICONS } from './icons.mjs';
import { BRAND } from './kestrel.mjs';
import { LETTERS } from './letters.mjs';
import { MONTH } from './month.mjs';
import { PROMOTION } from './promotion.mjs';
import { RESULT } from './result.mjs';
import { REWARDS } from './rewards.mjs';
import { SIGNS } from './signs.mjs';
import { SURFACES } from './surfaces.mjs';
import { TALENTS } from './talents.mjs';

export const MainAssets = {
    ...LETTERS,
    ...SURFACES,
    ...BRAND,
    ...ICONS,
    ...RESULT,
    ...TALENTS,
    ...REWARDS,
    ...MONTH,
    ...SIGNS,
    ...ANALYZER,
    ...PROMOTION,
    ...ACCOUNT,
    ...FOX,
    ...GAMES,
};
