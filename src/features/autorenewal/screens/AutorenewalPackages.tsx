import { HostStub } from '@/components/stubs';
import { AutorenewalTabs } from '@/constantsIndex';

export function AutorenewalPackages() {
  return (
    <HostStub name="AutorenewalPackages">
      <AutorenewalTabs />
    </HostStub>
  );
}
