import { useEffect } from 'react';
import { HostStub } from '@/components/stubs';
import { DashboardGuestTabs } from '@/constantsIndex';
import { getProfileGuest } from '@/features/profile/actions';
import { useAppDispatch } from '@/store/hooks';
import { useUpdateCheck } from '../useUpdateCheck';

export function DashboardGuest() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(getProfileGuest()), [dispatch]);
  useUpdateCheck();
  return (
    <HostStub name="DashboardGuest">
      <DashboardGuestTabs />
    </HostStub>
  );
}
