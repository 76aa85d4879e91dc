import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import type { ScreenProps } from '@/navigation/routes';
import { getListTierDummy } from '../actions';
import { profileLoyalty } from '../guestAnswers';
import { TiersPage } from '../tiers/TiersPage';

export function MemberShipStatusGuest({ navigation }: ScreenProps) {
  return (
    <TiersPage
      isGuestMode
      member={profileLoyalty}
      load={getListTierDummy()}
      onBack={() => navigation.goBack()}
      onPressFooter={navigateToJoinKelvo}
    />
  );
}
