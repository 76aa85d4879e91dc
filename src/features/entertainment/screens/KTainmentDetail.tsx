import type { ScreenProps, TabParams } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { DetailHost } from '../detail/DetailHost';
import { isRenewingClosed } from '../hub/rules';
import { BeyondTelcoTabs } from '../tabs';

declare module '@/navigation/routes' {
  interface RouteParams {
    KTAINMENTDETAIL: TabParams<'ENTERTAINMENT' | 'DISCOVER' | 'KELVOSPACE'>;
  }
}

export function KTainmentDetail({ navigation }: ScreenProps<'KTAINMENTDETAIL'>) {
  return (
    <DetailHost
      testID="screen-KTainmentDetail"
      Tabs={BeyondTelcoTabs}
      isVOdazoMaintenance={useAppSelector(isRenewingClosed)}
      navigateBack={() => navigation.isFocused() && navigation.pop()}
    />
  );
}
