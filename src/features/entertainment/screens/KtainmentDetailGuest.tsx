import type { ScreenProps, TabParams } from '@/navigation/routes';
import { DetailHost } from '../detail/DetailHost';
import { BeyondTelcoTabsGuest } from '../tabs';

declare module '@/navigation/routes' {
  interface RouteParams {
    KTAINMENTDETAILGUEST: TabParams<'ENTERTAINMENTGUEST' | 'DISCOVERGUEST' | 'KELVOSPACEGUEST'>;
  }
}

export function KtainmentDetailGuest({ navigation }: ScreenProps<'KTAINMENTDETAILGUEST'>) {
  return (
    <DetailHost
      isGuest
      testID="screen-KtainmentDetailGuest"
      Tabs={BeyondTelcoTabsGuest}
      navigateBack={() => navigation.isFocused() && navigation.pop()}
    />
  );
}
