import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { Analytic } from '@/analytics/Analytic';
import { Theme, useAtOpening, useLoad, usePictureFailure, useScreenCalls } from '@/components';
import { signOut } from '@/features/auth/signOut';
import { getInfoNetworkPage } from '@/features/help/speedTest/monitoring';
import { getTicketList } from '@/features/help/tickets/actions';
import { isLineSuspended } from '@/features/orders/simRequestStatus';
import { openPhysicalVoucher } from '@/features/catalogue/physicalVoucher';
import { useCoins } from '@/features/loyalty/coins';
import { useSwitch } from '@/features/settings/switches';
import { openSimCardEntry } from '@/features/simRequest/entry';
import { getUnusedRewardVoucher } from '@/features/vouchers/actions';
import { transformText } from '@/languages/languageHelper';
import { copyText, showSystemMessage } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import { runtimeRoute, type ScreenProps } from '@/navigation/routes';
import { atOnce } from '@/store/atOnce';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { localNumber } from '@/utils/phoneNumbers';
import { formatTime } from '@/utils/time';
import { isEmpty } from '@/utils/values';
import { switchLanguage } from '../language';
import { hasAccountSection, PHYSICAL_VOUCHER, rowTags, shownRows, SIM_REQUEST } from '../menu';
import type { MenuPress } from '../views/CardProfileMenuItem';
import { ProfileView } from '../views/ProfileView';

declare module '@/navigation/routes' {
  interface RouteParams {
    PROFILE: { isNotifRequestSim?: boolean | string };
  }
}

const ALL_VOUCHERS = 999;

export function Profile({ navigation, route }: ScreenProps<'PROFILE'>) {
  const language = useLanguage();
  const { ask, send } = useScreenCalls();
  const { commit } = useScreenCalls();
  const profile = useAppSelector(state => state.profile);
  const loyalty = useAppSelector(state => state.loyalty.profile);
  const { coins } = useCoins({ enabled: profile.isActivated });
  const orderedNumber = useAppSelector(state => state.order.detail?.msisdn);
  const isUnreadNotification = useAppSelector(state => state.notification.isUnreadNotification);
  const rows = useAppSelector(shownRows, shallowEqual);
  const tags = useAppSelector(rowTags, shallowEqual);
  const hasAccount = useAppSelector(hasAccountSection);
  const isSuspended = useAppSelector(isLineSuspended);
  const hasTiers = useSwitch('LOYALTY_TIERING');
  const sellsGoods = useSwitch('NONTELCO_PURCHASE');

  const { isActivated, picture, addressInformation: address } = profile;
  const [hasPictureFailed, notePictureFailure] = usePictureFailure(picture);
  const phone = localNumber(String((isActivated ? profile.phone : orderedNumber) ?? ''));

  useEffect(() => Analytic.onLoadProfilePage(), []);
  useLoad(getInfoNetworkPage());
  useLoad(getTicketList({ headers: { msisdn: profile.phone } }), { enabled: isActivated });
  useAtOpening(openSimCardEntry(), { enabled: route.params?.isNotifRequestSim === true });
  // The rewards' row counts them, and goes on with the last count when they are lost.
  useLoad(atOnce(getUnusedRewardVoucher({ params: { per_page: ALL_VOUCHERS } })), {
    enabled: isActivated,
    reloadOnFocus: true,
  });

  const open: MenuPress = (destination, section, title) => {
    const isVoucherPage = destination === PHYSICAL_VOUCHER;
    const report = { menu_name: transformText(title, language), ...(isVoucherPage && { user_id: profile.id }) };
    if (section === 'account') Analytic.onClickMenuProfile(report);
    else Analytic.onClickMenuHelpCenter(report);

    if (destination === SIM_REQUEST) ask(openSimCardEntry());
    else if (isVoucherPage) ask(openPhysicalVoucher());
    else AppRouteNavigate(runtimeRoute(destination));
  };

  async function copyPhone() {
    if (phone && (await copyText(phone))) showSystemMessage('Copied to clipboard');
  }

  return (
    <ProfileView
      name={profile.name}
      phone={phone}
      joinedAt={formatTime(profile.createdAt, 'DD MMMM YYYY', language)}
      avatarImage={picture && !hasPictureFailed ? { uri: picture } : 'profileCover'}
      bgImage={loyalty ? { key: `img-bg-profile-lv${loyalty.level}` } : 'imgWave'}
      bgColor={loyalty?.bgColorProfile ?? Theme.primary()}
      activeLanguage={language}
      isActivated={isActivated}
      rows={rows}
      tags={tags}
      hasAccountSection={hasAccount}
      membership={
        isActivated && loyalty && hasTiers && !isSuspended
          ? {
              level: loyalty.level,
              title: loyalty.title[language],
              kCoin: coins ?? undefined,
              badgePict: loyalty.imageLevel,
              isEnabled: rows.includes('reward'),
            }
          : undefined
      }
      isAddressMissing={
        isActivated && sellsGoods && (isEmpty(address?.receiverAddress) || isEmpty(address?.receiverZipcode))
      }
      isUnreadNotification={isUnreadNotification}
      onErrorImageSource={notePictureFailure}
      navigateBack={navigation.goBack}
      navigateToNotification={() => AppRouteNavigate('NOTIFICATION')}
      navigateToEditProfile={() => {
        Analytic.onClickEditProfile();
        AppRouteNavigate('EDITPROFILE');
      }}
      navigateToLoyaltyPage={(kCoin, title) => {
        Analytic.onPressProfilePageTiering({ tiering_level: title, tiering_points: String(kCoin) });
        AppRouteNavigate('LOYALTYSTATUS');
      }}
      navigateToSmsOtp={() => {
        Analytic.onPressConfigSMSOTP();
        AppRouteNavigate('SMSOTP');
      }}
      navigateToFeedback={() => AppRouteNavigate('FEEDBACK')}
      onPressCopyPhone={copyPhone}
      onPressProfileMenu={open}
      onPressSetLanguage={isEnglish => send(switchLanguage(isEnglish))}
      onPressLogout={() => commit(signOut())}
    />
  );
}
