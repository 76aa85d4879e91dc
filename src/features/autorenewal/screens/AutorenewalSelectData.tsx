import { useEffect } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useScreenCalls } from '@/components';
import { useRenewedDetail } from '@/features/catalogue/detail/useRenewedDetail';
import { useSwitch } from '@/features/settings/switches';
import { useSwitchedLoad } from '@/features/startSettings/useShelf';
import type { ScreenProps } from '@/navigation/routes';
import type { ProductId } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import type { AutorenewalPackage } from '@/store/slices/autorenewal';
import { setProductDetail } from '@/store/slices/products';
import { AUTORENEWAL_PACKAGE } from '@/utils/constants/orders';
import { getAutorenewalPackages } from '../actions';
import { reportOf } from '../records';
import { subscribe } from '../steps';
import { useLinkedPlan } from '../useLinkedPlan';
import { AutorenewalPackageList } from '../views/AutorenewalPackageList';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** `planId` is opened once, when the list has it. */
    AUTOREENEWALSELECTDATA: { planId?: ProductId | null };
  }
}

export function AutorenewalSelectData({ navigation, route }: ScreenProps<'AUTOREENEWALSELECTDATA'>) {
  const dispatch = useAppDispatch();
  const { send } = useScreenCalls();
  const packages = useAppSelector(state => state.autorenewal.packages);
  const listed = Object.values(packages);
  const loyalty = useAppSelector(state => state.loyalty.profile);
  const hasTiers = useSwitch('LOYALTY_TIERING');
  const isOn = useSwitch('AUTORENEWAL');
  const language = useLanguage();
  const load = useSwitchedLoad(getAutorenewalPackages(), { key: language, isOn, hasContent: listed.length > 0 });

  useEffect(() => {
    if (isOn) Analytic.onAutoRenewalDataScreen();
  }, [isOn]);

  const show = (item: AutorenewalPackage) =>
    dispatch(
      setProductDetail({
        type: AUTORENEWAL_PACKAGE,
        data: item,
        closeOnPress: true,
        onPressPrimary: () => send(subscribe(item)),
      }),
    );
  useRenewedDetail(AUTORENEWAL_PACKAGE, listed, show);

  function select(item: AutorenewalPackage) {
    Analytic.onAutoRenewalPackageClick(reportOf(item));
    show(item);
  }

  useLinkedPlan({
    planId: route.params?.planId,
    items: packages,
    hasLoaded: load.data !== undefined,
    open: select,
    forget: () => navigation.setParams({ planId: null }),
  });

  return (
    <AutorenewalPackageList
      packages={listed}
      isLoading={load.isLoading}
      isRefreshing={load.isRefreshing}
      isLost={load.isLost}
      loyalty={loyalty}
      loyaltyTieringStatus={hasTiers}
      activeLanguage={language}
      onRefresh={load.refresh}
      onRetry={load.reload}
      onSelectPackage={select}
    />
  );
}
