import { Analytic } from '@/analytics/Analytic';
import { logFailure } from '@/components';
import { getProfileLoyalty } from '@/features/loyalty/actions';
import { isSwitchOn } from '@/features/settings/switches';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import type { RootState, Thunk } from '@/store/types';
import { inSilence } from '@/store/visits';
import { LEVELUP, RESET, WELCOME } from '@/utils/constants';
import {
  getDateOpenModalPerkora,
  getPerkoraLv,
  getTypesPerkoraPopup,
  setDateOpenModalPerkora,
  setPerkoraLv,
  setTypePerkoraPopup,
} from '@/utils/storage';

export type PerkoraKind = typeof WELCOME | typeof LEVELUP | typeof RESET;

/** What the phone remembers. A number that it lacks is NaN, which fails every comparison. */
export type LastSeen = { level: number; kind: string | false; month: number };

const thisMonth = () => new Date().getMonth() + 1;

export function duePerkoraPopup(
  { level, exp, startCoin }: Pick<LoyaltyProfile, 'level' | 'exp' | 'startCoin'>,
  last: LastSeen,
  month: number,
): PerkoraKind | null {
  if (last.kind && last.level < level) return LEVELUP;
  const hasSecondHalfBegun = month >= 7 && last.month < 6;
  const hasFirstHalfBegun = month <= 6 && month < last.month && Number(exp) <= Number(startCoin);
  if (hasSecondHalfBegun || (hasFirstHalfBegun && last.kind && last.kind !== RESET)) return RESET;
  return last.kind ? null : WELCOME;
}

async function readLastSeen(): Promise<LastSeen> {
  const [level, kind, month] = await Promise.all([getPerkoraLv(), getTypesPerkoraPopup(), getDateOpenModalPerkora()]);
  return { level: parseInt(level || '', 10), kind, month: parseInt(month || '', 10) };
}

export function rememberPerkoraPopup(kind: PerkoraKind) {
  void setTypePerkoraPopup(kind);
  void setDateOpenModalPerkora(String(thisMonth()));
}

/** Loads the membership and answers the popup that is due. Never rejects. */
export const initDataLoyalty = (): Thunk<PerkoraKind | null> => async (dispatch, getState) => {
  if (!isSwitchOn(getState().setting.featureStatus, 'KELVO_LOYALTY')) return null;
  try {
    const last = await readLastSeen();
    const member = await dispatch(inSilence(getProfileLoyalty({ body: {} })));
    await setPerkoraLv(String(member.level));
    const kind = duePerkoraPopup(member, last, thisMonth());
    if (kind === RESET) rememberPerkoraPopup(kind);
    return kind;
  } catch (failure) {
    logFailure(failure);
    return null;
  }
};

const events = {
  [WELCOME]: {
    shown: 'onLoadModalWelcomePerkora',
    okay: 'onClickOkeModalWelcomePerkora',
    benefits: 'onClickSeeBenefitModalWelcomePerkora',
  },
  [LEVELUP]: { shown: 'onLoadModalLevelUp', okay: 'onClickOkeModalLevelUp', benefits: 'onClickSeeBenefitModalLevelUp' },
  [RESET]: { shown: 'onLoadModalReset', okay: 'onClickOkeModalReset', benefits: 'onClickSeeBenefitModalReset' },
} as const;

export const levelNameOf = ({ loyalty, profile }: RootState) =>
  loyalty.profile?.title[profile.languagePreference] ?? '';

export const reportPerkoraPopup =
  (kind: PerkoraKind, moment: 'shown' | 'okay' | 'benefits'): Thunk =>
  async (_, getState) =>
    void Analytic[events[kind][moment]]({ level: levelNameOf(getState()) });
