import { build } from '@/config/build';
import { acceptCiamCallback, isCiamCallback } from '@/features/auth/callback';
import { AppRoutePush, AppRoutePushStack } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { clearDeeplinkUrl } from '@/store/slices/deeplink';
import { closeProductDetail } from '@/store/slices/products';
import { store } from '@/store/store';
import { withoutQuery } from '@/utils/addresses';
import { DL_SLUG_AMPLIRO } from '@/utils/constants';
import { getParamsFromLinking } from '@/utils/links';
import { getBearerTokenFromLocalStorage } from '@/utils/storage';
import { linkBranches } from './branches';
import type { DeeplinkOption, LinkRun } from './types';

const PLAN_TOP_UP_MESSAGE = '55';
const CREDIT_TOP_UP_MESSAGE = '60';

export const isAmpliro = (link: string) => link.includes(DL_SLUG_AMPLIRO);

function unwrapped(link: string) {
  const wrapped = build.DYNAMIC_LINK_HOST && link.split(`${build.DYNAMIC_LINK_HOST}/?link=`)[1];
  return wrapped ? decodeURIComponent(wrapped.split('&')[0]) : link;
}

function openTopUpMessage({ messageId, planId }: LinkRun['params']) {
  if (messageId !== PLAN_TOP_UP_MESSAGE && messageId !== CREDIT_TOP_UP_MESSAGE) return;
  const { productType } = store.getState().products;
  const activeTab = messageId === PLAN_TOP_UP_MESSAGE && planId ? (productType[planId] ?? 'package') : 'credit';
  AppRoutePush(RouteConstant.TOPUPPAGE, { params: { activeTab } });
}

async function follow(link: string, option: DeeplinkOption) {
  if (isCiamCallback(link)) return void store.dispatch(acceptCiamCallback(link));

  const { profile } = store.getState();
  if (isAmpliro(link) && profile.isActivated) {
    return AppRoutePushStack([{ name: RouteConstant.PROFILE }, { name: RouteConstant.REFERRALENTRY }]);
  }

  const inner = unwrapped(link);
  const params = getParamsFromLinking(inner);
  if (!params) return;
  const branch = linkBranches.get(params.type);
  if (!option.page || !branch?.pages.includes(option.page)) {
    // A query may carry a code, which has no place in a log.
    return console.log(`${withoutQuery(link)} (${params.type}) is disabled, need to waitlist on ${option.page}`);
  }
  if (params.messageId) return openTopUpMessage(params);

  // A stored session whose profile could not be loaded tells nothing of where its user belongs.
  const hasSession = Number(profile.id) !== 0 && Boolean(await getBearerTokenFromLocalStorage());
  await branch.open({ link: inner, params, option, profile, hasSession });
}

/** Takes the pending link before its first wait, so that no link runs twice. Never rejects. */
export async function runDeeplink(link: string, option: DeeplinkOption = {}) {
  store.dispatch(clearDeeplinkUrl());
  store.dispatch(closeProductDetail());
  await follow(link, option).catch(error => console.log('[runDeeplink] error', error));
}
