import { useLoad } from '@/components';
import { usePendingLink } from '@/features/notifications/links/usePendingLink';
import { StubRow } from '@/features/profile/views/StubRow';
import { getGlobalConfigs } from '@/features/settings/actions';
import { useSwitch } from '@/features/settings/switches';
import { getPlanRemaining } from '@/features/usage/quota/actions';
import { AppRouteNavigate } from '@/navigation/reference';
import { DashboardTabs } from '../tabs';
import { useUpdateCheck } from '../useUpdateCheck';
import { DashboardStub } from '../views/DashboardStub';

declare module '@/navigation/routes' {
  interface RouteParams {
    DASHBOARD: TabParams<'USAGEPLAN' | 'THELATEST' | 'KTAINMENT'> & {
      requestUpdateStatus?: boolean;
      accountExpired?: boolean;
    };
  }
}

export function Dashboard() {
  useUpdateCheck();
  usePendingLink('DASHBOARD');
  useLoad(getPlanRemaining(), { reloadOnFocus: true });
  useLoad(getGlobalConfigs());
  const openShop = () => AppRouteNavigate('TOPUPPAGE', { isFlashSale: true });
  const hasGoods = useSwitch('NONTELCO_PURCHASE');
  const openGoods = () => AppRouteNavigate('NONTELCOSHOP');
  return (
    <DashboardStub
      name="Dashboard"
      rows={
        <>
          <StubRow name="OpenShop" glyph="kv-plus" title="navbar.selectPackage" onPress={openShop} />
          {hasGoods && <StubRow name="OpenGoodsShop" glyph="kv-shop-bag" title="nontelco.navbar" onPress={openGoods} />}
        </>
      }
    >
      <DashboardTabs />
    </DashboardStub>
  );
}
