import { HostStub } from '@/components/stubs';
import { GiftingTabs } from '@/constantsIndex';

export function PackageGift() {
  return (
    <HostStub name="PackageGift">
      <GiftingTabs />
    </HostStub>
  );
}
