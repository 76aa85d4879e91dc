import { HostStub } from '@/components/stubs';
import { GiftingTabs } from '../tabs';

export function PackageGift() {
  return (
    <HostStub name="PackageGift">
      <GiftingTabs />
    </HostStub>
  );
}
