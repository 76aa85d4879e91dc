import type { ScreenProps, TabParams } from '@/navigation/routes';
import { BeyondTelcoTabsGuest } from '../tabs';
import { DetailHost } from '../views/DetailHost';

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
