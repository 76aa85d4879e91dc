/*
 * Gathers the picture groups into one object, keyed by group name.
 */
import { account } from './account';
import { dashboard } from './dashboard';
import { gifting } from './gifting';
import { help } from './help';
import { levels } from './levels';
import { popups } from './popups';
import { rewards } from './rewards';
import { shopping } from './shopping';
import { simCards } from './simCards';

/**
 * Groups stay nested, so the same picture name in two groups cannot overwrite one another.
 */
export const pictureGroups = { account, dashboard, shopping, gifting, simCards, levels, rewards, help, popups };
