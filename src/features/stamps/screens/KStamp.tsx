import { HostStub } from '@/components/stubs';
import { KstampTab } from '@/constantsIndex';

export function KStamp() {
  return (
    <HostStub name="KStamp">
      <KstampTab />
    </HostStub>
  );
}
