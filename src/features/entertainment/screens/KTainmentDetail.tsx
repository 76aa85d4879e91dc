import { getIsSuspendUserReqSim } from '@/features/orders/simRequestStatus';
import type { ScreenProps, TabParams } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { MAINTENANCE_RODUZ_VODAZO, MAINTENANCE_VODAZO } from '@/utils/constants';
import { DetailHost } from '../detail/DetailHost';
import { BeyondTelcoTabs } from '../tabs';

declare module '@/navigation/routes' {
  interface RouteParams {
    KTAINMENTDETAIL: TabParams<'ENTERTAINMENT' | 'DISCOVER' | 'KELVOSPACE'>;
  }
}

const isRenewingClosed = ({ setting }: RootState) =>
  (setting.partialMaintenance && [MAINTENANCE_VODAZO, MAINTENANCE_RODUZ_VODAZO].includes(setting.maintenanceCode)) ||
  getIsSuspendUserReqSim();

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
