import { HostStub } from '@/components/stubs';
import { RewardListTab } from '../tabs';

export function RewardList() {
  return (
    <HostStub name="RewardList">
      <RewardListTab />
    </HostStub>
  );
}
