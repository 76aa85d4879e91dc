import { HostStub } from '@/components/stubs';
import { BeyondTelcoTabs } from '../tabs';

export function KTainmentDetail() {
  return (
    <HostStub name="KTainmentDetail">
      <BeyondTelcoTabs featureKelvoSpace />
    </HostStub>
  );
}
