import { HostStub } from '@/components/stubs';
import { BeyondTelcoTabsGuest } from '@/constantsIndex';

export function KtainmentDetailGuest() {
  return (
    <HostStub name="KtainmentDetailGuest">
      <BeyondTelcoTabsGuest featureKelvoSpace />
    </HostStub>
  );
}
