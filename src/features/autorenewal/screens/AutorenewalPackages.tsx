import { HostStub } from '@/components/stubs';
import { AutorenewalTabs } from '../tabs';

export function AutorenewalPackages() {
  return (
    <HostStub name="AutorenewalPackages">
      <AutorenewalTabs />
    </HostStub>
  );
}
