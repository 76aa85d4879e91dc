import { HostStub } from '@/components/stubs';
import { KstampTab } from '../tabs';

export function KStamp() {
  return (
    <HostStub name="KStamp">
      <KstampTab />
    </HostStub>
  );
}
