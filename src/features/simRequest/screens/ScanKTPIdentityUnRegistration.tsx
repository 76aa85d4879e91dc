import { NikScanPage, type NikScanParams } from '@/features/activation/camera/NikScanPage';
import type { ScreenProps } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface RouteParams {
    SCANKTPIDENTITYUNREGISTRATION: NikScanParams;
  }
}

export function ScanKTPIdentityUnRegistration({ route }: ScreenProps<'SCANKTPIDENTITYUNREGISTRATION'>) {
  return <NikScanPage testID="screen-ScanKTPIdentityUnRegistration" type="unreg" params={route.params} />;
}
