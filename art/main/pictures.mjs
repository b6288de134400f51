// The pictures that every screen and every game may show. Each subject has a file of its own.

import { ACCOUNT_PICTURES } from './account.mjs';
import { ANALYZER_PICTURES } from './analyzer.mjs';
import { FOX } from './fox.mjs';
import { GAME_PICTURES } from './games.mjs';
import { ICONS } from './icons.mjs';
import { BRAND_PICTURES } from './kestrel.mjs';
import { LETTERS } from './letters.mjs';
import { MONTH_PICTURES } from './month.mjs';
import { PROMOTION_PICTURES } from './promotion.mjs';
import { RESULT_PICTURES } from './result.mjs';
import { REWARDS } from './rewards.mjs';
import { SIGNS } from './signs.mjs';
import { SURFACES } from './surfaces.mjs';
import { TALENT_ICONS } from './talents.mjs';

export const MainAssets = {
    ...LETTERS,
    ...SURFACES,
    ...BRAND_PICTURES,
    ...ICONS,
    ...RESULT_PICTURES,
    ...TALENT_ICONS,
    ...REWARDS,
    ...MONTH_PICTURES,
    ...SIGNS,
    ...ANALYZER_PICTURES,
    ...PROMOTION_PICTURES,
    ...ACCOUNT_PICTURES,
    ...FOX,
    ...GAME_PICTURES,
};
