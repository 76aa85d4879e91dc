import { HostStub } from '@/components/stubs';
import { BeyondTelcoTabs } from '@/constantsIndex';

export function KTainmentDetail() {
  return (
    <HostStub name="KTainmentDetail">
      <BeyondTelcoTabs featureKelvoSpace />
    </HostStub>
  );
}
