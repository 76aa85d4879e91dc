import { HostStub } from '@/components/stubs';
import { BeyondTelcoTabsGuest } from '../tabs';

export function KtainmentDetailGuest() {
  return (
    <HostStub name="KtainmentDetailGuest">
      <BeyondTelcoTabsGuest featureKelvoSpace />
    </HostStub>
  );
}
