import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { useScreenCalls } from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { AppRouteNavigate, AppRouteReset } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { switchLanguage } from '../language';
import { accountRows, helpRows } from '../menu';
import { ProfileView } from '../views/ProfileView';

const sections = new Map([
  ['account', 'Akun'],
  ['helpCenter', 'Bantuan'],
]);

const rows = [...accountRows, ...helpRows].map(({ name }) => name).filter(name => name !== 'linkpayment');

function reportPress(type?: string) {
  if (!type) return;
  insider.userClickButtonProfile({ type });
  Analytic.userClickButtonProfile({ type });
}

export function ProfileGuest({ navigation }: ScreenProps<'PROFILEGUEST'>) {
  const language = useLanguage();
  const loyalty = useAppSelector(state => state.loyalty.profile);
  const { send } = useScreenCalls();

  return (
    <ProfileView
      isGuest
      hasAccountSection
      bgImage="img-bg-profile-lv5"
      bgColor={loyalty?.bgColorProfile}
      activeLanguage={language}
      rows={rows}
      membership={{
        level: loyalty?.level,
        title: loyalty?.title[language],
        kCoin: loyalty?.kcoin,
        badgePict: loyalty?.imageLevel,
      }}
      navigateBack={navigation.goBack}
      navigateToNotification={navigateToJoinKelvo}
      navigateToFeedback={navigateToJoinKelvo}
      navigateToLoyaltyPage={(kCoin, title) => {
        reportPress('Status');
        Analytic.onPressProfilePageTiering({ tiering_level: title, tiering_points: String(kCoin) });
        AppRouteNavigate('MEMBERSHIPSTATUSGUEST');
      }}
      onPressCopyPhone={navigateToJoinKelvo}
      onPressProfileMenu={(_, section) => {
        reportPress(sections.get(section));
        navigateToJoinKelvo();
      }}
      onPressSetLanguage={isEnglish => {
        reportPress('Pengaturan');
        send(switchLanguage(isEnglish));
      }}
      onPressLogout={() => AppRouteReset({ routes: [{ name: 'ONBOARDING' }] })}
    />
  );
}
