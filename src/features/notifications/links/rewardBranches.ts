import { underCover } from '@/api/underCover';
import { getRatingContent, greetOnBirthday } from '@/features/loyalty/greetings';
import { AppRoutePushStack, AppRouteReset } from '@/navigation/reference';
import { runtimeRoute } from '@/navigation/routes';
import { store } from '@/store/store';
import { DL_LOYALTY } from '@/utils/constants';
import { isEmpty } from '@/utils/values';
import type { InboxEntryState, LinkRun } from './types';

/** The updates tab goes on to the membership once it has loaded it. */
export const openLoyalty = () =>
  AppRoutePushStack([{ name: 'DASHBOARD', params: { screen: 'THELATEST', params: { deeplinkType: DL_LOYALTY } } }]);

export const openRewardsFromHome = () =>
  AppRouteReset({ routes: [{ name: 'DASHBOARD' }, { name: 'LOYALTYREWARDLIST' }] });

export const openRewards = () => AppRoutePushStack([{ name: 'LOYALTYREWARDLIST' }]);

export const openMonthversary = ({ params }: LinkRun) =>
  AppRoutePushStack([{ name: 'REWARD' }, { name: runtimeRoute('REDEEMREWARDMONTHVERSARY'), params }]);

/** A message says in its entry what its link leaves out. */
export function openVoucher({ params, option: { state } }: LinkRun) {
  const entry = Object.entries({ title: state?.title, desc: state?.desc, date: state?.date });
  const said = Object.fromEntries(entry.filter(([, text]) => text));
  AppRoutePushStack([
    { name: runtimeRoute('VOUCHERINBOXDETAIL'), params: { voucherInboxParams: { ...said, ...params } } },
  ]);
}

const isUnread = ({ hasRead }: InboxEntryState) => hasRead === 0 || hasRead === false;

export async function showBirthdayReward({ profile, option: { state }, dispatch }: LinkRun) {
  if (!profile.isActivated) return;
  if (isEmpty(store.getState().rating.content)) await dispatch(underCover(getRatingContent()));
  await dispatch(greetOnBirthday(state && isUnread(state) ? state.notifId : undefined));
}
