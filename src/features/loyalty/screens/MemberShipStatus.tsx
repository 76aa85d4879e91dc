import { Analytic } from '@/analytics/Analytic';
import { CONST } from '@/config/CONST';
import { memberOf } from '@/features/account/levels';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { getListTier, loadBalance } from '../actions';
import { useCoins } from '../coins';
import { TiersPage } from '../tiers/TiersPage';

const newcomer = memberOf({ level: 0 });

const loadTiers: Thunk<unknown> = (dispatch, getState) =>
  Promise.all([dispatch(getListTier()), getState().loyalty.profile ?? dispatch(loadBalance())]);

export function MemberShipStatus({ navigation }: ScreenProps) {
  const language = useLanguage();
  const profile = useAppSelector(state => state.loyalty.profile);
  const member = profile ?? newcomer;
  // The level comes with them.
  useCoins();

  function openInformation() {
    Analytic.onClickMoreInfoPerkoraDetail({ level: member.title[language], kCoin: member.kcoin ?? 0 });
    AppRouteNavigate('WEBVIEWPAGE', { uri: CONST.url.perkora, isWhite: true });
  }

  return (
    <TiersPage
      member={member}
      isMemberKnown={profile !== null}
      load={loadTiers}
      onBack={() => navigation.goBack()}
      onPressFooter={openInformation}
    />
  );
}
