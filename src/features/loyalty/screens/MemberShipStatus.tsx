import { Analytic } from '@/analytics/Analytic';
import { CONST } from '@/config/CONST';
import { memberOf } from '@/features/account/levels';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { getListTier } from '../actions';
import { TiersPage } from '../tiers/TiersPage';

const newcomer = memberOf({ level: 0 });

export function MemberShipStatus({ navigation }: ScreenProps) {
  const language = useLanguage();
  const member = useAppSelector(state => state.loyalty.profile) ?? newcomer;

  function openInformation() {
    Analytic.onClickMoreInfoPerkoraDetail({ level: member.title[language], kCoin: member.kcoin ?? 0 });
    AppRouteNavigate('WEBVIEWPAGE', { uri: CONST.url.perkora, isWhite: true });
  }

  return (
    <TiersPage
      member={member}
      load={getListTier()}
      onBack={() => navigation.goBack()}
      onPressFooter={openInformation}
    />
  );
}
