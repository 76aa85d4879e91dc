import { HostStub } from '@/components/stubs';
import { RewardListTab } from '@/constantsIndex';

export function RewardList() {
  return (
    <HostStub name="RewardList">
      <RewardListTab />
    </HostStub>
  );
}
