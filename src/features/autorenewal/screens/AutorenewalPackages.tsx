import { HostStub } from '@/components/stubs';
import { AutorenewalTabs } from '../tabs';

declare module '@/navigation/routes' {
  interface RouteParams {
    AUTORENEWALPACKAGES: TabParams<'AUTOREENEWALSELECTDATA' | 'AUTORENEWALSELECTTOPPING'>;
  }
}

export function AutorenewalPackages() {
  return (
    <HostStub name="AutorenewalPackages">
      <AutorenewalTabs />
    </HostStub>
  );
}
