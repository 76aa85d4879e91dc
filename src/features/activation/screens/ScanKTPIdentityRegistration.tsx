import type { ScreenProps } from '@/navigation/routes';
import { NikScanPage, type NikScanParams } from '../camera/NikScanPage';

declare module '@/navigation/routes' {
  interface RouteParams {
    SCANKTPIDENTITYREGISTRATION: NikScanParams;
  }
}

export function ScanKTPIdentityRegistration({ route }: ScreenProps<'SCANKTPIDENTITYREGISTRATION'>) {
  return <NikScanPage testID="screen-ScanKTPIdentityRegistration" params={route.params} />;
}
