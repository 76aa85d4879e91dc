import { isBuyingStopped } from '@/features/startSettings/lineStanding';
import type { ScreenProps, TabParams } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { BeyondTelcoTabs } from '../tabs';
import { DetailHost } from '../views/DetailHost';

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
      isVOdazoMaintenance={useAppSelector(isBuyingStopped)}
      navigateBack={() => navigation.isFocused() && navigation.pop()}
    />
  );
}
