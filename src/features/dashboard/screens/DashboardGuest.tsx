import { useEffect } from 'react';
import { DashboardGuestTabs } from '../tabs';
import { getProfileGuest } from '@/features/profile/actions';
import { useAppDispatch } from '@/store/hooks';
import { useUpdateCheck } from '../useUpdateCheck';
import { DashboardStub } from '../views/DashboardStub';

declare module '@/navigation/routes' {
  interface RouteParams {
    DASHBOARDGUEST: TabParams<'USAGEPLANGUEST' | 'THELATESTGUEST' | 'KTAINMENTGUEST'>;
  }
}

export function DashboardGuest() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(getProfileGuest()), [dispatch]);
  useUpdateCheck();
  return (
    <DashboardStub name="DashboardGuest" isGuest>
      <DashboardGuestTabs />
    </DashboardStub>
  );
}
